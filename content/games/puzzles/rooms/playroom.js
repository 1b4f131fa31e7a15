// The bear's sky-blue playroom.
const { PAPER, path, circle, ellipse, rect, stroke, ground } = require('../../../../tools/contentkit/drawing/recipes');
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
  pen,
  each,
  mirrored,
  pair,
  whole,
  put,
  puff,
  gleam,
} = require('../../../look/pen');
const { friend } = require('../../../look/cast');
const { BOTTOMS, OUTFITS, bow } = require('../../../look/wardrobe');
const { PALE_WOOD, tones, room, rug, windowPane } = require('../../../look/indoors');
const { closeUp } = require('../puzzle');
const { SUN, LILAC, SLATE, SILVER, strand, spots, turned, wheel } = require('../../../look/shapes');
const { soft, alcove, smile, heart, star, gem } = require('./common');

const kite = draw =>
  draw.cord('M0 110Q-50 150 -10 180T-50 240', PAPER, 4) +
  draw.small(bow(-24, 156, 52, CHERRY, 20), bow(-14, 214, 52, SUN, -30)) +
  draw(
    path('M0 -110L88 -20L0 116L-88 -20Z', BUTTER),
    path('M0 -120V-50L100 -10V-120ZM-100 -10L0 60V130H-100Z', MANGO),
    path('M0 -120V-50L-100 -10V-120ZM100 -10L0 60V130H100Z', CHERRY),
  ) +
  smile(draw, 0, -8, 0.3, 'laughing');
const aeroplane = turned(
  -8,
  draw =>
    draw(path('M70 -20L104 -76H132L122 0Z', CHERRY) + path('M-20 -30L20 -84H50L30 -30Z', CHERRY)) +
    draw(
      path('M-110 0C-110 -70 20 -54 126 -16Q130 6 110 12C20 50 -110 66 -110 0Z', SUN),
      spots(ICE, 24, -14, 11, 56, -10, 10),
    ) +
    draw(path('M-10 16L30 78H64L46 14Z', CHERRY)) +
    draw.small(ellipse(-118, 0, 9, 50, PAPER), circle(-118, 0, 11, CHERRY)) +
    smile(draw, -56, -10, 0.28),
);
const rocket = draw =>
  draw(path(pair('M36 -90Q84 -60 74 0L30 -30Z'), GRAPE)) +
  draw(
    path(whole('M0 -220C56 -170 62 -80 36 -20L0 -20'), PAPER),
    rect(-60, -230, 120, 70, 0, CHERRY),
    rect(-60, -44, 120, 30, 0, CHERRY),
  ) +
  smile(draw, 0, -112, 0.27);
const rings = draw =>
  [GRAPE, SKY, LEAF, SUN]
    .map((fill, i) =>
      draw(
        rect(-76 + i * 13, -36 - i * 32, 152 - i * 26, 36, 18, fill),
        gleam(`M${-58 + i * 13} ${-24 - i * 32}h20`, 5),
      ),
    )
    .join('') +
  draw(circle(0, -162, 36, CHERRY)) +
  smile(draw, 0, -166, 0.19, 'calm');
const robot = draw =>
  draw.cord(pair('M40 -92Q76 -90 74 -130') + 'M0 -190V-216', SILVER, 12) +
  gem(draw, 0, -220, 12, CHERRY) +
  draw(mirrored(rect(8, -44, 34, 44, 10, SLATE))) +
  draw(rect(-46, -112, 92, 76, 16, MANGO), heart(0, -72, 38, PAPER)) +
  draw(rect(-58, -194, 116, 84, 22, MINT)) +
  smile(draw, 0, -158, 0.3, 'wink');
const spinningTop = turned(
  10,
  draw =>
    draw(rect(-9, -170, 18, 170, 9, SLATE) + ellipse(0, -168, 26, 15, CHERRY)) +
    draw(
      path(whole('M0 -136Q50 -132 92 -84Q50 -30 0 -18'), PINK),
      stroke('M-100 -124Q0 -100 100 -124M-100 -48Q0 -26 100 -48', BUTTER, 14),
    ) +
    smile(draw, 0, -86, 0.3, 'dizzy'),
);
const train = draw =>
  draw(puff(-84, -206, 26, 18, 6, PAPER)) +
  draw(path('M-100 -168H-52L-62 -110H-90Z', SUN)) +
  draw(rect(-122, -122, 160, 86, 36, LEAF)) +
  draw(rect(16, -172, 96, 136, 12, CHERRY), rect(38, -150, 54, 46, 12, ICE)) +
  draw(rect(2, -188, 124, 22, 11, GRAPE) + rect(-132, -50, 256, 20, 10, GRAPE)) +
  smile(draw, -56, -94, 0.3) +
  each(
    [
      [-84, -26, 0.52],
      [-22, -26, 0.52],
      [66, -40, 0.8],
    ],
    (x, y, size) => wheel(draw.on(x, y, size)),
  );
