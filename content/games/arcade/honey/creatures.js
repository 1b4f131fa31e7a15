// Who flies and who catches in the two honey games, and what falls between them.
const {
  INK,
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  faint,
  ground,
} = require('../../../../tools/contentkit/drawing/recipes');
const { PINK, CHERRY, darker, lighter, pen, both, times, put, gleam, soapBubble } = require('../../../look/pen');
const { face, head, friend } = require('../../../look/cast');
const { wave } = require('../loops');

const [HONEY, BERRY, STRIPE, WING] = ['#FFB92E', '#A274E8', '#6B4A78', '#E6F7FF'];

// ---------- drops, 100 high round (0, 0): honey is smooth, berry juice and paint have points ----------
const honeyDrop = draw =>
  draw(
    path('M0 -50C14 -24 36 -8 36 16A36 34 0 0 1 -36 16C-36 -8 -14 -24 0 -50Z', HONEY),
    gleam('M-22 14Q-22 0 -12 -12', 8),
  );
const SPIKY =
  'M0 -48L12 -24L34 -32L29 -8L46 8L28 20L28 42L8 35L-6 50L-17 32L-40 32L-32 10L-46 -10L-24 -16L-24 -38L-10 -28Z';
const spikyDrop = (draw, fill) =>
  draw(path(SPIKY, fill), put(-3, -3, 0.56, 0, path(SPIKY, lighter(fill))), circle(-12, -12, 6, '#fff'));

// ---------- in the air, facing right, round (0, 0) ----------
const wing = (draw, turn, fill) =>
  draw.on(
    0,
    0,
    1,
    turn,
  )(path('M0 0C-30 -20 -30 -70 0 -72C30 -70 26 -20 0 0Z', fill), gleam('M-9 -40Q-10 -54 -2 -59', 5));
const dipper = (draw, fill) =>
  draw.cord('M26 22L2 50', '#D9975A', 5) + draw.on(-2, 54, 1, 40).small(rect(-12, -12, 24, 26, 10, fill));
const flyingBee = (draw, share, { coat = '#FFD34D', load = HONEY, mood = 'glad' } = {}) => {
  const body = draw.on(0, 3 * wave(share), 1, -4);
  return (
    wing(body.on(-22, -14), -44 + 16 * wave(share + 0.25), '#D5F0FD') +
    wing(body.on(-16, -14), -14 + 22 * wave(share + 0.25), WING) +
    body(ellipse(-28, 14, 54, 40, coat), stroke('M-58 -30Q-72 14 -56 56M-26 -30Q-40 14 -24 58', STRIPE, 15)) +
    dipper(body, load) +
    head(body.on(36, -6, 0.3, 6), 'bee', { coat, mood, gaze: [0.4, 0.7] })
  );
};
const BEETLE = '#57BFA8';
const beetle = (draw, share, mood) =>
  (mood === 'asleep' ? '' : wing(draw.on(-12, -8, 0.7), -30 + 26 * wave(share + 0.25), WING)) +
  draw.cord(
    times(3, i => `M${-38 + i * 20} 34l${-5 + 3 * wave(share + i / 3)} 16`),
    STRIPE,
    4,
  ) +
  draw(
    path('M-60 34C-66 -30 26 -36 26 34Q-18 44 -60 34Z', BEETLE),
    circle(-36, 8, 8, darker(BEETLE)),
    circle(-14, 24, 7, darker(BEETLE)),
    circle(-12, -4, 6, darker(BEETLE)),
  ) +
  draw.cord('M20 -16Q14 -34 6 -38M38 -16Q44 -34 54 -36', STRIPE, 3) +
  draw(ellipse(28, 12, 33, 30, '#B9A5E6')) +
  face(draw.on(30, 13, 0.19), { mood });
const napping = (x, y, turn) => soapBubble(x, y, 65) + beetle(pen(x, y - 8, 0.8, turn, true), 0, 'asleep');

// ---------- on the ground ----------
const smallWings = beat => draw => both(side => wing(draw.on(side * 70, -290, 1.9, 0, side < 0), 58 + 12 * beat, WING));
const bee = (draw, share, wishes) => friend(draw, 'bee', { back: smallWings(wave(share, 2)), ...wishes });
const stepping = share => [Math.max(0, wave(share)) * 34, Math.max(0, -wave(share)) * 34];

// Its rim lies on (0, 0)
const basket = draw =>
  draw(
    path('M-44 0H44L36 50Q0 62 -36 50Z', '#F0B872'),
    stroke('M-44 20Q0 32 44 20M-44 38Q0 50 44 38M-22 4L-18 58M0 4V60M22 4L18 58', '#D08F50', 3.5),
  ) +
  draw(ellipse(0, 0, 47, 13, '#F7C987'), ellipse(0, 0, 37, 7, HONEY)) +
  draw.small(
    both(side => path(`M0 22L${side * 15} 14V30Z`, PINK)),
    circle(0, 22, 4, PINK),
  );
const pot = draw =>
  draw(
    path('M-30 4C-52 30 -40 66 0 66C40 66 52 30 30 4Z', '#6FB7EE'),
    path('M-40 0H40V18Q28 14 24 28Q16 38 10 22Q0 16 -8 36Q-18 46 -22 22Q-30 16 -40 20Z', HONEY),
    gleam('M-30 34Q-30 48 -20 54', 5),
  ) + draw(ellipse(0, 0, 37, 11, '#8FCBF5'), ellipse(0, 0, 28, 6, HONEY));

// Both hold their vessel where the game catches: on the left, a third of the way down
const basketBee = share =>
  ground(142, 246, 100, 0.18) +
  basket(pen(50, 86, 0.96)) +
  bee(pen(143, 246, 0.29), share, {
    steps: stepping(share),
    tilt: 1 + 2 * wave(share),
    gaze: [-0.7, -1],
    arms: [[-290, -340], 12],
    mood: share ? 'laughing' : 'glad',
  });
const potBear = share =>
  ground(120, 246, 100, 0.18) +
  pot(pen(43, 90, 0.96)) +
  friend(pen(120, 246, 0.255), 'bear', {
    steps: stepping(share),
    tilt: -1 + 2 * wave(share),
    gaze: [-0.7, -1],
    arms: [[-280, -350], 14],
    mood: share ? 'laughing' : 'yum',
  });

// ---------- tools ----------
const net = draw =>
  draw.cord('M22 22L62 62', CHERRY, 9) +
  draw.flat(
    faint(0.7, circle(-12, -12, 46, PAPER)),
    faint(0.5, put(-12, -12, 1, 45, stroke('M-44 0H44M0 -44V44M-38 -22H38M-38 22H38M-22 -38V38M22 -38V38', INK, 2.5))),
  ) +
  draw.cord('M-58 -12a46 46 0 1 0 92 0a46 46 0 1 0 -92 0', '#FFE27A', 7);

// prettier-ignore
module.exports = {
  HONEY, BERRY, honeyDrop, spikyDrop, flyingBee, beetle, napping, bee, basket, basketBee, potBear, pot, net,
};
