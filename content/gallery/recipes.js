// The gallery: pictures on washing lines, and behind the second tab the child's own pages.
const {
  INK,
  PAPER,
  CANDY,
  LAND,
  path,
  circle,
  rect,
  stroke,
  faint,
} = require('../../tools/contentkit/drawing/recipes');
const { word, signed, button, board, sheetOnLine, washingLine } = require('../look/parts');
const { CHERRY, PINK, MANGO, BUTTER, LEAF, SKY, ICE, GRAPE, LEFT, TOP, WIDE, HIGH } = require('../look/pen');
const { pen, put, each, within } = require('../look/pen');
const { head, face } = require('../look/cast');
const { meadow, cloud, tuft, bloom, childPainting } = require('../look/places');
const { tree } = require('../look/outdoors');
const { pale } = require('../popups/boards');
const { crayon, heart, bin } = require('../popups/props');
const albums = require('./albums');

const COARSER = 0.625; // the background is soft, and is loaded while the canvas still is

module.exports = kit => {
  kit.picture('global/backgrounds/gallery', {
    svg: put(0, 0, COARSER, 0, garden()),
    x: LEFT * COARSER,
    y: TOP * COARSER,
    w: WIDE * COARSER,
    h: HIGH * COARSER,
    jpg: true,
  });
  kit.atlas('global/spritesheets/gallery', {
    back: square('cherry', signed('back')),
    previous: square('mango', signed('back')),
    next: square('mango', signed('next')),
    ...tab('gallery', colouringPage),
    ...tab('free_draw', blankPage),
    ...albums,
    washing_line: { svg: washingLine(), w: 768, h: 44 },
    puzzle_btn: { svg: frame(), w: 222, h: 250 },
    free_drawing_btn: { svg: newPage(), w: 222, h: 250 },
    delete_image: { svg: button(2, 2, 140, 140, 'cherry', whiteBin), w: 146, h: 152 },
    delete_picture: { svg: question(), w: 600, h: 230 },
    yes: { svg: button(1, 0, 126, 68, 'cherry', whiteBin), w: 130, h: 72 },
    no: { svg: button(1, 0, 126, 68, 'leaf', keep), w: 130, h: 72 },
    dot_on: { svg: circle(16, 16, 16, INK) + circle(16, 16, 12, CHERRY), w: 32, h: 32 },
    dot_off: { svg: circle(16, 16, 16, INK) + circle(16, 16, 11, PAPER), w: 32, h: 32 },
  });
};

const square = (colour, icon) => ({ svg: button(2, 2, 115, 115, colour, icon), w: 119, h: 126 });
const whiteBin = (x, y, size) => bin(pen(x, y + size * 0.02, size / 175), { fill: '#F3EEF9' });
// The page stays, and is loved
const keep = (x, y) => smallPage(x - 24, y, 36, -6) + heart(pen(x + 24, y, 0.38));
const smallPage = (x, y, side, turn) =>
  put(
    x,
    y,
    1,
    turn,
    rect(-side / 2 - 3, -side / 2 - 3, side + 6, side + 6, 6, INK),
    childPainting(-side / 2, -side / 2, side),
  );

// ---------- behind the lines, where few pages hang, there is a rainbow ----------
function garden() {
  const bow = (colour, i) => stroke(`M${24 + i * 36} 1030a1 1 0 0 1 ${720 - i * 72} 0`, pale(colour, 0.7), 37);
  const aboveHills = path('M-160 0H928V1000Q384 960 -160 1000Z', INK);
  return (
    meadow(1010, { trees: false }) +
    within(aboveHills, faint(0.85, ...[CHERRY, MANGO, BUTTER, LEAF, SKY].map(bow))) +
    each([70, 170, 600, 700], x => cloud(x, 984 + (x % 3) * 8, 0.9, 1)) +
    each([-60, 830], x => tree(x, 1130, 1.3, LAND.near, '#E3C9A8')) +
    tuft(384, 1070) +
    bloom(78, 1098, PINK) +
    bloom(694, 1090, GRAPE)
  );
}

// ---------- tabs: what lies behind them, in a small frame; the open one stays pressed ----------
function tab(name, picture) {
  const framed = (x, y) =>
    rect(x - 52, y - 41, 104, 82, 16, INK) + put(x, y, 1, 0, within(rect(-48, -37, 96, 74, 12, INK), picture()));
  const draw = (colour, state) => ({ svg: button(2, 2, 150, 115, colour, framed, { state }), w: 155, h: 126 });
  return { [name + '_on']: draw('leaf', 'pressed'), [name + '_off']: draw('paper', 'rest') };
}
// The bear, of whom one half is still white
const UNPAINTED = { coat: '#FFFFFF', inEar: '#FFFFFF', cheek: '#FFFFFF', marks: '' };
const colouringPage = () =>
  rect(-48, -37, 96, 74, 0, '#FFFFFF') +
  head(pen(0, 6, 0.22), 'bear', UNPAINTED) +
  within(path('M-48 -37H14L-6 37H-48Z', INK), rect(-48, -37, 96, 74, 0, ICE), head(pen(0, 6, 0.22), 'bear'));
const SCRIBBLE = 'M-34 14C-30 -30 -8 -26 -16 2S4 30 8 16';
const blankPage = () =>
  rect(-48, -37, 96, 74, 0, '#FFFFFF') + stroke(SCRIBBLE, SKY, 7) + crayon(pen(26, -8, 0.28, 216), SKY);

// ---------- what hangs on the lines ----------
function frame() {
  // the child's page shows through the window
  return `<mask id="window">${rect(0, 0, 222, 250, 0, '#fff')}${rect(16, 30, 190, 190, 10, '#000')}</mask><g mask="url(#window)">${sheetOnLine(CANDY.sky[0])}</g>`;
}
// A crayon that can hardly wait
function newPage() {
  const plus = 'M58 56V92M40 74H76';
  return (
    sheetOnLine(CANDY.leaf[0]) +
    rect(15, 29, 192, 192, 10, '#FFFFFF') +
    stroke('M34 186C40 130 74 136 66 168S90 214 104 190', CHERRY, 11) +
    crayon(pen(142, 122, 0.78, 208), CHERRY) +
    face(pen(149, 109, 0.2, 28), { mood: 'laughing', gap: 60, mouthAt: 38 }) +
    stroke(plus, INK, 22) +
    stroke(plus, LEAF, 13)
  );
}
// This page, into the bin? The answers lie on either side
const question = () =>
  board(7, 6, 586, 208, { r: 36, rim: 16 }) +
  smallPage(218, 78, 80, -14) +
  stroke('M272 50Q306 42 314 80M300 70L315 84L325 66', INK, 6) +
  bin(pen(330, 132, 0.82), { open: 56, mood: 'glad' }) +
  word('?', 432, 98, 80, { fill: CANDY.sun[0] });
