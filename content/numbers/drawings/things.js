// Flowers, the sky, houses and playthings, each about 280 high, round (0, 0).
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, SKY, GRAPE, CREAM } = require('../../look/pen');
const { each, both, times, mirrored, pair, whole, put, puff, motif } = require('../../look/pen');
const { SUN, BROWN, TAN, LIME, spots } = require('../../look/shapes');
const { smile, laugh, spiky } = require('./shapes');

// ---------- what grows ----------
const stalk = draw =>
  draw(rect(-10, 0, 20, 140, 0, LEAF) + path(pair('M0 138C10 80 50 50 100 46C100 110 60 138 0 138Z'), LEAF));
const tulip = draw =>
  stalk(draw) + draw(path(whole('M0 -140L40 -96L80 -130C100 -40 80 30 0 30'), CHERRY)) + smile(draw, 0, -46, 0.52);
const flower = (count, petal, middle) => draw =>
  stalk(draw.on(0, 40, 0.8)) +
  draw.on(0, -40)(times(count, i => put(0, 0, 1, (i * 360) / count, ellipse(0, -70, 210 / count, 36, petal)))) +
  draw(circle(0, -40, 62, middle)) +
  smile(draw, 0, -50, 0.44);
const appleTree = draw =>
  draw(path(whole('M0 40L24 40Q20 110 44 140L0 140'), BROWN)) +
  draw(puff(0, -34, 116, 92, 10, LIME), mirrored(spots(CHERRY, 44, -98, 17, 96, -40, 17, 62, 30, 17))) +
  laugh(draw, 0, -38, 0.52);
const christmasTree = draw =>
  draw(rect(-20, 110, 40, 34, 0, BROWN)) +
  draw(
    path(whole('M0 -110L64 -40L40 -40L100 40L70 40L126 116L0 116'), LEAF),
    spots(CHERRY, 0, -56, 13, -70, 94, 13, 70, 94, 13) + spots(SKY, 0, 90, 13),
  ) +
  draw.on(0, -114)(spiky(5, 19, 38, SUN)) +
  smile(draw, 0, 4, 0.48);

// ---------- in the sky ----------
const rainbow = draw =>
  draw(
    each(
      [CHERRY, MANGO, BUTTER, LEAF, SKY].map((fill, i) => [fill, 140 - 17 * i]),
      (fill, r) => path(`M${-r} 60V20a1 1 0 0 1 ${2 * r} 0V60h-18V20a1 1 0 0 0 ${36 - 2 * r} 0V60Z`, fill),
    ),
  ) +
  draw(puff(0, 76, 120, 40, 10, PAPER) + circle(0, 30, 62, PAPER)) +
  laugh(draw, 0, 58, 0.52);
const rainCloud = draw =>
  each(
    [
      [-80, 86, SKY],
      [0, 106, PINK],
      [80, 86, SUN],
    ],
    (x, y, fill) => draw.on(x, y)(path(whole('M0 -34C30 4 26 30 0 30'), fill)),
  ) +
  draw(spots(PAPER, -88, -20, 52, 88, -20, 52, -36, -74, 56, 40, -66, 52) + rect(-88, -40, 176, 72, 0, PAPER)) +
  smile(draw, 0, -36, 0.56);
const star = draw =>
  draw(spiky(5, 84, 150, SUN), put(0, 0, 0.8, 0, spiky(5, 84, 150, BUTTER))) + laugh(draw, 0, -6, 0.56);
const earth = draw =>
  draw(
    circle(0, 0, 130, SKY),
    puff(-84, -76, 56, 40, 6, LIME) +
      puff(96, -60, 36, 44, 5, LIME) +
      puff(60, 104, 60, 30, 6, LIME) +
      puff(-112, 62, 30, 34, 5, LIME),
  ) + laugh(draw, 0, -4, 0.62);
const moon = draw =>
  draw(path('M20 -130A132 132 0 1 0 122 56A130 130 0 0 1 20 -130Z', BUTTER)) +
  draw.on(92, -66)(spiky(5, 22, 48, PINK)) +
  smile(draw, -52, 20, 0.5, { gap: 62 });
const bow = (draw, x, y, turn, fill) =>
  draw.on(x, y, 1, turn)(path(pair('M0 0L36 -28V28Z'), fill)) + draw(circle(x, y, 11, BUTTER));
const kite = draw =>
  draw.cord('M0 80Q-10 130 50 122T130 60', PAPER, 3) +
  bow(draw, 40, 124, 14, SKY) +
  bow(draw, 112, 86, -34, LEAF) +
  draw(path(whole('M0 -150L104 -50L0 96'), CHERRY), path(whole('M0 -120L76 -48L0 58'), BUTTER)) +
  smile(draw, 0, -50, 0.48);
const crown = draw =>
  draw(
    path(whole('M0 -96L56 -10L120 -70L104 110L0 110'), SUN),
    rect(-130, 70, 260, 50, 0, CHERRY),
    mirrored(each([20, 64], x => rect(x, 80, 20, 20, 0, PAPER))),
  ) +
  draw(circle(0, -104, 24, SKY) + mirrored(circle(118, -78, 22, LEAF))) +
  smile(draw, 0, 10, 0.54);
