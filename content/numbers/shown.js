// A drawing of the library as an ornament elsewhere: by its name, within a square of this size round (x, y).
const { put } = require('../look/pen');
const { fitted } = require('../games/puzzles/puzzle');
const { named } = require('../look/sets');

const DRAWINGS = named(Object.values(require('./library')));

module.exports = (name, x, y, size, turn = 0) => {
  if (!DRAWINGS[name]) throw Error(`The library has no drawing ${name}`);
  const { svg, w, h } = fitted(DRAWINGS[name][0], size, size, 3);
  return put(x, y, 1, turn, put(-w / 2, -h / 2, 1, 0, svg));
};
