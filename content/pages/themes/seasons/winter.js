// Snow, ice and Christmas.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../../look/parts');
const { CHERRY, PINK, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, CREAM } = require('../../../look/pen');
const { pen, each, pair, limb, puff, motif } = require('../../../look/pen');
const { FRIENDS, mouth, face } = require('../../../look/cast');
const { GRASS, SEA, DUSK, WALL, BOARDS, WOOD, draw, page, air, floor, hill, moon, star } = require('../../scenery');
const { head, BEAKED } = require('../../drawings/cast');
const { bird } = require('../../drawings/creatures');
const { fourLegs } = require('../../drawings/fourLegs');
const { SKIN } = require('../../drawings/heads');
const { cottage } = require('../../drawings/landmarks');
const { crease } = require('../../drawings/marks');
const { player, tunic, bobbleHat, scarf } = require('../../drawings/players');
const { present } = require('../../drawings/toys');
const { snowflake } = require('../../drawings/weather');

const snow = (y, rise = 30) => hill(y, rise, PAPER);

function snowman() {
  const at = pen(310, 286, 1, -7),
    twig = d => draw.flat(stroke(d, INK, 11));
  return page(
    air(),
    snow(560),
    cottage(pen(626, 630), BUTTER),
    twig('M170 480L60 390M100 422L44 440M100 422L96 362M440 460L560 300M524 348L580 336M524 348L512 290'),
    draw(
      ellipse(310, 560, 186, 160, PAPER),
      each([520, 586, 652], y => circle(314, y, 21, MINT)),
    ),
    scarf(pen(318, 404, 1.1, -4), CHERRY),
    at(ellipse(0, 0, 146, 126, PAPER)),
    face(at.on(0, -20, 0.88), { gap: 66, mouthAt: 78, mood: 'laughing', gaze: [1, -0.4] }),
    at(path('M0 2Q50 14 108 40Q50 48 0 44C-24 42 -24 2 0 2Z', MANGO)),
    at(path('M-76 -110L-90 -232Q0 -252 90 -232L76 -110Z', GRAPE), rect(-100, -168, 200, 70, 0, PINK)),
    at(rect(-132, -128, 264, 42, 21, GRAPE)),
    bird(pen(616, 216, 0.9, -6, true), CHERRY),
    each(
      [
        [80, 100],
        [500, 80],
        [680, 76, 0.8],
        [76, 250, 0.8],
      ],
      snowflake,
    ),
  );
}

const candyCane = at =>
  at(
    path('M-20 20V-170a64 64 0 0 1 128 0v14h-40v-14a24 24 0 0 0 -48 0V20Z', PAPER),
    path('M-30 -24L30 -44V-92L-30 -72ZM-30 -130L30 -150L44 -180V-250H-30Z', CHERRY),
  );
const stocking = at =>
  at(path('M-40 0H46V120Q46 176 -10 184L-50 186C-100 184 -100 116 -40 110Z', CHERRY)) +
  at(rect(-54, -30, 114, 54, 18, PAPER));
function christmasTree() {
  const tier = (top, foot, narrow, wide, bumps, fill) =>
    draw(
      path(
        `M${375 - narrow} ${top}Q${375 - wide * 0.6} ${foot - 60} ${375 - wide} ${foot}` +
          `q${wide / bumps} 56 ${(2 * wide) / bumps} 0`.repeat(bumps) +
          `Q${375 + wide * 0.6} ${foot - 60} ${375 + narrow} ${top}Z`,
        fill,
      ),
    );
  return page(
    air(WALL),
    floor(670),
    draw(rect(325, 540, 100, 170, 14, WOOD)),
    tier(400, 552, 130, 226, 5, LEAF),
    tier(230, 430, 80, 200, 4, GRASS),
    tier(90, 236, 10, 136, 3, LEAF),
    face(pen(375, 324, 0.8), { gap: 62, mood: 'laughing' }),
    each(
      [
        [375, 200, 25, CHERRY],
        [262, 404, 24, GRAPE],
        [488, 404, 24, MANGO],
        [236, 522, 27, BUTTER],
        [328, 516, 27, CHERRY],
        [422, 516, 27, SKY],
        [514, 522, 27, PINK],
      ],
      (...ball) => draw(circle(...ball)),
    ),
    star(375, 84, 124),
    present(pen(86, 676, 1.04, -4), CHERRY),
    present(pen(664, 676, 1.04, 4), SKY, PINK),
    candyCane(pen(100, 290, 1, -10)),
    stocking(pen(640, 90, 1, -6)),
  );
}

function sledge() {
  const at = pen(410, 610, 1, 14);
  return page(
    air(),
    draw(path('M-20 540Q300 590 770 700V770H-20Z', PAPER)),
    each([-130, 90], x => at(rect(x - 20, -40, 40, 90, 0, WOOD))),
    at.flat(stroke('M-230 56H190C280 56 290 -60 226 -66', CHERRY, 38)),
    at(rect(-220, -56, 400, 48, 22, BOARDS)),
    player(at.on(-40, -56, 0.74), 'polarBear', {
      sitting: true,
      tail: false,
      mood: 'laughing',
      tilt: -14,
      inEar: FRIENDS.polarBear.coat,
      feet: ICE,
      arms: [
        [-290, -260],
        [290, -290],
      ],
      carried: scarf(at.on(-40, -214, 0.8), CHERRY),
      hat: bobbleHat(MINT, BUTTER),
    }),
    draw.flat(crease('M40 400l110 28M30 460l130 32M60 520l70 18')),
    each(
      [
        [80, 90],
        [660, 90],
        [90, 250, 0.8],
        [200, 56, 0.7],
      ],
      snowflake,
    ),
  );
}

