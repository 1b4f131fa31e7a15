// Frames for a finished picture. Each is drawn whole and cut into four pieces, so that the app can put it round any picture.
const { CANDY, path, circle, rect, faint, ink, pic } = require('../../tools/contentkit/drawing/recipes');

const SIDE = 640,
  BAR = 76,
  INSIDE = SIDE - 2 * BAR;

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
function frame([colour, light, corner, between], [left, top, w, h]) {
  const inSight =
    reach =>
    ([x, y]) =>
      x + reach > left && x - reach < left + w && y + reach > top && y - reach < top + h;
  const r = 52,
    outer = `M${8 + r} 8H${SIDE - 8 - r}A${r} ${r} 0 0 1 ${SIDE - 8} ${8 + r}V${SIDE - 8 - r}A${r} ${r} 0 0 1 ${SIDE - 8 - r} ${SIDE - 8}H${8 + r}A${r} ${r} 0 0 1 8 ${SIDE - 8 - r}V${8 + r}A${r} ${r} 0 0 1 ${8 + r} 8Z`;
  const hole = `M${BAR} ${BAR}V${SIDE - BAR}H${SIDE - BAR}V${BAR}Z`,
    middle = SIDE / 2,
    edge = 42;
  const dots = Array.from({ length: 9 }, (_, i) => 90 + i * 57.5)
    .flatMap(at => [
      [at, edge],
      [at, SIDE - edge],
      [edge, at],
      [SIDE - edge, at],
    ])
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
    put(between, 68, [
      [middle, edge],
      [middle, SIDE - edge],
      [edge, middle],
      [SIDE - edge, middle],
    ]) +
    put(corner, 84, [
      [48, 48],
      [SIDE - 48, 48],
      [48, SIDE - 48],
      [SIDE - 48, SIDE - 48],
    ])
  );
}

const twoDigits = number => String(number).padStart(2, '0');
const PIECES = {
  up: [0, 0, SIDE, BAR],
  dn: [0, SIDE - BAR, SIDE, BAR],
  lt: [0, BAR, BAR, INSIDE],
  rt: [SIDE - BAR, BAR, BAR, INSIDE],
};

module.exports = {
  FRAMES: Object.assign(
    {},
    ...FRAMES.map((look, i) => {
      const name = 'frm_' + twoDigits(i + 1);
      return {
        ...Object.fromEntries(
          Object.entries(PIECES).map(([piece, place]) => [
            `${name}_${piece}`,
            { svg: frame(look, place), x: place[0], y: place[1], w: place[2], h: place[3] },
          ]),
        ),
        ['s_' + name]: { svg: rect(0, 0, 24, 24, 8, look[0]), w: 24, h: 24 }, // one for each frame: the app counts them
      };
    }),
  ),
};
