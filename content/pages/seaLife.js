// Small company for pages in and by the sea. Each is a function of a pen, and drawn round (0, 0) or standing on it.
const { PAPER, path, circle, ellipse, rect } = require('../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, times, mirrored, whole, put } = require('../look/pen');
const { eye, mouth, face } = require('../look/face');
const { strand } = require('../games/puzzles/shapes');
const { WOOD } = require('./scenery');

// 210 long; it looks to the right
const fish = (draw, coat = MANGO, fins = CHERRY) =>
  draw(path('M-50 0Q-80 -54 -122 -50Q-124 -20 -106 0Q-124 20 -122 50Q-80 54 -50 0Z', fins)) +
  draw(path('M86 4C80 -76 -40 -80 -72 0C-40 76 80 76 86 4Z', coat), path('M-14 -80Q10 0 -14 80H-90V-80Z', BUTTER)) +
  eye(draw.on(36, -14, 0.54)) +
  mouth(draw.on(44, 12, 0.52, -14));
const starfish = (draw, mood = 'glad', coat = MANGO) =>
  draw(times(5, i => put(0, 0, 1, i * 72, path('M-44 -24Q-22 -100 0 -100Q22 -100 44 -24L0 20Z', coat)))) +
  face(draw.on(0, -10, 0.44), { mood, gap: 54 });
const weed = (draw, fill = LEAF) =>
  draw(
    path(
      'M14 0C-10 -50 50 -60 44 -100C40 -130 60 -160 92 -170C74 -140 104 -110 88 -76C76 -50 50 -40 60 0Q36 10 14 0Z',
      MINT,
    ),
  ) +
  draw(
    path(
      'M-26 0C-4 -50 -66 -80 -52 -130C-42 -170 -4 -190 -30 -250C34 -220 30 -170 6 -130C-12 -96 50 -60 26 0Q0 10 -26 0Z',
      fill,
    ),
  );
const coral = (draw, fill = PINK) =>
  draw(
    path('M-44 0L-20 -60H20L44 0Q0 12 -44 0Z', fill) +
      strand(fill, [0, -30, 44], [-10, -100], [-30, -178, 36]) +
      strand(fill, [-8, -110, 32], [20, -130], [36, -176, 34]) +
      strand(fill, [0, -36, 36], [-60, -56], [-84, -128, 34]) +
      strand(fill, [-40, -62, 30], [-76, -56], [-100, -66, 32]) +
      strand(fill, [0, -40, 36], [60, -60], [82, -126, 34]) +
      strand(fill, [40, -60, 30], [76, -50], [102, -60, 32]),
  );
const scallop = (draw, fill = BLUSH) =>
  draw(
    path(whole('M0 -62Q22 -62 28 -44Q58 -52 62 -20Q86 -4 66 20L28 46L34 64L0 64'), fill),
    path('M-30 -70L-28 -44L-12 70H12L28 -44L30 -70Z', PINK),
  );
// 200 wide, with its lid shut
const chest = draw =>
  draw(rect(-100, -84, 200, 84, 12, WOOD)) +
  draw(path('M-104 -80C-108 -176 108 -176 104 -80Z', CHERRY), mirrored(rect(34, -170, 90, 100, 0, MANGO))) +
  draw(circle(0, -76, 26, BUTTER));
const beachBall = draw =>
  draw(
    circle(0, 0, 80, PAPER),
    [CHERRY, BUTTER, SKY, MANGO, LEAF]
      .map((fill, i) => put(-6, -8, 1, i * 72, path('M0 0Q-26 -60 0 -110L120 -110L105 -34Q50 -44 0 0Z', fill)))
      .join(''),
    circle(-6, -8, 22, PAPER),
  );
const quaver = (draw, fill = PAPER) =>
  draw(ellipse(-14, 36, 32, 26, fill) + path('M-2 36V-62Q50 -56 56 -12Q36 -28 18 -26V36Z', fill));

module.exports = { fish, starfish, weed, coral, scallop, chest, beachBall, quaver };
