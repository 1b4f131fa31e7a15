// The night-blue bedroom: everybody is asleep.
const {
  INK,
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  faint,
  unlined,
} = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../../look/parts');
const {
  CHERRY,
  PINK,
  BLUSH,
  BUTTER,
  MINT,
  GRAPE,
  CREAM,
  times,
  each,
  both,
  mirrored,
  polar,
  pair,
  whole,
  limb,
  puff,
  motif,
  stitched,
} = require('../../../look/pen');
const { head, paw, friend } = require('../../../look/cast');
const { HATS, bow } = require('../../../look/wardrobe');
const { tones, band, room, rug, windowPane } = require('../../../look/indoors');
const { off, fromRight, standingOn, box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, BROWN, TAN, LILAC, spots } = require('../../../look/shapes');
const { GOLD, soft, alcove, peg, smile, heart, star, on, middleOf } = require('./common');

const NIGHT = '#5468D4';

const storybook = draw =>
  draw(path(pair('M0 -6L104 -6L104 -112L0 -100Z'), CHERRY)) +
  both(side =>
    draw.on(
      0,
      0,
      1,
      0,
      side < 0,
    )(
      path('M0 -14Q40 -34 92 -20V-126Q40 -140 0 -112Z', PAPER),
      side < 0
        ? stroke('M22 -98Q50 -110 74 -104M22 -74Q50 -86 74 -80M22 -50Q50 -62 74 -56', LILAC, 6)
        : star(48, -76, 58, SUN),
    ),
  );
const musicBox = draw =>
  draw.cord('M70 -36H96V-64H112', SUN, 8) +
  draw.cord('M0 -70V-96', SUN, 7) +
  draw(motif(HEART, 0, -114, 62, PINK)) +
  draw(rect(-74, -72, 148, 72, 14, MINT), rect(-80, -74, 160, 14, 0, SUN)) +
  smile(draw, 0, -40, 0.26, 'asleep');
const moon = draw =>
  draw.cord('M-4 -120V-164', PAPER, 3) +
  peg(draw, -4, -170) +
  draw.cord('M-50 110V190M30 120V230M100 70V160', PAPER, 3) +
  each(
    [
      [-50, 200, PINK],
      [30, 246, SUN],
      [100, 176, MINT],
    ],
    (x, y, fill) => draw(motif(STAR, x, y, 64, fill)),
  ) +
  draw(
    path('M10 -130A130 130 0 1 0 124 50C30 84 -36 -30 10 -130Z', BUTTER),
    spots('#F6CB55', -84, 64, 11, 20, 104, 8),
  ) +
  smile(draw, -62, 0, 0.36, 'asleep');
const alarmClock = draw =>
  draw.cord(pair('M30 -30L46 -4'), SUN, 10) +
  both(side => draw.on(side * 40, -134, 1, side * 34)(path('M-28 8Q-28 -24 0 -24T28 8Z', SUN))) +
  draw(circle(0, -76, 64, CHERRY)) +
  draw.small(
    circle(0, -76, 47, PAPER),
    unlined(
      stroke('M0 -108V-76H-24', INK, 7),
      times(4, i => circle(polar(38, i * 90)[0], polar(38, i * 90)[1] - 76, 3, GRAPE)),
    ),
  );
const cloud = draw =>
  draw.cord('M-34 -40V-120', PAPER, 3) +
  peg(draw, -34, -126) +
  draw(puff(0, 0, 92, 52, 8, PAPER)) +
  smile(draw, 0, -2, 0.36, 'asleep') +
  draw.on(
    30,
    -40,
    0.8,
    16,
  )(path('M-60 0C-50 -90 70 -100 106 0Q76 -30 60 0Z', PINK), stroke('M-30 -80L10 0M30 -84L44 -10', PAPER, 10)) +
  draw.on(30, -40, 0.8, 16).small(rect(-68, -12, 136, 22, 11, BLUSH), puff(106, 8, 13, 13, 6, SUN));
const lamp = draw =>
  draw(path(whole('M0 -100L10 -100C10 -70 40 -60 36 -26Q32 -10 40 0L0 0'), PINK), heart(0, -34, 26, PAPER)) +
  draw(path('M-40 -206H40L74 -104q-18 22 -37 0q-18 22 -37 0q-18 22 -37 0q-18 22 -37 0Z', BUTTER)) +
  smile(draw, 0, -156, 0.28, 'calm');
const nightstand = draw =>
  draw(mirrored(path('M44 -50H68L64 0H48Z', BROWN))) +
  draw(rect(-74, -170, 148, 130, 12, TAN)) +
  each([-152, -100], y => draw.small(rect(-56, y, 112, 44, 9, CREAM), motif(HEART, 0, y + 23, 24, CHERRY))) +
  draw(rect(-84, -184, 168, 20, 10, BROWN));
