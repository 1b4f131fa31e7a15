// In the garden. The fence is a strip as wide as the screen, and two things keep to it.
const { INK, PAPER, LAND, path } = require('../../../../tools/contentkit/drawing/recipes');
const { circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../../look/parts');
const { CHERRY, PINK, MANGO, LEAF, MINT, SKY, ICE, GRAPE, CREAM, LEFT } = require('../../../look/pen');
const { WIDE, times, each, mirrored, pair, put, marked, puff, motif } = require('../../../look/pen');
const { face, friend } = require('../../../look/cast');
const { BOTTOMS, OUTFITS, SHOES, HATS, bow } = require('../../../look/wardrobe');
const { cloud, tuft, bloom } = require('../../../look/places');
const { strewn, wash, billows, tree, leaf } = require('../../../look/outdoors');
const { off, standingOn, box, withAir } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, BARK, SLATE, CORAL, strand, spots, turned, butterfly, wheel } = require('../../../look/shapes');

const kite = draw =>
  draw.cord('M-30 70Q-60 130 -110 100T-200 130', PAPER, 4) +
  draw.small(bow(-84, 110, 46, SKY, 70), bow(-150, 92, 46, LEAF, 90), bow(-198, 128, 46, GRAPE, 40)) +
  draw.on(0, 0, 1, 22)(path('M0 -100L80 -24L0 92L-80 -24Z', SUN), path('M0 -100V-24H80ZM0 92V-24H-80Z', MANGO)) +
  face(draw.on(8, -26, 0.33, 22), { mood: 'laughing' });
const gardener = draw =>
  friend(draw, 'rabbit', {
    wear: [OUTFITS.sunny, BOTTOMS.dungarees],
    shoes: SHOES.boots,
    arms: [76, 30],
    tilt: -8,
    gaze: [-1, 1],
    ears: [0, 16],
    holds: [paw => wateringCan(paw.on(-10, 84, 1.25, -14))],
  });
const wateringCan = draw =>
  draw.cord('M-30 -30Q0 -100 40 -30', MINT, 12) +
  draw(
    strand(MINT, [-40, 30, 24], [-80, 10], [-96, -26, 16]) + rect(-52, -36, 104, 92, 18, MINT),
    motif(HEART, 0, 10, 44, PAPER),
  ) +
  draw.on(-100, -32, 1, -34).small(ellipse(0, 0, 24, 12, SUN));
const sunflower = draw =>
  draw.cord('M0 -70V-200', LEAF, 12) +
  draw(mirrored(leaf(0, -100, 0.9, 66, LEAF))) +
  draw(times(12, i => put(0, -244, 1, i * 30, ellipse(0, -70, 21, 32, SUN)))) +
  draw(circle(0, -244, 58, '#E3A066')) +
  face(draw.on(0, -250, 0.35, 6), { iris: LEAF }) +
  draw(path('M-52 -70H52L40 0H-40Z', '#F2788F')) +
  draw(rect(-62, -86, 124, 26, 10, CORAL));
// Side by side they are low enough to leave the ladybird its room on a tablet
const onTheFence = draw =>
  friend(draw.on(-330, 0, 0.56), 'chick', { sitting: true, arms: [110, 60], mood: 'giggle' }) +
  friend(draw, 'cat', { sitting: true, arms: [30, 130], tilt: -10, gaze: [-1, 0.5], mood: 'laughing', wag: 10 });
const wheelbarrow = draw =>
  draw.cord('M-170 -140L-100 -60L80 -40M-76 -56L-96 -4', BARK, 13) +
  friend(draw.on(-40, -76, 0.33, -6), 'hamster', { legs: false, hat: HATS.straw, arms: [130, 60], mood: 'giggle' }) +
  draw.small(rect(68, -232, 14, 30, 5, LEAF)) +
  draw(
    ellipse(74, -164, 66, 54, '#F0702A'),
    stroke('M48 -214Q14 -164 44 -116M100 -214Q134 -164 104 -116', '#C9501C', 12),
  ) +
  draw(path('M-136 -140H150L100 -56H-96Z', SKY), rect(-140, -142, 300, 18, 0, ICE)) +
  wheel(draw.on(84, -42, 0.84), SUN);
