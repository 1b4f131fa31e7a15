// The fishing scene: a bear on a jetty over an autumn lake, and fish that carry the numbers from 1 to 5.
const {
  INK,
  PAPER,
  WOOD,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  faint,
} = require('../../../../tools/contentkit/drawing/recipes');
const { plank } = require('../../../look/parts');
const { named, backButton } = require('../../../look/sets');
const { CHERRY, PINK, MANGO, MINT, SKY, GRAPE, LEFT, TOP, WIDE, HIGH, backdrop } = require('../../../look/pen');
const { pen, times, each, lobed, put, printed } = require('../../../look/pen');
const { pieces, head } = require('../../../look/cast');
const { OUTFITS, HATS } = require('../../../look/wardrobe');
const { cloud } = require('../../../look/places');
const { wash, plane, tree, fir, leaf, birds, surface, weed, pebble, fizz } = require('../../../look/outdoors');
const { spoken } = require('../../../words/words');
const { card, air, hill } = require('../../../menus/card');
const { FORKED, FAN, sideFace } = require('../fish');

const FOLDER = 'games/fisher';
const WATER = 604;
const NUMBERS = [1, 2, 3, 4, 5];

const lake =
  wash(['#C4E4F4', '#FFF0DA'], 0, 480) +
  cloud(220, 130, 0.7) +
  cloud(860, 330, 0.8) +
  birds(300, 210, '#fff') +
  plane(470, [60, 110, 70, 30, 60, 100, 70], '#F3E2BF') +
  each(
    [
      [-90, 0.9, '#F6C9A0'],
      [30, 1.05, '#F4D98F'],
      [400, 0.6, '#F4BBA6'],
      [500, 0.72, '#F4D98F'],
      [700, 0.95, '#F6C9A0'],
      [850, 0.8, '#F4BBA6'],
    ],
    (x, size, colour) => tree(x, 486, size, colour, '#D6BEA2'),
  ) +
  fir(600, 484, 0.9, '#C2D9B0') +
  plane(490, [10, 20, 8, 14, 6, 18, 10], '#E3DFAE') +
  rect(LEFT, 506, WIDE, 140, 0, '#CBE9EE') +
  faint(0.7, stroke('M470 540h70M620 566h54M690 530h40', '#fff', 5)) +
  each(
    [
      [580, 548, 70],
      [720, 584, -80],
    ],
    (x, y, turn) => leaf(x, y, 0.3, turn, '#F6C9A0'),
  ) +
  wash(['#B2E0EA', '#93CBDF', '#8FBFDC'], WATER, 1280, `${surface(WATER)}V${TOP + HIGH}H${LEFT}Z`) +
  faint(0.8, stroke(surface(WATER), '#fff', 7)) +
  plane(1230, [90, 130, 60, 40, 60, 120, 80], '#9AC6DC') +
  each(
    [
      [70, 1.2],
      [690, 1.4],
      [430, 0.6],
      [-80, 1],
      [860, 1],
    ],
    (x, size) => weed(x, 1350, size + 0.5, '#8CC7BE'),
  ) +
  plane(1345, [20, 36, 26, 10, 24, 34, 40], '#E6E0C6') +
  each(
    [
      [150, 1.2],
      [196, 0.7],
      [540, 0.9],
    ],
    (x, size) => pebble(x, 1356, size, '#D2CBB8'),
  ) +
  fizz(110, 900) +
  fizz(660, 820);

// 640 x 400, of which the first 120 lie beyond the stage's edge. The tip of the rod is at (610, 130)
const DRESS = { wear: OUTFITS.waistcoat, hat: HATS.straw };
function fisher() {
  const { tail, leftArm, rightArm, body, leftLeg, rightLeg, head, rightPaw } = pieces(pen(330, 322, 0.42, -3), 'bear', {
    ...DRESS,
    sitting: true,
    front: true,
    gaze: [1, -0.4],
    tilt: -5,
    arms: [
      [70, -170],
      [236, -250],
    ],
  });
  const post = x => ellipse(x, 388, 34, 8, '#F2FCFB') + pen(x, 0).lined(rect(-13, 320, 26, 68, 8, WOOD.edge));
  return (
    each([150, 290, 430], post) +
    plank(-30, 312, 510, 36, { r: 16 }) +
    pen(186, 304).lined(path('M-34 -46H34L27 10H-27Z', SKY), rect(-39, -54, 78, 14, 7, '#BFE6FB')) +
    tail +
    rightArm +
    body +
    leftLeg +
    rightLeg +
    pen().cord('M352 276Q470 110 610 130', '#CF9660', 8) +
    pen(396, 240).small(circle(0, 0, 14, CHERRY), circle(0, 0, 5, PAPER)) +
    leftArm +
    head +
    rightPaw
  );
}

