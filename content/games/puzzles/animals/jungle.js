// A clearing in the jungle.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, MANGO, BUTTER, LEAF, SKY, GRAPE, CREAM } = require('../../../look/pen');
const { lighter, each, mirrored, pair, whole, puff } = require('../../../look/pen');
const { eye, face, friend } = require('../../../look/cast');
const { jungle, plane, grass, leaf } = require('../../../look/outdoors');
const { HEAD, beast } = require('../beast');
const { box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, BROWN, BARK, TAN, LILAC, strand, spots, mirror } = require('../../../look/shapes');
const { roundEars, backStripes } = require('./savanna');
const { bough } = require('./wood');

const HEART_FACE = whole('M0 -26C20 -62 66 -44 62 0C76 50 40 62 0 62');
// He hangs from a liana by one hand
const monkey = draw =>
  draw.cord('M-150 -330Q-60 -270 70 -340', LEAF, 12) +
  draw.small(leaf(40, -324, 0.46, 120, LEAF), leaf(-130, -318, 0.42, 210, LEAF)) +
  draw(strand(BROWN, [30, -10, 18], [140, 30], [136, -50, 16], [130, -100], [96, -72, 14])) +
  draw(
    strand(BROWN, [-30, -90, 30], [-130, -150], [-76, -290, 24]) + circle(-74, -298, 21, BROWN),
    circle(-74, -304, 24, TAN),
  ) +
  draw(
    strand(BROWN, [-20, 0, 34], [-70, 30], [-50, 76, 26]) + strand(BROWN, [24, 0, 34], [36, 50], [66, 70, 26]),
    rect(-90, 62, 200, 40, 0, TAN),
  ) +
  draw(ellipse(0, -44, 54, 66, BROWN), ellipse(0, -34, 33, 42, TAN)) +
  draw(strand(BROWN, [36, -80, 28], [90, -80], [112, -124, 24]), circle(114, -130, 22, TAN)) +
  draw(path('M104 -120Q160 -140 150 -204L162 -210Q190 -120 112 -104Z', SUN)) +
  roundEars(BROWN, TAN, 80, 0, 28)(draw.on(8, -164, 1, 10)) +
  draw.on(8, -164, 1, 10)(path(HEAD, BROWN), path(HEART_FACE, '#FFE3BD')) +
  face(draw.on(8, -168, 0.42, 10), { mood: 'laughing', gap: 62, iris: BROWN, mouthAt: 52 });
const parrot = draw =>
  draw(strand(SKY, [20, -40, 34], [40, 40], [66, 120, 16])) +
  draw(strand(SUN, [0, -40, 32], [10, 40], [20, 136, 16])) +
  bough(draw.on(0, 0, 0.8), LEAF) +
  draw(
    strand(SUN, [-10, -220, 24], [0, -270], [40, -274, 10]) + strand(SUN, [6, -214, 22], [30, -240], [62, -234, 10]),
  ) +
  draw(
    path('M-66 -170C-66 -250 56 -250 56 -170C76 -100 66 -8 0 -8C-60 -8 -70 -90 -66 -170Z', CHERRY),
    ellipse(-14, -176, 34, 32, PAPER),
  ) +
  draw(
    path('M6 -126C60 -140 96 -70 80 0C30 -10 -10 -70 6 -126Z', SUN),
    rect(-10, -84, 120, 90, 0, LEAF),
    rect(-10, -48, 120, 60, 0, SKY),
  ) +
  draw(path('M-46 -190C-100 -200 -112 -150 -88 -122Q-80 -146 -46 -144Z', CREAM)) +
  draw.small(ellipse(-24, -6, 16, 10, SUN), ellipse(12, -4, 16, 10, SUN)) +
  eye(draw.on(-14, -178, 0.5), { iris: LEAF });
