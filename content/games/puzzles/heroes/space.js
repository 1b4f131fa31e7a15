// Once round the ringed planet.
const { PAPER, path, circle, ellipse, rect, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../../look/parts');
const { CHERRY, PINK, MANGO, BUTTER, LEAF, MINT, SKY, ICE, pair, whole, dotted } = require('../../../look/pen');
const { face, head } = require('../../../look/cast');
const { wash, stars, planet } = require('../../../look/outdoors');
const { box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, LILAC, mirror, turned } = require('../../../look/shapes');
const { BOLT, HELMET, standing, flying } = require('./costume');

const ringedPlanet = draw => {
  const ring = draw.on(0, 0, 1, -16);
  return (
    ring(path('M-200 0A200 56 0 0 1 200 0H160A160 34 0 0 0 -160 0Z', PINK)) +
    ring(circle(0, -10, 116, SUN), stroke('M-120 -96Q0 -70 120 -96M-120 84Q0 110 120 84', MANGO, 20)) +
    face(ring.on(0, -42, 0.52), { mood: 'laughing', iris: MANGO }) +
    ring.cut(
      'M-220 -1H220V100H-220Z',
      ring(path('M-200 0A200 56 0 0 0 200 0V-20H160V0A160 34 0 0 1 -160 0V-20H-200Z', PINK)),
    )
  );
};
const rocket = turned(
  30,
  draw =>
    draw(path(whole('M0 60L34 60C50 110 20 150 0 180'), MANGO), path(whole('M0 60L18 60C26 96 10 116 0 134'), BUTTER)) +
    draw(path(pair('M44 -20C100 0 104 60 96 96L40 60Z'), CHERRY)) +
    draw(
      path(whole('M0 -190C70 -130 76 -20 46 70L0 70'), PAPER),
      ellipse(0, -180, 90, 70, CHERRY),
      rect(-70, 40, 140, 30, 0, SKY),
    ) +
    draw.small(circle(0, -46, 44, SKY), circle(0, -46, 35, ICE)) +
    head(draw.on(0, -42, 0.18), 'hamster'),
);
const comet = draw =>
  draw(
    path('M20 -50Q120 -90 200 -70Q160 -50 150 -30Q190 -20 210 6Q160 6 140 20Q160 40 164 66Q90 40 20 50Z', LILAC),
    path('M20 -24Q100 -40 150 -10Q90 10 20 26Z', PAPER),
  ) +
  draw.on(0, 0, 1.7, -12)(path(STAR, SUN)) +
  face(draw.on(0, 0, 0.3, -12), { mood: 'giggle' });
const bear = flying('bear', [CHERRY, SKY], STAR, HELMET);

const background =
  wash(['#A9A6E6', '#C2B4EE', '#E6CCF0']) +
  stars(90, 1150) +
  faint(0.6, dotted('M384 250C700 250 760 500 700 700S400 960 200 860S-10 420 384 250')) +
  planet(690, 80, 34, '#FBE0E4') +
  planet(50, 260, 24, '#D5F0EE') +
  planet(420, 1400, 330, '#D3E6F7');

module.exports = {
  ringedPlanet,
  comet,
  background,
  hollow: '#7C6DBC',
  table: [
    [ringedPlanet, box(170, 440, 430, 290)],
    [bear, box(120, 90, 340, 330)],
    [
      mirror(flying('cat', [MINT, PINK], HEART, { ...HELMET, lean: 84, tilt: -44, mood: 'wink' })),
      box(410, 720, 350, 260),
    ],
    [
      turned(
        -12,
        standing('panda', [SUN, LEAF, CHERRY], BOLT, { ...HELMET, arms: [96, 96], legs: [30, 30], mood: 'giggle' }),
      ),
      box(14, 720, 280, 350),
    ],
    [rocket, box(530, 150, 220, 300)],
    [comet, box(290, 985, 210, 135)],
  ],
  card: closeUp(['#B4A8EA'], [ringedPlanet, 96, 24, 240]),
};
