// Animals who come to visit the cast.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, SKY, GRAPE, CREAM } = require('../../../look/pen');
const { pen, times, each, both, polar, whole, limb, put, puff, motif } = require('../../../look/pen');
const { mouth, face } = require('../../../look/cast');
const { SAND, SEA, LAGOON, WALL, BOARDS, WOOD, BROWN, CRUST, GOLD } = require('../../scenery');
const { draw, page, air, floor, hill, waves, heart } = require('../../scenery');
const { head } = require('../../drawings/cast');
const { butterfly } = require('../../drawings/creatures');
const { COATS, cowHead, pigHead, monkeyHead, tigerHead, mouseHead } = require('../../drawings/heads');
const { arch } = require('../../drawings/landmarks');
const { heartOn, crease } = require('../../drawings/marks');
const { leaf, blossom, apple } = require('../../drawings/plants');
const { player, tunic, toque } = require('../../drawings/players');
const { canopy } = require('../../drawings/toys');
const { sun, happyCloud, drop } = require('../../drawings/weather');

const lionHead = (at, looks) =>
  at(puff(0, 0, 196, 182, 13, MANGO)) +
  head(at.on(0, 8, 0.82), 'bear', {
    coat: GOLD,
    ear: 'small',
    inEar: GOLD,
    marks: ellipse(0, 84, 76, 64, CREAM),
    whiskers: true,
    ...looks,
  });
function lion() {
  return page(
    air(LAGOON),
    floor(640, SAND),
    draw(path('M220 600H530L560 724H190Z', SKY), path('M200 600L290 730L375 610L460 730L550 600Z', PAPER)),
    draw(rect(196, 574, 358, 48, 22, CHERRY)),
    draw(path(limb([440, 530], [600, 590], [650, 550], 38), GOLD)),
    pen(640, 560, 1, 34)(path(whole('M0 -104C40 -60 56 -10 0 6'), MANGO)),
    player(pen(375, 570, 0.76), 'bear', {
      coat: GOLD,
      belly: CREAM,
      sitting: true,
      tail: false,
      tilt: -5,
      arms: [
        [-300, -250],
        [300, -280],
      ],
      mask: on => lionHead(on.on(0, -20), { mood: 'laughing', gaze: [0, -0.6] }),
    }),
    each(
      [
        [90, 290, CHERRY],
        [120, 110, GRAPE],
        [620, 90, PINK],
        [668, 256, SKY],
      ],
      (x, y, fill) => draw(circle(x, y, 52, fill), motif(STAR, x, y, 60, PAPER)),
    ),
  );
}

const football = at =>
  at(
    circle(0, 0, 96, PAPER),
    times(5, i => put(0, 0, 1, i * 72, crease('M0 -34V-70'), path('M0 -66L-36 -92L0 -110L36 -92Z', INK))),
    path(`M${[0, 1, 2, 3, 4].map(i => polar(38, i * 72 - 90)).join('L')}Z`, SKY),
  );
function footballer() {
  const boot = at => at(path('M-34 -40H34C90 -34 96 30 56 30H-16C-40 30 -40 0 -34 -40Z', BUTTER)),
    leg = (from, bend, to, turn) => draw(path(limb(from, bend, to, 70, 58), COATS.monkey)) + boot(pen(...to, 1, turn));
  return page(
    air(),
    hill(660, 10),
    draw.flat(stroke('M250 540C170 620 60 620 56 550C56 490 130 490 126 540', COATS.monkey, 38)),
    leg([280, 530], [270, 620], [250, 686], 0),
    leg([360, 520], [420, 590], [480, 586], -60),
    player(pen(336, 650, 0.84, -8), 'bear', {
      coat: COATS.monkey,
      tail: false,
      legs: false,
      tilt: 12,
      wear: tunic(CHERRY, motif(STAR, 0, -290, 100, PAPER)),
      arms: [
        [-270, -290],
        [250, -240],
      ],
      mask: on => monkeyHead(on.on(0, 10, 1.1), { mood: 'laughing', gaze: [1, 0.8] }),
    }),
    football(pen(644, 530, 0.86, 12)),
    happyCloud(pen(620, 100)),
  );
}

