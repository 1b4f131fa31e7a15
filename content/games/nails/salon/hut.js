// The beach hut: an open front with the sea behind, a table, a cushion. At noon, at sunset and under the moon.
const {
  INK,
  PAPER,
  LAND,
  mix,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  faint,
  mist,
} = require('../../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../../look/parts');
const {
  PINK,
  MINT,
  GRAPE,
  MANGO,
  SKY,
  times,
  each,
  put,
  within,
  puff,
  motif,
  twinkle,
  stitched,
} = require('../../../look/pen');
const { PALE_WOOD, tones, band, shade, wall, valance, tabletop } = require('../../../look/indoors');

const CORAL = '#FF7A6B';

const cloud = (x, y, scale) =>
  faint(
    0.8,
    put(x, y, scale, 0, rect(-70, -14, 150, 44, 22, '#fff'), circle(-16, -16, 36, '#fff'), circle(30, -10, 28, '#fff')),
  );
const boat =
  path('M616 438V364Q656 396 662 438Z', PAPER) +
  path('M608 438V384Q584 408 578 438Z', tones(CORAL).mid) +
  path('M568 444H672Q662 468 640 468H600Q578 468 568 444Z', tones(CORAL).deep);
const shore = (water, sand, ...afloat) =>
  band(450, 700, water) +
  afloat.join('') +
  stroke('M70 490h50M590 494h70M660 526h36M130 524h40', mix(water, '#fff', 0.55), 7) +
  path('M0 590Q200 550 400 590T768 570V700H0Z', PAPER) +
  path('M0 606Q200 566 400 606T768 586V700H0Z', sand);
const VIEWS = [
  band(0, 700, '#CDEDF8') + cloud(130, 250, 0.8) + cloud(630, 270, 0.6) + shore('#A6E0E6', LAND.sand, boat),
  band(0, 700, '#FFD9D2') +
    band(290, 700, '#FFE4CC') +
    band(380, 700, '#FFEFCB') +
    circle(626, 446, 74, '#FFD391') +
    cloud(140, 240, 0.7) +
    stroke('M560 250q14 -16 26 0q12 -16 26 0M630 296q10 -12 20 0q10 -12 20 0', PAPER, 6) +
    shore('#F7C4CF', '#FBE6C8') +
    ellipse(100, 452, 70, 14, '#FBE6C8') +
    mist('palm-tree', 96, 446, 130, '#FFE4CC', 0.7),
  band(0, 700, '#C6C2EE') +
    mist('crescent-moon', 630, 330, 110, PAPER, 0.55) +
    each(
      [
        [110, 230, 16],
        [190, 190, 9],
        [90, 350, 10],
        [530, 200, 12],
        [680, 390, 9],
        [560, 370, 7],
      ],
      (x, y, r) => twinkle(x, y, r, '#FFF6D6'),
    ) +
    shore('#AFC0EA', '#E6DDEB', mist('spouting-whale', 130, 476, 110, '#C6C2EE', 0.55)),
];

const leaf = turn => motif('M0 0Q-34 -50 0 -100Q34 -50 0 0Z', 0, 0, 86, LAND.mid, turn);
const hibiscus = (x, y, size, main) =>
  put(
    x,
    y,
    size / 100,
    0,
    leaf(60),
    leaf(-130),
    times(5, i =>
      put(0, 0, 1, i * 72, ellipse(0, -28, 23, 26, tones(main).deep), ellipse(0, -13, 7, 14, mix(main, PAPER, 0.25))),
    ),
    stroke('M0 0Q4 -20 20 -30', '#FFF3B8', 6),
    puff(22, -32, 7, 7, 5, '#FFF3B8'),
  );
const cushion = t =>
  shade(ellipse(392, 920, 300, 196, INK)) +
  puff(384, 896, 284, 184, 22, t.light) +
  ellipse(384, 896, 268, 170, t.mid) +
  ellipse(378, 884, 250, 152, t.soft) +
  stitched('M158 888a224 132 0 1 0 448 0a224 132 0 1 0 -448 0', t.light, 6);

function hut(number) {
  const [main, second] = [[CORAL, MINT], [MINT, PINK], [GRAPE, SKY]][number]; // prettier-ignore
  const svg =
    wall(main, 'boards') +
    rect(26, 42, 716, 656, 86, tones(main).mid) +
    within(rect(44, 60, 680, 620, 70, INK), VIEWS[number]) +
    tabletop(PALE_WOOD, 'wood', 690) +
    valance(170, main, main) +
    cushion(tones(second)) +
    hibiscus(60, 706, 78, PINK) +
    hibiscus(700, 810, 84, number ? MANGO : CORAL) +
    motif(STAR, 684, 1052, 76, tones(CORAL).mid, 18) +
    times(5, i => put(684, 1054, 1, 18 + i * 72, circle(0, -17, 3.5, PAPER)));
  return { svg, w: 768, h: 1280 };
}

const album = () => ({
  svg:
    wall(CORAL, 'hearts') + valance(110, CORAL, CORAL) + hibiscus(70, 1200, 110, PINK) + hibiscus(700, 1210, 96, CORAL),
  w: 768,
  h: 1280,
});

// It is stretched over the screen
const flash = () => ({
  svg:
    faint(0.62, rect(0, 0, 384, 640, 0, '#fff')) +
    faint(
      0.5,
      times(12, i => put(192, 580, 1, i * 30, path('M0 0L-70 -640H70Z', '#FFF8D8'))),
    ) +
    each(
      [
        [226, 566, 40],
        [70, 130, 26],
        [320, 210, 20],
        [300, 70, 14],
        [50, 340, 16],
      ],
      (x, y, r) => twinkle(x, y, r),
    ),
  w: 384,
  h: 640,
});

module.exports = { CORAL, hut, album, flash };
