// What an ice cream is made of: as it waits on the table, and as it is served and eaten.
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
  ink,
  ground,
} = require('../../../tools/contentkit/drawing/recipes');
const { PINK, BLUSH, MANGO, BUTTER, LEAF, SKY, lighter } = require('../../look/pen');
const { pen, times, each, limb, moved, put, within, puff, motif, gleam, specks } = require('../../look/pen');
const { STAR, HEART } = require('../../look/parts');
const { named } = require('../../look/sets');

const COCOA = '#8C5A48',
  WAFFLE = '#F7C277';

// ---------- scoops: colour, colour of the bits, and the fruit on the tub ----------
const FLAVOURS = [
  ['#9BE8CC', '#74463A', path('M-12 11C-16 -8 0 -14 13 -12C14 4 4 16 -12 11Z', '#3FAE63')],
  [
    '#FF9DBE',
    '#E8486A',
    path('M0 15C-18 4 -16 -10 0 -9C16 -10 18 4 0 15Z', '#F2405C') + path('M-9 -13L0 -6L9 -13Z', LEAF),
  ],
  ['#B79AF0', '#6A4BAF', circle(-7, 3, 9, '#6C7BE0') + circle(7, -2, 9, '#6C7BE0')],
  ['#FFBB55', '#F0862E', circle(0, 1, 12, MANGO) + ellipse(5, -11, 6, 3.5, LEAF)],
  ['#A8694A', '#6B3D32', rect(-12, -12, 24, 24, 4, COCOA) + stroke('M0 -11V11M-11 0H11', '#5E382F', 2)],
  [
    '#FFF3CF',
    '#E9C27E',
    times(5, i => group(`rotate(${i * 72})`, ellipse(0, -8, 5, 8, BUTTER))) + circle(0, 0, 3, MANGO),
  ],
];
// A ball with a ragged skirt, standing on (0, 0)
const scoop = (draw, [colour, bits]) =>
  draw(
    path(
      'M-46 -18C-58 -56 -34 -86 0 -86C34 -86 58 -56 46 -18C60 -10 52 8 36 2C30 14 14 12 10 5C2 16 -14 14 -18 4C-26 12 -38 8 -38 2C-54 6 -58 -12 -46 -18Z',
      colour,
    ),
    put(5, -44, 1, 0, specks(7, 32, 4, bits)),
    stroke('M-34 -13q10 6 20 2M8 -9q14 3 24 -5', mix(colour, bits, 0.55), 3),
    gleam('M-33 -52Q-27 -70 -12 -74', 6),
  );
// The same on tub and scoop: not everybody can tell mint from blueberries by their colour
const sign = ([, , fruit], y) =>
  circle(0, y, 18, PAPER) + ink(fruit, { y, scale: 0.95, line: 1.5, inner: 0, form: false });
const tub = flavour =>
  ground(0, -2, 110, 0.18) +
  scoop(pen(0, -46, 0.92), flavour) +
  pen(0, -2).lined(
    path('M-54 -44H54L46 -8Q44 0 36 0H-36Q-44 0 -46 -8Z', mix(flavour[0], PAPER, 0.3)),
    rect(-58, -52, 116, 12, 6, PAPER),
  ) +
  sign(flavour, -22);

// ---------- cones: they stand on (0, 0), 88 wide, and all but the cup 190 high ----------
const POINTED = 'M-39 -176H39L8 -8Q0 4 -8 -8Z';
const CONES = [
  { shape: POINTED, colour: WAFFLE, rim: rect(-44, -190, 88, 24, 12, '#FBD79B') },
  {
    shape: 'M-41 -120H41Q42 -56 14 -42V-20Q36 -16 36 0H-36Q-36 -16 -14 -20V-42Q-42 -56 -41 -120Z',
    colour: '#DFA061',
    rim: puff(0, -127, 40, 5, 10, '#7FCBF7'),
    isLow: true,
  },
  {
    shape: POINTED,
    colour: WAFFLE,
    rim:
      path('M-44 -190H44L37 -140q-8 14 -15 -2q-8 30 -19 2q-11 14 -19 -2q-12 24 -21 0Z', COCOA) +
      unlined(times(6, i => circle(-29 + i * 11.5, -176 + (i % 2) * 16, 3.6, i % 2 ? '#FF9DBE' : PAPER))),
  },
  {
    shape: 'M-35 -150H35L25 -6Q24 0 18 0H-18Q-24 0 -25 -6Z',
    colour: '#FFB3C9',
    rim: path('M-44 -190H44Q46 -146 32 -142H-32Q-46 -146 -44 -190Z', '#FFCFDD'),
  },
];
const waffled = rows => times(rows, i => `M-44 ${-i * 24}${'l11 -12l11 12'.repeat(4)}${'l-11 12l-11 -12'.repeat(4)}`);
const cone = (draw, { shape, colour, rim, isLow }) =>
  draw(path(shape, colour), stroke(waffled(isLow ? 6 : 8), mix(colour, '#8A4A3B', 0.4), 3)) + draw(rim);

