// Among the stars.
const { PAPER, path, circle, ellipse, rect } = require('../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE } = require('../../look/pen');
const { pen, each, both, pair, whole, puff, motif } = require('../../look/pen');
const { FRIENDS, eye, mouth, face } = require('../../look/cast');
const { PATTERN } = require('../../look/wardrobe');
const { strand, spots } = require('../../look/shapes');
const { GRASS, SEA, LAGOON, DUSK, WALL, WOOD, SILVER } = require('../scenery');
const { draw, page, air, hill, moon, star, thread } = require('../scenery');
const { head, friend } = require('../drawings/cast');
const { fish } = require('../drawings/creatures');
const { cottage } = require('../drawings/landmarks');
const { crease } = require('../drawings/marks');
const { happyStar, ringed } = require('../drawings/weather');

const NIGHT = '#6E45B2',
  DEEP_BLUE = '#2B6FC2';

// ---------- what is found up there ----------
const moonGround = (y, fill = SILVER) => draw(path(`M-20 ${y + 50}Q375 ${y - 50} 770 ${y + 50}V770H-20Z`, fill));
const crater = (x, y, rx = 56) => draw(ellipse(x, y, rx, 22, DUSK));
const earth = (at, mood) =>
  at(
    circle(0, 0, 100, SKY),
    path('M-110 0Q-76 10 -72 -24Q-70 -50 -40 -44Q-20 -40 -14 -58Q20 -50 24 -74Q26 -90 10 -110H-110Z', GRASS),
    path('M110 -10Q70 -14 72 20Q74 44 46 46Q30 48 26 62Q-10 56 -20 76Q-24 90 -10 110H110Z', GRASS),
  ) + face(at.on(0, -6, 0.52), { mood, gap: 60 });
// Upright, 240 wide without its fins; its window is at (0, -40)
const rocket = (at, hull, trim) =>
  at(path(whole('M0 190L66 190Q110 280 56 330L38 304Q30 356 0 384'), MANGO), ellipse(0, 230, 32, 70, BUTTER)) +
  at(path(pair('M100 40C190 70 216 160 200 240Q150 180 70 170Z'), trim)) +
  at(rect(-76, 170, 152, 64, 16, DUSK)) +
  at(path(whole('M0 -330C110 -250 170 -60 100 186L0 186'), hull), ellipse(0, -300, 170, 110, trim));
const alienHead = (at, coat) =>
  at.flat(crease(pair('M50 -100Q60 -144 96 -160'))) +
  both(side => at(circle(side * 104, -166, 30, BUTTER))) +
  at(path(whole('M0 -112C100 -112 164 -70 164 0C164 76 80 116 0 116'), coat));

// Wishes for a friend in a spacesuit
const suited = (trim, helmet = 222) => ({
  wear: PATTERN.sleeved('long', PAPER, PAPER, at => at(path(PATTERN.TUNIC, PAPER), circle(0, -250, 42, trim))),
  hood: at => at(circle(0, -36, helmet, ICE)),
  shoes: at => at(path('M2 -84H92V-58C128 -48 124 8 86 8H22Q2 8 2 -20Z', trim)),
  paws: trim,
  tail: false,
});

// ---------- the pages ----------
function liftOff() {
  const ship = pen(375, 350, 1, 10);
  return page(
    air(DEEP_BLUE),
    rocket(ship.on(0, 0, [1.15, 0.98]), PAPER, CHERRY),
    ship(circle(0, -20, 124, SKY)),
    ship.cut(
      'M-124 -20A124 124 0 0 0 124 -20A124 124 0 0 0 -124 -20Z',
      head(ship.on(0, 22, 0.6), 'polarBear', { mood: 'laughing', inEar: FRIENDS.polarBear.coat }),
    ),
    draw(puff(110, 730, 150, 90, 10, PAPER)),
    draw(puff(610, 750, 190, 90, 11, PAPER)),
    ringed(pen(146, 120, 0.72, -20), MANGO, BUTTER),
    happyStar(pen(640, 140, 1.06, 12), 'glad'),
    star(84, 360, 90, -10),
    star(676, 400, 84, 10),
  );
}

function bearPlantsFlag() {
  const bear = pen(296, 690, 0.8, -2),
    pose = {
      ...suited(MANGO),
      arms: [56, [290, -250]],
      legs: [8, 8],
      tilt: -5,
      mood: 'laughing',
      inEar: FRIENDS.bear.coat,
    };
  return page(
    air(NIGHT),
    moonGround(590),
    crater(90, 700),
    crater(660, 706),
    draw(
      path('M546 110Q600 80 640 110T724 110V260Q680 290 640 260T546 260Z', CHERRY),
      motif(HEART, 636, 186, 84, PAPER),
    ),
    draw(rect(514, 90, 36, 580, 18, BUTTER)),
    friend(bear, 'bear', pose),
    star(60, 60, 76, -10),
    star(654, 420, 110, 12),
  );
}

function saucerLiftsStar() {
  const saucer = pen(375, 360, 1, -6),
    pilot = saucer.on(0, -124, 0.76);
  return page(
    air(DEEP_BLUE),
    hill(650, 30, GRASS),
    draw(path('M310 440H470L640 770H160Z', LAGOON)),
    saucer(path('M-200 0C-270 -430 270 -430 200 0Z', ICE)),
    pilot(ellipse(0, 190, 130, 110, GRAPE)),
    alienHead(pilot, GRASS),
    face(pilot.on(0, -10, 1), { mood: 'laughing', iris: GRAPE, gaze: [0, 0.8] }),
    saucer(ellipse(0, 110, 130, 52, MANGO)),
    saucer(path('M-200 -20Q0 40 200 -20Q330 10 326 50C300 150 -300 150 -326 50Q-330 10 -200 -20Z', CHERRY)),
    each([-230, -120, 0, 120, 230], x => saucer(circle(x, 68 - (x * x) / 2600, 25, BUTTER))),
    happyStar(pen(398, 626, 1.04, 14), 'giggle'),
    star(80, 100, 100, -10),
    star(666, 90, 90, 14),
    star(670, 550, 84),
    star(90, 580, 76),
  );
}

function alienWaves() {
  const alien = pen(350, 690),
    top = alien.on(0, -400, 1.25, -6),
    arm = (side, ...joints) => {
      const [x, y] = joints.at(-1);
      return alien.on(0, 0, 1, 0, side < 0)(strand(PINK, ...joints) + puff(x, y, 30, 30, 5, PINK));
    };
  return page(
    air(NIGHT),
    moonGround(590, LAGOON),
    crater(90, 696),
    crater(640, 700, 66),
    arm(1, [70, -220, 48], [220, -210], [270, -330, 40]),
    arm(-1, [70, -220, 48], [170, -240], [226, -170, 40]),
    both(side => alien(rect(side * 52 - 28, -110, 56, 90, 0, PINK) + ellipse(side * 72, -22, 60, 28, PINK))),
    alien(path(whole('M0 -290L70 -290Q126 -190 120 -110Q100 -76 0 -76'), MANGO), motif(STAR, 0, -166, 110, BUTTER)),
    alienHead(top, PINK),
    both(side => eye(top.on(side * 62, -22, 1.1), { kind: 'round', iris: MINT, gaze: [0.3, 0.2] })),
    mouth(top.on(0, 34, [0.95, 0.75]), { kind: 'wide', teeth: true }),
    earth(pen(650, 104, 0.8, 10), 'giggle'),
    star(74, 90, 90),
  );
}

function robotCatchesStar() {
  const robot = pen(300, 690),
    top = robot.on(0, -440, 1, 6);
  return page(
    air(DEEP_BLUE),
    moonGround(600),
    ringed(pen(612, 110, 0.72, 16), PINK, BUTTER),
    robot(strand(DUSK, [-100, -270, 44], [-200, -270], [-220, -350, 44])),
    robot(strand(DUSK, [100, -270, 44], [170, -210], [240, -250, 44])),
    each(
      [
        [-226, -380, -10],
        [270, -266, 60],
      ],
      (x, y, turn) => robot.on(x, y, 1, turn)(path('M-16 -46C-70 -30 -60 46 0 46C60 46 70 -30 16 -46V-4H-16Z', MANGO)),
    ),
    robot(rect(-40, -350, 80, 280, 0, DUSK)),
    robot(rect(-120, -310, 240, 196, 36, MINT), motif(HEART, 0, -210, 120, CHERRY)),
    robot(
      rect(-160, -96, 320, 100, 50, GRAPE),
      each([-104, 0, 104], x => circle(x, -46, 28, BUTTER)),
    ),
    top.flat(crease('M0 -110V-160')),
    top(circle(0, -180, 28, CHERRY)),
    top(rect(-186, -42, 372, 84, 24, MANGO)),
    top(rect(-146, -112, 292, 216, 48, MINT), rect(-112, -78, 224, 150, 34, PAPER)),
    face(top.on(0, -20, 0.76), { mood: 'laughing', iris: SKY, mouthSize: 0.9 }),
    happyStar(pen(636, 340, 1.06, 12), 'glad'),
    crater(620, 690, 66),
    star(70, 90, 90),
  );
}

function planetsCelebrate() {
  const host = pen(375, 400, 1.9, -12),
    hat = host.on(20, -92, 1, 12);
  return page(
    air(NIGHT),
    ringed(host, MANGO, MINT, 26),
    face(host.on(0, -36, 0.54), { mood: 'laughing', iris: SKY, mouthSize: 0.75 }),
    hat(path('M-44 4L0 -86L44 4Q0 18 -44 4Z', PINK), path('M-50 -22L50 -46V-22L-50 2Z', BUTTER)),
    hat(puff(0, -88, 14, 14, 6, BUTTER)),
    earth(pen(124, 136, 0.98, -10), 'glad'),
    pen(
      630,
      630,
      1,
      10,
    )(circle(0, 0, 92, CHERRY), rect(-100, -100, 200, 48, 0, BUTTER), rect(-100, 54, 200, 48, 0, BUTTER)),
    face(pen(631, 618, 0.54, 10), { mood: 'wink' }),
    draw(circle(120, 654, 70, ICE)),
    face(pen(120, 648, 0.42, -10), { mood: 'giggle' }),
    happyStar(pen(640, 130, 1.06, 14), 'giggle'),
    star(370, 680, 90),
  );
}

function pandaDrivesBuggy() {
  const buggy = pen(380, 520, 1, -5),
    dish = buggy.on(-250, -190, 1, -20),
    wheel = x => buggy(puff(x, 110, 76, 76, 14, GRAPE), circle(x, 110, 38, BUTTER));
  return page(
    air(DEEP_BLUE),
    moonGround(540),
    buggy(rect(-266, -200, 36, 170, 0, DUSK)),
    dish.flat(crease('M0 -50V-90')),
    dish(path('M-80 -50C-80 50 80 50 80 -50Z', PAPER)),
    dish(circle(0, -108, 24, CHERRY)),
    friend(buggy.on(30, 52, 0.69), 'panda', {
      ...suited(SKY),
      arms: [74, 78],
      legs: false,
      mood: 'laughing',
      gaze: [0.7, 0],
    }),
    buggy(
      path(
        'M-270 -50H-150Q-130 -26 -90 -26H140Q180 -26 200 -50Q306 -40 310 60Q310 110 270 110H-260Q-290 110 -290 70V-30Q-290 -50 -270 -50Z',
        MANGO,
      ),
      circle(304, 10, 46, BUTTER),
      motif(STAR, 0, 44, 96, PAPER),
    ),
    wheel(-170),
    wheel(170),
    star(90, 80, 100),
    star(670, 90, 110, 14),
    star(680, 300, 80),
  );
}

function shootingStar() {
  const hero = pen(490, 260, 0.98, 10);
  return page(
    air(DEEP_BLUE),
    hill(680, 30, MINT),
    [CHERRY, MANGO, LEAF, SKY].map((fill, i) =>
      draw(
        path(
          `M-20 ${30 + i * 44}Q260 ${20 + i * 56} 500 ${200 + i * 50}v70Q260 ${86 + i * 56} -20 ${80 + i * 44}Z`,
          fill,
        ),
      ),
    ),
    hero(motif(STAR, 0, 0, 430, BUTTER)),
    face(hero.on(0, 0, 0.95), { mood: 'laughing', lashes: true, iris: SKY, mouthSize: 0.9 }),
    cottage(pen(120, 716, 0.9), PAPER),
    cottage(pen(340, 730, 0.8), BLUSH),
    cottage(pen(640, 724, 0.86), WALL),
    star(680, 70, 80),
    star(110, 370, 90, 14),
  );
}

function catChasesFish() {
  return page(
    air(NIGHT),
    earth(pen(640, 640, 0.92, -10), 'glad'),
    friend(pen(176, 684, 0.78, 19), 'cat', {
      ...suited(PINK, 256),
      tall: true,
      tail: 'curl',
      arms: [70, 84],
      legs: [24, 26],
      tilt: -14,
      gaze: [1, -0.5],
      mood: 'yum',
      inEar: FRIENDS.cat.coat,
    }),
    draw(circle(626, 126, 108, ICE)),
    fish(pen(644, 136, 0.72, -6)),
    star(60, 62, 84, -10),
    star(680, 390, 84, 14),
    star(456, 690, 80),
  );
}

function rabbitWatchesStar() {
  const tube = pen(490, 344, 1, -20);
  return page(
    air(DEEP_BLUE),
    hill(660, 30, MINT),
    draw(
      strand(WOOD, [510, 390, 36], [480, 540], [440, 690, 34]) +
        strand(WOOD, [510, 390, 36], [560, 540], [610, 690, 34]),
    ),
    friend(pen(196, 700, 0.68, 2), 'rabbit', {
      mood: 'wink',
      arms: [40, [300, -270]],
      tail: false,
      gaze: [1, -0.4],
      tilt: 6,
      whiskers: false,
      ears: [10, -6],
    }),
    tube(rect(-170, -26, 100, 52, 10, BUTTER)),
    tube(rect(-90, -42, 130, 84, 12, SKY)),
    tube(rect(30, -58, 140, 116, 14, CHERRY)),
    tube(rect(156, -72, 48, 144, 18, BUTTER)),
    draw(circle(510, 392, 32, GRAPE)),
    happyStar(pen(656, 90, 0.87, 0), 'wink'),
    moon(440, 110),
    star(680, 470, 84, 14),
  );
}

function rocketsRace() {
  const racer = (at, hull, trim, looks) =>
    rocket(at, hull, trim) + face(at.on(0, -70, 0.95), { mouthSize: 0.9, ...looks }) + at(circle(0, 100, 44, BUTTER));
  return page(
    air(NIGHT),
    racer(pen(270, 310, 0.86, 24), PAPER, CHERRY, { mood: 'laughing', gaze: [0.8, 0.3], iris: SKY }),
    racer(pen(590, 480, 0.68, 20), SEA, PINK, { mood: 'wink', lashes: true }),
    star(80, 90, 100, -10),
    star(600, 100, 120, 12),
    star(290, 680, 90),
  );
}

function foxOnTheMoon() {
  const crescent = pen(350, 390);
  return page(
    air(DEEP_BLUE),
    crescent(
      path(
        'M20 -340C-200 -330 -320 -170 -320 0C-320 200 -160 320 20 320C170 320 290 240 340 100C230 210 -30 220 -76 50C-20 44 -24 4 -84 -36C-96 -160 -60 -260 20 -340Z',
        BUTTER,
      ),
      spots(MANGO, -150, -200, 26, -130, 220, 30) + circle(-30, 260, 22, MANGO),
    ),
    eye(crescent.on(-180, -50, 1.15), { iris: SKY, lashes: true, side: -1, gaze: [1, 0] }),
    mouth(crescent.on(-150, 50, 1.3, 14)),
    friend(pen(490, 600, 0.62, 2), 'fox', { sitting: true, mood: 'giggle', arms: [36, 44], tilt: 6, tail: false }),
    thread('M510 -10V30'),
    happyStar(pen(510, 90, 0.87), 'glad'),
    star(680, 90, 84, 12),
    star(676, 680, 84),
    star(66, 66, 84),
    star(60, 690, 76, 14),
  );
}

module.exports = {
  rocket_start: liftOff(),
  bear_astronaut: bearPlantsFlag(),
  flying_saucer: saucerLiftsStar(),
  alien_hello: alienWaves(),
  robot_moon: robotCatchesStar(),
  planet_party: planetsCelebrate(),
  moon_buggy: pandaDrivesBuggy(),
  comet_night: shootingStar(),
  cat_astronaut: catChasesFish(),
  telescope_hill: rabbitWatchesStar(),
  two_rockets: rocketsRace(),
  moon_friends: foxOnTheMoon(),
};