function cowWithFlowers() {
  return page(
    air(),
    hill(640, 10),
    player(pen(290, 700, 0.92), 'bear', {
      coat: PAPER,
      paws: WOOD,
      feet: WOOD,
      hands: 'plain',
      girth: 1.4,
      sitting: true,
      tail: false,
      tilt: -8,
      tummy: circle(-110, -310, 60, BOARDS) + ellipse(50, -290, 50, 40, BOARDS),
      arms: [
        [-230, -170],
        [290, -160],
      ],
      mask: on => cowHead(on.on(0, -20, 1.06), { gaze: [1, 0], mood: 'laughing' }),
    }),
    blossom(pen(606, 310), GRAPE),
    draw(path('M500 410H700L570 620Z', LAGOON)),
    blossom(pen(546, 392), PINK),
    blossom(pen(654, 396), CHERRY),
    draw(circle(566, 552, 42, WOOD)),
    butterfly(pen(630, 110, 0.8, 14), MANGO),
  );
}

function dog() {
  const coat = BOARDS,
    at = pen(420, 360, 1, 8),
    bone = on =>
      on(
        rect(-90, -20, 180, 40, 0, PAPER) +
          both(side => circle(side * 92, -20, 27, PAPER) + circle(side * 92, 20, 27, PAPER)),
      );
  return page(
    air(),
    sun(pen(650, 100, 0.94)),
    hill(400, 10),
    draw(path('M60 190L180 80L300 190V450H60Z', BUTTER), arch(166, 452, 64, 210, GRAPE)),
    draw.flat(stroke('M50 196L180 66L310 196', CHERRY, 52)),
    draw(path(limb([590, 570], [690, 540], [680, 430], 56, 36), coat)),
    draw(ellipse(556, 684, 66, 30, coat)),
    draw(
      path('M340 460H500C590 500 640 600 600 670Q560 700 400 690C330 640 320 540 340 460Z', coat),
      circle(580, 540, 56, BROWN),
      crease('M590 620Q520 590 500 680'),
    ),
    each([366, 452], x =>
      draw(
        rect(x - 36, 540, 72, 170, 34, coat) + ellipse(x - 6, 690, 46, 28, coat),
        crease(`M${x - 20} 718v-22m26 22v-22`),
      ),
    ),
    draw(path(limb([336, 476], [410, 530], [496, 494], 42), CHERRY)),
    at(ellipse(0, 0, 136, 126, coat), ellipse(0, 70, 84, 66, CREAM)),
    both(side =>
      at.on(
        side * 96,
        -104,
        1,
        0,
        side < 0,
      )(path('M-20 -6C50 -30 110 60 100 140C90 200 20 190 20 120C20 70 10 40 -20 -6Z', BROWN)),
    ),
    face(at.on(0, -24, 0.86), { gap: 62, mouthAt: false, gaze: [-1, 0.6] }),
    mouth(at.on(0, 56, 1.4), { kind: 'tongue', nose: INK }),
    bone(pen(160, 640, 1, -14)),
  );
}

function cheese() {
  return page(
    air(LAGOON),
    floor(640),
    draw.flat(stroke('M420 450C500 470 600 420 640 350C680 280 600 260 600 310', INK, 9)),
    draw(path('M50 520L400 400Q640 390 700 500Z', BUTTER)),
    draw(
      path('M50 520L700 500V690L50 716Z', GOLD),
      each(
        [
          [150, 620, 44],
          [290, 660, 30],
          [430, 600, 50],
          [580, 640, 36],
          [690, 570, 34],
        ],
        (x, y, r) => circle(x, y, r, MANGO),
      ),
    ),
    player(pen(356, 506, 0.72), 'hamster', {
      coat: COATS.mouse,
      belly: PAPER,
      feet: BLUSH,
      girth: 1.25,
      sitting: true,
      tail: false,
      tilt: -8,
      arms: [
        [-290, -170],
        [210, -190],
      ],
      holds: [paw => paw.on(-40, -66, 1, -10)(path('M-80 50V-90L80 50Z', GOLD), circle(-40, 0, 22, MANGO))],
      mask: on => mouseHead(on.on(0, -6, 1.24), { mood: 'yum', gaze: [-1, 0.4] }),
    }),
    heart(640, 110, 110, 14),
  );
}

