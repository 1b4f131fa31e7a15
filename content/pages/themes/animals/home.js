// The animals that live with us, or in the wood behind the house.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, LEAF, MINT, ICE, CREAM } = require('../../../look/pen');
const { pen, each, both, mirrored, pair, whole, limb } = require('../../../look/pen');
const { FRIENDS, eye, face } = require('../../../look/cast');
const { DUSK, WALL, BOARDS, WOOD, BROWN, draw, page, air, floor, hill, moon, star, thread } = require('../../scenery');
const { head, friend } = require('../../drawings/cast');
const { bird, butterfly } = require('../../drawings/creatures');
const { fourLegs } = require('../../drawings/fourLegs');
const { crease } = require('../../drawings/marks');
const { leaf, toadstool, fir, branch } = require('../../drawings/plants');

const melon = at =>
  at(
    path('M-96 -70A96 96 0 0 0 96 -70Z', LEAF),
    circle(0, -74, 66, CHERRY),
    each(
      [
        [-30, -48],
        [0, -34],
        [30, -48],
      ],
      (x, y) => ellipse(x, y, 5, 8, INK),
    ),
  );
const basket = at =>
  at(path('M-88 -110C-96 -270 96 -270 88 -110H54C60 -222 -60 -222 -54 -110Z', WOOD)) +
  at(path(whole('M0 -100L94 -100L78 -16Q74 0 56 0L0 0'), BOARDS), crease('M-100 -48H100')) +
  at(rect(-106, -128, 212, 40, 20, WOOD));
function picnic() {
  return page(
    air(),
    hill(500, 20),
    draw(
      path('M110 560H640L724 720H26Z', PAPER),
      path('M0 560H176L140 640H0ZM750 560H574L610 640H750ZM140 640H610L650 730H100Z', BLUSH),
    ),
    basket(pen(590, 680, 0.94)),
    friend(pen(270, 640, 0.9), 'bear', {
      sitting: true,
      mood: 'laughing',
      gaze: [1, 0],
      tilt: -8,
      tail: false,
      inEar: FRIENDS.bear.belly,
      arms: [50, [290, -330]],
      holds: [null, paw => melon(paw.on(50, -16, 1.1, 18))],
    }),
    butterfly(pen(620, 116, 0.9, 14)),
  );
}

const catWindow = at =>
  at(rect(-130, -120, 260, 240, 16, ICE), crease('M0 -120V120M-130 0H130')) +
  at(path(pair('M50 -130L160 -130L160 120L104 120Q104 60 120 30C70 0 50 -70 50 -130Z'), PINK)) +
  at(rect(-176, 110, 352, 38, 19, WOOD));
function cat() {
  const { coat } = FRIENDS.cat;
  return page(
    air(WALL),
    floor(590),
    catWindow(pen(540, 150, 0.96)),
    draw(
      path(limb([170, 440], [30, 380], [92, 210], 56), coat),
      circle(104, 190, 66, CREAM),
      stroke('M30 326L120 316', MANGO, 40),
    ),
    fourLegs(draw, {
      coat,
      trunk: path('M110 480C110 390 200 380 290 430L440 500C450 600 380 630 310 616C240 600 110 590 110 480Z', coat),
      far: [
        [[210, 540], [206, 600], [198, 660], 90, 66],
        [[420, 550], [560, 560], [606, 450], 70, 64],
      ],
      near: [
        [[166, 510], [120, 590], [130, 664], 104, 66],
        [[340, 570], [350, 680], [430, 672], 80, 66],
      ],
      farMarks: crease('M190 692v-20M212 690v-20M590 430l4 20M614 428l-2 20'),
      marks: crease('M122 696v-20M144 696v-20M462 664h-22M460 686h-20'),
    }),
    head(pen(350, 420, 0.98, -8), 'cat', { gaze: [1, 0.5], mood: 'laughing' }),
    thread('M620 710Q540 736 490 722'),
    pen(640, 640)(
      circle(0, 0, 80, MINT),
      crease('M-70 -50Q10 -30 40 80M-40 -80Q50 -50 76 40M-78 30Q-50 0 -12 -14M-40 76Q-20 46 20 32'),
    ),
  );
}

