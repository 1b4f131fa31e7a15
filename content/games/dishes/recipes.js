// Washing up with the raccoons, in their blue kitchen.
const { backdrop, twinkle } = require('../../look/pen');
const { rigged } = require('../../look/actors');
const { games, rewards } = require('../../sounds/effects');
const controls = require('./controls');
const crockery = require('./crockery');
const machine = require('./machine');
const raccoons = require('./raccoons');
const rooms = require('./rooms');
const sink = require('./sink');

const FOLDER = 'global/games/dishes';

const clink = pitch => ({
  sounds: [1, 1.5].map((share, i) => ({ tone: [pitch * share], seconds: 0.14, at: i * 0.05 })),
});
const plop = pitch => ({
  sounds: [
    { tone: [pitch, pitch * 3], seconds: 0.12 },
    { rustle: [1100, 500], seconds: 0.4, at: 0.08, volume: 0.4 },
    ...[0.26, 0.38].map((at, i) => ({ tone: [500 + i * 200, 1000 + i * 200], seconds: 0.05, at, volume: 0.5 })),
  ],
});
const SOUNDS = {
  water_drops: games.water,
  sponge: { sounds: [{ rustle: [900, 1200], seconds: 0.6, strokes: 2 }] },
  fail: rewards.well_tried,
  stars_sparkle: rewards.star,
  typewriter1: { loop: true, sounds: [{ rustle: [2200], seconds: 1, strokes: 5 }] },
  clink_1: clink(1320),
  clink_2: clink(1570),
  clink_3: clink(1180),
  plop_1: plop(180),
  plop_2: plop(230),
};

module.exports = kit => {
  kit.atlas(`${FOLDER}/washing_dishes`, {
    ...crockery.pictures,
    ...sink.pictures,
    ...machine.racks,
    ...controls.pictures,
  });
  kit.atlas(`${FOLDER}/washer`, { ...machine.pictures, ...controls.results });
  rooms.forEach((svg, i) => kit.picture(`${FOLDER}/scene_${i + 1}_bg`, { ...backdrop(svg), jpg: false }));
  for (const [name, wishes] of Object.entries(raccoons.FIGURES))
    kit.figure(`${FOLDER}/${name}`, rigged('raccoon', wishes));
  for (const [name, sound] of Object.entries(SOUNDS)) kit.effect(`${FOLDER}/audio/${name}`, sound);
  // Shown at half its size
  kit.particles(`${FOLDER}/particles/clean_dish_animation`, {
    picture: { svg: twinkle(32, 32, 29, '#F2A92B') + twinkle(32, 32, 23, '#FFF3B8'), w: 64, h: 64 },
    max: 30,
    life: 0.8,
    lifeVary: 0.2,
    rate: 30,
    from: { width: 240, height: 200 },
    launch: { angleVary: 180, speed: 220, speedVary: 80 },
    size: { start: 100, startVary: 30, end: 10 },
  });
};
