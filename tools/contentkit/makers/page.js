// A colouring page out of flat drawings: every region closed, white, and large enough for a finger.
//
//   kit.page('global/coloring/snail_garden', { number: 7, scene });      see drawing/scene.js
//
// The scene is painted with one number for each colour of each drawing. Areas of one number become regions, the small ones
// join a neighbour, and lines are drawn where regions meet. Whatever is filled with INK stays ink: whiskers, a thread.
// Faces are printed last, in shades of ink. Nothing in them is pure white, so nothing in them is a region.
const sharp = require('sharp');
const { remembered } = require('../cache');
const { INK, difference, tone } = require('../drawing/recipes');
const { pixels } = require('../drawing/render');
const { FIELD: SIZE, shapesOf, crisp } = require('../drawing/scene');

const N = 1500,
  K = N / SIZE; // the page is worked at twice its size
const CARD = 192; // the page in a gallery
const LINE = { around: 7, within: 5 }; // line width on the page: round a drawing, between its colours
const FINGER = 14; // a region must hold a circle of this radius before its lines are drawn
const TOUCHABLE = 9; // and still one of this radius between its lines
const REGIONS = { fewest: 15, most: 35 };
const BLOT = 20; // no circle of this radius is all ink
const SPECK = 60; // fewer pixels than this between two lines become line
const TRIES = 8; // joining a scrap may leave another one
const ALIKE = 0.045; // colours of one drawing that the eye hardly tells apart make one region

const FULL = 60, // how much ink a pixel holds, while the page is worked
  SOLID = FULL * K * K; // and on the finished page

const channels = hex => hex.match(/\w\w/g).map(channel => parseInt(channel, 16));
const whole = hex => (hex.length === 4 ? hex.replace(/\w/g, '$&$&') : hex);
const isDark = hex => {
  const [r, g, b] = channels(hex);
  return r * 0.3 + g * 0.59 + b * 0.11 < 90;
};

// ---------- the scene as numbers ----------
// paints[n] is what number n stands for: { owner: which thing of the scene, colour }
function numbered(scene) {
  const paints = [{ owner: -1, colour: '#ffffff' }];
  const numberOf = (owner, colour) => {
    const known = paints.findIndex(
      p =>
        p.owner === owner &&
        (p.colour === colour || (colour !== INK && p.colour !== INK && difference(p.colour, colour) < ALIKE)),
    );
    return known > 0 ? known : paints.push({ owner, colour }) - 1;
  };
  const code = (owner, colour) => '#' + (numberOf(owner, whole(colour)) * 16).toString(16).padStart(6, '0');
  const body = scene
    .map((thing, owner) =>
      shapesOf(thing).replace(/ (fill|stroke)="(#\w+)"/g, (_, kind, colour) => ` ${kind}="${code(owner, colour)}"`),
    )
    .join('');
  const { data } = pixels(crisp(`<rect width="${SIZE}" height="${SIZE}" fill="#000000"/>` + body, N)),
    numbers = new Uint16Array(N * N);
  for (let i = 0; i < N * N; i++) {
    // a clipped edge may still be blended: it follows the pixel before it
    const value = (data[4 * i] << 16) | (data[4 * i + 1] << 8) | data[4 * i + 2];
    numbers[i] = value % 16 || value / 16 >= paints.length ? numbers[i - 1] || 0 : value / 16;
  }
  return { numbers, paints };
}

// ---------- areas of equal value ----------
function connected(values, width) {
  // gives each 4-connected area a number of its own, counted from 0
  const label = new Int32Array(values.length),
    parent = [];
  const root = a => {
    while (parent[a] !== a) a = parent[a] = parent[parent[a]];
    return a;
  };
  for (let i = 0, x = 0; i < values.length; i++, x = x + 1 < width ? x + 1 : 0) {
    const left = x && values[i - 1] === values[i] ? label[i - 1] : -1,
      up = i >= width && values[i - width] === values[i] ? label[i - width] : -1;
    if (left < 0 && up < 0) label[i] = parent.push(parent.length) - 1;
    else if (left < 0 || up < 0 || left === up) label[i] = Math.max(left, up);
    else {
      const a = root(left),
        b = root(up);
      label[i] = parent[Math.max(a, b)] = Math.min(a, b);
    }
  }
  const order = new Int32Array(parent.length).fill(-1);
  let count = 0;
  for (let i = 0; i < values.length; i++) {
    const top = root(label[i]);
    label[i] = order[top] < 0 ? (order[top] = count++) : order[top];
  }
  return { label, count };
}

