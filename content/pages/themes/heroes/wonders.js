// Heroes of fairy tales, of space and of long ago.
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, MINT, SKY, ICE, GRAPE, CREAM } = require('../../../look/pen');
const { pen, each, both, pair, whole, limb, motif } = require('../../../look/pen');
const { FRIENDS, face } = require('../../../look/cast');
const { PATTERN } = require('../../../look/wardrobe');
const { lowerShell, upperShell } = require('../../../games/falling/shell');
const { GRASS, DUSK, WALL, WOOD, SILVER, draw, page, air, hill, moon, star, heart } = require('../../scenery');
const { friend } = require('../../drawings/cast');
const { butterfly } = require('../../drawings/creatures');
const { castle, cottage, volcano } = require('../../drawings/landmarks');
const { bar, heartOn, crease } = require('../../drawings/marks');
const { leaves, flower } = require('../../drawings/plants');
const { player, tunic, crown } = require('../../drawings/players');
const { happyCloud, happyStar, ringed } = require('../../drawings/weather');

function princess() {
  const stand = pen(326, 686, 0.76),
    dress = trunk =>
      trunk(PATTERN.bell(250, -66, 7, BLUSH)) +
      trunk(PATTERN.bell(186, -176, 5, PINK)) +
      trunk(path(PATTERN.bodice(-296), GRAPE), heartOn(0, -342, 76, PAPER));
  return page(
    air(),
    castle(pen(622, 484, 0.66), GRAPE),
    draw(path('M-20 620Q200 590 380 470Q560 440 770 470V770H-20Z', GRASS)),
    stand(bar([-290, -230], [-320, -480], 40, MINT)),
    friend(stand, 'rabbit', {
      tilt: 3,
      ears: [30, 26],
      arms: [
        [-290, -280],
        [240, -220],
      ],
      legs: false,
      tail: false,
      hat: on => crown(on.on(0, -14, 0.9)),
      wear: dress,
    }),
    happyStar(pen(90, 270, 0.84, -10)),
    heart(76, 80, 76, -14),
    flower(pen(664, 716)),
  );
}

function broomRide() {
  const broom = pen(375, 600, 1, -10),
    robe = trunk =>
      trunk(
        path(whole('M0 -412L68 -412C100 -370 126 -260 140 -190Q70 -166 0 -166'), GRAPE),
        motif(STAR, 0, -282, 124, BUTTER),
      ),
    hat = head => {
      const on = head.on(6, -118, [0.74, 0.9], 4);
      return (
        on(ellipse(0, 0, 150, 38, GRAPE)) +
        on(
          path('M-90 -6C-72 -100 -32 -184 32 -192Q96 -192 124 -128Q88 -144 60 -132Q80 -72 90 -6Q0 22 -90 -6Z', GRAPE),
          stroke('M-100 -28Q0 0 100 -28', MINT, 46),
        )
      );
    };
  return page(
    air(DUSK),
    moon(100, 104),
    happyStar(pen(652, 110, 0.9, 12), 'giggle'),
    star(680, 330, 90, -10),
    star(66, 310, 84),
    happyCloud(pen(620, 676), 'asleep'),
    broom(path(limb([-200, -20], [60, -20], [330, -34], 40), WOOD)),
    broom(
      path('M-190 -50Q-270 -110 -340 -90Q-314 -56 -344 -20Q-314 14 -336 52Q-270 70 -190 10Z', BUTTER),
      crease('M-236 -40L-296 -54M-236 0L-296 14'),
    ),
    broom(rect(-210, -62, 44, 84, 18, CHERRY)),
    friend(broom.on(20, 70, 0.72), 'cat', {
      mood: 'wink',
      tilt: 2,
      arms: [
        [-290, -340],
        [230, -150],
      ],
      legs: [16, 24],
      tail: false,
      wear: robe,
      hat,
      ears: [16, 16],
    }),
  );
}

