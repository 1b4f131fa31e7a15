// Tiles, scores and popups of the fishing game.
const { INK, PAPER, path, rect, stroke, group, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { word, button, board, star, heart, coin, forVideo } = require('../../../look/parts');
const { SUN, named, digits, printedDigits, stars, clock, label, timeBarVertical } = require('../../../look/sets');
const { iconButton, backButton, nextButton } = require('../../../look/sets');
const { BUTTER, MINT, pen, each, put, twinkle, printed } = require('../../../look/pen');
const { fizz } = require('../../../look/outdoors');
const { friend } = require('../../../look/cast');
const { OUTFITS, HATS } = require('../../../look/wardrobe');
const { FISH, FORKED, fish } = require('../fish');
const { portrait } = require('./creatures');

const BROWN = '#7D4238';
const LEVELS = Array.from({ length: 15 }, (_, i) => i + 1);
const picture = (w, h, svg) => ({ svg, w, h });
const paper = (w, h) => pen().lined(rect(5, 5, w - 10, h - 10, 20, PAPER));
const slash = (x, y, colour) => stroke(`M${x + 5} ${y - 14}l-10 28`, colour, 6);
const smallStar = full => stars(80, { full: 'full', empty: 'empty' })[full ? 'full' : 'empty'];
const DRESS = { wear: OUTFITS.striped, hat: HATS.sunHat };

const grid = {
  back_btn: backButton(),
  lvl_1: picture(
    166,
    179,
    button(2, 2, 160, 167, 'sky', () => '', { r: 36 }) + faint(0.85, rect(11, 122, 143, 48, 22, PAPER)),
  ),
  ...named(LEVELS.map(n => ({ ['l_' + n]: picture(120, 140, word(String(n), 60, 74, 78)) }))),
  // It veils the whole tile, so that the open ones are the brightest
  lock: picture(
    166,
    179,
    faint(0.86, rect(7, 7, 150, 157, 32, '#E4DCEE')) +
      pen(83, 62).cord('M-17 0V-14A17 17 0 0 1 17 -14V0', PAPER, 8) +
      pen(83, 62).lined(rect(-29, -6, 58, 46, 12, '#B9A3E3')) +
      stroke('M83 74v10', INK, 8),
  ),
  total_stars: picture(276, 76, label(6, 8, 264, 58) + star(40, 36, 58, true, { line: 4 }) + slash(155, 38, BROWN)),
  star_1: smallStar(false),
  star_2: smallStar(true),
  star_3: smallStar(false),
};

const shadow = (kind, size) => pen(56, 36, size).flat(path(FISH[kind].body, '#6FB9CE'), path(FORKED, '#6FB9CE'));
const level = {
  quadArea: picture(8, 8, rect(0, 0, 8, 8, 0, MINT)),
  ...timeBarVertical({ length: 300, colour: 'mango' }),
  ...printedDigits('s_', { size: 48, colour: '#FFFFFF' }),
  slash: picture(20, 44, slash(10, 22, '#FFFFFF')),
  scorebg_1: picture(178, 80, paper(178, 80)),
  // The game shows it 1.7 times as wide and 1.33 times as high
  scorebg_2: picture(
    171,
    57,
    group(`scale(${1 / 1.7} ${1 / 1.33})`, paper(290, 76) + fish(pen(52, 40, 0.36), 'round') + slash(182, 38, BROWN)),
  ),
  ...named(
    [1, 2, 4, 5, 7, 9, 12].map(kind => ({
      ['fish_' + kind]: picture(210, 182, portrait(kind, kind < 7 ? 126 : 108, 94, 1.1)),
    })),
  ),
  ...named(
    [5, 10, 15, 20].map(n => ({ ['plus_' + n]: picture(140, 76, word('+' + n, 70, 56, 60, { fill: '#8ADB83' })) })),
  ),
  ...named([5, 10].map(n => ({ ['minus_' + n]: picture(140, 76, word('−' + n, 70, 56, 60, { fill: '#C7A8F0' })) }))),
  ...named(
    [
      ['long', 0.5],
      ['round', 0.42],
      ['tall', 0.46],
      ['long', 0.34],
    ].map(([kind, size], i) => ({
      ['shadow_' + (i + 1)]: picture(100, 72, faint(0.6, shadow(kind, size))),
    })),
  ),
};

// Praise without words, and the hollows that the stars are laid into
const leaping = (x, y, size, kind, turn, flip) => fish(pen(x, y, size, turn, flip), kind, 'caught');
const bigStar = full => star(66, 56, 100, full);
const video = (name, coins) =>
  forVideo(name, film =>
    iconButton(
      'sky',
      (x, y) => film(x - 104, y, 74) + coin(x - 16, y, 70) + word('+' + coins, x + 84, y + 20, 56),
      331,
      124,
    ),
  );
const success = {
  board: picture(
    616,
    730,
    board(8, 8, 600, 696, { r: 56 }) +
      path(`M44 64Q44 42 68 42H548Q572 42 572 64V156${'q-22 16 -44 0t-44 0'.repeat(6)}Z`, '#CFF1EF') +
      fizz(90, 130) +
      fizz(520, 124) +
      each(
        [
          [149, 473],
          [312, 453],
          [476, 473],
        ],
        (x, y) => put(x - 76, y - 190, 1, 0, bigStar(false)),
      ) +
      put(92, 526, 1, 0, clock(84).svg) +
      coin(370, 570, 74),
  ),
  shoal: picture(160, 110, leaping(104, 44, 0.5, 'tall', -10) + leaping(62, 72, 0.52, 'round', -10)),
  title_1: picture(
    197,
    57,
    each(
      [
        [40, 40],
        [98, 50],
        [156, 40],
      ],
      (x, size) => heart(x, 28, size),
    ),
  ),
  title_2: picture(
    353,
    54,
    ['round', 'tall', 'long', 'boxy', 'veiled'].map((kind, i) => leaping(44 + i * 68, 29, 0.33, kind, -8)).join(''),
  ),
  title_3: picture(
    331,
    86,
    leaping(96, 46, 0.54, 'round', -10) +
      leaping(235, 46, 0.54, 'tall', 10, true) +
      heart(165, 34, 44) +
      each([18, 313], x => twinkle(x, 28, 14, BUTTER)),
  ),
  ...named([1, 2, 3].map(n => ({ ['score_star_' + n]: picture(132, 114, bigStar(true)) }))),
  ...named(
    LEVELS.map(n => ({
      ['level_' + n]: picture(177, 45, rect(0, 0, 177, 45, 22, '#BFE6FB') + printed(n, 88, 36, 38)),
    })),
  ),
  ...digits('num_', { size: 72, colour: SUN }),
  ...video('feedback_plus_1', 10),
  ...video('feedback_plus_2', 20),
  exit: nextButton(200, 150),
};

const timeOut = {
  time_board: picture(
    616,
    534,
    board(8, 8, 600, 500, { r: 56 }) +
      friend(pen(210, 410, 0.46), 'polarBear', { ...DRESS, mood: 'amazed', gaze: [1, 0], tilt: -6, arms: [60, 110] }) +
      put(350, 130, 1, 8, clock(200).svg),
  ),
};

// A video for twenty seconds more, and the same for nothing
const twentySeconds = forVideo('17', film => ({
  field: { x: 0, y: -20, w: 340, h: 200 },
  bones: { button: { at: [165, 80] }, clock: { on: 'button', at: [170, 72] } },
  slots: {
    button: button(2, 2, 326, 148, 'sky', (x, y) => film(x - 98, y, 84) + word('+20', x + 100, y + 18, 50)),
    clock: put(122, 22, 1, 0, clock(96).svg),
  },
  motions: {
    loop: { seconds: 1.6, clock: { turn: [0, -12, 12, -12, 12, 0, 0, 0, 0, 0] } },
  },
}));

module.exports = { signs: { ...grid, ...level, ...success, ...timeOut }, twentySeconds };
