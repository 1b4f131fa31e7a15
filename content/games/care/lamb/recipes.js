// Looking after the lamb. Its door is the bathtub in the land.
const { games, rewards, buttons } = require('../../../sounds/effects');
const { BUTTER, backdrop, twinkle } = require('../../../look/pen');
const { figure } = require('./lamb');
const { WATERS, barn, washScene, windowFigure, showerFigure, jet } = require('./bath');
const { kitchen, foodScene } = require('./kitchen');
const { dressScene, feedbackDialog, flash } = require('./finery');

const FOLDER = 'global/activities/animal_wash';
const rustling = (...sounds) => ({ sounds: sounds.map(sound => ({ seconds: 0.9, attack: 0.1, ...sound })) });
const SOUNDS = {
  shop: buttons.open,
  shop_1: rewards.correct_1,
  shower_sound: rustling({ rustle: [1300], strokes: 3, volume: 0.7 }, { rustle: [500], strokes: 4 }),
  rubbing_soap: {
    sounds: [0, 0.14, 0.3, 0.42].map((at, i) => ({ tone: [320 + 70 * (i % 3), 820], seconds: 0.09, at })),
  },
  'hair_dryer-01': rustling(
    { rustle: [380, 950, 520], attack: 0.3 },
    { rustle: [240, 420, 260], attack: 0.4, volume: 0.6 },
  ),
  success_phase: rewards.feedback_1,
  camera_sound: games.camera,
  stars_sparkle: rewards.star,
};
const SPARKLE = {
  picture: { svg: twinkle(24, 24, 22, BUTTER) + twinkle(24, 24, 10), w: 48, h: 48 },
  max: 24,
  life: 0.7,
  lifeVary: 0.2,
  rate: 22,
  from: { width: 150, height: 60 },
  launch: { angleVary: 180, speed: 150, speedVary: 50 },
  size: { start: 44, startVary: 12, end: 8 },
  color: { start: '#FFFFFF', end: '#FFFFFF', endAlpha: 0.3 },
};

module.exports = kit => {
  kit.atlas(`${FOLDER}/wash_scene`, washScene());
  kit.atlas(`${FOLDER}/food_scene`, foodScene());
  kit.atlas(`${FOLDER}/dress_scene`, dressScene());
  kit.atlas(`${FOLDER}/feedback_dialog`, feedbackDialog());
  kit.picture(`${FOLDER}/backgrounds/bath_bg`, { ...backdrop(barn), jpg: false });
  kit.picture(`${FOLDER}/backgrounds/kitchen_bg`, { ...backdrop(kitchen), jpg: false });
  kit.picture(`${FOLDER}/backgrounds/camera_flash_portrait`, flash);
  kit.figure(`${FOLDER}/figures/sheep`, figure());
  kit.figure(`${FOLDER}/figures/shower`, showerFigure());
  kit.figure(`${FOLDER}/figures/window`, windowFigure());

  const effect = (name, particles) => kit.particles(`${FOLDER}/particles/${name}/${name}`, particles);
  effect('item_match', SPARKLE);
  for (const [kind, colours] of Object.entries(WATERS)) effect('shower_' + kind, jet(colours));
  for (const [name, sound] of Object.entries(SOUNDS)) kit.effect(`${FOLDER}/audio/${name}`, sound);
};
