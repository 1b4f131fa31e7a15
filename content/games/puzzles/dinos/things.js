// What the dinosaurs wear, and what else there is in their world.
const { INK, PAPER, WOOD, path, circle } = require('../../../../tools/contentkit/drawing/recipes');
const { ellipse, rect, stroke, unlined } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE } = require('../../../look/pen');
const { darker, lighter, steps, each, mirrored, whole, put, puff, motif } = require('../../../look/pen');
const { eye, face, friend } = require('../../../look/cast');
const { HATS, bow } = require('../../../look/wardrobe');
const { SUN, BROWN, BARK, TAN, SLATE, strand, spots, dottedAbout, blossom, wheel } = require('../../../look/shapes');
const { PLATE, SPIKE, crest, headOf } = require('./herd');

// ---------- on the head ----------
const partyHat = colour => head =>
  head.on(
    8,
    -60,
    1,
    10,
  )(path('M-36 0L0 -88L36 0Q0 12 -36 0Z', colour), stroke('M-40 -10L40 -32M-40 -42L40 -64', PAPER, 9)) +
  head.small(puff(24, -150, 11, 11, 6, SUN));
const sunHat = head => HATS.sunHat(head.on(0, 12, 0.62), BUTTER) + blossom(head.on(46, -66, 0.9));
const nightcap = colour => head =>
  head(
    path('M-60 -52C-50 -140 80 -150 116 -50Q80 -84 62 -52Z', colour),
    stroke('M-30 -130L10 -50M30 -134L44 -60M90 -116L66 -70', PAPER, 10),
  ) + head.small(rect(-68, -64, 136, 22, 11, PAPER), puff(116, -42, 13, 13, 6, PAPER));
const hairBow = colour => head => head.small(bow(40, -66, 80, colour, 22));
const garland = head => HATS.flowers(head.on(0, 10, 0.54));
const kerchief = colour => neck =>
  neck.small(
    path('M-54 -16H54Q30 30 -4 46Q-36 24 -54 -16Z', colour),
    unlined(spots(PAPER, -16, 12, 5, 14, 10, 5, -2, 28, 4)),
  );

// ---------- out of doors ----------
const volcano = draw =>
  draw(puff(0, -330, 56, 34, 7, PAPER) + puff(74, -372, 26, 18, 6, PAPER)) +
  draw(
    path(whole('M0 -256L56 -262C70 -150 130 -70 196 -20Q204 0 176 0L0 0'), '#A582E0'),
    path(
      'M-90 -270H90V-200Q72 -160 54 -196Q40 -216 30 -180Q12 -146 -4 -186Q-16 -216 -32 -194Q-56 -156 -90 -190Z',
      MANGO,
    ),
    stroke('M-130 -36l24 -26M126 -30l-20 -30', GRAPE, 9),
  ) +
  draw.small(ellipse(0, -260, 58, 15, SUN)) +
  face(draw.on(0, -104, 0.56), { mood: 'giggle' });
const crocodile = draw =>
  draw(each([0, 44, 88, 130, 170], x => put(x, -102 + x * x * 0.0009, 0.7, x / 10, path(SPIKE, '#3F9E52')))) +
  draw(each([-24, 110], x => rect(x, -40, 44, 38, 14, darker(LEAF)))) +
  draw(
    ellipse(50, -62, 116, 46, LEAF) +
      strand(LEAF, [130, -58, 66], [230, -40], [250, -110, 12]) +
      each([-50, 80], x => rect(x, -44, 50, 48, 16, LEAF)),
    ellipse(44, -14, 38, 18, '#CBEB7A'),
  ) +
  draw(
    path(
      'M-40 -110C-70 -140 -120 -126 -130 -104L-196 -106C-236 -120 -246 -70 -228 -52C-200 -26 -110 -26 -60 -36C-24 -46 -22 -90 -40 -110Z',
      LEAF,
    ) + spots(LEAF, -112, -132, 27, -62, -134, 29),
    ellipse(-60, -80, 15, 10, '#FFA3B1'),
    spots('#3F9E52', -214, -94, 5, -198, -92, 5),
  ) +
  draw.small(each([-200, -166, -132], x => path(`M${x} -62h20l-10 18Z`, PAPER))) +
  draw.flat(stroke('M-230 -66Q-120 -50 -86 -76', INK, 5)) +
  eye(draw.on(-112, -132, 0.56), { iris: SUN }) +
  eye(draw.on(-63, -134, 0.6), { iris: SUN });
