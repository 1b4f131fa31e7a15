// Choosing a picture to colour by number: tabs, categories, the calendar of the daily pictures, and a present a day.
const {
  INK,
  PAPER,
  CANDY,
  path,
  circle,
  rect,
  stroke,
  group,
  faint,
  ink,
} = require('../../tools/contentkit/drawing/recipes');
const { word, sign, signed, button, plank, star, clapper, forVideo } = require('../look/parts');
const { CARDS } = require('../numbers/recipes');
const { pen, times, both } = require('../look/pen');
const { sun } = require('../look/shapes');
const shown = require('../numbers/shown');
const { gift } = require('../coloring_tools/icons');
const { paintedBoard, sunshine, lawn } = require('../popups/boards');
const { trophy } = require('../popups/props');
const { raccoon } = require('../quillamore/tools');
const { NO_VIDEO } = require('../shared/coins');
const { ATLAS: BOARD, TOOL_BUTTONS } = require('../quillamore/buttons');

module.exports = kit => {
  kit.atlas('global/spritesheets/number_gallery', { ...BUTTONS, ...TOOL_BUTTONS, ...CHARGES, ...OFFER, ...GIFT });
  kit.atlas('global/spritesheets/number_categories', CATEGORIES);
  kit.atlas('global/spritesheets/dailyImageControl', CALENDAR);
};

const named = entries => Object.assign({}, ...entries);
const upTo = (last, draw) => named(Array.from({ length: last }, (_, i) => draw(i + 1)));
const dailySheet = draw =>
  draw(rect(-120, -110, 240, 240, 32, PAPER), rect(-130, -120, 260, 76, 0, CANDY.cherry[0])) +
  both(side => draw(rect(side * 60 - 13, -138, 26, 60, 13, CANDY.sky[2]))) +
  sun()(draw.on(0, 42, 0.68));

// ---------- tabs: 80 high on the screen, and larger on tall ones; the open one stays pressed ----------
const SHARP = 1.4;
const small = (width, colour, icon, state) => ({
  svg: group(`scale(${SHARP})`, button(1, 1, width, 80, colour, icon, { state })),
  w: Math.round((width + 4) * SHARP),
  h: Math.round(88 * SHARP),
});
const tab = (name, icon) => ({
  [name + '_off']: small(98, 'paper', icon, 'rest'),
  [name + '_on']: small(98, 'leaf', icon, 'pressed'),
});
const HEART = ['sssssss', 'srrsrrs', 'rllrrrr', 'rlrrrrr', 'srrrrrs', 'ssrrrss', 'sssrsss'],
  PAINT = { r: CANDY.cherry[0], l: CANDY.cherry[2], s: '#BFE6FB' };
function cells(x, y, size) {
  // a picture made of squares
  const side = (size * 0.72) / HEART.length,
    left = x - (side * HEART.length) / 2,
    top = y - (side * HEART.length) / 2;
  const square = (colour, column, row) =>
    rect(left + column * side, top + row * side, side + 0.3, side + 0.3, 0, PAINT[colour]);
  return (
    rect(left - 3, top - 3, side * HEART.length + 6, side * HEART.length + 6, 6, INK) +
    HEART.map((line, row) => [...line].map((colour, column) => square(colour, column, row)).join('')).join('')
  );
}
const BUTTONS = {
  back_2: small(80, 'cherry', signed('back')),
  ...tab('library', cells),
  ...tab('my_artwork', (x, y, size) => shown('artist_palette', x, y, size * 0.84)),
};
const CHARGES = Object.fromEntries(Object.entries(BOARD).filter(([name]) => name.startsWith('dot_')));

// ---------- a locked picture ----------
const OFFER = {
  get_this_art: {
    svg: button(2, 2, 236, 98, 'leaf', (x, y) => clapper(x - 46, y, 70) + sign('play', x + 48, y, 60)),
    w: 242,
    h: 108,
  },
  hurry_up: { svg: rect(0, 0, 392, 392, 24, CANDY.grape[2]) + word('?', 196, 292, 280), w: 392, h: 392 },
  ...forVideo('pro_img_icn', film => ({
    svg: ink(circle(36, 36, 30, CANDY.sky[2]), { line: 4, inner: 0 }) + film(36, 36, 40),
    w: 72,
    h: 74,
  })),
};

// ---------- a present a day: come back, and there are more charges for the tools ----------
const plinth = side => faint(0.8, rect(320 + side * 160 - 84, 502, 168, 180, 40, PAPER)); // for a tool and its count
const GIFT = {
  pop_up_bg: paintedBoard(640, 832, sunshine(320, 170) + lawn(500) + both(plinth)),
  cup: {
    svg: raccoon(190, 246, 0.33, { arms: [100, 92], tilt: -5, holds: [null, paw => trophy(paw.on(50, 10, 2.1, 14))] }),
    w: 380,
    h: 256,
  },
  Lucky_you: { svg: star(36, 38, 42) + star(110, 36, 52) + star(184, 38, 42), w: 220, h: 68 },
  Get_daily_reward: {
    svg: dailySheet(pen(50, 45, 0.26)) + stroke('M118 44H170M152 26L170 44L152 62', INK, 10) + gift(pen(240, 44, 0.78)),
    w: 292,
    h: 88,
  },
  square: { svg: rect(0, 0, 180, 150, 30, PAPER), w: 180, h: 150 },
  ...upTo(4, count => ({ ['x' + count]: { svg: word('×' + count, 50, 50, 52), w: 100, h: 68 } })),
  get: { svg: button(2, 2, 206, 116, 'leaf', signed('yes')), w: 212, h: 128 },
};

