// The tools of the colouring scene: bar, palette, spectrum, brush sizes, and what the canvas itself shows from their atlas.
const {
  INK,
  PAPER,
  CANDY,
  WOOD,
  path,
  circle,
  rect,
  stroke,
  group,
  faint,
  ink,
} = require('../../tools/contentkit/drawing/recipes');
const { MINT, ICE, pen, both, times, within, darker, lighter } = require('../look/pen');
const { word, sign, signed, button, board, plank, clapper } = require('../look/parts');
const { spectrum } = require('../look/places');
const { face, head } = require('../look/cast');
const { frames } = require('../look/actors');
const { hintHand, priceBadges } = require('../look/sets');
const { witch } = require('../games/arcade/witch/cat');
const { die } = require('../menus/doors');
const { PICTURES } = require('./paints');
const icons = require('./icons');

const named = entries => Object.assign({}, ...entries);

module.exports = kit => {
  kit.atlas('global/spritesheets/coloring', {
    ...BAR,
    ...WAND,
    ...SIZES,
    ...SPECTRUM,
    ...SHELF,
    ...CANVAS,
    ...PICTURES,
    ...priceBadges(),
  });
  kit.picture('global/backgrounds/colors_spectrum', { svg: rainbow(559, 138), w: 559, h: 138 });
  kit.picture('global/backgrounds/tool_shelf', toolShelf());
  kit.picture('global/backgrounds/tool_shelf_end', endPiece());
  kit.picture('global/backgrounds/coins_counter_bg', gate());
};

// ---------- the shelf of the tools: they run along a groove, and under the end piece with the coins ----------
const toolShelf = () => ({
  svg:
    plank(-40, -60, 848, 200, { grain: false }) +
    rect(0, 54, 768, 42, 0, '#B9753F') +
    rect(0, 62, 768, 34, 0, WOOD.edge),
  w: 768,
  h: 156,
});
// The end piece is two pictures. This one hangs behind the tools and has a gate for them …
const END = { w: 182, edge: 14, wood: '#FBD9A4' };
function endPiece() {
  const above = `M${END.edge} -10V21q0 8 8 8H37`,
    below = `M37 120H${END.edge + 8}q-8 0 -8 8V134q0 28 28 28H200`;
  return {
    svg:
      faint(0.2, rect(END.edge - 2, 130, 200, 44, 30, INK)) +
      path(`${above}L${below.slice(1)}V-10Z`, END.wood) +
      stroke(`M${END.edge + 30} 155H200`, WOOD.face, 9) +
      stroke(above + below, INK, 5),
    w: END.w,
    h: 176,
    beyond: 'top right',
  };
}
// … and this one lies before them, as high as a button. A tap on its arrow brings the next ones out
const gate = () => ({
  svg:
    faint(0.22, rect(0, 0, END.edge, 115, 0, INK)) +
    rect(END.edge, 0, END.w, 115, 0, END.wood) +
    stroke(`M${END.edge} -5V120`, INK, 5) +
    pen(27, 54).cord('M-5 -17L6 0L-5 17', CANDY.mango[0], 8),
  w: END.w,
  h: 115,
  beyond: 'top bottom',
});

// ---------- the bar: squares, with their shadow ----------
const square = (colour, icon, state) => ({ svg: button(3, 1, 109, 106, colour, icon, { state }), w: 115, h: 115 });
const shown = drawing => (x, y, size) => drawing(pen(x, y, size / 118));
// A tool that is not chosen waits on white paper
const tool = (name, drawing) => ({
  [name + '_on']: square('sky', shown(drawing), 'pressed'),
  [name + '_off']: square('paper', shown(drawing)),
});

const BAR = {
  home: square('cherry', signed('home')),
  share: square('leaf', shown(icons.letter)),
  ...frames(
    'anm_btn_',
    8,
    { w: 115, h: 115 },
    share => square('grape', shown(icons.dancing(Math.sin(share * 2 * Math.PI)))).svg,
  ),
  decoration_on: square('grape', shown(icons.sticker), 'pressed'),
  decoration_off: square('grape', shown(icons.sticker)),
  stickers: square('sun', shown(icons.gift)), // the child's collection
  ...tool('paint', icons.pouring),
  ...tool('pencil', icons.drawing),
  ...tool('eraser', icons.rubbing),
  full_screen: square('mango', shown(icons.centring)),
  save: square('leaf', shown(icons.keeping)),
  reset: square('paper', shown(icons.emptying)), // the only quiet one: a tap wipes the painting
  activity: square('grape', die),
};

