// Laughing comets in a violet night.
const { path, circle, ellipse, rect, stroke, faint, ground } = require('../../../../tools/contentkit/drawing/recipes');
const {
  PINK,
  MINT,
  SKY,
  BUTTER,
  MANGO,
  backdrop,
  pen,
  times,
  each,
  polar,
  limb,
  put,
  twinkle,
  gleam,
  burst,
} = require('../../../look/pen');
const { STAR } = require('../../../look/parts');
const { face, friend } = require('../../../look/cast');
const { OUTFITS } = require('../../../look/wardrobe');
const { frames } = require('../../../look/actors');
const { wash, plane, stars, crescent, planet, tintedCloud, fir, cottage, grass } = require('../../../look/outdoors');
const { card, air, stars: twinkles } = require('../../../menus/card');

const FIELD = { x: -130, y: -390, w: 260, h: 510 }; // round the comet's head; its tail is long, for fingers that come late
const YELLOW = '#FFD84F';

module.exports = kit => {
  kit.atlas('global/games/meteors/meteors', {
    background: backdrop(violetNight() + stargazers()),
    ...frames('meteor_', 15, FIELD, (share, i) => comet(pen(), share, { blink: i === 11 })),
    ...frames('boom_', 10, { ...FIELD, once: true }, bursting),
  });
  kit.effect('global/games/meteors/shimmer', SHIMMER);
  card(kit, { menu: 'games', id: 'meteors', priority: 5, picture: passing() });
};

const SHIMMER = {
  loop: true,
  sounds: [
    { rustle: [1800], seconds: 2, strokes: 3 },
    { tone: [1568], seconds: 2, strokes: 12, volume: 0.12 },
  ],
};

// Its tail is a rainbow that waves upwards
const BANDS = [
  ['#FF8FB4', 356],
  ['#FFB15C', 346],
  ['#FFE27A', 332],
  ['#8FDDB0', 314],
  ['#8CC8F8', 294],
];
function comet(draw, share, looks) {
  const wave = lag => Math.sin(2 * Math.PI * (2 * share + lag)),
    band = ([colour, length], i) => {
      const x = (i - 2) * 25;
      return path(
        limb([x, 10], [x + 16 * wave(0.3), -length / 2], [x * 0.62 + 16 * wave(0.7), 14 - length], 31, 22),
        colour,
      );
    },
    head = draw.on(0, 8, 1, 9 * Math.sin(2 * Math.PI * share)),
    spark = i => {
      const up = (share + i / 4) % 1;
      return faint(
        Math.min(1, 3 - 3 * up),
        twinkle((i % 2 ? 1 : -1) * (100 + i * 3), -50 - 310 * up, 13 - 6 * up, '#FFF3B8'),
      );
    };
  return (
    draw.flat(times(4, spark)) +
    draw(BANDS.map(band).join('')) +
    head.on(0, 0, 1.7)(path(STAR, YELLOW), gleam('M-12 -24L-4 -38', 4)) +
    face(head.on(0, 2, 0.38), { gap: 60, mouthAt: 36, iris: MANGO, gaze: [0, 0.6], ...looks })
  );
}

// It giggles and flies apart. The last frame stays in the sky: a few new, pale stars
const CONFETTI = [YELLOW, PINK, SKY, BUTTER, MINT];
function bursting(share, i) {
  const out = 1 - (1 - share) ** 2,
    place = n => polar((n % 2 ? 60 : 98) * (0.45 + 0.55 * out), n * 36 - 90),
    little = n =>
      pen(...place(n), (n % 2 ? 0.36 : 0.5) * (1 - 0.5 * share), n * 20 + 120 * share).small(
        path(STAR, CONFETTI[n % 5]),
      ),
    heart = pen(0, 8, [1.15, 0.8, 0.4][i] || 1);
  if (share === 1) return times(10, n => (n % 3 ? '' : faint(0.8, twinkle(...place(n), 12, '#FFF3B8'))));
  return (
    (i > 0 && i < 5 ? faint(1 - i / 5, circle(0, 0, 60 + 13 * i, '#FFF8DE'), burst(0, 0, 56 + 8 * i)) : '') +
    (i > 0 ? faint(Math.min(1, 3 - 2.8 * share), times(10, little)) : '') +
    (i < 3
      ? heart.on(0, 0, 1.7)(path(STAR, YELLOW)) + face(heart.on(0, 2, 0.38), { mood: 'giggle', gap: 60, mouthAt: 36 })
      : '')
  );
}

