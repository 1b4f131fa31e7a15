// What colouring pages share. A page is drawn with the pen on 750 x 750, from back to front:
//
//   page(air(), cloud(640, 110), hill(560), friend(pen(375, 700, 0.8), 'fox', { mood: 'laughing' }))
//
// Draw large: whatever is narrower than 28 joins its neighbour. Overlap clearly or leave 30 units, or there are slivers.
// The colours are those that the magic wand paints.
const { INK, PAPER, path, rect, stroke } = require('../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../look/parts');
const { PINK, BUTTER, LEAF, SKY, ICE, pen, puff, motif } = require('../look/pen');
const { takenApart } = require('./takenApart');

const GRASS = '#93D957',
  FAR = '#CBEB7A',
  SAND = '#FFE27A',
  SEA = '#7FCBF7',
  LAGOON = '#A6EBDD',
  DUSK = '#C7A8F0',
  WALL = '#FFF3B8',
  BOARDS = '#F0C48D',
  WOOD = '#CF9660',
  BROWN = '#A3694B',
  CRUST = '#FFBE7A',
  PINE = '#3F9E52',
  GOLD = '#FFC93C',
  SILVER = '#D8CFE4',
  STEEL = '#A99FBC',
  TYRE = '#7A62A8';

const draw = pen();
const page = (...layers) => takenApart(layers.flat(Infinity).join(''));

// ---------- air, land and water ----------
const air = (fill = ICE) => draw(rect(-20, -20, 790, 790, 0, fill));
const floor = (y, fill = BOARDS) => draw(rect(-20, y, 790, 790, 0, fill));
const hill = (y, rise = 40, fill = GRASS) =>
  draw(path(`M-20 ${y}Q190 ${y - rise} 390 ${y - rise * 0.3}T770 ${y - rise * 0.6}V770H-20Z`, fill));
const waves = (y, fill = SKY) => draw(path(`M-75 ${y}${'q75 50 150 0'.repeat(6)}V770H-75Z`, fill));

// ---------- small company; (x, y) is the middle, of a plant its foot ----------
const cloud = (x, y, rx = 76) => draw(puff(x, y, rx, rx * 0.46, 7, PAPER));
const moon = (x, y) => pen(x, y, 1.35, -20)(path('M6 -52A52 52 0 1 0 48 20A43 43 0 0 1 6 -52Z', BUTTER));
const star = (x, y, size = 100, turn = 0) => draw(motif(STAR, x, y, size, BUTTER, turn));
const heart = (x, y, size = 84, turn = 0) => draw(motif(HEART, x, y, size, PINK, turn));
const thread = d => draw.flat(stroke(d, INK, 5));
const tree = (x, y, scale = 1, fill = LEAF) => {
  const at = pen(x, y, scale);
  return at(path('M-34 0Q-22 -70 -24 -150H24Q22 -70 34 0Q0 10 -34 0Z', WOOD)) + at(puff(0, -200, 96, 86, 9, fill));
};

// prettier-ignore
module.exports = {
  GRASS, FAR, SAND, SEA, LAGOON, DUSK, WALL, BOARDS, WOOD, BROWN, CRUST, PINE, GOLD, SILVER, STEEL, TYRE,
  draw, page, air, floor, hill, waves, cloud, moon, star, heart, thread, tree,
};
