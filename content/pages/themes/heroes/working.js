// Heroes who bake, wash and mend.
const { INK, PAPER, path, circle, ellipse, rect } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, CREAM } = require('../../../look/pen');
const { pen, each, both, pair, whole, limb, put, puff, motif } = require('../../../look/pen');
const { FRIENDS, face, paw } = require('../../../look/cast');
const { LAGOON, DUSK, WALL, BOARDS, WOOD, draw, page, air, floor, heart, thread } = require('../../scenery');
const { friend } = require('../../drawings/cast');
const { bar, heartOn, crease } = require('../../drawings/marks');
const { player, tunic, toque, partyHat } = require('../../drawings/players');
const { icing, candle, cupcake } = require('../../drawings/treats');
const { bubbles } = require('../../drawings/weather');

// A cook stands behind a table
const COOK = { hat: toque, wear: tunic(PAPER), legs: false, tail: false };

function cake() {
  const table = pen(548, 690),
    tier = (y, half, fill, cream) =>
      table(rect(-half, y - 116, 2 * half, 116, 20, fill), icing(2 * half, y - 80, Math.round(half / 34), cream)),
    flag = (x, y, turn, fill) => pen(x, y, 1, turn)(path('M-44 0H44L0 84Z', fill));
  return page(
    air(WALL),
    thread('M330 -10Q520 90 770 40'),
    heart(76, 90, 80, -14),
    flag(430, 30, 16, CHERRY),
    flag(550, 52, 4, MINT),
    flag(672, 53, -5, GRAPE),
    floor(640),
    friend(pen(204, 716, 0.72, -1), 'hamster', {
      mood: 'laughing',
      gaze: [1, 0],
      tilt: 2,
      girth: 1.3,
      arms: [
        [-206, -190],
        [250, -300],
      ],
      tail: false,
      hat: on => partyHat(SKY)(on.on(0, -24, 0.84)),
      inEar: FRIENDS.hamster.coat,
      feet: FRIENDS.hamster.coat,
    }),
    tier(0, 152, PINK, PAPER),
    tier(-116, 114, BUTTER, CHERRY),
    tier(-232, 76, SKY, PAPER),
    table(rect(-176, -10, 352, 38, 19, LAGOON)),
    candle(table.on(0, -364), GRAPE),
  );
}

function pizza() {
  const pie = pen(350, 616),
    slice = pen(590, 290, 1.1, 14);
  return page(
    air(WALL),
    floor(580, LAGOON),
    slice(path('M-86 -110H86L8 130Q0 146 -8 130Z', BUTTER), circle(-26, -62, 22, CHERRY), circle(12, -6, 20, CHERRY)),
    slice(path(limb([-80, -118], [0, -146], [80, -118], 42), BOARDS)),
    friend(pen(300, 646, 0.74), 'raccoon', {
      mood: 'yum',
      gaze: [0.9, -0.2],
      tilt: -5,
      arms: [
        [-260, -260],
        [340, -300],
      ],
      ears: [14, 14],
      inEar: FRIENDS.raccoon.coat,
      ...COOK,
    }),
    pie(
      path('M20 0L294 30A300 112 0 1 0 130 107Z', BOARDS),
      ellipse(0, 2, 256, 74, BUTTER),
      each(
        [
          [-180, 0],
          [-84, -32],
          [-50, 36],
          [50, -38],
          [160, -20],
        ],
        (x, y) => ellipse(x, y, 36, 21, CHERRY),
      ),
    ),
    tomato(pen(80, 96, 0.78, -12)),
  );
}
const tomato = draw =>
  draw(ellipse(0, 0, 70, 62, CHERRY)) + draw(puff(0, -62, 32, 16, 5, LEAF)) + face(draw.on(0, 2, 0.38));

function bakery() {
  const stand = pen(270, 720, 0.76),
    bowl = pen(290, 566);
  return page(
    air(DUSK),
    heart(84, 96, 90, -14),
    draw(rect(540, 260, 230, 36, 14, WOOD)),
    cupcake(pen(640, 260, 1.05), BUTTER, CHERRY),
    draw(bar([466, 490], [494, 400], 36, MINT) + put(504, 372, 1, 17, ellipse(0, 0, 36, 50, MINT))),
    friend(stand, 'bear', {
      mood: 'laughing',
      tilt: 6,
      arms: [
        [-270, -290],
        [260, -300],
      ],
      inEar: FRIENDS.bear.coat,
      ...COOK,
    }),
    floor(640),
    bowl(puff(0, 14, 126, 26, 9, CREAM)),
    bowl(path(whole('M0 20L156 20C156 100 110 146 60 146L0 146'), SKY), heartOn(0, 84, 76, PAPER)),
    cupcake(pen(630, 716, 1.15), PINK, MINT),
    pen(74, 676)(path(whole('M0 -46C22 -46 36 -10 36 10C36 32 20 44 0 44'), PAPER)),
  );
}

