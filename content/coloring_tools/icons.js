// What is on the buttons of the tool bar. Each is a function of a pen, about 100 wide, round (0, 0).
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BUTTER, LEAF, GRAPE, ICE, each, times, motif, twinkle, gleam } = require('../look/pen');
const { HEART } = require('../look/parts');
const { head, paw } = require('../look/cast');
const { SUN } = require('../look/shapes');
const { present } = require('../games/arcade/helicopter/things');
const { star } = require('../stickers/things');

const SILVER = '#E9E1F3';

// A pencil that stands on (0, 0); barrel is its paint or a pattern
const pencil = (draw, paint, length, barrel = paint) => {
  const [tip, cut] = [-length, 54 - length];
  return draw.lined(
    path(`M-32 ${cut}L-8 ${tip + 4}Q0 ${tip - 6} 8 ${tip + 4}L32 ${cut}V${cut + 20}H-32Z`, '#FFE3BD'),
    path(
      `M-19 ${tip + 27}L-8 ${tip + 4}Q0 ${tip - 6} 8 ${tip + 4}L19 ${tip + 27}Q0 ${tip + 34} -19 ${tip + 27}Z`,
      paint,
    ),
    path(`M-32 ${cut}q10.7 12 21.3 0q10.7 12 21.4 0q10.7 12 21.3 0V-8Q32 0 24 0H-24Q-32 0 -32 -8Z`, barrel),
    gleam(`M-19 ${cut + 20}V-18`, 6, 0.45),
  );
};

// It is tipped, and the paint runs out
function pouring(draw) {
  const tin = draw.on(-14, -8, 1, 50);
  return (
    draw.small(ellipse(22, 38, 27, 9, SUN)) +
    tin(path('M-30 -24L-24 27Q0 36 24 27L30 -24Z', SUN), gleam('M-19 -6L-16 19', 5, 0.6)) +
    tin.small(ellipse(0, -25, 33, 13, SILVER), ellipse(0, -25, 25, 8, BUTTER)) +
    tin.cord('M-30 -16Q0 26 30 -16', SILVER, 3) +
    draw.small(path('M8 -24C26 -18 36 0 35 36Q28 42 20 36C22 14 20 2 14 -6Z', BUTTER))
  );
}
const drawing = draw =>
  draw.flat(stroke('M-36 34L-20 44L-8 32L6 44L18 32L32 44L42 34', INK, 6)) +
  pencil(draw.on(34, -38, 0.52, 225), CHERRY, 186);
// It has rubbed away half of that line
const rubbing = draw =>
  draw.flat(stroke('M6 44L18 32L32 44L42 34', INK, 6)) +
  draw
    .on(-4, -6, 1, -40)
    .lined(
      path('M-34 -21H6V21H-43Q-49 21 -47 15L-40 -16Q-39 -21 -34 -21Z', '#FF9DBE'),
      rect(-12, -25, 58, 50, 4, PAPER),
      rect(-12, -11, 58, 22, 0, GRAPE),
    ) +
  draw.flat(circle(-42, 42, 3.5, '#FF9DBE'), circle(-12, 44, 3.5, '#FF9DBE'));

const letter = draw => {
  const tilted = draw.on(0, 0, 1, -8);
  return (
    tilted(rect(-46, -32, 92, 66, 9, PAPER), stroke('M-46 34L-12 2M46 34L12 2M-46 -30L0 10L46 -30', '#B9AFCA', 4)) +
    tilted.small(motif(HEART, 0, 6, 40, CHERRY))
  );
};
// A sticker on its round paper, which is coming off at one side
const sticker = draw =>
  draw(path('M44 14A46 46 0 1 0 14 44Z', PAPER)) +
  star(draw.on(-3, -4, 0.64, -10)) +
  draw.small(path('M44 14C26 10 10 26 14 44Z', '#D8CFE4'));
// The bear of the stickers that move; sway runs from -1 to 1
const dancing = sway => draw =>
  head(draw.on(sway * 3, -2, 0.26, sway * 12), 'bear', { mood: 'laughing' }) +
  each([-1, 1], side => paw(draw.on(side * 36, 34 - side * sway * 8, 0.28, 180 + side * 20), 'bear'));
const gift = draw => present(draw.on(0, 2, 0.76), [CHERRY, 'dots', PAPER, 'glad']);

const painting = draw =>
  draw(
    rect(-42, -38, 84, 76, 9, PAPER),
    rect(-34, -30, 68, 60, 4, '#8FD3FA'),
    circle(-15, -13, 10, SUN),
    path('M-34 30V16Q-10 0 8 12Q22 2 34 6V30Z', LEAF),
  );
// The painting is put away
const keeping = draw => painting(draw.on(-4, -5, 0.96, -6)) + draw.cord('M12 28L25 41L47 12', PAPER, 10);
// All white again
const emptying = draw =>
  draw(path('M-34 -42H14L36 -20V38Q36 44 30 44H-34Q-40 44 -40 38V-36Q-40 -42 -34 -42Z', PAPER)) +
  draw.small(path('M14 -42V-26Q14 -20 20 -20H36Z', SILVER));
// The painting comes back into its corners
const CORNER = 'M-42 -22V-42H-22';
const centring = draw => painting(draw.on(0, 0, 0.6)) + times(4, i => draw.on(0, 0, 1, i * 90).cord(CORNER, PAPER, 8));
const wand = draw =>
  draw.cord('M-34 42L8 -8', PINK, 9) +
  star(draw.on(14, -14, 0.62, 16)) +
  draw.flat(twinkle(-32, -22, 11), twinkle(36, 34, 9), twinkle(-16, -42, 6));
const dropper = draw =>
  draw
    .on(0, 0, 1, 42)
    .lined(
      path('M-11 -12H11V30L4 48Q0 54 -4 48L-11 30Z', ICE),
      path('M-11 12H11V30L4 48Q0 54 -4 48L-11 30Z', LEAF),
      rect(-14, -54, 28, 42, 14, CHERRY),
      rect(-20, -22, 40, 13, 6, SILVER),
    );

module.exports = {
  pencil,
  pouring,
  drawing,
  rubbing,
  letter,
  sticker,
  dancing,
  gift,
  painting,
  keeping,
  emptying,
  centring,
  wand,
  dropper,
};
