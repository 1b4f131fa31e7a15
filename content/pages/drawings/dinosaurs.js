// What the dinosaurs' pages share: a head, legs, plates, eggs and a fern. Each is a function of a pen.
const { path, circle } = require('../../../tools/contentkit/drawing/recipes');
const { LEAF, CREAM, each, whole, put } = require('../../look/pen');
const { MOODS, mouth, face } = require('../../look/cast');
const { crease } = require('./marks');

const SKULL =
  'M-76 -50C-50 -124 92 -116 102 -8C106 62 50 100 -36 100C-110 100 -152 82 -152 34C-152 -8 -116 -28 -86 -32Z';
// Half turned to the left, 260 wide. What grows from the head without a line between, as a neck does, is drawn with it
const skull = (x, y, scale, turn, coat) => put(x, y, scale, turn, path(SKULL, coat));
const dinoFace = (at, { mood = 'glad', ...looks } = {}) =>
  face(at.on(10, -20, 0.8), { mood, gap: 52, mouthAt: false, ...looks }) +
  at.flat(crease('M-122 14v8M-96 8v8')) +
  mouth(at.on(-20, 32, [1.05, 0.74], -3), { kind: MOODS[mood][1] });
const dinoHead = (at, coat, looks) => at(path(SKULL, coat)) + dinoFace(at, looks);

// A leg like a pillar, standing on (x, 0), and the lines between its toes
const pillar = (x, fill, high = 150) =>
  path(
    `M${x - 42} ${-high}H${x + 42}L${x + 38} -16Q${x + 38} 0 ${x + 20} 0H${x - 34}Q${x - 56} 0 ${x - 42} -36Z`,
    fill,
  );
const toes = (at, ...places) => each(places, x => at.flat(crease(`M${x - 22} 0v-18M${x + 4} 0v-18`)));
const PLATE = 'M-36 40C-66 -20 -30 -70 0 -96C30 -70 66 -20 36 40Z',
  SPIKE = 'M-36 26Q-22 -40 0 -56Q22 -40 36 26Z';
// Plates or spikes, each at [x, y, scale, turn]
const ridge = (at, outline, fill, places) => each(places, (...place) => at.on(...place)(path(outline, fill)));

// Both stand on (0, 0) and are 220 wide
const egg = (at, dots) =>
  at(
    path(whole('M0 -270C66 -270 110 -170 110 -100C110 -30 60 0 0 0'), CREAM),
    circle(-30, -180, 28, dots) + circle(44, -110, 32, dots),
  );
const eggCup = (at, ...marks) =>
  at(path(whole('M0 -150L38 -110L74 -150L96 -124L116 -146C124 -50 76 0 0 0'), CREAM), ...marks);
const LEAF_BLADE = 'M0 0C-50 -50 -44 -130 0 -180C44 -130 50 -50 0 0Z';
const fern = (at, fill = LEAF) =>
  each([-48, 48], turn => at.on(0, 0, 0.8, turn)(path(LEAF_BLADE, fill))) + at(path(LEAF_BLADE, fill));

module.exports = { skull, dinoFace, dinoHead, pillar, toes, PLATE, SPIKE, ridge, egg, eggCup, LEAF_BLADE, fern };