const violetNight = () =>
  wash(['#8C78D0', '#A68FDE', '#C7AEEA', '#E6C8EC'], 0, 1120) +
  faint(
    0.1,
    path('M-160 300C160 320 260 620 520 680S800 800 928 900V700C800 600 700 520 520 470S160 80 -160 60Z', '#fff'),
  ) +
  stars(110, 1040) +
  constellation(50, 150, [0, 0], [70, -26], [126, 6], [176, 50], [168, 122], [262, 140], [284, 62], [176, 50]) +
  constellation(470, 560, [0, 0], [44, 66], [100, 22], [150, 84], [206, 10]) +
  crescent(620, 170, 1.15) +
  faint(0.55, planet(110, 560, 40, '#E6CFF3', true), planet(690, 760, 24, '#F6D6E6')) +
  each(
    [
      [60, 900, 1.1],
      [560, 960, 0.8],
      [840, 420, 0.9],
    ],
    (x, y, size) => faint(0.5, tintedCloud(x, y, size, '#E6D8F6', '#D5C2F0')),
  ) +
  plane(1120, [40, 80, 30, 10, 50, 90, 40], '#BFA6E2') +
  each(
    [
      [20, 1060, 0.8],
      [90, 1076, 0.6],
      [690, 1050, 0.7],
      [760, 1040, 0.9],
    ],
    (x, y, size) => fir(x, y, size, '#A991D8'),
  ) +
  plane(1200, [20, 40, 70, 50, 20, 40, 60], '#AE98DC') +
  cottage(424, 1090, 0.55, '#D3C4EE', '#9882D0', '#FFF3B8') +
  plane(1210, [0, 30, 66, 76, 66, 30, 0], '#A08CD6') +
  grass(1250, '#937FCD', '#D3C4EE');

const constellation = (x, y, ...points) =>
  put(
    x,
    y,
    1,
    0,
    faint(0.3, stroke('M' + points.join('L'), '#fff', 3)),
    faint(
      0.85,
      each(points, (px, py) => twinkle(px, py, 12, '#FFF8DE')),
    ),
  );

// ---------- two friends have stayed up to watch ----------
const tent = (x, y) =>
  put(
    x,
    y,
    1,
    0,
    ellipse(0, 4, 140, 20, '#937FCD'),
    path('M-124 0Q-50 -80 0 -186Q50 -80 124 0Q0 14 -124 0Z', '#E9C9EC'),
    path('M0 -186Q50 -80 124 0L78 4Q30 -80 0 -186Z', '#D9B6E6'),
    path('M-48 5Q-14 -50 0 -116Q14 -50 48 5Z', '#FFF3C9'),
    stroke('M0 -184V-222', '#D9B6E6', 6),
    path('M2 -224L40 -211L2 -198Z', '#FFE3B8'),
  );
function telescope(draw) {
  const tube = draw.on(0, -128, 1, 32);
  return (
    draw.cord('M-40 0L0 -120L40 0M0 -120V4', '#D9975A', 10) +
    tube(rect(44, -12, 40, 24, 8, BUTTER)) +
    tube(rect(-70, -23, 124, 46, 12, SKY), gleam('M-40 -11H20', 5)) +
    tube(rect(-96, -31, 36, 62, 12, BUTTER))
  );
}
const stargazers = () =>
  tent(96, 1190) +
  path('M196 1196H420L452 1252H164Z', '#E6C8EC') +
  faint(0.5, stroke('M188 1214H426M178 1234H438M250 1198L236 1250M308 1198V1250M366 1198L380 1250', '#fff', 5)) +
  friend(pen(304, 1226, 0.33), 'rabbit', {
    sitting: true,
    wear: OUTFITS.striped,
    mood: 'laughing',
    gaze: [0.4, -1],
    tilt: -8,
    arms: [30, 128],
  }) +
  ground(540, 1234, 110, 0.16) +
  ground(662, 1238, 130, 0.16) +
  telescope(pen(540, 1230)) +
  friend(pen(662, 1238, 0.35), 'raccoon', { wear: OUTFITS.sunny, gaze: [-0.8, -1], tilt: 6, arms: [84, 24] });

const passing = () =>
  air('#8468C9') +
  circle(160, 176, 44, '#9A82D6') +
  twinkles([28, 36, 9], [168, 122, 8], [62, 20, 5]) +
  comet(pen(70, 118, 0.66, 46), 0.85, { gaze: [0, 0] });
