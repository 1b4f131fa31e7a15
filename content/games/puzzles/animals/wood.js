// The wood in autumn.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, BLUSH, MANGO, LEAF, SKY, GRAPE, CREAM, darker } = require('../../../look/pen');
const { each, mirrored, pair, whole, limb, puff, shadowed } = require('../../../look/pen');
const { face, friend } = require('../../../look/cast');
const { TOPS } = require('../../../look/wardrobe');
const { strewn, wash, plane, billows, leaf } = require('../../../look/outdoors');
const { beast } = require('../beast');
const { fromRight, box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, BARK, TAN, LIME, LILAC, strand, spots } = require('../../../look/shapes');

const deer = beast({
  coat: '#DB9660',
  hoof: BARK,
  legs: 56,
  thick: 28,
  at: [-76, -236],
  neck: path('M-92 -110L-100 -230L-36 -240L4 -160Z', '#DB9660'),
  behind: draw => draw(path('M108 -150Q130 -200 160 -186Q162 -146 122 -124Z', CREAM)),
  marks:
    ellipse(-92, -130, 36, 62, CREAM) +
    spots(CREAM, 20, -150, 10, 56, -156, 8, 88, -138, 10, 48, -122, 9, 82, -106, 7, 12, -116, 6),
  ears: head =>
    head(
      mirrored(
        strand(TAN, [26, -56, 18], [36, -120], [78, -150, 13]),
        strand(TAN, [40, -104, 14], [22, -124], [22, -148, 12]),
        strand(TAN, [40, -100, 14], [66, -98], [88, -110, 12]),
      ),
    ) +
    head(
      path(pair('M58 -44Q100 -80 126 -52Q110 -8 68 -12Z'), '#DB9660'),
      path(pair('M76 -37Q98 -58 112 -48Q100 -24 79 -23Z'), BLUSH),
    ),
  patches: ellipse(0, 48, 60, 40, CREAM),
  eyes: [-4, 0.48],
  looks: { iris: LEAF, nose: INK, lashes: true },
});
const bough = (draw, green = MANGO) =>
  draw(strand(BARK, [-130, 10, 26], [0, -6], [140, 12, 16])) +
  draw.small(leaf(110, 8, 0.5, 40, green), leaf(-110, 14, 0.46, 210, green));
const owl = draw =>
  bough(draw) +
  draw(path(pair('M70 -140C130 -110 124 -50 88 -24Z'), darker(GRAPE))) +
  draw(
    path(whole('M0 -212Q34 -212 50 -206L88 -236Q100 -196 90 -164C110 -80 80 -6 0 -6'), GRAPE),
    ellipse(0, -44, 58, 56, LILAC),
    mirrored(circle(38, -150, 44, CREAM)),
    stroke('M-34 -66q11 14 22 0M12 -66q11 14 22 0M-11 -42q11 14 22 0', GRAPE, 5),
  ) +
  draw.small(mirrored(ellipse(30, -4, 18, 11, SUN))) +
  face(draw.on(0, -150, 0.58), { mood: 'calm', iris: MANGO, cheek: 'none', mouthAt: false }) +
  draw.small(path('M-14 -128Q0 -140 14 -128L0 -102Z', SUN));
const acorn = draw =>
  draw(path(whole('M0 -20L34 -20C38 20 20 40 0 48'), TAN)) +
  draw(path(whole('M0 -62L5 -62L6 -48Q42 -44 42 -14L0 -14'), BARK));
const chipmunk = draw =>
  draw(
    strand('#C8743C', [90, -110, 70], [330, -130], [270, -380, 170], [240, -540], [360, -520, 90]),
    stroke('M150 -130Q300 -160 260 -380Q240 -520 350 -520', '#F3C08A', 34),
  ) +
  friend(draw, 'hamster', {
    coat: '#C8743C',
    mood: 'yum',
    tilt: -8,
    front: true,
    arms: [
      [-50, -220],
      [50, -220],
    ],
    holds: [null, paw => acorn(paw.on(-50, -10, 1.7))],
  });
