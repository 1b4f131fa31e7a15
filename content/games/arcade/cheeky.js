// What is up to mischief: it smiles, but nobody takes it for a friend.
const { INK, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { pair } = require('../../look/pen');
const { bold, face } = require('../../look/face');

const cheeky = (draw, wishes) =>
  face(draw, { gaze: [0.5, 0.6], ...wishes }) +
  draw.flat(stroke(pair('M30 -34Q60 -62 100 -62'), INK, bold(draw, 9, 4)));

module.exports = { cheeky };