// ---------- the magic wand, its charges, and more of them for a video ----------
const charges = count => ({
  svg: ink(circle(25, 25, 19, '#F2516C'), { line: 4, inner: 0 }) + word(count, 25, 36, 31, { line: 0 }),
  w: 50,
  h: 50,
});
const WAND = {
  magic: square('grape', shown(icons.wand)),
  magic_wand_on: square('grape', shown(icons.wand)),
  magic_wand_off: square('grape', shown(icons.wand), 'off'),
  ...named([1, 2, 3].map(count => ({ ['magic_' + count]: charges(count) }))),
  magic_wand_use: {
    svg:
      board(7, 7, 536, 287) +
      witch(pen(130, 226, 0.23), { arms: [40, 100], tilt: 6, mood: 'laughing', gaze: [1, 0] }) +
      times(3, i => icons.wand(pen(280 + i * 90, 124, 1.05, -16))),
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
    svg: ink(rect(6, -40, 388, 110, 26, WOOD.face), { line: 5, inner: 0, form: false }),
    w: 400,
    h: 75,
  }, // hangs from the shelf
  ...named(
    [70, 53, 35, 18].map((size, i) => ({
      [`size_${i + 1}`]: dot(size, PAPER),
      [`size_${i + 1}_s`]: dot(size, '#F2516C'),
    })),
  ),
  cancel: { svg: button(1, 1, 47, 46, 'cherry', signed('no')), w: 50, h: 50 },
  line: { svg: rect(3, 6, 4, 58, 2, WOOD.edge), w: 10, h: 70 },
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
const small = (colour, state) => ({ svg: button(2, 1, 70, 68, colour, shown(icons.dropper), { state }), w: 75, h: 75 });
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
  lt_btn: { svg: pen(27, 38).small(circle(0, 0, 9, PAPER)), w: 54, h: 79 }, // the hub of the wheel
};

// ---------- what the canvas shows: how to zoom, and the bin for stickers ----------
const hand = (x, y, side) =>
  group(`translate(${x} ${y}) scale(${side} 1) rotate(-32) translate(-24 -6)`, hintHand(0.42).svg);
// Two fingers move apart and the fox grows, or together and he shrinks
function zoomCard(isGrowing) {
  const MIDDLE = 95.5,
    view = fill => rect(22, 22, 147, 108, 20, fill),
    [size, fingers, arrows] = isGrowing ? [0.36, 30, 44] : [0.15, 13, 26];
  const arrow = side =>
    sign(side > 0 === isGrowing ? 'next' : 'back', MIDDLE + side * arrows, 150, 42, { fill: CANDY.mango[0], lip: 1 });
  return {
    svg:
      board(7, 7, 177, 232, { r: 32, rim: 8 }) +
      view(ICE) +
      within(view(INK), head(pen(MIDDLE, 80, size), 'fox', { mood: 'laughing' })) +
      both(side => arrow(side) + hand(MIDDLE + side * fingers, 174, side)),
    w: 191,
    h: 253,
  };
}
// It lifts its lid when a sticker comes near
function bin(isOpen) {
  const draw = pen(64, 88),
    lid = isOpen ? draw.on(4, -52, 1, 16) : draw.on(0, -36);
  return {
    svg:
      draw(path('M-42 -32H42L35 30Q34 40 24 40H-24Q-34 40 -35 30Z', MINT), rect(-50, -34, 100, 11, 0, darker(MINT))) +
      face(draw.on(0, -4, 0.26), { mood: isOpen ? 'amazed' : 'calm', gaze: [-0.6, -0.6], gap: 60 }) +
      lid.cord('M-13 -6V-17H13V-6', lighter(MINT), 6) +
      lid(rect(-50, -8, 100, 15, 7, lighter(MINT))),
    w: 128,
    h: 134,
  };
}
const CANVAS = { zoom_in: zoomCard(true), zoom_out: zoomCard(false), trash_bin_1: bin(false), trash_bin_2: bin(true) };
