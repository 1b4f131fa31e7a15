// The rabbit's washing lines on a peach roof terrace.
const {
  INK,
  PAPER,
  path,
  ellipse,
  rect,
  stroke,
  ground,
  mist,
} = require('../../../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  PINK,
  MANGO,
  BUTTER,
  SKY,
  GRAPE,
  MINT,
  LEFT,
  TOP,
  RIGHT,
  WIDE,
  HIGH,
  pen,
  each,
  steps,
  whole,
  shadowed,
} = require('../../../look/pen');
const { head, face } = require('../../../look/cast');
const { rigged } = require('../../../look/actors');
const { DRESSES } = require('../../../look/wardrobe');
const { wash, tintedCloud, disc } = require('../../../look/outdoors');
const { tones, band, floor } = require('../../../look/indoors');
const { named, backButton } = require('../../../look/sets');
const { card, air } = require('../../../menus/card');
const { WHITES, COLOURED, peg } = require('../clothes');
const machine = require('../machine');

const PEACH = '#FF9A6B',
  peach = tones(PEACH);

function house(x, top, w, main) {
  const t = tones(main);
  return (
    rect(x, top, w, 900 - top, 0, t.wall) +
    path(`M${x - 12} ${top + 4}L${x + w / 2} ${top - 56}L${x + w + 12} ${top + 4}Z`, t.soft) +
    steps(top + 26, 860, 56, y => each([0.2, 0.6], share => rect(x + w * share, y, w * 0.2, 32, 8, t.light)))
  );
}
const terrace = () =>
  wash(['#BFE6F7', '#E9F3F2', '#FFE6D2'], 0, 800) +
  disc(640, 110, 52, '#FFF3B8') +
  each(
    [
      [300, 110, 0.8],
      [90, 430, 0.6],
      [680, 420, 0.7],
    ],
    (x, y, scale) => tintedCloud(x, y, scale, '#FFFFFF', '#F6EEF0'),
  ) +
  each(
    [
      [-150, 730, 120, SKY],
      [-20, 700, 120, PINK],
      [110, 750, 130, GRAPE],
      [250, 716, 120, MANGO],
      [380, 756, 130, MINT],
      [520, 706, 120, PINK],
      [650, 744, 130, SKY],
      [790, 700, 130, GRAPE],
    ],
    house,
  ) +
  steps(LEFT, RIGHT, 64, x =>
    path(`M${x - 9} 840h18q-4 20 8 46q4 22 -8 46h-18q-12 -24 -8 -46q12 -26 8 -46Z`, peach.mid),
  ) +
  band(816, 846, peach.deep) +
  band(816, 828, peach.soft) +
  floor(950, PEACH, 'checks') +
  band(926, 952, peach.deep) +
  mist('potted-plant', 70, 985, 170, peach.light, 0.4);

// Wicker, in a field of 291 x 297; the washing lies between its back and its front
function basket(washing = '') {
  const draw = pen(145.5, 165, 0.88);
  return {
    svg:
      ground(142, 278, 230, 0.22) +
      draw(ellipse(0, -30, 146, 32, '#CF9660')) +
      washing +
      draw(
        path(whole('M0 -10L140 -24L118 100Q112 126 80 126L0 128'), '#F0C48D'),
        steps(24, 116, 26, (y, row) =>
          steps(-140 + (row % 2) * 26, 140, 52, x => stroke(`M${x} ${y}h24`, '#D9A468', 11)),
        ),
        shadowed(rect(-150, -20, 300, 40, 0, INK)),
      ) +
      draw(path(whole('M0 -20Q80 -20 140 -42C162 -44 162 -14 144 -10Q80 10 0 10'), '#E2A866')),
    w: 291,
    h: 297,
  };
}
// [garment, x, y, turn], the first to go first. Chance decides what really comes out, so only sleeves and shoulders
// are seen: nobody looks forward to one garment, and then gets another
const HEAP = [
  [14, 142, 32, 10],
  [7, 82, 66, -22],
  [12, 206, 62, 20],
  [9, 106, 92, -12],
  [0, 180, 90, 14],
];
const washing = taken =>
  each(HEAP.slice(taken), (garment, x, y, turn) => COLOURED[garment].draw(pen(x, y, 0.72, turn)));

// The door stands open to the left
function washer() {
  const draw = pen(-52, -268, 0.72);
  return {
    svg:
      machine.body(draw, '#7FDCCF', '#4FCBBD') +
      machine.drum(draw) +
      machine.powerButton(draw, false) +
      machine.display(draw, 0) +
      machine.openDoor(pen(-14, -268, [0.58, 0.72])),
    w: 384,
    h: 403,
  };
}

const pegPicture = isOpen => ({
  svg:
    peg(pen(22.5, 30, [1.08, 0.9]), isOpen ? CHERRY : SKY, isOpen) +
    pen(22.5, 21).small(ellipse(0, 0, 19, 17, BUTTER)) +
    face(pen(22.5, 17, 0.15), { mood: isOpen ? 'laughing' : 'giggle' }),
  w: 45,
  h: 60,
});

// The rabbit looks at the full basket and up to the line, and an arm goes along
const INVITE = {
  seconds: 4,
  leftArm: [64, 64, 140, 140, 64],
  tilt: [-8, -8, 4, 4, -8],
  gaze: [
    [-1, 0.6],
    [-1, 0.6],
    [-0.7, -1],
    [-0.7, -1],
  ],
  mood: ['glad', 'glad', 'laughing', 'laughing'],
  blinks: [0.45],
};

module.exports = kit => {
  kit.atlas('global/activities/pegs/pegs', {
    act_clothes_bg: { svg: terrace(), x: LEFT, y: TOP, w: WIDE, h: HIGH },
    back: backButton(),
    rope: { svg: pen().cord('M-10 6Q384 80 778 6', '#FFF4DF', 6), w: 768, h: 50 },
    washer_opened: washer(),
    basket_empty: basket(),
    ...named([0, 1, 2, 3, 4, 5].map(taken => ({ [`basket_full_${taken}`]: basket(washing(taken)) }))),
    p_1: pegPicture(true),
    p_2: pegPicture(false),
    ...named(
      [...COLOURED, ...WHITES].map((garment, i) => ({
        [`clt_${i + 1}`]: { svg: garment.draw(pen(99, 0, 1.1)), w: 198, h: 220 },
      })),
    ),
  });
  kit.figure(
    'global/activities/pegs/rabbit',
    rigged('rabbit', {
      scale: 0.44,
      shadow: true,
      wear: DRESSES.strawberry,
      motions: { idle: INVITE, cheer: 'cheer', dance: 'dance' },
    }),
  );
  card(kit, {
    menu: 'games',
    id: 'washer',
    priority: 7,
    picture:
      air('#FFD2B5') +
      pen().cord('M-6 18Q96 44 198 18', PAPER, 3) +
      COLOURED[14].draw(pen(136, 30, 0.6, -4)) +
      each([118, 154], x => peg(pen(x, 30, 0.5), CHERRY)) +
      head(pen(64, 146, 0.28, -8), 'rabbit', { mood: 'laughing', gaze: [1, -0.6] }),
  });
};
