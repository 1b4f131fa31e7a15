// Morning at the waterhole.
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { PINK, BLUSH, LEAF, SKY, GRAPE, CREAM, darker, lighter } = require('../../../look/pen');
const { steps, each, both, mirrored, pair, put, puff } = require('../../../look/pen');
const { eye } = require('../../../look/cast');
const { wash, plane, grass, disc, birds, peak } = require('../../../look/outdoors');
const { beast } = require('../beast');
const { fromRight, centred, standingOn, box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { BROWN, BARK, SLATE, CORAL, strand, spots, dottedAbout, mirror, puddle } = require('../../../look/shapes');
const { horse } = require('./farm');

const tassel = (coat, tip) => draw =>
  draw(strand(coat, [116, -136, 13], [160, -130], [154, -84, 10])) +
  draw(path('M154 -96C178 -78 168 -54 152 -48C138 -60 134 -80 154 -96Z', tip));
const roundEars =
  (coat, inside, x = 56, y = -56, r = 24) =>
  head =>
    head(mirrored(circle(x, y, r, coat)), mirrored(circle(x, y, r * 0.55, inside)));
const backStripes = colour =>
  each([0, 38, 76], x => path(`M${x} -184h24Q${x + 26} -130 ${x + 10} -96Q${x} -140 ${x} -184Z`, colour)) +
  path('M130 -110Q104 -108 88 -88Q110 -84 130 -90Z', colour);

// With shaggy hair and long tusks it is a mammoth
const trunked = ({ coat, inEar, ear = 1, tusk = 1, over, hair }) =>
  beast({
    coat,
    hoof: lighter(coat),
    thick: 52,
    at: [-76, -160],
    size: 1.1,
    behind: tassel(coat, darker(coat)),
    over,
    ears: head =>
      both(side =>
        head.on(
          side * 56,
          -10,
          ear,
          0,
          side < 0,
        )(
          path('M0 -36C40 -84 96 -56 88 0C84 56 40 76 0 40Z', coat),
          path('M10 -20C40 -56 74 -40 68 0C64 38 40 48 10 26Z', inEar),
        ),
      ),
    eyes: [-14, 0.46],
    looks: { gap: 76, iris: SKY, mouthAt: false },
    top: head =>
      head.small(
        mirrored(strand(PAPER, [30, 42, 16], [38 + 6 * tusk, 52 + 22 * tusk], [40 + 24 * tusk, 72 - 2 * tusk, 8])),
      ) +
      head.cut(
        'M-200 -100H-70V22H200V200H-200Z',
        head(
          strand(coat, [0, 4, 44], [4, 104], [-56, 102, 30], [-104, 98], [-108, 52, 26]),
          stroke('M-14 44h26M-18 64l24 6', darker(coat), 4),
        ),
      ) +
      (hair?.(head) ?? ''),
  });
const elephant = trunked({ coat: '#8FC4F2', inEar: BLUSH });
const giraffe = beast({
  coat: '#FFD25E',
  hoof: BARK,
  legs: 84,
  thick: 32,
  at: [-72, -400],
  size: 0.94,
  neck: path('M-92 -110L-94 -390H-36Q-24 -220 30 -170Z', '#FFD25E'),
  behind: draw =>
    tassel('#FFD25E', BROWN)(draw) + draw(steps(-340, -200, 28, y => circle(-26 + (y + 340) ** 2 / 700, y, 17, BROWN))),
  marks: spots(
    '#E5893C',
    -78,
    -296,
    17,
    -42,
    -258,
    16,
    -76,
    -216,
    18,
    -30,
    -186,
    17,
    -56,
    -130,
    22,
    14,
    -134,
    24,
    74,
    -146,
    20,
    100,
    -96,
    18,
    46,
    -82,
    19,
    -14,
    -76,
    14,
  ),
  ears: head =>
    head(mirrored(rect(18, -112, 14, 60, 6, '#FFD25E'), circle(25, -112, 15, BROWN))) +
    head(
      path(pair('M62 -42Q104 -70 122 -44Q104 -8 68 -12Z'), '#FFD25E'),
      path(pair('M78 -35Q98 -50 109 -41Q98 -22 79 -23Z'), BLUSH),
    ),
  features: head => head.small(ellipse(0, 42, 56, 34, CREAM)),
  eyes: [-16, 0.46],
  looks: { iris: LEAF, lashes: true, gaze: [-0.5, 0.6], mouthAt: 120, cheek: 'none', nostrils: [40, 96, BROWN] },
});
const zebra = horse({
  coat: PAPER,
  mane: SLATE,
  muzzle: '#B9AFCA',
  marks:
    backStripes(SLATE) +
    stroke('M-96 -112L-30 -140M-90 -76L-44 -88M-76 -30H-36M78 -30H118M-30 -176L-20 -100', SLATE, 13),
  patches: path(pair('M70 -34L44 -34L70 -16ZM70 8L40 20L70 26Z'), SLATE),
});
const lion = beast({
  coat: '#FFC568',
  hoof: CREAM,
  behind: tassel('#FFC568', '#D9662C'),
  size: 0.92,
  tilt: 6,
  ears: head => head(puff(0, 0, 104, 98, 12, '#E5732C')) + roundEars('#FFC568', CORAL)(head),
  patches: ellipse(0, 38, 42, 32, CREAM),
  eyes: [-6, 0.48],
  looks: { mood: 'laughing', iris: LEAF, nose: BARK },
});
const hippo = beast({
  coat: '#B99BEA',
  hoof: '#E0D0FA',
  thick: 50,
  legs: -12,
  at: [-76, -150],
  behind: draw => draw(strand('#B99BEA', [116, -130, 18], [146, -126], [146, -156, 8])),
  marks: spots('#A582E0', 70, -146, 12, 96, -124, 8, 66, -118, 6),
  ears: roundEars('#B99BEA', BLUSH, 52, -62, 19),
  features: head => head(rect(-88, 0, 176, 92, 46, '#D6C0F6')),
  eyes: [-26, 0.42],
  looks: { mood: 'laughing', mouthAt: 160, mouthSize: 1.3, teeth: true, cheek: 'none', nostrils: [84, 116, GRAPE] },
});
const flamingo = draw =>
  draw.cord('M10 -130V0H-20M24 -130L66 -76L14 -60', '#F2788F', 9) +
  draw(
    strand(PINK, [-40, -170, 40], [-70, -210], [-30, -256, 28], [0, -290], [-20, -320, 28]) +
      path('M-60 -170C-50 -230 40 -226 100 -206C96 -140 50 -116 0 -118C-40 -118 -62 -140 -60 -170Z', PINK),
  ) +
  draw.small(path('M-14 -180Q30 -200 72 -184Q56 -140 14 -144Q-18 -152 -14 -180Z', BLUSH)) +
  draw(path('M-56 -346Q-108 -340 -102 -288Q-84 -312 -52 -312Z', CREAM), circle(-104, -292, 24, SLATE)) +
  draw(circle(-26, -336, 42, PINK), ellipse(-14, -316, 12, 8, '#F2516C')) +
  eye(draw.on(-32, -342, 0.42), { lashes: true, side: 1 });

const acacia = (x, y, scale) =>
  put(
    x,
    y,
    scale,
    0,
    stroke('M0 0V-60L-50 -120M0 -60L44 -124M0 -80V-130', '#DDBB94', 13),
    puff(0, -140, 110, 22, 13, '#CFDCA0'),
    puff(10, -166, 62, 16, 9, '#D9E4AC'),
  );
const dryGrass = (x, y, scale) =>
  put(x, y, scale, 0, stroke('M0 0V-38M-10 0Q-12 -20 -26 -30M10 0Q12 -20 26 -30', '#C9C67C', 6));
const background =
  wash(['#FFD2AE', '#FFEFD2'], 0, 230) +
  disc(270, 90, 48, '#FFFBE6') +
  peak(500, 236, 0.56, '#E6C6C4') +
  birds(620, 50, '#EBBF9C') +
  plane(230, [20, 26, 16, 20, 14, 30, 20], '#DCE0A0') +
  acacia(70, 330, 0.9) +
  acacia(440, 270, 0.5) +
  acacia(790, 290, 1.1) +
  plane(370, [10, 20, 36, 30, 14, 24, 10], '#E9DE98') +
  ellipse(290, 414, 170, 26, '#DACB82') +
  dottedAbout(dryGrass, 110, 420, 1, 450, 432, 1.1, 400, 336, 0.7, 700, 350, 0.8, -30, 470, 1) +
  plane(560, [40, 10, 30, 50, 30, 20, 40], '#F3DD9C') +
  plane(860, [10, 40, 30, 10, 30, 40, 10], '#EFD48E') +
  puddle(500, 1030, 2, '#F8EBC4') +
  puddle(500, 1030, 1.8, '#BDE9EC') +
  grass(440, '#DCC078', '#FFF6D8');

module.exports = {
  zebra,
  hippo,
  elephant,
  lion,
  trunked,
  roundEars,
  backStripes,
  savanna: {
    background,
    hollow: '#CFA45E',
    table: [
      [mirror(elephant), box(14, 440, 410, 300)],
      [mirror(zebra), box(150, standingOn(419), 240, 260)],
      [mirror(lion), box(8, 730, 270, 230)],
      [giraffe, box(fromRight(4), 190, 310, 570)],
      [flamingo, box(578, 776, 170, 300)],
      [mirror(hippo), box(centred, 905, 330, 215)],
    ],
    card: closeUp(['#FFE3B8', '#F3DD9C'], [lion, 122, 10, 250]),
  },
};
