// Dragons, a unicorn and a wooden horse.
const { INK, PAPER, path, circle, ellipse, rect } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, GRAPE } = require('../../../look/pen');
const { pen, each, both, whole, limb, puff } = require('../../../look/pen');
const { mouth, face } = require('../../../look/cast');
const { LAGOON, WALL, WOOD, GOLD, draw, page, air, hill, cloud, star } = require('../../scenery');
const { fourLegs } = require('../../drawings/fourLegs');
const { horseHead } = require('../../drawings/heads');
const { castle } = require('../../drawings/landmarks');
const { heartOn, crease } = require('../../drawings/marks');
const { happyStar } = require('../../drawings/weather');

const dragonHead = (at, coat, looks) =>
  at(path(limb([-56, -70], [-70, -124], [-104, -152], 60, 24), BUTTER)) +
  at(path(limb([36, -76], [40, -132], [16, -170], 60, 24), BUTTER)) +
  at(ellipse(0, 0, 124, 108, coat) + path('M20 -10C80 10 110 -14 142 -8C200 6 204 100 130 114Q60 124 -10 106Z', coat)) +
  face(at.on(-6, -22, 0.82), { gap: 60, gaze: [1, 0.2], mouthAt: false, ...looks }) +
  at.flat(ellipse(128, 24, 7, 10, INK), ellipse(160, 24, 7, 10, INK)) +
  mouth(at.on(56, 42, 0.95, -4), { kind: 'wide' });
// It grows from (0, 0) to the upper left
const dragonWing = (at, fill) =>
  at(
    path(
      'M20 20C10 -90 -40 -170 -100 -214C-170 -196 -240 -140 -270 -70Q-220 -90 -190 -40Q-140 -64 -116 -6Q-70 -30 -50 30Z',
      fill,
    ),
    crease('M-100 -214Q-160 -140 -190 -40M-100 -214Q-100 -100 -116 -6'),
  );
const spike = (x, y, turn, fill) => pen(x, y, 1, turn)(path(whole('M0 -56Q26 -30 38 14L0 14'), fill));
const tailTip = (at, fill) => at(path(whole('M0 -76Q36 -40 50 8Q20 0 0 16'), fill));
// It leaps from (0, 0) to the right
const flame = at =>
  at(
    path('M0 0C30 -50 80 -70 136 -62L112 -34Q150 -30 178 -4Q146 14 116 22L138 54C80 64 30 46 0 0Z', MANGO),
    path('M-4 0Q56 -50 110 -4Q56 44 -4 0Z', BUTTER),
  );

function dragon() {
  return page(
    air(),
    hill(660, 10),
    castle(pen(590, 716, 0.8)),
    dragonWing(pen(280, 330, 0.94, 8), GRAPE),
    tailTip(pen(80, 456, 1, -6), MANGO),
    spike(166, 540, -30, MANGO),
    draw(path(limb([370, 390], [440, 430], [478, 386], 56, 50), LEAF)),
    draw(path(limb([330, 560], [370, 620], [350, 676], 80, 66), LEAF) + ellipse(372, 690, 50, 26, LEAF)),
    draw(
      path(
        'M290 260C250 360 210 420 196 520C150 570 100 540 96 450H64C40 590 120 640 220 626C320 660 420 610 420 500C420 420 400 340 410 260Z',
        LEAF,
      ) +
        path(limb([250, 570], [230, 630], [240, 680], 110, 70), LEAF) +
        ellipse(260, 696, 56, 26, LEAF),
      ellipse(396, 480, 86, 136, BUTTER),
      crease('M316 440Q370 460 430 440M312 510Q370 530 430 510M278 720v-20M298 714v-18'),
    ),
    draw(path(limb([276, 400], [250, 470], [312, 474], 56, 50), LEAF)),
    flame(pen(548, 236, 1, -14)),
    dragonHead(pen(362, 200, 0.98, -8), LEAF),
  );
}

