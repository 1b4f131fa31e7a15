// Twelve toys, the cupboard that shows which of them a child has won, and the egg that they come out of.
const {
  INK,
  PAPER,
  WOOD,
  path,
  circle,
  rect,
  stroke,
  group,
  faint,
  ink,
} = require('../../tools/contentkit/drawing/recipes');
const { PINK, BUTTER, MINT, SKY, GRAPE, pen, times, each, whole, motif, twinkle, gleam } = require('../look/pen');
const { STAR, board } = require('../look/parts');
const { face, friend } = require('../look/cast');
const { OUTFITS } = require('../look/wardrobe');
const { extent } = require('../games/dress_up/fitting');
const { frames } = require('../look/actors');
const { robot, rocket, spinningTop, train, dinosaur } = require('../games/puzzles/rooms/playroom');
const { helicopter } = require('../games/arcade/helicopter/helicopter');
const { TOYS: TREE_TOYS } = require('../games/tree/toys');
const { BIRDS } = require('../games/tree/birds');

// They differ in outline too, for that is all one sees of a toy that is still to be won
const TOYS = [
  draw => friend(draw, 'bear', { sitting: true, arms: [60, 60], wear: OUTFITS.waistcoat }),
  train,
  rocket,
  TREE_TOYS.drum.draw,
  TREE_TOYS.boat.draw,
  TREE_TOYS.kite.draw,
  BIRDS.duck.draw,
  robot,
  helicopter,
  dinosaur,
  TREE_TOYS.car.draw,
  spinningTop,
];

// ---------- the egg, round (0, 0) ----------
const SHELL = whole('M0 -140C62 -140 114 -46 114 30C114 100 64 140 0 140');
const CRACK = 'M-130 40L-88 62L-58 36L-28 64L0 38L30 64L60 36L90 62L130 40';
const shell = draw =>
  draw(
    path(SHELL, '#FFF3B8'),
    path('M-130 76Q0 116 130 76V160H-130Z', MINT),
    stroke('M-130 78Q0 118 130 78', PAPER, 10),
    path('M-130 -92Q0 -52 130 -92V-160H-130Z', PINK),
    stroke('M-130 -90Q0 -50 130 -90', PAPER, 10),
    each(
      [
        [0, -106],
        [-44, 120],
        [44, 120],
      ],
      (x, y) => motif(STAR, x, y, 28, PAPER),
    ),
    gleam('M-92 -10Q-88 -36 -78 -56', 10),
  );
const egg = (draw, mood) => shell(draw) + face(draw.on(0, -14, 0.5), { mood });
// The line along the break belongs to each half
const half = (draw, towards, mood) =>
  draw.cut(`${CRACK}V${towards}H-130Z`, egg(draw, mood)) + draw.cut(SHELL, draw.flat(stroke(CRACK, INK, 6)));
// The lid turns about the upper right corner of this field: so far out, it comes to hover above the toy
const EGG_FIELD = { x: -240, y: -160, w: 480, h: 320 };
const HATCHING = [
  [0, 'asleep'],
  [-9, 'calm'],
  [9, 'amazed'],
  [-6, 'giggle'],
  [0, 'laughing'],
];
const hatching = (_, i) => {
  const draw = pen(0, 0, 1, HATCHING[i][0]);
  return egg(draw, HATCHING[i][1]) + (i < 3 ? '' : draw.cut(SHELL, draw.flat(stroke(CRACK, INK, 2 * i - 2))));
};
const shine = () =>
  faint(
    0.5,
    times(8, i => group(`rotate(${i * 45 + 22.5})`, path('M0 0L-34 -250Q0 -274 34 -250Z', PAPER))),
  ) +
  faint(
    0.9,
    times(8, i => group(`rotate(${i * 45})`, path('M0 0L-46 -170L0 -300L46 -170Z', BUTTER))),
  ) +
  circle(0, 0, 176, '#FFC93C') +
  times(8, i => group(`rotate(${i * 45 + 22.5})`, twinkle(0, -288, 16, PAPER)));

const eggPictures = () => ({
  ...frames('kg_1_', HATCHING.length, EGG_FIELD, hatching),
  egg_half_1: { svg: half(pen(), 160, 'laughing'), ...EGG_FIELD },
  egg_half_2: { svg: half(pen(), -160, 'laughing'), ...EGG_FIELD },
  shine_star: { svg: shine(), x: -310, y: -310, w: 620, h: 620 },
});

// ---------- the cupboard ----------
// The app lays four rows over its lower 85 %, 7 apart; a toy stands a quarter above the foot of its cell
const [WIDTH, HEIGHT] = [640, 960];
const shelfAt = row => 0.15 * HEIGHT + row * (0.2125 * HEIGHT + 7) + 0.2125 * HEIGHT * 0.76;
const cupboard = () =>
  board(8, 70, WIDTH - 16, HEIGHT - 86, { rim: 18 }) +
  times(
    3,
    row =>
      faint(0.1, rect(26, shelfAt(row) + 12, WIDTH - 52, 14, 0, INK)) +
      ink(rect(14, shelfAt(row), WIDTH - 28, 14, 7, WOOD.face), { line: 3, inner: 0, form: false }),
  ) +
  each(
    [
      [-150, 76, 44, SKY],
      [150, 76, 44, GRAPE],
      [-86, 70, 58, BUTTER],
      [86, 70, 58, BUTTER],
    ],
    (x, y, size, fill) => pen(WIDTH / 2 + x, y).small(motif(STAR, 0, 0, size, fill, x / 8)),
  ) +
  egg(pen(WIDTH / 2, 66, 0.42), 'glad');

function onShelf(toy) {
  const { x, y, w, h } = extent(toy(pen())),
    scale = Math.min(156 / w, 162 / h);
  return toy(pen(115 - (x + w / 2) * scale, 171 - (y + h) * scale, scale));
}

const boardPictures = () => ({
  gifts_btn: {
    svg: egg(pen(60, 64, 0.41, 8), 'glad') + twinkle(12, 24, 11, '#FFC93C') + twinkle(108, 112, 9, '#FFC93C'),
    w: 121,
    h: 127,
  },
  gifts_board: { svg: cupboard(), w: WIDTH, h: HEIGHT },
  ...Object.fromEntries(TOYS.map((toy, i) => [`gft_${i + 1}`, { svg: onShelf(toy), w: 230, h: 230 }])),
});

module.exports = { boardPictures, eggPictures };
