// Those who wear a crown.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, MINT, SKY, GRAPE } = require('../../../look/pen');
const { pen, both, pair, whole, puff, motif } = require('../../../look/pen');
const { FRIENDS, face } = require('../../../look/cast');
const { PATTERN } = require('../../../look/wardrobe');
const { SAND, DUSK, WALL, WOOD, GOLD, SILVER } = require('../../scenery');
const { draw, page, air, floor, hill, cloud, star, heart } = require('../../scenery');
const { bird } = require('../../drawings/creatures');
const { merlons, arch, castle } = require('../../drawings/landmarks');
const { crease } = require('../../drawings/marks');
const { bulrush } = require('../../drawings/plants');
const { player, tunic, gown, crown } = require('../../drawings/players');
const { ribbon } = require('../../drawings/toys');

function princess() {
  return page(
    air(),
    cloud(646, 670, 62),
    player(pen(310, 630, 0.76), 'cat', {
      legs: false,
      tail: false,
      tilt: -5,
      gaze: [1, 0],
      marks: '',
      arms: [[-280, -320], 10],
      wear: tunic(PINK, motif(HEART, 0, -340, 70, PAPER)),
      hat: [on => on(path(PATTERN.FRINGES.parted, BUTTER)), on => crown(on.on(0, -26, 0.8))],
    }),
    draw(
      rect(130, 580, 360, 220, 0, SILVER),
      arch(280, 770, 46, 106, SKY),
      crease('M130 684h66M166 684v40M146 724h56'),
    ),
    draw(path(`M86 506${merlons(4, 70)}V600Q534 630 500 630H120Q86 630 86 600Z`, BLUSH)),
    pen(474, 640, 1, 4)(path(whole('M0 -10C70 20 40 70 0 92'), BUTTER)),
    [
      [474, 590],
      [480, 526],
      [482, 462],
      [478, 398],
      [470, 334],
    ].map(([x, y]) => pen(x, y)(path(whole('M0 -44C50 -60 64 10 0 46'), BUTTER), crease('M0 46Q4 10 -20 -14'))),
    ribbon(474, 640, 0, CHERRY),
    bird(pen(634, 200, 0.9, 10, true)),
    heart(640, 70, 70, 12),
  );
}

function littlePrince() {
  const snailsHead = pen(600, 470, 1, 6);
  return page(
    air(),
    hill(620, 10),
    snailsHead.flat(stroke(pair('M30 -70Q34 -120 54 -136'), INK, 8)),
    snailsHead(both(side => circle(side * 60, -146, 22, PINK))),
    draw(
      circle(600, 470, 96, BUTTER) +
        path(
          'M530 520C520 600 420 620 300 620C180 620 90 660 30 706C200 730 380 724 520 716C640 706 676 620 664 520Z',
          BUTTER,
        ),
    ),
    face(snailsHead.on(4, -6, 0.68), { gap: 60 }),
    draw(
      ellipse(296, 560, 176, 126, MINT),
      crease('M300 570c-6 -36 52 -40 56 0c4 64 -120 70 -130 0c-4 -40 20 -70 50 -90'),
    ),
    player(pen(296, 470, 0.66), 'raccoon', {
      sitting: true,
      tail: false,
      tilt: -5,
      mood: 'laughing',
      gaze: [1, 0],
      inEar: FRIENDS.raccoon.coat,
      arms: [
        [-270, -270],
        [250, -170],
      ],
      wear: tunic(SKY),
      hat: on => crown(on.on(0, -10, 0.92)),
    }),
    cloud(620, 110, 76),
  );
}

function frogKing() {
  return page(
    air(),
    hill(600, 20),
    bulrush(pen(66, 660, 1, -2), 330),
    draw(rect(150, 590, 450, 200, 0, SILVER), crease('M150 690H600M300 620V690M450 620V690M375 690V760')),
    draw(rect(120, 566, 510, 64, 30, BLUSH)),
    player(pen(360, 590, 0.8), 'frog', {
      sitting: true,
      tilt: -6,
      gaze: [1, -0.4],
      mouthSize: 1.1,
      carried: ribbon(364, 458, -4, CHERRY),
      tummy: '',
      marks: '',
      hatAt: 0,
      hat: on => crown(on.on(0, -40, 0.86)),
      arms: [
        [-230, -170],
        [270, -230],
      ],
      holds: [null, paw => paw(circle(50, -94, 88, GOLD), crease('M-6 -104q8 -44 50 -52'))],
    }),
    heart(110, 130, 100, -14),
    heart(640, 110, 84, 14),
  );
}

