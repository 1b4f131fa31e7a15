// Hats that are bold enough for cells, in the units of a head. Most are given their colours.
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY } = require('../../look/pen');
const { mirrored, whole } = require('../../look/pen');
const { SUN, SLATE, spots } = require('../../look/shapes');
const { starAt } = require('../drawings/shapes');

const BARE = { ear: false }; // the wish of whoever wears a hat that would hide half an ear

const dome = (height, fill) => path(whole(`M0 ${-height}C110 ${-height} 160 -140 160 -70L0 -70`), fill);
const brim = (wide, fill) => rect(-wide, -104, 2 * wide, 46, 22, fill);

const bobble =
  (fill, trim = PAPER) =>
  head =>
    head(circle(0, -214, 42, trim)) + head(dome(190, fill)) + head(brim(168, trim));
const pointed =
  (fill, trim = PAPER) =>
  head =>
    head(path('M-150 -80C-130 -230 80 -290 210 -150L140 -140L150 -80Z', fill)) +
    head(brim(168, trim) + circle(214, -130, 42, trim));
const helmet = (fill, badge) => head => head(dome(200, fill) + brim(196, fill), circle(0, -138, 38, badge));
const peaked = (fill, badge) => head =>
  head(path(whole('M0 -200L170 -170L136 -90L0 -90'), fill), circle(0, -146, 32, badge)) + head(brim(140, SLATE));
const brimmed = (fill, band) => head =>
  head(rect(-104, -210, 208, 130, 56, fill) + brim(230, fill), rect(-110, -140, 220, 38, 0, band));
const cap = (fill, peak) => head => head(dome(180, fill)) + head(rect(-60, -104, 290, 44, 20, peak));
const cone = (fill, dots) => head =>
  head(path('M-90 -100L0 -290L90 -100Z', fill), spots(dots, -30, -140, 22, 24, -190, 22, 44, -120, 20)) +
  head(circle(0, -284, 32, dots));
const wizard = fill => head =>
  head(path('M-124 -90L10 -310L124 -90Z', fill) + brim(220, fill), starAt(0, -160, 56, SUN));
const crown = head => head(path(whole('M0 -250L48 -176L110 -230L96 -100L0 -100'), SUN), circle(0, -140, 24, CHERRY));
const toque = head =>
  head(spots(PAPER, -104, -200, 62, 0, -226, 70, 104, -200, 62)) + head(rect(-104, -160, 208, 66, 10, PAPER));
const scarf = fill => head => head(rect(-130, 126, 260, 48, 24, fill) + rect(-110, 140, 56, 120, 10, fill));
const earmuffs = fill => head =>
  head.flat(stroke('M-170 0C-170 -200 170 -200 170 0', fill, 40)) + head(mirrored(ellipse(170, 6, 46, 66, fill)));

module.exports = {
  BARE,
  dome,
  bobble,
  pointed,
  helmet,
  peaked,
  brimmed,
  cap,
  cone,
  wizard,
  crown,
  toque,
  scarf,
  earmuffs,
};
