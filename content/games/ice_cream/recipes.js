// The polar bear's pistachio van by the sea, and the fox and the rabbit who come to it.
const {
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  ink,
  mist,
} = require('../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../look/parts');
const { pen, times, each, put, puff, motif } = require('../../look/pen');
const { cloud } = require('../../look/places');
const { wash, birds } = require('../../look/outdoors');
const { head } = require('../../look/cast');
const { rigged, acting, frames } = require('../../look/actors');
const { MOTIONS } = require('../../look/motions');
const { OUTFITS, DRESSES, HATS, dyed } = require('../../look/wardrobe');
const { backButton, slantedHintHand } = require('../../look/sets');
const { card, air, hill } = require('../../menus/card');
const effects = require('../../sounds/effects');
const tunes = require('../../sounds/tunes');
const { FLAVOURS, CONES, TOPPINGS, scoop, cone, treats } = require('./treats');

const FOLDER = 'global/activity_ice_cream';

module.exports = kit => {
  kit.atlas(`${FOLDER}/icecream`, {
    sky_bg: { svg: beach() + van(), w: 768, h: 1280 },
    table: { svg: table(), y: 622, w: 768, h: 658 },
    plate_3: { svg: ledge(0, 0, 428, 292), w: 428, h: 292 },
    plate_1: { svg: ledge(0, 0, 312, 292), w: 312, h: 292 },
    think: { svg: bubble(), w: 290, h: 308 },
    back_bt: backButton(),
    finger: slantedHintHand(),
    ...treats(),
  });
  kit.atlas(`${FOLDER}/animations`, {
    ...customer('boy_', 'fox', { wear: OUTFITS.striped }),
    ...customer('girl_', 'rabbit', { wear: DRESSES.strawberry }),
  });
  kit.figure(
    `${FOLDER}/seller`,
    rigged('polarBear', {
      scale: 0.46,
      gaze: [-1, 0],
      legs: false,
      tail: false,
      wear: dyed(OUTFITS.apron, '#FF9DBE'),
      hat: HATS.paperCap,
      motions: { idle: 'idle', cheer: WAVING, dance: 'laugh' },
    }),
  );
  kit.music(`${FOLDER}/ice-cream-van-music`, tunes.kitchen);
  kit.effect(`${FOLDER}/water-droplet-01`, effects.games.bubble);
  kit.effect(`${FOLDER}/order_ready`, effects.games.bell);
  [1, 2].forEach(n => kit.effect(`${FOLDER}/icecream_slurp_${n}`, slurp(300 + 90 * n)));
  card(kit, { menu: 'market', id: 'ice_cream', priority: 6, picture: closeUp() });
};

// With the paw that is towards the customer
const { rightArm, ...restOfWave } = MOTIONS.wave;
const WAVING = { ...restOfWave, leftArm: rightArm, seconds: 1.4 };

const slurp = pitch => ({
  sounds: [
    { rustle: [pitch * 2, pitch * 6], seconds: 0.28, attack: 0.12, volume: 0.6 },
    { tone: [pitch, pitch * 2.2], seconds: 0.26, wobble: [28, 2], attack: 0.08 },
    { tone: [pitch * 2, pitch], seconds: 0.07, at: 0.3 },
  ],
});

// ---------- customers: the game shows 20 frames a second, and each drawing lasts for two ----------
const FIELD = { x: -122, y: -376, w: 254, h: 380 };
const TASTING = {
  once: true,
  lean: [0, 1, -2, 0],
  squash: [1, 0.98, 1.04, 1, 1.03, 1],
  tilt: [2, 4, -7, 2],
  leftArm: [38, 64, 50, 38],
  rightArm: [46, 64, 50, 46],
  wag: [0, 6, -6, 0],
  mood: ['glad', 'laughing', 'amazed', 'yum', 'giggle', 'yum', 'giggle', 'yum'],
};
function customer(prefix, name, wishes) {
  const filmed = (called, motion, steps) =>
    frames(called, 16, FIELD, (_, i) =>
      acting(pen(0, 0, 0.4), name, motion, Math.floor(i / 2) / steps, { gaze: [1, -0.2], ...wishes }),
    );
  return { ...filmed(prefix, 'walk', 8), ...filmed(`eating_animation_${prefix}`, TASTING, 7) };
}
// Its tail points to the lower left
const bubble = () =>
  pen(14, 294).lined(circle(0, 0, 8, PAPER)) +
  pen(38, 270).lined(circle(0, 0, 13, PAPER)) +
  ink(puff(159, 152, 106, 131, 12, PAPER), { inner: 0 });

