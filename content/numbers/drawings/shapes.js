// What the drawings of the numbered pictures share.
const { PAPER, path, circle, rect } = require('../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../look/parts');
const { BUTTER, polar, put, puff, motif, steps } = require('../../look/pen');
const { SLATE } = require('../../look/shapes');
const { face } = require('../../look/cast');

const smile = (draw, x, y, size, wishes) => face(draw.on(x, y, size), { mood: 'calm', ...wishes });
const laugh = (draw, x, y, size, wishes) => smile(draw, x, y, size, { mood: 'glad', ...wishes });
// A star of so many points round (0, 0), the first of them upwards
function spiky(count, inner, outer, fill) {
  const corners = Array.from({ length: 2 * count }, (_, i) => polar(i % 2 ? inner : outer, (i * 180) / count - 90));
  return path(`M${corners.join('L')}Z`, fill);
}
const starAt = (x, y, r, fill) => put(x, y, 1, 0, spiky(5, r / 2, r, fill));
const heartAt = (x, y, size, fill) => motif(HEART, x, y, size, fill);
const bloomAt = (x, y, r, fill, middle = BUTTER) =>
  puff(x, y, r * 0.8, r * 0.8, 5, fill) + circle(x, y, r * 0.4, middle);
// Marks of one width, as far apart as they are wide: upright from one x to another, or level from one y to another
const bars = (from, to, width, fill) => steps(from, to, 2 * width, x => rect(x, -300, width, 600, 0, fill));
const bands = (from, to, width, fill) => steps(from, to, 2 * width, y => rect(-300, y, 600, width, 0, fill));
const wheel = (draw, x, y, r = 32, hub = PAPER) => draw(circle(x, y, r, SLATE), circle(x, y, r * 0.45, hub));

const CRUST = '#E8A458',
  RUST = '#E5732C',
  SKIN = '#FFE3BD',
  FIR = '#3F9E52',
  GREY = '#B4AAC8',
  STONE = '#9C8FBA';

// prettier-ignore
module.exports = {
  CRUST, RUST, SKIN, FIR, GREY, STONE,
  smile, laugh, spiky, starAt, heartAt, bloomAt, bars, bands, wheel,
};
