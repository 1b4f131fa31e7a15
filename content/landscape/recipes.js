// Home: a land to walk through, with a place for everything that can be played.
const { ground } = require('../../tools/contentkit/drawing/recipes');
const { pen, put } = require('../look/pen');
const { rigged } = require('../look/actors');
const { OUTFITS } = require('../look/wardrobe');
const { figureOf } = require('./layers');
const { SCREENS, PAGE, HEIGHT } = require('./land');
const { PLACES: STUDIO, OPENING, paintingStand, emptyPainting } = require('./studio');
const PLACES = require('./places');
const THINGS = require('./things');

// The land stays in memory all the time, and having no lines it can do with fewer pixels
const FINENESS = 3 / 4;
const background = (svg, page) => ({
  svg: put(-page * PAGE * FINENESS, 0, FINENESS, 0, svg),
  w: PAGE * FINENESS,
  h: HEIGHT * FINENESS,
  jpg: true,
});
const centred = (w, h, svg) => ({ svg, x: -w / 2, y: -h / 2, w, h });

module.exports = kit => {
  SCREENS.forEach((svg, i) => kit.picture(`global/backgrounds/land_${i + 1}`, background(svg, i)));
  // Games stand back behind colouring. Neighbours take different times, so that they never move in step
  Object.entries(PLACES).forEach(([name, place], i) =>
    kit.figure(`global/figures/land/${name}`, figureOf(place, name in STUDIO ? 1 : 0.9, 4.4 + 0.5 * (i % 5))),
  );
  kit.figure('global/figures/land/bear', bear());
  kit.atlas('global/spritesheets/landscape', {
    painting_stand: centred(200, 340, paintingStand(pen())),
    empty_painting: centred(OPENING, OPENING, emptyPainting(pen())),
    ...THINGS,
  });
};

// He walks to the very edge of the screen: his wide shadow keeps his ears off it
function bear() {
  const motions = { waiting: 'look', walking: 'walk', cheering: 'cheer' },
    figure = rigged('bear', { scale: 0.3, shadow: true, wear: OUTFITS.striped, arms: [24, 24], motions });
  figure.slots.shadow.parts.shadow = ground(0, 0, 166, 0.14);
  return figure;
}
