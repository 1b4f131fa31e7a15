// The animals of hot countries.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, GRAPE, CREAM } = require('../../../look/pen');
const { pen, each, both, mirrored, pair, whole, limb, put, puff } = require('../../../look/pen');
const { mouth, face } = require('../../../look/cast');
const { SAND, SEA, LAGOON, WALL, BOARDS, WOOD, draw, page, air, hill, waves, cloud, sun } = require('../../scenery');
const { PINE, crease, leaf, tulip, branch, butterfly, songbird } = require('../../wayside');
const { COATS, SKIN, stripe, monkeyHead, tigerHead } = require('../../heads');
const { fourLegs } = require('../../fourLegs');

function elephant() {
  const coat = '#A9C4F5',
    at = pen(366, 316, 1, -6),
    foot = (x, y) => path(`M${x - 46} 500V${y - 14}q0 14 14 14h64q14 0 14 -14V500Z`, coat),
    toes = (x, y) => crease(`M${x - 15} ${y}v-22m30 22v-22`);
  return page(
    air(WALL),
    cloud(130, 90),
    hill(370, 10),
    draw.flat(stroke('M110 470Q56 476 50 520', INK, 8)),
    draw(puff(50, 540, 20, 26, 5, GRAPE)),
    draw(foot(240, 684), toes(240, 684)),
    draw(path(limb([420, 520], [520, 500], [526, 580], 96), coat), toes(526, 628)),
    draw(ellipse(280, 490, 186, 130, coat) + foot(148, 704) + foot(370, 704), toes(148, 704), toes(370, 704)),
    at(path('M40 -100C70 -164 172 -140 176 -60C176 -20 156 6 110 6Z', coat)),
    at(
      path('M-70 -80C-130 -180 -280 -150 -274 -30C-270 60 -200 130 -150 110Q-100 90 -80 50Z', coat),
      path('M-90 -50C-140 -130 -236 -110 -232 -28C-228 30 -186 76 -156 66Q-110 50 -90 20Z', BLUSH),
    ),
    at(
      ellipse(0, 0, 134, 126, coat) +
        path(
          'M60 10C110 20 150 60 196 46C236 30 238 -20 230 -62Q260 -80 294 -62C304 20 290 96 216 118C150 134 90 100 40 80Z',
          coat,
        ),
      crease('M238 -6l28 2M224 30l24 18M184 48l4 30'),
    ),
    face(at.on(6, -24, 0.84), { gap: 62, mouthAt: false, gaze: [1, -0.8] }),
    mouth(at.on(-4, 40, 0.9, 8), { kind: 'wide' }),
    draw(
      circle(622, 130, 96, PAPER),
      path('M622 20C558 80 558 180 622 240H500V20Z', CHERRY),
      path('M622 20C686 80 686 180 622 240H750V20Z', MINT),
    ),
    tulip(pen(660, 724, 0.9)),
  );
}

function giraffeHead(at, coat) {
  return (
    at(mirrored(path(limb([34, -70], [40, -100], [46, -126], 34), WOOD), circle(48, -132, 25, WOOD))) +
    at(path(pair('M76 -40C100 -86 150 -84 172 -66C160 -20 116 -4 80 -10Z'), coat)) +
    at(ellipse(0, -4, 98, 88, coat)) +
    at(ellipse(0, 70, 88, 58, CREAM)) +
    face(at.on(0, -20, 0.7), {
      gap: 62,
      lashes: true,
      mood: 'yum',
      gaze: [1, 0],
      mouthAt: 130,
      nostrils: [40, 100, INK],
    })
  );
}
function giraffe() {
  const coat = '#FFD34D',
    patch = (x, y, turn, size = 1) =>
      put(x, y, size, turn, path('M-26 -14Q-4 -34 22 -22Q36 4 16 24Q-12 32 -28 12Z', MANGO));
  return page(
    air(),
    cloud(110, 110),
    hill(600, 50, SAND),
    draw(path('M620 690Q656 520 640 300H694Q684 540 712 690Q668 704 620 690Z', WOOD)),
    draw(puff(700, 290, 140, 76, 12, LEAF)),
    draw.flat(stroke('M150 470Q96 470 84 530', INK, 8)),
    draw(path('M86 516C116 546 96 584 72 594C48 570 54 532 86 516Z', WOOD)),
    draw(path('M330 240Q280 250 290 290Q250 310 268 346Q226 370 246 430L340 420Z', WOOD)),
    fourLegs(draw, {
      coat,
      hoof: WOOD,
      trunk: path(
        'M130 500C130 430 200 420 270 420C310 390 326 310 336 230H430C420 320 430 420 430 490C430 570 350 580 280 574C200 580 130 570 130 500Z',
        coat,
      ),
      far: [
        [[230, 540], [240, 610], [256, 676], 60, 44],
        [[400, 520], [450, 590], [470, 670], 60, 44],
      ],
      near: [
        [[180, 520], [160, 610], [160, 688], 90, 46],
        [[366, 530], [366, 610], [366, 688], 80, 46],
      ],
      marks: each(
        [
          [376, 356, 0, 0.9],
          [366, 436, 70],
          [290, 480, 20, 1.15],
          [200, 484, 100, 1.1],
          [372, 518, 160, 0.9],
        ],
        patch,
      ),
    }),
    giraffeHead(pen(384, 190, 1, 8), coat),
    songbird(pen(150, 384, 1, -10, true)),
  );
}

