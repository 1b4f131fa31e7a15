// Buttons, the bar, the photographer, and the popups round the photo.
const { INK, PAPER, WOOD, path, circle, rect, faint, ink } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART, TOOLS, word, sign, coin, star, board, track } = require('../../../look/parts');
const { PINK, BLUSH, LEAF, SKY, ICE, GRAPE, BUTTER, pen, steps, times, both, polar } = require('../../../look/pen');
const { motif, twinkle, gleam } = require('../../../look/pen');
const { friend, head, paw } = require('../../../look/cast');
const { OUTFITS, HATS, WIGS, dyed } = require('../../../look/wardrobe');
const { SUN, digits, bubbles, iconButton, backButton, doneButton, nextButton } = require('../../../look/sets');
const { galleryPictures, galleryButton } = require('../../photos/gallery');

const CARD = { w: 118, h: 122 };
const card = faint(0.2, rect(3, 8, 113, 113, 22, INK)) + ink(rect(4, 5, 110, 110, 20, PAPER), { line: 4, inner: 0, form: false }); // prettier-ignore

// The shelf under the cards: only lines along it, for it is as wide as the screen
const shelf = {
  svg: rect(0, 0, 768, 130, 0, WOOD.face) + rect(0, 0, 768, 9, 0, '#FFE3BD') + rect(0, 0, 768, 4, 0, INK) + rect(0, 125, 768, 5, 0, WOOD.edge), // prettier-ignore
  w: 768,
  h: 130,
};

// The filling slides in under the outline; the camera at its end says what it is for
const BAR = { w: 350, h: 50 };
const bar = {
  prog_bar_inner_line: { svg: track(2.5, 2.5, 345, 45) + steps(35, 315, 70, x => motif(STAR, x, 24, 24, '#E4DCEE')), ...BAR }, // prettier-ignore
  prog_bar_line: { svg: rect(0, 0, 350, 50, 0, LEAF) + gleam('M0 13H334', 6, 0.45) + steps(35, 315, 70, x => motif(STAR, x, 26, 26, BUTTER)), ...BAR }, // prettier-ignore
  prog_bar_out_line: { svg: `<rect x="2.5" y="2.5" width="345" height="45" rx="22.5" fill="none" stroke="${INK}" stroke-width="5"/>`, ...BAR }, // prettier-ignore
};

// He comes up from below the screen, so he needs no feet
const photographer = {
  svg:
    friend(pen(270, 640, 0.86), 'raccoon', { mood: 'wink', tilt: -6, tail: false, legs: false, wear: OUTFITS.sunny, hat: dyed(HATS.paperCap, GRAPE), arms: [[-120, -190], [120, -190]] }) + // prettier-ignore
    TOOLS.camera(270, 456, 400) +
    both(side => paw(pen(270 + side * 134, 486, 0.9, side * 80), 'raccoon')),
  w: 540,
  h: 560,
  beyond: 'bottom',
};

const flash = {
  svg:
    '<radialGradient id="flash"><stop offset=".25" stop-color="#fff"/><stop offset="1" stop-color="#FFF8E0" stop-opacity=".6"/></radialGradient>' +
    '<rect x="-150" y="-40" width="684" height="900" fill="url(#flash)"/>' +
    faint(0.55, times(12, i => path(`M192 470L${polar(700, i * 30).map((v, k) => v + [192, 470][k])}L${polar(700, i * 30 + 11).map((v, k) => v + [192, 470][k])}Z`, '#fff'))), // prettier-ignore
  w: 384,
  h: 640,
};

// It hides the edge of the photo, which begins 38 inside it
const ring = (from, r, to) =>
  `M${from + r} ${from}H${640 - from - r}q${r} 0 ${r} ${r}V${640 - from - r}q0 ${r} ${-r} ${r}H${from + r}q${-r} 0 ${-r} ${-r}V${from + r}q0 ${-r} ${r} ${-r}Z` +
  `M${to} ${to}V${640 - to}H${640 - to}V${to}Z`;
const frame = {
  svg:
    path(ring(0, 34, 46), INK) +
    path(ring(5, 30, 41), PINK) +
    steps(
      80,
      560,
      60,
      (at, i) =>
      [[at, 23], [at, 617], [23, at], [617, at]].map(([x, y]) => (i % 2 ? circle(x, y, 6, BLUSH) : motif(HEART, x, y, 20, PAPER))).join(''), // prettier-ignore
    ) +
    both(across => both(down => star(320 + across * 291, 319 + down * 291, 44, true, { line: 3, form: false }))),
  w: 640,
  h: 640,
};
function nextPlace(x, y, size) {
  const draw = pen(x - size * 0.12, y, size / 130);
  return (
    draw.small(rect(-44, -36, 88, 72, 10, ICE), path('M-44 26V16Q-14 -10 44 18V26Q44 36 34 36H-34Q-44 36 -44 26Z', LEAF), circle(-18, -14, 11, BUTTER)) + // prettier-ignore
    sign('next', x + size * 0.27, y + size * 0.06, size * 0.56)
  );
}

const result = {
  board: {
    svg:
      head(pen(160, 166, 0.5, -12), 'cat', { mood: 'giggle', hat: [WIGS.pigtails, HATS.crown] }) +
      head(pen(456, 166, 0.5, 12), 'fox', { mood: 'wink', hat: [WIGS.quiff, HATS.cap] }) +
      head(pen(308, 166, 0.5), 'rabbit', { mood: 'laughing', hat: [dyed(WIGS.curls, GRAPE), HATS.flowers] }) +
      board(8, 226, 600, 330, { r: 56 }) +
      both(side => twinkle(308 + side * 230, 320, 22, BUTTER) + twinkle(308 + side * 200, 460, 14, BLUSH)) +
      coin(200, 356, 120) +
      word('+', 298, 386, 84, { fill: SUN }),
    w: 616,
    h: 580,
  },
  exit: nextButton(),
  ...digits('num_', { size: 84, w: 67, h: 96, colour: SUN }),
};

const CONTROLS = {
  back: backButton(100, 105),
  gallery: galleryButton(100, 105),
  camera: iconButton('leaf', TOOLS.camera, 121, 127),
  remove_object: { svg: card + sign('no', 59, 59, 84, { fill: '#FF8FA0' }), ...CARD },
  ...bar,
  camera_man: photographer,
  camera_flash_portrait: flash,
  pop_up_bg: { svg: ink(rect(6, 6, 688, 848, 44, '#FFF4DF'), { line: 6, inner: 0 }), w: 700, h: 860 },
  frm: frame,
  change_bg: iconButton('mango', nextPlace, 170, 146),
  done: doneButton(170, 146),
  ...bubbles({ colour: SKY }),
  ...galleryPictures(PINK),
  ...result,
};

module.exports = { CONTROLS, CARD, card, shelf };
