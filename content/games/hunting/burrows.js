// What both mole games have: holes in the ground, the water balloon that is not to be tapped, and four sounds.
const { INK, path, circle, ellipse, faint } = require('../../../tools/contentkit/drawing/recipes');
const { SKY, pen, each, marked, gleam } = require('../../look/pen');
const { rewards } = require('../../sounds/effects');
const { DROP } = require('../arcade/splashes');

// Round the middle of the opening, 220 wide. Colours: the mound, the dark inside, the rim, its crumbs
const MOUND =
  'M-108 12C-116 -14 -92 -26 -78 -28Q-64 -46 -38 -40Q-16 -52 8 -43' +
  'Q38 -52 58 -36Q84 -36 92 -20Q116 -10 108 14Q0 60 -108 12Z';
const RIM =
  'M-108 4Q-96 -6 -82 2Q-52 24 0 24Q52 24 82 2Q96 -6 108 4Q118 28 92 38' +
  'Q84 58 50 52Q30 64 4 57Q-24 64 -46 52Q-80 58 -90 38Q-118 28 -108 4Z';
const CRUMBS = [[-62, 32], [-20, 42], [34, 38], [76, 24]]; // prettier-ignore
const mound = (draw, [outside, inside]) =>
  draw.flat(faint(0.14, ellipse(2, 40, 115, 29, INK))) +
  draw.lined(path(MOUND, outside), ellipse(0, 0, 82, 30, inside));
const rim = (draw, [, , face, crumbs]) =>
  draw(
    path(RIM, face),
    each(CRUMBS, (x, y) => ellipse(x, y, 6, 4, crumbs)),
  );

// A hole and its rim, whose pictures end on the same line; trinket(draw) lies on the rim
function holes(name, colours, scale = 1, trinket = () => '') {
  const draw = pen(0, 0, scale),
    field = top => ({ x: -118 * scale, y: top * scale, w: Math.round(236 * scale), h: Math.round((70 - top) * scale) });
  return {
    [name]: { svg: mound(draw, colours), ...field(-58) },
    [name + '_1']: { svg: rim(draw, colours) + trinket(draw), ...field(-8) },
  };
}

// Blue, knotted and dripping; 140 wide round its middle
const SKIN = 'M0 -66C44 -66 70 -34 70 6C70 82 -70 82 -70 6C-70 -34 -44 -66 0 -66Z';
const DRIPS = [[0, -92, 0], [-36, -84, 26], [-64, -68, 44]]; // prettier-ignore
const waterBalloon = draw =>
  draw.on(0, 0, 1, 42).small(path('M-4 -66Q-4 -80 -13 -86Q0 -94 13 -86Q4 -80 4 -66Z', SKY)) +
  draw.lined(
    marked(
      SKIN,
      '#A5DEFC',
      path('M-80 -18q20 -16 40 0t40 0t40 0t40 0V90H-80Z', SKY),
      circle(28, 16, 8, '#A5DEFC'),
      circle(10, 36, 5, '#A5DEFC'),
      circle(40, 36, 3, '#A5DEFC'),
    ),
    gleam('M-52 0Q-52 -34 -24 -48', 9),
  ) +
  draw.on(0, 0, 1, 42).small(ellipse(0, -69, 9, 5, '#2B6FC2')) +
  each(DRIPS, (x, y, turn) => draw.on(x, y, 0.95, turn).small(path(DROP, '#7FCBF7')));

const SOUNDS = {
  whack: {
    sounds: [
      { tone: [700, 1300, 1100], seconds: 0.11 },
      { tone: [1200, 800], seconds: 0.1, at: 0.13, volume: 0.6 },
    ],
  },
  bomb: {
    sounds: [
      { tone: [420, 160], seconds: 0.09 },
      { rustle: [1900, 700], seconds: 0.55, at: 0.03, volume: 0.8 },
    ],
  },
  fail: rewards.well_tried,
  magical_game_win_03_01: rewards.win,
};
const addSounds = (kit, folder, own) =>
  Object.entries({ ...SOUNDS, ...own }).forEach(([name, effect]) => kit.effect(`${folder}/audio/${name}`, effect));

module.exports = { mound, rim, holes, waterBalloon, addSounds };
