// The cast in motion: as a figure that the app moves, or as the frames of a clip.
//
//   kit.figure('global/figures/cook', rigged('bear', { scale: 0.5, hat: HATS.toque, motions: { idle: 'idle', win: 'cheer' } }));
//   kit.atlas('global/spritesheets/fair', { ...clip('dance_', 12, 'cat', 'dance', { scale: 0.4 }) });
//
// A motion is a name of motions.js, or written like those. All wishes of friend() hold.
const { group, ground } = require('../../tools/contentkit/drawing/recipes');
const { valueAt } = require('../../tools/contentkit/drawing/posing');
const { pen } = require('./pen');
const { stanceOf, pieces, friend } = require('./cast');
const { MOTIONS } = require('./motions');

const SIDES = ['left', 'right'];
const BLINK = 0.14; // seconds
const RAISED = { from: 76, drawnAt: 120 }; // degrees; a figure has a second, longer arm that shows its pads

// ---------- motions ----------
// Every track of a motion: those that it leaves out hold the friend as it was wished
function tracksOf(motion, { looks, sides }) {
  const own = typeof motion === 'string' ? MOTIONS[motion] : motion;
  if (!own) throw Error(`There is no motion ${motion}, only ${Object.keys(MOTIONS).join(', ')}`);
  const still = { hop: [0], sway: [0], lean: [0], squash: [1], tilt: [looks.tilt || 0], wag: [looks.wag || 0] };
  SIDES.forEach((side, i) =>
    Object.assign(still, {
      [side + 'Arm']: [sides[i].pose],
      [side + 'Leg']: [looks.legs?.[i] || 0],
      [side + 'Step']: [looks.steps?.[i] || 0],
    }),
  );
  const usual = {
    seconds: 1,
    once: false,
    blinks: [],
    also: {},
    mood: [looks.mood || 'glad'],
    gaze: [looks.gaze],
    ...still,
  };
  const unknown = Object.keys(own).find(track => !(track in usual));
  if (unknown) throw Error(`A motion has no ${unknown}, only ${Object.keys(usual).join(', ')}`);
  const holdingOn = SIDES.filter((_, i) => sides[i].pose.length).map(side => [side + 'Arm', still[side + 'Arm']]);
  return { ...usual, ...own, ...Object.fromEntries(holdingOn) }; // a paw that was given a point stays there
}
const glidingAt = (share, values) => valueAt(share, values, { seconds: 1 });
const jumpingAt = (share, values) => values[Math.min(Math.floor(share * values.length + 1e-9), values.length - 1)];
const faceAt = (share, { mood, gaze, blinks }, blinkLasts) => ({
  mood: jumpingAt(share, mood),
  gaze: jumpingAt(share, gaze),
  blink: blinks.some(moment => share >= moment - blinkLasts / 2 && share < moment + blinkLasts / 2),
});

// Holds a friend of this scale that stands on (0, 0), whatever it does
const fieldFor = (scale, { tall }) => {
  const [half, above, below] = [420, tall ? 1000 : 980, 40].map(length => Math.ceil(length * scale));
  return { x: -half, y: -above, w: 2 * half, h: above + below };
};

// ---------- clips ----------
// Pictures for an atlas: draw(share, index) for each. share runs from 0 to just before 1, with `once` up to 1.
// They are numbered from `first`, with as many digits as the last one has: text order is then the order of the frames
function frames(prefix, count, { first = 1, digits = String(first + count - 1).length, once, ...field }, draw) {
  const frame = (_, i) => [
    prefix + String(first + i).padStart(digits, '0'),
    { ...field, svg: draw(i / (once ? Math.max(count - 1, 1) : count), i) },
  ];
  return Object.fromEntries(Array.from({ length: count }, frame));
}

// A friend at a moment of a motion, from 0 to 1
function acting(draw, name, motion, share, wishes = {}, blinkLasts = 0) {
  const tracks = tracksOf(motion, stanceOf(name, wishes)),
    now = track => glidingAt(share, tracks[track]),
    both = track => SIDES.map(side => now(side + track));
  return friend(draw.on(now('sway'), -now('hop'), [now('squash'), 1 / now('squash')], now('lean')), name, {
    ...wishes,
    ...faceAt(share, tracks, blinkLasts),
    arms: both('Arm'),
    legs: wishes.legs !== false && both('Leg'),
    steps: both('Step'),
    tilt: now('tilt'),
    wag: now('wag'),
  });
}

// The frames of a friend's motion. field: { x, y, w, h } round its feet; first and digits as for frames()
function clip(prefix, count, name, motion, { scale = 0.5, field, first, digits, shadow, ...wishes } = {}) {
  const { once } = tracksOf(motion, stanceOf(name, wishes));
  return frames(
    prefix,
    count,
    { ...(field || fieldFor(scale, wishes)), first, digits, once },
    share => (shadow ? shadowOf(scale) : '') + acting(pen(0, 0, scale), name, motion, share, wishes, 1 / count),
  );
}
const shadowOf = scale => ground(0, 0, 340 * scale, 0.2);

