// The panda's helicopter, 330 x 230, flying to the left.
const { PAPER, path, circle, ellipse, rect, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, BUTTER, LEAF, MINT, pen, motif, gleam } = require('../../../look/pen');
const { STAR } = require('../../../look/parts');
const { head, paw } = require('../../../look/cast');
const { frames } = require('../../../look/actors');
const { wave } = require('../loops');

const STEEL = '#C9C0DE';
const CABIN = 'M-10 -68C50 -68 84 -36 84 8C84 52 54 72 -14 72C-80 72 -112 54 -112 16C-112 -34 -70 -68 -10 -68Z';
const WINDOW = 'M-14 -58C22 -58 36 -46 36 -16V14Q36 34 14 34H-84Q-102 34 -101 14C-100 -34 -66 -58 -14 -58Z';

// blade: how much of the rotor's width is seen; spin: the angle of the one at the tail; whirl: the air that they stir
const helicopter = (draw, { blade = 1, spin = 20, whirl = 0.6, greeting = 0, ...pilot } = {}) =>
  draw.cord('M-52 66L-58 92M30 66L36 92', STEEL, 7) +
  draw.cord('M-102 80Q-98 94 -80 94H66', BUTTER, 9) +
  draw(
    path('M60 -26L142 -22L150 -52Q162 -62 170 -50L166 -6Q164 4 152 6L66 40Z', CHERRY),
    stroke('M104 -30L110 30M128 -30L132 24', PAPER, 10),
  ) +
  draw.flat(faint(whirl, circle(158, -20, 29, '#fff'))) +
  draw
    .on(158, -20, 1, spin)
    .small(ellipse(0, -14, 6, 13, BUTTER), ellipse(0, 14, 6, 13, BUTTER), circle(0, 0, 5, PAPER)) +
  draw.lined(rect(-17, -96, 14, 30, 4, STEEL), path('M-40 -62Q-38 -82 -10 -82Q18 -82 20 -62Z', BUTTER)) +
  draw.flat(faint(whirl, ellipse(-10, -98, 116, 11, '#fff'))) +
  draw.small(
    ellipse(-10 - 56 * blade, -98, 54 * blade, 6.5, MINT),
    ellipse(-10 + 56 * blade, -98, 54 * blade, 6.5, MINT),
    circle(-10, -99, 8, PAPER),
  ) +
  draw(path(CABIN, CHERRY), stroke('M-116 44Q-10 62 90 40', PAPER, 11), motif(STAR, 60, -2, 34, BUTTER, 10)) +
  draw.small(path(WINDOW, '#DDF5FD')) +
  draw.cut(
    WINDOW,
    draw.small(ellipse(-26, 44, 40, 24, LEAF)),
    head(draw.on(-29, 1, 0.265, -4 + greeting * 3), 'panda', { mood: 'laughing', gaze: [-0.5, 0.5], ...pilot }),
  ) +
  draw.flat(gleam('M-90 4Q-86 -16 -74 -28', 5, 0.9)) +
  paw(draw.on(-62, 35, 0.27), 'panda') +
  paw(draw.on(8, 35 - Math.abs(greeting) * 3, 0.27), 'panda');

// Two seconds, in which he blinks once
const pictures = frames('helicopter_', 24, { w: 330, h: 230 }, (share, frame) =>
  helicopter(pen(134, 119 + 2.5 * wave(share, 2), 1, -2 + wave(share)), {
    blade: [1, 0.62, 0.28][frame % 3],
    spin: frame * 60,
    greeting: wave(share),
    blink: frame === 8,
    mood: frame >= 16 && frame < 21 ? 'giggle' : 'laughing',
  }),
);

module.exports = { pictures, helicopter };
