// A colouring page out of flat drawings: every region closed, none too small for a finger.
const { execFileSync } = require('child_process');
const { INK, rect, group, tone, flat, place } = require('../drawing/recipes');

const SIZE = 750, N = 1500; // the page, and the size it is worked at
const LINE = { around: 7, within: 5 }; // line width on the page: round a drawing, between its colours
const FINGER = 14; // a region must hold a circle of this radius; what cannot, joins its neighbour
const SPECK = 300; // fewer pixels than this between two lines become line

function pixels(body, background) { // without antialiasing, so that each area has exactly one colour
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${N}" height="${N}" viewBox="0 0 ${SIZE} ${SIZE}" shape-rendering="crispEdges">` +
    rect(0, 0, SIZE, SIZE, 0, background) + body.replace(/ opacity="[^"]*"/g, '') + '</svg>';
  const raw = execFileSync('convert', ['png:-', '-depth', '8', 'rgba:-'], { input: execFileSync('rsvg-convert', { input: picture, maxBuffer: 1e8 }), maxBuffer: 1e8 });
  return new Uint32Array(raw.buffer.slice(raw.byteOffset, raw.byteOffset + raw.length));
}
const bytes = colour => [colour & 255, colour >> 8 & 255, colour >> 16 & 255];
const isDark = colour => { const [r, g, b] = bytes(colour); return r * .3 + g * .59 + b * .11 < 90; };

function* around(i) { // the four neighbours of a pixel
  const x = i % N;
  if (x > 0) yield i - 1;
  if (x < N - 1) yield i + 1;
  if (i >= N) yield i - N;
  if (i < N * N - N) yield i + N;
}
function flood(start, visit) { // visit(i) says whether the pixel belongs to the area, and marks it
  const open = [start]; let area = 0;
  visit(start);
  while (open.length) { const i = open.pop(); area++; for (const j of around(i)) if (visit(j)) open.push(j); }
  return area;
}

function findRegions(colour, owner) { // connected pixels of one colour that belong to one drawing
  const label = new Int32Array(N * N).fill(-1), regions = [];
  for (let start = 0; start < N * N; start++) if (label[start] < 0) {
    const region = { id: regions.length, colour: colour[start], owner: (owner[start] & 255) - 1, room: 0, borders: new Map() };
    regions.push(region);
    region.area = flood(start, i => label[i] < 0 && colour[i] === region.colour && owner[i] === owner[start] && (label[i] = region.id, true));
  }
  return { label, regions };
}
function measure(label, regions) { // room: radius of the largest circle inside; borders: how long it touches whom
  const depth = new Float32Array(N * N).fill(1e9);
  const sweep = (from, to, step) => {
    for (let i = from; i !== to; i += step) for (const [offset, cost] of [[-step, 1], [-N * step, 1], [-(N + 1) * step, 1.41], [-(N - 1) * step, 1.41]]) {
      const j = i + offset;
      if (j >= 0 && j < N * N) depth[i] = Math.min(depth[i], label[j] === label[i] ? depth[j] + cost : .5);
    }
  };
  sweep(0, N * N, 1); sweep(N * N - 1, -1, -1);
  const touch = (a, b) => a.borders.set(b.id, (a.borders.get(b.id) || 0) + 1);
  for (let i = 0; i < N * N; i++) {
    const region = regions[label[i]];
    if (depth[i] < 1e8) region.room = Math.max(region.room, depth[i]);
    for (const j of around(i)) if (label[j] !== region.id) touch(region, regions[label[j]]);
  }
}
function joinSmall(regions) { // small areas join the neighbour they touch most; small dark ones (eyes, noses) stay as ink
  const small = regions.filter(r => r.room < FINGER * N / SIZE);
  for (const r of small) r.solid = isDark(r.colour);
  const joins = new Map();
  for (const r of small.filter(r => !r.solid).sort((a, b) => a.area - b.area)) {
    const liking = ([id, length]) => joins.has(id) ? 0 : length * (regions[id].owner === r.owner ? 1000 : 1) * (regions[id].solid ? .001 : 1);
    const best = [...r.borders].sort((a, b) => liking(b) - liking(a))[0];
    if (best && liking(best)) joins.set(r.id, regions[best[0]]);
  }
  return joins;
}

// scene: from back to front, { name, x, y, size, … } as for art(), or { flat: '<path …/>' }
function regionsOf(scene) {
  const one = thing => thing.flat || group(place(thing.name, thing.x, thing.y, thing.size, thing), flat(thing.name, thing));
  const mark = (thing, i) => `<g fill="#${(i + 1).toString(16).padStart(2, '0')}0000">${one(thing).replace(/ fill="[^"]*"/g, '')}</g>`;
  const colour = pixels(scene.map(one).join(''), '#ffffff'), owner = pixels(scene.map(mark).join(''), '#000000');
  for (;;) {
    const { label, regions } = findRegions(colour, owner);
    measure(label, regions);
    const joins = joinSmall(regions);
    if (!joins.size) return { label, regions };
    for (let i = 0; i < N * N; i++) {
      const into = joins.get(label[i]);
      if (into) { colour[i] = into.colour; owner[i] = into.owner + 1 | 0xff000000; }
    }
  }
}

function drawLines(label, regions) {
  const inked = new Uint8Array(N * N);
  const pen = width => { const r = width / 2 * N / SIZE, dots = []; for (let y = -r | 0; y <= r; y++) for (let x = -r | 0; x <= r; x++) if (x * x + y * y <= r * r) dots.push([x, y]); return dots; };
  const around = pen(LINE.around), within = pen(LINE.within);
  const stamp = (x, y, dots) => { for (const [dx, dy] of dots) if (x + dx >= 0 && x + dx < N && y + dy >= 0 && y + dy < N) inked[(y + dy) * N + x + dx] = 1; };
  for (let y = 0; y < N; y++) for (let x = 0; x < N; x++) {
    const i = y * N + x, here = regions[label[i]];
    for (const j of [x + 1 < N ? i + 1 : i, y + 1 < N ? i + N : i]) {
      const there = regions[label[j]];
      if (there !== here && !(here.solid && there.solid)) stamp(x, y, here.owner === there.owner ? within : around);
    }
  }
  const seen = new Uint8Array(N * N);
  for (let start = 0; start < N * N; start++) if (!inked[start] && !seen[start]) {
    const area = []; flood(start, i => !inked[i] && !seen[i] && (seen[i] = 1, area.push(i), true));
    if (area.length < SPECK * (N / SIZE) ** 2) for (const i of area) inked[i] = 1;
  }
  return inked;
}

// isColoured(region) says what the child has done so far. Gives back a PNG of 750 x 750
function page(scene, isColoured = () => false) {
  const { label, regions } = regionsOf(scene), inked = drawLines(label, regions), out = Buffer.alloc(N * N * 3);
  const rgb = hex => hex.match(/\w\w/g).map(c => parseInt(c, 16)), ink = rgb(INK);
  for (const r of regions) r.paint = r.solid ? ink : isColoured(r) ? rgb(tone('#' + Buffer.from(bytes(r.colour)).toString('hex'))) : [255, 255, 255];
  for (let i = 0; i < N * N; i++) out.set(inked[i] ? ink : regions[label[i]].paint, i * 3);
  return execFileSync('convert', ['-size', `${N}x${N}`, '-depth', '8', 'rgb:-', '-filter', 'box', '-resize', `${SIZE}x${SIZE}`, '-strip', 'png24:-'], { input: out, maxBuffer: 1e8 });
}
module.exports = { page };
