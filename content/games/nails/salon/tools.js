// What a child touches in the salon: buttons, the file, the brush, the bottles and the bin. And the photographer.
const {
  INK,
  PAPER,
  WOOD,
  mix,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
} = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART, button } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE } = require('../../../look/pen');
const { pen, steps, times, each, put, whole, motif, twinkle, gleam, polar, soapBubble } = require('../../../look/pen');
const { friend, face } = require('../../../look/cast');
const { OUTFITS } = require('../../../look/wardrobe');
const { named, backButton, signButton, iconButton } = require('../../../look/sets');
const { RAINBOW, BOTTLE, bottle } = require('../designs');
const { SHAPES, PATTERNS, gloss } = require('./nails');
const { FURS } = require('./paw');

// ---------- things ----------
const file = draw =>
  draw(
    rect(-21, -130, 42, 170, 21, '#E4DCEE'),
    steps(-112, 20, 14, (y, i) => steps(-12 + (i % 2) * 6, 14, 12, x => circle(x, y, 2.2, '#A99FBC'))),
  ) +
  draw(
    path(whole('M0 18L24 18Q30 70 26 106Q22 130 0 130'), PINK),
    motif(HEART, 0, 84, 28, PAPER),
    rect(-30, 18, 60, 15, 0, BUTTER),
    gleam('M-15 46V66', 6),
  );
// Its tip is on (0, 0)
const brush = draw =>
  draw.cord('M0 -40V-76', PAPER, 9) +
  draw(path(whole('M0 -48L9 -48Q20 -24 15 -4Q8 3 0 3'), '#FFE3BD'), stroke('M-5 -26V0M5 -26V0', '#F0C48D', 3)) +
  draw(rect(-19, -150, 38, 80, 14, PINK), rect(-22, -88, 44, 20, 0, BUTTER), gleam('M-8 -134V-104', 6));
const camera = draw =>
  draw(rect(-44, -38, 22, 14, 5, CHERRY)) +
  draw(
    path('M-20 -26L-13 -42H17L24 -26Z', PAPER) + rect(-52, -30, 104, 70, 16, PAPER),
    rect(-56, -8, 112, 32, 0, PINK),
    circle(38, -18, 6, BUTTER),
  ) +
  draw(circle(2, 6, 25, '#E4DCEE'), circle(2, 6, 17, '#2B6FC2'), circle(2, 6, 8, INK), circle(-5, -1, 5, '#fff'));

// ---------- what is on the buttons ----------
const ICONS = {
  file: (x, y, size) => file(pen(x, y, size / 270, -40)) + twinkle(x + size * 0.25, y - size * 0.22, size * 0.1),
  polish: (x, y, size) => bottle(pen(x - size * 0.08, y + size * 0.36, size / 200, 14), PINK),
  camera: (x, y, size) => camera(pen(x, y + 2, size / 140)),
  pattern: (x, y, size) => pen(x, y - 4, size / 125, 10)(path(SHAPES[0], MINT), PATTERNS.candy([PAPER, PINK]), gloss),
  sticker: (x, y, size) =>
    pen(x, y - 2, size / 135, -8)(path(STAR, BUTTER)) +
    face(pen(x, y + 5, size / 650, -8), { mood: 'glad', gap: 60, mouthAt: 36 }),
  fur: (x, y, size) =>
    pen(x, y + 4, size / 90).small(
      path(whole('M0 -6C14 -6 26 12 22 20C18 28 8 22 0 22'), FURS[0].coat),
      each(
        [
          [-25, -6],
          [-10, -22],
          [10, -22],
          [25, -6],
        ].map((at, i) => [...at, FURS[i + 1].coat]),
        (dx, dy, fill) => ellipse(dx, dy, 8, 10, fill),
      ),
    ),
  view: (x, y, size) =>
    pen(x, y, size / 90)(
      rect(-29, -25, 58, 50, 11, ICE),
      circle(11, -7, 10, MANGO),
      path('M-30 4q10 -8 20 0t20 0t20 0V30H-30Z', MINT),
      ellipse(-16, 28, 34, 14, '#FFE3BD'),
    ),
};
const inState = (state, colour, icon, w, h) => ({ svg: button(2, 2, w - 6, h - 12, colour, icon, { state }), w, h });
const lockable = (name, colour, icon, w, h) => ({
  [name]: inState('rest', colour, icon, w, h),
  [name + '_locked']: inState('off', colour, icon, w, h),
});
const choosable = (name, icon) => ({
  [`btn_${name}_on`]: inState('pressed', 'sky', icon, 150, 148),
  [`btn_${name}_off`]: inState('rest', 'paper', icon, 150, 148),
});

