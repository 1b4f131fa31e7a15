// What friends play with. Each takes a pen, and lies round its point unless it says otherwise.
const { PAPER, path, circle, rect } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, MANGO, BUTTER, LEAF, SKY, GRAPE, pen, mirrored, pair, whole, put } = require('../../look/pen');
const { WOOD } = require('../scenery');

// The knot is at (0, 96)
const balloon = (at, fill) => at(path(whole('M0 -80C92 -80 80 56 12 80L18 98L0 98'), fill));
const beachBall = at =>
  at(
    circle(0, 0, 80, PAPER),
    [CHERRY, BUTTER, SKY, MANGO, LEAF]
      .map((fill, i) => put(-6, -8, 1, i * 72, path('M0 0Q-26 -60 0 -110L120 -110L105 -34Q50 -44 0 0Z', fill)))
      .join(''),
    circle(-6, -8, 22, PAPER),
  );
const present = (at, fill = PINK, ribbon = BUTTER) =>
  at(path(pair('M0 -44C10 -100 74 -106 62 -62Q50 -40 0 -44Z'), ribbon)) +
  at(rect(-58, -48, 116, 96, 12, fill), rect(-18, -60, 36, 120, 0, ribbon));
const note = (at, fill = GRAPE) =>
  at(path('M0 -4V-88Q0 -100 14 -98Q50 -92 68 -66Q70 -40 32 -56V14C32 60 -44 66 -44 22Q-40 -8 0 -4Z', fill));
// A bow, for a plait or the tail of a kite
const ribbon = (x, y, turn, fill) =>
  pen(x, y, 1, turn)(path(pair('M0 0L58 -42Q68 0 58 42Z'), fill)) + pen(x, y)(circle(0, 0, 18, PAPER));
// The top of an umbrella; its rim lies on y = 0
const canopy = (at, fill, panel) =>
  at(
    path(`M-240 0C-230 -230 230 -230 240 0${'q-60 -44 -120 0'.repeat(4)}Z`, fill),
    path('M0 -176Q-110 -130 -120 10H0ZM0 -176Q110 -130 120 10H260V-176Z', panel),
  );
// It stands on the point, 200 wide
const chest = at =>
  at(rect(-100, -84, 200, 84, 12, WOOD)) +
  at(path('M-104 -80C-108 -176 108 -176 104 -80Z', CHERRY), mirrored(rect(34, -170, 90, 100, 0, MANGO))) +
  at(circle(0, -76, 26, BUTTER));

module.exports = { balloon, beachBall, present, note, ribbon, canopy, chest };
