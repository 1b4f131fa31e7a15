// Four lily pads, each with something good on it, and who sits on their rims.
const { INK, PAPER, mix, path, circle, ellipse, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  PINK,
  BLUSH,
  MANGO,
  BUTTER,
  MINT,
  SKY,
  GRAPE,
  lighter,
  darker,
  times,
  each,
  mirrored,
  put,
  polar,
  lobed,
  gleam,
} = require('../../../look/pen');
const { face } = require('../../../look/cast');

const around = (count, shape, from = 0) => times(count, i => put(0, 0, 1, from + (i * 360) / count, shape));
const petal = (length, fill) =>
  path(`M0 0Q${-length * 0.44} ${-length * 0.6} 0 ${-length}Q${length * 0.44} ${-length * 0.6} 0 0Z`, fill);
const seed = (r, fill) => path(`M0 ${-r + 14}Q-13 ${-r - 8} 0 ${-r - 10}Q13 ${-r - 8} 0 ${-r + 14}Z`, fill);
const MIDDLES = [
  draw =>
    draw.lined(around(8, petal(140, PINK))) +
    draw.lined(around(8, petal(112, BLUSH), 22.5)) +
    draw(circle(0, 0, 58, BUTTER)),
  draw =>
    draw(
      path(lobed(22, 124), '#3F9E52'),
      circle(0, 0, 116, '#CDEFA6'),
      circle(0, 0, 102, '#EFFAD2'),
      around(10, seed(82, '#B5DC84')),
    ),
  draw =>
    draw.lined(around(12, ellipse(0, -104, 28, 32, '#FFCB3D'))) +
    draw.flat(around(12, gleam('M-12 -112q2 -10 10 -12', 5))) +
    draw(circle(0, 0, 82, '#FFF3C8')),
  draw =>
    draw(
      circle(0, 0, 132, '#3F9E52'),
      circle(0, 0, 120, '#EFFAD2'),
      circle(0, 0, 108, '#FF8495'),
      around(9, seed(84, INK)),
    ),
];
const PADS = ['#9EDD9A', '#93DCC6', '#BFE58C', '#A8E2AE'];
const wheel = (draw, index) =>
  draw(
    path('M0 -222L14 -244A244 244 0 1 1 -14 -244Z', mix(PADS[index], '#2F8F58', 0.45)),
    circle(0, 0, 228, PADS[index]),
    around(10, stroke('M0 -120V-214M0 -172l-20 -24M0 -172l20 -24', lighter(PADS[index]), 5), 18),
  ) +
  MIDDLES[index](draw) +
  face(draw.on(0, -4, 0.34), { mood: ['glad', 'calm', 'giggle', 'laughing'][index] });

// ---------- insects, within 88 x 88, heads up ----------
const feelers = draw => draw.flat(mirrored(stroke('M8 -28Q10 -38 18 -38', INK, 3), circle(19, -38, 3.5, INK)));
const legs = draw => draw.flat(mirrored(stroke('M22 6l14 -4M24 18h14M20 28l12 8', INK, 3.5)));
const head = (draw, fill) =>
  feelers(draw) +
  draw.small(ellipse(0, -13, 23, 19, fill)) +
  face(draw.on(0, -14, 0.15), { mood: 'glad', brow: false });
const beetle = (draw, fill) =>
  legs(draw) +
  draw(
    ellipse(0, 13, 28, 27, fill),
    stroke('M0 0V42', INK, 2.5),
    mirrored(circle(14, 13, 5.5, PAPER), circle(10, 28, 4, PAPER)),
  ) +
  head(draw, lighter(fill));
const bee = (draw, fill) =>
  draw.small(mirrored(put(26, 6, 1, 25, ellipse(0, 0, 16, 11, '#EAF7FF')))) +
  draw(ellipse(0, 15, 19, 25, fill), stroke('M-22 14h44M-22 28h44', mix(fill, INK, 0.75), 6)) +
  head(draw, fill);
const butterfly = (draw, fill) =>
  draw.small(mirrored(circle(19, 25, 15, lighter(fill)), circle(24, 0, 17, fill))) +
  draw.flat(mirrored(circle(30, 4, 5, PAPER), circle(21, 28, 4, PAPER))) +
  draw.small(ellipse(0, 16, 7, 22, darker(fill))) +
  head(draw, '#FFF4DF');
const SUN = '#FFCB3D';
// By number: each stands out from the wheels that it may sit on
const INSECTS = {
  1: [beetle, CHERRY],
  2: [butterfly, PINK],
  3: [bee, PINK],
  4: [beetle, MANGO],
  5: [butterfly, CHERRY],
  7: [beetle, PINK],
  8: [bee, MANGO],
  9: [butterfly, MANGO],
  11: [bee, SUN],
  12: [beetle, MINT],
  13: [bee, BLUSH],
  14: [beetle, SKY],
  15: [butterfly, MINT],
  16: [butterfly, SUN],
  17: [bee, GRAPE],
  18: [butterfly, SKY],
  19: [bee, SKY],
  20: [beetle, GRAPE],
};
const insect = (draw, number) => INSECTS[number][0](draw, INSECTS[number][1]);

// ---------- what pricks ----------
const burr = draw =>
  draw(
    path(
      'M' + Array.from({ length: 32 }, (_, i) => polar(i % 2 ? 29 : 42, i * 11.25).join(' ')).join('L') + 'Z',
      '#C99B4A',
    ),
  ) +
  draw.small(path('M0 -23Q24 -10 21 8Q18 21 0 21Q-18 21 -21 8Q-24 -10 0 -23Z', '#8F4F3C')) +
  draw.flat(ellipse(0, 14, 13, 5, '#E6C49A'), gleam('M-13 2Q-12 -7 -5 -12', 4));
const cactus = draw =>
  draw.flat(mirrored(stroke('M36 -20l6 -5M38 -2h7M30 16l7 6M14 -34l7 -5M16 30l8 3M24 -26v-7', INK, 3))) +
  draw(
    path(
      'M-16 46V16Q-36 16 -36 -4V-14A9 9 0 0 1 -19 -14V-2H-16V-26A16 16 0 0 1 16 -26V-2H19V-14A9 9 0 0 1 36 -14V-4Q36 16 16 16V46Z',
      '#2F8F58',
    ),
    each(
      [
        [-6, -24],
        [6, -10],
        [-6, 4],
        [6, 18],
        [-6, 32],
      ],
      (x, y) => stroke(`M${x - 4} ${y - 4}l4 4l4 -4`, PAPER, 2.5),
    ),
  ) +
  draw.small(path(lobed(5, 6, 5, 0, -42), CHERRY));

module.exports = { wheel, INSECTS, insect, burr, cactus };
