// The animals of hot countries.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, GRAPE, CREAM } = require('../../../look/pen');
const { pen, each, both, whole, limb, put, puff } = require('../../../look/pen');
const { eye, mouth, face } = require('../../../look/cast');
const { SAND, SEA, LAGOON, WALL, BOARDS, WOOD, PINE, GOLD } = require('../../scenery');
const { draw, page, air, hill, waves, cloud } = require('../../scenery');
const { bird, butterfly } = require('../../drawings/creatures');
const { fourLegs } = require('../../drawings/fourLegs');
const { COATS, SKIN, monkeyHead, stripe, tigerHead, giraffeHead } = require('../../drawings/heads');
const { crease } = require('../../drawings/marks');
const { leaf, tulip, branch } = require('../../drawings/plants');
const { sun, bubbles } = require('../../drawings/weather');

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
    at(
      ellipse(0, 0, 134, 126, coat) +
        path(
          'M60 10C110 20 150 60 196 46C236 30 238 -20 230 -62Q260 -80 294 -62C304 20 290 96 216 118C150 134 90 100 40 80Z',
          coat,
        ),
      crease('M238 -6l28 2M224 30l24 18M184 48l4 30'),
    ),
    at.on(40, 0)(
      path('M-70 -80C-130 -180 -280 -150 -274 -30C-270 60 -200 130 -150 110Q-100 90 -80 50Z', coat),
      path('M-90 -50C-140 -130 -236 -110 -232 -28C-228 30 -186 76 -156 66Q-110 50 -90 20Z', BLUSH),
    ),
    eye(at.on(44, -30), { gaze: [1, -0.8] }),
    mouth(at.on(44, 44, 0.85, 14), { kind: 'wide' }),
    draw(
      circle(622, 130, 96, PAPER),
      path('M622 20C558 80 558 180 622 240H500V20Z', CHERRY),
      path('M622 20C686 80 686 180 622 240H750V20Z', MINT),
    ),
    tulip(pen(660, 724, 0.9)),
  );
}
function giraffe() {
  const patch = (x, y, turn, size) =>
    put(x, y, size, turn, path('M-26 -14Q-4 -34 22 -22Q36 4 16 24Q-12 32 -28 12Z', MANGO));
  return page(
    air(),
    sun(pen(110, 110)),
    hill(610, 30, SAND),
    draw(path('M630 700Q660 520 646 300H696Q686 540 714 700Q672 714 630 700Z', WOOD)),
    draw(puff(690, 300, 130, 76, 12, LEAF)),
    draw.flat(stroke('M150 490Q100 490 84 550', INK, 8)),
    draw(path('M86 536C116 566 96 604 72 614C48 590 54 552 86 536Z', WOOD)),
    fourLegs(draw, {
      coat: GOLD,
      hoof: WOOD,
      trunk: path(
        'M130 520C130 460 200 450 270 446C330 430 350 320 370 170H456C440 300 440 420 436 500C430 580 350 590 280 584C200 590 130 580 130 520Z',
        GOLD,
      ),
      far: [
        [[236, 550], [246, 620], [256, 686], 56, 44],
        [[400, 530], [440, 610], [460, 686], 56, 44],
      ],
      near: [
        [[176, 530], [160, 620], [160, 698], 86, 46],
        [[362, 540], [362, 620], [362, 698], 76, 46],
      ],
      marks: each(
        [
          [402, 300, 0, 0.86],
          [394, 372, 140, 0.95],
          [380, 450, 70, 1.1],
          [290, 506, 20, 1.2],
          [200, 506, 100, 1.1],
          [372, 530, 160, 0.9],
        ],
        patch,
      ),
    }),
    giraffeHead(pen(424, 146, 0.8, 10), { mood: 'glad' }),
    bird(pen(170, 330, 0.9, -6)),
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
    bird(pen(330, 116, 0.92, -6), BUTTER),
    draw(puff(140, 630, 76, 44, 8, PAPER)),
    draw(puff(580, 640, 70, 40, 8, PAPER)),
    waves(650),
    bubbles([76, 380, 34], [90, 230, 44], [130, 100, 28], [530, 70, 30]),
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
      trunk: path(
        'M140 496Q140 400 236 400H424Q520 400 520 496Q520 570 460 594Q330 640 200 590Q140 560 140 496Z',
        MANGO,
      ),
      far: [
        [[230, 540], [230, 610], [222, 668], 90, 76],
        [[480, 520], [580, 540], [600, 610], 80, 74],
      ],
      near: [
        [[206, 520], [180, 610], [140, 670], 116, 76],
        [[426, 540], [436, 610], [446, 676], 96, 78],
      ],
      farMarks: crease('M214 704v-22M238 704v-20M588 646l-5 -21M614 636l-5 -21'),
      marks:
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
        ) + crease('M128 706v-22M154 706v-22M436 714v-22M462 712v-22'),
    }),
    tigerHead(pen(476, 310, 1.04, 7), { mood: 'laughing', gaze: [-0.8, -0.6] }),
    butterfly(pen(170, 130, 1, -14), SKY),
    cloud(660, 70, 56),
  );
}

// Half turned to the right, with a long nose
const kangarooHead = (at, coat, { inEar = coat, ...looks }) =>
  each(
    [
      [-50, -34],
      [30, 10],
    ],
    (x, turn) =>
      at.on(
        x,
        -56,
        1,
        turn,
      )(path(whole('M0 -146C64 -110 56 -30 24 10L0 10'), coat), path(whole('M0 -108C28 -86 26 -50 0 -20'), inEar)),
  ) +
  at(path('M-96 0C-96 -110 70 -116 96 -20C110 4 160 6 160 46C160 104 60 104 0 94C-60 84 -96 50 -96 0Z', coat)) +
  face(at.on(6, -16, 0.72), { gap: 56, mouthAt: false, gaze: [1, 0], ...looks }) +
  at.flat(ellipse(144, 26, 19, 15, INK)) +
  mouth(at.on(66, 40, 0.8, -4), { kind: 'open' });
function kangaroo() {
  const coat = '#E3A066',
    foot = (x, y) => path(limb([x, y], [x + 80, y], [x + 180, y + 12], 60, 48), coat);
  return page(
    air(),
    sun(pen(104, 104)),
    hill(640, 20, SAND),
    draw(foot(420, 660)),
    draw(
      path(
        'M340 240C330 330 260 380 230 490C180 570 110 570 50 520Q22 510 28 542C60 650 200 670 300 630C440 690 560 610 546 490C536 400 460 340 450 240Z',
        coat,
      ),
    ),
    kangarooHead(pen(526, 450, 0.62, 14), BOARDS, {}),
    draw(path('M410 500Q490 546 584 516C590 620 480 660 420 616Q390 560 410 500Z', CREAM)),
    draw(ellipse(300, 570, 88, 100, coat) + foot(276, 684), crease('M480 690h-26M476 708h-22')),
    draw(path(limb([330, 380], [330, 450], [400, 436], 54, 48), coat)),
    kangarooHead(pen(394, 214, 0.94, -2), coat, { inEar: BLUSH, lashes: true }),
    cloud(650, 110, 64),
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
