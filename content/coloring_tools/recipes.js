// The tools of the colouring scene: bar, palette, spectrum, brush sizes, and what the canvas itself shows from their atlas.
const {
  INK,
  PAPER,
  EMPTY,
  CANDY,
  WOOD,
  path,
  circle,
  rect,
  stroke,
  group,
  faint,
  ink,
  pic,
} = require('../../tools/contentkit/drawing/recipes');
const { word, sign, signed, drawn, TOOLS, button, board, plank, star, clapper, bucket } = require('../look/parts');
const { spectrum } = require('../look/places');
const { die } = require('../menus/doors');
const { COINS } = require('../shared/coins');
const { PICTURES } = require('./paints');

const named = entries => Object.assign({}, ...entries);
const pick = (pictures, pattern) => Object.fromEntries(Object.entries(pictures).filter(([name]) => pattern.test(name)));

module.exports = kit => {
  kit.atlas('global/spritesheets/coloring', {
    ...BAR,
    ...WAND,
    ...SIZES,
    ...SPECTRUM,
    ...SHELF,
    ...CANVAS,
    ...PICTURES,
    ...pick(COINS, /^(buy_coins|watch_video|s_\d)$/),
  });
  kit.picture('global/backgrounds/colors_spectrum', { svg: rainbow(559, 138), w: 559, h: 138 });
  kit.picture('global/backgrounds/coins_counter_bg', {
    svg: plank(8, 4, 200, 100, { grain: false, r: 30 }),
    w: 150,
    h: 115,
  });
};

// ---------- the bar: squares, with their shadow ----------
const square = (colour, icon, state) => ({ svg: button(3, 1, 109, 106, colour, icon, { state }), w: 115, h: 115 });
// A tool that is not chosen waits on white paper
const tool = (name, icon) => ({
  [name + '_on']: square('sky', icon, 'pressed'),
  [name + '_off']: square('paper', icon),
});
const tray = icon => ({ decoration_on: square('grape', icon, 'pressed'), decoration_off: square('grape', icon) });

const paint = (x, y, size) => bucket(x, y + size * 0.33, size * 0.66, '#F2516C', { shadow: false });
const sticker = (x, y, size) =>
  star(x - size * 0.12, y + size * 0.08, size * 0.5, true, { line: 4, turn: -12 }) +
  pic('blossom', x + size * 0.18, y - size * 0.12, size * 0.42, { line: 4, inner: 2 });
const CORNERS = 'M18 36V18H36M64 18H82V36M82 64V82H64M36 82H18V64';
const whole = (x, y, size) =>
  group(
    `translate(${x - size * 0.42} ${y - size * 0.42}) scale(${size * 0.0084})`,
    stroke(CORNERS, INK, 24),
    stroke(CORNERS, '#FFFFFF', 11),
  );

const BAR = {
  home: square('cherry', signed('home')),
  share: square('leaf', drawn('love-letter', 0.68)),
  stickers: square('grape', drawn('wrapped-gift', 0.66)), // the child's collection
  ...tray(sticker),
  ...tool('paint', paint),
  ...tool('pencil', TOOLS.brush),
  ...tool('eraser', TOOLS.sponge),
  full_screen: square('mango', whole),
  save: square('leaf', drawn('framed-picture', 0.7)),
  activity: square('grape', die),
  reset: square('mango', signed('again')),
  ...named(
    [0, 8, 12, 8, 0, -8, -12, -8].map((turn, i) => ({
      ['anm_btn_' + i]: square('grape', drawn('teddy-bear', 0.72, { turn })),
    })),
  ),
};

// ---------- the magic wand, its charges, and more of them for a video ----------
const charges = count => ({
  svg: ink(circle(25, 25, 19, '#F2516C'), { line: 4, inner: 0 }) + word(count, 25, 36, 31, { line: 0 }),
  w: 50,
  h: 50,
});
const WAND = {
  magic: square('grape', TOOLS.wand),
  magic_wand_on: square('grape', TOOLS.wand),
  magic_wand_off: square('grape', TOOLS.wand, 'off'),
  ...named([1, 2, 3].map(count => ({ ['magic_' + count]: charges(count) }))),
  magic_wand_use: {
    svg:
      board(6, 4, 538, 290) +
      TOOLS.wand(196, 126, 210) +
      word('×3', 366, 160, 110, { fill: CANDY.sun[0] }) +
      star(92, 78, 46) +
      star(474, 74, 38) +
      star(96, 190, 30),
    w: 550,
    h: 315,
  },
  magic_wand_video: {
    svg: button(2, 1, 332, 72, 'leaf', () => '', { r: 30 }) + clapper(128, 34, 48) + sign('play', 208, 34, 66),
    w: 336,
    h: 78,
  },
};