function deerHead(at, coat) {
  return (
    at(
      mirrored(
        path(limb([44, -90], [60, -160], [108, -204], 40, 32), CREAM),
        path(limb([62, -140], [110, -134], [144, -156], 32), CREAM),
        path(limb([66, -156], [44, -180], [44, -214], 32), CREAM),
      ),
    ) +
    at(
      path(pair('M90 -50C110 -112 180 -112 214 -90C206 -30 150 0 100 -10Z'), coat),
      path(pair('M108 -36C126 -80 160 -84 184 -76C170 -42 140 -28 108 -36Z'), BLUSH),
    ) +
    at(
      path(whole('M0 -110C80 -110 120 -60 120 0C120 60 70 84 46 112Q30 128 0 128'), coat),
      ellipse(0, 104, 66, 72, CREAM),
    ) +
    face(at.on(0, -4, 0.82), { nose: INK, mouthAt: 92, lashes: true, gaze: [-0.8, 0.3] })
  );
}
function deer() {
  const coat = '#E3A066';
  return page(
    air(),
    hill(500, 10),
    fir(pen(96, 500, 0.72)),
    draw(path('M240 470C200 460 180 420 190 384C240 390 266 420 270 450Z', CREAM)),
    fourLegs(draw, {
      coat,
      hoof: BROWN,
      trunk: path(
        'M220 500C220 420 310 420 420 426L440 340H540C550 400 566 440 556 490C546 570 460 576 390 570C310 580 220 580 220 500Z',
        coat,
      ),
      far: [
        [[320, 540], [330, 610], [346, 676], 64, 42],
        [[520, 510], [640, 510], [616, 596], 56, 42],
      ],
      near: [
        [[274, 520], [236, 600], [246, 686], 96, 44],
        [[486, 530], [490, 610], [490, 686], 76, 44],
      ],
      marks: each(
        [
          [290, 474],
          [346, 500],
          [392, 466],
        ],
        (x, y) => circle(x, y, 19, CREAM),
      ),
    }),
    deerHead(pen(486, 264, 1, 6), coat),
    toadstool(pen(112, 712)),
    bird(pen(140, 130, 1, -10), CHERRY),
  );
}

function owl() {
  const at = pen(375, 380, 1, -4),
    wing = (side, turn) =>
      at.on(
        side * 130,
        10,
        1,
        -side * turn,
        side < 0,
      )(
        path('M0 -40C70 -70 150 -60 200 -30Q206 6 160 12Q170 54 116 54Q116 96 60 88Q30 116 -10 96Z', BROWN),
        crease('M160 12L110 -4M116 54L74 26M60 88L36 52'),
      );
  return page(
    air(DUSK),
    moon(100, 100),
    star(660, 90, 100, 10),
    star(84, 530, 84, -10),
    star(664, 480, 90, 16),
    leaf(pen(590, 630, 0.86, 130)),
    leaf(pen(190, 630, 0.8, -140)),
    branch(draw, [-40, 640], [330, 590], [680, 620]),
    wing(-1, 14),
    wing(1, 40),
    at(
      path(
        whole(
          'M0 -250Q60 -250 96 -236Q130 -270 166 -278Q176 -230 156 -186C190 -130 176 -70 170 -20C190 130 110 216 0 216',
        ),
        WOOD,
      ),
      ellipse(0, 108, 112, 112, CREAM),
      crease('M-66 70q22 30 44 0q22 30 44 0q22 30 44 0M-44 126q22 30 44 0q22 30 44 0'),
    ),
    at(both(side => circle(side * 70, -116, 80, PAPER))),
    both(side => eye(at.on(side * 72, -118, 1.45), { side, gaze: [0.3, 0] })),
    at(path(whole('M0 -84Q24 -84 32 -62Q24 -26 0 -10'), MANGO)),
    both(side => at(path(`M${side * 62 - 42} 214q0 -28 42 -28t42 28q0 34 -28 24q-14 16 -28 0q-28 10 -28 -24Z`, MANGO))),
  );
}

module.exports = { teddy_picnic: picnic(), cat_window: cat(), deer_forest: deer(), owl_night: owl() };
