// The frames that a child can put round a photo, for all games with a gallery.
const { INK, PAPER, rect, circle, path, ink } = require('../../../tools/contentkit/drawing/recipes');
const { ICE, BUTTER, LEAF, pen, lighter, within } = require('../../look/pen');
const { head } = require('../../look/cast');
const { framesOf } = require('../../share/frames');

// A little landscape that stands for any photo
const snapshot = (from, side) =>
  rect(from - 3, from - 3, side + 6, side + 6, 9, INK) +
  within(
    rect(from, from, side, side, 6, INK),
    rect(from, from, side, side, 0, ICE),
    circle(from + side * 0.3, from + side * 0.3, side * 0.14, BUTTER),
    path(`M${from} 128V${from + side * 0.8}Q64 ${from + side * 0.4} 128 ${from + side * 0.75}V128Z`, lighter(LEAF)),
  );

const thumbnail = ([colour, friend]) => ({
  svg:
    ink(rect(8, 8, 112, 112, 20, colour), { line: 4, inner: 0 }) + snapshot(30, 68) + head(pen(85, 94, 0.2, 8), friend),
  w: 128,
  h: 128,
});

module.exports = kit =>
  kit.atlas('global/spritesheets/share_scene', {
    s_frm_00: { svg: rect(12, 12, 104, 104, 12, PAPER) + snapshot(19, 90), w: 128, h: 128 },
    ...framesOf({ w: 768, h: 764, side: 75, bar: 84 }, thumbnail),
  });
