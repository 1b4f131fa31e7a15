// Feasts of the world: their lights, lanterns, kites and fruit. About 280 high, round (0, 0).
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, SKY, ICE, CREAM } = require('../../look/pen');
const { each, whole, puff } = require('../../look/pen');
const { SUN, spots } = require('../../look/shapes');
const { SEA } = require('../../pages/scenery');
const { smile, laugh } = require('../drawings/shapes');

const flame = (draw, x, y, size = 1) =>
  draw.on(x, y, size)(path(whole('M0 -80C16 -50 44 -30 40 0Q34 34 0 34'), SUN), ellipse(0, 4, 18, 24, PAPER));

// A square of paper with a little tail
const paperKite = (at, fill, half) =>
  at(path('M0 70L34 116H-34Z', half)) +
  at(path('M0 -100L96 -10L0 86L-96 -10Z', fill), path('M0 -110H110V-10H-110V100H0Z', half));

module.exports = {
  // Makar Sankranti, when the winter ends
  kites: draw =>
    draw.cord('M-30 110Q-10 140 60 144M96 -40Q120 40 60 144', PAPER, 5) +
    paperKite(draw.on(94, -86, 0.56, 14), LEAF, SUN) +
    paperKite(draw.on(-36, 24, 1.1, -8), CHERRY, SKY) +
    draw(circle(-36, 18, 52, BUTTER)) +
    smile(draw, -36, 10, 0.48),
  // Eid al-Fitr
  moonLantern: draw =>
    draw(path('M110 -140A50 50 0 1 0 146 -62A42 42 0 0 1 110 -140Z', BUTTER)) +
    draw.flat(stroke('M-30 -112a20 20 0 1 1 1 0', SUN, 14)) +
    draw(path('M-90 -50Q-80 -104 -30 -110Q20 -104 30 -50Z', SUN)) +
    draw(path('M-100 -50H40L56 90H-116Z', CHERRY), path('M-76 -30H16L26 70H-86Z', BUTTER)) +
    draw(rect(-124, 88, 188, 26, 6, SUN) + rect(-90, 112, 120, 26, 6, SUN)) +
    laugh(draw, -30, 10, 0.52),
  // Diwali
  clayLamp: draw =>
    draw(puff(0, 104, 130, 22, 14, PINK)) +
    flame(draw, 0, -62, 1.3) +
    draw(path('M-140 -30Q0 20 140 -30C130 60 70 104 0 104C-70 104 -130 60 -140 -30Z', CHERRY)) +
    draw(spots(SUN, -112, -8, 14, -58, 6, 14, 0, 10, 14, 58, 6, 14, 112, -8, 14)) +
    laugh(draw, 0, 44, 0.5),
  // Bodhi Day
  lotusLight: draw =>
    draw(ellipse(0, 100, 146, 36, SEA)) +
    flame(draw, 0, -60, 1) +
    each(
      [
        [-66, PINK],
        [66, PINK],
        [-34, BLUSH],
        [34, BLUSH],
        [0, PINK],
      ],
      (turn, fill) => draw.on(0, 104, 1, turn)(path(whole('M0 -140C54 -96 54 -30 0 0'), fill)),
    ) +
    smile(draw, 0, 36, 0.44),
  // Yalda, the longest night
  pomegranate: draw =>
    draw(path('M20 -110Q60 -160 130 -136Q110 -90 40 -96Z', LEAF)) +
    draw(path(whole('M0 -90L30 -90L46 -140L18 -118L0 -146'), CHERRY)) +
    draw(circle(0, 24, 118, CHERRY)) +
    draw(circle(48, -16, 54, CREAM), spots(PINK, 28, -36, 13, 68, -36, 13, 28, 4, 13, 68, 4, 13)) +
    laugh(draw, -20, 64, 0.54),
  // Hanukkah
  nineCandles: draw =>
    each([-4, -3, -2, -1, 0, 1, 2, 3, 4], place => {
      const x = 31 * place,
        top = place ? -40 : -76;
      return draw(rect(x - 8, top, 16, 70, 0, place % 2 ? ICE : PAPER)) + draw(ellipse(x, top - 18, 8, 17, MANGO));
    }) +
    draw(path(whole('M0 16L136 16C130 90 70 104 24 106L24 120L64 120L64 142L0 142'), SUN)) +
    smile(draw, 0, 48, 0.52),
};
