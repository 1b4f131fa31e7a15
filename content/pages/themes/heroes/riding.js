// Heroes on wheels and wings.
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../../look/parts');
const { CHERRY, PINK, MANGO, BUTTER, LEAF, MINT, SKY, ICE } = require('../../../look/pen');
const { pen, each, both, pair, limb, puff, motif } = require('../../../look/pen');
const { FRIENDS, face, paw } = require('../../../look/cast');
const { FAR, SAND, SEA, LAGOON, BOARDS, WOOD, SILVER, TYRE } = require('../../scenery');
const { draw, page, air, floor, hill, cloud, thread } = require('../../scenery');
const { head, friend, linedEars } = require('../../drawings/cast');
const { butterfly } = require('../../drawings/creatures');
const { bar, heartOn, crease } = require('../../drawings/marks');
const { carrot } = require('../../drawings/plants');
const { present } = require('../../drawings/toys');
const { wheel, trafficLight } = require('../../drawings/traffic');
const { sun, happyCloud } = require('../../drawings/weather');

const SEATED = { legs: false, tail: false };

function flight() {
  const plane = pen(368, 520, 1, -8),
    goggles = head =>
      head(path(limb([-140, -66], [0, -130], [140, -66], 36), WOOD)) +
      both(side => head.on(side * 47, -102)(circle(0, 0, 45, ICE), crease('M-24 -4Q-22 -22 -4 -24')));
  return page(
    air(),
    sun(pen(648, 104, 0.92)),
    cloud(104, 110, 66),
    happyCloud(pen(590, 686, 0.86)),
    plane(path('M-304 -20L-330 -120Q-330 -150 -298 -144Q-256 -130 -214 -40Z', SKY)),
    plane(path('M-40 -130C-110 -110 -130 -200 -236 -200L-214 -168L-232 -138C-150 -140 -130 -70 -40 -84Z', MINT)),
    friend(plane.on(24, 92, 0.74), 'fox', {
      ...SEATED,
      mood: 'laughing',
      gaze: [0.6, 0],
      tilt: 6,
      arms: [24, 24],
      tummy: '',
      hat: goggles,
    }),
    plane(path(limb([-46, -112], [20, -74], [92, -108], 38), MINT)),
    plane(ellipse(318, -66, 27, 72, BUTTER) + ellipse(318, 86, 27, 72, BUTTER)),
    plane(
      path(
        'M-300 -50Q-150 -60 -110 -56Q10 -14 130 -70C240 -80 296 -50 296 10' +
          'C296 90 200 124 60 124C-100 124 -290 50 -312 -30Q-316 -48 -300 -50Z',
        CHERRY,
      ),
      path('M206 -100Q166 20 206 140H320V-100Z', PAPER),
      motif(STAR, -186, 4, 84, BUTTER),
    ),
    plane(circle(310, 10, 36, SKY)),
    paw(plane.on(-74, -44, 0.8, 8), 'fox') + paw(plane.on(112, -56, 0.8, -14), 'fox'),
    plane(
      path('M-60 44Q20 20 104 40Q122 46 114 70C90 140 0 206 -80 204C-150 198 -110 90 -60 44Z', SKY),
      heartOn(-14, 112, 88, PAPER, 20),
    ),
    thread('M40 640l70 -10M76 686l100 -14'),
  );
}

const steeringWheel = draw => draw(circle(0, 0, 56, TYRE), circle(0, 0, 24, BUTTER));

function redCar() {
  const car = pen(380, 580, 1, -3);
  return page(
    air(),
    cloud(80, 62, 52),
    floor(590, SILVER),
    trafficLight(pen(672, 480)),
    steeringWheel(car.on(134, -120)),
    friend(car.on(-50, 46, 0.7), 'fox', {
      ...SEATED,
      mood: 'laughing',
      gaze: [0.8, 0],
      tilt: -3,
      arms: [
        [-330, -360],
        [196, -240],
      ],
    }),
    car(path('M176 -70L186 -190Q188 -206 204 -196Q252 -150 262 -60Z', PAPER)),
    car(
      path(
        'M-310 40C-322 -60 -270 -100 -170 -96Q-140 -66 -40 -66Q80 -66 120 -96C280 -104 330 -60 328 40Q328 76 290 76H-280Q-308 76 -310 40Z',
        CHERRY,
      ),
      ellipse(308, -26, 44, 34, BUTTER),
      motif(STAR, -4, 6, 108, PAPER),
    ),
    [-180, 172].map(x => wheel(car.on(x, 70), 76, PAPER)),
    [-300, 310].map(x => car(rect(x - 36, 40, 72, 40, 20, PAPER))),
  );
}

function tractor() {
  const body = pen(360, 586);
  return page(
    air(),
    sun(pen(94, 100, 0.82), 'giggle'),
    hill(560, 40, FAR),
    hill(690, 16, WOOD),
    draw(puff(620, 226, 40, 28, 6, PAPER)),
    draw(puff(640, 116, 62, 42, 7, PAPER)),
    body(rect(236, -260, 40, 130, 0, SILVER)),
    body(rect(222, -290, 68, 38, 14, CHERRY)),
    steeringWheel(body.on(134, -184)),
    friend(body.on(-50, -36, 0.62), 'rabbit', {
      ...SEATED,
      ...linedEars([10, 14]),
      mood: 'laughing',
      gaze: [0.7, 0],
      arms: [
        [-300, -370],
        [216, -250],
      ],
    }),
    body(
      path('M-200 -100H40L70 -146H280Q336 -146 336 -90V20Q336 44 310 44H-200Z', LEAF),
      rect(290, -110, 80, 60, 26, BUTTER),
    ),
    body(puff(-170, 6, 122, 122, 16, TYRE), circle(-170, 6, 82, BUTTER), circle(-170, 6, 34, CHERRY)),
    wheel(body.on(236, 62), 72),
    carrot(body.on(92, -46, 0.72, 66)),
  );
}

