// Friends at work, and in fancy dress.
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE } = require('../../look/pen');
const { times, each, both, mirrored, pair, whole, puff } = require('../../look/pen');
const { SUN, BROWN, BARK, TAN, LIME, SLATE, SILVER, strand, spots } = require('../../look/shapes');
const { LAGOON } = require('../../pages/scenery');
const { ears } = require('../drawings/kin');
const { CRUST, RUST, starAt, bloomAt, bars, bands } = require('../drawings/shapes');
const { standing, sitting, peeping } = require('./poses');
const hats = require('./hats');

const HOLDING = [50, [116, 100]]; // the right paw holds something up
const pole = (draw, top, fill = BROWN) => draw(rect(118, top, 16, 186 - top, 6, fill));
const cape = fill => draw => draw(path('M-50 66H50L110 180H-110Z', fill));
const belt = (fill, buckle) => rect(-120, -270, 240, 44, 0, fill) + rect(-26, -274, 52, 52, 0, buckle);

module.exports = {
  // ---------- at work ----------
  firefighter: standing(
    'dog',
    { shirt: CHERRY, print: belt(SUN, SUN), hat: hats.helmet(CHERRY, SUN), arms: [50, [100, 110]] },
    draw =>
      draw.flat(stroke('M60 180Q110 180 112 110L130 84', SUN, 20)) +
      each(
        [
          [144, 36],
          [140, -26],
          [190, 0],
        ],
        (x, y) => draw.on(x, y)(path(whole('M0 -26C26 4 22 24 0 24'), SKY)),
      ),
  ),
  policeBear: standing(
    'bear',
    { shirt: SKY, print: belt(SLATE, SUN), hat: hats.peaked(SKY, SUN), arms: HOLDING },
    draw => pole(draw.on(14, -50), 60, SLATE) + draw(circle(144, 6, 46, CHERRY), rect(114, -4, 60, 20, 0, PAPER)),
  ),
  postRabbit: standing(
    'rabbit',
    { shirt: SUN, arms: [50, [90, 110]] },
    draw =>
      draw(rect(-96, 120, 66, 56, 10, BROWN)) +
      draw(rect(90, 40, 110, 76, 4, PAPER), stroke('M90 44L145 86L200 44', SKY, 13), circle(145, 86, 14, CHERRY)),
  ),
  doctorPanda: standing('panda', { shirt: MINT, arms: [110, [96, 110]] }, draw =>
    draw(rect(76, 116, 104, 76, 12, PAPER), path('M117 126h22v17h17v22h-17v17h-22v-17h-17v-22h17Z', LEAF)),
  ),
  painterMouse: standing(
    'mouse',
    { shirt: SKY, arms: [50, [90, 90]] },
    undefined,
    draw =>
      draw.flat(stroke('M126 110L112 184M186 110L200 184', BROWN, 15)) +
      draw(rect(98, 6, 116, 110, 4, PAPER), rect(150, 60, 14, 56, 0, LEAF), bloomAt(156, 50, 36, CHERRY)),
  ),
  cookPig: standing(
    'pig',
    {
      shirt: PAPER,
      hat: hats.toque,
      ...hats.BARE,
      arms: [
        [-90, 120],
        [90, 120],
      ],
    },
    draw =>
      draw(rect(-80, 116, 160, 76, 18, SKY), spots(PAPER, -44, 160, 12, 0, 160, 12, 44, 160, 12)) +
      draw(rect(-90, 104, 180, 22, 10, MANGO)),
  ),
  farmerCow: standing('cow', { shirt: LEAF, arms: [110, [104, 110]] }, draw =>
    draw(
      path('M104 186V110L120 84V60H164V84L180 110V186Z', ICE) + rect(112, 48, 60, 18, 6, CHERRY),
      rect(100, 124, 90, 34, 0, CHERRY),
    ),
  ),
  gardenerFrog: standing(
    'frog',
    {
      mood: 'glad',
      arms: [
        [-80, 120],
        [40, 92],
      ],
    },
    draw =>
      draw.flat(stroke('M-50 112C-116 84 -116 176 -50 170', SUN, 18)) +
      draw(strand(CHERRY, [40, 170, 34], [96, 156], [126, 100, 18])) +
      draw.on(130, 92, 1, 24)(rect(-28, -10, 56, 22, 6, SUN)) +
      draw(rect(-60, 92, 120, 100, 14, CHERRY), bloomAt(0, 150, 34, PAPER)),
  ),
  sailorPenguin: standing('penguin', { hat: hats.peaked(PAPER, SUN), behind: false, arms: [110, [104, 96]] }, draw =>
    draw
      .on(146, 0)
      .flat(stroke('M0 76V184M-30 106H30M-50 146Q-44 184 0 184Q44 184 50 146', CHERRY, 17), circle(0, 66, 20, CHERRY)),
  ),
  builderKoala: standing(
    'koala',
    { shirt: MANGO, hat: hats.helmet(SUN, MANGO), arms: [50, [120, 126]] },
    draw => draw(rect(126, 76, 20, 96, 6, BROWN)) + draw(rect(96, 56, 84, 40, 8, SKY)),
  ),
  schoolFox: standing(
    'fox',
    { shirt: SKY, arms: HOLDING, mood: 'glad' },
    draw =>
      draw.on(132, 0)(
        path('M-22 150V0L0 -56L22 0V150Z', SUN),
        rect(-30, -60, 60, 62, 0, TAN),
        rect(-30, -60, 60, 32, 0, SLATE),
        rect(-30, 124, 60, 30, 0, PINK),
      ),
    draw => draw(rect(-96, 76, 100, 86, 20, CHERRY)),
  ),
  detectiveRaccoon: standing(
    'raccoon',
    { shirt: CRUST, hat: hats.cap(CRUST, BROWN), arms: HOLDING },
    draw => draw.flat(stroke('M118 116L138 40', BROWN, 18)) + draw(circle(146, 6, 48, CHERRY), circle(146, 6, 33, ICE)),
  ),
  diverBear: standing('bear', {
    shirt: CHERRY,
    feet: SUN,
    legs: [30, 30],
    arms: [96, 96],
    hat: head =>
      head.flat(
        stroke('M-136 -40H136V56H40L0 24L-40 56H-136Z', SUN, 26),
        stroke('M60 110H170Q214 110 214 60V-170', LIME, 36),
      ),
  }),
  sweepCat: standing(
    'cat',
    { shirt: PINK, arms: [50, [112, 96]] },
    draw => pole(draw.on(0, -40), -20) + draw(path('M106 126H146L172 192H80Z', SUN), rect(90, 136, 80, 14, 0, CHERRY)),
  ),

  // ---------- in fancy dress ----------
  knight: standing(
    'fox',
    {
      shirt: SILVER,
      ...hats.BARE,
      hood: head =>
        head(path('M-10 -170C-20 -300 130 -300 170 -200Q80 -240 50 -170Z', CHERRY)) +
        head(rect(-196, -190, 392, 330, 150, SILVER)),
      hat: head => head(rect(-170, -150, 340, 80, 30, SLATE), bars(-100, 100, 40, SILVER)),
      arms: [50, [126, 100]],
    },
    draw =>
      pole(draw.on(16, 0), -10) +
      draw(path('M150 -10L214 20L150 50Z', SUN)) +
      draw.on(-60, 130)(path(whole('M0 -44L46 -44C46 20 30 40 0 56'), SKY), starAt(0, 0, 30, SUN)),
  ),
  wizard: standing(
    'raccoon',
    { shirt: GRAPE, hat: hats.wizard(GRAPE), ...hats.BARE, arms: HOLDING },
    draw => pole(draw.on(8, 0), 20) + draw(starAt(136, 16, 46, SUN)),
    cape(SKY),
  ),
  pirate: standing(
    'cat',
    {
      shirt: PAPER,
      print: bands(-380, -200, 46, CHERRY),
      ...hats.BARE,
      mood: 'wink',
      arms: [110, [90, 120]],
      hat: head =>
        head(path(whole('M0 -240C90 -240 110 -150 226 -140L170 -66L0 -80'), SLATE), starAt(0, -156, 54, PAPER)),
    },
    draw => draw(rect(84, 120, 100, 70, 14, BROWN), rect(80, 140, 110, 14, 0, SUN), rect(124, 140, 22, 30, 0, SUN)),
  ),
  cowboy: standing(
    'hamster',
    {
      shirt: SKY,
      print: belt(BARK, SUN),
      hat: [hats.brimmed(BROWN, CHERRY), hats.scarf(CHERRY)],
      ...hats.BARE,
      arms: [50, 110],
    },
    undefined,
    draw => draw.flat(stroke('M-150 186V40M-150 130Q-190 130 -190 84M-150 150Q-112 150 -112 112', LEAF, 26)),
  ),
  viking: standing(
    'bear',
    {
      shirt: LEAF,
      print: belt(BARK, SUN),
      ...hats.BARE,
      arms: [110, 50],
      hat: head =>
        head(mirrored(strand(PAPER, [130, -110, 64], [220, -130], [200, -230, 26]))) +
        head(hats.dome(190, SILVER), rect(-170, -106, 340, 40, 0, SUN)),
    },
    draw =>
      draw(
        circle(66, 134, 54, CHERRY),
        rect(56, 70, 20, 130, 0, PAPER),
        rect(0, 124, 130, 20, 0, PAPER),
        circle(66, 134, 18, SUN),
      ),
  ),
  king: standing(
    'panda',
    { shirt: SKY, hat: hats.crown, arms: HOLDING },
    draw => pole(draw.on(16, -40), 90, SUN) + draw(starAt(142, 44, 36, SUN)),
    cape(CHERRY),
  ),
  ballerina: standing(
    'pig',
    { shirt: SKY, hat: head => head(bloomAt(90, -116, 70, GRAPE)), arms: [116, 96], legs: [0, 50] },
    draw => draw(path('M-44 118H44L104 150Q0 176 -104 150Z', ICE), bars(-76, 80, 22, PAPER)),
  ),
  angel: standing(
    'lamb',
    {
      shirt: SKY,
      arms: [30, 30],
      hat: head => head.flat(stroke('M-90 -236a90 30 0 1 0 180 0a90 30 0 1 0 -180 0', SUN, 28)),
    },
    undefined,
    draw => draw(mirrored(path('M30 100Q90 30 170 40Q176 80 150 92Q156 124 120 126Q110 160 30 140Z', PAPER))),
  ),
  elf: standing(
    'hamster',
    {
      shirt: LEAF,
      print: belt(CHERRY, SUN),
      feet: CHERRY,
      hat: hats.pointed(LEAF, CHERRY),
      ...hats.BARE,
      arms: [110, [90, 120]],
    },
    draw =>
      draw.on(130, 112)(path(pair('M0 0L34 -30V0Z'), SUN)) +
      draw(rect(88, 112, 84, 76, 4, SKY), rect(121, 100, 18, 100, 0, SUN)),
  ),
  clown: standing('polarBear', {
    shirt: SUN,
    print: spots(SKY, 0, -320, 28, 0, -240, 28),
    feet: CHERRY,
    nose: CHERRY,
    mood: 'glad',
    ...hats.BARE,
    arms: [104, 104],
    legs: [22, 22],
    behind: ears(puff(166, -50, 56, 66, 7, MANGO)),
    hat: hats.cone(SKY, CHERRY),
  }),
  fairy: standing(
    'mouse',
    { shirt: PINK, arms: [60, [130, 90]] },
    draw =>
      draw(path('M-44 120H44L76 166H-76Z', PINK)) +
      draw(rect(140, 20, 14, 90, 0, GRAPE)) +
      draw(starAt(150, 14, 40, SUN)),
    draw => draw(mirrored(ellipse(84, 84, 54, 34, LAGOON), ellipse(80, 140, 40, 26, LAGOON))),
  ),
  merCat: peeping(
    'cat',
    { rim: false, hat: head => head(starAt(-110, -110, 60, CHERRY)) },
    undefined,
    draw =>
      draw(mirrored(strand('#FFC25E', [30, 84, 30], [76, 96], [100, 70, 28]))) +
      draw(
        strand(MINT, [0, 96, 92], [0, 220], [110, 160, 30]),
        rect(-60, 40, 120, 66, 0, '#FFC25E'),
        spots(LAGOON, -14, 130, 10, 20, 140, 10, 20, 172, 10),
      ) +
      draw(path('M104 166L116 106L140 146L182 156L130 186Z', GRAPE)),
  ),
  dinoSuit: standing(
    'hamster',
    {
      shirt: LEAF,
      print: ellipse(0, -280, 56, 80, BUTTER),
      limbs: LEAF,
      arms: [100, 100],
      mood: 'glad',
      ...hats.BARE,
      hood: head =>
        head(path('M-150 -120L-140 -250L-60 -190L0 -280L60 -190L140 -250L150 -120Z', CHERRY)) +
        head(ellipse(0, -20, 216, 180, LEAF)),
    },
    undefined,
    draw => draw(strand(LEAF, [20, 150, 56], [110, 190], [140, 130, 18])),
  ),
  strawberrySuit: sitting('polarBear', {
    shirt: LEAF,
    arms: [100, 100],
    ...hats.BARE,
    hood: head =>
      head(
        path(whole('M0 -220C200 -250 280 -20 170 130L0 170'), CHERRY),
        mirrored(spots(BUTTER, 190, -40, 16, 140, -140, 16)),
      ),
    hat: head => head(path(whole('M0 -290L20 -290L20 -240L130 -240L70 -196L80 -160L0 -190'), LEAF)),
  }),
  flowerSuit: standing('cat', {
    shirt: LEAF,
    limbs: LIME,
    arms: [90, 90],
    ...hats.BARE,
    hood: head => times(8, i => head.on(0, -10, 1, 45 * i + 22)(ellipse(0, -176, 74, 76, PINK))),
  }),
  sharkSuit: standing('cat', {
    shirt: SKY,
    print: ellipse(0, -280, 60, 90, PAPER),
    limbs: SKY,
    arms: [90, 90],
    mood: 'glad',
    ...hats.BARE,
    hood: head => head(path('M-70 -170Q-10 -300 70 -310Q40 -240 80 -170Z', SKY) + ellipse(0, -24, 220, 186, SKY)),
    hat: head => head(path('M-130 -130H130L96 -64L64 -116L32 -64L0 -116L-32 -64L-64 -116L-96 -64Z', PAPER)),
  }),
  robotSuit: standing(
    'fox',
    {
      shirt: SILVER,
      mood: 'glad',
      arms: [104, 104],
      ...hats.BARE,
      hood: head =>
        head(rect(-16, -260, 32, 100, 0, SLATE)) +
        head(circle(0, -270, 40, CHERRY) + mirrored(rect(190, -60, 50, 110, 10, CHERRY))) +
        head(rect(-200, -180, 400, 340, 30, SKY)),
    },
    draw => draw(rect(-56, 84, 112, 78, 6, SKY), spots(SUN, -26, 124, 13), spots(CHERRY, 26, 124, 13)),
  ),
  unicornCat: sitting(
    'cat',
    {
      coat: PAPER,
      marks: '',
      arms: [40, 110],
      hat: head => head(puff(0, -120, 70, 26, 6, PINK)) + head(path('M-40 -130L0 -300L40 -130Z', SUN)),
    },
    undefined,
    draw =>
      draw(strand(PINK, [-30, 130, 44], [-150, 160], [-130, 50, 56]), stroke('M-40 136Q-140 150 -128 30', SKY, 18)),
  ),
  trickOrTreat: standing(
    'dog',
    { shirt: LIME, arms: [100, [100, 110]], hat: hats.wizard(GRAPE) },
    draw =>
      draw.flat(stroke('M96 130C96 84 160 84 160 130', SLATE, 13)) +
      draw(
        ellipse(128, 154, 48, 38, MANGO),
        rect(100, 110, 14, 90, 0, RUST),
        rect(142, 110, 14, 90, 0, RUST),
        puff(128, 118, 26, 8, 6, PINK),
      ),
  ),
  batSuit: standing('fox', { shirt: GRAPE, mood: 'glad', arms: [96, 96] }, undefined, draw =>
    draw(path(whole('M0 70L170 30Q160 80 176 124Q136 110 120 156Q86 130 60 170L0 150'), SLATE)),
  ),
  butterflySuit: standing('rabbit', { shirt: GRAPE, arms: [40, 40] }, undefined, draw =>
    both(
      side =>
        draw(circle(side * 90, 150, 42, SKY), circle(side * 100, 156, 16, PAPER)) +
        draw(circle(side * 116, 66, 58, PINK), circle(side * 126, 66, 24, BUTTER)),
    ),
  ),
  partyKoala: standing('koala', { shirt: PINK, hat: hats.cone(SUN, CHERRY), arms: [112, 112], legs: [26, 0] }, draw =>
    draw(mirrored(starAt(126, 150, 28, SUN), starAt(110, -130, 28, SKY))),
  ),
};
