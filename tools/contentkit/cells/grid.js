// A picture of cells is a list of colours, row by row, as wide as high.
const { seen } = require('../drawing/recipes');

const EMPTY = '', // nothing to paint; all others are '#rrggbb'
  DARK = 0.45;
const lightnesses = new Map();
function lightness(colour) {
  if (!lightnesses.has(colour)) lightnesses.set(colour, seen(colour)[0]);
  return lightnesses.get(colour);
}
const isDark = colour => colour !== EMPTY && lightness(colour) < DARK;

// prettier-ignore
const SIDES = [[-1, 0], [1, 0], [0, -1], [0, 1]], CORNERS = [[-1, -1], [1, -1], [-1, 1], [1, 1]];
const AROUND = [...SIDES, ...CORNERS];
function neighbours(i, cells, steps = SIDES) {
  const x = i % cells,
    y = Math.floor(i / cells),
    inside = v => v >= 0 && v < cells;
  return steps.filter(([dx, dy]) => inside(x + dx) && inside(y + dy)).map(([dx, dy]) => i + dy * cells + dx);
}

// How much there is of each value, the most frequent first
function tally(values, weightOf = () => 1) {
  const sums = new Map();
  values.forEach((value, i) => sums.set(value, (sums.get(value) || 0) + weightOf(value, i)));
  return [...sums].sort((a, b) => b[1] - a[1]);
}
const commonest = (values, weightOf) => tally(values, weightOf)[0][0];

module.exports = { EMPTY, AROUND, lightness, isDark, neighbours, tally, commonest };
