// Stickers that no game has drawn. Each is a function of a pen, about 130 wide, round (0, 0).
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, SKY, GRAPE, CREAM } = require('../look/pen');
const { times, each, both, pair, whole, polar, put, puff, motif, gleam } = require('../look/pen');
const { STAR, HEART } = require('../look/parts');
const { face } = require('../look/cast');
const { SUN } = require('../look/shapes');
const { horse } = require('../games/puzzles/animals/farm');
const { FLAVOURS, scoop } = require('../games/ice_cream/treats');

const smile = (draw, x, y, size, mood = 'glad') => face(draw.on(x, y, size), { mood, gap: 60 });

// A mood of false leaves the face out
const heart = (draw, fill = CHERRY, mood = 'giggle') =>
  draw(path(HEART, fill), gleam('M-38 -16Q-36 -30 -25 -32', 5)) + (mood ? smile(draw, 0, -8, 0.27, mood) : '');
const star = (draw, fill = SUN, mood = 'glad') =>
  draw(path(STAR, fill), gleam('M-10 -24L-3 -37', 4)) + (mood ? smile(draw, 0, 2, 0.23, mood) : '');

const cloud = (draw, mood = 'calm') =>
  draw(path('M-42 32C-76 32 -76 -14 -44 -14C-42 -48 6 -54 18 -24C40 -38 60 -20 52 -4C76 2 70 32 46 32Z', '#E3F5FE')) +
  smile(draw, -2, 0, 0.27, mood);
const rainbow = draw =>
  draw(
    path('M-66 24A66 70 0 0 1 66 24H22A22 26 0 0 0 -22 24Z', CHERRY),
    ...[MANGO, BUTTER, LEAF, SKY].map((fill, i) => ellipse(0, 24, 57 - i * 9, 61 - i * 9, fill)),
  ) + both(side => cloud(draw.on(side * 44, 30, 0.52, 0, side > 0), side < 0 ? 'giggle' : 'glad'));

const tulip = draw =>
  draw.cord('M0 10V66', LEAF, 7) +
  draw(path(pair('M2 66C4 40 22 26 44 26C46 50 28 68 2 66Z'), LEAF)) +
  draw(path(whole('M0 -66Q12 -58 18 -44Q26 -56 38 -60C52 -14 36 18 0 18'), PINK), gleam('M-33 -40v12', 4)) +
  smile(draw, 0, -20, 0.25);
const daisy = draw =>
  draw.lined(times(8, i => put(0, 0, 1, i * 45 + 22, ellipse(0, -42, 18, 24, BLUSH)))) +
  draw(circle(0, 0, 35, BUTTER)) +
  smile(draw, 0, -4, 0.23, 'giggle');

const strawberry = draw =>
  draw(
    path(whole('M0 -42C30 -54 60 -40 56 -6C52 26 22 64 0 64'), '#F2405C'),
    each([[-40, -22], [40, -22], [-20, 36], [20, 36], [0, 48]], (x, y) => ellipse(x, y, 2.6, 4.4, CREAM)), // prettier-ignore
  ) +
  draw.cord('M0 -48L5 -64', LEAF, 7) +
  draw(path(whole('M0 -52Q22 -60 40 -48Q32 -38 22 -38Q24 -30 20 -25Q8 -28 6 -34L0 -26'), LEAF)) +
  smile(draw, 0, 0, 0.3, 'laughing');
const melon = draw =>
  draw(
    path('M-68 -26Q0 -36 68 -26C70 66 -70 66 -68 -26Z', '#3FA85A'),
    path('M-60 -40H60V-26C60 54 -60 54 -60 -26Z', '#EAF8B8'),
    path('M-55 -40H55V-26C55 46 -55 46 -55 -26Z', '#FF7388'),
    both(side => put(side * 42, -17, 1, side * -30, ellipse(0, 0, 2.6, 4.6, '#74463A'))),
  ) + smile(draw, 0, -10, 0.27, 'yum');
const iceCream = draw =>
  draw(
    path('M-40 0H40L8 76Q0 88 -8 76Z', '#F7C277'),
    stroke(pair('M-34 12L24 60M-10 4L34 38M-24 42L12 72'), '#D9975A', 3),
  ) +
  scoop(draw, [FLAVOURS[1][0], FLAVOURS[1][0]]) +
  draw.small(circle(4, -92, 13, '#E0304F')) +
  smile(draw, 0, -42, 0.31, 'yum');
const doughnut = draw => {
  const hole = 'M-21 -10a21 19 0 1 0 42 0a21 19 0 1 0 -42 0Z';
  const sprinkle = (angle, i) =>
    put(...polar(44, angle), 1, angle * 3, rect(-6, -2.5, 12, 5, 2.5, [PAPER, SKY, BUTTER][i % 3]));
  return (
    draw(
      path('M-64 0a64 60 0 1 1 128 0a64 60 0 1 1 -128 0Z' + hole, '#F0B86E'),
      puff(0, -3, 54, 49, 10, '#FF9DC6'),
      ellipse(0, -10, 27, 25, '#F0B86E'),
      times(5, i => sprinkle(-150 + i * 30, i)),
    ) + face(draw.on(0, 15, 0.24), { gap: 140, mouthAt: 44 })
  );
};

// The pony of the farm in white, with a horn
const unicorn = draw =>
  horse({ coat: PAPER, mane: PINK, muzzle: BLUSH, marks: motif(STAR, 70, -116, 54, GRAPE), top: horn })(draw);
const horn = head =>
  head(
    path('M-19 -66L-3 -150Q0 -156 3 -150L19 -66Q0 -58 -19 -66Z', SUN),
    stroke('M-20 -84L20 -96M-14 -112L14 -122', MANGO, 6),
  );

// It points up
const paintbrush = (draw, paint) =>
  draw(path('M-8 -14H8L6 54Q0 62 -6 54Z', SKY)) +
  draw(path('M-10 -26C-22 -44 -4 -52 2 -68C18 -52 20 -38 10 -26Z', paint)) +
  draw.small(rect(-10, -28, 20, 17, 4, '#D8CFE4'));

module.exports = {
  heart,
  star,
  cloud,
  rainbow,
  tulip,
  daisy,
  strawberry,
  melon,
  iceCream,
  doughnut,
  unicorn,
  paintbrush,
};
