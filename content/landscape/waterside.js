// The places on the left: orchard, mountain and carrot bed, the farmyard, and the lake.
const { INK, PAPER, path, circle, rect, stroke } = require('../../tools/contentkit/drawing/recipes');
const { STAR, HEART, coin } = require('../look/parts');
const { CHERRY, PINK, BLUSH, BUTTER, MINT, SKY, GRAPE } = require('../look/pen');
const { times, each, both, put, motif, twinkle, foam, soapBubble } = require('../look/pen');
const { lilyPad } = require('../look/places');
const { OUTFITS } = require('../look/wardrobe');
const { honeyDrop, flyingBee, basket } = require('../games/arcade/honey/creatures');
const { insect } = require('../games/arcade/frog/wheels');
const { TUBS, duck } = require('../games/care/lamb/bath');
const { dish } = require('../games/dishes/crockery');
const { tap, sponge } = require('../games/dishes/sink');
const { fish } = require('../games/fishing/fish');
const { POSE: FISHING, boat } = require('../games/fishing/sea/fisher');
const { mound, rim } = require('../games/hunting/burrows');
const { carrot } = require('../games/hunting/moles/creatures');
const { hammer } = require('../games/hunting/moles/hammers');
const { SOILS } = require('../games/hunting/moles/screens');
const { bottle } = require('../games/nails/designs');
const { FURS, TOES, bare } = require('../games/nails/salon/paw');
const { penguin } = require('../games/penguine_jump/penguin');
const { ice } = require('../games/penguine_jump/stands');
const { UPPER_HALF, shadow, moving, hero, bobbing } = require('./layers');

const beeWithBasket = draw => [
  shadow(draw, -20, 150),
  hero(
    draw,
    [-22, 0, 0.33],
    'bee',
    {
      arms: [14, 74],
      gaze: [0.8, -0.8],
      mood: 'laughing',
      tilt: -6,
      holds: [null, paw => basket(paw.on(40, -70, 2.7))],
    },
    { tilt: [-6, -2, -6, -9, -6], squash: [1, 0.98, 1, 0.98, 1] },
  ),
  moving(honeyDrop(draw.on(84, -156, 0.36)), [84, -156], {
    move: [
      [0, 0],
      [0, 26],
      [0, -8],
      [0, 0],
    ],
    alpha: [1, 1, 0, 0, 1],
  }),
  moving(flyingBee(draw.on(86, -228, 0.56, 0, true), 0), [86, -228], { move: bobbing(6, 2) }),
];

const jumpingPenguin = draw => [
  shadow(draw, 0, 170),
  draw.flat(put(-112, -72, 1, 0, ice(224, 76))),
  moving(draw.flat(coin(92, -226, 52)), [92, -226], {
    scale: [
      [1, 1],
      [0.2, 1],
      [1, 1],
      [1, 1],
    ],
  }),
  moving(
    penguin(draw.on(-6, -150, 0.98, 6), { flippers: ['up', 'up'], feet: 'kicking', wind: 10, beak: 1.3 }),
    [-6, -70],
    {
      move: [
        [0, 0],
        [0, 8],
        [0, -8],
        [0, 8],
        [0, -8],
        [0, 0],
      ],
      turn: [0, -6, 2, -6, 2, 0],
    },
  ),
];

function hamsterInItsHole(draw) {
  const hole = draw.on(0, -62, 1.06);
  return [
    mound(hole, SOILS[0]),
    hero(
      draw,
      [-24, -12, 0.34],
      'hamster',
      {
        ...UPPER_HALF,
        arms: [88, 88],
        tilt: -7,
        mood: 'laughing',
        gaze: [0.6, -0.4],
        holds: [null, paw => hammer(paw.on(10, -250, 1.9, 4))],
      },
      {
        hop: [0, 0, -24, 0, 0],
        rightArm: [88, 100, 82, 100, 88],
        tilt: [-7, -3, -10, -3, -7],
      },
    ),
    rim(hole, SOILS[0]) + carrot(draw.on(-6, -44, 1.15, 72)),
  ];
}

const suds = (draw, y, places) => draw.flat(foam(places.map(([x, r], i) => [x, y - (i % 2) * 5, r])));
const bubbles = (draw, ...places) =>
  moving(draw.flat(each(places, soapBubble)), [0, -200], { move: bobbing(7), turn: [0, 1.5, 0, -1.5, 0] });

const lambInTheTub = draw => [
  shadow(draw, 0, 210),
  bubbles(draw, [-100, -236, 14], [104, -244, 12], [-80, -264, 8]),
  hero(
    draw,
    [4, -40, 0.33],
    'lamb',
    {
      ...UPPER_HALF,
      arms: [50, 104],
      tilt: -5,
      mood: 'laughing',
      hat: head =>
        head.on(90, -150, 2.2).flat(
          foam(
            [
              [-16, 4, 13],
              [4, -4, 16],
              [20, 10, 11],
            ],
            PINK,
          ),
        ),
    },
    { rightArm: [104, 88, 108, 88, 104], tilt: [-5, 4, -5] },
  ),
  suds(draw, -102, [
    [-88, 15],
    [-62, 17],
    [-34, 14],
    [-8, 13],
    [20, 14],
    [48, 17],
    [76, 16],
    [98, 12],
  ]) + TUBS['01'](draw.on(0, -163, 0.41)),
  moving(duck(draw.on(-88, -112, 0.48, -6)), [-88, -104], { turn: [0, -8, 6, -8, 0] }),
];

