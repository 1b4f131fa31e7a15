// Frames for a finished picture. Each is drawn whole and cut into four pieces, so that the app can put it round any picture.
const { CANDY, path, circle, rect, ink } = require('../../tools/contentkit/drawing/recipes');
const { PINK, MINT, ICE, pen, each, lighter } = require('../look/pen');
const { head } = require('../look/cast');
const CHARMS = require('./charms');

// The whole frame, and how thick it is at the sides and at top and bottom
const SQUARE = { w: 640, h: 640, side: 76, bar: 76 };

// The colour of the frame, the friend in its corners, and the charm along its sides
const FRAMES = [
  [CANDY.sun[0], 'bear', CHARMS.paw],
  [CANDY.cherry[0], 'polarBear', CHARMS.heart],
  [CANDY.sky[0], 'turtle', CHARMS.fish],
  [CANDY.leaf[0], 'chick', CHARMS.flower],
  [CANDY.grape[0], 'hamster', CHARMS.sweet],
  [PINK, 'cat', CHARMS.butterfly],
  [CANDY.mango[0], 'panda', CHARMS.leaf],
  ['#6A6BE0', 'fox', CHARMS.star],
  [ICE, 'penguin', CHARMS.snowflake],
  [MINT, 'raccoon', CHARMS.ball],
];
const MOODS = ['laughing', 'wink', 'giggle', 'glad'];

// One piece of it: the renderer stumbles over what lies outside the piece altogether
function frame([colour, name, charm], { w, h, side, bar }, [left, top, wide, high] = [0, 0, w, h]) {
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
  // Seven places along each side: beads and charms by turns
  const along = i => round(w / 2 + (i * (w - 100)) / 8, h / 2 + (i * (h - 100)) / 8);
  const beads = [-3, -1, 1, 3].flatMap(along).filter(inSight(9));
  const charms = [-2, 0, 2].flatMap(i => along(i).map(place => [...place, i])).filter(inSight(24));
  const corners = [
    [43, 53],
    [w - 43, 53],
    [43, h - 40],
    [w - 43, h - 40],
  ].map((place, i) => [...place, i]);
  return (
    ink(path(outer + hole, colour), { line: 5, inner: 0 }) +
    each(beads, (x, y) => circle(x, y, 9, lighter(colour))) +
    each(charms, (x, y, i) => charm(pen(x, y - 1, 0.5, i * 7), i / 2 + 1)) +
    each(corners.filter(inSight(42)), (x, y, i) => head(pen(x, y, 0.19, i % 2 ? 8 : -8), name, { mood: MOODS[i] }))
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
  framesOf,
  FRAMES: framesOf(SQUARE, ([colour]) => ({ svg: rect(0, 0, 24, 24, 8, colour), w: 24, h: 24 })), // the app counts them
};
