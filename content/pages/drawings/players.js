// A friend who plays a part on a page, and costumes that are plain enough to be coloured.
//
//   player(pen(375, 700, 0.8), 'fox', { wear: tunic(SKY), hat: crown, holds: [null, wand] })
const { PAPER, path, circle, rect } = require('../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../look/parts');
const { CHERRY, BUTTER, GRAPE, whole, limb, puff, motif } = require('../../look/pen');
const { FRIENDS, stanceOf } = require('../../look/cast');
const { PATTERN } = require('../../look/wardrobe');
const { GOLD } = require('../scenery');
const { pieces } = require('./cast');

// It takes the wishes of friend(), and leaves regions for its things: each limb is of one colour, `sleeves` or the coat's.
//   front    left and right: whether that arm lies before the body and before what is `carried`
//   carried  a drawing, between the body and those arms
//   grips    left and right: whether that paw closes round something that is drawn by itself
//   mask     a function of a pen, for another animal's head
function player(at, name, { front = [], carried = '', grips = [], mask, sleeves, ...wishes } = {}) {
  const { coat, limbs = coat, feet = limbs } = { ...FRIENDS[name], ...wishes },
    plain = { paws: limbs, feet, ...wishes },
    { sides, neck, build } = stanceOf(name, plain),
    { tail, back, leftLeg, rightLeg, body, head, leftHeld, rightHeld } = pieces(at, name, plain),
    { leftArm, rightArm } = pieces(at, name, sleeves ? { ...plain, limbs: sleeves, paws: limbs } : plain),
    arms = before => [leftArm, rightArm].filter((_, i) => Boolean(front[i]) === before),
    legs = leftLeg + rightLeg;
  return [
    back,
    tail,
    wishes.sitting ? [arms(false), body, legs] : [legs, arms(false), body],
    carried,
    arms(true),
    mask ? mask(at.on(...neck, build.headSize, wishes.tilt).on(0, -128)) : head,
    [leftHeld, rightHeld].map((held, i) => (held || grips[i] ? held + at(circle(...sides[i].paw, 45, limbs)) : '')),
  ]
    .flat(Infinity)
    .join('');
}

// ---------- for the trunk ----------
const tunic =
  (fill, ...marks) =>
  at =>
    at(path(whole('M0 -420L66 -420C92 -380 110 -260 118 -186Q60 -160 0 -160'), fill), ...marks);
const gown = (fill, hem) => at =>
  at(
    path(whole('M0 -330L80 -330C150 -290 190 -190 196 -100Q100 -70 0 -70'), fill),
    path(`M-240 -176q40 60 80 8q40 56 80 6q40 54 80 0q40 54 80 0q40 50 80 -6q40 52 80 -8V0H-240Z`, hem),
  ) + at(path(PATTERN.bodice(-310), hem));

// ---------- for the head ----------
const crown = at =>
  at(
    path(whole('M0 -240L42 -182L88 -220L74 -112Q40 -100 0 -100'), GOLD) +
      [
        [0, -240],
        [-88, -220],
        [88, -220],
      ]
        .map(([x, y]) => circle(x, y, 15, GOLD))
        .join(''),
    circle(0, -148, 21, CHERRY),
  );

const toque = at =>
  at(puff(0, -200, 104, 46, 7, PAPER)) + at(path(whole('M0 -166Q50 -166 84 -158L88 -104Q50 -114 0 -114'), PAPER));

const partyHat = fill => head =>
  head(path('M-84 -112L0 -300L84 -112Q0 -84 -84 -112Z', fill), path('M-90 -150L90 -190V-244L-90 -204Z', PAPER)) +
  head(puff(0, -304, 28, 28, 7, BUTTER));
const bobbleHat =
  (fill, brim = PAPER) =>
  at =>
    at(puff(0, -226, 30, 30, 7, brim)) +
    at(path(whole('M0 -206C70 -206 112 -160 116 -100L0 -100'), fill)) +
    at(path(limb([-108, -92], [0, -132], [108, -92], 48), brim));
// Round a neck at (0, 0)
const scarf = (at, fill) =>
  at(path('M-86 0L-104 112L-44 122L-26 20Z', fill)) + at(path(limb([-88, -4], [0, 40], [88, -4], 60), fill));

// ---------- for a paw ----------
const wand = at => at(rect(-19, -170, 38, 240, 19, GRAPE)) + at(motif(STAR, 0, -210, 170, BUTTER));

module.exports = { player, tunic, gown, crown, toque, partyHat, bobbleHat, scarf, wand };
