// Among the beds, under the leaves and by the pond.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, GRAPE, CREAM } = require('../../../look/pen');
const { pen, times, each, both, polar, pair, whole, limb, puff, motif } = require('../../../look/pen');
const { FRIENDS, mouth, face, head } = require('../../../look/cast');
const { FAR, SEA, WALL, BOARDS, draw, page, air, floor, hill, sun, flower } = require('../../scenery');
const { PINE, crease, drop, leaf, tulip, toadstool, apple, carrot, bulrush, butterfly } = require('../../wayside');
const { COATS, mouseHead } = require('../../heads');
const { fourLegs } = require('../../fourLegs');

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
      path(spines(210, 11), '#A3694B'),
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
    toes = at =>
      at(
        ellipse(0, 0, 44, 26, coat) +
          each(
            [
              [-40, 14],
              [0, 26],
              [40, 14],
            ],
            (x, y) => circle(x, y, 19, coat),
          ),
      );
  return page(
    air(),
    draw(path('M-20 400Q375 370 770 400V770H-20Z', SEA)),
    bulrush(pen(66, 500, 1, -2), 340),
    draw(
      path(
        'M340 540C500 540 600 570 600 630Q600 660 570 680L490 668L516 706Q440 722 340 722C170 722 56 686 56 626C56 566 180 540 340 540Z',
        PINE,
      ),
    ),
    both(
      side =>
        pen(340 + side * 150, 520, 1, side * 30)(ellipse(0, 0, 62, 92, coat)) +
        toes(pen(340 + side * 178, 604, 1, -side * 24)),
    ),
    draw(ellipse(340, 500, 128, 124, coat), ellipse(340, 520, 100, 110, belly)),
    both(
      side =>
        draw(path(limb([340 + side * 100, 470], [340 + side * 100, 560], [340 + side * 70, 630], 56, 46), coat)) +
        toes(pen(340 + side * 68, 640)),
    ),
    head(pen(340, 290, 1.08, 6), 'frog', { gaze: [1, -0.6], mouthSize: 1.3 }),
    butterfly(pen(636, 126, 0.86, 20), MANGO),
    pen(652, 520)(path(pair('M0 0C10 -50 40 -70 76 -70C80 -20 50 10 0 6Z'), PINK)),
    pen(652, 526)(path(whole('M0 -110C44 -70 44 -20 0 0'), BLUSH)),
  );
}

function rabbit() {
  const { coat } = FRIENDS.rabbit,
    at = pen(70, -20);
  return page(
    air(),
    sun(104, 104),
    hill(380, 10),
    at(puff(86, 372, 44, 44, 7, PAPER)),
    fourLegs(at, {
      coat,
      trunk: path('M100 430C100 330 220 320 300 360L440 420C450 490 390 530 310 526C220 530 100 520 100 430Z', coat),
      far: [[[400, 470], [500, 490], [580, 500], 64, 60]],
      near: [
        [[350, 480], [400, 550], [466, 556], 70, 58],
        [[170, 460], [130, 550], [10, 540], 130, 70],
      ],
      marks: crease('M-24 530h26M-22 554h26M494 548h-20M492 570h-20'),
    }),
    head(pen(486, 336, 0.96, -6), 'rabbit', { ears: [26, -10], mood: 'laughing', gaze: [0, 1] }),
    carrot(pen(370, 664, [0.8, 1.25], -90)),
    flower(670, 736),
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
