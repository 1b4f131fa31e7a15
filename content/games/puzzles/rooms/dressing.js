// The peach dressing table: the princess looks out of her mirror, and still lacks her crown.
const {
  INK,
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  unlined,
} = require('../../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../../look/parts');
const {
  CHERRY,
  PINK,
  BLUSH,
  MANGO,
  BUTTER,
  LEAF,
  MINT,
  SKY,
  GRAPE,
  darker,
  pen,
  times,
  steps,
  each,
  both,
  pair,
  whole,
  lobed,
  within,
  puff,
  motif,
  gleam,
  stitched,
} = require('../../../look/pen');
const { bow } = require('../../../look/wardrobe');
const { tones, room, valance } = require('../../../look/indoors');
const { centred, box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, LILAC, spots, bird } = require('../../../look/shapes');
const { GOLD, soft, smile, heart, gem, pearls, princess, portrait, on, hung, teddy } = require('./common');

const PEACH = '#FF9A6B',
  peach = tones(PEACH);

const rosette = draw =>
  draw(path('M-14 60L-50 190L-22 176L-6 200L6 70ZM10 60L56 176L28 170L18 196L-4 70Z', SKY)) +
  draw(path(lobed(14, 100), BUTTER), stitched('M0 -80A80 80 0 1 1 -1 -80', MANGO, 4)) +
  draw(circle(0, 0, 60, SKY)) +
  draw.small(circle(0, 0, 50, PAPER)) +
  smile(draw, 0, -8, 0.3);
const beads = draw =>
  pearls(
    draw,
    19,
    t => [44 * Math.sin(t * 2 * Math.PI) * (0.5 + Math.sin(t * Math.PI) / 2), -100 * Math.cos(t * 2 * Math.PI)],
    17,
    [MINT, PAPER],
  ) +
  draw(motif(HEART, 0, 138, 84, CHERRY), gleam('M-26 128q0 -14 14 -14', 5)) +
  draw.small(bow(0, -106, 100, MINT));
const tiara = draw =>
  draw(
    path(whole('M0 -130Q24 -100 34 -70Q50 -90 70 -92Q80 -64 76 -44Q96 -56 114 -50Q110 -14 92 4Q50 -14 0 -14'), SUN),
    stroke('M-100 -6Q0 -40 100 -6', GOLD, 12),
  ) +
  draw.small(motif(HEART, 0, -66, 48, CHERRY)) +
  both(side => gem(draw, side * 58, -54, 11, SKY)) +
  draw.small(spots(PAPER, 0, -136, 13, -70, -98, 11, 70, -98, 11, -116, -56, 10, 116, -56, 10));
const perfume = draw =>
  draw.cord('M0 -152H40Q66 -150 70 -128', SUN, 8) +
  draw(ellipse(76, -108, 24, 30, PINK), gleam('M66 -112q0 -12 8 -14', 5)) +
  draw.small(rect(-16, -166, 32, 50, 8, SUN)) +
  draw(
    path(whole('M0 -124C50 -124 70 -90 68 -60C66 -30 50 -14 36 0L0 0'), LILAC),
    path('M-80 -40Q-30 -56 0 -40T80 -40V10H-80Z', GRAPE),
    gleam('M-52 -80Q-46 -104 -24 -110'),
  ) +
  smile(draw, 0, -76, 0.34, 'wink');
const songbird = draw => bird(SKY, PAPER, 'laughing')(draw.on(0, 0, 1, -10));
const roses = draw =>
  draw.cord('M0 -100L-44 -190M0 -100V-230M0 -100L48 -180', LEAF, 8) +
  draw(path(pair('M14 -126Q60 -160 84 -128Q50 -104 14 -126Z'), LEAF)) +
  each(
    [
      [-50, -194, PINK],
      [52, -186, SUN],
      [0, -240, CHERRY],
    ],
    (x, y, fill) =>
      draw.on(x, y)(
        path(lobed(6, 30), fill),
        stroke('M2 2q-10 -2 -4 -10q14 -6 16 8q-2 18 -22 12q-14 -10 -6 -24', darker(fill), 4),
      ),
  ) +
  draw(path(whole('M0 -124L36 -124Q22 -104 44 -80C70 -50 54 -12 34 0L0 0'), MINT), gleam('M-42 -50Q-40 -70 -28 -82')) +
  smile(draw, 0, -54, 0.28, 'calm');
