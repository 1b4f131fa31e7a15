// Lines and shapes that pieces are made of.
const { INK, path, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../look/parts');
const { PINK, limb, motif } = require('../../look/pen');

const bar = (from, to, width, fill) =>
  path(limb(from, [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2], to, width), fill);
const heartOn = (x, y, size, fill = PINK, turn = 0) => motif(HEART, x, y, size, fill, turn);
// A line within a piece: a feather, a toe, the rib of a leaf. It is as thin as a page allows, at any scale
const crease = d => stroke(d, INK, 1);

module.exports = { bar, heartOn, crease };
