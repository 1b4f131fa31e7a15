// Our friends: one face, one head each, one body. All three take a pen and one list of wishes.
//
//   face(pen(x, y, 0.3), { mood: 'asleep' })                      on a cloud, a cabbage, anything
//   head(pen(x, y, 0.4), 'fox', { mood: 'wink', gaze: [1, 0] })   330 wide at scale 1
//   friend(pen(x, y, 0.5), 'bear', { arms: [40, 120] })           stands on (x, y), 630 high at scale 1
const { INK, path, circle, ellipse, stroke } = require('../../tools/contentkit/drawing/recipes');
const { BLUSH, darker, each, both, polar, moved, pair, whole, put, shadowed, fine } = require('./pen');
const { MOODS, bold, eye, mouth, face } = require('./face');
const { FRIENDS, ROUND, EARS, TAILS } = require('./friends');

// Any wish may overrule the row: { coat: '#CFC4E2' } makes a grey hamster
function looksOf(name, wishes) {
  if (!FRIENDS[name]) throw Error(`There is no friend ${name}, only ${Object.keys(FRIENDS).join(', ')}`);
  const looks = {
    skull: ROUND,
    marks: '',
    facing: 0,
    nose: INK,
    inEar: BLUSH,
    girth: 1.1,
    gaze: [0, 0],
    ...FRIENDS[name],
    ...wishes,
  };
  return { brow: darker(darker(looks.coat)), paws: looks.limbs || looks.belly, ...looks };
}

// Ears, skull and face round (0, 0); the face turns a little with the gaze. ears: how far the two lean outwards.
// hood lies behind the head and hat on it: each a function of the pen, or a list of such
function head(draw, name, wishes) {
  const looks = looksOf(name, wishes),
    {
      coat,
      limbs,
      ear,
      inEar,
      skull,
      marks,
      whiskers,
      gaze,
      facing,
      behind,
      over,
      ears = [0, 0],
      hood = [],
      hat = [],
    } = looks,
    [x, y] = [gaze[0] * (facing ? 6 : 14) + facing * 44, gaze[1] * 6],
    narrowed = [1 - Math.abs(facing) * 0.16, 1];
  const oneEar = side =>
    draw.on(side * 64 - x / 3, -90, 1, side * ears[(side + 1) / 2], side < 0).on(-64, 90)(
      path(EARS[ear][0], limbs || coat),
      path(EARS[ear][1], inEar),
    );
  return (
    worn(draw, hood) +
    (behind ? behind(draw.on(-x / 3, 0), looks) : '') +
    (ear ? both(oneEar) : '') +
    draw(path(skull, coat), put(x, y, narrowed, 0, marks)) +
    face(draw.on(looks.eyesAt ? x / 2 : x, y + 16, narrowed), looks) +
    (over ? over(draw.on(x / 3, 0), looks) : '') +
    (whiskers
      ? draw.on(x / 2, y, narrowed).flat(stroke(pair('M144 58L196 46M144 76L192 86'), INK, bold(draw, 4, 1.8)))
      : '') +
    worn(draw.on(0, looks.hatAt || 0), hat)
  );
}
const worn = (draw, things) => each([].concat(things), wear => wear(draw));

// ---------- the body ----------
// Trunk and clothes are drawn for the tall build, which is for dressing up. In all other games a friend is little:
// the same trunk a bit wider and lower, on short legs, under a larger head.
const BUILDS = {
  tall: { stretch: [1, 1], sunk: 0, headSize: 1, armSize: 1, lift: 0, rest: 50, seat: 170 },
  little: { stretch: [1.14, 0.92], sunk: 76, headSize: 1.22, armSize: 1.22, lift: 24, rest: 38, seat: 80 },
};
// The points that the pieces turn about, from the feet; those on the left are the mirror image
function joints({ tall, sitting } = {}) {
  const { stretch, sunk, seat } = BUILDS[tall ? 'tall' : 'little'],
    at = (x, y) => [x * stretch[0], y * stretch[1] + sunk + (sitting ? seat : 0)];
  return { neck: at(0, -410), shoulder: at(64, -376), hip: at(46, -200), tail: at(60 + sunk / 4, -200) };
}
const TRUNK = whole('M0 -430L50 -430C80 -400 92 -330 96 -262C98 -206 70 -176 0 -176');
const underChin = shadowed(ellipse(4, -430, 100, 40, INK));
const ARM = whole('M0 -26Q29 -26 29 0Q29.5 32 30 63Q30.5 94 31 126C42 166 28 194 0 194');
const FLIPPER = whole('M0 -26Q32 -26 34 4Q40 40 38 80Q34 130 18 172Q12 194 0 194');

