// All that the look has to offer, for the eye alone: none of it is in the package.
//
//   node tools/contentkit/show.js content/look/samples.js sheet.png friends       or moods, poses, wardrobe, lands, rooms, motions, rig
const { PAPER, path, stroke, group } = require('../../tools/contentkit/drawing/recipes');
const { PINK, MANGO, MINT, SKY, GRAPE, LEFT, TOP, WIDE, HIGH, pen, lobed } = require('./pen');
const { MOODS, FRIENDS, head, friend } = require('./cast');
const { DRESSES, TOPS, BOTTOMS, OUTFITS, SHOES, WIGS, HATS } = require('./wardrobe');
const { BACKGROUNDS } = require('./outdoors');
const indoors = require('./indoors');
const { MOTIONS } = require('./motions');
const { rigged, clip } = require('./actors');

const NAMES = Object.keys(FRIENDS);
const someone = i => NAMES[i % NAMES.length];
const named = (table, draw) =>
  Object.fromEntries(Object.entries(table).map(([name, value], i) => [name, draw(value, i, name)]));
const standing = (name, wishes) => ({ svg: friend(pen(105, 270, 0.3), name, wishes), w: 210, h: 280 });
const background = svg => ({
  svg: group('scale(.23)', group(`translate(${-LEFT} ${-TOP})`, svg, stroke('M0 0H768V1280H0Z', '#fff', 6))),
  w: Math.floor(WIDE * 0.23),
  h: Math.floor(HIGH * 0.23),
});

const lolly = draw => draw.cord('M0 50V-110', PAPER, 14) + draw(path(lobed(7, 50, 50, 0, -150), PINK));
const POSES = {
  'facing: -1': { facing: -1, legs: [26, 10] },
  'facing: 1': { facing: 1, legs: [10, 26], gaze: [1, 0] },
  sitting: { sitting: true, mood: 'giggle', arms: [60, 60] },
  elbows: { arms: [24, 92], elbows: [-110, 90] },
  holds: { arms: [38, 70], holds: [null, lolly], mood: 'yum' },
};
const ROOMS = {
  panels:
    indoors.room(PINK, { pattern: 'hearts', lower: 'panels' }) +
    indoors.windowPane(100, 220, 240, 300, PINK, { curtains: GRAPE }) +
    indoors.wallPicture(590, 340, 160, PINK, 'tulip') +
    indoors.rug(384, 1100, 620, GRAPE),
  counter:
    indoors.wall(SKY, 'plain') +
    indoors.tiles(500, 800, SKY) +
    indoors.counter(780, SKY) +
    indoors.shelf(60, 320, 340, SKY, ['teapot', 'red-apple']),
  floor: indoors.room(MINT, { pattern: 'stripes', floorKind: 'checks' }) + indoors.bunting(60, [PINK, MANGO, SKY]),
  stage:
    indoors.room(GRAPE, { pattern: 'stars' }) + indoors.curtain(LEFT, 0, 380, 960, GRAPE) + indoors.valance(130, GRAPE),
  stall: indoors.wall(MANGO, 'bricks') + indoors.valance(150, PINK, MANGO) + indoors.tabletop(MINT, 'gingham', 560),
  tabletop: indoors.tabletop(),
};

module.exports = kit => {
  const sheet = (name, ...pictures) => kit.atlas(`global/${name}`, Object.assign({}, ...pictures));
  const worn = (table, as) => named(table, (thing, i) => standing(someone(i), { [as]: thing }));
  sheet(
    'friends',
    named(FRIENDS, (_, i) => standing(NAMES[i], { arms: [38, i % 2 ? 38 : 115] })),
  );
  sheet(
    'moods',
    named(MOODS, (_, i, mood) => ({ svg: head(pen(84, 96, 0.3), someone(i + 5), { mood }), w: 168, h: 150 })),
  );
  for (const [pose, wishes] of Object.entries(POSES))
    sheet(
      `poses/${pose.replace(/\W+/, '_')}`,
      ...[4, 2, 6, 8, 10, 12, 13].map(i => ({ [`${NAMES[i]} ${pose.replace(':', '')}`]: standing(NAMES[i], wishes) })),
    );
  sheet(
    'wardrobe',
    worn({ ...DRESSES, ...TOPS, ...BOTTOMS, ...OUTFITS }, 'wear'),
    worn(SHOES, 'shoes'),
    worn({ ...WIGS, ...HATS }, 'hat'),
  );
  sheet(
    'lands',
    named(BACKGROUNDS, draw => background(draw())),
  );
  sheet('rooms', named(ROOMS, background));
  sheet(
    'motions',
    ...Object.keys(MOTIONS).map((motion, i) => clip(`${motion}_`, 6, someone(i), motion, { scale: 0.15 })),
  );
  const cook = { scale: 0.3, wear: OUTFITS.cook, hat: HATS.toque, holds: [lolly], shadow: true };
  kit.figure(
    'global/rig',
    rigged('fox', { ...cook, motions: { idle: 'idle', wave: 'wave', cheer: 'cheer', dance: 'dance' } }),
  );
};
