// The hamster's apricot kitchen.
const {
  INK,
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  ground,
} = require('../../../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  PINK,
  MANGO,
  BUTTER,
  LEAF,
  MINT,
  SKY,
  ICE,
  GRAPE,
  darker,
  lighter,
  pen,
  times,
  each,
  mirrored,
  pair,
  whole,
  limb,
  put,
  puff,
  gleam,
  stitched,
} = require('../../../look/pen');
const { friend } = require('../../../look/cast');
const { OUTFITS, HATS } = require('../../../look/wardrobe');
const { PALE_WOOD, tones, room } = require('../../../look/indoors');
const { closeUp } = require('../puzzle');
const { SUN, BROWN, BARK, TAN, LIME, LILAC, SLATE, SILVER, CORAL, strand, spots } = require('../../../look/shapes');
const { soft, ledge, smile, heart, gem } = require('./common');

const APRICOT = '#FFA85C',
  apricot = tones(APRICOT);

const pan = draw =>
  draw(rect(-15, -220, 30, 150, 15, CHERRY), circle(0, -202, 6, INK)) +
  draw(circle(0, 0, 86, SLATE), circle(0, 0, 70, lighter(SLATE))) +
  draw.small(puff(0, 0, 48, 46, 6, PAPER), circle(0, 0, 32, SUN)) +
  smile(draw, 0, -4, 0.17);
const whisk = draw =>
  draw.cord('M0 -10C-100 130 -30 150 0 150S100 130 0 -10C-40 130 -10 150 0 150S40 130 0 -10', SILVER, 6) +
  draw(rect(-17, -130, 34, 130, 17, MINT), circle(0, -110, 6, INK), gleam('M-6 -86V-50', 5));
const ladle = draw =>
  draw(rect(-12, -250, 24, 240, 12, GRAPE), circle(0, -234, 5, INK)) +
  draw(path('M-104 -36H14Q14 40 -45 40T-104 -36Z', LILAC)) +
  smile(draw, -45, -8, 0.24, 'calm');
const mitt = draw =>
  draw.cord('M0 0C-30 -20 -14 -46 0 -46S30 -20 0 0', PAPER, 5) +
  draw(
    path('M-46 10H46Q74 110 54 160C30 210 -50 200 -52 130C-90 150 -116 100 -84 80Q-60 64 -46 10Z', PINK),
    spots(PAPER, -20, 70, 8, 30, 80, 8, 30, 160, 8, -24, 160, 8, -74, 110, 7),
    heart(4, 118, 44, CHERRY),
  ) +
  draw(rect(-54, -4, 108, 34, 14, PAPER));
const milk = draw =>
  draw(rect(-42, -206, 84, 24, 6, SKY)) +
  draw(
    path('M-42 -186H42L56 -146V0H-56V-146Z', PAPER),
    path('M-60 -190H60V-146H-60Z', ICE),
    path('M-60 -40Q-30 -60 0 -40T60 -40V4H-60Z', SKY),
  ) +
  smile(draw, 0, -104, 0.29, 'giggle');
const fruitBowl = draw =>
  draw.cord('M-40 -130q0 -24 10 -30', BARK, 6) +
  draw(path(limb([10, -80], [70, -90], [84, -176], 40, 16), SUN)) +
  draw(path('M10 -186C34 -186 30 -150 46 -126C60 -80 -40 -80 -26 -126C-10 -150 -14 -186 10 -186Z', LIME)) +
  draw(circle(-48, -102, 40, CHERRY), gleam('M-72 -108q4 -16 18 -20', 5)) +
  draw(path('M-104 -84H104Q96 -14 44 -10L50 0H-50L-44 -10Q-96 -14 -104 -84Z', GRAPE)) +
  smile(draw, 0, -54, 0.3);
const toaster = draw =>
  draw(
    path('M-50 -110V-150C-76 -190 76 -190 50 -150V-110Z', BROWN),
    path('M-38 -100V-154C-54 -174 54 -174 38 -154V-100Z', BUTTER),
  ) +
  draw.small(rect(80, -84, 28, 16, 6, SLATE), mirrored(rect(40, -14, 28, 14, 5, SLATE))) +
  draw(rect(-86, -122, 172, 114, 34, MINT), gleam('M-70 -76Q-70 -104 -48 -106')) +
  smile(draw, 0, -70, 0.36, 'wink');
const pot = draw =>
  draw.cord(pair('M80 -84L108 -84L108 -62L80 -62'), SLATE, 10) +
  draw(rect(-84, -104, 168, 104, 22, CHERRY), spots(PAPER, -66, -24, 7, 66, -24, 7, -68, -84, 6, 68, -84, 6)) +
  gem(draw, 10, -158, 14, SUN) +
  draw.on(0, -108, 1, 5)(path('M-92 4Q-80 -40 0 -40T92 4Z', CORAL)) +
  smile(draw, 0, -60, 0.34, 'yum');
