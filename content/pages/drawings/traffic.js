// What the pages with vehicles share: wheels, windows and those who look out of them, and what stands by the road.
const { PAPER, path, circle, rect } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, BUTTER, LEAF, SKY, each, both, whole } = require('../../look/pen');
const { FRIENDS, paw } = require('../../look/cast');
const { SILVER, STEEL, TYRE, draw } = require('../scenery');
const { head } = require('./cast');
const { crease } = require('./marks');

// ---------- on a vehicle ----------
const wheel = (at, r, hub = BUTTER) => at(circle(0, 0, r, TYRE), circle(0, 0, r - 33, hub));
const wheels = (at, xs, y, r, hub) => each(xs, x => wheel(at.on(x, y), r, hub));
// It stands on the pen's point, and flashes
const beacon = (at, fill = SKY) =>
  at(path('M-40 10V-22C-40 -72 40 -72 40 -22V10Z', fill)) + at.flat(crease('M0 -80v-24M-50 -62l-20 -16M50 -62l20 -16'));
// A friend's head over a sill, whose middle is the pen's point. It is too small for the marks of its ears and muzzle
const leaningOut = (at, name, wishes) =>
  head(at.on(0, -104, 1, wishes.tilt), name, { inEar: FRIENDS[name].coat, marks: '', ...wishes });
// The same with its paws on the rim of a basket
const holdingOn = (at, name, wishes) =>
  leaningOut(at, name, wishes) + both(side => paw(at.on(side * 160, 14, 1.3), name));

// ---------- by the road; things stand on the pen's point ----------
const road = y => draw(rect(-20, y, 790, 790, 0, SILVER));
const trafficLight = at =>
  at(rect(-18, -240, 36, 300, 8, STEEL)) +
  at(
    rect(-58, -450, 116, 250, 40, TYRE),
    circle(0, -400, 27, CHERRY),
    circle(0, -325, 27, BUTTER),
    circle(0, -250, 27, LEAF),
  );
const cone = (at, fill) =>
  at(path(whole('M0 -140Q12 -140 16 -128L46 -22L64 -22L64 0L0 0'), fill), rect(-60, -84, 120, 36, 0, PAPER));

module.exports = { wheel, wheels, beacon, leaningOut, holdingOn, road, trafficLight, cone };