const sleeper = draw =>
  draw.on(-150, -120, 1, -12)(rect(-170, -110, 330, 210, 80, PAPER)) +
  head(draw.on(-140, -150, 1, -16), 'rabbit', { mood: 'asleep', ears: [50, 40], hat: HATS.crown }) +
  draw(
    path('M-250 0Q-250 -50 -130 -44Q-20 -40 30 -120C140 -230 400 -190 420 -30Q420 0 390 0Z', PINK),
    stroke('M-260 -26Q-20 0 50 -136', PAPER, 56),
    each(
      [
        [150, -116],
        [250, -126],
        [330, -66],
        [210, -46],
        [100, -40],
      ],
      (x, y) => star(x, y, 54, BUTTER, x),
    ),
  ) +
  paw(draw.on(-10, -60, 0.9, -30), 'rabbit');
// From the side, one before the other
const slippers = draw =>
  each(
    [
      [-26, -34],
      [26, 0],
    ],
    (x, y) => {
      const foot = draw.on(x, y);
      return (
        foot(path('M-70 -6Q-76 -44 -52 -46Q-30 -48 -8 -36Q12 -72 42 -66Q74 -58 74 -6Z', PINK)) +
        foot.small(ellipse(-36, -36, 30, 9, BLUSH)) +
        foot(rect(-80, -16, 160, 20, 10, PAPER)) +
        foot.small(bow(24, -56, 56, MINT, -16))
      );
    },
  );
const nightgown = draw =>
  peg(draw, -2, -22) +
  draw.cord('M0 -6C20 -14 14 -34 0 -30M-40 16L0 -8L40 16', SUN, 6) +
  draw(mirrored(path(limb([36, 24], [58, 50], [60, 100], 32, 28), MINT))) +
  draw(puff(0, 216, 58, 12, 12, PAPER)) +
  draw(
    path(whole('M0 20L36 8Q44 110 64 208Q30 218 0 218'), MINT),
    each(
      [
        [-24, 120],
        [22, 100],
        [30, 176],
        [-8, 168],
        [-40, 192],
      ],
      (x, y) => star(x, y, 24, BUTTER, y),
    ),
  ) +
  draw.small(mirrored(path('M0 22Q10 54 34 34L34 8Z', PAPER)), circle(0, 56, 5, PINK), circle(0, 76, 5, PINK));
const lamb = draw => friend(draw, 'lamb', { sitting: true, mood: 'asleep', tilt: 8 });

const nightWindow = windowPane(70, 86, 299, 212, NIGHT, { view: 'night', shape: 'square', curtains: PINK });
const bed =
  soft(
    GOLD,
    rect(4, 26, 36, 276, 16, tones(GOLD).soft),
    motif(HEART, 22, 22, 38, tones(PINK).mid),
    rect(561, 110, 36, 192, 16, tones(GOLD).soft),
    motif(HEART, 579, 104, 38, tones(PINK).mid),
  ) +
  soft(
    GRAPE,
    times(8, i =>
      path(`M${40 + i * 65.1} 190h65.1V244a32.55 24 0 0 1 -65.1 0Z`, i % 2 ? tones(GRAPE).light : tones(GRAPE).soft),
    ),
    rect(38, 150, 525, 62, 24, PAPER),
  ) +
  stitched('M64 194H540', tones(PINK).mid, 4);
const cubbies =
  soft(NIGHT, rect(2, 2, 183, 250, 16, PAPER)) + alcove(12, 12, 163, 110, PINK) + alcove(12, 132, 163, 110, PINK);

const bedBox = box(10, 740, 601, 306),
  shelves = box(540, 150, 187, 254),
  table = box(fromRight(4), 900, 150, 170);

module.exports = {
  alarmClock,
  background:
    room(NIGHT, { floorAt: 930, pattern: 'stars', floorColour: GRAPE }) +
    faint(0.3, band(-160, 892, NIGHT)) +
    faint(0.16, band(892, 1440, NIGHT)) +
    rug(330, 1064, 620, PINK, 0.16),
  hollow: '#7580C8',
  stills: [
    ['bed_24', nightWindow, box({ s: 160 }, { s: 410 }, 439, 328)],
    ['bed_25', bed, bedBox],
    ['bed_23', cubbies, shelves],
  ],
  table: [
    [storybook, on(shelves, 14, 120, 159, 106), '#C99BC6'],
    [musicBox, on(shelves, 14, 240, 159, 108), '#C99BC6'],
    [moon, box(140, 70, 220, 310)],
    [alarmClock, on(shelves, 86 - 100, 0, 100, 120)],
    [cloud, box(350, 190, 180, 160)],
    [lamp, box(middleOf(table), standingOn(off(table.y, 25)), 140, 190)], // the table is lower than its box
    [nightstand, table],
    [sleeper, on(bedBox, 44, 176, 510, 260)],
    [slippers, box(200, 1016, 190, 108)],
    [nightgown, box(8, 410, 146, 250)],
    [lamb, on(shelves, 84, 0, 120, 138)],
  ],
  card: closeUp(['#8F9CE4'], [sleeper, 148, 22, 300], [moon, 156, 22, 100]),
};
