// What is painted on nails, for both manicures, round (0, 0) and 100 wide; the tip is at the top.
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../look/parts');
const { CHERRY, MANGO, BUTTER, LEAF, SKY, GRAPE } = require('../../look/pen');
const { times, steps, put, motif, twinkle, polar, whole, gleam, darker } = require('../../look/pen');

const BARE = '#BDEDE0';
const RAINBOW = [CHERRY, MANGO, BUTTER, LEAF, SKY, GRAPE];

// draw(x, y, number) in shifted rows
const strewn = (gap, draw, reach = 100) =>
  steps(-reach + gap / 2, reach + 10, gap * 0.9, (y, row) =>
    steps(row % 2 ? -1.5 * gap : -gap, 60, gap, (x, i) => draw(x, y, i + row * 2)),
  );
const daisy = (x, y, r, petals = PAPER, middle = '#FFC93C') =>
  put(
    x,
    y,
    r / 10,
    x * 3,
    times(5, i => circle(...polar(6, i * 72), 4.4, petals)),
    circle(0, 0, 3.4, middle),
  );
const pawPrint = (x, y, size, fill, turn = 0) =>
  put(
    x,
    y,
    size / 64,
    turn,
    path(whole('M0 -4C14 -4 26 14 22 22C18 30 8 24 0 24'), fill),
    [-25, -10, 10, 25].map(dx => ellipse(dx, Math.abs(dx) > 20 ? -6 : -21, 7.5, 10, fill)).join(''),
  );
const inTurn = (colours, i) => colours[i % colours.length];

// Patterns that reach so far up and down. Each leaves room for the paint beneath, and takes its colours as a list
const patterns = reach => ({
  dots: colours => strewn(32, (x, y, i) => circle(x, y, 7.5, inTurn(colours, i)), reach),
  hearts: colours => strewn(40, (x, y, i) => motif(HEART, x, y, 25, inTurn(colours, i), i % 2 ? 14 : -14), reach),
  stars: colours =>
    strewn(44, (x, y, i) => motif(STAR, x, y, 27, inTurn(colours, i), i * 17) + twinkle(x + 22, y + 2, 4.5), reach),
  daisies: colours => strewn(44, (x, y, i) => daisy(x, y, 15, inTurn(colours, i)), reach),
  candy: colours =>
    steps(-reach - 30, reach + 30, 32, (y, i) => stroke(`M-60 ${y + 30}L60 ${y - 30}`, inTurn(colours, i), 12)),
  waves: colours =>
    steps(16 - reach, reach, 28, (y, i) => stroke(`M-62 ${y}q12 -14 25 0t25 0t25 0t25 0t25 0`, inTurn(colours, i), 8)),
  zigzag: colours =>
    steps(20 - reach, reach + 10, 32, (y, i) => stroke(`M-60 ${y}${'l20 -16l20 16'.repeat(3)}`, inTurn(colours, i), 9)),
  checks: colours =>
    steps(-reach, reach, 25, (y, row) =>
      steps(-50 + (row % 2) * 25, 49, 50, x => rect(x, y, 25, 25, 3, inTurn(colours, row))),
    ),
  paws: colours =>
    steps(38 - reach, reach - 16, 44, (y, i) =>
      pawPrint(i % 2 ? 15 : -15, y, 38, inTurn(colours, i), i % 2 ? 16 : -16),
    ),
  lace: ([colour, beads]) =>
    rect(-50, -reach, 100, reach * 0.7, 0, colour) +
    steps(-40, 40, 20, x => circle(x, -reach * 0.3, 11, colour) + circle(x, -reach * 0.3 - 1, 3.5, beads)) +
    motif(HEART, 0, 16, 34, colour),
  rainbow: () =>
    RAINBOW.map((colour, i) => stroke(`M-60 ${i * 15 - 14}Q0 ${i * 15 - 84} 60 ${i * 15 - 14}`, colour, 14)).join(''),
  berry: () =>
    strewn(28, (x, y) => (y < reach - 60 ? ellipse(x, y, 3.2, 5.5, '#FFE27A') : ''), reach) +
    put(
      0,
      reach * 0.52 - 12,
      1,
      0,
      path('M-52 0L-26 18L-20 -6L0 16L20 -6L26 18L52 0V64H-52Z', LEAF),
      stroke('M-52 0L-26 18L-20 -6L0 16L20 -6L26 18L52 0', darker(LEAF), 3),
    ),
  scales: colours =>
    steps(4 - reach, reach + 10, 22, (y, row) =>
      steps(-60 + (row % 2) * 15, 60, 30, x => stroke(`M${x - 15} ${y}a15 17 0 0 0 30 0`, inTurn(colours, row), 4.5)),
    ),
});

// A bottle of polish that stands on the pen's (0, 0), 150 high
const BOTTLE = whole('M0 -80L20 -80C56 -68 56 -14 36 -2Q20 2 0 2');
const bottle = (draw, colour, ...marks) =>
  draw(rect(-15, -148, 30, 76, 11, PAPER), rect(-20, -95, 40, 20, 0, BUTTER)) +
  draw(
    path(BOTTLE, colour),
    ...(marks.length ? marks : [motif(HEART, 2, -36, 34, PAPER)]),
    gleam('M-34 -36Q-34 -54 -22 -63', 7),
  );

module.exports = { BARE, RAINBOW, patterns, BOTTLE, strewn, daisy, bottle };
