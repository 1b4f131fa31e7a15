// The animals of the farm.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, MANGO, BUTTER, MINT, SKY, GRAPE, CREAM } = require('../../../look/pen');
const { pen, each, both, whole, limb, puff } = require('../../../look/pen');
const { eye } = require('../../../look/cast');
const { FAR, SEA, BOARDS, WOOD, BROWN, draw, page, air, hill, waves, cloud } = require('../../scenery');
const { head } = require('../../drawings/cast');
const { duckling, butterfly } = require('../../drawings/creatures');
const { fourLegs } = require('../../drawings/fourLegs');
const { COATS, cowHead, pigHead, horseHead } = require('../../drawings/heads');
const { crease } = require('../../drawings/marks');
const { flower, tulip, bulrush } = require('../../drawings/plants');
const { note } = require('../../drawings/toys');
const { sun } = require('../../drawings/weather');

const post = (x, top, foot) =>
  draw(path(`M${x - 28} ${foot}V${top + 30}L${x} ${top}L${x + 28} ${top + 30}V${foot}Z`, BOARDS));

function cow() {
  const at = pen(750, 0, 1, 0, true);
  return page(
    air(),
    hill(500, 60),
    at(path(limb([640, 500], [720, 510], [690, 420], 34), PAPER)),
    at(puff(684, 396, 28, 38, 6, WOOD)),
    fourLegs(at, {
      coat: PAPER,
      hoof: BROWN,
      trunk: path('M206 460C226 340 560 360 640 460C700 560 660 664 560 664H310C220 664 190 560 206 460Z', PAPER),
      far: [],
      near: [
        [[310, 590], [240, 590], [190, 644], 96, 60],
        [[560, 620], [510, 650], [450, 650], 90, 56],
      ],
      marks:
        path('M400 330C380 430 440 460 490 430C540 450 600 430 590 330Z', WOOD) +
        circle(410, 560, 46, WOOD) +
        crease('M480 618C460 520 590 480 630 560'),
    }),
    at(path('M200 400Q300 440 372 340L400 366Q320 490 212 440Z', CHERRY)),
    at.on(302, 482, 1, -6)(path(whole('M0 -36C36 -36 28 10 46 28Q50 40 0 40'), BUTTER)),
    cowHead(at.on(236, 268, 1, -8), { gaze: [0.8, -0.4] }),
    butterfly(at.on(570, 140, 1, 16), GRAPE),
    flower(at.on(80, 716)),
  );
}

function pig() {
  const skin = COATS.pig,
    boot = on => on(path('M-42 -46H42L40 0Q92 6 88 44Q86 56 70 56H-30Q-44 56 -44 40Z', BUTTER)),
    splash = (x, y, turn) => pen(x, y, 1, turn)(path(whole('M0 -34C44 -34 32 22 0 52'), WOOD));
  return page(
    air(),
    hill(534, 10),
    draw(
      path(
        'M60 650C60 596 200 606 375 612C550 606 690 596 690 650C690 690 620 684 590 700C520 736 440 712 375 722C280 736 200 716 160 696C120 684 60 690 60 650Z',
        WOOD,
      ),
    ),
    each(
      [
        [70, 400, -24],
        [144, 456, -14],
        [676, 420, 20],
      ],
      splash,
    ),
    draw.flat(stroke('M490 490C560 520 616 480 596 440C580 412 540 424 548 452Q554 466 568 460', INK, 8)),
    draw(
      both(side => path(limb([375 + side * 56, 490], [375 + side * 84, 540], [375 + side * 90, 590], 76, 62), skin)),
    ),
    both(side => boot(pen(375 + side * 94, 616, 1, -side * 10, side < 0))),
    both(side =>
      draw(
        path(limb([375 + side * 90, 400], [375 + side * 180, 396], [375 + side * 226, 322], 68, 56), skin),
        circle(375 + side * 246, 292, 50, PINK),
      ),
    ),
    draw(ellipse(375, 436, 132, 118, skin), ellipse(375, 456, 72, 66, '#FFE3E8')),
    pigHead(pen(375, 226, 1, 7), { mood: 'laughing' }),
    cloud(104, 110, 66),
  );
}

function sheep() {
  const at = pen(330, 340, 1, -6),
    curl = (x, y) => crease(`M${x} ${y}c-4 -28 36 -32 36 -8c0 13 -16 16 -19 5`);
  return page(
    air(),
    cloud(116, 96),
    hill(590, 30),
    draw(rect(200, 604, 340, 48, 14, WOOD)),
    each([250, 370, 490], x => post(x, 556, 712)),
    fourLegs(at, {
      coat: '#FAD3B0',
      hoof: BROWN,
      trunk: '',
      far: [
        [[-80, 70], [-110, 140], [-164, 156], 56, 46],
        [[130, 70], [220, 80], [262, 130], 56, 46],
      ],
      near: [
        [[-130, 40], [-200, 80], [-262, 76], 60, 48],
        [[80, 80], [150, 130], [176, 190], 60, 48],
      ],
    }),
    at(puff(-214, -66, 34, 34, 6, PAPER)),
    at(
      puff(-10, -10, 196, 132, 14, PAPER),
      each(
        [
          [-140, -30],
          [-80, 40],
          [10, 70],
        ],
        curl,
      ),
    ),
    head(pen(466, 216, 1, 8), 'lamb', { mood: 'laughing', gaze: [0.5, 0.3] }),
    flower(pen(96, 724, 0.9)),
    tulip(pen(660, 724, 0.86), GRAPE),
  );
}

