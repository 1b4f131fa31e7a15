// Coins, prices, hand pointers, and the popups around them.
const {
  INK,
  PAPER,
  CANDY,
  path,
  rect,
  group,
  faint,
  unlined,
  ink,
  pic,
  art,
} = require('../../tools/contentkit/drawing/recipes');
const { word, signed, button, board, coin, clapper, star } = require('../look/parts');
const { guide } = require('../look/figures');

const named = entries => Object.assign({}, ...entries);
const digits = (prefix, draw) => named([...'0123456789'].map(digit => ({ [prefix + digit]: draw(digit) })));

// Plain digits that stand close together on paper
const printed =
  (w, h, size, narrow = 1) =>
  digit => ({
    svg: `<text transform="translate(${w / 2} ${h / 2 + size * 0.355}) scale(${narrow} 1)" text-anchor="middle" font-family="Nunito" font-weight="900" font-size="${size}" fill="${INK}">${digit}</text>`,
    w,
    h,
  });
const bright = (w, h, size) => digit => ({ svg: word(digit, w / 2, h / 2 + size * 0.34, size), w, h });

// ---------- counters: the digits lie at (91, 18) in 83 x 35, or at (15, 68) in 70 x 25 ----------
const label = (x, y, w, h) =>
  faint(0.2, rect(x + 1, y + 7, w, h, h / 2, INK)) + ink(rect(x, y, w, h, h / 2, PAPER), { line: 4, inner: 0 });
const COUNTERS = {
  coins_counter: { svg: label(42, 13, 140, 45) + coin(40, 37, 72), w: 190, h: 76 },
  circular_coins_counter: { svg: coin(50, 42, 82) + label(6, 63, 88, 35), w: 100, h: 108 },
  coin: { svg: coin(55, 55, 106), w: 110, h: 110 }, // flies in its own size on any screen, and shrinks to a third
};

// ---------- prices, as wide as the badge on a card; the number fills the right two thirds ----------
const PRICES = {
  buy_coins: { svg: label(12, 8, 184, 58) + coin(40, 37, 68), w: 200, h: 80 },
  watch_video: {
    svg:
      button(6, 2, 188, 74, 'sky', () => '', { r: 30 }) +
      clapper(58, 36, 56) +
      group('translate(112 10) scale(.5)', signed('play')(50, 50, 100)),
    w: 200,
    h: 84,
  },
};

// ---------- a hand in a white glove; its fingertip touches the upper edge, or the upper left corner ----------
const GLOVE = [
  rect(-24, 106, 74, 26, 11, CANDY.sky[0]), // cuff
  path('M-17 54Q-44 44 -48 60Q-50 74 -32 84L-16 110H44Q58 90 55 56Z', PAPER),
  rect(35, 44, 22, 40, 11, PAPER),
  rect(16, 36, 23, 46, 11.5, PAPER),
  rect(-4, 32, 24, 50, 12, PAPER), // curled fingers
  rect(-21, 0, 26, 78, 13, PAPER), // the one that points
  unlined(path('M-18.5 60H2.5V86H-16Z', PAPER)), // grows out of the palm
].join('');
const HANDS = {
  hand_pointer: { svg: ink(GLOVE, { x: 58, y: 6, line: 5, inner: 2.5 }), w: 122, h: 146 },
  hand_pointer_side: { svg: ink(GLOVE, { x: 34, y: 18, turn: -42, scale: 1.35, line: 7, inner: 3.5 }), w: 226, h: 204 },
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

exports.GLOVE = GLOVE;
exports.COINS = {
  ...COUNTERS,
  ...digits('digit_', printed(34, 72, 66, 0.76)),
  ...PRICES,
  ...digits('s_', printed(34, 50, 54)),
  ...HANDS,
  ...POPUPS,
  ...digits('m_', bright(62, 92, 84)),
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
  ...digits('num_', bright(56, 76, 72)),
};
