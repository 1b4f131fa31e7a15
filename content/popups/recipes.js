// The popups that belong to no single scene: leave the game? and the result of a game (see README.md).
const { art } = require('../../tools/contentkit/drawing/recipes');
const { word, signed, button, board, coin, clapper, star, heart } = require('../look/parts');
const { guide } = require('../look/figures');

const named = entries => Object.assign({}, ...entries);
const digits = (prefix, w, h, size, options) =>
  named(
    [...'0123456789'].map(digit => ({
      [prefix + digit]: { svg: word(digit, w / 2, h / 2 + size * 0.34, size, options), w, h },
    })),
  );
const onTop = pose => ({ svg: guide(150, 300, 1, pose), w: 300, h: 316 }); // stands on the upper edge of a board

module.exports = kit => {
  kit.atlas('global/spritesheets/exit_dialog', EXIT);
  kit.atlas('global/spritesheets/result', RESULT);
};

// ---------- leave the game? the large button stays ----------
const EXIT = {
  board: {
    svg:
      board(8, 8, 600, 400, { r: 56 }) +
      art('door', 216, 300, 220) +
      word('?', 400, 268, 210, { fill: '#FFCB3D', line: 34 }),
    w: 616,
    h: 434,
  },
  guide: onTop({ left: 'hip', right: 'up' }),
  ok: { svg: button(2, 2, 190, 150, 'cherry', signed('back')), w: 196, h: 162 },
  cancel: { svg: button(2, 2, 266, 176, 'leaf', signed('play')), w: 272, h: 188 },
};

// ---------- the result; its board has empty stars, and the full ones fall onto them ----------
const STARS = [
  { x: 130, y: 160, size: 142, turn: -12 },
  { x: 308, y: 140, size: 186, turn: 0 },
  { x: 486, y: 160, size: 142, turn: 12 },
];
const RESULT = {
  board: {
    svg:
      board(8, 8, 600, 500, { r: 56 }) +
      STARS.map(({ x, y, size, turn }) => star(x, y, size, false, { turn })).join(''),
    w: 616,
    h: 534,
  },
  ...named(
    STARS.map(({ size, turn }, i) => ({
      ['star_' + (i + 1)]: { svg: star(size * 0.65, size * 0.65, size, true, { turn }), w: size * 1.3, h: size * 1.3 },
    })),
  ),
  guide: onTop({ left: 'up', right: 'up' }),
  coin: { svg: coin(58, 58, 112) + word('+', 152, 86, 84, { fill: '#FFCB3D' }), w: 184, h: 116 },
  again: { svg: button(2, 2, 160, 140, 'mango', signed('again')), w: 166, h: 152 },
  getcoins: {
    svg: button(2, 2, 184, 156, 'sky', (x, y, size) => clapper(x - 40, y + 2, size * 0.62) + coin(x + 44, y + 26, 62)),
    w: 190,
    h: 168,
  },
  add_life: {
    svg: button(2, 2, 184, 156, 'sky', (x, y, size) => clapper(x - 40, y + 2, size * 0.62) + heart(x + 44, y + 22, 62)),
    w: 190,
    h: 168,
  },
  exit: { svg: button(2, 2, 216, 176, 'leaf', signed('next')), w: 222, h: 188 },
  ...digits('sun_', 67, 96, 84, { fill: '#FFCB3D' }),
  ...digits('num_', 37, 54, 46),
};
