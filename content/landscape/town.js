// The places of the fair, behind the colouring house, and those of the town on the right.
const {
  INK,
  PAPER,
  CANDY,
  WOOD,
  path,
  circle,
  ellipse,
  rect,
  stroke,
} = require('../../tools/contentkit/drawing/recipes');
const { STAR } = require('../look/parts');
const { PINK, BLUSH, BUTTER, SKY, GRAPE } = require('../look/pen');
const { times, steps, each, both, polar, put, motif, puff, twinkle, gleam, soapBubble } = require('../look/pen');
const { face } = require('../look/cast');
const { DRESSES, TOPS, BOTTOMS, OUTFITS, SHOES, WIGS, HATS } = require('../look/wardrobe');
const { puzzlePiece, tent, cake, pizzaSlice, iceCream, awning, counter, castle } = require('../menus/doors');
const { GLASS, chequered } = require('../games/arcade/vehicles');
const { COLOURS: BALLOONS, balloon } = require('../games/balloons/plain');
const { wheelFace } = require('../games/fair/spinner/wheel');
const { COLOURED } = require('../games/laundry/clothes');
const machine = require('../games/laundry/machine');
const { UPPER_HALF, shadow, moving, hero, bobbing } = require('./layers');

const SUN = CANDY.sun[0];
const waving = { rightArm: [110, 128, 100, 128, 110, 110, 110], tilt: [-5, 3, -5] };

// ---------- the fair ----------
function prizeWheel(draw) {
  const HUB = [-40, -134],
    wheel = draw.on(...HUB);
  const prize = i => wheel.on(...polar(55, i * 60), 1, i * 60).small(motif(STAR, 0, 0, 24, SUN));
  return [
    shadow(draw, 0, 250) +
      draw(path('M-56 -120L-100 -6Q-102 2 -92 2H12Q22 2 20 -6L-24 -120Z', WOOD.edge)) +
      wheel(
        circle(0, 0, 94, CANDY.cherry[0]),
        circle(0, 0, 79, INK),
        times(12, i => circle(...polar(87, i * 30 + 15), 4.5, '#FFF8D0')),
      ),
    moving(wheel.flat(put(0, 0, 0.15, 0, wheelFace().svg)) + times(6, prize), HUB, { turn: [0, 360, 360] }),
    wheel.lined(puff(0, 0, 27, 27, 10, SUN), circle(0, 0, 23, '#FFF3B8')) +
      face(wheel.on(0, -3, 0.17)) +
      wheel.small(path('M0 -66L-13 -90A15 15 0 1 1 13 -90Z', PAPER)),
    hero(
      draw,
      [86, 2, 0.23],
      'fox',
      { wear: OUTFITS.waistcoat, hat: HATS.topHat, arms: [110, 30], tail: false, mood: 'wink', tilt: 6 },
      { leftArm: [110, 126, 96, 110, 110], tilt: [6, 0, 6], blinks: [] },
    ),
  ];
}

const puzzleTent = draw => [
  shadow(draw, 0, 250) + tent(draw.on(0, -4, 0.92)),
  hero(draw, [-98, 4, 0.19], 'hamster', { arms: [38, 110], tail: false, gaze: [0.5, 0] }, waving),
  moving(puzzlePiece(draw.on(92, -38, 0.8, 10), SKY, 'glad'), [92, 0], {
    turn: [0, -10, 0, -10, 0],
    move: bobbing(8, 2),
  }),
];

// ---------- the town ----------
function balloonFlight(draw) {
  const PAW = [22, -84];
  const floating = (x, y, turn, colour, mood) =>
    moving(
      draw.flat(stroke(`M${PAW}Q${(x + PAW[0]) / 2} ${y + 90} ${x - turn} ${y + 56}`, INK, 3)) +
        balloon(draw.on(x, y, 0.74, turn), colour, mood, { string: 'none' }),
      PAW,
      { turn: [0, turn / 5 || 2, 0, -turn / 8 || -2, 0] },
    );
  return [
    shadow(draw, -24, 110),
    floating(-68, -206, -16, BALLOONS[2], 'giggle'),
    floating(76, -196, 16, BALLOONS[4], 'laughing'),
    floating(6, -234, 0, BALLOONS[0], 'glad'),
    hero(
      draw,
      [-32, 0, 0.2],
      'chick',
      { arms: [60, [270, -420]], mood: 'laughing', tilt: -8 },
      { leftArm: [60, 74, 50, 74, 60], tilt: [-8, -2, -8] },
    ),
  ];
}

const princessAtHerCastle = draw => [
  shadow(draw, 0, 290) + castle(draw.on(-22, -6)),
  hero(draw, [92, 4, 0.24], 'rabbit', { wear: DRESSES.gown, hat: HATS.crown, arms: [38, 110], tail: false }, waving),
];

const bakerAtHisStall = draw => [
  shadow(draw, 0, 230) + awning(draw, 282),
  hero(
    draw,
    [4, -24, 0.27],
    'bear',
    { ...UPPER_HALF, wear: OUTFITS.cook, hat: HATS.toque, mood: 'yum', tilt: 4 },
    { tilt: [4, -4, 4] },
  ),
  counter(draw, iceCream(draw.on(88, -68, 0.92, 8)), cake(draw.on(-74, -74, 0.86))) +
    pizzaSlice(draw.on(16, -8, 0.92, 14)),
];