function hatching() {
  const SKIN = '#4FC9A8',
    egg = pen(370, 500, 2.3),
    skull = pen(366, 290, 1, -7),
    shell = {
      colour: PAPER,
      marks: each(
        [
          [-42, 50, 13, PINK],
          [4, 66, 15, BUTTER],
          [48, 44, 12, SKY],
        ],
        circle,
      ),
    },
    spike = turn => skull.on(0, 0, 1, turn)(path('M-40 -120Q-30 -190 0 -204Q30 -190 40 -120Z', MANGO));
  return page(
    air(WALL),
    volcano(pen(660, 566, 0.66)),
    hill(570, 40),
    draw(
      path(limb([240, 620], [80, 630], [62, 450], 130, 40), SKIN),
      circle(150, 600, 21, MANGO),
      circle(96, 556, 18, MANGO),
    ),
    draw(ellipse(370, 490, 126, 130, SKIN), ellipse(376, 500, 70, 100, CREAM)),
    [-84, -54, -24].map(spike),
    skull(
      path(
        'M0 -140C100 -140 140 -84 150 -36C216 0 206 136 26 136C-96 136 -152 80 -152 0C-152 -80 -92 -140 0 -140Z',
        SKIN,
      ),
    ),
    face(skull.on(20, -26, 1), { mood: 'laughing', gap: 64, iris: MANGO, mouthAt: 62, mouthSize: 1.05 }),
    skull.flat(crease('M22 22v6M50 22v6')),
    upperShell(skull.on(84, -116, 1.15, 28), { colour: PAPER, marks: circle(0, -52, 20, PINK) }),
    lowerShell(egg, shell),
    both(side => egg.on(side * 52, 2, 0.42, side * 16)(ellipse(0, 0, 42, 50, SKIN), crease('M-13 48V26M13 48V26'))),
    butterfly(pen(112, 116, 0.88, -16)),
    leaves(pen(650, 716, 0.9)),
  );
}

function astronaut() {
  const suit = trunk => trunk(path(PATTERN.TUNIC, PAPER), motif(STAR, 0, -270, 116, MANGO)),
    float = pen(232, 706, 0.76, 3),
    alien = pen(596, 560, 0.96, -6);
  return page(
    air(DUSK),
    ringed(pen(606, 126, 0.72, -18), MANGO, BUTTER),
    draw(ellipse(420, 820, 520, 190, SILVER), ellipse(440, 706, 54, 22, GRAPE)),
    friend(float, 'rabbit', {
      mood: 'laughing',
      gaze: [0.8, 0],
      tilt: -5,
      ears: [8, 8],
      arms: [56, [256, -270]],
      legs: [18, 14],
      paws: MANGO,
      tail: false,
      whiskers: false,
      wear: suit,
      hood: head => head(circle(0, -14, 210, ICE)),
    }),
    alien.flat(crease(pair('M26 -96Q28 -136 50 -150'))),
    alien(both(side => circle(side * 56, -160, 22, MINT))),
    alien(
      path(whole('M0 -104C66 -104 84 -40 92 20C98 60 84 80 66 92C90 136 20 140 20 100L0 100'), BLUSH) +
        path(limb([-70, 20], [-116, 10], [-124, -40], 38), BLUSH) +
        path(limb([70, 20], [116, 24], [122, 60], 38), BLUSH),
    ),
    face(alien.on(0, -26, 0.56), { mood: 'laughing', gap: 60, gaze: [-1, 0], iris: MINT }),
    star(500, 280, 76, 14),
    star(690, 290, 70, -8),
  );
}

function capes() {
  const hero = pen(300, 590, 0.78, 20),
    suit = tunic(SKY, motif(STAR, 0, -280, 130, BUTTER));
  return page(
    air(),
    happyCloud(pen(118, 84, 0.92)),
    hill(700, 10),
    cottage(pen(480, 730, 0.8), BLUSH),
    cottage(pen(654, 720, 0.9), BUTTER),
    draw(
      path(
        'M400 340C280 330 170 290 70 230C30 270 80 310 50 360C24 410 70 430 70 470C190 490 330 450 420 420Z',
        CHERRY,
      ),
    ),
    draw(
      path(limb([290, 490], [190, 610], [96, 600], 56, 110), FRIENDS.raccoon.coat),
      stroke('M170 510L226 640M104 520L112 680', '#8773A3', 40),
    ),
    player(hero, 'raccoon', {
      mood: 'laughing',
      tilt: -14,
      gaze: [0.6, -0.3],
      arms: [
        [-200, -200],
        [300, -400],
      ],
      legs: [6, 10],
      tail: false,
      wear: suit,
      inEar: FRIENDS.raccoon.coat,
    }),
    star(676, 84, 100, 10),
  );
}

module.exports = { princess, broomRide, hatching, astronaut, capes };
