// One of the processes that read recipes and run the makers. A maker is makers/KIND.js:
//
//   exports.make = async (inputs, { name, folder }) => ({ '.png': Buffer, '.xml': Buffer });   // by suffix of the path
//   exports.check = inputs => { throw Error('what is wrong') };      // optional, while the recipe is read
//   exports.pictures = inputs => ({ name: picture });                // optional: what make will ask `painter` for
//   exports.painter = require('../drawing/trimmed');                 // with pictures: { drawn, isDrawn }
//
// inputs is plain data; name the last part of the path; folder is an empty one for files on the way, gone afterwards.
// Pictures are drawn ahead by all workers together, and only those that have changed.
require('./oldestNode');
const fs = require('fs'),
  { basename } = require('path');
const { keep, keepSteps, newFolder } = require('./cache');
const { inputsOf, readAndKeep } = require('./readings');

const makerOf = kind => require(`./makers/${kind}`);

const JOBS = {
  read: readAndKeep,

  undrawn(recipe) {
    const { pictures, painter } = makerOf(recipe.kind);
    return pictures
      ? Object.entries(pictures(inputsOf(recipe))).filter(([, picture]) => !painter.isDrawn(picture))
      : [];
  },

  async draw(kind, picture) {
    await makerOf(kind).painter.drawn(picture);
  },

  async make(recipe) {
    const folder = newFolder();
    try {
      const files = await makerOf(recipe.kind).make(inputsOf(recipe), { name: basename(recipe.path), folder });
      if (!Object.keys(files).length) throw Error('The maker made nothing');
      keep(recipe.key, files);
    } finally {
      fs.rmSync(folder, { recursive: true, force: true });
    }
  },
};

// The renderer's pixels are only given back by a collection, and the collector does not know how many there are
const GROWTH = 48e6; // bytes
let tidy = process.memoryUsage.rss();
function tidyUp() {
  if (process.memoryUsage.rss() < tidy + GROWTH) return;
  global.gc();
  tidy = process.memoryUsage.rss();
}

keepSteps();
process.on('message', async ({ job, inputs }) => {
  let answer;
  try {
    answer = { result: await JOBS[job](...inputs) };
  } catch (error) {
    // where a maker itself is wrong, the stack tells
    answer = {
      fault: { message: error.name === 'Error' ? error.message : error.stack || String(error), where: error.where },
    };
  }
  process.send(answer, nobodyListens => nobodyListens && process.exit());
  tidyUp();
});
