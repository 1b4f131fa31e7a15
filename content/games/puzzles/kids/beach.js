// A day at the beach.
const { PAPER, LAND, path, ellipse, rect, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../../look/parts');
const { CHERRY, PINK, MINT, ICE } = require('../../../look/pen');
const { LEFT, WIDE, times, mirrored, puff, motif } = require('../../../look/pen');
const { face, friend } = require('../../../look/cast');
const { TOPS, BOTTOMS, OUTFITS, HATS } = require('../../../look/wardrobe');
const { cloud } = require('../../../look/places');
const { strewn, wash, plane, disc } = require('../../../look/outdoors');
const { box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, BROWN, BARK, TAN, CORAL, fanShell, spots, mirror, bird } = require('../../../look/shapes');
const { ball } = require('./playground');
const { swimRing } = require('../dinos/things');

const sailboat = draw =>
  draw.cord('M20 -60V-340', BARK, 9) +
  draw.small(path('M24 -346L76 -330L24 -312Z', SUN)) +
  draw(path('M34 -300Q130 -220 160 -92H34Z', PAPER), stroke('M30 -236H160M30 -180H170M30 -124H170', CORAL, 22)) +
  friend(draw.on(-74, -20, 0.36), 'fox', {
    legs: false,
    tail: false,
    wear: TOPS.sailor,
    hat: HATS.cap,
    arms: [130, 60],
    mood: 'laughing',
  }) +
  draw(path('M-176 -76H180Q156 0 100 0H-100Q-156 0 -176 -76Z', CHERRY), rect(-180, -78, 364, 18, 0, PAPER)) +
  draw.small(spots(ICE, -60, -32, 13, 0, -32, 13, 60, -32, 13));
const sandcastle = draw => {
  const tower = (x, w, h) =>
    draw(
      path(
        `M${x - w / 2 - 6} 0L${x - w / 2} ${-h}h${w / 4}v14h${w / 8}v-14h${w / 4}v14h${w / 8}v-14h${w / 4}L${x + w / 2 + 6} 0Z`,
        '#FFD284',
      ),
      rect(x - 9, 34 - h, 18, 28, 9, BROWN),
    );
  return (
    draw.cord('M0 -190V-256', BARK, 5) +
    draw.small(path('M3 -260L56 -242L3 -222Z', CHERRY)) +
    tower(0, 84, 196) +
    draw(rect(-80, -92, 160, 92, 6, '#F7BE6A')) +
    tower(-96, 68, 134) +
    tower(96, 68, 134) +
    draw.small(path('M-26 0V-40A26 26 0 0 1 26 -40V0Z', BROWN), motif(STAR, 96, -36, 34, PINK))
  );
};
const shell = draw => fanShell(draw) + face(draw.on(0, -12, 0.4), { mood: 'giggle' });
const underParasol = draw => {
  const shade = draw.on(110, 0, 1, -14);
  return (
    shade.cord('M0 0V-330', PAPER, 9) +
    shade(
      path('M-150 -300C-140 -420 140 -420 150 -300' + times(4, () => 'q-37.5 -22 -75 0') + 'Z', MINT),
      mirrored(path('M0 -396Q64 -360 76 -290H0Z', PAPER)),
      stroke('M0 -396V-300', MINT, 6),
    ) +
    friend(draw.on(-30, 0, 0.42), 'bear', {
      sitting: true,
      mood: 'yum',
      arms: [104, 30],
      gaze: [-1, 0],
      wear: OUTFITS.striped,
      holds: [
        paw =>
          paw(path('M-44 -70H44L0 50Z', TAN), stroke('M-30 -60L14 10M30 -60L-14 10', BROWN, 6)) +
          paw(puff(0, -108, 46, 44, 7, PINK)),
      ],
    })
  );
};
const swimmer = draw =>
  friend(draw, 'rabbit', { legs: false, tail: false, arms: [120, 100], ears: [10, 30], tilt: 6, mood: 'giggle' }) +
  swimRing(SUN)(draw.on(0, -170, 1.75));
const player = draw =>
  friend(draw, 'panda', {
    wear: BOTTOMS.shorts,
    arms: [124, 50],
    tilt: 8,
    gaze: [-1, -1],
    mood: 'laughing',
    holds: [paw => ball(paw.on(-50, -116, 2))],
  });

const background =
  wash(['#A6DFF7', '#F2FAEE'], 0, 300) +
  disc(400, 100, 50, '#FFF9DF') +
  cloud(60, 220, 0.7) +
  ellipse(130, 300, 130, 30, LAND.far) +
  wash(['#A9E0EE', '#B5EDE8'], 290, 700, `M${LEFT} 290h${WIDE}V1280H${LEFT}Z`) +
  strewn(14, 320, 620, (x, y) => faint(0.6, stroke(`M${x} ${y}q14 12 28 0q14 12 28 0`, '#fff', 5))) +
  faint(0.8, plane(690, [40, 10, 40, 16, 40, 10, 30], '#fff')) +
  plane(716, [40, 10, 40, 16, 40, 10, 30], '#EFDFB6') +
  plane(770, [40, 20, 34, 10, 40, 20, 30], '#FAEFCF') +
  strewn(26, 790, 1130, (x, y, chance, i) =>
    i % 5 ? ellipse(x, y, 6, 4, '#EDDDB2') : motif(STAR, x, y, 30, '#F7D2BC', i * 20),
  );

module.exports = {
  player,
  swimmer,
  sandcastle,
  sailboat,
  background,
  hollow: '#C9AE78',
  table: [
    [sailboat, box(400, 190, 350, 350), '#5FAAC4'],
    [mirror(bird(PAPER, ICE, 'laughing')), box(150, 90, 190, 170), '#7FB4DC'],
    [swimmer, box(90, 330, 220, 290), '#5FAAC4'],
    [underParasol, box(10, 690, 320, 370)],
    [sandcastle, box(310, 870, 250, 245)],
    [player, box(490, 610, 265, 300)],
    [shell, box(580, 980, 175, 130)],
  ],
  card: closeUp(['#BFE6FB', '#7FD3DE'], [sailboat, 100, -16, 206]),
};
