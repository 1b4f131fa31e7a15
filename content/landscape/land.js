// The land itself, three screens wide: by the water, where pictures are made, and the town. No lines, nothing bright.
// It is stretched to the screen while the places keep their shape, so each place has ground to spare around its feet.
const { LAND, path, circle, ellipse, rect, stroke, group, faint } = require('../../tools/contentkit/drawing/recipes');
const { times, steps, each, curve, blob, put, marked, puff, stitched, splat } = require('../look/pen');
const { tuft, bloom, trail, ripple, lilyPad, reed } = require('../look/places');
const {
  dice,
  wash,
  tintedCloud,
  birds,
  tree,
  fir,
  palm,
  peak,
  sprout,
  pebble,
  cottage,
  barn,
  fence,
} = require('../look/outdoors');
const { flag } = require('../games/fair/scenery');

const [PAGE, HEIGHT] = [768, 1280],
  WIDTH = 3 * PAGE;
const [LEAVES, TRUNK, BLOSSOM, SNOW] = ['#A5D8A8', '#CDBB9C', '#F9CFDF', '#F5FAFE'];
const PAINTS = ['#F9B9C3', '#FDD3A8', '#FDE9AE', '#BDE8B8', '#B5DFF5', '#CDBDF0'];

// ---------- from edge to edge ----------
const line = heights => curve(heights.map((y, i) => [-40 + (i * (WIDTH + 80)) / (heights.length - 1), y]));
const hills = (colour, heights) => path(`${line(heights)}V${HEIGHT}H-40Z`, colour);
const air = wash(['#A6DFF7', '#D9F2F8', '#FDF3EA'], 0, 360, `M0 0H${WIDTH}V${HEIGHT}H0Z`);
const farHills = hills(LAND.far, [322, 300, 340, 312, 296, 326, 300, 322, 290, 318, 296, 320, 300]);
const meadows =
  hills('#C2E7C0', [368, 352, 362, 348, 366, 338, 352, 336, 366, 378, 360, 376, 362]) +
  hills(LAND.mid, [560, 590, 566, 596, 560, 520, 500, 526, 570, 600, 574, 596, 570]) +
  hills('#ABDBA4', [800, 780, 800, 790, 830, 850, 830, 850, 820, 800, 816, 796, 810]);
// The bear walks along it
const promenade = hills(LAND.sand, [1166, 1152, 1172, 1158, 1168, 1150, 1170, 1154, 1168, 1152, 1170, 1156, 1166]);

// ---------- pieces ----------
const clouds = (...places) => each(places, (x, y, size) => tintedCloud(x, y, size, '#FFFFFF', '#E6F3FC'));
const patch = (x, y, rx, ry, fill) =>
  put(
    x,
    y,
    1,
    0,
    path(
      blob(
        [1, 1.05, 1, 1.08, 0.96, 1.06, 1.02, 1.04].map(r => r * rx),
        ry / rx,
      ),
      fill,
    ),
  );
const bush = (x, y, r) =>
  puff(x, y - r * 0.5, r, r * 0.55, 8, '#9BD3A0') + faint(0.25, circle(x - r * 0.4, y - r * 0.8, r * 0.3, '#fff'));
const flowers = (...places) =>
  each(
    places,
    (x, y) =>
      tuft(x + 22, y + 14, 0.7) + bloom(x, y, ['#FF7DB8', '#fff', '#FFC93C', '#9B6FE0'][Math.floor(dice(x) * 4)]),
  );
const toadstool = (x, y) =>
  put(
    x,
    y,
    1,
    0,
    rect(-5, -14, 10, 16, 4, '#FDF8EA'),
    marked('M-17 -11C-15 -34 15 -34 17 -11Z', '#F5B9B9', circle(-6, -21, 3.5, '#fff'), circle(7, -17, 3, '#fff')),
  );
const bunting = (x, y, width) =>
  stroke(`M${x} ${y}q${width / 2} 50 ${width} 0`, '#fff', 3) +
  steps(0.1, 0.91, 0.16, (t, i) => put(x + t * width, y + 100 * t * (1 - t), 0.55, 24 - 48 * t, flag(i)));
