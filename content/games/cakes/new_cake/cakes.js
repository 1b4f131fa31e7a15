// The three cakes of the bear's bakery: their colours, their rooms, and the candies on their trays.
const { PAPER, ground } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, MANGO, BUTTER, SKY, GRAPE, put } = require('../../../look/pen');
const { wall, tiles, shelf, counter, windowPane } = require('../../../look/indoors');
const { sponge, icing, glaze, piping, plate } = require('../baking');

const CAKES = {
  cake_berry: {
    priority: 1,
    room: PINK,
    pattern: 'stripes',
    shelved: ['cupcake', 'shortcake'],
    layers: [
      [1, '#FBD188'],
      [0.74, '#E8486A', 2],
      [0.68, PAPER, 4],
      [0.58, '#FBD188'],
    ],
    icing: '#FF8DBB',
    sprinkles: [PAPER, BUTTER, '#7FCBF7', CHERRY],
    cream: PAPER,
    dish: '#7FD6CB',
    up: [
      'strawberry',
      'cherry',
      'mint_macaron',
      'blueberries',
      'grape_lolly',
      'star_biscuit',
      'raspberry',
      'pink_cream',
      'kiwi',
      'green_bear',
      'doughnut',
      'melon',
    ],
    side: [
      'red_heart',
      'blue_flower',
      'yellow_star',
      'grape_bow',
      'peppermint',
      'daisy',
      'leaf',
      'pink_flower',
      'mint_heart',
      'bonbon',
    ],
  },
  cake_choco: {
    priority: 2,
    price: 20,
    room: MANGO,
    pattern: 'dots',
    shelved: ['cookie', 'doughnut'],
    layers: [
      [1, '#A8694A'],
      [0.82, '#FFE3BD', 3],
      [0.73, '#A8694A'],
      [0.58, '#F2B05E', 3],
      [0.5, '#A8694A'],
    ],
    icing: '#F0A040',
    sprinkles: [PAPER, '#74463A'],
    cream: '#FFF4DF',
    dish: '#7FCBF7',
    up: [
      'chocolate',
      'cherry',
      'wafers',
      'orange',
      'cookie',
      'star_biscuit',
      'mint_cream',
      'strawberry',
      'orange_bear',
      'raspberry',
      'doughnut',
      'rose_macaron',
    ],
    side: [
      'yellow_star',
      'daisy',
      'praline',
      'red_heart',
      'peppermint',
      'moon',
      'leaf',
      'red_bow',
      'mint_heart',
      'bonbon',
    ],
  },
  cake_rainbow: {
    priority: 3,
    price: 30,
    room: SKY,
    pattern: 'stars',
    shelved: ['lollipop', 'cupcake'],
    layers: [
      [1, '#B79AF0'],
      [0.85, '#7FCBF7'],
      [0.71, '#A5E07A'],
      [0.57, BUTTER],
      [0.43, '#FFB066'],
      [0.29, '#FF8FA0'],
    ],
    icing: '#F3EEFF',
    sprinkles: [CHERRY, '#FFC93C', SKY, GRAPE, '#5DC263'],
    cream: PAPER,
    dish: '#FF9DBE',
    up: [
      'rainbow',
      'cherry_lolly',
      'green_bear',
      'rose_macaron',
      'lemon',
      'star_biscuit',
      'blueberries',
      'kiwi',
      'grape_lolly',
      'orange_bear',
      'doughnut',
      'melon',
    ],
    side: [
      'blue_star',
      'red_heart',
      'daisy',
      'grape_bow',
      'peppermint',
      'moon',
      'pink_flower',
      'red_bow',
      'mint_heart',
      'bonbon',
    ],
  },
};
// Name and how often it goes to and fro in a second
const MOVING_CANDIES = {
  blue_candle: 1.5,
  windmill: 1,
  heart: 1,
  pink_candle: 1.3,
  butterfly: 1.5,
  sparkler: 1,
  flag: 0.8,
  chick: 1.2,
};
const PRICES = { star_biscuit: 10, doughnut: 10, melon: 10, peppermint: 10, bonbon: 10, butterfly: 15, chick: 20 };

// Tapped candies for the side land from 0.6 of the whole height downwards, so the cake is deep and its dish flat
const TIER = { r: 280, flat: 66, depth: 218 };
// From the bottom up: the field round the middle of the top, and what is in it
const layersOf = cake => ({
  dish: {
    x: -330,
    y: 136,
    w: 660,
    h: 186,
    svg: ground(-8, 304, 520, 0.16) + put(0, 222, 1, 0, plate(322, 80, cake.dish)),
  },
  sponge: {
    x: -300,
    y: -76,
    w: 600,
    h: 378,
    svg:
      sponge(TIER, cake.layers) +
      icing(TIER, cake.icing, [50, 74, 44, 82, 48, 70, 42, 78, 46, 66]) +
      piping(TIER, 17, 0.52, cake.cream),
  },
  icing: { x: -286, y: -76, w: 572, h: 146, svg: glaze(TIER, cake.icing, cake.sprinkles) },
});

// The counter begins high enough for the cake to stand on it on any screen
const bakery = ({ room, pattern, shelved }) =>
  wall(room, pattern) +
  windowPane(572, 290, 150, 190, room, { curtains: room }) +
  shelf(0, 400, 200, room, shelved, 84) +
  tiles(600, 760, room) +
  counter(740, room, { depth: 560 });

module.exports = { CAKES, MOVING_CANDIES, PRICES, layersOf, bakery };
