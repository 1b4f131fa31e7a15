// Sets a text in the middle of a box, as large as fits:
//
//   wordsIn(text('settings', 'de'), 76, 480, 616, 70)
const { svg } = require('../../tools/contentkit/drawing/recipes');
const { bounds } = require('../../tools/contentkit/drawing/render');
const { word } = require('../look/parts');
const { LANGUAGES, text } = require('./texts');
const VOICES = require('./languages');

const LEAST = 20; // smaller letters cannot be read on a phone

function wordsIn(words, x, y, w, h, options = {}) {
  const drawn = bounds(svg(word(words, 0, 0, 100), 0, 0, 1, 1)),
    size = Math.floor(100 * Math.min(w / drawn.w, h / drawn.h, (options.most || 1000) / 100));
  if (size < LEAST) throw Error(`'${words}' does not fit into ${w} x ${h}`);
  const middle = (from, length) => ((from + length / 2) * size) / 100;
  return word(words, x + w / 2 - middle(drawn.x, drawn.w), y + h / 2 - middle(drawn.y, drawn.h), size, options);
}

// A picture for each language, which data.xml finds as "PATH.png". words: a key of texts.js, or a row like those
//
//   written(kit, 'words/settings', 'settings', { w: 460, h: 72 })
function written(kit, path, words, { w, h, ...options }) {
  for (const language of LANGUAGES)
    kit.picture(`${language}/${path}`, { svg: wordsIn(text(words, language), 0, 0, w, h, options), w, h });
}

// A sound for each language and row, which data.xml finds as "FOLDER/NAME.mp3"
//
//   spoken(kit, 'sounds/tree', { apple: ['apple', 'Apfel', 'manzana', 'pomme', 'appel', 'maçã', 'яблоко'] })
function spoken(kit, folder, rows) {
  for (const [name, row] of Object.entries(rows))
    for (const language of LANGUAGES)
      kit.speech(`${language}/${folder}/${name}`, { voice: VOICES[language], text: text(row, language) });
}

module.exports = { wordsIn, written, spoken };
