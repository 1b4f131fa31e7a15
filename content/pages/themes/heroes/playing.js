// Heroes who sing, drum and paint.
const { INK, PAPER, path, circle, ellipse, rect } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, CREAM } = require('../../../look/pen');
const { pen, both, polar, whole, limb, put, puff, motif } = require('../../../look/pen');
const { mouth, face } = require('../../../look/cast');
const { PATTERN } = require('../../../look/wardrobe');
const { BOARDS, WOOD, BROWN, GOLD, SILVER } = require('../../scenery');
const { draw, page, air, floor, hill, star, heart, thread } = require('../../scenery');
const { head, friend, BEAKED } = require('../../drawings/cast');
const { duckling } = require('../../drawings/creatures');
const { crease } = require('../../drawings/marks');
const { note } = require('../../drawings/toys');

function guide() {
  const [COAT, SKIN] = [BOARDS, '#FFE3BD'],
    body = pen(330, 724),
    skull = body.on(0, -366, 1.04, -2),
    back = body.on(56, -336),
    pencil = (fill, i) => {
      const angle = 6 + i * 25,
        [x, y] = polar(1, angle - 90);
      return back.on(
        x * 96,
        y * 138,
        1,
        angle * 0.92 + 12,
      )(path('M-64 0L-11 -174Q0 -188 11 -174L64 0Z', SKIN), path('M-70 -102Q0 -124 70 -102V-200H-70Z', fill));
    };
  const brush = pen(92, 560, 1, -14),
    pot = pen(640, 716);
  return page(
    air(),
    hill(690, 20),
    [CHERRY, GOLD, LEAF, SKY, GRAPE, PINK].map(pencil),
    back(
      path(
        'M-150 -130L-128 -188L-96 -160L-62 -210L-24 -184L8 -202L34 -164L72 -176L82 -132L120 -124L112 -82L144 -58L126 -20' +
          'L150 16L126 46L142 84L108 104L112 146L70 150L60 194L-40 200Z',
        BROWN,
      ),
    ),
    both(side => body(path(limb([side * 50 - 6, -60], [side * 50 - 6, -20], [side * 76 - 12, -22], 56), SKIN))),
    body(path(limb([-70, -190], [-140, -190], [-220, -160], 54), COAT)),
    body(path(limb([66, -196], [128, -170], [140, -104], 54), COAT)),
    body(path(whole('M0 -240L66 -240C104 -190 116 -120 98 -80Q80 -44 0 -44'), COAT), ellipse(-16, -120, 58, 50, CREAM)),
    body(path(whole('M0 -230L76 -250L92 -212Q50 -176 0 -176'), SKY)),
    skull(
      path(
        'M-126 -46Q-136 -20 -150 -8Q-164 2 -182 2C-206 4 -212 34 -192 46Q-178 54 -168 74C-142 118 -90 138 0 138' +
          'C80 138 126 112 128 50Q128 10 108 -30Q100 -54 86 -66C70 -108 4 -122 -14 -76L-35 -44L-56 -74' +
          'C-68 -110 -114 -92 -126 -46Z',
        SKIN,
      ),
    ),
    skull(circle(106, -66, 38, COAT)),
    skull.flat(ellipse(-194, 6, 21, 18, INK)),
    face(skull.on(-44, 16, [0.86, 1]), { mood: 'laughing', iris: WOOD, gap: 64, mouthAt: false }),
    mouth(skull.on(-114, 66, 0.8, 10), { kind: 'wide' }),
    brush(rect(-18, -74, 36, 200, 18, GOLD)),
    brush(path('M0 -66C-50 -70 -40 -126 4 -152C8 -126 56 -76 0 -66Z', CHERRY)),
    body(circle(-228, -156, 32, SKIN)),
    pot(path('M-62 -104L-48 0H48L62 -104Z', SKY)),
    pot(ellipse(0, -106, 66, 24, CHERRY)),
  );
}

