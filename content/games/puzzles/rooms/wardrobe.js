// The rose wardrobe. B and U are lengths that the app works out for it: see Princess1ObjectsOrginizationActivity.h.
const { PAPER, path, circle, ellipse, rect, stroke, unlined } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../../look/parts');
const {
  CHERRY,
  PINK,
  MANGO,
  BUTTER,
  LEAF,
  MINT,
  SKY,
  GRAPE,
  lighter,
  pen,
  times,
  steps,
  each,
  both,
  mirrored,
  whole,
  limb,
  puff,
  motif,
  twinkle,
  gleam,
} = require('../../../look/pen');
const { eye } = require('../../../look/cast');
const { DRESSES, bow } = require('../../../look/wardrobe');
const { tones, room, bunting, wallPicture } = require('../../../look/indoors');
const { sum, part, off, standingOn, box, withAir } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, LILAC, CORAL, spots, blossom } = require('../../../look/shapes');
const { GOLD, soft, alcove, ledge, heart, princess, teddy, on, hung } = require('./common');

// ---------- on the shelves and before the mirror ----------
const flowers = draw =>
  draw.cord('M0 -50Q-4 -80 -16 -104M0 -50Q6 -90 14 -126', LEAF, 5) +
  blossom(draw.on(-15, -106, 0.7)) +
  blossom(draw.on(14, -132, 0.7), SUN) +
  draw(path(whole('M0 -68L16 -68Q10 -54 24 -36Q32 -10 16 0L0 0'), SKY), heart(0, -26, 24, PAPER));
const books = draw =>
  each(
    [
      [-36, 124, CHERRY],
      [-12, 104, MINT],
      [12, 140, GRAPE],
    ],
    (x, h, fill) => draw(rect(x, -h, 24, h, 5, fill), stroke(`M${x + 7} ${18 - h}h10M${x + 7} -20h10`, BUTTER, 5)),
  );
const lamp = draw =>
  draw(rect(-6, -80, 12, 76, 4, SUN) + path('M-26 0Q-24 -20 0 -20T26 0Z', SUN)) +
  draw(
    path('M-20 -136H20L38 -78q-9 14 -19 0q-9 14 -19 0q-10 14 -19 0q-10 14 -19 0Z', LILAC),
    spots(PAPER, -12, -116, 4, 10, -104, 4, -16, -92, 4, 22, -88, 4),
  );
const casket = draw =>
  draw.small(mirrored(circle(68, -6, 8, SUN))) +
  draw(rect(-88, -42, 176, 36, 8, MINT)) +
  draw(
    path('M-92 -38Q-90 -68 -50 -68H50Q90 -68 92 -38Z', '#7FE0D0'),
    times(9, i => circle(-72 + i * 18, -46, 4, PAPER)),
  ) +
  draw.small(motif(HEART, 0, -36, 38, CHERRY));
const scent = draw =>
  draw.small(rect(-8, -96, 16, 30, 3, SUN), circle(0, -106, 15, MANGO)) +
  draw(
    path(whole('M0 -72L10 -72Q28 -62 27 -30Q26 0 16 0L0 0'), MANGO),
    heart(0, -32, 26, PAPER),
    gleam('M-17 -54v14', 4),
  );
const handMirror = draw =>
  draw(rect(-7, -80, 14, 80, 7, GRAPE) + ellipse(0, -112, 27, 38, GRAPE)) +
  draw.small(ellipse(0, -112, 17, 28, '#DDF3FD'), unlined(gleam('M-7 -112l10 -16', 4, 1)));
const wand = draw =>
  draw(rect(-5, -110, 10, 110, 5, PINK)) + draw.small(bow(0, -84, 40, SKY)) + draw(motif(STAR, 0, -124, 58, SUN));
const comb = draw =>
  draw.cord(
    steps(-128, -68, 15, y => `M-8 ${y}H20`),
    MINT,
    6,
  ) + draw(rect(-22, -138, 18, 138, 9, MINT), spots(PAPER, -13, -16, 4, -13, -32, 3));

// ---------- in the wardrobe and on top of it ----------
const rockingHorse = draw =>
  draw(path(limb([40, -64], [68, -72], [62, -40], 14, 10), PINK) + puff(-12, -104, 14, 24, 7, PINK)) +
  draw(
    mirrored(path(limb([22, -52], [30, -30], [34, -16], 20, 14), PAPER)) +
      path('M-40 -118L-34 -142L-22 -120Z', PAPER) +
      path(
        'M-38 -76Q-74 -70 -68 -94Q-52 -128 -28 -124Q-12 -120 -8 -78H24Q48 -76 46 -56Q44 -38 20 -38H-16Q-40 -40 -38 -76Z',
        PAPER,
      ),
    path('M-2 -80H26V-62Q12 -50 -2 -62Z', MINT),
    ellipse(-36, -89, 6, 4.5, CORAL),
  ) +
  draw(path(limb([-66, -20], [0, 16], [66, -20], 12), GRAPE)) +
  eye(draw.on(-40, -103, 0.2));