function babyDragon() {
  const coat = '#C7A8F0',
    sole = side =>
      pen(300 + side * 108, 650, 1, side * 22)(ellipse(0, 0, 50, 62, coat), crease('M-15 -62v26M15 -62v26'));
  return page(
    air('#FFE3BD'),
    hill(690, 10),
    dragonWing(pen(226, 450, 0.74, 2), PINK),
    tailTip(pen(62, 566, 0.9, -4), PINK),
    draw(path(limb([230, 640], [60, 690], [64, 580], 90, 38), coat)),
    draw(path(limb([380, 470], [450, 540], [530, 520], 62, 56), coat)),
    draw(
      ellipse(300, 540, 128, 156, coat),
      ellipse(310, 560, 76, 116, BUTTER),
      crease('M238 524Q310 546 382 524M236 590Q310 612 384 590'),
    ),
    both(sole),
    draw(path(limb([204, 470], [160, 530], [214, 556], 54), coat)),
    draw(path(limb([510, 600], [590, 440], [660, 300], 34), WOOD)),
    draw(circle(548, 520, 38, coat)),
    pen(668, 276, 1, 24)(rect(-48, -62, 96, 124, 30, PAPER)),
    face(pen(668, 268, 0.32, 24), { mood: 'giggle', gap: 62 }),
    flame(pen(474, 290, 0.78, -14)),
    dragonHead(pen(266, 270, 1.14, -6), coat, { lashes: true }),
    happyStar(pen(560, 100, 0.86, 10)),
  );
}

function unicorn() {
  const at = pen(496, 256, 1, -4);
  return page(
    air(),
    draw(
      path('M26 200a140 150 0 0 1 280 0h-102a38 48 0 0 0 -76 0Z', CHERRY),
      ellipse(166, 200, 106, 116, BUTTER),
      ellipse(166, 200, 72, 82, MINT),
    ),
    each([80, 254], x => cloud(x, 212, 54)),
    hill(660, 10),
    draw(
      path(
        'M220 500C200 400 90 390 70 480C62 520 56 550 28 566C50 590 76 590 96 580Q92 620 66 644C150 650 150 540 200 540Z',
        PINK,
      ),
      path('M220 510C130 450 130 540 96 580L40 670H230Z', GRAPE),
    ),
    draw(
      path('M470 160C400 130 350 190 356 240Q310 270 326 330Q276 370 296 450L440 450Z', PINK),
      path('M300 220L480 280V370L280 320Z', SKY),
      path('M280 320L480 370V470H260Z', GRAPE),
    ),
    fourLegs(pen(20, 0), {
      coat: PAPER,
      hoof: GRAPE,
      trunk: path(
        'M160 540C150 450 240 440 310 430C370 416 376 320 396 230L500 310C486 370 520 420 510 480C496 560 420 586 350 596C270 630 170 630 160 540Z',
        PAPER,
      ),
      far: [
        [[290, 570], [340, 630], [320, 684], 80, 48],
        [[470, 470], [630, 410], [640, 500], 70, 48],
      ],
      near: [
        [[226, 560], [190, 630], [200, 690], 116, 50],
        [[440, 520], [560, 510], [540, 594], 90, 50],
      ],
    }),
    at.on(36, -100, 1, 22)(path('M-36 10Q-20 -70 0 -136Q20 -70 36 10Z', GOLD), crease('M-30 -36L30 -52')),
    horseHead(at, { coat: PAPER, muzzle: BLUSH, forelock: PINK }),
    star(676, 130, 84, 12),
  );
}

function carousel() {
  const at = pen(16, 156, 0.82);
  return page(
    air(WALL),
    draw(ellipse(375, 740, 360, 100, MINT), ellipse(375, 750, 280, 62, LAGOON)),
    draw(rect(356, 120, 38, 546, 10, GOLD)),
    draw(
      path(`M30 110Q260 80 375 20Q490 80 720 110V130${'a69 54 0 0 1 -138 0'.repeat(5)}Z`, CHERRY),
      path('M375 10Q260 90 168 130V200H306V130ZM375 10Q490 80 582 130V200H444V130Z', PAPER),
    ),
    at(path(limb([230, 380], [70, 300], [60, 480], 90, 44), GRAPE)),
    at(puff(596, 226, 76, 130, 9, GRAPE)),
    fourLegs(at, {
      coat: PAPER,
      hoof: GOLD,
      trunk: path(
        'M200 420C200 330 300 330 400 340C520 346 560 300 590 200L700 270C670 330 680 380 660 440C630 520 520 526 420 516C300 526 200 510 200 420Z',
        PAPER,
      ),
      far: [[[620, 440], [770, 420], [770, 510], 76, 56]],
      near: [
        [[266, 450], [220, 560], [110, 570], 116, 58],
        [[590, 460], [670, 520], [630, 580], 96, 58],
      ],
    }),
    at(path('M330 330Q430 350 530 322L530 420Q526 470 430 472Q334 470 330 420Z', SKY), heartOn(430, 404, 90)),
    horseHead(at.on(680, 196, 0.96, 8), { coat: PAPER, muzzle: BLUSH, forelock: GRAPE, kind: 'happy' }),
    star(160, 290, 84, -10),
  );
}

module.exports = {
  castle_dragon: dragon(),
  unicorn_rainbow: unicorn(),
  carousel_ride: carousel(),
  baby_dragon: babyDragon(),
};