// ---------- categories ----------
const TILE = 348;
// Its ground, and the picture that stands for it
const TILES = {
  animals: ['#A6EBDD', 'cat'],
  birds: ['#BFE6FB', 'parrot'],
  sea: ['#7FCBF7', 'octopus'],
  dinosaurs: ['#FFE3BD', 't_rex'],
  garden: ['#CBEB7A', 'butterfly'],
  vehicles: ['#BFE6FB', 'fire_engine'],
  food: ['#FFF3B8', 'strawberry'],
  party: ['#A6EBDD', 'birthday_cake'],
  tales: ['#C7A8F0', 'unicorn'],
  space: ['#6A4BAF', 'rocket'],
  toys: ['#FFC2DC', 'teddy_bear'],
};
const tile = (ground, picture) => ({
  svg: ink(rect(6, 6, TILE - 12, TILE - 12, 36, ground), { inner: 0 }) + picture,
  w: TILE,
  h: TILE,
});
// The white square behind a tile, 10 wider on every side
const MOUNT = faint(0.16, rect(0, 5, 369, 364, 48, INK)) + rect(0, 0, 369, 364, 48, PAPER);

// Flowers of cells grow on the shelf: pale and without a line, like all that is not to be tapped
const FLOWERS = [
  ['..ppp..', '.pplpp.', '.plllp.', '.pplpp.', '..ppp..', 'g..g..g', 'gg.g.gg', '.ggggg.', '...g...'],
  ['p.p.p', 'ppppp', 'plppp', '.ppp.', '..g.g', 'g.gg.', '.gg..'],
];
const PETALS = ['cherry', 'mango', 'grape', 'cherry', 'sun', 'grape', 'mango', 'cherry', 'grape'];
function flower(i) {
  const CELL = 8,
    SHELF_TOP = 88,
    rows = FLOWERS[i % FLOWERS.length];
  const paint = { p: CANDY[PETALS[i]][2], l: PAPER, g: CANDY.leaf[2] };
  const left = 384 + (i - (PETALS.length - 1) / 2) * 82 - (rows[0].length * CELL) / 2,
    top = SHELF_TOP - rows.length * CELL;
  const square = (cell, x, y) => (paint[cell] ? rect(left + x * CELL, top + y * CELL, CELL, CELL, 0, paint[cell]) : '');
  return rows.flatMap((row, y) => [...row].map((cell, x) => square(cell, x, y))).join('');
}
const CATEGORIES = {
  cat_new: tile('#FFF3B8', dailySheet(pen(TILE / 2, TILE / 2 + 4, 1.06))),
  ...named(
    Object.entries(TILES).map(([category, [ground, name]]) => ({
      [category]: tile(ground, shown(name, TILE / 2, TILE / 2, TILE - 56)),
    })),
  ),
  tile: { svg: MOUNT, w: 369, h: 369 },
  shelf: { svg: times(PETALS.length, flower) + plank(-40, 87, 848, 18, { grain: false }), w: 768, h: 110 },
  question_mark: CARDS.question_mark,
  no_video: NO_VIDEO,
  retry: { svg: button(2, 2, 115, 115, 'mango', signed('again')), w: 121, h: 128 },
};

// ---------- the calendar ----------
// prettier-ignore
const MONTHS = [
  'snowman', 'heart', 'tulip', 'hatching_chick', 'butterfly', 'sun_with_face',
  'watermelon', 'sandcastle', 'apple', 'pumpkin', 'umbrella', 'christmas_tree',
];
const digits = (text, x, y, size) =>
  `<text x="${x}" y="${y}" fill="${INK}" text-anchor="middle" font-family="Nunito" font-weight="900" font-size="${size}">${text}</text>`;
const leaf = (x, y, size, day) =>
  group(
    `translate(${x} ${y}) scale(${size / 64}) translate(-32 -32)`, // torn off the block
    ink(rect(3, 5, 58, 55, 12, PAPER) + path('M3 21V17A12 12 0 0 1 15 5H49A12 12 0 0 1 61 17V21Z', CANDY.cherry[0]), {
      line: 4,
      inner: 2,
      form: false,
    }),
    digits(day, 32, 53, 33),
  );
const CALENDAR = {
  card: CARDS.card,
  ...upTo(31, day => ({ ['d_' + day]: { svg: leaf(32, 32, 62, day), w: 64, h: 66 } })),
  ...upTo(31, day => tab('d_' + day, (x, y, size) => leaf(x, y, size * 0.88, day))),
  ...upTo(12, month => ({
    [month]: {
      svg: shown(MONTHS[month - 1], 45, 45, 82) + word(month, 128, 66, 62),
      w: 176,
      h: 90,
    },
  })),
  triangle_dn: { svg: ink(path('M10 16H54L32 48Z', CANDY.mango[0]), { line: 5, inner: 0 }), w: 64, h: 64 },
  triangle_rt: { svg: ink(path('M18 10L50 32L18 54Z', CANDY.mango[0]), { line: 5, inner: 0 }), w: 64, h: 64 },
  new: {
    svg: ink(circle(30, 30, 25, CANDY.cherry[0]), { line: 4, inner: 0 }) + word('!', 30, 45, 42, { line: 0 }),
    w: 60,
    h: 62,
  },
};