// ---------- figures ----------
// What kit.figure takes. motions: { the name that the game asks for: motion }, the first is the default one.
// The slot `head` has a part for each face of these motions, and `head_MOOD` for each of `moods`.
function rigged(name, { scale = 0.5, field, motions = { idle: 'idle' }, moods = [], shadow, ...wishes } = {}) {
  const stance = stanceOf(name, wishes),
    cut = more =>
      pieces(pen(0, 0, scale), name, {
        ...wishes,
        tilt: 0,
        wag: 0,
        steps: [0, 0],
        legs: wishes.legs !== false && [0, 0],
        ...more,
      }),
    bones = bonesOf(stance, scale),
    heads = {};
  const headFor = ({ mood = 'glad', gaze = stance.looks.gaze, blink }) => {
    const part = [
      'head',
      mood,
      ...(`${gaze}` === `${stance.looks.gaze}` ? [] : gaze),
      ...(blink ? ['blink'] : []),
    ].join('_');
    heads[part] ??= cut({ mood, gaze, blink }).head;
    return part;
  };
  for (const mood of moods) headFor({ mood });
  const slots = {
    ...(shadow && { shadow: { on: 'ground', shows: 'shadow', parts: { shadow: shadowOf(scale) } } }),
    ...slotsOf(cut, stance, bones),
  };
  slots.head = { on: 'neck', shows: headFor({ mood: wishes.mood }), parts: heads };
  const animated = Object.entries(motions).map(([called, motion]) => [
    called,
    animate(tracksOf(motion, stance), { stance, scale, slots, headFor }),
  ]);
  return { field: field || fieldFor(scale, wishes), bones, slots, motions: Object.fromEntries(animated) };
}

function bonesOf({ neck, tail, sides }, scale) {
  const bone = (on, point) => ({ on, at: point.map(value => value * scale) }),
    bones = {
      ground: { at: [0, 0] },
      body: bone('ground', [0, 0]),
      neck: bone('body', neck),
      rump: bone('body', tail),
    };
  SIDES.forEach((side, i) => {
    bones[`${side}_hip`] = bone('body', sides[i].hip);
    bones[`${side}_shoulder`] = bone('body', sides[i].shoulder);
    bones[`${side}_hand`] = bone(`${side}_shoulder`, sides[i].paw);
  });
  return bones;
}

// A slot for each of the pieces: leftArm becomes left_arm
function slotsOf(cut, { looks, sides }, bones) {
  const raised = cut({ arms: [RAISED.drawnAt, RAISED.drawnAt] }),
    slots = {};
  for (const [piece, svg] of Object.entries(cut())) {
    const name = piece.replace(/[A-Z]/, letter => '_' + letter.toLowerCase()),
      [side, limb] = name.split('_'),
      i = SIDES.indexOf(side),
      on = limb ? `${side}_${{ leg: 'hip', held: 'hand' }[limb] || 'shoulder'}` : name === 'tail' ? 'rump' : 'body';
    if (!svg || (limb === 'paw' && !looks.front && !looks.holds?.[i])) continue;
    slots[name] = { on, shows: name, parts: { [name]: svg } };
    if (on.endsWith('shoulder') && !sides[i].pose.length && !looks.holds?.[i]) {
      const backToRest = `rotate(${sides[i].side * (RAISED.drawnAt - sides[i].pose)} ${bones[on].at})`;
      slots[name].parts[`${name}_raised`] = group(backToRest, raised[piece]);
    }
  }
  return slots;
}

function animate(tracks, { stance: { looks, sides }, scale, slots, headFor }) {
  const { seconds, hop, sway, squash } = tracks,
    keys = leastCommonMultiple(hop.length - 1 || 1, sway.length - 1 || 1),
    placeAt = share => [glidingAt(share, sway) * scale, -glidingAt(share, hop) * scale];
  const motion = {
    seconds,
    body: {
      turn: tracks.lean,
      scale: squash.map(wider => [wider, 1 / wider]),
      move: Array.from({ length: keys + 1 }, (_, i) => placeAt(i / keys)),
    },
    neck: { turn: tracks.tilt },
    rump: { turn: tracks.wag.map(degrees => (looks.facing > 0 ? degrees : -degrees)) },
    head: changes(seconds, share => headFor(faceAt(share, tracks, BLINK / seconds))),
  };
  SIDES.forEach((name, i) => {
    const { side, pose } = sides[i],
      arm = tracks[name + 'Arm'];
    motion[`${name}_hip`] = {
      turn: tracks[name + 'Leg'].map(degrees => -side * degrees),
      move: tracks[name + 'Step'].map(up => [0, -up * scale]),
    };
    if (pose.length) return;
    motion[`${name}_shoulder`] = { turn: arm.map(degrees => side * (pose - degrees)) };
    motion[`${name}_hand`] = { turn: arm.map(degrees => side * (degrees - pose)) }; // what it holds stays upright
    for (const slot of [`${name}_arm`, `${name}_paw`].filter(slot => slots[slot]?.parts[slot + '_raised']))
      motion[slot] = changes(seconds, share => (glidingAt(share, arm) > RAISED.from ? slot + '_raised' : slot));
  });
  return { ...motion, ...tracks.also };
}
const leastCommonMultiple = (a, b, multiple = a) => (multiple % b ? leastCommonMultiple(a, b, multiple + a) : multiple);

// The track of a slot that shows partAt(share)
function changes(seconds, partAt) {
  const track = { part: [], at: [] };
  for (let step = 0; step < seconds * 60; step++) {
    const part = partAt(step / 60 / seconds);
    if (part === track.part.at(-1)) continue;
    track.part.push(part);
    track.at.push(step / 60);
  }
  return track;
}

module.exports = { rigged, clip, acting, frames };
