// The raccoon's pizza kitchen.
const { path, circle, unlined } = require('../../../tools/contentkit/drawing/recipes');
const { backdrop, pen, blob, put } = require('../../look/pen');
const { head } = require('../../look/cast');
const { backButton, nextButton, slantedHintHand } = require('../../look/sets');
const { card, air, small, large } = require('../../menus/card');
const { games } = require('../../sounds/effects');
const dough = require('./dough');
const oven = require('./oven');
const tables = require('./tables');
const toppings = require('./toppings');

const FOLDER = 'global/activity_pizza';
const BACKGROUNDS = {
  pizza_background: tables.kitchen,
  oven_background_1: oven.inside,
  background_4: tables.garden,
  table: tables.gardenTable,
};
const SOUNDS = {
  'whoosh-and-hit-01': {
    sounds: [
      { rustle: [500, 1400], seconds: 0.25, attack: 0.15, volume: 0.6 },
      { tone: [240, 110], seconds: 0.16, at: 0.24 },
    ],
  },
  katchup: {
    sounds: [
      { tone: [190, 330, 150], seconds: 0.3, wobble: [26, 4] },
      { rustle: [900, 500], seconds: 0.32, strokes: 3, volume: 0.5 },
    ],
  },
  sheds: { sounds: [{ rustle: [380, 820, 520], seconds: 0.9, attack: 0.35 }] },
  bbq: games.sizzle,
  'desk-call-bell-03': games.bell,
  // A hummed "mm-mmm"
  yummy: {
    sounds: [
      { tone: [300, 340], seconds: 0.22, attack: 0.05 },
      { tone: [340, 500, 390], seconds: 0.6, attack: 0.08, at: 0.26, wobble: [6, 0.4] },
    ],
  },
  eat_pizza: games.munch,
};

// For what is large and plain: it takes less than half the memory, and its place in the layout gives it its size
const coarse = ({ svg, w, h, ...others }) => ({
  ...others,
  svg: put(0, 0, 2 / 3, 0, svg),
  w: Math.floor((w * 2) / 3),
  h: Math.floor((h * 2) / 3),
});

module.exports = kit => {
  kit.atlas(`${FOLDER}/pizza_activity`, {
    ...dough.pictures,
    ...toppings.pictures,
    ...oven.pictures,
    ...tables.pictures,
    pizza_peel: coarse(dough.pictures.pizza_peel),
    coal_3: coarse(oven.pictures.coal_3),
    coal_4: coarse(oven.pictures.coal_4),
    back: backButton(),
    finger: slantedHintHand(),
  });
  kit.atlas(`${FOLDER}/pizza_masks`, dough.masks);
  for (const [name, draw] of Object.entries(BACKGROUNDS))
    kit.picture(`${FOLDER}/backgrounds/${name}`, { ...backdrop(draw()), jpg: false });
  kit.picture('global/buttons/fwd', nextButton(121, 127));
  kit.figure(`${FOLDER}/cook`, tables.cook());
  kit.particles(`${FOLDER}/fire_particle`, oven.fire);
  for (const [name, sound] of Object.entries(SOUNDS)) kit.effect(`${FOLDER}/audio/${name}`, sound);
  card(kit, { menu: 'market', id: 'pizza', priority: 5, picture: served() });
};

// The card: the cook peeps over his pizza
function served() {
  const { salami, mushroom, olive, pepper } = toppings;
  return (
    air('#FBC9A8') +
    head(pen(84, 84, 0.3, -7), 'raccoon', { ...tables.COOK, mood: 'yum', gaze: [0.5, 1] }) +
    large(
      circle(0, 0, 86, dough.CRUST) +
        unlined(
          circle(0, 0, 73, dough.SAUCE) + path(blob([68, 58, 69, 60, 67, 57, 69, 61, 68, 58, 67, 60]), '#FFDE78'),
        ),
      102,
      204,
    ) +
    small(salami('#C93A5B', '#F2717F'), 100, 158, 0.46) +
    small(mushroom('#C98F5E'), 62, 178, 0.46, -24) +
    small(pepper('#6FCB4F'), 142, 176, 0.5, 20) +
    small(olive('#6B4E8A'), 106, 190, 0.4)
  );
}
