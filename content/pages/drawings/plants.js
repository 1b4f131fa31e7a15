// What grows. Each takes a pen and stands on its point; a flower's head and a carrot lie round it.
const { INK, PAPER, path, circle, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, CREAM } = require('../../look/pen');
const { mirrored, pair, whole, limb, puff } = require('../../look/pen');
const { face } = require('../../look/cast');
const { strand } = require('../../look/shapes');
const { WOOD, BROWN, PINE } = require('../scenery');
const { crease } = require('./marks');

// ---------- flowers ----------
const leaf = (at, fill = LEAF) => at(path(whole('M0 -150C56 -104 62 -30 0 0'), fill), crease('M0 0V-84'));
// A sprout of two leaves, from its foot
const leaves = (at, fill = LEAF) => at(mirrored(path('M0 0C4 -50 40 -72 78 -66C78 -24 46 4 0 0Z', fill)));
const blossom = (at, fill) => at(puff(0, 0, 50, 50, 6, fill), circle(0, 0, 24, BUTTER));
const flower = (at, fill = PINK) =>
  at.flat(stroke('M0 0V-90', INK, 7)) + leaves(at.on(0, 0, 0.8)) + blossom(at.on(0, -126), fill);
// The head of a flower, who smiles
const bloom = (at, fill) =>
  at(puff(0, 0, 112, 112, 7, fill), circle(0, 0, 76, BUTTER)) + face(at.on(0, -10, 0.52), { gap: 62 });
const tulip = (at, fill = CHERRY) =>
  at.flat(stroke('M0 0V-110', INK, 7)) +
  at(path(pair('M0 4C-2 -50 30 -78 70 -80C74 -34 48 0 0 4Z'), LEAF)) +
  at(path(whole('M0 -212L22 -180L50 -204C66 -140 44 -104 0 -104'), fill));
const bulrush = (at, height) =>
  at.flat(stroke(`M0 0V${-height - 22}`, INK, 7)) + at(rect(-21, -height, 42, 110, 21, BROWN));
const waterLily = at =>
  at(path('M0 -130Q60 -70 0 0Q-60 -70 0 -130Z', BLUSH)) + at(path(pair('M0 0Q0 -80 84 -90Q90 0 0 0Z'), PINK));

// ---------- to pick ----------
const toadstool = (at, fill = CHERRY) =>
  at(path(whole('M0 -70L22 -70Q36 -20 30 -6Q20 4 0 4'), CREAM)) +
  at(
    path(whole('M0 -140C50 -140 78 -100 80 -68Q76 -52 0 -52'), fill),
    circle(-30, -92, 18, PAPER),
    circle(26, -102, 18, PAPER),
  );
const apple = (at, fill = CHERRY) =>
  at.flat(stroke('M0 -84Q0 -106 12 -118', INK, 8)) +
  at(path(whole('M0 -86C30 -110 62 -84 56 -46C50 -10 26 8 0 -2'), fill));
const carrot = at =>
  at(path('M-16 -70C-70 -100 -62 -156 -24 -128C-26 -184 26 -184 24 -128C62 -156 70 -100 16 -70Z', LEAF)) +
  at(
    path('M0 -84C40 -84 54 -64 48 -30Q36 50 14 100Q0 122 -14 100Q-36 50 -48 -30C-54 -64 -40 -84 0 -84Z', MANGO),
    crease('M-48 -30H-18M42 6H14M-34 42H-8'),
  );

// ---------- trees ----------
const fir = at =>
  at(rect(-28, -60, 56, 80, 8, WOOD)) +
  at(path(whole('M0 -330Q24 -270 62 -236L36 -228Q58 -176 86 -146L54 -136Q76 -86 106 -56Q60 -36 0 -36'), PINE));
// From a point beyond the edge of the page
const branch = (at, from, bend, to) => at(path(limb(from, bend, to, 66, 44), WOOD));

// ---------- under water ----------
const weed = (at, fill = LEAF) =>
  at(
    path(
      'M14 0C-10 -50 50 -60 44 -100C40 -130 60 -160 92 -170C74 -140 104 -110 88 -76C76 -50 50 -40 60 0Q36 10 14 0Z',
      MINT,
    ),
  ) +
  at(
    path(
      'M-26 0C-4 -50 -66 -80 -52 -130C-42 -170 -4 -190 -30 -250C34 -220 30 -170 6 -130C-12 -96 50 -60 26 0Q0 10 -26 0Z',
      fill,
    ),
  );
const coral = (at, fill = PINK) =>
  at(
    path('M-44 0L-20 -60H20L44 0Q0 12 -44 0Z', fill) +
      strand(fill, [0, -30, 44], [-10, -100], [-30, -178, 36]) +
      strand(fill, [-8, -110, 32], [20, -130], [36, -176, 34]) +
      strand(fill, [0, -36, 36], [-60, -56], [-84, -128, 34]) +
      strand(fill, [-40, -62, 30], [-76, -56], [-100, -66, 32]) +
      strand(fill, [0, -40, 36], [60, -60], [82, -126, 34]) +
      strand(fill, [40, -60, 30], [76, -50], [102, -60, 32]),
  );
const scallop = (at, fill = BLUSH) =>
  at(
    path(whole('M0 -62Q22 -62 28 -44Q58 -52 62 -20Q86 -4 66 20L28 46L34 64L0 64'), fill),
    path('M-30 -70L-28 -44L-12 70H12L28 -44L30 -70Z', PINK),
  );

// prettier-ignore
module.exports = {
  leaf, leaves, blossom, flower, bloom, tulip, bulrush, waterLily, toadstool, apple, carrot, fir, branch, weed,
  coral, scallop,
};