function skater() {
  const skate = at =>
    at.flat(stroke('M30 0V34M84 0V34M-4 34H116q22 0 22 -24', INK, 11)) +
    at(path('M4 -84H86V-60C130 -54 130 6 92 6H28C2 6 2 -24 4 -84Z', CHERRY));
  return page(
    air(),
    snow(530, 10),
    draw(path('M-20 610Q375 540 770 610V770H-20Z', SEA)),
    draw.flat(crease('M280 716C180 726 70 700 90 660C110 630 190 650 150 686')),
    player(pen(370, 676, 0.8, 8), 'penguin', {
      mood: 'laughing',
      tilt: -12,
      ...BEAKED,
      behind: false,
      tummy: ellipse(0, -290, 80, 96, PAPER),
      legs: [56, 4],
      steps: [10, -10],
      arms: [
        [-310, -290],
        [300, -350],
      ],
      shoes: skate,
      carried: scarf(pen(404, 440, 0.94, 2), BUTTER),
      hat: bobbleHat(PINK),
    }),
    each(
      [
        [90, 90],
        [660, 90],
        [680, 250, 0.7],
        [80, 250, 0.7],
      ],
      snowflake,
    ),
  );
}

function snowyFox() {
  const { coat } = FRIENDS.fox;
  return page(
    air(),
    snow(560),
    draw(
      path('M220 540C80 580 10 470 36 370Q50 310 40 250C150 270 220 350 190 430Q190 460 240 470Z', coat),
      path('M0 400L60 376L80 410L116 364L150 380L200 300L0 200Z', CREAM),
    ),
    draw(circle(596, 584, 124, PAPER), crease('M600 676q56 -10 80 -60M590 640q24 -4 40 -20')),
    fourLegs(draw, {
      coat,
      trunk: path('M180 540C170 460 260 430 320 380L440 400C460 500 390 560 330 590C270 630 190 620 180 540Z', coat),
      far: [
        [[300, 560], [350, 610], [380, 690], 100, 64],
        [[410, 420], [510, 410], [570, 460], 66, 60],
      ],
      near: [
        [[236, 560], [210, 640], [150, 690], 104, 64],
        [[370, 500], [430, 560], [496, 556], 76, 62],
      ],
      farMarks: crease('M386 722v-20M408 712l-6 -18'),
      marks: crease('M526 546h-22M524 568h-22M128 712l8 -18M150 722l2 -20'),
    }),
    scarf(pen(376, 396, 0.9, 4), SKY),
    head(pen(390, 270, 0.94, 5), 'fox', {
      mood: 'laughing',
      gaze: [1, 0.5],
      hat: on => bobbleHat(SKY)(on.on(0, -34, 0.76)),
    }),
    each(
      [
        [90, 90],
        [660, 100],
        [660, 320, 0.8],
      ],
      snowflake,
    ),
  );
}

const santaHat = at =>
  at(path('M-140 -90C-120 -240 60 -270 170 -200Q226 -160 226 -90L176 -90Q170 -120 140 -130V-90Z', CHERRY)) +
  at(path(limb([-136, -78], [0, -128], [136, -78], 58), PAPER)) +
  at(puff(208, -66, 34, 34, 7, PAPER));
function santa() {
  const at = pen(300, 640, 0.8);
  return page(
    air(DUSK),
    moon(650, 100),
    star(60, 70, 70, -12),
    draw(path('M-20 690Q375 630 770 690V770H-20Z', PAPER)),
    present(pen(602, 420, 1.2, 8), MINT, PINK),
    draw(
      path('M500 450Q600 480 704 456L680 506C750 600 730 700 610 704C490 704 470 600 530 504Z', WOOD),
      crease('M520 502Q600 530 690 504'),
      motif(STAR, 610, 610, 96, BUTTER),
    ),
    player(at, 'bear', {
      tail: false,
      legs: false,
      ear: false,
      marks: '',
      mouthAt: false,
      eyesAt: -6,
      tilt: -6,
      coat: SKIN,
      sleeves: CHERRY,
      arms: [
        [-280, -330],
        [260, -200],
      ],
      wear: tunic(CHERRY),
      hat: [
        on =>
          on(puff(0, 150, 146, 84, 11, PAPER)) +
          mouth(on.on(0, 94, 1.1), { kind: 'wide' }) +
          on(path(pair('M0 66C40 44 70 84 116 70C106 128 30 132 0 106Z'), PAPER)) +
          on(ellipse(0, 58, 30, 26, PINK)),
        santaHat,
      ],
    }),
    draw(rect(160, 580, 280, 200, 0, MANGO), crease('M160 680H440M254 610V680M346 610V680M300 680V760')),
    draw(rect(130, 550, 340, 66, 26, PAPER)),
  );
}

module.exports = {
  snowman_house: snowman(),
  christmas_tree: christmasTree(),
  sled_hill: sledge(),
  penguin_pond: skater(),
  snowy_fox: snowyFox(),
  santa_gifts: santa(),
};
