// Ice, forest and roofs: for each a far view, a wall that passes on either side, and the ground where the climb begins.
const {
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  faint,
} = require('../../../tools/contentkit/drawing/recipes');
const { times, each, curve, put, lobed, marked, twinkle } = require('../../look/pen');
const { cloud, tuft, bloom } = require('../../look/places');
const {
  dice,
  wash,
  plane,
  billows,
  tintedCloud,
  disc,
  birds,
  peak,
  fir,
  tree,
  leaf,
  pebble,
} = require('../../look/outdoors');
const { winter } = require('../../look/outdoors');

const STAGE = { w: 768, h: 1280 };
const WALL = { w: 110, h: 1280, beyond: 'top bottom' };
const GROUND = { w: 768, h: 200 };

// A band from the edge of the screen, whose other side wavers and ends as it began
const band = (width, waver, count, fill) =>
  path(
    curve(
      Array.from({ length: count + 5 }, (_, i) => [
        width + waver * dice((i + count - 2) % count),
        ((i - 2) * 1280) / count,
      ]),
    ) + 'H-20V-400Z',
    fill,
  );
// Nothing of it may reach over the upper or the lower edge
const upAWall = (count, draw) => times(count, i => draw((i * 1280) / count, i));
const land = (heights, fill) =>
  path(curve(heights.map((y, i) => [(i * 768) / (heights.length - 1), y])) + 'V200H0Z', fill);

// ---------- ice ----------
const ICE = {
  footing: '#B4DDF5',
  view:
    wash(['#A6DAF7', '#D5EEFB', '#F3F3FD'], 0, 1100) +
    disc(250, 300, 52, '#FFFBE8') +
    each(
      [
        [520, 220, 0.8],
        [230, 560, 0.7],
        [560, 690, 0.55],
      ],
      (x, y, size) => tintedCloud(x, y, size, '#F9FCFF', '#E2EFFB'),
    ) +
    peak(540, 1090, 1.05, '#D6E2F8') +
    peak(210, 1110, 0.8, '#CBDAF6') +
    plane(1110, [20, 50, 30, 20, 50, 40, 10], '#E6F0FC') +
    each(
      [
        [170, 1110, 0.7],
        [230, 1120, 0.5],
        [600, 1100, 0.75],
      ],
      (x, y, size) => fir(x, y, size, '#B2D6E0', '#F7FBFF'),
    ) +
    plane(1220, [20, 60, 40, 10, 20, 60, 30], '#F3F8FE'),
  wall:
    band(84, 20, 10, '#B4DDF5') +
    band(52, 24, 8, '#A2D1F0') +
    upAWall(8, (y, i) => faint(0.4, path(`M${10 + 30 * dice(i)} ${y}l26 44l-12 70l-26 -52Z`, '#fff'))) +
    upAWall(4, (y, i) =>
      put(
        0,
        y + 110,
        1,
        0,
        times(4, n => path(`M${6 + n * 24} 14l9 ${30 + 26 * dice(n + i)}l10 ${-30 - 26 * dice(n + i)}Z`, '#E2F4FD')),
        path('M-10 -6Q50 -20 94 -4C112 4 108 26 88 22Q70 34 52 22Q30 36 -10 22Z', '#FBFDFF'),
        twinkle(50, 150, 9),
      ),
    ),
  ground:
    land([44, 30, 52, 60, 48, 28, 46], '#DDEBFB') +
    land([70, 62, 72, 66, 72, 60, 72], '#FCFDFF') +
    ellipse(540, 160, 110, 17, '#D9EEFA') +
    stroke('M480 158h50M550 165h40', '#FCFDFF', 5) +
    each(
      [
        [170, 150, 0.9],
        [206, 160, 0.55],
      ],
      (x, y, size) => pebble(x, y, size, '#DDEBFB'),
    ),
};

// ---------- forest ----------
const FOREST = {
  footing: '#DDC39F',
  view:
    wash(['#B5E4F6', '#E0F6EE', '#F6FBDD'], 0, 1050) +
    disc(540, 280, 52, '#FFF9DF') +
    cloud(250, 230, 0.8) +
    cloud(520, 560, 0.65) +
    birds(220, 620, '#fff') +
    plane(980, [30, 90, 40, 20, 80, 60, 20], '#D8F0DC') +
    each(
      [
        [190, 950, 0.8],
        [270, 970, 0.6],
        [500, 920, 0.7],
        [590, 930, 0.95],
      ],
      (x, y, size) => fir(x, y, size, '#C0E5CB'),
    ) +
    billows(1070, 56, '#CBEBC6') +
    each(
      [
        [200, 1140, 1.1],
        [570, 1130, 0.9],
      ],
      (x, y, size) => tree(x, y, size, '#B4E0AE', '#D3C6A8', '#F9CFD6'),
    ) +
    plane(1160, [20, 50, 30, 20, 40, 50, 30], '#BEE5B6'),
  wall:
    band(66, 12, 8, '#DDC39F') +
    band(22, 14, 10, '#D2B48E') +
    upAWall(10, (y, i) => stroke(`M${38 + 18 * dice(i)} ${y}q7 30 0 64`, '#CDAE88', 5)) +
    upAWall(2, y => ellipse(42, y + 300, 17, 25, '#E8D3B4') + ellipse(42, y + 302, 10, 17, '#C2A07E')) +
    upAWall(4, (y, i) =>
      put(
        0,
        y + 130,
        1,
        0,
        path(lobed(8, 56, 40, 34, 0), '#A2D69C'),
        path(lobed(7, 36, 24, 22, -10), '#B7E2AE'),
        leaf(52, 28, 0.45, 140, '#A2D69C'),
        each(
          [
            [64, 6],
            [24, 22],
            [36, -20],
          ],
          (x, dy) => circle(x, dy, 7, i % 2 ? '#F9CFD6' : '#FFF3C8'),
        ),
      ),
    ),
  ground:
    land([40, 30, 54, 58, 50, 30, 44], '#B4E0AA') +
    land([70, 62, 72, 66, 72, 60, 72], '#A2D69C') +
    each(
      [
        [150, 130],
        [470, 176],
        [620, 120],
      ],
      (x, y) => tuft(x, y, 0.9),
    ) +
    each(
      [
        [210, 168, '#fff'],
        [540, 134, '#FF7DB8'],
        [300, 184, '#FF7DB8'],
        [640, 176, '#fff'],
      ],
      bloom,
    ),
};

