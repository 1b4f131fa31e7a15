// Four ways for a friend to be busy. All are drawn round the middle of the head, which is 160 wide; the chin is at 66.
// Each takes who it is, wishes as the cast knows them, what lies before the friend and what behind.
//
//   standing('frog', { shirt: SUN, arms: [40, [90, 90]] }, umbrella)      the right paw holds on at (90, 90)
const { path, ellipse } = require('../../../tools/contentkit/drawing/recipes');
const { both, mirrored } = require('../../look/pen');
const { FRIENDS, head, paw, pieces } = require('../../look/cast');
const { PATTERN } = require('../../look/wardrobe');
const { castAs } = require('../drawings/kin');

const SIZE = 0.4,
  HEAD_SIZE = 0.49;
const PLAIN = { whiskers: false, mood: 'calm' };
const nothing = () => '';

function coatOf(name, wishes) {
  const [friend, own] = castAs(name, wishes);
  return { ...FRIENDS[friend], ...own };
}
const shirtOf = (fill, marks = '') =>
  PATTERN.sleeved('long', fill, fill, trunk => trunk(path(PATTERN.TUNIC, fill), marks));

const onGround =
  (ground, pose) =>
  (name, { shirt, print, arms = pose.arms, ...wishes }, before = nothing, behind = nothing) =>
  draw => {
    const own = {
      ...PLAIN,
      ...pose,
      arms: arms.map(arm => (arm.length ? [arm[0] / SIZE, (arm[1] - ground) / SIZE] : arm)),
      ...(shirt && { wear: shirtOf(shirt, print) }),
      ...wishes,
    };
    const { leftPaw, rightPaw, ...figure } = pieces(draw.on(0, ground, SIZE), ...castAs(name, own)),
      holding = [leftPaw, rightPaw].filter((_, i) => arms[i].length);
    return [behind(draw), ...Object.values(figure), before(draw), ...holding].join('');
  };
const standing = onGround(188, { arms: [50, 50], legs: [6, 6], tail: false });
const sitting = onGround(156, { arms: [40, 40], sitting: true, tail: false });

// With a thing of up to 130 on the lap, between the paws and the feet
function hugging(name, wishes, thing) {
  const { coat, limbs = coat, feet = limbs } = coatOf(name, wishes),
    soles = draw => draw(mirrored(ellipse(74, 160, 28, 24, feet)));
  return sitting(
    name,
    {
      arms: [
        [-56, 96],
        [56, 96],
      ],
      legs: false,
      paws: limbs,
      ...wishes,
    },
    thing,
    soles,
  );
}

// Out of something whose rim is about as high as the chin; the paws lie on it, unless there is no rim
const peeping =
  (name, { rim = 80, ...wishes }, before = nothing, behind = nothing) =>
  draw => {
    const who = castAs(name, { ...PLAIN, ...wishes });
    return (
      behind(draw) +
      head(draw.on(0, 0, HEAD_SIZE), ...who) +
      before(draw) +
      (rim ? both(side => paw(draw.on(side * 56, rim, HEAD_SIZE), ...who)) : '')
    );
  };

module.exports = { standing, sitting, hugging, peeping };
