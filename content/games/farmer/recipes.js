// The rabbit's spring field.
const { rect } = require('../../../tools/contentkit/drawing/recipes');
const { pen } = require('../../look/pen');
const { friend } = require('../../look/cast');
const { backButton, slantedHintHand } = require('../../look/sets');
const { card, air, hill } = require('../../menus/card');
const { games } = require('../../sounds/effects');
const crops = require('./crops');
const land = require('./land');
const tools = require('./tools');

const FOLDER = 'global/games/farmer';
const SOUNDS = {
  tractor: games.engine,
  seeds_drop: { sounds: [0, 0.07, 0.16].map((at, i) => ({ tone: [900 - i * 140, 560 - i * 90], seconds: 0.06, at })) },
  vehicle: {
    sounds: [
      { rustle: [500, 1100], seconds: 0.12, volume: 0.5 },
      { tone: [260, 820], seconds: 0.12, at: 0.08 },
    ],
  },
  water_drop: games.water,
};

module.exports = kit => {
  kit.atlas(`${FOLDER}/farmer`, {
    ...land.pictures,
    ...crops.pictures,
    ...tools.pictures,
    back: backButton(),
    hand: slantedHintHand(),
  });
  for (const [name, sound] of Object.entries(SOUNDS)) kit.effect(`${FOLDER}/${name}`, sound);
  card(kit, { menu: 'market', id: 'farmer', priority: 8, picture: harvest() });
};

// The card: the rabbit, and a radish almost as large as she is
const harvest = () =>
  air('#CDEFF7') +
  hill(126, '#B7E2B6') +
  rect(0, 164, 192, 28, 0, '#D2AA82') +
  friend(pen(66, 226, 0.28, -3), 'rabbit', { ...tools.FARMER, mood: 'laughing', gaze: [1, 0.5], tilt: -4 }) +
  crops.vegetable(pen(146, 184, 0.92, 8), 'radish', 'giggle');
