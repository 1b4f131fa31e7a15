// The aqua bathroom: the princess sits in the foam.
const { PAPER, path, circle, rect, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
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
  times,
  each,
  both,
  polar,
  pair,
  whole,
  put,
  puff,
  gleam,
  stitched,
  foam,
  soapBubble,
} = require('../../../look/pen');
const { face, head, paw } = require('../../../look/cast');
const { HATS } = require('../../../look/wardrobe');
const { tones, room, rug } = require('../../../look/indoors');
const { off, fromRight, standingOn, box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, BROWN, TAN, LIME, LILAC, SILVER, spots, blossom } = require('../../../look/shapes');
const { GOLD, soft, ledge, peg, smile, heart, star, on, hung, middleOf } = require('./common');

const AQUA = '#35BFE0',
  aqua = tones(AQUA);

const shower = draw =>
  draw.cord('M0 0V-330C0 -410 96 -410 100 -350', SILVER, 14) +
  draw.on(104, -336, 1, -14)(path('M-50 20Q-46 -24 0 -24T50 20Z', SUN), stroke('M-50 16H50', GOLD, 10)) +
  each(
    [
      [84, -276],
      [122, -284],
      [150, -270],
      [108, -240],
    ],
    (x, y) => draw.on(x, y, 1, -14).small(path('M0 -20Q22 14 0 14Q-22 14 0 -20Z', SKY)),
  ) +
  draw(puff(0, -60, 22, 22, 5, CHERRY), circle(0, -60, 9, PAPER));
const towel = draw =>
  draw.cord('M0 -250A36 36 0 1 1 -1 -250', SUN, 9) +
  peg(draw, 0, -252) +
  draw(path('M-20 -190H40L92 -30Q40 -14 -20 -24Z', darker(PINK))) +
  draw(
    path('M-34 -194Q0 -204 30 -194L62 -4Q-10 12 -84 -8Z', PINK),
    stroke('M-90 -34Q-10 -16 70 -30M-90 -54Q-10 -36 70 -50', PAPER, 8),
    heart(-6, -106, 52, PAPER),
  );
const toothbrushes = draw =>
  both(side => {
    const brush = draw.on(side * 10, -60, 1, side * 9, side < 0);
    return brush.small(rect(4, -132, 24, 42, 6, PAPER)) + brush(rect(-7, -138, 14, 140, 7, side < 0 ? PINK : LEAF));
  }) +
  draw(path('M-50 -100H50L40 -8Q38 0 30 0H-30Q-38 0 -40 -8Z', SUN)) +
  smile(draw, 0, -58, 0.26);
const toothpaste = draw =>
  draw(rect(-24, -30, 48, 30, 7, CHERRY)) +
  draw(
    path('M-46 -190H46L34 -44Q30 -28 18 -28H-18Q-30 -28 -34 -44Z', PAPER),
    stroke('M-50 -180H50', MINT, 20),
    stroke('M-40 -52H40', MINT, 10),
    star(0, -112, 54, SKY),
  );
const soap = draw =>
  draw.flat(
    foam([
      [-24, -112, 24],
      [14, -126, 30],
      [40, -104, 18],
      [-10, -168, 14],
    ]),
  ) +
  draw(rect(-62, -96, 124, 76, 28, BLUSH), gleam('M-46 -64Q-46 -80 -30 -82')) +
  smile(draw, 0, -66, 0.26, 'giggle') +
  draw(path('M-72 -30H72Q66 0 40 0H-40Q-66 0 -72 -30Z', GRAPE));
const pump = draw =>
  draw.cord('M0 -130V-176H-36V-166', SUN, 12) +
  draw.small(rect(-20, -146, 40, 24, 6, SUN)) +
  draw(path(whole('M0 -126L20 -126Q52 -110 52 -70L52 -18Q52 0 34 0L0 0'), LIME), gleam('M-38 -76Q-36 -98 -22 -108')) +
  smile(draw, 0, -62, 0.27, 'wink');
const shampoo = draw =>
  draw(rect(-22, -206, 44, 40, 12, PINK)) +
  draw(path(whole('M0 -172L28 -172C60 -160 30 -120 46 -80C60 -40 56 0 34 0L0 0'), GRAPE), gleam('M-26 -150V-126')) +
  blossom(draw.on(0, -58, 1.2), PAPER);
const boat = draw =>
  draw.cord('M0 -40V-190', BROWN, 7) +
  draw(path('M10 -170Q62 -120 62 -62H10Z', PAPER), stroke('M0 -96H70', CHERRY, 14)) +
  draw(path('M-10 -146L-56 -62H-10Z', BUTTER)) +
  draw.small(path('M0 -198L-36 -184L0 -170Z', CHERRY)) +
  draw(path('M-68 -48H68Q60 0 32 0H-32Q-60 0 -68 -48Z', CHERRY), spots(PAPER, -28, -26, 7, 0, -26, 7, 28, -26, 7));
const starfish = draw =>
  draw(
    times(5, i => put(0, 0, 1, i * 72, path('M-36 -20Q-20 -96 0 -96T36 -20L0 20Z', MANGO))),
    times(5, i => circle(...polar(70, i * 72 - 90), 6, BUTTER)),
  ) + smile(draw, 0, -8, 0.28, 'laughing');
