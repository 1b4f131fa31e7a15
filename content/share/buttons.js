// The ways on which a picture leaves the app.
const { INK, PAPER, CANDY, path, circle, rect, stroke, group } = require('../../tools/contentkit/drawing/recipes');
const { button, signed, word } = require('../look/parts');
const { SKY, CHERRY, pen, each } = require('../look/pen');

const candy = (colour, icon) => ({ svg: button(0, 0, 115, 115, colour, icon), w: 118, h: 124 });
const camera = draw =>
  draw(rect(-16, -31, 32, 20, 7, PAPER) + rect(-36, -21, 72, 50, 12, PAPER)) +
  draw.small(circle(0, 4, 16, SKY), circle(25, -10, 4, CHERRY)) +
  draw.flat(circle(-5, -1, 4, '#fff'));
const message = draw =>
  draw(
    path(
      'M-14 -28H14A22 22 0 0 1 36 -6A24 24 0 0 1 12 20H-6L-26 33L-22 17A24 24 0 0 1 -36 -6A22 22 0 0 1 -14 -28Z',
      PAPER,
    ),
  ) + draw.flat(each([-17, 0, 17], x => circle(x, -4, 5.5, CANDY.leaf[1])));
const BUTTONS = {
  exit: candy('cherry', signed('back')),
  left_btn: candy('mango', signed('back')),
  right_btn: candy('mango', signed('next')),
  share_facebook: candy('sky', (x, y, size) => word('f', x, y + size * 0.26, size * 0.86)),
  share_instagram: candy('grape', (x, y) => camera(pen(x, y))),
  share_whatsup: candy('leaf', (x, y) => message(pen(x, y))),
  share_other: candy('leaf', share),
};
function share(x, y, size) {
  // one picture that goes to two people
  const ways = 'M-22 0L22 -24M-22 0L22 24',
    ends = [
      [-22, 0],
      [22, -24],
      [22, 24],
    ],
    dots = (r, fill) => ends.map(([dx, dy]) => circle(dx, dy, r, fill)).join('');
  return group(
    `translate(${x} ${y}) scale(${size / 104})`,
    group('translate(0 4)', stroke(ways, INK, 22), dots(20, INK)),
    stroke(ways, INK, 22),
    dots(20, INK),
    stroke(ways, '#FFFFFF', 10),
    dots(14, '#FFFFFF'),
  );
}

module.exports = { BUTTONS, camera };
