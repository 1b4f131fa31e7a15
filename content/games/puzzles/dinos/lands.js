// Where the dinosaurs live.
const { INK, LAND, path, ellipse, rect, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../../look/parts');
const { PINK, MINT, SKY, GRAPE, LEFT, WIDE, times } = require('../../../look/pen');
const { steps, each, put, within, marked, puff, motif } = require('../../../look/pen');
const { cloud, tuft, bloom } = require('../../../look/places');
const { canyon, orchard, strewn, wash, ridge, plane, surface } = require('../../../look/outdoors');
const { tintedCloud, stars, disc, birds, snowfall, fir, palm } = require('../../../look/outdoors');
const { fern, weed, pebble, peak, mesa } = require('../../../look/outdoors');
const { bunting } = require('../../../look/indoors');
const { SUN, dottedAbout, rainbow } = require('../../../look/shapes');

const ferns = (y, fill) =>
  fern(10, y, 1, 18, fill) + fern(-30, y, 0.8, -20, fill) + fern(760, y, 1.1, -16, fill) + fern(800, y, 0.8, 22, fill);
const flowers = top =>
  strewn(16, top, 1130, (x, y, chance, i) => (i % 2 ? tuft(x, y, 1) : bloom(x, y, [PINK, '#fff', GRAPE][i % 3])));

const flowerMeadow =
  wash(['#A6DFF7', '#EAF8F2'], 0, 440) +
  rainbow(420, 480, 380) +
  cloud(80, 330, 1) +
  cloud(700, 90, 0.8) +
  plane(450, [30, 70, 30, 10, 50, 80, 30], LAND.far) +
  palm(640, 430, 0.9, '#B3E0BE', '#D9D2B4') +
  palm(700, 420, 0.6, '#B3E0BE', '#D9D2B4') +
  plane(560, [50, 20, 40, 60, 30, 20, 50], LAND.mid) +
  plane(860, [10, 50, 60, 20, 30, 60, 20], LAND.near) +
  ferns(880, '#96CF94') +
  flowers(560);

const sundown =
  wash(['#E3C8F0', '#FFCBD2', '#FFDDB8', '#FFF0C2'], 0, 480) +
  disc(130, 380, 80, '#FFF9DF') +
  tintedCloud(600, 90, 1, '#FFEDE6', '#FBD5DA') +
  mesa(-20, 500, 0.5, '#F3C3C6') +
  mesa(770, 500, 0.7, '#F3C3C6') +
  plane(480, [10, 30, 10, 30, 40, 20, 10], '#F6C9C4') +
  palm(250, 480, 0.8, '#E6AFC0', '#E2A9B6') +
  plane(700, [50, 20, 30, 60, 40, 20, 50], '#F0BFC3') +
  plane(940, [20, 60, 50, 20, 20, 50, 40], '#E8B7C8') +
  ferns(960, '#DDA8C0') +
  strewn(12, 620, 1130, (x, y, chance) => pebble(x, y, 0.6 + chance, '#DDA8C0'));

const lagoon =
  wash(['#A6DFF7', '#F2FAEE'], 0, 300) +
  cloud(330, 110, 0.9) +
  disc(650, 100, 48, '#FFF9DF') +
  birds(430, 190, '#fff') +
  ellipse(620, 300, 190, 56, LAND.far) +
  palm(640, 262, 0.6, '#A9DDBC', '#DCCFB2') +
  wash(['#BFEDEE', '#8FD8DE'], 290, 1130, `M${LEFT} 290h${WIDE}V1280H${LEFT}Z`) +
  faint(0.6, path('M-160 340C200 330 380 420 330 540C280 640 0 650 -160 680Z', '#fff')) +
  path('M-160 340C180 330 350 410 304 524C260 616 0 622 -160 650Z', '#F7EDCF') +
  strewn(22, 380, 1130, (x, y) =>
    x < 380 && y < 700 ? '' : faint(0.55, stroke(`M${x} ${y}q14 12 28 0q14 12 28 0`, '#fff', 5)),
  ) +
  faint(0.6, plane(960, [70, 80, 60, 20, -60, -150, -200], '#fff')) +
  plane(984, [70, 80, 60, 20, -60, -150, -200], '#F7EDCF') +
  weed(10, 940, 0.7, '#A9DDBC');

const nursery =
  rect(LEFT, 0, WIDE, 1280, 0, '#EAD6E8') +
  path('M-60 520C-80 120 120 40 384 40S850 120 830 520Z', '#DFC6E2') +
  within(
    path('M30 520C10 180 160 110 384 110S760 180 740 520Z', INK),
    wash(['#C4E8FA', '#FDF6DC'], 100, 460) +
      disc(300, 330, 50, '#FFFBE6') +
      cloud(540, 220, 0.7) +
      plane(440, [10, 40, 10, 30, 60, 20, 10], LAND.far) +
      palm(170, 430, 0.9, '#B3E0BE', '#D9D2B4'),
  ) +
  each(
    [
      [200, 150, STAR, '#FBE6A8'],
      [330, 200, HEART, '#F9C6D6'],
      [460, 160, STAR, '#C9E2F8'],
    ],
    (x, y, shape, fill) => stroke(`M${x} 0V${y}`, '#FFF9F2', 4) + motif(shape, x, y + 16, 60, fill),
  ) +
  plane(490, [40, 20, 10, 10, 10, 20, 40], '#F8E8CE') +
  ferns(540, '#C4E2B4') +
  puff(384, 900, 420, 190, 26, '#FCF2DC') +
  strewn(24, 560, 1130, (x, y, chance, i) => put(x, y, 1, i * 50, stroke('M-16 0H16M-8 -10L12 8', '#EDD6A8', 5)));

const desert = canyon(430) + plane(1000, [20, 50, 10, 30, 10, 50, 20], '#F1C894');

const cliff = (d, top) =>
  marked(
    d,
    '#E3CDBA',
    faint(
      0.35,
      steps(top + 110, 1100, 70, y => stroke(ridge(y, [0, 14, 0, 12, 0, 14, 0]), '#fff', 12)),
    ),
    stroke(ridge(top + 20, [0, 4, -4, 4, -4, 4, 0]), LAND.mid, 90),
  );
const waterfall =
  wash(['#A6DFF7', '#EAF8F2'], 0, 500) +
  cloud(660, 90, 0.9) +
  cloud(60, 260, 0.7) +
  peak(90, 520, 0.8, '#CFE0F2') +
  peak(700, 520, 0.95, '#CFE0F2') +
  marked(
    'M-160 520Q100 480 200 400Q230 370 300 370H470Q540 370 570 400Q660 480 928 520V1100H-160Z',
    '#E6DDD4',
    stroke('M-160 520Q100 480 200 400Q230 370 300 370H470Q540 370 570 400Q660 480 928 520', LAND.far, 70),
  ) +
  path('M320 368H450Q476 380 480 460L490 960H280L290 460Q294 380 320 368Z', '#C3ECF6') +
  faint(0.7, stroke('M326 420V600M384 390V520M440 450V660M360 600V800M416 720V880M316 700V860', '#fff', 9)) +
  cliff('M-160 590H230Q296 590 292 660L270 1000H-160Z', 590) +
  cliff('M928 610H540Q476 610 480 680L500 1000H928Z', 610) +
  cliff('M928 776H500Q440 776 446 840L460 1000H928Z', 756) +
  wash(['#B4E6EE', '#94D6E2'], 920, 1130, `${surface(930)}V1280H${LEFT}Z`) +
  faint(0.9, puff(370, 930, 120, 26, 12, '#fff')) +
  faint(0.6, stroke('M60 1000h70M600 1010h80M640 1080h50M40 1090h50', '#fff', 6));

const snowfield =
  put(0, -150, 1, 0, wash(['#C6CDF5', '#DCE8FB', '#FBE9F0'], 150, 560)) +
  disc(380, 200, 56, '#FFFDF2') +
  peak(130, 420, 0.8, '#D3D9F5') +
  peak(620, 420, 0.62, '#DCE0F7') +
  plane(400, [10, 40, 20, 0, 30, 20, 10], '#E9F0FC') +
  dottedAbout((x, y, size) => fir(x, y, size, '#BBD8E6', '#F7FBFF'), 300, 400, 0.7, 360, 410, 0.5, 20, 400, 0.9) +
  plane(640, [150, 110, 60, 10, -20, 0, 30], '#F3F7FE') +
  plane(900, [0, 40, 50, 30, 60, 90, 60], '#FCFDFF') +
  snowfall();

const picnic =
  orchard(330) +
  bunting(40, [PINK, SKY, SUN, MINT, GRAPE], 70) +
  marked(
    'M140 800H620L760 1110H0Z',
    '#FFF6F2',
    faint(
      0.4,
      times(5, i => path(`M${140 + i * 107} 800h53L${84 + i * 169} 1110h-84Z`, '#F9B9C2')),
    ),
    faint(
      0.4,
      each(
        [
          [800, 44],
          [890, 56],
          [1010, 70],
        ],
        (y, h) => rect(0, y, 768, h, 0, '#F9B9C2'),
      ),
    ),
  );

const starryNight =
  wash(['#8F9ADB', '#A9B4E8', '#CBD3F3'], 0, 520) +
  stars(60, 480) +
  faint(0.6, tintedCloud(150, 300, 1, '#CBD2F4', '#B7C0EE')) +
  plane(520, [60, 20, 70, 30, 0, 40, 70], '#B2BFEA') +
  palm(60, 510, 1.1, '#9DAEE0', '#9DAEE0') +
  palm(690, 520, 0.8, '#9DAEE0', '#9DAEE0') +
  plane(640, [20, 50, 30, 40, 60, 30, 20], '#A9B9E7') +
  plane(900, [60, 20, 40, 50, 10, 40, 60], '#9FB3E1') +
  ferns(920, '#90A5D9') +
  strewn(14, 520, 1120, (x, y) => faint(0.8, disc(x, y, 5, '#FFF8C8')));

module.exports = { flowerMeadow, sundown, lagoon, nursery, desert, waterfall, snowfield, picnic, starryNight };