function queen() {
  return page(
    air(WALL),
    floor(620),
    draw(path('M90 660V230C90 90 220 26 375 26S660 90 660 230V660Z', CHERRY)),
    both(
      side => draw(rect(375 + side * 285 - 40, 520, 80, 170, 20, GOLD)) + draw(circle(375 + side * 285, 500, 52, GOLD)),
    ),
    player(pen(366, 720, 0.78), 'bear', {
      tail: false,
      legs: false,
      lashes: true,
      tilt: 6,
      inEar: FRIENDS.bear.belly,
      arms: [
        [-190, -220],
        [260, -200],
      ],
      wear: [gown(GRAPE, BLUSH), on => on(motif(HEART, 0, -236, 76, PINK))],
      sleeves: BLUSH,
      hat: crown,
      holds: [null, paw => paw(rect(-20, -170, 40, 270, 20, GOLD)) + paw(motif(HEART, 6, -190, 130, PINK))],
    }),
  );
}

const gem = (at, fill) => at(path(whole('M0 -44L40 -44L66 -6L0 62'), fill), crease('M-66 -6H66'));
function treasure() {
  return page(
    air(DUSK),
    floor(620, SAND),
    draw(
      path('M124 510L100 250Q100 170 190 170H560Q650 170 650 250L626 510Z', WOOD),
      path('M166 510L142 260Q142 214 200 214H550Q608 214 608 260L584 510Z', CHERRY),
    ),
    player(pen(375, 590, 0.72), 'hamster', {
      legs: false,
      tail: false,
      mood: 'laughing',
      tilt: -7,
      inEar: FRIENDS.hamster.coat,
      arms: [
        [-256, -320],
        [256, -290],
      ],
      hat: on => crown(on.on(0, -14, 0.86)),
    }),
    draw(puff(375, 500, 240, 56, 16, GOLD)),
    draw(rect(130, 500, 490, 200, 20, WOOD), rect(180, 490, 48, 220, 0, MANGO), rect(522, 490, 48, 220, 0, MANGO)),
    draw(rect(112, 488, 526, 52, 20, MANGO)),
    pen(375, 560)(
      path(whole('M0 -50L50 -50L50 20Q40 60 0 74'), GOLD),
      circle(0, -4, 13, INK),
      path('M0 -4L12 38H-12Z', INK),
    ),
    gem(pen(634, 670, 1.1, 14), PINK),
    gem(pen(116, 676, 0.96, -14), MINT),
    star(80, 90, 90, -10),
    star(666, 84, 90, 12),
  );
}

function foxPrince() {
  const shield = at =>
    at(path(whole('M0 -120Q56 -90 110 -100C116 20 80 100 0 140'), CHERRY), motif(STAR, 0, 0, 124, BUTTER));
  return page(
    air(),
    hill(560, 10),
    castle(pen(616, 600, 0.66), GRAPE),
    draw(
      path('M470 56C560 20 600 90 716 50L670 116L720 170C610 210 560 140 470 176Z', CHERRY),
      motif(HEART, 570, 112, 70, PAPER),
    ),
    draw(rect(444, 30, 36, 670, 17, WOOD)),
    player(pen(236, 716, 0.8), 'fox', {
      tail: false,
      tilt: -5,
      gaze: [0.6, -0.4],
      legs: [10, 10],
      arms: [
        [-170, -190],
        [284, -240],
      ],
      wear: tunic(SKY, rect(-130, -270, 260, 46, 0, GOLD)),
      hat: on => crown(on.on(0, -26, 0.8)),
    }),
    draw(circle(462, 524, 37, MANGO)),
    shield(pen(126, 574, 0.84, -8)),
  );
}

module.exports = {
  princess_tower: princess(),
  little_prince: littlePrince(),
  frog_king: frogKing(),
  bear_queen: queen(),
  crown_treasure: treasure(),
  fox_prince: foxPrince(),
};
