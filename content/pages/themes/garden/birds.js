// The birds of the garden.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, SKY, ICE, GRAPE } = require('../../../look/pen');
const { pen, each, both, whole, limb, puff } = require('../../../look/pen');
const { eye, face } = require('../../../look/cast');
const { LAGOON, BOARDS, WOOD, PINE, draw, page, air, hill, cloud, heart } = require('../../scenery');
const { beak } = require('../../drawings/creatures');
const { crease } = require('../../drawings/marks');
const { leaf, flower, bloom, tulip, branch } = require('../../drawings/plants');
const { sun } = require('../../drawings/weather');

const nestling = (at, fill, mood) =>
  at(ellipse(0, 0, 80, 86, fill) + path('M-20 -76Q-30 -110 -10 -116L2 -96Q14 -118 30 -108L20 -76Z', fill)) +
  face(at.on(0, -26, 0.56), { mood, gap: 66, mouthAt: false, gaze: [-1, -0.6] }) +
  beak(at.on(0, 12, 0.86));
function nest() {
  const at = pen(250, 230, 1, 10);
  return page(
    air(),
    leaf(pen(140, 650, 0.8, -116)),
    branch(draw, [-40, 610], [300, 650], [790, 660]),
    draw.flat(stroke('M190 500V616m-20 16l20 -16l20 18M256 500V622m-20 16l20 -16l20 18', INK, 8)),
    draw(path('M140 420L30 440Q20 470 56 484Q40 520 84 524Q90 556 170 490Z', GRAPE)),
    draw(
      circle(250, 230, 126, SKY) +
        ellipse(222, 396, 124, 138, SKY) +
        path('M220 116Q196 60 230 56Q250 70 252 90Q276 52 300 72L280 120Z', SKY),
      ellipse(272, 440, 78, 96, MANGO),
    ),
    draw(path('M170 340C100 330 50 290 36 240Q10 290 44 330Q24 356 66 380Q64 420 150 420Q190 390 170 340Z', GRAPE)),
    face(at.on(16, -14, 0.82), { gap: 62, lashes: true, mouthAt: false, gaze: [1, 0.6] }),
    beak(at.on(22, 42, 1.1)),
    nestling(pen(606, 430, 1, 12), BUTTER, 'giggle'),
    nestling(pen(456, 436, 1, -10), BUTTER, 'glad'),
    draw(
      path('M360 540H690C690 640 620 676 525 676C430 676 360 640 360 540Z', BOARDS),
      crease('M410 604q30 22 66 14M510 640q40 6 70 -10M570 604q40 2 70 -16'),
    ),
    draw(puff(525, 540, 172, 26, 14, WOOD)),
    heart(480, 220, 100, 12),
    cloud(630, 100),
  );
}

function chick() {
  const at = pen(375, 300, 1, -7),
    wing = side =>
      pen(
        375 + side * 110,
        446,
        1,
        -side * 24,
        side < 0,
      )(path('M0 -36C50 -60 110 -60 150 -46Q156 -16 122 -6Q130 26 90 26Q70 60 0 46Z', BUTTER));
  return page(
    air(),
    hill(590, 40),
    both(wing),
    draw(ellipse(375, 470, 130, 130, BUTTER) + ellipse(375, 300, 160, 140, BUTTER)),
    face(at.on(0, 0, 1), { gap: 70, mouthAt: false }),
    beak(at.on(0, 56, 1.2)),
    at.on(
      -10,
      -96,
      1,
      -8,
    )(
      path('M-134 20C-124 -170 124 -170 134 20L88 -16L44 24L0 -16L-44 24L-88 -16Z', PAPER),
      circle(-44, -62, 22, BLUSH),
      circle(40, -70, 26, LAGOON),
    ),
    draw(
      path(
        'M190 490L252 540L314 486L375 540L436 486L498 540L560 490C576 640 490 716 375 716C260 716 174 640 190 490Z',
        PAPER,
      ),
      each(
        [
          [270, 606, 32, LAGOON],
          [376, 646, 36, BLUSH],
          [482, 600, 30, ICE],
        ],
        circle,
      ),
    ),
    tulip(pen(92, 724, 0.92), GRAPE),
    flower(pen(664, 730)),
    sun(pen(644, 106, 0.94)),
  );
}

function parrot() {
  const at = pen(400, 200, 1, -4),
    plume = (tip, fill) => draw(path(limb([300, 480], [270, 600], tip, 70, 50), fill));
  return page(
    air(LAGOON),
    leaf(pen(20, 20, 1.3, 140), PINE),
    leaf(pen(-10, 150, 1.1, 110)),
    leaf(pen(600, 560, 0.9, 150)),
    leaf(pen(520, 570, 0.9, 190)),
    branch(draw, [790, 530], [400, 580], [60, 530]),
    plume([110, 670], SKY),
    plume([290, 704], SKY),
    plume([190, 706], CHERRY),
    each(
      [
        [-62, -50],
        [-22, -14],
      ],
      (turn, x) => at.on(x, -76, 0.8, turn)(path(whole('M0 -140C50 -120 44 -40 0 10'), BUTTER)),
    ),
    draw(
      circle(400, 200, 116, CHERRY) +
        path('M290 220C230 320 220 440 280 510C380 570 490 480 490 360Q490 300 470 260Z', CHERRY),
    ),
    at(ellipse(22, -4, 62, 68, PAPER)),
    at(path('M70 30H140Q140 96 96 92Q66 80 70 30Z', MANGO)),
    at(path('M84 -60C160 -76 210 -10 174 86Q160 40 76 40Q66 -10 84 -60Z', BUTTER)),
    eye(at.on(18, -6, 0.95), { gaze: [1, 0] }),
    draw(
      path('M330 300C420 310 420 420 330 480C280 520 220 540 170 540C180 440 230 290 330 300Z', SKY),
      puff(330, 370, 120, 84, 9, LEAF),
      puff(340, 316, 100, 62, 8, BUTTER),
    ),
    each([356, 450], x => draw(rect(x - 29, 496, 58, 66, 27, MANGO), crease(`M${x} 562v-28`))),
    bloom(pen(640, 470, 0.7, 10), PINK),
  );
}

module.exports = { bird_nest: nest(), chick_spring: chick(), parrot_branch: parrot() };
