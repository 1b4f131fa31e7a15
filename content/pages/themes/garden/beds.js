// Among the beds, under the leaves and by the pond.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, GRAPE, CREAM } = require('../../../look/pen');
const { pen, times, each, both, polar, whole, limb, puff, motif } = require('../../../look/pen');
const { FRIENDS, mouth, face } = require('../../../look/cast');
const { strand, spots } = require('../../../look/shapes');
const { FAR, SEA, WALL, BOARDS, BROWN, PINE, draw, page, air, floor, hill, waves, heart } = require('../../scenery');
const { head } = require('../../drawings/cast');
const { butterfly } = require('../../drawings/creatures');
const { COATS, mouseHead } = require('../../drawings/heads');
const { crease } = require('../../drawings/marks');
const { leaf, tulip, waterLily, toadstool, apple, carrot } = require('../../drawings/plants');
const { drop } = require('../../drawings/weather');

// A coat of soft spines round (0, 0), from the forehead to the tail
const spines = (r, count) =>
  `M${polar(r, -30)}` +
  times(count, i => {
    const at = (reach, step) => polar(reach, -30 - ((i + step) * 200) / count);
    return `Q${at(r + 22, 0.2)} ${at(r + 52, 0.8)}Q${at(r + 20, 0.98)} ${at(r, 1)}`;
  }) +
  'L120 150Z';
function hedgehog() {
  const skin = '#FBDFB5',
    foot = (x, y, turn) =>
      pen(
        x,
        y,
        1,
        turn,
      )(rect(-30, -100, 60, 100, 24, BOARDS) + ellipse(14, -22, 46, 24, BOARDS), crease('M20 2v-16M40 0v-16'));
  return page(
    air(),
    hill(560, 20, FAR),
    each(
      [
        [200, 704, 16],
        [330, 704, 0],
        [480, 690, -24],
      ],
      foot,
    ),
    pen(310, 480)(
      path(spines(210, 11), BROWN),
      crease('M-120 -20l-44 -10l30 40M-50 -90l-32 -30l6 46M-100 70l-46 4l40 28M-30 10l-44 -10l30 40'),
    ),
    draw(
      path(
        'M170 636C270 630 340 570 346 480C352 370 480 320 556 400C586 432 620 446 668 446C680 530 610 600 520 626C420 670 230 680 170 636Z',
        skin,
      ),
    ),
    draw(circle(376, 398, 46, skin), crease('M388 414q-30 -4 -22 -34')),
    draw.flat(ellipse(668, 450, 21, 18, INK)),
    face(pen(484, 466, 0.9, -4), { gap: 56, gaze: [0.6, -0.6], mouthAt: false }),
    mouth(pen(530, 516, 1, -12), { kind: 'wide' }),
    toadstool(pen(650, 734, 0.96)),
    apple(pen(280, 292, 1.4, -12)),
    each(
      [
        [450, 190, 40, MANGO],
        [630, 340, 10, CHERRY],
        [120, 220, -30, BUTTER],
        [700, 150, -64, LEAF],
      ],
      (x, y, turn, fill) => leaf(pen(x, y, 0.9, turn), fill),
    ),
  );
}

function frog() {
  const { coat, belly } = FRIENDS.frog,
    at = pen(375, 400, 1, -10),
    toes = on => on(ellipse(0, 0, 38, 28, coat) + spots(coat, -38, 20, 19, 0, 34, 19, 38, 20, 19)),
    half = side => at.on(0, 0, 1, 0, side < 0);
  return page(
    air(),
    waves(560, SEA),
    draw(path('M200 690C200 636 550 636 550 686Q550 706 520 716L450 700L470 730C340 746 200 730 200 690Z', PINE)),
    both(
      side =>
        half(side)(strand(coat, [50, 70, 90], [130, 40], [190, 70, 62], [160, 110], [150, 150, 44])) +
        toes(half(side).on(166, 166, 1, -40)),
    ),
    both(
      side =>
        half(side)(strand(coat, [70, -40, 50], [190, -20], [244, -90, 42])) + toes(half(side).on(254, -110, 0.9, -150)),
    ),
    at(ellipse(0, 10, 106, 120, coat), ellipse(0, 30, 64, 74, belly)),
    head(at.on(0, -180, 0.94, 4), 'frog', { mood: 'laughing', gaze: [1, -0.6], marks: '', mouthSize: 1.2 }),
    butterfly(pen(640, 104, 0.8, 20), MANGO),
    waterLily(pen(86, 730, 0.76)),
  );
}

