// The albums for what a child has won. Each shows on its cover what is kept in it.
const { PAPER, INK, CANDY, path, rect, circle, faint } = require('../../tools/contentkit/drawing/recipes');
const { MANGO, pen, lighter, gleam } = require('../look/pen');
const { filling } = require('../games/dress_up/fitting');
const { note } = require('../games/falling/chick/band');
const { dancing } = require('../coloring_tools/icons');
const { AWARDS } = require('../gifts/awards');
const { strawberry } = require('../stickers/things');

const SIZE = { w: 119, h: 126 };

const album = (colour, emblem, size) => {
  const [cover, spine] = CANDY[colour];
  const draw = pen(58, 59);
  return {
    svg:
      faint(0.2, rect(7, 13, 110, 112, 16, INK)) +
      draw(rect(-44, -46, 99, 104, 10, PAPER), path('M-44 47H55M-44 52H55', spine)) +
      draw(
        rect(-54, -55, 104, 106, 16, cover),
        rect(-54, -55, 19, 106, 0, spine),
        circle(8, -2, 37, lighter(cover)),
        circle(8, -2, 33, PAPER),
        gleam('M-26 -45H-8', 5),
      ) +
      filling(emblem, 66, 57, size),
    ...SIZE,
  };
};

const dancingBear = draw => dancing(0.8)(draw) + note(draw.on(53, -22, 1.5, 14), MANGO);

module.exports = {
  album_stickers: album('cherry', strawberry, 64),
  album_moving: album('grape', dancingBear, 86),
  album_awards: album('sky', AWARDS[2], 82),
};
