// The two tables, in the kitchen and in the garden, and the raccoon who stands behind both.
const {
  INK,
  PAPER,
  mix,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  faint,
  unlined,
} = require('../../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  MANGO,
  SKY,
  GRAPE,
  MINT,
  LEAF,
  pen,
  times,
  each,
  polar,
  lobed,
  blob,
  put,
  within,
  specks,
} = require('../../look/pen');
const { rigged } = require('../../look/actors');
const { OUTFITS, HATS } = require('../../look/wardrobe');
const { wall, tabletop, bunting } = require('../../look/indoors');
const { tree, fence } = require('../../look/outdoors');
const { meadow } = require('../../look/places');
const { farOven } = require('./oven');
const { BASIL, olive, pepper, tomato, topping } = require('./toppings');

const EDGE = 330; // of the tables

// ---------- scenery ----------
const herbs = (x, y) =>
  put(
    x,
    y,
    1,
    0,
    times(7, i => put(0, -50, 1, i * 24 - 72, ellipse(0, -34 - (i % 2) * 12, 13, 26, i % 2 ? '#B7E2B6' : '#A2D69C'))),
    path('M-32 -50H32L24 0H-24Z', '#F0B394'),
    rect(-37, -58, 74, 18, 7, '#E9A284'),
  );
// What the dough was made with: flour in a bowl, a spoon and two eggs
const flour = (x, y, size) => faint(0.85, put(x, y, [1, 0.6], 0, specks(30, size, 6, '#fff')));
const bakingThings =
  flour(120, 1230, 90) +
  flour(430, 1080, 64) +
  flour(600, 1330, 110) +
  put(
    560,
    1180,
    1,
    -38,
    ellipse(0, -78, 33, 45, '#EBDDBB'),
    ellipse(0, -76, 22, 32, '#F5EAD0'),
    stroke('M0 -30V112', '#EBDDBB', 17),
  ) +
  circle(236, 1156, 106, '#B4DDB6') +
  circle(234, 1152, 96, '#F4FAEE') +
  circle(236, 1156, 78, '#D9EDD6') +
  put(
    236,
    1156,
    1,
    0,
    path(blob([66, 60, 68, 58, 64, 69, 59]), '#fff'),
    stroke('M-30 -8Q-6 -30 24 -14M-14 18Q8 4 32 16', '#EAF5E6', 7),
  ) +
  put(404, 1210, 1, 24, ellipse(0, 0, 30, 38, '#F3E6D2')) +
  put(456, 1246, 1, -40, ellipse(0, 0, 30, 38, '#F8EFE0'));
const kitchen = () =>
  wall('#F08A52', 'bricks') +
  farOven(640, EDGE + 10) +
  herbs(66, EDGE + 2) +
  herbs(-70, EDGE + 2) +
  tabletop(LEAF, 'gingham', EDGE) +
  bakingThings;
const garden = () =>
  meadow(200, { trees: false }) +
  fence(-150, EDGE + 16, 17) +
  tree(650, EDGE + 10, 1.5, '#A9DBA8', '#D6B99A', '#FBE6A8') +
  tree(20, EDGE + 10, 1.15, '#B7E2B6', '#D6B99A', '#F7B9C6') +
  bunting(-20, [CHERRY, MANGO, SKY, GRAPE], 60);
const gardenTable = () => tabletop(CHERRY, 'gingham', EDGE);

// ---------- what is served with the pizza, from above ----------
const dish = (colour, ...food) =>
  faint(0.2, circle(2, 7, 81, INK)) +
  pen()(circle(0, 0, 76, PAPER), circle(0, 0, 70, colour), circle(1, 2, 59, mix(colour, PAPER, 0.75))) +
  food.join('');
const lettuce = (x, y, fill) => pen(x, y).small(path(lobed(7, 22), fill), stroke('M-10 10L8 -8', '#E2F7B8', 3));
const cucumber = (x, y) =>
  pen(x, y).small(circle(0, 0, 19, '#3F9E52'), unlined(circle(0, 0, 15, '#E2F7C8') + specks(5, 10, 2.2, '#93C957')));
const lemon = (draw, peel = '#FFD23F') =>
  draw.small(
    circle(0, 0, 40, peel),
    unlined(
      circle(0, 0, 34, '#FFFBE0') +
        times(8, i => put(0, 0, 1, i * 45, path('M0 -5L-10 -28Q0 -33 10 -28Z', mix(peel, PAPER, 0.3)))),
    ),
  );