const blocks = draw =>
  draw(rect(-92, -88, 88, 88, 12, SKY), star(-48, -44, 56, PAPER)) +
  draw(rect(2, -88, 88, 88, 12, CHERRY), heart(46, -42, 50, PAPER)) +
  draw.on(-6, -90, 1, -3)(rect(-44, -88, 88, 88, 12, SUN), circle(0, -44, 22, PAPER)) +
  draw.on(-10, -180, 1, -3)(path('M-58 0L0 -60L58 0Z', LEAF));
const ball = draw =>
  draw(
    circle(0, 0, 80, CHERRY),
    ellipse(0, 0, 58, 90, PAPER),
    ellipse(0, 0, 44, 90, SUN),
    gleam('M-64 -22Q-58 -46 -38 -60'),
  ) + smile(draw, 0, -6, 0.28, 'laughing');
const dinosaur = draw =>
  draw.cord('M-70 -60Q-120 -50 -130 -10', PAPER, 3) +
  gem(draw, -130, -8, 10, CHERRY) +
  draw(
    each(
      [
        [-4, -128, -20],
        [34, -132, 8],
        [70, -114, 36],
      ],
      (x, y, turn) => put(x, y, 1, turn, path('M-18 8Q0 -46 18 8Z', MANGO)),
    ),
  ) +
  draw(
    ellipse(20, -82, 74, 50, LILAC) +
      strand(LILAC, [70, -70, 50], [124, -70], [130, -126, 12]) +
      strand(LILAC, [-24, -90, 56], [-52, -120], [-50, -180, 44]) +
      ellipse(-62, -194, 54, 42, LILAC),
    spots(GRAPE, 10, -100, 9, 44, -92, 11),
  ) +
  smile(draw, -64, -200, 0.28) +
  each([-22, 62], x => wheel(draw.on(x, -28, 0.56), CHERRY));

const bear = wishes => draw => friend(draw, 'bear', { wear: [OUTFITS.sunny, BOTTOMS.dungarees], ...wishes });
const wood = tones(PALE_WOOD);
const cupboard =
  soft(
    PALE_WOOD,
    each([30, 350], x => rect(x, 380, 40, 48, 10, wood.mid)),
    rect(2, 2, 416, 404, 22, wood.light),
  ) + each([16, 210], y => each([16, 217], x => alcove(x, y, 187, 182, x > 20 === y > 20 ? PINK : SUN)));

module.exports = {
  rings,
  blocks,
  rocket,
  robot,
  spinningTop,
  train,
  dinosaur,
  aeroplane,
  background: room(SKY, { floorAt: 780, pattern: 'stars' }) + rug(384, 1020, 900, MINT, 0.2),
  hollow: '#8FA9D4',
  stills: [
    ['cupboard', cupboard, 330, 430, 420, 430],
    [
      'bear',
      ground(150, 368, 190) + bear({ gaze: [1, -0.4], tilt: 6, arms: [40, 108] })(pen(145, 366, 0.5)),
      14,
      510,
      310,
      390,
    ],
    ['window', windowPane(44, 24, 190, 230, SKY), 24, 170, 280, 300],
  ],
  table: [
    [kite, 580, 120, 170, 290],
    [aeroplane, 320, 200, 250, 170],
    [rocket, 350, 452, 180, 174, '#CE9DB8'],
    [rings, 551, 452, 180, 174, '#CDAE74'],
    [robot, 350, 646, 180, 174, '#CDAE74'],
    [spinningTop, 551, 656, 180, 164, '#CE9DB8'],
    [train, 10, 920, 230, 195, '#6FB5B0'],
    [blocks, 246, 900, 150, 215, '#6FB5B0'],
    [ball, 404, 965, 145, 145, '#6FB5B0'],
    [dinosaur, 550, 910, 210, 205, '#6FB5B0'],
  ],
  cheering: [bear({ mood: 'laughing', arms: [130, 130], tilt: -6 }), rocket, train],
  card: closeUp(['#BFE6FB'], [bear({ tilt: -6, arms: [40, 100] }), 76, 10, 230], [rocket, 154, 74, 116]),
};
