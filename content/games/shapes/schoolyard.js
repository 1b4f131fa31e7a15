// The school behind its hedge, and a yard with chalk on it.
const { path, circle, rect, stroke, group, faint } = require('../../../tools/contentkit/drawing/recipes');
const { LEFT, WIDE, times, each, put, motif } = require('../../look/pen');
const { wash, billows, pickets, tree, birds } = require('../../look/outdoors');
const { cloud } = require('../../look/places');
const { STAR, HEART } = require('../../look/parts');

const [WALL, ROOF, TRIM, PANE] = ['#FBE9CF', '#F2B9AC', '#FFFAF0', '#C9E7F3'];

const pane = (x, y) =>
  rect(x - 42, y - 52, 84, 104, 16, TRIM) +
  rect(x - 34, y - 44, 68, 88, 10, PANE) +
  stroke(`M${x} ${y - 44}v88M${x - 34} ${y}h68`, TRIM, 6);

const school = () =>
  put(
    384,
    860,
    1,
    0,
    rect(-310, -380, 620, 380, 10, WALL),
    path('M-336 -372L-280 -480H280L336 -372Z', ROOF) + stroke('M-336 -372L-280 -480H280L336 -372Z', ROOF, 18),
    rect(-86, -580, 172, 580, 10, '#FDF1DD'),
    path('M-104 -574L0 -676L104 -574Z', ROOF) + stroke('M-104 -574L0 -676L104 -574Z', ROOF, 18),
    stroke('M0 -684V-752', '#E3CDB4', 6) + path('M3 -752L62 -734L3 -714Z', '#F9DE9A'),
    circle(0, -490, 54, ROOF) + circle(0, -490, 44, TRIM) + stroke('M0 -520V-490L20 -478', '#CDB9DC', 7),
    each([-245, -145, 145, 245], x => pane(x, -290) + pane(x, -150)) + pane(0, -320),
    path('M-56 0V-140A56 56 0 0 1 56 -140V0Z', '#B5DCCB') + stroke('M0 -192V0', '#A2D0BC', 5),
  );

const square = (x, y) => stroke(`M${x} ${y}h90v90h-90Z`, '#fff', 7);
const hopscotch = () =>
  faint(
    0.75,
    group(
      'translate(60 1010) scale(1 .55) skewX(-18)',
      square(0, 0),
      square(-45, 90),
      square(45, 90),
      square(0, 180),
      square(0, 270),
    ),
  );

const schoolyard = () =>
  wash(['#BCE6F2', '#EAF8EE'], 0, 800) +
  cloud(110, 130, 1) +
  cloud(680, 250, 0.8) +
  cloud(560, -60, 0.9) +
  birds(560, 110, '#fff') +
  each(
    [
      [-20, 2.6],
      [790, 2.9],
    ],
    (x, size) => tree(x, 860, size, '#BCE3BC', '#D3C7B0'),
  ) + // prettier-ignore
  school() +
  billows(832, 50, '#B3DFB8') +
  pickets(912) +
  rect(LEFT, 906, WIDE, 600, 0, '#CBE8D5') +
  rect(LEFT, 906, WIDE, 16, 0, '#BBDFC8') +
  hopscotch() +
  faint(
    0.8,
    group(
      'translate(690 1060) scale(1 .6)',
      motif(STAR, 0, 0, 110, '#FFF6C8', 12),
      motif(HEART, 10, 210, 80, '#FBDDE4', -10),
    ),
  ) +
  times(3, i =>
    put(610 + i * 26, 1246 + (i % 2) * 10, 1, i * 50 - 30, rect(-18, -5, 36, 10, 5, ['#fff', '#FBDDE4', '#FFF6C8'][i])),
  );

module.exports = { schoolyard };
