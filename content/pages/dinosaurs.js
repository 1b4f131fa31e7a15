// What the dinosaurs' pages share: a head, legs, an egg and their land. Each is a function of a pen.
const { path, circle } = require('../../tools/contentkit/drawing/recipes');
const { CHERRY, MANGO, LEAF, CREAM, each, whole, put } = require('../look/pen');
const { MOODS, mouth, face } = require('../look/face');
const { WOOD } = require('./scenery');
const { crease } = require('./wayside');

const SKULL =
  'M-76 -50C-50 -124 92 -116 102 -8C106 62 50 100 -36 100C-110 100 -152 82 -152 34C-152 -8 -116 -28 -86 -32Z';
// Half turned to the left, 260 wide. What grows from the head without a line between, as a neck does, is drawn with it
const skull = (x, y, scale, turn, coat) => put(x, y, scale, turn, path(SKULL, coat));
const dinoFace = (draw, { mood = 'glad', ...looks } = {}) =>
  face(draw.on(10, -20, 0.8), { mood, gap: 52, mouthAt: false, ...looks }) +
  draw.flat(crease('M-122 14v8M-96 8v8')) +
  mouth(draw.on(-20, 32, [1.05, 0.74], -3), { kind: MOODS[mood][1] });
const dinoHead = (draw, coat, looks) => draw(path(SKULL, coat)) + dinoFace(draw, looks);

// A leg like a pillar, standing on (x, 0), and the lines between its toes
const pillar = (x, fill, high = 150) =>
  path(
    `M${x - 42} ${-high}H${x + 42}L${x + 38} -16Q${x + 38} 0 ${x + 20} 0H${x - 34}Q${x - 56} 0 ${x - 42} -36Z`,
    fill,
  );
const toes = (draw, ...places) => each(places, x => draw.flat(crease(`M${x - 22} 0v-18M${x + 4} 0v-18`)));
const PLATE = 'M-36 40C-66 -20 -30 -70 0 -96C30 -70 66 -20 36 40Z',
  SPIKE = 'M-36 26Q-22 -40 0 -56Q22 -40 36 26Z';
// Plates or spikes, each at [x, y, scale, turn]
const ridge = (draw, outline, fill, places) => each(places, (...place) => draw.on(...place)(path(outline, fill)));

// Both stand on (0, 0) and are 220 wide
const egg = (draw, dots) =>
  draw(
    path(whole('M0 -270C66 -270 110 -170 110 -100C110 -30 60 0 0 0'), CREAM),
    circle(-30, -180, 28, dots) + circle(44, -110, 32, dots),
  );
const eggCup = (draw, ...marks) =>
  draw(path(whole('M0 -150L38 -110L74 -150L96 -124L116 -146C124 -50 76 0 0 0'), CREAM), ...marks);

// 400 wide, standing on (0, 0)
const volcano = draw =>
  each([-36, 0, 36], turn =>
    draw.on(0, -200, 1, turn)(path('M0 -72C-56 -150 -30 -186 0 -186C30 -186 56 -150 0 -72Z', MANGO)),
  ) +
  draw(
    path(whole('M0 -236Q30 -236 66 -250C84 -150 140 -60 210 30L0 30'), WOOD),
    path(
      'M-110 -260H110V-170Q76 -110 50 -160Q34 -186 24 -150Q0 -104 -22 -150Q-34 -186 -50 -160Q-76 -120 -110 -170Z',
      CHERRY,
    ),
  );
const LEAF_BLADE = 'M0 0C-50 -50 -44 -130 0 -180C44 -130 50 -50 0 0Z';
const fern = (draw, fill = LEAF) =>
  each([-48, 48], turn => draw.on(0, 0, 0.8, turn)(path(LEAF_BLADE, fill))) + draw(path(LEAF_BLADE, fill));

// prettier-ignore
module.exports = {
  PLATE, SPIKE, LEAF_BLADE, skull, dinoFace, dinoHead, pillar, toes, ridge, egg, eggCup, volcano, fern,
};