// ---------- toppings, round (0, 0): cherries, stars, drops and marshmallows ----------
const CANDIES = [
  () =>
    path(limb([0, -12], [2, -24], [12, -27], 3), LEAF) + circle(0, 0, 15, '#E0304F') + gleam('M-8 -2q1 -6 6 -7', 3.5),
  i =>
    path(
      moved(STAR, (x, y) => [x * 0.32, y * 0.32]),
      i % 2 ? BUTTER : '#FFC93C',
    ),
  i => circle(0, 0, 13, [SKY, PINK, '#93D957', MANGO][i % 4]) + gleam('M-6 -3q1 -4 4 -4', 3),
  i => rect(-13, -12, 26, 24, 8, i % 2 ? PAPER : BLUSH),
];
const candyAt = (candy, i, x, y, scale = 1) =>
  ink(candy(i), { x, y, scale, turn: x / 2, line: scale > 1 ? 3.5 : 2.5, inner: 0, form: false });
const TOPPINGS = [
  () => candyAt(CANDIES[0], 0, 0, 7, 1.2),
  () => candyAt(CANDIES[1], 0, 0, -1, 1.5),
  () => candyAt(CANDIES[2], 1, -16, 10) + candyAt(CANDIES[2], 2, 16, 10) + candyAt(CANDIES[2], 0, 0, -11),
  () => candyAt(CANDIES[3], 0, -15, 10) + candyAt(CANDIES[3], 1, 15, 10) + candyAt(CANDIES[3], 0, 2, -11),
];
const HEAP = [
  [-14, -42],
  [14, -42],
  [-32, -62],
  [32, -62],
  [0, -64],
  [-30, -84],
  [30, -84],
  [0, -96],
];
const glass = candy =>
  ground(0, -2, 90, 0.18) +
  pen(0, -2).lined(
    path('M-7 -24H7Q8 -10 28 -6V0H-28V-6Q-8 -10 -7 -24Z', '#C9ECFA'),
    path('M-56 -72H56Q54 -20 0 -20T-56 -72Z', '#DDF3FD'),
  ) +
  HEAP.map(([x, y], i) => candyAt(candy, i, x, y - 2)).join('') +
  faint(0.35, path('M-56 -70H56Q54 -22 0 -22T-56 -70Z', '#DDF3FD')) +
  pen().cord('M-56 -71H56', PAPER, 5) +
  gleam('M-43 -56q4 14 16 20', 5, 1);

// ---------- pieces of cake: they stand on (0, 0), 110 wide and 115 high ----------
const CAKES = [
  draw =>
    draw(
      path('M-52 -52L50 -72V-8Q50 0 42 0H-44Q-52 0 -52 -8Z', '#FBD188'),
      stroke('M-60 -24L60 -34', PAPER, 12),
      stroke('M-60 -16L60 -26', '#E8486A', 5),
    ) +
    draw(
      path('M-54 -52L14 -90Q42 -90 53 -72V-58q-10 12 -22 4q-12 14 -26 4q-14 12 -28 4q-18 10 -31 2Z', '#FF8DBB'),
      gleam('M-22 -62L4 -76', 4),
    ) +
    draw.small(put(20, -92, 1.3, 10, FLAVOURS[1][2])),
  draw =>
    draw(
      path('M-42 -48H42L32 -6Q30 0 24 0H-24Q-30 0 -32 -6Z', SKY),
      stroke('M-22 -48L-16 0M0 -48V0M22 -48L16 0', '#BFE6FB', 6),
    ) +
    draw(
      path(
        'M-44 -44Q-58 -66 -34 -72Q-38 -94 -12 -94Q0 -98 4 -112Q28 -104 24 -90Q42 -88 36 -71Q58 -64 44 -44Q0 -34 -44 -44Z',
        BUTTER,
      ),
      stroke('M-34 -72Q0 -60 36 -71M-12 -94Q4 -84 24 -90', '#F2A92B', 4),
      put(0, -66, 1, 0, specks(8, 32, 3.6, '#F2516C')),
    ),
  draw =>
    draw(
      circle(0, -53, 53, '#F0B06A'),
      puff(0, -55, 41, 41, 9, '#B79AF0'),
      times(9, i => put(0, -55, 1, i * 40, stroke('M-4 -33l8 4', i % 2 ? PAPER : BUTTER, 4.5))),
    ) + draw.small(circle(0, -55, 12, '#D9975A')),
  draw =>
    draw(motif(HEART, 0, -48, 108, '#F0B06A'), motif(HEART, 0, -50, 82, '#F2516C'), gleam('M-26 -62q2 -10 11 -11', 5)),
];

