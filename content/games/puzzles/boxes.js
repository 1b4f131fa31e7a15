// Where the things of a puzzle belong, on every screen (the app's side is PuzzleLayout.h).
//
//   box(533, 81, 158, 139)                              follows the screen on each axis, and keeps its proportions
//   box(fromRight(5), standingOn(1110), 390, 320)       keeps to the right edge, and stands on a line
//   box(off(bus.x, 70), standingOn(off(bus.y, 43)), …)  rides on another box
//
//   withAir(box(533, 81, 158, 139))                 keeps its size: what stands in it leaves air above itself
//
// A length is so many of each unit: { W: 1, s: -5 } is the stage's width less five design units.
const DESIGN = { s: 1, sx: 1, sy: 1, W: 768, H: 1280 };

function sum(...lengths) {
  const total = {};
  for (const [unit, amount] of lengths.flatMap(Object.entries)) total[unit] = (total[unit] || 0) + amount;
  return total;
}
const part = (share, length) => Object.fromEntries(Object.entries(length).map(([unit, n]) => [unit, n * share]));
const inUnit = (unit, value) => (typeof value === 'number' ? { [unit]: value } : value);
const off = (length, by) => sum(length, inUnit('s', by));
const inDesign = length => Object.entries(length).reduce((total, [unit, n]) => total + n * DESIGN[unit], 0);

// In place of x or y; each is told the size of its box
const fromRight = margin => w => sum({ W: 1 }, part(-1, w), part(-1, inUnit('s', margin)));
const overhanging = w => sum({ W: 1 }, part(-0.9, w));
const centred = w => sum({ W: 0.5 }, part(-0.5, w));
const standingOn = line => h => sum(inUnit('sy', line), part(-1, h));

function box(x, y, width, height) {
  const [w, h] = [inUnit('s', width), inUnit('s', height)],
    place = (value, unit, size) => (typeof value === 'function' ? value(size) : inUnit(unit, value));
  return { x: place(x, 'sx', w), y: place(y, 'sy', h), w, h };
}
const withAir = box => ({ ...box, hasAir: true });
// The same box, placed by shares of the stage, whatever design size the app is given
function byStage({ x, y, w, h }) {
  const shares = ({ sx = 0, sy = 0, ...rest }) => sum(rest, { W: sx / DESIGN.W, H: sy / DESIGN.H });
  return { x: shares(x), y: shares(y), w, h };
}

const written = length =>
  Object.entries(length)
    .filter(([, amount]) => amount)
    .map(([unit, amount]) => +amount.toFixed(8) + unit)
    .join(' ') || '0s';
const attributesOf = ({ x, y, w, h }) =>
  `x="${written(x)}" y="${written(y)}" width="${written(w)}" height="${written(h)}"`;

// prettier-ignore
module.exports = { sum, part, off, inDesign, fromRight, overhanging, centred, standingOn, box, withAir, byStage, attributesOf };
