// The gifts scene: a cabinet for the collection, and what can be collected: stickers, stickers that move, and awards.
const { PINK, MANGO, MINT, GRAPE, SKY } = require('../look/pen');
const { dots } = require('../look/parts');
const { backButton } = require('../look/sets');
const { wall, bunting } = require('../look/indoors');
const { note } = require('../games/falling/chick/band');
const { STICKERS, numbered } = require('../stickers/sheet');
const { heart, star, daisy, strawberry } = require('../stickers/things');
const { AWARDS } = require('./awards');
const { cabinet, title, parcel } = require('./cabinet');

const tune = colour => draw => note(draw, colour);

module.exports = kit => {
  kit.atlas('global/spritesheets/gifts', {
    ...numbered('dec_', STICKERS.slice(0, 40)),
    ...numbered('award_', AWARDS),
    stickers: title(['bear', 'cat'], [heart, star, strawberry]),
    animated_stickers: title(['panda', 'hamster'], [tune(GRAPE), daisy, tune(SKY)]),
    awards: title(['fox', 'raccoon'], [AWARDS[1], AWARDS[12], AWARDS[3]]),
    empty_board: cabinet(),
    decoration_banner: parcel(),
    white_dot: { svg: dots(18, 18, 1, 0), w: 36, h: 36 }, // the page that is open
    gray_dot: { svg: dots(18, 18, 1, -1), w: 36, h: 36 },
    back: backButton(118, 124),
  });
  kit.picture('global/backgrounds/gifts', {
    svg: wall(SKY, 'stripes') + bunting(-34, [PINK, MANGO, MINT, GRAPE], 36),
    w: 768,
    h: 1280,
    jpg: true,
  });
};