const snail = draw =>
  draw.cord('M-100 -130L-116 -176M-70 -130L-58 -178', LIME, 8) +
  draw.small(spots(MANGO, -117, -180, 11, -57, -182, 11)) +
  draw(path('M-136 -96C-136 -160 -34 -160 -36 -96L-30 -40Q70 -40 130 -6Q130 2 110 2H-70Q-130 2 -136 -96Z', '#CBEB7A')) +
  draw(
    circle(34, -88, 72, SKY),
    stroke('M34 -88a10 10 0 0 1 20 4a26 26 0 0 1 -50 6a42 42 0 0 1 44 -54a60 60 0 0 1 52 60', '#2B6FC2', 8),
  ) +
  face(draw.on(-86, -102, 0.31), { gap: 62 });
const toadstool = draw =>
  draw(
    path(whole('M0 -130L44 -130C56 -80 70 -40 60 -14Q50 2 0 2'), CREAM),
    shadowed(rect(-70, -130, 140, 34, 0, INK)),
  ) +
  draw(
    path(whole('M0 -232C70 -232 116 -170 116 -130Q112 -108 0 -108'), CHERRY),
    spots(PAPER, -56, -176, 20, 14, -202, 16, 66, -156, 21, 0, -144, 13, -96, -134, 11),
  ) +
  face(draw.on(0, -62, 0.35), { mood: 'giggle' });
const apple = draw =>
  draw.small(leaf(0, -36, 0.4, 30, LEAF)) + draw(path(whole('M0 -34C56 -66 72 40 20 48Q8 48 0 42'), CHERRY));
const fox = draw =>
  friend(draw, 'fox', {
    sitting: true,
    wear: TOPS.jumper,
    arms: [130, 40],
    tilt: 8,
    mood: 'laughing',
    holds: [paw => apple(paw.on(-20, -50, 1.3, -10))],
  });

const background =
  wash(['#FDEBD0', '#FFF8E0'], 0, 500) +
  each(
    [
      [130, 40],
      [330, 26],
      [500, 34],
      [690, 44],
    ],
    (x, w) => path(limb([x, 600], [x + 24, 300], [x - 10, 0], w * 1.5, w), '#F0DABB'),
  ) +
  billows(470, 64, '#F7DDAE') +
  plane(540, [20, 40, 10, 30, 40, 10, 30], '#E9DFA6') +
  each(
    [
      [-20, -40],
      [800, 40],
    ],
    (x, lean) => path(limb([x, 640], [x - lean, 300], [x, 0], 140, 90), '#DFBF9C'),
  ) +
  each(
    [
      [-40, 60, '#F6C193'],
      [170, -10, '#F9D595'],
      [380, -40, '#F5B9A0'],
      [590, -10, '#F9D595'],
      [800, 70, '#F6C193'],
    ],
    (x, y, fill) => puff(x, y, 140, 100, 11, fill),
  ) +
  path('M150 690Q190 560 170 400H250Q236 560 270 690Q210 704 150 690Z', '#E6CBA8') +
  puff(190, 330, 210, 170, 13, '#F9D9A4') +
  plane(800, [40, 10, 30, 50, 20, 30, 50], '#DEDB9C') +
  strewn(44, 200, 1150, (x, y, chance, i) =>
    leaf(x, y, 0.26 + chance * 0.12, i * 67, ['#F3C490', '#F2B6A0', '#F3D68A'][i % 3]),
  );

module.exports = {
  fox,
  deer,
  owl,
  chipmunk,
  snail,
  toadstool,
  bough,
  wood: {
    background,
    hollow: '#B9935E',
    table: [
      [owl, box(60, 190, 280, 290)],
      [toadstool, box(310, 900, 190, 210)],
      [snail, box(510, 930, 240, 180)],
      [chipmunk, box(70, 540, 280, 250)],
      [deer, box(fromRight(0), 350, 380, 520)],
      [fox, box({ s: 10 }, 810, 290, 305)],
    ],
    card: closeUp(['#FBD9A8', '#E9DFA6'], [owl, 96, 6, 220]),
  },
};
