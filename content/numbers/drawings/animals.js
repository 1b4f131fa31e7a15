// Animals that no game has, or none whose marks are large enough for cells. Each is about 280 wide, round (0, 0).
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, SKY, ICE, GRAPE, CREAM } = require('../../look/pen');
const { times, each, both, mirrored, pair, whole, put, puff } = require('../../look/pen');
const { eye, head, friend } = require('../../look/cast');
const { SUN, BROWN, BARK, TAN, LIME, strand, spots } = require('../../look/shapes');
const { SEA } = require('../../pages/scenery');
const { castAs, ears } = require('./kin');
const { RUST, smile, laugh, spiky } = require('./shapes');

// ---------- built as the friends are ----------
const seated = (name, wishes) => draw => friend(draw, ...castAs(name, { sitting: true, arms: [30, 30], ...wishes }));

const dog = seated('dog', { hat: head => head(rect(-96, 124, 192, 36, 18, CHERRY)) });
const mouse = draw =>
  seated('mouse')(draw) + draw(path('M-110 0V-100L80 -170L110 -100V0Z', SUN), spots(MANGO, -56, -50, 24, 44, -92, 24));
const polarBear = draw =>
  seated('polarBear', {
    marks: '',
    hat: head => head(rect(-130, 116, 260, 50, 24, CHERRY) + rect(50, 140, 56, 110, 10, CHERRY)),
  })(draw);
const giraffe = draw =>
  draw(rect(-40, 20, 80, 130, 0, SUN), spots(BROWN, -24, 84, 18, 24, 112, 18, -18, 138, 15)) +
  draw(mirrored(rect(20, -130, 20, 50, 0, SUN), circle(30, -134, 17, BROWN))) +
  ears(ellipse(92, -72, 38, 20, SUN), ellipse(96, -72, 20, 9, BLUSH))(draw) +
  draw(
    path(whole('M0 -100C56 -100 70 -60 68 -20C84 30 60 58 0 58'), SUN),
    ellipse(0, 28, 84, 40, CREAM) + ellipse(0, -92, 18, 16, BROWN),
  ) +
  smile(draw, 0, -44, 0.5, { nostrils: [36, 98, INK], mouthAt: 122, mouthSize: 1.4 });
const hedgehog = draw =>
  draw.on(30, 0)(spiky(15, 88, 122, BARK), put(0, 0, 1, 12, spiky(9, 44, 74, BROWN))) +
  draw(both(side => ellipse(side * 50, 112, 26, 16, TAN))) +
  draw(spots(TAN, -98, -24, 20, -14, -24, 20)) +
  draw(ellipse(-56, 40, 76, 68, '#FFE3BD')) +
  smile(draw, -56, 24, 0.5, { nose: INK }) +
  draw(rect(56, -142, 26, 14, 6, LEAF)) +
  draw(circle(54, -102, 30, CHERRY));

// ---------- birds ----------
const songbird = draw =>
  draw(rect(-140, 112, 280, 20, 10, BROWN)) +
  draw(mirrored(strand(SKY, [70, 10, 60], [116, 10], [130, -36, 24]))) +
  draw(ellipse(0, 4, 98, 108, SKY) + spots(SKY, -12, -110, 16, 12, -118, 16), ellipse(0, 74, 70, 56, PAPER)) +
  draw(mirrored(rect(16, 102, 30, 22, 8, SUN))) +
  smile(draw, 0, -36, 0.64, { beak: SUN });
const hatchingChick = draw =>
  draw(mirrored(strand(SUN, [60, 10, 50], [110, 0], [122, -40, 26]))) +
  draw(circle(0, -30, 88, BUTTER) + spots(BUTTER, 0, -124, 16, -20, -118, 12, 20, -118, 12)) +
  smile(draw, 0, -44, 0.62, { beak: MANGO }) +
  draw(
    path(whole('M0 50L30 20L60 50L96 14C110 100 60 140 0 140'), PAPER),
    spots(SKY, -50, 86, 15, 0, 110, 15, 50, 86, 15),
  );
