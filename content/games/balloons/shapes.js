// Star and heart balloons, and the paint that is in them.
const { path, circle, faint } = require('../../../tools/contentkit/drawing/recipes');
const { PINK, MANGO, LEAF, MINT, SKY, GRAPE, darker, lighter } = require('../../look/pen');
const { pen, times, polar, moved, curve, marked, gleam, put } = require('../../look/pen');
const { STAR, HEART } = require('../../look/parts');
const { face } = require('../../look/cast');
const { trail, tied } = require('./plain');

const FIELD = { w: 190, h: 384 }; // the paint is shown in the place and size of its balloon

// The outline; where the knot hangs, the face looks and the light falls
const SHAPES = {
  star: { outline: STAR, size: 1.64, knotAt: 76, faceAt: 6, shine: 'M-14 -42L-5 -60' },
  heart: { outline: HEART, size: 1.76, knotAt: 78, faceAt: -10, shine: 'M-68 -26Q-66 -54 -42 -59' },
};
function balloon(draw, { outline, size, knotAt, faceAt, shine }, colour, mood) {
  const skin = scale => moved(outline, (x, y) => [x * scale, y * scale]);
  return (
    trail(draw.on(0, 20, 1, 180), 264, colour) +
    tied(draw.on(0, knotAt), colour, 'none') +
    draw(path(skin(size), colour), put(0, 1, 1, 0, faint(0.3, path(skin(size * 0.8), '#fff'))), gleam(shine, 8, 0.9)) +
    face(draw.on(0, faceAt, 0.4), { mood, mouthAt: 32, cheek: '#FF9CB4' })
  );
}

// ---------- the paint; none of it is red ----------
const PAINTS = [PINK, '#FFC93C', SKY, LEAF, GRAPE, MANGO, MINT];
// A splash has seven round tongues, and a drop flies out of each bay between them
const TONGUES = [88, 76, 86, 74, 88, 78, 84];
const tongue = (length, i) => {
  const at = (r, off) => polar(r, i * 51.4 + off - 70);
  return [at(length - 12, -11), at(length, 0), at(length - 12, 11), at(52, 19), at(52, 32)];
};
const SPLASH = curve(TONGUES.flatMap(tongue), true);
const drop = (colour, i) => circle(...polar(76 + (i % 3) * 4, i * 51.4 - 44), 9 - (i % 3) * 2, colour);
const paint = (colour, number) =>
  marked(SPLASH, darker(colour), put(-3, -5, 1, 0, path(SPLASH, colour))) +
  times(7, i => drop(PAINTS[(number + i) % 7], i)) +
  gleam('M-38 -18Q-34 -34 -18 -40M18 -68Q22 -75 29 -75', 6) +
  face(pen(0, -6, 0.34), { mood: 'giggle', cheek: lighter(colour) });

// '0' is a balloon and '0b' its paint
const MOODS = ['glad', 'wink', 'laughing', 'calm', 'yum'];
const pictures = {};
for (let i = 0; i < 12; i++) {
  const colour = PAINTS[i % 7];
  pictures[i] = { svg: balloon(pen(95, 90), i % 2 ? SHAPES.star : SHAPES.heart, colour, MOODS[i % 5]), ...FIELD };
  pictures[`${i}b`] = { svg: put(95, 96, 1, 0, paint(colour, i)), ...FIELD };
}

module.exports = { pictures };
