// How a colour-by-number picture is written in the lists of this folder:
//
//   parrot@meadow          a drawing of the package on a land, 24 cells wide
//   waving-bear@snow/red   a friend in a red jumper, 32 cells wide
//   snail_garden           a colouring page, 40 cells wide
const fs = require('fs'),
  { join } = require('path');
const { INK, box, drawings, rect } = require('../../tools/contentkit/drawing/recipes');
const {
  SKY,
  NIGHT,
  MEADOW,
  SAND,
  SEA,
  SNOW,
  page,
  shape,
  sky,
  hill,
  flatland,
  star,
  friend,
} = require('../pages/country');

const FIELD = 750,
  WIDE = 670,
  FEET = 720; // a drawing fills the field and stands a cell above its lower edge
const LANDS = {
  paper: [], // nothing to paint round the drawing
  air: [sky()],
  meadow: [sky(), hill(560, MEADOW, 30)],
  dawn: [sky('#FFE3BD'), hill(560, MEADOW, 30)],
  beach: [sky(), hill(560, SAND, 30)],
  water: [sky(), flatland(590, SEA)],
  deep: [sky('#A6EBDD'), hill(620, SAND, 30)],
  snow: [sky(), hill(560, SNOW, 30)],
  night: [sky(NIGHT), star(110, 170, 150), star(650, 170, 120), hill(590, '#3F9E52', 30)],
  space: [sky(NIGHT), star(110, 170, 150), star(660, 700, 130), star(640, 130, 110), star(90, 620, 120)],
  room: [sky('#FFF3B8'), flatland(590, '#F0C48D')],
  cloth: [sky('#FFF3B8'), flatland(560, '#FF8FA0')],
  rose: [sky('#FFC2DC')],
  mint: [sky('#A6EBDD')],
  butter: [sky('#FFF3B8')],
  lilac: [sky('#C7A8F0')],
};
const JUMPERS = {
  red: '#F2516C',
  blue: '#3FA9F0',
  yellow: '#FFC93C',
  green: '#5DC263',
  violet: '#9B6FE0',
  pink: '#FF7DB8',
  orange: '#FF9640',
};
const TIDY = {
  // rims that would look like a broken line
  rabbit: { '#9b9b9b': '#FFFFFF' },
  swan: { '#9b9b9b': '#FFFFFF' },
  dove: { '#9b9b9b': '#FFFFFF' },
  ghost: { '#9b9b9b': '#FFFFFF' },
};

// ---------- friends ----------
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
  const { head = name, drop, own } = HEADS[name],
    clothes = { left: 'out', ...(jumper && { coat: JUMPERS[jumper] }) };
  if (own) return friend(head, FIELD / 2, FEET, 2.9, clothes);
  return [friend(head, FIELD / 2, FEET, 2.9, { ...clothes, eyes: 0, ...(drop && { drop }) }), FACE];
}

// ---------- pictures ----------
const pages = Object.assign(
  {},
  ...fs.readdirSync(join(__dirname, '../pages/themes')).map(theme => require(`../pages/themes/${theme}`)),
);

function picture(text) {
  // gives { name, scene, cells } as kit.numbers wants it
  if (pages[text]) return { name: text, scene: pages[text], cells: 40 };
  const [, friendly, thing, land, jumper] = text.match(/^(waving-)?([\w-]+)@(\w+)(?:\/(\w+))?$/) || [];
  if (!LANDS[land] || (jumper && !JUMPERS[jumper]) || !(friendly ? HEADS[thing] : drawings[thing]))
    throw Error(`There is no picture '${text}'`);
  const name = text.replace(/@.*/, '').replace(/-/g, '_');
  if (friendly) return { name, scene: page(LANDS[land], waving(thing, jumper)), cells: 32 };
  const { w, h } = box(thing),
    size = (32 * WIDE) / Math.max(w, h);
  return {
    name,
    scene: page(LANDS[land], {
      name: thing,
      x: FIELD / 2,
      y: Math.max(FEET - 30, FIELD / 2 + (h * size) / 64),
      size,
      tint: TIDY[thing],
    }),
    cells: 24,
  };
}

module.exports = { picture };
