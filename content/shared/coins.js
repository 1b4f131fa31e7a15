// Coins, prices, hand pointers, and the popups around them.
const { group, pic, art } = require('../../tools/contentkit/drawing/recipes');
const { word, signed, button, board, coin, clapper, star } = require('../look/parts');
const { guide } = require('../look/figures');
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

// ---------- "more coins?" and "no video now": popups of 606 x 527, whose pieces lie on the free places ----------
const POPUPS = {
  box: {
    svg:
      board(8, 8, 590, 490, { r: 56 }) +
      star(88, 92, 50) +
      star(532, 84, 44) +
      coin(110, 170, 112) +
      coin(212, 152, 128) +
      guide(166, 458, 0.8, { left: 'hip', right: 'out' }),
    w: 606,
    h: 527,
  },
  x: { svg: word('×', 35, 62, 88), w: 71, h: 75 },
  video: {
    svg:
      button(2, 2, 184, 196, 'leaf', () => '') +
      clapper(94, 70, 108) +
      group('translate(54 104) scale(.8)', signed('play')(50, 50, 100)),
    w: 190,
    h: 209,
  },
  exit: { svg: button(2, 2, 107, 115, 'cherry', signed('no')), w: 113, h: 126 },
  no_video: {
    svg:
      board(8, 8, 590, 490, { r: 56 }) +
      art('television', 303, 400, 320) +
      pic('crescent-moon', 490, 112, 100) +
      star(110, 100, 40) +
      star(130, 220, 26) +
      word('z', 508, 262, 62) +
      word('z', 474, 200, 46),
    w: 606,
    h: 527,
  },
};

exports.COINS = {
  ...COUNTERS,
  coin: flyingCoin(),
  ...printedDigits('digit_', { size: 66, narrow: 0.76, w: 34, h: 72 }),
  ...priceBadges(),
  ...bubbles(),
  hand_pointer: hintHand(),
  hand_pointer_side: slantedHintHand(),
  ...POPUPS,
  ...digits('m_', { size: 84, w: 62, h: 92 }),
};

// ---------- a small game for coins or a video; the price lies at (20, 20) of its button ----------
const OFFER = { w: 290, h: 128 };
exports.ACTIVITY_POPUP = {
  pop_up_window_2: {
    svg:
      board(8, 8, 600, 540, { r: 56 }) +
      art('circus-tent', 210, 330, 260) +
      pic('balloon', 344, 150, 120) +
      art('soccer-ball', 330, 346, 84) +
      guide(470, 350, 0.8),
    w: 616,
    h: 578,
  },
  close: { svg: button(2, 2, 95, 95, 'cherry', signed('no')), w: 100, h: 106 },
  coins: { svg: button(2, 2, OFFER.w - 6, OFFER.h - 12, 'leaf', () => '') + coin(218, 54, 92), ...OFFER },
  watch_video: {
    svg:
      button(2, 2, OFFER.w - 6, OFFER.h - 12, 'leaf', () => '') +
      clapper(92, 54, 92) +
      group('translate(158 6)', signed('play')(50, 50, 104)),
    ...OFFER,
  },
  ...digits('num_', { size: 72, w: 56, h: 76 }),
};