const sloth = draw => {
  const FUR = '#C9A583',
    head = draw.on(-104, 122, 0.9, -16);
  return (
    bough(draw.on(0, 0, 1.25), LEAF) +
    draw(
      ellipse(20, 140, 104, 60, FUR) +
        strand(FUR, [-30, 120, 46], [-44, 60], [-34, 0, 34]) +
        strand(FUR, [90, 120, 50], [106, 60], [84, 2, 34]),
      ellipse(30, 96, 40, 30, lighter(FUR)),
    ) +
    draw.small(each([-46, -34, -22, 72, 84, 96], x => rect(x - 5, -20, 10, 26, 5, CREAM))) +
    head(
      path(HEAD, FUR),
      ellipse(0, 6, 64, 50, CREAM),
      mirrored(strand('#A3785B', [28, -6, 36], [48, 0], [62, 14, 22])),
    ) +
    face(head.on(0, -4, 0.44), { mood: 'asleep', nose: INK, cheek: 'none' })
  );
};
const tiger = beast({
  coat: MANGO,
  hoof: CREAM,
  behind: draw =>
    draw(
      strand(MANGO, [112, -130, 24], [176, -130], [164, -210, 24]),
      stroke('M140 -170h50M140 -200h50M142 -156l8 40', BARK, 11),
    ),
  marks: backStripes(BARK) + stroke('M-76 -46h20M98 -46h20', BARK, 10),
  size: 1.1,
  ears: roundEars(MANGO, CREAM),
  patches:
    ellipse(0, 46, 54, 38, CREAM) +
    stroke('M0 -68V-42M-20 -68v14M20 -68v14' + pair('M80 -14L64 -10M82 8L68 8'), BARK, 8),
  eyes: [-4, 0.46],
  looks: { iris: LEAF, nose: '#F2788F' },
});
const snake = draw =>
  draw(strand(GRAPE, [70, -24, 36], [150, -20], [146, -84, 10])) +
  draw(rect(-104, -54, 208, 54, 27, GRAPE), spots(BUTTER, -64, -24, 11, -12, -20, 11, 40, -22, 11)) +
  draw(rect(-80, -98, 160, 52, 26, GRAPE), spots(BUTTER, -40, -68, 10, 10, -66, 10, 52, -72, 9)) +
  draw(strand(GRAPE, [10, -100, 46], [50, -150], [-10, -196, 42]), spots(BUTTER, 26, -132, 9)) +
  draw(ellipse(-30, -214, 66, 52, GRAPE), ellipse(-30, -170, 50, 26, LILAC)) +
  face(draw.on(-32, -224, 0.4, -8), { mood: 'yum', iris: SUN });
const frog = draw => friend(draw, 'frog', { sitting: true, arms: [120, 120], mood: 'laughing' });

module.exports = {
  snake,
  monkey,
  tiger,
  sloth,
  background:
    jungle(600) +
    each(
      [
        [230, 90, 190, 90],
        [640, 310, 190, 110],
        [610, 500, 220, 70],
      ],
      (x, y, w, h) => puff(x, y, w, h, 13, '#B4E0A8'),
    ) +
    // The branches that the climbers hold on to
    stroke('M880 420Q760 350 600 352M880 580Q780 520 560 516', '#C9C496', 30) +
    stroke('M-100 40Q60 150 200 122Q330 130 400 -20', '#93CF92', 12) +
    plane(1040, [10, 30, 20, 0, 20, 30, 10], '#B9E09C') +
    grass(960, '#A2D08C', '#FBF6D8'),
  hollow: '#62A878',
  table: [
    [monkey, box(136, 100, 320, 420)],
    [parrot, box(500, 100, 220, 370)],
    [sloth, box(400, 490, 350, 230)],
    [mirror(tiger), box(20, 810, 390, 300)],
    [snake, box(470, 810, 260, 290)],
    [frog, box(110, 610, 190, 190)],
  ],
  card: closeUp(['#CDEFB0'], [monkey, 92, -70, 330]),
};
