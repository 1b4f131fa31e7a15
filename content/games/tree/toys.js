// Each is drawn round (0, 0), at most 140 wide, and has its name in all our languages.
const { PAPER, path, circle, ellipse, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, MANGO, SKY, GRAPE, PINK, BUTTER, ICE, CREAM, whole, each, both, gleam } = require('../../look/pen');
const { face } = require('../../look/cast');
const { bow } = require('../../look/wardrobe');

const smile = (draw, x, y, size, mood) => face(draw.on(x, y, size), { mood, gap: 60 });

const TOYS = {
  ball: {
    words: ['ball', 'Ball', 'pelota', 'balle', 'bal', 'bola', 'мяч'],
    draw: draw =>
      draw.on(0, 0, 1, -14)(
        circle(0, 0, 59, BUTTER),
        path('M-70 -70H70V-22Q0 -40 -70 -22Z', SKY),
        path('M-70 70H70V24Q0 44 -70 24Z', SKY),
        each(
          [
            [-24, 46],
            [4, 48],
            [30, 42],
            [6, -46],
            [32, -39],
          ],
          (x, y) => circle(x, y, 5, PAPER),
        ),
      ) +
      draw.flat(gleam('M-38 -30Q-30 -44 -16 -48')) +
      face(draw.on(0, -4, 0.31, -14), { mood: 'laughing', gap: 60 }),
  },
  kite: {
    words: ['kite', 'Drachen', 'cometa', 'cerf-volant', 'vlieger', 'pipa', 'воздушный змей'],
    draw: draw =>
      draw.cord('M10 42Q18 70 36 56T62 44', PAPER, 3) +
      draw.small(bow(31, 58, 26, CHERRY, -20), bow(56, 46, 22, SKY, 12)) +
      draw.on(
        -8,
        -14,
        1,
        -16,
      )(path(whole('M0 -52L50 -6L0 62'), BUTTER), path('M0 -60V-6H60V-60ZM0 70V-6H-60V70Z', MANGO)) +
      face(draw.on(-9, -18, 0.25, -16), { gap: 60 }),
  },
  drum: {
    words: ['drum', 'Trommel', 'tambor', 'tambour', 'trommel', 'tambor', 'барабан'],
    draw: draw =>
      draw(
        path('M-54 -18H54V42C54 68 -54 68 -54 42Z', GRAPE),
        stroke('M-56 42C-50 64 50 64 56 42M-56 -14C-50 8 50 8 56 -14', BUTTER, 13),
      ) +
      draw(ellipse(0, -20, 54, 17, CREAM)) +
      both(
        side =>
          draw.cord(`M${side * 12} -26L${side * 48} -56`, '#F7C987', 6) + draw.small(circle(side * 50, -57, 9, CHERRY)),
      ) +
      smile(draw, 0, 22, 0.26, 'giggle'),
  },
  car: {
    words: ['car', 'Auto', 'coche', 'voiture', 'auto', 'carro', 'машинка'],
    draw: draw =>
      draw(
        path('M-66 30Q-70 -4 -42 -8C-34 -56 34 -56 44 -8Q70 -4 66 30Q66 36 56 36H-56Q-66 36 -66 30Z', CHERRY),
        circle(-64, 8, 9, BUTTER),
      ) +
      draw.small(path('M-28 -10Q-24 -32 -4 -34V-10ZM5 -10V-34Q26 -32 30 -10Z', ICE)) +
      both(side => draw(circle(side * 38, 38, 16, '#7A62A8'), circle(side * 38, 38, 7, PAPER))) +
      smile(draw, 0, 9, 0.2, 'glad'),
  },
  boat: {
    words: ['boat', 'Boot', 'barco', 'bateau', 'boot', 'barco', 'кораблик'],
    draw: draw =>
      draw.cord('M0 20V-64', '#D9975A', 5) +
      draw(path('M8 -58Q48 -32 54 8H8Z', PAPER), stroke('M0 -28H60M0 -4H60', CHERRY, 10)) +
      draw(path('M-8 -44L-48 8H-8Z', BUTTER)) +
      draw(path('M-64 20H64Q58 62 30 62H-30Q-58 62 -64 20Z', SKY)) +
      smile(draw, 0, 36, 0.22, 'calm'),
  },
  balloon: {
    words: ['balloon', 'Luftballon', 'globo', 'ballon de baudruche', 'ballon', 'balão', 'шарик'],
    draw: draw =>
      draw.cord('M0 46Q-14 58 2 62T26 64', PAPER, 3) +
      draw.small(path('M0 34L10 49H-10Z', PINK)) +
      draw(path(whole('M0 -66C62 -66 60 16 0 38'), PINK)) +
      draw.flat(gleam('M-33 -32Q-29 -49 -14 -54')) +
      face(draw.on(0, -18, 0.28), { mood: 'wink', gap: 60, cheek: '#FFD3E0' }),
  },
};

module.exports = { TOYS };
