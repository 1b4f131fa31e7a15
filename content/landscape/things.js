// What lies about in the land: litter to clear away, toys to put back on their shelf, and the flag's pole.
// Each stands on (0, 0).
const {
  INK,
  PAPER,
  CANDY,
  WOOD,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  ground,
} = require('../../tools/contentkit/drawing/recipes');
const { STAR } = require('../look/parts');
const { CHERRY, MANGO, BUTTER, LEAF, SKY, CREAM, pen, both, pair, whole, motif, gleam } = require('../look/pen');
const { friend } = require('../look/cast');
const { bow } = require('../look/wardrobe');
const { silhouette } = require('../look/puzzle');
const { named } = require('../look/sets');
const { duck } = require('../games/care/lamb/bath');

const SIZE = 110;
const field = svg => ({ svg, x: -SIZE / 2, y: 8 - SIZE, w: SIZE, h: SIZE });

const appleCore = draw =>
  draw.cord('M0 -70Q0 -82 6 -88', '#A3694B', 4) +
  draw(
    path(whole('M0 -70C14 -80 32 -74 34 -58C10 -54 10 -22 34 -18C30 2 12 2 0 -3'), CREAM),
    path('M-40 -90H40V-56Q0 -66 -40 -56ZM-40 -20Q0 -10 40 -20V10H-40Z', CHERRY),
    both(side => ellipse(side * 5, -38, 2.6, 5, INK)),
  );
const bananaPeel = draw =>
  draw(path(pair('M0 -46C26 -50 24 -16 48 -10C34 2 8 -6 0 -26Z'), '#F5C443')) +
  draw(
    path('M-5 -80H6Q6 -64 14 -48C22 -24 12 -8 -2 0C-16 -12 -20 -30 -13 -48Q-5 -64 -5 -80Z', BUTTER),
    rect(-10, -84, 20, 12, 0, '#A3694B'),
  );
const tin = draw =>
  draw.small(ellipse(6, -76, 24, 11, '#DCE4F2')) +
  draw(
    path('M-27 -62H27L22 -36L27 -8Q0 6 -27 -8Z', '#DCE4F2'),
    path('M-30 -48Q0 -38 30 -48V-18Q0 -8 -30 -18Z', MANGO),
  ) +
  draw.small(ellipse(0, -62, 27, 8, '#8A7DA6'));
const juiceBox = draw =>
  draw.cord('M10 -66V-84L26 -90', CHERRY, 5) +
  draw(path('M-25 -68H25L19 -38L26 -2H-26L-20 -34Z', SKY), circle(0, -32, 13, MANGO), ellipse(5, -47, 7, 4, LEAF));
const LITTER = [appleCore, bananaPeel, tin, juiceBox];

const TOYS = {
  'teddy-bear': draw =>
    friend(draw.on(0, 0, 0.162), 'bear', {
      coat: '#F0B872',
      sitting: true,
      tail: false,
      mood: 'calm',
      arms: [64, 64],
    }) + draw.small(bow(0, -33, 26, CHERRY)),
  ball: draw =>
    draw(
      circle(0, -45, 44, SKY),
      stroke('M-50 -34Q0 -58 50 -50', PAPER, 32),
      motif(STAR, 0, -49, 34, CHERRY, -8),
      gleam('M-28 -70q8 -9 18 -11'),
    ),
  duck: draw => duck(draw.on(-6, -19, 0.63)),
  drum: draw =>
    both(
      side =>
        draw.cord(`M${side * -8} -62L${side * 32} -86`, WOOD.face, 5) + draw.small(circle(side * 35, -88, 7, CHERRY)),
    ) +
    draw(
      path('M-42 -54V-12Q0 12 42 -12V-54Z', CHERRY),
      stroke('M-42 -44L-28 -12L-14 -40L0 -6L14 -40L28 -12L42 -44', PAPER, 4),
      stroke('M-44 -13Q0 9 44 -13', CANDY.sun[0], 12),
    ) +
    draw.small(ellipse(0, -54, 43, 14, PAPER)),
};

const flagPole = draw =>
  draw.flat(ground(0, 0, 70, 0.2)) +
  draw(rect(-8, -204, 16, 204, 8, WOOD.face)) +
  draw(circle(0, -210, 13, MANGO), gleam('M-6 -211q1 -5 6 -6', 4));

module.exports = named([
  { flag_pole: { ...field(flagPole(pen())), y: -228, h: 236 } },
  ...LITTER.map((litter, i) => ({ [`litter_${i + 1}`]: field(litter(pen(0, -4, 1, i % 2 ? -8 : 12))) })),
  ...Object.entries(TOYS).map(([name, toy]) => ({
    [name]: field(toy(pen())),
    [`${name}_shad`]: field(silhouette(toy(pen(0, -4, 0.9)), '#E6CBA0')),
  })),
]);
