// What stands in the distance. Each takes a pen and stands on its point.
const { INK, PAPER, path, rect } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, MANGO, CREAM, each, both, whole } = require('../../look/pen');
const { DUSK, WOOD, SILVER } = require('../scenery');

// The top of a wall from x to the right, as a path goes on: so many merlons, each `size` wide
const merlons = (count, size) => `h${size}` + `v${size * 0.8}h${size * 0.8}v${-size * 0.8}h${size}`.repeat(count - 1);
const arch = (x, y, half, height, fill) =>
  path(`M${x - half} ${y}V${y - height + half}a${half} ${half} 0 0 1 ${2 * half} 0V${y}Z`, fill);
const castle = (at, roof = CHERRY) =>
  at(path(`M-92 0V-170${merlons(3, 40)}V0Z`, CREAM), arch(0, 2, 36, 100, WOOD)) +
  both(
    side =>
      at(rect(side * 116 - 40, -220, 80, 224, 4, SILVER), arch(side * 116, -136, 12, 44, INK)) +
      at(path(`M${side * 116 - 58} -214q40 -50 58 -116q18 66 58 116Z`, roof)),
  );
const cottage = (at, wall) =>
  at(rect(-72, -124, 144, 124, 0, wall), arch(0, 2, 28, 88, WOOD)) + at(path('M-100 -110L0 -220L100 -110Z', CHERRY));
const peak = at =>
  at(
    path('M-220 0L-16 -232Q0 -248 16 -232L220 0Z', DUSK),
    path('M-120 -300V-150L-50 -130L0 -160L50 -130L120 -150V-300Z', PAPER),
  );
// 400 wide, standing on (0, 0)
const volcano = at =>
  each([-36, 0, 36], turn =>
    at.on(0, -200, 1, turn)(path('M0 -72C-56 -150 -30 -186 0 -186C30 -186 56 -150 0 -72Z', MANGO)),
  ) +
  at(
    path(whole('M0 -236Q30 -236 66 -250C84 -150 140 -60 210 30L0 30'), WOOD),
    path(
      'M-110 -260H110V-170Q76 -110 50 -160Q34 -186 24 -150Q0 -104 -22 -150Q-34 -186 -50 -160Q-76 -120 -110 -170Z',
      CHERRY,
    ),
  );

module.exports = { merlons, arch, castle, cottage, peak, volcano };