function rabbit() {
  const { coat } = FRIENDS.rabbit;
  return page(
    air(),
    heart(84, 300, 90, -14),
    hill(500, 20),
    draw(puff(96, 610, 50, 50, 8, PAPER)),
    draw(ellipse(470, 690, 64, 28, coat)),
    draw(
      path('M320 420C180 430 110 530 130 620C150 710 400 710 450 660C490 600 480 500 460 430Z', coat),
      ellipse(440, 600, 70, 110, PAPER),
    ),
    draw(circle(250, 612, 84, coat) + ellipse(300, 692, 100, 32, coat), crease('M372 716v-22M346 722v-24')),
    head(pen(350, 350, 0.98, 4), 'rabbit', { ears: [30, -6], mood: 'yum', gaze: [1, 0.6] }),
    carrot(pen(580, 520, 1.3, 16)),
    draw(path(limb([350, 530], [400, 590], [510, 570], 62, 56), coat), crease('M536 560h-22M536 582h-22')),
    butterfly(pen(646, 130, 0.8, 14)),
    toadstool(pen(660, 734, 0.9)),
  );
}

function mouse() {
  const coat = COATS.mouse;
  return page(
    air(),
    hill(670, 10),
    draw.flat(stroke('M230 630C150 660 70 640 64 570Q62 530 96 520', INK, 9)),
    draw(path('M468 200Q500 440 470 690Q530 716 590 690Q550 440 548 200Z', CREAM)),
    draw(
      path('M110 200C150 -10 610 -40 716 226C560 240 300 222 110 200Z', CHERRY),
      each(
        [
          [270, 140, 34],
          [400, 100, 40],
          [490, 176, 32],
          [590, 152, 34],
        ],
        (x, y, r) => circle(x, y, r, PAPER),
      ),
    ),
    draw(path(limb([350, 560], [420, 580], [486, 540], 52, 48), coat)),
    draw(path(limb([250, 560], [190, 580], [156, 540], 52, 48), coat)),
    draw(ellipse(300, 604, 92, 96, coat), ellipse(300, 620, 50, 56, PAPER)),
    both(side => draw(ellipse(300 + side * 66, 700, 50, 25, BLUSH))),
    mouseHead(pen(290, 420, 1, -8), { gaze: [0.4, -0.8] }),
    each(
      [
        [70, 80],
        [56, 290],
        [680, 330],
        [650, 460],
        [690, 580],
      ],
      drop,
    ),
  );
}

const pot = (at, fill) =>
  at(path(whole('M0 -110L84 -110L66 -12Q64 0 50 0L0 0'), fill), motif(HEART, 0, -52, 66, PAPER)) +
  at(rect(-102, -146, 204, 46, 16, fill));
const wateringCan = at =>
  at(path('M50 -62C180 -84 180 84 50 62V28C132 46 132 -46 50 -28Z', MINT)) +
  at(
    path('M-50 54L-130 -6L-110 -40L-50 0Z', MINT) + path('M-110 -56Q-96 -20 -130 10L-166 -10Q-150 -56 -110 -56Z', MINT),
  ) +
  at(rect(-66, -66, 132, 136, 22, SKY));
function sunflower() {
  const at = pen(250, 280, 0.96, 8);
  return page(
    air(WALL),
    floor(660),
    leaf(pen(250, 540, 1.1, -70)),
    leaf(pen(272, 550, 1.06, 74)),
    draw(path(limb([256, 360], [250, 470], [270, 580], 40), PINE)),
    times(10, i => at.on(0, 0, 1, i * 36 + 18)(path(whole('M0 -214C50 -190 56 -130 26 -90L0 -90'), '#FFD34D'))),
    at(circle(0, 0, 116, BOARDS)),
    face(at.on(0, -12, 0.8), { gap: 62, mood: 'laughing', lashes: true, gaze: [1, -0.5] }),
    pot(pen(270, 720), CHERRY),
    wateringCan(pen(596, 140, 0.94, -30)),
    each(
      [
        [540, 310],
        [616, 316],
      ],
      drop,
    ),
    tulip(pen(590, 596, 0.98), PINK),
    pot(pen(590, 716, 0.84), GRAPE),
  );
}

module.exports = {
  hedgehog_leaves: hedgehog(),
  frog_pond: frog(),
  rabbit_carrot: rabbit(),
  mouse_mushroom: mouse(),
  flower_pots: sunflower(),
};
