// The dishes. Each is drawn round its middle, with the places where something sticks to it.
const { PAPER, path, circle, ellipse, rect, stroke, group } = require('../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../look/parts');
const {
  CHERRY,
  PINK,
  MANGO,
  BUTTER,
  LEAF,
  MINT,
  SKY,
  GRAPE,
  lighter,
  darker,
  pen,
  steps,
  each,
  both,
  whole,
  puff,
  motif,
  gleam,
  splat,
} = require('../../look/pen');
const { named } = require('../../look/sets');

const STEEL = '#DCE4F2',
  WOOD = '#F0C48D';

// ---------- what sticks ----------
const sauce = (x, y, size, turn = 0) => splat(x, y, size, '#E9A23B', turn);
const jam = (x, y, size, turn = 0) => splat(x, y, size, '#C4579C', turn + 160);
const spinach = (x, y, size, turn = 0) => splat(x, y, size, '#7CAF4A', turn + 60);
const pea = (x, y) => circle(x, y, 7, '#6BAF3E') + circle(x - 2, y - 2, 2.4, '#CBEB7A');

// ---------- shapes ----------
const plate = (r, rim, middle) => draw =>
  draw(
    circle(0, 0, r, rim),
    steps(0, 330, 30, turn => group(`rotate(${turn})`, circle(0, -r * 0.85, r * 0.055, PAPER))),
    circle(0, 0, r * 0.7, lighter(lighter(rim))),
    circle(2, 3, r * 0.66, PAPER),
    middle,
  );
const flower = r => puff(2, 2, r, r, 6, '#FFC2DC') + circle(2, 2, r * 0.46, BUTTER);
const bowl = draw =>
  draw(rect(-36, 22, 72, 15, 7, darker(SKY))) +
  draw(
    path(whole('M0 -36L87 -36C86 4 56 28 0 28'), SKY),
    rect(-90, -40, 180, 17, 0, PAPER),
    steps(-56, 56, 28, x => circle(x, -4, 6, PAPER)),
  );
const mug = (colour, mark) => draw =>
  draw.cord('M22 -30C62 -36 62 30 22 26', colour, 12) +
  draw(
    path('M-58 -58H28V34Q28 60 2 60H-32Q-58 60 -58 34Z', colour),
    rect(-60, -60, 90, 18, 0, PAPER),
    motif(mark, -15, 8, 46, PAPER),
  );
const sauceBoat = draw =>
  draw.cord('M64 -26C124 -48 120 22 52 18', GRAPE, 11) +
  draw(rect(-46, 32, 92, 16, 8, darker(GRAPE))) +
  draw(
    path('M-113 -44C-70 -48 -40 -26 0 -30L76 -40C82 10 48 38 0 38C-60 38 -70 -12 -113 -36Z', GRAPE),
    stroke('M-113 -42C-70 -46 -40 -24 0 -28L78 -38', PAPER, 16),
    steps(-34, 44, 38, x => motif(HEART, x, 6, 22, PAPER)),
  );
// Cutlery stands upright, `half` above and below its middle
const stem = (draw, from, half, colour, width = 9) =>
  draw(path(whole(`M0 ${from}L${width * 0.6} ${from}L${width} ${half - 14}Q${width} ${half} 0 ${half}`), colour));
const spoon =
  (half, r, colour, metal = STEEL) =>
  draw =>
    stem(draw, -half + r * 2, half, colour, Math.min(11, r * 0.8)) +
    draw(ellipse(0, -half + r * 1.5, r, r * 1.5, metal), ellipse(1, -half + r * 1.5, r * 0.55, r, lighter(metal)));
const fork = (half, r, colour) => draw =>
  stem(draw, -half + 50, half, colour, Math.min(11, r * 0.8)) +
  each([-1, 0, 1], i => draw.cord(`M${i * (r - 4)} ${-half + 5}v34`, STEEL, r > 15 ? 7 : 4)) +
  draw(path(whole(`M0 ${-half + 34}L${r} ${-half + 34}Q${r} ${-half + 62} 0 ${-half + 64}`), STEEL));
const lying = shape => draw => shape(draw.on(0, 0, 1, 90));
// A tray from the side
const tray = (half, r, colour) => draw =>
  draw(
    rect(-r, -half, 2 * r, 2 * half, r, colour),
    steps(-half + 26, half - 20, 27, y => circle(0, y, 4.5, PAPER)),
  );

