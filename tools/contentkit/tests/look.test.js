const test = require('node:test'),
  assert = require('node:assert');
const { draw } = require('../drawing/pictures');
const { bounds } = require('../drawing/render');
const { posed } = require('../drawing/posing');
const { svg, circle, group } = require('../drawing/recipes');
const figure = require('../makers/figure');
const { LEFT, TOP, WIDE, HIGH, SKY } = require('../../../content/look/pen');
const { BACKGROUNDS } = require('../../../content/look/outdoors');
const { room, tabletop } = require('../../../content/look/indoors');
const { MOTIONS } = require('../../../content/look/motions');
const { rigged, clip, frames } = require('../../../content/look/actors');

const covered = shapes => bounds(svg(shapes.replace(/ (filter|clip-path)="[^"]*"/g, ''), 0, 0, 1, 1));

test('Backgrounds cover the stage and its margin', () => {
  for (const [name, background] of Object.entries({ ...BACKGROUNDS, room: () => room(SKY), tabletop })) {
    const { data } = draw({
      svg: group(`scale(.125) translate(${-LEFT} ${-TOP})`, background()),
      w: WIDE / 8,
      h: HIGH / 8,
    });
    assert.ok(
      data.every((value, i) => i % 4 < 3 || value > 128),
      name,
    );
  }
});

test('Frames come in the same order by text as by number', () => {
  const names = (count, options = {}) => Object.keys(frames('hop_', count, options, () => ''));
  assert.deepStrictEqual(names(12).sort(), names(12));
  assert.deepStrictEqual(names(3, { first: 0 }), ['hop_0', 'hop_1', 'hop_2']);
  assert.deepStrictEqual(names(2, { digits: 3 }), ['hop_001', 'hop_002']);
});

test('In every motion, a figure and a clip hold a thing at the same place', () => {
  const MARK = '#123456',
    wishes = { scale: 0.5, arms: [38, 38], elbows: [0, 0], holds: [pen => pen.flat(circle(0, 0, 4, MARK))] };
  const markIn = shapes =>
    covered(shapes.replace(/<(path|circle|ellipse|rect) [^>]*\/>/g, shape => (shape.includes(MARK) ? shape : '')));
  const rig = rigged('rabbit', { ...wishes, motions: MOTIONS });
  figure.check(rig);
  for (const [motion, { seconds, once }] of Object.entries(MOTIONS))
    Object.values(clip('', 4, 'rabbit', motion, wishes)).forEach((frame, i) => {
      const [drawn, moved] = [frame.svg, posed(rig, motion, (seconds * i) / (once ? 3 : 4))].map(markIn);
      const stretch = 31; // of a raised arm, which a figure's holding arm goes without
      assert.ok(Math.hypot(drawn.x - moved.x, drawn.y - moved.y) < stretch, `${motion} ${i}`);
    });
});

test('A figure has the faces of its motions, and blinks', () => {
  const { slots, motions } = rigged('fox', { motions: { rest: 'idle', hit: 'dizzy' }, moods: ['yum'] });
  assert.deepStrictEqual(Object.keys(slots.head.parts).sort(), [
    'head_dizzy',
    'head_glad',
    'head_glad_blink',
    'head_yum',
  ]);
  assert.deepStrictEqual(motions.rest.head.part, ['head_glad', 'head_glad_blink', 'head_glad']);
});
