// The stickers of the canvas, still and moving, and the tray they lie in.
const { INK, WOOD, rect, faint } = require('../../tools/contentkit/drawing/recipes');
const { STICKERS, numbered } = require('./sheet');
const { DANCERS } = require('./dancers');

module.exports = kit => {
  kit.atlas('global/spritesheets/stickers', {
    ...numbered('dec_', STICKERS),
    decoration_banner: { svg: drawer(768, 115), w: 768, h: 115 },
  });
  DANCERS.forEach((figure, i) => kit.figure(`global/figures/stickers/${i + 1}`, figure));
};

// It comes out from under the shelf of the tools, and is lined with the colour of the buttons that open it
const drawer = (w, h) =>
  rect(0, 0, w, h, 0, INK) +
  rect(0, 4, w, h - 8, 0, WOOD.face) +
  rect(0, 4, w, h - 15, 0, '#E2D3F8') +
  faint(0.14, rect(0, 4, w, 7, 0, INK));
