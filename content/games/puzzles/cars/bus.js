// The bus into the mountains takes on luggage and passengers.
const { PAPER, LAND, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../../look/parts');
const { CHERRY, PINK, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, darker } = require('../../../look/pen');
const { LEFT, WIDE, pen, steps, each, mirrored, pair, whole, motif, gleam } = require('../../../look/pen');
const { head, friend } = require('../../../look/cast');
const { DRESSES, TOPS, SHOES, HATS, dyed } = require('../../../look/wardrobe');
const { cloud, tuft, bloom } = require('../../../look/places');
const { strewn, wash, plane, fir, peak } = require('../../../look/outdoors');
const { beast } = require('../beast');
const { sum, part, off, centred, standingOn, box, withAir } = require('../boxes');
const { closeUp } = require('../puzzle');
const {
  SUN,
  BROWN,
  BARK,
  TAN,
  SLATE,
  SILVER,
  strand,
  spots,
  dottedAbout,
  mirror,
  wheel,
} = require('../../../look/shapes');

const BUS = box(centred, standingOn(806), 620, 472);

const passenger = (draw, x, y, name, wishes) =>
  draw.small(rect(x, y, 112, 104, 20, ICE)) +
  draw.cut(
    `M${x + 2} ${y + 2}h108v100h-108Z`,
    name ? head(draw.on(x + 56, y + 70, 0.27), name, wishes) : draw.flat(gleam(`M${x + 24} ${y + 60}l36 -36`, 10)),
  );
const bus = draw =>
  draw(rect(484, 8, 112, 60, 18, MANGO)) +
  draw(
    path('M8 86Q8 40 54 40H540Q600 40 604 110L612 380Q612 414 580 414H40Q8 414 8 382Z', SUN),
    rect(0, 190, 620, 22, 0, PAPER),
    rect(0, 342, 620, 80, 0, MANGO),
    rect(0, 334, 620, 12, 0, PAPER),
  ) +
  passenger(draw, 36, 70, 'hamster', { mood: 'giggle' }) +
  passenger(draw, 176, 70) +
  passenger(draw, 316, 70, 'panda') +
  passenger(draw, 456, 70, 'raccoon', { mood: 'wink' }) +
  passenger(draw, 36, 222) +
  passenger(draw, 176, 222, 'lamb', { mood: 'asleep' }) +
  passenger(draw, 474, 222, 'polarBear', { gaze: [1, 0] }) +
  draw.small(
    rect(322, 222, 56, 180, 12, MINT),
    rect(378, 222, 56, 180, 12, MINT),
    rect(332, 236, 36, 90, 8, ICE),
    rect(388, 236, 36, 90, 8, ICE),
    ellipse(598, 366, 11, 17, PAPER),
  ) +
  wheel(draw.on(136, 408, 1.12), CHERRY) +
  wheel(draw.on(510, 408, 1.12), CHERRY);
const suitcase = (draw, w, h, colour) =>
  draw.cord(`M-20 ${-h}v-16h40v16`, BARK, 7) +
  draw(
    rect(-w / 2, -h, w, h, 14, colour),
    mirrored(rect(w * 0.26, -h, 14, h, 0, darker(colour))),
    motif(STAR, 0, -h / 2, h * 0.45, PAPER),
  );
const luggage = draw =>
  suitcase(draw.on(-120, 0), 170, 104, CHERRY) +
  suitcase(draw.on(60, 0), 180, 84, SKY) +
  draw(rect(152, -70, 56, 70, 26, LEAF), stroke('M150 -36H210', BUTTER, 10)) +
  suitcase(draw.on(52, -88), 130, 70, GRAPE) +
  draw(rect(-190, -160, 140, 54, 27, MINT), stroke('M-156 -160v54M-84 -160v54', PAPER, 9)) +
  draw(path('M10 -164V-206Q52 -222 94 -206V-164Z', PINK), rect(0, -206, 104, 12, 0, PAPER));
const rucksack = draw =>
  draw(rect(-62, -196, 124, 46, 23, PINK), stroke('M-34 -196v46M34 -196v46', PAPER, 9)) +
  draw(mirrored(rect(44, -84, 32, 70, 14, darker(LEAF)))) +
  draw(path('M-56 0Q-66 -156 0 -156Q66 -156 56 0Q0 10 -56 0Z', LEAF), stroke('M-70 -92Q0 -70 70 -92', SUN, 10)) +
  draw(rect(-38, -66, 76, 52, 16, SUN)) +
  draw.small(motif(STAR, 0, -38, 34, PAPER));
const goat = beast({
  coat: PAPER,
  hoof: BARK,
  legs: 16,
  thick: 32,
  size: 0.98,
  behind: draw => draw(path('M108 -150Q124 -196 154 -190Q158 -146 122 -124Z', PAPER)),
  marks: ellipse(60, -150, 50, 40, TAN),
  ears: head =>
    head(mirrored(strand(TAN, [26, -56, 30], [44, -130], [86, -104, 10]))) +
    head(path(pair('M62 -34Q110 -44 122 -6Q88 10 66 -4Z') + 'M-20 60Q-14 104 0 112Q20 96 20 60Z', PAPER)),
  eyes: [-2, 0.47],
  looks: { mood: 'yum', nose: '#F2788F', iris: MANGO },
});
const hiker = draw =>
  draw(rect(40, -380, 170, 250, 56, CHERRY), rect(40, -260, 180, 26, 0, PAPER)) +
  friend(draw, 'bear', {
    facing: -1,
    wear: TOPS.jumper,
    hat: dyed(HATS.sunHat, SKY),
    shoes: dyed(SHOES.boots, MANGO),
    arms: [130, 30],
    mood: 'laughing',
    tail: false,
  });
const traveller = draw =>
  friend(draw, 'cat', {
    wear: DRESSES.raincoat,
    arms: [64, 124],
    tilt: 8,
    holds: [paw => suitcase(paw.on(-10, 190, 1.7), 110, 90, PINK)],
  });
const busStop = draw =>
  draw(rect(-9, -230, 18, 230, 6, SILVER) + rect(-34, -22, 68, 22, 10, SILVER)) +
  draw(circle(0, -270, 64, SKY)) +
  draw.small(
    rect(-40, -298, 80, 50, 12, SUN),
    each([-31, -8, 15], x => rect(x, -289, 17, 18, 4, PAPER)),
    spots(SLATE, -20, -246, 9, 20, -246, 9),
  );
const hotAir = draw =>
  draw.cord(pair('M30 -84L20 -36'), BARK, 4) +
  draw(
    path(whole('M0 -270C130 -270 116 -140 36 -80L0 -80'), PINK),
    ellipse(0, -176, 60, 110, PAPER),
    ellipse(0, -176, 24, 110, PINK),
  ) +
  draw(rect(-28, -42, 56, 42, 10, TAN), stroke('M-28 -26H28', BROWN, 5));

const background =
  wash(['#A6DFF7', '#EFF9F6'], 0, 520) +
  cloud(420, 70, 0.7) +
  peak(60, 560, 1.15, '#CDDAF6') +
  peak(720, 560, 1.3, '#CDDAF6') +
  peak(390, 560, 0.9, '#DCE4F9') +
  plane(590, [80, 50, 20, 10, 30, 60, 90], LAND.far) +
  dottedAbout((x, y, size) => fir(x, y, size, '#A9D8B6'), 20, 640, 1.3, 750, 650, 1.4, -50, 620, 1, 820, 620, 1) +
  plane(690, [20, 20, 10, 10, 10, 20, 20], LAND.mid) +
  rect(LEFT, 716, WIDE, 130, 0, '#D9D3E8') +
  steps(-90, 860, 150, x => rect(x, 816, 80, 10, 5, '#F6F2FB')) +
  rect(LEFT, 846, WIDE, 14, 0, PAPER) +
  rect(LEFT, 860, WIDE, 500, 0, LAND.mid) +
  strewn(14, 890, 1130, (x, y, chance, i) => (i % 2 ? tuft(x, y, 1) : bloom(x, y, '#fff')));

module.exports = {
  hiker,
  traveller,
  goat,
  hotAir,
  background,
  hollow: '#6FB287',
  stills: { car2_15: [bus(pen()), BUS] },
  table: [
    [mirror(goat), box(6, 910, 215, 205)],
    [traveller, box(210, 860, 210, 255)],
    [busStop, box(640, 820, 120, 290)],
    [hiker, box(430, 850, 200, 265)],
    [hotAir, box(600, 14, 130, 165), '#7FB4DC'],
    [
      rucksack,
      withAir(
        box(off(sum(BUS.x, part(590 / 620, BUS.w)), -82), standingOn(sum(BUS.y, part(10 / 472, BUS.h))), 100, 160),
      ),
      '#7FB4DC',
    ],
    [
      luggage,
      withAir(box(sum(BUS.x, part(70 / 620, BUS.w)), standingOn(sum(BUS.y, part(43 / 472, BUS.h))), 428, 248)),
      '#7FB4DC',
    ],
  ],
  card: closeUp(['#CDDAF6', '#B7E2B6'], [draw => bus(draw.on(-310, -472)), 66, 8, 236]),
};
