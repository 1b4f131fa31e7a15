// Patterns to paint with: square tiles that fit themselves on every side.
const { INK, path, circle, rect, stroke, group, flat, place } = require('../../tools/contentkit/drawing/recipes');
const { times, put, blob } = require('../look/pen');
const { HEART, STAR } = require('../look/parts');

const TILE = 72,
  HALF = TILE / 2,
  QUARTER = TILE / 4;

// What runs out on one side comes in on the other
const wrapped = marks =>
  [-TILE, 0, TILE].flatMap(x => [-TILE, 0, TILE].map(y => group(`translate(${x} ${y})`, marks))).join('');
const staggered = mark => mark(QUARTER, QUARTER) + mark(QUARTER + HALF, QUARTER + HALF); // like the fields of a chessboard
const many = mark => staggered((x, y) => mark(x, y) + mark(x + HALF, y));
const thing =
  (name, size, options = {}) =>
  (x, y) =>
    group(`translate(${x} ${y + size / 2})`, group(place(name, 0, 0, size), flat(name, options)));
const shape = (d, colour) => (x, y) => group(`translate(${x} ${y}) scale(.25)`, path(d, colour));
const band = (from, width, colour) => rect(0, from, TILE, width, 0, colour);
const FLOWER = times(5, i => put(0, 0, 1, i * 72, circle(0, -9.5, 6, '#FF7DB8'))) + circle(0, 0, 5.5, '#FFF3B8');
const MELON =
  path('M-16 -6a16 16 0 0 0 32 0Z', '#2F9E52') +
  path('M-13 -6a13 13 0 0 0 26 0Z', '#FFFDF7') +
  path('M-11 -6a11 11 0 0 0 22 0Z', '#DC2F50');
const FISH = path('M-6 0L-17 -8V8ZM-10 0C-2 -13 12 -11 17 0C12 11 -2 13 -10 0Z', '#FFC93C') + circle(9, -2, 2.2, INK);

// The ground, and what lies on it. The painting knows a pattern by its first pixel: none begins like another, or like a paint
const PATTERNS = [
  ['#FFB3C1', staggered(shape(HEART, '#F2516C'))],
  ['#3F9FE6', many((x, y) => circle(x, y, 8, '#FFFDF7'))],
  ['#FFD65C', [QUARTER, QUARTER + HALF].map(x => stroke(`M${x} ${TILE}L${x + TILE} 0`, '#FF9640', 13)).join('')],
  ['#7A58C4', staggered(shape(STAR, '#FFE27A'))],
  ['#C9EFA0', staggered((x, y) => put(x, y, 1, 0, FLOWER))],
  ['#A9E0FA', [0, 1, 2].map(i => stroke(`M0 ${i * 24 + 12}q9 -14 18 0t18 0t18 0t18 0`, '#3FA9F0', 7)).join('')],
  ['#FFF0C2', staggered(thing('strawberry', 32))],
  ['#F7B9DC', [0, 1, 2].map(i => stroke(`M-9 ${i * 24 + 18}l18 -14l18 14l18 -14l18 14l18 -14`, '#D9448F', 7)).join('')],
  [
    '#E8A878',
    [
      [0, 0],
      [HALF, HALF],
    ]
      .map(([x, y]) => rect(x + 2, y + 2, TILE - 4, HALF - 4, 5, '#C96F4A'))
      .join(''),
  ],
  [
    '#8FE0D2',
    [0, 1, 2, 3]
      .map(row =>
        [0, HALF]
          .map(x =>
            stroke(
              `M${x + (row % 2) * QUARTER} ${row * QUARTER + 5}a${QUARTER} ${QUARTER} 0 0 0 ${HALF} 0`,
              '#168A86',
              4,
            ),
          )
          .join(''),
      )
      .join(''),
  ],
  ['#DDF5B0', staggered(thing('four-leaf-clover', 32))],
  [
    '#FFE9DC',
    [
      ['#F2516C', 0],
      ['#FF9640', 12],
      ['#FFC93C', 24],
      ['#5DC263', 36],
      ['#3FA9F0', 48],
      ['#9B6FE0', 60],
    ]
      .map(([colour, y]) => band(y + 2, 10, colour))
      .join(''),
  ],
  ['#D5C2F2', staggered(thing('butterfly', 34, { tint: { '#533566': '#6A4BAF' } }))],
  [
    '#FFFBE0',
    band(0, HALF, '#F2516C').replace('/>', ' opacity=".5"/>') +
      rect(0, 0, HALF, TILE, 0, '#F2516C').replace('/>', ' opacity=".5"/>'),
  ],
  [
    '#5FC0F5',
    staggered(
      (x, y) =>
        circle(x - 9, y + 3, 8, '#FFFDF7') +
        circle(x + 1, y - 2, 11, '#FFFDF7') +
        circle(x + 11, y + 3, 8, '#FFFDF7') +
        rect(x - 15, y + 2, 32, 9, 4.5, '#FFFDF7'),
    ),
  ],
  ['#F4D9A8', staggered(thing('paw-prints', 34, { tint: { '#433b6b': '#A3694B', '#321b41': '#A3694B' } }))],
  ['#49B8AC', many((x, y) => `<circle cx="${x}" cy="${y}" r="9" fill="none" stroke="#C9F5EC" stroke-width="4"/>`)],
  [
    '#FFC38A',
    [
      [12, 12, '#F2516C'],
      [46, 8, '#3FA9F0'],
      [28, 34, '#5DC263'],
      [60, 38, '#9B6FE0'],
      [10, 56, '#FFFDF7'],
      [44, 60, '#D9448F'],
    ]
      .map(([x, y, colour], i) => group(`translate(${x} ${y}) rotate(${i * 53})`, rect(-8, -4, 16, 8, 3, colour)))
      .join(''),
  ],
  [
    '#E2D2A0',
    // a giraffe's
    staggered(
      (x, y) => put(x, y, 1, x, path(blob([17, 14, 18, 13, 17, 15]), '#B9773F')) + circle(x + HALF, y, 9, '#B9773F'),
    ),
  ],
  [
    '#8CCF6E',
    [
      [12, 26],
      [48, 20],
      [30, 50],
      [66, 60],
    ]
      .map(([x, y]) =>
        stroke(`M${x - 6} ${y - 9}L${x - 2} ${y}L${x} ${y - 13}L${x + 2} ${y}L${x + 6} ${y - 9}`, '#3F9E52', 4),
      )
      .join(''),
  ],
  ['#CDEBFF', staggered(thing('snowflake', 32))],
  ['#F58FA6', staggered((x, y) => put(x, y, 1, x - 40, MELON))],
  ['#4A7FD0', staggered((x, y) => put(x, y, 1, 0, FISH))],
  ['#EFE6FA', [0, 1, 2, 3].map(i => stroke(`M${i * QUARTER + 9} 0c9 12 -9 24 0 36s-9 24 0 36`, '#6E6385', 7)).join('')],
  ['#B48AE8', staggered(thing('candy', 32))],
].map(([ground, marks]) => ({ ground, svg: rect(-1, -1, TILE + 2, TILE + 2, 0, ground) + wrapped(marks) }));

const tile = ({ svg }) => ({ svg, w: TILE, h: TILE });
// As the fill of another drawing, which has to bring the definition along
const asFill = ({ svg }, id, scale) => ({
  fill: `url(#${id})`,
  definition: `<pattern id="${id}" width="${TILE}" height="${TILE}" patternUnits="userSpaceOnUse" patternTransform="scale(${scale})">${svg}</pattern>`,
});

module.exports = { PATTERNS, tile, asFill };
