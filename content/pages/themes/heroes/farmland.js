// Heroes of meadow, farm and vegetable bed.
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, MANGO, BUTTER, GRAPE, pen, each, whole, limb } = require('../../../look/pen');
const { FRIENDS } = require('../../../look/cast');
const { WOOD, BROWN, TYRE, draw, page, air, hill, thread } = require('../../scenery');
const { head, friend } = require('../../drawings/cast');
const { snail } = require('../../drawings/creatures');
const { fourLegs } = require('../../drawings/fourLegs');
const { COATS, cowHead, pigHead } = require('../../drawings/heads');
const { crease } = require('../../drawings/marks');
const { leaves, flower, bloom, carrot } = require('../../drawings/plants');
const { happyCloud } = require('../../drawings/weather');

function honey() {
  const body = pen(262, 376, 1, -14),
    pot = pen(430, 606, 0.92, -6),
    { coat } = FRIENDS.bee,
    wing = turn =>
      body.on(10, -90, 1, turn)(path('M0 0C-90 -70 -80 -210 0 -210C80 -210 90 -70 0 0Z', PAPER), crease('M0 -50V-140'));
  return page(
    air(),
    hill(610, 10),
    wing(8),
    wing(-38),
    body(path('M-160 -36L-226 -4Q-234 0 -226 4L-160 36Z', TYRE)),
    pot(stroke('M-56 -10C-64 -110 64 -110 56 -10', WOOD, 32)),
    pot(
      path(whole('M0 -10L60 -10C104 30 100 124 50 130L0 130'), MANGO),
      path('M-100 -20H100V40Q80 66 56 46Q46 100 20 54Q0 40 -14 70Q-40 94 -50 46Q-76 60 -100 40Z', BUTTER),
    ),
    pot(rect(-86, -30, 172, 38, 19, MANGO)),
    draw(path(limb([330, 450], [344, 524], [414, 526], 48), coat)),
    body(ellipse(0, 0, 176, 130, coat), stroke('M-84 -140Q-130 0 -84 140M20 -140Q-26 0 20 140', TYRE, 52)),
    head(pen(498, 290, 0.98, 7), 'bee', { gaze: [0.2, 0.2] }),
    thread('M126 680v80'),
    bloom(pen(124, 624, 0.66, -10), PINK),
    flower(pen(664, 722), GRAPE),
  );
}

const cow = at =>
  at.flat(crease('M190 -210Q240 -200 236 -130')) +
  at(path('M236 -140C274 -110 256 -76 234 -68C212 -84 206 -114 236 -140Z', BROWN)) +
  fourLegs(at, {
    coat: PAPER,
    hoof: BROWN,
    trunk: rect(-136, -286, 340, 210, 96, PAPER),
    far: [
      [[-90, -120], [-106, -80], [-110, -30], 60, 54],
      [[80, -120], [72, -80], [66, -30], 60, 54],
    ],
    near: [
      [[-26, -130], [-26, -70], [-26, -16], 72, 56],
      [[152, -150], [158, -80], [154, -16], 84, 56],
    ],
    marks:
      path('M50 -300H190V-240C160 -190 140 -224 112 -206C70 -186 40 -250 50 -300Z', BROWN) +
      ellipse(60, -140, 44, 30, BROWN),
  }) +
  cowHead(at.on(-100, -306, 0.92, -7));
const pig = at =>
  at.flat(crease('M-118 -96c-30 -6 -40 -30 -30 -48c8 -14 30 -8 26 8')) +
  at(
    path(
      'M-124 -70C-124 -170 90 -170 90 -70V0Q66 14 42 0V-26Q-10 -16 -58 -28V0Q-82 14 -106 0Q-112 -34 -124 -70Z',
      COATS.pig,
    ),
  ) +
  pigHead(at.on(50, -124, 0.64, 8), { mood: 'giggle', mouthAt: 116, mouthSize: 0.85 });
const farm = () =>
  page(
    air(),
    happyCloud(pen(130, 110)),
    pen(628, 266)(
      path(whole('M0 -220L66 -184L96 -120L96 60L0 60'), CHERRY),
      rect(-52, -96, 104, 160, 0, PAPER) + circle(0, -150, 22, BUTTER),
      crease('M-52 -96L52 8M52 -96L-52 8'),
    ),
    hill(290, 40),
    draw(ellipse(166, 696, 146, 40, WOOD)),
    cow(pen(478, 606)),
    pig(pen(146, 708, 0.88)),
  );

function carrotBed() {
  const burrow = pen(470, 610),
    crumb = (x, y, turn) => pen(x, y, 1, turn)(path('M-28 6Q-24 -26 4 -24Q34 -18 26 10Q6 26 -28 6Z', BROWN));
  return page(
    air(),
    hill(490, 30),
    carrot(pen(146, 360, 1.7, -8)),
    burrow(ellipse(0, 0, 240, 50, TYRE)),
    friend(burrow.on(0, 66, 0.9, 4), 'hamster', {
      mood: 'laughing',
      gaze: [-0.8, 0],
      tilt: 2,
      arms: [
        [-300, -250],
        [230, -220],
      ],
      legs: false,
      tail: false,
    }),
    burrow(path('M-490 -50Q-330 -50 -240 -4C-230 66 230 66 240 -4L300 -20V160H-490Z', WOOD)),
    each(
      [
        [300, 680, 0],
        [372, 706, 40],
        [676, 664, 160],
      ],
      crumb,
    ),
    snail(pen(130, 724, 0.92)),
    leaves(pen(560, 740, 0.76)),
  );
}

module.exports = { honey, farm, carrotBed };
