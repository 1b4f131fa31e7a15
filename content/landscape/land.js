// The land itself, three screens wide: by the water, where pictures are made, and the town. No lines, nothing bright.
// It is stretched to the screen's height, as the places in it are spread.
const { LAND, mix, path, rect, stroke, faint, mist } = require('../../tools/contentkit/drawing/recipes');
const { cloud, tuft, bloom, trail, ripple, lilyPad, reed } = require('../look/places');

const PAGE = 768,
  PAGES = 3,
  WIDTH = PAGE * PAGES,
  HEIGHT = 1280;

// Soft hills: heights at even distances, joined without a corner
function hills(colour, heights) {
  const step = (WIDTH + 80) / (heights.length - 1),
    at = i => -40 + i * step;
  const curve = heights
    .slice(1)
    .map((y, i) => `C${at(i) + step * 0.5} ${heights[i]} ${at(i) + step * 0.5} ${y} ${at(i + 1)} ${y}`);
  return path(`M-40 ${heights[0]}${curve.join('')}V${HEIGHT}H-40Z`, colour);
}
function land(page) {
  // one screen of it
  const inSight = ([x]) => x > page * PAGE - 120 && x < (page + 1) * PAGE + 120; // the renderer stumbles over pale things that lie far outside
  const each = (places, draw) =>
    places
      .filter(inSight)
      .map(place => draw(...place))
      .join('');
  const wood = [
    ['evergreen-tree', 60, 352, 104],
    ['evergreen-tree', 122, 356, 84],
    ['deciduous-tree', 700, 352, 120],
    ['deciduous-tree', 800, 340, 96],
    ['evergreen-tree', 1140, 340, 100],
    ['evergreen-tree', 1196, 344, 120],
    ['deciduous-tree', 1500, 352, 112],
    ['deciduous-tree', 1586, 356, 92],
    ['evergreen-tree', 1880, 348, 90],
    ['deciduous-tree', 2250, 344, 124],
  ];
  const mountains =
    path('M250 380L410 196Q430 176 450 196L560 330L600 288Q616 274 632 290L740 400Z', mix(LAND.far, '#9CC9DD', 0.45)) +
    path('M372 240L410 196Q430 176 450 196L488 242Q460 262 430 244Q400 266 372 240Z', '#F3FBFC');
  const houses = each(
    [
      [1700, 366, 1],
      [1760, 362, 1.3],
      [1822, 368, 0.9],
      [2060, 362, 1.2],
      [2128, 366, 1],
    ],
    (
      x,
      y,
      k, // the town far away
    ) =>
      rect(x - 24 * k, y - 46 * k, 48 * k, 60 * k, 4, mix('#FFF3D9', LAND.far, 0.55)) +
      path(
        `M${x - 32 * k} ${y - 42 * k}L${x} ${y - 80 * k}L${x + 32 * k} ${y - 42 * k}Z`,
        mix('#F2516C', LAND.far, 0.74),
      ),
  );
  const lake = 'M-40 960C80 900 240 930 360 910S600 880 690 930S760 1040 700 1110S560 1200 420 1230S120 1290 -40 1280Z';
  const flowers = [
    [40, 560, '#9B6FE0'],
    [330, 620, '#FFC93C'],
    [726, 700, '#FF7DB8'],
    [800, 560, '#FFC93C'],
    [1250, 890, '#FF7DB8'],
    [1230, 590, '#9B6FE0'],
    [1500, 900, '#FFC93C'],
    [1290, 1230, '#FF7DB8'],
    [1010, 1236, '#9B6FE0'],
    [1560, 640, '#FF7DB8'],
    [1850, 840, '#FFC93C'],
    [2270, 600, '#9B6FE0'],
    [2240, 1010, '#FF7DB8'],
    [1600, 1010, '#9B6FE0'],
    [2060, 1240, '#FFC93C'],
  ];
  const tufts = [
    [300, 820],
    [70, 700, 0.9],
    [740, 860],
    [840, 930, 1.1],
    [1240, 880],
    [1500, 620, 0.9],
    [1480, 1190, 1.2],
    [880, 1250, 1.1],
    [1700, 860],
    [2080, 640, 0.9],
    [2270, 860, 1.1],
    [1580, 1230, 1.2],
    [2180, 1200],
  ];
  return (
    rect(0, 0, WIDTH, HEIGHT, 0, 'url(#air)') +
    each(
      [
        [190, 130, 1],
        [560, 70, 0.7],
        [690, 210, 0.6, 0.6],
        [960, 176, 0.9],
        [1270, 96, 0.8],
        [1440, 230, 0.6, 0.6],
        [1690, 150, 1],
        [2010, 90, 0.75],
        [2210, 220, 0.7, 0.6],
      ],
      cloud,
    ) +
    mountains +
    hills(LAND.far, [350, 322, 372, 330, 376, 322, 360, 336, 380, 330, 366]) +
    wood.map(([name, x, y, size]) => mist(name, x, y, size, LAND.far)).join('') +
    houses +
    hills(LAND.mid, [470, 430, 476, 440, 410, 470, 430, 480, 440, 420, 466]) +
    hills(LAND.near, [640, 590, 560, 620, 570, 640, 580, 560, 630, 590, 620]) +
    // one path leads past everything
    trail(
      'M-40 720C160 780 300 640 470 690S760 900 960 880S1240 900 1330 860S1560 560 1740 560S2040 640 2360 560',
      84,
    ) +
    trail('M1060 880C1080 980 1060 1100 1120 1300', 92) +
    trail('M960 880C820 800 860 600 930 510M1330 860C1400 700 1330 580 1370 500', 64) +
    trail('M1560 700C1640 860 1900 850 2060 860S2240 900 2360 880M1900 850C1920 960 1880 1080 1900 1300', 84) +
    rect(1724, 962, 560, 96, 44, mix('#E3F5FE', LAND.near, 0.35)) + // a blanket for the toys
    path(lake, 'url(#water)') +
    (page ? '' : faint(0.5, stroke('M-40 968C80 908 240 938 360 918S600 888 684 936', '#fff', 10))) +
    each(
      [
        [560, 1000, 60],
        [210, 1010, 84],
        [330, 1210, 70],
      ],
      ripple,
    ) +
    each(
      [
        [620, 1110, 90, true],
        [60, 1010, 70, true],
      ],
      lilyPad,
    ) +
    each(
      [
        [726, 1060, 0.6],
        [700, 1090, 0.45],
        [16, 950, 0.6],
      ],
      reed,
    ) +
    each(flowers, bloom) +
    each(tufts, tuft)
  );
}

module.exports = { land, PAGE, PAGES, HEIGHT };
