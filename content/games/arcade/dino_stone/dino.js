// The young long-neck, 250 x 250. It walks both ways without turning round, so it faces us and waddles.
const { INK, path, circle, ellipse, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { MANGO, CREAM, darker, pen, times, each, both, blob, limb, put, splat, gleam } = require('../../../look/pen');
const { face } = require('../../../look/cast');
const { frames } = require('../../../look/actors');
const { wave } = require('../loops');
const { DROP } = require('../splashes');

const [SKIN, SPOT, BELLY, JUICE] = ['#4FC9A8', '#8BE3C4', '#F2F7C6', '#8F6BE0'];

const leg = (draw, fill) =>
  draw(
    path('M-16 -44H16Q15 -22 19 -10Q21 0 10 0H-10Q-21 0 -19 -10Q-15 -22 -16 -44Z', fill),
    each([-10, 0, 10], x => ellipse(x, -1, 4.2, 7, CREAM)),
  );
const TAIL_PLATES = [
  [22, -20, 9],
  [41, -27, 8],
  [52, -44, 6.5],
];
const tail = draw =>
  draw.small(each(TAIL_PLATES, (x, y, r) => circle(x, y, r, MANGO))) +
  draw(path(limb([0, 0], [64, 4], [66, -56], 44, 11), SKIN), circle(40, -6, 4.5, SPOT), circle(58, -24, 3.5, SPOT));
const JUICY_CAP =
  'M-70 -60H70V-6Q50 14 45 -4Q42 -24 30 -20Q16 -26 8 -18Q0 0 -8 -18Q-20 -28 -38 -20Q-42 -16 -43 0Q-50 16 -70 -2Z';
const daisy = draw =>
  draw.small(each([0, 72, 144, 216, 288], turn => put(0, 0, 1, turn, circle(0, -11, 8, '#FFF6FA')))) +
  draw.small(circle(0, 0, 6, '#FFC93C'));
const head = (draw, { isJuicy, ...looks }) =>
  draw.small(each([-26, 0, 26], x => circle(x, -46 + Math.abs(x) * 0.26, x ? 10 : 12, MANGO))) +
  draw(
    path('M0 -44C34 -44 50 -26 52 -4C68 14 58 44 0 44C-58 44 -68 14 -52 -4C-50 -26 -34 -44 0 -44Z', SKIN),
    ellipse(0, 34, 50, 24, SPOT),
    isJuicy ? put(0, -4, 1, 0, path(JUICY_CAP, JUICE)) : circle(32, -28, 4.5, SPOT) + circle(22, -35, 3, SPOT),
  ) +
  face(draw.on(0, -5, 0.37), { mouthAt: 62, ...looks }) +
  draw.flat(both(side => ellipse(side * 7, 10, 1.8, 2.4, darker(darker(SKIN))))) +
  (isJuicy ? draw.flat(gleam('M-30 -33Q-22 -39 -12 -40', 4, 0.5)) + daisy(draw.on(30, -42, 0.9)) : '');

// step: from -1 to 1, which of its feet are in the air. sway: of neck and tail
function dino(draw, { step = 0, sway = 0, ...looks }) {
  const body = draw.on(0, -Math.abs(step) * 3, 1, step * 2.5),
    lift = side => -Math.max(0, side * step) * 10,
    headX = sway * 7;
  const trunk =
    `M${headX - 22} -150C${headX - 20} -112 -28 -108 -44 -96C-78 -70 -68 -22 0 -22` +
    `C68 -22 78 -70 44 -96C28 -108 ${headX + 20} -112 ${headX + 22} -150Z`;
  return (
    tail(body.on(44, -50, 1, sway * -9)) +
    both(side => leg(draw.on(side * 52, -5 + lift(-side), 0.92), darker(SKIN))) +
    both(side => leg(draw.on(side * 23, lift(side), 1.06, side * lift(side) * 0.6), SKIN)) +
    body(
      path(trunk, SKIN),
      path(
        `M${headX - 11} -150Q-8 -104 -24 -84C-44 -56 -30 -20 0 -20C30 -20 44 -56 24 -84Q8 -104 ${headX + 11} -150Z`,
        BELLY,
      ),
      times(3, i => stroke(`M-22 ${-72 + i * 15}q22 7 44 0`, '#DCE7A0', 3)),
      both(side => circle(side * 48, -70, 6, SPOT) + circle(side * 53, -53, 4, SPOT)),
      looks.isJuicy ? splat(-36, -62, 46, JUICE, 30) + splat(34, -84, 34, JUICE, 200) : '',
    ) +
    head(body.on(headX, -168, 1, sway * 6), looks)
  );
}

const FIELD = { w: 250, h: 250 };
const walking = (share, frame) =>
  faint(0.18, ellipse(118, 239, 84, 9, INK)) +
  dino(pen(116, 240), {
    step: wave(share, 2),
    sway: wave(share),
    gaze: [0.6 * wave(share), -0.6],
    mood: 'glad',
    blink: frame === 0,
  });
// It is amazed, shakes itself, and has to laugh
const drip = (x, y, share) => pen(x, y + 46 * share, 0.8 - 0.3 * share).small(path(DROP, JUICE));
const splashed = share =>
  put(116, 237, 1, 0, path(blob([96, 90, 104, 110, 92, 100, 94, 108, 104, 88], 0.11), '#B9A3EA')) +
  dino(pen(116, 240), { sway: wave(share, 2) * 0.8, mood: share < 0.6 ? 'amazed' : 'giggle', isJuicy: true }) +
  drip(42, 74, share) +
  drip(194, 60, (share + 0.5) % 1);

const pictures = {
  ...frames('dino_down_happy_', 16, FIELD, walking),
  ...frames('dino_down_sad_', 12, FIELD, splashed),
};

module.exports = { pictures, dino, daisy, JUICE };