// Takes the points of an arm that hangs straight down to one of this length, bent by so many degrees
const bending = (length, bend) => (x, y) => {
  const along = y + (length - 194) * Math.max(0, Math.min(1, y / 126)),
    radius = length / (((Math.round(bend) || 0.1) * Math.PI) / 180),
    turn = along / radius;
  return [radius - (radius - x) * Math.cos(turn), (radius - x) * Math.sin(turn)];
};
// From the shoulder to the middle of the paw: a raised arm stretches, to get past the cheek
const reach = angle => 162 + Math.max(0, Math.min(60, angle - 70));
// The right arm from its shoulder. A raised paw shows its pads
function arm(draw, { coat, limbs, paws, hands }, { length, bend, raised, sleeve }) {
  const place = bending(length, bend),
    bent = d => moved(d, place),
    pads = each(
      [
        [0, 148, 14],
        [-19, 166, 7],
        [0, 176, 7],
        [19, 166, 7],
      ],
      (x, y, r) => circle(...place(x, y), r, '#FFB9C6'),
    );
  return (
    draw(
      path(bent(hands === 'flipper' ? FLIPPER : ARM), limbs || coat),
      path(bent('M-60 150Q0 104 60 150L60 230L-60 230Z'), paws),
    ) +
    (hands === 'flipper'
      ? ''
      : draw.flat(fine(raised && !hands ? pads : stroke(bent(pair('M11 191L10 175')), INK, bold(draw, 4, 2))))) +
    (sleeve ? sleeve(draw, bent) : '')
  );
}
// The right leg, standing on y = 0
function leg(draw, { coat, limbs, paws, feet = paws }, hip, shoes) {
  const outline =
    `M8 ${hip}C8 ${hip - 56} 90 ${hip - 56} 90 ${hip}Q80 ${hip / 2 - 28} 78 -56` +
    'C108 -46 110 0 78 0L32 0C10 0 12 -24 14 -54Z';
  return (
    draw(path(outline, limbs || coat), path('M0 -56Q46 -84 120 -52L120 10L0 10Z', feet)) +
    draw.flat(stroke('M54 -2L54 -18M78 -2L77 -18', INK, bold(draw, 4, 2))) +
    worn(draw, shoes)
  );
}
// The right leg of one who sits, from its hip: we look at the sole
function sittingLeg(draw, { coat, limbs, paws, feet = paws, hands }) {
  const sole = draw.on(62, -6, 1, 24),
    toes = each(
      [
        [-22, -22],
        [0, -32],
        [22, -22],
      ],
      (x, y) => circle(x, y, 9, '#FFB9C6'),
    );
  return (
    draw(ellipse(30, 4, 58, 40, limbs || coat)) +
    sole(
      ellipse(0, 0, 44, 54, feet),
      hands ? stroke(pair('M14 -56L12 -32'), INK, bold(draw, 4, 2)) : fine(ellipse(0, 14, 22, 20, '#FFB9C6'), toes),
    )
  );
}
// A paw alone, that holds on to an edge or a handle; its fingers point down
function paw(draw, name, wishes) {
  return (
    draw(ellipse(0, 0, 44, 35, looksOf(name, wishes).paws)) +
    draw.flat(stroke(pair('M13 34L13 16'), INK, bold(draw, 5, 2.2)))
  );
}

// How a friend stands: its looks, and for the left and the right side how the arm lies and where its joints are
function stanceOf(name, wishes = {}) {
  const looks = looksOf(name, wishes),
    build = BUILDS[looks.tall ? 'tall' : 'little'],
    { arms = [build.rest, build.rest], elbows = [], wear = [], facing } = looks,
    { neck, shoulder, hip, tail } = joints(looks),
    clothes = [].concat(wear),
    girth = clothes.length ? 1 : looks.girth; // clothes hold the tummy in
  const sides = [-1, 1].map((side, i) => {
    const from = [shoulder[0] * girth, shoulder[1]],
      pose = arms[i],
      [dx, dy] = pose.length ? [side * pose[0] - from[0], pose[1] - from[1]] : polar(reach(pose), 90 - pose),
      angle = (Math.atan2(dx, dy) * 180) / Math.PI,
      bend = elbows[i] ?? Math.max(-50, Math.min(64, (angle - 50) * 1.1)),
      half = (bend * Math.PI) / 360,
      detour = elbows[i] && pose.length ? half / Math.sin(half) : 1, // a bent arm still reaches its point
      length = (detour * Math.hypot(dx, dy)) / build.armSize + 32,
      turn = bend / 2 - angle;
    const [x, y] = bending(length, bend)(0, 162),
      [pawX, pawY] = polar(Math.hypot(x, y) * build.armSize, (Math.atan2(y, x) * 180) / Math.PI + turn);
    return {
      side,
      pose,
      length,
      bend,
      turn,
      raised: angle > 100,
      shoulder: [side * from[0], from[1]],
      paw: [side * (from[0] + pawX), from[1] + pawY],
      hip: [side * hip[0] * (looks.sitting ? girth : 1 - Math.abs(facing) * 0.2), hip[1]],
    };
  });
  return { looks, build, clothes, girth, neck, sides, tail: [facing > 0 ? -tail[0] : tail[0], tail[1]] };
}

