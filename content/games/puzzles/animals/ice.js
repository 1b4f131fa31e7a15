// On the ice, under northern lights.
const { INK, PAPER, path, circle } = require('../../../../tools/contentkit/drawing/recipes');
const { ellipse, rect, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, MANGO, BUTTER, MINT, SKY, GRAPE, darker, lighter } = require('../../../look/pen');
const { LEFT, WIDE, mirrored, pair, whole, put, marked, puff } = require('../../../look/pen');
const { face, friend } = require('../../../look/cast');
const { TOPS, HATS } = require('../../../look/wardrobe');
const { winter, plane, snowfall } = require('../../../look/outdoors');
const { HEAD } = require('../beast');
const { box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, BROWN, BARK, TAN, strand, spots, mirror } = require('../../../look/shapes');

// Seal and walrus lie alike
const flippered = (coat, features) => draw => {
  const head = draw.on(-56, -140, 0.94, -6);
  return (
    draw(path('M110 -50Q104 -110 130 -130Q150 -110 152 -86Q180 -100 200 -86Q180 -40 130 -30Z', darker(coat))) +
    draw(
      path('M-122 -110L0 -130C40 -90 90 -70 146 -66C140 -10 80 0 -40 0C-110 0 -134 -50 -122 -110Z', coat),
      ellipse(-70, -30, 50, 56, lighter(coat)),
      spots(darker(coat), 50, -70, 8, 76, -54, 6, 44, -46, 5),
    ) +
    draw(path('M-20 -46Q0 16 56 8Q40 -30 14 -50Z', darker(coat))) +
    head(path(HEAD, coat)) +
    features(head)
  );
};
const seal = flippered(
  '#B5C4EC',
  head =>
    face(head.on(0, -4, 0.48), { nose: INK, iris: SKY, gaze: [0, -0.8] }) +
    head.flat(stroke(pair('M56 22L92 14M56 32L90 40'), INK, 3)) +
    head(
      circle(0, -114, 48, PAPER),
      path('M0 -164Q-44 -114 0 -64H-60V-164Z', CHERRY),
      path('M0 -164Q44 -114 0 -64H60V-164Z', SUN),
    ),
);
const walrus = flippered(
  '#C98F6B',
  head =>
    face(head.on(0, -22, 0.44), { mood: 'giggle', mouthAt: false }) +
    head.small(mirrored(strand(PAPER, [26, 36, 20], [32, 80], [24, 112, 8]))) +
    head.small(mirrored(ellipse(26, 26, 34, 26, TAN)), ellipse(0, 4, 15, 10, BARK)) +
    head.flat(mirrored(spots(BROWN, 22, 26, 3, 38, 22, 3, 36, 36, 3))),
);
const scarf = (draw, colour) =>
  draw(path('M20 0L62 70L92 50L52 -8Z', colour), stroke('M46 56L84 32', PAPER, 8)) +
  draw(rect(-62, -16, 124, 30, 15, colour), stroke('M-30 -16v30M4 -16v30M38 -16v30', PAPER, 8));
const snowman = draw =>
  draw.cord(pair('M60 -150L126 -196M104 -180L106 -212M104 -180L136 -174'), BARK, 8) +
  draw(ellipse(0, -86, 96, 88, PAPER), spots(SKY, 0, -112, 10, 0, -76, 10, 0, -40, 10)) +
  draw(ellipse(0, -222, 72, 64, PAPER)) +
  scarf(draw.on(0, -166), CHERRY) +
  HATS.topHat(draw.on(0, -196, 0.62, 8)) +
  face(draw.on(0, -232, 0.4), { mouthAt: 56, iris: SKY }) +
  draw.small(path('M2 -228L-40 -214L4 -210Q12 -219 2 -228Z', MANGO));
const bobbleHat = colour => draw =>
  draw(puff(0, -240, 26, 26, 7, PAPER)) +
  draw(path(whole('M0 -222C70 -222 116 -170 120 -110L0 -110'), colour)) +
  draw(rect(-130, -132, 260, 48, 24, PAPER));
const penguin = draw =>
  friend(draw.on(0, 0, 1, -8), 'penguin', { arms: [110, 90], legs: [0, 24], mood: 'laughing', hat: bobbleHat(MINT) });
const polarBear = draw =>
  friend(draw, 'polarBear', { sitting: true, wear: TOPS.sailor, arms: [40, 140], tilt: -8, mood: 'wink' });
const narwhal = draw =>
  draw(
    strand(BUTTER, [-70, -90, 24], [-100, -140], [-128, -190, 6]),
    stroke('M-96 -112l22 -4M-108 -136l20 -4M-120 -160l18 -4', MANGO, 4),
  ) +
  draw(
    path(
      'M-130 -20C-130 -130 30 -136 70 -50Q100 -20 116 -70Q86 -90 90 -126Q120 -124 134 -100Q156 -118 184 -108Q176 -76 148 -66C146 10 80 44 -20 44C-90 44 -130 20 -130 -20Z',
      MINT,
    ),
    ellipse(-40, 50, 110, 40, '#D6F7EF'),
    spots('#168A86', 20, -70, 8, 44, -46, 6, 16, -44, 5),
  ) +
  draw(path('M0 0Q20 56 64 50Q54 14 30 -6Z', '#20A69E')) +
  face(draw.on(-62, -44, 0.38), { iris: GRAPE });

const igloo = (x, y) =>
  put(
    x,
    y,
    1,
    0,
    marked(
      'M-110 0C-110 -150 110 -150 110 0Z',
      '#FBFDFF',
      stroke(
        'M-110 -38H110M-110 -76H110M-50 -38V-76M10 -38V-76M66 -38V-76M-20 -76V-114M40 -76V-114M-76 0V-38M70 0V-38',
        '#DCE8F8',
        4,
      ),
    ),
    path('M-30 0C-30 -70 30 -70 30 0Z', '#C3D5F2'),
  );

module.exports = {
  seal,
  walrus,
  snowman,
  narwhal,
  scarf,
  bobbleHat,
  ice: {
    background:
      put(0, -170, 1, 0, winter(560)) +
      rect(LEFT, 1000, WIDE, 300, 0, '#FCFDFF') +
      igloo(430, 430) +
      plane(940, [-80, -90, -70, 0, 40, 50, 40], '#D3E6F7') +
      plane(960, [-80, -90, -70, 0, 40, 50, 40], '#ABDDF0') +
      faint(0.6, stroke('M420 1100h70M660 960h60M700 1090h50M90 1090h80', '#fff', 6)) +
      snowfall(),
    hollow: '#8FAFDC',
    table: [
      [snowman, box(24, 250, 280, 370)],
      [polarBear, box(510, 320, 240, 280)],
      [penguin, box(290, 490, 210, 270)],
      [mirror(seal), box(14, 710, 300, 290)],
      [walrus, box(450, 660, 310, 220)],
      [narwhal, box(400, 895, 310, 228), '#6FA6D2'],
    ],
    card: closeUp(['#B4D4F8', '#F3F8FE'], [seal, 122, -6, 240]),
  },
};
