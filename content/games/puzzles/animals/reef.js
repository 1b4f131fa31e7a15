// Under the sea, between corals.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, MINT, SKY, GRAPE } = require('../../../look/pen');
const { CREAM, darker, times, each, mirrored, whole, put, gleam } = require('../../../look/pen');
const { eye, face } = require('../../../look/cast');
const { sea, plane, fizz, weed, coral, pebble } = require('../../../look/outdoors');
const { fromRight, standingOn, box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, TAN, LIME, LILAC, CORAL, strand, spots, dottedAbout, mirror, turned } = require('../../../look/shapes');

const dolphin = draw =>
  draw(
    path(
      'M-10 -84Q10 -140 62 -140Q46 -110 60 -70ZM166 40Q210 10 246 40Q214 50 200 70Q200 104 170 122Q150 84 166 40Z',
      '#2B8FDC',
    ),
  ) +
  draw(
    path(
      'M-156 -14C-150 -90 -60 -108 10 -94C110 -76 176 -10 190 60Q180 74 166 64C120 20 60 44 -30 50C-90 54 -130 46 -186 34C-212 24 -204 -4 -156 -14Z',
      SKY,
    ),
    path('M-210 14Q-140 30 -100 6Q20 -10 170 60V90H-210Z', '#E3F5FE'),
    gleam('M-122 -52Q-96 -78 -56 -82', 8),
    ellipse(-70, -4, 15, 10, '#FFA3B1'),
  ) +
  draw(path('M-30 24Q-16 86 40 94Q34 54 14 20Z', '#2B8FDC')) +
  draw.flat(stroke('M-188 16Q-140 34 -108 8', INK, 5)) +
  eye(draw.on(-100, -30, 0.52), { iris: MINT });
const octopus = draw =>
  draw(mirrored(strand(darker(GRAPE), [44, 30, 36], [104, 108], [158, 74, 15]))) +
  draw(mirrored(strand(darker(GRAPE), [30, 30, 36], [76, 134], [124, 122, 15]))) +
  draw(
    mirrored(
      strand(GRAPE, [50, 20, 42], [130, 70], [150, 10, 26], [158, -30], [128, -30, 14]),
      strand(GRAPE, [24, 30, 44], [20, 150], [70, 140, 16]),
    ) + path(whole('M0 -150C70 -150 104 -100 100 -40C98 10 70 56 0 56'), GRAPE),
    spots(LILAC, 40, -118, 14, 68, -94, 8, 16, -132, 6),
    mirrored(spots(BLUSH, 104, 50, 6, 132, 38, 6, 150, 10, 5, 32, 96, 6, 44, 126, 5)),
  ) +
  face(draw.on(0, -46, 0.58), { mood: 'laughing', iris: PINK, lashes: true });
const crab = draw =>
  draw(
    mirrored(
      each([0, 22, 44, 66], x =>
        strand('#E0455F', [50 + x / 2, -40 - x / 2, 16], [90 + x, -40 - x / 2], [86 + x, 0, 10]),
      ),
    ),
  ) +
  draw(
    mirrored(
      strand(CHERRY, [70, -70, 20], [124, -76], [124, -126, 18]),
      path('M124 -116C76 -130 84 -196 112 -204L124 -162L146 -200C176 -180 170 -122 124 -116Z', CHERRY),
    ),
  ) +
  draw(ellipse(0, -72, 96, 60, CHERRY), ellipse(0, -8, 70, 26, CORAL), gleam('M-70 -94Q-56 -116 -30 -120', 7)) +
  face(draw.on(0, -84, 0.48), { mood: 'wink', iris: SKY });
const starfish = draw =>
  draw(
    times(5, i => put(0, 0, 1, i * 72 + 10, path('M-42 -20Q-22 -104 0 -104Q22 -104 42 -20L0 20Z', SUN))),
    times(5, i => put(0, 0, 1, i * 72 + 10, spots(MANGO, 0, -82, 5, 0, -62, 7))),
  ) + face(draw.on(0, -8, 0.32, 10), { mood: 'giggle' });
