// The pieces of a round cake, seen a little from above. A tier is { r, flat, depth }: its radius, half the height of
// its top, and how high it is. (0, 0) is the middle of its top.
const {
  INK,
  PAPER,
  mix,
  path,
  ellipse,
  rect,
  group,
  faint,
  ink,
} = require('../../../tools/contentkit/drawing/recipes');
const { times, polar, put, gleam } = require('../../look/pen');
const { swirl } = require('./sweets');

// The front edge at x, so far down
const rim = ({ r, flat }, x, down) => down + flat * Math.sqrt(Math.max(0, 1 - (x / r) ** 2));

// Sponge and fillings from the bottom up: [down to this share of the depth, colour, how far it bulges]
const sponge = (tier, layers) =>
  ink(
    layers
      .map(([share, fill, bulge = 0]) => {
        const r = tier.r + bulge;
        return path(`M${-r} 0V${tier.depth * share}A${r} ${tier.flat} 0 0 0 ${r} ${tier.depth * share}V0Z`, fill);
      })
      .join(''),
    { inner: 2 },
  ) +
  faint(
    0.14,
    times(Math.round(tier.r / 9), i => {
      const x = -tier.r + 18 + i * 17.2;
      return ellipse(x, rim(tier, x, tier.depth * (0.42 + ((i * 37) % 48) / 100)), 3.4, 2.2, INK);
    }),
  );

// It runs over the edge in tongues of these lengths
function icing(tier, fill, tongues) {
  const r = tier.r + 6,
    step = (2 * r) / tongues.length,
    edge = x => rim(tier, x, 20);
  const tongue = (length, i) => {
    const x = -r + i * step,
      low = rim(tier, x + step / 2, length);
    return `C${x + 14} ${edge(x)} ${x + 2} ${low} ${x + step / 2} ${low}C${x + step - 2} ${low} ${x + step - 14} ${edge(x + step)} ${x + step} ${edge(x + step)}`;
  };
  const outline = `M${-r} 20${tongues.map(tongue).join('')}V0A${r} ${tier.flat + 3} 0 0 0 ${-r} 0Z`;
  const shine = (length, i) => {
    const x = -r + (i + 0.38) * step;
    return length > 58 ? gleam(`M${x} ${rim(tier, x + 6, length - 32)}v14`, 5, 0.6) : '';
  };
  return (
    faint(0.14, put(0, 9, 0.97, 0, path(outline, INK))) +
    ink(path(outline, fill), { inner: 0 }) +
    tongues.map(shine).join('')
  );
}

// The flat of the top, with sprinkles in these colours
const glaze = ({ r, flat }, fill, sprinkles = [], count = 34) =>
  ellipse(0, -1, r - 4, flat - 4, mix(fill, PAPER, 0.3)) +
  gleam(`M${-r * 0.86} ${-flat * 0.2}Q${-r * 0.76} ${-flat * 0.56} ${-r * 0.44} ${-flat * 0.72}`, 6, 0.55) +
  times(sprinkles.length && count, i => {
    const [x, y] = polar(0.88 * Math.sqrt((i + 2) / (count + 2)), i * 137.5);
    return group(
      `translate(${x * r} ${y * flat * 0.9}) rotate(${i * 53})`,
      rect(-7, -2.5, 14, 5, 2.5, sprinkles[i % sprinkles.length]),
    );
  });

// Dabs of cream round the foot
const piping = ({ r, flat, depth }, count, scale, fill) =>
  Array.from({ length: count }, (_, i) => polar(1, 8 + (i * 164) / (count - 1)))
    .sort((a, b) => a[1] - b[1])
    .map(([x, y]) =>
      ink(swirl(fill), { x: x * (r - 2), y: depth + 10 + y * flat, scale, line: 2.5, inner: 0, form: false }),
    )
    .join('');

// A plate round (0, 0)
const plate = (r, flat, fill) =>
  ink(ellipse(0, 10, r, flat, fill) + ellipse(0, 0, r, flat, mix(fill, PAPER, 0.68)), { inner: 2 });

module.exports = { sponge, icing, glaze, piping, plate };
