// Magic, and those who live in the enchanted wood.
const { INK, PAPER, path, circle, ellipse, rect } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, BUTTER, LEAF, SKY, GRAPE, CREAM } = require('../../../look/pen');
const { pen, each, both, whole, limb, puff, motif } = require('../../../look/pen');
const { mouth } = require('../../../look/cast');
const { PATTERN } = require('../../../look/wardrobe');
const { LAGOON, DUSK, WOOD, SILVER, draw, page, air, hill, moon, star } = require('../../scenery');
const { COATS, SKIN, mouseHead } = require('../../drawings/heads');
const { arch } = require('../../drawings/landmarks');
const { crease } = require('../../drawings/marks');
const { toadstool } = require('../../drawings/plants');
const { player, wand } = require('../../drawings/players');
const { bubble } = require('../../drawings/weather');

// Both trail behind whoever flies to the right
const fairyWings = at =>
  at(
    path('M-40 -300C-170 -330 -350 -290 -330 -170C-300 -70 -120 -140 -40 -300Z', LAGOON),
    circle(-262, -206, 32, PAPER),
  ) +
  at(
    path('M-40 -290C-120 -500 -400 -640 -420 -460C-430 -320 -220 -250 -40 -290Z', BLUSH),
    circle(-330, -440, 44, PAPER),
  );
const petals = at =>
  at(
    path(
      'M-80 -310H80Q160 -260 176 -180Q120 -170 92 -200Q80 -140 0 -130Q-80 -140 -92 -200Q-120 -170 -176 -180Q-160 -260 -80 -310Z',
      PINK,
    ),
    crease('M-92 -200Q-80 -260 -44 -300M92 -200Q80 -260 44 -300'),
  ) + at(path(PATTERN.bodice(-300), BUTTER));
function fairy() {
  return page(
    air(DUSK),
    hill(700, 10),
    player(pen(358, 640, 0.74, 4), 'lamb', {
      tail: false,
      mood: 'wink',
      tilt: -10,
      legs: [10, 36],
      steps: [-16, -10],
      arms: [
        [-200, -190],
        [276, -214],
      ],
      back: fairyWings,
      wear: petals,
      holds: [null, paw => wand(paw.on(0, 0, 1.1, 20))],
    }),
    moon(90, 90),
    star(660, 80, 84, 10),
    star(640, 630, 80, -10),
    toadstool(pen(90, 736, 0.9)),
  );
}

const wizardHat = at =>
  at(
    path('M-116 -100C-80 -190 -50 -290 20 -310Q90 -320 130 -260Q80 -270 66 -250Q84 -170 116 -100Z', SKY),
    motif(STAR, -2, -190, 84, BUTTER),
  ) + at(path(limb([-176, -76], [0, -130], [176, -76], 50), SKY));
const beard = at =>
  at(path(whole('M0 64Q40 64 70 92Q130 110 160 50C170 120 130 160 100 170Q96 220 50 226Q34 262 0 280'), PAPER)) +
  mouth(at.on(0, 96), { kind: 'open' }) +
  at(ellipse(0, 52, 30, 26, BLUSH));
function wizard() {
  return page(
    air(DUSK),
    hill(600, 10),
    player(pen(240, 716, 0.76), 'bear', {
      tail: false,
      legs: false,
      coat: SKIN,
      eyesAt: -10,
      ear: false,
      marks: '',
      mouthAt: false,
      tilt: -5,
      gaze: [1, 0],
      sleeves: SKY,
      arms: [
        [-240, -230],
        [290, -310],
      ],
      wear: on =>
        on(
          path(whole('M0 -420L70 -420Q130 -280 170 -100Q90 -76 0 -76'), SKY),
          motif(STAR, -96, -150, 70, BUTTER),
          motif(STAR, 96, -150, 70, BUTTER),
        ),
      hat: [beard, wizardHat],
      holds: [null, paw => wand(paw.on(0, 0, 1.1, 16))],
    }),
    draw(puff(580, 540, 96, 44, 9, LEAF)),
    draw(ellipse(580, 630, 126, 88, '#8773A3') + both(side => rect(556 + side * 74, 680, 48, 50, 18, '#8773A3'))),
    draw(rect(454, 540, 252, 44, 22, GRAPE)),
    each(
      [
        [620, 440, 28],
        [684, 370, 36],
      ],
      bubble,
    ),
    moon(650, 110),
    star(470, 100, 84, 10),
  );
}

function mushroomHouse() {
  return page(
    air(),
    hill(600, 20),
    pen(570, 150, 1, 24)(rect(-30, -70, 60, 130, 0, SILVER) + rect(-42, -106, 84, 40, 12, SILVER)),
    draw(path('M160 300Q150 500 100 660Q110 712 350 712Q590 712 600 660Q550 500 540 300Z', CREAM)),
    draw(
      path('M40 300C50 130 200 40 350 40C500 40 650 130 660 300Q650 346 350 342Q50 346 40 300Z', CHERRY),
      each(
        [
          [140, 266, 44],
          [240, 144, 46],
          [440, 140, 40],
          [556, 260, 48],
        ],
        (x, y, r) => circle(x, y, r, PAPER),
      ),
    ),
    draw(circle(346, 246, 62, BUTTER), crease('M346 180V312M280 246H412')),
    draw(arch(244, 716, 74, 260, WOOD), circle(288, 600, 10, INK), motif(HEART, 244, 530, 64, PINK)),
    player(pen(520, 736, 0.54), 'hamster', {
      coat: COATS.mouse,
      belly: PAPER,
      girth: 1.2,
      tail: false,
      tilt: 6,
      arms: [50, [280, -290]],
      mask: on => mouseHead(on.on(0, -10, 1.34), { mood: 'laughing' }),
    }),
  );
}

module.exports = { fairy_wand: fairy(), mushroom_house: mushroomHouse(), wizard_stars: wizard() };
