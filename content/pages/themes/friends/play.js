// What the cast does on a fine day.
const { INK, path, circle, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BUTTER, MINT, SKY, GRAPE, pen, each, limb } = require('../../../look/pen');
const { FRIENDS } = require('../../../look/cast');
const { LAGOON, WALL, BOARDS, WOOD, draw, page, air, floor, hill, heart, thread, tree } = require('../../scenery');
const { linedEars } = require('../../drawings/cast');
const { snail } = require('../../drawings/creatures');
const { crease } = require('../../drawings/marks');
const { carrot } = require('../../drawings/plants');
const { player } = require('../../drawings/players');
const { balloon, present, note, ribbon } = require('../../drawings/toys');
const { sun, happyCloud } = require('../../drawings/weather');

function balloons() {
  return page(
    air(),
    happyCloud(pen(124, 80)),
    hill(722, 20),
    tree(640, 730, 0.66),
    each(
      [
        [476, 110, 0, SKY],
        [646, 310, 56, BUTTER],
        [640, 130, 28, CHERRY],
      ],
      (x, y, turn, fill) => thread(`M468 412L${x} ${y}`) + balloon(pen(x, y, 1.06, turn), fill),
    ),
    player(pen(246, 670, 0.74, 6), 'bear', {
      mood: 'laughing',
      tilt: -18,
      gaze: [1, -0.6],
      tail: false,
      legs: [36, 10],
      arms: [
        [-250, -200],
        [256, -380],
      ],
    }),
  );
}

function foxKite() {
  return page(
    air(),
    hill(660, 10),
    thread('M192 262C150 320 100 340 96 400S110 500 80 560M160 190L276 436'),
    each(
      [
        [108, 364, 24, BUTTER],
        [98, 480, 0, PINK],
      ],
      ribbon,
    ),
    pen(
      140,
      146,
      1,
      -24,
    )(path('M0 -120L104 -30L0 130L-104 -30Z', CHERRY), path('M0 -30V-130H120V-30ZM0 -30V140H-120V-30Z', BUTTER)),
    player(pen(466, 706, 0.8, 4), 'fox', {
      mood: 'laughing',
      tilt: 4,
      facing: -0.4,
      gaze: [-1, -0.8],
      legs: [40, 44],
      wag: -8,
      arms: [
        [-266, -316],
        [250, -290],
      ],
    }),
    snail(pen(170, 720)),
  );
}

function barrow() {
  return page(
    air(),
    sun(pen(640, 110)),
    hill(670, 10),
    each(
      [
        [460, 480, -2],
        [624, 484, 6],
      ],
      (x, y, turn) => carrot(pen(x, y - 30, 1.1, turn)),
    ),
    player(pen(196, 716, 0.8, 2), 'rabbit', {
      mood: 'laughing',
      gaze: [1, 0.2],
      ears: [4, 10],
      legs: [24, 18],
      tail: false,
      front: [false, true],
      arms: [
        [-180, -190],
        [150, -200],
      ],
      carried: draw(path(limb([320, 566], [440, 580], [590, 640], 38), WOOD) + rect(432, 600, 38, 112, 16, WOOD)),
    }),
    draw(path('M370 510H706L650 630H420Z', SKY)),
    draw(rect(350, 490, 376, 42, 21, MINT)),
    draw(circle(600, 660, 66, CHERRY), circle(600, 660, 24, BUTTER)),
  );
}

function guitarist() {
  const at = pen(340, 586, 0.9, -14),
    guitar =
      at(rect(60, -24, 260, 48, 0, WOOD)) +
      at.flat(stroke('M330 -56V56M362 -56V56', INK, 13)) +
      at(rect(304, -36, 84, 72, 16, CHERRY)) +
      at(
        path(
          'M-150 0C-150 -120 -40 -116 0 -76Q20 -64 44 -78C140 -100 140 100 44 78Q20 64 0 76C-40 116 -150 120 -150 0Z',
          CHERRY,
        ),
        circle(20, 0, 36, BUTTER),
        crease('M-66 -30V30'),
      );
  return page(
    air(WALL),
    floor(670),
    player(pen(330, 712, 0.86), 'cat', {
      mood: 'wink',
      tilt: -9,
      tail: false,
      tummy: '',
      legs: [14, 20],
      steps: [-14, -14],
      arms: [
        [-240, -270],
        [216, -226],
      ],
      carried: guitar,
      grips: [false, true],
    }),
    each(
      [
        [580, 140, GRAPE],
        [660, 290, SKY],
        [80, 670, PINK],
      ],
      (x, y, fill) => note(pen(x, y), fill),
    ),
  );
}

function pandaGift() {
  return page(
    air(LAGOON),
    floor(620),
    player(pen(290, 690, 0.92), 'panda', {
      sitting: true,
      tail: false,
      mood: 'laughing',
      tilt: -10,
      gaze: [1, 0.3],
      arms: [
        [-250, -200],
        [260, -160],
      ],
    }),
    present(pen(576, 600, 2.3), CHERRY),
    heart(600, 110, 110, 14),
    heart(670, 240, 76, 20),
    heart(70, 80, 76, -16),
  );
}

function bestFriends() {
  const plank = pen(375, 600, 1, -9);
  return page(
    air(),
    hill(706, 6),
    draw(path('M375 590L446 730H304Z', CHERRY)),
    plank(rect(-340, -14, 680, 46, 22, BOARDS)),
    player(plank.on(-170, -10, 0.68), 'bear', {
      sitting: true,
      tail: false,
      mood: 'laughing',
      tilt: 10,
      gaze: [1, 0],
      inEar: FRIENDS.bear.coat,
      arms: [
        [-190, -130],
        [250, -170],
      ],
    }),
    player(plank.on(186, -10, 0.64), 'rabbit', {
      sitting: true,
      tail: false,
      mood: 'giggle',
      tilt: 6,
      ...linedEars([0, 6]),
      arms: [
        [-280, -170],
        [200, -170],
      ],
    }),
    heart(330, 120, 130, -8),
  );
}

module.exports = {
  bear_balloon: balloons(),
  fox_kite: foxKite(),
  bunny_carrots: barrow(),
  cat_guitar: guitarist(),
  panda_gift: pandaGift(),
  best_friends: bestFriends(),
};
