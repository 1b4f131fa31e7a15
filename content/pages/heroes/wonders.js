// Heroes of fairy tales, of space and of long ago.
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, MINT, SKY, ICE, GRAPE, CREAM } = require('../../look/pen');
const { pen, each, both, pair, whole, limb, puff, motif } = require('../../look/pen');
const { FRIENDS, eye, mouth, face, friend } = require('../../look/cast');
const { PATTERN } = require('../../look/wardrobe');
const { lowerShell, upperShell } = require('../../games/falling/shell');
const { GRASS, DUSK, WALL, WOOD, draw, page, air, hill, cloud, moon, star, heart, flower } = require('../scenery');
const { SILVER, GOLD, crease, bar, heartOn, butterfly, happyCloud, happyStar, leaves } = require('./company');

function castle(draw) {
  const tower = side =>
    draw(rect(side * 62 - 28, -170, 56, 200, 0, PAPER)) + draw.on(side * 62, -170)(path('M-40 0L0 -96L40 0Z', GRAPE));
  return (
    draw(path('M-50 30V-130H-14V-108H14V-130H50V30Z', BLUSH)) +
    both(tower) +
    draw(path('M-22 30V-44C-22 -76 22 -76 22 -44V30Z', PINK))
  );
}
function princess() {
  const stand = pen(326, 686, 0.76),
    crown = head => head(path(whole('M0 -226L34 -176L84 -210L70 -116Q36 -104 0 -104'), GOLD)),
    gown = trunk =>
      trunk(PATTERN.bell(250, -66, 7, BLUSH)) +
      trunk(PATTERN.bell(186, -176, 5, PINK)) +
      trunk(path(PATTERN.bodice(-296), GRAPE), heartOn(0, -342, 76, PAPER));
  return page(
    air(),
    castle(pen(632, 362)),
    draw(path('M-20 620Q200 560 380 330Q560 330 770 400V770H-20Z', GRASS)),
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
      hat: crown,
      wear: gown,
      marks: '',
    }),
    happyStar(pen(90, 270, 0.84, -10)),
    heart(76, 80, 76, -14),
    flower(664, 700),
    leaves(pen(664, 716, 0.8)),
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
    spike = turn => skull.on(0, 0, 1, turn)(path('M-40 -120Q-30 -190 0 -204Q30 -190 40 -120Z', MANGO)),
    volcano = pen(650, 560);
  return page(
    air(WALL),
    volcano(puff(14, -214, 54, 42, 7, PAPER)),
    volcano(
      path('M-150 40L-40 -170Q0 -184 40 -170L150 40Z', DUSK),
      path('M-90 -200H90V-110Q50 -80 26 -116Q0 -70 -26 -116Q-50 -80 -90 -110Z', CHERRY),
    ),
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
  const LIME = '#93D957',
    suit = trunk => trunk(path(PATTERN.TUNIC, PAPER), motif(STAR, 0, -270, 116, MANGO)),
    float = pen(232, 706, 0.76, 3),
    alien = pen(596, 560, 0.96, -6),
    planet = pen(610, 130, 1, -18);
  return page(
    air(DUSK),
    planet(ellipse(0, 0, 124, 40, BUTTER)),
    planet(circle(0, 0, 72, PINK)),
    planet(path('M-124 0C-124 54 124 54 124 0L72 -8C60 14 -60 14 -72 -8Z', BUTTER)),
    draw(ellipse(420, 820, 520, 190, SILVER), ellipse(440, 706, 54, 22, GRAPE)),
    friend(float, 'rabbit', {
      mood: 'laughing',
      gaze: [0.8, 0],
      tilt: -5,
      ears: [8, 8],
      marks: '',
      arms: [56, [256, -270]],
      legs: [18, 14],
      paws: MANGO,
      tail: false,
      whiskers: false,
      wear: suit,
      hood: head => head(circle(0, -14, 210, ICE)),
    }),
    alien.flat(crease(pair('M26 -96Q28 -136 50 -150'))),
    alien(both(side => circle(side * 56, -160, 22, PINK))),
    alien(
      path(whole('M0 -104C66 -104 84 -40 92 20C98 60 84 80 66 92C90 136 20 140 20 100L0 100'), LIME) +
        path(limb([-70, 20], [-116, 10], [-124, -40], 38), LIME) +
        path(limb([70, 20], [116, 24], [122, 60], 38), LIME),
    ),
    eye(alien.on(0, -32, 1.15), { kind: 'round', gaze: [-1, 0], iris: MINT }),
    mouth(alien.on(0, 20, 0.8), { kind: 'wide', teeth: true }),
    star(500, 280, 76, 14),
    star(690, 290, 70, -8),
  );
}

function capes() {
  const hero = pen(290, 600, 0.72, 22),
    suit = trunk => trunk(path(PATTERN.TUNIC, SKY), motif(STAR, 0, -286, 140, BUTTER)),
    house = (x, top, fill) =>
      draw(rect(x - 58, top, 116, 300, 0, fill), rect(x - 22, top + 30, 44, 50, 12, BUTTER)) +
      pen(x, top)(path('M-72 0L0 -72L72 0Z', CHERRY));
  return page(
    air(),
    happyCloud(pen(118, 84, 0.92)),
    house(500, 650, PINK),
    house(660, 600, MINT),
    draw(
      path(
        'M400 370C260 300 170 420 36 390C20 460 80 480 56 550C50 600 110 610 110 670C250 690 330 600 430 470Z',
        CHERRY,
      ),
    ),
    friend(hero, 'raccoon', {
      mood: 'laughing',
      tilt: -18,
      gaze: [0.6, -0.3],
      arms: [50, [280, -420]],
      legs: [24, -10],
      tail: false,
      wear: suit,
      inEar: FRIENDS.raccoon.coat,
    }),
    star(670, 90, 100, 10),
    cloud(280, 706, 60),
  );
}

module.exports = { princess, broomRide, hatching, astronaut, capes };