const banana = at =>
  at(path('M-24 0C-34 -60 -20 -120 20 -150C50 -150 34 -80 30 0Z', CREAM)) +
  at(
    path(
      'M2 -30C-30 -70 -84 -40 -80 14Q-50 -14 -30 -4C-30 50 -10 90 30 110L44 96Q30 50 34 -4Q56 -14 84 14C88 -40 34 -70 2 -30Z',
      BUTTER,
    ),
  );
function monkey() {
  const coat = COATS.monkey,
    skin = SKIN,
    limbOf = (from, bend, to) => draw(path(limb(from, bend, to, 60, 52), coat));
  return page(
    air(LAGOON),
    draw(puff(90, 750, 150, 80, 11, LEAF)),
    draw(puff(660, 760, 170, 76, 11, PINE)),
    leaf(pen(560, 86, 0.9, 120)),
    leaf(pen(60, 90, 0.9, 175)),
    branch(draw, [-40, 70], [300, 110], [620, 60]),
    draw(
      path(
        'M310 560C210 600 70 570 70 470C70 380 196 380 190 460C186 490 150 490 152 460C154 428 108 430 110 472C112 540 220 550 300 516Z',
        coat,
      ),
    ),
    limbOf([320, 450], [150, 350], [190, 110]),
    draw(ellipse(192, 88, 42, 46, skin), crease('M180 44v30M206 44v30')),
    limbOf([410, 460], [510, 530], [600, 470]),
    limbOf([326, 560], [270, 610], [310, 668]),
    limbOf([400, 560], [490, 570], [480, 640]),
    pen(300, 686, 1, -16)(ellipse(0, 0, 50, 31, skin)),
    pen(498, 656, 1, -16)(ellipse(0, 0, 50, 31, skin)),
    draw(ellipse(362, 500, 90, 104, coat), ellipse(364, 516, 52, 62, skin)),
    monkeyHead(pen(396, 296, 1, 10), { mood: 'laughing', gaze: [1, 0.3] }),
    banana(pen(626, 424, 1, 8)),
    draw(ellipse(610, 478, 38, 34, skin)),
  );
}

function hippo() {
  const coat = '#C7A8F0',
    at = pen(350, 330, 1, -6);
  return page(
    air(),
    waves(490, SEA),
    pen(630, 330, 1, 12)(rect(-70, -200, 60, 104, 10, BUTTER), crease('M-70 -166h30M-70 -132h30')),
    pen(630, 330, 1, 12)(rect(-22, -216, 46, 136, 22, CHERRY) + rect(-17, -120, 34, 210, 17, CHERRY)),
    draw(path(limb([500, 560], [620, 540], [616, 420], 96, 80), coat), crease('M600 382v22M628 382v22')),
    draw(ellipse(356, 610, 226, 190, coat)),
    both(side => at.on(side * 104, -150, 1, side * 36)(ellipse(0, -14, 34, 46, coat), crease('M0 0V-26'))),
    at(ellipse(0, -50, 136, 124, coat)),
    at(
      path(whole('M0 80L140 80C140 190 80 226 0 226'), coat),
      path(whole('M0 80L104 80C104 160 60 192 0 192'), '#F2788F'),
    ),
    both(side => at(rect(side * 48 - 20, 80, 40, 64, 14, PAPER))),
    at(path(whole('M0 -20Q36 -20 54 -32C110 -60 184 -10 182 44C180 110 90 108 0 108'), '#DCC8F7')),
    face(at.on(0, -84, 0.86), { gap: 62, mouthAt: false, gaze: [0, -0.6], nostrils: [92, 112, INK] }),
    songbird(pen(330, 106, 1, -6), BUTTER),
    draw(puff(140, 630, 76, 44, 8, PAPER)),
    draw(puff(580, 640, 70, 40, 8, PAPER)),
    waves(650),
    each(
      [
        [76, 380, 34],
        [90, 230, 44],
        [130, 100, 28],
        [530, 70, 30],
      ],
      (x, y, r) => draw(circle(x, y, r, PAPER), crease(`M${x - r * 0.55} ${y}q0 ${-r / 2} ${r / 2} ${-r * 0.55}`)),
    ),
  );
}

