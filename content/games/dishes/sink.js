// Washing by hand: the sink, its tap, the sponge, the lather and the paw that holds a dish.
const {
  INK,
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  ink,
} = require('../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../look/parts');
const { CHERRY, PINK, SKY, LEAF, pen, steps, each, within, puff, motif, gleam, foam } = require('../../look/pen');
const { FRIENDS } = require('../../look/cast');
const { tones, shade, band } = require('../../look/indoors');
const { GLOVE } = require('../../look/sets');
const { STEEL } = require('./crockery');

const DULL_STEEL = '#B9C5DD',
  slab = tones('#E39A4B');

// Painted, not inked: the sink cannot be tapped
const suds = bubbles =>
  each(bubbles, (x, y, r) => circle(x + 3, y + 5, r, '#C4E9F8')) + each(bubbles, (x, y, r) => circle(x, y, r, '#fff'));
const BASIN = 'M150 716H618Q676 716 690 776L728 950Q738 1010 670 1010H98Q30 1010 40 950L78 776Q92 716 150 716Z';
const basin =
  band(656, 1076, slab.deep) +
  band(656, 1046, slab.wall) +
  band(1042, 1049, slab.light) +
  shade(band(656, 666, INK), group('translate(4 12)', stroke(BASIN, INK, 40))) +
  stroke(BASIN, PAPER, 40) +
  within(
    path(BASIN, INK),
    path(BASIN, '#C9D9EE'),
    rect(0, 716, 768, 30, 0, '#B9CBE6'),
    path('M0 820Q100 796 200 820T400 820T600 830T800 820V1020H0Z', '#9EDAF2'),
    suds([
      [520, 842, 22],
      [556, 836, 30],
      [600, 850, 32],
      [650, 842, 30],
      [692, 850, 34],
      [80, 960, 40],
      [130, 984, 36],
      [182, 1000, 30],
      [60, 910, 28],
      [660, 990, 36],
      [706, 960, 32],
      [612, 1006, 26],
    ]),
    stroke('M220 912q30 10 60 0M490 940q36 12 72 0', '#D5F2FB', 7),
  );
const towel =
  shade(rect(486, 1080, 150, 110, 16, INK)) +
  rect(480, 1044, 150, 138, 16, tones(PINK).wall) +
  each([1144, 1160], y => rect(480, y, 150, 8, 0, tones(PINK).mid)) +
  motif(HEART, 555, 1098, 50, tones(PINK).mid);

// 200 x 290: the spout at the left, half way down; the handle at the lower right
const tap = (draw, isOpen) =>
  draw(
    path('M100 270V92C100 52 48 52 48 92V124H10V92C10 -8 140 -8 140 92V270Z', STEEL),
    gleam('M22 82Q26 42 62 32', 8),
    gleam('M112 110V210', 7),
  ) +
  draw(rect(4, 116, 52, 30, 11, DULL_STEEL)) +
  draw(path('M84 280Q86 250 102 246H138Q154 250 156 280Q120 290 84 280Z', DULL_STEEL)) +
  draw.on(158, 228, 1, isOpen ? 36 : 0)(puff(0, 0, 27, 27, 5, isOpen ? SKY : CHERRY)) +
  draw.small(circle(158, 228, 10, PAPER));

const sponge = draw =>
  draw(
    rect(-72, -48, 144, 98, 30, PINK),
    rect(-80, 20, 160, 40, 0, '#9B6FE0'),
    each(
      [
        [-42, -18, 10],
        [-8, -28, 7],
        [10, -2, 10],
        [44, -22, 8],
        [-28, 6, 6],
        [48, 4, 6],
      ],
      (x, y, r) => ellipse(x, y, r * 1.2, r, '#E2569B'),
    ),
  );

// The mother's arm comes in from the left, and the dish lies on her paw
const { coat, paws } = FRIENDS.raccoon;
const arm = draw =>
  draw(path('M150 -30C160 -68 206 -68 204 -40Q200 -24 186 -14Z', paws)) +
  draw(
    path('M40 -38H120C160 -52 236 -48 236 6C236 62 150 62 116 42H40Z', coat),
    path('M132 -80Q110 0 132 80H260V-80Z', paws),
    stroke('M206 -6H240M204 22H236', INK, 4),
  ) +
  draw(path('M-20 -50H56V54H-20Z', LEAF)) +
  draw(
    rect(44, -56, 36, 116, 16, '#CBEB7A'),
    steps(-36, 44, 20, y => stroke(`M48 ${y}h30`, '#93D957', 5)),
  );

const DROP = 'M0 -17Q11 -2 11 6A11 11 0 0 1 -11 6Q-11 -2 0 -17Z';
const pictures = {
  sink_2: { svg: basin + towel, x: 0, y: 656, w: 768, h: 560 },
  sink_close: { svg: tap(pen(), false), w: 200, h: 290 },
  sink_open: { svg: tap(pen(), true), w: 200, h: 290 },
  hand: { svg: arm(pen(0, 68)), w: 242, h: 136, beyond: 'left' },
  spong: {
    svg:
      sponge(pen(79, 55)) +
      foam([
        [22, 88, 17],
        [50, 95, 14],
        [78, 92, 17],
        [106, 97, 12],
        [134, 86, 19],
        [20, 22, 12],
        [36, 14, 8],
      ]),
    w: 160,
    h: 112,
  },
  pointer: {
    svg: ink(GLOVE, { x: 42, y: 100, turn: 186, scale: 0.7, line: 4, inner: 2.5 }),
    x: -10,
    y: 0,
    w: 96,
    h: 106,
  },
  water_drop: {
    svg: stroke(DROP, '#2875C4', 4) + path(DROP, '#7BCBFA') + gleam('M-5 6q0 -5 3 -9', 3, 1),
    x: -15,
    y: -20,
    w: 30,
    h: 40,
  },
  bubbles: {
    svg: foam([
      [18, 30, 14],
      [40, 21, 17],
      [78, 28, 14],
      [59, 31, 17],
      [34, 39, 9],
      [72, 12, 7],
    ]),
    w: 96,
    h: 52,
  },
};

module.exports = { suds, tap, sponge, pictures };
