// Friends at play: music, sport, and what they like to hold.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE } = require('../../look/pen');
const { steps, each, both, mirrored, pair, whole, puff } = require('../../look/pen');
const { eye } = require('../../look/cast');
const { SUN, BROWN, BARK, TAN, LIME, SLATE, SILVER, spots } = require('../../look/shapes');
const { LAGOON } = require('../../pages/scenery');
const { CRUST, smile, starAt, heartAt, bloomAt, bars, bands, wheel } = require('../drawings/shapes');
const { standing, sitting, hugging, peeping } = require('./poses');
const hats = require('./hats');

const RAISED = [50, [104, 90]], // the right paw holds something up
  CHEERING = [112, 112];
const stick = (draw, top, fill = BROWN) => draw(rect(108, top, 16, 140 - top, 6, fill));
const note = (draw, x, y, fill) => draw.on(x, y)(path('M6 -68H50V-48H20V0H6Z', fill) + circle(0, 0, 20, fill));

module.exports = {
  // ---------- on the lap ----------
  heartPanda: hugging('panda', {}, draw => draw(heartAt(0, 126, 140, CHERRY))),
  readingFox: sitting(
    'fox',
    {
      arms: [
        [-100, 120],
        [100, 120],
      ],
    },
    draw =>
      draw(path(whole('M0 90L88 70L88 90L0 110'), PAPER)) +
      draw(
        path(whole('M0 104L100 84L100 160L0 178'), SKY),
        rect(-7, 90, 14, 100, 0, GRAPE),
        mirrored(starAt(50, 130, 24, BUTTER)),
      ),
  ),
  yarnKitten: sitting(
    'cat',
    { coat: SILVER, marks: '', arms: [40, [70, 96]] },
    draw =>
      draw.flat(stroke('M80 166Q0 196 -90 176', PINK, 14)) +
      draw(
        circle(104, 122, 54, PINK),
        stroke('M60 90Q120 100 140 160M96 66Q140 80 160 120M50 124Q90 130 104 176', CHERRY, 13),
      ),
  ),
  boneDog: sitting(
    'dog',
    {
      mood: 'glad',
      belly: '#F0B870',
      arms: [
        [-36, 96],
        [36, 96],
      ],
    },
    draw => draw(rect(-100, 104, 200, 32, 0, PAPER) + mirrored(spots(PAPER, 104, 102, 22, 104, 138, 22))),
  ),
  bambooPanda: sitting(
    'panda',
    { arms: RAISED, mood: 'yum' },
    draw =>
      draw(path('M120 -50Q140 -100 190 -96Q170 -50 120 -50ZM120 20Q150 -24 196 -10Q170 30 120 20Z', LEAF)) +
      draw(
        rect(102, -100, 26, 256, 6, LIME),
        steps(-56, 120, 56, y => rect(90, y, 50, 14, 0, LEAF)),
      ),
  ),
  carrotRabbit: hugging(
    'rabbit',
    { mood: 'yum', ears: [10, 40] },
    draw =>
      draw(path('M40 112L96 60L104 92L134 96L56 136Z', LEAF)) +
      draw(path('M34 88Q72 104 60 140L-96 112Q-106 98 -94 92Z', MANGO)),
  ),
  strawberryMouse: hugging(
    'mouse',
    {},
    draw =>
      draw(path(whole('M0 84C90 60 70 150 0 196'), CHERRY), spots(BUTTER, -26, 126, 8, 26, 126, 8, 0, 154, 8)) +
      draw(path('M-50 78H50L30 104L14 92L0 112L-14 92L-30 104Z', LEAF)),
  ),
  eggLamb: sitting('lamb', { arms: [40, [70, 90]] }, draw =>
    draw(
      ellipse(116, 110, 50, 62, SKY),
      stroke('M56 110l20 -16l20 16l20 -16l20 16l20 -16l20 16', BUTTER, 16),
      rect(60, 136, 120, 16, 0, PINK),
    ),
  ),
  starKoala: hugging('koala', { mood: 'asleep' }, draw => draw(starAt(0, 138, 76, SUN))),
  fishPenguin: sitting(
    'penguin',
    {
      arms: [
        [-44, 100],
        [44, 100],
      ],
    },
    draw =>
      draw(ellipse(-20, 124, 84, 40, MANGO) + path('M50 124L124 84V164Z', MANGO), rect(-10, 80, 18, 90, 0, PAPER)) +
      eye(draw.on(-70, 118, 0.3)),
  ),
  popcornMonkey: hugging(
    'monkey',
    { mood: 'glad' },
    draw =>
      draw(puff(0, 98, 52, 16, 8, BUTTER)) + draw(path('M-60 106H60L46 190H-46Z', PAPER), bars(-50, 50, 20, CHERRY)),
  ),
  appleBasket: sitting(
    'raccoon',
    {
      arms: [
        [-100, 120],
        [100, 120],
      ],
    },
    draw =>
      each(
        [
          [-56, CHERRY],
          [0, LIME],
          [56, CHERRY],
        ],
        (x, fill) => draw(circle(x, 106, 28, fill)),
      ) + draw(path('M-100 118H100L80 186H-80Z', CRUST), bands(138, 170, 16, BROWN)),
  ),
  bouquetCow: sitting(
    'cow',
    { arms: [40, [96, 120]] },
    draw =>
      draw(path('M76 70H176L124 170Z', LEAF)) +
      draw(bloomAt(140, 14, 36, GRAPE)) +
      draw(bloomAt(104, 64, 34, CHERRY)) +
      draw(bloomAt(164, 66, 34, SUN, CHERRY)),
  ),
  cameraTiger: sitting(
    'tiger',
    {
      mood: 'wink',
      arms: [
        [-80, 120],
        [80, 120],
      ],
    },
    draw =>
      draw(
        rect(-74, 86, 148, 84, 12, SKY) + rect(30, 74, 32, 20, 0, SKY),
        circle(0, 128, 34, PAPER),
        circle(0, 128, 21, SLATE),
      ),
  ),
  blocksPig: sitting(
    'pig',
    { shirt: SKY, arms: [40, [100, 70]] },
    draw =>
      each(
        [
          [98, LEAF],
          [40, SUN],
          [-18, CHERRY],
        ],
        (y, fill) => draw(rect(104, y, 62, 58, 4, fill), circle(135, y + 29, 13, PAPER)),
      ) + draw(path('M98 -18L135 -70L172 -18Z', GRAPE)),
  ),

  // ---------- music ----------
  drumElephant: standing(
    'elephant',
    {
      arms: [
        [-96, 100],
        [110, 100],
      ],
    },
    draw =>
      draw(
        rect(-76, 122, 152, 74, 14, CHERRY),
        rect(-80, 116, 160, 22, 0, PAPER),
        stroke('M-76 146l25 38l25 -38l26 38l26 -38l25 38l25 -38', SUN, 13),
      ),
  ),
  guitarFox: standing(
    'fox',
    {
      shirt: GRAPE,
      mood: 'glad',
      arms: [
        [-66, 116],
        [100, 96],
      ],
    },
    draw =>
      draw.on(-24, 140, 1, -20)(rect(0, -11, 170, 22, 0, BARK) + rect(160, -18, 40, 36, 6, BARK)) +
      draw.on(-24, 140, 1, -20)(spots(SKY, -20, 0, 50, 34, 0, 38), circle(12, 0, 18, INK)),
  ),
  accordionBear: standing(
    'bear',
    {
      hat: hats.cap(LEAF, LIME),
      arms: [
        [-104, 116],
        [104, 116],
      ],
    },
    draw =>
      draw(rect(-76, 84, 152, 74, 0, PAPER), bars(-62, 70, 18, SKY)) + draw(mirrored(rect(68, 76, 34, 90, 8, CHERRY))),
  ),
  trumpetMouse: standing('mouse', { shirt: CHERRY, arms: [50, [84, 80]] }, draw =>
    draw(
      path('M24 44H130Q160 40 182 4V104Q160 68 130 64H24Z', SUN) + steps(76, 110, 30, x => rect(x, 24, 14, 24, 0, SUN)),
    ),
  ),
  singingChick: standing(
    'chick',
    { mood: 'laughing', arms: [110, [90, 110]] },
    draw => draw(rect(96, 60, 22, 76, 8, GRAPE)) + draw(circle(107, 52, 26, SILVER)) + note(draw, 134, -42, CHERRY),
  ),
  headphonesTiger: peeping(
    'tiger',
    {
      rim: false,
      mood: 'glad',
      marks:
        ellipse(0, 96, 104, 66, PAPER) +
        path('M-16 -160H16V-64H-16Z', BARK) +
        mirrored(rect(36, -160, 30, 64, 0, BARK)),
      hood: head => head.flat(stroke('M-182 0C-200 -270 200 -270 182 0', GRAPE, 34)),
      hat: head => head(mirrored(ellipse(186, 6, 44, 62, GRAPE))),
    },
    undefined,
    draw =>
      draw(rect(-76, 40, 152, 90, 40, MANGO), mirrored(rect(44, 84, 50, 14, 0, BARK), rect(44, 112, 50, 14, 0, BARK))),
  ),
  // ---------- sport ----------
  tennisRabbit: standing(
    'rabbit',
    { shirt: PINK, arms: RAISED },
    draw =>
      draw.on(
        108,
        110,
        1,
        18,
      )(rect(-9, -70, 18, 80, 6, SKY) + ellipse(0, -120, 52, 62, SKY), ellipse(0, -120, 39, 49, PAPER)) +
      draw.flat(stroke('M134 -40V36M160 -44V30M112 -16H184M110 10H180', SKY, 12)) +
      draw(circle(-116, 30, 28, LIME)),
  ),
  footballLion: standing('lion', { shirt: SKY, legs: [0, 36], arms: [80, 80] }, draw =>
    draw(
      circle(134, 150, 44, PAPER),
      spots(SLATE, 134, 150, 15, 134, 106, 15, 92, 138, 15, 176, 138, 15, 108, 188, 15, 160, 188, 15),
    ),
  ),
  basketballMonkey: standing('monkey', { shirt: LEAF, mood: 'glad', arms: [70, [110, 90]] }, draw =>
    draw(circle(144, 116, 50, MANGO), stroke('M144 60V170M90 116H200', INK, 8)),
  ),
  skiingBear: draw =>
    standing(
      'bear',
      {
        shirt: LEAF,
        hat: hats.helmet(CHERRY, SUN),
        ...hats.BARE,
        mood: 'glad',
        arms: [
          [-96, 100],
          [96, 100],
        ],
      },
      at =>
        at.flat(stroke('M-96 90L-150 160M96 90L76 170', SLATE, 13)) +
        at.flat(stroke('M-130 196H130Q164 196 170 164', SUN, 22)),
    )(draw.on(0, 0, 1, 8)),
  snowmanCat: standing(
    'cat',
    { shirt: MINT, hat: hats.earmuffs(PINK), arms: [60, [100, 100]] },
    draw =>
      draw(circle(160, 132, 58, PAPER)) +
      draw(circle(160, 38, 50, PAPER)) +
      draw(rect(116, 76, 88, 20, 8, SKY)) +
      draw(path('M126 0L136 -50H184L194 0Z', CHERRY)) +
      smile(draw, 160, 32, 0.36, { gap: 60 }),
  ),
  skateboardDog: standing(
    'dog',
    { shirt: GRAPE, mood: 'glad', hat: hats.helmet(SKY, SUN), arms: [96, 76], legs: [14, 14] },
    draw => both(side => wheel(draw, side * 70, 218, 20, SUN)) + draw(rect(-120, 184, 240, 24, 12, CHERRY)),
  ),
  surfingKoala: standing('koala', { shirt: CHERRY, arms: [80, 100], legs: [16, 16] }, draw =>
    draw(ellipse(0, 196, 156, 24, SUN), rect(-160, 190, 320, 14, 0, MANGO)),
  ),
  hoopPig: standing(
    'pig',
    { shirt: BUTTER, arms: CHEERING },
    draw => draw.flat(stroke('M-120 128A120 32 0 0 0 120 128', GRAPE, 16)),
    draw => draw.flat(stroke('M-120 128A120 22 0 0 1 120 128', GRAPE, 16)),
  ),
  skippingLamb: standing(
    'lamb',
    {
      shirt: SKY,
      mood: 'glad',
      arms: [
        [-110, 100],
        [110, 100],
      ],
      legs: [20, 20],
    },
    draw => draw.flat(stroke('M-116 100C-170 270 170 270 116 100', CHERRY, 14)),
  ),
  jugglingRaccoon: standing('raccoon', { shirt: SUN, arms: CHEERING }, draw =>
    each(
      [
        [-134, -30, CHERRY],
        [-96, -126, SKY],
        [0, -140, LEAF],
        [96, -126, MANGO],
        [134, -30, GRAPE],
      ],
      (x, y, fill) => draw(circle(x, y, 26, fill)),
    ),
  ),
  strongHamster: standing(
    'hamster',
    {
      shirt: LIME,
      arms: [
        [-76, 116],
        [76, 116],
      ],
      legs: [14, 14],
    },
    draw => draw(rect(-130, 108, 260, 16, 0, SLATE)) + draw(mirrored(rect(108, 66, 44, 100, 14, SKY))),
  ),
  trophyTurtle: standing(
    'turtle',
    { mood: 'glad', arms: [110, [116, 100]] },
    draw =>
      draw.on(146, 0).flat(stroke(pair('M30 0C70 -10 66 40 26 40'), SUN, 14)) +
      draw.on(146, 0)(
        path(whole('M0 -20L40 -20C40 40 30 50 10 60L10 84L32 84L32 104L0 104'), SUN),
        starAt(0, 14, 22, CHERRY),
      ),
  ),
  bouncingFrog: sitting('frog', { mood: 'glad', arms: CHEERING }, undefined, draw =>
    draw(circle(0, 176, 84, CHERRY), starAt(0, 206, 40, BUTTER)),
  ),

  // ---------- in the open air ----------
  umbrellaPig: standing(
    'pig',
    { shirt: SUN, feet: CHERRY, arms: [50, [110, 96]] },
    undefined,
    draw =>
      draw(rect(108, -60, 14, 190, 0, BROWN)) +
      draw.on(115, -74)(
        path(whole('M0 -80C76 -80 120 -40 120 16Q90 -4 60 16Q30 -4 0 16'), SKY),
        ellipse(0, 16, 60, 100, PAPER),
        ellipse(0, 16, 20, 100, SKY),
      ),
  ),
  pinwheelCat: standing(
    'cat',
    { shirt: LEAF, arms: [50, [140, 110]] },
    draw =>
      stick(draw.on(44, 0), -20, PAPER) +
      [CHERRY, SKY, PINK, GRAPE]
        .map((fill, i) => draw.on(160, -20, 1, 90 * i)(path('M0 0V-80Q54 -60 40 -20Z', fill)))
        .join(''),
  ),
  lanternRabbit: standing(
    'rabbit',
    { shirt: SKY, arms: [50, [124, 66]] },
    draw =>
      draw.flat(stroke('M104 110C104 50 170 50 170 110', BROWN, 13)) +
      draw(rect(96, 96, 82, 92, 16, CHERRY), rect(108, 112, 58, 60, 4, BUTTER), ellipse(137, 146, 13, 20, MANGO)),
  ),
  bubblesElephant: sitting('elephant', { arms: [40, 40] }, draw =>
    each(
      [
        [134, 96, 24],
        [170, 20, 30],
        [130, -116, 36],
      ],
      (x, y, r) => draw(circle(x, y, r, LAGOON), circle(x - r / 3, y - r / 3, 11, PAPER)),
    ),
  ),
  candyFlossBear: standing(
    'polarBear',
    { shirt: GRAPE, mood: 'yum', arms: [50, [120, 100]] },
    draw =>
      stick(draw.on(24, 0), 20, TAN) + draw(puff(144, -6, 46, 58, 8, PINK), stroke('M120 -20q30 -24 44 10', BLUSH, 14)),
  ),
  iceCreamLion: standing(
    'lion',
    { shirt: MINT, mood: 'yum', arms: [50, [126, 110]] },
    draw =>
      draw(path('M110 54H178L144 146Z', CRUST)) +
      draw(circle(144, 36, 36, PINK)) +
      draw(circle(144, -12, 32, PAPER)) +
      draw(circle(144, -50, 14, CHERRY)),
  ),
  treeMouse: standing(
    'mouse',
    { shirt: CHERRY, mood: 'glad', arms: [50, [110, 70]] },
    undefined,
    draw =>
      draw.on(176, 0)(rect(-16, 150, 32, 38, 0, BROWN)) +
      draw.on(176, 0)(
        path(whole('M0 -90L46 -10L28 -10L70 70L46 70L92 156L0 156'), LEAF),
        spots(CHERRY, 10, 10, 13, -40, 130, 13, 50, 130, 13),
        spots(SUN, -6, 60, 13, 10, 110, 13),
      ) +
      draw(starAt(176, -94, 38, SUN)),
  ),
  kiteRaccoon: standing(
    'raccoon',
    { shirt: LEAF, mood: 'glad', arms: [60, [96, 100]], legs: [24, 0] },
    draw =>
      draw.cord('M100 100Q150 80 160 0', INK, 5) +
      draw.on(
        164,
        -60,
        1,
        10,
      )(path('M0 -76L58 -16L0 76L-58 -16Z', CHERRY), rect(0, -80, 60, 64, 0, SUN), rect(-60, -16, 60, 100, 0, SUN)),
  ),
  snowballFox: standing('fox', { shirt: LEAF, hat: hats.earmuffs(SKY), arms: [60, [84, 96]], mood: 'glad' }, draw =>
    draw(circle(140, 126, 64, PAPER), stroke('M110 160Q160 170 176 120', ICE, 14)),
  ),
  heartBalloonDog: standing(
    'dog',
    { shirt: SKY, arms: [50, [110, 96]] },
    draw => draw.cord('M112 96L156 -50', INK, 5) + draw(heartAt(160, -84, 120, CHERRY)),
  ),
  flowerBee: standing(
    'bee',
    { arms: [40, [130, 110]] },
    draw => stick(draw.on(38, 46), -30, LEAF) + draw(bloomAt(154, -6, 56, PINK)),
  ),
  sandpitTurtle: sitting(
    'turtle',
    { hat: hats.cap(CHERRY, SUN), arms: [[-104, 100], 40] },
    draw =>
      draw(rect(-122, 30, 14, 90, 0, SKY) + rect(-138, -10, 46, 54, 14, SKY)) +
      draw.flat(stroke('M76 100C76 40 156 40 156 100', SLATE, 13)) +
      draw(path('M68 96H164L150 172H82Z', CHERRY), starAt(116, 134, 26, SUN)),
  ),
  swingMonkey: sitting(
    'monkey',
    {
      shirt: CHERRY,
      mood: 'glad',
      arms: [
        [-120, 90],
        [120, 90],
      ],
    },
    undefined,
    draw =>
      draw(mirrored(rect(118, -110, 14, 260, 0, TAN))) +
      draw(rect(-146, 146, 292, 26, 10, SKY)) +
      draw(rect(-156, -130, 312, 28, 12, LEAF)),
  ),
};
