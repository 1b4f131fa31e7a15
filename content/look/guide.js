// The guide: a hedgehog whose spines are colouring pencils. He has the face and the body of the cast, and takes its wishes.
//
//   guide(pen(x, y, 0.36), { arms: [40, 120] })      stands on (x, y), 820 high at scale 1
const { path, circle, ground } = require('../../tools/contentkit/drawing/recipes');
const { CHERRY, MANGO, LEAF, SKY, GRAPE, PINK, pen, each, whole } = require('./pen');
const { stanceOf, friend } = require('./cast');
const { rigged } = require('./actors');
const { pencil } = require('./parts');

const [COAT, SKIN] = ['#A3694B', '#FFE3BD'];
const scarf = trunk =>
  trunk(path('M34 -376L84 -388L104 -306L56 -296Z', SKY)) +
  trunk(path('M-74 -430H74Q92 -400 82 -378Q0 -338 -82 -378Q-92 -400 -74 -430Z', SKY)) +
  trunk.small(circle(52, -372, 20, SKY));
// What makes a hedgehog of the bear. His fur comes down to his forehead in points
const HEDGEHOG = {
  coat: COAT,
  belly: SKIN,
  feet: SKIN,
  ear: false,
  tail: false,
  iris: '#3FA9F0',
  skull: whole('M0 -134C92 -134 150 -72 154 16C158 98 84 138 0 138'),
  gap: 62,
  marks: path(whole('M0 -40L22 -86L44 -70L66 -90L82 -66L106 -68C130 -34 140 10 138 46C134 110 80 150 0 150'), SKIN),
  wear: scarf,
};

// Two fans, the longer one behind; each pencil leans by its angle from the upright
const PAINTS = [CHERRY, MANGO, '#FFC93C', LEAF, SKY, GRAPE, PINK];
const fan = (count, length, firstPaint) =>
  Array.from({ length: count }, (_, i) => ({
    angle: (i - (count - 1) / 2) * 29,
    shapes: pencil(PAINTS[(i + firstPaint) % PAINTS.length], length, 58),
  }));
const SPINES = [...fan(8, 272, 3), ...fan(7, 256, 0)];

const { neck, build } = stanceOf('bear');
const HEAD = [0, neck[1] - 138 * build.headSize];
const spine = (draw, { angle, shapes }, tilt = 0) =>
  draw
    .on(...neck, build.headSize, tilt)
    .on(0, -138, 1, angle)
    .small(shapes);

const guide = (draw, wishes = {}) =>
  draw.flat(ground(0, 0, 340, 0.2)) +
  each(SPINES, one => spine(draw, one, wishes.tilt)) +
  friend(draw, 'bear', { ...HEDGEHOG, ...wishes });

// What kit.figure takes. Every pencil has a bone, so that they can ripple
function guideRig(scale, motions) {
  const figure = rigged('bear', { ...HEDGEHOG, scale, shadow: true, motions }),
    at = HEAD.map(length => length * scale),
    slots = {};
  SPINES.forEach((one, i) => {
    figure.bones[`spine_${i}`] = { on: 'neck', at };
    slots[`spine_${i}`] = spine(pen(0, 0, scale), one);
  });
  return { ...figure, slots: { ...slots, ...figure.slots } };
}

// For the `also` of a motion: one pencil after the other grows for a moment, from left to right
const rippling = seconds =>
  Object.fromEntries(
    SPINES.map(({ angle }, i) => {
      const start = (0.31 + angle / 340) * seconds;
      return [
        `spine_${i}`,
        { scale: [1, 1, 1.12, 1].map(k => [k, k]), at: [0, start, start + 0.19 * seconds, start + 0.38 * seconds] },
      ];
    }),
  );

module.exports = { guide, guideRig, rippling };
