// What the friends of the popups hold and stand beside. Each takes a pen.
const { INK, PAPER, CANDY, path, circle, ellipse, rect, stroke } = require('../../tools/contentkit/drawing/recipes');
const { STAR, HEART, coin } = require('../look/parts');
const { CHERRY, BUTTER, MINT, SKY, ICE, GRAPE, CREAM, darker, lighter } = require('../look/pen');
const { both, each, pair, whole, motif, gleam } = require('../look/pen');
const { face } = require('../look/cast');

const SUN = CANDY.sun[0];

// 200 long, held in its middle, tip upwards
const crayon = (draw, colour) =>
  draw(path('M-22 -52L-7 -98Q0 -108 7 -98L22 -52Z', colour)) +
  draw(
    rect(-32, -56, 64, 156, 12, colour),
    rect(-40, -36, 80, 114, 0, lighter(colour)),
    stroke('M-40 -26H40M-40 68H40', darker(colour), 7),
  );

// 300 long, held near its end, bristles upwards
const brush = (draw, paint) =>
  draw(path('M-15 -130L-10 56Q0 70 10 56L15 -130Z', CHERRY)) +
  draw(
    path('M-20 -150C-50 -186 -20 -214 6 -250C14 -216 52 -190 20 -150Z', CREAM),
    path('M-50 -180q14 14 26 0t26 0t26 0t26 0V-260H-50Z', paint),
  ) +
  draw(rect(-21, -156, 42, 36, 9, '#D8CFE4'));

// 120 wide, round (0, 0)
const ball = draw =>
  draw(
    circle(0, 0, 60, PAPER),
    path('M0 -62C-44 -30 -44 30 0 62H-70V-62Z', SKY),
    path('M0 -62C44 -30 44 30 0 62H70V-62Z', CHERRY),
    motif(STAR, 0, -2, 40, SUN),
    gleam('M-46 -16Q-42 -32 -30 -41'),
  );

const heart = draw => draw(path(HEART, CHERRY), gleam('M-33 -14Q-31 -28 -20 -29', 8));

// A note of music, 80 high
const note = (draw, colour) =>
  draw.small(
    path('M6 18V-40Q8 -46 14 -42Q40 -28 34 -4Q28 -18 17 -20V22C17 42 -24 46 -24 26C-24 14 -6 8 6 14Z', colour),
  );

// A pail with a lid, 110 wide and 130 high, round (0, 0); `open`: by how many degrees
const bin = (draw, { fill = MINT, open = 8, mood } = {}) =>
  draw(
    path('M-48 -38H48L41 52Q40 62 30 62H-30Q-40 62 -41 52Z', fill),
    stroke(mood ? 'M-24 36V48M0 38V50M24 36V48' : 'M-22 -16L-19 42M0 -16V42M22 -16L19 42', darker(fill), 7),
  ) +
  (mood ? face(draw.on(0, -8, 0.3), { mood, gap: 60, mouthAt: 36 }) : '') +
  draw.on(54, -46, 1, open)(rect(-68, -22, 28, 18, 8, lighter(fill)) + rect(-112, -9, 116, 18, 9, lighter(fill)));

// 280 wide and 300 high; it stands on (0, 0), and its screen is its face
const television = (draw, mood) =>
  both(
    side =>
      draw.cord(`M0 -226L${side * 52} -284`, '#D8CFE4', 6) +
      draw.small(circle(side * 54, -286, 13, CHERRY)) +
      draw.on(side * 80, -30, 1, -side * 14)(rect(-14, -10, 28, 40, 12, darker(GRAPE))),
  ) +
  draw(ellipse(0, -224, 34, 20, darker(GRAPE))) +
  draw(rect(-140, -224, 280, 200, 46, GRAPE), gleam('M-126 -170Q-124 -204 -94 -210')) +
  draw.small(rect(-114, -198, 184, 146, 32, ICE)) +
  draw.small(circle(104, -164, 15, BUTTER), circle(104, -120, 15, CHERRY)) +
  draw.flat(stroke('M92 -84H116M92 -70H116', darker(GRAPE), 6)) +
  face(draw.on(-22, -136, 0.53), { mood, gap: 62, mouthAt: 40 });

// 110 wide and 140 high, round (0, 0)
const padlock = draw =>
  draw.cord('M-30 -10V-34A30 30 0 0 1 30 -34V-10', '#D8CFE4', 16) +
  draw(
    rect(-54, -16, 108, 84, 22, CANDY.mango[0]),
    gleam('M-41 12Q-41 -2 -28 -4'),
    circle(0, 17, 13, INK),
    path('M-5 20H5L9 48H-9Z', INK),
  );

// 150 high; it stands on (0, 0)
const trophy = draw =>
  draw.cord(pair('M46 -134C92 -142 84 -80 36 -78'), SUN, 10) +
  draw(
    path(whole('M0 -152L52 -152C56 -96 36 -66 11 -58Q9 -36 28 -24L0 -24'), SUN),
    motif(STAR, 0, -110, 52, PAPER),
    gleam('M-39 -138Q-39 -112 -31 -96'),
  ) +
  draw(rect(-42, -26, 84, 26, 9, CHERRY));

// Across and up from the middle of the lowest row, in coins; from back to front
// prettier-ignore
const HEAPS = {
  2: [[0.32, 0.08], [-0.3, 0]],
  3: [[0, 0.46], [-0.36, 0], [0.36, 0]],
  6: [[0, 0.92], [-0.36, 0.46], [0.36, 0.46], [-0.72, 0], [0.72, 0], [0, 0]],
};
const coinHeap = (x, y, size, count) =>
  each(HEAPS[count], (across, up) => coin(x + across * size, y - up * size, size));

module.exports = { crayon, brush, ball, heart, note, bin, television, padlock, trophy, coinHeap };