function pandaAtTheWasher(draw) {
  const SCALE = 0.44,
    DRUM = [38, -97],
    room = draw.on(...DRUM, SCALE).on(-402, -702);
  return [
    machine.body(room) + machine.drum(room) + machine.powerButton(room) + machine.display(room, 0.6),
    moving(COLOURED[0].draw(draw.on(DRUM[0], DRUM[1] - 32, 0.4)), DRUM, { turn: [0, 360, 360] }),
    machine.closedDoor(room),
    moving(
      draw.flat(
        each(
          [
            [10, -244, 17],
            [-34, -226, 10],
            [56, -258, 11],
            [92, -236, 13],
          ],
          soapBubble,
        ),
      ),
      [0, -240],
      { move: bobbing(6) },
    ),
    shadow(draw, -66, 110, 4),
    hero(
      draw,
      [-66, 6, 0.27],
      'panda',
      { wear: [BOTTOMS.shorts, TOPS.sailor], tail: false, arms: [24, 60], gaze: [0.7, 0.2], tilt: -4 },
      { tilt: [-4, 4, -4], rightArm: [60, 72, 60, 72, 60] },
    ),
  ];
}

const mirror = draw =>
  draw(
    path('M-104 -14V-176A104 104 0 0 1 104 -176V-14Z', GRAPE),
    path('M-82 0V-176A82 82 0 0 1 82 -176V0Z', '#F3EAFF'),
    steps(180, 360, 22.5, turn => circle(polar(93, turn)[0], polar(93, turn)[1] - 176, 6, BUTTER)),
    steps(-140, -30, 36, y => both(side => circle(side * 93, y, 6, BUTTER))),
  ) +
  draw(path('M-118 -22V-8A118 16 0 0 0 118 -8V-22Z', PINK)) +
  draw.small(ellipse(0, -22, 118, 16, BLUSH));
const catOnTheStage = draw => [
  shadow(draw, 0, 240, 2) + mirror(draw),
  hero(
    draw,
    [0, -18, 0.28],
    'cat',
    {
      tall: true,
      wear: DRESSES.strawberry,
      shoes: SHOES.straps,
      hat: [WIGS.pigtails, HATS.crown],
      arms: [50, 110],
      tail: false,
      tilt: -5,
    },
    { ...waving, lean: [0, 2, 0, -2, 0] },
  ),
  moving(draw.flat(twinkle(-62, -110, 13, SUN), twinkle(64, -76, 10, SUN)), [0, -90], { alpha: [1, 0.2, 1, 0.2, 1] }),
];

const RED = '#F2455F';
const racer = draw =>
  draw.small(path('M58 -92L54 -130Q54 -138 62 -134Q88 -116 96 -86Z', GLASS), gleam('M65 -120l3 18', 4, 1)) +
  draw(rect(-138, -122, 50, 16, 8, PAPER) + rect(-120, -110, 14, 26, 0, PAPER)) +
  draw(
    path(
      'M-112 -98H-66Q-56 -78 -20 -78H14Q34 -78 44 -98C100 -96 136 -80 138 -46Q138 -24 116 -24H-112Q-134 -24 -134 -50V-76Q-134 -98 -112 -98Z',
      RED,
    ),
    stroke('M-140 -64H140', PAPER, 9),
    ellipse(130, -62, 14, 13, BUTTER),
  ) +
  draw.small(circle(0, -52, 20, PAPER), motif(STAR, 0, -52, 28, SUN));
const wheelAt = (draw, x) =>
  moving(draw(circle(x, -26, 29, '#6E6385'), circle(x, -26, 16, PAPER), motif(STAR, x, -26, 22, RED)), [x, -26], {
    turn: [0, 360, 720],
  });
const foxInHisCar = draw => [
  shadow(draw, 0, 270, 2),
  moving(
    draw.cord('M-122 -116V-222', WOOD.face, 5) + draw.flat(put(-122, -226, 1, 4, chequered(56, 44, 4, 3).svg)),
    [-122, -116],
    { turn: [0, -3, 1, -3, 0] },
  ),
  hero(
    draw,
    [-18, -14, 0.3],
    'fox',
    { ...UPPER_HALF, wear: OUTFITS.striped, mood: 'laughing', arms: [14, 70], gaze: [0.6, 0], tilt: -6 },
    { hop: [0, 10, 0, 10, 0, 10, 0], tilt: [-6, -1, -6] },
  ),
  racer(draw),
  wheelAt(draw, -78),
  wheelAt(draw, 80),
];

module.exports = {
  spinner: prizeWheel,
  room_selection: puzzleTent,
  balloons: balloonFlight,
  rooms: princessAtHerCastle,
  cake_selection: bakerAtHisStall,
  new_washer: pandaAtTheWasher,
  style_dressing: catOnTheStage,
  car_racing_activity: foxInHisCar,
};