function tiger() {
  return page(
    air(LAGOON),
    hill(540, 40),
    draw(
      path(limb([190, 460], [30, 440], [96, 280], 56), MANGO),
      each(
        [
          [56, 322, -78, 0.56],
          [56, 376, -100, 0.56],
          [90, 440, -140, 0.56],
        ],
        stripe,
      ),
    ),
    fourLegs(draw, {
      coat: MANGO,
      trunk: rect(140, 400, 380, 196, 96, MANGO),
      far: [
        [[260, 550], [280, 620], [296, 660], 80, 70],
        [[480, 520], [580, 540], [600, 610], 80, 74],
      ],
      near: [
        [[206, 520], [180, 610], [140, 670], 116, 76],
        [[426, 540], [436, 610], [446, 676], 96, 78],
      ],
      marks:
        ellipse(320, 610, 76, 56, PAPER) +
        each(
          [
            [206, 414, -16],
            [262, 400, -4, 1.3],
            [318, 400, 0, 1.3],
            [146, 560, -70, 0.7],
            [126, 610, -64, 0.6],
            [390, 620, -90, 0.6],
          ],
          stripe,
        ) +
        crease('M128 706v-22M154 706v-22M436 714v-22M462 712v-22'),
    }),
    tigerHead(pen(476, 310, 1.04, 7), { mood: 'laughing', gaze: [-0.8, -0.6] }),
    butterfly(pen(170, 130, 1, -14), SKY),
    cloud(660, 70, 56),
  );
}

function kangarooHead(at, coat, { inEar, ...looks }) {
  return (
    both(side =>
      at.on(
        side * 46,
        -56,
        1,
        side * 28 - 8,
      )(
        path(whole('M0 -132C66 -100 60 -30 24 10L0 10'), coat),
        inEar ? path(whole('M0 -96C28 -76 26 -44 0 -14'), inEar) : '',
      ),
    ) +
    at(ellipse(0, 0, 100, 90, coat) + path('M-30 80Q40 110 100 84C146 62 140 14 90 -14Z', coat)) +
    face(at.on(6, -14, 0.7), { gap: 60, mouthAt: false, gaze: [1, 0], ...looks }) +
    mouth(at.on(62, 46, 0.95, -6), { kind: 'open', nose: INK })
  );
}
function kangaroo() {
  const coat = '#E3A066',
    haunch =
      'M-84 -10C-84 -100 50 -110 66 -20Q70 30 10 70L96 128C134 150 108 196 68 178L-70 120Q-100 104 -74 72L-52 52Q-84 30 -84 -10Z';
  return page(
    air(),
    sun(104, 104),
    draw(puff(640, 690, 70, 56, 8, LEAF)),
    hill(690, 10, SAND),
    draw.flat(crease('M60 640Q80 600 120 586M120 650Q134 622 160 612')),
    draw(path(limb([450, 330], [560, 340], [616, 280], 56, 50), coat)),
    draw(path(limb([370, 330], [270, 330], [236, 250], 56, 50), coat)),
    draw(
      path(
        'M370 250C330 320 250 340 210 410C160 440 90 410 50 340Q28 328 28 358C40 480 150 530 260 530C400 600 530 540 526 440C520 370 490 330 480 250Z',
        coat,
      ),
    ),
    kangarooHead(pen(514, 436, 0.64, 12), BOARDS, {}),
    draw(path('M400 470Q480 528 590 490C600 600 470 636 400 580Q370 530 400 470Z', CREAM)),
    pen(296, 476)(path(haunch, coat), crease('M104 172l-30 -16')),
    kangarooHead(pen(430, 214, 1, -2), coat, { inEar: BLUSH, lashes: true }),
    cloud(660, 110, 56),
  );
}

module.exports = {
  elephant_ball: elephant(),
  giraffe_tree: giraffe(),
  monkey_banana: monkey(),
  hippo_bath: hippo(),
  tiger_walk: tiger(),
  kangaroo_jump: kangaroo(),
};
