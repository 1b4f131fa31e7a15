// Coins, prices, hand pointers, and the popups around them.
const { path, group } = require('../../tools/contentkit/drawing/recipes');
const { word, signed, button, coin, clapper } = require('../look/parts');
const { GRAPE, pen, each, twinkle } = require('../look/pen');
const { crescent } = require('../look/outdoors');
const { pale, paintedBoard, tint, standing } = require('../popups/boards');
const { television } = require('../popups/props');
const {
  digits,
  printedDigits,
  flyingCoin,
  label,
  priceBadges,
  bubbles,
  hintHand,
  slantedHintHand,
} = require('../look/sets');

// ---------- counters: the digits lie at (91, 18) in 83 x 35, or at (15, 68) in 70 x 25 ----------
const COUNTERS = {
  coins_counter: { svg: label(42, 13, 140, 45) + coin(40, 37, 72), w: 190, h: 76 },
  circular_coins_counter: { svg: coin(50, 42, 82) + label(6, 63, 88, 35), w: 100, h: 108 },
};

// ---------- for popups and prices that have no buttons of their own ----------
const BUTTONS = {
  video: {
    svg:
      button(2, 2, 184, 196, 'leaf', () => '') +
      clapper(94, 70, 108) +
      group('translate(54 104) scale(.8)', signed('play')(50, 50, 100)),
    w: 190,
    h: 209,
  },
  exit: { svg: button(2, 2, 107, 115, 'cherry', signed('no')), w: 113, h: 126 },
};

// Always in memory. A tap on a counter opens the shop, so the boards of the plainer offers are left out
exports.COINS = {
  ...COUNTERS,
  coin: flyingCoin(),
  ...printedDigits('digit_', { size: 66, narrow: 0.76, w: 34, h: 72 }),
  ...priceBadges(),
  ...bubbles(),
  hand_pointer: hintHand(),
  hand_pointer_side: { ...slantedHintHand(), w: 290 }, // as wide as the nail salon expects a hand beside its tools
  ...BUTTONS,
  ...digits('m_', { size: 80, w: 62, h: 92 }),
};

// ---------- no video now: the television sleeps ----------
// prettier-ignore
const NIGHT_STARS = [[200, 70, 12], [76, 190, 10], [270, 110, 8], [548, 280, 10], [440, 66, 9]];
exports.NO_VIDEO = paintedBoard(
  606,
  527,
  tint('#B3B2E6') +
    crescent(108, 104, 0.7) +
    each(NIGHT_STARS, (x, y, r) => twinkle(x, y, r, '#FFF3B8')) +
    path('M0 400Q300 360 606 400V527H0Z', pale(GRAPE, 0.7)),
  television(pen(372, 432, 1.04, 2), 'asleep') +
    standing(164, 446, 0.38, 'cat', { mood: 'asleep', sitting: true, tilt: 14, lean: 5, tail: false }) +
    word('z', 488, 168, 46) +
    word('z', 526, 130, 62),
);
