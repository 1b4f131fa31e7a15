// The chalkboard and all that goes on it. A cell is as large as a paint bucket's picture, and things on the board are
// shown at four fifths of that.
const { INK, PAPER, WOOD, path, circle, rect, stroke, faint } = require('../../../tools/contentkit/drawing/recipes');
const { PINK, pen, times, each, put, gleam } = require('../../look/pen');
const { face } = require('../../look/cast');
const { bucket } = require('../../look/parts');
const { named } = require('../../look/sets');

const YELLOW = '#FFE04A';
// Each differs from the others in lightness too, for children who cannot tell red from green, or blue from violet
const COLOURS = ['#E93F5E', '#4BB1F5', YELLOW, '#74DA90', '#8552D8'];
const CELL = { w: 153, h: 170 };
const [SLATE, CHALK] = ['#4F9486', '#F4FBF3'];
const inCell = draw => ({ svg: draw(pen(CELL.w / 2, CELL.h / 2)), ...CELL });

// A polygon whose corners are rounded off
function rounded(points, r) {
  const towards = ([x, y], [toX, toY]) => {
    const share = r / Math.hypot(toX - x, toY - y);
    return `${x + (toX - x) * share} ${y + (toY - y) * share}`;
  };
  const corner = (point, i) =>
    `${i ? 'L' : 'M'}${towards(point, points.at(i - 1))}Q${point.join(' ')} ${towards(point, points[(i + 1) % points.length])}`;
  return points.map(corner).join('') + 'Z';
}
const box = (x, y) => rounded([[-x, -y], [x, -y], [x, y], [-x, y]], 12); // prettier-ignore
const rays = Array.from({ length: 10 }, (_, i) => {
  const r = i % 2 ? 40 : 78;
  return [r * Math.sin((i * Math.PI) / 5), 6 - r * Math.cos((i * Math.PI) / 5)];
});

// prettier-ignore
const SHAPES = {
  crc: { outline: 'M-64 0a64 64 0 1 0 128 0a64 64 0 1 0 -128 0Z',          face: [0, 0.38],   mood: 'glad',     shine: 'M-48 -22Q-42 -42 -22 -49' },
  rct: { outline: box(70, 37),                                             face: [-5, 0.34],  mood: 'calm',     shine: 'M-59 -10V-25H-48' },
  rhm: { outline: rounded([[0, -82], [58, 0], [0, 82], [-58, 0]], 11),     face: [-3, 0.3],   mood: 'wink',     shine: 'M-22 -34L-6 -56' },
  sqr: { outline: box(57, 57),                                             face: [0, 0.37],   mood: 'laughing', shine: 'M-44 -24V-44H-26' },
  str: { outline: rounded(rays, 9),                                        face: [4, 0.28],   mood: 'giggle',   shine: 'M-11 -30L-3 -48' },
  trg: { outline: rounded([[0, -72], [75, 58], [-75, 58]], 14),            face: [18, 0.3],   mood: 'glad',     shine: 'M-19 -16L-4 -43' },
};

function shape(draw, name, colour) {
  const { outline, face: [y, size], mood, shine } = SHAPES[name]; // prettier-ignore
  return draw(path(outline, colour)) + draw.flat(gleam(shine)) + face(draw.on(0, y, size), { mood, gap: 62 });
}

// What heads a column: no colour yet
const chalked = (draw, name) =>
  draw.on(0, 0, 0.94).flat(faint(0.3, path(SHAPES[name].outline, CHALK)), stroke(SHAPES[name].outline, CHALK, 10));

const family = name =>
  named([
    { [`${name}_0`]: inCell(draw => chalked(draw, name)) },
    ...COLOURS.map((colour, i) => ({ [`${name}_${i + 1}`]: inCell(draw => shape(draw, name, colour)) })),
  ]);

const questionMark = draw =>
  draw.flat(stroke('M-24 -24C-24 -58 26 -58 26 -26C26 -4 0 -6 0 16', '#C3B2DE', 17), circle(0, 46, 11, '#C3B2DE'));

// The middle of a cell; column and row 0 hold the headings
const middle = (column, row) => [55 + CELL.w * (column + 0.4), 40 + CELL.h * (row + 0.4)];
const sheet = (x, y) => faint(0.2, rect(x - 68, y - 70, 140, 152, 20, INK)) + rect(x - 70, y - 76, 140, 152, 20, PAPER);
// Chalk arrows lead from the headings into the grid
const arrow = (x, y, turn) => put(x, y, 1, turn, stroke('M-11 -5L0 5L11 -5', CHALK, 5));
const doodle = (x, y) =>
  put(x, y, 1, -8,
    stroke('M-24 0a24 24 0 1 0 48 0a24 24 0 1 0 -48 0M-11 6Q0 17 11 6M-8 -7v2M8 -7v2', '#FFF0A8', 4.5),
    times(9, i => put(0, 0, 1, i * 40, stroke('M0 -34v-12', '#FFF0A8', 4.5)))); // prettier-ignore

function chalkboard() {
  const draw = pen(),
    slate = rect(28, 28, 636, 682, 26, SLATE);
  return (
    faint(0.2, rect(8, 16, 682, 726, 46, INK)) +
    draw(rect(6, 6, 680, 726, 46, WOOD.face)) +
    rect(24, 24, 644, 690, 30, INK) +
    slate +
    faint(0.06, stroke('M70 120Q260 40 420 110T640 80M60 640Q90 420 70 300', '#fff', 50)) +
    times(3, row => faint(0.28, rect(42, middle(0, row + 1)[1] - 76, 146, 152, 24, CHALK))) +
    times(9, k => sheet(...middle((k % 3) + 1, Math.floor(k / 3) + 1))) +
    times(3, line => arrow(middle(line + 1, 0)[0], 186, 0)) +
    doodle(112, 110) +
    each([[470, CHALK], [536, PINK], [596, YELLOW]], (x, colour) => draw.small(rect(x, 714, 48, 14, 6, colour))) // prettier-ignore
  );
}

const boardPictures = {
  board: { svg: chalkboard(), w: 692, h: 743 },
  q_mark: inCell(questionMark),
  ...named(
    COLOURS.map((colour, i) => ({
      [`clr_${i + 1}`]: { svg: bucket(76, 158, 150, colour, { shadow: false }), ...CELL },
    })),
  ),
  ...named(Object.keys(SHAPES).map(family)),
};

module.exports = { YELLOW, shape, boardPictures };