// ---------- shelves. The bar is shown half as high again, and its bottles are only painted ----------
const wood = (w, h) => rect(0, 0, w, h, 0, WOOD.face) + rect(0, 0, w, 6, 0, INK) + rect(0, 6, w, 6, 0, '#FFE3BD');
const paleBottle = (x, main) =>
  put(
    x,
    128,
    0.62,
    0,
    rect(-15, -148, 30, 76, 11, '#FCEBD0'),
    path(BOTTLE, mix(main, '#FBE0B8', 0.55)),
    motif(HEART, 0, -36, 36, '#FCEBD0'),
  );
const bar = () => ({
  svg: group(
    'scale(1 .6667)',
    wood(768, 151),
    [70, 160, 250, 518, 608, 698].map((x, i) => paleBottle(x, [CHERRY, MINT, GRAPE, SKY, PINK, LEAF][i])).join(''),
  ),
  w: 768,
  h: 100,
});
// Lilac, so that the yellow glow of the chosen bottle shows
const tray = () => ({
  svg:
    wood(768, 240) +
    rect(0, 14, 768, 226, 0, '#CDB9F2') +
    times(32, i => circle(12 + i * 24, 13, 7, WOOD.face)) +
    rect(0, 0, 768, 6, 0, INK),
  w: 768,
  h: 240,
});

// A friendly pail. It is shown half as large again, and gapes when a sticker is over it
function bin(isHungry) {
  const draw = pen(56, 84, 0.66);
  return {
    svg:
      draw(path('M-52 -40H52L44 52Q43 62 32 62H-32Q-43 62 -44 52Z', isHungry ? '#93D957' : MINT)) +
      face(draw.on(0, 4, 0.36), { mood: isHungry ? 'laughing' : 'calm', gap: 60, mouthAt: 36 }) +
      draw.on(-56, -48, 1, isHungry ? -30 : -8)(rect(42, -22, 28, 18, 8, PAPER) + rect(-4, -9, 120, 18, 9, PAPER)),
    w: 112,
    h: 132,
  };
}

const RING = 'M8 64a56 56 0 1 0 112 0a56 56 0 1 0 -112 0';
const buttonPictures = () => ({
  objects_bg: bar(),
  objects_bg_2x: tray(),
  home_btn: backButton(100, 105),
  hand_color_btn: iconButton('grape', ICONS.fur, 121, 122),
  bgs_btn: iconButton('grape', ICONS.view, 121, 122),
  ...lockable('camera_btn', 'leaf', ICONS.camera, 136, 116),
  ...lockable('nail_type', 'sky', ICONS.file, 146, 134),
  ...lockable('coloring_btn', 'sky', ICONS.polish, 146, 134),
  ...choosable('color', ICONS.polish),
  ...choosable('pattern', ICONS.pattern),
  ...choosable('sticker', ICONS.sticker),
  forward_btn: signButton('leaf', 'next', 136, 138),
  done_btn: signButton('leaf', 'yes', 136, 138),
  nail_file: { svg: file(pen(82, 136, 1, -24)), w: 168, h: 272 },
  trash_opened: bin(false),
  trash_locked: bin(true),
  click_hint: { svg: stroke(RING, '#fff', 15) + stroke(RING, '#F0308A', 8), w: 128, h: 128 },
  size_1: { svg: circle(40, 40, 39, '#FFFFFF'), w: 80, h: 80 },
});

