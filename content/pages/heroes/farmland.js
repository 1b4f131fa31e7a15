// Heroes of meadow, farm and vegetable bed.
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, GRAPE, pen, mirrored, pair, whole, limb, puff } = require('../../look/pen');
const { FRIENDS, face, head, friend } = require('../../look/cast');
const { WOOD, draw, page, air, hill, thread, flower } = require('../scenery');
const { TYRE, crease, snail, happyCloud, carrot, leaves } = require('./company');

const BROWN = '#A3694B';

function honey() {
  const body = pen(262, 376, 1, -14),
    pot = pen(430, 606, 0.92, -6),
    blossom = pen(130, 624, 0.96, -10),
    { coat } = FRIENDS.bee,
    wing = turn =>
      body.on(10, -90, 1, turn)(path('M0 0C-90 -70 -80 -210 0 -210C80 -210 90 -70 0 0Z', PAPER), crease('M0 -50V-140'));
  return page(
    air(),
    hill(670, 30),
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
    thread('M136 690v70'),
    blossom(puff(0, 0, 72, 72, 7, PINK), circle(0, 0, 48, BUTTER)),
    face(blossom.on(0, -6, 0.34), { mood: 'giggle' }),
    flower(664, 730, GRAPE),
  );
}

function cow(draw) {
  const skull = draw.on(-96, -290, 1, -7),
    leg = x => draw(rect(x, -110, 60, 110, 16, PAPER), rect(x, -38, 60, 40, 0, BROWN));
  return (
    draw.flat(crease('M190 -210Q240 -200 236 -130')) +
    draw(path('M236 -140C274 -110 256 -76 234 -68C212 -84 206 -114 236 -140Z', BROWN)) +
    [-106, -46, 64, 124].map(leg).join('') +
    draw(
      rect(-136, -276, 340, 200, 92, PAPER),
      path(
        'M50 -290H190V-230C160 -180 140 -214 112 -196C70 -176 40 -240 50 -290ZM20 -150C50 -176 100 -150 86 -118C70 -90 -4 -104 20 -150Z',
        BROWN,
      ),
    ) +
    skull(mirrored(path(limb([52, -84], [90, -104], [84, -146], 44, 20), BUTTER))) +
    skull(path(pair('M100 -66Q164 -96 190 -48Q160 0 106 -18Z'), BROWN)) +
    skull(ellipse(0, 0, 122, 106, PAPER)) +
    skull(puff(-4, -104, 36, 20, 6, BROWN)) +
    skull(ellipse(0, 68, 96, 58, BLUSH)) +
    face(skull.on(0, -28, 0.78), {
      iris: BROWN,
      lashes: true,
      mouthAt: 124,
      nostrils: [47, 92, '#D9678A'],
      mouthSize: 0.8,
    })
  );
}
function pig(draw) {
  const COAT = '#FFB0BE',
    skull = draw.on(56, -120, 1, 8);
  return (
    draw.flat(crease('M-118 -96c-30 -6 -40 -30 -30 -48c8 -14 30 -8 26 8')) +
    draw(
      path(
        'M-124 -70C-124 -170 90 -170 90 -70V0Q66 14 42 0V-26Q-10 -16 -58 -28V0Q-82 14 -106 0Q-112 -34 -124 -70Z',
        COAT,
      ),
    ) +
    skull(path(pair('M20 -60Q52 -122 96 -104Q104 -60 70 -20Z'), PINK)) +
    skull(ellipse(0, 2, 96, 84, COAT)) +
    skull(ellipse(0, 5, 42, 28, PINK)) +
    face(skull.on(0, -26, 0.54), {
      mood: 'giggle',
      gap: 92,
      mouthAt: 124,
      mouthSize: 0.8,
      nostrils: [20, 58, '#B8436B'],
    })
  );
}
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
    draw(ellipse(166, 690, 146, 44, WOOD)),
    cow(pen(466, 630, 1)),
    pig(pen(160, 690, 0.9)),
  );

function carrotBed() {
  const burrow = pen(470, 600);
  return page(
    air(),
    hill(580, 20, WOOD),
    carrot(pen(146, 360, 1.7, -8)),
    friend(burrow.on(0, 76, 0.9, 4), 'hamster', {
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
    burrow(
      path(
        'M-220 30C-220 -40 -170 -40 -140 -30Q-100 -60 -50 -24Q0 -50 50 -22Q100 -56 140 -28C200 -54 250 -20 250 30Q0 76 -220 30Z',
        BROWN,
      ),
    ),
    snail(pen(130, 724, 0.92)),
    leaves(pen(620, 732, 0.8)),
  );
}

module.exports = { honey, farm, carrotBed };
