// A colour-by-number picture: one pixel a cell, few colours, transparent where there is nothing to paint.
//
//   kit.numbers('global/numbers/birds/parrot', { scene, cells: 24 });      see drawing/scene.js
//
// Each cell takes the colour that covers most of it, and one that is all alone joins its neighbours.
// Colours that a child could confuse become one or move apart.
const sharp = require('sharp');
const { INK, mix, seen, difference } = require('../drawing/recipes');
const { pixels } = require('../drawing/render');
const { checkScene, shapesOf, crisp } = require('../drawing/scene');

const SAMPLES = 16; // samples across a cell
const CELLS = { fewest: 12, most: 50 },
  COLOURS = { fewest: 4, most: 16 };
const ALIKE = 0.07,
  SHADE = 0.05; // colours nearer to each other become one; those that lie side by side only when one is the other's shade
const STEP = 0.018; // the others differ in lightness too
const DARK = 0.45,
  BOLD = 2; // eyes and whiskers count double, or they would vanish

const EMPTY = 0;
const hex = colour => '#' + (colour & 0xffffff).toString(16).padStart(6, '0');
const lightness = colour => seen(hex(colour))[0];
const distanceOf = (a, b) => difference(hex(a), hex(b));

// ---------- cells ----------
function sample(scene, cells) {
  const size = cells * SAMPLES,
    { data } = pixels(crisp(scene.map(shapesOf).join(''), size));
  const bold = new Map(),
    weight = colour => {
      if (!bold.has(colour)) bold.set(colour, colour !== EMPTY && lightness(colour) < DARK ? BOLD : 1);
      return bold.get(colour);
    };
  return Array.from({ length: cells * cells }, (_, cell) => {
    const left = (cell % cells) * SAMPLES,
      top = Math.floor(cell / cells) * SAMPLES,
      share = new Map();
    for (let y = top; y < top + SAMPLES; y++)
      for (let x = left; x < left + SAMPLES; x++) {
        const i = (y * size + x) * 4,
          colour = data[i + 3] < 128 ? EMPTY : 0x1000000 | (data[i] << 16) | (data[i + 1] << 8) | data[i + 2];
        share.set(colour, (share.get(colour) || 0) + weight(colour));
      }
    return [...share].reduce((best, other) => (other[1] > best[1] ? other : best))[0];
  });
}

// ---------- colours ----------
function countColours(picture) {
  // from the most to the least frequent
  const uses = new Map();
  for (const colour of picture) if (colour !== EMPTY) uses.set(colour, (uses.get(colour) || 0) + 1);
  return [...uses.keys()].sort((a, b) => uses.get(b) - uses.get(a));
}
function meetings(picture, cells) {
  // which colours lie side by side
  const met = new Set();
  picture.forEach((colour, i) => neighbours(i, cells).forEach(j => met.add(colour + ' ' + picture[j])));
  return (a, b) => met.has(a + ' ' + b);
}
// The rarer of two similar colours becomes the other one, unless that would let a thing vanish before its background.
function unite(picture, cells) {
  for (;;) {
    const colours = countColours(picture),
      meet = meetings(picture, cells),
      tooMany = colours.length > COLOURS.most;
    let nearest = { distance: tooMany ? Infinity : 1 };
    colours.forEach((rare, i) =>
      colours.slice(0, i).forEach(common => {
        const distance = distanceOf(rare, common) / (meet(rare, common) ? SHADE : ALIKE);
        if (distance < nearest.distance) nearest = { distance, rare, common };
      }),
    );
    if (!nearest.rare) return picture;
    picture = picture.map(colour => (colour === nearest.rare ? nearest.common : colour));
  }
}
// The most frequent colours stay as they are; a rarer one becomes lighter or darker until it differs from all of them.
// Where no shade is left, it joins the nearest colour that lies elsewhere.
function tellApart(picture, cells) {
  const chosen = new Map(),
    meet = meetings(picture, cells);
  for (const colour of countColours(picture)) {
    const others = [...chosen.entries()],
      isClear = shade =>
        others.every(
          ([, other]) => distanceOf(other, shade) >= ALIKE && Math.abs(lightness(other) - lightness(shade)) >= STEP,
        );
    const distance = ([original, other]) => distanceOf(other, colour) + (meet(original, colour) ? 1 : 0);
    chosen.set(colour, shades(colour).find(isClear) || others.sort((a, b) => distance(a) - distance(b))[0][1]);
  }
  return picture.map(colour => (colour === EMPTY ? EMPTY : chosen.get(colour)));
}
function shades(colour) {
  // the colour itself, then lighter and darker ones in turn
  const towards = (end, share) => 0x1000000 | parseInt(mix(hex(colour), end, share).slice(1), 16);
  return [
    colour,
    ...[0.04, 0.08, 0.12, 0.16, 0.2, 0.25, 0.3, 0.35, 0.4, 0.5].flatMap(share => [
      towards('#FFFFFF', share),
      towards(INK, share),
    ]),
  ];
}

