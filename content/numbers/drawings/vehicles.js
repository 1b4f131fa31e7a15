// Vehicles, each about 280 long, round (0, 0). Those with a window at the front look out of it.
const { PAPER, path, circle, ellipse, rect } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, MANGO, BUTTER, LEAF, SKY, ICE, each, steps, mirrored, pair, whole, put } = require('../../look/pen');
const { SUN, SLATE, SILVER, spots } = require('../../look/shapes');
const { smile, laugh, wheel } = require('./shapes');

const pane = (x, y, w, h) => rect(x, y, w, h, 8, ICE);
// A cab and what it carries
const van =
  (fill, { marks = '', top = '', light = SKY }) =>
  draw =>
    draw(top + rect(40, -94, 40, 30, 10, light)) +
    draw(
      path('M-140 -50Q-140 -70 -120 -70H96Q124 -70 130 -30L140 20V70H-140Z', fill),
      marks,
      pane(14, -54, 130, 80),
      rect(120, 36, 24, 20, 0, SUN),
    ) +
    wheel(draw, -80, 74) +
    wheel(draw, 76, 74) +
    smile(draw, 72, -28, 0.4, { gap: 60 });
const fireEngine = van(CHERRY, {
  top: put(
    -130,
    -76,
    1,
    -16,
    rect(0, -44, 170, 13, 0, SUN),
    rect(0, -6, 170, 13, 0, SUN),
    steps(10, 150, 46, x => rect(x, -40, 13, 40, 0, SUN)),
  ),
  marks:
    rect(-150, 18, 150, 16, 0, PAPER) +
    circle(-96, -24, 26, SUN) +
    circle(-96, -24, 10, CHERRY) +
    pane(-54, -46, 48, 44),
});
const ambulance = van(PAPER, {
  marks: rect(-150, 24, 160, 16, 0, SKY) + path('M-78 -56h24v22h22v24h-22v22h-24v-22h-22v-24h22Z', LEAF),
  light: CHERRY,
});
// Seen from the front, with the lamps beside the smile
const policeCar = draw =>
  draw(mirrored(rect(64, 80, 50, 56, 14, SLATE)) + rect(-44, -130, 44, 40, 8, CHERRY) + rect(0, -130, 44, 40, 8, SKY)) +
  draw(
    path(whole('M0 -100L70 -100Q90 -100 94 -80L108 -4Q132 4 132 30L132 96L0 96'), SKY),
    rect(-60, 0, 120, 100, 0, PAPER),
    path(whole('M0 -80L74 -80L88 10L0 10'), ICE),
    mirrored(circle(92, 46, 20, BUTTER)),
  ) +
  draw(rect(-138, 80, 276, 24, 12, SILVER)) +
  laugh(draw, 0, -40, 0.56, { mouthAt: 130, mouthSize: 1.5 });
const taxi = draw =>
  draw(rect(-34, -112, 68, 34, 8, PAPER)) +
  draw(
    path('M-140 8Q-140 -14 -112 -18L-84 -70Q-76 -84 -60 -84H52Q66 -84 74 -72L100 -16Q140 -10 140 24V74H-140Z', SUN),
    path('M-90 -14L-64 -66H-22V-14Z', ICE) + path('M-4 -66H56L84 -4H-4Z', ICE),
    steps(-140, 140, 40, x => rect(x, 14, 20, 18, 0, SLATE) + rect(x + 20, 32, 20, 18, 0, SLATE)),
  ) +
  wheel(draw, -80, 74) +
  wheel(draw, 76, 74) +
  smile(draw, 34, -38, 0.36, { gap: 60 });
const bus = draw =>
  draw(
    rect(-140, -90, 280, 160, 26, SUN),
    each([-124, -76, -28], x => pane(x, -68, 38, 52)),
    pane(24, -72, 130, 90),
    rect(-150, 6, 164, 16, 0, CHERRY),
  ) +
  wheel(draw, -80, 74) +
  wheel(draw, 76, 74) +
  smile(draw, 80, -42, 0.4, { gap: 60 });
const tractor = draw =>
  draw(rect(84, -76, 20, 70, 4, SLATE)) +
  draw(rect(-110, -110, 126, 140, 10, LEAF) + rect(0, -24, 140, 96, 20, LEAF), pane(-92, -92, 90, 66)) +
  draw(rect(-124, -128, 154, 24, 10, SUN)) +
  wheel(draw, -72, 62, 68, SUN) +
  wheel(draw, 100, 98, 32, SUN) +
  smile(draw, 72, 6, 0.42, { gap: 62 });
const helicopter = draw =>
  draw(rect(-90, -110, 230, 20, 10, SKY) + rect(14, -100, 22, 50, 0, SKY)) +
  draw(rect(-40, 96, 170, 18, 9, SLATE) + rect(-10, 60, 16, 40, 0, SLATE) + rect(70, 60, 16, 40, 0, SLATE)) +
  draw(path('M-130 -30L-20 -30V36L-130 -6Z', CHERRY) + ellipse(40, 4, 98, 72, CHERRY), ellipse(74, -8, 72, 52, ICE)) +
  draw(circle(-120, -24, 26, SUN)) +
  smile(draw, 72, -18, 0.42, { gap: 62 });
const submarine = draw =>
  draw(path('M0 -60V-126H56V-102H22V-60Z', CHERRY) + rect(-40, -76, 90, 40, 12, CHERRY)) +
  draw(path('M-100 30L-142 -20V80Z', CHERRY)) +
  draw(ellipse(14, 30, 126, 78, SUN), spots(MANGO, -52, 26, 30), spots(ICE, -52, 26, 19)) +
  laugh(draw, 58, 16, 0.48, { gap: 62 });
const steamer = draw =>
  draw(spots(PAPER, 20, -128, 16, 56, -136, 20)) +
  draw(rect(-24, -100, 48, 60, 4, SUN), rect(-30, -86, 60, 14, 0, CHERRY)) +
  draw(rect(-84, -50, 168, 70, 12, PAPER), spots(SKY, -48, -18, 15, 0, -18, 15, 48, -18, 15)) +
  draw(path(whole('M0 12L140 12Q130 80 96 120L0 120'), CHERRY)) +
  smile(draw, 0, 50, 0.52);
const rocket = draw =>
  draw(path(whole('M0 80L36 80Q40 120 0 156'), MANGO), path(whole('M0 80L18 80Q20 106 0 126'), BUTTER)) +
  draw(path(pair('M56 0Q112 30 108 116L50 76Z'), CHERRY)) +
  draw(
    path(whole('M0 -150C50 -120 76 -60 76 -10Q76 50 52 88L0 88'), PAPER),
    rect(-80, -160, 160, 86, 0, CHERRY),
    rect(-80, 52, 160, 20, 0, SKY),
  ) +
  laugh(draw, 0, -26, 0.5);

module.exports = { fireEngine, ambulance, policeCar, taxi, bus, tractor, helicopter, submarine, steamer, rocket };