const rainbow = (x, y, r) =>
  faint(
    0.7,
    each(
      PAINTS.map((paint, i) => [paint, r - i * 17]),
      (paint, own) => stroke(`M${x - own} ${y}a${own} ${own} 0 0 1 ${2 * own} 0`, paint, 18),
    ),
  );

// ---------- the screens: what is in the sky, on the far hills, and near ----------
const WATERSIDE = {
  sky:
    clouds([470, 96, 0.6], [690, 190, 0.62], [70, 196, 0.5]) +
    peak(290, 350, 0.46, '#DCE4F9') +
    peak(490, 350, 0.56, '#DCE4F9') +
    peak(384, 360, 0.72, '#CDDAF6'),
  far:
    tree(150, 330, 0.6, '#F6DDE6', '#D9CDBE') +
    tree(236, 350, 0.5, '#F6DDE6', '#D9CDBE') +
    tree(716, 330, 0.6, '#B9E2BC', TRUNK),
  near:
    tree(28, 384, 1.05, BLOSSOM, TRUNK, '#FFF5F8') +
    patch(384, 378, 132, 48, SNOW) +
    fir(268, 372, 0.55, '#B2D6E0', SNOW) +
    fir(504, 366, 0.5, '#B2D6E0', SNOW) +
    put(556, 356, 0.5, 0, fence(0, 0, 6)) +
    patch(642, 402, 120, 50, '#F0D5B0') +
    each(
      [
        [742, 436],
        [548, 440],
        [690, 456],
      ],
      (x, y) => sprout(x, y, 0.6),
    ) +
    barn(54, 650, 0.56) +
    put(150, 644, 0.5, 0, fence(0, 0, 4)) +
    patch(132, 696, 128, 48, '#F8ECC0') +
    patch(386, 660, 124, 46, '#F6EED8') +
    path('M520 690C540 630 740 630 756 700S740 800 740 900L250 930C280 800 500 800 520 690Z', '#F8EFD2') +
    path('M-20 870C80 820 200 880 330 866S600 820 700 870S780 1060 690 1100S300 1120 -20 1110Z', '#F8EFD2') +
    wash(
      ['#BDE9EC', '#93D6E0'],
      880,
      1100,
      'M-20 890C80 840 200 902 330 888S590 840 686 888S756 1046 680 1080S300 1100 -20 1090Z',
    ) +
    palm(364, 862, 0.8, '#97D0A0', '#DCCFB2') +
    each(
      [
        [138, 992, 126],
        [536, 1012, 144],
        [334, 984, 44],
      ],
      ripple,
    ) +
    each(
      [
        [300, 1046, 70, true],
        [30, 924, 60, true],
        [700, 1020, 50, true],
      ],
      lilyPad,
    ) +
    each(
      [
        [270, 904, 0.4],
        [290, 908, 0.3],
        [14, 880, 0.42],
      ],
      reed,
    ) +
    each(
      [
        [430, 842, 0.6],
        [600, 772, 0.5],
        [700, 790, 0.7],
      ],
      (x, y, size) => pebble(x, y, size, '#E2D7BE'),
    ) +
    bush(268, 756, 24) +
    toadstool(236, 764) +
    flowers([70, 444], [226, 428], [470, 432], [150, 770], [30, 770], [190, 1130], [560, 1132]),
};
const SPILT = [[386, 820, 0], [398, 880, 2], [384, 944, 3], [394, 1008, 4], [380, 1076, 5], [396, 1140, 0]]; // prettier-ignore
const STUDIO = {
  sky: rainbow(378, 430, 290) + clouds([490, 84, 0.6], [110, 200, 0.56], [690, 180, 0.6]),
  far:
    tree(14, 320, 0.6, '#B9E2BC', TRUNK) +
    tree(752, 326, 0.56, '#B9E2BC', TRUNK) +
    fir(300, 340, 0.5, '#B9E2BC') +
    fir(456, 336, 0.6, '#B9E2BC'),
  near:
    patch(148, 366, 140, 36, LAND.sand) +
    patch(616, 366, 144, 36, LAND.sand) +
    trail('M150 372C240 400 300 420 330 520M616 372C520 400 400 400 350 520', 44) +
    tree(70, 590, 0.8, '#9BD3A0', TRUNK, '#F5B9B9') +
    toadstool(104, 596) +
    bush(566, 490, 30) +
    bush(740, 470, 26) +
    patch(400, 728, 346, 66, LAND.sand) +
    path('M300 770Q380 900 340 1010T300 1200H480Q420 1100 440 1000T470 770Z', LAND.sand) +
    patch(190, 1014, 176, 52, LAND.sand) +
    patch(584, 1014, 172, 52, LAND.sand) +
    each(SPILT, (x, y, i) => group(`translate(${x} ${y}) scale(1 0.6)`, splat(0, 0, 46, PAINTS[i], y))) +
    flowers([40, 440], [150, 430], [640, 430], [276, 826], [30, 640], [190, 1110], [600, 1116]),
};
const HOUSES = [[40, 318, 0.7, 0], [206, 322, 0.56, 4], [284, 322, 0.66, 5], [660, 314, 0.8, 4], [734, 318, 0.6, 0]]; // prettier-ignore
const bench = (x, y, width) =>
  each([x + 30, x + width - 50], left => rect(left, y - 96, 20, 140, 6, '#DDBE94')) +
  each([90, 58], up => rect(x + 6, y - up, width - 12, 24, 10, '#F3DFBA')) +
  rect(x, y - 14, width, 30, 12, '#EBD0A6');
