// The two windows, the counters and buttons of a game, and its result.
const {
  INK,
  PAPER,
  WOOD,
  path,
  circle,
  rect,
  group,
  faint,
  ink,
  pic,
} = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BUTTER, pen, times, each, lobed, twinkle, within, motif } = require('../../look/pen');
const { STAR, button, track, filling, coin, star, word } = require('../../look/parts');
const { cloud, tuft } = require('../../look/places');
const { dice, wash, tintedCloud, tree } = require('../../look/outdoors');
const { SUN, digits, hearts, hintHand, backButton, signButton, videoButtons, resultBoard } = require('../../look/sets');
const { cheering } = require('./penguin');

// A window is 700 x 446, in a picture that keeps room to its right and below; its frame is 32 wide
const PANE = 'M32 32H668V414H32Z';
const selection =
  faint(0.22, rect(7, 19, 694, 440, 44, INK)) +
  ink(rect(6, 6, 688, 434, 42, WOOD.face), { line: 6, inner: 0 }) +
  rect(26, 26, 648, 394, 12, WOOD.edge) +
  wash(['#B5E4F6', '#EEF9E6'], 32, 414, PANE) +
  within(
    path(PANE, INK),
    cloud(160, 110, 0.6),
    cloud(600, 230, 0.45),
    path('M0 360Q140 300 320 360T700 330V446H0Z', '#CDEBD8'),
    tree(610, 372, 0.7, '#B4E0AE', '#D3C6A8', '#F9CFD6'),
    path('M0 392Q200 360 400 396T700 380V446H0Z', '#B7E2B6'),
    tuft(250, 402, 0.7),
  );
// The sky that passes in the lower one: it ends as it began
const passingSky =
  rect(32, 0, 636, 447, 0, '#BFCDF6') +
  each(
    [
      [150, 80, 0.7],
      [580, 200, 0.75],
      [250, 370, 0.55],
    ],
    (x, y, size) => tintedCloud(x, y, size, '#EEF1FD', '#DCE2FB'),
  ) +
  times(22, i => {
    const [x, y] = [52 + ((i * 0.618) % 1) * 596, 14 + i * 19.6];
    return i % 3 ? circle(x, y, 3 + 2 * dice(i), '#fff') : twinkle(x, y, 10);
  });

// A flag stands for the level, a cup for the best score
const flag = (x, y, size) =>
  pen(x, y, size).cord('M-24 -34V36', WOOD.face, 7) +
  pen(x, y, size)(path('M-20 -34Q0 -42 12 -32T36 -30V4Q24 12 12 2T-20 0Z', CHERRY), motif(STAR, 6, -16, 22, PAPER));
const cup = (x, y, size) => pic('trophy', x, y, size, { line: 4, inner: 2 });

const wand = (x, y) =>
  pen(x, y).cord('M-24 18L8 -12', PAPER, 7) +
  pen(x + 12, y - 17).small(motif(STAR, 0, 0, 44, BUTTER, 14)) +
  twinkle(x - 22, y - 20, 8) +
  twinkle(x + 30, y + 16, 7);

const upright = (svg, w, h) => ({ svg: group('matrix(0 1 1 0 0 0)', svg), w, h });

const signs = {
  selection: { svg: selection, w: 750, h: 520 },
  jumpy_mode_bg: { svg: passingSky, w: 700, h: 446 },
  play: signButton('leaf', 'play', 112, 118),
  back: backButton(),
  box_level: { svg: flag(44, 44, 0.95), w: 104, h: 86 },
  box_score: { svg: cup(50, 44, 78), w: 104, h: 86 },
  level: { svg: group('scale(2)', faint(0.7, rect(0, 4, 192, 88, 24, '#fff')), flag(44, 49, 0.9)), w: 384, h: 192 },
  progress_bar_bg: upright(track(2.5, 2.5, 395, 23), 28, 400),
  progress_bar: upright(filling(5, 5, 388, 16, 'mango'), 26, 398),
  magic: {
    svg: button(2, 2, 104, 108, 'grape', wand) + coin(26, 104, 42) + word('10', 72, 118, 36),
    w: 110,
    h: 130,
  },
  hand: hintHand(),
  circle_b: { svg: circle(100, 100, 98, '#BDB5D6'), w: 200, h: 200 },
  ...hearts(50),
  ...digits('sn_', { size: 52, w: 40, h: 60 }),
  ...digits('lvl_', { size: 84, w: 66, h: 92 }),
};

// ---------- the result: this game, the best one, and the coins ----------
const row = (y, icon) => rect(64, y - 54, 448, 108, 40, '#F6EFFB') + icon(132, y);
const rosette =
  each([-1, 1], side => pen(95, 100, 1, side * 22).small(path('M-17 0V82L0 68L17 82V0Z', CHERRY))) +
  pen(95, 78)(path(lobed(14, 60), PINK)) +
  pen(95, 78).small(circle(0, 0, 47, PAPER)) +
  pic('crown', 95, 76, 70, { line: 3, inner: 2 }) +
  twinkle(20, 24, 14, BUTTER) +
  twinkle(172, 126, 11, BUTTER);
const result = {
  board: resultBoard(
    576,
    560,
    row(116, (x, y) => star(x, y - 2, 78)) + row(240, (x, y) => cup(x, y, 84)) + row(364, (x, y) => coin(x, y, 86)),
  ),
  hero: cheering,
  new_top: { svg: rosette, w: 190, h: 190 },
  exit: backButton(232, 188),
  ...videoButtons('add_life', 'life', 196, 162),
  ...digits('num_', { size: 84, w: 67, h: 96 }),
  ...digits('sun_', { size: 84, w: 67, h: 96, colour: SUN }),
};

module.exports = { signs, result };