const hairbrush = draw =>
  draw.cord('M0 -6C-24 -20 -10 -44 0 -44S24 -20 0 -6', PINK, 5) +
  draw(rect(-15, -10, 30, 120, 15, GRAPE) + ellipse(0, 150, 62, 74, GRAPE), spots(PAPER, 0, 14, 5, 0, 34, 5)) +
  draw.small(
    ellipse(0, 152, 45, 57, BLUSH),
    unlined(
      steps(116, 188, 24, (y, row) => times(row % 3 ? 3 : 2, i => circle((i - (row % 3 ? 1 : 0.5)) * 24, y, 6, GRAPE))),
    ),
  ) +
  draw.small(bow(0, 72, 76, SUN));
const fan = draw =>
  draw.cord('M0 -6C-24 -20 -10 -50 0 -50S24 -20 0 -6', SUN, 5) +
  each([-48, 48, -24, 24, 0], turn =>
    draw.on(
      0,
      0,
      1,
      turn,
    )(
      path('M0 0L32 130Q30 168 0 168Q-30 168 -32 130Z', turn % 48 ? BLUSH : PINK),
      heart(0, 132, 28, turn % 48 ? CHERRY : PAPER),
    ),
  ) +
  gem(draw, 0, 4, 16, SUN);
const powder = draw =>
  draw(puff(0, -112, 54, 30, 9, PAPER)) +
  draw.small(bow(0, -152, 70, PINK)) +
  draw(rect(-80, -84, 160, 84, 26, SKY), gleam('M-64 -46V-30')) +
  draw(rect(-88, -98, 176, 26, 13, SUN)) +
  smile(draw, 0, -46, 0.34, 'giggle');
const lookingGlass =
  soft(
    GOLD,
    rect(36, 20, 120, 12, 6, tones(GOLD).soft),
    puff(264, 222, 136, 200, 22, tones(GOLD).soft),
    ellipse(264, 222, 120, 184, '#E2F3FB'),
  ) +
  within(
    ellipse(264, 222, 118, 182, INK),
    gleam('M176 150L236 84M184 180L208 154', 10, 0.9),
    princess({ hat: [], gaze: [0, -1], mood: 'glad', arms: [30, 30], ears: [80, 80] })(pen(264, 446, 0.43)),
  );
const drawers =
  soft(PEACH, rect(16, 20, 645, 220, 10, peach.soft), rect(2, 2, 673, 28, 14, PAPER)) +
  each(
    [
      [36, 190],
      [244, 189],
      [451, 190],
    ],
    (x, w) =>
      soft(PEACH, rect(x, 46, w, 76, 14, peach.light), rect(x, 136, w, 76, 14, peach.light)) +
      soft(
        GOLD,
        each([84, 174], y => circle(x + w / 2, y, 11, tones(GOLD).soft)),
      ),
  );
const skirt =
  soft(
    PEACH,
    each([40, 597], x => path(`M${x} 60h40l-6 240a14 12 0 0 1 -28 0Z`, peach.soft)),
  ) +
  soft(
    PEACH,
    times(9, i => path(`M${16 + i * 71.66} -10h71.66V120a35.83 30 0 0 1 -71.66 0Z`, i % 2 ? peach.light : peach.wall)),
    rect(6, 2, 665, 20, 10, peach.mid),
  ) +
  times(9, i => heart(52 + i * 71.66, 112, 24, i % 2 ? peach.mid : PAPER));

const top = box(centred, 712, 677, 225),
  glass = box({ s: 0 }, 150, 419, 446);

module.exports = {
  songbird,
  background: room(PEACH, { floorAt: 1010, pattern: 'flowers', lower: 'panels', lowerAt: 790 }) + valance(56, PEACH),
  hollow: '#B596CC',
  stills: [
    ['bed_23', drawers, top],
    ['bed_24', lookingGlass, glass],
    ['bed_25', skirt, hung(top, 0, 225, 677, 315)],
  ],
  table: [
    [rosette, box(560, 96, 190, 280)],
    [beads, hung(glass, 8, 0, 116, 300)],
    [tiara, hung(glass, 184, 72, 160, 110)],
    [perfume, on(top, 10, 0, 160, 165)],
    [songbird, box(392, 300, 180, 160)],
    [roses, on(top, 677 - 12 - 180, 0, 180, 270)],
    [hairbrush, hung(top, 36, 68, 190, 250)],
    [fan, hung(top, 677 - 36 - 190, 68, 190, 170)],
    [powder, on(top, 190, 0, 150, 135)],
    [teddy, on(top, 360, 0, 116, 140)],
  ],
  card: closeUp(['#FFDCC6'], [portrait({ mood: 'wink', tilt: -6 }), 78, 4, 176], [perfume, 146, 92, 100]),
};
