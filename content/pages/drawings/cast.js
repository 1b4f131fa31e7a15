// The cast on a page. Every border between two colours becomes a line here, so some friends wear plainer marks.
const { PAPER, path, circle, rect } = require('../../../tools/contentkit/drawing/recipes');
const { both, mirrored, pair, whole } = require('../../look/pen');
const cast = require('../../look/cast');
const { FRIENDS } = require('../../look/cast');
const { ROUND } = require('../../look/friends');
const { beak } = require('./creatures');
const { crease } = require('./marks');

const PLAIN = {
  rabbit: { marks: '' },
  cat: { skull: ROUND, marks: crease('M0 -140V-92' + pair('M36 -140L30 -100')) },
  hamster: { marks: mirrored(circle(150, 92, 66, FRIENDS.hamster.belly)) },
  raccoon: {
    marks:
      rect(-220, 20, 440, 140, 0, PAPER) +
      path(
        whole('M0 -22C30 -22 44 -52 88 -48C140 -42 160 -10 220 20L220 40C150 50 120 78 76 72C40 68 30 26 0 26'),
        '#8773A3',
      ),
  },
};
const plainly = drawing => (at, name, wishes) => drawing(at, name, { ...PLAIN[name], ...wishes });
const head = plainly(cast.head),
  pieces = plainly(cast.pieces),
  friend = plainly(cast.friend);

// Wishes for a rabbit too small for two colours in its ears: a line stands for the inner one
const linedEars = ears => ({
  ears,
  inEar: FRIENDS.rabbit.coat,
  over: head =>
    both(side =>
      head.on(side * 64, -90, 1, side * ears[(side + 1) / 2], side < 0).flat(crease('M0 -62Q-2 -120 12 -164')),
    ),
});
// Wishes for a bird, whose own beak is too small to be coloured
const BEAKED = { beak: false, nose: false, mouthAt: false, over: at => beak(at.on(0, 62, 1.2)) };

module.exports = { head, pieces, friend, linedEars, BEAKED };