// Round, with a plate for the number in the very middle of the picture
const COLOURS = [
  [MANGO, CHERRY],
  [PINK, GRAPE],
  ['#7BD14F', MINT],
  ['#FFE05C', SKY],
  ['#B48CF0', PINK],
];
function carrier(draw, index, mood) {
  const [fill, fins] = COLOURS[index];
  return (
    draw.on(-2, 0, [0.68, 0.9]).lined(path(index % 2 ? FAN : FORKED, fins)) +
    draw.lined(path('M34 -36Q14 -68 -20 -58Q-14 -46 -22 -28ZM24 40Q8 64 -14 56Q-10 46 -14 34Z', fins)) +
    draw(path('M65 2C65 -62 -26 -62 -42 0C-26 62 65 62 65 2Z', fill), ellipse(0, 0, 27, 31, PAPER)) +
    sideFace(draw.on(42, -11, 0.76), mood)
  );
}

const thought =
  pen(0, 0).small(circle(22, 226, 9, PAPER), circle(52, 204, 15, PAPER)) +
  pen(160, 118).lined(path(lobed(9, 116, 80), PAPER));
const wish = n =>
  printed(n, 80, 112, 128) + times(n, i => pen(80 + (i - (n - 1) / 2) * 30, 146).small(circle(0, 0, 10, MANGO)));
const hook =
  pen(36, 50).cord('M0 -28A26 28 0 0 1 0 28A26 28 0 0 1 0 -28', PAPER, 10) +
  pen(36, 50).flat(stroke('M-26 -3v6M26 -3v6M-3 28h6', CHERRY, 9)) +
  pen(46, 14).small(circle(0, 0, 10, CHERRY));

module.exports = kit => {
  kit.picture(`global/${FOLDER}/lake`, backdrop(lake));
  kit.atlas(`global/${FOLDER}/pond`, {
    fisher: { svg: fisher(), w: 640, h: 400, beyond: 'left' },
    hook: { svg: hook, w: 72, h: 90 },
    thought: { svg: thought, w: 320, h: 240 },
    back: backButton(119, 126),
    ...named(
      NUMBERS.map(n => ({
        ['fish_' + n]: { svg: carrier(pen(72, 66), n - 1), w: 144, h: 132 },
        ['number_' + n]: { svg: printed(n, 22, 49, 64), w: 44, h: 53 },
        ['wish_' + n]: { svg: wish(n), w: 160, h: 180 },
      })),
    ),
  });
  spoken(kit, 'sounds/fisher', {
    1: ['one', 'eins', 'uno', 'un', 'één', 'um', 'один'],
    2: ['two', 'zwei', 'dos', 'deux', 'twee', 'dois', 'два'],
    3: ['three', 'drei', 'tres', 'trois', 'drie', 'três', 'три'],
    4: ['four', 'vier', 'cuatro', 'quatre', 'vier', 'quatro', 'четыре'],
    5: ['five', 'fünf', 'cinco', 'cinq', 'vijf', 'cinco', 'пять'],
  });
  card(kit, {
    menu: 'games',
    id: 'fisher',
    priority: 6,
    picture:
      air('#FFE3B8') +
      head(pen(68, 78, 0.34, -8), 'bear', { ...DRESS, mood: 'laughing', gaze: [1, 1] }) +
      hill(138, '#93CBDF') +
      stroke('M160 0V110', INK, 3) +
      carrier(pen(130, 140, 0.76, -14), 0, 'caught') +
      put(130, 140, 1, -14, printed(3, 0, 16, 44)),
  });
};
