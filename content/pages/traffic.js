// What the pages with vehicles share: wheels, windows and those who look out of them, and what stands by the road.
const { PAPER, path, circle, rect } = require('../../tools/contentkit/drawing/recipes');
const { CHERRY, BUTTER, LEAF, SKY, ICE, each, both, whole } = require('../look/pen');
const { FRIENDS, head, paw } = require('../look/cast');
const { WALL, draw } = require('./scenery');
const { SILVER, TYRE, crease, wheel } = require('./heroes/company');

const STEEL = '#A99FBC';

// ---------- on a vehicle ----------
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
const house = (at, roof = CHERRY, wall = WALL, height = 170) =>
  at(rect(-72, -height, 144, height + 60, 0, wall), rect(-32, 34 - height, 64, 70, 14, ICE)) +
  at(path(`M-96 ${-height}L0 ${-height - 100}L96 ${-height}Z`, roof));
const trafficLight = at =>
  at(rect(-18, -240, 36, 240, 8, STEEL)) +
  at(
    rect(-58, -450, 116, 250, 40, TYRE),
    circle(0, -400, 27, CHERRY),
    circle(0, -325, 27, BUTTER),
    circle(0, -250, 27, LEAF),
  );
const cone = (at, fill) =>
  at(path(whole('M0 -140Q12 -140 16 -128L46 -22L64 -22L64 0L0 0'), fill), rect(-60, -84, 120, 36, 0, PAPER));

module.exports = { STEEL, wheels, beacon, leaningOut, holdingOn, road, house, trafficLight, cone };
