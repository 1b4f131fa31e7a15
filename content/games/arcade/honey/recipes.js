// The two honey games: ten levels in the orchard, and the short one with the bear among sunflowers.
const { path, circle, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { word } = require('../../../look/parts');
const { CHERRY, LEFT, backdrop, pen, times, lobed, put, specks } = require('../../../look/pen');
const { frames } = require('../../../look/actors');
const { head } = require('../../../look/cast');
const { cloud } = require('../../../look/places');
const { wash, plane, disc, leaf, grass, dice } = require('../../../look/outdoors');
const { card, air, hill } = require('../../../menus/card');
const { games, rewards } = require('../../../sounds/effects');
const { honeyDrop, spikyDrop, flyingBee, potBear, pot } = require('./creatures');
const { pictures, popups, numbered } = require('./levels');

const [LEVELS, SHORT] = ['global/games/honey_levels', 'global/games/honey_catcher'];

module.exports = kit => {
  kit.atlas(`${LEVELS}/honey_levels`, pictures);
  kit.atlas(`${LEVELS}/feedback_dialog/feedback_dialog`, popups);
  for (const [name, effect] of Object.entries(SOUNDS)) kit.effect(`${LEVELS}/sounds/${name}`, effect);

  const inTheAir = wishes => share => flyingBee(pen(95, 102, 1, 0, true), share, wishes);
  kit.atlas(`${SHORT}/honey`, {
    feedback_bg: { ...backdrop(sunflowerField()), jpg: false },
    ...frames('bee_left_', 4, { w: 192, h: 192 }, inTheAir()),
    ...frames('bee2_left_', 4, { w: 192, h: 192 }, inTheAir({ coat: '#FF8A8F', load: CHERRY, mood: 'wink' })),
    ...frames('honey_left_', 6, { w: 184, h: 254 }, potBear),
    ...numbered('num', 9, 100, 100, n => honeyDrop(pen(50, 50, [1.14, 0.9])) + word(n, 50, 82, 54)),
    ...numbered('s', 8, 34, 49, n => word(n, 17, 39, 40)),
    honey_small: { svg: honeyDrop(pen(17, 25, 0.38)), w: 34, h: 49 },
    falling_honey: { svg: honeyDrop(pen(24, 24, [0.55, 0.42])), w: 48, h: 48 },
    falling_honey_2: { svg: spikyDrop(pen(24, 24, 0.42), CHERRY), w: 48, h: 48 },
  });
  kit.effect(`${SHORT}/bees`, { ...games.bees, loudness: -27 }); // behind the drops
  kit.effect(`${SHORT}/drop`, SOUNDS.drop);
  card(kit, { menu: 'games', id: 'honey_catcher', priority: 12, price: 20, picture: closeUp() });
};

// Pale and far below, so that a small drop of honey shows before them
const sunflower = (x, y, scale, green) =>
  put(
    x,
    y,
    scale,
    (dice(x) - 0.5) * 16,
    stroke('M0 0V150', green, 9),
    leaf(0, 110, 0.55, 55, green),
    leaf(0, 126, 0.55, -55, green),
    path(lobed(12, 44), '#FBEDB4'),
    circle(0, 0, 25, '#E3CBA2'),
    specks(12, 19, 2.6, '#D5B88F'),
  );
const row = (count, y, scale, green) =>
  times(count, i => sunflower(LEFT + ((i + 0.5) * 1088) / count, y + dice(i + y) * 50 * scale, scale, green));
const sunflowerField = () =>
  wash(['#B4E1F8', '#E8F7F0'], 0, 860) +
  disc(640, 430, 60, '#FFFBE6') +
  cloud(170, 520, 1) +
  cloud(560, 640, 0.7) +
  cloud(380, 60, 0.7) +
  plane(860, [30, 70, 40, 10, 50, 70, 30], '#D7EFD6') +
  row(17, 830, 0.42, '#C3E4BF') +
  plane(940, [30, 10, 30, 40, 20, 10, 30], '#C6E8BE') +
  row(9, 920, 0.8, '#B2DBAA') +
  plane(1080, [10, 30, 20, 10, 30, 20, 10], '#B4DFAA') +
  sunflower(30, 960, 1.35, '#A2D29A') +
  sunflower(740, 990, 1.2, '#A2D29A') +
  grass(1130, '#9FD097', '#FFFBE6');

const closeUp = () =>
  air('#BFE6FB') +
  hill(150, '#B4DFAA') +
  head(pen(120, 132, 0.4, 8), 'bear', { mood: 'yum', gaze: [-0.8, -0.8] }) +
  pot(pen(46, 128, 0.95, -6)) +
  honeyDrop(pen(44, 92, 0.3)) +
  flyingBee(pen(58, 44, 0.46), 0);

const swish = from => ({
  sounds: [
    { rustle: [from, 1800], seconds: 0.2, attack: 0.1 },
    { tone: [from, 900], seconds: 0.08, at: 0.18 },
  ],
});
const SOUNDS = {
  bees: games.bees,
  drop: {
    sounds: [
      { tone: [420, 1100], seconds: 0.1 },
      { tone: [800, 1400], seconds: 0.07, at: 0.1, volume: 0.5 },
    ],
  },
  cartoon_sounds_bong: games.oops,
  explosion: {
    sounds: [0, 1, 2, 3, 4, 5].map(i => ({ tone: [300 + i * 70, 800 + i * 120], seconds: 0.07, at: i * 0.08 })),
  },
  fly_down: games.fall,
  fly_in_the_air: { sounds: [{ tone: [510, 630], seconds: 1.2, attack: 0.3, wobble: [24, 1] }] },
  smash1: swish(400),
  smash2: swish(500),
  smash3: swish(620),
  'start-ready-go': games.ready_go,
  magical_game_win_03_01: rewards.chime,
};
