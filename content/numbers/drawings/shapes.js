// What the drawings of this folder share.
const { path } = require('../../../tools/contentkit/drawing/recipes');
const { polar } = require('../../look/pen');
const { face } = require('../../look/cast');

const smile = (draw, x, y, size, wishes) => face(draw.on(x, y, size), { mood: 'calm', ...wishes });
const laugh = (draw, x, y, size, wishes) => smile(draw, x, y, size, { mood: 'glad', ...wishes });
// A star of so many points round (0, 0), the first of them upwards
function spiky(count, inner, outer, fill) {
  const corners = Array.from({ length: 2 * count }, (_, i) => polar(i % 2 ? inner : outer, (i * 180) / count - 90));
  return path(`M${corners.join('L')}Z`, fill);
}

module.exports = { smile, laugh, spiky };
