// What adorns the frames. Each takes a pen and which of three on its side it is, and is about 100 wide, round (0, 0).
const { INK, PAPER, CANDY, path, circle, ellipse, stroke } = require('../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, GRAPE, lighter } = require('../look/pen');
const { mirrored, times, put, puff } = require('../look/pen');
const { crayon, ball } = require('../popups/props');

const SNOWFLAKE = times(6, i => put(0, 0, 1, i * 60, stroke('M0 0V-46M-14 -38L0 -24L14 -38', SKY, 9)));
const pawPrint = colour =>
  path('M0 -4C20 -4 40 26 28 38Q16 46 0 40Q-16 46 -28 38C-40 26 -20 -4 0 -4Z', colour) +
  mirrored(ellipse(15, -28, 12, 16, colour), ellipse(39, -4, 11, 14, colour));

module.exports = {
  crayon: draw => crayon(draw.on(0, 0, 0.6, 50), CHERRY),
  paw: (draw, i) => draw.flat(pawPrint([CHERRY, SKY, GRAPE][i])),
  heart: (draw, i) => draw.small(path(HEART, i % 2 ? PAPER : BLUSH)),
  star: (draw, i) => draw.on(0, -2, 0.94).small(path(STAR, i % 2 ? CANDY.sun[0] : BUTTER)),
  ball: draw => ball(draw.on(0, 0, 0.76)),
  snowflake: draw => draw.flat(SNOWFLAKE),
  flower: (draw, i) => draw.small(puff(0, 0, 32, 32, 5, [PINK, PAPER, GRAPE][i]), circle(0, 0, 16, BUTTER)),
  fish: (draw, i) =>
    draw.small(
      path('M-52 0C-40 -40 10 -40 26 -8L52 -28Q44 0 52 28L26 8C10 40 -40 40 -52 0Z', [MANGO, BUTTER, PINK][i]),
    ) + draw.flat(circle(-28, -6, 6, INK), stroke('M-4 -20Q6 0 -4 20', PAPER, 8)),
  sweet: (draw, i) =>
    draw.small(mirrored(path('M20 0L52 -24Q60 0 52 24Z', PAPER))) +
    draw(circle(0, 0, 30, [PINK, MINT, MANGO][i]), stroke('M-26 14L6 -30M-6 32L26 -12', PAPER, 8)),
  butterfly: (draw, i) => {
    const wing = [SKY, BUTTER, MINT][i];
    return (
      draw.small(mirrored(circle(22, 22, 20, lighter(wing)), circle(27, -14, 25, wing))) +
      draw.flat(stroke('M0 -20L-9 -42M0 -20L9 -42', INK, 5), ellipse(0, 4, 8, 30, INK))
    );
  },
  leaf: (draw, i) =>
    draw(path('M-42 38C-52 -20 0 -44 44 -40C48 10 14 48 -42 38Z', i % 2 ? LEAF : '#A5E069')) +
    draw.flat(stroke('M-42 38Q-8 8 20 -18', '#35904F', 6)),
};
