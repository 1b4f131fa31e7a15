// The balloon that the others take after, and the plain ones that tumble from under the rainbow.
const { INK, path, circle, stroke, faint } = require('../../../tools/contentkit/drawing/recipes');
const { PINK, MANGO, LEAF, SKY, GRAPE, lighter, pen, each, whole, moved, gleam } = require('../../look/pen');
const { face } = require('../../look/cast');
const { bow } = require('../../look/wardrobe');

// ---------- one balloon, 136 wide, round (0, 0) ----------
const SKIN = whole('M0 -74C42 -74 68 -44 68 -8C68 34 30 72 0 78');
const KNOT = whole('M0 -6L5 -6Q8 4 14 10Q14 16 6 14Q3 17 0 17');
const STRINGS = {
  none: 'M0 10V12',
  short: 'M0 10C-12 22 12 26 3 38',
};
// What hangs below any balloon; the pen stands at its lowest point
const tied = (draw, colour, string) => draw.flat(stroke(STRINGS[string], INK, 3.5)) + draw.small(path(KNOT, colour));
// What a quick one leaves behind it, upwards from the pen: air, and a tail of bows. Fingers that come late still catch it
const AIR =
  'M0 0C-48 -.02 -74 -.16 -68 -.36C-60 -.58 -32 -.72 -20 -.86Q-12 -.94 6 -1Q22 -.84 42 -.68C60 -.54 74 -.38 70 -.26C64 -.08 40 0 0 0Z';
const TAIL = 'M0 0C-10 -.2 -30 -.3 -14 -.46S30 -.6 14 -.76S-14 -.9 -6 -.94';
const BOWS = [
  [-16, 0.42, 64, -12],
  [18, 0.64, 56, 10],
  [-2, 0.86, 48, -8],
];
const trail = (draw, length, colour) => {
  const flowing = d => moved(d, (x, y) => [x, y * length]);
  return (
    draw.flat(faint(0.27, path(flowing(AIR), '#fff')), stroke(flowing(TAIL), INK, 3.5)) +
    each(BOWS, (x, up, size, turn) => draw.on(x, -up * length, 1, turn).small(bow(0, 0, size, colour)))
  );
};
const SHINE = gleam('M-50 -24Q-46 -50 -22 -59', 9, 0.8) + faint(0.8, circle(-52, -6, 4.5, '#fff'));

const balloon = (draw, colour, mood, { print = '', string = 'short' } = {}) =>
  tied(draw.on(0, 78), colour, string) +
  draw(path(SKIN, colour), print, SHINE) +
  face(draw.on(0, -2, 0.37), { mood, mouthAt: 32, cheek: lighter(PINK) });

// ---------- the sets: a sky is full of one of them ----------
const COLOURS = ['#F6647C', MANGO, '#FFC93C', LEAF, SKY, GRAPE];
const MOODS = ['glad', 'giggle', 'laughing', 'wink', 'calm', 'amazed'];
// prettier-ignore
const DOTS = [[-4, -58, 11], [36, -48, 13], [64, -12, 9], [-66, 22, 9], [-28, 56, 10], [22, 58, 12]];
const PRINTS = {
  plain: () => '',
  dotted: colour => each(DOTS, (x, y, r) => circle(x, y, r, lighter(colour))),
  striped: colour => stroke('M-70 -62Q0 -30 70 -62M-70 34Q0 70 70 34', lighter(colour), 14),
};

// plain_0 … striped_5. They turn about their middle, so the string is short
const pictures = {};
for (const [set, print] of Object.entries(PRINTS))
  COLOURS.forEach((colour, i) => {
    pictures[`${set}_${i}`] = { svg: balloon(pen(80, 82), colour, MOODS[i], { print: print(colour) }), w: 160, h: 206 };
  });

module.exports = { SHINE, COLOURS, trail, tied, balloon, pictures };