const sink = draw =>
  draw(
    rect(-106, -76, 212, 78, 12, '#7FCBF7'),
    both(side => rect(side * 50 - 42, -52, 84, 44, 9, '#A5DEFC') + circle(side * 20, -32, 5, PAPER)),
  ) + draw(rect(-118, -86, 236, 26, 13, PAPER));
const raccoonAtTheSink = draw => [
  shadow(draw, 0, 230),

  tap(draw.on(-46, -248, [0.44, 0.57], 0, true)),
  hero(
    draw,
    [44, -36, 0.32],
    'raccoon',
    { ...UPPER_HALF, wear: OUTFITS.sunny, arms: [60, 44], tilt: 6, gaze: [-0.6, 0.5] },
    { tilt: [6, 0, 6, 0, 6] },
  ),
  dish(1, draw.on(-62, -118, 0.66), false) +
    sink(draw) +
    suds(draw, -84, [
      [-98, 12],
      [-78, 14],
      [-54, 10],
      [52, 12],
      [76, 16],
      [100, 12],
    ]),
  moving(sponge(draw.on(2, -94, 0.42, -16)), [2, -94], {
    move: [
      [0, 0],
      [-14, -8],
      [0, 0],
      [-14, -8],
      [0, 0],
      [0, 0],
    ],
  }),
];

const POLISH = [[CHERRY, HEART], [MINT, STAR], [GRAPE, HEART], [SKY, STAR], [PINK, HEART]]; // prettier-ignore
const paintedPaw = draw =>
  bare(draw, FURS[0]) +
  each(
    TOES.map((toe, i) => [toe, ...POLISH[i]]),
    ([x, y, turn], colour, mark) =>
      draw.on(x, y, 1, turn)(rect(-37, 3, 74, 74, 30, colour), motif(mark, 0, 40, 44, PAPER)),
  );
const CORAL = '#FF9C8A';
const catAtTheManicure = draw => [
  shadow(draw, 0, 230),
  hero(
    draw,
    [-40, -22, 0.34],
    'cat',
    { ...UPPER_HALF, wear: OUTFITS.sunny, mood: 'laughing', tilt: -8, gaze: [1, 0.2], arms: [24, [310, -110]] },
    { tilt: [-8, -3, -8] },
  ),
  moving(draw.cut('M-40 -300H160V-56H-40Z', paintedPaw(draw.on(96, -198, 0.225, 10))), [58, -56], {
    turn: [0, -4, 2, -4, 0],
  }),
  moving(draw.flat(twinkle(104, -214, 14, BUTTER), twinkle(66, -236, 11, BUTTER)), [80, -220], {
    alpha: [1, 0.2, 1, 0.2, 1],
  }),
  draw(
    rect(-110, -56, 220, 58, 12, CORAL),
    times(4, i => rect(-94 + i * 54, -56, 27, 60, 0, PAPER)),
  ) +
    draw(rect(-118, -68, 236, 20, 10, '#F7C987')) +
    bottle(draw.on(-84, 2, 0.62, -6), CHERRY) +
    bottle(draw.on(-28, 6, 0.5, 6), GRAPE),
];

const waterLily = draw =>
  draw.small(each([-66, 66, -32, 32], turn => put(0, 0, 1, turn, path('M0 0Q-18 -24 0 -42Q18 -24 0 0Z', PINK)))) +
  draw.small(path('M0 2Q-20 -24 0 -44Q20 -24 0 2Z', BLUSH));
const frogOnItsLeaf = draw => [
  draw.flat(lilyPad(0, -46, 236)),
  hero(
    draw,
    [-14, -34, 0.35],
    'frog',
    { sitting: true, arms: [24, 24], gaze: [0.8, -0.6], tilt: -5 },
    { squash: [1, 1.03, 1, 1.03, 1], tilt: [-5, 2, -5] },
  ),
  waterLily(draw.on(82, -22, 0.9)),
  moving(insect(draw.on(92, -232, 0.74, 14), 2), [92, -232], { move: bobbing(8, 3), turn: [0, -14, 6, 0] }),
];

const catchOfTheDay = draw =>
  draw.flat(stroke('M0 0V66', INK, 3.5)) +
  fish(draw.on(2, 104, 0.56, -62), 'round', 'caught') +
  draw.small(circle(0, 44, 9, PAPER), path('M-9 44A9 9 0 0 1 9 44Z', CHERRY));
const bearInHisBoat = draw => [
  draw.cord('M8 -96Q66 -226 126 -232', '#CF9660', 7) +
    draw.small(circle(46, -152, 11, MINT), circle(46, -152, 4, PAPER)),
  hero(draw, [-60, -22, 0.35], 'polarBear', { ...FISHING, tilt: -4 }, { tilt: [-4, 3, -4] }),
  boat(draw.on(-48, -4, 0.72)),
  moving(catchOfTheDay(draw.on(126, -232)), [126, -232], { turn: [0, 5, -3, 5, 0] }),
];

module.exports = {
  honey_levels: beeWithBasket,
  penguine_jump: jumpingPenguin,
  hunt_animals_new: hamsterInItsHole,
  animal_wash: lambInTheTub,
  washing_dishes: raccoonAtTheSink,
  style_manicure: catAtTheManicure,
  frog: frogOnItsLeaf,
  new_fisher: bearInHisBoat,
};
