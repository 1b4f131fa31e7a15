// Vehicles that have a job to do.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../../look/parts');
const { CHERRY, MANGO, BUTTER, LEAF, MINT, SKY, ICE } = require('../../../look/pen');
const { pen, times, steps, each, both, polar, pair, whole, motif } = require('../../../look/pen');
const { face } = require('../../../look/cast');
const { spots } = require('../../../look/shapes');
const { FAR, LAGOON, WOOD, GOLD, SILVER, STEEL, TYRE, page, air, floor, hill, cloud, heart } = require('../../scenery');
const { bird, butterfly } = require('../../drawings/creatures');
const { giraffeHead } = require('../../drawings/heads');
const { bar, crease } = require('../../drawings/marks');
const { carrot } = require('../../drawings/plants');
const { present } = require('../../drawings/toys');
const { wheel, wheels, beacon, leaningOut, holdingOn, road, trafficLight, cone } = require('../../drawings/traffic');
const { happyCloud } = require('../../drawings/weather');

function rescue() {
  const engine = pen(375, 636),
    ladder = pen(610, 450, 1, -52),
    basket = pen(376, 208);
  return page(
    air(),
    road(610),
    happyCloud(pen(624, 110)),
    bird(pen(116, 110, 0.9, -8), SKY),
    ladder(
      rect(-46, -300, 92, 350, 0, PAPER),
      steps(-220, -30, 56, y => crease(`M-46 ${y}h92`)),
    ),
    ladder.flat(stroke(pair('M46 50L46 -300'), INK, 13)),
    basket(path(whole('M0 0L126 0L112 74Q108 94 88 94L0 94'), GOLD)),
    holdingOn(basket.on(0, 0, 0.52), 'cat', { mood: 'laughing', tilt: -4 }),
    beacon(engine.on(-216, -290)),
    engine(
      path('M-326 10V-140Q-326 -290 -236 -290H-110Q-70 -290 -70 -250V-200H300Q326 -200 326 -170V10Z', CHERRY),
      path('M-290 -146Q-290 -256 -226 -256H-106V-146Z', ICE),
      ellipse(-322, -70, 40, 32, BUTTER),
    ),
    face(engine.on(-194, -198, 0.68), { mood: 'laughing', gap: 60, mouthAt: 94, mouthSize: 1.2, gaze: [1, -1] }),
    engine(circle(30, -110, 60, BUTTER), crease('M26 -110a10 10 0 0 1 20 0a22 22 0 0 1 -44 0a32 32 0 0 1 38 -32')),
    engine(rect(130, -166, 160, 76, 14, PAPER), crease('M190 -112h40')),
    engine(rect(-342, -16, 684, 42, 21, PAPER)),
    wheels(engine, [-190, 200], 22, 70),
  );
}

function harvest() {
  const tractor = pen(420, 690, 1, 0, true),
    lug = i => [-7, -5, 5, 7].map((turn, k) => polar(k % 3 ? 146 : 128, (i * 360) / 14 + turn)).join('L'),
    tread = `M${times(14, i => (i ? 'L' : '') + lug(i))}Z`,
    scoop = pen(146, 280, 1, -6);
  return page(
    air(),
    hill(540, 40, FAR),
    floor(650, WOOD),
    cloud(410, 76, 64),
    tractor(rect(76, -410, 44, 150, 8, STEEL) + rect(64, -432, 68, 40, 12, STEEL)),
    tractor(bar([200, -260], [270, -370], 48, STEEL)),
    carrot(scoop.on(-44, -50, 0.95, -14)),
    carrot(scoop.on(50, -50, 0.95, 14)),
    scoop(path('M-120 -40H116Q110 70 40 70H-50Q-100 50 -120 -40Z', GOLD)),
    tractor(
      path('M-230 -90L-220 -490H10L40 -280H220Q280 -280 280 -220V-130Q280 -90 240 -90Z', CHERRY),
      path('M-190 -456H-20L4 -320H-190Z', ICE),
      ellipse(274, -216, 38, 34, BUTTER),
      crease('M110 -240v56M150 -240v56M190 -240v56'),
    ),
    face(tractor.on(-96, -410, 0.62), { mood: 'laughing', gap: 60, gaze: [1, -0.5] }),
    tractor(rect(-256, -532, 300, 46, 23, PAPER)),
    tractor.on(-140, -120)(path(tread, TYRE), circle(0, 0, 80, BUTTER), circle(0, 0, 32, CHERRY)),
    wheel(tractor.on(180, -58), 82),
  );
}