// ---------- the beach, the van and its counter ----------
const beach = () =>
  wash(['#A6DFF7', '#E8F7F0'], 0, 420) +
  cloud(110, 220, 0.6) +
  birds(210, 90, '#fff') +
  rect(0, 372, 768, 140, 0, '#A3DDE4') +
  stroke('M20 404h50M250 396h60M300 430h44M440 410h40', '#D5F2F3', 6) +
  mist('sailboat', 268, 382, 70, '#E8F7F0', 0.5) +
  path('M0 470Q100 450 200 468T460 462H768V700H0Z', PAPER) +
  path('M0 486Q100 466 200 484T460 478H768V1280H0Z', '#F7E9C4');
const van = () =>
  group(
    'translate(660 128) rotate(68)',
    path('M-30 0H30L0 96Z', '#F3D6A4'),
    puff(0, -4, 30, 6, 8, '#FAC6D4'),
    circle(0, -22, 30, '#FAC6D4'),
    circle(0, -56, 8, '#F29BAC'),
  ) +
  stroke('M618 176V156M670 176V152', '#A9D68A', 8) +
  path('M504 700V260Q504 172 600 172H790V700Z', '#C5E6A8') +
  rect(528, 270, 300, 400, 30, '#FFF6DF') +
  times(5, i =>
    path(`M${524 + i * 52} 216h52L${494 + (i + 1) * 58} 270a29 24 0 0 1 -58 0Z`, i % 2 ? PAPER : '#FAB6C8'),
  ) +
  rect(516, 204, 300, 18, 9, '#A9D68A');
const ledge = (x, y, w, h) => rect(x, y, w, h, 30, '#B4DB96') + rect(x, y + 8, w, h - 8, 30, '#F1F9DF');
// Between the shelves there is room on a tall phone: napkins, and a glass of spoons
const napkins = x =>
  rect(x - 62, 924, 124, 58, 6, '#F3C2CD') +
  rect(x - 66, 918, 124, 58, 6, PAPER) +
  rect(x - 66, 928, 124, 8, 0, '#FAD3DE') +
  motif(HEART, x - 4, 954, 26, '#FAD3DE');
const spoonGlass =
  each(
    [
      [356, -16],
      [384, 0],
      [412, 16],
    ],
    (x, turn) => put(x, 926, 1, turn, ellipse(0, 0, 9, 11, '#FFF6DF'), stroke('M0 10V40', '#FFF6DF', 6)),
  ) +
  path('M352 942H416L408 984H360Z', '#E6F5F2') +
  path('M354 954H414L408 984H360Z', '#C9E8E4');
// The ice cream stands on a paper doily
const table = () =>
  rect(0, 622, 768, 660, 0, '#CDEAB2') +
  rect(0, 622, 768, 42, 0, '#FFF6DF') +
  rect(0, 622, 768, 4, 0, '#EBD9B4') +
  times(12, i => path(`M${i * 64} 662h64a32 15 0 0 1 -64 0Z`, i % 2 ? PAPER : '#FAB6C8')) +
  puff(408, 644, 74, 12, 18, '#FAD3DE') +
  ellipse(408, 644, 58, 8, PAPER) +
  napkins(196) +
  spoonGlass +
  napkins(572) +
  ledge(10, 990, 748, 140) +
  ledge(10, 1136, 748, 138);

// The card: the polar bear and three scoops
const closeUp = () =>
  air('#BDE8A0') +
  hill(160, '#F7E9C4') +
  head(pen(66, 118, 0.38, -8), 'polarBear', { mood: 'yum', gaze: [1, -0.4], hat: HATS.paperCap }) +
  cone(pen(144, 190, [0.66, 0.44]), CONES[0]) +
  [1, 4].map((flavour, i) => scoop(pen(144, 110 - i * 36, 0.62), FLAVOURS[flavour])).join('') +
  put(144, 18, 0.6, 0, TOPPINGS[0]());
