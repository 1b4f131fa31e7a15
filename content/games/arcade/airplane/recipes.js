// The fox flies over an evening sea, and throws paint at clouds and kites.
const { INK, path, circle, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { PINK, BUTTER, MINT, SKY, GRAPE, MANGO, pen, times, each, mirrored } = require('../../../look/pen');
const { put, gleam } = require('../../../look/pen');
const { dice, wash, island, dinghy, tintedCloud, birds } = require('../../../look/outdoors');
const { card } = require('../../../menus/card');
const { cheeky } = require('../cheeky');
const { SPLASH, DROP, splashes, splashing, enlarged } = require('../splashes');
const plane = require('./plane');

const FOLDER = 'global/games/airplane';

module.exports = kit => {
  kit.atlas(`${FOLDER}/airplane`, {
    ...SEA,
    ...plane.pictures,
    shot: { svg: paintBlob(pen(21, 21, 0.9)), w: 42, h: 75 },
    ...Object.fromEntries(ITEMS.map((item, i) => [`drop_item${i + 1}`, enlarged(item, 0.8)])),
    ...splashes('stone3_', 16, 150, [SKY, BUTTER, PINK]),
    ...splashes('boom2_', 16, 150, [MINT, '#E4F7B8', GRAPE]),
  });
  for (const [name, sounds] of Object.entries(SOUNDS)) kit.effect(`${FOLDER}/${name}`, { sounds });
  card(kit, { menu: 'games', id: 'airplane_war', priority: 18, picture: closeUp() });
};

// ---------- far below ----------
// The water is stretched to any screen, so it is only colour, the same at both ends. All else is strewn over it
const SUNSET = ['#F2C4DC', '#FFCDC4', '#FFE0BA', '#FFCDC4', '#F2C4DC'];
const ripples = seed => ({
  svg: times(5, i =>
    faint(
      0.5,
      put(
        40 + ((i * 0.618 + dice(seed)) % 1) * 340,
        16 + i * 84,
        0.7 + dice(seed + i) * 0.5,
        0,
        stroke('M-24 0q12 10 24 0q12 10 24 0', '#FFF6E4', 5),
      ),
    ),
  ),
  w: 420,
  h: 380,
});
const farCloud = size => ({
  svg: tintedCloud(112 * size, 76 * size, size, '#FFF1EA', '#FBDFE0'),
  w: Math.round(224 * size),
  h: Math.round(112 * size),
});
// From the lowest to the highest
const STREWN = [
  ...[1, 2, 1, 2, 1].map(ripples),
  { svg: dinghy(44, 64), w: 90, h: 96 },
  { svg: dinghy(44, 64), w: 90, h: 96 },
  { svg: island(146, 100, 1), w: 292, h: 196 },
  { svg: birds(24, 40, '#FFF9EE'), w: 120, h: 64 },
  farCloud(0.8),
  farCloud(1.2),
];
const SEA = {
  back: { svg: wash(SUNSET, 0, 640, 'M0 0H48V640H0Z'), w: 48, h: 640 },
  ...Object.fromEntries(STREWN.map((piece, i) => [`partial_bg_${String(i).padStart(2, '0')}`, piece])),
};

// ---------- what wants paint: inked and with faces, unlike the clouds below ----------
// Their fields are tight, for whatever touches the field touches the thing
const CLOUD =
  'M-52 46C-94 46 -96 -8 -60 -14C-64 -52 -18 -68 4 -42C26 -62 64 -44 58 -12' +
  'C96 -8 94 46 52 46Q26 58 0 48Q-26 58 -52 46Z';
const RAIN = [
  [-40, 62],
  [-4, 68],
  [34, 62],
];
const cloudy = (draw, fill, mood, ...marks) =>
  each(RAIN, (x, y) => draw.on(x, y, 0.9).small(path(DROP, SKY))) +
  draw(path(CLOUD, fill), ...marks) +
  cheeky(draw.on(0, 6, 0.35), { mood });
const cloudItem = (turn, fill, mood) => ({ svg: cloudy(pen(108, 69, 1.12, turn), fill, mood), w: 216, h: 170 });
const BOWS = [
  [6, 96, -30],
  [32, 120, -30],
];
const kite = (draw, [one, other], mood) =>
  draw.flat(stroke('M0 70C-4 104 28 98 36 128', INK, 4)) +
  each(BOWS, (x, y, tilt) => draw.on(x, y, 1, tilt).small(mirrored(path('M0 0L15 -9Q19 0 15 9Z', one)))) +
  draw(
    path('M-6 -72Q0 -78 6 -72L60 -18Q64 -13 60 -7L6 72Q0 79 -6 72L-60 -7Q-64 -13 -60 -18Z', other),
    path('M-70 -80H70V-40Q0 -56 -70 -40ZM-70 80H70V24Q0 44 -70 24Z', one),
  ) +
  cheeky(draw.on(0, -11, 0.3), { mood, gap: 60 });
const kiteItem = (turn, colours, mood) => ({ svg: kite(pen(81, 94, 1.12, turn), colours, mood), w: 167, h: 256 });
// The game knows by the number which are clouds
const ITEMS = [
  cloudItem(-4, '#A7A3C6', 'calm'),
  kiteItem(8, [GRAPE, '#FFF3DF'], 'yum'),
  kiteItem(2, [MINT, '#E4F7B8'], 'laughing'),
  cloudItem(4, '#9DB2CC', 'laughing'),
  cloudItem(-2, '#B5AFCB', 'yum'),
  kiteItem(12, [MANGO, '#DDF5FD'], 'laughing'),
  cloudItem(3, '#A9BAC6', 'calm'),
];

// It flies up, and drips
const paintBlob = draw =>
  draw.on(0, 0, 0.24, 40)(path(SPLASH, SKY) + circle(0, 0, 46, SKY)) +
  draw.small(circle(-4, 30, 5, PINK), circle(5, 45, 3.5, BUTTER)) +
  draw.flat(gleam('M-7 -1Q-6 -6 -1 -7', 3.5));

const SOUNDS = {
  throw_1: [{ tone: [760, 360], seconds: 0.12 }],
  throw_2: [{ tone: [900, 430], seconds: 0.11 }],
  throw_3: [{ tone: [640, 320], seconds: 0.13 }],
  splat: [
    { rustle: [1500, 600], seconds: 0.25, volume: 0.6 },
    { tone: [300, 860], seconds: 0.1, at: 0.06 },
  ],
  cloud: [{ rustle: [420, 700, 380], seconds: 0.6, attack: 0.25 }],
  kite_1: [{ rustle: [1100, 1500], seconds: 0.45, strokes: 5 }],
  kite_2: [{ tone: [700, 1050, 850], seconds: 0.35, attack: 0.08, wobble: [9, 1] }],
};

// The card: he has just painted a cloud
const closeUp = () =>
  wash(SUNSET.slice(0, 3), 0, 192, 'M0 0H192V192H0Z') +
  tintedCloud(170, 176, 0.5, '#FFF1EA', '#FBDFE0') +
  cloudy(pen(146, 38, 0.48, 8), '#A7A3C6', 'giggle', circle(60, 20, 10, PINK), circle(30, -34, 9, BUTTER)) +
  plane.plane(pen(76, 122, 0.8, 24), { gaze: [0.5, -0.5] }) +
  splashing(pen(166, 78, 0.36), 0.14, [SKY, BUTTER, PINK]);
