// Friends on the road.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../../look/parts');
const { CHERRY, PINK, MANGO, BUTTER, MINT, SKY, ICE, pen, times, each, motif } = require('../../../look/pen');
const { FRIENDS } = require('../../../look/cast');
const { strand } = require('../../../look/shapes');
const { GRASS, FAR, WOOD, GOLD, SILVER, STEEL, draw, page, air, hill, cloud } = require('../../scenery');
const { pieces, friend, linedEars } = require('../../drawings/cast');
const { bird } = require('../../drawings/creatures');
const { crease } = require('../../drawings/marks');
const { wheel, wheels, leaningOut, road } = require('../../drawings/traffic');
const { sun } = require('../../drawings/weather');

function holiday() {
  const car = pen(388, 574, 1, -9);
  return page(
    air(),
    sun(pen(104, 102, 0.92)),
    hill(430, 70, FAR),
    draw(path('M-20 640L770 516V770H-20Z', SILVER)),
    cloud(640, 110, 70),
    car.flat(stroke('M-56 -430v-26q0 -16 16 -16h50q16 0 16 16v26', INK, 9)),
    car(rect(-120, -430, 210, 130, 20, MINT), motif(HEART, -15, -386, 62, PAPER)),
    car(
      path(
        'M-290 20C-306 -60 -290 -110 -256 -128C-246 -280 -150 -346 -24 -346C100 -346 176 -270 194 -140C270 -134 304 -80 296 20Z',
        CHERRY,
      ),
      path('M-216 -124Q-206 -230 -150 -272V-124Z', ICE),
      path('M-116 -124V-292C20 -340 140 -280 156 -124Z', ICE),
      crease('M-90 -80h36'),
      ellipse(282, -70, 38, 32, BUTTER),
    ),
    leaningOut(car.on(12, -124, 0.52), 'bear', { mood: 'laughing', gaze: [1, 0], tilt: 6 }),
    car(rect(-312, -8, 626, 42, 21, PAPER)),
    wheels(car, [-166, 160], 24, 78),
  );
}

function toSchool() {
  const bus = pen(378, 616, 1, -2),
    passengers = [
      [-220, 'frog', { mood: 'laughing' }],
      [-24, 'rabbit', { mood: 'giggle', whiskers: false }],
      [168, 'hamster', { gaze: [1, 0], tilt: 5 }],
    ];
  return page(
    air(),
    cloud(140, 100, 84),
    bird(pen(520, 112, 0.95, -8)),
    road(620),
    bus(
      path('M-340 10V-350Q-340 -416 -274 -416H220Q284 -416 290 -350L298 -150Q346 -140 346 -80V10Z', GOLD),
      rect(-344, -118, 620, 40, 0, MANGO),
      ellipse(326, -92, 62, 36, PAPER),
      rect(-310, -384, 570, 214, 30, ICE),
    ),
    each(passengers, (x, name, wishes) => leaningOut(bus.on(x, -170, 0.45), name, wishes)),
    bus.flat(stroke('M-118 -384V-170M72 -384V-170', INK, 9)),
    bus(rect(-350, -16, 700, 42, 21, PAPER)),
    wheels(bus, [-190, 180], 20, 72, CHERRY),
  );
}

function chequeredFlag(at) {
  const square = i =>
    ((i % 5) + Math.floor(i / 5)) % 2 ? '' : rect((i % 5) * 37, Math.floor(i / 5) * 37, 37, 37, 0, INK);
  return at.flat(stroke('M0 -14V280', INK, 11)) + at(rect(0, 0, 185, 111, 0, PAPER), times(15, square));
}

function winning() {
  const car = pen(380, 626),
    seat = car.on(-50, -40, 0.6, -6),
    pose = {
      legs: false,
      tail: false,
      mood: 'laughing',
      gaze: [1, 0],
      ...linedEars([34, -16]),
      whiskers: false,
      arms: [0, [310, -290]],
    };
  return page(
    air(),
    hill(350, 30, GRASS),
    road(590),
    friend(seat, 'rabbit', pose),
    chequeredFlag(pen(532, 150, 1, 8)),
    pieces(seat, 'rabbit', pose).rightPaw,
    car(path('M-300 -110L-316 -210H-266L-236 -110Z', STEEL)),
    car(rect(-354, -236, 140, 44, 20, CHERRY)),
    car(
      path('M-310 20V-110Q-240 -160 -150 -160Q-50 -100 50 -150C180 -140 340 -70 346 0Q346 20 320 20Z', SKY),
      circle(4, -52, 48, PAPER),
      stroke('M-10 -64L8 -76V-28', INK, 10),
      path('M290 -90Q270 -30 290 30H360V-90Z', CHERRY),
    ),
    wheel(car.on(-196, 0), 90),
    wheel(car.on(172, 20), 72),
  );
}

function scooting() {
  const scooter = pen(380, 660),
    seat = scooter.on(-96, -130, 0.64, 3),
    pose = {
      gaze: [1, 0],
      mood: 'laughing',
      arms: [
        [-260, -340],
        [336, -294],
      ],
      legs: false,
      marks: '',
      tummy: '',
      mouthSize: 1.2,
      behind: at => at(path('M-186 0C-216 -320 216 -320 186 0Z', MANGO), stroke('M0 -300V0', PAPER, 70)),
    };
  return page(
    air(),
    hill(470, 20, FAR),
    sun(pen(632, 116), 'wink'),
    road(650),
    friend(seat, 'frog', pose),
    wheels(scooter, [-150, 210], 0, 68),
    scooter(
      path(
        'M-270 -40C-280 -130 -210 -180 -110 -180H-40Q-30 -70 60 -70Q130 -80 124 -320H172Q200 -160 150 -50Q130 -26 90 -26H-50L-70 -40Z',
        PINK,
      ),
      motif(HEART, -150, -108, 70, PAPER),
    ),
    scooter(path('M124 -44C130 -130 280 -140 296 -44Z', PINK)),
    scooter(rect(-220, -214, 200, 46, 23, WOOD)),
    scooter(strand(FRIENDS.frog.coat, [-84, -204, 64], [-30, -220], [6, -196, 56], [16, -150], [10, -110, 46])),
    scooter(path('M-18 -116H36Q84 -108 80 -70H-18Z', SKY)),
    scooter(rect(100, -366, 110, 66, 30, PINK)),
    scooter(ellipse(210, -333, 26, 36, BUTTER)),
    pieces(seat, 'frog', pose).rightPaw,
  );
}

module.exports = { red_car: holiday(), school_bus: toSchool(), race_car: winning(), scooter_park: scooting() };
