// What shines and floats in the sky, and what falls from it. Each is drawn round its point.
const { PAPER, path, circle, ellipse } = require('../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../look/parts');
const { MANGO, BUTTER, ICE, pen, times, each, polar, whole, put, puff, motif } = require('../../look/pen');
const { face } = require('../../look/cast');
const { SEA } = require('../scenery');
const { crease } = require('./marks');

const RAYS = `M${polar(70, 10)}${times(9, i => `L${polar(94, i * 40 + 30)}L${polar(70, i * 40 + 50)}`)}Z`;
const sun = (at, mood = 'glad') =>
  at(path(RAYS, MANGO), circle(0, 0, 48, BUTTER)) + face(at.on(0, -8, 0.34), { mood, gap: 62 });

const happyCloud = (at, mood = 'giggle') => at(puff(0, 0, 88, 44, 7, PAPER)) + face(at.on(0, -8, 0.42), { mood });
const happyStar = (at, mood = 'glad') =>
  at(motif(STAR, 0, 0, 170, BUTTER)) + face(at.on(0, -2, 0.39), { mood, gap: 52 });
// A planet with a radius of 100
const ringed = (at, fill, ring, band = 46) =>
  at.lined(
    ellipse(0, 0, 176, 52, ring),
    circle(0, 0, 100, fill),
    path(`M-176 0A176 52 0 0 0 176 0L100 2Q0 ${102 - 2 * band} -100 2Z`, ring),
  );

const drop = (x, y, turn = 0) => pen(x, y, 1, turn)(path(whole('M0 -42C34 4 30 30 0 30'), SEA));
// In lines alone: there is nothing to colour in it
const snowflake = (x, y, size = 1) =>
  pen(x, y, size, x).flat(times(6, i => put(0, 0, 1, i * 60, crease('M0 0V-42M-11 -36L0 -25L11 -36'))));
const bubble = (x, y, r) => pen(x, y, r / 50)(circle(0, 0, 50, ICE), r > 27 ? crease('M-29 -6Q-26 -26 -6 -29') : '');
// Rows of [x, y, radius]
const bubbles = (...rows) => each(rows, bubble);

module.exports = { sun, happyCloud, happyStar, ringed, drop, snowflake, bubble, bubbles };
