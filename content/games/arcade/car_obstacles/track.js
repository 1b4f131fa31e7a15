// Four red paths through the forest, with moss, toadstools and young firs between them. Its top fits its bottom.
const { path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { times, each, both, put } = require('../../../look/pen');
const { dice, repeating, tree, fir, leaf, fern, pebble } = require('../../../look/outdoors');
const { tuft, bloom } = require('../../../look/places');

const LANES = [105, 292.5, 477.5, 665];
const VERGES = [199, 385, 571];

// A line down the strip that winds a little, and ends as it began
const wave = (y, turns, seed) => Math.sin((y / 1280) * turns * 2 * Math.PI + dice(seed) * 7);
const winding = (x, y, seed) => x + 7 * wave(y, 3, seed) + 4 * wave(y, 7, seed + 1) + 1.5 * wave(y, 17, seed + 2);
const edge = (x, seed) => Array.from({ length: 163 }, (_, i) => `${winding(x, i * 8 - 8, seed)} ${i * 8 - 8}`);
const band = (x, half, seed, fill) =>
  path(
    `M${edge(x - half, seed).join('L')}L${edge(x + half, seed + 5)
      .reverse()
      .join('L')}Z`,
    fill,
  );

const treads = (x, y, seed) =>
  both(side =>
    times(9, i => stroke(`M${winding(x, y + i * 20, seed) + side * 34 - 8} ${y + i * 20}l8 -5l8 5`, '#E9B094', 4)),
  );
const pawPrints = (x, y) =>
  times(4, i =>
    put(
      x - 42 + i * 28,
      y - i * 20 + (i % 2) * 20,
      1,
      60,
      ellipse(0, 0, 7, 6, '#E6AC90'),
      each([-8, 0, 8], across => circle(across, across ? -8 : -12, 3, '#E6AC90')),
    ),
  );
const litter = (x, y, seed) =>
  seed % 2
    ? leaf(x, y, 0.26, dice(seed) * 360, ['#F8DDA4', '#EDA98F', '#FBD9B5'][seed % 3])
    : pebble(x, y, 0.42, '#FBE0CE') + pebble(x + 17, y + 7, 0.24, '#E6AC90');
const onLane = (x, lane) =>
  times(2, i => treads(x, i * 640 + ((lane * 410) % 640), lane)) +
  pawPrints(x, 330 + ((lane * 410) % 640)) +
  times(8, i => litter(x - 44 + dice(lane * 9 + i) * 80, i * 160 + lane * 47, lane * 3 + i));

const toadstool = (x, y, scale) =>
  put(
    x,
    y,
    scale,
    0,
    rect(-6, -20, 12, 22, 5, '#FFF6EE'),
    path('M-21 -16Q-20 -40 0 -40Q20 -40 21 -16Q0 -10 -21 -16Z', '#F29C9C'),
    circle(-9, -24, 4, '#FFF6EE') + circle(4, -32, 3.5, '#FFF6EE') + circle(11, -21, 3, '#FFF6EE'),
  );
const berryBush = (x, y) =>
  put(
    x,
    y,
    1,
    0,
    circle(-13, -13, 15, '#98D09C') + circle(13, -13, 15, '#98D09C') + circle(0, -26, 18, '#A2D69C'),
    circle(-12, -16, 4, '#A9A6E6') + circle(2, -31, 4, '#A9A6E6') + circle(12, -13, 4, '#A9A6E6'),
  );
const PLANTS = [
  (x, y) => ellipse(x, y, 22, 7, '#AEDBA8') + fir(x, y, 0.62, '#93CDA4'),
  (x, y) => bloom(x - 6, y - 20, '#fff') + tuft(x + 3, y + 14, 0.8),
  (x, y) => toadstool(x - 7, y, 1) + toadstool(x + 14, y + 14, 0.62),
  (x, y) => each([-22, 18], turn => fern(x, y + 14, 0.27, turn, '#9BD3A0')),
  berryBush,
  (x, y) => tuft(x - 3, y - 22, 0.8) + bloom(x + 5, y + 6, '#FF7DB8'),
];
const onVerge = (x, verge) => times(12, i => PLANTS[(i + verge * 2) % 6](x, (i * 1280) / 12 + verge * 41));
const forest = side =>
  times(8, i => {
    const [x, y] = [384 + side * (388 + dice(i + side) * 8), i * 160 + side * 40];
    return i % 2 ? fir(x, y, 1.15, '#8CC8A0') : tree(x, y, 0.86, i % 4 ? '#9BD3A0' : '#F3D08F', '#CDBB9C');
  });

const track = () =>
  rect(0, 0, 768, 1280, 0, '#C3E6B6') +
  LANES.map((x, lane) => band(x, 72, lane * 11, '#E8B398') + band(x, 66, lane * 11, '#F3C4AA')).join('') +
  repeating(...LANES.map(onLane), ...VERGES.map(onVerge), both(forest));

module.exports = { track };
