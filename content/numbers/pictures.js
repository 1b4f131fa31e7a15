// How a colour-by-number picture comes about. Both ways give { scene, cells, colours }, as kit.numbers wants it.
//
//   drawn(piece, 'meadow', 40)   a drawing of the pen, as large as fits, on one of lands.js ('paper' if none is named)
//   daily('snail_garden')        the close-up of a colouring page, 40 cells wide, in up to twelve colours;
//                                or any other row of calendar.js
//
// A piece is a function of a pen, of any size and anywhere: a hero of the games, one of drawings/ or days/, or
// `draw => friend(draw, 'fox', wishes)`. The maker (tools/contentkit/cells/) gives it a line, sets its face and leaves
// eight colours (ten for a day), those of the land included.
// For what is drawn for the purpose, 280 wide, a cell is about 10 units:
//   - 32 cells suit a thing with one large face, 36 a friend, 40 whoever goes on four legs; a second figure is too much;
//   - a face() of 0.5 gets eyes of 2 x 3 cells, one of 0.65 large ones; it needs 10 cells of plain, light skin;
//   - what is thinner than a cell is lost, or shows as ink when it sticks out; fine() and gleams are left out;
//   - a piece on another of its own colour gets a darker line; a mark does not;
//   - a figure of many colours stands on paper, and no land has the colour of its figure.
//
// To look at them:   node tools/contentkit/sheet.js 'numbers/sea|daily_1.$' sheet.png
const { FIELD } = require('../../tools/contentkit/drawing/scene');
const { pen } = require('../look/pen');
const { takenApart } = require('../pages/takenApart');
const { extentOf } = require('../games/puzzles/puzzle');
const { landCalled } = require('./lands');
const { closeUp } = require('./closeUp');
const { withoutCrosses } = require('./smallStars');

const COLOURS = 8,
  COLOURS_OF_A_DAY = 10,
  COLOURS_OF_A_PAGE = 12,
  CELLS_OF_A_PAGE = 40,
  MARGIN = 2; // cells: one for the line, and one that the chooser's cards cut off

const roomIn = cells => (FIELD * (cells - 2 * MARGIN)) / cells;

function drawn(piece, land = 'paper', cells = 32, colours = COLOURS) {
  const { x, y, w, h } = extentOf(piece),
    scale = roomIn(cells) / Math.max(w, h),
    draw = pen(FIELD / 2 - (x + w / 2) * scale, FIELD / 2 - (y + h / 2) * scale, scale),
    feet = (FIELD + h * scale) / 2;
  return {
    scene: withoutCrosses([...landCalled(land, cells, feet), ...takenApart(piece(draw))], cells),
    cells,
    colours,
  };
}

const pages = Object.assign({}, ...Object.values(require('../pages/themes')));

function fromPage(name) {
  if (!pages[name]) throw Error(`There is no page ${name}`);
  const scene = closeUp(pages[name], roomIn(CELLS_OF_A_PAGE));
  return { scene: withoutCrosses(scene, CELLS_OF_A_PAGE), cells: CELLS_OF_A_PAGE, colours: COLOURS_OF_A_PAGE };
}

// From a row of the calendar
function daily(row) {
  if (typeof row === 'string') return fromPage(row);
  const [piece, land, cells] = row;
  return drawn(piece, land, cells, COLOURS_OF_A_DAY);
}

module.exports = { drawn, daily };
