// Three puzzles with wheels.
const { puzzle } = require('../puzzle');

module.exports = kit => {
  puzzle(kit, 'cars_1', { ...require('./towTruck'), priority: 13 });
  puzzle(kit, 'cars_2', { ...require('./bus'), priority: 14, price: 20 });
  puzzle(kit, 'cars_5', { ...require('./buildingSite'), priority: 15, price: 20 });
};
