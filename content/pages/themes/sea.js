// In the sea, on it and beside it.
const { INK, PAPER, path, circle, ellipse, rect } = require('../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, CREAM } = require('../../look/pen');
const { pen, times, each, both, mirrored, pair, whole, put, puff, motif } = require('../../look/pen');
const { FRIENDS, eye, mouth, face } = require('../../look/cast');
const { PATTERN } = require('../../look/wardrobe');
const { strand } = require('../../look/shapes');
const { GRASS, SAND, SEA, LAGOON, DUSK, WALL, WOOD, SILVER } = require('../scenery');
const { draw, page, air, hill, waves, cloud, heart, thread } = require('../scenery');
const { friend } = require('../drawings/cast');
const { beak, fish, starfish } = require('../drawings/creatures');
const { crease } = require('../drawings/marks');
const { blossom, weed, coral, scallop } = require('../drawings/plants');
const { beachBall, note, chest } = require('../drawings/toys');
const { sun, drop, snowflake, bubble } = require('../drawings/weather');

const underWater = (sand, water = SEA) => air(water) + hill(sand, 40, SAND);
const sailingBoat = at =>
  at(path('M-4 -10V-150Q-70 -100 -84 -10Z', PAPER)) +
  at(path('M-4 -10V-150Q74 -100 80 -10Z', BUTTER)) +
  at(path('M-108 -16H108Q96 50 50 50H-50Q-96 50 -108 -16Z', CHERRY));

// Seen from the side, 660 long; it swims to the right
const whale = (at, coat, looks) =>
  at(
    path(
      'M320 20C320 -120 220 -170 100 -170C-40 -170 -110 -50 -180 -40Q-214 -40 -220 -70Q-150 -100 -156 -176Q-220 -170 -246 -124' +
        'Q-280 -166 -344 -160Q-340 -90 -276 -66C-270 80 -100 170 80 170C230 170 320 120 320 20Z',
      coat,
    ),
    path('M330 30Q220 84 120 44Q-40 60 -130 150V190H330Z', PAPER),
  ) +
  at.flat(crease('M120 44Q104 34 100 14')) +
  eye(at.on(170, -36, 1.1), looks) +
  at(path('M50 50C50 130 -10 180 -100 186C-100 120 -70 70 -30 36Q14 16 50 50Z', SEA));
function whalesUnderBoat() {
  return page(
    air(),
    sun(pen(150, 96, 0.94)),
    waves(188, LAGOON),
    sailingBoat(pen(450, 176, 0.98, 3)),
    whale(pen(410, 416, 0.94, -6), SKY, { iris: MINT, lashes: true, side: -1, gaze: [0, 0.8] }),
    whale(pen(180, 656, 0.43, 4), GRAPE, { gaze: [0, -0.8] }),
    bubble(680, 600, 28),
    bubble(600, 680, 38),
    bubble(470, 676, 26),
  );
}

function turtleSwims() {
  const turtle = pen(410, 310, 1, 8);
  return page(
    underWater(690, LAGOON),
    coral(pen(624, 724, 0.98)),
    weed(pen(84, 720, 0.95)),
    turtle(path('M150 40C220 20 290 60 300 120C230 136 170 110 150 40Z', GRASS)),
    turtle(path('M-110 50C-190 80 -220 150 -200 200C-130 180 -70 130 -50 60Z', GRASS)),
    turtle(path('M-170 40Q10 200 220 40Z', WALL)),
    turtle(
      path('M-150 20C-150 -250 240 -250 240 20Z', MINT),
      path('M0 -130H96L130 -56L96 30H0L-34 -56Z', MANGO),
      path('M0 -130L-40 -220H136L96 -130Z', BUTTER),
      path('M-34 -56L0 30H-170V-70Z', BUTTER),
      path('M130 -56L96 30H260V-70Z', BUTTER),
    ),
    turtle(rect(-166, 4, 424, 48, 24, LEAF)),
    turtle(path('M-40 66C-60 150 10 236 100 236C100 160 70 90 30 62Q-10 44 -40 66Z', GRASS)),
    turtle(ellipse(-230, -20, 116, 102, GRASS)),
    face(turtle.on(-236, -28, 0.82, -12), { iris: MINT, gap: 62 }),
    fish(pen(350, 630, 0.85, -6), PINK, GRAPE),
    bubble(70, 110, 34),
    bubble(164, 70, 26),
    bubble(668, 84, 36),
  );
}

function octopusPicksFlowers() {
  const octopus = pen(375, 372),
    arms = (fill, ...joints) => both(side => octopus.on(0, 0, 1, 0, side < 0)(strand(fill, ...joints)));
  return page(
    air(LAGOON),
    thread('M92 300Q80 250 94 190M658 300Q670 250 656 190'),
    blossom(pen(96, 160), PINK),
    blossom(pen(654, 160), MANGO),
    arms(DUSK, [60, 40, 66], [150, 180], [250, 150, 50], [310, 124], [316, 70, 34]),
    arms(DUSK, [44, 60, 60], [50, 200], [66, 266, 50], [86, 326], [140, 306, 36]),
    octopus(
      mirrored(
        strand(GRAPE, [90, 10, 70], [200, 90], [250, 10, 50], [266, -40], [284, -84, 38]),
        strand(GRAPE, [60, 50, 76], [110, 200], [190, 240, 52], [260, 270], [286, 220, 34]),
      ) + path(whole('M0 -270C110 -270 170 -190 168 -100C166 -20 130 90 0 96'), GRAPE),
    ),
    face(octopus.on(0, -80, 0.98, -4), { mood: 'laughing', iris: PINK, lashes: true, mouthSize: 0.85 }),
    bubble(60, 696, 26),
    bubble(690, 696, 26),
    octopus.on(10, -240, 1, 6)(ellipse(0, 0, 160, 36, BUTTER)),
    octopus.on(
      10,
      -240,
      1,
      6,
    )(path(whole('M0 -106C60 -106 84 -60 84 -8Q40 4 0 4'), BUTTER), rect(-90, -40, 180, 60, 0, CHERRY)),
  );
}

function crabOnTheBeach() {
  const crab = pen(375, 540, 1, -4),
    half = side => crab.on(0, 0, 1, 0, side < 0),
    leg = (side, x, y) => half(side)(strand(MANGO, [90, y - 30, 48], [x, y - 30], [x + 10, y + 60, 34]));
  return page(
    air(),
    waves(150, SKY),
    hill(480, 20, SAND),
    beachBall(pen(364, 196, 1.2)),
    both(side => leg(side, 262, 6) + leg(side, 216, 56) + leg(side, 160, 100)),
    both(side => half(side)(strand(MANGO, [130, -40, 44], [230, -60], [236, -160, 42]))),
    both(side =>
      half(side)(path('M236 -140C140 -150 130 -280 204 -326L236 -236L286 -316C346 -260 330 -146 236 -140Z', CHERRY)),
    ),
    crab(ellipse(0, 0, 176, 116, CHERRY) + mirrored(circle(62, -118, 56, CHERRY)), ellipse(0, 124, 130, 76, BLUSH)),
    both(side => eye(crab.on(side * 62, -120, 1.1), { side, iris: SKY })),
    mouth(crab.on(0, -44, [1.3, 1]), { kind: 'open' }),
    cloud(130, 76, 76),
    cloud(630, 70, 60),
  );
}

function sharkFindsTreasure() {
  const shark = pen(370, 300, 1, -6);
  return page(
    underWater(650, LAGOON),
    shark(path('M-40 -120Q0 -240 110 -256Q84 -180 110 -90Z', SKY)),
    shark(path('M230 -10Q260 -130 346 -160Q340 -70 304 0Q336 50 334 120Q260 96 230 20Z', SKY)),
    shark(
      path(
        'M-330 -10C-290 -110 -150 -156 -30 -148C100 -140 190 -60 262 -24Q276 4 258 30C170 90 60 176 -90 172C-210 168 -300 90 -330 -10Z',
        SEA,
      ),
      path('M-340 -4Q-200 20 -60 -2Q20 70 270 30V200H-340Z', PAPER),
    ),
    mouth(shark.on(-160, 40, [1.6, 1], 4), { kind: 'wide' }),
    eye(shark.on(-160, -58, 1), { iris: MINT, gaze: [-0.4, 0.6] }),
    shark.flat(crease('M10 -60q16 30 0 60M44 -56q14 26 0 52')),
    shark(path('M10 84Q20 190 130 220Q136 130 96 70Q46 54 10 84Z', SKY)),
    chest(pen(190, 706, 1.05, -3)),
    weed(pen(630, 716, 0.95)),
    starfish(pen(440, 640, 0.9, 12), 'giggle', PINK),
    bubble(70, 150, 28),
    bubble(146, 76, 36),
  );
}

function dolphinLeaps() {
  const dolphin = pen(376, 300);
  return page(
    air(),
    cloud(650, 70, 66),
    waves(590, SEA),
    dolphin(path('M10 -160Q-40 -256 -140 -244Q-100 -196 -116 -120Z', GRAPE)),
    dolphin(
      path(
        'M-256 130C-256 -50 -130 -180 40 -180C170 -180 246 -110 254 -24C290 -22 336 -6 332 26C326 70 270 84 200 92' +
          'C120 110 30 104 -40 90C-110 76 -170 90 -200 140Q-130 160 -124 244Q-190 244 -226 204Q-266 250 -336 240Q-326 160 -256 130Z',
        SKY,
      ),
      path('M350 24Q250 52 180 16C80 20 -70 -20 -160 90L-100 130H350Z', PAPER),
    ),
    dolphin.flat(crease('M180 16Q164 4 160 -10')),
    eye(dolphin.on(150, -72, 1.05), { iris: MINT, lashes: true, side: -1, gaze: [0.5, 0] }),
    dolphin(path('M70 30Q70 150 -40 180Q-50 90 -14 20Q34 0 70 30Z', GRAPE)),
    drop(70, 330, 200),
    drop(310, 544, 230),
    fish(pen(600, 506, 0.85, -16)),
    sun(pen(104, 100, 0.94)),
    waves(670, SKY),
  );
}

function jellyfish(at, { bell, frill, arms, count, thick, ...looks }) {
  const arm = x =>
    strand(
      arms,
      [x, 20, thick],
      [x * 1.1 - 44, 100],
      [x * 1.25, 170, thick],
      [x * 1.4 + 44, 240],
      [x * 1.4, 300, thick - 10],
    );
  return (
    times(count, i => at(arm((i / (count - 1) - 0.5) * 220))) +
    at(puff(0, 16, 180, 36, 12, frill)) +
    at(path(whole('M0 -236C120 -236 186 -130 184 -24Q180 12 0 12'), bell)) +
    face(at.on(0, -104, 0.98), { mouthSize: 0.85, ...looks })
  );
}
function jelliesDance() {
  const mother = pen(270, 330, 1, 10),
    bow = mother.on(-90, -214, 1, -30);
  return page(
    underWater(716, ICE),
    jellyfish(mother, { bell: PINK, frill: BUTTER, arms: DUSK, count: 4, thick: 46, mood: 'laughing', lashes: true }),
    bow(path(pair('M0 0C20 -40 70 -60 80 -36Q92 0 80 36C70 60 20 40 0 0Z'), MINT)),
    bow(circle(0, 0, 24, BUTTER)),
    jellyfish(pen(590, 480, 0.6, -10), {
      bell: MANGO,
      frill: PAPER,
      arms: CHERRY,
      count: 3,
      thick: 62,
      mood: 'giggle',
    }),
    note(pen(550, 134, 0.95, 10), GRAPE),
    note(pen(656, 250, 0.95, -8), MINT),
  );
}

function sealBalancesBall() {
  const seal = pen(350, 620),
    head = seal.on(-50, -286, 1, -8);
  return page(
    air(),
    cloud(620, 110, 84),
    waves(330, SEA),
    draw(path('M50 740C40 620 110 560 240 560H520C650 560 710 630 704 740Z', WOOD)),
    seal(path('M-120 -90Q-230 -80 -290 -170Q-180 -196 -110 -160Z', GRAPE)),
    seal(
      path(
        'M-150 -250C-190 -100 -160 20 -20 20C120 20 250 10 280 -100Q350 -120 360 -196Q304 -204 270 -168' +
          'Q254 -216 196 -232Q176 -160 226 -116C190 -60 80 -90 50 -270Z',
        DUSK,
      ),
      ellipse(-130, -110, 110, 110, CREAM),
    ),
    seal(path('M16 -100C-10 -20 30 50 140 54C140 4 100 -40 84 -100Q50 -126 16 -100Z', GRAPE)),
    beachBall(pen(280, 124, 1.2, -20)),
    head(ellipse(0, 0, 138, 116, DUSK), ellipse(0, 54, 66, 46, CREAM)),
    face(head.on(0, -8, 0.9), { nose: INK, gaze: [0, -1], iris: SKY }),
    head.flat(crease(pair('M84 44L122 36M82 64L112 72'))),
    waves(686, SKY),
  );
}

// Standing on (0, 0), 440 high
const plumpPenguin = (at, coat, looks) =>
  both(side => at.on(side * 110, -230, 1, -side * 40)(path(whole('M0 -20C60 -20 50 110 0 160'), coat))) +
  at(
    path(whole('M0 -440C100 -440 134 -360 134 -280C170 -150 170 -14 0 -14'), coat),
    path(whole('M0 -356C30 -410 106 -386 98 -300Q94 -264 80 -244C130 -160 120 -10 0 -10'), PAPER),
  ) +
  both(side => at(ellipse(side * 66, -14, 56, 28, MANGO))) +
  face(at.on(0, -322, 0.74), { gap: 62, mouthAt: false, ...looks }) +
  beak(at.on(0, -276, Math.max(1, 0.8 / at.size)));

function penguinWithChick() {
  const igloo = pen(590, 350, 0.92);
  return page(
    air(),
    hill(320, 30, PAPER),
    igloo(path('M-140 0C-150 -250 150 -250 140 0Z', PAPER), rect(-150, -130, 300, 62, 0, ICE)),
    igloo.flat(crease('M-50 -130V-68M50 -130V-68M0 -130V-186')),
    igloo(path('M-50 4C-56 -124 56 -124 50 4Z', DUSK)),
    plumpPenguin(pen(246, 700, 1.06, 1), FRIENDS.penguin.coat, { lashes: true, gaze: [1, 0.6] }),
    plumpPenguin(pen(586, 716, 0.7, -2), SILVER, { mood: 'giggle' }),
    heart(400, 130, 96, 12),
    each(
      [
        [80, 84],
        [670, 80, 0.8],
      ],
      snowflake,
    ),
  );
}

function fishMeetsPuffer() {
  const striped = pen(300, 250, 1, 6),
    puffer = pen(530, 540, 1, -8);
  return page(
    underWater(716),
    striped(path('M-130 0Q-180 -110 -250 -100Q-276 0 -250 100Q-180 110 -130 0Z', CHERRY)),
    striped(path('M100 -110C70 -240 -80 -230 -110 -70Z', CHERRY)),
    striped(path('M50 120C30 210 -70 210 -80 90Z', CHERRY)),
    striped(
      path('M240 10C230 -180 -90 -200 -170 0C-90 190 230 180 240 10Z', MINT),
      path('M14 -170Q-16 0 14 170H70Q40 0 70 -170Z', PAPER),
      path('M-100 -170Q-120 0 -100 170H-50Q-72 0 -50 -170Z', PAPER),
    ),
    eye(striped.on(140, -34, 1.05), { iris: SKY, gaze: [0.6, 0.6], lashes: true, side: -1 }),
    mouth(striped.on(166, 30, 0.8, -16), { kind: 'open' }),
    puffer(path('M90 0Q130 -70 186 -64Q196 -26 172 0Q196 26 186 64Q130 70 90 0Z', GRAPE)),
    puffer(
      circle(0, 0, 112, BUTTER) + times(11, i => put(0, 0, 1, i * 28 + 130, path('M-18 -104L0 -138L18 -104Z', BUTTER))),
      ellipse(0, 136, 170, 86, PAPER),
    ),
    face(puffer.on(-10, -26, 0.7), { mood: 'amazed', gaze: [-0.7, -0.6], gap: 60 }),
    coral(pen(190, 732, 1.1)),
    heart(640, 250, 110, 14),
    bubble(590, 110, 30),
    bubble(676, 64, 24),
  );
}

function seahorse(at) {
  return (
    at(path('M40 -30Q140 -90 140 10Q140 100 40 50Z', PINK)) +
    at(puff(24, -206, 76, 78, 9, PINK)) +
    at(
      circle(0, -180, 78, MANGO) +
        strand(MANGO, [-50, -160, 60], [-100, -146], [-132, -148, 48]) +
        strand(MANGO, [24, -140, 80], [30, -80], [0, 0, 140]) +
        strand(MANGO, [0, 0, 138], [0, 70], [36, 140, 64], [70, 240], [-10, 246, 44], [-76, 240], [-50, 176, 32]),
      ellipse(-56, 6, 58, 92, BUTTER),
    ) +
    at.flat(crease('M-64 -22H-4M-62 32H-4')) +
    eye(at.on(-8, -194, 0.8), { lashes: true, side: 1, iris: MINT, gaze: [-0.6, 0.6] }) +
    mouth(at.on(-40, -156, 0.6, 8))
  );
}
function seahorseFindsPearl() {
  const shell = pen(262, 570, 0.94, -2),
    rib = (turn, fill) => shell.on(0, 10, 1, turn)(path('M0 0L-56 -216C-66 -300 66 -300 56 -216Z', fill));
  return page(
    underWater(670, LAGOON),
    seahorse(pen(600, 350, 1, 2)),
    [-56, 56, -28, 28, 0].map((turn, i) => rib(turn, [DUSK, BLUSH, DUSK][Math.floor(i / 2)])),
    shell(path('M-214 6C-190 -70 190 -70 214 6L170 90H-170Z', PINK)),
    shell(circle(0, -50, 92, PAPER)),
    face(shell.on(0, -62, 0.66), { lashes: true, gap: 60, gaze: [0.7, -0.5] }),
    shell(path('M-214 6Q-170 66 -108 40Q-54 82 0 50Q54 82 108 40Q170 66 214 6C214 180 -214 180 -214 6Z', GRAPE)),
    fish(pen(170, 130, 0.95, 8), SKY, GRAPE),
    bubble(340, 90, 30),
    bubble(350, 190, 24),
  );
}

function pirateOnIsland() {
  const pirateHat = head =>
      head(
        path(whole('M0 -262C60 -262 70 -190 150 -176Q156 -110 110 -92Q60 -112 0 -112'), CHERRY),
        motif(STAR, 0, -180, 100, PAPER),
      ),
    jersey = trunk => trunk(path(PATTERN.TUNIC, PAPER), rect(-120, -316, 240, 66, 0, SKY));
  return page(
    air(),
    waves(390, SEA),
    sailingBoat(pen(590, 400, 1.05, 4)),
    draw(path('M-20 680C60 510 690 510 770 680V770H-20Z', SAND)),
    sun(pen(640, 110)),
    friend(pen(250, 690, 0.78, -2), 'bear', {
      mood: 'wink',
      arms: [60, [250, -290]],
      tilt: -4,
      hat: pirateHat,
      wear: jersey,
      ears: [22, 22],
      inEar: FRIENDS.bear.coat,
      tail: false,
    }),
    chest(pen(560, 710, 1.2, 3)),
  );
}

function tugPassesLighthouse() {
  const tower = pen(650, 420, 0.96),
    tug = pen(310, 530, 0.96, -4);
  return page(
    air(),
    tower(
      path('M-68 20L-44 -260H44L68 20Z', PAPER),
      rect(-80, -190, 160, 66, 0, CHERRY),
      rect(-80, -58, 160, 90, 0, CHERRY),
    ),
    tower(rect(-38, -330, 76, 70, 0, BUTTER)),
    tower(path('M-62 -326L0 -396L62 -326Z', CHERRY) + rect(-66, -276, 132, 34, 14, CHERRY)),
    waves(410, SEA),
    draw(puff(190, 110, 44, 26, 6, PAPER)),
    draw(puff(84, 60, 52, 26, 7, PAPER)),
    cloud(440, 90, 80),
    tug(path('M-110 -230L-120 -360H-30L-36 -230Z', MANGO), rect(-130, -370, 110, 50, 0, GRAPE)),
    tug(rect(-160, -240, 310, 250, 40, PAPER)),
    tug(rect(-184, -270, 358, 52, 26, SKY)),
    face(tug.on(4, -146, 0.92), { mood: 'laughing', gaze: [0.7, 0], iris: SKY, mouthSize: 0.85 }),
    tug(path('M-254 -20Q40 10 280 -56C270 80 210 180 130 180H-150C-220 170 -254 80 -254 -20Z', CHERRY)),
    tug(strand(BUTTER, [-250, -20, 42], [40, 10], [278, -56, 42])),
    each([-140, -10, 120], x => tug(circle(x, 70 - x / 16, 32, ICE))),
    waves(660, SKY),
  );
}

function mermaidSings() {
  const girl = pen(320, 236),
    head = girl.on(0, 0, 1, -6),
    skin = '#E3A066';
  return page(
    underWater(716, ICE),
    girl(
      path('M-30 80H30V130H-30Z', skin) +
        strand(skin, [-50, 156, 44], [-110, 230], [-196, 206, 42]) +
        strand(skin, [50, 156, 44], [130, 210], [196, 150, 42]),
    ),
    girl(path(whole('M0 146Q30 146 40 116L66 130Q56 200 62 270L0 270'), BUTTER), motif(HEART, 0, 196, 60, CHERRY)),
    girl(
      path(
        'M-56 250C-110 360 -40 446 70 442C160 438 230 400 262 346Q356 330 384 250Q326 226 280 260Q290 210 240 186Q200 250 222 314C170 360 90 350 56 250Q0 276 -56 250Z',
        PINK,
      ),
      path('M200 300L280 366L420 360V150H170Z', MANGO),
    ),
    girl.flat(crease('M-40 320q20 26 40 0q20 26 40 0M0 374q20 26 40 0q20 26 40 0q20 26 40 0')),
    head(ellipse(0, 6, 124, 110, skin)),
    face(head.on(0, 22, 0.78), { mood: 'laughing', lashes: true, iris: MINT, mouthSize: 0.85 }),
    head(
      path(
        'M20 -66C-10 -24 -70 -16 -112 -14C-124 40 -100 70 -110 104C-124 150 -200 150 -236 104C-190 100 -196 50 -180 0' +
          'C-170 -100 -100 -150 0 -150C110 -150 164 -90 170 -10C174 30 200 50 230 46C210 110 130 120 114 80C110 50 122 20 112 -14Q50 -24 20 -66Z',
        GRAPE,
      ),
    ),
    head(path(whole('M0 -204L32 -160L70 -186L58 -116Q30 -124 0 -124'), BUTTER)),
    note(pen(580, 114, 0.95, 10), BUTTER),
    note(pen(666, 250, 0.95, -6), PINK),
    fish(pen(124, 600, 0.85, -14)),
    scallop(pen(660, 680, 0.85, 12)),
    bubble(70, 90, 32),
  );
}

module.exports = {
  whale_boat: whalesUnderBoat(),
  turtle_reef: turtleSwims(),
  octopus_garden: octopusPicksFlowers(),
  crab_beach: crabOnTheBeach(),
  shark_swim: sharkFindsTreasure(),
  dolphin_jump: dolphinLeaps(),
  jelly_dance: jelliesDance(),
  seal_ball: sealBalancesBall(),
  penguin_ice: penguinWithChick(),
  fish_friends: fishMeetsPuffer(),
  pearl_shell: seahorseFindsPearl(),
  island_boat: pirateOnIsland(),
  ship_harbour: tugPassesLighthouse(),
  mermaid_song: mermaidSings(),
};
