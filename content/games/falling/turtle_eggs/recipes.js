// Mother turtle and her eggs on a moonlit beach.
const {
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  faint,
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
const { wash, plane, ridge, stars, disc, crescent, palm, pebble, strewn } = require('../../../look/outdoors');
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
  strewn(26, 520, 1420, flotsam);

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
      [36, 166, -14],
      [132, 172, 0],
      [160, 170, 14],
    ],
    (x, y, turn) => egg(pen(x, y, 0.16, turn), SHELL),
  );
