// Each is drawn round (0, 0), at most 140 wide, and has its name in all our languages.
const { path, circle, ellipse, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, MANGO, GRAPE, whole, each, gleam, lighter, darker } = require('../../look/pen');
const { face } = require('../../look/cast');

const [STALK, GREEN] = ['#A9744E', '#3FA85A'];
const foliage = (draw, x, y, turn = 0) => draw.on(x, y, 1, turn).small(path('M0 0Q10 -24 38 -16Q28 8 0 0Z', GREEN));
const smile = (draw, x, y, size, mood) => face(draw.on(x, y, size), { mood, gap: 60 });

const cherry = (draw, x, y, mood) =>
  draw(circle(x, y, 30, '#D93A66')) +
  draw.flat(gleam(`M${x - 20} ${y - 12}q4 -8 12 -10`, 4)) +
  smile(draw, x, y, 0.19, mood);

const FRUIT = {
  apple: {
    words: ['apple', 'Apfel', 'manzana', 'pomme', 'appel', 'maçã', 'яблоко'],
    draw: draw =>
      draw.cord('M0 -32Q-2 -50 -8 -60', STALK, 7) +
      foliage(draw, 0, -46) +
      draw(path(whole('M0 -32C30 -54 62 -30 60 6C58 44 30 70 0 58'), CHERRY)) +
      draw.flat(gleam('M-46 -8Q-42 -26 -26 -29')) +
      smile(draw, 0, 10, 0.33, 'glad'),
  },
  pear: {
    words: ['pear', 'Birne', 'pera', 'poire', 'peer', 'pêra', 'груша'],
    draw: draw =>
      draw.cord('M0 -48Q0 -58 -6 -65', STALK, 7) +
      foliage(draw, 2, -52, 10) +
      draw(path(whole('M0 -50C26 -50 22 -20 38 -2C66 30 44 66 0 66'), '#E3EC62'), ellipse(40, 44, 30, 34, '#F5D65A')) +
      draw.flat(gleam('M-14 -20Q-14 -34 -6 -38', 5)) +
      smile(draw, 0, 20, 0.3, 'calm'),
  },
  banana: {
    words: ['banana', 'Banane', 'plátano', 'banane', 'banaan', 'banana', 'банан'],
    draw: draw =>
      draw(
        path('M32 -64L48 -62L48 -44C84 10 34 78 -46 58Q-66 52 -66 34C-10 24 26 6 32 -44Z', '#FFD84A'),
        stroke('M46 -40C66 14 20 66 -56 48', '#F2B93A', 5),
        stroke('M28 -64H54M-68 30L-64 52', STALK, 13),
      ) + face(draw.on(18, 22, 0.23, -36), { mood: 'giggle', gap: 60 }),
  },
  orange: {
    words: ['orange', "[[or'aNZ@]]", 'naranja', 'orange', 'sinaasappel', 'laranja', 'апельсин'],
    draw: draw =>
      draw(
        circle(0, 8, 56, MANGO),
        each([[34, 44], [22, 52], [42, 32], [32, -24], [22, -30]], (x, y) => circle(x, y, 2.5, darker(MANGO))), // prettier-ignore
      ) +
      foliage(draw, 0, -46) +
      foliage(draw.on(0, 0, 1, 0, true), 0, -46, 14) +
      draw.flat(gleam('M-43 -8Q-38 -24 -26 -30')) +
      smile(draw, 0, 8, 0.33, 'laughing'),
  },
  cherries: {
    words: ['cherries', 'Kirschen', 'cerezas', 'cerises', 'kersen', 'cerejas', 'вишня'],
    draw: draw =>
      draw.cord('M-34 0Q-26 -36 4 -56Q28 -26 32 10', STALK, 5) +
      foliage(draw, 4, -54, 14) +
      cherry(draw, -35, 22, 'glad') +
      cherry(draw, 34, 34, 'giggle'),
  },
  plum: {
    words: ['plum', 'Pflaume', 'ciruela', 'prune', 'pruim', 'ameixa', 'слива'],
    draw: draw =>
      draw.cord('M4 -44Q4 -56 12 -64', STALK, 6) +
      foliage(draw.on(0, 0, 1, 0, true), -4, -50) +
      draw.on(
        0,
        9,
        1,
        10,
      )(
        ellipse(0, 0, 47, 57, GRAPE),
        stroke('M4 -58Q40 -30 36 10', darker(GRAPE), 4),
        ellipse(-22, -30, 14, 18, lighter(GRAPE)),
      ) +
      smile(draw, -4, 14, 0.29, 'wink'),
  },
};

module.exports = { FRUIT };
