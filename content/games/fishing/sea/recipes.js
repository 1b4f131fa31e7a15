// Fishing in fifteen levels: the polar bear on a turquoise sea at noon.
const { LAND, ellipse, rect, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { LEFT, TOP, WIDE, HIGH } = require('../../../look/pen');
const { cloud } = require('../../../look/places');
const { sea, wash, disc, birds, palm, surface, dinghy, fizz } = require('../../../look/outdoors');
const { games, rewards } = require('../../../sounds/effects');
const { KINDS, creatureFigure, jumpingFish } = require('./creatures');
const { fisher } = require('./fisher');
const { signs, twentySeconds } = require('./signs');

const FOLDER = 'global/games/new_fisher';

// Without a margin above and below: fish swim down to the lower edge of any screen, so the picture grows with it
const fromSkyToSand = svg => ({ svg, x: LEFT, y: 0, w: WIDE, h: 1280 });

// Behind the tiles: much sky, and below them the water that the fish jumps from
const shore =
  wash(['#A6DFF7', '#EAF8F2'], 0, 1100) +
  disc(690, 150, 46, '#FFF9DF') +
  cloud(40, 330, 0.9) +
  cloud(740, 560, 0.9) +
  cloud(-10, 800, 0.7) +
  birds(660, 340, '#fff') +
  palm(730, 1090, 1.1, '#A9DDBC', '#DCCFB2') +
  ellipse(750, 1130, 170, 56, '#F5ECCD') +
  ellipse(-40, 1130, 190, 60, LAND.far) +
  rect(LEFT, 1120, WIDE, 120, 0, '#BFEDEE') +
  dinghy(70, 1140) +
  wash(['#A5E8E4', '#84D3DC'], 1190, 1440, `${surface(1190)}V${TOP + HIGH}H${LEFT}Z`) +
  faint(0.8, stroke(surface(1190), '#fff', 8)) +
  fizz(160, 1280) +
  fizz(600, 1300);

const swish = (from, to) => ({ sounds: [{ rustle: [from, to], seconds: 0.35, attack: 0.15 }] });
const SOUNDS = {
  time_out: {
    sounds: [0, 1, 2, 3, 4, 5].map(i => ({ tone: i % 2 ? [660, 640] : [880, 860], seconds: 0.07, at: i * 0.4 })),
  },
  animal_pain_5: { sounds: [{ tone: [330, 520, 280], seconds: 0.7, wobble: [22, 3] }] },
  throw_1: swish(600, 2200),
  throw_2: swish(900, 2800),
  throw_3: swish(500, 1700),
  throw_4: swish(1100, 3200),
  throw_5: swish(750, 2500),
  cartoon_uh_oh_1: games.oops,
  happy_1: rewards.correct_1,
  excited_1: rewards.star,
  excited_2: rewards.correct_3,
  aquarium: games.sea,
  fishfly: games.splash,
};

module.exports = kit => {
  kit.atlas(`${FOLDER}/fisher_activity`, signs);
  kit.picture(`${FOLDER}/backgrounds/bg`, fromSkyToSand(sea(640)));
  kit.picture(`${FOLDER}/backgrounds/lvl_bg`, fromSkyToSand(shore));
  kit.figure(`${FOLDER}/figures/0`, fisher);
  for (const [name, figure] of Object.entries(twentySeconds)) kit.figure(`${FOLDER}/figures/${name}`, figure);
  kit.figure(`${FOLDER}/figures/29`, jumpingFish);
  for (const kind of KINDS) kit.figure(`${FOLDER}/figures/${kind}`, creatureFigure(kind));
  for (const [name, sound] of Object.entries(SOUNDS)) kit.effect(`${FOLDER}/sounds/${name}`, sound);
};
