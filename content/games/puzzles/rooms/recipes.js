// Nine rooms to tidy. Each has a card in the puzzle tent and a window in the castle.
const { puzzle } = require('../puzzle');
const { payingRoom } = require('./paying');
const castle = require('./castle');

const PAYING = [
  ['room_play', require('./playroom')],
  ['room_kitchen', require('./kitchen')],
];
const PRINCESS = [
  ['princess_room_1', require('./wardrobe')],
  ['princess_room_2', require('./dressing')],
  ['princess_room_4', require('./tea')],
  ['princess_room_5', require('./music')],
  ['princess_room_6', require('./bathroom')],
  ['princess_room_7', require('./jewels')],
  ['princess_room_8', require('./bedroom')],
];

module.exports = kit => {
  PAYING.forEach(([key, room], i) => payingRoom(kit, key, { ...room, priority: 28 + i }));
  PRINCESS.forEach(([name, room], i) =>
    puzzle(kit, name, { air: 'around', ...room, standing: true, priority: 30 + i }),
  );
  castle(kit, [
    ...PAYING.map(([key, { card }]) => [key, card]),
    ...PRINCESS.map(([name, { card }]) => [`${name}_orginization`, card]),
  ]);
};
