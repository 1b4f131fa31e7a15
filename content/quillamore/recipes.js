// Colour by number: the board with its paints and tools, and how they work.
const { MARGIN, meadow, bloom, tuft } = require('../look/places');
const { ATLAS } = require('./buttons');
const { BUILT_IN, HELP } = require('./help');

module.exports = kit => {
  kit.picture('global/backgrounds/quillamore', {
    svg: land(),
    x: -MARGIN,
    y: -MARGIN,
    w: 768 + 2 * MARGIN,
    h: 1280 + 2 * MARGIN,
    jpg: true,
  });
  kit.atlas('global/spritesheets/quillamore', ATLAS);
  kit.atlas('global/spritesheets/quillamore_help', HELP);
  for (const [name, picture] of Object.entries(BUILT_IN)) kit.picture(`global/built_in/${name}`, picture);
};

const land = () =>
  meadow(820) + bloom(60, 1080, '#FF7DB8') + tuft(130, 1110) + tuft(620, 1090, 1.2) + bloom(700, 1070, '#FFC93C');
