// The twelve cars of the race, and what stands in their way.
const { PAPER, path, circle, rect, stroke, ground, art } = require('../../../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  PINK,
  MANGO,
  BUTTER,
  MINT,
  SKY,
  GRAPE,
  pen,
  times,
  mirrored,
  lobed,
  marked,
  motif,
} = require('../../../look/pen');
const { STAR, HEART } = require('../../../look/parts');
const { OUTFITS, HATS, dyed } = require('../../../look/wardrobe');
const { car, moped, STRIPES, DOTS, GLASS } = require('../vehicles');

const beacon = draw => draw.small(rect(-30, -76, 30, 18, 8, CHERRY), rect(0, -76, 30, 18, 8, SKY));
const grille = draw => draw.flat(times(3, i => stroke(`M-14 ${-92 + i * 12}h28`, PAPER, 5)));
const CARS = [
  { name: 'fox', fill: '#F2455F', marks: STRIPES, mood: 'laughing', wear: OUTFITS.striped },
  { name: 'bear', fill: SKY, marks: DOTS, shell: 'round', mood: 'calm' },
  {
    name: 'panda',
    fill: PAPER,
    marks: mirrored(rect(46, -70, 30, 190, 0, '#2875C4')) + motif(STAR, 0, -94, 24, '#FFCB3D'),
    on: beacon,
    shell: 'box',
  },
  { name: 'rabbit', fill: MINT, marks: motif(STAR, 0, -84, 34, PAPER), mood: 'giggle' },
  { name: 'polarBear', fill: CHERRY, shell: 'box', marks: rect(-70, -72, 140, 12, 0, BUTTER), on: beacon },
  { name: 'cat', fill: PINK, shell: 'round', marks: motif(HEART, 0, -80, 38, PAPER), mood: 'wink' },
  {
    name: 'hamster',
    fill: '#FFCB3D',
    marks: times(16, i =>
      i % 2 ^ (i >> 3) ? '' : rect(-56 + (i % 8) * 14, -84 + (i >> 3) * 14, 14, 14, 0, '#6E45B2'),
    ),
  },
  { name: 'chick', fill: GRAPE, build: moped, mood: 'laughing', hat: dyed(HATS.helmet, CHERRY) },
  {
    name: 'lamb',
    fill: GRAPE,
    shell: 'round',
    marks: path(lobed(6, 15, 15, 0, -80), PAPER) + circle(0, -80, 8, BUTTER),
  },
  {
    name: 'raccoon',
    fill: MANGO,
    shell: 'box',
    on: draw => grille(draw) + draw.small(mirrored(rect(52, -46, 22, 13, 6, PAPER))),
  },
  {
    name: 'frog',
    fill: '#3F9E52',
    shell: 'tractor',
    on: draw => grille(draw) + draw.small(circle(28, -62, 10, BUTTER)),
  },
  {
    name: 'penguin',
    fill: BUTTER,
    shell: 'box',
    marks: rect(-70, -80, 140, 14, 0, CHERRY) + mirrored(times(4, i => rect(48, -46 + i * 33, 20, 25, 4, GLASS))),
    mood: 'giggle',
  },
];
const drawCar = (draw, { build = car, ...wishes }) => build(draw, wishes);

const cone = (x, y, scale, turn) =>
  ground(x, y + 10, 96 * scale) +
  pen(x, y, scale, turn).lined(
    rect(-38, -12, 76, 22, 10, '#E5732C'),
    marked(
      'M-8 -82Q0 -90 8 -82L28 -4Q0 8 -28 -4Z',
      MANGO,
      stroke('M-30 -54Q0 -44 30 -54M-34 -26Q0 -14 34 -26', PAPER, 12),
    ),
  );
const barrier = draw =>
  draw.lined(mirrored(rect(38, -40, 16, 92, 7, '#D8CFE4'))) +
  draw(
    rect(-70, -26, 140, 46, 12, PAPER),
    times(4, i => stroke(`M${-72 + i * 44} 30l34 -66`, CHERRY, 19)),
  ) +
  draw.small(mirrored(circle(46, -44, 13, BUTTER)));
const OBSTACLES = {
  obs_1: { svg: cone(48, 94, 1, -3) + cone(106, 122, 0.85, 4), w: 152, h: 146 },
  obs_2: { svg: ground(76, 114, 140) + barrier(pen(76, 64)), w: 152, h: 128 },
  obs_3: { svg: art('package', 68, 120, 116), w: 136, h: 134 },
};

module.exports = { CARS, drawCar, OBSTACLES };
