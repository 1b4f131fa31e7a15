// Three places where our friends play.
const { puzzle } = require('../puzzle');

const SCENES = [require('./playground').playground, require('./beach'), require('./garden')];

module.exports = kit =>
  SCENES.forEach((scene, i) =>
    puzzle(kit, `kids_${i + 1}`, { ...scene, priority: 10 + i, price: [0, 20, 0][i], surprise: true }),
  );