// ---------- eating ----------
// What is left of a drawing below a row of bites at that height; the bitten edge gets its line
function bitten(drawing, { x, w }, y) {
  const bite = w / 3,
    edge = `M${x} ${y}` + times(3, i => `a${bite / 2} ${bite / 2.6} 0 0 0 ${bite} ${i ? 6 : -4}`);
  const id = `left_${Math.round(y)}_${drawing.length}`;
  return within(
    path(`${edge}V400H${x}Z`, INK),
    drawing,
    `<mask id="${id}" mask-type="alpha" style="mask-type:alpha">${drawing}</mask><g mask="url(#${id})">${stroke(edge, INK, 9)}</g>`,
  );
}
// The whole thing under its own name, after each bite under that name and a number; at last crumbs or nothing
const eaten = (name, field, drawing, bites, crumbs) =>
  named([
    { [name]: { ...field, svg: drawing } },
    ...bites.map((y, i) => ({ [`${name}_${i + 1}`]: { ...field, svg: bitten(drawing, field, y) } })),
    { [`${name}_${bites.length + 1}`]: { ...field, svg: crumbs || '', blank: !crumbs } },
  ]);
const crumbs = fill =>
  each(
    [
      [-24, -5, 0.9, 10],
      [-5, -4, 0.6, 50],
      [15, -6, 1.1, -24],
      [31, -4, 0.6, 32],
    ],
    (x, y, size, turn) =>
      put(x, y, size, turn, path('M-9 5L-2 -7L9 3Z', fill), path('M-7 3L-2 -6L5 1Z', lighter(fill))),
  );

const numbered = (list, pictures) => named(list.map((thing, i) => pictures(thing, i + 1)));
const ON_A_LEDGE = { x: -75, y: -121, w: 150, h: 128 };
const treats = () => ({
  ...numbered(FLAVOURS, (flavour, n) => ({
    [`flavor_${n}`]: { svg: tub(flavour), x: -65, y: -130, w: 130, h: 136 },
    ...eaten(`ball_${n}`, { x: -52, y: -88, w: 104, h: 104 }, scoop(pen(0, 0, 0.89), flavour) + sign(flavour, -38), [
      -46,
    ]),
  })),
  ...numbered(CONES, (kind, n) => ({
    [`icon_biscuit_${n}`]: {
      svg: ground(0, -1, 70, 0.15) + cone(pen(0, -2, kind.isLow ? [0.95, 0.78] : [0.9, 0.58]), kind),
      ...ON_A_LEDGE,
    },
    ...eaten(
      `biscuit_${n}`,
      kind.isLow ? { x: -49, y: -143, w: 98, h: 148 } : { x: -49, y: -195, w: 98, h: 200 },
      cone(pen(), kind),
      kind.isLow ? [-96, -52] : [-136, -72],
      crumbs(kind.colour),
    ),
  })),
  ...numbered(CANDIES, (candy, n) => ({
    [`glass_candy_${n}`]: { svg: glass(candy), x: -68, y: -130, w: 136, h: 136 },
    ...eaten(`candy_${n}`, { x: -35, y: -30, w: 70, h: 60 }, TOPPINGS[n - 1](), []),
  })),
  ...numbered(CAKES, (cake, n) => ({
    [`icon_cake_${n}`]: { svg: ground(0, -1, 90, 0.15) + cake(pen(0, -2, 0.98)), ...ON_A_LEDGE },
    ...eaten(`cake_${n}`, { x: -63, y: -152, w: 126, h: 158 }, cake(pen()), [-66], crumbs('#F0B06A')),
  })),
});

module.exports = { FLAVOURS, CONES, TOPPINGS, scoop, cone, treats };
