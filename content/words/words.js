// Sets a text in the middle of a box, as large as fits:
//
//   wordsIn(text('settings', 'de'), 76, 480, 616, 70)
const { svg } = require('../../tools/contentkit/drawing/recipes');
const { bounds } = require('../../tools/contentkit/drawing/render');
const { word } = require('../look/parts');

const LEAST = 20; // smaller letters cannot be read on a phone

function wordsIn(words, x, y, w, h, options = {}) {
  const { w: width, h: height } = bounds(svg(word(words, 0, 0, 100), 0, 0, 1, 1)),
    size = Math.floor(100 * Math.min(w / width, h / height, (options.most || 1000) / 100));
  if (size < LEAST) throw Error(`'${words}' does not fit into ${w} x ${h}`);
  return word(words, x + w / 2, y + h / 2 + size * 0.34, size, options);
}

module.exports = { wordsIn };