const coconutPalm = draw =>
  draw(
    strand(TAN, [0, -24, 50], [-10, -150], [30, -270, 30]),
    stroke(
      steps(-230, -30, 40, y => `M-40 ${y}q40 20 90 0`),
      BROWN,
      5,
    ),
  ) +
  draw.on(
    32,
    -276,
    1.7,
    8,
  )(mirrored(each([-56, -12, 32], turn => put(0, 0, 1, turn, path('M0 0Q36 -44 84 4Q40 -4 0 10Z', LEAF))))) +
  draw.small(spots(BARK, 10, -256, 19, 50, -252, 19));
const swimRing =
  (colour = CHERRY) =>
  draw =>
    draw(
      path('M-104 -20Q0 14 104 -20C140 -10 130 52 0 54C-130 52 -140 -10 -104 -20Z', colour),
      stroke('M-70 -10L-84 60M0 0V60M70 -10L84 60', PAPER, 26),
    );
const pricklyCactus = draw =>
  draw(
    strand(LEAF, [0, -44, 92], [0, -150], [0, -250, 104]) +
      rect(-46, -50, 92, 50, 12, LEAF) +
      strand(LEAF, [-30, -90, 48], [-110, -80], [-104, -170, 48]) +
      strand(LEAF, [30, -120, 48], [110, -110], [104, -210, 48]),
    stroke('M-18 -20V-120M18 -20V-120M-104 -170V-130M104 -210V-166', '#3F9E52', 6),
  ) +
  blossom(draw.on(26, -298, 1.3)) +
  face(draw.on(0, -214, 0.34), { mood: 'wink' });
const snowyFir = draw =>
  draw(rect(-16, -50, 32, 50, 8, BARK)) +
  each(
    [
      [-40, 1],
      [-128, 0.82],
      [-206, 0.62],
    ],
    (y, size) =>
      draw.on(
        0,
        y,
        size,
      )(
        path('M0 -150Q30 -60 84 -14Q90 0 70 2Q0 16 -70 2Q-90 0 -84 -14Q-30 -60 0 -150Z', MINT),
        path('M-100 -20Q-60 -44 -40 -18Q0 -44 36 -18Q60 -44 100 -20V30H-100Z', PAPER),
      ),
  ) +
  draw.small(motif(STAR, 0, -312, 64, SUN)) +
  face(draw.on(0, -104, 0.24), { mood: 'calm' });
const sledge = draw =>
  draw.cord('M-90 0V40M110 0V40M170 44H-130Q-180 40 -168 -6', BARK, 12) + draw(rect(-130, -8, 290, 26, 13, CHERRY));

// ---------- in the nursery ----------
const egg = (draw, fill) =>
  draw(
    path(whole('M0 -130C34 -130 52 -80 52 -50C52 -16 28 0 0 0'), fill),
    spots(PAPER, -16, -92, 10, 22, -66, 12, -22, -50, 8),
  );
const nest = draw =>
  egg(draw.on(-66, -44, 1, -16), ICE) +
  egg(draw.on(66, -44, 1, 16), BLUSH) +
  egg(draw.on(0, -50, 1.16), BUTTER) +
  draw(
    path('M-140 -76Q0 -50 140 -76C140 -20 90 0 0 0C-90 0 -140 -20 -140 -76Z', '#D9A273') +
      strand('#D9A273', [-120, -60, 10], [-150, -60], [-166, -84, 8]) +
      strand('#D9A273', [120, -50, 10], [150, -44], [168, -60, 8]),
    stroke('M-120 -50Q-60 -26 0 -40M-30 -18Q50 -14 116 -52M20 -48Q60 -44 90 -56M-96 -26L-60 -16', BARK, 5),
  );
const pram = wishes => draw =>
  draw.cord('M90 -120L134 -196H166', SLATE, 9) +
  headOf(draw.on(10, -178, 0.8, 8), wishes) +
  draw(
    path('M-10 -130L-40 -256C-110 -240 -134 -180 -130 -130Z', darker(PINK)),
    stroke('M-10 -130L-100 -226M-10 -130L-130 -176', BLUSH, 5),
  ) +
  draw(
    path('M-132 -136H112C112 -70 70 -44 -10 -44C-90 -44 -132 -70 -132 -136Z', PINK),
    rect(-140, -140, 260, 22, 0, PAPER),
    motif(HEART, -10, -86, 44, PAPER),
  ) +
  wheel(draw.on(-70, -32, 0.64)) +
  wheel(draw.on(52, -32, 0.64));