const magicWand = draw =>
  draw.on(0, 0, 1, 45)(rect(-13, 0, 26, 180, 10, GRAPE), stroke('M-20 110h40M-20 150h40', BLUSH, 16)) +
  draw.on(34, -34)(spiky(5, 62, 108, SUN)) +
  smile(draw, 34, -42, 0.44);

// ---------- houses ----------
const castle = draw =>
  draw(rect(-5, -150, 10, 40, 0, CHERRY) + path('M0 -152h44v24H0Z', SUN)) +
  draw(rect(-40, -60, 80, 100, 0, BLUSH) + path('M-56 -56L0 -126L56 -56Z', GRAPE), rect(-10, -44, 20, 34, 8, SKY)) +
  draw(
    rect(-90, 30, 180, 110, 0, CREAM) + each([-70, -30, 10, 50], x => rect(x, 10, 20, 30, 0, CREAM)),
    path(whole('M0 64C20 64 32 80 32 96L32 150L0 150'), CHERRY),
  ) +
  both(side =>
    draw.on(side * 102, 0)(
      rect(-30, -10, 60, 150, 0, BLUSH) + path('M-44 -8L0 -86L44 -8Z', GRAPE),
      each([14, 74], y => rect(-11, y, 22, 34, 0, SKY)),
    ),
  );
const house = draw =>
  draw(rect(56, -120, 36, 80, 0, BROWN)) +
  draw(
    rect(-110, -20, 220, 150, 0, BUTTER),
    rect(-24, 40, 48, 100, 16, LEAF),
    mirrored(rect(42, 14, 52, 52, 0, PAPER), rect(52, 24, 32, 32, 0, SKY)),
  ) +
  draw(path(whole('M0 -136L140 -20L140 -6L0 -6'), CHERRY), circle(0, -56, 26, PAPER) + circle(0, -56, 15, SKY));
const circusTent = draw =>
  draw(rect(-5, -146, 10, 50, 0, SKY) + path('M0 -148L56 -132L0 -116Z', SKY)) +
  draw(
    path(whole('M0 0L116 0L130 130L0 130'), PAPER),
    mirrored(rect(40, 0, 30, 140, 0, CHERRY), rect(100, 0, 40, 140, 0, CHERRY)),
    path(whole('M0 40Q10 100 44 132L0 132'), GRAPE),
  ) +
  draw(path(whole('M0 -110Q50 -40 140 -10L140 0L0 0'), CHERRY), path(pair('M0 -110L26 4H80Z'), PAPER)) +
  draw(rect(-140, -10, 280, 20, 0, SUN) + each([-120, -72, -24, 24, 72, 120], x => circle(x, 8, 20, SUN)));

// ---------- playthings ----------
const heart = draw =>
  draw(motif(HEART, 0, 0, 280, CHERRY), stroke('M-104 -50Q-100 -84 -70 -88', BLUSH, 16)) + laugh(draw, 0, -14, 0.64);
const gift = draw =>
  draw(path(pair('M0 -70C20 -150 104 -150 90 -96Q80 -70 0 -70Z'), SUN), mirrored(ellipse(56, -102, 16, 11, MANGO))) +
  draw(rect(-110, -30, 220, 166, 12, SKY), mirrored(spots(PAPER, 84, 110, 11, 30, 114, 11, 88, 4, 11))) +
  draw(rect(-126, -74, 252, 52, 12, CHERRY), rect(-20, -80, 40, 70, 0, SUN)) +
  laugh(draw, 0, 30, 0.6);
const umbrella = draw =>
  draw.flat(stroke('M0 0V104a26 26 0 0 1 -52 0', BROWN, 20)) +
  draw(
    path(whole('M0 -124C84 -124 140 -60 140 24Q104 -4 70 24Q34 0 0 24'), CHERRY) + rect(-10, -140, 20, 20, 6, CHERRY),
    path(whole('M0 -126C50 -110 74 -50 72 30L0 30'), BUTTER),
  ) +
  smile(draw, 0, -48, 0.48);
const crayons = draw =>
  each(
    [
      [-78, CHERRY],
      [-26, SUN],
      [26, LEAF],
      [78, GRAPE],
    ],
    (x, fill) =>
      draw.on(x, Math.abs(x) / 3)(path(whole('M0 -146L20 -100L20 0L0 0'), fill), rect(-30, -84, 60, 12, 0, PAPER)),
  ) +
  draw(rect(-112, -20, 224, 156, 14, SKY)) +
  laugh(draw, 0, 40, 0.62);
const palette = draw =>
  draw(
    path(
      'M0 -124C90 -124 140 -60 140 0C140 60 90 40 76 64C70 90 90 124 10 124C-90 124 -140 60 -140 0C-140 -70 -80 -124 0 -124Z',
      TAN,
    ),
    spots(CHERRY, -96, -20, 24) +
      spots(PAPER, -56, -76, 24) +
      spots(LEAF, 10, -88, 24) +
      spots(SKY, 76, -66, 24) +
      spots(GRAPE, -76, 56, 24),
  ) + smile(draw, 14, 6, 0.5);

// prettier-ignore
module.exports = {
  tulip, flower, appleTree, christmasTree, rainbow, rainCloud, star, earth, moon, kite, crown,
 magicWand, castle, house, circusTent,
  heart, gift, umbrella, crayons, palette,
};
