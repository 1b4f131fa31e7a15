// Rooms and their furniture.
// Like the land, rooms are only painted: pale, without ink, and 160 units larger than the screen on every side.
// Every piece takes the room's main colour, a strong one such as '#9B6FE0', and makes its own pale tones of it.
//
//   room('#9B6FE0', { floorAt: 900, pattern: 'dots' }) + windowPane(90, 220, 240, 280, '#9B6FE0')
const {
  INK,
  PAPER,
  LAND,
  mix,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  faint,
  mist,
} = require('../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('./parts');
const { LEFT, TOP, RIGHT, BOTTOM, WIDE, steps, within, puff } = require('./pen');

const PALE_WOOD = '#E9AE6B'; // the main colour of all that is wooden

// Five tones of a main colour, from almost paper to the strongest that a background may have
const pale = (main, share) => mix(main, '#FFFEFC', share);
const tones = main => ({
  light: pale(main, 0.89),
  wall: pale(main, 0.8),
  soft: pale(main, 0.7),
  mid: pale(main, 0.58),
  deep: pale(main, 0.44),
});
const band = (top, bottom, fill) => rect(LEFT, top, WIDE, bottom - top, 0, fill);
const shade = (...shapes) => faint(0.07, ...shapes); // give it shapes in INK

// ---------- walls ----------
// A motif in shifted rows
const scattered =
  (motif, gap = 128) =>
  t =>
    steps(TOP, BOTTOM, gap * 0.75, (y, row) =>
      steps(LEFT + ((row % 2) * gap) / 2 + 32, RIGHT + gap, gap, x => group(`translate(${x} ${y})`, motif(t.light))),
    );
const PATTERNS = {
  plain: () => '',
  stripes: t => steps(LEFT, RIGHT, 128, x => rect(x, TOP, 64, BOTTOM - TOP, 0, mix(t.wall, t.light, 0.6))),
  dots: scattered(fill => circle(0, 0, 11, fill), 104),
  stars: scattered(fill => group('scale(.32)', path(STAR, fill))),
  hearts: scattered(fill => group('scale(.3)', path(HEART, fill))),
  flowers: scattered(fill => steps(0, 288, 72, turn => group(`rotate(${turn})`, circle(0, -11, 7, fill)))),
  boards: t =>
    steps(
      LEFT,
      RIGHT,
      109,
      (x, i) =>
        rect(x + 3, TOP, 103, BOTTOM - TOP, 0, mix(t.wall, t.light, i % 2 ? 0.3 : 0.65)) +
        steps(TOP + ((i * 170) % 400), BOTTOM, 400, y =>
          stroke(`M${x + 36} ${y}v70M${x + 62} ${y + 44}v48`, t.wall, 5),
        ),
    ),
  bricks: t =>
    steps(TOP, BOTTOM, 64, (y, row) =>
      steps(LEFT - (row % 2) * 68, RIGHT, 136, (x, i) =>
        rect(x + 4, y + 4, 128, 56, 12, mix(t.wall, t.light, (i + row * 2) % 3 ? 0.4 : 0.9)),
      ),
    ),
};
const wall = (main, pattern = 'dots') => band(TOP, BOTTOM, tones(main).wall) + PATTERNS[pattern](tones(main));

// Glazed tiles between two heights, under a rounded border
function tiles(top, bottom, main, size = 96) {
  const t = tones(main);
  const tile = (x, y, dark) =>
    rect(x + 3, y + 3, size - 6, size - 6, 12, dark ? t.soft : t.wall) +
    faint(0.6, stroke(`M${x + 15} ${y + 32}q0 -17 17 -17`, t.light, 5));
  return (
    within(
      band(top, bottom, INK),
      band(top, bottom, t.light),
      steps(top, bottom, size, (y, row) => steps(-2 * size, RIGHT, size, (x, i) => tile(x, y, (i + row) % 2))),
    ) +
    band(top - 18, top, t.mid) +
    band(top - 18, top - 12, t.soft)
  );
}
// Wooden panels on the lower part of a wall
function panels(top, bottom, main) {
  const t = tones(main);
  return (
    band(top, bottom, t.soft) +
    steps(LEFT - 16, RIGHT, 192, x => rect(x, top + 34, 160, bottom - top - 84, 16, mix(t.soft, t.wall, 0.6))) +
    shade(band(top, top + 10, INK)) +
    band(top - 18, top, t.light)
  );
}

// ---------- floors ----------
const away = (x, top, y) => 384 + (x - 384) * (1 + (y - top) / 800); // lines on the floor spread towards us
const FLOORS = {
  plain: () => '',
  boards: (top, t) =>
    steps(0, 13, 1, row => {
      const y = top + row * 44 + row * row * 4,
        next = y + 48 + row * 8;
      return (
        (row % 2 ? band(y, next, mix(t.soft, t.mid, 0.3)) : '') +
        stroke(
          `M${LEFT} ${y}H${RIGHT}` +
            steps(LEFT + ((row * 150) % 380), RIGHT, 380, x => `M${x} ${y}L${away(x, y, next)} ${next}`),
          t.mid,
          4,
        )
      );
    }),
  checks: (top, t) =>
    steps(0, 13, 1, row => {
      const y = top + row * 46 + row * row * 6,
        next = y + 52 + row * 12;
      return steps(-276 + (row % 2) * 110, RIGHT, 220, x =>
        path(
          `M${away(x, top, y)} ${y}H${away(x + 110, top, y)}` +
            `L${away(x + 110, top, next)} ${next}H${away(x, top, next)}Z`,
          t.light,
        ),
      );
    }),
};
const floor = (top, main = PALE_WOOD, kind = 'boards') =>
  band(top, BOTTOM, tones(main).soft) + FLOORS[kind](top, tones(main)) + shade(band(top, top + 14, INK));
const skirting = (y, main) =>
  band(y - 38, y, tones(main).light) + band(y - 38, y - 30, PAPER) + shade(band(y - 44, y - 38, INK));
// Wall, floor and skirting at once. lower: 'tiles' or 'panels', from the height lowerAt down to the floor
function room(
  main,
  {
    floorAt = 900,
    pattern = 'dots',
    lower,
    lowerAt = floorAt - 288,
    floorKind = 'boards',
    floorColour = floorKind === 'boards' ? PALE_WOOD : main,
  } = {},
) {
  return (
    wall(main, pattern) +
    (lower ? { tiles, panels }[lower](lowerAt, floorAt, main) : '') +
    floor(floorAt, floorColour, floorKind) +
    skirting(floorAt, main)
  );
}
// An oval rug with a scalloped edge, centred on (x, y)
function rug(x, y, width, main, flatness = 0.3) {
  const t = tones(main),
    r = width / 2,
    ring = (share, fill) => ellipse(x, y, r * share, r * share * flatness, fill);
  return (
    puff(x, y, r * 0.97, r * 0.97 * flatness, Math.round(width / 20), t.light) +
    ring(0.92, t.mid) +
    ring(0.74, t.wall) +
    ring(0.64, t.soft) +
    ring(0.3, t.wall)
  );
}

// ---------- on the wall ----------
// What a window looks out on, in a field of 100 x 100
const cloud = (x, y) =>
  group(`translate(${x} ${y})`, rect(-16, -4, 34, 10, 5, '#fff'), circle(-4, -4, 8, '#fff'), circle(6, -3, 6, '#fff'));
const VIEWS = {
  meadow:
    rect(0, 0, 100, 100, 0, '#C9EBF8') +
    cloud(30, 32) +
    cloud(84, 20) +
    ellipse(20, 100, 70, 34, LAND.far) +
    mist('deciduous-tree', 74, 84, 36, LAND.far, 0.6) +
    ellipse(80, 108, 76, 30, LAND.mid),
  night:
    rect(0, 0, 100, 100, 0, '#B3B2E6') +
    mist('crescent-moon', 32, 44, 30, PAPER, 0.5) +
    [
      [70, 22],
      [82, 44],
      [60, 58],
      [20, 64],
    ]
      .map(([x, y]) => group(`translate(${x} ${y}) scale(.07)`, path(STAR, PAPER)))
      .join('') +
    ellipse(60, 108, 80, 28, '#A3A6DA'),
};
// A window with its upper left corner at (x, y). shape: 'arch', 'square' or 'round'; curtains: their colour
function windowPane(x, y, w, h, main, { view = 'meadow', shape = 'arch', curtains, bars = true } = {}) {
  const t = tones(main),
    up = shape === 'square' ? 20 : w / 2,
    down = shape === 'round' ? w / 2 : 12,
    size = Math.max(w, h);
  const d =
    `M${x} ${y + up}a${up} ${up} 0 0 1 ${up} ${-up}H${x + w - up}a${up} ${up} 0 0 1 ${up} ${up}V${y + h - down}` +
    `a${down} ${down} 0 0 1 ${-down} ${down}H${x + down}a${down} ${down} 0 0 1 ${-down} ${-down}Z`;
  return (
    stroke(d, t.mid, 34) +
    within(
      path(d, INK),
      group(`translate(${x + (w - size) / 2} ${y + (h - size) / 2}) scale(${size / 100})`, VIEWS[view]),
    ) +
    (bars ? stroke(`M${x + w / 2} ${y}v${h}M${x} ${y + h * 0.52}h${w}`, PAPER, 9) : '') +
    stroke(d, PAPER, 18) +
    (shape === 'round'
      ? ''
      : shade(rect(x - 24, y + h + 12, w + 52, 24, 12, INK)) + rect(x - 30, y + h + 2, w + 60, 24, 12, PAPER)) +
    (curtains
      ? curtain(x - 44, y - 30, w * 0.42, h + 40, curtains) +
        curtain(x + w + 44, y - 30, -w * 0.42, h + 40, curtains) +
        rect(x - 60, y - 42, w + 120, 18, 9, tones(PALE_WOOD).deep)
      : '')
  );
}
// A curtain tied back towards x. It hangs to the right of x, or to the left if w is negative
function curtain(x, y, w, h, main) {
  const t = tones(main),
    at = (across, down) => `${x + w * across} ${y + h * down}`;
  const cloth = (share, fill) =>
    path(
      `M${at(0, 0)}L${at(share, 0)}C${at(share, 0.3)} ${at(share * 0.8, 0.52)} ${at(share * 0.4, 0.64)}` +
        `Q${at(share * 0.66, 0.8)} ${at(share * 0.66, 0.98)}Q${at(share * 0.4, 1.01)} ${at(0, 1)}Z`,
      fill,
    );
  return (
    cloth(1, t.deep) +
    cloth(0.8, t.mid) +
    cloth(0.55, t.deep) +
    cloth(0.35, t.mid) +
    stroke(`M${at(0.03, 0.64)}Q${at(0.2, 0.66)} ${at(0.4, 0.64)}`, t.light, Math.min(Math.abs(w) * 0.14, 22))
  );
}
// A scalloped hem along the upper edge, down to y: over a stage or, with a second colour, the awning of a stall
function valance(y, main, second) {
  const fill = i => (i % 2 ? (second ? tones(second).light : tones(main).mid) : tones(main).deep);
  const flap = (x, drop, colour) => path(`M${x} ${TOP}h96.5V${y - 44 + drop}a48 44 0 0 1 -96.5 0Z`, colour);
  return shade(steps(-192, RIGHT, 96, x => flap(x, 12, INK))) + steps(-192, RIGHT, 96, (x, i) => flap(x, 0, fill(i)));
}
// Little flags on a string that sags across the room
const bunting = (y, colours, sag = 70) =>
  stroke(`M${LEFT} ${y}Q384 ${y + 2 * sag} ${RIGHT} ${y}`, PAPER, 5) +
  steps(LEFT + 34, RIGHT, 85, (x, i) => {
    const along = (x - 384) / 544,
      fill = tones(colours[i % colours.length]).mid,
      flag = 'M-26 4H26L0 52Z';
    return group(
      `translate(${x} ${y + sag * (1 - along * along)}) rotate(${-along * sag * 0.2})`,
      path(flag, fill),
      stroke(flag, fill, 8),
    );
  });
// A board on two brackets; things stand on y. `things` are drawings of the package, shown in mist
function shelf(x, y, w, main, things = [], size = 96) {
  const wood = tones(PALE_WOOD),
    bracket = at => path(`M${at - 9} ${y}h18v44a9 9 0 0 1 -18 0Z`, wood.deep);
  return (
    shade(rect(x + 6, y + 12, w, 22, 11, INK)) +
    bracket(x + 40) +
    bracket(x + w - 40) +
    things
      .map((name, i) => mist(name, x + (w * (i + 0.5)) / things.length, y + 2, size, tones(main).light, 0.6))
      .join('') +
    rect(x, y, w, 22, 11, wood.deep) +
    rect(x, y, w, 13, 6.5, wood.soft)
  );
}
// A framed picture on a nail, centred on (x, y)
const wallPicture = (x, y, size, main, drawing) =>
  stroke(
    `M${x - size * 0.25} ${y - size / 2}L${x} ${y - size * 0.72}L${x + size * 0.25} ${y - size / 2}`,
    tones(main).mid,
    4,
  ) +
  rect(x - size / 2, y - size / 2, size, size, 18, tones(main).mid) +
  rect(x - size / 2 + 11, y - size / 2 + 11, size - 22, size - 22, 10, tones(main).light) +
  mist(drawing, x, y + size * 0.29, size * 0.66, tones(main).light, 0.55);

// ---------- furniture ----------
// A kitchen counter from edge to edge, from the front. Things stand between top and top + depth
function counter(top, main, { depth = 120, bottom = BOTTOM, surface = PALE_WOOD } = {}) {
  const t = tones(main),
    slab = tones(surface),
    front = top + depth + 30;
  const door = (x, i) =>
    rect(x + 12, front + 30, 232, bottom - front - 60, 22, t.soft) +
    rect(x + 40, front + 58, 176, bottom - front - 116, 14, mix(t.soft, t.mid, 0.45)) +
    circle(x + (i % 2 ? 30 : 226), front + 110, 11, t.light);
  return (
    band(top, bottom, t.mid) +
    steps(-384, RIGHT, 256, door) +
    shade(band(front, front + 14, INK)) +
    band(top, front, slab.deep) +
    band(top, top + depth, slab.wall) +
    band(top + depth - 4, top + depth + 3, slab.light) +
    shade(band(top, top + 10, INK))
  );
}
// A table from above, from `top` to the lower edge. kind: 'wood', 'gingham' or a pattern of the walls
function tabletop(main = PALE_WOOD, kind = 'wood', top = TOP) {
  const t = tones(main);
  const wood = () =>
    band(top, BOTTOM, t.soft) +
    steps(
      top,
      BOTTOM,
      180,
      (y, row) =>
        rect(LEFT, y + 3, WIDE, 174, 0, mix(t.wall, t.light, (row % 2) * 0.4)) +
        steps(LEFT + ((row * 230) % 420), RIGHT, 420, x =>
          stroke(`M${x} ${y + 60}q60 -10 130 0M${x + 90} ${y + 118}q50 8 100 0`, t.soft, 5),
        ),
    );
  const gingham = () =>
    band(top, BOTTOM, t.light) +
    faint(
      0.3,
      steps(LEFT, RIGHT, 128, x => rect(x, top, 64, BOTTOM - top, 0, t.mid)),
    ) +
    faint(
      0.3,
      steps(top, BOTTOM, 128, y => band(y, y + 64, t.mid)),
    );
  return (
    shade(band(top - 12, top, INK)) +
    within(band(top, BOTTOM, INK), kind === 'wood' ? wood() : kind === 'gingham' ? gingham() : wall(main, kind))
  );
}

// prettier-ignore
module.exports = {
  PALE_WOOD, tones, band, shade,
  wall, tiles, floor, skirting, room, rug,
  windowPane, curtain, valance, bunting, shelf, wallPicture,
  counter, tabletop,
};
