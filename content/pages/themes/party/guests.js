// Friends and their treats.
const { INK, PAPER, path, circle, ellipse, rect } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, BUTTER, LEAF, MINT, SKY, GRAPE, CREAM } = require('../../../look/pen');
const { pen, times, each, both, pair, put } = require('../../../look/pen');
const { FRIENDS, face, paw } = require('../../../look/cast');
const { SAND, SEA, LAGOON, DUSK, WALL, BOARDS, BROWN, CRUST, GOLD } = require('../../scenery');
const { draw, page, air, floor, hill, waves, cloud, star, thread } = require('../../scenery');
const { head, pieces, friend } = require('../../drawings/cast');
const { bar, heartOn } = require('../../drawings/marks');
const { player, partyHat } = require('../../drawings/players');
const { balloon } = require('../../drawings/toys');
const { plate, icing, candle } = require('../../drawings/treats');
const { sun } = require('../../drawings/weather');

function pancakes() {
  const cook = pen(220, 716, 0.72),
    pose = { mood: 'laughing', gaze: [1, -1], tilt: -6, tail: false, arms: [30, [250, -330]] },
    pan = pen(580, 384, 1, -8),
    stack = pen(574, 700),
    flying = pen(570, 130, 1, -14);
  return page(
    air(LAGOON),
    floor(610, BOARDS),
    friend(cook, 'rabbit', pose),
    draw(bar([400, 478], [490, 400], 34, BROWN)),
    pan(path('M-120 -30H120Q110 44 70 44H-70Q-110 44 -120 -30Z', CHERRY)),
    pan(ellipse(0, -30, 122, 30, '#A99FBC')),
    pieces(cook, 'rabbit', pose).rightPaw,
    flying(ellipse(0, 0, 124, 76, CRUST)),
    face(flying.on(0, -16, 0.6), { mood: 'giggle' }),
    thread('M520 240q-8 30 0 60M590 236v56M656 214q12 30 8 60'),
    plate(stack, 150),
    times(3, i => stack(rect(-112 + (i % 2) * 8, -56 - i * 42, 216, 48, 24, CRUST))),
    stack(rect(-34, -176, 68, 46, 12, BUTTER)),
  );
}

function sweetShop() {
  const lamb = pen(276, 720, 0.78),
    pose = { mood: 'yum', gaze: [1, -0.5], tilt: -6, arms: [34, [300, -250]], tail: false },
    lolly = pen(596, 290, 0.94, 18),
    sweet = pen(610, 680, 1, -8),
    swirl = i => put(0, 0, 1, i * 60, path('M0 0Q10 -100 140 -80L170 0L140 81Q92 -41 0 0Z', [PINK, PAPER, SKY][i % 3]));
  return page(
    air(WALL),
    floor(590, LAGOON),
    times(5, i => draw(path(`M${i * 150} -20V40a75 50 0 0 0 150 0V-20Z`, i % 2 ? PAPER : CHERRY))),
    friend(lamb, 'lamb', pose),
    lolly(rect(-18, 0, 36, 350, 18, PAPER)),
    lolly(circle(0, 0, 136, PINK), times(6, swirl)),
    pieces(lamb, 'lamb', pose).rightPaw,
    sweet(path(pair('M30 0L100 -40Q88 0 100 40Z'), GOLD)),
    sweet(ellipse(0, 0, 54, 42, GRAPE)),
  );
}

function upAndAway() {
  const box = pen(375, 700, 1, 4),
    balloons = [
      [130, 190, -22, CHERRY],
      [630, 190, 22, LEAF],
      [280, 112, -8, GOLD],
      [480, 112, 8, GRAPE],
    ];
  return page(
    air(),
    cloud(92, 520, 60),
    cloud(664, 650, 56),
    thread('M166 280L226 510M594 280L550 540M294 208L350 400M466 208L410 400'),
    each(balloons, (x, y, turn, fill) => balloon(pen(x, y, 1.05, turn), fill)),
    box(rect(-180, -190, 360, 200, 14, PINK), rect(-26, -190, 52, 200, 0, BUTTER)),
    box(path(pair('M0 -72C30 -132 100 -128 96 -72C100 -16 30 -12 0 -72Z'), BUTTER)),
    box(circle(0, -72, 26, GOLD)),
    head(box.on(0, -272, 0.86, -8), 'panda', { mood: 'giggle', inEar: FRIENDS.panda.limbs, lid: INK }),
    both(side => paw(box.on(side * 150, -176, 0.8), 'panda')),
  );
}

function melon() {
  const slice = pen(375, 470, 1, -5),
    half = (r, fill) => path(`M${-r} 0A${r} ${r * 0.82} 0 0 0 ${r} 0Z`, fill);
  return page(
    air(),
    sun(pen(106, 106, 0.95)),
    waves(300, SEA),
    hill(540, 40, SAND),
    friend(pen(375, 610, 0.8, 3), 'hamster', {
      legs: false,
      tail: false,
      mood: 'laughing',
      gaze: [0, 0.6],
      tilt: 5,
      tummy: '',
      inEar: FRIENDS.hamster.coat,
      arms: [
        [-230, -200],
        [230, -220],
      ],
    }),
    slice(
      path('M-290 0H-96A40 40 0 0 0 -40 36A48 48 0 0 0 40 36A40 40 0 0 0 96 0H290A290 238 0 0 1 -290 0Z', LEAF),
      half(250, CREAM),
      half(208, CHERRY),
      each(
        [
          [-150, 62],
          [-96, 108],
          [-30, 124],
          [40, 122],
          [104, 102],
          [152, 58],
        ],
        (x, y) => ellipse(x, y, 8, 13, INK),
      ),
    ),
    both(side => paw(slice.on(side * 170, -4, 0.9), 'hamster')),
    star(84, 680, 96, -14),
  );
}

function surprise() {
  const cake = pen(375, 670);
  return page(
    air(DUSK),
    floor(620, BLUSH),
    plate(cake.on(0, 4), 320),
    player(pen(375, 640, 0.74), 'bear', {
      legs: false,
      tail: false,
      mood: 'giggle',
      tilt: -6,
      tummy: '',
      arms: [20, 20],
      hat: at => partyHat(MINT)(at.on(0, -24, 0.74)),
    }),
    each(
      [
        [-216, SKY],
        [216, LEAF],
      ],
      (x, fill) => candle(cake.on(x, -180), fill),
    ),
    cake(
      path('M-260 -140Q-260 -186 -210 -186H210Q260 -186 260 -140V-20Q0 24 -260 -20Z', BROWN),
      icing(520, -140, 6, PAPER),
      each([-160, 0, 160], x => heartOn(x, -54, 70)),
    ),
    both(side => paw(cake.on(side * 100, -190, 0.84), 'bear')),
    star(90, 100, 110, -14),
    star(660, 100, 100, 14),
  );
}

module.exports = {
  pancake_breakfast: pancakes(),
  lollipop_shop: sweetShop(),
  balloon_gifts: upAndAway(),
  watermelon_day: melon(),
  bear_cake: surprise(),
};