const swan = draw =>
  draw(path('M-70 -70L-134 -58L-76 -36Z', MANGO)) +
  draw(
    path('M-96 70C-96 20 -40 30 20 40Q90 44 136 0C150 90 100 130 10 130C-60 130 -96 110 -96 70Z', PAPER) +
      strand(PAPER, [-36, -66, 44], [-10, -20], [-62, 60, 56]) +
      circle(-44, -70, 44, PAPER),
  ) +
  draw(path('M-20 70C-10 10 60 10 104 -10C120 60 80 104 30 104Q-16 100 -20 70Z', BLUSH)) +
  draw(path('M-70 -108V-140L-56 -126L-44 -144L-32 -126L-18 -140V-108Z', SUN)) +
  eye(draw.on(-50, -74, 0.44)) +
  draw.flat(rect(-40, -54, 22, 12, 0, BLUSH));
const toucan = draw =>
  draw(strand('#4C63C4', [70, 50, 50], [96, 100], [104, 130, 34])) +
  draw(rect(-90, 92, 230, 22, 10, BROWN)) +
  draw(ellipse(50, 20, 64, 78, '#4C63C4') + circle(36, -66, 60, '#4C63C4'), ellipse(14, -36, 50, 72, PAPER)) +
  draw(path('M60 -10C110 -20 130 40 110 84C70 74 50 30 60 -10Z', SKY)) +
  draw(
    path('M-10 -110C-80 -130 -140 -90 -140 -30Q-80 -50 -14 -40Z', SUN),
    path('M-150 -66H0V-20H-150Z', MANGO),
    rect(-150, -130, 42, 110, 0, CHERRY),
  ) +
  eye(draw.on(22, -74, 0.46));
const hen = draw =>
  draw(spots(CHERRY, -72, -104, 18, -44, -122, 20, -16, -104, 18)) +
  draw(spots(MANGO, 104, -26, 30, 118, 14, 26, 72, -30, 24)) +
  draw(circle(-44, -40, 66, PAPER) + ellipse(4, 46, 112, 74, PAPER)) +
  draw(path('M0 30Q50 10 84 24Q80 80 30 76Q0 66 0 30Z', MANGO)) +
  draw(ellipse(-44, 16, 11, 16, CHERRY)) +
  smile(draw, -44, -48, 0.48, { beak: MANGO }) +
  draw(path(whole('M0 96L130 86C126 130 90 142 0 142'), SUN), stroke(pair('M20 118h30M80 110h20'), MANGO, 12));

// ---------- in the sea ----------
const jellyfish = draw =>
  draw.flat(mirrored(stroke('M28 30q-16 26 0 52t0 46M84 30q-14 24 4 46t14 40', GRAPE, 22))) +
  draw(
    path(whole('M0 -140C80 -140 120 -70 120 0C126 44 80 46 72 26C60 50 30 48 24 26Q16 44 0 44'), PINK),
    spots(BLUSH, -56, -92, 16, -20, -114, 11),
  ) +
  laugh(draw, 0, -44, 0.62);
const whale = draw =>
  draw.on(-40, -60)(mirrored(strand(SEA, [0, 10, 22], [0, -110], [56, -44, 22]))) +
  draw(
    path(
      'M-140 40C-140 -80 40 -80 66 20Q96 30 98 -14Q66 -30 66 -66Q100 -66 110 -44Q124 -66 150 -62Q152 -28 126 -12C130 90 60 124 -30 124C-100 124 -140 96 -140 40Z',
      '#6F7FE8',
    ),
    path('M-150 76Q-20 96 110 70V130H-150Z', ICE),
  ) +
  laugh(draw, -40, 14, 0.58);
const stripedFish = draw =>
  draw(path('M70 0L142 -70Q122 0 142 70ZM-50 -80Q10 -140 60 -110L50 -50ZM-20 80Q10 126 50 110L44 56Z', PINK)) +
  draw(ellipse(-24, 0, 118, 92, SUN), stroke('M14 -100Q44 0 14 100M56 -80Q80 0 56 80', SKY, 22)) +
  smile(draw, -60, -14, 0.5, { gap: 62 });