function sampled(label) {
  // every second pixel is enough to measure room
  const page = new Int32Array(SIZE * SIZE);
  for (let y = 0, i = 0; y < SIZE; y++) for (let x = 0; x < SIZE; x++, i++) page[i] = label[K * y * N + K * x];
  return page;
}
function rooms(label, count) {
  // on the page: radius of the largest circle in each area, and where it lies; the page's edge is no border
  const depth = new Float32Array(SIZE * SIZE).fill(1e9),
    room = new Float32Array(count),
    middle = new Int32Array(count);
  const sweep = (from, to, step) => {
    for (let i = from; i !== to; i += step) {
      const x = i % SIZE,
        here = label[i],
        behind = i - step,
        above = i - SIZE * step;
      const first = step > 0 ? x === 0 : x === SIZE - 1,
        last = step > 0 ? x === SIZE - 1 : x === 0;
      let d = depth[i];
      if (!first) d = Math.min(d, label[behind] === here ? depth[behind] + 1 : 0.5);
      if (above >= 0 && above < SIZE * SIZE) {
        d = Math.min(d, label[above] === here ? depth[above] + 1 : 0.5);
        if (!first) d = Math.min(d, label[above - step] === here ? depth[above - step] + 1.414 : 0.5);
        if (!last) d = Math.min(d, label[above + step] === here ? depth[above + step] + 1.414 : 0.5);
      }
      depth[i] = d;
      if (step < 0 && d > room[here]) {
        room[here] = d;
        middle[here] = i;
      }
    }
  };
  sweep(0, SIZE * SIZE, 1);
  sweep(SIZE * SIZE - 1, -1, -1);
  return { room, middle };
}

function borders(label, count) {
  // for each area, how long it touches whom
  const touching = Array.from({ length: count }, () => new Map());
  const touch = (a, b) => {
    touching[a].set(b, (touching[a].get(b) || 0) + 1);
    touching[b].set(a, (touching[b].get(a) || 0) + 1);
  };
  for (let i = 0; i < label.length; i++) {
    if ((i + 1) % N && label[i] !== label[i + 1]) touch(label[i], label[i + 1]);
    if (i + N < label.length && label[i] !== label[i + N]) touch(label[i], label[i + N]);
  }
  return touching;
}

// ---------- regions ----------
// Small areas join the neighbour they touch most, best one of the same drawing; small dark ones stay as ink.
function regionsOf({ numbers, paints }) {
  for (;;) {
    const { label, count } = connected(numbers, N),
      { room } = rooms(sampled(label), count);
    const regions = Array.from({ length: count }, (_, id) => ({ id, room: room[id], area: 0 }));
    for (let i = 0; i < N * N; i++) if (!regions[label[i]].area++) regions[label[i]].number = numbers[i];
    for (const region of regions) {
      Object.assign(region, paints[region.number]);
      region.solid = region.colour === INK || (region.room < FINGER && isDark(region.colour));
    }
    const small = regions.filter(region => region.room < FINGER && !region.solid).sort((a, b) => a.area - b.area);
    if (!small.length) return { label, regions };
    const touching = borders(label, count),
      joins = new Map();
    for (const region of small) {
      const liking = ([id, length]) =>
        joins.has(id) ? 0 : length * (regions[id].owner === region.owner ? 1000 : 1) * (regions[id].solid ? 1e-4 : 1);
      const best = [...touching[region.id]].sort((a, b) => liking(b) - liking(a))[0];
      if (best && liking(best)) joins.set(region.id, regions[best[0]].number);
    }
    if (!joins.size) return { label, regions };
    for (let i = 0; i < N * N; i++) if (joins.has(label[i])) numbers[i] = joins.get(label[i]);
  }
}

