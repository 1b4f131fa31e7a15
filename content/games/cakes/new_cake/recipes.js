// The bear's bakery: three cakes, each a game with its own folder and its own card.
const { PAPER, mix, rect, circle } = require('../../../../tools/contentkit/drawing/recipes');
const { pen, put } = require('../../../look/pen');
const { head } = require('../../../look/cast');
const { rigged } = require('../../../look/actors');
const { OUTFITS, HATS } = require('../../../look/wardrobe');
const { named, priceBadges } = require('../../../look/sets');
const { card, air } = require('../../../menus/card');
const { boardPictures, eggPictures } = require('../../../surprise_gift/pictures');
const effects = require('../../../sounds/effects');
const { TOP, MOVING, sweet, topPicture, sidePicture, movingPicture, movingFrames } = require('../sweets');
const { sponge, icing, glaze } = require('../baking');
const { partyPictures, partySounds } = require('../party');
const { CAKES, MOVING_CANDIES, PRICES, layersOf, bakery } = require('./cakes');
const { controls } = require('./controls');

module.exports = kit => {
  kit.figure(
    'global/games/cakes/baker',
    rigged('bear', {
      scale: 0.41,
      gaze: [0, 0.8],
      wear: OUTFITS.apron,
      hat: HATS.toque,
      tail: false,
      arms: [66, 66],
      motions: { idle: 'idle', cheer: 'cheer', dance: 'dance' },
    }),
  );
  for (const [key, cake] of Object.entries(CAKES)) {
    const folder = `global/games/${key}`,
      layers = layersOf(cake);
    kit.atlas(`${folder}/cake`, {
      bakery: { svg: bakery(cake), w: 768, h: 1280 },
      ...controls(cake),
      ...partyPictures(72), // the garland hangs below the coins, above the progress bar
    });
    kit.atlas(`${folder}/cake_layers`, layers);
    kit.atlas(`${folder}/dec_gifts`, { ...boardPictures(), ...eggPictures() });
    kit.atlas(`${folder}/candies`, candies(cake));
    partySounds(kit, folder);
    kit.effect(`${folder}/magic-chime-01`, effects.gifts.appear);
    kit.addData(element(key, cake, layers));
    card(kit, { menu: 'market', id: key, priority: cake.priority, price: cake.price, picture: closeUp(cake) });
  }
};

const candies = cake =>
  named([
    { quad: { svg: rect(0, 0, 10, 10, 0, PAPER), w: 10, h: 10 }, ...priceBadges() },
    ...cake.up.map(name => ({ [name]: topPicture(name) })),
    ...cake.side.map(name => ({ [name]: sidePicture(name) })),
    ...Object.keys(MOVING_CANDIES).map(name => ({
      [name]: movingPicture(name),
      ...movingFrames(`anim_${name}_`, name),
    })),
  ]);

const rows = (table, write) =>
  Object.entries(table)
    .map(row => write(...row))
    .join('');
const element = (key, cake, layers) => `<game><scenes><cakes_activities><animation_activities>
  <animation_activity id="new_cake" unique_id="${key}" folder="games/${key}">
    <background image="bakery"/>
    <up_candies names="${cake.up}"/>
    <side_candies names="${cake.side}"/>
    <animated_candies>
      ${rows(MOVING_CANDIES, (name, frequency) => `<animation name="${name}" prefix="anim_${name}_" frequency="${frequency}"/>`)}
    </animated_candies>
    <cake_positioner>
      ${rows(layers, (name, { x, y, w, h }) => `<object name="${name}" x="${x - layers.dish.x}" y="${y - layers.icing.y}" width="${w}" height="${h}"/>`)}
    </cake_positioner>
    <top_level name="icing"/>
    <cost consume_immediately_after_purchase="true" cost_width_percentage="0.96">
      ${rows(PRICES, (name, price) => `<asset name="${name}" type="coins" price="${price}"/>`)}
    </cost>
    <skelda_animations><skelda_animation id="onlooker" path="games/cakes/baker" x="-30" y="88"/></skelda_animations>
  </animation_activity>
</animation_activities></cakes_activities></scenes></game>`;

// The card: the bear looks over the cake
function closeUp(cake) {
  const tier = { r: 150, flat: 36, depth: 110 };
  return (
    air(mix(cake.room, PAPER, 0.55)) +
    circle(96, 84, 80, mix(cake.room, PAPER, 0.75)) +
    head(pen(100, 80, 0.3, 5), 'bear', { mood: ['laughing', 'yum', 'wink'][cake.priority - 1], hat: HATS.toque }) +
    put(
      96,
      128,
      0.58,
      0,
      sponge(tier, cake.layers),
      icing(tier, cake.icing, [34, 52, 30, 56, 32, 46]),
      glaze(tier, cake.icing, cake.sprinkles, 16),
    ) +
    sweet(MOVING.blue_candle(0.5), 28, 130, 0.55) +
    sweet(TOP[cake.up[0]], 160, 136, 0.55, 8)
  );
}
