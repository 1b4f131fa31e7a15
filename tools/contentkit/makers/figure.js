// A figure that moves: drawings cut into parts, bones that carry them, and its motions.
//
//   kit.figure('global/figures/bear', {
//     field: { x: -150, y: -320, w: 300, h: 340 },                 what the parts are drawn in; the figure stands on (0, 0)
//     bones: { body: { at: [0, -24] }, arm: { on: 'body', at: [32, -98], to: [45, -46] } },
//     slots: { body: svg, arm: svg, eyes: { on: 'head', shows: 'open', parts: { open: svg, shut: svg } } },   from back to front
//     motions: { waving: { seconds: 1.2, arm: { turn: [0, -120, -90, -120, 0] }, eyes: { part: ['open', 'shut'], at: [0, 1] } } },
//     limbs: [['arm']],                                            bones that can follow a point
//   });
//
// Everything is drawn and placed as it stands at rest. A bone turns about `at`; `to` is its other end, where one is needed.
// Values of a motion are spread evenly over its seconds, or stand at the seconds in `at`; between them it eases in and out.
// A slot hangs on the bone of its own name unless it says `on`. The first motion is the default one.
const { toPng } = require('../drawing/pictures');
const { packed } = require('../drawing/packing');
const { partsOf } = require('../drawing/posing');
const trimmed = require('../drawing/trimmed');

const STEADY = { turn: 1, move: 2, scale: 2 },
  CHANGING = ['part', 'alpha']; // what bones do (and how many values it takes), what slots do

exports.check = ({ field, bones, slots, motions }) => {
  if (!field || !(field.w > 0 && field.h > 0)) throw Error('A figure needs a field with x, y, w and h');
  for (const [name, { on }] of Object.entries(bones))
    if (on && !bones[on]) throw Error(`Bone ${name} hangs on ${on}, which is no bone`);
  const parts = new Set();
  for (const [name, slot] of Object.entries(slots)) {
    if (!bones[slot.on || name]) throw Error(`Slot ${name} hangs on no bone`);
    for (const part of typeof slot === 'string' ? [name] : Object.keys(slot.parts || {})) {
      if (parts.has(part)) throw Error(`There are two parts called ${part}`);
      parts.add(part);
    }
  }
  for (const [motion, { seconds, ...moved }] of Object.entries(motions)) {
    if (!(seconds > 0)) throw Error(`Motion ${motion} needs its seconds`);
    for (const [name, { at, ...tracks }] of Object.entries(moved))
      for (const [track, values] of Object.entries(tracks)) {
        const known = STEADY[track] ? bones[name] : CHANGING.includes(track) && slots[name];
        if (!known) throw Error(`Motion ${motion} wants to ${track} ${name}, which cannot do that`);
        const missing = track === 'part' && values.find(part => part && !parts.has(part));
        if (missing) throw Error(`Motion ${motion} shows ${missing}, which is no part`);
        if (at && at.length !== values.length)
          throw Error(`${name} has ${values.length} values at ${at.length} seconds in motion ${motion}`);
      }
  }
};

exports.pictures = ({ field, slots }) =>
  Object.fromEntries(Object.entries(partsOf(slots)).map(([name, { svg }]) => [name, { ...field, svg }]));
exports.painter = trimmed;

exports.make = async ({ field, bones, slots, motions, limbs = [] }) => {
  const skeleton = new Skeleton(bones),
    { sheet, parts } = await packed(exports.pictures({ field, slots }), trimmed);
  const placeOf = ({ name, x, y, width, height, left, top }) => {
    const [jointX, jointY] = bones[partsOf(slots)[name].bone].at;
    return { x, y, width, height, jointX: jointX - field.x - left, jointY: jointY - field.y - top };
  };
  const hung = Object.entries(slots).map(([name, slot]) => {
    const bone = slot.on || name,
      described = { name, bone, turn: round(-skeleton.directionOf(bone)) };
    return typeof slot === 'string'
      ? { ...described, part: name }
      : { ...described, part: slot.shows, alpha: slot.alpha };
  });
  const animations = Object.fromEntries(Object.entries(motions).map(([name, motion]) => [name, animate(motion)]));
  return {
    '_skeleton.json': lines({
      default: Object.keys(motions)[0],
      bones: skeleton.list(),
      slots: hung,
      limbs,
      animations,
    }),
    '_parts.json': lines(Object.fromEntries(parts.map(part => [part.name, placeOf(part)]))),
    '_parts.png': await toPng(sheet),
  };
};

const round = number => Math.round(number * 1000) / 1000;
const lines = record => JSON.stringify(record, null, 1) + '\n';

// Bones as the app wants them: each seen from its parent, parents first
class Skeleton {
  constructor(bones) {
    this.bones = bones;
  }

  directionOf(name) {
    // of its own x axis, in degrees
    const {
      at: [x, y],
      to,
    } = this.bones[name];
    return to ? (Math.atan2(to[1] - y, to[0] - x) * 180) / Math.PI : 0;
  }

  list() {
    const listed = new Map(),
      add = name => {
        const {
          on,
          at: [x, y],
          to,
        } = this.bones[name];
        if (listed.has(name)) return;
        listed.set(name, null); // a ring of bones ends here, and the app's reader names it
        if (on) add(on);
        const [px, py] = on ? this.bones[on].at : [0, 0],
          turned = on ? this.directionOf(on) : 0,
          angle = (-turned * Math.PI) / 180;
        listed.delete(name);
        listed.set(name, {
          name,
          parent: on,
          x: round((x - px) * Math.cos(angle) - (y - py) * Math.sin(angle)),
          y: round((x - px) * Math.sin(angle) + (y - py) * Math.cos(angle)),
          turn: round(this.directionOf(name) - turned),
          length: to && round(Math.hypot(to[0] - x, to[1] - y)),
        });
      };
    Object.keys(this.bones).forEach(add);
    return [...listed.values()];
  }
}

function animate({ seconds, ...moved }) {
  const animation = { seconds, bones: {}, slots: {} };
  for (const [name, { at, ...tracks }] of Object.entries(moved))
    for (const [track, values] of Object.entries(tracks)) {
      const place = STEADY[track] ? animation.bones : animation.slots;
      const second = i => round(at ? at[i] : (seconds * i) / Math.max(values.length - 1, 1));
      const isPicture = track === 'part';
      (place[name] = place[name] || {})[track] = values.map((value, i) => {
        const pair = STEADY[track] === 2 && !Array.isArray(value) ? [value, value] : [].concat(value);
        return [second(i), ...pair, ...(i && !isPicture ? ['easeInOut'] : [])];
      });
    }
  return animation;
}
