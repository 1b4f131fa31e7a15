// Who and what keeps the heroes company. Each takes a pen, and is large enough for a page at scale 1.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../look/parts');
const { CHERRY, PINK, MANGO, BUTTER, LEAF, SKY, ICE, GRAPE } = require('../../look/pen');
const { pen, each, both, mirrored, pair, limb, puff, motif } = require('../../look/pen');
const { FRIENDS, eye, face } = require('../../look/cast');

const SILVER = '#D8CFE4',
  TYRE = '#7A62A8',
  GOLD = '#FFC93C';

// ---------- shapes ----------
// A line of ink, as thin as a page allows at any scale
const crease = d => stroke(d, INK, 1);
const bar = (from, to, width, fill) =>
  path(limb(from, [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2], to, width), fill);

// Wishes for a rabbit too small for two colours in its ears: a line stands for the inner one
const linedEars = ears => ({
  ears,
  inEar: FRIENDS.rabbit.coat,
  over: head =>
    both(side =>
      head.on(side * 64, -90, 1, side * ears[(side + 1) / 2], side < 0).flat(crease('M0 -62Q-2 -120 12 -164')),
    ),
});

// ---------- creatures; those seen from the side look to the right ----------
const fish = (draw, fill = MANGO, fins = CHERRY) =>
  draw(path('M-50 0Q-80 -56 -122 -48Q-128 -20 -110 0Q-128 20 -122 48Q-80 56 -50 0Z', fins)) +
  draw(path('M36 -44Q16 -112 -50 -96Q-40 -64 -54 -26Z', fins)) +
  draw(path('M84 2C84 -80 -44 -76 -74 0C-44 74 84 78 84 2Z', fill), crease('M-30 -22q-18 11 0 22q-18 11 0 22')) +
  face(draw.on(28, -8, 0.38), { gap: 62 });
const bird = (draw, fill = PINK) =>
  draw(path('M44 -36Q86 -34 106 -8Q86 18 44 18Z', MANGO)) +
  draw(
    path('M58 -4C58 -70 -34 -72 -42 -12Q-66 -12 -88 -32C-98 30 -50 56 0 56C40 56 58 30 58 -4Z', fill),
    crease('M4 14Q-14 46 -52 14'),
  ) +
  eye(draw.on(20, -18, 0.48));
const butterfly = (draw, fill = PINK) =>
  draw(path(pair('M0 0C10 -70 96 -84 94 -26Q92 0 66 10C96 50 40 92 0 30Z'), fill)) +
  draw(path(limb([0, -20], [0, 20], [0, 46], 36, 30), GRAPE)) +
  draw.flat(crease(pair('M10 -66Q12 -88 28 -92'))) +
  draw(ellipse(0, -36, 42, 37, BUTTER)) +
  face(draw.on(0, -42, 0.29), { mood: 'calm', gap: 62 });
const snail = draw =>
  draw.flat(crease('M40 -100Q36 -122 24 -128M66 -100Q72 -122 84 -126')) +
  draw(path('M-96 0Q-70 -30 14 -34C0 -120 104 -124 96 -54Q90 0 40 0Z', BUTTER)) +
  draw(circle(-28, -62, 50, PINK), crease('M-32 -62c12 -8 20 10 6 18c-22 10 -38 -18 -20 -34c14 -12 34 -8 44 6')) +
  face(draw.on(54, -70, 0.27), { mood: 'calm', gap: 62 });
const happySun = (draw, mood = 'glad') =>
  draw(puff(0, 0, 80, 80, 11, MANGO), circle(0, 0, 56, BUTTER)) + face(draw.on(0, -8, 0.38), { mood });
const happyCloud = (draw, mood = 'giggle') => draw(puff(0, 0, 88, 44, 7, PAPER)) + face(draw.on(0, -8, 0.42), { mood });
const happyStar = (draw, mood = 'glad') =>
  draw(motif(STAR, 0, 0, 170, BUTTER)) + face(draw.on(0, -2, 0.35), { mood, gap: 58 });

// ---------- things ----------
const wheel = (draw, r, hub = BUTTER) => draw(circle(0, 0, r, TYRE), circle(0, 0, r - 33, hub));
const shinyBubble = (x, y, r) =>
  pen(x, y, r / 50)(circle(0, 0, 50, ICE), r > 27 ? crease('M-29 -6Q-26 -26 -6 -29') : '');
// Rows of [x, y, radius]
const bubbles = (...rows) => each(rows, shinyBubble);
const note = (draw, fill = GRAPE) =>
  draw(path('M0 -4V-88Q0 -100 14 -98Q50 -92 68 -66Q70 -40 32 -56V14C32 60 -44 66 -44 22Q-40 -8 0 -4Z', fill));
const present = (draw, fill = PINK, ribbon = BUTTER) =>
  draw(path(pair('M0 -44C10 -100 74 -106 62 -62Q50 -40 0 -44Z'), ribbon)) +
  draw(rect(-58, -48, 116, 96, 12, fill), rect(-18, -60, 36, 120, 0, ribbon));
const cherry = draw => draw.flat(crease('M0 -18Q2 -42 20 -48')) + draw(circle(0, 0, 25, CHERRY));
// It stands on (0, 0)
const cupcake = (draw, cream = PINK, paper = SKY) =>
  draw(path('M-62 -76H62L48 -8Q46 0 36 0H-36Q-46 0 -48 -8Z', paper)) +
  draw(
    path('M-60 -64C-90 -70 -80 -112 -52 -112C-50 -156 50 -156 52 -112C80 -112 90 -70 60 -64Q0 -52 -60 -64Z', cream),
  ) +
  cherry(draw.on(0, -158)) +
  face(draw.on(0, -104, 0.28), { mood: 'calm' });
const carrot = draw =>
  draw(path('M-16 -70C-70 -100 -62 -156 -24 -128C-26 -184 26 -184 24 -128C62 -156 70 -100 16 -70Z', LEAF)) +
  draw(
    path('M0 -84C40 -84 54 -64 48 -30Q36 50 14 100Q0 122 -14 100Q-36 50 -48 -30C-54 -64 -40 -84 0 -84Z', MANGO),
    crease('M-48 -30H-18M42 6H14M-34 42H-8'),
  );
const heartOn = (x, y, size, fill = PINK, turn = 0) => motif(HEART, x, y, size, fill, turn);
// A sprout of two leaves, from its foot
const leaves = (draw, fill = LEAF) => draw(mirrored(path('M0 0C4 -50 40 -72 78 -66C78 -24 46 4 0 0Z', fill)));

// prettier-ignore
module.exports = {
  SILVER, TYRE, GOLD, crease, bar, linedEars,
  fish, bird, butterfly, snail, happySun, happyCloud, happyStar,
  wheel, bubbles, note, present, cherry, cupcake, carrot, heartOn, leaves,
};
