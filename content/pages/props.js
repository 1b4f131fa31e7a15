// Things that stand about on several pages. Each takes a pen; what stands, stands on its point.
const { INK, path, rect } = require('../../tools/contentkit/drawing/recipes');
const { CHERRY, CREAM, pen, times, both, whole, put } = require('../look/pen');
const { WOOD } = require('./scenery');
const { crease } = require('./wayside');

const STONE = '#D8CFE4';

// The top of a wall from x to the right, as a path goes on: so many merlons, each `size` wide
const merlons = (count, size) => `h${size}` + `v${size * 0.8}h${size * 0.8}v${-size * 0.8}h${size}`.repeat(count - 1);
const arch = (x, y, half, height, fill) =>
  path(`M${x - half} ${y}V${y - height + half}a${half} ${half} 0 0 1 ${2 * half} 0V${y}Z`, fill);
const castle = (at, roof = CHERRY) =>
  at(path(`M-92 0V-170${merlons(3, 40)}V0Z`, CREAM), arch(0, 2, 36, 100, WOOD)) +
  both(
    side =>
      at(rect(side * 116 - 40, -220, 80, 224, 4, STONE), arch(side * 116, -136, 12, 44, INK)) +
      at(path(`M${side * 116 - 58} -214q40 -50 58 -116q18 66 58 116Z`, roof)),
  );
// In lines alone: there is nothing to colour in it
const snowflake = (x, y, size = 1) =>
  pen(x, y, size, x).flat(times(6, i => put(0, 0, 1, i * 60, crease('M0 0V-42M-11 -36L0 -25L11 -36'))));
const cottage = (at, wall) =>
  at(rect(-72, -124, 144, 124, 0, wall), arch(0, 2, 28, 88, WOOD)) + at(path('M-100 -110L0 -220L100 -110Z', CHERRY));
// A bow, for a plait or the tail of a kite
const ribbon = (x, y, turn, fill) => pen(x, y, 1, turn)(path(whole('M0 -8Q40 -46 56 -32Q68 0 56 32Q40 46 0 8'), fill));
// The top of an umbrella; its rim lies on y = 0
const canopy = (at, fill, panel) =>
  at(
    path(`M-240 0C-230 -230 230 -230 240 0${'q-60 -44 -120 0'.repeat(4)}Z`, fill),
    path('M0 -176Q-110 -130 -120 10H0ZM0 -176Q110 -130 120 10H260V-176Z', panel),
  );

module.exports = { STONE, merlons, arch, castle, cottage, snowflake, ribbon, canopy };
