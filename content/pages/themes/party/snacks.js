// Fruit and snacks that have come alive.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, SKY, GRAPE, CREAM } = require('../../../look/pen');
const { pen, each, both, pair, whole, limb, puff } = require('../../../look/pen');
const { face } = require('../../../look/cast');
const { GRASS, SEA, LAGOON, DUSK, WALL, WOOD, BROWN, CRUST, GOLD, page, air, floor, thread } = require('../../scenery');
const { crease } = require('../../drawings/marks');
const { note } = require('../../drawings/toys');
const { plate, strawberry, bunting, waving, stepping } = require('../../drawings/treats');

function fruitDance() {
  const pineapple = pen(375, 590, 1, -6),
    banana = pen(640, 700);
  return page(
    air(LAGOON),
    floor(610, BLUSH),
    each(
      [
        [-64, GRASS],
        [64, GRASS],
        [-32, LEAF],
        [32, LEAF],
        [0, GRASS],
      ],
      (turn, fill) => pineapple.on(0, -340, 1, turn)(path(whole('M0 -220C50 -150 50 -60 0 10'), fill)),
    ),
    stepping(pineapple, [-50, -20], [-60, 40], [-74, 96], CHERRY),
    stepping(pineapple, [50, -20], [90, 20], [60, 100], CHERRY),
    waving(pineapple, [-150, -200], [-230, -210], [-244, -310]),
    waving(pineapple, [150, -200], [240, -190], [266, -280]),
    pineapple(
      path(whole('M0 -370C120 -370 166 -280 166 -170C166 -60 110 0 0 0'), GOLD),
      crease(
        each(
          [
            [0, -330],
            [-64, -300],
            [64, -300],
            [-122, -226],
            [122, -226],
            [-116, -140],
            [116, -140],
            [-62, -84],
            [62, -84],
            [0, -52],
          ],
          (x, y) => `M${x - 17} ${y}l17 18l17 -18`,
        ),
      ),
    ),
    face(pineapple.on(0, -206, 0.84), { mood: 'laughing' }),
    strawberry(pen(120, 706, 1.1, -8), 'giggle'),
    banana(path('M-46 -276L-16 -296L8 -256C130 -190 110 10 -76 16Q-100 6 -86 -12C-10 -60 -4 -150 -26 -236Z', BUTTER)),
    face(banana.on(38, -138, 0.4, 4), { mood: 'wink', gap: 58 }),
    note(pen(70, 150, 0.9, -14)),
    note(pen(646, 130, 0.9, 10), PINK),
  );
}

function skating() {
  const slice = pen(330, 540, 1, 7),
    board = pen(330, 640, 1, -5),
    mushroom = pen(644, 716);
  return page(
    air(),
    floor(580, DUSK),
    thread('M40 400h90M60 450h100M90 500h90'),
    board(both(side => circle(side * 120, 48, 36, GOLD) + circle(side * 120, 54, 7, INK))),
    board(path(limb([-190, -8], [0, 30], [190, -8], 42), SKY)),
    stepping(pen(340, 600), [-20, -130], [-70, -70], [-74, 14], CHERRY),
    stepping(pen(340, 600), [16, -130], [90, -80], [60, 2], CHERRY),
    waving(slice, [-110, -230], [-220, -190], [-270, -250]),
    waving(slice, [110, -230], [230, -230], [262, -330]),
    slice(
      path('M-190 -420H190L22 0Q0 36 -22 0Z', BUTTER),
      circle(-142, -340, 46, CHERRY),
      circle(124, -232, 46, CHERRY),
      circle(-10, -116, 34, CHERRY),
    ),
    slice(path(limb([-186, -414], [0, -500], [186, -414], 74), CRUST)),
    face(slice.on(0, -306, 0.84), { mood: 'laughing', gap: 60, gaze: [1, 0] }),
    mushroom(path(whole('M0 -120L50 -120Q70 -30 56 -10Q40 0 0 0'), CREAM)),
    mushroom(path(whole('M0 -214C60 -214 88 -170 88 -130Q84 -110 0 -110'), WOOD)),
    face(mushroom.on(0, -70, 0.38), { mood: 'giggle', gap: 62 }),
  );
}

function cinema() {
  const box = pen(340, 690, 1, -4),
    cup = pen(630, 716, 1, 5),
    corn = (x, y, r, fill) => box(puff(x, y, r, r, 5, fill));
  return page(
    air(DUSK),
    floor(620, SEA),
    each(
      [
        [0, 1],
        [750, -1],
      ],
      (x, way) =>
        pen(x, 0, 1, 0, way < 0)(path('M-20 -20H170Q160 200 -20 330Z', CHERRY), crease('M84 -20Q80 130 0 220')),
    ),
    each(
      [
        [-56, -490, 54, PAPER],
        [56, -496, 54, BUTTER],
        [-130, -400, 58, BUTTER],
        [130, -400, 58, PAPER],
        [0, -400, 68, WALL],
      ],
      corn,
    ),
    corn(170, -590, 34, PAPER),
    corn(-80, -620, 30, BUTTER),
    box(
      path(`M-190 -350${'q38 -40 76 0'.repeat(5)}L140 0H-140Z`, CHERRY),
      path(pair('M38 -400L118 -400L84 0L28 0Z'), PAPER),
      ellipse(0, -176, 132, 100, BUTTER),
    ),
    face(box.on(0, -200, 0.78), { mood: 'laughing' }),
    cup.flat(stroke('M0 -200L10 -280L56 -300', INK, 13)),
    cup(path('M-74 -180H74L56 0H-56Z', SKY)),
    cup(rect(-86, -210, 172, 42, 18, PAPER)),
    face(cup.on(0, -104, 0.44), { mood: 'laughing', gap: 62 }),
  );
}

function lunch() {
  const burger = pen(286, 640, 1, -3),
    chips = pen(622, 716, 1, 3);
  return page(
    air(),
    bunting(CHERRY, BUTTER, LEAF, GRAPE, MANGO),
    floor(570, LAGOON),
    plate(burger.on(0, 20, 1, 4), 264),
    burger(path('M-210 -80H210Q216 10 140 10H-140Q-216 10 -210 -80Z', CRUST)),
    burger(rect(-232, -140, 464, 74, 37, BROWN)),
    burger(path('M-216 -170H216L226 -130H150L90 -84L30 -130H-40L-110 -90L-160 -130H-226Z', GOLD)),
    burger(rect(-214, -230, 428, 66, 23, CHERRY)),
    burger(path(`M-216 -270Q-250 -250 -240 -224${'q40 36 80 0'.repeat(6)}Q250 -250 216 -270Z`, GRASS)),
    burger(
      path(whole('M0 -470C140 -470 226 -390 226 -286Q226 -250 190 -250L0 -250'), CRUST),
      crease('M-130 -410l14 -8M-50 -440l16 -2M40 -442l16 4M120 -416l12 10M-180 -340l6 -14M176 -350l6 14'),
    ),
    face(burger.on(0, -364, 0.86), { mood: 'laughing' }),
    each(
      [
        [-44, -10, 270],
        [44, 12, 262],
        [0, 0, 310],
      ],
      (x, turn, height) => chips.on(x * 0.5, 0, 1, turn * 0.6)(rect(-21, -height, 42, 200, 6, BUTTER)),
    ),
    chips(path('M-90 -190Q0 -130 90 -190L68 0H-68Z', CHERRY)),
    face(chips.on(0, -96, 0.48), { mood: 'wink', gap: 62 }),
  );
}

module.exports = { fruit_table: fruitDance(), pizza_party: skating(), popcorn_cinema: cinema(), burger_lunch: lunch() };
