// Heroes in, on and by the water.
const { PAPER, path, circle, ellipse, rect } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, BLUSH, BUTTER, MINT, SKY, ICE, pen, each, both, whole, limb, puff } = require('../../../look/pen');
const { FRIENDS, mouth, face } = require('../../../look/cast');
const { HATS } = require('../../../look/wardrobe');
const { penguin } = require('../../../games/penguine_jump/penguin');
const { SEA, LAGOON, WALL, WOOD, GOLD, draw, page, air, floor, waves, cloud, thread } = require('../../scenery');
const { head, friend } = require('../../drawings/cast');
const { duckling, butterfly, fish, starfish } = require('../../drawings/creatures');
const { peak } = require('../../drawings/landmarks');
const { heartOn, crease } = require('../../drawings/marks');
const { bulrush, waterLily } = require('../../drawings/plants');
const { sun, snowflake, bubbles } = require('../../drawings/weather');

function bath() {
  const tub = pen(375, 0);
  return page(
    air(WALL),
    floor(650),
    bubbles([84, 100, 54], [184, 54, 28], [676, 84, 46], [694, 440, 30], [70, 250, 36]),
    friend(pen(404, 606, 0.82), 'lamb', {
      mood: 'laughing',
      tilt: 6,
      gaze: [-0.4, 0.2],
      arms: [
        [-250, -300],
        [250, -310],
      ],
      legs: false,
      tail: false,
    }),
    draw(puff(400, 540, 260, 40, 17, ICE)),
    both(side => tub(path(limb([side * 170, 670], [side * 176, 700], [side * 204, 706], 56, 40), GOLD))),
    tub(
      path(whole('M0 550L290 550C286 650 240 696 130 696L0 696'), MINT),
      heartOn(0, 640, 84),
      both(side => circle(side * 140, 636, 27, PAPER)),
    ),
    draw(rect(54, 532, 642, 50, 25, PAPER)),
    duckling(pen(124, 500, 1, -4)),
  );
}

function whale() {
  const sea = pen(340, 456, 1.46, -4),
    spout = pen(284, 300),
    gush = 'M-12 10C-12 -60 10 -170 96 -170C160 -170 176 -90 124 -74C90 -66 84 -104 62 -92Q30 -70 28 10Z';
  return page(
    air(),
    waves(470, LAGOON),
    spout(path('M0 0C-14 -100 -56 -150 -50 -206C-44 -270 44 -270 50 -206C56 -150 14 -100 0 0Z', PAPER)),
    both(side => spout.on(side * 12, 0, 1, 0, side < 0)(path(gush, SEA))),
    sea(
      path(
        'M-196 10C-196 -78 -120 -112 -36 -112C56 -112 96 -56 128 -32C146 -20 166 -26 170 -56' +
          'C136 -62 120 -90 122 -124Q172 -124 188 -92Q208 -124 254 -116C252 -80 236 -60 208 -54' +
          'C212 50 130 116 -20 116C-130 116 -196 90 -196 10Z',
        SKY,
      ),
      path('M-210 44Q-90 84 20 64T220 0V130H-210Z', PAPER),
      circle(34, -62, 14, ICE) + circle(70, -32, 12, ICE),
    ),
    sea.on(52, 50, 1.1, -4)(path('M-22 -8C-24 34 8 62 50 58C56 26 40 -2 18 -16Q-4 -22 -22 -8Z', SKY)),
    face(sea.on(-78, -18, 0.72), { gap: 72, mood: 'glad', lashes: true }),
    bubbles([66, 76, 40], [60, 290, 30], [520, 70, 32], [646, 116, 58], [270, 694, 30], [370, 700, 22]),
    fish(pen(608, 672, 0.92, 8, true)),
    starfish(pen(96, 676, 0.76, -12)),
  );
}

function fishing() {
  const seat = pen(236, 560, 0.68, -2),
    coat = FRIENDS.bear.coat;
  return page(
    air(),
    sun(pen(646, 104, 0.94)),
    waves(450, SEA),
    draw(path(limb([396, 390], [480, 240], [640, 256], 38, 30), WOOD)),
    friend(seat, 'bear', {
      gaze: [1, 0.4],
      mood: 'laughing',
      tilt: 4,
      arms: [
        [-260, -340],
        [240, -250],
      ],
      legs: false,
      tail: false,
      hat: HATS.sunHat,
      inEar: coat,
    }),
    draw(
      path('M36 470Q240 506 466 462C452 570 420 630 330 630H160C80 630 46 550 36 470Z', CHERRY),
      heartOn(250, 556, 70, PAPER),
    ),
    draw(path(limb([44, 470], [240, 508], [462, 462], 40), BUTTER)),
    waves(600, SKY),
    thread('M640 268V560'),
    draw(circle(640, 400, 36, CHERRY), rect(600, 400, 80, 40, 0, PAPER)),
    fish(pen(612, 590, 1.05, -34)),
    bubbles([90, 690, 30], [190, 696, 22], [400, 690, 28]),
  );
}

function iceFloe() {
  return page(
    air(),
    peak(pen(680, 580, 0.8)),
    waves(524, SKY),
    draw(path('M50 620H540V672L450 720L250 726L110 706L50 664Z', ICE)),
    draw(path('M50 626L120 586H490L540 626L450 674L250 680L110 660Z', PAPER)),
    each(
      [
        [84, 90],
        [540, 76],
        [672, 170],
      ],
      snowflake,
    ),
    penguin(pen(334, 404, 2.6, 5), {
      flippers: ['up', 'up'],
      feet: 'kicking',
      wind: 42,
      mood: 'laughing',
      beak: 0,
      gaze: [0.6, 0],
    }),
    fish(pen(636, 684, 0.76, 6, true)),
  );
}

function lilyPad() {
  const frog = pen(350, 640),
    { coat, belly, paws } = FRIENDS.frog,
    foot = (x, y, turn) => frog.on(x, y, 1, turn)(path(whole('M0 -30Q30 -30 52 4C62 30 32 36 22 22Q16 40 0 40'), paws));
  return page(
    air(),
    floor(520, SEA),
    bulrush(pen(60, 550), 320),
    draw(path('M60 620C60 500 620 500 620 610C620 670 520 706 400 712L350 680L310 714C170 710 60 680 60 620Z', MINT)),
    both(
      side => frog.on(side * 130, -90, 1, side * 24)(ellipse(0, 0, 62, 84, coat)) + foot(side * 176, -22, -side * 40),
    ),
    frog(path(whole('M0 -260L90 -260C130 -160 140 -10 0 -10'), coat), ellipse(0, -110, 62, 110, belly)),
    both(
      side =>
        frog(path(limb([side * 92, -190], [side * 96, -100], [side * 70, -20], 50, 44), coat)) + foot(side * 68, -8, 0),
    ),
    head(frog.on(0, -330, 1.16, 5), 'frog', {
      gaze: [0.6, -0.4],
      marks: crease('M-24 -34v6M8 -34v6') + both(side => ellipse(side * 122 - 8, 26, 26, 20, BLUSH)),
      mouthAt: false,
    }),
    mouth(frog.on(0, -330, 1.16, 5).on(0, 20, [2, 1]), { kind: 'open' }),
    butterfly(pen(634, 120, 0.9, 16)),
    cloud(100, 70, 64),
    waterLily(pen(644, 724)),
  );
}

module.exports = { bath, whale, fishing, iceFloe, lilyPad };
