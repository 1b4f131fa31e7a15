// The story's cloud and letters, the choice, the controls at the top and the results.
const { INK, PAPER, CANDY, path, rect, stroke, faint } = require('../../../tools/contentkit/drawing/recipes');
const { board, coin, heart } = require('../../look/parts');
const { pen, foam, twinkle, soapBubble, printed } = require('../../look/pen');
const { SUN, named, digits, bubbles, backButton, nextButton, videoButtons, resultBoard } = require('../../look/sets');
const { dish } = require('./crockery');
const { tap, sponge } = require('./sink');
const { icon } = require('./machine');
const { proud, soapy } = require('./raccoons');

// ---------- letters: all equally high, each as wide as the font makes it, in hundredths of its size ----------
const SIZE = 52;
// prettier-ignore
const WIDTHS = {
  capital: [77, 71, 69, 79, 62, 59, 75, 79, 32, 39, 72, 59, 89, 76, 81, 68, 81, 71, 66, 65, 75, 75, 115, 70, 65, 63],
  small:   [56, 62, 49, 62, 56, 42, 62, 60, 29, 36, 58, 35, 90, 60, 60, 62, 62, 43, 50, 42, 60, 54, 87, 57, 54, 49],
};
function letter(sign, hundredths) {
  const w = Math.ceil((SIZE * hundredths) / 100);
  return { svg: printed(sign, w / 2, 42, SIZE), w, h: 54 };
}
const letters = named(
  [...'abcdefghijklmnopqrstuvwxyz'].map((sign, i) => ({
    [`capital_${sign}`]: letter(sign.toUpperCase(), WIDTHS.capital[i]),
    [`small_${sign}`]: letter(sign, WIDTHS.small[i]),
  })),
);

// The text takes three quarters of its width, from (30, 90); above it, what the talk is about
const CLOUD =
  'M70 44H306Q370 44 370 108V222Q370 286 306 286H214Q200 322 150 338Q170 312 164 286H70Q6 286 6 222V108Q6 44 70 44Z';
const cloud =
  pen(4, 8).flat(faint(0.15, path(CLOUD, INK))) +
  path(CLOUD, PAPER) +
  stroke(CLOUD, INK, 5) +
  dish(1, pen(160, 48, 0.46), true) +
  sponge(pen(218, 58, 0.4, -16)) +
  foam([
    [252, 40, 9],
    [118, 62, 10],
  ]);

const byHand =
  tap(pen(106, 4, 0.6), true) +
  pen()(path('M8 146H240Q236 194 190 194H58Q12 194 8 146Z', '#7FCBF7')) +
  dish(1, pen(76, 106, 0.7, -10)) +
  foam([
    [26, 146, 17],
    [56, 152, 20],
    [92, 150, 18],
    [124, 148, 19],
    [158, 152, 16],
    [222, 146, 16],
  ]) +
  sponge(pen(186, 146, 0.5, -14)) +
  soapBubble(30, 34, 15) +
  soapBubble(62, 18, 9);

const BAR = { w: 350, h: 50 };
const life = isFull => ({ svg: heart(36, 36, 64, isFull, { line: 4, form: true }), w: 72, h: 72 });

const pictures = {
  ...letters,
  q_mark: letter('?', 50),
  cloud: { svg: cloud, w: 420, h: 352 },
  popup: { svg: board(6, 6, 606, 284, { r: 48 }), w: 618, h: 308 },
  hand_wash: { svg: byHand, w: 248, h: 201 },
  dish_washer: { svg: icon(pen()), w: 163, h: 227 },
  home_page: backButton(96, 100),
  heart_1: life(false),
  heart_2: life(true),
  prog_bar_inner_line: { svg: rect(4, 6, 342, 38, 12, PAPER), ...BAR },
  prog_bar_line: { svg: rect(3, 7, 344, 36, 10, CANDY.leaf[0]) + faint(0.5, rect(16, 14, 318, 6, 3, '#fff')), ...BAR },
  prog_bar_out_line: {
    svg: stroke('M14 6H336q11 0 11 11V33q0 11 -11 11H14q-11 0 -11 -11V17q0 -11 11 -11Z', INK, 6),
    ...BAR,
  },
  ...bubbles(),
};

// Three rows: dishes that shine, dishes in the foam, coins
const rows =
  dish(1, pen(220, 110, 0.66)) +
  twinkle(270, 74, 17, SUN) +
  twinkle(168, 140, 12, SUN) +
  dish(2, pen(220, 234, 0.56, 20)) +
  foam([
    [172, 270, 19],
    [200, 266, 23],
    [236, 268, 24],
    [268, 272, 18],
  ]) +
  coin(220, 370, 100);
const results = {
  board: resultBoard(616, 560, rows),
  proud,
  soapy,
  exit: nextButton(),
  ...videoButtons('add_life', 'life'),
  ...digits('num_', { size: 80 }),
  ...digits('sun_', { size: 80, colour: SUN }),
};

module.exports = { pictures, results };
