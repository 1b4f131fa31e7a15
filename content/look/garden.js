// What lies about in a land and answers taps: flowers to pick, litter to clear away, toys to
// put back. The atlas of the land takes them in, and its layers name them (see InteraciveItemsLayer.h):
//
//   kit.atlas('global/spritesheets/land', { house: …, ...DECORATIONS, ...TOYS });
const { faint, art, box } = require('../../tools/contentkit/drawing/recipes');

const standing = (drawing, size, options) => {
  const { w, h } = box(drawing),
    width = (w * size) / 32 + 16,
    height = (h * size) / 32 + 16;
  return {
    svg: art(drawing, width / 2, height - 8, size, { line: 4, inner: 2, ...options }),
    w: Math.ceil(width),
    h: Math.ceil(height),
  };
};
const family = (prefix, drawings, size) =>
  Object.fromEntries(drawings.map((drawing, i) => [`${prefix}_${i + 1}`, standing(drawing, size)]));

exports.DECORATIONS = {
  ...family('flower', ['tulip', 'hibiscus', 'sunflower', 'blossom'], 96),
  ...family('litter', ['banana', 'canned-food', 'rolled-up-newspaper', 'beverage-box'], 88),
};

// Each with the pale shape of its place
const dark = { tint: new Proxy({}, { get: () => '#8CC98B' }), form: false, shadow: false, line: 0, inner: 0 };
exports.TOYS = Object.fromEntries(
  ['teddy-bear', 'soccer-ball', 'kite', 'drum'].flatMap(toy => {
    const place = standing(toy, 130, dark);
    return [
      [toy, standing(toy, 130)],
      [toy + '_shad', { ...place, svg: faint(0.8, place.svg) }],
    ];
  }),
);
