// What crawls, hums and flutters in the garden.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, MINT, GRAPE, CREAM } = require('../../../look/pen');
const { pen, steps, each, both, polar, pair, whole, puff, motif } = require('../../../look/pen');
const { face } = require('../../../look/cast');
const { FAR, PINE, GOLD, draw, page, air, hill, cloud, heart } = require('../../scenery');
const { crease } = require('../../drawings/marks');
const { leaf, flower, tulip } = require('../../drawings/plants');
const { player } = require('../../drawings/players');
const { strawberry } = require('../../drawings/treats');
const { sun } = require('../../drawings/weather');

// Feelers with a ball to colour, on a head of radius 120
const knobs = (at, fill) =>
  at.flat(stroke(pair('M40 -100Q44 -160 76 -176'), INK, 8)) + at(both(side => circle(side * 86, -184, 25, fill)));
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
function snailAndStrawberry() {
  const at = pen(530, 310, 1, 8);
  return page(
    air(),
    sun(pen(110, 104, 0.94)),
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
    strawberry(pen(650, 730, 0.9, 8), 'glad'),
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

function butterflyOverMeadow() {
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
    flower(pen(80, 734), CHERRY),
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
    sun(pen(110, 110, 0.94)),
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

function beeInTulip() {
  const cup = pen(375, 654);
  return page(
    air(),
    both(side => leaf(pen(375 + side * 10, 750, 1.4, side * 80))),
    draw(rect(353, 630, 44, 140, 0, PINE)),
    player(pen(375, 574, 0.74), 'bee', {
      legs: false,
      mood: 'laughing',
      tilt: -8,
      paws: GOLD,
      tummy: stroke('M-150 -316Q0 -286 150 -316', '#6F5A8C', 50),
      arms: [
        [-200, -200],
        [200, -200],
      ],
      behind: on => knobs(on.on(0, -24), CHERRY),
      back: on =>
        both(side =>
          on.on(
            side * 70,
            -370,
            1,
            side * 62,
          )(path(whole('M0 -330C140 -330 100 -80 0 10'), PAPER), crease('M0 -170V-270')),
        ),
    }),
    cup(path(pair('M0 0C150 10 220 -80 206 -230C110 -210 20 -130 0 0Z'), CHERRY)),
    cup(path(whole('M0 -190C110 -130 120 10 0 10'), PINK)),
    sun(pen(104, 104, 0.94), 'giggle'),
    heart(660, 110, 100, 14),
  );
}

module.exports = {
  snail_garden: snailAndStrawberry(),
  ladybird_tulip: ladybird(),
  bee_flower: beeInTulip(),
  butterfly_meadow: butterflyOverMeadow(),
  caterpillar_apple: caterpillar(),
};
