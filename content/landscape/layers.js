// A place of the land is a function of the pen. It stands on (0, 0), and gives its layers from back to front:
//
//   const pond = draw => [
//     lilyPad(draw),                                                        what stays
//     hero(draw, [0, -30, 0.4], 'frog', { sitting: true }, { tilt: [0, 5, 0] }),   one of the cast, and its motion
//     moving(fly(draw.on(80, -200)), [80, -200], { turn: [0, 20, 0] }),     a piece, its joint, and its tracks
//   ];
const { group, ground } = require('../../tools/contentkit/drawing/recipes');
const { pen } = require('../look/pen');
const { friend } = require('../look/cast');
const { rigged } = require('../look/actors');

const FIELD = { x: -240, y: -410, w: 480, h: 450 };

const shadow = (draw, x, width, y = 0) => draw.flat(ground(x, y, width, 0.2));
// Tracks are those of a figure's bone or slot: turn, move, scale, alpha
const moving = (svg, joint, tracks) => ({ svg, joint, tracks });
// Only one to a place. The motion is written like those of look/motions.js; every mood in it costs a head's memory
const hero = (draw, [x, y, scale], name, wishes, motion) => ({
  svg: friend(draw.on(x, y, scale), name, wishes),
  joint: [x, y],
  rig: (size, seconds) =>
    rigged(name, { ...wishes, scale: scale * size, motions: { idle: { seconds, blinks: [0.7], ...motion } } }),
});

// All of it in one picture, as it stands at the beginning
const still = (place, draw) =>
  place(draw)
    .filter(layer => layer.tracks?.alpha?.[0] !== 0)
    .map(layer => layer.svg ?? layer)
    .join('');

// What kit.figure takes: drawn at the size in which it is shown, with one motion of so many seconds
function figureOf(place, size, seconds) {
  const figure = { field: FIELD, bones: { land: { at: [0, 0] } }, slots: {}, motions: { idle: { seconds } } };
  place(pen(0, 0, size)).forEach((layer, i) => {
    const at = (layer.joint ?? [0, 0]).map(length => length * size);
    if (layer.rig) addHero(figure, layer.rig(size, seconds), at);
    else addPiece(figure, `layer_${i}`, layer, at);
  });
  return figure;
}

function addPiece({ bones, slots, motions }, name, layer, at) {
  bones[name] = { on: 'land', at };
  slots[name] = layer.svg ?? layer;
  if (layer.tracks) motions.idle[name] = layer.tracks;
}

function addHero({ bones, slots, motions }, own, [x, y]) {
  for (const [name, { on = 'land', at }] of Object.entries(own.bones)) bones[name] = { on, at: [x + at[0], y + at[1]] };
  for (const [name, slot] of Object.entries(own.slots)) {
    const shown = own.motions.idle[name]?.part ?? [slot.shows];
    slots[name] = {
      on: slot.on,
      shows: shown[0],
      parts: Object.fromEntries(shown.map(part => [part, group(`translate(${x} ${y})`, slot.parts[part])])),
    };
  }
  Object.assign(motions.idle, own.motions.idle);
}

// A track that rises by so much and comes back, again and again
const bobbing = (up, count = 1) => Array.from({ length: 2 * count + 1 }, (_, i) => [0, i % 2 ? -up : 0]);
// For who stands behind a counter, or sits in something
const UPPER_HALF = { legs: false, tail: false };

module.exports = { UPPER_HALF, shadow, moving, hero, bobbing, still, figureOf };
