// The ways on which a picture leaves the app.
const { INK, circle, stroke, group, pic } = require('../../tools/contentkit/drawing/recipes');
const { button, signed, word } = require('../look/parts');

const candy = (colour, icon) => ({ svg: button(0, 0, 115, 115, colour, icon), w: 118, h: 124 });
const drawn = (name, options) => (x, y, size) => pic(name, x, y, size * 0.7, { line: 4, inner: 2, ...options });
const BUTTONS = {
  exit: candy('cherry', signed('back')),
  left_btn: candy('mango', signed('back')),
  right_btn: candy('mango', signed('next')),
  share_facebook: candy('sky', (x, y, size) => word('f', x, y + size * 0.26, size * 0.86)),
  share_instagram: candy(
    'grape',
    drawn('camera', { tint: { '#533566': '#FFC93C', '#321b41': '#FFFDF7', '#433b6b': '#3FA9F0' } }),
  ),
  share_whatsup: candy(
    'leaf',
    drawn('telephone-receiver', {
      tint: { '#212121': '#FFFDF7', '#433b6b': '#FFFDF7', '#321b41': '#D8CFE4', '#533566': '#FFFDF7' },
    }),
  ),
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

module.exports = { BUTTONS };
