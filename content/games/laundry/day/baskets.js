// The two baskets, in a field of 300 x 244. Through the gaps of their fronts one sees what lies inside.
const { INK, PAPER, mix, path, ellipse, rect, ground } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, MANGO, LEAF, SKY, GRAPE, PINK, ICE, pen, steps, gleam } = require('../../../look/pen');
const { YELLOW, WHITES, COLOURED } = require('../clothes');

const LOOKS = {
  white: { rim: '#FFFFFF', inside: '#CFC8E4', slats: Array(7).fill('#FFFFFF'), shirt: WHITES[0] },
  color: { rim: CHERRY, inside: '#F7B9C4', slats: [PINK, MANGO, YELLOW, LEAF, SKY, GRAPE, PINK], shirt: COLOURED[7] },
};
const BODY = 'M14 112H286L264 208Q258 234 224 234H76Q42 234 36 208Z';
const field = (svg, top = 0) => ({ svg, y: top, w: 300, h: 244 - top });

function back(kind) {
  const { rim, inside } = LOOKS[kind],
    draw = pen();
  return field(
    ground(148, 230, 250, 0.2) +
      draw(path(BODY, inside)) +
      draw(ellipse(150, 108, 143, 62, rim)) +
      draw.small(ellipse(150, 112, 124, 48, mix(inside, INK, 0.14))),
  );
}

// The shirt on it tells what belongs inside, as on the detergents. top: where its field begins
function front(kind, top) {
  const { rim, slats, shirt } = LOOKS[kind],
    draw = pen();
  return field(
    steps(0, 6, 1, i =>
      draw.cord(`M${26 + i * 41.3} ${140 + 32 * Math.sin((i * Math.PI) / 6)}L${46 + i * 34.7} 216`, slats[i], 13),
    ) +
      draw(path('M34 204Q150 230 266 204Q260 236 224 236H76Q40 236 34 204Z', rim)) +
      draw(path('M7 108Q16 100 26 112C40 172 260 172 274 112Q284 100 293 108C296 202 4 202 7 108Z', rim)) +
      gleam('M30 138Q52 158 88 164', 6) +
      draw.small(ellipse(150, 188, 40, 40, ICE)) +
      shirt.draw(pen(150, 160, 0.36)),
    top,
  );
}

// All that is above the rim, and the inside
const mask = (top, h) => ({ svg: rect(0, 0, 300, 124, 0, PAPER) + path(BODY, PAPER), y: top, w: 300, h });

const pictures = top =>
  Object.fromEntries(
    Object.keys(LOOKS).flatMap(kind => [
      [`${kind}_basket_down`, back(kind)],
      [`${kind}_basket_up`, front(kind, top)],
    ]),
  );

module.exports = { pictures, mask };