const dolphin = draw =>
  draw(path('M0 -90Q30 -140 76 -134Q56 -106 64 -70ZM104 66L50 110Q86 124 108 104Q130 126 150 112Z', '#2B6FC2')) +
  draw(
    path(
      'M-112 -10C-120 -110 40 -130 100 -40Q130 10 116 84H98C84 30 30 30 -30 44Q-100 54 -140 30Q-156 4 -112 -10Z',
      SKY,
    ),
    path('M-160 22Q-60 30 0 10Q70 0 96 70L0 80L-160 70Z', PAPER),
  ) +
  draw(path('M-20 24Q-14 80 26 88Q28 50 20 20Z', '#2B6FC2')) +
  smile(draw, -52, -34, 0.48, { mouthSize: 1.3 });
const shark = draw =>
  draw(path('M-20 -60Q10 -120 56 -124Q44 -86 60 -40ZM96 -4L134 -70Q148 -30 132 8Q146 40 138 72Z', '#4C7FD4')) +
  draw(
    path('M-146 0C-130 -90 40 -100 116 4C70 100 -130 100 -146 0Z', '#6FA3EC'),
    path('M-150 22Q-40 30 120 20V100H-150Z', PAPER),
  ) +
  draw(path('M0 44Q10 96 56 106Q56 70 44 40Z', '#4C7FD4')) +
  laugh(draw, -62, -14, 0.48, { mouthAt: 70, mouthSize: 1.5 });
const blowfish = draw =>
  draw(spiky(12, 92, 138, MANGO)) +
  draw(circle(0, 0, 104, SUN), ellipse(0, 96, 110, 56, CREAM), spots(MANGO, -36, -76, 11, 0, -86, 11, 36, -76, 11)) +
  draw(path(pair('M84 20L140 -6Q152 26 136 54Z'), CHERRY)) +
  laugh(draw, 0, -20, 0.64);

// ---------- in the garden ----------
const snail = draw =>
  draw.on(-82, -30)(mirrored(strand(LIME, [20, 0, 14], [22, -30], [30, -60, 12]), circle(30, -62, 15, LIME))) +
  draw(circle(-82, 0, 58, LIME) + path('M-126 20C-130 90 -100 112 -60 112H140Q130 80 60 70L-40 30Z', LIME)) +
  draw(
    circle(56, 6, 82, MANGO),
    stroke('M56 6c-4 -18 -28 -14 -26 6c4 34 60 30 62 -10c0 -60 -90 -58 -92 6', CHERRY, 15),
  ) +
  smile(draw, -82, -6, 0.42, { gap: 62 });
const caterpillar = draw =>
  each(
    [
      [112, 50, SUN],
      [72, 80, LEAF],
      [20, 86, SUN],
      [-34, 70, LEAF],
    ],
    (x, y, fill) => draw(rect(x - 10, y, 20, 54, 8, MANGO)) + draw(circle(x, y, 38, fill)),
  ) +
  draw.cord('M-96 -70L-108 -110M-44 -70L-32 -110', INK, 6) +
  draw(spots(CHERRY, -110, -116, 16, -30, -116, 16)) +
  draw(circle(-70, -14, 70, LIME)) +
  laugh(draw, -70, -20, 0.48);

// ---------- of old ----------
const ankylosaurus = draw =>
  draw(strand(SUN, [70, 70, 56], [120, 80], [134, 30, 24])) +
  draw(circle(134, 14, 26, RUST)) +
  draw(mirrored(rect(30, 60, 44, 66, 16, SUN))) +
  draw(times(4, i => put(20, 64, 1, 30 * i - 60, path('M-24 -96L0 -146L24 -96Z', RUST)))) +
  draw(path('M-80 74C-84 -70 120 -70 116 74Z', LEAF), spots(LIME, 0, 6, 15, 50, -8, 15, 80, 34, 15, 30, 44, 15)) +
  draw(path('M-130 10L-146 -30L-100 -16ZM-36 0L-24 -40L-64 -18Z', RUST)) +
  draw(ellipse(-82, 36, 64, 54, SUN)) +
  laugh(draw, -84, 26, 0.5);

