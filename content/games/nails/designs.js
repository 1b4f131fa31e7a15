// What is painted on nails, for both manicures. A design fills a field of 100 x 200 round (0, 0); the tip is at the top.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../look/parts');
const { CHERRY, MANGO, BUTTER, LEAF, SKY, GRAPE } = require('../../look/pen');
const { times, steps, put, motif, twinkle, polar, whole, gleam, darker } = require('../../look/pen');

const BARE = '#FFDDE0';
const RAINBOW = [CHERRY, MANGO, BUTTER, LEAF, SKY, GRAPE];

// draw(x, y, number) in shifted rows
const strewn = (gap, draw) =>
  steps(-100 + gap / 2, 110, gap * 0.9, (y, row) =>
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

// Each leaves room for the paint beneath, and takes its colours as a list
const PATTERNS = {
  dots: colours => strewn(32, (x, y, i) => circle(x, y, 7.5, inTurn(colours, i))),
  hearts: colours => strewn(40, (x, y, i) => motif(HEART, x, y, 25, inTurn(colours, i), i % 2 ? 14 : -14)),
  stars: colours =>
    strewn(44, (x, y, i) => motif(STAR, x, y, 27, inTurn(colours, i), i * 17) + twinkle(x + 22, y + 2, 4.5)),
  daisies: colours => strewn(44, (x, y, i) => daisy(x, y, 15, inTurn(colours, i))),
  candy: colours => steps(-130, 130, 32, (y, i) => stroke(`M-60 ${y + 30}L60 ${y - 30}`, inTurn(colours, i), 12)),
  waves: colours =>
    steps(-84, 100, 28, (y, i) => stroke(`M-62 ${y}q12 -14 25 0t25 0t25 0t25 0t25 0`, inTurn(colours, i), 8)),
  zigzag: colours =>
    steps(-80, 110, 32, (y, i) => stroke(`M-60 ${y}${'l20 -16l20 16'.repeat(3)}`, inTurn(colours, i), 9)),
  checks: colours =>
    steps(-100, 100, 25, (y, row) =>
      steps(-50 + (row % 2) * 25, 49, 50, x => rect(x, y, 25, 25, 3, inTurn(colours, row))),
    ),
  paws: colours =>
    steps(-62, 80, 44, (y, i) => pawPrint(i % 2 ? 15 : -15, y, 38, inTurn(colours, i), i % 2 ? 16 : -16)),
  lace: ([colour, beads]) =>
    rect(-50, -100, 100, 70, 0, colour) +
    steps(-40, 40, 20, x => circle(x, -30, 11, colour) + circle(x, -31, 3.5, beads)) +
    motif(HEART, 0, 16, 34, colour),
  rainbow: () =>
    RAINBOW.map((colour, i) => stroke(`M-60 ${i * 15 - 14}Q0 ${i * 15 - 84} 60 ${i * 15 - 14}`, colour, 14)).join(''),
  berry: () =>
    strewn(28, (x, y) => (y < 40 ? ellipse(x, y, 3.2, 5.5, '#FFE27A') : '')) +
    path('M-52 40L-26 58L-20 34L0 56L20 34L26 58L52 40V104H-52Z', LEAF) +
    stroke('M-52 40L-26 58L-20 34L0 56L20 34L26 58L52 40', darker(LEAF), 3),
  scales: colours =>
    steps(-96, 110, 22, (y, row) =>
      steps(-60 + (row % 2) * 15, 60, 30, x => stroke(`M${x - 15} ${y}a15 17 0 0 0 30 0`, inTurn(colours, row), 4.5)),
    ),
};

// Light on the left and shade on the right, for a nail of any shape
const gloss =
  `<path d="M32 -100Q42 10 26 58Q14 86 -30 88V104H54V-100Z" fill="${INK}" opacity=".12"/>` +
  gleam('M-31 22Q-34 -4 -28 -24', 7, 0.7) +
  gleam('M-29 39v1', 7, 0.7);

// A bottle of polish that stands on the pen's (0, 0), 150 high
const BOTTLE = whole('M0 -80L20 -80C56 -68 56 -14 36 -2Q20 2 0 2');
const bottle = (draw, colour, ...marks) =>
  draw(rect(-15, -148, 30, 76, 11, PAPER), rect(-20, -95, 40, 20, 0, BUTTER)) +
  draw(
    path(BOTTLE, colour),
    ...(marks.length ? marks : [motif(HEART, 2, -36, 34, PAPER)]),
    gleam('M-34 -36Q-34 -54 -22 -63', 7),
  );

module.exports = { BARE, RAINBOW, PATTERNS, BOTTLE, strewn, daisy, gloss, bottle };
