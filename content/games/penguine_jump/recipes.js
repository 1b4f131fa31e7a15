// The penguin who climbs ice, forest and roofs. His place is in the land, so he has no card.
const { PINK, BUTTER, MINT, twinkle } = require('../../look/pen');
const { star, heart } = require('../../look/parts');
const { games, rewards } = require('../../sounds/effects');
const { poses, floating } = require('./penguin');
const { things } = require('./things');
const { signs, result } = require('./signs');
const { stands } = require('./stands');
const lands = require('./lands');

const FOLDER = 'global/activities/penguine_jump';

module.exports = kit => {
  kit.atlas(`${FOLDER}/main`, { ...stands, ...things, ...signs, ...floating });
  kit.atlas(`${FOLDER}/character`, poses);
  kit.atlas(`${FOLDER}/feedback`, result);
  for (const [name, picture] of Object.entries(lands)) kit.picture(`${FOLDER}/background_assets/${name}`, picture);
  for (const [name, cloud] of Object.entries(PARTICLES)) kit.particles(`${FOLDER}/${name}`, cloud);
  for (const [name, effect] of Object.entries(SOUNDS)) kit.effect(`${FOLDER}/audio/${name}`, effect);
};

const SOUNDS = {
  normal_jump: games.jump,
  whoopie: games.whoopee,
  coin: games.coin,
  wood_collision: games.land,
  wood_break: games.crack,
  fireworks: rewards.fireworks,
  level_finished: rewards.win,
  yeah_crowd: rewards.cheer,
  touched_spike: games.oops,
  magic_button: games.magic,
  jetpack: { sounds: [{ rustle: [600, 1100], seconds: 12, attack: 0.3 }] }, // as long as the longest flight
  jetpack_off: { sounds: [{ rustle: [1100, 300], seconds: 0.7, attack: 0.05 }] },
  comedy_marimba_descend_003: games.fall,
  got_sheild: games.shield,
  magical_game_win_03_01: rewards.win,
  spring: games.spring,
  cartoon_positive_feedback_1: rewards.correct_1,
  cartoon_positive_feedback_2: rewards.correct_2,
  cartoon_positive_feedback_3: rewards.correct_3,
};

// Small pictures that fly apart to all sides
const small = svg => ({ svg, w: 56, h: 56 });
const inked = { line: 3, form: false };
const spray = (picture, speed, size, more) => ({
  picture,
  max: 70,
  rate: 80,
  life: 1,
  lifeVary: 0.3,
  launch: { angle: -90, angleVary: 180, speed, speedVary: speed / 3 },
  size: { start: size, startVary: size / 4, end: size / 4 },
  turn: { startVary: 30, endVary: 120 },
  color: { start: '#FFFFFF', end: '#FFFFFF', endAlpha: 0.6 },
  ...more,
});
const starOf = fill => small(star(28, 27, 46, true, { ...inked, fill }));
const PARTICLES = {
  jump_particle: spray(small(twinkle(28, 28, 25, BUTTER) + twinkle(28, 28, 13)), 170, 30, { life: 0.5, lifeVary: 0.1 }),
  heart_particle: spray(small(heart(28, 28, 48, true, inked)), 190, 36, { rate: 22, pull: { y: -120 } }),
  fireworks_1: spray(starOf(PINK), 300, 36, { from: { width: 200, height: 30 }, pull: { y: 260 } }),
  fireworks_2: spray(starOf(MINT), 320, 36, { pull: { y: 260 } }),
  success: spray(starOf(BUTTER), 200, 28, { rate: 30, from: { width: 90, height: 10 }, pull: { y: 220 } }),
};
