// The wooden attic where the costumes are kept.
const {
  INK,
  PAPER,
  WOOD,
  path,
  circle,
  rect,
  stroke,
  faint,
  ink,
} = require('../../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../../look/parts');
const { MINT, SKY, PINK, GRAPE, LEFT, RIGHT, TOP, both, steps, put, motif } = require('../../../look/pen');
const { PALE_WOOD, tones, shade, room, rug, windowPane } = require('../../../look/indoors');

const wood = tones(PALE_WOOD);
const ROOF = `M${LEFT} 470L384 20L${RIGHT} 470`;

function chest(x, y, colour) {
  const t = tones(colour);
  return put(
    x,
    y,
    1,
    0, // prettier-ignore
    shade(rect(-84, -12, 176, 24, 12, INK)),
    rect(-80, -80, 160, 80, 10, t.mid),
    path('M-84 -72V-92Q-84 -128 -48 -128H48Q84 -128 84 -92V-72Z', t.soft),
    both(side => rect(side * 48 - 8, -128, 16, 128, 0, t.light)),
    motif(STAR, 0, -70, 36, PAPER),
  );
}
// Lights along the rafters
const lights = both(side =>
  steps(0, 5, 1, i => {
    const [x, y] = [384 + side * (50 + i * 84), 116 + i * 69.5];
    return stroke(`M${x} ${y - 26}v18`, wood.deep, 4) + circle(x, y, 12, tones([PINK, SKY, GRAPE][i % 3]).mid);
  }),
);

const attic =
  room(PALE_WOOD, { pattern: 'boards', floorAt: 960 }) +
  windowPane(324, 120, 120, 120, PALE_WOOD, { shape: 'round' }) +
  path(`${ROOF}V${TOP}H${LEFT}Z`, wood.soft) +
  steps(1, 5, 1, i => put(0, -i * 96, 1, 0, stroke(ROOF, wood.mid, 6))) +
  shade(put(0, 14, 1, 0, stroke(ROOF, INK, 44))) +
  lights +
  stroke(ROOF, wood.deep, 44) +
  rug(384, 1130, 520, MINT, 0.26) +
  chest(110, 1050, SKY) +
  chest(658, 1050, PINK);

// Things stand on its upper edge
const SHELF = { w: 196, h: 66 };
const shelf = {
  svg:
    faint(0.14, rect(10, 14, 184, 26, 12, INK)) +
    ink(
      both(side =>
        path(
          `M${98 + side * 70} 20v34q${-side * 4} 8 ${-side * 12} 2Q${98 + side * 54} 34 ${98 + side * 32} 20Z`,
          WOOD.edge,
        ),
      ),
      { line: 4, inner: 0 },
    ) + // prettier-ignore
    ink(rect(5, 4, 186, 24, 12, WOOD.face), { line: 4, inner: 0 }),
  ...SHELF,
};

module.exports = { attic, shelf, SHELF };