function laundry() {
  const machine = pen(590, 700, 0.92),
    SHIRT = whole('M0 14Q22 14 28 0L60 0L104 40L76 74L56 58L56 140L0 140'),
    sock = (at, fill) =>
      at(path('M-24 0H26V70Q70 76 68 104C64 136 -24 134 -24 90Z', fill), rect(-30, 0, 60, 38, 0, PAPER));
  return page(
    air(LAGOON),
    floor(630),
    thread('M-10 40Q375 90 760 40'),
    sock(pen(190, 56, 0.86), PINK),
    sock(pen(420, 64, 0.9), MINT),
    pen(620, 54, 1, -4)(path(SHIRT, BUTTER), motif(STAR, 0, 78, 76, CHERRY)),
    machine(
      rect(-150, -370, 300, 370, 36, PAPER),
      rect(-150, -370, 300, 84, 0, SKY),
      circle(96, -328, 22, BUTTER),
      circle(36, -328, 22, CHERRY),
    ),
    machine(circle(0, -146, 118, GRAPE), circle(0, -146, 82, ICE)),
    face(machine.on(0, -156, 0.52), { mood: 'giggle' }),
    player(pen(220, 704, 0.78), 'panda', {
      mood: 'laughing',
      gaze: [0.6, 0],
      tilt: -6,
      arms: [20, 20],
      legs: false,
      tail: false,
      inEar: FRIENDS.panda.limbs,
    }),
    draw(
      path('M50 560H390L360 700Q354 724 330 724H110Q86 724 80 700Z', BOARDS),
      crease('M60 660H380M160 660V724M280 660V724M220 590V660'),
    ),
    draw(rect(30, 544, 380, 48, 24, WOOD)),
    both(side => paw(pen(220 + side * 104, 540, 0.86), 'panda')),
    bubbles([480, 290, 34], [690, 290, 30], [584, 270, 24]),
  );
}

function teddy() {
  const PLUSH = '#D79B62',
    FELT = '#FFE9C9',
    seat = pen(336, 690),
    skull = seat.on(0, -440, 1.08, -7),
    ball = pen(672, 664, 1, 20);
  return page(
    air(ICE),
    floor(590),
    seat(path(limb([-80, -270], [-180, -250], [-236, -320], 92), PLUSH)),
    seat(path(limb([80, -270], [180, -250], [206, -190], 92), PLUSH)),
    seat(
      path(whole('M0 -320L80 -320C130 -250 156 -170 150 -100C146 -30 90 0 0 0'), PLUSH),
      ellipse(0, -126, 88, 96, FELT),
      heartOn(0, -124, 104, CHERRY),
    ),
    both(side => seat.on(side * 170, -46, 1, side * 24)(ellipse(0, 0, 76, 84, PLUSH), ellipse(0, 8, 42, 46, BLUSH))),
    skull(
      both(side => circle(side * 126, -112, 62, PLUSH)),
      both(side => circle(side * 122, -108, 30, BLUSH)),
    ),
    skull(
      path(whole('M0 -136C96 -136 152 -80 160 0C176 90 100 140 0 140'), PLUSH),
      ellipse(0, 80, 70, 52, FELT),
      put(
        0,
        0,
        1,
        22,
        rect(-10, -150, 76, 76, 12, LAGOON),
        crease('M-20 -120h20M-20 -94h20M16 -84v20M42 -84v20M56 -100h20'),
      ),
    ),
    face(skull.on(0, 16), { nose: INK, iris: WOOD }),
    seat(path(pair('M0 -282C20 -310 70 -330 84 -316C96 -296 96 -262 84 -244C70 -232 20 -254 0 -282Z'), SKY)),
    seat(circle(0, -280, 23, BUTTER)),
    heart(650, 110, 100, 14),
    heart(670, 300, 76, -10),
    ball(circle(0, 0, 56, CHERRY), rect(-60, -19, 120, 38, 0, BUTTER)),
  );
}

module.exports = { cake, pizza, bakery, laundry, teddy };