function helicopter() {
  const cabin = pen(474, 350, 1, 4);
  return page(
    air(),
    cabin(rect(-22, -290, 44, 100, 0, SILVER)),
    cabin(ellipse(-126, -286, 120, 23, BUTTER) + ellipse(118, -286, 112, 23, BUTTER)),
    cabin(circle(0, -286, 30, CHERRY)),
    cabin(rect(-100, 180, 36, 110, 0, SILVER) + rect(70, 180, 36, 110, 0, SILVER)),
    cabin(stroke('M-120 284H160Q200 284 214 254', TYRE, 36)),
    cabin(path(limb([-170, 70], [-300, 60], [-380, 0], 130, 44), CHERRY)),
    cabin.on(-384, -4, 1, -68)(ellipse(-58, 0, 54, 24, BUTTER) + ellipse(58, 0, 54, 24, BUTTER)),
    cabin(circle(-384, -4, 24, SKY)),
    cabin(ellipse(0, 0, 226, 212, ICE)),
    head(cabin.on(0, 0, 0.92, -5), 'panda', { mood: 'laughing', gaze: [-0.5, 0.4], inEar: FRIENDS.panda.limbs }),
    cabin(
      path('M-226 0Q-190 116 0 118Q190 116 226 0C250 150 130 226 0 226C-130 226 -250 150 -226 0Z', CHERRY),
      heartOn(0, 174, 72, PAPER),
    ),
    present(pen(96, 590, 0.94, -16)),
    present(pen(232, 676, 0.9, 12), MINT),
    cloud(110, 90, 70),
  );
}

function scooter() {
  const { coat } = FRIENDS.turtle,
    shell = pen(270, 480, 1, -6),
    helmet = at =>
      at(path('M-166 -52C-174 -240 174 -240 166 -52Q0 -104 -166 -52Z', MANGO), motif(STAR, 20, -138, 96, PAPER)),
    leg = (from, bend, [x, y]) =>
      draw(path(limb(from, bend, [x, y], 86, 70), coat), crease(`M${x + 2} ${y + 36}v-20m20 14v-18`));
  return page(
    air(),
    floor(700, SAND),
    thread('M30 290h70M60 240h100'),
    draw(bar([634, 670], [610, 460], 36, SILVER)),
    draw(rect(110, 612, 510, 42, 21, CHERRY)),
    each([150, 634], x => wheel(pen(x, 670), 56)),
    draw(path('M110 490Q60 510 24 490Q40 560 130 546Z', coat)),
    leg([200, 520], [196, 550], [206, 584]),
    leg([350, 510], [360, 550], [372, 584]),
    draw(path('M390 400Q460 380 480 300H590C600 360 596 420 590 470Q520 550 400 530Z', coat)),
    shell(
      path('M-180 0C-180 -270 180 -270 180 0Z', MINT),
      path('M-46 -144H46L80 -76L46 0H-46L-80 -76Z', LAGOON),
      crease(pair('M46 -144L76 -200M80 -76L180 -90')),
    ),
    shell(rect(-196, -10, 392, 48, 24, BUTTER)),
    draw(bar([580, 456], [676, 446], 38, SKY)),
    paw(pen(590, 456, 0.84), 'turtle'),
    head(pen(556, 252, 0.84, 6), 'turtle', { mood: 'laughing', gaze: [0.6, 0], hat: helmet }),
    butterfly(pen(130, 116, 0.88, -14)),
  );
}

function iceCreamVan() {
  const van = pen(364, 640),
    cone = pen(608, 236, 1.08, 10);
  return page(
    air(),
    floor(440, SEA),
    floor(620, SAND),
    cone(path('M-62 -50H62L12 110H-12Z', BOARDS), crease('M-34 0L12 46M34 0L-12 46')),
    cone(path('M-64 -70C-70 -170 70 -170 64 -70C90 -40 50 -20 34 -38Q0 -10 -34 -38C-50 -20 -90 -40 -64 -70Z', PINK)),
    face(cone.on(0, -96, 0.36), { mood: 'giggle' }),
    van(
      path(
        'M-320 -460H120V-310H190Q230 -310 246 -276L284 -190Q344 -176 344 -120V-30Q344 10 304 10H-290Q-320 10 -320 -30Z',
        LAGOON,
      ),
      path('M136 -270H186Q200 -270 208 -252L240 -176H136Z', PAPER),
      circle(332, -110, 38, BUTTER),
      rect(-284, -450, 368, 320, 0, BUTTER),
      heartOn(10, -46, 72),
    ),
    head(van.on(-100, -246, 0.8, -5), 'polarBear', { mood: 'laughing', marks: '', inEar: FRIENDS.polarBear.coat }),
    van(
      path(`M-296 -540H96L140 -464${'a48 40 0 0 1 -96 0'.repeat(5)}Z`, PINK),
      path('M-218 -540H-139L-148 -464V-400H-244V-464ZM-61 -540H18L44 -464V-400H-52V-464Z', PAPER),
    ),
    van(rect(-304, -140, 408, 38, 19, PINK)),
    [-226, 26].map(x => paw(van.on(x, -140, 0.86), 'polarBear', { paws: PAPER })),
    [-190, 210].map(x => wheel(van.on(x, 6), 68, PAPER)),
  );
}

// prettier-ignore
module.exports = { flight, redCar, tractor, helicopter, scooter, iceCreamVan };
