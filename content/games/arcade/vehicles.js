// Cars seen from above, heading up from (0, 0) in their middle, within 164 x 240. The driver turns his face up to us.
const {
  INK,
  PAPER,
  mix,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  faint,
} = require('../../../tools/contentkit/drawing/recipes');
const { each, mirrored, put, times, gleam } = require('../../look/pen');
const { friend } = require('../../look/cast');

const [TYRE, GLASS, LAMP] = ['#6E6385', '#CFEEFC', '#FFF3B8'];
const SHELLS = {
  racer:
    'M0 -112C40 -112 56 -98 58 -60Q52 -10 62 50C64 98 46 110 0 110C-46 110 -64 98 -62 50Q-52 -10 -58 -60C-56 -98 -40 -112 0 -112Z',
  round: 'M0 -110C46 -110 63 -76 63 0C63 80 50 110 0 110C-50 110 -63 80 -63 0C-63 -76 -46 -110 0 -110Z',
  box: 'M-38 -112H38Q62 -112 62 -86V92Q62 110 44 110H-44Q-62 110 -62 92V-86Q-62 -112 -38 -112Z',
  tractor:
    'M-22 -112H22Q38 -112 38 -94V-30Q52 -28 52 -10V92Q52 108 36 108H-36Q-52 108 -52 92V-10Q-52 -28 -38 -30V-94Q-38 -112 -22 -112Z',
};

const driver = (draw, name, wishes) =>
  draw.cut(
    'M-90 -130H90V88H-90Z',
    friend(draw.on(0, 124, 0.225), name, {
      gaze: [0.3, -0.3],
      tilt: -5,
      arms: [14, 14],
      legs: false,
      tail: false,
      ...wishes,
    }),
  );

const tyres = (draw, rows) =>
  draw.lined(mirrored(each(rows, (x, y, w, h) => rect(x, y, w, h, 12, TYRE)))) +
  draw.flat(
    mirrored(
      each(rows, (x, y, w, h) =>
        times(3, i => stroke(`M${x + w - 15} ${y + (h * (i + 1)) / 4}h9`, mix(TYRE, INK, 0.5), 3)),
      ),
    ),
  );
const WHEELS = [
  [44, -88, 30, 52],
  [44, 40, 30, 52],
];
const TRACTOR_WHEELS = [
  [32, -100, 26, 46],
  [44, 8, 33, 96],
];

// Without `name` it is parked, under a roof. on(draw) adds what sits on the bonnet
function car(draw, { shell = 'racer', fill, marks = '', on = () => '', name, ...wishes }) {
  const isTractor = shell === 'tractor';
  const seat = () =>
    draw.small(rect(-44, -26, 88, 108, 26, mix(fill, INK, 0.6))) +
    draw.small(
      path('M-48 -18Q-50 -50 0 -52Q50 -50 48 -18Q0 -36 -48 -18Z', GLASS),
      stroke('M-30 -36l12 -7', '#fff', 4),
    ) +
    on(draw) +
    driver(draw, name, wishes) +
    draw(rect(-62, 86, 124, 24, 12, PAPER), mirrored(rect(38, 84, 30, 32, 0, fill)));
  const roof = () =>
    draw.small(rect(-46, -48, 92, 130, 28, GLASS), stroke('M-28 -28l14 -10', '#fff', 5)) +
    draw(rect(-44, -16, 88, 74, 16, mix(fill, '#fff', 0.25)), gleam('M-32 14V0Q-32 -5 -22 -5', 5)) +
    on(draw);
  return (
    draw.flat(faint(0.16, put(6, 6, 1.02, 0, path(SHELLS[shell], INK)))) +
    tyres(draw, isTractor ? TRACTOR_WHEELS : WHEELS) +
    draw(path(SHELLS[shell], fill), marks) +
    draw.small(mirrored(put(isTractor ? 22 : 34, -96, 1, 30, ellipse(0, 0, isTractor ? 9 : 13, 8, LAMP)))) +
    (name ? seat() : roof())
  );
}

const moped = (draw, { fill, name, ...wishes }) =>
  draw.flat(faint(0.16, rect(-26, -80, 68, 196, 34, INK))) +
  draw.lined(rect(-13, -114, 26, 60, 13, TYRE), rect(-13, 60, 26, 54, 13, TYRE)) +
  draw(
    path(
      'M0 -96C26 -96 36 -70 36 -44L28 0Q48 30 44 70Q40 100 0 100Q-40 100 -44 70Q-48 30 -28 0L-36 -44C-36 -70 -26 -96 0 -96Z',
      fill,
    ),
    stroke('M0 -100V0', PAPER, 12),
  ) +
  draw.cord('M-58 -36Q0 -62 58 -36', PAPER, 9) +
  draw.small(circle(0, -78, 12, LAMP), mirrored(circle(60, -35, 9, fill))) +
  driver(draw, name, wishes) +
  draw(rect(-40, 80, 80, 24, 12, PAPER));

const STRIPES = stroke('M-10 -120V120M10 -120V120', PAPER, 10);
const DOTS = each(
  [
    [-26, -70],
    [0, -92],
    [26, -70],
  ],
  (x, y) => circle(x, y, 10, PAPER),
);

// A chequered band under an ink line
const chequered = (w, h, columns, rows) => {
  const [across, down] = [(w - 8) / columns, (h - 8) / rows];
  const square = i =>
    ((i % columns) + Math.floor(i / columns)) % 2
      ? ''
      : rect(4 + (i % columns) * across, 4 + Math.floor(i / columns) * down, across, down, 0, '#6E45B2');
  return { svg: rect(0, 0, w, h, 6, INK) + rect(4, 4, w - 8, h - 8, 0, PAPER) + times(columns * rows, square), w, h };
};

module.exports = { car, moped, chequered, STRIPES, DOTS, GLASS };
