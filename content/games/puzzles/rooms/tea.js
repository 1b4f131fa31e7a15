// The mint tea room: the table is laid for the princess and her guest.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../../look/parts');
const {
  CHERRY,
  PINK,
  BLUSH,
  MANGO,
  BUTTER,
  LEAF,
  MINT,
  SKY,
  ICE,
  GRAPE,
  CREAM,
  times,
  each,
  polar,
  pair,
  whole,
  lobed,
  puff,
  motif,
  gleam,
  stitched,
} = require('../../../look/pen');
const { face, friend } = require('../../../look/cast');
const { DRESSES, OUTFITS, HATS } = require('../../../look/wardrobe');
const { PALE_WOOD, tones, room, bunting } = require('../../../look/indoors');
const { standingOn, box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, BROWN, BARK, TAN, LILAC, strand, spots, turned, butterfly } = require('../../../look/shapes');
const { soft, ledge, smile, gem, princess, portrait, on } = require('./common');

const mint = tones(MINT);

const honey = draw =>
  draw.cord('M20 -130L54 -190', BROWN, 11) +
  draw(
    path(whole('M0 -130L52 -130C90 -100 84 -20 50 0L0 0'), MANGO),
    path('M-80 -140H80V-104Q60 -76 46 -104Q20 -110 -20 -106Q-40 -70 -56 -100H-80Z', SUN),
  ) +
  draw(rect(-62, -146, 124, 24, 12, BUTTER)) +
  smile(draw, 0, -62, 0.36, 'yum');
const plate = draw =>
  draw(path(lobed(14, 84, 84, 0, -100), SKY)) +
  draw.small(circle(0, -100, 64, PAPER)) +
  draw.small(motif(HEART, 0, -98, 70, PINK)) +
  draw.cord(pair('M0 -4L48 -4Q58 -10 50 -30'), BROWN, 10);
const cuckooClock = draw =>
  draw.cord('M-30 0V60M30 0V96', SUN, 5) +
  draw.small(ellipse(-30, 76, 15, 24, BROWN), motif(HEART, 30, 110, 50, CHERRY)) +
  draw(path('M-76 0V-150L0 -220L76 -150V0Z', TAN), circle(0, -160, 25, BARK)) +
  draw.cord('M-98 -140L0 -232L98 -140', CHERRY, 24) +
  draw(circle(0, -156, 20, SUN)) +
  face(draw.on(0, -160, 0.13), { beak: MANGO, gap: 64 }) +
  draw(
    circle(0, -66, 54, PAPER),
    times(12, i => circle(polar(42, i * 30)[0], polar(42, i * 30)[1] - 66, 3.5, GRAPE)),
    stroke('M0 -98V-66L20 -52', INK, 7),
  ) +
  draw(rect(-88, -8, 176, 18, 9, CHERRY));
const jam = draw =>
  draw(rect(-60, -140, 120, 140, 28, CHERRY), gleam('M-44 -90V-50')) +
  draw(
    path('M-54 -168H54L78 -120q-20 18 -39 0q-20 18 -39 0q-20 18 -39 0q-20 18 -39 0Z', PAPER),
    spots(PINK, -40, -130, 8, 0, -132, 8, 40, -130, 8, -22, -156, 7, 22, -156, 7),
  ) +
  smile(draw, 0, -68, 0.32, 'giggle');
const jug = draw =>
  draw.cord('M40 -136C110 -150 106 -50 52 -50', ICE, 16) +
  draw(
    path(
      'M-70 -180Q-10 -164 44 -172Q34 -130 56 -90C76 -40 56 0 36 0H-36C-60 0 -74 -44 -54 -90Q-34 -136 -70 -180Z',
      ICE,
    ),
    stroke('M-70 -18H70M-60 -140H60', SKY, 13),
  ) +
  smile(draw, 0, -80, 0.32, 'calm');
const cup = draw =>
  draw.cord('M-20 -124q-16 -16 0 -32t0 -30M20 -124q-16 -16 0 -32', PAPER, 8) +
  draw.cord('M60 -88C116 -100 106 -36 48 -40', SUN, 13) +
  draw(ellipse(0, -12, 90, 14, MANGO)) +
  draw(path(whole('M0 -104L72 -104C72 -40 50 -16 26 -14L0 -14'), SUN), rect(-80, -106, 160, 12, 0, PAPER)) +
  smile(draw, 0, -66, 0.32, 'calm');
const teapot = draw =>
  draw.cord('M70 -130C150 -150 146 -40 74 -44', PINK, 18) +
  draw(strand(PINK, [-70, -56, 50], [-120, -60], [-132, -134, 24])) +
  draw(path('M-48 -156Q0 -210 48 -156Z', BLUSH)) +
  gem(draw, 0, -192, 15, SUN) +
  draw(
    path(whole('M0 -160L46 -160C110 -130 110 -30 54 0L0 0'), PINK),
    stroke('M-80 -150H80M-80 -8H80', PAPER, 13),
    gleam('M-76 -86Q-72 -114 -54 -128'),
  ) +
  smile(draw, 0, -92, 0.44);
