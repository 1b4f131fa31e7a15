// Those who wear a crown.
const { INK, PAPER, path, circle, rect } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, CREAM } = require('../../../look/pen');
const { pen, each, whole, limb, puff, motif } = require('../../../look/pen');
const { FRIENDS } = require('../../../look/cast');
const { PATTERN } = require('../../../look/wardrobe');
const { SAND, DUSK, WALL, BOARDS, WOOD, draw, page, air, floor, hill, cloud, star, heart } = require('../../scenery');
const { crease, bulrush, songbird } = require('../../wayside');
const { GOLD } = require('../../heroes/company');
const { horseHead } = require('../../heads');
const { player, tunic, gown, crown } = require('../../players');
const { STONE, merlons, arch, castle, ribbon } = require('../../props');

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
      whiskers: false,
      arms: [[-280, -320], 10],
      wear: tunic(PINK, motif(HEART, 0, -340, 70, PAPER)),
      hat: [on => on(path(PATTERN.FRINGES.parted, BUTTER)), on => crown(on.on(0, -26, 0.8))],
    }),
    draw(rect(130, 580, 360, 220, 0, STONE), arch(280, 770, 46, 106, SKY), crease('M130 684h66M166 684v40M146 724h56')),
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
    songbird(pen(634, 200, 0.9, 10, true)),
    heart(640, 70, 70, 12),
  );
}

function littlePrince() {
  const horse = pen(596, 300, 0.76, 2);
  return page(
    air(),
    hill(596, 6),
    draw(path(limb([100, 672], [330, 580], [560, 470], 40), WOOD)),
    draw(circle(90, 672, 54, CHERRY), circle(90, 672, 21, BUTTER)),
    horse(puff(-78, 30, 66, 140, 9, '#A3694B')),
    horse(path('M-90 0L-116 220Q-30 280 30 220L40 60Z', BOARDS), path('M-130 150Q-40 190 60 150V290H-130Z', MINT)),
    horseHead(horse, { coat: BOARDS, muzzle: CREAM, forelock: '#A3694B' }),
    player(pen(296, 712, 0.8, -6), 'raccoon', {
      tail: false,
      tilt: -2,
      mood: 'laughing',
      gaze: [1, 0],
      inEar: FRIENDS.raccoon.coat,
      legs: [4, 34],
      arms: [
        [-250, -290],
        [220, -230],
      ],
      grips: [false, true],
      wear: tunic(SKY, motif(STAR, 0, -280, 100, BUTTER)),
      hat: crown,
    }),
    cloud(620, 76, 66),
    draw(puff(620, 684, 64, 32, 7, LEAF)),
  );
}

function frogKing() {
  return page(
    air(),
    hill(600, 20),
    bulrush(pen(66, 660, 1, -2), 330),
    draw(rect(150, 590, 450, 200, 0, STONE), crease('M150 690H600M300 620V690M450 620V690M375 690V760')),
    draw(rect(120, 566, 510, 64, 30, BLUSH)),
    player(pen(360, 590, 0.8), 'frog', {
      sitting: true,
      tilt: -6,
      mood: 'wink',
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
    each([86, 664], x => draw(arch(x, 220, 52, 180, ICE), crease(`M${x - 52} 130h104`))),
    draw(path('M130 620H590L680 770H40Z', CHERRY)),
    player(pen(360, 704, 0.84), 'bear', {
      tail: false,
      legs: false,
      lashes: true,
      tilt: 6,
      inEar: FRIENDS.bear.belly,
      arms: [
        [-240, -240],
        [290, -220],
      ],
      wear: [gown(GRAPE, BLUSH), on => on(motif(HEART, 0, -236, 76, PINK))],
      sleeves: BLUSH,
      hat: crown,
      holds: [null, paw => paw(rect(-20, -170, 40, 270, 20, GOLD)) + paw(motif(HEART, 6, -190, 130, CHERRY))],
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
