// What a numbered picture stands on. Lands get no line, and have few colours, so that most are left for the figure.
const { PAPER, ellipse, rect } = require('../../tools/contentkit/drawing/recipes');
const { FIELD } = require('../../tools/contentkit/drawing/scene');
const { BLUSH, BUTTER, SKY, each, times, put } = require('../look/pen');
const { GRASS, SAND, SEA, LAGOON, DUSK, WALL, BOARDS, draw, page, air, floor } = require('../pages/scenery');

const NIGHT = '#6A4BAF',
  DAWN = '#FFE3BD';
const STAR = ['.#.', '###', '.#.'],
  FLAKE = ['##', '##'],
  BUBBLE = ['.##.', '####', '####', '.##.'],
  CLOUD = ['..###...', '.######.', '########', '.######.'];

// A mark at several places [column, row]; those with a minus are counted from the far side
const strewn =
  (rows, colour, ...places) =>
  cells => {
    const [w, h] = [rows[0].length, rows.length],
      cell = (x, y, i) => (rows.join('')[i] === '#' ? rect(x + (i % w), y + Math.floor(i / w), 1, 1, 0, colour) : ''),
      mark = (x, y) => times(w * h, i => cell(x < 0 ? cells - w + x : x, y < 0 ? cells - h + y : y, i));
    return draw.flat(put(0, 0, FIELD / cells, 0, each(places, mark)));
  };
const ground =
  (fill, deep = 90) =>
  (_, feet) =>
    floor(feet - deep, fill);
const patch = (fill, wide, deep) => (_, feet) => draw(ellipse(FIELD / 2, feet - 16, wide, deep, fill));

// Each is a list of drawings, or of functions that make one from the number of cells and the height of the feet
// prettier-ignore
const LANDS = {
  paper:  [], // nothing to paint round the figure
  lawn:   [patch(GRASS, 340, 60)],
  pond:   [patch(SEA, 352, 70)],
  meadow: [air(), ground(GRASS), strewn(CLOUD, PAPER, [-1, 1])],
  dawn:   [air(DAWN), ground(GRASS)],
  beach:  [air(), ground(SAND), strewn(CLOUD, PAPER, [-1, 1])],
  water:  [air(), ground(SKY, 130)],
  snow:   [air(SEA), ground(PAPER), strewn(FLAKE, PAPER, [2, 2], [-3, 3], [1, 12], [-1, 14])],
  frost:  [air('#2B6FC2'), strewn(FLAKE, PAPER, [2, 2], [-3, 3], [3, -3], [-2, -2])],
  night:  [air(NIGHT), ground('#3F9E52'), strewn(STAR, BUTTER, [1, 2], [-2, 3])],
  room:   [air(WALL), ground(BOARDS)],
  cloth:  [air(WALL), ground('#FF8FA0')],
  air:    [air(), strewn(CLOUD, PAPER, [1, 1], [-1, -1])],
  deep:   [air(LAGOON), floor(680, SAND), strewn(BUBBLE, PAPER, [1, 1]), strewn(FLAKE, PAPER, [6, 1], [-2, 2])],
  ocean:  [air(SEA), strewn(BUBBLE, PAPER, [1, 1], [-1, -1]), strewn(FLAKE, PAPER, [-2, 2], [2, -2])],
  space:  [air(NIGHT), strewn(STAR, BUTTER, [1, 2], [-2, 1], [2, -1], [-1, -2])],
  rose:   [air(BLUSH)],
  mint:   [air(LAGOON)],
  butter: [air(WALL)],
  lilac:  [air(DUSK)],
  blue:   [air()],
};

function landCalled(name, cells, feet) {
  if (!LANDS[name]) throw Error(`There is no land ${name}, only ${Object.keys(LANDS).join(', ')}`);
  const layers = LANDS[name].map(layer => (typeof layer === 'function' ? layer(cells, feet) : layer));
  return page(layers).map(thing => ({ ...thing, land: true }));
}

module.exports = { landCalled };
