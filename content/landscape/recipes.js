// Home: a land to walk through, with a place for everything that can be played.
const { DECORATIONS, TOYS } = require('../look/garden');
const { PICTURES } = require('./places');
const { land, PAGE, PAGES, HEIGHT } = require('./land');

module.exports = kit => {
  for (let page = 0; page < PAGES; page++)
    kit.picture(`global/backgrounds/land_${page + 1}`, {
      svg: land(page),
      x: page * PAGE,
      y: 0,
      w: PAGE,
      h: HEIGHT,
      jpg: true,
    });
  kit.atlas('global/spritesheets/landscape', { ...PICTURES, ...DECORATIONS, ...TOYS });
};
