// The farm, with a path from the barn to the pig's puddle.
const { PAPER, LAND, mix, path } = require('../../../../tools/contentkit/drawing/recipes');
const { circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, MINT, SKY, GRAPE, darker } = require('../../../look/pen');
const { each, mirrored, pair, whole, put, puff, motif } = require('../../../look/pen');
const { face, friend } = require('../../../look/cast');
const { tuft, bloom, meadow } = require('../../../look/places');
const { disc, barn, fence } = require('../../../look/outdoors');
const { beast } = require('../beast');
const { fromRight, standingOn, box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, BROWN, BARK, SILVER, CORAL, strand, spots, dottedAbout, puddle } = require('../../../look/shapes');

const cow = beast({
  coat: PAPER,
  hoof: BARK,
  behind: draw =>
    draw(strand(PAPER, [116, -136, 12], [152, -130], [148, -84, 10])) +
    draw(path('M148 -94C172 -76 162 -52 146 -46C132 -58 128 -78 148 -94Z', BROWN)),
  marks: path(
    'M30 -182C70 -182 104 -174 118 -148C108 -118 84 -132 68 -118C42 -106 18 -144 30 -182ZM10 -92C30 -108 62 -92 54 -70C44 -50 -8 -58 10 -92Z',
    BROWN,
  ),
  over: draw =>
    draw.small(
      strand(CHERRY, [-84, -104, 16], [-44, -72], [-4, -132, 16]),
      circle(-52, -58, 6, '#DF9426'),
      path('M-72 -60Q-68 -94 -52 -94T-32 -60Z', SUN),
    ),
  ears: head =>
    head(mirrored(strand('#FFD98A', [34, -54, 26], [56, -66], [52, -92, 12]))) +
    head(
      path(pair('M62 -42Q104 -62 120 -30Q100 0 68 -12Z'), BROWN),
      path(pair('M78 -33Q98 -44 107 -29Q96 -16 79 -21Z'), BLUSH),
    ),
  patches: path('M18 -70C54 -70 84 -36 84 0C48 16 2 -8 18 -70Z', '#D9A273'),
  features: head => head.small(puff(-4, -66, 20, 10, 6, BROWN), ellipse(0, 40, 58, 35, '#FFC4C9')),
  eyes: [-16, 0.47],
  looks: { iris: BROWN, lashes: true, gaze: [-0.6, 0], mouthAt: 116, cheek: 'none', nostrils: [47, 90, '#D9678A'] },
});
const pig = beast({
  coat: '#FFB0BE',
  hoof: '#D9678A',
  tilt: 8,
  behind: draw => draw(strand('#FFB0BE', [118, -128, 12], [166, -124], [156, -156, 12], [132, -170], [140, -142, 10])),
  marks: spots('#CF9660', 66, -92, 18, 38, -72, 7, 92, -118, 6),
  ears: head =>
    head(
      path(pair('M24 -60Q52 -104 88 -90Q96 -56 68 -26Z'), '#FFB0BE'),
      path(pair('M44 -62Q60 -84 77 -79Q80 -62 68 -46Z'), '#F77F9C'),
    ),
  features: head => head.small(ellipse(0, 3, 30, 20, '#FF8FA6')),
  eyes: [-22, 0.46],
  looks: { mood: 'giggle', gap: 82, mouthAt: 116, cheek: CORAL, nostrils: [22, 54, '#B8436B'] },
});
// All scallops, so that her silhouette is woolly too
const sheep = beast({
  coat: '#F5D3AE',
  hoof: BARK,
  behind: draw => draw(puff(140, -134, 16, 16, 6, PAPER)),
  over: draw =>
    draw(
      puff(22, -116, 106, 66, 13, PAPER),
      stroke('M40 -136q14 14 28 0M70 -100q14 14 28 0M10 -88q14 14 28 0', SILVER, 5),
    ),
  ears: head => head(path(pair('M62 -30Q112 -34 118 14Q84 24 66 2Z'), '#F5D3AE')),
  features: head => head(puff(0, -60, 58, 24, 9, PAPER)),
  eyes: [4, 0.47],
  looks: { mood: 'calm', iris: SKY, nose: '#F2788F', lashes: true },
});
// Pony and zebra are built alike
const horse = ({ coat, mane, muzzle, marks, patches = '', top }) =>
  beast({
    coat,
    top,
    hoof: mane,
    legs: 26,
    thick: 36,
    at: [-84, -246],
    tilt: 16,
    neck: path('M-92 -110L-104 -240L-36 -270L10 -160Z', coat),
    behind: draw =>
      draw(
        path('M112 -146C170 -176 186 -100 170 -44C140 -52 134 -92 118 -116Z', mane) +
          spots(mane, -36, -296, 27, -10, -264, 27, 4, -228, 27, 12, -194, 27),
      ),
    marks,
    skull: whole('M0 -68C44 -68 64 -42 66 0C66 30 60 40 56 62C54 92 30 102 0 102'),
    patches: patches + ellipse(0, 68, 66, 44, muzzle),
    ears: head =>
      head(
        path(pair('M20 -60Q20 -94 38 -108Q58 -84 50 -48Z'), coat),
        path(pair('M30 -62Q30 -82 38 -92Q47 -78 43 -56Z'), BLUSH),
      ),
    features: head => head.small(path('M-28 -62Q-8 -98 30 -68Q24 -38 -10 -36Q0 -52 -28 -62Z', mane)),
    eyes: [-8, 0.42],
    looks: { iris: BROWN, gap: 64, mouthAt: 166, cheek: 'none', nostrils: [46, 126, darker(darker(muzzle))] },
  });
