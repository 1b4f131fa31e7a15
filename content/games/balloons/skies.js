// What the balloons fly in front of.
const { ellipse, rect, stroke, group, faint } = require('../../../tools/contentkit/drawing/recipes');
const { each, whole, put, marked, twinkle } = require('../../look/pen');
const { wash, plane, billows, grass, tintedCloud, disc, birds, tree, cottage } = require('../../look/outdoors');

const clouds = (...places) => each(places, (x, y, size) => tintedCloud(x, y, size, '#FBFEFF', '#E2F1FC'));

// Six pale bands round (x, y)
const BANDS = ['#FFC4CD', '#FFDDBA', '#FFF3BD', '#CDEFC6', '#BCE2FA', '#D9CDF6'];
const rainbow = (x, y, radius, width) =>
  BANDS.map((colour, i) => {
    const r = radius - i * width;
    return stroke(`M${x - r} ${y}a${r} ${r} 0 0 1 ${2 * r} 0`, colour, width + 1);
  }).join('');

// High above the land: a rainbow stands in the clouds
const aboveTheClouds = () =>
  wash(['#A6DAF7', '#C9EBFB', '#F1F6FD']) +
  disc(130, 170, 62, '#FFF9DF') +
  clouds([620, 130, 1], [-70, 420, 0.9], [850, 380, 0.8], [330, 330, 0.55]) +
  birds(520, 320, '#F4FBFF') +
  group('scale(1 1.3)', rainbow(384, 850, 470, 32)) +
  clouds([70, 640, 0.9], [690, 720, 1.1], [400, 900, 0.6]) +
  each(
    [
      [190, 450, 13],
      [610, 480, 9],
      [300, 790, 11],
      [500, 810, 8],
    ],
    twinkle,
  ) +
  billows(1050, 84, '#E3EEFB') +
  billows(1150, 100, '#F1F6FE') +
  billows(1270, 116, '#FFFFFF');

// A far hot-air balloon
const ENVELOPE = whole('M0 -60C36 -60 54 -34 52 -10C50 16 22 36 14 50L0 50');
const traveller = (x, y, scale, colour) =>
  put(
    x,
    y,
    scale,
    0,
    stroke('M-12 50L-8 68M12 50L8 68', '#EADCCB', 2.5),
    rect(-11, 66, 22, 16, 5, '#EADCCB'),
    marked(ENVELOPE, colour, ellipse(0, -4, 32, 60, '#FFFBF2'), ellipse(0, -4, 12, 60, colour)),
  );

// A summer morning over the hills
const overTheHills = () =>
  wash(['#A9DFF7', '#D3F0F7', '#FFF6E0'], 0, 1060) +
  disc(640, 190, 64, '#FFF9DF') +
  clouds([130, 230, 1.15], [720, 290, 0.75], [470, 560, 0.7], [-60, 660, 0.9], [850, 760, 1], [400, -50, 0.9]) +
  birds(150, 500, '#F4FBFF') +
  faint(0.75, traveller(590, 830, 0.62, '#F7CBDC'), traveller(210, 890, 0.42, '#CFCBF4')) +
  plane(1060, [20, 70, 40, 0, 40, 80, 30], '#CDEBD8') +
  cottage(560, 1030, 0.6, '#FFF6EC', '#F2C3BE', '#CDE8F6') +
  tree(640, 1016, 0.44, '#B7E0C2', '#CFD2B8') +
  plane(1160, [70, 40, 70, 60, 20, 30, 70], '#B7E2B6') +
  tree(96, 1130, 0.8, '#A5D8A6', '#C5C4A0', '#FFF3E8') +
  tree(190, 1112, 0.5, '#AEDDAE', '#C5C4A0') +
  plane(1250, [20, 40, 20, 40, 70, 60, 30], '#A2D69C') +
  grass(1236, '#8CC98B', '#F4FBE8');

module.exports = { rainbow, aboveTheClouds, overTheHills };
