// An egg round (0, 0), 200 high, whole and in pieces.
const { INK, path, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { whole, gleam } = require('../../look/pen');

const EGG = whole('M0 -104C46 -104 80 -30 80 22C80 70 46 98 0 98');
const CRACK = 'L-52 14L-28 -12L0 16L28 -12L52 14L78 -6';
const LOWER = `M-78 -6${CRACK}Q80 8 80 22C80 70 46 98 0 98C-46 98 -80 70 -80 22Q-80 8 -78 -6Z`;
const UPPER = `M-78 -6${CRACK}C68 -54 38 -104 0 -104C-38 -104 -68 -54 -78 -6Z`;

// shell: { colour, marks }
const piece =
  outline =>
  (draw, { colour, marks }) =>
    draw(path(outline, colour), marks, gleam('M-50 -30Q-42 -62 -22 -80', 9, 0.9));
const crack = draw => draw.flat(stroke(`M-78 -6${CRACK}`, INK, 5));

module.exports = { egg: piece(EGG), lowerShell: piece(LOWER), upperShell: piece(UPPER), crack };
