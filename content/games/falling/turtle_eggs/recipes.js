// Mother turtle and her eggs on a moonlit beach.
const {
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  faint,
  mist,
  ground,
} = require('../../../../tools/contentkit/drawing/recipes');
const {
  PINK,
  MINT,
  BUTTER,
  LEFT,
  WIDE,
  backdrop,
  pen,
  times,
  each,
  both,
  lobed,
  limb,
  put,
  motif,
  gleam,
  twinkle,
} = require('../../../look/pen');
const { STAR } = require('../../../look/parts');
const { eye, face } = require('../../../look/cast');
const { MOTIONS } = require('../../../look/motions');
const { clip } = require('../../../look/actors');
const { wash, plane, ridge, stars, disc, crescent, palm, pebble, dice } = require('../../../look/outdoors');
const { card, air, hill, stars: twinkles } = require('../../../menus/card');
const { egg, lowerShell, upperShell } = require('../shell');

const FIELD = { x: -76, y: -255, w: 153, h: 275 }; // of an egg or a baby, round its foot

module.exports = kit => {
  kit.atlas('global/games/turtle_eggs/turtle_eggs', {
    background: backdrop(beach()),
    mother: { svg: nest() + mother(pen(312, 310)), w: 584, h: 450 },
    egg_0: { ...FIELD, svg: sleepingEgg(pen(0, -96, 0.84, -4)) },
    egg_1: { ...FIELD, svg: crackedEgg(pen(0, -96, 0.84, 3)) },
    egg_2: { ...FIELD, svg: sunkenEgg() },
    ...clip('running_', 8, 'turtle', SCURRY, { scale: 0.27, facing: 1, field: FIELD, shadow: true, hat: shellCap }),
  });
  kit.effect('global/games/turtle_eggs/sand', SAND);
  kit.effect('global/games/turtle_eggs/patter', PATTER);
  card(kit, { menu: 'games', id: 'turtle_eggs', priority: 4, picture: byMoonlight() });
};

const SCURRY = { ...MOTIONS.run, leftArm: [40, 14, 40], rightArm: [14, 40, 14] };
const SAND = {
  sounds: [
    { rustle: [1400, 500], seconds: 0.5, attack: 0.05 },
    { tone: [300, 170], seconds: 0.2, volume: 0.6 },
  ],
};
const PATTER = {
  loop: true,
  sounds: [
    { rustle: [900], seconds: 1, strokes: 8 },
    { tone: [330], seconds: 1, strokes: 8, volume: 0.25 },
  ],
};

// ---------- the eggs ----------
const SKIN = '#A5E069';
const SHELL = {
  colour: PAPER,
  marks: each(
    [
      [28, -66, 13],
      [-62, 60, 15],
      [62, 58, 12],
      [-8, -48, 7],
      [64, -20, 9],
      [6, 84, 8],
    ],
    (x, y, r) => circle(x, y, r, '#FFC2DC'),
  ),
};
const sleepingEgg = draw => egg(draw, SHELL) + face(draw.on(0, 12, 0.42), { mood: 'asleep', gap: 62, mouthAt: 38 });
const shellCap = draw => upperShell(draw.on(-20, -110, 1.35, -12), SHELL);
// Two eyes look out between the halves
const crackedEgg = draw =>
  draw(ellipse(0, -14, 68, 62, SKIN)) +
  both(side => eye(draw.on(side * 27, -30, 0.5), { iris: MINT, side })) +
  lowerShell(draw.on(0, 6), SHELL) +
  upperShell(draw.on(-2, -68, 0.92, -5), SHELL) +
  draw.flat(twinkle(68, -140, 16, BUTTER), twinkle(-66, -166, 11, '#fff'));
// It sleeps on under a blanket of sand
const sunkenEgg = () =>
  sleepingEgg(pen(0, -78, 0.78, 8)) +
  pen()(
    path('M-70 8Q-72 -24 -46 -30Q-24 -48 0 -36Q28 -48 48 -28Q72 -22 70 8Q0 20 -70 8Z', '#F0D9A8'),
    each(
      [
        [-40, -8],
        [-6, -16],
        [30, -4],
        [48, -12],
      ],
      (x, y) => circle(x, y, 3.5, '#DDBF88'),
    ),
  );