function horse() {
  const coat = '#E3A066';
  return page(
    air(),
    sun(pen(110, 110, 0.94)),
    hill(400, 20),
    flower(pen(680, 736, 0.86), GRAPE),
    draw(
      path(
        'M200 400C170 320 100 310 76 350C60 376 50 384 26 380C34 410 56 420 76 418C70 446 56 460 40 468C100 490 130 420 186 440Z',
        BROWN,
      ),
    ),
    draw(
      path(
        'M520 90C450 60 400 96 372 100Q380 130 400 138Q366 170 330 170Q340 206 372 214Q346 246 310 250Q322 286 356 290Q340 320 316 336L420 370Z',
        BROWN,
      ),
    ),
    fourLegs(draw, {
      coat,
      hoof: BROWN,
      trunk: path(
        'M170 440C170 350 260 350 340 356C410 350 430 260 456 180L560 260C540 330 560 400 548 450C530 540 440 546 350 536C260 546 170 530 170 440Z',
        coat,
      ),
      far: [
        [[280, 490], [290, 590], [250, 650], 80, 48],
        [[500, 450], [640, 420], [656, 500], 72, 48],
      ],
      near: [
        [[236, 470], [200, 570], [116, 596], 116, 50],
        [[480, 480], [560, 540], [560, 630], 96, 50],
      ],
    }),
    draw(
      path('M278 346Q340 362 400 334L408 420Q406 460 346 462Q286 462 284 424Z', CHERRY),
      circle(345, 408, 23, BUTTER),
    ),
    horseHead(pen(540, 204, 1, 4), { coat, muzzle: '#FFE3BD', forelock: BROWN }),
  );
}

function duck() {
  const at = pen(270, 210, 1, 6, true),
    hat = at.on(-24, -84, 1, -16);
  return page(
    air(),
    hill(350, 40, FAR),
    draw(path('M-20 440Q375 390 770 440V770H-20Z', SEA)),
    bulrush(pen(640, 490, 1, -2), 380),
    bulrush(pen(694, 480, 1, 2), 290),
    at(path('M60 20H170Q176 84 116 86Q76 82 60 56Z', MANGO)),
    draw(
      ellipse(276, 206, 112, 106, PAPER) +
        path(
          'M226 280Q240 330 190 380C110 470 180 580 370 580C540 580 610 470 596 326Q570 330 556 352Q540 340 520 340Q490 390 400 376Q340 360 346 280Z',
          PAPER,
        ),
    ),
    at(path('M84 -16C110 -20 124 4 166 -2C220 -8 216 44 160 46Q100 50 62 28Q60 0 84 -16Z', MANGO)),
    eye(at.on(16, -14, 0.92), { lashes: true, side: -1, gaze: [0.6, 0.6] }),
    hat(path(whole('M0 -86C50 -86 66 -50 66 0L0 0'), PINK), rect(-70, -48, 140, 48, 0, GRAPE)),
    hat(rect(-116, -16, 232, 38, 19, PINK)),
    draw(path('M280 450C300 400 400 420 506 410Q516 444 484 458Q494 490 452 496C430 540 270 540 280 450Z', CREAM)),
    waves(540, SEA),
    duckling(pen(190, 646, 1, -4, true)),
    `<g class="aside">${duckling(pen(520, 650, 1, 5, true))}</g>`, // half hidden: numbers/closeUp.js leaves it out
    waves(676),
  );
}

function rooster() {
  const at = pen(400, 214, 1, -12),
    feather = (tip, bend, fill) => draw(path(limb([260, 440], bend, tip, 70, 62), fill));
  return page(
    air('#FFE3BD'),
    sun(pen(640, 450)),
    hill(660, 0),
    feather([66, 490], [100, 380], GRAPE),
    feather([60, 360], [120, 270], SKY),
    feather([96, 220], [210, 200], MINT),
    draw(rect(-20, 630, 790, 48, 0, WOOD)),
    each([110, 620], x => post(x, 586, 770)),
    each([300, 392], x =>
      draw(path(`M${x - 17} 530h34v70q44 6 44 32q-16 12 -30 0q-14 22 -32 4q-22 10 -38 -6q4 -22 22 -30Z`, BUTTER)),
    ),
    at(path('M-70 -40C-130 -70 -100 -140 -52 -116C-60 -190 20 -190 18 -128C50 -176 110 -130 60 -60Z', CHERRY)),
    draw(path('M190 400Q270 400 320 320H480C540 430 490 560 350 560C250 560 190 490 190 400Z', MANGO)),
    at(path('M66 30C120 50 116 120 80 118C50 114 48 70 66 30Z', CHERRY)),
    at(
      path(
        'M-88 0C-88 -110 88 -110 88 0C88 40 56 60 62 96Q84 130 76 166Q44 166 26 146Q10 180 -24 180Q-46 162 -48 138Q-80 156 -116 140C-110 90 -88 60 -88 0Z',
        CREAM,
      ),
    ),
    at(path('M66 -32Q120 -52 166 -34Q140 -4 104 6Q136 16 152 42Q104 56 64 34Q52 0 66 -32Z', BUTTER)),
    eye(at.on(6, -12, 0.9), { gaze: [1, -0.4] }),
    draw(path('M412 450C400 400 320 410 240 424Q232 454 262 464Q256 496 294 498C320 540 420 520 412 450Z', CHERRY)),
    note(pen(606, 124, 0.9)),
    note(pen(660, 270, 0.9, 10), PINK),
  );
}

module.exports = {
  cow_meadow: cow(),
  pig_puddle: pig(),
  sheep_hill: sheep(),
  horse_gallop: horse(),
  duck_pond: duck(),
  rooster_morning: rooster(),
};
