// The dinosaurs, and a mammoth.
const { PAPER, path, circle, ellipse, rect } = require('../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, CREAM } = require('../../look/pen');
const { pen, each, both, pair, whole, put, puff, motif } = require('../../look/pen');
const { eye, mouth, face } = require('../../look/cast');
const { strand, spots } = require('../../look/shapes');
const { GRASS, FAR, SAND, SEA, LAGOON, DUSK, WALL, BOARDS, WOOD, BROWN } = require('../scenery');
const { page, air, hill, waves, cloud, moon, star, heart } = require('../scenery');
const { duckling, butterfly, fish } = require('../drawings/creatures');
const { PLATE, SPIKE, LEAF_BLADE } = require('../drawings/dinosaurs');
const { skull, dinoFace, dinoHead, pillar, toes, ridge, egg, eggCup, fern } = require('../drawings/dinosaurs');
const { peak, volcano } = require('../drawings/landmarks');
const { crease } = require('../drawings/marks');
const { flower } = require('../drawings/plants');
const { beachBall } = require('../drawings/toys');
const { sun, happyStar, snowflake } = require('../drawings/weather');

function longNeckAndVolcano() {
  const dino = pen(380, 700),
    head = [-166, -556, 1.05, 4];
  return page(
    air(),
    volcano(pen(540, 400, 0.92)),
    hill(390, 20, FAR),
    dino(pillar(-6, MINT) + pillar(190, MINT)),
    dino(
      path(
        'M-190 -520H-90C-90 -400 -70 -290 30 -286C130 -284 190 -250 230 -210Q300 -170 318 -250Q340 -270 346 -236' +
          'C350 -120 270 -80 200 -84Q60 -50 -110 -90C-190 -130 -196 -330 -190 -520Z',
        LEAF,
      ) +
        pillar(-76, LEAF) +
        pillar(120, LEAF) +
        skull(...head, LEAF),
      spots(BUTTER, -10, -216, 30, 80, -222, 24) + spots(BUTTER, 146, -170, 26, -130, -330, 22),
    ),
    toes(dino, -76, 120),
    dinoFace(dino.on(...head), { mood: 'laughing', iris: MANGO }),
    fern(pen(124, 710, 0.8), MINT),
    cloud(92, 310, 56),
  );
}

function stegosaurusAndButterfly() {
  const dino = pen(410, 700, [1, 1.1]);
  return page(
    air(),
    hill(640, 30, GRASS),
    ridge(dino, PLATE, CHERRY, [
      [-110, -280, 0.9, -36],
      [138, -276, 1, 38],
    ]),
    ridge(dino, PLATE, BUTTER, [
      [-40, -328, 1.15, -14],
      [60, -326, 1.2, 14],
      [212, -206, 0.7, 22],
    ]),
    dino(pillar(-24, CHERRY) + pillar(170, CHERRY)),
    dino(
      path(
        'M-200 -200C-130 -240 -110 -330 10 -330C130 -330 170 -230 220 -190Q260 -170 290 -226Q316 -236 316 -206C300 -100 230 -90 170 -90Q20 -40 -110 -90Q-160 -110 -200 -150Z',
        MANGO,
      ) +
        pillar(-84, MANGO) +
        pillar(110, MANGO),
      spots(BUTTER, -40, -236, 26, 44, -246, 30) + circle(110, -186, 24, BUTTER),
    ),
    toes(dino, -84, 110),
    dinoHead(pen(190, 490, 0.98, 14), MANGO, { gaze: [-0.4, -1], iris: LEAF }),
    butterfly(pen(150, 180, 1.15, -14), PINK),
    cloud(620, 110, 86),
    cloud(420, 70, 56),
  );
}

function triceratopsInFlowers() {
  const dino = pen(420, 690),
    head = dino.on(-140, -300, 1, -6);
  return page(
    air(),
    hill(420, 30, GRASS),
    sun(pen(640, 110, 0.94)),
    dino(pillar(-100, GRAPE, 200) + pillar(106, GRAPE)),
    dino(
      path(
        'M-170 -200C-150 -340 130 -350 206 -230Q250 -170 280 -226Q304 -240 306 -206C306 -130 260 -96 200 -90Q40 -50 -70 -80Q-170 -110 -170 -200Z',
        SKY,
      ) +
        pillar(-30, SKY) +
        pillar(176, SKY),
      spots(ICE, 100, -236, 26, 160, -170, 24) + circle(80, -156, 22, ICE),
    ),
    toes(dino, -30, 176),
    head(puff(0, -86, 214, 196, 13, PINK), spots(BUTTER, 0, -220, 28, -176, -110, 24) + circle(176, -110, 24, BUTTER)),
    head(path(whole('M0 -126C84 -126 130 -70 130 0C160 50 130 156 0 156'), SKY)),
    head(path(pair('M44 -96Q60 -170 118 -216Q134 -140 106 -76Q70 -66 44 -96Z'), CREAM)),
    face(head.on(0, -18, 0.9), { gap: 76, mouthAt: 96, mouthSize: 0.9, iris: MANGO, mood: 'laughing' }),
    head(path(whole('M0 -30Q26 0 32 48Q18 60 0 60'), CREAM)),
    flower(pen(120, 724), MANGO),
  );
}

function rexLaughs() {
  const rex = pen(390, 700),
    head = rex.on(-70, -470, 1, 8),
    leg = (x, fill) =>
      rex(
        ellipse(x + 16, -130, 80, 90, fill) +
          path(
            `M${x - 10} -90H${x + 66}V-16Q${x + 66} 0 ${x + 46} 0H${x - 56}C${x - 84} 0 ${x - 80} -50 ${x - 10} -54Z`,
            fill,
          ),
      );
  return page(
    air(WALL),
    hill(620, 20, FAR),
    each(
      [
        [760, -10, -106],
        [760, -10, -166],
        [750, 0, -134],
      ],
      (x, y, turn) => pen(x, y, 1.3, turn)(path(LEAF_BLADE, MINT)),
    ),
    ridge(rex, SPIKE, MANGO, [
      [34, -566, 1, 44],
      [70, -476, 1, 84],
      [72, -362, 1, 70],
      [122, -278, 1, 54],
      [196, -214, 0.9, 30],
    ]),
    leg(-70, MINT),
    rex(strand(MINT, [-90, -270, 46], [-150, -230], [-196, -256, 42])),
    rex(
      path(
        'M-110 -460H50C70 -300 150 -210 230 -196Q290 -190 320 -240Q344 -240 340 -206C320 -90 200 -70 100 -80C-20 -50 -140 -100 -136 -230Z',
        LEAF,
      ),
      ellipse(-96, -220, 84, 140, BUTTER),
    ),
    leg(50, LEAF),
    toes(rex, 26, -94),
    rex(strand(LEAF, [46, -290, 48], [20, -240], [-36, -256, 42])),
    head(
      path(
        'M-50 -116C0 -176 130 -150 136 -30C140 80 70 140 -60 140C-170 140 -250 100 -252 10C-254 -90 -170 -104 -50 -116Z',
        LEAF,
      ),
    ),
    mouth(head.on(-70, 20, [1.7, 1], -6), { kind: 'wide' }),
    eye(head.on(24, -70, 1), { iris: MANGO, gaze: [-0.5, 0.2] }),
    head.flat(crease('M-206 -54v10M-176 -58v10')),
    fern(pen(120, 724, 0.85)),
  );
}

function pteranodonGlides() {
  const flyer = pen(375, 370, 1, -8),
    head = flyer.on(10, -170, 1, 16),
    half = side => flyer.on(0, 0, 1, 0, side < 0);
  return page(
    air(),
    volcano(pen(610, 750, 0.6)),
    hill(710, 20, GRASS),
    both(side =>
      half(side)(
        path('M30 -20L190 -76Q300 -30 336 100Q280 60 236 116Q180 70 140 136Q90 100 30 130Z', BUTTER),
        path('M186 -80L236 120L140 150Z', MANGO),
      ),
    ),
    both(side => half(side)(strand(GRAPE, [40, -10, 48], [120, -20], [186, -72, 42], [300, -36], [334, 90, 28]))),
    both(side => half(side)(strand(GRAPE, [30, 130, 42], [36, 190], [66, 206, 38]))),
    flyer(ellipse(0, 50, 76, 116, GRAPE) + rect(-36, -110, 76, 80, 0, GRAPE), ellipse(0, 66, 44, 68, BLUSH)),
    head(path('M0 -84Q90 -180 200 -176Q160 -80 84 -10Z', CHERRY)),
    head(ellipse(0, 0, 104, 94, GRAPE)),
    head(path('M-40 40L-200 84Q-100 116 -20 84Q0 60 -40 40Z', BUTTER)),
    head(path('M-76 4Q-170 0 -250 44Q-110 80 -6 44Q-20 14 -76 4Z', MANGO)),
    face(head.on(8, -30, 0.76), { gap: 54, mouthAt: false, iris: MINT }),
    cloud(130, 610, 80),
    cloud(100, 66, 64),
  );
}

function swimmerInTheLake() {
  const dino = pen(380, 560, 1, 0, true);
  return page(
    air(),
    waves(370, SEA),
    dino(
      ellipse(70, -30, 190, 110, PINK) +
        strand(PINK, [-40, -40, 150], [-200, -110], [-110, -280, 92], [-70, -360], [-130, -410, 90]) +
        strand(PINK, [200, -20, 110], [320, -10], [334, -110, 30]) +
        skull(-160, -420, 0.95, -8, PINK),
      spots(BLUSH, -70, -50, 24, 110, -40, 26) + circle(186, -40, 22, BLUSH),
    ),
    dinoFace(dino.on(-160, -420, 0.95, -8), { lashes: true, iris: SKY }),
    waves(566, SKY),
    dino(path('M-10 0C-30 70 30 140 120 140C110 80 80 30 50 -4Q14 -24 -10 0Z', GRAPE)),
    duckling(pen(290, 384, 1.1)),
    fish(pen(130, 684, 0.76)),
    fish(pen(620, 684, 0.76, 0, true), LEAF, MINT),
    sun(pen(110, 104, 0.94)),
    cloud(320, 90, 64),
  );
}

function eggRunsAway() {
  const runner = pen(390, 600, 1, -8),
    leg = (fill, ...joints) => runner(strand(fill, ...joints));
  return page(
    air(),
    hill(580, 30, SAND),
    ridge(runner, SPIKE, MANGO, [
      [84, -466, 1, 42],
      [122, -386, 1, 88],
    ]),
    runner(strand(MINT, [110, -110, 110], [270, -70], [304, -200, 30])),
    leg(LEAF, [50, -40, 70], [70, 30], [130, 60, 58]),
    runner.on(150, 70, 1, -50)(ellipse(-14, 0, 56, 32, LEAF)),
    leg(MINT, [-50, -40, 74], [-100, 0], [-106, 66, 58]),
    runner.on(-110, 80, 1, 14)(ellipse(-18, 0, 58, 32, MINT), crease('M-54 26v-20M-30 32v-22')),
    runner(ellipse(0, -200, 104, 110, MINT) + strand(MINT, [-60, -230, 56], [-160, -180], [-226, -214, 44])),
    dinoHead(runner.on(0, -380, 1.2, 14), MINT, { mood: 'laughing', iris: MANGO }),
    eggCup(runner.on(0, 10, 1.3), circle(-56, -72, 24, PINK), circle(6, -42, 22, SKY), circle(62, -76, 22, GRAPE)),
    eggCup(pen(686, 60, 0.72, 216), circle(0, -60, 32, PINK)),
    butterfly(pen(100, 110, 0.8, -16), GRAPE),
  );
}

function babyRidesAlong() {
  const mother = pen(360, 700, 1, 0, true),
    baby = pen(236, 476, 0.52, -2, true),
    babysHead = [-150, -390, 1.25, -8],
    trunk = (coat, neck) =>
      path(
        `M-250 ${-neck}H-150C-150 -320 -100 -262 10 -262C130 -262 190 -220 220 -180Q280 -150 300 -220Q324 -240 330 -206C330 -110 260 -76 190 -80Q30 -46 -170 -90C-250 -130 -256 -260 -250 ${-neck}Z`,
        coat,
      ) +
      pillar(-130, coat) +
      pillar(110, coat);
  return page(
    air(),
    hill(600, 30, SAND),
    mother(pillar(-56, GRAPE) + pillar(184, GRAPE)),
    mother(
      trunk(DUSK, 500) + put(-196, -550, [-1, 1], 10, skull(0, 0, 1, 0, DUSK)),
      spots(PINK, -90, -180, 30, 0, -160, 26, 96, -170, 26, -200, -330, 24),
    ),
    toes(mother, -130, 110),
    dinoFace(mother.on(-196, -550, 1, 10, true), { lashes: true, gaze: [-0.6, 0.8], iris: PINK }),
    baby(trunk(MANGO, 360) + skull(...babysHead, MANGO), spots(BUTTER, -40, -170, 40, 90, -170, 40)),
    dinoFace(baby.on(...babysHead), { mood: 'giggle' }),
    heart(250, 80, 90, -10),
    cloud(100, 130, 66),
    fern(pen(680, 730, 0.6)),
  );
}

function friendsPlayBall() {
  const tall = pen(230, 690, 1, 0, true),
    head = [-20, -440, 1, 12],
    low = pen(560, 712);
  return page(
    air(),
    hill(590, 20, GRASS),
    tall.on(...head)(strand(CHERRY, [10, -70, 76], [70, -190], [180, -170, 48])),
    tall(pillar(-30, CHERRY, 110)),
    tall(strand(CHERRY, [-40, -270, 46], [-150, -260], [-206, -330, 42])),
    tall(
      path(
        'M-50 -400H46C50 -300 80 -200 140 -180Q170 -180 176 -226Q200 -240 204 -206C204 -100 130 -70 60 -70H-30C-130 -100 -100 -260 -50 -400Z',
        MANGO,
      ) +
        pillar(40, MANGO) +
        skull(...head, MANGO),
      ellipse(-76, -176, 70, 100, BUTTER),
    ),
    toes(tall, 40),
    dinoFace(tall.on(...head), { mood: 'laughing', gaze: [-0.8, -0.6], iris: LEAF }),
    tall(strand(MANGO, [20, -250, 46], [0, -206], [-44, -216, 40])),
    low(strand(SKY, [100, -130, 76], [160, -190], [136, -300, 40])),
    low(puff(130, -326, 38, 36, 7, BUTTER)),
    ridge(low, SPIKE, CREAM, [
      [-50, -236, 0.9, -26],
      [20, -250, 0.9, 4],
    ]),
    low(pillar(-30, SKY) + pillar(96, SKY) + rect(-60, -130, 190, 76, 20, SKY)),
    low(
      path('M-120 -110C-120 -300 150 -300 150 -110Q30 -80 -120 -110Z', GRAPE),
      spots(DUSK, 20, -196, 24, 86, -150, 24),
    ),
    dinoHead(low.on(-76, -116, 0.76, 8), SKY, { gaze: [0, -1] }),
    beachBall(pen(550, 190, 1.25, 20)),
  );
}

function mammothInSnow() {
  const mammoth = pen(420, 690),
    head = mammoth.on(-130, -360, 1, -4),
    fur = BROWN,
    tusk = side =>
      head.on(0, 0, 1, 0, side < 0)(path('M76 70C90 150 150 150 196 90Q216 84 212 114C186 220 40 216 30 90Z', CREAM));
  return page(
    air(),
    peak(pen(614, 420, 1.2)),
    hill(410, 30, PAPER),
    mammoth(strand(WOOD, [210, -260, 36], [280, -250], [280, -160, 34])),
    mammoth(pillar(-110, WOOD) + pillar(110, WOOD)),
    mammoth(pillar(-26, fur) + pillar(190, fur)),
    toes(mammoth, -26, 190),
    mammoth(
      path(
        'M-170 -380C-60 -470 250 -420 244 -200L256 -110L206 -130L180 -84L136 -120L96 -76L56 -120L14 -80L-26 -120L-70 -84L-110 -126L-170 -100Z',
        fur,
      ),
    ),
    mammoth.flat(crease('M130 -290q16 20 12 46M160 -290q16 20 12 46M80 -210q12 20 8 46M110 -210q12 20 8 46')),
    both(side => head(ellipse(side * 146, -26, 66, 84, BOARDS))),
    both(tusk),
    head(
      ellipse(0, -10, 140, 126, WOOD) +
        strand(WOOD, [0, 60, 100], [4, 140], [-6, 200, 68], [-24, 290], [-110, 256, 50]),
    ),
    head.flat(crease('M-20 70q20 10 40 0M-18 110q18 10 36 0M-16 150q14 8 28 0')),
    head(
      path(
        'M-110 -80Q-110 -170 -30 -176L-36 -206Q10 -200 20 -176Q110 -170 110 -80L66 -96L40 -64L4 -94L-36 -64L-64 -96Z',
        fur,
      ),
    ),
    face(head.on(0, -6, 1), { gap: 68, mouthAt: false, iris: SKY }),
    each(
      [
        [80, 84],
        [440, 70],
        [76, 660],
      ],
      snowflake,
    ),
  );
}

function dinoAsleep() {
  const dino = pen(420, 640),
    head = dino.on(-190, -150, 1.2, -6);
  return page(
    air(DUSK),
    hill(560, 20, LAGOON),
    ridge(dino, PLATE, MANGO, [
      [-30, -270, 0.9, -14],
      [60, -280, 1, 8],
      [140, -236, 0.9, 36],
    ]),
    dino(
      path('M-150 0C-170 -350 150 -340 196 -130Q250 -90 276 -160Q300 -180 304 -146C304 -30 230 0 150 0Z', LEAF),
      spots(FAR, 10, -210, 26, 96, -186, 24),
    ),
    dino(ellipse(110, -46, 72, 66, LEAF) + ellipse(70, 4, 76, 30, LEAF), crease('M-4 -4h22M0 18h22')),
    each([-290, -130], x => dino(ellipse(x, -10, 72, 36, LEAF), crease(`M${x - 40} 22v-22m26 26v-24`))),
    dinoHead(head, LEAF, { mood: 'asleep' }),
    head(
      path('M94 -66C100 -200 -40 -260 -140 -170L-120 -140Q-80 -160 -60 -80Z', SKY),
      motif(STAR, 6, -160, 60, BUTTER),
    ),
    head(strand(PAPER, [-64, -74, 38], [20, -108], [96, -60, 38])),
    head(circle(-140, -146, 26, BUTTER)),
    moon(630, 130),
    happyStar(pen(110, 110, 0.9, -10), 'asleep'),
    star(290, 84, 84, 12),
    star(450, 160, 84),
  );
}

// Seen from the front, with the middle of its face at (0, 0); 260 wide
const babyHead = (at, coat, looks) =>
  at(path(whole('M0 -120C70 -120 104 -76 108 -16C156 20 146 116 0 116'), coat)) +
  face(at.on(0, -30, 0.78), { gap: 62, mouthAt: 96, mouthSize: 0.95, ...looks }) +
  at.flat(crease(pair('M18 18v8')));
function threeInANest() {
  const hatched = (at, coat, spikes, neck, looks) =>
    ridge(at, SPIKE, spikes, [
      [-58, -106, 0.9, -32],
      [0, -124, 1, 0],
      [58, -106, 0.9, 32],
    ]) +
    at(path(whole(`M0 60L52 60Q50 ${neck + 60} 90 ${neck + 170}L0 ${neck + 170}`), coat)) +
    babyHead(at, coat, looks) +
    eggCup(at.on(0, neck + 250, 1.08));
  return page(
    air(LAGOON),
    hatched(pen(400, 206, 0.9, 3), GRAPE, BUTTER, 150, { mood: 'laughing', iris: MINT }),
    egg(pen(604, 570, 0.9, 6), SKY),
    hatched(pen(146, 316, 0.84, -6), MANGO, CHERRY, 76, { mood: 'wink', iris: LEAF, lashes: true }),
    pen(
      375,
      546,
    )(
      path(
        whole('M0 0Q160 0 290 -16L344 -24L314 18L350 36L304 66L326 104L266 112L264 150L200 146Q120 180 0 180'),
        WOOD,
      ),
    ),
    pen(375, 546).flat(
      crease(pair('M30 40Q120 70 220 34M130 100Q210 104 266 66M24 142Q90 150 150 130') + 'M-80 86Q0 112 80 86'),
    ),
    butterfly(pen(640, 170, 0.9, 14), CHERRY),
  );
}

module.exports = {
  dino_volcano: longNeckAndVolcano(),
  stegosaurus_walk: stegosaurusAndButterfly(),
  triceratops_sun: triceratopsInFlowers(),
  trex_jungle: rexLaughs(),
  pteranodon_flight: pteranodonGlides(),
  lake_dino: swimmerInTheLake(),
  dino_egg: eggRunsAway(),
  dino_family: babyRidesAlong(),
  dino_friends: friendsPlayBall(),
  mammoth_snow: mammothInSnow(),
  dino_night: dinoAsleep(),
  egg_nest: threeInANest(),
};