// ---------- the mother, round the middle of her shell's rim ----------
function mother(draw) {
  const flipper = (from, bend, to, colour) =>
    draw(
      path(limb(from, bend, to, 74, 40), colour),
      circle(...bend, 8, '#8ACD55'),
      circle(bend[0] + 16, bend[1] - 18, 6, '#8ACD55'),
    );
  const plate = d => path(d, '#6FD9B8') + stroke(d, '#6FD9B8', 14);
  return (
    draw(path(limb([170, 0], [214, 10], [238, -14], 44, 10), SKIN)) +
    flipper([-110, 10], [-150, 66], [-208, 72], '#93D25C') +
    flipper([120, 10], [150, 66], [204, 70], SKIN) +
    draw(
      path('M-140 0C-140 -260 200 -260 200 0Z', '#2CB09A'),
      plate('M-4 -124H66L92 -76L66 -30H-4L-30 -76Z'),
      plate('M96 -140L150 -170L210 -96L122 -92Z'),
      plate('M122 -64L210 -66L220 -30H102Z'),
      plate('M-34 -140L-90 -170L-150 -96L-60 -92Z'),
      plate('M-60 -64L-150 -66L-160 -30H-40Z'),
      plate('M-4 -152L-40 -200H100L66 -152Z'),
      gleam('M-50 -160Q-20 -182 16 -184', 9),
    ) +
    draw(
      rect(-156, -14, 372, 42, 21, BUTTER),
      times(7, i => stroke(`M${-110 + i * 47} -14v42`, '#E8B94E', 5)),
    ) +
    flipper([-40, 30], [-30, 88], [36, 96], SKIN) +
    draw(
      ellipse(-166, -70, 112, 98, SKIN),
      ellipse(-166, 12, 84, 40, '#CDF09C'),
      circle(-150, -150, 9, '#8ACD55'),
      circle(-124, -140, 7, '#8ACD55'),
      gleam('M-254 -100Q-244 -130 -218 -144', 8),
    ) +
    face(draw.on(-166, -76, 0.7, -5), {
      lashes: true,
      iris: MINT,
      gaze: [0.3, 1],
      gap: 62,
      mouthAt: 40,
      brow: '#6FB548',
    }) +
    draw.on(-96, -146, 1, 10).small(path(lobed(5, 27), PINK), circle(0, 0, 11, BUTTER))
  );
}
const nest = () => ellipse(300, 400, 280, 44, '#E6D2B0') + ground(300, 392, 470, 0.16);

// ---------- the beach ----------
const scallop = (x, y, turn, fill) =>
  put(
    x,
    y,
    1,
    turn,
    path('M0 14L-22 -6Q-22 -26 0 -26Q22 -26 22 -6Z', fill),
    faint(0.5, stroke('M0 8V-20M-4 6L-13 -15M4 6L13 -15', '#fff', 3)),
  );
const flotsam = (x, y, chance, i) =>
  [
    () => scallop(x, y, chance * 70 - 35, '#EBC9CB'),
    () => pebble(x, y, 0.5 + chance * 0.4, '#DDCDBC'),
    () => motif(STAR, x, y, 46, '#F0CDB0', chance * 70),
    () => stroke(`M${x} ${y}q22 -12 44 0t44 0`, '#E3D2B4', 5),
  ][i % 4]();
// prettier-ignore
const FLOTSAM = [
  [290, 560], [540, 540], [330, 660], [380, 900], [470, 1010], [60, 880], [170, 910], [560, 1130], [90, 1200], [300, 1150],
  [690, 1200], [210, 1250], [-60, 640], [830, 660], [-70, 1120], [480, 1330], [840, 1160], [620, 1390], [140, 1380],
];
const tower = (x, top, width) =>
  rect(x - width / 2, top, width, -top, 6, '#E8CFA4') +
  times(3, i => rect(x - width / 2 - 4 + (i * (width - 6)) / 2, top - 16, 14, 26, 4, '#E8CFA4')) +
  rect(x - width / 2 - 4, top - 2, width + 8, 14, 5, '#DFC193') +
  rect(x - 6, top + 26, 12, 20, 6, '#FFF6D6');
const sandcastle = (x, y) =>
  put(
    x,
    y,
    1.15,
    0,
    ellipse(0, 0, 116, 20, '#E3CDA6'),
    stroke('M0 -150V-204', '#D3B990', 5),
    path('M2 -206L44 -192L2 -178Z', '#F3B9C9'),
    tower(0, -146, 56),
    rect(-70, -66, 140, 66, 4, '#DFC193'),
    both(side => tower(side * 68, -92, 46)),
    path('M-20 0V-26A20 20 0 0 1 20 -26V0Z', '#CDAE82'),
  );