const hat = draw =>
  draw(ellipse(0, -18, 76, 18, LILAC)) +
  draw(path('M-42 -24Q-44 -80 0 -80T42 -24Q0 -10 -42 -24Z', LILAC), stroke('M-44 -32Q0 -18 44 -32', PINK, 16)) +
  blossom(draw.on(28, -36, 0.7), PAPER);
const pillows = draw =>
  draw(
    rect(-104, -32, 208, 32, 16, '#7FCBF7'),
    times(6, i => heart(-75 + i * 30, -15, 14, PAPER)),
  ) +
  draw(
    rect(-92, -60, 184, 30, 15, BUTTER),
    times(6, i => circle(-65 + i * 26, -45, 4, MANGO)),
  );
const crown = draw =>
  draw(path(whole('M0 -100L28 -50L62 -78L52 -10L0 -10'), SUN), heart(0, -44, 30, CHERRY)) +
  draw(rect(-58, -20, 116, 20, 10, BUTTER), spots(MANGO, -36, -10, 4, 0, -10, 4, 36, -10, 4)) +
  draw.small(spots(PAPER, -62, -84, 11, 0, -106, 11, 62, -84, 11));
const hanger = draw => draw.cord('M0 -6C20 -14 14 -32 0 -28M-36 14L0 -8L36 14', SUN, 5);
const bodice = (draw, colour) =>
  draw(mirrored(circle(33, 24, 15, lighter(colour)))) +
  draw(path('M-27 8Q0 30 27 8L20 66H-20Z', colour)) +
  draw.small(bow(0, 66, 44, PAPER));
const gown = (colour, length, wide) => draw =>
  hanger(draw) +
  draw(puff(0, length - 8, wide - 6, 12, 14, PAPER)) +
  draw(
    path(whole(`M0 62L20 62Q${wide} 100 ${wide} ${length - 16}Q${wide / 2} ${length - 2} 0 ${length - 2}`), colour),
    path(whole(`M0 66Q26 110 ${wide / 2} ${length}L0 ${length}`), lighter(colour)),
    twinkle(-6, length - 40, 9) + twinkle(8, length - 74, 6) + both(side => twinkle(side * wide * 0.7, length - 46, 7)),
  ) +
  bodice(draw, colour);
const playsuit = draw =>
  hanger(draw) +
  draw(mirrored(puff(30, 192, 22, 11, 6, PAPER))) +
  draw(
    path(whole('M0 62L20 62Q48 92 50 190L9 190L0 118'), PINK),
    both(side => times(3, i => heart(side * (23 + 3 * i), 94 + 34 * i, 18, PAPER))),
  ) +
  bodice(draw, PINK);
const handbag = draw =>
  draw.cord('M-36 -76C-40 -136 40 -136 36 -76', SUN, 7) +
  draw(path(whole('M0 -82L50 -82Q70 -20 60 -8Q56 0 44 0L0 0'), GRAPE)) +
  draw(path('M-50 -82H50L56 -58Q0 -20 -56 -58Z', LILAC)) +
  draw.small(motif(HEART, 0, -40, 28, BUTTER));
const twoOf = (shoe, gap) => draw => shoe(draw.on(gap, -8)) + shoe(draw);
const pumps = twoOf(
  draw =>
    draw(path('M-50 -56Q-40 -30 -4 -32Q44 -34 46 -10Q46 0 30 0H-10L-34 -10V0H-52Q-62 -30 -50 -56Z', SKY)) +
    draw.small(bow(12, -32, 40, PAPER)),
  30,
);
const boots = twoOf(
  draw =>
    draw(
      path('M-34 -92H12V-42Q48 -38 48 -12V0H-34Z', CHERRY),
      rect(-36, -10, 86, 12, 0, BUTTER),
      heart(-11, -54, 20, PAPER),
    ) + draw(puff(-11, -94, 24, 9, 8, PAPER)),
  40,
);
const present = draw =>
  draw(rect(-52, -80, 104, 80, 8, '#7FE0D0'), rect(-11, -96, 22, 96, 0, PINK)) +
  draw(rect(-60, -96, 120, 28, 8, MINT), rect(-11, -96, 22, 96, 0, PINK)) +
  draw.small(bow(0, -108, 80, PINK));

