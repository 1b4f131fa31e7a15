// Good things to eat, each about 280 high, round (0, 0).
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, CREAM } = require('../../look/pen');
const { times, each, polar, pair, whole, put, puff } = require('../../look/pen');
const { SUN, BROWN, BARK, TAN, LIME, SILVER, CORAL, spots } = require('../../look/shapes');
const { CRUST, FIR, smile, laugh, heartAt, bloomAt, bars } = require('../drawings/shapes');

const plate = (draw, fill = SKY) => draw(rect(-140, 110, 280, 24, 12, fill));
const bowl = (draw, fill) =>
  draw(path(whole('M0 0L136 0C136 80 90 116 60 120L60 136L0 136'), fill)) + laugh(draw, 0, 46, 0.54);
const straw = (draw, fill) => draw.flat(stroke('M24 -40V-110L76 -136', fill, 20));
const leaf = (draw, x, y, turn = 0) => draw.on(x, y, 1, turn)(path('M0 0Q20 -50 80 -36Q60 14 0 0Z', LEAF));

module.exports = {
  pancakes: draw =>
    plate(draw) +
    each([74, 38], y => draw(rect(-120, y, 240, 38, 19, CRUST), rect(-130, y + 22, 260, 16, 0, BROWN))) +
    draw(rect(-120, -70, 240, 108, 40, TAN), puff(0, -74, 100, 22, 9, BROWN) + rect(76, -70, 24, 70, 12, BROWN)) +
    draw(rect(-30, -104, 60, 36, 6, BUTTER)) +
    laugh(draw, 0, -18, 0.5),
  biscuit: draw =>
    draw(
      path('M40 -124A130 130 0 1 0 126 -30Q90 -24 86 -60Q44 -66 54 -96Z', CRUST),
      spots(BARK, -60, -70, 16, -4, -88, 13, -96, 30, 14, -50, 86, 16, 24, 98, 14, 84, 60, 16),
    ) + laugh(draw, 0, -6, 0.6),
  chips: draw =>
    each(
      [
        [-70, -100],
        [70, -106],
        [-36, -130],
        [36, -120],
        [0, -146],
      ],
      (x, y) => draw(rect(x - 16, y, 32, 150, 4, x % 70 ? SUN : BUTTER)),
    ) +
    draw(path(whole('M0 -10Q70 -10 106 -46L80 140L0 140'), CHERRY), rect(-100, 106, 200, 16, 0, PAPER)) +
    laugh(draw, 0, 40, 0.56),
  spaghetti: draw =>
    draw(
      puff(0, -20, 106, 60, 11, BUTTER),
      stroke(pair('M96 0Q90 -50 50 -60M56 0Q54 -24 30 -30'), CRUST, 12),
      puff(0, -76, 50, 24, 7, CHERRY),
    ) +
    draw.flat(stroke('M70 -50L110 -140', SILVER, 16)) +
    draw(spots(BROWN, -40, -88, 22, 14, -96, 22)) +
    bowl(draw, SKY),
  cheese: draw =>
    draw(
      path('M-136 -10L60 -110Q126 -80 136 -10V110H-136Z', SUN),
      path('M-140 -10L60 -116L150 -80V-10Z', BUTTER),
      spots(MANGO, -104, 76, 20, 104, 24, 18, 96, 96, 22, 44, -52, 18, -112, 14, 12),
    ) + laugh(draw, 0, 34, 0.56),
  toast: draw =>
    draw(
      path(whole('M0 -124C150 -130 150 -30 104 -16L104 126L0 126'), CRUST),
      path(whole('M0 -104C120 -110 122 -40 84 -30L84 106L0 106'), CREAM),
      rect(-26, -80, 52, 40, 6, SUN),
    ) + laugh(draw, 0, 24, 0.56),
  boiledEgg: draw =>
    draw(path(whole('M0 -146C60 -146 90 -60 86 20L0 20'), CREAM)) +
    draw(
      path(whole('M0 10L96 10C96 70 60 90 24 98L60 140L0 140'), SKY),
      spots(PAPER, -56, 42, 13, 0, 56, 13, 56, 42, 13),
    ) +
    laugh(draw, 0, -56, 0.54),
  riceBall: draw =>
    draw(path(whole('M0 -126C50 -126 140 40 132 84Q126 124 70 124L0 124'), PAPER), rect(-50, 60, 100, 70, 6, FIR)) +
    laugh(draw, 0, -12, 0.58),
  taco: draw =>
    draw(
      puff(0, 10, 124, 90, 14, LEAF),
      spots(CHERRY, -90, -44, 22, 0, -90, 22, 90, -44, 22),
      spots(BROWN, -50, -70, 18, 50, -70, 18),
      rect(-150, 70, 300, 60, 0, LEAF),
    ) +
    draw(path('M-140 116C-140 -110 140 -110 140 116Z', SUN)) +
    laugh(draw, 0, 34, 0.6),
  juiceBox: draw =>
    straw(draw, CHERRY) +
    draw(
      rect(-84, -70, 168, 210, 8, BUTTER),
      rect(-90, -80, 180, 36, 0, LEAF),
      circle(0, 96, 32, MANGO),
      ellipse(20, 62, 20, 10, LEAF),
    ) +
    laugh(draw, 0, -6, 0.52),
  gumballs: draw =>
    draw(
      circle(0, -46, 92, ICE),
      [CHERRY, SUN, LEAF, GRAPE, SKY, CHERRY, SUN]
        .map((fill, i) => circle(...polar(i ? 52 : 0, 60 * i), 22, fill))
        .map(ball => put(0, -42, 1, 0, ball))
        .join(''),
    ) +
    draw(rect(-40, -150, 80, 26, 10, CHERRY)) +
    draw(path('M-70 30H70L92 146H-92Z', CORAL)) +
    laugh(draw, 0, 76, 0.5),
  jelly: draw =>
    plate(draw, PAPER) +
    draw(circle(0, -112, 22, CHERRY)) +
    draw(
      path('M-120 112L-90 -60Q-70 -100 -40 -80Q0 -112 40 -80Q70 -100 90 -60L120 112Z', BUTTER),
      rect(-130, -120, 260, 80, 0, PINK),
      rect(-130, 66, 260, 50, 0, LIME),
    ) +
    laugh(draw, 0, 0, 0.58),
  milkshake: draw =>
    straw(draw, SKY) +
    draw(puff(0, -60, 70, 26, 9, PAPER)) +
    draw(circle(-20, -100, 18, CHERRY)) +
    draw(
      path(whole('M0 -46L84 -46L60 100L20 112L56 140L0 140'), PINK),
      rect(-90, -50, 180, 22, 0, ICE),
      rect(-90, 96, 180, 50, 0, ICE),
    ) +
    laugh(draw, 0, 14, 0.5),
  lemonade: draw =>
    straw(draw, CHERRY) +
    draw(circle(-80, -70, 44, LEAF), circle(-80, -70, 30, LIME)) +
    draw(
      path('M-86 -70H86L70 140H-70Z', BUTTER),
      rect(-90, -80, 180, 44, 0, ICE),
      rect(-44, 86, 30, 30, 0, PAPER),
      rect(16, 94, 30, 30, 0, PAPER),
    ) +
    laugh(draw, 0, 14, 0.54),
  chocolate: draw =>
    draw(
      rect(-84, -140, 168, 150, 8, BARK),
      each([-74, -22, 30], x => rect(x, -130, 42, 40, 0, BROWN) + rect(x, -80, 42, 40, 0, BROWN)),
    ) +
    draw(rect(-92, -30, 184, 170, 8, CORAL), path('M-100 -40H100V0L50 -14L0 4L-50 -14L-100 0Z', PAPER)) +
    laugh(draw, 0, 52, 0.56),
  sweet: draw =>
    draw.on(0, 0, 1, -14)(path(pair('M70 0L150 -70L136 0L150 70Z'), SKY)) +
    draw(ellipse(0, 0, 98, 80, BUTTER), stroke(pair('M64 -80Q96 0 64 80'), PINK, 24)) +
    laugh(draw, 0, -10, 0.52),
  pie: draw =>
    draw.flat(stroke('M-60 -80q-18 -20 0 -40M0 -90q-18 -20 0 -44M60 -80q-18 -20 0 -40', PAPER, 16)) +
    draw(path('M-124 50H124L100 120H-100Z', SKY), bars(-88, 90, 20, ICE)) +
    draw(path('M-124 44C-110 -96 110 -96 124 44Z', CRUST)) +
    draw(puff(0, 50, 130, 10, 14, TAN)) +
    smile(draw, 0, -14, 0.52),
  cakeSlice: draw =>
    plate(draw, MINT) +
    draw(
      path('M-120 -20L80 -90L120 -20V112H-120Z', CREAM),
      path('M-130 0V-100H130V0Z', PINK),
      rect(-130, 84, 260, 30, 0, BROWN),
    ) +
    draw(path('M20 -110H84Q80 -60 52 -48Q24 -60 20 -110Z', CHERRY)) +
    draw(rect(30, -128, 44, 20, 6, LEAF)) +
    laugh(draw, 0, 30, 0.52),
  toffeeApple: draw =>
    draw(rect(-10, -150, 20, 100, 6, TAN)) +
    draw(
      path(whole('M0 -56C130 -110 160 130 0 134'), CHERRY),
      puff(0, -56, 120, 34, 10, CRUST),
      spots(PAPER, -50, -44, 9, 0, -32, 9, 50, -46, 9),
    ) +
    laugh(draw, 0, 34, 0.6),
  lemon: draw =>
    leaf(draw, 10, -86, -20) +
    draw(
      path(whole('M0 -92Q90 -92 120 -24Q150 -10 144 6Q140 22 120 30Q90 100 0 100'), BUTTER),
      ellipse(0, 110, 130, 40, SUN),
    ) +
    laugh(draw, 0, -4, 0.62, { mood: 'wink' }),
  peach: draw =>
    leaf(draw, 0, -90) +
    leaf(draw, 0, -90, -130) +
    draw(
      path(whole('M0 -84C150 -140 170 90 0 136'), '#FFB98A'),
      circle(130, 70, 90, CORAL),
      stroke('M0 -84Q14 -64 10 -44', CORAL, 12),
    ) +
    smile(draw, -10, 6, 0.62),
  kiwi: draw =>
    draw(
      circle(0, 0, 134, BROWN),
      circle(0, 0, 116, LIME),
      circle(0, 0, 70, '#F2FAC4'),
      times(10, i => circle(...polar(92, 36 * i), 9, INK)),
    ) + laugh(draw, 0, -10, 0.5),
  avocado: draw =>
    draw(
      path(whole('M0 -140C60 -140 60 -70 86 -20C140 80 70 140 0 140'), FIR),
      path(whole('M0 -122C46 -122 46 -60 70 -12C116 74 60 122 0 122'), '#E2F7A0'),
      circle(0, 68, 40, BROWN),
      circle(-14, 54, 11, TAN),
    ) + smile(draw, 0, -34, 0.5, { gap: 60 }),
  tomato: draw =>
    draw(ellipse(0, 20, 136, 108, CHERRY), stroke('M-104 0Q-98 -30 -74 -42', BLUSH, 14)) +
    draw(path(whole('M0 -130L10 -130L12 -96L80 -104L50 -74L70 -44L20 -60L0 -36'), LEAF)) +
    laugh(draw, 0, 20, 0.64),
  peas: draw =>
    draw(path('M-150 -10Q0 -110 150 -40Q120 90 0 90Q-120 90 -150 -10Z', FIR)) +
    each(
      [
        [-88, 0],
        [88, -10],
        [0, 0],
      ],
      (x, y) => draw(circle(x, y, 48, x ? LIME : '#CBEB7A')) + smile(draw, x, y - 10, 0.32, { gap: 60 }),
    ) +
    draw(path('M-150 -10Q-100 56 0 50Q110 44 150 -40Q130 100 0 100Q-130 100 -150 -10Z', LEAF)),
  broccoli: draw =>
    draw(path(whole('M0 -20L90 -20Q56 30 62 140L0 140'), '#CBEB7A')) +
    draw(puff(0, -64, 120, 56, 9, LEAF), spots(FIR, -70, -60, 15, -14, -94, 15, 20, -46, 15, 74, -72, 15)) +
    laugh(draw, 0, 56, 0.46),
  radish: draw =>
    each([-130, -66, -4], turn => leaf(draw.on(0, -60, 1.3), 0, 0, turn)) +
    draw(path(whole('M0 -64C130 -64 130 80 20 112L0 156'), PINK), ellipse(0, 130, 100, 50, PAPER)) +
    laugh(draw, 0, 6, 0.58),
  coconut: draw =>
    straw(draw, PINK) +
    draw(path('M-124 -30C-140 190 140 190 124 -30Z', BROWN)) +
    draw(ellipse(0, -30, 124, 30, PAPER), ellipse(0, -30, 90, 14, ICE)) +
    draw(bloomAt(-84, -62, 42, CHERRY)) +
    laugh(draw, 0, 44, 0.56),
  acorn: draw =>
    draw(path(whole('M0 -30L96 -30C104 70 50 116 0 140'), CRUST)) +
    draw(
      path(whole('M0 -140L12 -140L12 -106Q110 -100 120 -20L0 -20'), BARK),
      spots(BROWN, -70, -50, 12, -24, -72, 12, 24, -48, 12, 66, -62, 12),
    ) +
    laugh(draw, 0, 28, 0.56),
  paintedEgg: draw =>
    draw(
      path(whole('M0 -140C70 -140 112 -30 108 40C104 110 50 140 0 140'), BUTTER),
      rect(-120, -150, 240, 96, 0, PINK),
      spots(PAPER, -36, -84, 12, 0, -110, 12, 36, -84, 12),
      path('M-120 150V70' + 'l20 20l20 -20'.repeat(6) + 'V150Z', SKY),
    ) + laugh(draw, 0, -4, 0.6),
  gingerHouse: draw =>
    draw(
      rect(-106, -20, 212, 156, 0, CRUST) + path('M0 -110L110 0H-110Z', CRUST),
      heartAt(0, -16, 76, PINK),
      rect(-26, 50, 52, 100, 24, CHERRY),
      spots(PAPER, -66, 50, 26, 66, 50, 26),
      spots(LEAF, -66, 50, 14, 66, 50, 14),
    ) +
    draw.flat(
      stroke('M-126 4L0 -120L126 4', PAPER, 38),
      spots(CHERRY, -100, -22, 11, 0, -118, 11, 100, -22, 11),
      spots(LEAF, -50, -70, 11, 50, -70, 11),
    ),
};
