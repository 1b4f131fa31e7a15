// The sixty ready-made nails of the classic manicure, and the buttons of their six trays. The paw hangs from above, so
// a nail's tip points down.
const { INK, PAPER, path, circle, ellipse, pic } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE } = require('../../../look/pen');
const { pen, put, whole, motif, twinkle, lighter, gleam } = require('../../../look/pen');
const { head } = require('../../../look/cast');
const { named, iconButton } = require('../../../look/sets');
const { BARE, RAINBOW, patterns, strewn, daisy, bottle } = require('../designs');

const OUTLINE = whole('M0 -90C34 -90 50 -68 50 -24C50 40 34 92 0 92');
const PATTERNS = patterns(100);
const NIGHT = '#6A4BAF';

const nail = (draw, colour, paint = '') => draw(path(OUTLINE, colour), paint, gleam('M-37 -30Q-37 -60 -20 -73', 7));
const tip = colour => path('M-52 30Q0 74 52 30V100H-52Z', colour);
const glossy = colour => [colour, tip(lighter(colour)) + twinkle(12, -22, 17) + twinkle(-12, 10, 9)];
const dotted = colour => strewn(30, (x, y) => circle(x, y, 4.5, colour));
const prop = (name, size = 84) => pic(name, 0, -8, size, { line: 3.5, inner: 1.5, form: false });
const fruit = (name, colour) => [colour, dotted(lighter(colour)) + prop(name)];
const flower = (name, colour) => [colour, tip(LEAF) + daisy(0, 72, 12) + prop(name, 80)];
const starry = (name, colour) => [
  colour,
  twinkle(18, -66, 9) + twinkle(-16, 48, 8, BUTTER) + twinkle(10, 68, 10) + prop(name, 80),
];
const portrait = (name, colour, mood) => [
  colour,
  tip(lighter(colour)) + motif(HEART, 0, 72, 20, CHERRY) + head(pen(0, -2, 0.26), name, { mood }),
];
const patterned = (name, colour, colours) => [colour, PATTERNS[name](colours)];

const TRAYS = {
  a: [CHERRY, PINK, MANGO, '#FFD84D', LEAF, MINT, SKY, GRAPE, '#D9448F', '#2B6FC2'].map(glossy),
  b: [
    [CHERRY, put(0, 0, 1, 180, PATTERNS.berry())],
    ['#FF8FA0', strewn(30, (x, y) => (y < 24 ? ellipse(x, y, 3.5, 6, INK) : '')) + tip(PAPER) + put(0, 10, 1, 0, tip(LEAF))],
    fruit('cherries', '#A6EBDD'), fruit('lemon', '#7FCBF7'), fruit('grapes', '#CBEB7A'), fruit('red-apple', BUTTER),
    fruit('pineapple', PINK), fruit('banana', GRAPE), fruit('tangerine', MINT), fruit('kiwi-fruit', '#FFBE7A'),
  ],
  c: [
    patterned('daisies', PINK, [PAPER]), flower('tulip', ICE), flower('sunflower', '#7FCBF7'), flower('hibiscus', BUTTER),
    flower('cherry-blossom', GRAPE), patterned('daisies', MINT, [PAPER, BLUSH]), flower('blossom', CHERRY),
    flower('rose', '#FFF3B8'), flower('four-leaf-clover', BLUSH), flower('butterfly', '#A6EBDD'),
  ],
  d: [
    patterned('stars', NIGHT, [BUTTER]), starry('star', SKY), starry('crescent-moon', '#2B6FC2'), starry('ringed-planet', NIGHT),
    starry('rocket', GRAPE), patterned('stars', PINK, [PAPER, BUTTER]), starry('sun', '#7FCBF7'), starry('rainbow', BLUSH),
    starry('snowflake', '#D9448F'), starry('glowing-star', MINT),
  ],
  e: [
    portrait('cat', SKY, 'glad'), portrait('panda', PINK, 'laughing'), portrait('fox', MINT, 'wink'), portrait('bear', BUTTER, 'glad'),
    portrait('frog', GRAPE, 'glad'), portrait('chick', CHERRY, 'calm'), portrait('penguin', ICE, 'glad'),
    portrait('hamster', LEAF, 'giggle'), portrait('raccoon', MANGO, 'glad'), portrait('lamb', '#7FCBF7', 'calm'),
  ],
  f: [
    patterned('hearts', BLUSH, [CHERRY]), patterned('dots', CHERRY, [PAPER]), patterned('rainbow', ICE), patterned('candy', PAPER, [CHERRY, MINT]),
    patterned('waves', SKY, [PAPER]), patterned('zigzag', PAPER, RAINBOW), patterned('checks', BUTTER, [MANGO]),
    patterned('paws', '#FFBE7A', ['#74463A']), patterned('scales', MINT, [PAPER, BUTTER]), patterned('dots', NIGHT, RAINBOW),
  ],
}; // prettier-ignore

const sign = name => (x, y, size) => pic(name, x, y, size * 0.74, { line: 3.5, inner: 1.5 });
const BUTTONS = {
  a: ['sky', (x, y) => bottle(pen(x - 6, y + 33, 0.46, 12), CHERRY)],
  b: ['paper', sign('strawberry')],
  c: ['grape', sign('blossom')],
  d: ['sky', (x, y) => pen(x, y - 1, 0.68)(path(STAR, BUTTER))],
  e: ['paper', (x, y) => head(pen(x, y + 7, 0.2), 'cat', { mood: 'glad' })],
  f: ['grape', (x, y) => pen(x, y, 0.7)(path(HEART, PINK), put(0, 0, 0.7, 0, PATTERNS.dots([PAPER])))],
};

const design = (...paint) => ({ svg: nail(pen(48, 83, 0.85), ...paint), w: 96, h: 168 });
const trayPictures = () => ({
  standart_nail: design(BARE, tip('#F2FCF8') + ellipse(0, -92, 26, 24, '#F2FCF8')),
  ...named(
    Object.entries(BUTTONS).map(([key, [colour, icon]]) => ({ [`cat_${key}`]: iconButton(colour, icon, 110, 110) })),
  ),
  ...named(
    Object.entries(TRAYS).flatMap(([key, paints]) =>
      paints.map((paint, i) => ({ [`cat_${key}_${i + 1}`]: design(...paint) })),
    ),
  ),
});

module.exports = { trayPictures };