// A friend in pieces, from back to front; each is inked for itself and turns about one of the joints().
//   arms     left and right: degrees away from hanging, or the point [x, y] that the paw reaches
//   elbows   degrees that each arm bends, up to 130: upwards, or with a minus towards the body
//   legs     degrees outwards; false for whoever sits in something. steps: how far each foot is lifted
//   sitting  on the ground, soles towards us
//   facing   half turned to the left (-1) or the right (1)
//   wear     clothes from the inside to the outside; shoes, hat and hood likewise (see wardrobe.js)
//   holds    left and right: a function of a pen that stands upright in the middle of the paw
//   tilt     of the head, which takes all the wishes of head(); wag lifts the tail, tail: false leaves it out
//   front    the arms lie before the body
//   tall     the build for dressing up
// leftPaw and rightPaw are the ends of the arms once more: draw them over what they hold or lie on.
function pieces(draw, name, wishes = {}) {
  const stance = stanceOf(name, wishes),
    { looks, build, neck, tail } = stance,
    { facing, tilt = 0, wag = 0 } = looks,
    trunk = draw.on(0, build.sunk + (looks.sitting ? build.seat : 0), build.stretch),
    [left, right] = stance.sides.map((_, i) => ({ ...armOf(draw, stance, i), leg: legOf(draw, stance, i) })),
    legs = { leftLeg: left.leg, rightLeg: right.leg },
    away = facing > 0 ? -1 : 1;
  return {
    tail: looks.tail
      ? TAILS[looks.tail](draw.on(...tail, 1, -away * (build.lift + wag + (looks.sitting ? 26 : 0)), away < 0), looks)
      : '',
    back: looks.back ? looks.back(trunk.on(-facing * 30, 0), looks) : '',
    ...(looks.sitting ? {} : legs),
    leftArm: left.arm,
    rightArm: right.arm,
    body: bodyOf(trunk, stance),
    ...(looks.sitting ? legs : {}),
    head: head(draw.on(...neck, build.headSize, tilt).on(0, -138), name, wishes),
    leftHeld: left.held,
    rightHeld: right.held,
    leftPaw: left.paw,
    rightPaw: right.paw,
  };
}
function armOf(draw, { looks, build, clothes, sides }, i) {
  const { side, shoulder, paw, turn, length, bend, raised } = sides[i],
    own = draw.on(...shoulder, build.armSize, side * turn, side < 0),
    drawn = arm(own, looks, { length, bend, raised, sleeve: clothes.findLast(garment => garment.sleeve)?.sleeve }),
    end = whole(`M0 ${looks.front ? 46 : 112}L60 ${looks.front ? 46 : 112}L60 126L60 170L60 220L0 220`);
  return {
    arm: drawn,
    paw: own.cut(moved(end, bending(length, bend)), drawn),
    held: looks.holds?.[i]?.(draw.on(...paw)) || '',
  };
}
function legOf(draw, { looks, sides }, i) {
  const { legs = [0, 0], steps = [0, 0], shoes = [], facing, sitting } = looks,
    { side, hip } = sides[i];
  if (!legs) return '';
  const own = draw.on(hip[0], hip[1] - steps[i], 1, -side * legs[i], (sitting ? side : facing || side) < 0);
  return sitting ? sittingLeg(own, looks) : leg(own.on(-joints(looks).hip[0], -hip[1]), looks, hip[1], shoes);
}
function bodyOf(trunk, { looks, clothes, girth }) {
  const { coat, belly, limbs, facing, tummy = ellipse(0, -268, 60 * girth, 78, belly) } = looks;
  if (looks.trunk && !clothes.length) return looks.trunk(trunk, looks);
  const outline = moved(TRUNK, (x, y) => [x * girth, y]);
  return (
    trunk(
      path(outline, coat),
      put(facing * 28, 0, 1, 0, tummy),
      limbs ? ellipse(0, -420, 150, 70, limbs) : '',
      underChin,
    ) + worn(trunk, clothes)
  );
}

// The pieces put together
function friend(draw, name, wishes = {}) {
  const { leftPaw, rightPaw, ...figure } = pieces(draw, name, wishes),
    paws = [leftPaw, rightPaw].filter((_, i) => wishes.front || wishes.holds?.[i]);
  return [...Object.values(figure), ...paws].join('');
}

module.exports = { MOODS, FRIENDS, underChin, eye, mouth, face, head, paw, joints, stanceOf, pieces, friend };
