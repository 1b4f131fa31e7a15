// Six places where animals live.
const { byStage } = require('../boxes');
const { puzzle } = require('../puzzle');

const SCENES = [
  require('./farm').farm,
  require('./savanna').savanna,
  require('./reef').reef,
  require('./wood').wood,
  require('./jungle'),
  require('./ice').ice,
];

module.exports = kit =>
  SCENES.forEach((scene, i) =>
    puzzle(kit, `animals_${i + 1}`, {
      ...scene,
      priority: i + 1,
      surprise: true,
      table: scene.table.map(([piece, box, hollow]) => [piece, byStage(box), hollow]),
    }),
  );
