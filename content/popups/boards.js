// What popups are made of: a board whose paper is painted, and those who stand on it or look over it.
const { INK, LAND, mix, path, rect, ground } = require('../../tools/contentkit/drawing/recipes');
const { pen, times, each, both, put, within } = require('../look/pen');
const { friend, head, paw } = require('../look/cast');
const { guide } = require('../look/guide');
const { resultBoard } = require('../look/sets');

const pale = (colour, share = 0.82) => mix(colour, '#FFFDF7', share);

// A board of w x h. `painting` is cut to its paper; `things` may reach over the rim
const paintedBoard = (w, h, painting, things = '') =>
  resultBoard(w, h, within(rect(32, 32, w - 64, h - 86, 40, INK), painting) + things);

// ---------- paintings: pale and without lines ----------
const tint = colour => rect(0, 0, 768, 900, 0, colour);
const rays = (x, y, colour, reach = 900) =>
  times(12, i => put(x, y, reach / 300, i * 30 + 15, path('M0 0L-40 -300L40 -300Z', colour)));
const sunshine = (x, y) => tint('#FFF9E6') + rays(x, y, '#FFEFB8');
const lawn = y =>
  path(`M0 ${y - 20}Q150 ${y - 70} 330 ${y - 24}T768 ${y - 40}V900H0Z`, LAND.far) +
  path(`M0 ${y + 10}Q200 ${y + 30} 400 ${y}T768 ${y + 6}V900H0Z`, LAND.mid);

// ---------- who is there ----------
// With its shadow
const standing = (x, y, scale, name, wishes = {}) =>
  ground(x, y, 330 * scale, 0.18) + friend(pen(x, y, scale, wishes.lean), name, wishes);

// Looks over an edge at the height y, and holds on to it
const peeking = (x, y, scale, name, wishes = {}) =>
  within(
    rect(x - 300 * scale, y - 500 * scale, 600 * scale, 500 * scale, 0, INK),
    head(pen(x, y - 132 * scale, scale, wishes.tilt), name, wishes),
  ) + both(side => paw(pen(x + side * 124 * scale, y + 8 * scale, scale), name, wishes));

// The guide, standing on the upper edge of a board
const guideOnTop = wishes => ({ svg: guide(pen(150, 300, 0.36), wishes), w: 300, h: 316 });

// The same between two friends, each [name, wishes], who look over the edge
const companyOnTop = (own, left, right, things = '') => ({
  svg:
    each(
      [
        [112, left, 1],
        [504, right, -1],
      ],
      (x, [name, wishes], side) => peeking(x, 280, 0.4, name, { tilt: -6 * side, gaze: [side / 2, 0.6], ...wishes }),
    ) +
    guide(pen(308, 300, 0.36), own) +
    things,
  w: 616,
  h: 316,
});

// prettier-ignore
module.exports = {
  pale, paintedBoard, tint, rays, sunshine, lawn, standing, peeking, guideOnTop, companyOnTop,
};
