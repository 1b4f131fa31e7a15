// The friends who wave in the calendar.
const { INK, rect } = require('../../tools/contentkit/drawing/recipes');
const { FIELD } = require('../../tools/contentkit/drawing/scene');
const { shape, friend } = require('../pages/country');

const FEET = 720;
const JUMPERS = {
  red: '#F2516C',
  blue: '#3FA9F0',
  yellow: '#FFC93C',
  green: '#5DC263',
  violet: '#9B6FE0',
  pink: '#FF7DB8',
  orange: '#FF9640',
};

// At this size a face is set cell by cell: two eyes, a nose, a smile. drop is what the head's own face consists of
const CELL = FIELD / 32;
const cells = (x, y, w, h) => rect(x * CELL, y * CELL, w * CELL, h * CELL, 0, INK);
const FACE = shape(
  cells(13, 10, 1, 2),
  cells(18, 10, 1, 2),
  cells(15, 13, 2, 1),
  cells(14, 15, 1, 1),
  cells(17, 15, 1, 1),
  cells(15, 16, 2, 1),
);
const HEADS = {
  bear: {},
  panda: {},
  'polar-bear': {},
  raccoon: {},
  hamster: {},
  fox: {},
  rabbit: { head: 'rabbit-face' },
  cat: { head: 'cat-face' },
  lion: { drop: [5] },
  wolf: { drop: [2, 3] },
  koala: { drop: [2] },
  tiger: { head: 'tiger-face', drop: [5] },
  monkey: { head: 'monkey-face', drop: [2, 3, 4] },
  dog: { head: 'dog-face', drop: [2, 4] },
  mouse: { head: 'mouse-face', drop: [1] },
  cow: { head: 'cow-face', drop: [3, 5] },
  pig: { head: 'pig-face', drop: [2, 3] },
  frog: { own: true },
  robot: { own: true },
  alien: { own: true },
};
function waving(name, jumper) {
  if (!HEADS[name] || (jumper && !JUMPERS[jumper])) throw Error(`There is no waving ${name} in ${jumper}`);
  const { head = name, drop, own } = HEADS[name],
    clothes = { left: 'out', ...(jumper && { coat: JUMPERS[jumper] }) };
  if (own) return friend(head, FIELD / 2, FEET, 2.9, clothes);
  return [friend(head, FIELD / 2, FEET, 2.9, { ...clothes, eyes: 0, ...(drop && { drop }) }), FACE];
}

module.exports = { FEET, waving };
