// What goes on the pizza, and the six bowls that it comes from.
const {
  INK,
  PAPER,
  mix,
  path,
  circle,
  ellipse,
  stroke,
  group,
  faint,
  unlined,
  ink,
} = require('../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../look/parts');
const { times, mirrored, blob, put, motif, gleam, specks } = require('../../look/pen');

// Each lies round (0, 0): a rim, a lighter inside, a wet light
const salami = (rim, inside) =>
  circle(0, 0, 34, rim) +
  unlined(circle(0, 0, 27, inside) + specks(7, 23, 4.4, '#FFC4C0')) +
  gleam('M-23 -13Q-18 -22 -9 -25', 4, 0.55);
const mushroom = cap =>
  path('M-31 6C-37 -38 37 -38 31 6Q22 14 11 8L14 28Q0 34 -14 28L-11 8Q-22 14 -31 6Z', '#FFF3DC') +
  unlined(path('M-31 4C-35 -37 35 -37 31 4C24 -22 -24 -22 -31 4Z', cap) + mirrored(ellipse(19, 2, 6, 4.5, cap)));
const olive = colour =>
  path('M-22 0a22 22 0 1 0 44 0a22 22 0 1 0 -44 0ZM-9 0a9 9 0 1 1 18 0a9 9 0 1 1 -18 0Z', colour) +
  gleam('M-16 -4Q-13 -13 -4 -16', 3.5);
const pepper = colour =>
  put(
    0,
    3,
    0.86,
    0,
    path(
      'M-20 -16A21 21 0 1 1 20 -16A21 21 0 1 1 0 20A21 21 0 1 1 -20 -16ZM-11 -8' +
        'A12.5 12.5 0 1 0 0 10A12.5 12.5 0 1 0 11 -8A12.5 12.5 0 1 0 -11 -8Z',
      colour,
    ),
    gleam('M-15 -28q2 -9 10 -12', 3),
  );
const tomato = (skin, flesh) =>
  circle(0, 0, 32, skin) +
  unlined(
    times(5, i =>
      group(`rotate(${i * 72})`, path('M0 -6L-11 -22Q0 -30 11 -22Z', flesh), ellipse(0, -19, 2.4, 4, '#FFF3B8')),
    ),
  );
const BASIL =
  path('M-24 24C-36 -14 -6 -30 27 -27C30 6 14 34 -24 24Z', '#5DC263') +
  stroke('M-22 22L14 -14M-8 8v-16M-2 2h16', '#B5EA8C', 3);
const WEDGE =
  path('M-5 -30Q0 -37 5 -30L33 18Q36 26 27 26H-27Q-36 26 -33 18Z', '#FFD23F') +
  unlined(circle(-11, 13, 6.5, '#F0A62B') + circle(12, 10, 4.5, '#F0A62B') + circle(0, -9, 5, '#F0A62B'));
const topping = (shapes, x, y, turn, scale = 1) => ink(shapes, { x, y, turn, scale, line: 3, inner: 0, form: false });

// Cheese has run, and has no line: neighbours flow together
function melted(turn) {
  const outline = blob([47, 43, 48, 41, 47, 44, 48, 40, 46, 43]);
  return (
    put(
      0,
      0,
      1,
      turn,
      path(outline, '#FFD966'),
      put(-2, -2, 0.74, 30, path(outline, '#FFE893')),
      specks(4, 32, 4.6, '#FBC955'),
    ) + gleam('M-28 -12Q-22 -25 -10 -28', 3.5, 0.7)
  );
}

// A bowl gives its pieces in turn. The first is the cheese, which lies beneath the others
const BOWLS = [
  { colour: '#3FA9F0', shown: [WEDGE], laid: [0, 110, 230].map(melted), size: 102 },
  {
    colour: '#2CC0B4',
    shown: [salami('#C93A5B', '#F2717F'), motif(HEART, 0, 0, 70, '#F2717F') + unlined(specks(6, 18, 4, '#FFD5D0'))],
  },
  { colour: '#9B6FE0', shown: [mushroom('#C98F5E'), mushroom('#A3694B'), mushroom('#DDB07C')] },
  { colour: '#FF7DB8', shown: [olive('#6B4E8A'), olive('#9DBB45'), BASIL] },
  { colour: '#93D957', shown: [tomato('#F2492F', '#FFA070'), tomato('#FF9A2E', '#FFD27A')] },
  {
    colour: '#FF9640',
    heap: [
      [-25, -24, -20],
      [27, -20, 25],
    ],
    top: [0, 22],
    shown: [pepper('#6FCB4F'), pepper('#FFC93C'), pepper('#FF8A3C')],
  },
];
const HEAP = [
  [-27, -23, -20],
  [28, -21, 25],
  [-23, 26, 10],
  [26, 27, -30],
];
const bowl = ({ colour, shown, heap = HEAP, top = [0, 0] }) =>
  faint(0.2, circle(1, 8, 81, INK)) +
  ink(circle(0, 0, 77, colour), { inner: 0 }) +
  circle(0, 0, 65, mix(colour, INK, 0.25)) +
  circle(1, 2, 62, mix(colour, PAPER, 0.8)) +
  heap.map(([x, y, turn], i) => topping(shown[(i + 1) % shown.length], x, y, turn, 0.74)).join('') +
  topping(shown[0], ...top, -8);

// Twice as large as on the pizza: with the game's own factor of 1.5, that is the piece_resolution of data.xml
const piece = (svg, size = 84) => ({ svg: put(0, 0, 2, 0, svg), x: -size, y: -size, w: 2 * size, h: 2 * size });

const pictures = Object.fromEntries(
  BOWLS.flatMap((row, i) => [
    [`plate_${i + 1}`, { svg: bowl(row), x: -83.5, y: -84, w: 167, h: 174 }],
    ...(row.laid || row.shown.map((shapes, k) => topping(shapes, 0, 0, [-14, 20, -40][k]))).map((svg, k) => [
      `plate_${i + 1}_${k + 1}`,
      piece(svg, row.size),
    ]),
  ]),
);

module.exports = { BASIL, salami, mushroom, olive, pepper, tomato, topping, pictures };