// It ends above the sand on which the eggs come to rest
const COVE = 'M940 780C800 790 690 810 640 860S600 980 700 1010S860 1030 940 1060Z';
const cove = () =>
  stroke(COVE, '#E0D5C0', 72) +
  stroke(COVE, '#F3FAFE', 26) +
  path(COVE, '#BFE2F0') +
  path('M940 820C830 830 740 846 704 880S700 960 770 976S880 996 940 1016Z', '#B0D6EF') +
  faint(0.8, stroke('M660 900q14 -10 28 0t28 0M716 952q14 -10 28 0t28 0M800 880q14 -10 28 0t28 0', '#F3FAFE', 5));
const parasol = (x, y) =>
  ellipse(x - 10, y, 84, 16, '#E3D2B4') +
  put(
    x,
    y,
    1,
    -12,
    stroke('M0 0V-186', '#D3C4B8', 8),
    path('M-100 -108C-90 -200 90 -200 100 -108Q66 -126 34 -108Q0 -126 -34 -108Q-66 -126 -100 -108Z', '#F3B9C9'),
    path('M0 -177Q30 -156 34 -108Q0 -126 -34 -108Q-30 -156 0 -177Z', '#FFF8EE'),
  );
const rockPool = (x, y) =>
  ellipse(x, y, 104, 42, '#E0D5C0') +
  ellipse(x, y, 88, 31, '#BFE2F0') +
  ellipse(x + 26, y - 2, 16, 7, '#FFF8DE') +
  pebble(x - 70, y - 14, 1.5, '#CFC6D6') +
  pebble(x - 32, y - 26, 0.9, '#DAD2DE') +
  pebble(x + 76, y + 30, 1.1, '#CFC6D6');
// The mother has come this way
const tracks = () =>
  times(7, i =>
    both(side => put(400 + 4 * i * i + side * 30, 490 + i * 52, 1, side * 24 - i * 6, ellipse(0, 0, 17, 7, '#E3D2B4'))),
  );
const SHORE = [10, -14, 12, -10, 14, -8, 10];
const beach = () =>
  wash(['#8F9ADB', '#BAC3EF'], -160, 90) +
  stars(30, 60) +
  disc(690, 40, 32, '#FFF8DE') +
  wash(['#9DBBEA', '#B2D9F0'], 84, 200, `M${LEFT} 84h${WIDE}v240h${-WIDE}Z`) +
  faint(
    0.7,
    stroke('M654 102h72M666 124h52M658 146h56', '#FFF8DE', 6),
    stroke('M-60 110h70M40 140h60M800 120h70', '#DDEFFA', 5),
  ) +
  stroke(ridge(186, SHORE), '#F3FAFE', 26) +
  plane(194, SHORE, '#E3DAC9') +
  plane(244, SHORE, '#F1E5CB') +
  plane(700, [30, 60, 20, 0, 30, 70, 40], '#EEE0C4') +
  plane(1060, [60, 20, 40, 70, 40, 10, 40], '#EBDBBE') +
  palm(-10, 470, 1.7, '#A9CBC4', '#D3C4B8') +
  palm(850, 520, 1.5, '#A9CBC4', '#D3C4B8') +
  FLOTSAM.map(([x, y], i) => flotsam(x, y, dice(i), i)).join('') +
  tracks() +
  cove() +
  parasol(670, 700) +
  sandcastle(132, 780) +
  mist('bucket', 304, 806, 70, '#F1E5CB', 0.6) +
  rockPool(130, 1050) +
  mist('crab', 270, 1030, 84, '#F1E5CB', 0.5) +
  mist('spiral-shell', 440, 1180, 64, '#F1E5CB', 0.55);

const byMoonlight = () =>
  air('#8FA5E6') +
  crescent(152, 36, 0.42) +
  twinkles([30, 26, 7], [104, 26, 5]) +
  rect(0, 84, 192, 50, 0, '#A9CDF0') +
  hill(124, '#F6E6C0') +
  ground(104, 150, 150) +
  mother(pen(104, 122, 0.35)) +
  each(
    [
      [146, 160, 4],
      [130, 174, -14],
      [163, 174, 14],
    ],
    (x, y, turn) => egg(pen(x, y, 0.16, turn), SHELL),
  );
