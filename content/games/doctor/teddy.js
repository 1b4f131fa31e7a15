// The teddy sits and stretches one paw towards us. He is a toy, so he has seams and a patch.
const {
  INK,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  ground,
} = require('../../../tools/contentkit/drawing/recipes');
const { MINT, SKY, pen, both, pair, whole, shadowed, stitched } = require('../../look/pen');
const { face } = require('../../look/cast');
const { bow } = require('../../look/wardrobe');

const PLUSH = '#D79B62',
  FELT = '#FFE9C9',
  SEAM = '#A8703F',
  BEAN = '#FFB0B8';

const arm = draw =>
  draw(path(whole('M0 -40Q40 -40 42 10L48 110C48 170 20 172 0 172'), PLUSH), ellipse(0, 128, 28, 28, FELT));
const body = draw =>
  draw(
    path(whole('M0 -410L80 -410C126 -340 156 -230 154 -130C150 -30 90 0 0 0'), PLUSH),
    ellipse(10, -170, 96, 126, FELT),
    stitched('M10 -290V-50', '#E0B183'),
    shadowed(ellipse(-10, -400, 130, 50, INK)),
  );
// With three toes, 320 wide at scale 1
const sole = draw =>
  draw(
    path(
      whole('M0 -158C26 -158 44 -146 50 -128C96 -152 142 -110 130 -62C150 -42 160 -18 160 10C160 96 96 134 0 134'),
      '#E2AA72',
    ),
    stroke(pair('M50 -128L44 -102'), SEAM, 5),
    ellipse(0, 22, 146, 98, FELT),
    ...[-1, 0, 1].map(i =>
      group(`translate(${i * 86} ${-118 + i * i * 24}) rotate(${i * 32})`, ellipse(0, 0, 25, 22, BEAN)),
    ),
  );
const head = draw =>
  draw(
    both(side => circle(side * 122, -110, 56, PLUSH)),
    both(side => circle(side * 122, -108, 32, '#FFC9B8')),
  ) +
  draw.small(bow(4, 152, 116, SKY)) +
  draw(
    path(whole('M0 -136C96 -136 152 -80 160 0C176 90 100 140 0 140'), PLUSH),
    ellipse(0, 78, 68, 54, FELT),
    stitched('M0 -136V10', SEAM),
    group('rotate(24)', rect(6, -150, 66, 64, 12, '#A6EBDD'), stitched('M16 -150V-96H62V-150', MINT, 3.5)),
  );
const looks = (draw, wishes) =>
  face(draw.on(0, 16), { nose: INK, iris: '#B9744A', cheek: '#FF9C9C', brow: '#A47362', gaze: [-0.3, 0.8], ...wishes });

// He is 438 x 606 on the stage. The picture is twice that, which makes a unit of what lies on his paw one of the stage
const FIELD = { w: 876, h: 1212 },
  stage = pen(0, 0, 1),
  doubled = svg => ({ svg: group('scale(2)', svg), ...FIELD }),
  up = stage.on(228, 132, 0.7, -5);

const pictures = {
  hand: doubled(
    ground(240, 560, 380, 0.18) +
      arm(stage.on(176, 262, 0.74, 122)) +
      body(stage.on(250, 556, 0.84)) +
      arm(stage.on(326, 268, 0.8, -20)) +
      sole(stage.on(362, 522, 0.38, 22)) +
      head(up) +
      sole(stage.on(194, 408, 1.08, -31)),
  ),
  face_glad: doubled(looks(up)),
  face_blink: doubled(looks(up, { blink: true })),
  face_giggle: doubled(looks(up, { mood: 'giggle' })),
};

module.exports = { SEAM, body, head, looks, sole, pictures };
