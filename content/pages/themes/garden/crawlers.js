// What crawls, hums and flutters in the garden.
const { INK, PAPER, path, circle, ellipse, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, GRAPE, CREAM } = require('../../../look/pen');
const { pen, each, both, steps, polar, pair, whole, limb, puff, motif } = require('../../../look/pen');
const { face, head } = require('../../../look/cast');
const { FAR, draw, page, air, hill, cloud, sun, flower } = require('../../scenery');
const { PINE, crease, leaf, tulip, bloom } = require('../../wayside');

// Feelers with a ball to colour, on a head of radius 120
const knobs = (at, fill) =>
  at.flat(stroke(pair('M40 -100Q44 -160 76 -176'), INK, 8)) + at(both(side => circle(side * 86, -184, 25, fill)));

const strawberry = at =>
  at(
    path(whole('M0 -124C50 -140 76 -110 66 -72C56 -36 24 0 0 0'), CHERRY),
    each(
      [
        [-34, -70],
        [0, -62],
        [34, -70],
        [-14, -34],
        [14, -34],
      ],
      (x, y) => ellipse(x, y, 4, 7, INK),
    ),
  ) + at(path(whole('M0 -166L10 -166L12 -146Q44 -156 62 -126L30 -118Q20 -100 0 -90'), LEAF));
// Three times round from the middle, clockwise; the last turn is striped
function shell(at) {
  const point = degrees => polar(12 + degrees * 0.175, degrees + 90),
    coil = (from, to) =>
      Array.from({ length: Math.abs(to - from) / 5 + 1 }, (_, i) => point(from + Math.sign(to - from) * i * 5)).join(
        'L',
      ),
    stripe = (from, i) => path(`M${coil(from, from + 60)}L${coil(from - 300, from - 360)}Z`, i % 2 ? PINK : GRAPE);
  return at(path(`M${coil(720, 1080)}Z`, BLUSH), steps(720, 1020, 60, stripe), crease(`M${coil(90, 720)}`));
}
function snail() {
  const at = pen(530, 310, 1, 8);
  return page(
    air(),
    sun(110, 104),
    hill(480, 20),
    shell(pen(246, 410, 1.14)),
    knobs(at, PINK),
    draw(
      circle(530, 310, 122, BUTTER) +
        path(
          'M440 360C450 460 400 520 300 530C180 530 100 590 36 640C140 670 300 660 400 658C540 656 600 560 600 380Z',
          BUTTER,
        ),
    ),
    face(at.on(6, -6, 0.86), { gap: 62, gaze: [0.6, 0.8], mood: 'laughing' }),
    strawberry(pen(644, 726, 1, 8)),
    cloud(300, 96, 60),
  );
}

function ladybird() {
  const at = pen(226, 410, 1, -8),
    back = pen(420, 486, 1, 0);
  return page(
    air(),
    hill(440, 10),
    tulip(pen(636, 280, 1.14), PINK),
    draw.flat(stroke('M636 280Q636 400 660 560Q668 640 664 724', INK, 7)),
    draw(
      path('M30 570C180 480 480 470 660 560C560 700 200 730 30 570Z', PINE),
      crease('M660 560Q400 650 130 592M470 612L400 664M320 616L250 650'),
    ),
    each([390, 470, 550], x => draw.flat(stroke(`M${x} 490q0 40 -8 ${84 - (x - 390) / 8}h-20`, INK, 13))),
    back(
      path('M-190 10C-200 -290 190 -290 186 10Q180 44 0 44Q-180 40 -190 10Z', CHERRY),
      each(
        [
          [-10, -150, 32],
          [90, -110, 34],
          [10, -44, 36],
          [120, -26, 30],
        ],
        (x, y, r) => circle(x, y, r, '#6F5A8C'),
      ),
    ),
    knobs(at, CHERRY),
    at(ellipse(0, 0, 134, 122, '#6F5A8C'), path(whole('M0 -44C30 -100 130 -80 150 20L150 130L0 130'), CREAM)),
    face(at.on(0, 4, 0.84), { gap: 64, lashes: true, mood: 'laughing' }),
    cloud(400, 100),
  );
}

