// Our friends, dressed up and busy. Each is a function of a pen.
const { path, circle, ellipse } = require('../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, LEAF, SKY, GRAPE, each, gleam } = require('../look/pen');
const { friend } = require('../look/cast');
const { DRESSES, OUTFITS, HATS, dyed } = require('../look/wardrobe');
const { COSTUMES } = require('../games/dress_up/clothes');
const { HELD, partyHat, pirate, tiara } = require('../games/dress_up/trimmings');
const { BOLT, HELMET, flying } = require('../games/puzzles/heroes/costume');
const { balloon } = require('../look/shapes');
const { cupcake } = require('../games/puzzles/rooms/tea');
const { heart, paintbrush, tulip } = require('./things');

const posing =
  (name, wishes, lean = 0) =>
  draw =>
    friend(draw.on(0, 0, 1, lean), name, wishes);
const [wand] = HELD;
const larger = (thing, scale, turn) => paw => thing(paw.on(0, 0, scale, turn));

const beret = head =>
  head.cord('M0 -190l0 -16', CHERRY, 16) +
  head.on(0, -140, 1, -8)(ellipse(0, 0, 140, 56, CHERRY), gleam('M-96 -10Q-70 -34 -30 -38', 12));
const palette = paw =>
  paw.on(
    -30,
    -20,
    1,
    14,
  )(
    path('M-110 0C-110 -80 100 -96 110 -10C114 30 60 16 50 44C36 90 -110 80 -110 0Z', '#F7C987'),
    each(
      [
        [-70, -8, CHERRY],
        [-22, -36, SKY],
        [36, -34, LEAF],
        [-40, 34, GRAPE],
      ],
      (x, y, paint) => circle(x, y, 21, paint),
    ),
  );

const FRIENDS = {
  partyBear: posing(
    'bear',
    {
      hat: partyHat,
      wear: OUTFITS.waistcoat,
      arms: [70, 112],
      legs: [24, 0],
      tilt: -8,
      mood: 'laughing',
      holds: [null, paw => balloon(paw.on(0, 0, 1.5, 12), CHERRY)],
    },
    4,
  ),
  fairyRabbit: posing('rabbit', {
    hat: tiara,
    wear: DRESSES.tutu,
    ears: [34, 22],
    arms: [96, 108],
    legs: [36, 0],
    tilt: -8,
    mood: 'wink',
    holds: [null, larger(wand, 1.7, 8)],
  }),
  heroFox: flying('fox', [SKY, CHERRY], BOLT, { lean: 36 }),
  lovingPanda: posing('panda', {
    sitting: true,
    front: true,
    tilt: 10,
    mood: 'giggle',
    arms: [
      [-120, -170],
      [120, -170],
    ],
    holds: [null, paw => heart(paw.on(-120, 0, 2.5), CHERRY, false)],
  }),
  paintingCat: posing('cat', {
    hat: beret,
    wear: OUTFITS.striped,
    arms: [70, 104],
    tilt: -7,
    mood: 'yum',
    gaze: [0.7, -0.3],
    holds: [palette, paw => paintbrush(paw.on(14, -70, 2.4, 14), PINK)],
  }),
  pirateRaccoon: posing(
    'raccoon',
    { hat: pirate, wear: COSTUMES[0], arms: [128, 40], legs: [0, 30], tilt: 8, mood: 'wink' },
    -5,
  ),
  cookingHamster: posing('hamster', {
    hat: HATS.toque,
    wear: OUTFITS.cook,
    arms: [50, 92],
    tilt: -6,
    mood: 'yum',
    gaze: [1, 0],
    holds: [null, paw => cupcake(paw.on(50, -10, 1.2))],
  }),
  frogKing: posing('frog', {
    hat: head => HATS.crown(head.on(0, 110, 1.4)),
    sitting: true,
    arms: [118, 118],
    tilt: -6,
    mood: 'laughing',
  }),
  dancingPenguin: posing(
    'penguin',
    { hat: dyed(HATS.topHat, CHERRY), arms: [116, 84], legs: [0, 50], tilt: 8, mood: 'giggle' },
    -12,
  ),
  spaceBear: posing(
    'polarBear',
    { ...HELMET, wear: OUTFITS.spacesuit, arms: [70, 96], legs: [26, 8], mood: 'amazed' },
    16,
  ),
  flowerLamb: posing('lamb', {
    arms: [50, 88],
    legs: [22, 0],
    tilt: 8,
    gaze: [1, 0],
    holds: [null, paw => tulip(paw.on(40, -110, 2.4, 14))],
  }),
  busyBee: posing('bee', { arms: [60, 124], legs: [26, -6], tilt: -8, mood: 'laughing' }, 14),
};

module.exports = { FRIENDS };