// ---------- brush sizes; the largest dot is also the shape of the brush ----------
const dot = (size, colour) => ({
  svg: ink(circle(size / 2, size / 2, size / 2 - 4, colour), { line: 4, inner: 0, form: false }),
  w: size,
  h: size,
});
const SIZES = {
  eraser_pen_banner: {
    svg: `<rect x="2.5" y="2.5" width="395" height="70" rx="30" fill="${PAPER}" stroke="${INK}" stroke-width="5"/>`,
    w: 400,
    h: 75,
  },
  ...named(
    [70, 53, 35, 18].map((size, i) => ({
      [`size_${i + 1}`]: dot(size, '#D8CFE4'),
      [`size_${i + 1}_s`]: dot(size, '#F2516C'),
    })),
  ),
  cancel: { svg: button(1, 1, 47, 46, 'cherry', signed('no')), w: 50, h: 50 },
  line: { svg: rect(3, 6, 4, 58, 2, EMPTY), w: 10, h: 70 },
};

// ---------- the spectrum ----------
function rainbow(w, h) {
  // pale above, deep below
  const stops = (colours, more = () => '') =>
    colours
      .map((colour, i) => `<stop offset="${i / (colours.length - 1)}" stop-color="${colour}"${more(i)}/>`)
      .join('');
  const hues = ['#FF2D2D', '#FF9A1F', '#FFE62E', '#4ED13B', '#22CFC4', '#2F8DFF', '#7A45F0', '#F23DC4', '#FF2D2D'];
  return (
    `<linearGradient id="hues">${stops(hues)}</linearGradient><linearGradient id="depth" x2="0" y2="1">` +
    `${stops(['#FFFFFF', '#FFFFFF', '#000000', '#000000'], i => ` stop-opacity="${[0.92, 0, 0, 0.85][i]}"`)}</linearGradient>` +
    rect(0, 0, w, h, 16, 'url(#hues)') +
    rect(0, 0, w, h, 16, 'url(#depth)')
  );
}
const dropper = (x, y, size) =>
  ink(
    path('M-9 -12H9V34L0 48L-9 34Z', '#BFE6FB') +
      path('M-17 -20H17V-9H-17Z', '#D8CFE4') +
      path('M-12 -20V-38Q-12 -52 0 -52Q12 -52 12 -38V-20Z', '#F2516C'),
    { x, y, turn: 40, scale: size / 118, line: 3.5, inner: 2 },
  );
const small = (colour, state) => ({ svg: button(2, 1, 70, 68, colour, dropper, { state }), w: 75, h: 75 });
const ring = (colour, width) =>
  `<circle cx="23.5" cy="23.5" r="16.5" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
const SPECTRUM = {
  eyedropper_btn_1: small('paper'),
  eyedropper_btn_2: small('leaf', 'pressed'),
  colors_spectrum_frame: { svg: rect(0, 0, 565, 144, 19, INK), w: 565, h: 144 },
  choosen_color_btn: { svg: ink(circle(37.5, 37.5, 31, PAPER), { inner: 0 }), w: 75, h: 75 },
  spectrum_btn_choosen_color: { svg: circle(37.5, 37.5, 25, '#FFFFFF'), w: 75, h: 75 },
  choose_spectrum_color: { svg: ring(INK, 13) + ring('#FFFFFF', 6), w: 47, h: 47 },
  rt_btn: { svg: button(1, 1, 51, 74, 'mango', signed('next'), { r: 20 }), w: 54, h: 79 },
};

// ---------- the shelf; what scrolls slides beneath the end piece, on which the spectrum has its wheel ----------
const SHELF = {
  colors_banner: { svg: plank(-40, 6, 848, 280) + plank(-60, 6, 178, 280, { grain: false }), w: 768, h: 200 },
  play_bg_down_banner: { svg: rect(0, 0, 64, 16, 0, WOOD.edge), w: 64, h: 16 },
  spectrum_wheel: { svg: spectrum(59, 58, 96), w: 118, h: 122 },
  lt_btn: {
    svg:
      ink(circle(27, 39, 20, PAPER), { line: 4, inner: 0, form: false }) +
      sign('back', 27, 39, 40, { fill: CANDY.mango[0], lip: 1 }),
    w: 54,
    h: 79,
  }, // lies on the wheel
};

// ---------- what the canvas shows: how to zoom, and the bin for stickers ----------
const hand = (x, y, turn) =>
  group(`translate(${x} ${y}) rotate(${turn}) scale(.5) translate(-58 -6)`, COINS.hand_pointer.svg);
const fingers = (size, left, right) => ({
  // two fingers pull a star apart, or push it together
  svg:
    `<rect x="2.5" y="2.5" width="186" height="248" rx="36" fill="${PAPER}" stroke="${INK}" stroke-width="5"/>` +
    star(95.5, 74, size) +
    sign(left, 44, 144, 50, { fill: CANDY.mango[0], lip: 2 }) +
    sign(right, 147, 144, 50, { fill: CANDY.mango[0], lip: 2 }) +
    hand(56, 170, 12) +
    hand(135, 170, -12),
  w: 191,
  h: 253,
});
const bin = open => ({
  svg: pic('wastebasket', 64, 76, 104, { tint: { '#9b9b9b': CANDY.sky[0] } }) + (open ? star(64, 22, 40) : ''),
  w: 128,
  h: 134,
});
const CANVAS = {
  zoom_in: fingers(108, 'back', 'next'),
  zoom_out: fingers(58, 'next', 'back'),
  trash_bin_1: bin(false),
  trash_bin_2: bin(true),
};