// ---------- lines ----------
function pen(width) {
  // the pixels that a round pen covers, as steps from its middle
  const r = (width / 2) * K,
    dots = [];
  for (let y = -r | 0; y <= r; y++) for (let x = -r | 0; x <= r; x++) if (x * x + y * y <= r * r) dots.push([x, y]);
  return dots;
}
const AROUND = pen(LINE.around),
  WITHIN = pen(LINE.within);

// Below what stays ink, the regions go on until they meet: there runs a line too, or a thin thread would let a colour through
function regionsBelowInk({ label, regions }) {
  const solid = Uint8Array.from(regions, region => region.solid),
    below = label.slice(),
    steps = [-1, 1, -N, N];
  let front = [];
  for (let i = 0; i < N * N; i++)
    if (solid[label[i]]) {
      below[i] = -1;
      front.push(i);
    }
  while (front.length) {
    const waiting = [],
      reached = [];
    for (const i of front) {
      const from = steps.find(
        step => below[i + step] >= 0 && !(step === -1 && i % N === 0) && !(step === 1 && i % N === N - 1),
      );
      if (from) reached.push(i, below[i + from]);
      else waiting.push(i);
    }
    if (!reached.length) break;
    for (let k = 0; k < reached.length; k += 2) below[reached[k]] = reached[k + 1];
    front = waiting;
  }
  return below;
}

function drawLines({ label, regions }) {
  const below = regionsBelowInk({ label, regions }),
    inked = new Uint8Array(N * N);
  const stamp = (x, y, dots) => {
    for (const [dx, dy] of dots)
      if (x + dx >= 0 && x + dx < N && y + dy >= 0 && y + dy < N) inked[(y + dy) * N + x + dx] = FULL;
  };
  const meet = (a, b) => a !== b && a >= 0 && b >= 0,
    penFor = (a, b) => (regions[a].owner === regions[b].owner ? WITHIN : AROUND);
  for (let y = 0, i = 0; y < N; y++)
    for (let x = 0; x < N; x++, i++) {
      if (regions[label[i]].solid) inked[i] = FULL;
      if (x + 1 < N && meet(below[i], below[i + 1])) stamp(x, y, penFor(below[i], below[i + 1]));
      if (y + 1 < N && meet(below[i], below[i + N])) stamp(x, y, penFor(below[i], below[i + N]));
    }
  return inked;
}

