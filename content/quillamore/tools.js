// The three tools, and the raccoon who hands them out. A tool is a function of a pen, about 100 wide, round (0, 0).
const { PAPER, path, circle, rect, stroke } = require('../../tools/contentkit/drawing/recipes');
const { CHERRY, BUTTER, MINT, SKY, ICE, CREAM, pen, each, gleam, printed } = require('../look/pen');
const { face } = require('../look/cast');
const { OUTFITS, dyed } = require('../look/wardrobe');
const { standing } = require('../popups/boards');
const { wand } = require('../coloring_tools/icons');

// Its house shows the way in which it paints
const snail = draw =>
  each([[26, 20], [40, 45]], (from, to) => draw.cord(`M${from} -10L${to} -30`, CREAM, 3) + draw.small(circle(to, -32, 5, CHERRY))) + // prettier-ignore
  draw(path('M-50 38Q-40 24 -20 24H12V6C12 -22 54 -22 54 6C54 30 42 42 20 42H-44Q-52 42 -50 38Z', CREAM)) +
  face(draw.on(34, 3, 0.14), { mood: 'calm', gap: 62, mouthAt: 40 }) +
  draw(circle(-15, -3, 34, SKY), stroke('M-15 -3a6 6 0 0 1 12 0a13 13 0 0 1 -26 0a20 20 0 0 1 40 0', PAPER, 6.5));

// It has found a cell that is still to be painted
const lens = draw =>
  draw.on(0, 0, 1, -45)(rect(-9, 18, 18, 46, 9, CHERRY)) +
  draw(circle(-10, -10, 38, BUTTER)) +
  draw.small(circle(-10, -10, 27, ICE)) +
  draw.flat(printed(1, -10, 4, 40), gleam('M-31 -14Q-29 -26 -20 -30', 4, 0.9));

// As the icon of a button: (x, y, size), of which it takes a share
const icon =
  (thing, share = 0.74) =>
  (x, y, size) =>
    thing(pen(x, y, (size * share) / 100));

const raccoon = (x, y, scale, wishes) =>
  standing(x, y, scale, 'raccoon', { mood: 'laughing', wear: dyed(OUTFITS.apron, MINT), ...wishes });

module.exports = { wand, snail, lens, icon, raccoon };
