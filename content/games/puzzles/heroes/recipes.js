// Three adventures of our friends in capes.
const { puzzle } = require('../puzzle');

module.exports = kit => {
  puzzle(kit, 'superhero_1', { ...require('./roofs'), priority: 16 });
  puzzle(kit, 'superhero_2', { ...require('./rescue'), priority: 17 });
  puzzle(kit, 'superhero_3', { ...require('./space'), priority: 18, price: 20 });
};
