// What stands round the board: frame, buttons, tools with their charges, paints, and the pictures of popups.
const {
  INK,
  PAPER,
  CANDY,
  WOOD,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  faint,
  ink,
} = require('../../tools/contentkit/drawing/recipes');
const { word, sign, signed, button, star, clapper, gift, badge } = require('../look/parts');
const { ICE, times } = require('../look/pen');
const { letter, painting, keeping } = require('../coloring_tools/icons');
const { paintedBoard, sunshine, lawn, peeking } = require('../popups/boards');
const { camera } = require('../share/buttons');
const { wand, snail, lens, icon, raccoon } = require('./tools');

const named = entries => Object.assign({}, ...entries);
const numbers = draw => named(Array.from({ length: 16 }, (_, i) => draw(i + 1))); // more colours than any picture has
const square = (svg, size) => ({ svg, w: size, h: size });

// ---------- the board ----------
const CELLS = {
  white_square: square(
    rect(0, 0, 32, 32, 0, '#FFFFFF') + faint(0.1, rect(0, 0, 32, 1.5, 0, INK), rect(0, 0, 1.5, 32, 0, INK)),
    32,
  ),
  selected_dot: square(faint(0.75, circle(16, 16, 5, INK)), 32),
  ...numbers(number => ({
    ['numb_' + number]: square(
      faint(0.12, `<rect x="1" y="1" width="78" height="78" fill="none" stroke="${INK}" stroke-width="2"/>`) +
        digits(number, 40, 59, 54),
      80,
    ),
  })),
  board_frame: square(
    `<rect x="2" y="2" width="746" height="746" rx="16" fill="url(#silver)" stroke="${INK}" stroke-width="4"/>` +
      rect(12, 12, 726, 726, 6, '#7C88A6') +
      rect(15, 15, 720, 720, 0, PAPER),
    750,
  ),
};
function digits(text, x, y, size, fill = INK) {
  // plain ink; two of them stand closer together
  const narrow = String(text).length > 1 ? ` textLength="${size * 0.98}" lengthAdjust="spacingAndGlyphs"` : '';
  return `<text x="${x}" y="${y}" fill="${fill}" text-anchor="middle" font-family="Nunito" font-weight="900" font-size="${size}"${narrow}>${text}</text>`;
}

// ---------- paints: the white parts take the colour, the lines lie over them ----------
const TIN = 'M-53 -82L-44 -10Q-43 0 -34 2Q0 8 34 2Q43 0 44 -10L53 -82Z',
  RIM = -86;
const onTin = (...shapes) => group('translate(50 88) scale(.82)', ...shapes);
const BLOT =
  'M50 6C60 6 60 -1 72 3C84 7 80 16 88 22C96 27 104 34 98 46C94 56 88 54 90 66C92 80 80 84 70 88C62 92 58 100 46 97C36 94 36 86 26 84C14 82 4 74 8 60C10 50 0 46 3 34C6 22 18 24 22 14C26 4 40 4 50 4Z';
const PAINTS = {
  paint: square(
    onTin(
      path(TIN, '#FFFFFF'),
      ellipse(0, RIM, 50, 12, '#FFFFFF'),
      path('M30 -78L53 -82L44 -10Q43 0 34 2Q22 4 12 5Q28 -30 30 -78Z', '#DCDCE4'),
    ),
    100,
  ),
  empty_big_b_square: square(
    onTin(
      stroke(TIN, INK, 6),
      `<ellipse cx="0" cy="${RIM}" rx="54" ry="15" fill="none" stroke="${INK}" stroke-width="12"/>`,
      faint(
        0.45,
        ellipse(0, RIM, 46, 10, '#FFFFFF'),
        path('M18 -78H40V-52A8 8 0 0 1 25 -52V-60A5 5 0 0 0 17 -60Z', '#FFFFFF'),
      ),
      `<ellipse cx="0" cy="${RIM}" rx="52" ry="13" fill="none" stroke="#F3EEF9" stroke-width="6"/>`,
      faint(0.7, stroke('M-40 -60L-36 -24', '#FFFFFF', 6)),
    ),
    100,
  ),
  chosen_color: square(
    `<rect x="3" y="3" width="94" height="94" rx="24" fill="${CANDY.sun[2]}" stroke="${INK}" stroke-width="4"/>`,
    100,
  ),
  finished_color: square(
    ink(circle(50, 58, 25, CANDY.leaf[0]), { line: 4, inner: 0 }) + sign('yes', 50, 58, 46, { lip: 2 }),
    100,
  ),
  ...numbers(number => ({
    ['big_w_num_' + number]: square(word(number, 50, 78, number > 9 ? 36 : 42, { line: 9 }), 100),
  })),
  ...numbers(number => ({ ['big_b_num_' + number]: square(digits(number, 50, 79, number > 9 ? 38 : 44), 100) })),
  shelf: {
    svg:
      rect(0, 0, 768, 128, 0, WOOD.face) +
      rect(0, 0, 768, 6, 0, INK) +
      rect(0, 6, 768, 5, 0, '#FFE2B0') +
      faint(0.5, stroke('M60 40H210M420 34H640M250 100H520M610 108H700', WOOD.edge, 4)),
    w: 768,
    h: 128,
  },
  size_1: square(group('translate(4 4) scale(.92)', path(BLOT, '#FFFFFF'), stroke(BLOT, '#7C7590', 7)), 100), // grey makes a dark shade of any paint
  ...named(
    [...'0123456789'].map(digit => ({
      ['s_' + digit]: {
        svg: digits(digit, 16, 43, 48, '#FFFFFF'),
        w: 32, // close together: three of them share the width of one
        h: 54,
      },
    })),
  ), // tinted on bright paints
};

