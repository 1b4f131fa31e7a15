// What the three figures can wear: a row for each position, from the lowest layer up.
const { ellipse } = require('../../../../tools/contentkit/drawing/recipes');
const { laidOut } = require('../../../look/wardrobe');
const { both } = require('../../../look/pen');
const { GOWNS, SHIRTS, TROUSERS, DUNGAREES, SKIRTS, FOOTWEAR } = require('../clothes');
const { HAIR, CROWNS, GLASSES, NECKWEAR, HELD } = require('../trimmings');

const PANTS = 'pant_a,pant_b,pant_c';
const around = (half, top, bottom) => ({ x: -half, y: top, w: 2 * half, h: bottom - top });

// field: in the units of the figure, which stands on (0, 0). as: see worn() of fitting.js
// prettier-ignore
const POSITIONS = [
  { name: 'shoes_a', category: 'shoes', as: 'shoes', things: FOOTWEAR, field: around(135, -140, 34) },
  { name: 'pant_a', category: 'pant', things: TROUSERS, field: around(125, -285, -60), remove: 'dress_a,basic_down' },
  { name: 'pant_b', category: 'pant', things: SKIRTS, field: around(175, -285, -100), remove: 'dress_a,basic_down' },
  { name: 'shirt_a', category: 'shirt', things: SHIRTS, field: around(200, -435, -215), remove: 'dress_a,basic_up' },
  { name: 'pant_c', category: 'pant', things: [DUNGAREES], field: around(125, -430, -60), remove: 'dress_a,basic_down' },
  { name: 'dress_a', category: 'dress', things: GOWNS, field: around(210, -435, -45), remove: `shirt_a,${PANTS},basic_up`, progress: 2 },
  { name: 'extraEyes', category: 'extra', as: 'hat', things: GLASSES.slice(0, 4), field: around(180, -630, -450) },
  { name: 'extraNeck', category: 'extra', things: NECKWEAR.slice(0, 4), field: around(110, -435, -265) },
  { name: 'extraPaw', category: 'extra', as: 'holds', things: HELD, field: { x: 110, y: -435, w: 160, h: 295 } },
  { name: 'hair_a', category: 'hair', as: 'hat', things: HAIR, field: around(270, -765, -300) },
  { name: 'crown_a', category: 'crown', as: 'hat', things: CROWNS, field: around(165, -835, -625) },
];

// From the top down, each with its atlas and the colour of its button, which shows the first thing or another
const CATEGORIES = {
  hair: { prefix: 'hair_', sheet: 'heads', colour: 'mango', shown: 1 },
  dress: { prefix: 'dress_', sheet: 'clothes', colour: 'sky' },
  shirt: { prefix: 'shirt_', sheet: 'clothes', colour: 'grape' },
  pant: { prefix: 'pant_', sheet: 'clothes', colour: 'leaf' },
  shoes: { prefix: 'shoes_', sheet: 'clothes', colour: 'sky' },
  crown: { prefix: 'crown_', sheet: 'heads', colour: 'grape' },
  extra: { prefix: 'extra', sheet: 'heads', colour: 'mango', shown: 3 },
};

// prettier-ignore
const PRICES = {
  hair_a_9: 10, hair_a_10: 20, dress_a_9: 20, dress_a_10: 15, shirt_a_7: 10, shirt_a_8: 10, pant_b_4: 10, pant_c_1: 10,
  shoes_a_7: 10, shoes_a_8: 15, crown_a_9: 15, crown_a_10: 20, extraEyes_4: 10, extraPaw_1: 15,
};

// A thing with nobody in it
function alone(thing, as) {
  if (as === 'shoes') return draw => both(side => thing(draw.on(0, 0, 1, 0, side < 0)));
  return HAIR.includes(thing) ? draw => draw(ellipse(0, 0, 160, 134, '#F3EEF9')) + thing(draw) : laidOut(thing);
}

module.exports = { POSITIONS, CATEGORIES, PRICES, around, alone };
