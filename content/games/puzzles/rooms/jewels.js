// The lilac jewel room: all that sparkles has its place.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../../look/parts');
const {
  CHERRY,
  PINK,
  BLUSH,
  MANGO,
  BUTTER,
  LEAF,
  MINT,
  SKY,
  ICE,
  GRAPE,
  steps,
  each,
  both,
  mirrored,
  polar,
  pair,
  whole,
  put,
  puff,
  motif,
  twinkle,
  gleam,
} = require('../../../look/pen');
const { WIGS, HATS, bow } = require('../../../look/wardrobe');
const { tones, room, valance } = require('../../../look/indoors');
const { centred, box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, BROWN, LIME, spots, butterfly, blossom } = require('../../../look/shapes');
const {
  GOLD,
  soft,
  alcove,
  bracket,
  smile,
  heart,
  star,
  gem,
  pearls,
  princess,
  portrait,
  on,
  hung,
} = require('./common');

// ---------- in the showcase ----------
const cushion = (draw, fill) => draw(path('M-84 -34Q0 -46 84 -34Q74 -16 84 0Q0 8 -84 0Q-74 -16 -84 -34Z', fill));
const crown = draw =>
  cushion(draw, PINK) +
  draw(path('M-56 -70C-80 -170 80 -170 56 -70Z', CHERRY)) +
  draw(path(whole('M0 -132L28 -84L76 -124L60 -34L0 -34'), SUN), stroke('M-70 -44H70', GOLD, 16)) +
  gem(draw, 0, -76, 14, SKY) +
  draw.small(motif(STAR, 0, -164, 48, SUN), spots(PAPER, -76, -128, 11, 76, -128, 11));
const egg = draw =>
  draw(path(whole('M0 -40L14 -40Q14 -12 44 0L0 0'), SUN)) +
  draw(
    path(whole('M0 -190C40 -190 62 -130 62 -96C62 -54 36 -32 0 -32'), MINT),
    stroke('M-70 -104Q0 -84 70 -104', SUN, 16),
    spots(PAPER, -22, -146, 6, 20, -150, 6, 0, -124, 6, -24, -64, 6, 24, -64, 6),
  ) +
  gem(draw, 0, -94, 15, CHERRY);
const slipper = draw =>
  cushion(draw, GRAPE) +
  draw(
    path(
      'M-62 -156Q-36 -140 -16 -96Q0 -72 30 -80Q80 -72 82 -46Q80 -36 56 -36H4Q-20 -40 -46 -84L-50 -36H-66Q-84 -120 -62 -156Z',
      ICE,
    ),
    gleam('M-62 -130Q-56 -112 -44 -104', 6, 1),
  ) +
  draw.small(motif(HEART, 36, -78, 40, PINK));
const ring = draw =>
  draw.cord('M0 -98A44 44 0 1 1 -1 -98', SUN, 17) +
  draw.lined(
    path('M-26 -164H26L44 -138L0 -96L-44 -138Z', SKY),
    path('M-16 -138H16L0 -96Z', ICE),
    path('M0 -164L16 -138H-16Z', PAPER),
  );
const diamond = draw =>
  draw(
    path('M-44 -130H44L76 -84L0 0L-76 -84Z', SKY),
    path('M-44 -130H44L76 -90H-76Z', ICE),
    path('M-20 -130H20L36 -90H-36Z', PAPER),
  ) + smile(draw, 0, -70, 0.24);
const ruby = draw =>
  draw(motif(HEART, 0, 0, 160, CHERRY), gleam('M-58 -22Q-56 -46 -36 -48', 8)) + smile(draw, 0, -6, 0.32, 'giggle');
const oyster = draw =>
  draw(puff(0, -90, 62, 58, 9, PINK), stroke('M0 -30V-140M0 -30L-50 -124M0 -30L50 -124', BLUSH, 7)) +
  draw(circle(0, -62, 34, PAPER)) +
  smile(draw, 0, -68, 0.17, 'calm') +
  draw(path('M-76 -40Q0 -24 76 -40Q66 0 0 0T-76 -40Z', PINK));
const emerald = draw =>
  draw(
    path('M-30 -170H30L54 -144V-26L30 0H-30L-54 -26V-144Z', LEAF),
    path('M-20 -148H20L34 -132V-38L20 -22H-20L-34 -38V-132Z', LIME),
    gleam('M-22 -122L-8 -136'),
  ) + smile(draw, 0, -92, 0.22, 'wink');