const blanket = (x, y) =>
  put(
    x,
    y,
    1,
    0,
    marked(
      'M-196 -40H196Q208 -40 212 -30L226 26Q228 40 212 40H-212Q-228 40 -226 26L-212 -30Q-208 -40 -196 -40Z',
      '#FDF6EE',
      faint(
        0.45,
        steps(-180, 180, 60, at => stroke(`M${at} -50L${at * 1.12} 50`, PAINTS[0], 28)),
      ),
      faint(0.45, stroke('M-230 -20H230M-230 20H230', PAINTS[0], 18)),
    ),
  );
const racingTrack = (x, y) =>
  ellipse(x, y, 146, 76, '#F6F2FB') +
  ellipse(x, y, 138, 69, '#CFC8E0') +
  stitched(`M${x - 100} ${y}a100 46 0 1 0 200 0a100 46 0 1 0 -200 0`, '#F6F2FB', 5);
const TOWN = {
  sky: clouds([480, 90, 0.62], [690, 200, 0.6], [300, 200, 0.45]) + birds(30, 190, '#fff'),
  far: each(HOUSES, (x, y, size, i) => cottage(x, y, size, '#FFF6E6', PAINTS[i], '#CDE9F7')),
  near:
    patch(130, 404, 100, 38, LAND.sand) +
    patch(464, 406, 186, 48, LAND.sand) +
    trail('M130 410Q260 440 400 416M420 430C360 500 420 600 384 700', 50) +
    bush(278, 384, 28) +
    tree(730, 366, 0.5, LEAVES, TRUNK) +
    rect(6, 646, 790, 114, 56, '#F6EED8') +
    times(22, i => rect(44 + (i % 11) * 66 + (i > 10 ? 30 : 0), i > 10 ? 734 : 672, 40, 14, 7, '#EDE1C4')) +
    bunting(226, 486, 330) +
    racingTrack(148, 1004) +
    bench(300, 868, 462) +
    blanket(532, 966) +
    flowers([660, 452], [30, 800], [236, 786], [200, 1120], [620, 1110]),
};

// Neighbours reach a little into each other, so each screen is drawn with them
const ALL = [WATERSIDE, STUDIO, TOWN];
const plane = (page, depth) =>
  times(3, i => (Math.abs(i - page) > 1 ? '' : group(`translate(${i * PAGE} 0)`, ALL[i][depth])));
const SCREENS = ALL.map(
  (_, page) => air + plane(page, 'sky') + farHills + plane(page, 'far') + meadows + promenade + plane(page, 'near'),
);

module.exports = { SCREENS, PAGE, HEIGHT };