function bee() {
  const body = pen(240, 350, 1, -16),
    wing = (turn, size) =>
      body.on(10, -80, size, turn)(path(whole('M0 -200C96 -200 76 -60 0 10'), PAPER), crease('M0 -30V-110')),
    at = pen(410, 260, 1, 10);
  return page(
    air(),
    hill(620, 10),
    wing(-4, 1),
    wing(-48, 0.92),
    body(path('M-150 -26L-216 4L-150 34Z', '#6F5A8C')),
    body(ellipse(0, 0, 166, 122, '#FFD34D'), stroke('M-76 -130Q-116 0 -76 130M26 -130Q-14 0 26 130', '#6F5A8C', 50)),
    draw.flat(stroke('M228 560C228 470 338 470 338 560', INK, 7)),
    draw(path(limb([320, 400], [320, 460], [286, 490], 44), '#FFD34D')),
    draw(
      path('M216 556H350L336 646Q283 660 230 646Z', SKY),
      path('M200 550H360V590Q340 610 322 592Q300 640 276 596Q240 610 200 586Z', MANGO),
    ),
    head(at.on(0, 0, 0.86), 'bee', { mood: 'laughing', gaze: [0.7, 0.7] }),
    draw.flat(stroke('M580 600Q590 680 574 740', INK, 8)),
    bloom(pen(586, 540, 0.9, -10), PINK),
    cloud(646, 80, 60),
    tulip(pen(96, 734, 0.9)),
  );
}

function butterfly() {
  const at = pen(375, 370, 1, -10),
    wings = side => {
      const on = at.on(0, 0, 1, 0, side < 0);
      return (
        on(path('M20 30C140 10 250 60 236 160C224 260 70 270 20 110Z', MANGO), circle(142, 142, 46, BUTTER)) +
        on(path('M20 -20C80 -200 300 -290 316 -130C326 0 180 70 20 50Z', PINK), motif(HEART, 212, -90, 124, PAPER, 24))
      );
    };
  return page(
    air(),
    hill(540, 10),
    both(wings),
    at(path(whole('M0 -40C70 -40 62 200 0 210'), GRAPE), crease('M-70 50Q0 76 70 50M-70 116Q0 142 70 116')),
    knobs(at.on(0, -100, 0.9), MINT),
    at(ellipse(0, -92, 106, 96, BUTTER)),
    face(at.on(0, -100, 0.72), { gap: 64, lashes: true }),
    flower(80, 734, CHERRY),
    tulip(pen(676, 736, 0.8), GRAPE),
    cloud(110, 90, 64),
  );
}

function caterpillar() {
  const at = pen(400, 232, 1, 10),
    ring = (x, y, r, fill) => draw(circle(x, y, r, fill)),
    shoe = (x, y) =>
      draw.flat(stroke(`M${x} ${y - 60}V${y - 10}`, INK, 10)) +
      draw(path(`M${x - 20} ${y - 22}h30q34 4 34 26q0 12 -14 12h-50Z`, MANGO));
  return page(
    air(),
    sun(110, 110),
    hill(440, 30),
    each(
      [
        [80, 690],
        [176, 672],
        [282, 700],
        [374, 690],
      ],
      shoe,
    ),
    each(
      [
        [86, 590, 58, FAR],
        [176, 556, 70, MINT],
        [280, 584, 72, FAR],
        [374, 560, 76, MINT],
        [380, 452, 78, FAR],
        [362, 360, 76, MINT],
      ],
      ring,
    ),
    knobs(at.on(0, 0, 0.9), GRAPE),
    at(ellipse(0, 0, 136, 120, FAR)),
    face(at.on(6, -4, 0.86), { gap: 64, mood: 'yum', gaze: [1, 0.7] }),
    leaf(pen(618, 430, 0.8, 44)),
    draw.flat(stroke('M606 480Q604 440 618 410', INK, 12)),
    draw(
      path(
        'M606 474C660 430 736 470 726 570C718 660 660 712 604 688C560 706 510 680 492 620A34 34 0 0 0 516 570A34 34 0 0 0 504 516A30 30 0 0 0 496 486C520 446 570 446 606 474Z',
        CHERRY,
      ),
      puff(486, 552, 66, 84, 8, CREAM),
    ),
  );
}

module.exports = {
  snail_garden: snail(),
  ladybird_tulip: ladybird(),
  bee_flower: bee(),
  butterfly_meadow: butterfly(),
  caterpillar_apple: caterpillar(),
};