// ---------- on the rail ----------
const loop = (wide, long) => t => [
  wide * Math.sin(t * 2 * Math.PI) * (0.55 + 0.45 * Math.sin(t * Math.PI)),
  (long / 2) * (1 - Math.cos(t * 2 * Math.PI)),
];
const necklace = draw =>
  pearls(draw, 17, loop(78, 180), 17) +
  draw(path('M0 190Q50 260 0 262Q-50 260 0 190Z', SKY), gleam('M-12 244q-2 -10 4 -20', 5));
const medal = draw =>
  draw.cord('M0 130C-90 50 -40 0 0 0S90 50 0 130', PINK, 16) +
  draw(motif(STAR, 0, 180, 160, SUN)) +
  smile(draw, 0, 178, 0.28);
const earrings = draw =>
  draw.cord('M-54 50Q-50 20 0 0Q50 20 54 50', SUN, 8) +
  both(
    side =>
      gem(draw, side * 54, 62, 15, PAPER) +
      gem(draw, side * 54, 94, 19, SUN) +
      draw.on(side * 54, 112)(path('M0 0C60 70 34 100 0 100S-60 70 0 0Z', MINT), gleam('M-18 70Q-18 54 -8 42')),
  );
const key = draw =>
  draw.cord('M0 40C-30 20 -16 0 0 0S30 20 0 40', CHERRY, 6) +
  draw(
    rect(-12, 120, 24, 140, 10, SUN) +
      rect(0, 200, 46, 20, 6, SUN) +
      rect(0, 234, 54, 20, 6, SUN) +
      puff(0, 90, 42, 42, 5, SUN),
  ) +
  draw.small(motif(HEART, 0, 92, 52, CHERRY));

// ---------- on the floor and on the wall ----------
// Its trays are free, so that it hides nothing that stands on them
const stand = draw =>
  draw(path(whole('M0 -290L8 -290L9 -60Q14 -20 66 0L0 0'), SUN)) +
  draw.cord(pair('M0 -60Q80 -50 84 -112'), SUN, 11) +
  both(side => draw(rect(side * 84 - 62, -128, 124, 20, 10, PINK))) +
  draw(motif(HEART, 0, -304, 70, CHERRY), gleam('M-22 -314q2 -10 10 -10', 5));
const bracelet = draw =>
  pearls(draw, 11, t => polar(56, t * 360 - 90), 19, [MANGO, BUTTER]) + blossom(draw.on(0, -58, 1.3), SKY);
const snowGlobe = draw =>
  draw(
    circle(0, -96, 66, SKY),
    rect(-70, -54, 140, 40, 0, ICE),
    spots(PAPER, -50, -96, 5, -42, -68, 4, -34, -130, 5, 34, -130, 5, 50, -96, 5, 42, -68, 4),
  ) +
  draw.small(circle(0, -62, 23, PAPER)) +
  draw.small(circle(0, -100, 25, PAPER)) +
  draw.small(rect(-14, -142, 28, 22, 3, GRAPE) + rect(-24, -126, 48, 9, 4, GRAPE)) +
  draw.small(rect(-21, -82, 42, 10, 5, CHERRY)) +
  smile(draw, 0, -102, 0.2) +
  draw(path('M-44 -42H44L58 0H-58Z', GRAPE), star(0, -20, 26, SUN));
const sceptre = draw =>
  bracket(draw.on(0, 14), 0) +
  draw(
    rect(-9, -220, 18, 220, 9, SUN),
    stroke(
      steps(-170, -20, 30, y => `M-10 ${y}l20 -12`),
      GOLD,
      6,
    ),
  ) +
  gem(draw, 0, 0, 15, SKY) +
  draw(circle(0, -246, 46, SKY)) +
  smile(draw, 0, -250, 0.24, 'calm') +
  HATS.crown(draw.on(0, -214, 0.5)) +
  draw.small(bow(0, -188, 92, PINK));