// ---------- roofs ----------
const skyline = (y, seed, wall, roof, pane) =>
  times(8, i => {
    const top = y - 130 * dice(i + seed),
      x = i * 104 - 30 - seed * 9;
    return (
      rect(x, top, 96, 1280 - top, 6, wall) +
      path(`M${x - 6} ${top + 6}L${x + 48} ${top - 42}L${x + 102} ${top + 6}Z`, roof) +
      times(6, n => rect(x + 18 + (n % 2) * 38, top + 26 + Math.floor(n / 2) * 52, 22, 30, 7, pane))
    );
  });
const ROOFS = {
  footing: '#E5B3B6',
  view:
    wash(['#D5C8F3', '#FBD9E2', '#FFEFCF'], 0, 1000) +
    disc(490, 760, 70, '#FFF9DF') +
    each(
      [
        [240, 260, 0.85],
        [540, 450, 0.7],
        [220, 660, 0.55],
      ],
      (x, y, size) => tintedCloud(x, y, size, '#FFF1EE', '#FBDDE2'),
    ) +
    birds(470, 250, '#FFF6F0') +
    skyline(960, 1, '#F7DDDC', '#F2CFD6', '#FCEBE0') +
    skyline(1110, 4, '#EBD0E2', '#DFBDDA', '#FBE9DA'),
  wall:
    rect(0, 0, 100, 1280, 0, '#EFC3C0') +
    rect(88, 0, 12, 1280, 0, '#E5B3B6') +
    upAWall(24, (y, i) => rect(4 + 50 * dice(i), y, 28, 11, 4, '#F5D3CC')) +
    upAWall(5, (y, i) =>
      put(
        46,
        y + 120,
        1,
        0,
        rect(-56, -112, 118, 14, 7, '#FBE9DD'),
        marked(
          'M-27 40V-18A27 27 0 0 1 27 -18V40Z',
          i % 2 ? '#FFF3C8' : '#D3E9F7',
          stroke('M0 -50V40M-30 -4H30', PAPER, 5),
        ),
        stroke('M-27 40V-18A27 27 0 0 1 27 -18V40', PAPER, 6),
        times(3, n => circle(n * 20 - 20, 34, 11, '#B7DDB0') + circle(n * 20 - 18, 29, 5, '#F7B6CB')),
        rect(-35, 38, 70, 15, 6, '#D5B0CE'),
      ),
    ),
  ground:
    times(32, i => rect(i * 24 + 6, 18, 10, 50, 5, '#FBF1EC')) +
    rect(0, 26, 768, 8, 0, '#FBF1EC') +
    rect(0, 62, 768, 138, 0, '#DDCBE6') +
    rect(0, 62, 768, 14, 0, '#EFE3F2') +
    times(27, i =>
      rect((i % 9) * 92 - (Math.floor(i / 9) % 2) * 46, 88 + Math.floor(i / 9) * 38, 80, 28, 12, '#E6D7EC'),
    ),
};

// It keeps clear of the edges, where it meets itself
const FLAKE = times(3, arm => put(0, 0, 1, arm * 60, stroke('M0 -15V15M-5 -14L0 -8L5 -14M-5 14L0 8L5 14', '#fff', 3)));
const snow = times(48, i => {
  const [x, y] = [20 + ((i * 0.618 + dice(i) * 0.16) % 1) * 728, 22 + i * 26.3];
  return i % 5 ? circle(x, y, 3 + 4 * dice(i + 0.6), '#fff') : put(x, y, 0.7 + 0.5 * dice(i), i * 17, FLAKE);
});

// The walls end half way down the ground, and stand on these
const footings = fill => each([-4, 772], x => ellipse(x, 100, 122, 24, fill));

const theme = ({ view, wall, ground, footing }, number) => ({
  [`bg_static_sleepy_${number}`]: { svg: view, ...STAGE },
  [`bg_left_${number}`]: { svg: wall, ...WALL },
  [`bg_right_${number}`]: { svg: group('translate(110 0) scale(-1 1)', wall), ...WALL },
  [`ground_${number}`]: { svg: ground + footings(footing), ...GROUND },
});

module.exports = Object.assign(
  { bg_static_jumpy: { svg: winter(), ...STAGE }, nature_snow: { svg: snow, ...STAGE } },
  ...[ICE, FOREST, ROOFS].map(theme),
);