const clownfish = draw =>
  draw(path('M70 0L140 -56Q160 0 140 56ZM-30 -56Q10 -116 60 -40ZM-10 56Q20 100 46 44Z', '#E5732C')) +
  draw(
    path('M-104 0C-90 -84 50 -90 96 0C50 90 -90 84 -104 0Z', MANGO),
    stroke('M-14 -74Q10 0 -14 74M54 -56Q68 0 54 56', PAPER, 22),
    ellipse(-44, 20, 13, 9, CORAL),
  ) +
  draw.flat(stroke('M-96 16Q-82 32 -66 22', INK, 5)) +
  eye(draw.on(-58, -16, 0.55), { iris: SKY });
const seahorse = draw =>
  draw(
    path('M30 -110Q96 -140 92 -84Q96 -34 30 -60Z', BUTTER) +
      spots(BUTTER, -12, -250, 15, 16, -250, 16, 40, -232, 15, 52, -206, 13),
  ) +
  draw(
    strand(PINK, [10, -190, 50], [30, -150], [0, -100, 88]) +
      strand(PINK, [0, -100, 84], [0, -60], [22, -10, 36], [40, 50], [-10, 52, 22], [-50, 46], [-26, 14, 14]) +
      circle(0, -198, 50, PINK) +
      strand(PINK, [-30, -186, 36], [-60, -178], [-82, -176, 28]),
    ellipse(-34, -96, 30, 52, CREAM),
    stroke('M-44 -120h34M-46 -98h40M-42 -76h32', TAN, 4),
    ellipse(14, -178, 12, 8, CHERRY),
  ) +
  eye(draw.on(-8, -204, 0.48), { lashes: true, side: 1 });
const turtle = draw =>
  draw(path('M70 10Q130 10 146 50Q96 62 56 30ZM-60 10Q-110 40 -104 84Q-56 66 -30 20Z', darker(LIME))) +
  draw(
    path('M-76 10C-76 -110 116 -110 116 10Z', MINT),
    stroke(
      'M-10 -50H50L70 -14L48 14M-10 -50L-28 -14L-8 14M-10 -50L-24 -76M50 -50L64 -76M70 -14H116M-28 -14H-76',
      '#168A86',
      6,
    ),
  ) +
  draw(rect(-84, 0, 208, 28, 14, BUTTER)) +
  draw(path('M-24 22Q-14 96 52 108Q48 56 22 22Z', LIME)) +
  draw(ellipse(-104, -28, 58, 52, LIME)) +
  face(draw.on(-106, -36, 0.35, -8), { iris: MINT });

const anemone = (x, y, scale, fill) =>
  put(
    x,
    y,
    scale,
    0,
    times(9, i => put(0, 0, 1, i * 19 - 76, stroke('M0 -10Q10 -50 0 -80', fill, 17))),
  );
const background =
  sea(-40) +
  plane(860, [220, 160, 20, -20, 30, 170, 240], '#93D5DE') +
  weed(60, 800, 1.3, '#85CFC8') +
  weed(700, 800, 1.2, '#85CFC8') +
  coral(380, 900, 1.2, '#B9C6E6') +
  plane(940, [30, 60, 30, 10, 30, 60, 30], '#EDE6CC') +
  coral(690, 920, 1.5, '#F0C4D0') +
  anemone(90, 910, 1, '#DCC6EC') +
  weed(470, 950, 0.8, '#93D5B8') +
  plane(1040, [10, 30, 40, 20, 10, 30, 20], '#F7EDCF') +
  dottedAbout((x, y, k) => pebble(x, y, k, '#E2D7BE'), 400, 1100, 1, 436, 1108, 0.6, 30, 1090, 0.8, 730, 1110, 0.9) +
  fizz(330, 400) +
  fizz(690, 340) +
  fizz(250, 620) +
  fizz(740, 120);

module.exports = {
  crab,
  starfish,
  seahorse,
  dolphin,
  octopus,
  clownfish,
  turtle,
  reef: {
    background,
    hollow: '#4E9FC0',
    table: [
      [turned(-10, dolphin), box(230, 50, 450, 280)],
      [octopus, box(226, 560, 330, 310)],
      [seahorse, box(24, standingOn(700), 170, 260)],
      [mirror(clownfish), box(40, 244, 230, 180)],
      [turtle, box(fromRight(0), standingOn(630), 290, 250)],
      [crab, box(40, 890, 330, 225), '#CDB588'],
      [starfish, box(500, 910, 200, 200), '#CDB588'],
    ],
    card: closeUp(['#9FE3E4', '#F7EDCF'], [octopus, 96, 8, 214]),
  },
};