// ---------- in space ----------
const spottedAlien = draw =>
  draw(
    mirrored(
      strand(BUTTER, [66, 30, 34], [80, 90], [112, 104, 30]),
      strand(BUTTER, [26, 40, 34], [30, 90], [42, 112, 32]),
    ),
  ) +
  draw(
    strand(BUTTER, [70, -10, 26], [126, -10], [130, -70, 28]) +
      strand(BUTTER, [-70, -10, 26], [-120, 0], [-124, 40, 28]),
  ) +
  draw(mirrored(strand(BUTTER, [30, -90, 16], [34, -130], [50, -132, 14]), circle(56, -132, 18, PINK))) +
  draw(ellipse(0, -24, 96, 80, BUTTER), spots(MANGO, -56, 20, 12, 0, 36, 12, 56, 20, 12)) +
  smile(draw, 0, -40, 0.62);
const astronaut = (name, trim) => draw =>
  draw(
    mirrored(
      rect(14, 90, 44, 50, 14, trim),
      strand(PAPER, [50, 60, 40], [100, 60], [116, 20, 36]),
      circle(118, 10, 22, trim),
    ),
  ) +
  draw(rect(-62, 20, 124, 90, 26, PAPER), rect(-24, 60, 48, 28, 0, trim)) +
  draw(ellipse(0, -50, 108, 98, PAPER), ellipse(0, -50, 96, 86, ICE)) +
  head(draw.on(0, -34, 0.44), name, { whiskers: false });

// ---------- in tales ----------
const unicorn = draw =>
  draw(spots(PINK, 70, -70, 38, 92, -20, 36) + spots(GRAPE, 104, 34, 36) + spots(SKY, 108, 94, 38)) +
  draw(path('M-30 30L50 -10Q100 50 104 116Q40 150 -40 126Z', PAPER)) +
  draw(path('M-84 -56Q-104 -96 -92 -116Q-60 -104 -46 -76ZM44 -56Q64 -96 52 -116Q20 -104 6 -76Z', PAPER)) +
  draw.on(-20, 0)(
    path(whole('M0 -84C60 -84 78 -40 76 0C76 30 70 40 68 56C64 92 30 100 0 100'), PAPER),
    ellipse(0, 76, 76, 40, BLUSH),
  ) +
  draw(puff(-20, -74, 44, 18, 6, PINK)) +
  draw(path('M-40 -80L-24 -160H-16L0 -80Z', SUN)) +
  smile(draw, -20, -8, 0.58, { mouthAt: 104, gap: 62, mouthSize: 1.4 });
const dragon = draw =>
  draw(path(pair('M40 10C60 -50 110 -76 146 -70Q132 -40 144 -6Q116 -10 112 26Q90 14 70 56Z'), GRAPE)) +
  draw(strand(LEAF, [30, 110, 50], [110, 140], [120, 80, 18])) +
  draw(ellipse(0, 70, 62, 66, LEAF) + mirrored(ellipse(50, 126, 32, 18, LEAF)), ellipse(0, 84, 34, 46, BUTTER)) +
  draw(path(pair('M26 -104L60 -146L64 -86Z'), BUTTER) + path('M-16 -106L0 -136L16 -106Z', CHERRY)) +
  draw(path(whole('M0 -114C50 -114 74 -84 76 -50C96 -20 80 22 0 22'), LEAF)) +
  laugh(draw, 0, -58, 0.54, { mouthAt: 56, mouthSize: 1.3 });
const ghost = draw =>
  draw(
    path(whole('M0 -130C70 -130 92 -70 92 -10L92 110Q88 140 64 116Q46 100 32 118Q18 136 0 136'), PAPER) +
      mirrored(strand(PAPER, [70, 30, 50], [116, 20], [124, -14, 30])),
  ) +
  draw(path(pair('M0 56L44 44L44 88L0 76Z'), CHERRY)) +
  laugh(draw, 0, -42, 0.62);

// prettier-ignore
module.exports = {
  seated, dog, mouse, polarBear, giraffe, songbird, whale, stripedFish, dolphin,
  hedgehog, hatchingChick, swan, toucan, hen, jellyfish, shark, blowfish, snail, caterpillar,
  ankylosaurus, spottedAlien, astronaut, unicorn, dragon, ghost,
};