// [width, height, shape, dirt]
const PLATES = [
  [
    157,
    157,
    plate(74, MINT, flower(17)),
    sauce(-12, -26, 66) + jam(22, 30, 46) + pea(-34, 18) + pea(-20, 30) + pea(38, -20),
  ],
  [157, 157, plate(74, PINK, motif(STAR, 2, 2, 44, BUTTER)), spinach(14, -22, 62) + sauce(-22, 26, 54) + pea(34, 28)],
];
const BOWL = [184, 83, bowl, jam(-30, -12, 52) + sauce(32, -8, 44) + pea(0, 12)];
const PLATTER = [
  227,
  226,
  plate(108, MANGO, flower(26)),
  jam(-24, -34, 88) + spinach(36, 30, 70) + sauce(-40, 44, 52) + pea(52, -38) + pea(38, -54),
];
const BY_HAND = [
  ...PLATES,
  BOWL,
  [
    470,
    106,
    draw =>
      draw(rect(-230, -19, 460, 38, 19, CHERRY)) +
      draw(
        rect(-166, -47, 332, 94, 26, WOOD),
        stroke('M-130 8h90M10 24h110M50 -4h70', '#DDA266', 5),
        gleam('M-136 -28H-30', 8),
      ),
    splat(-96, 4, 76, '#FFF4DF') + jam(4, -6, 62) + splat(102, 6, 70, '#FFF4DF', 120) + jam(-44, 26, 28),
  ],
  [127, 131, mug(CHERRY, HEART), jam(-22, -30, 54) + jam(-6, 30, 44, 70)],
  [
    274,
    228,
    draw =>
      both(side => draw.on(0, 0, 1, 0, side < 0).cord('M100 -18h22q8 0 8 10v8q0 10 -8 10h-22', BUTTER, 8)) +
      draw(
        path(whole('M0 -40L106 -40L106 66Q106 108 60 108L0 108'), SKY),
        steps(-72, 72, 48, x => circle(x, 14, 10, PAPER)),
        steps(-48, 48, 48, x => circle(x, 62, 10, PAPER)),
      ) +
      draw(circle(0, -92, 17, BUTTER)) +
      draw(path(whole('M0 -84Q84 -84 110 -46Q118 -30 100 -30L0 -30'), lighter(SKY)), gleam('M-76 -54Q-54 -70 -24 -72')),
    sauce(-48, 4, 84) + spinach(44, 56, 72) + sauce(40, -54, 44) + pea(-50, 74) + pea(70, 0),
  ],
  [
    289,
    117,
    draw =>
      draw(rect(20, -42, 120, 28, 14, WOOD), circle(124, -28, 5, '#A8703F')) +
      draw(
        path('M-132 -46H36V16Q36 53 -2 53H-94Q-132 53 -132 16Z', LEAF),
        puff(-48, 8, 15, 15, 6, PAPER),
        circle(-48, 8, 7, BUTTER),
      ) +
      draw(rect(-140, -54, 184, 20, 10, STEEL)),
    jam(-88, -8, 62) + sauce(-10, 12, 60) + pea(-62, 34),
  ],
  [239, 107, sauceBoat, sauce(-36, -8, 56) + jam(30, 0, 50)],
  PLATTER,
  [199, 50, lying(spoon(94, 20, SKY)), jam(64, 0, 40) + sauce(-30, 0, 20)],
  [172, 50, lying(fork(81, 19, CHERRY)), spinach(44, 0, 36) + sauce(-36, 0, 20)],
];
const IN_THE_MACHINE = {
  1: PLATES[0],
  2: PLATES[1],
  3: BOWL,
  4: [76, 78, draw => mug(MANGO, STAR)(draw.on(0, 0, 0.58)), jam(-10, -8, 34)],
  5: [147, 60, draw => sauceBoat(draw.on(0, -1, [0.61, 0.53])), sauce(-14, -2, 30)],
  7: PLATTER,
  8: [50, 199, spoon(94, 20, SKY), jam(0, -64, 32)],
  9: [50, 172, fork(81, 19, CHERRY), spinach(0, -40, 28)],
  10: [30, 201, spoon(95, 10.5, GRAPE), jam(0, -80, 15)],
  11: [31, 204, fork(97, 11, LEAF), sauce(0, -52, 16)],
  12: [32, 269, tray(129, 11, CHERRY), sauce(0, -60, 17) + spinach(0, 44, 17)],
  13: [35, 269, spoon(129, 13, WOOD, WOOD), spinach(0, -110, 20)],
};

function picture([width, height, shape, dirt], isDirty, size = 1) {
  const draw = pen(0, 0, size),
    [w, h] = [Math.round(width * size), Math.round(height * size)];
  return { svg: shape(draw) + (isDirty ? draw.flat(dirt) : ''), x: -w / 2, y: -h / 2, w, h };
}
// At the sink a dish is as large as the room between the two paws allows
const atTheSink = ([w, h]) => Math.max(1, Math.min(1.7, 340 / w, 300 / h));
const pictures = named([
  ...BY_HAND.map((dish, i) => ({
    [`clean_dishes_${i + 1}`]: picture(dish, false, atTheSink(dish)),
    [`dirty_dishes_${i + 1}`]: picture(dish, true, atTheSink(dish)),
  })),
  ...Object.entries(IN_THE_MACHINE).map(([slot, dish]) => ({ [`machine_dirty_${slot}`]: picture(dish, true) })),
]);

// For other pictures: the dish of that number, from 1
function dish(number, draw, isDirty) {
  const [, , shape, dirt] = BY_HAND[number - 1];
  return shape(draw) + (isDirty ? draw.flat(dirt) : '');
}

module.exports = { STEEL, dish, pictures };
