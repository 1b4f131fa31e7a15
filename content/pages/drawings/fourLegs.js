// A body on four legs, seen from the side and in any gait.
const { path } = require('../../../tools/contentkit/drawing/recipes');
const { whole, limb } = require('../../look/pen');

const HOOF = whole('M0 -14L26 -14L31 20Q32 30 22 30L0 30');

// A leg is [hip, knee, foot, width at the hip, width at the foot]
function hoofOf(at, [, knee, foot, , width], fill) {
  const turn = (Math.atan2(knee[0] - foot[0], foot[1] - knee[1]) * 180) / Math.PI;
  return at.on(...foot, [width / 50, Math.max(1, width / 50) * 0.9], turn)(path(HOOF, fill));
}

// The far legs lie behind the trunk; the near ones are of one piece with it, and so is all else in `trunk`.
// Without the colour of a hoof, legs end in round paws.
function fourLegs(at, { coat, hoof, trunk, far, near, farMarks = '', marks = '' }) {
  const shapes = legs => legs.map(leg => path(limb(...leg), coat)).join(''),
    hooves = legs => (hoof ? legs.map(leg => hoofOf(at, leg, hoof)).join('') : '');
  return at(shapes(far), farMarks) + hooves(far) + at(trunk + shapes(near), marks) + hooves(near);
}

module.exports = { fourLegs };
