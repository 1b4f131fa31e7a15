// The popups that belong to no single scene: leave the game? and the result of a game (see README.md).
const { art } = require('../../tools/contentkit/drawing/recipes');
const { word, coin, star } = require('../look/parts');
const { guide } = require('../look/figures');
const {
  SUN,
  named,
  digits,
  signButton,
  backButton,
  againButton,
  nextButton,
  doneButton,
  videoButton,
  resultBoard,
} = require('../look/sets');

const onTop = pose => ({ svg: guide(150, 300, 1, pose), w: 300, h: 316 }); // stands on the upper edge of a board

module.exports = kit => {
  kit.atlas('global/spritesheets/exit_dialog', EXIT);
  kit.atlas('global/spritesheets/result', RESULT);
  kit.picture('global/backgrounds/done', doneButton()); // several games' own results end with it
};

// ---------- leave the game? the large button stays ----------
const EXIT = {
  board: resultBoard(616, 434, art('door', 216, 300, 220) + word('?', 400, 268, 210, { fill: SUN, line: 34 })),
  guide: onTop({ left: 'hip', right: 'up' }),
  ok: backButton(196, 162),
  cancel: signButton('leaf', 'play', 272, 188),
};

// ---------- the result; its board has empty stars, and the full ones fall onto them ----------
const STARS = [
  { x: 130, y: 160, size: 142, turn: -12 },
  { x: 308, y: 140, size: 186, turn: 0 },
  { x: 486, y: 160, size: 142, turn: 12 },
];
const RESULT = {
  board: resultBoard(616, 534, STARS.map(({ x, y, size, turn }) => star(x, y, size, false, { turn })).join('')),
  ...named(
    STARS.map(({ size, turn }, i) => ({
      ['star_' + (i + 1)]: { svg: star(size * 0.65, size * 0.65, size, true, { turn }), w: size * 1.3, h: size * 1.3 },
    })),
  ),
  guide: onTop({ left: 'up', right: 'up' }),
  coin: { svg: coin(58, 58, 112) + word('+', 152, 86, 84, { fill: SUN }), w: 184, h: 116 },
  again: againButton(),
  getcoins: videoButton('coins'),
  add_life: videoButton('life'),
  exit: nextButton(),
  ...digits('sun_', { size: 84, w: 67, h: 96, colour: SUN }),
  ...digits('num_', { size: 46, w: 37, h: 54 }),
};