// ---------- buttons ----------
const small = (colour, icon) => ({ svg: button(1, 1, 80, 80, colour, icon), w: 84, h: 90 });
const wide = (colour, icon) => ({ svg: button(1, 1, 100, 100, colour, icon), w: 104, h: 110 });
const lettered = text => (x, y, size) => word(text, x, y + size * 0.27, size * 0.74);
const BUTTONS = {
  back: small('cherry', signed('back')),
  share: small('leaf', icon(painting, 0.84)),
  reply: small('mango', signed('again')),
  save: wide('sky', icon(keeping)),
  share_facebook: wide('sky', lettered('f')),
  share_instagram: wide('grape', icon(camera, 0.9)),
  other: wide('leaf', icon(letter)),
};

// ---------- tools: pressed while they are armed ----------
const TOOL = {
  magic: ['grape', icon(wand)],
  snail_color: ['mango', icon(snail, 0.7)],
  focus: ['sky', icon(lens, 0.7)],
};
const round = (name, state) => ({
  svg: button(2, 2, 118, 118, TOOL[name][0], TOOL[name][1], { state, r: 58 }),
  w: 124,
  h: 130,
});
const TOOL_BUTTONS = named(
  Object.keys(TOOL).map(name => ({ [name + '_off']: round(name, 'rest'), [name + '_on']: round(name, 'pressed') })),
);
const CHARGES = {
  ...named(
    [...'123456789', '9+'].map(text => ({ ['dot_' + text.replace('+', '_plus')]: square(badge(26, 26, text), 52) })),
  ),
  'without_videos/dot_0': square(gift(26, 25, 43), 52),
};

// ---------- more charges for a video ----------
const use = (name, count) => ({
  svg:
    paintedBoard(452, 462, sunshine(310, 140) + lawn(262)).svg +
    raccoon(126, 280, 0.33, { arms: [30, 96], tilt: 6, gaze: [1, 0], tail: false }) +
    TOOL[name][1](322, 126, 200) +
    times(count, i => badge(322 + (i - (count - 1) / 2) * 56, 240, '+')),
  w: 452,
  h: 462,
});
const OFFERS = {
  watch_ad: {
    svg: button(2, 2, 230, 124, 'leaf', (x, y) => clapper(x - 46, y, 84) + sign('play', x + 50, y, 74)),
    w: 236,
    h: 136,
  },
  focus_tool_use: use('focus', 1),
  you_got_one_more: {
    svg:
      paintedBoard(600, 434, sunshine(300, 170) + rect(70, 164, 460, 190, 40, ICE)).svg +
      peeking(300, 164, 0.34, 'raccoon', { mood: 'giggle' }) +
      star(150, 104, 70) +
      star(450, 104, 70),
    w: 600,
    h: 434,
  },
  plus: square(word('+', 50, 84, 110, { fill: CANDY.sun[0] }), 100),
  ...named(
    ['magic', 'snail_color', 'focus', 'magic', 'snail_color', 'focus'].map((name, i) => ({
      ['ads_bubble_' + (i + 1)]: square(bubble(name), 120),
    })),
  ),
};
function bubble(name) {
  return (
    ink(circle(60, 60, 52, '#D6F1FC'), { line: 4, inner: 0 }) +
    TOOL[name][1](56, 52, 84) +
    clapper(88, 92, 44) +
    faint(0.9, stroke('M22 46Q28 26 46 20', '#FFFFFF', 7))
  );
}

module.exports = {
  ATLAS: { ...CELLS, ...PAINTS, ...BUTTONS, ...TOOL_BUTTONS, ...CHARGES, ...OFFERS },
  TOOL_BUTTONS,
  TOOL,
  use,
};
