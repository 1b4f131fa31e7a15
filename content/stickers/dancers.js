// Stickers that move: eight friends, a star and a heart. Each is about 150 high.
const { PINK, pen } = require('../look/pen');
const { face } = require('../look/cast');
const { rigged } = require('../look/actors');
const { MOTIONS } = require('../look/motions');
const { DRESSES, TOPS, OUTFITS, HATS, dyed } = require('../look/wardrobe');
const { HELD, partyHat, tiara, wizard } = require('../games/dress_up/trimmings');
const { SUN } = require('../look/shapes');
const { star, heart } = require('./things');

const [wand, , lolly] = HELD;
const inPaw = thing => [null, paw => thing(paw.on(0, 0, 1.6, 10))];
const LICKING = { ...MOTIONS.eat, rightArm: [84, 104, 84], lean: [-3, 3, -3] };

// prettier-ignore
const FRIENDS = [
  ['bear',    'dance', { hat: partyHat, wear: OUTFITS.sunny }],
  ['rabbit',  'cheer', { hat: tiara, wear: DRESSES.tutu, ears: [30, 30] }],
  ['fox',     'wave',  { hat: HATS.cap, wear: TOPS.sailor }],
  ['panda',   LICKING, { sitting: true, arms: [40, 90], holds: inPaw(lolly) }],
  ['cat',     'point', { hat: wizard, wear: OUTFITS.cloak, arms: [38, 80], holds: inPaw(wand) }],
  ['penguin', 'walk',  { hat: dyed(HATS.sunHat, PINK), mood: 'laughing' }],
  ['frog',    'cheer', {}],
  ['hamster', 'dance', { hat: HATS.flowers, wear: OUTFITS.striped }],
];

// It lands a little flat, and laughs up there
const HOPPING = {
  seconds: 1.2,
  body: {
    move: [0, 4, -26, 0, 0].map(y => [0, y]),
    scale: [1, 1.09, 0.95, 1.07, 1].map(wider => [wider, 1 / wider]),
    turn: [0, -5, 7, 0, 0],
  },
  face: { part: ['glad', 'giggle', 'glad'], at: [0, 0.3, 0.9] },
};
function hopper(shape, fill, eyesAt) {
  const draw = pen(0, -70, 1.4),
    feeling = mood => face(draw.on(0, eyesAt, 0.25), { mood, gap: 60 });
  return {
    field: { x: -100, y: -180, w: 200, h: 200 },
    bones: { body: { at: [0, 0] } },
    slots: {
      body: shape(draw, fill, false),
      face: { on: 'body', shows: 'glad', parts: { glad: feeling('glad'), giggle: feeling('giggle') } },
    },
    motions: { hopping: HOPPING },
  };
}

const DANCERS = [
  ...FRIENDS.map(([name, dancing, wishes]) => rigged(name, { scale: 0.18, motions: { dancing }, ...wishes })),
  hopper(star, SUN, 2),
  hopper(heart, PINK, -8),
];

module.exports = { DANCERS };
