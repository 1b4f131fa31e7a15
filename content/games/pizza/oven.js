// The brick oven: small in the kitchen, and from close by while the pizza bakes.
const {
  INK,
  PAPER,
  mix,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  faint,
} = require('../../../tools/contentkit/drawing/recipes');
const {
  LEFT,
  TOP,
  RIGHT,
  BOTTOM,
  pen,
  times,
  steps,
  each,
  polar,
  whole,
  put,
  within,
  gleam,
  twinkle,
} = require('../../look/pen');
const { face } = require('../../look/cast');
const { frames } = require('../../look/actors');
const { band } = require('../../look/indoors');
const { dice } = require('../../look/outdoors');

const [MORTAR, ...BRICKS] = ['#F9DCC4', '#EDA07E', '#E8916F', '#F2B08E'];
const FLAME = 'M-54 0Q-66 -38 -38 -62Q-34 -44 -22 -44Q-24 -86 4 -104Q8 -70 28 -54Q38 -58 40 -72Q68 -38 54 0Z';
const flame = (x, y, scale, outer, inner) =>
  put(x, y, scale, 0, path(FLAME, outer), path('M-26 0Q-32 -32 0 -60Q32 -32 26 0Z', inner));

const farOven = (x, y) =>
  put(
    x,
    y,
    1,
    0,
    rect(-40, -520, 80, 340, 0, '#F0BE9E'),
    path('M-150 0V-70A150 150 0 0 1 150 -70V0Z', '#F0B394'),
    times(9, i =>
      group(`translate(0 -62) rotate(${i * 22.5 - 90})`, rect(-18, -134, 36, 42, 7, i % 2 ? '#FAD9C0' : '#E9A284')),
    ),
    path('M-84 0V-62A84 84 0 0 1 84 -62V0Z', '#C08E8C'),
    flame(0, -14, 1, '#FBBF7E', '#FFEBA8'),
    rect(-64, -26, 128, 18, 9, '#D9A888'),
  );

// ---------- from close by ----------
const brickwork = (left, top, right, bottom, fill) =>
  steps(top, bottom, 62, (y, row) =>
    steps(left - (row % 2) * 62, right, 124, (x, i) => rect(x + 4, y + 4, 116, 54, 12, fill(dice(i * 7 + row * 3)))),
  );
const brick = chance => BRICKS[Math.floor(chance * 3)];

// Its back wall glows round the stone that the pizza lies on
const inside = () =>
  band(TOP, BOTTOM, '#B9798A') +
  each(
    [
      [700, '#CB8585'],
      [570, '#E09A80'],
      [460, '#F2B27E'],
      [375, '#FBCB8C'],
    ],
    (r, fill) => ellipse(384, 660, r, r * 1.04, fill),
  ) +
  faint(
    0.13,
    brickwork(LEFT, TOP, RIGHT, BOTTOM, () => PAPER),
  ) +
  faint(0.12, circle(388, 654, 310, INK)) +
  circle(384, 640, 308, '#F6E2C6') +
  circle(384, 640, 286, '#FBEFD9') +
  times(24, i => put(384, 640, 1, i * 15, rect(-3, -302, 6, 12, 3, '#EACBA4'))) +
  each(
    [
      [110, 330, 14],
      [690, 350, 18],
      [96, 930, 12],
      [700, 940, 13],
      [620, 290, 9],
    ],
    (x, y, r) => twinkle(x, y, r, '#FFEBA8'),
  );

// The arch above, 1088 wide
function arch() {
  const wall = path('M0 0H1088V268Q860 268 780 232Q544 136 308 232Q228 268 0 268Z', MORTAR),
    edge = 'M1100 244Q860 244 786 208Q544 108 302 208Q228 244 -12 244';
  return (
    faint(0.15, put(0, 12, 1, 0, path('M0 0H1088V268Q860 268 780 232Q544 136 308 232Q228 268 0 268Z', INK))) +
    wall +
    within(
      wall,
      brickwork(-10, -20, 1088, 280, brick),
      stroke(edge, MORTAR, 66),
      `<path d="${edge}" fill="none" stroke="#D9795E" stroke-width="48" stroke-dasharray="52 9"/>`,
    )
  );
}
const sideWall = () =>
  faint(0.15, rect(0, 0, 70, 1400, 0, INK)) +
  rect(0, 0, 60, 1400, 0, MORTAR) +
  steps(0, 1400, 62, (y, row) => rect(-20, y + 4, row % 2 ? 74 : 80, 54, 12, brick(dice(row))));

