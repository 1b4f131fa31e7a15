// The palm tree of islands and of the dinosaurs' land: 420 high, standing on (0, 0) and leaning to the right.
const { path, circle } = require('../../tools/contentkit/drawing/recipes');
const { LEAF, whole } = require('../look/pen');
const { WOOD } = require('./scenery');

const FRONDS = whole(
  'M0 -36C20 -110 90 -120 130 -84Q80 -66 62 -36C120 -50 170 -4 166 48Q116 14 66 18Q104 56 84 104Q36 70 0 26',
);

function palm(draw) {
  const crown = draw.on(40, -330, 1, 8);
  return (
    draw(path('M-36 0Q-34 -180 18 -330H62Q22 -180 36 0Q0 12 -36 0Z', WOOD)) +
    crown(path(FRONDS, LEAF)) +
    crown(circle(0, 28, 28, '#A3694B'))
  );
}

module.exports = { palm };
