// What falls, and what catches it.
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
const {
  CHERRY,
  PINK,
  BLUSH,
  MANGO,
  BUTTER,
  LEAF,
  MINT,
  SKY,
  ICE,
  GRAPE,
  darker,
  lighter,
} = require('../../../look/pen');
const { pen, times, steps, each, both, mirrored, motif, gleam } = require('../../../look/pen');
const { STAR, HEART } = require('../../../look/parts');
const { face } = require('../../../look/cast');
const { frames } = require('../../../look/actors');
const { DROP, splashes } = require('../splashes');

// ---------- presents, 140 x 140. None is blue or round: that is the water balloon ----------
const SPOTS = [-36, 36].flatMap(x => [2, 38].map(y => [x, y]));
const PAPERS = {
  dots: colour => each(SPOTS, (x, y) => circle(x * 1.1, y + 4, 6, colour)),
  stars: colour => each(SPOTS, (x, y) => motif(STAR, x * 1.1, y + 4, 17, colour, x)),
  hearts: colour => each(SPOTS, (x, y) => motif(HEART, x * 1.1, y + 4, 15, colour, x / 3)),
  stripes: colour => steps(-110, 60, 30, x => stroke(`M${x} 60l80 -90`, colour, 8)),
};
const LOOP = 'M0 0C6 -26 40 -34 38 -12C37 2 14 2 0 0Z';
const present = (draw, [fill, pattern, ribbon, mood]) =>
  draw(rect(-50, -20, 100, 78, 12, fill), PAPERS[pattern](lighter(fill)), rect(-50, -20, 100, 15, 0, darker(fill))) +
  draw.on(0, -38).lined(mirrored(path(LOOP, ribbon))) +
  draw(rect(-57, -38, 114, 27, 10, fill), rect(-11, -40, 22, 32, 0, ribbon), gleam('M-47 -28h18', 5)) +
  draw.small(ellipse(0, -41, 10, 8, ribbon)) +
  face(draw.on(0, 17, 0.28), { mood });
const PRESENTS = [
  [CHERRY, 'dots', PAPER, 'glad'],
  [LEAF, 'stars', CHERRY, 'giggle'],
  ['#FFC93C', 'stripes', GRAPE, 'wink'],
  [GRAPE, 'hearts', BUTTER, 'laughing'],
  [PINK, 'stars', MINT, 'calm'],
  [MANGO, 'dots', LEAF, 'giggle'],
  ['#A5E069', 'hearts', PINK, 'glad'],
  [BLUSH, 'stripes', CHERRY, 'yum'],
];

// ---------- the water balloon, 150 x 150: blue, knotted and dripping ----------
function waterBalloon(share) {
  const wobble = Math.sin(share * 2 * Math.PI),
    draw = pen(72, 87, [1 + wobble * 0.05, 1 - wobble * 0.05], 5 * Math.cos(share * 2 * Math.PI));
  const drip = (x, late) => {
    const way = (share + late) % 1;
    return pen(x, 62 - 46 * way, 0.85 - 0.45 * way).small(path(DROP, '#7FCBF7'));
  };
  return (
    draw.lined(path('M-5 -54L-15 -74Q0 -68 15 -74L5 -54Z', SKY)) +
    draw(
      path('M0 -58C12 -40 50 -26 50 10C50 38 28 52 0 52C-28 52 -50 38 -50 10C-50 -26 -12 -40 0 -58Z', '#9ADAFB'),
      path(`M-56 ${-8 + wobble * 7}Q-28 -22 0 -8T56 ${-8 - wobble * 7}V60H-56Z`, SKY),
      circle(20, 26, 6, ICE),
      circle(31, 10, 3.5, ICE),
      circle(4, 36, 3, ICE),
      gleam('M-37 10Q-36 -12 -18 -26', 7, 0.9),
    ) +
    draw.small(ellipse(0, -56, 10, 5.5, darker(SKY))) +
    drip(16, 0) +
    drip(130, 0.5)
  );
}

// ---------- the basket, 280 x 240; its rim lies at 104 ----------
const basketBack = draw =>
  draw.cord('M-112 -8C-116 -120 116 -120 112 -8', WOOD.face, 13) +
  draw(ellipse(0, -4, 122, 27, WOOD.face), ellipse(0, 0, 110, 20, '#B97C52'));
const weave = () =>
  times(4, row =>
    steps(-130 + (row % 2) * 22, 130, 44, x => rect(x, 24 + row * 24 + 9 * (1 - (x / 130) ** 2), 34, 16, 8, '#FFDFA8')),
  );
const CLOTH =
  'M-122 -4Q0 30 122 -4Q132 0 128 14Q120 36 98 30Q80 52 54 40Q30 60 0 46Q-30 60 -54 40Q-80 52 -98 30Q-120 36 -128 14Q-132 0 -122 -4Z';
const basketFront = draw =>
  draw(path('M-120 4Q0 34 120 4L102 96Q98 118 72 120H-72Q-98 118 -102 96Z', '#F0B06A'), weave()) +
  draw(
    path(CLOTH, CHERRY),
    steps(-100, 100, 40, x => circle(x, 30 - (x * x) / 620, 6, PAPER)),
  ) +
  both(side =>
    draw
      .on(0, 50, 1, 0, side < 0)
      .small(path('M0 0L12 30L20 20L32 22Z', LEAF), path('M0 0C10 -22 40 -20 36 0C34 14 12 8 0 0Z', LEAF)),
  ) +
  draw.small(circle(0, 50, 8, BUTTER));

const BASKET = { w: 280, h: 240 };
const pictures = {
  ...Object.fromEntries(
    PRESENTS.map((looks, i) => [`gift_${i}`, { svg: present(pen(70, 71, 1, i % 2 ? 5 : -5), looks), w: 140, h: 140 }]),
  ),
  ...frames('balloon_', 10, { w: 150, h: 150 }, waterBalloon),
  ...splashes('splash_', 10, 280, [SKY, '#9ADAFB', PAPER]),
  basket_back: { svg: faint(0.18, ellipse(142, 227, 116, 11, INK)) + basketBack(pen(140, 108)), ...BASKET },
  basket_front: { svg: basketFront(pen(140, 108)), ...BASKET },
};

module.exports = { pictures, present, PRESENTS };