function cook() {
  const pie = pen(560, 456);
  return page(
    air(WALL),
    floor(650, LAGOON),
    player(pen(256, 716, 0.8), 'bear', {
      coat: COATS.pig,
      feet: PINK,
      hands: 'plain',
      tail: false,
      tilt: -5,
      legs: [8, 8],
      wear: tunic(
        SKY,
        path(whole('M0 -370L44 -370L50 -310L84 -296L90 -150L0 -150'), PAPER),
        heartOn(0, -240, 76, CHERRY),
      ),
      arms: [
        [-220, -220],
        [330, -290],
      ],
      mask: on => pigHead(on, { mood: 'laughing', gaze: [1, 0] }) + toque(on),
    }),
    pie(path('M-116 -60C-100 -170 100 -170 116 -60Z', CRUST), crease('M-44 -116l-10 24M0 -122v28M44 -116l10 24')),
    pie(path('M-124 -50H124L100 20H-100Z', CHERRY)),
    pie(puff(0, -54, 130, 18, 12, BOARDS)),
    pie.flat(crease(each([-60, 0, 60], x => `M${x} -170q-20 -24 0 -44t0 -44`))),
    apple(pen(520, 716)),
    apple(pen(656, 700), LEAF),
  );
}

function koala() {
  const coat = '#B4AAC8',
    at = pen(310, 270, 1, -10),
    hug = (from, bend, to, width) =>
      draw(path(limb(from, bend, to, width, 62), coat), crease(`M${to[0] + 32} ${to[1] - 10}h-22m22 22h-22`));
  return page(
    air(),
    each(
      [
        [670, 260, -4],
        [650, 290, 164],
        [150, 690, -50],
      ],
      (x, y, turn) => leaf(pen(x, y, 0.9, turn)),
    ),
    draw(
      path('M470 -20Q490 380 460 770H610Q590 380 596 -20Z', WOOD) +
        path(limb([560, 360], [660, 260], [790, 230], 60, 44), WOOD) +
        path(limb([500, 684], [300, 670], [110, 696], 76, 44), WOOD),
      crease('M530 40v70M560 130v50M550 690v50'),
    ),
    draw(ellipse(350, 510, 136, 160, coat), ellipse(450, 500, 66, 110, PAPER)),
    hug([330, 600], [430, 570], [510, 610], 116),
    hug([330, 440], [430, 480], [526, 446], 80),
    both(side => at(puff(side * 150, -76, 74, 74, 9, coat), circle(side * 152, -72, 44, BLUSH))),
    at(ellipse(0, 0, 156, 128, coat)),
    face(at.on(0, -10, 0.86), { gap: 90, mouthAt: 84, mouthSize: 0.85 }),
    at(path(whole('M0 -34C30 -34 38 10 36 30Q32 52 0 52'), '#8773A3')),
    butterfly(pen(106, 450, 0.8, -14), MANGO),
  );
}

function tigerAfloat() {
  const umbrella = pen(375, 546, [1.26, 1.06], 176);
  return page(
    air(),
    waves(590, SEA),
    draw.flat(stroke('M560 540L540 250C536 180 620 176 624 236', GRAPE, 36)),
    player(pen(330, 680, 0.8, -3), 'cat', {
      coat: MANGO,
      legs: false,
      tail: false,
      sleeves: BUTTER,
      tilt: -6,
      wear: tunic(BUTTER, crease('M0 -420V-160')),
      arms: [
        [-290, -340],
        [280, -300],
      ],
      grips: [false, true],
      mask: on => tigerHead(on.on(0, -10), { mood: 'laughing' }),
    }),
    canopy(umbrella, CHERRY, PAPER),
    waves(686),
    each(
      [
        [70, 90],
        [190, 76],
        [60, 250],
        [540, 80],
        [680, 100],
        [690, 350],
      ],
      drop,
    ),
  );
}

module.exports = {
  lion_circus: lion(),
  monkey_ball: footballer(),
  cow_flowers: cowWithFlowers(),
  dog_house: dog(),
  mouse_cheese: cheese(),
  pig_cook: cook(),
  koala_tree: koala(),
  tiger_rain: tigerAfloat(),
};