const ladybird = draw =>
  draw(mirrored(path('M40 0C90 -90 170 -50 140 10C124 40 80 44 40 30Z', ICE))) +
  draw.cord(pair('M20 -90L40 -128'), SLATE, 8) +
  draw.small(mirrored(circle(42, -130, 12, CHERRY))) +
  draw(ellipse(0, 40, 88, 84, CHERRY), stroke('M0 0V130', INK, 6), mirrored(spots(INK, 50, 34, 16, 34, 84, 13))) +
  draw(ellipse(0, -44, 68, 54, CREAM)) +
  face(draw.on(0, -52, 0.44));

const fenceStrip =
  times(9, i => puff(i * 96, 150, 70, 128 + (i % 2) * 8, 13, '#BDE3BA')) +
  puff(176, 130, 140, 110, 15, '#AEDBAB') + // a bush for those on the fence: on a tablet they sit on top of it
  rect(0, 112, 768, 24, 0, '#F0E0C0') +
  rect(0, 212, 768, 24, 0, '#F0E0C0') +
  times(12, i =>
    marked(`M${i * 64 + 6} 277V112q26 -44 52 0V277Z`, '#FFF9EA', rect(i * 64 + 48, 80, 12, 200, 0, '#F7EDD6')),
  ) +
  rect(0, 82, 768, 20, 0, '#F5E6C8') +
  rect(524, 160, 14, 40, 6, '#DDBF94') +
  rect(634, 160, 14, 40, 6, '#DDBF94') +
  rect(500, 148, 172, 20, 9, '#E8CDA4') + // a shelf for the sunflower
  times(13, i => puff(i * 64, 277, 34, 24 + (i % 3) * 8, 8, LAND.near)) +
  times(7, i => bloom(40 + i * 116, 256, [PINK, '#fff', GRAPE][i % 3]));
const FENCE = box(0, standingOn(805), { W: 1 }, { sx: 277 });

const background =
  wash(['#A6DFF7', '#EFF9EE'], 0, 600) +
  cloud(230, 90, 0.8) +
  cloud(690, 290, 0.9) +
  tree(390, 700, 2, '#C4E6C4', '#DDD0B6', '#F7C9C4') +
  billows(700, 60, '#BDE3BA') +
  rect(LEFT, 770, WIDE, 600, 0, LAND.near) +
  each(
    [
      [380, 850, 50],
      [360, 930, 58],
      [390, 1020, 66],
      [350, 1110, 72],
    ],
    (x, y, r) => ellipse(x, y, r, r * 0.4, '#D5E4B6'),
  ) +
  strewn(12, 830, 1130, (x, y, chance, i) => (i % 2 ? tuft(x, y, 1) : bloom(x, y, '#fff')));

module.exports = {
  wheelbarrow,
  onTheFence,
  wateringCan,
  sunflower,
  ladybird,
  background,
  hollow: '#6FB287',
  stills: { kid3_15: [fenceStrip, FENCE] },
  table: [
    [turned(14, ladybird), box(50, 240, 102, 120), '#7FB4DC'],
    [turned(10, butterfly()), box(572, 46, 159, 108), '#7FB4DC'],
    [gardener, box(377, 690, 295, 405)],
    [kite, box(305, 150, 239, 205), '#7FB4DC'],
    [sunflower, box(468, off(FENCE.y, { sx: -160 }), 236, 316)],
    [onTheFence, box(70, off(FENCE.y, { sx: -190 }), 237, 284)],
    [wheelbarrow, box(50, 802, 303, 282)],
  ].map(([piece, place, hollow]) => [piece, withAir(place), hollow]),
  card: closeUp(['#D5F0E0', '#A2D69C'], [sunflower, 96, 4, 300]),
};
