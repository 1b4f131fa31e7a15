// Stickers and decorations, and the tray they lie in. Every page of five has an animal, a plant, something to wear,
// something that moves or shines, and something to eat.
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
  faint,
  ink,
  box,
  pic,
} = require('../../tools/contentkit/drawing/recipes');
const { signed, button, star, heart, dots } = require('../look/parts');
const { friend, frog, insect } = require('../look/figures');

const SIZE = 160,
  MIDDLE = SIZE / 2,
  LINE = { line: 6, inner: 3 };

module.exports = kit =>
  kit.atlas('global/spritesheets/stickers', {
    ...Object.fromEntries(PAGES.flat().map((svg, i) => [`dec_${i + 1}`, { svg, w: SIZE, h: SIZE }])),
    decoration_banner: { svg: tray(768, 132), w: 768, h: 132 },
    white_dot: { svg: dots(18, 18, 1, 0), w: 36, h: 36 }, // the page that is open
    gray_dot: { svg: dots(18, 18, 1, -1), w: 36, h: 36 },
    arrow_left: { svg: button(2, 2, 115, 115, 'mango', signed('back')), w: 119, h: 126 },
    arrow_right: { svg: button(2, 2, 115, 115, 'mango', signed('next')), w: 119, h: 126 },
  });

// A drawing of the package, as large as the sticker allows
function drawing(name, options) {
  const { w, h } = box(name);
  return pic(name, MIDDLE, MIDDLE, (32 * (SIZE - 18)) / Math.max(w, h), { ...LINE, ...options });
}
const pal = name => friend(name, MIDDLE, 150, 0.68, { left: 'up', right: 'up', shadow: false });
const shape = (shapes, options) => ink(shapes, { x: MIDDLE, y: MIDDLE, ...LINE, ...options });

const PARTY_HAT =
  path('M0 -58L46 52Q0 72 -46 52Z', CANDY.sky[0]) +
  path('M-14 -24L17 -17L28 9L-25 2Z', CANDY.sun[0]) +
  path('M-34 23L37 31L46 52Q0 72 -46 52Z', '#FF7DB8') +
  circle(0, -56, 15, PAPER);
const MOUSTACHE = path(
  'M0 -10C10 -30 38 -30 46 -8C50 4 60 4 66 -8C70 18 44 32 22 24C10 20 4 14 0 6C-4 14 -10 20 -22 24C-44 32 -70 18 -66 -8C-60 4 -50 4 -46 -8C-38 -30 -10 -30 0 -10Z',
  '#A3694B',
);
const BALLOON =
  ellipse(0, -16, 44, 50, '#FF7DB8') +
  path('M-9 44L0 32L9 44Z', '#D9448F') +
  faint(0.85, stroke('M-24 -30Q-22 -46 -8 -50', '#fff', 8));

const PAGES = [
  [pal('bear'), drawing('sunflower'), drawing('crown'), star(MIDDLE, MIDDLE, 134), drawing('ice-cream')],
  [
    drawing('butterfly', { tint: { '#533566': '#9B6FE0', '#321b41': '#6A4BAF' } }),
    drawing('tulip'),
    drawing('sunglasses', { tint: { '#321b41': '#6A4BAF' } }),
    drawing('automobile'),
    drawing('strawberry'),
  ],
  [
    drawing('elephant', { tint: { '#9b9b9b': '#7FCBF7', '#636363': '#3FA9F0' } }),
    drawing('rainbow'),
    drawing('ribbon'),
    drawing('rocket'),
    drawing('cupcake'),
  ],
  [pal('panda'), drawing('blossom'), shape(PARTY_HAT), drawing('sailboat'), drawing('watermelon')],
  [drawing('duck'), drawing('hibiscus'), heart(MIDDLE, MIDDLE, 134), drawing('locomotive'), drawing('doughnut')],
  [
    drawing('turtle'),
    drawing('mushroom'),
    drawing('top-hat', { tint: { '#533566': '#9B6FE0', '#321b41': '#6A4BAF' } }),
    drawing('crescent-moon'),
    drawing('lollipop'),
  ],
  [pal('fox'), drawing('rose'), shape(MOUSTACHE), drawing('helicopter'), drawing('cherries')],
  [
    insect(78, 102, 1.06, CANDY.sun[0], { stripes: true }),
    drawing('cherry-blossom'),
    shape(BALLOON),
    drawing('tractor'),
    drawing('birthday-cake'),
  ],
  [
    drawing('spouting-whale'),
    drawing('cactus'),
    drawing('glasses', { tint: { '#533566': '#F2516C' } }),
    star(MIDDLE, MIDDLE, 134, true, { fill: '#FF7DB8' }),
    drawing('red-apple'),
  ],
  [frog(MIDDLE, 146, 0.56), drawing('four-leaf-clover'), drawing('billed-cap'), drawing('bus'), drawing('banana')],
  [pal('rabbit-face'), drawing('palm-tree'), drawing('womans-hat'), drawing('sun'), drawing('cookie')],
  [drawing('sauropod'), drawing('bouquet'), drawing('umbrella'), drawing('fire-engine'), drawing('candy')],
];

// A sheet of paper on a wooden shelf; it runs on beyond both edges of the screen
function tray(w, h) {
  return (
    rect(-20, 0, w + 40, h, 0, INK) +
    rect(-20, 5, w + 40, h - 10, 0, WOOD.face) +
    rect(-20, 11, w + 40, h - 24, 0, WOOD.edge) +
    rect(-20, 14, w + 40, h - 28, 0, PAPER)
  );
}

Object.assign(module.exports, { STICKERS: PAGES.flat(), tray }); // the gifts scene gives them away