const strawberry = draw =>
  draw.small(
    path('M0 40C-50 6 -38 -32 0 -28C38 -32 50 6 0 40Z', CHERRY),
    unlined(put(0, 4, 1, 0, specks(9, 22, 2.6, '#FFF3B8'))),
    path('M0 -40L7 -32L24 -32L14 -20L4 -22L0 -14L-4 -22L-14 -20L-24 -32L-7 -32Z', LEAF),
  );
const roll = (x, y, turn) =>
  pen(x, y, 1, turn).small(
    rect(-56, -16, 112, 32, 16, '#F2B566'),
    stroke('M-32 -7l10 14M-6 -7l10 14M20 -7l10 14', '#FFE9BC', 5),
  );
const shadow = faint(0.15, circle(2, 7, 39, INK));
const LARGE = [
  dish(
    SKY,
    times(6, i => lettuce(...polar(34, i * 60), i % 2 ? '#93D957' : '#6FCB6B')),
    cucumber(22, 16),
    topping(tomato('#F2492F', '#FFA070'), -20, 12, 0, 0.6),
    topping(olive('#6B4E8A'), 4, -22, 0, 0.6),
  ),
  dish(MINT, roll(-6, -30, -14), roll(4, 30, -8), roll(0, 0, -20)),
  dish(
    GRAPE,
    each(
      [
        [-26, -20, -20],
        [26, -20, 24],
        [0, 24, 0],
      ],
      (x, y, turn) => strawberry(pen(x, y, 0.78, turn)),
    ),
  ),
  dish(
    MANGO,
    times(6, i => cucumber(...polar(38, i * 60))),
    topping(pepper('#FFC93C'), 0, 0, 10, 0.8),
  ),
];
const SMALL = [
  shadow + lemon(pen()),
  shadow + lemon(pen(), MANGO),
  topping(BASIL, -10, 8, -50, 0.9) + topping(BASIL, 12, -6, 10, 1),
  strawberry(pen(0, 0, 1, 18)),
];
const pictures = Object.fromEntries(
  [
    ...LARGE.map(svg => ({ svg, x: -86, y: -86, w: 172, h: 176 })),
    ...SMALL.map(svg => ({ svg, x: -48, y: -49, w: 97, h: 102 })),
  ].map((picture, i) => [`salad_${i + 1}`, picture]),
);

// ---------- the cook ----------
const COOK = { wear: OUTFITS.cook, hat: HATS.toque };
const arms = (...degrees) => ({ leftArm: degrees, rightArm: degrees });
// He neither hops nor leans, for his body ends at the table's edge
const MOTIONS = {
  watch: {
    seconds: 5,
    ...arms(58, 62, 58),
    tilt: [0, 6, 6, -4, 0],
    blinks: [0.35, 0.9],
    gaze: [
      [0.5, 1],
      [0.5, 1],
      [0, 0],
      [-0.3, 1],
    ],
  },
  wave: {
    seconds: 2,
    leftArm: [58],
    rightArm: [58, 128, 98, 130, 98, 130, 98, 128, 58],
    tilt: [0, -7, -7, 0],
    mood: ['laughing'],
  },
  cheer: { seconds: 1.4, ...arms(58, 130, 104, 132, 104, 130, 58), tilt: [0, -6, 6, -6, 0], mood: ['giggle'] },
  eat: { seconds: 1.1, ...arms(58, 72, 58), tilt: [0, 8, 3, 8, 0], mood: ['yum'] },
};
// Drawn round the middle of the backgrounds
function cook() {
  const feet = [300, 400],
    [dx, dy] = [feet[0] - 384, feet[1] - 640],
    { field, bones, slots, motions } = rigged('raccoon', {
      ...COOK,
      scale: 0.48,
      legs: false,
      tail: false,
      arms: [58, 58],
      motions: MOTIONS,
    });
  slots.body.parts.body = within(
    rect(field.x, field.y, field.w, EDGE - feet[1] - field.y, 0, INK),
    slots.body.parts.body,
  );
  for (const bone of Object.values(bones)) bone.at = [bone.at[0] + dx, bone.at[1] + dy];
  for (const { parts } of Object.values(slots))
    for (const name in parts) parts[name] = group(`translate(${dx} ${dy})`, parts[name]);
  return { field: { ...field, x: field.x + dx, y: field.y + dy }, bones, slots, motions };
}

module.exports = { COOK, kitchen, garden, gardenTable, pictures, cook };
