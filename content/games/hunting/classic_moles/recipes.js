// The classic mole game: rabbits peek from the dunes, and are tickled with a feather duster.
const { PAPER, path, ellipse, stroke, pic } = require('../../../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  PINK,
  BLUSH,
  BUTTER,
  MINT,
  GRAPE,
  BOTTOM,
  backdrop,
  pen,
  each,
  limb,
  put,
  motif,
  twinkle,
} = require('../../../look/pen');
const { STAR, plank, track, filling, star } = require('../../../look/parts');
const { head, friend } = require('../../../look/cast');
const { cloud } = require('../../../look/places');
const { wash, plane, disc, birds, strewn, pebble } = require('../../../look/outdoors');
const { digits } = require('../../../look/sets');
const { card, air, hill } = require('../../../menus/card');
const { holes, mound, rim, waterBalloon, addSounds } = require('../burrows');

const FOLDER = 'global/games/dune_rabbits';

module.exports = kit => {
  SKIES.forEach((sky, i) => kit.picture(`${FOLDER}/dunes_${i + 1}`, { ...backdrop(dunes(sky)), jpg: false }));
  kit.atlas(`${FOLDER}/rabbits`, PICTURES);
  addSounds(kit, FOLDER);
  card(kit, { menu: 'games', id: 'hunt_animals', priority: 14, picture: closeUp() });
};

// ---------- the dunes, at noon and towards evening ----------
const SKIES = [['#A6DFF7', '#EAF8F4'], ['#D9CDF5', '#FFE9D6']]; // prettier-ignore
const marram = (x, y, scale) =>
  put(x, y, scale, 0, stroke('M0 0Q-4 -24 -22 -40M0 0Q0 -34 -4 -56M0 0Q6 -28 16 -48M0 0Q12 -16 30 -26', '#BFDBA4', 6));
const dunes = sky =>
  wash(sky, 0, 330) +
  disc(620, 236, 40, '#FFF3B8') +
  cloud(150, 230, 0.8) +
  birds(380, 220, '#FFFFFF') +
  plane(310, [0, 0, 0], '#A9E0E6') +
  stroke('M60 334h90M300 346h70M520 330h110', '#D9F3F3', 6) +
  plane(410, [60, 20, 50, 10, 30, 64, 20], '#F8EACB') +
  plane(640, [20, 70, 30, 0, 50, 20, 60], '#F6E3BC') +
  plane(880, [60, 10, 40, 70, 20, 0, 40], '#F3DDB0') +
  plane(1130, [10, 50, 10, 30, 70, 30, 10], '#F0D7A6') +
  strewn(
    34,
    410,
    BOTTOM,
    (x, y, chance, i) =>
      [
        marram(x, y, 0.8 + chance / 2),
        pebble(x, y, 0.4 + chance / 3, '#E6CB9E'),
        motif(STAR, x, y, 26, '#F6C9B4', i * 30),
      ][i % 3],
  );

// ---------- rabbits, holes and the duster ----------
const SAND = ['#E3B36E', '#6B4356', '#F2C986', '#D9A560'];
const starfish = draw => draw.on(-60, 36, 0.36, 14).small(path(STAR, '#FF8F7A'));
const shell = draw =>
  draw
    .on(58, 38, 1, -12)
    .small(path('M0 13L-18 -2Q-14 -16 0 -16Q14 -16 18 -2Z', BLUSH), stroke('M0 9L-7 -9M0 9L7 -9', PINK, 2.5));

const rabbit = pose => ({
  svg: friend(pen(100, 286, 0.32), 'rabbit', { legs: false, tail: false, ...pose }),
  w: 200,
  h: 280,
});

// Round the middle of its feathers, with the handle below
const FEATHER = 'M0 44C-24 16 -22 -34 0 -58C22 -34 24 16 0 44Z';
const FEATHERS = [[-50, GRAPE], [50, MINT], [-26, BUTTER], [26, BUTTER], [0, PINK]]; // prettier-ignore
const duster = draw =>
  draw(
    path(limb([0, 30], [0, 90], [0, 150], 16, 20), PAPER),
    each([64, 90, 116, 142], y => stroke(`M-14 ${y}l28 10`, CHERRY, 9)),
  ) +
  each(FEATHERS, (turn, colour) =>
    draw.on(0, 40, 1, turn).on(0, -44)(path(FEATHER, colour), stroke('M0 36V-34M0 4l-9 -12M0 -10l9 -12', PAPER, 3)),
  ) +
  draw.small(ellipse(0, 42, 17, 11, CHERRY));

const badge = icon => ({ svg: icon, w: 187, h: 80 });
const PICTURES = {
  ...holes('hole1', SAND, 0.92),
  ...holes('hole2', SAND, 0.92, starfish),
  ...holes('hole3', SAND, 0.92, shell),
  rabbit: rabbit({ mood: 'glad', tilt: -4, gaze: [0.3, 0], arms: [20, 60] }),
  rabbit_tickled: rabbit({ mood: 'giggle', tilt: 6, ears: [18, 8], arms: [62, 62] }),
  bomb: { svg: waterBalloon(pen(95, 126, 1.1, 3)), w: 190, h: 208 },
  duster: { svg: duster(pen(92, 88, 1, -36)), w: 208, h: 230 },
  oooops: {
    svg:
      each(
        [
          [24, 62, 36, -16],
          [216, 54, 40, 14],
          [56, 22, 26, 10],
        ],
        (x, y, size, turn) => star(x, y, size, true, { line: 3.5, turn, form: false }),
      ) +
      twinkle(186, 18, 14) +
      twinkle(14, 104, 11),
    w: 240,
    h: 120,
  },
  score_banner: { svg: plank(-60, -60, 888, 236, { grain: false }), w: 768, h: 192 },
  per_bg: { svg: track(3, 60, 294, 48), w: 300, h: 184 },
  per_line: { svg: filling(0, 0, 280, 34, 'mango'), w: 280, h: 50 },
  your_score: badge(head(pen(93, 55, 0.15), 'rabbit', { mood: 'calm', ears: [48, 48] })),
  best_score: badge(pic('trophy', 93, 43, 70, { line: 3, inner: 1.5 })),
  ...digits('num_', { size: 94, w: 76 }),
};

const closeUp = () =>
  air('#A9E0E6') +
  hill(120, '#F6E3BC') +
  mound(pen(84, 166, 0.72), SAND) +
  friend(pen(84, 226, 0.29), 'rabbit', { mood: 'laughing', tilt: -6, legs: false, tail: false }) +
  rim(pen(84, 166, 0.72), SAND) +
  duster(pen(164, 120, 0.46, -8));
