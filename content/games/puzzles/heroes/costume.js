// Our friends in capes.
const { INK, PAPER, path, circle, ellipse, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { ICE, whole, motif, gleam, shadowed } = require('../../../look/pen');
const { friend, FRIENDS, underChin } = require('../../../look/cast');
const { SHOES, dyed } = require('../../../look/wardrobe');
const { SUN, turned } = require('../../../look/shapes');

const TUNIC = whole('M0 -404Q40 -404 68 -412C88 -386 102 -320 104 -256C104 -198 74 -170 0 -170');
const MASK = whole('M0 -14Q60 -62 124 -34L170 -40L170 20L128 36Q70 86 0 34');
const BOLT = 'M12 -50L-32 8H-4L-12 50L32 -12H4Z';
const CAPES = {
  hanging:
    'M-70 -330H70C170 -260 250 -170 290 -60Q220 -80 170 -30Q90 -70 0 -40Q-110 -60 -190 -30C-180 -150 -140 -260 -70 -330Z',
  flying:
    'M-80 -330H80C180 -220 150 -80 230 60Q150 30 110 90Q40 30 -30 90Q-110 20 -240 50C-150 -70 -190 -220 -80 -330Z',
};

const suit = (colour, trim, sign) => draw =>
  draw(path(TUNIC, colour), stroke('M-110 -232Q0 -198 110 -232', trim, 26), underChin) +
  draw.small(circle(0, -312, 52, PAPER), motif(sign, 0, -312, 70, trim));
// Wishes for a bubble round the face. The ears stand out of it, so that a shadow tells who it is
const HELMET = {
  hood: head => head(ellipse(0, 22, 200, 164, ICE), ellipse(0, 22, 180, 144, '#E6F5FE')),
  hat: head => head.flat(gleam('M-172 -20Q-160 -70 -126 -98', 14)),
};

// colours are those of suit, cape and mask, and sign
const costumed =
  (name, [colour, cape, trim = SUN], sign, cut, wishes) =>
  draw =>
    draw(path(CAPES[cut], cape), shadowed(ellipse(0, -240, 130, 190, INK))) +
    friend(draw, name, {
      wear: suit(colour, trim, sign),
      shoes: wishes.sitting ? [] : dyed(SHOES.boots, cape),
      marks: (FRIENDS[name].marks ?? '') + path(MASK, cape),
      lid: PAPER,
      brow: null,
      tail: false,
      ...wishes,
    });
const standing = (name, colours, sign, wishes = {}) =>
  costumed(name, colours, sign, 'hanging', { arms: [34, 140], legs: [8, 8], ...wishes });
// Towards the upper right, one fist ahead
const flying = (name, colours, sign, { lean = 48, ...wishes } = {}) =>
  turned(
    lean,
    costumed(name, colours, sign, 'flying', { arms: [44, 136], legs: [6, -2], tilt: -26, mood: 'laughing', ...wishes }),
  );

module.exports = { BOLT, HELMET, standing, flying };