const rattle = paw =>
  paw.cord('M0 10L-14 -40', PAPER, 9) + paw(circle(-20, -62, 28, CHERRY), stroke('M-50 -56L10 -70', PAPER, 10));

// ---------- for a birthday ----------
const cake = draw =>
  each(
    [-36, 0, 36],
    x =>
      draw.small(rect(x - 7, -196, 14, 50, 5, SKY)) +
      draw.small(path(`M${x} -232Q${x + 22} -200 ${x} -198Q${x - 22} -200 ${x} -232Z`, SUN)),
  ) +
  draw(rect(-66, -154, 132, 70, 16, BUTTER), puff(0, -156, 80, 22, 12, PAPER)) +
  draw(rect(-100, -96, 200, 88, 18, PINK), puff(0, -104, 120, 20, 16, PAPER)) +
  draw(rect(-124, -14, 248, 16, 8, ICE)) +
  face(draw.on(0, -56, 0.34), { mood: 'giggle', cheek: CHERRY });
const present = (colour, band) => draw =>
  draw(rect(-56, -90, 112, 90, 10, colour), rect(-12, -90, 24, 90, 0, band)) +
  draw(rect(-66, -114, 132, 32, 10, lighter(colour)), rect(-12, -114, 24, 32, 0, band)) +
  draw.small(bow(0, -132, 100, band));

// ---------- at bedtime ----------
const moon = draw =>
  draw.cord('M96 60V130', PAPER, 3) +
  draw.small(motif(STAR, 96, 150, 60, SUN)) +
  draw(
    path('M10 -130A130 130 0 1 0 124 50C30 84 -36 -30 10 -130Z', BUTTER),
    spots('#F6CB55', -84, 60, 11, 10, 104, 8),
  ) +
  face(draw.on(-62, 0, 0.36, -10), { mood: 'asleep' }) +
  nightcap(SKY)(draw.on(-30, -60, 0.9, -22));
const curledUp = wishes => draw =>
  draw(crest(path(PLATE, wishes.trim), [30, -40], [124, 100], -30, 70, 4)) +
  draw(
    path('M-100 0C-110 -190 170 -190 166 -30Q166 0 130 0Z', wishes.coat),
    spots(darker(wishes.coat), 30, -110, 13, 80, -96, 15, 50, -72, 9),
  ) +
  draw(strand(wishes.coat, [150, -34, 56], [140, 20], [10, -6, 16])) +
  draw(ellipse(-128, -14, 32, 18, wishes.coat) + ellipse(-36, -10, 32, 18, wishes.coat)) +
  headOf(draw.on(-82, -78, 0.95, -12), { mood: 'asleep', ...wishes });
const inBed = wishes => draw =>
  draw(
    rect(-190, -210, 36, 210, 18, WOOD.edge) +
      rect(166, -130, 34, 130, 17, WOOD.edge) +
      rect(-170, -62, 350, 34, 8, WOOD.edge),
  ) +
  draw.on(-92, -112, 1, 14)(rect(-72, -46, 144, 80, 34, PAPER)) +
  draw(crest(path(SPIKE, wishes.trim), [-76, -150], [68, 66], -70, 10, 3)) +
  headOf(draw.on(-76, -150, 0.95, -16), { mood: 'asleep', ...wishes }) +
  draw(strand(wishes.coat, [120, -110, 44], [170, -150], [156, -200, 12])) +
  draw(
    path('M-110 -50Q-110 -100 -30 -104C30 -170 160 -160 168 -60Q168 -40 150 -40H-96Z', SKY),
    stroke('M-110 -70Q-90 -100 -24 -104', PAPER, 34),
    dottedAbout((x, y, size) => motif(STAR, x, y, size, BUTTER), 20, -76, 36, 74, -112, 34, 122, -74, 36),
  );
const teddy = paw => friend(paw.on(-14, 70, 0.26, -10), 'bear', { mood: 'calm' });

// prettier-ignore
module.exports = {
  partyHat, sunHat, nightcap, hairBow, garland, kerchief, volcano, crocodile, coconutPalm, swimRing, pricklyCactus,
  snowyFir, sledge, egg, nest, pram, rattle, cake, present, moon, curledUp, inBed, teddy,
};