const duck = draw =>
  draw(
    path('M-70 -60C-50 -100 20 -80 50 -84Q76 -90 90 -112C110 -40 70 0 10 0C-50 0 -84 -20 -70 -60Z', SUN),
    stroke('M-4 -52Q20 -20 54 -54', GOLD, 6),
  ) +
  draw(circle(-36, -118, 52, SUN), gleam('M-72 -128Q-66 -152 -46 -158')) +
  face(draw.on(-40, -122, 0.28), { beak: MANGO, gap: 64 }) +
  HATS.crown(draw.on(-30, -108, 0.42, 10));
const bather = draw =>
  head(draw.on(0, -190, 1.2, -6), 'rabbit', {
    mood: 'laughing',
    ears: [66, 50],
    hat: top =>
      top.flat(
        foam([
          [-50, -140, 34],
          [46, -142, 36],
          [0, -164, 44],
        ]),
      ),
  }) +
  draw.flat(
    foam([
      [-200, -30, 40],
      [196, -32, 42],
      [-140, -40, 52],
      [136, -38, 50],
      [-66, -22, 42],
      [70, -22, 42],
      [0, -14, 36],
    ]),
  ) +
  both(side => paw(draw.on(side * 104, -6, 1.1), 'rabbit'));
const basket = draw =>
  each(
    [
      [0, -184, 0, LILAC],
      [6, -222, 3, BUTTER],
      [-4, -260, -4, MINT],
    ],
    (x, y, turn, fill) =>
      draw.on(
        x,
        y,
        1,
        turn,
      )(
        rect(-80, -20, 160, 40, 20, fill),
        stroke('M-80 2H30', darker(fill), 4),
        stroke('M44 -20V20M58 -20V20', PAPER, 6),
      ),
  ) +
  draw.cord(pair('M90 -140C130 -140 124 -90 86 -92'), BROWN, 10) +
  draw(
    path('M-98 -160H98L80 -16Q78 0 60 0H-60Q-78 0 -80 -16Z', TAN),
    stitched('M-100 -124H100M-92 -22H100', BROWN, 7),
  ) +
  draw(rect(-106, -172, 212, 26, 13, BROWN)) +
  smile(draw, 0, -86, 0.4, 'calm');

const tub =
  rug(212, 348, 420, PINK, 0.13) +
  soft(
    GOLD,
    both(side =>
      put(
        212 + side * 120,
        290,
        1,
        side * -14,
        path('M-26 -20H26Q10 20 24 50Q0 62 -24 50Q-10 20 -26 -20Z', tones(GOLD).soft),
      ),
    ),
  ) +
  soft(
    PINK,
    path('M20 30H404C404 220 370 296 270 296H154C54 296 20 220 20 30Z', tones(PINK).soft),
    rect(2, 2, 420, 44, 22, PAPER),
  ) +
  gleam('M56 80Q58 170 86 220', 14) +
  each(
    [
      [212, 160, 84],
      [132, 140, 36],
      [292, 140, 36],
    ],
    (x, y, size) => heart(x, y, size, PAPER),
  ) +
  foam(
    [
      [60, 44, 26],
      [96, 56, 20],
      [330, 46, 24],
      [356, 66, 15],
      [348, 100, 10],
    ],
    AQUA,
  );
const porthole =
  soft(GOLD, puff(164.5, 164.5, 144, 144, 20, tones(GOLD).soft), circle(164.5, 164.5, 126, '#EAF7FD')) +
  gleam('M84 150L160 74M96 184L130 150', 13, 1) +
  soapBubble(214, 190, 30, AQUA) +
  soapBubble(176, 236, 16, AQUA) +
  soapBubble(232, 124, 14, AQUA);

const bath = box(80, 765, 424, 436),
  longShelf = box(fromRight(40), 444, 361, 8),
  shortShelf = box(30, 315, 263, 13),
  inFoam = on(bath, 56, 0, 264, 250);

module.exports = {
  toothbrushes,
  background:
    room(AQUA, { floorAt: 960, pattern: 'plain', lower: 'tiles', lowerAt: 576, floorKind: 'checks' }) +
    each(
      [
        [200, 80, 26],
        [260, 130, 14],
        [330, 400, 18],
        [-30, 420, 30],
        [800, 380, 24],
        [420, 520, 16],
      ],
      (x, y, r) => faint(0.6, soapBubble(x, y, r, AQUA)),
    ),
  hollow: '#68AFCB',
  stills: [
    ['bth_25', tub, bath],
    ['bth_26', rect(0, 0, 361, 8, 4, aqua.deep), longShelf],
    ['bth_27', porthole, box(middleOf(longShelf), 10, 329, 329)],
    ['bth_28', ledge(263, 13, AQUA), shortShelf],
  ],
  table: [
    [shower, hung(bath, 186 - 190, -420, 190, 426)],
    [towel, box(550, 484, 180, 280)],
    [toothbrushes, on(longShelf, 0, 0, 90, 150)],
    [toothpaste, on(longShelf, 90, 0, 72, 130)],
    [soap, on(longShelf, 162, 0, 110, 126)],
    [pump, on(longShelf, 272, 0, 89, 140)],
    [shampoo, on(shortShelf, -4, 0, 80, 150)],
    [boat, on(shortShelf, 72, 0, 104, 150)],
    [starfish, on(shortShelf, 172, 0, 104, 104)],
    [duck, box(off(inFoam.x, 250), standingOn(off(bath.y, 2)), 130, 140)],
    [bather, inFoam],
    [basket, box(fromRight(14), 860, 230, 255)],
  ],
  card: closeUp(['#B5ECF6'], [bather, 88, 8, 196], [duck, 152, 112, 78]),
};
