// On rails, in the air and on the water.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../../look/parts');
const { CHERRY, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, CREAM } = require('../../../look/pen');
const { pen, steps, each, both, pair, whole, puff, motif } = require('../../../look/pen');
const { face } = require('../../../look/cast');
const { HATS } = require('../../../look/wardrobe');
const { GRASS, FAR, SEA, LAGOON, WOOD, GOLD, STEEL } = require('../../scenery');
const { draw, page, air, floor, hill, waves, cloud, thread } = require('../../scenery');
const { friend } = require('../../drawings/cast');
const { fish } = require('../../drawings/creatures');
const { peak } = require('../../drawings/landmarks');
const { crease } = require('../../drawings/marks');
const { wheel, wheels, leaningOut, holdingOn, road } = require('../../drawings/traffic');
const { sun, happyCloud } = require('../../drawings/weather');

function steaming() {
  const engine = pen(375, 610, 1, 0, true);
  return page(
    air(),
    hill(520, 50, FAR),
    floor(672, GRASS),
    draw(
      rect(-20, 664, 790, 40, 0, WOOD),
      steps(94, 700, 187, x => crease(`M${x} 664v40`)),
    ),
    draw(puff(206, 112, 56, 38, 7, PAPER)),
    cloud(400, 76, 82),
    engine(path('M124 -250L96 -380H226L198 -250Z', GRAPE)),
    engine(rect(82, -414, 158, 44, 20, BUTTER)),
    engine(circle(30, -278, 42, BUTTER)),
    engine(rect(-80, -280, 290, 220, 10, MANGO), motif(STAR, 70, -176, 120, PAPER)),
    engine(circle(290, -190, 34, BUTTER)),
    engine(path('M190 -284H230C300 -260 300 -100 230 -76H190Z', GRAPE)),
    engine(rect(-322, -400, 270, 350, 10, CHERRY), rect(-290, -354, 206, 168, 26, ICE)),
    leaningOut(engine.on(-187, -186, 0.42), 'frog', { mood: 'laughing' }),
    engine(path('M-344 -386Q-344 -450 -187 -450Q-30 -450 -30 -386Z', GRAPE)),
    engine(path('M-336 -76H270L344 30H236V-30H-336Z', GRAPE), crease('M270 -30L290 30')),
    wheel(engine.on(-184, -30), 86),
    wheels(engine, [0, 146], -4, 60),
  );
}

function throughTown() {
  const tram = pen(375, 630);
  return page(
    air(),
    cloud(600, 118, 70),
    road(600),
    draw(
      rect(-20, 676, 790, 40, 0, WOOD),
      steps(94, 700, 187, x => crease(`M${x} 676v40`)),
    ),
    thread('M0 40H750'),
    tram(path('M-60 -590L20 -510L-60 -420L-140 -510Z', ICE)),
    wheels(tram, [-180, 180], -4, 56),
    tram(
      path(whole('M0 -390L290 -390Q320 -390 326 -350L346 -80Q346 -30 300 -30L0 -30'), CHERRY),
      rect(-350, -146, 700, 130, 0, CREAM),
      both(side => rect(side * 186 - 112, -350, 224, 176, 26, ICE)),
      both(side => circle(side * 330, -88, 40, BUTTER)),
    ),
    tram(rect(-48, -350, 96, 320, 14, MINT), crease('M0 -350V-30')),
    leaningOut(tram.on(186, -174, 0.46), 'fox', { mood: 'laughing', gaze: [1, 0] }),
    leaningOut(tram.on(-186, -174, 0.48), 'hamster', { mood: 'giggle' }),
    tram(path('M-330 -380Q-320 -436 -220 -436H220Q320 -436 330 -380Z', CREAM)),
  );
}

