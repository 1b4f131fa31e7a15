// The six squeaky toys to tap with, and the wand that taps everybody at once.
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE } = require('../../../look/pen');
const { pen, times, each, both, polar, limb, motif, twinkle, gleam } = require('../../../look/pen');
const { STAR, HEART } = require('../../../look/parts');
const { face } = require('../../../look/cast');
const { frames } = require('../../../look/actors');
const { named } = require('../../../look/sets');
const { dice } = require('../../../look/outdoors');
const { enlarged } = require('../../arcade/splashes');
const { carrot } = require('./creatures');

const handle = (draw, colour, length = 142) =>
  draw(
    path(limb([0, 10], [0, length / 2], [0, length], 17, 22), PAPER),
    times(8, i => stroke(`M-16 ${34 + i * 25}l32 13`, colour, 10)),
  );

// The colour of each handle, and what sits on it
const HEADS = [
  [
    SKY,
    draw =>
      draw.lined(
        each([-31, 31, -16, 16], x => rect(x - 10, -33, 20, 66, 10, PINK)),
        both(side => rect(side * 47 - 12, -38, 24, 76, 12, CHERRY)),
        rect(-12, -30, 24, 60, 9, PAPER),
        gleam('M-50 -26v20', 5),
      ),
  ],
  [LEAF, draw => carrot(draw.on(-16, 0, [1.5, 1], 90))],
  [GRAPE, draw => draw(motif(STAR, 0, 2, 108, BUTTER)) + face(draw.on(0, 4, 0.19), { mood: 'glad', gap: 66 })],
  [
    MINT,
    draw =>
      draw(path('M30 0L58 -26Q50 0 58 26Z', MANGO)) +
      draw(ellipse(-8, 0, 50, 36, SKY), ellipse(-12, 34, 44, 18, ICE), stroke('M20 -30Q32 0 20 30', ICE, 7)) +
      face(draw.on(-18, -4, 0.17), { mood: 'calm', gap: 66 }),
  ],
  [
    CHERRY,
    draw =>
      draw(motif(HEART, 0, 2, 108, PINK), motif(HEART, 0, 4, 70, BLUSH)) +
      face(draw.on(0, -2, 0.18), { mood: 'giggle', gap: 66 }),
  ],
  [
    MANGO,
    draw =>
      both(side => draw(path(`M${side * 28} 0L${side * 58} -27Q${side * 50} 0 ${side * 58} 27Z`, MINT))) +
      draw(
        ellipse(0, 0, 40, 35, GRAPE),
        times(4, i => stroke(`M${i * 24 - 46} 36l24 -72`, PAPER, 9)),
      ),
  ],
];
// Round the middle of its head
const hammer = (draw, number = 0) => handle(draw, HEADS[number][0]) + HEADS[number][1](draw);
const hammers = named(
  HEADS.map((_, i) => ({ ['hammer' + (i + 1)]: enlarged({ svg: hammer(pen(67.5, 55), i), w: 135, h: 216 }, 0.45) })),
);

// ---------- the wand swings, and confetti rains ----------
const wand = draw =>
  handle(draw, GRAPE, 150) +
  draw(motif(STAR, 0, 0, 120, BUTTER)) +
  face(draw.on(0, 4, 0.21), { mood: 'laughing', gap: 66 });
const COLOURS = [CHERRY, BUTTER, LEAF, PINK, MANGO, PAPER];
function confetti(share, i) {
  const [x, y] = polar((100 + 170 * dice(i)) * Math.sqrt(share * 0.9 + 0.1), i * 137.5),
    draw = pen(370 + x, 380 + y * 0.6 + 170 * share * share, 1.5 - share ** 4 * 0.7, i * 50 + share * 200),
    colour = COLOURS[i % COLOURS.length];
  return i % 4
    ? draw.small([rect(-13, -7, 26, 14, 4, colour), circle(0, 0, 9, colour), motif(STAR, 0, 0, 34, colour)][i % 3])
    : draw.flat(twinkle(0, 0, 20));
}
const thunder = frames(
  'thunder',
  9,
  { w: 740, h: 950, once: true },
  share =>
    times(44, i => confetti(share, i)) + wand(pen(370, 540, 1.25, 26 * Math.cos(share * 3 * Math.PI)).on(0, -150)),
);

module.exports = { hammers, hammer, wand, thunder };
