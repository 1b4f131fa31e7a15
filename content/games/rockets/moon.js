// The lilac moon that the rockets start from, and the Earth that they fly home to.
const { path, circle, ellipse, faint } = require('../../../tools/contentkit/drawing/recipes');
const { each, blob, limb, put, marked, twinkle } = require('../../look/pen');
const { wash, plane, stars, planet, pebble } = require('../../look/outdoors');

const earth = (x, y) =>
  faint(0.12, circle(x, y, 150, '#fff')) +
  faint(0.18, circle(x, y, 118, '#fff')) +
  put(
    x,
    y,
    1,
    -16,
    marked(
      blob(Array(8).fill(92)),
      '#B4DDF7',
      put(-44, -30, 0.52, 70, path(blob([70, 96, 104, 66, 62, 86, 72, 104, 74], 0.8), '#C4EBCB')),
      put(50, 30, 0.56, 0, path(blob([84, 60, 96, 70, 100, 58, 66], 0.9), '#C4EBCB')),
      ellipse(0, -94, 44, 16, '#F4FAFF'),
    ),
  );
const crater = (x, y, size, rim, hollow) =>
  put(x, y, size, 0, ellipse(0, 2, 62, 21, rim), ellipse(0, -1, 48, 13, hollow));

const moon = () =>
  wash(['#9C9BE2', '#BDB0EC', '#EBD3F0'], 0, 1080) +
  stars(80, 1000) +
  earth(560, 250) +
  planet(110, 600, 40, '#FBE0D6', true) +
  planet(850, 720, 30, '#D9D2F7') +
  faint(0.4, path(limb([130, 190], [190, 140], [270, 110], 16, 2), '#fff')) +
  twinkle(128, 191, 17, '#FFF9DC') +
  plane(1060, [10, 70, 20, 40, 10, 80, 30], '#D8C6F0') +
  each(
    [
      [120, 1040, 0.6],
      [690, 1024, 0.7],
    ],
    (x, y, size) => crater(x, y, size, '#E2D3F5', '#CBB7EA'),
  ) +
  plane(1170, [0, 40, 74, 86, 74, 40, 0], '#C9B4EA') +
  each(
    [
      [130, 1200, 1.3],
      [420, 1140, 0.8],
      [630, 1240, 1.6],
      [330, 1300, 1],
      [-70, 1330, 1.2],
      [860, 1360, 1.1],
    ],
    (x, y, size) => crater(x, y, size, '#D9C9F3', '#B8A1E0'),
  ) +
  each(
    [
      [290, 1180, 0.7],
      [560, 1150, 0.5],
      [450, 1250, 0.9],
    ],
    (x, y, size) => pebble(x, y, size, '#BCA6E3'),
  );

module.exports = { moon };
