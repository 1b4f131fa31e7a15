// The ironing board from the side and from above, the iron, and the wrinkles that it takes away.
const {
  INK,
  PAPER,
  path,
  circle,
  rect,
  stroke,
  faint,
  ground,
} = require('../../../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  PINK,
  LEAF,
  MINT,
  GRAPE,
  ICE,
  pen,
  each,
  both,
  steps,
  times,
  put,
  whole,
  gleam,
  dust,
  stitched,
  darker,
  lighter,
} = require('../../../look/pen');
const { face } = require('../../../look/cast');
const { room, rug, windowPane, shelf, tabletop } = require('../../../look/indoors');
const { dice } = require('../../../look/outdoors');
const { daisy } = require('../clothes');

const screen = pen(),
  COVER = '#BDEBE2',
  STEEL = '#D8CFE4';

const roomBackground = () =>
  room(GRAPE, { pattern: 'stripes', floorAt: 780, lower: 'panels', lowerAt: 560 }) +
  windowPane(470, 190, 170, 150, GRAPE, { shape: 'square', curtains: PINK }) +
  shelf(70, 290, 280, GRAPE, ['potted-plant', 'teddy-bear'], 110) +
  rug(400, 1090, 720, PINK, 0.3);
const floorBackground = () => tabletop(GRAPE, 'wood');

const print = (w, h, gap, r, squash) =>
  steps(10, h, gap * squash, (y, row) =>
    steps(
      ((row % 2) * gap) / 2,
      w,
      gap,
      x => `<g transform="translate(${x} ${y}) scale(1 ${squash})">${daisy(0, 0, r, '#DDF6F1')}</g>`,
    ),
  );

const BOARD_TOP =
  'M8 92C40 40 150 22 260 22H640Q664 22 668 44L686 122Q690 146 664 146H240C130 146 30 132 8 104Q4 98 8 92Z';
const board = {
  svg:
    ground(400, 552, 520, 0.2) +
    screen.cord('M560 150L230 540', darker(STEEL), 20) +
    screen.cord('M250 150L580 540', STEEL, 20) +
    screen.small(circle(405, 333, 15, PINK)) +
    each([230, 580], x => screen(rect(x - 46, 528, 92, 28, 14, PINK))) +
    pen(0, 24)(path(BOARD_TOP, MINT)) +
    screen(path(BOARD_TOP, COVER), print(693, 150, 96, 22, 0.5)),
  w: 693,
  h: 571,
};

const tableTop = inset =>
  whole(
    `M0 ${8 + inset}C${190 - inset} ${8 + inset} ${318 - inset} 130 ${318 - inset} 380L${318 - inset} ${900}Q${318 - inset} ${968 - inset} 250 ${968 - inset}L0 ${968 - inset}`,
  );
const table = {
  svg:
    faint(0.14, put(335, 14, 1, 0, path(tableTop(0), INK))) +
    pen(327, 0)(
      path(tableTop(0), MINT),
      path(tableTop(18), COVER),
      put(-327, 0, 1, 0, faint(0.7, print(659, 987, 120, 22, 1))),
      stroke(tableTop(6), MINT, 24),
      stitched(tableTop(38), '#FFFFFF', 5),
    ),
  w: 659,
  h: 987,
};

const SOLE = whole('M0 8C44 40 84 130 84 250L84 312Q84 336 58 336L0 336');
// It smiles, shines, and steams at both sides of its tip
const iron = (draw = pen(91, 0)) => ({
  svg:
    each(
      [
        [66, 96, 1],
        [52, 52, 1.2],
        [68, 20, 0.8],
      ],
      (x, y, size) => both(side => dust(91 + side * x, y, size, '#CFE6F5')),
    ) +
    draw.cord('M0 330Q0 354 30 354H56', GRAPE, 9) +
    draw(path(SOLE, STEEL), gleam('M-74 300V250Q-74 190 -58 140', 6, 1)) +
    draw(
      path(whole('M0 32C36 62 70 140 70 250L70 304Q70 324 50 324L0 324'), CHERRY),
      path(whole('M0 50Q22 70 34 108L0 108'), ICE),
      gleam('M-54 262Q-56 214 -46 184', 8),
    ) +
    draw(rect(-24, 206, 48, 108, 24, PAPER), rect(-30, 250, 60, 40, 0, lighter(CHERRY))) +
    face(draw.on(0, 150, 0.44), { mood: 'laughing' }),
  w: 182,
  h: 366,
});

// Folds, each with a shade and a light side; they lie on any colour
const fold = i => {
  const d = `M-36 0q14 ${-8 - 8 * dice(i + 0.2)} 30 -2t40 -4M-6 -2q8 10 22 14`,
    [x, y] = [45 + (i % 4) * 70 + (dice(i) - 0.5) * 26, 28 + Math.floor(i / 4) * 41 + (dice(i + 0.5) - 0.5) * 18];
  return put(
    x,
    y,
    0.7 + dice(i + 0.7) * 0.25,
    (dice(i + 0.9) - 0.5) * 110,
    faint(0.55, put(0, -4, 1, 0, stroke(d, '#fff', 4))),
    faint(0.5, stroke(d, INK, 4)),
  );
};

const barFrame = fill => ({ svg: screen.small(rect(3, 3, 369, 39, 19.5, fill)), w: 375, h: 45 });
const pictures = {
  'ironing board': board,
  'ironing table': table,
  iron: iron(),
  wrinkle_template: {
    svg: put(0, 0, 1.6, 0, faint(0.1, rect(0, 0, 300, 300, 0, INK)), times(28, fold)),
    w: 480,
    h: 480,
    beyond: 'top bottom',
  },
  load1: barFrame(PAPER),
  loading: barFrame(lighter(LEAF)),
  load2: { svg: screen.small(rect(3, 2.5, 369, 36, 18, LEAF)) + gleam('M24 13H350', 6, 0.5), w: 375, h: 41 },
};

module.exports = { roomBackground, floorBackground, pictures };
