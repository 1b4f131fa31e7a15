// The mole hunt: hamsters in a carrot bed, tapped with squeaky toys.
const { faint, rect } = require('../../../../tools/contentkit/drawing/recipes');
const { LEFT, TOP, WIDE, HIGH, backdrop } = require('../../../look/pen');
const { coin, star } = require('../../../look/parts');
const { carrotBed } = require('../../../look/outdoors');
const { games, rewards, colouring } = require('../../../sounds/effects');
const { enlarged } = require('../../arcade/splashes');
const { holes, addSounds } = require('../burrows');
const { pictures } = require('./creatures');
const { hammers, thunder } = require('./hammers');
const { LARGE, SOILS, tuft, MENUS, PLAY, POPUPS } = require('./screens');

const FOLDER = 'global/activities/hunt_animals';

module.exports = kit => {
  [MORNING, EVENING].forEach((svg, i) => kit.picture(`${FOLDER}/bed_${i + 1}`, { ...backdrop(svg), jpg: false }));
  kit.atlas(`${FOLDER}/main`, {
    ...pictures,
    ...hammers,
    ...MENUS,
    ...PLAY,
    ...holes('hole1', SOILS[0], 1, tuft),
    ...holes('hole2', SOILS[1], 1, tuft),
  });
  for (const [name, picture] of Object.entries(LARGE)) kit.picture(`${FOLDER}/${name}`, picture);
  kit.atlas(`${FOLDER}/thunder`, thunder);
  kit.atlas(`${FOLDER}/coin`, { coin: enlarged({ svg: coin(48, 48, 96), w: 96, h: 96 }, 0.6) });
  kit.atlas(`${FOLDER}/feedback`, POPUPS);
  kit.particles(`${FOLDER}/success_particle`, stars({ max: 50, rate: 45, life: 0.9, speed: 380 }));
  kit.particles(`${FOLDER}/coin_particle`, stars({ max: 9, rate: 900, life: 0.5, speed: 260 }));
  addSounds(kit, FOLDER, SOUNDS);
};

const MORNING = carrotBed(430);
const EVENING = MORNING + faint(0.13, rect(LEFT, TOP, WIDE, HIGH, 0, '#FF9A8A'));

const stars = ({ speed, ...effect }) => ({
  ...effect,
  picture: { svg: star(24, 23, 38, true, { line: 3, form: false }), w: 48, h: 48 },
  launch: { angle: -90, angleVary: 180, speed, speedVary: speed / 4 },
  pull: { y: 300 },
  size: { start: 42, startVary: 10, end: 8 },
  turn: { startVary: 40, endVary: 200 },
});

const SOUNDS = {
  slip: { sounds: [{ tone: [1100, 1250, 450], seconds: 0.3, attack: 0.05 }] },
  swoosh: games.swing,
  friend_kicked: games.oops,
  beep_heart: {
    sounds: [
      { tone: [520], seconds: 0.12 },
      { tone: [390], seconds: 0.22, at: 0.14 },
    ],
  },
  thunder: colouring.magic_wand_2,
  coin: games.coin,
  applause: rewards.cheer,
  toturial_success: rewards.feedback_2,
  time_collected: rewards.chime,
};
