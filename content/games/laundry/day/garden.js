// The windy garden with its two lines.
const { PAPER, LAND, path, circle, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, MANGO, LEAF, MINT, SKY, GRAPE, pen, each, put, lobed, twinkle } = require('../../../look/pen');
const { meadow } = require('../../../look/places');
const { fence, grass } = require('../../../look/outdoors');
const { tones } = require('../../../look/indoors');
const { YELLOW, peg } = require('../clothes');
const { numbered } = require('./room');

const gust = (x, y, scale) =>
  faint(
    0.7,
    put(x, y, scale, -6, stroke('M-110 0H30c44 0 44 -50 12 -50q-20 0 -20 18M-70 26H70c34 0 34 38 8 38', '#fff', 7)),
  );
const background = () =>
  meadow(800) +
  fence(-150, 930, 17) +
  grass(1010, '#8FCB8C', PAPER) +
  gust(170, 462, 0.8) +
  gust(620, 730, 0.7) +
  each(
    [
      [300, 430, 70],
      [700, 420, 110],
      [480, 720, 50],
    ],
    (x, y, turn) => put(x, y, 1, turn, path('M0 -16Q14 0 0 16Q-14 0 0 -16Z', LAND.near)),
  );

const rope = (d, h) => ({ svg: pen().cord(d, '#FFF4DF', 6), w: 768, h, beyond: 'top' });

// Flowers [x, y, radius, colour] that lean with the wind
function plant(w, h, flowers) {
  const green = '#8ACB8E';
  const stem = (x, y) =>
    stroke(`M${x - 14} ${h}Q${x - 18} ${y + 60} ${x} ${y}`, green, 7) +
    put(
      x - 15,
      (h + y) / 2 + 20,
      1,
      0,
      path('M0 0Q4 -34 34 -36Q34 -4 0 0Z', green),
      path('M0 22Q-2 -6 -24 -10Q-26 18 0 22Z', green),
    );
  const bloom = (x, y, r, main) =>
    path(lobed(7, r * 0.75, r * 0.75, x, y), tones(main).deep) + circle(x, y, r * 0.36, '#FFF3B8');
  return { svg: each(flowers, stem) + each(flowers, bloom), w, h, beyond: 'bottom' };
}

// Clean and nearly dry: it sparkles
const GLINTS = [[34, 146, 26], [94, 158, 20], [70, 88, 34], [26, 52, 16], [108, 34, 22]]; // prettier-ignore
const PEG_COLOURS = [CHERRY, SKY, YELLOW, GRAPE, LEAF, MANGO, PINK, MINT];

const pictures = {
  rope_up: rope('M-10 8Q360 70 778 -2', 57),
  rope_down: rope('M-10 -2Q430 78 778 8', 53),
  ...numbered('hanger_', 8, i => ({ svg: peg(pen(14, 33.5, [0.8, 1]), PEG_COLOURS[i]), w: 28, h: 67 })),
  plant_1: plant(162, 323, [
    [54, 46, 38, PINK],
    [116, 130, 32, GRAPE],
    [44, 186, 26, MANGO],
  ]),
  plant_2: plant(124, 276, [[84, 44, 32, MANGO]]),
  plant_3: plant(84, 154, [[46, 32, 26, PINK]]),
  vapor: {
    svg: each(GLINTS, (x, y, r) => twinkle(x, y, r, '#5FB4EC') + twinkle(x, y, r * 0.66, '#fff')),
    w: 134,
    h: 198,
  },
  check: { svg: pen(40.5, 44)(circle(0, 0, 36, LEAF)) + stroke('M23 45l13 13l23 -27', PAPER, 11), w: 81, h: 88 },
};

module.exports = { background, pictures };
