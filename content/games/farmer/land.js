// The spring day round the field.
const { PAPER, LAND, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { LEFT, RIGHT, WIDE, times, each, mirrored, polar, put, puff } = require('../../look/pen');
const { tuft, bloom, meadow, lilyPad } = require('../../look/places');
const { barn, fence } = require('../../look/outdoors');

// A fruit tree in blossom
const fruitTree = (x, y, scale) =>
  put(
    x,
    y,
    scale,
    0,
    path('M-14 0L-9 -90H9L14 0Z', '#D6B99A'),
    puff(0, -130, 70, 54, 9, '#F9D3DC'),
    times(8, i => {
      const [dx, dy] = polar(Math.sqrt((i + 1) / 8), i * 137);
      return circle(52 * dx, 42 * dy - 130, 6, PAPER);
    }),
  );
const tulips = (x, y, count) =>
  times(count, i =>
    put(
      x + i * 42,
      y + (i % 2) * 14,
      1,
      0,
      stroke('M0 0V-34', LAND.tuft, 5),
      mirrored(path('M0 0Q18 -4 18 -24Q2 -20 0 0Z', LAND.tuft)),
      path('M-14 -58L-7 -50L0 -60L7 -50L14 -58Q18 -30 0 -30T-14 -58Z', ['#F7B9C6', '#FBE6A8', '#CDBDF0'][i % 3]),
    ),
  );
// The yard on which the buttons stand, and the way from it over the brook
const BROOK = `M${LEFT} 1200Q-60 1210 40 1190Q200 1150 384 1196T790 1186Q860 1170 ${RIGHT} 1180`;
const yard = () =>
  stroke(BROOK, '#D9F1E4', 104) +
  stroke(BROOK, '#A9DFE6', 84) +
  stroke('M40 1184h50M190 1192h40M540 1224h56M670 1210h36', '#E2F7F7', 6) +
  lilyPad(140, 1182, 60, true) +
  lilyPad(620, 1232, 70, true) +
  path(
    `M${LEFT} 826Q100 800 384 814T${RIGHT} 812V1030Q700 1056 520 1044Q444 1046 448 1100L470 1290H298L320 1100Q324 1046 250 1044Q60 1056 ${LEFT} 1034Z`,
    LAND.sand,
  ) +
  times(5, i => rect(312 - i * 3, 1138 + i * 24, 144 + i * 6, 22, 7, i % 2 ? '#EFD3A8' : '#E9C898')) +
  put(384, 288, 1, 0, mirrored(stroke('M76 856V826L90 930V968M83 878V908', '#DDB88A', 12)));

// The rows lie between 300 and 690
const land = () =>
  meadow(190, { trees: false }) +
  fruitTree(716, 270, 0.7) +
  fruitTree(860, 250, 0.6) +
  fruitTree(-90, 280, 0.7) +
  each(
    [
      [90, 420],
      [330, 380],
      [620, 440],
      [210, 560],
      [500, 540],
      [710, 610],
      [60, 650],
      [390, 670],
      [-90, 500],
      [860, 520],
    ],
    (x, y) => tuft(x, y),
  ) +
  each(
    [
      [180, 470],
      [450, 440],
      [660, 530],
      [300, 630],
      [560, 660],
      [40, 540],
    ],
    (x, y) => bloom(x, y, x % 60 ? '#FF7DB8' : '#FFFFFF'),
  ) +
  fence(-150, 806, 17) +
  yard() +
  tulips(-130, 1114, 10) +
  tulips(510, 1118, 10);

const haystack = (x, y, scale) =>
  put(
    x,
    y,
    scale,
    0,
    path('M-46 0Q-46 -70 0 -70T46 0Z', '#F7E2A4'),
    stroke('M-24 -14v-16M0 -34v-16M22 -12v-18', '#EDCF86', 5),
  );
// It stands in the upper left corner, beside the back button
const farm = () =>
  ellipse(340, 268, 200, 16, '#A9DAA8') +
  rect(420, 120, 70, 148, 6, '#E3E0F0') +
  stroke('M424 160h62M424 196h62M424 232h62', '#D2CDE6', 5) +
  path('M414 124A41 44 0 0 1 496 124Z', '#B5D4F0') +
  barn(330, 270, 0.68) +
  haystack(200, 274, 0.8) +
  haystack(150, 278, 0.55) +
  fruitTree(62, 280, 0.6);

const pictures = {
  farm_bg: { svg: land(), x: LEFT, y: 0, w: WIDE, h: 1280 },
  farm: { svg: farm(), w: 552, h: 290 },
};

module.exports = { pictures };