function airlift() {
  const copter = pen(300, 280, 0.95, 4, true),
    tub = pen(300, 640, 1, -5);
  return page(
    air(),
    peak(pen(720, 760, 1.35)),
    peak(pen(560, 790, 0.8)),
    copter(rect(-22, -206, 44, 90, 8, STEEL)),
    copter(path(pair('M0 -216Q130 -252 230 -240Q260 -216 230 -192Q130 -180 0 -216Z'), BUTTER)),
    copter(circle(0, -214, 30, SKY)),
    copter.flat(stroke('M-70 110l-14 60M90 110l14 60M-150 170H170q34 0 42 -26', INK, 14)),
    copter(
      path(
        'M-370 -70Q-250 -40 -170 -60C-130 -120 -70 -144 10 -144C140 -144 216 -70 216 10C216 94 140 128 10 128C-90 128 -150 90 -180 34Q-270 14 -370 -24Z',
        MANGO,
      ),
      path('M-50 10Q-70 -80 -30 -150H240V10Z', PAPER),
      circle(-116, -6, 28, ICE),
    ),
    face(copter.on(64, -46, 0.78), { mood: 'laughing', gap: 60, mouthAt: 98, gaze: [-0.6, 1] }),
    copter.on(-366, -50, 1, 20)(ellipse(0, -44, 22, 46, BUTTER) + ellipse(0, 44, 22, 46, BUTTER)),
    copter(circle(-366, -50, 22, SKY)),
    thread('M162 652L190 436M438 628L424 452'),
    tub(path(whole('M0 0L140 0Q136 84 70 84L0 84'), CHERRY)),
    holdingOn(tub.on(0, 0, 0.5), 'bear', { mood: 'laughing', gaze: [0, -1] }),
  );
}

function takingOff() {
  const plane = pen(372, 316, 1, 12, true);
  return page(
    air(),
    each(
      [
        [CHERRY, 330],
        [BUTTER, 284],
        [LEAF, 238],
        [ICE, 192],
      ],
      (fill, r) => draw(circle(375, 890, r, fill)),
    ),
    draw(puff(70, 720, 130, 70, 9, PAPER)),
    draw(puff(680, 720, 130, 70, 9, PAPER)),
    happyCloud(pen(130, 74, 0.9)),
    plane(path('M40 -80L-70 -230Q-100 -250 -134 -232L-90 -80Z', GRAPE)),
    plane(path('M-200 -60L-270 -180Q-296 -196 -330 -180L-310 0Z', CHERRY)),
    plane(
      path(
        'M-320 -40Q-200 -80 -60 -100C60 -120 150 -140 220 -120C290 -100 330 -30 330 30C330 110 220 126 100 124C-100 120 -290 60 -320 -40Z',
        PAPER,
      ),
      path('M-330 0Q-100 60 60 70Q140 76 340 76V150H-330Z', SKY),
      each([-170, -86, -2], x => circle(x, -26, 27, SEA)),
    ),
    face(plane.on(190, -38, 0.8), { mood: 'laughing', gaze: [1, -0.5] }),
    plane(path('M70 44Q-20 26 -100 44L-190 150Q-176 186 -116 174Z', GRAPE)),
  );
}

function speeding() {
  const boat = pen(370, 476, 1, 9, true);
  return page(
    air(),
    sun(pen(120, 116), 'giggle'),
    waves(450, SEA),
    boat.flat(stroke('M-250 -30V-190', INK, 10)),
    boat(path('M-250 -190L-330 -150L-250 -106Z', CHERRY)),
    friend(boat.on(-20, 56, 0.66), 'polarBear', {
      legs: false,
      tail: false,
      mood: 'wink',
      gaze: [1, 0],
      hat: HATS.cap,
      arms: [[-250, -420], 0],
    }),
    boat(path('M110 -30L120 -160Q190 -150 240 -40Z', LAGOON)),
    boat(
      path('M-290 -40L340 -60C300 50 200 130 60 130H-270Z', MANGO),
      path('M-300 -80H350V-14L-300 4Z', PAPER),
      each([-130, -20, 90], x => circle(x, 42, 23, ICE)),
    ),
    waves(560, SKY),
    draw(puff(690, 580, 96, 56, 9, PAPER)),
    fish(pen(300, 686, 0.8, 0, true), GOLD),
  );
}

module.exports = {
  steam_train: steaming(),
  tram_town: throughTown(),
  helicopter_hill: airlift(),
  little_plane: takingOff(),
  speed_boat: speeding(),
};
