// Things to eat, each about 280 high, round (0, 0).
const { PAPER, INK, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, CREAM } = require('../../look/pen');
const { each, mirrored, pair, whole, puff } = require('../../look/pen');
const { SUN, BROWN, BARK, TAN, LIME, spots } = require('../../look/shapes');
const { CRUST, RUST, smile, laugh } = require('./shapes');

const seeds = (fill, ...places) => mirrored(each(places, (x, y) => rect(x - 5, y - 10, 10, 20, 0, fill)));

const strawberry = draw =>
  draw(
    path(whole('M0 -90C70 -110 124 -70 116 -10C106 60 50 140 0 140'), CHERRY),
    seeds(BUTTER, [85, -30], [65, 50], [25, 90]),
  ) +
  draw(path(whole('M0 -140L10 -140L10 -112L60 -124L50 -100L90 -76L40 -74L30 -50L0 -70'), LEAF)) +
  smile(draw, 0, -10, 0.62);
const watermelon = draw =>
  draw(
    path(whole('M0 -130Q10 -130 16 -118L140 80Q80 134 0 134'), LEAF),
    circle(0, -110, 220, '#E2F7C4'),
    circle(0, -110, 200, '#FF7087'),
    seeds(INK, [70, 50]) + rect(-10, -70, 20, 20, 0, INK),
  ) + smile(draw, 0, 6, 0.5);
const pineapple = draw =>
  draw(
    path(whole('M0 -150L22 -106L58 -132L52 -88L88 -88L44 -40L0 -40'), LEAF),
    path(whole('M0 -110L24 -50L0 -50'), LIME),
  ) +
  draw(
    rect(-84, -56, 168, 196, 74, SUN),
    mirrored(stroke('M10 104l14 12l14 -12M50 80l14 12l14 -12M16 -36l14 12l14 -12', MANGO, 11)),
  ) +
  laugh(draw, 0, 20, 0.54);
const pizza = draw =>
  draw(
    path(whole('M0 -100L112 -86L10 136Q6 142 0 142'), BUTTER),
    spots(CHERRY, -62, -56, 19, 62, -56, 19, 0, 78, 19),
    spots(LEAF, 0, -64, 12),
  ) +
  draw(path(whole('M0 -138Q70 -138 122 -116C140 -100 130 -76 110 -80Q60 -96 0 -96'), CRUST)) +
  smile(draw, 0, -16, 0.46);
const hamburger = draw =>
  draw(path(whole('M0 80L124 80C124 120 100 126 0 126'), CRUST)) +
  draw(rect(-134, 50, 268, 36, 18, BARK)) +
  draw(path(whole('M0 30L126 30L126 50L84 50L60 76L36 50L0 50'), SUN)) +
  draw(rect(-124, 16, 248, 22, 10, CHERRY)) +
  draw(puff(0, 4, 130, 10, 14, LEAF)) +
  draw(
    path(whole('M0 -126C90 -126 128 -70 128 -20Q128 -4 110 -4L0 -4'), CRUST),
    mirrored(rect(50, -100, 20, 10, 0, CREAM), rect(0, -110, 10, 10, 0, CREAM)),
  ) +
  smile(draw, 0, -62, 0.52);
const friedEgg = draw =>
  draw.on(0, 0, 1, 45)(rect(70, -16, 100, 32, 14, BROWN)) +
  draw(circle(-20, -20, 118, SKY)) +
  draw(puff(-20, -20, 84, 84, 7, PAPER)) +
  draw(circle(-20, -20, 60, SUN)) +
  smile(draw, -20, -30, 0.42);
const iceCream = draw =>
  draw(path(whole('M0 20L66 20L10 150Q6 156 0 156'), CRUST), stroke(pair('M-50 40L30 110M0 40L50 84'), BROWN, 11)) +
  draw(circle(0, -128, 22, CHERRY)) +
  draw(circle(0, -34, 82, BLUSH) + puff(0, 22, 82, 14, 10, BLUSH), puff(0, -104, 70, 26, 8, MINT)) +
  smile(draw, 0, -30, 0.52);
const doughnut = draw =>
  draw(
    path('M0 -130A140 130 0 1 1 0 130A140 130 0 1 1 0 -130ZM0 -70A38 30 0 1 0 0 -10A38 30 0 1 0 0 -70Z', CRUST),
    puff(0, -10, 116, 104, 11, '#FF9DC8') + ellipse(0, -40, 48, 38, CRUST),
    seeds(PAPER, [84, -50], [95, 10]) + seeds(SKY, [55, -80], [65, 66]) + mirrored(rect(10, -100, 20, 10, 0, BUTTER)),
  ) + smile(draw, 0, 30, 0.56, { gap: 80 });
const lollipop = draw =>
  draw(rect(-10, 40, 20, 110, 8, PAPER)) +
  draw(path(pair('M0 84L54 60V110Z'), SKY)) +
  draw(
    circle(0, -40, 100, CHERRY),
    stroke(
      'M0 -40a14 14 0 0 1 28 0a35 35 0 0 1 -70 0a56 56 0 0 1 112 0a77 77 0 0 1 -154 0a98 98 0 0 1 130 -92',
      BUTTER,
      20,
    ),
  );
const iceLolly = draw =>
  draw(rect(-20, 70, 40, 70, 18, TAN)) +
  draw(
    path(whole('M0 -140C50 -140 80 -110 80 -70L80 70Q80 90 60 90L0 90'), BUTTER),
    rect(-90, -150, 180, 80, 0, CHERRY),
    rect(-90, 40, 180, 60, 0, LIME),
  ) +
  laugh(draw, 0, -32, 0.52);
const birthdayCake = draw =>
  each(
    [-60, 0, 60],
    x => draw(rect(x - 10, -96, 20, 60, 0, SKY)) + draw.on(x, -96)(path(whole('M0 -44C24 -14 20 0 0 0'), SUN)),
  ) +
  draw(
    rect(-120, -50, 240, 170, 24, BLUSH),
    rect(-130, -60, 260, 40, 0, PAPER) + each([-100, -50, 0, 50, 100], x => circle(x, -24, 22, PAPER)),
    rect(-130, 92, 260, 30, 0, CHERRY),
  ) +
  draw(rect(-140, 116, 280, 22, 10, SKY)) +
  laugh(draw, 0, 32, 0.52);
const pumpkin = draw =>
  draw(path('M-16 -70L-6 -122H26L16 -70Z', LEAF)) +
  draw(mirrored(ellipse(70, 24, 70, 98, RUST))) +
  draw(ellipse(0, 24, 92, 104, MANGO)) +
  laugh(draw, 0, 10, 0.64);

// prettier-ignore
module.exports = {
  strawberry, watermelon, pineapple, pizza, hamburger, friedEgg, iceCream, doughnut, lollipop, iceLolly, birthdayCake,
  pumpkin,
};