const kettle = draw =>
  draw.cord('M-50 -110C-60 -200 60 -200 50 -110', SLATE, 13) +
  draw(strand(SKY, [60, -50, 40], [96, -70], [106, -120, 20])) +
  gem(draw, 0, -138, 13, SUN) +
  draw(
    path(whole('M0 -128C60 -128 84 -60 82 -16Q82 0 64 0L0 0'), SKY),
    stroke('M-90 -8H90', ICE, 14),
    gleam('M-60 -66Q-52 -98 -30 -110'),
  ) +
  smile(draw, 0, -68, 0.34, 'amazed');
const carrots = draw =>
  each(
    [
      [-44, -18],
      [46, 20],
      [0, 2],
    ],
    (x, turn) => {
      const carrot = draw.on(x, -90, 1, turn);
      return (
        carrot(each([-26, 0, 26], lean => put(0, -66, 1, lean, ellipse(0, -30, 11, 32, LEAF)))) +
        carrot(path('M-24 -56Q0 -90 24 -56L10 20H-10Z', MANGO), stroke('M-24 -40h16M24 -24h-14', darker(MANGO), 4))
      );
    },
  ) +
  draw(path('M-92 -96H92L76 -12Q74 0 60 0H-60Q-74 0 -76 -12Z', TAN), stitched('M-90 -14H90', BROWN, 6)) +
  draw(rect(-100, -106, 200, 22, 11, BROWN)) +
  smile(draw, 0, -56, 0.3, 'calm');

const cook = wishes => draw => friend(draw, 'hamster', { wear: OUTFITS.apron, hat: HATS.toque, ...wishes });
const mint = tones(MINT);
const cooker =
  soft(
    MINT,
    rect(8, 20, 290, 208, 12, mint.soft),
    each([24, 160], x => rect(x, 42, 122, 168, 14, mint.light)),
    each([128, 178], x => circle(x, 110, 8, mint.mid)),
  ) +
  soft(
    GRAPE,
    rect(298, 20, 432, 208, 12, PAPER),
    rect(340, 90, 348, 120, 22, tones(SUN).soft),
    rect(380, 72, 268, 12, 6, tones(GRAPE).soft),
    times(4, i => circle(394 + i * 80, 50, 11, tones(GRAPE).soft)),
  ) +
  soft(
    PALE_WOOD,
    puff(514, 166, 70, 22, 9, tones(PALE_WOOD).deep),
    path('M434 170H594L580 200H448Z', tones(PINK).soft),
    rect(2, 2, 734, 26, 12, tones(PALE_WOOD).soft),
  ) +
  soft(
    GRAPE,
    each([330, 546], x => rect(x, 2, 150, 10, 5, tones(GRAPE).deep)),
  );
const rail = soft(
  APRICOT,
  rect(2, 8, 496, 16, 8, PAPER),
  each([80, 206, 346, 440], x => circle(x, 16, 13, apricot.mid)),
);

module.exports = {
  carrots,
  kettle,
  toaster,
  milk,
  background: room(APRICOT, {
    floorAt: 840,
    pattern: 'dots',
    lower: 'tiles',
    lowerAt: 470,
    floorKind: 'checks',
    floorColour: CHERRY,
  }),
  hollow: '#D69F78',
  stills: [
    [
      'hamster',
      ground(150, 350, 190) + cook({ gaze: [1, -0.6], tilt: 6, arms: [40, 112] })(pen(145, 348, 0.4)),
      20,
      756,
      300,
      370,
    ],
    ['cooker', cooker, 15, 680, 738, 230],
    ['rail', rail, 14, 176, 500, 32],
    ['shelf', ledge(220, 50, APRICOT), 534, 380, 220, 50],
  ],
  table: [
    [pan, 14, 172, 160, 262],
    [whisk, 165, 176, 110, 240],
    [ladle, 266, 172, 116, 244],
    [mitt, 376, 172, 130, 190],
    [fruitBowl, 544, 200, 200, 182],
    [milk, 20, 500, 116, 182],
    [toaster, 140, 520, 172, 162],
    [pot, 320, 520, 200, 162],
    [kettle, 548, 500, 196, 182],
    [carrots, 430, 900, 220, 215, '#CE94A2'],
  ],
  cheering: [cook({ mood: 'laughing', arms: [130, 130], tilt: 6 }), kettle, pot],
  card: closeUp(['#FFE0BC'], [cook({ tilt: -6, arms: [40, 100] }), 74, -14, 250], [pot, 144, 112, 96]),
};