// ---------- faces ----------
const COLOURS = /(fill|stroke)(="|:)(#\w+)/g;
const shadeOf = colour => (/^#f+$/i.test(colour) ? '#fbfbfb' : isDark(whole(colour)) ? '#000' : '#8c8c8c');

// Adds the faces to the lines, as far as nothing lies in front of them
function printFaces(scene, inked) {
  const first = scene.findIndex(thing => thing.face);
  if (first < 0) return inked;
  const body = scene
    .slice(first)
    .map(thing =>
      (thing.face || shapesOf(thing)).replace(
        COLOURS,
        (_, kind, sign, colour) => kind + sign + (thing.face ? shadeOf(colour) : '#fff'),
      ),
    );
  const { data } = pixels(crisp(`<rect width="${SIZE}" height="${SIZE}" fill="#fff"/>` + body.join(''), N));
  for (let i = 0; i < N * N; i++) if (data[4 * i] < 255) inked[i] = Math.ceil(((255 - data[4 * i]) * FULL) / 255);
  return inked;
}

// ---------- the page ----------
function shrink(inked) {
  // a box filter: 0 is white, SOLID is ink
  const page = new Uint8Array(SIZE * SIZE);
  for (let y = 0, i = 0; y < SIZE; y++)
    for (let x = 0; x < SIZE; x++, i++) {
      const j = K * y * N + K * x;
      page[i] = inked[j] + inked[j + 1] + inked[j + N] + inked[j + N + 1];
    }
  return page;
}
function sealed(page) {
  // where white meets white only at a corner, a fill might slip through
  for (let i = SIZE; i < page.length; i++) {
    const left = i - 1,
      up = i - SIZE,
      across = up - 1;
    if (i % SIZE && !page[i] && !page[across] && page[left] && page[up]) page[i] = FULL;
    if (i % SIZE && !page[left] && !page[up] && page[i] && page[across]) page[left] = FULL;
  }
  return page;
}
function fieldsOf(page) {
  // the white fields that a child fills, and the ink between them; specks in sharp corners become ink
  const white = page.map(ink => (ink ? 0 : 1)),
    { label, count } = connected(white, SIZE),
    { room, middle } = rooms(label, count);
  const fields = Array.from({ length: count }, (_, id) => ({
    id,
    room: room[id],
    x: middle[id] % SIZE,
    y: (middle[id] / SIZE) | 0,
    white: white[middle[id]],
    area: 0,
  }));
  for (let i = 0; i < page.length; i++) fields[label[i]].area++;
  for (const field of fields) if (field.white && field.area < SPECK) field.white = 0;
  for (let i = 0; i < page.length; i++)
    if (white[i] && !fields[label[i]].white)
      // with the pale rim round it
      for (const j of [i, i - 1, i + 1, i - SIZE, i + SIZE, i - SIZE - 1, i - SIZE + 1, i + SIZE - 1, i + SIZE + 1])
        if (!white[j] || j === i) page[j] = SOLID;
  return {
    fields: fields.filter(field => field.white),
    blots: fields.filter(field => !field.white && field.room > BLOT),
    fieldAt: label,
  };
}

// Lines can cut a narrow neck and leave a scrap that no finger meets: it joins the region on the other side of its line.
function joinScraps({ label, regions }, { fields, fieldAt }, page, numbers) {
  const scraps = new Map(fields.filter(field => field.room < TOUCHABLE).map(field => [field.id, new Map()])); // -> what lies across its lines, and how long
  if (!scraps.size) return false;
  const nearest = new Int32Array(N * N).fill(-1),
    queue = new Int32Array(N * N),
    steps = [-1, 1, -N, N];
  let end = 0;
  for (let i = 0; i < N * N; i++) {
    const at = ((i / N / K) | 0) * SIZE + (((i % N) / K) | 0);
    if (page[at]) continue;
    nearest[i] = fieldAt[at];
    if (page[at - 1] || page[at + 1] || page[at - SIZE] || page[at + SIZE]) queue[end++] = i;
  }
  for (let next = 0; next < end; next++) {
    // fields grow over the ink, each within its own region
    const i = queue[next],
      across = scraps.get(nearest[i]);
    for (const step of steps) {
      const j = i + step;
      if (j < 0 || j >= N * N || (i % N === 0 && step === -1) || (j % N === 0 && step === 1)) continue;
      if (label[j] === label[i]) {
        if (nearest[j] < 0) {
          nearest[j] = nearest[i];
          queue[end++] = j;
        }
      } else if (across && !regions[label[j]].solid) across.set(numbers[j], (across.get(numbers[j]) || 0) + 1);
    }
  }
  const into = new Map();
  for (const [scrap, across] of scraps) if (across.size) into.set(scrap, [...across].sort((a, b) => b[1] - a[1])[0][0]);
  for (let i = 0; i < N * N; i++) if (into.has(nearest[i])) numbers[i] = into.get(nearest[i]);
  return into.size > 0;
}

function compose(scene) {
  const painted = numbered(scene);
  for (let tries = 1; ; tries++) {
    const found = regionsOf(painted),
      lines = drawLines(found),
      faceless = shrink(lines),
      parts = fieldsOf(faceless);
    if (tries < TRIES && joinScraps(found, parts, faceless, painted.numbers)) continue;
    const page = sealed(shrink(printFaces(scene, lines))),
      { fields } = fieldsOf(page);
    return { page, ...found, fields, faults: faultsOf({ fields, blots: parts.blots }) };
  }
}
function faultsOf({ fields, blots }) {
  const at = field => `at (${field.x}, ${field.y})`,
    faults = [];
  if (fields.length < REGIONS.fewest || fields.length > REGIONS.most)
    faults.push(`has ${fields.length} regions instead of ${REGIONS.fewest} to ${REGIONS.most}`);
  for (const field of fields)
    if (field.room < TOUCHABLE) faults.push(`the region ${at(field)} is too narrow for a finger`);
  for (const blot of blots) faults.push(`the ink ${at(blot)} is a large black blot`);
  return faults;
}

// colourAt(i) gives [r, g, b] of a white pixel
function draw(page, colourAt = () => [255, 255, 255]) {
  const out = Buffer.alloc(SIZE * SIZE * 3),
    ink = channels(INK);
  for (let i = 0; i < page.length; i++) {
    const paper = colourAt(i);
    for (let c = 0; c < 3; c++) out[3 * i + c] = Math.round(paper[c] + ((ink[c] - paper[c]) * page[i]) / SOLID);
  }
  return sharp(out, { raw: { width: SIZE, height: SIZE, channels: 3 } });
}
const png = picture => picture.png({ compressionLevel: 9, palette: false }).toBuffer();

// What the magic wand paints: a point in each region and its colour, once as in the scene and once as in a dream
function magic(number, { fields, regions, label }) {
  const colourAt = ({ x, y }) => tone(regions[label[K * y * N + K * x]].colour),
    dreamt = ([hash, r, R, g, G, b, B]) => tone(hash + b + B + r + R + g + G);
  const group = change =>
    `<pixels_group>${fields.map(field => `<pixel x="${field.x}" y="${field.y}" colors="0x${change(colourAt(field)).slice(1).toUpperCase()}"/>`).join('')}</pixels_group>`;
  return (
    `<game><scenes><coloring_scene><magic_paint_images_info><image_info id="${number}"><pixels_groups>${group(colour => colour)}` +
    `${group(dreamt)}</pixels_groups></image_info></magic_paint_images_info></coloring_scene></scenes></game>`
  );
}

exports.make = async ({ scene, number }) => {
  const composed = compose(scene),
    { page, faults } = composed;
  if (faults.length) throw Error('The page ' + faults.join('; '));
  await remembered(__filename, scene, () => page); // for its card
  return { '.png': await png(draw(page)), '.data.xml': magic(number, composed) };
};

// The page at the size of a card, with lines that are still to be seen: { pixels, w, h } as in an atlas
exports.thumbnail = async ({ scene }) => {
  const page = await remembered(__filename, scene, () => compose(scene).page);
  const { data, info } = await draw(thicker(page))
    .resize(CARD, CARD)
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return { pixels: data.toString('base64'), w: info.width, h: info.height };
};
function thicker(page) {
  // by two pixels on each side; the lights of the eyes stay open
  const thick = Uint8Array.from(page), // from the cache it is a Buffer, whose slice is no copy
    isLight = ink => ink > 0 && ink < FULL;
  for (let y = 0, i = 0; y < SIZE; y++)
    for (let x = 0; x < SIZE; x++, i++)
      if (page[i])
        for (let v = Math.max(y - 2, 0); v <= Math.min(y + 2, SIZE - 1); v++)
          for (let u = Math.max(x - 2, 0); u <= Math.min(x + 2, SIZE - 1); u++)
            if (!isLight(page[v * SIZE + u])) thick[v * SIZE + u] = Math.max(thick[v * SIZE + u], page[i]);
  return thick;
}

// For the eye: the page empty and as a child may have coloured it, and what is wrong with it
exports.preview = async ({ scene }) => {
  const { page, label, regions, faults } = compose(scene);
  for (const region of regions) region.paint = channels(tone(region.colour));
  const coloured = draw(page, i =>
    page[i] ? [255, 255, 255] : regions[label[K * Math.floor(i / SIZE) * N + K * (i % SIZE)]].paint,
  );
  return { pictures: [await png(draw(page)), await png(coloured)], faults };
};