// Logs and embers on a brick sill, 1088 wide
const log = (x, y, turn) =>
  put(
    x,
    y,
    1,
    turn,
    rect(-96, -25, 192, 50, 22, '#A3694B'),
    stroke('M-60 -8h70M-30 10h70', '#86543F', 5),
    ellipse(76, 0, 20, 25, '#F0C48D'),
    ellipse(76, 0, 9, 12, '#D9A066'),
  );
const hearth = () =>
  times(11, i => flame(44 + i * 100, 170, [1.15, 1.5, 1.05][i % 3], i % 2 ? '#FF9640' : '#FF7F50', '#FFE27A')) +
  times(24, i => ellipse(i * 47, 186 + dice(i) * 8, 32, 26, ['#8E5868', '#F2724F', '#A9626A', '#FFAE55'][i % 4])) +
  times(6, i => log(94 + i * 180, 166 + (i % 2) * 8, i % 2 ? 9 : -8)) +
  rect(0, 204, 1088, 76, 0, MORTAR) +
  brickwork(-10, 216, 1088, 220, brick) +
  rect(0, 198, 1088, 16, 0, '#D9795E');

// A clock whose coloured share runs out; then it rings
function timer(share) {
  const rings = share === 1,
    draw = pen(105, 116, 1, rings ? 7 : 0),
    hand = polar(70, -90 + 360 * share),
    bell = side => draw.on(side * 52, -72, 1, side * 36)(path('M-28 8Q-28 -24 0 -24T28 8Z', '#FFC93C'));
  const left =
    share === 0 ? circle(0, 0, 66, '#FFD9A0') : path(`M0 0L${hand}A70 70 0 ${share < 0.5 ? 1 : 0} 1 0 -70Z`, '#FFD9A0');
  return (
    bell(-1) +
    bell(1) +
    draw(circle(0, 0, 82, '#2CC0B4')) +
    draw.small(circle(0, 0, 63, PAPER)) +
    draw.flat(
      within(circle(0, 0, 62, INK), rings ? circle(0, 0, 66, '#DDF5C8') : left),
      times(12, i => put(0, 0, 1, i * 30, rect(-2, -59, 4, 8, 2, mix(INK, PAPER, 0.4)))),
      gleam('M-68 -26Q-60 -48 -42 -60', 6),
    ) +
    draw.small(circle(...polar(72, -90 + 360 * share), 10, '#F2516C')) +
    face(draw.on(0, -6, 0.36), {
      mood: rings ? 'giggle' : share > 0.7 ? 'amazed' : 'calm',
      gap: 60,
      mouthAt: 40,
      gaze: rings ? [0, 0] : polar(1, -90 + 360 * share),
    })
  );
}

const pictures = {
  coal_2: { svg: sideWall(), w: 70, h: 1400, beyond: 'bottom' },
  coal_3: { svg: hearth(), w: 1088, h: 280, beyond: 'left right' },
  coal_4: { svg: arch(), w: 1088, h: 280 },
  ...frames('timer_', 3, { w: 210, h: 210, once: true }, timer),
};
const fire = {
  picture: { svg: path(whole('M0 -30C6 -14 20 -4 20 10Q18 29 0 29'), '#fff'), x: -32, y: -32, w: 64, h: 64 },
  max: 40,
  life: 1,
  lifeVary: 0.3,
  from: { width: 760, height: 30 },
  launch: { angle: -90, angleVary: 10, speed: 170, speedVary: 60 },
  size: { start: 70, startVary: 20, end: 8 },
  color: { start: '#FFE27A', startAlpha: 0.95, end: '#FF7F50', endAlpha: 0.4 },
};

module.exports = { farOven, inside, pictures, fire };