function band() {
  const drum = pen(320, 570),
    wing = side => {
      const own = pen(320 + side * 100, 464, 1, -side * 8, side < 0),
        stick = own.on(112, -20, 1, 32);
      return (
        stick(rect(-16, -110, 32, 120, 16, BOARDS)) +
        stick(circle(0, -116, 32, SKY)) +
        own(path('M0 -30C50 -50 110 -50 140 -30Q156 -4 128 2Q134 30 102 28Q96 56 60 46Q20 48 0 34Z', BUTTER))
      );
    };
  return page(
    air(ICE),
    hill(600, 30),
    both(wing),
    draw(ellipse(320, 490, 130, 130, BUTTER)),
    head(pen(326, 256, 0.98, 7), 'chick', { ...BEAKED, eyesAt: -14 }),
    drum(
      path('M-170 0V110Q0 190 170 110V0Z', CHERRY),
      path('M-170 20L-114 150L-58 40L0 170L58 40L114 150L170 20V0H-170Z', PAPER),
    ),
    drum(ellipse(0, -4, 178, 52, CREAM)),
    note(pen(80, 140, 0.95, -12), PINK),
    note(pen(560, 130, 0.95, 6)),
    note(pen(660, 460, 0.9, 10), CHERRY),
    duckling(pen(640, 670, 1, 0, true)),
  );
}

function stage() {
  const stand = pen(350, 676, 0.76),
    mike = pen(564, 486, 1, 8),
    curtain = half =>
      half(path('M200 -20H400V660H290Q290 500 340 400Q220 260 200 -20Z', GRAPE), crease('M290 40Q300 220 350 320')) +
      half(rect(318, 380, 90, 44, 22, GOLD));
  return page(
    air(BLUSH),
    floor(620),
    both(side => curtain(pen(375, 0, 1, 0, side < 0))),
    draw(path(`M0 -20V36${'q62.5 60 125 0'.repeat(6)}V-20Z`, CHERRY)),
    thread('M552 560q-6 30 24 36t10 60'),
    mike(path('M-24 -80H24L16 76Q0 86 -16 76Z', SKY)),
    mike(circle(0, -116, 44, SILVER), crease('M-16 -142v30M16 -142v30M-28 -127h56')),
    mike(rect(-38, -100, 76, 34, 14, GOLD)),
    friend(stand, 'cat', {
      mood: 'laughing',
      tilt: -8,
      arms: [
        [-270, -290],
        [280, -244],
      ],
      legs: [4, 30],
      tail: false,
      feet: PINK,
      wear: dress =>
        dress(PATTERN.bell(190, -200, 7, MINT)) +
        dress(path(PATTERN.bodice(-296), SKY), motif(STAR, 0, -344, 84, BUTTER)),
    }),
    star(160, 690, 84, -10),
  );
}

function balloons() {
  const ROUND = whole('M0 -150C84 -150 130 -90 130 -20C130 60 60 128 12 138L24 166L0 166'),
    balloon = (draw, fill, mood, string) =>
      draw.flat(crease(`M0 166${string}`)) +
      draw(path(ROUND, fill), put(-62, -88, 1, -44, ellipse(0, 0, 36, 21, PAPER))) +
      face(draw.on(0, -10, 0.72), { mood }),
    rainbow = [CHERRY, MANGO, BUTTER, LEAF, ICE].map((fill, i) =>
      path(`M${35 + i * 40} 370a1 1 0 0 1 ${680 - i * 80} 0Z`, fill),
    );
  return page(
    air(),
    draw(...rainbow),
    both(side => draw(puff(375 + side * 262, 364, 92, 44, 8, PAPER))),
    balloon(pen(190, 508, 0.84, -12), GOLD, 'giggle', 'q-24 24 0 44t0 36'),
    balloon(pen(560, 508, 0.84, 12, true), GRAPE, 'wink', 'q-24 24 0 44t0 36'),
    balloon(pen(375, 356, 1.2), PINK, 'glad', 'q-26 36 0 70t0 70'),
    star(70, 70, 84, -10),
    star(680, 70, 84, 10),
    heart(66, 680, 76, -14),
    heart(684, 680, 76, 14),
  );
}

module.exports = { guide, band, stage, balloons };
