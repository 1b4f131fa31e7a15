// Frames for a finished picture. Each is drawn whole and cut into four pieces, so that the app can put it round any picture.
const { CANDY, path, circle, rect, faint, ink, pic } = require('../../tools/contentkit/drawing/recipes');

// The whole frame, and how thick it is at the sides and at top and bottom
const SQUARE = { w: 640, h: 640, side: 76, bar: 76 };

// colour of the frame, of the dots on it, what sits in its corners, and what between them
const FRAMES = [
  [CANDY.sun[0], CANDY.sun[2], 'glowing-star', 'crayon'],
  [CANDY.cherry[0], CANDY.cherry[2], 'red-heart', 'strawberry'],
  [CANDY.sky[0], CANDY.sky[2], 'tropical-fish', 'spiral-shell'],
  [CANDY.leaf[0], CANDY.leaf[2], 'hibiscus', 'lady-beetle'],
  [CANDY.grape[0], CANDY.grape[2], 'cupcake', 'candy'],
  ['#FF8FC0', '#FFC2DC', 'butterfly', 'tulip'],
  [CANDY.mango[0], CANDY.mango[2], 'sun-with-face', 'tangerine'],
  ['#6A6BE0', '#9C9DF0', 'ringed-planet', 'rocket'],
  ['#BFE6FB', '#F3FBFF', 'snowman-without-snow', 'snowflake'],
  ['#2CC0B4', '#A6EBDD', 'sauropod', 'palm-tree'],
];
const TINTS = { snowflake: { tint: { '#0074ba': '#3FA9F0', '#00a6ed': '#3FA9F0' } } };

// One piece of it: the renderer stumbles over what lies outside the piece altogether
function frame([colour, light, corner, between], { w, h, side, bar }, [left, top, wide, high] = [0, 0, w, h]) {
  const inSight =
    reach =>
    ([x, y]) =>
      x + reach > left && x - reach < left + wide && y + reach > top && y - reach < top + high;
  const r = 52,
    outer = `M${8 + r} 8H${w - 8 - r}A${r} ${r} 0 0 1 ${w - 8} ${8 + r}V${h - 8 - r}A${r} ${r} 0 0 1 ${w - 8 - r} ${h - 8}H${8 + r}A${r} ${r} 0 0 1 8 ${h - 8 - r}V${8 + r}A${r} ${r} 0 0 1 ${8 + r} 8Z`;
  const hole = `M${side} ${bar}V${h - bar}H${w - side}V${bar}Z`,
    edge = 42;
  const round = (across, down) => [
    [across, edge],
    [across, h - edge],
    [edge, down],
    [w - edge, down],
  ];
  const dots = Array.from({ length: 9 }, (_, i) => round(90 + (i * (w - 180)) / 8, 90 + (i * (h - 180)) / 8))
    .flat()
    .filter(inSight(8))
    .map(([x, y]) => circle(x, y, 8, light))
    .join('');
  const put = (name, size, places) =>
    places
      .filter(inSight(size / 2))
      .map(([x, y]) => pic(name, x, y, size, { line: 4, inner: 2, ...TINTS[name] }))
      .join('');
  return (
    ink(path(outer + hole, colour), { line: 5, inner: 0 }) +
    faint(0.75, dots) +
    put(between, 68, round(w / 2, h / 2)) +
    put(corner, 84, [
      [48, 48],
      [w - 48, 48],
      [48, h - 48],
      [w - 48, h - 48],
    ])
  );
}

// All frames in that shape, each with the small picture that `thumbnail` makes of its row
function framesOf(shape, thumbnail) {
  const { w, h, side, bar } = shape;
  const pieces = {
    up: [0, 0, w, bar],
    dn: [0, h - bar, w, bar],
    lt: [0, bar, side, h - 2 * bar],
    rt: [w - side, bar, side, h - 2 * bar],
  };
  return Object.fromEntries(
    FRAMES.flatMap((look, i) => {
      const name = 'frm_' + String(i + 1).padStart(2, '0');
      return [
        ...Object.entries(pieces).map(([piece, place]) => [
          `${name}_${piece}`,
          { svg: frame(look, shape, place), x: place[0], y: place[1], w: place[2], h: place[3] },
        ]),
        ['s_' + name, thumbnail(look)],
      ];
    }),
  );
}

module.exports = {
  TINTS,
  framesOf,
  FRAMES: framesOf(SQUARE, ([colour]) => ({ svg: rect(0, 0, 24, 24, 8, colour), w: 24, h: 24 })), // the app counts them
};