// ---------- lonely cells ----------
const SIDES = [
    [-1, 0],
    [1, 0],
    [0, -1],
    [0, 1],
  ],
  CORNERS = [
    [-1, -1],
    [1, -1],
    [-1, 1],
    [1, 1],
  ];
function neighbours(i, cells, steps = SIDES) {
  const x = i % cells,
    y = Math.floor(i / cells),
    inside = v => v >= 0 && v < cells;
  return steps.filter(([dx, dy]) => inside(x + dx) && inside(y + dy)).map(([dx, dy]) => i + dy * cells + dx);
}
// A single cell takes the colour round it. Dark ones are features: an eye of one cell gets a second one, a smile may bend over a corner
function join(picture, cells) {
  const result = [...picture],
    like = i => j => result[j] === result[i];
  for (let i = 0; i < result.length; i++) {
    const isDark = result[i] !== EMPTY && lightness(result[i]) < DARK;
    if (neighbours(i, cells).some(like(i)) || (isDark && neighbours(i, cells, CORNERS).some(like(i)))) continue;
    const around = neighbours(i, cells).map(j => result[j]),
      uses = colour => around.filter(other => other === colour).length;
    if (isDark && uses(around[0]) === around.length && i + cells < result.length) result[i + cells] = result[i];
    else result[i] = around.sort((a, b) => uses(b) - uses(a))[0];
  }
  return result;
}

function compose({ scene, cells = 24 }) {
  const picture = tellApart(join(unite(join(sample(scene, cells), cells), cells), cells), cells),
    colours = countColours(picture);
  const faults =
    colours.length < COLOURS.fewest || colours.length > COLOURS.most
      ? [`has ${colours.length} colours instead of ${COLOURS.fewest} to ${COLOURS.most}`]
      : [];
  return { picture, cells, colours, faults };
}
function toPixels({ picture, cells }) {
  const data = Buffer.alloc(cells * cells * 4);
  picture.forEach(
    (colour, i) => colour === EMPTY || data.writeUInt32BE(((colour & 0xffffff) * 256 + 255) >>> 0, 4 * i),
  );
  return data;
}

const toPng = result =>
  sharp(toPixels(result), { raw: { width: result.cells, height: result.cells, channels: 4 } })
    .png()
    .toBuffer();

exports.check = ({ scene, cells = 24 }) => {
  if (!(cells >= CELLS.fewest && cells <= CELLS.most))
    throw Error(`A picture has ${CELLS.fewest} to ${CELLS.most} cells across, not ${cells}`);
  checkScene(scene);
};
exports.make = async inputs => {
  const result = compose(inputs);
  if (result.faults.length) throw Error('The picture ' + result.faults.join('; '));
  return { '.png': await toPng(result) };
};

// As a picture of an atlas
exports.thumbnail = inputs => {
  const result = compose(inputs);
  return { pixels: toPixels(result).toString('base64'), w: result.cells, h: result.cells };
};

// For the eye, with what is wrong with it
exports.preview = async inputs => {
  const result = compose(inputs);
  return { pictures: [await toPng(result)], faults: result.faults };
};
