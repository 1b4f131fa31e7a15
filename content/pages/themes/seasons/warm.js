// Spring and summer.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, MINT, SKY, GRAPE, CREAM } = require('../../../look/pen');
const { pen, times, each, polar, whole, limb, motif } = require('../../../look/pen');
const { FRIENDS, eye, face } = require('../../../look/cast');
const { SAND, SEA, BOARDS, WOOD, PINE, GOLD, draw, page, air, hill, waves, cloud, thread } = require('../../scenery');
const { head } = require('../../drawings/cast');
const { duckling, butterfly } = require('../../drawings/creatures');
const { merlons, arch } = require('../../drawings/landmarks');
const { crease } = require('../../drawings/marks');
const { leaf } = require('../../drawings/plants');
const { player } = require('../../drawings/players');
const { canopy } = require('../../drawings/toys');
const { sun, drop } = require('../../drawings/weather');

const paintedEgg = (at, fill, ...marks) =>
  at(path(whole('M0 -400C90 -400 150 -250 150 -150C150 -50 80 0 0 0'), fill), ...marks);
const brush = at =>
  at(path(whole('M0 -230C10 -200 50 -180 30 -126L0 -126'), PINK)) + at(rect(-21, -136, 42, 210, 18, SKY));
function easter() {
  return page(
    air(),
    hill(560, 20),
    paintedEgg(
      pen(566, 712, 1.04, 1),
      BUTTER,
      path(`M-180 -230${'l45 -40l45 40'.repeat(4)}v64${'l-45 -40l-45 40'.repeat(4)}Z`, PINK),
      each([-70, 4, 78], x => circle(x, -80 - Math.abs(x) / 7, 26, MINT)),
      motif(HEART, 0, -330, 70, GRAPE),
    ),
    player(pen(214, 704, 0.8), 'rabbit', {
      sitting: true,
      tail: false,
      mood: 'yum',
      tilt: 4,
      gaze: [1, 0.3],
      ears: [6, 14],
      arms: [
        [-170, -100],
        [220, -130],
      ],
      holds: [null, paw => brush(paw.on(0, 0, 1.1, 48))],
    }),
    butterfly(pen(600, 120, 0.94, 14), MANGO),
  );
}

function rainyDuck() {
  const at = pen(270, 310, 0.94, -10),
    boot = (x, y, turn) =>
      pen(x, y, 1, turn)(rect(-20, -130, 40, 100, 0, MANGO)) +
      pen(x, y, 1, turn)(path('M-38 -40H38L36 -4Q84 0 80 34Q78 46 62 46H-26Q-38 46 -38 32Z', CHERRY));
  return page(
    air(),
    hill(560, 10),
    draw(
      path(
        'M40 670C40 614 200 620 375 620S710 614 710 670C710 710 620 706 580 716C500 736 440 720 375 726C280 736 200 726 160 714C110 702 40 710 40 670Z',
        SEA,
      ),
    ),
    draw.flat(stroke('M486 140L500 500q2 36 -28 36', INK, 11)),
    canopy(pen(440, 186, [1.08, 0.9], 2), MINT, PAPER),
    boot(210, 648, 6),
    boot(350, 642, -14),
    draw(path(limb([350, 450], [430, 490], [496, 446], 70, 50), BUTTER)),
    at(path('M50 30H150Q156 90 100 90Q66 86 50 60Z', MANGO)),
    draw(
      circle(270, 310, 104, BUTTER) +
        path('M220 380C180 430 120 430 60 380C40 500 140 566 260 566C380 566 420 480 340 390Z', BUTTER),
    ),
    at(path('M70 -10C100 -16 114 8 152 2C200 -4 196 48 146 50Q90 54 50 32Q48 6 70 -10Z', MANGO)),
    eye(at.on(10, -18, 0.9), { gaze: [1, -0.4] }),
    draw(path('M280 460C250 430 200 460 140 456Q136 490 166 498Q180 536 230 530C280 524 300 486 280 460Z', GOLD)),
    duckling(pen(610, 640, 0.9, 0, true)),
    each(
      [
        [70, 90],
        [100, 230],
        [690, 280],
        [600, 350],
        [690, 430],
      ],
      drop,
    ),
  );
}

function beach() {
  const tower = (x, top) => draw(path(`M${x - 56} 700L${x - 48} ${top}${merlons(2, 34)}L${x + 56} 700Z`, BOARDS)),
    spade = at => at(rect(-19, -110, 38, 170, 18, SKY) + path(whole('M0 -240Q60 -210 56 -110L0 -104'), SKY));
  return page(
    air(),
    sun(pen(636, 112)),
    cloud(170, 84, 80),
    waves(460, SEA),
    hill(620, 10, SAND),
    player(pen(256, 704, 0.74), 'raccoon', {
      sitting: true,
      tail: false,
      mood: 'laughing',
      tilt: 6,
      gaze: [1, 0.4],
      inEar: FRIENDS.raccoon.coat,
      arms: [
        [-250, -110],
        [190, -110],
      ],
      holds: [paw => spade(paw.on(0, 0, 1.05, -7))],
    }),
    thread('M574 440V300'),
    draw(path('M574 296L684 334L574 372Z', CHERRY)),
    draw(path(`M500 700L510 430${merlons(3, 28)}L648 700Z`, BOARDS), arch(574, 702, 30, 100, WOOD)),
    each([490, 668], x => tower(x, 550)),
  );
}

function sunflowers() {
  const sunflower = (at, looks) =>
    at(
      path(
        'M' +
          times(
            12,
            i =>
              `${polar(88, i * 30)}Q${polar(134, i * 30 - 2)} ${polar(150, i * 30 + 15)}Q${polar(134, i * 30 + 32)} `,
          ) +
          '88,0Z',
        GOLD,
      ),
      circle(0, 0, 80, BOARDS),
    ) + face(at.on(0, -10, 0.56), { gap: 62, ...looks });
  return page(
    air(),
    hill(670, 10),
    leaf(pen(70, 700, 0.9, 56)),
    leaf(pen(680, 700, 0.9, -56)),
    draw(path(limb([150, 180], [40, 400], [70, 790], 40), PINE)),
    draw(path(limb([600, 180], [710, 400], [680, 790], 40), PINE)),
    sunflower(pen(160, 156, 0.92, 10), { gaze: [1, 1] }),
    sunflower(pen(590, 156, 0.92, -10), { mood: 'giggle' }),
    draw(ellipse(430, 520, 130, 84, FRIENDS.hamster.coat), ellipse(440, 490, 76, 50, CREAM)),
    each(
      [
        [556, 470, 30],
        [510, 440, 10],
      ],
      (x, y, turn) => pen(x, y, 1, turn)(ellipse(0, 0, 30, 48, BLUSH), crease('M-9 -48v20M9 -48v20')),
    ),
    head(pen(280, 436, 0.76, -16), 'hamster', { mood: 'asleep' }),
    draw(
      path('M76 420Q200 570 375 556Q550 560 674 420Q620 650 375 654Q130 650 76 420Z', CHERRY),
      path('M250 500L230 700H330V500ZM420 500V700H520L500 500Z', PAPER),
    ),
  );
}

module.exports = { easter_eggs: easter(), rainy_duck: rainyDuck(), beach_day: beach(), sunflower_summer: sunflowers() };
