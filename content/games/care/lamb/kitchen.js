// The kitchen, what there is to eat, and the open fridge that is its shop.
const {
  INK,
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  ground,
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
const { pen, both, each, steps, whole, puff, motif, gleam, specks } = require('../../../look/pen');
const { HEART, forVideo, knob } = require('../../../look/parts');
const { tones, room, shelf, windowPane, tabletop, shade } = require('../../../look/indoors');
const { named, doneButton, priceBadges, label } = require('../../../look/sets');
const { bow } = require('../../../look/wardrobe');

const GREEN = '#3F9E52';
const kitchen =
  room(MINT, { pattern: 'dots', floorAt: 1180, lower: 'tiles', lowerAt: 700 }) +
  windowPane(-10, 290, 150, 210, MINT) +
  shelf(-30, 640, 170, MINT, ['teapot', 'honey-pot'], 76);

// ---------- food: round (0, 0), lying on y = 76 ----------
const leaf = (draw, x, y, turn, size = 1) =>
  draw.on(x, y, size, turn)(path('M0 0C-20 -14 -18 -42 0 -54C18 -42 20 -14 0 0Z', LEAF), stroke('M0 -4V-38', GREEN, 4));
function carrot(outer) {
  const draw = outer.on(-6, 10, 1, 42);
  return (
    each([-32, 32, 0], turn => leaf(draw, 0, -44, turn)) +
    draw(
      path(whole('M0 -54C30 -54 40 -40 34 -12C28 24 14 84 0 86'), MANGO),
      stroke('M-36 -14H-12M12 10H32M-24 34H-6', '#E0722A', 5),
      gleam('M-20 -38L-18 -26'),
    )
  );
}
const FOODS = [
  // The first is the hot one
  draw =>
    draw.cord('M50 -38Q56 -62 74 -64', GREEN, 10) +
    draw(
      path('M26 -40C70 -50 84 -10 62 26C34 72 -40 88 -84 44C-30 46 6 10 26 -40Z', CHERRY),
      gleam('M30 -8Q18 22 -10 40'),
    ) +
    draw(path('M20 -38Q54 -62 76 -24Q62 -18 54 -26Q42 -16 36 -30Q26 -26 20 -38Z', LEAF)),
  draw =>
    draw(
      path('M-58 6H58L44 70Q0 80 -44 70Z', SKY),
      steps(-36, 36, 24, x => stroke(`M${x} 6L${x * 0.8} 76`, lighter(SKY), 7)),
    ) +
    draw(
      path('M-60 16C-84 0 -66 -26 -46 -24C-46 -62 46 -62 46 -24C66 -26 84 0 60 16Q0 30 -60 16Z', BLUSH),
      stroke('M-46 -22Q0 -4 46 -24', PINK, 5),
      specks(9, 50, 4, PAPER),
    ) +
    draw(circle(0, -60, 16, CHERRY), gleam('M-7 -62L-4 -67', 4)),
  draw =>
    draw.cord('M0 -40Q0 -58 -8 -68', '#A3694B', 8) +
    leaf(draw, 2, -48, 62, 0.9) +
    draw(
      path(whole('M0 -38C30 -62 74 -44 72 6C70 52 40 84 14 74Q6 70 0 70'), '#93D957'),
      ellipse(34, 20, 28, 38, '#C4E86B'),
      gleam('M-52 0Q-52 -24 -32 -30', 8),
    ),
  draw =>
    draw(
      path('M0 -66L84 44Q0 104 -84 44Z', GREEN),
      path('M0 -80L80 32Q0 86 -80 32Z', '#EAF8B8'),
      path('M0 -80L78 20Q0 72 -78 20Z', '#FF7088'),
      each(
        [
          [0, -20],
          [-22, 10],
          [22, 10],
          [0, 28],
        ],
        (x, y) => ellipse(x, y, 4, 7, INK),
      ),
      gleam('M-12 -34L-30 -10'),
    ),
  carrot,
  draw =>
    each(
      [
        [-44, 0],
        [44, 0],
      ],
      (x, y) => draw(puff(x, y + 8, 30, 50, 7, LEAF)),
    ) +
    draw(circle(0, 6, 56, '#C4E86B'), stroke('M-30 -36Q16 -26 10 30', '#93D957', 6), gleam('M-38 -8Q-36 -22 -26 -28')) +
    both(side =>
      draw.on(
        0,
        0,
        1,
        0,
        side < 0,
      )(
        path('M-10 74C-10 26 30 0 70 6C78 50 44 80 -10 74Z', '#93D957'),
        stroke('M6 66Q26 36 56 22M26 44L50 48', '#EAF8B8', 5),
      ),
    ),
  draw =>
    draw(
      path(whole('M0 -46C40 -56 70 -36 64 0C58 40 22 76 0 76'), CHERRY),
      each(
        [
          [-36, -6],
          [0, -2],
          [36, -6],
          [-20, 24],
          [20, 24],
          [0, 50],
        ],
        (x, y) => ellipse(x, y, 4, 6, '#FFF3B8'),
      ),
      gleam('M-50 -12Q-50 -26 -40 -32'),
    ) +
    draw.cord('M0 -50L4 -70', GREEN, 8) +
    draw(path(whole('M0 -58Q24 -66 48 -48Q34 -40 30 -24Q16 -28 12 -36Q8 -24 0 -18'), LEAF)),
  draw =>
    draw(
      circle(0, 6, 68, '#E9A562'),
      puff(0, 2, 50, 48, 9, GRAPE),
      each(
        [
          [-34, -14, BUTTER],
          [-4, -36, PAPER],
          [30, -20, MINT],
          [38, 14, BUTTER],
          [6, 38, PAPER],
          [-32, 24, PINK],
        ],
        (x, y, colour) => stroke(`M${x - 4} ${y - 3}l8 6`, colour, 6),
      ),
    ) + draw.small(circle(0, 4, 17, '#FFF4DF')),
];
const onItsPlate = svg => ({ svg, x: -92, y: -88, w: 184, h: 168 });
const surprise = draw =>
  draw(rect(-62, -22, 124, 94, 14, SKY), rect(-12, -30, 24, 110, 0, PINK)) +
  draw(rect(-72, -44, 144, 32, 12, lighter(SKY)), rect(-12, -50, 24, 50, 0, PINK)) +
  draw.small(bow(0, -58, 78, PINK));

// ---------- the fridge ----------
const fridge = draw =>
  shelf(2, 226, 166, MINT) +
  draw(rect(14, 6, 140, 218, 26, '#FF9DBE'), stroke('M0 82H170', darker(PINK), 5), gleam('M28 46Q28 22 48 20')) +
  draw.small(rect(126, 36, 12, 32, 6, PAPER), rect(126, 98, 12, 50, 6, PAPER)) +
  carrot(draw.on(70, 152, 0.55)) +
  draw.small(motif(HEART, 78, 48, 34, PAPER));
const SHELVES = [300, 580, 860];
const openFridge =
  faint(0.25, rect(14, 26, 716, 960, 60, INK)) +
  pen()(rect(8, 8, 716, 960, 60, '#FF9DBE'), gleam('M24 90Q24 30 84 24', 8)) +
  pen().small(rect(40, 40, 652, 880, 36, '#E6F6FD')) +
  each(
    SHELVES,
    y =>
      rect(43, y - 40, 646, 40, 0, tones(SKY).soft) +
      shade(rect(43, y + 14, 646, 12, 0, INK)) +
      rect(43, y, 646, 16, 0, PAPER),
  );
const cart = draw =>
  ground(100, 178, 150, 0.15) +
  draw.cord('M-84 -62H-62L-40 48H56', '#C9D2E2', 9) +
  draw(
    path('M-58 -40H82L66 28H-44Z', MANGO),
    stroke('M-22 -40L-16 28M12 -40V28M48 -40L40 28M-60 -6H80', lighter(MANGO), 6),
  ) +
  each([-28, 44], x => draw.lined(circle(x, 66, 14, GRAPE), circle(x, 66, 5, PAPER)));

const foodScene = () => ({
  ...named(FOODS.map((food, i) => ({ [`food_${i + 1}`]: onItsPlate(food(pen())) }))),
  ...forVideo('food_10', film => onItsPlate(surprise(pen()) + film(38, 34, 74)), onItsPlate(surprise(pen()))),
  plate: {
    svg:
      faint(0.15, ellipse(124, 44, 116, 26, INK)) +
      pen(122, 34)(ellipse(0, 0, 116, 29, PAPER), ellipse(0, 0, 98, 22, ICE), ellipse(0, -1, 86, 18, PAPER)),
    w: 244,
    h: 72,
  },
  count_quad: { svg: label(4, 3, 76, 48), w: 84, h: 60 },
  plus_food: { svg: knob(54, 50, 46, LEAF) + pen(54, 50).cord('M-22 0H22M0 -22V22', PAPER, 13), w: 108, h: 108 },
  table: { svg: tabletop(CHERRY, 'gingham', 12), x: -48, y: 0, w: 864, h: 392 },
  fridge_2: { svg: fridge(pen()), w: 170, h: 282 },
  shop_board: { svg: openFridge, w: 736, h: 990 },
  cart: { svg: cart(pen(100, 96)), w: 200, h: 196 },
  done_btn: doneButton(),
  ...priceBadges(),
});

module.exports = { kitchen, foodScene, carrot };
