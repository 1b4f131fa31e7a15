// Cakes, ice cream and tea, all smiling.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, BUTTER, LEAF, MINT, SKY, ICE, GRAPE } = require('../../../look/pen');
const { pen, each, both, pair, whole, motif } = require('../../../look/pen');
const { face } = require('../../../look/cast');
const { SEA, LAGOON, DUSK, WALL, WOOD, CRUST, GOLD, draw, page, air, floor, heart, thread } = require('../../scenery');
const { crease } = require('../../drawings/marks');
const { balloon } = require('../../drawings/toys');
const { plate, icing, candle, cherry, cupcake, strawberry } = require('../../drawings/treats');
const { happyStar } = require('../../drawings/weather');

function birthday() {
  const cake = pen(375, 670);
  return page(
    air(LAGOON),
    floor(590, DUSK),
    thread('M96 210q-30 90 -10 160t-20 220M656 250q30 80 10 140t24 200'),
    balloon(pen(100, 116, 1, -4), CHERRY),
    balloon(pen(650, 156, 1, 4), SKY),
    plate(cake.on(0, 12), 310),
    each(
      [
        [-88, SKY],
        [0, LEAF],
        [88, GRAPE],
      ],
      (x, fill) => candle(cake.on(x, -440), fill),
    ),
    cake(rect(-160, -440, 320, 200, 36, BUTTER), icing(320, -386, 4, PAPER)),
    cake(
      path('M-246 -240Q-246 -290 -196 -290H196Q246 -290 246 -240V-20Q0 36 -246 -20Z', BLUSH),
      icing(492, -236, 6, PINK),
    ),
    face(cake.on(0, -132, 0.95), { mood: 'laughing', lashes: true }),
    cake(both(side => motif(HEART, side * 176, -90, 74, CHERRY, side * 12))),
  );
}

function cupcakes() {
  const large = pen(375, 560, 1.1);
  return page(
    air(WALL),
    floor(650, LAGOON),
    happyStar(pen(110, 130, 0.9, -12)),
    heart(650, 150, 100, 14),
    draw(path('M340 580H410Q400 660 470 700Q375 730 280 700Q350 660 340 580Z', ICE)),
    draw(rect(170, 552, 410, 44, 22, ICE)),
    large(path(whole('M0 -200L160 -200L124 -20Q120 0 100 0L0 0'), MINT), crease(pair('M112 -200L88 0'))),
    face(large.on(0, -112, 0.76), { mood: 'laughing', gap: 60, lashes: true }),
    large(path('M-150 -180C-210 -186 -206 -270 -140 -276H140C206 -270 210 -186 150 -180Q0 -156 -150 -180Z', PINK)),
    large(path('M-110 -252C-166 -256 -160 -336 -100 -340H100C170 -346 160 -290 110 -276Q0 -246 -110 -252Z', PAPER)),
    large(
      path('M-64 -322C-116 -326 -104 -386 -50 -392Q0 -400 30 -400C120 -400 110 -350 64 -338Q0 -320 -64 -322Z', PINK),
    ),
    cherry(large.on(0, -414, 1.2)),
    cupcake(pen(116, 720, 1.15, -4), BLUSH, GOLD),
    cupcake(pen(634, 720, 1.15, 4), PAPER, DUSK),
  );
}

function sundae() {
  const glass = pen(375, 706),
    scoop = (x, y, fill, mood, turn) =>
      glass.on(
        x,
        y,
        1,
        turn,
      )(
        path(
          `M-104 40A110 116 0 1 1 104 40C140 70 104 104 72 88${'a28 22 0 0 1 -48 0'.repeat(3)}C-104 104 -140 70 -104 40Z`,
          fill,
        ),
      ) + face(glass.on(x, y - 20, 0.6, turn), { mood });
  return page(
    air(),
    floor(630, BLUSH),
    glass.on(130, -420, 1, 34)(rect(-28, -210, 56, 220, 10, CRUST), crease('M-28 -140L28 -166M-28 -80L28 -106')),
    scoop(-106, -320, BUTTER, 'giggle', -8),
    scoop(106, -320, LAGOON, 'wink', 8),
    scoop(0, -486, PINK, 'laughing', 0),
    cherry(glass.on(0, -620, 1.25)),
    glass(path(whole('M0 -120L26 -120Q20 -40 110 -10Q116 14 0 16'), SEA)),
    glass(path(whole('M0 -230L214 -230C206 -120 100 -80 0 -80'), SEA), motif(HEART, 0, -146, 76, PAPER)),
    glass(rect(-240, -250, 480, 44, 22, PAPER)),
    strawberry(pen(116, 722, 0.95, -6), 'yum'),
    pen(
      640,
      600,
      1,
      -64,
    )(
      path('M-110 -17H-10C10 -56 90 -50 90 0C90 50 10 56 -10 17H-110Q-128 0 -110 -17Z', PAPER),
      crease('M30 12Q50 22 64 4'),
    ),
    heart(110, 130, 104, -14),
  );
}

function teaTime() {
  const pot = pen(440, 300, 1, -16),
    cup = pen(176, 690);
  return page(
    air(BLUSH),
    floor(590, LAGOON),
    pot.flat(stroke('M140 -70C290 -130 290 90 140 80', MINT, 42)),
    pot(path('M-140 100C-240 90 -220 -20 -290 -36L-272 -84C-180 -70 -200 -10 -140 -10Z', MINT)),
    pot(circle(0, -206, 30, GOLD)),
    pot(ellipse(0, -130, 104, 62, PAPER)),
    pot(
      path(whole('M0 -130L100 -130C200 -80 210 100 110 160L0 160'), MINT),
      path(`M-200 110${'q40 -44 80 0'.repeat(5)}V170H-200Z`, PAPER),
    ),
    face(pot.on(0, -30, 0.9), { mood: 'laughing', gaze: [-1, 1], lashes: true }),
    plate(cup.on(0, 4), 146),
    cup.flat(stroke('M100 -136C216 -160 200 -30 70 -44', GOLD, 34)),
    cup(path(whole('M0 -160L116 -160C116 -50 70 -6 0 -6'), GOLD)),
    cup(ellipse(0, -160, 116, 32, WOOD)),
    draw(path('M152 376Q174 400 180 430C184 470 124 470 128 430Q132 400 152 376Z', WOOD)),
    face(cup.on(0, -90, 0.52), { mood: 'yum', gaze: [0, -1] }),
    draw(circle(590, 640, 78, CRUST)),
    face(pen(590, 626, 0.46, 8), { mood: 'wink' }),
    draw.flat(
      each(
        [
          [560, 588],
          [622, 594],
          [548, 686],
          [606, 696],
          [646, 664],
        ],
        (x, y) => circle(x, y, 7, INK),
      ),
    ),
    heart(100, 110, 100, -12),
  );
}

module.exports = {
  birthday_cake: birthday(),
  cupcake_tower: cupcakes(),
  ice_cream_sundae: sundae(),
  teapot_tea: teaTime(),
};
