// A small board on which a finger shows what to do: for the first visit, the magic wand and the snail.
const {
  INK,
  PAPER,
  CANDY,
  WOOD,
  mix,
  circle,
  rect,
  stroke,
  group,
  ink,
} = require('../../tools/contentkit/drawing/recipes');
const { board, plank, sign } = require('../look/parts');
const { GLOVE } = require('../look/sets');
const { TOOL, TOOL_BUTTONS, use } = require('./buttons');

const named = entries => Object.assign({}, ...entries);
const FISH = [
  '..........',
  '..bbbb....',
  '.bbbbbb..o',
  'bbwkbbbboo',
  'bbbbbbbboo',
  '.bbbbbb..o',
  '..bbbb....',
  '..........',
];
const COLOURS = { '.': '#BFE6FB', b: '#3FA9F0', o: '#FF9640', w: '#FFFDF7', k: '#4A2B63' },
  NUMBERS = { '.': 1, b: 2, w: 3, k: 4, o: 5 };
const CELL = 50,
  WIDTH = 10 * CELL,
  HEIGHT = 8 * CELL;

// isPainted(row, column): whether that cell has its colour already
function fish(isPainted, chosen) {
  const cell = (letter, row, column) => {
    const x = column * CELL,
      y = row * CELL,
      colour = COLOURS[letter];
    if (isPainted(row, column, letter))
      return `<rect x="${x}" y="${y}" width="${CELL}" height="${CELL}" fill="${colour}" stroke="${mix(colour, PAPER, 0.3)}"/>`;
    return (
      rect(x + 1, y + 1, CELL - 2, CELL - 2, 5, letter === chosen ? '#C6CACA' : PAPER) +
      `<text x="${x + CELL / 2}" y="${y + 37}" fill="${INK}" text-anchor="middle" font-family="Nunito" font-weight="900" font-size="34">${NUMBERS[letter]}</text>`
    );
  };
  return (
    rect(0, 0, WIDTH, HEIGHT, 0, '#C3B8D3') +
    FISH.map((row, j) => [...row].map((letter, i) => cell(letter, j, i)).join('')).join('')
  );
}
const finger = (x, y, scale) => ink(GLOVE, { x, y, scale, line: 5, inner: 2.5 }); // its tip is at (x, y)
const sheet = (svg, more = '') => ({ svg: svg + more, w: WIDTH, h: HEIGHT });

// ---------- the magic wand paints a whole patch ----------
const WAND = {
  magic_wand_1: sheet(fish(() => false, 'b')),
  magic_wand_2: sheet(fish((row, column, letter) => letter === 'b')),
};

// ---------- the spiral paints ring after ring, each cell in its own colour ----------
const SNAIL = named(
  Array.from({ length: 17 }, (_, i) => ({
    ['snail_' + (i + 1)]: sheet(fish((row, column) => turn(row - 4, column - 4) < i * 7.5)),
  })),
);
function turn(row, column) {
  // how many cells come before it
  const ring = Math.max(Math.abs(row), Math.abs(column));
  const angle = (Math.atan2(-row, -column) / (2 * Math.PI) + 1) % 1;
  return ring === 0 ? 0 : (2 * ring - 1) ** 2 + angle * 8 * ring;
}

// ---------- a finger rests for a moment, and then paints whatever it meets ----------
const WAY = [...[0, 1, 2, 3, 4, 5, 6, 7].map(column => [4, column]), ...[6, 5, 4, 3, 2, 1].map(column => [5, column])];
const PRESS = named(
  Array.from({ length: 19 }, (_, i) => {
    const reached = i - 4,
      [row, column] = WAY[Math.max(reached - 1, 0)],
      x = (column + 0.5) * CELL,
      y = (row + 0.5) * CELL;
    const ring =
      reached > 0
        ? ''
        : stroke(arc(x, y, 34, (i + 1) / 6), INK, 15) + stroke(arc(x, y, 34, (i + 1) / 6), CANDY.sun[0], 8);
    const isPainted = (j, k) => WAY.slice(0, Math.max(reached, 0)).some(([r, c]) => r === j && c === k);
    return { ['long_press_' + (i + 1)]: sheet(fish(isPainted, 'b'), ring + finger(x, y, 0.8)) };
  }),
);
function arc(x, y, r, share) {
  const end = share * 2 * Math.PI;
  return `M${x} ${y - r}A${r} ${r} 0 ${share > 0.5 ? 1 : 0} 1 ${x + r * Math.sin(end)} ${y - r * Math.cos(end)}`;
}

// ---------- what lies below the board: the tool, and what comes of it ----------
const banner = (left, right) => ({
  svg:
    plank(8, 6, 484, 126, { grain: false }) +
    left(120, 68, 112) +
    sign('next', 250, 70, 84, { fill: CANDY.sun[0] }) +
    right(380, 68, 110),
  w: 500,
  h: 150,
});
const blocks = colours => (x, y) =>
  ink(
    colours
      .map((colour, i) => rect(x - 42 + (i % 3) * 28, y - 42 + Math.floor(i / 3) * 28, 28, 28, 0, colour))
      .join(''),
    { line: 5, inner: 2 },
  );
const blue = Array(9).fill('#3FA9F0');
const BANNERS = {
  magic_wand_banner: banner(TOOL.magic[1], blocks(blue)),
  colors_banner: banner(
    TOOL.snail_color[1],
    blocks(['#F2516C', '#FF9640', '#FFC93C', '#9B6FE0', '#3FA9F0', '#5DC263', '#FF7DB8', '#2CC0B4', '#FFE27A']),
  ),
  long_press_banner: banner(
    (x, y) =>
      stroke(arc(x, y - 12, 34, 0.8), INK, 16) +
      stroke(arc(x, y - 12, 34, 0.8), CANDY.sun[0], 9) +
      finger(x, y - 14, 0.62),
    blocks(blue),
  ),
};

// ---------- two fingers ----------
const arrow = (angle, isOut) =>
  group(
    `rotate(${angle} 50 50) translate(0 ${isOut ? 0 : 4})`,
    ...[
      [INK, 16],
      ['#FFFFFF', 8],
    ].map(([colour, width]) =>
      stroke(isOut ? 'M50 36V12M39 22L50 11L61 22' : 'M50 10V34M39 24L50 35L61 24', colour, width),
    ),
  );
const zoom = isOut => ({
  svg: ink(circle(50, 50, 44, CANDY.sky[0]), { line: 5, inner: 0 }) + arrow(45, isOut) + arrow(225, isOut),
  w: 100,
  h: 100,
});

const BUILT_IN = {
  ...WAND,
  ...SNAIL,
  ...PRESS,
  ...BANNERS,
  zoom_in: zoom(true),
  zoom_out: zoom(false),
  press: { svg: ink(GLOVE, { x: 22, y: 12, turn: -42, scale: 0.85, line: 5, inner: 2.5 }), w: 144, h: 130 }, // its tip is the upper left corner
  ...named(
    ['magic_off', 'magic_on', 'snail_color_off', 'snail_color_on'].map(name => ({ [name]: TOOL_BUTTONS[name] })),
  ),
  // Its opening has corners, as has the card of 500 x 700 that lies in it
  help_frame: { svg: board(6, 22, 548, 752, { r: 36 }) + rect(25, 41, 510, 710, 6, WOOD.edge), w: 560, h: 792 },
  magic_wand_use: use('magic', 3),
  snail_effect_use: use('snail_color', 1),
};
module.exports = { BUILT_IN, HELP: { long_press_1: PRESS.long_press_1 } };