function onPatrol() {
  const car = pen(300, 640, 1, -3);
  return page(
    air(),
    hill(470, 40, FAR),
    road(580),
    trafficLight(pen(660, 480)),
    each([-1, 1], side => car(rect(side * 160 - 46, -70, 92, 120, 30, TYRE))),
    beacon(car.on(0, -460, 1.4), CHERRY),
    car(path(pair('M190 -262C200 -320 270 -310 264 -270Q250 -240 190 -240Z'), BUTTER)),
    car(
      path(whole('M0 -464L110 -464Q156 -464 170 -420L204 -250Q244 -226 244 -160L244 -30L0 -30'), SKY),
      path(whole('M0 -432L104 -432Q128 -432 134 -408L166 -236L0 -236'), PAPER),
      both(side => circle(side * 176, -150, 38, BUTTER)),
    ),
    leaningOut(car.on(0, -236, 0.54), 'bear', { mood: 'laughing' }),
    car(rect(-84, -190, 168, 76, 24, SILVER), crease('M-42 -172v40M0 -172v40M42 -172v40')),
    car(rect(-260, -72, 520, 56, 28, PAPER)),
    car(motif(STAR, 0, -46, 108, GOLD)),
    cone(pen(660, 716), MANGO),
  );
}

const giraffe = at =>
  at(path('M-70 40L-6 -230H76L50 40Z', GOLD), spots(WOOD, -34, -40, 30, 56, -110, 32)) +
  giraffeHead(at.on(40, -266, 0.8, 8));

function delivering() {
  const lorry = pen(375, 640);
  return page(
    air(),
    road(630),
    butterfly(pen(630, 180, 0.95, 12)),
    giraffe(lorry.on(-60, -222)),
    present(lorry.on(-244, -280, 1.2, -6)),
    lorry(
      rect(-330, -230, 420, 220, 16, MINT),
      rect(-200, -184, 160, 104, 10, PAPER),
      crease('M-200 -180L-120 -124L-40 -180'),
    ),
    lorry(
      path('M84 0V-300Q84 -330 114 -330H240Q280 -330 294 -290L330 -170V0Z', MANGO),
      path('M116 -296H240Q256 -296 262 -278L292 -180H116Z', ICE),
    ),
    face(lorry.on(196, -234, 0.6), { mood: 'laughing', gap: 58, mouthAt: 112, mouthSize: 1.3, gaze: [-1, -1] }),
    lorry(rect(-346, -34, 692, 42, 21, PAPER)),
    wheels(lorry, [-200, 196], 10, 68),
  );
}

function helping() {
  const van = pen(376, 620, 1, 4, true),
    cross = 'M-16 -50H16V-16H50V16H16V50H-16V16H-50V-16H-16Z';
  return page(
    air(LAGOON),
    happyCloud(pen(620, 110), 'glad'),
    road(590),
    heart(100, 110, 104, -14),
    beacon(van.on(90, -360, 1.2)),
    van(
      path('M-310 0V-320Q-310 -360 -270 -360H170Q216 -360 230 -314L268 -170Q322 -156 322 -100V0Z', PAPER),
      path('M-40 -326H170Q190 -326 196 -304L232 -150H-40Z', ICE),
      circle(-176, -226, 96, LEAF),
      motif(cross, -176, -226, 120, PAPER),
      rect(-320, -96, 650, 46, 0, CHERRY),
      ellipse(314, -92, 40, 44, BUTTER),
    ),
    leaningOut(van.on(82, -150, 0.5), 'cat', { gaze: [1, 0] }),
    wheels(van, [-170, 160], 10, 74),
  );
}

module.exports = {
  fire_engine: rescue(),
  tractor_farm: harvest(),
  police_car: onPatrol(),
  delivery_truck: delivering(),
  ambulance_help: helping(),
};