// ---------- furniture ----------
const rose = tones(PINK);
const wardrobe =
  soft(PINK, rect(2, -20, 511, 920, 16, '#FFF6F2')) +
  each(
    [
      [16, 216],
      [248, 326],
      [586, 116],
      [714, 147],
    ],
    (y, h) => each([20, 264], x => alcove(x, y, 231, h, PINK)),
  ) +
  soft(PINK, rect(22, 158, 227, 9, 0, '#FFF6F2')) + // the hat lies on it
  stroke('M26 322H246M270 322H490', tones(GOLD).deep, 8);
const cornice = soft(PINK, rect(2, 2, 523, 36, 14, rose.soft)) + times(9, i => heart(48 + i * 54, 20, 16, PAPER));

const lookingGlass =
  soft(
    GOLD,
    puff(142, 160, 120, 142, 18, tones(GOLD).soft),
    ellipse(142, 160, 102, 124, '#E2F3FB'),
    rect(2, 311, 280, 12, 6, PAPER),
  ) + gleam('M74 132L140 62M86 156L114 126', 10, 0.9);
const sofa =
  soft(
    GRAPE,
    puff(134, 84, 106, 62, 10, tones(GRAPE).mid),
    each([26, 224], x => rect(x, 160, 18, 28, 6, tones(GOLD).soft)),
    rect(16, 122, 236, 50, 20, tones(GRAPE).wall),
    each([2, 224], x => rect(x, 88, 42, 84, 21, tones(GRAPE).mid)),
  ) +
  princess({ wear: DRESSES.rainbow, gaze: [1, -0.6], tilt: 4, arms: [56, 104], ears: [84, 80] })(pen(134, 184, 0.235));

// ---------- places ----------
const board = box({ B: 1 }, standingOn({ H: 1, sy: -150 }), 515, 873),
  inStrip = w => sum({ B: 0.5 }, part(-0.5, w)),
  sofaBox = box(inStrip, standingOn({ H: 1, sy: -150 }), 268, 190),
  mirrorBox = box(inStrip, standingOn(sum(sofaBox.y, { sy: -30 })), 284, 325),
  [upperShelf, lowerShelf] = [160, 285].map(y => box(inStrip, off(board.y, y), 268, 14));
const [SLOT, NARROW] = [268 / 3.25, 260 / 4.3];
const onShelf = k => withAir(on(upperShelf, 1.125 * k * SLOT, 0, SLOT, 0.95 * 160)),
  atMirror = k => withAir(on(mirrorBox, 12 + 1.1 * k * NARROW, 311, NARROW, (NARROW * 132) / 50)),
  left = { ...board, x: off(board.x, 134) },
  right = { ...board, x: sum(off(board.x, 383), { U: -0.5 }) },
  inColumn = (column, y, w, h) => withAir(on(column, -w / 2, y, w, h));

module.exports = {
  rockingHorse,
  background:
    room(PINK, { floorAt: 1070, pattern: 'hearts' }) +
    bunting(-30, [GRAPE, SUN, SKY], 44) +
    wallPicture(236, 170, 96, GRAPE, 'castle'),
  hollow: '#C99BC6',
  airy: false, // its boxes keep their sizes
  stills: [
    ['board', wardrobe, board],
    ['cornice', cornice, hung(board, -6, -36, 527, 40)],
    ['sofa', sofa, sofaBox],
    ['mirror', lookingGlass, mirrorBox],
    ['shelf', ledge(268, 14, PINK), upperShelf],
    ['shelf', ledge(268, 14, PINK), lowerShelf],
  ],
  table: [
    [flowers, onShelf(0)],
    [books, onShelf(1)],
    [lamp, onShelf(2)],
    [casket, withAir(on(lowerShelf, 33.5, 0, 201, 75))],
    [scent, atMirror(0)],
    [handMirror, atMirror(1)],
    [wand, atMirror(2)],
    [comb, atMirror(3)],
    [teddy, inColumn(left, -36, 141, 144)],
    [rockingHorse, inColumn(right, -36, 141, 144)],
    [hat, inColumn(left, 230 - 71, 153, 93)],
    [pillows, withAir(on(left, -109, 230, 218, 71))],
    [crown, inColumn(right, 230, 164, 130)],
    [gown(SUN, 190, 56), withAir(hung(left, -114, 272, 152, 229))],
    [playsuit, withAir(hung(left, 1, 271, 114, 229))],
    [gown(SKY, 244, 64), withAir(hung(right, -72.5, 262, 145, 288))],
    [handbag, inColumn(left, 700, 145, 135)],
    [pumps, inColumn(right, 700, 147, 103)],
    [boots, inColumn(left, 859, 142, 126)],
    [present, inColumn(right, 859, 136, 135)],
  ],
  card: closeUp(
    ['#FFD3E6'],
    [gown(SKY, 190, 70), 146, 14, 150],
    [princess({ wear: DRESSES.rainbow, arms: [40, 100], tilt: -5, ears: [20, 14] }), 68, 8, 240],
  ),
};