const mask = draw =>
  bracket(draw, 34) +
  draw.cord('M56 -190L40 0', SUN, 9) +
  each(
    [
      [-26, MINT],
      [22, SUN],
      [-2, SKY],
    ],
    (turn, fill) =>
      draw.on(0, -226, 1, turn)(path('M0 0Q-34 -60 0 -110Q34 -60 0 0Z', fill), stroke('M0 0V-80', PAPER, 4)),
  ) +
  draw(
    path(whole('M0 -226Q40 -244 82 -246C84 -170 30 -156 0 -186'), PINK),
    mirrored(put(38, -206, 1, -16, ellipse(0, 0, 21, 13, INK))),
  ) +
  gem(draw, 0, -226, 12, PAPER);
const chest = draw =>
  draw(
    path('M-100 -110L-90 -196Q0 -230 90 -196L100 -110Z', BROWN),
    path('M-78 -110L-72 -182Q0 -206 72 -182L78 -110Z', CHERRY),
  ) +
  draw(puff(0, -118, 78, 30, 11, SUN), twinkle(-10, -134, 12)) +
  gem(draw, -46, -130, 16, SKY) +
  gem(draw, 36, -138, 17, LEAF) +
  draw(
    rect(-108, -112, 216, 112, 14, BROWN),
    mirrored(rect(70, -114, 20, 120, 0, SUN)),
    rect(-110, -114, 220, 16, 0, SUN),
  ) +
  smile(draw, 0, -62, 0.34, 'laughing');
const admirer = princess({
  mood: 'amazed',
  gaze: [1, -0.8],
  tilt: 7,
  arms: [50, 108],
  ears: [40, 16],
  hat: [WIGS.plaits, HATS.crown],
});

const showcase =
  soft(GOLD, rect(2, 2, 470, 330, 30, tones(GOLD).wall)) +
  alcove(14, 14, 446, 154, PINK) +
  alcove(14, 180, 446, 140, PINK) +
  each(
    [
      [126, 44],
      [348, 50],
      [190, 204],
      [372, 206],
    ],
    (x, y) => twinkle(x, y, 9),
  );
const HOOKS = [112, 284, 455, 627];
const rail =
  soft(GRAPE, rect(2, 6, 735, 40, 20, PAPER)) +
  each([198, 370, 541], x => heart(x, 26, 20, tones(PINK).mid)) +
  soft(
    GOLD,
    each(HOOKS, x => rect(x - 5, 26, 10, 34, 5, tones(GOLD).soft) + circle(x, 26, 12, tones(GOLD).soft)),
  );

const glass = box(centred, 396, 474, 334),
  hooks = box(centred, 150, 739, 63),
  trays = box(272, 770, 280, 340);
const upper = k => on(glass, 15 + k * 111, 166, 111, 140),
  lower = k => on(glass, 15 + k * 89, 318, 89, 124),
  onHook = k => hung(hooks, HOOKS[k] - 84, 34, 168, 200);

module.exports = {
  medal,
  crown,
  diamond,
  oyster,
  key,
  chest,
  snowGlobe,
  ring,
  background:
    room(GRAPE, { floorAt: 930, pattern: 'stars', lower: 'panels', lowerAt: 780, floorKind: 'checks' }) +
    valance(70, GRAPE, PINK),
  hollow: '#A98FD0',
  stills: [
    ['btm_41', showcase, glass],
    ['btm_42', rail, hooks],
  ],
  table: [
    [oyster, lower(3)],
    [egg, upper(1)],
    [ring, lower(0)],
    [butterfly(SKY, PAPER), upper(3)],
    [ruby, lower(1)],
    [emerald, lower(4)],
    [slipper, upper(2)],
    [crown, upper(0)],
    [diamond, lower(2)],
    [necklace, onHook(0)],
    [medal, onHook(1)],
    [earrings, onHook(2)],
    [bracelet, on(trays, 10, 222, 112, 120)],
    [snowGlobe, on(trays, 158, 222, 112, 134)],
    [stand, trays],
    [sceptre, box(14, 420, 116, 300)],
    [mask, box(626, 430, 138, 290)],
    [admirer, box(10, 750, 256, 365)],
    [chest, box(560, 910, 200, 200)],
    [key, onHook(3)],
  ],
  card: closeUp(['#DCCBF8'], [portrait({ mood: 'amazed', gaze: [1, 0.6], tilt: 6 }), 76, 2, 170], [crown, 144, 96, 96]),
};