const cake = draw =>
  draw(path(whole('M0 -50L14 -50Q14 -14 50 0L0 0'), LILAC)) +
  draw(rect(-76, -146, 152, 88, 16, BROWN), rect(-80, -94, 160, 12, 0, CREAM), puff(0, -146, 90, 22, 12, BLUSH)) +
  draw(rect(-46, -208, 92, 64, 14, BUTTER), puff(0, -208, 60, 18, 10, PAPER)) +
  draw(
    path(whole('M0 -256Q30 -258 24 -232Q16 -206 0 -204'), CHERRY),
    spots(BUTTER, -9, -234, 3, 9, -238, 3, 2, -220, 3),
  ) +
  draw.small(puff(0, -258, 14, 6, 5, LEAF)) +
  draw(rect(-96, -62, 192, 16, 8, LILAC));
const cupcake = draw =>
  draw(path('M-64 -84H64L48 0H-48Z', SKY), stroke('M-44 -84L-34 0M44 -84L34 0', ICE, 8)) +
  draw(
    path(
      'M-60 -76C-96 -84 -80 -126 -54 -124C-60 -156 -30 -160 -20 -164Q0 -176 2 -190C30 -180 60 -160 52 -126C84 -124 92 -82 60 -76Z',
      PAPER,
    ),
    stroke('M-54 -124Q0 -108 52 -126', BLUSH, 6),
    spots(PINK, -40, -98, 5, 30, -144, 5),
    spots(SUN, 40, -98, 5, -16, -140, 5),
    spots(MINT, 0, -96, 5),
  ) +
  gem(draw, 4, -196, 18, CHERRY) +
  smile(draw, 0, -48, 0.26, 'laughing');
const sugarBowl = draw =>
  draw.cord(pair('M56 -84C106 -100 100 -40 54 -44'), GRAPE, 11) +
  each(
    [
      [-26, -108, -14],
      [26, -110, 12],
      [0, -138, 30],
    ],
    (x, y, turn) => draw.on(x, y, 1, turn)(rect(-22, -22, 44, 44, 8, PAPER)),
  ) +
  draw(path(whole('M0 -100L68 -100C76 -50 56 -22 26 -16L40 0L0 0'), LILAC), stroke('M-80 -96H80', GRAPE, 14)) +
  smile(draw, 0, -64, 0.3, 'wink');
const hostess = princess({
  wear: DRESSES.strawberry,
  tilt: 6,
  gaze: [1, -0.3],
  arms: [40, 96],
  ears: [30, 60],
  holds: [null, hand => cup(hand.on(20, -10, 0.9))],
});
const guest = draw =>
  friend(draw, 'bear', {
    mood: 'yum',
    tilt: -7,
    wear: OUTFITS.waistcoat,
    hat: HATS.topHat,
    arms: [100, 44],
    holds: [hand => cupcake(hand.on(-10, 0, 0.85)), null],
  });

// It is stretched across the stage, so its pattern is one that may grow wider
const laidTable =
  soft(
    PALE_WOOD,
    each([70, 658], x => path(`M${x} 150h40l-5 220a15 12 0 0 1 -30 0Z`, tones(PALE_WOOD).mid)),
  ) +
  soft(
    PINK,
    times(12, i => path(`M${i * 64} 30h64V226a32 28 0 0 1 -64 0Z`, i % 2 ? PAPER : tones(PINK).wall)),
  ) +
  soft(
    MINT,
    times(4, i =>
      path(`M${i * 192} 10h192Q${i * 192 + 180} 110 ${i * 192 + 96} 110Q${i * 192 + 12} 110 ${i * 192} 10Z`, mint.soft),
    ),
    rect(-10, 2, 788, 30, 0, PAPER),
  ) +
  times(4, i => stitched(`M${i * 192 + 22} 44Q${i * 192 + 40} 94 ${i * 192 + 96} 94T${i * 192 + 170} 44`, PAPER, 4));

const [leftShelf, rightShelf] = [20, 515].map(x => box(x, 300, 243, 51)),
  tabletop = box({ s: 0 }, 650, { W: 1 }, 385),
  laid = (x, w, h) => box(x, standingOn(tabletop.y), w, h);

module.exports = {
  cup,
  jam,
  honey,
  teapot,
  cupcake,
  background:
    room(MINT, { floorAt: 900, pattern: 'stripes', floorKind: 'checks' }) + bunting(-24, [PINK, SUN, GRAPE], 40),
  hollow: '#6FB5B0',
  stills: [
    ['rom_27', ledge(243, 51, MINT), leftShelf],
    ['rom_28', ledge(243, 51, MINT), rightShelf],
    ['rom_29', laidTable, tabletop],
  ],
  table: [
    [honey, on(leftShelf, 2, 0, 116, 140)],
    [plate, on(leftShelf, 120, 0, 122, 136)],
    [cuckooClock, box(289, 70, 196, 320)],
    [jam, on(rightShelf, 2, 0, 112, 130)],
    [jug, on(rightShelf, 116, 0, 126, 146)],
    [turned(14, butterfly(MANGO)), box(560, 366, 140, 116)],
    [cup, laid(2, 130, 136)],
    [teapot, laid(128, 226, 180)],
    [cake, laid(354, 168, 236)],
    [cupcake, laid(522, 110, 146)],
    [sugarBowl, laid(632, 134, 124)],
    [hostess, box(50, 740, 310, 380), '#C79BBC'],
    [guest, box(420, 750, 300, 370), '#C79BBC'],
  ],
  card: closeUp(['#BDEFE4'], [portrait({ mood: 'yum', tilt: 6 }), 120, 2, 166], [teapot, 66, 96, 130]),
};