// ---------- polish: the first takes it off again ----------
const PLAIN = {
  pink: PINK, red: CHERRY, orange: MANGO, yellow: '#FFD84D', green: LEAF, mint: MINT, blue: SKY, violet: GRAPE,
  white: '#FFFFFF', night: '#4B4A9E',
}; // prettier-ignore
// A colour and its flecks
const FLECKED = {
  gold: ['#F2A92B', [PAPER, BUTTER]],
  confetti: ['#FFF3F8', RAINBOW],
  galaxy: ['#6A4BAF', [PAPER, '#7FCBF7', BLUSH]],
};
const flecks = (count, r, colours) =>
  times(count, i => {
    const [x, y] = polar(r * Math.sqrt((i + 0.5) / count), i * 137.5);
    return i % 3 ? circle(x, y, 3.4, colours[i % colours.length]) : twinkle(x, y, 7, colours[i % colours.length]);
  });
const onShelf = (...paint) => ({ svg: bottle(pen(56, 156), ...paint), w: 112, h: 166 });
const remover = () => {
  const draw = pen(56, 156);
  return {
    svg:
      draw.on(0, -50, 1, -12)(
        rect(-42, -40, 84, 80, 22, BUTTER),
        rect(-44, 14, 88, 30, 0, MINT),
        circle(-22, -20, 6, '#F2C24B'),
        circle(20, -8, 8, '#F2C24B'),
        circle(-6, 2, 4, '#F2C24B'),
      ) +
      each(
        [
          [40, 46, 17],
          [72, 34, 12],
          [58, 13, 8],
        ],
        soapBubble,
      ),
    w: 112,
    h: 166,
  };
};
const polishPictures = () => ({
  brush: { svg: brush(pen(20, 138, 0.95, 38)), w: 134, h: 156 },
  polish_off: remover(),
  ...named(
    Object.entries(PLAIN).map(([name, colour]) => ({
      ['polish_' + name]: onShelf(colour, motif(HEART, 2, -36, 34, name === 'white' ? BLUSH : PAPER)),
    })),
  ),
  ...named(
    Object.entries(FLECKED).map(([name, [colour, colours]]) => ({
      ['polish_' + name]: onShelf(colour, put(0, -38, 1, 0, flecks(22, 46, colours))),
      ['paint_' + name]: { svg: put(40, 40, 1, 0, circle(0, 0, 39, colour), flecks(13, 33, colours)), w: 80, h: 80 },
    })),
  ),
});
const colourElements = () =>
  '<color name="polish_off" type="color" code="0x00000000"/>' +
  each(
    Object.entries(PLAIN),
    (name, colour) => `<color name="polish_${name}" type="color" code="0xFF${colour.slice(1)}"/>`,
  ) +
  each(Object.keys(FLECKED), name => `<color name="polish_${name}" type="pattern" pattern="paint_${name}"/>`);

// The fox looks over the lower edge of the screen
const photographer = () => {
  const draw = pen(230, 640, 0.76);
  return {
    svg:
      friend(draw, 'fox', {
        mood: 'wink',
        tilt: -6,
        wear: OUTFITS.striped,
        legs: false,
        tail: false,
        arms: [
          [-104, -300],
          [104, -300],
        ],
      }) +
      camera(draw.on(0, -292, 1.8, -4)) +
      [-1, 1].map(side => draw(ellipse(side * 104, -290 - side * 7, 28, 34, '#A3694B'))).join(''),
    w: 460,
    h: 510,
    beyond: 'bottom',
  };
};

module.exports = { buttonPictures, polishPictures, colourElements, photographer };