const pony = horse({
  coat: '#E3A066',
  mane: BARK,
  muzzle: '#FFE3BD',
  marks: rect(22, -190, 66, 76, 24, SKY) + motif(HEART, 55, -146, 34, PAPER),
});
const rooster = draw =>
  draw(strand(GRAPE, [40, -86, 36], [110, -96], [104, -44, 18])) +
  draw(strand(SKY, [36, -92, 40], [100, -150], [122, -98, 20])) +
  draw(strand(MINT, [30, -96, 40], [54, -186], [104, -156, 22])) +
  draw(each([-22, 14], x => path(`M${x} -40h10V0h-30q0 -10 20 -11Z`, SUN))) +
  draw(spots(CHERRY, -62, -198, 18, -36, -210, 20, -10, -198, 18)) +
  draw(
    path('M-82 -130C-90 -204 12 -208 12 -136Q20 -108 62 -112C70 -50 30 -28 -10 -28C-66 -28 -88 -70 -82 -130Z', MANGO),
    path('M-90 -210H20V-112Q0 -96 -12 -108Q-26 -84 -44 -104Q-62 -84 -90 -104Z', '#FFF3B8'),
  ) +
  draw.small(
    path('M-14 -84Q20 -96 46 -86Q36 -46 4 -50Q-20 -58 -14 -84Z', '#E5732C'),
    ellipse(-38, -116, 8, 14, CHERRY),
  ) +
  face(draw.on(-38, -154, 0.29), { iris: MANGO, gap: 66, beak: SUN, mood: 'calm' });
const chick = draw => friend(draw, 'chick', { arms: [110, 70], mood: 'laughing', tilt: -8 });

const hay = (x, y, scale) =>
  put(
    x,
    y,
    scale,
    0,
    rect(-80, -84, 160, 84, 20, '#F5E2A6'),
    stroke('M-40 -80V-4M40 -80V-4', '#E6C98C', 7),
    stroke('M-22 -60h30M-8 -30h30M-68 -40h14M54 -54h14', '#FCF2CC', 5),
  );
const background =
  meadow(330) +
  disc(640, 110, 54, '#FFF3B8') +
  barn(500, 450, 1) +
  hay(690, 462, 0.62) +
  path(
    'M440 450H562Q550 600 430 700T250 1280H-110V1140Q60 800 300 680Q440 590 440 450Z',
    mix(LAND.sand, LAND.near, 0.25),
  ) +
  fence(-110, 580, 7) +
  puddle(180, 1050, 0.85, '#D9BC98', '#F3E4CC') +
  dottedAbout(tuft, 30, 640, 1.2, 730, 800, 1.2, 380, 1116, 1.2, 380, 560, 1) +
  bloom(26, 880, PINK) +
  bloom(410, 820, SUN) +
  bloom(744, 560, GRAPE) +
  bloom(340, 1080, PINK);

module.exports = {
  pony,
  rooster,
  horse,
  farm: {
    background,
    hollow: '#6FB287',
    table: [
      [cow, box(fromRight(0), standingOn(1110), 400, 320)],
      [pig, box(16, 850, 300, 250)],
      [sheep, box(12, 596, 296, 240)],
      [rooster, box(36, standingOn(497), 240, 260)],
      [chick, box(306, 626, 140, 170)],
      [pony, box(fromRight(5), 450, 310, 345)],
    ],
    card: closeUp(['#BFE6FB', '#B7E2B6'], [cow, 128, 14, 270]),
  },
};
