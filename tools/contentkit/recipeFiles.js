// Runs a recipe file: what is to be made, as a list of { kind, path, inputs, where }, and what it adds to data.xml.
//
// Besides a call for each maker, the kit has two for what many folders build together:
//
//   kit.addPictures('global/spritesheets/game_cards', { frog: { svg, w, h } });   one atlas out of all such calls
//   kit.addData('<game>…</game>');                                                as if it stood in the folder's data.xml
//   kit.addData('<game>…</game>', 'plain_home.xml');                              the same for a variant
const fs = require('fs'),
  { basename, join, relative } = require('path');
const { ROOT } = require('./sources');

const KINDS = fs.readdirSync(join(__dirname, 'makers')).map(file => basename(file, '.js'));
const makerFile = kind => join(__dirname, 'makers', kind + '.js');
const PATH = /^(global|[a-z][a-z])(\/[\w-][\w.-]*)+$/; // below assets/: what all languages share, or a language

function readRecipeFile(file, content) {
  const recipes = [],
    data = [];
  const callFor = (kind, marks) => (path, inputs) => {
    if (!PATH.test(path)) throw Error(`'${path}' should be a path such as global/spritesheets/home`);
    try {
      require(makerFile(kind)).check?.(inputs);
    } catch (error) {
      throw Error(`${kind} ${path}: ${error.message}`);
    }
    const where = placeOf(Error(), content) || relative(ROOT, file);
    recipes.push({
      kind,
      path,
      inputs: plain(inputs),
      where,
      ...marks,
      ...(kind === 'atlas' && { names: Object.keys(inputs) }),
    });
  };
  const kit = {
    ...Object.fromEntries(KINDS.map(kind => [kind, callFor(kind)])),
    addPictures: callFor('atlas', { isAddition: true }),
    addData(text, variant = 'data.xml') {
      if (!/^\w+\.xml$/.test(variant)) throw Error(`'${variant}' should be a name such as plain_home.xml`);
      checkShapes(text);
      data.push({ text, variant, where: placeOf(Error(), content) });
    },
  };
  read(file, kit, content);
  return { recipes, data };
}

function read(file, kit, content) {
  const { stackTraceLimit } = Error;
  Error.stackTraceLimit = 100; // the recipe may stand far below the drawing that failed
  try {
    require(file)(kit);
  } catch (error) {
    throw Object.assign(Error(error.message), { where: placeOf(error, content) || relative(ROOT, file) });
  } finally {
    Error.stackTraceLimit = stackTraceLimit;
  }
}

// 'content/home/recipes.js:12', or where a drawing below content/ failed and which recipe wanted it
function placeOf(error, content) {
  const lines = String(error.stack)
    .split('\n')
    .filter(line => line.includes(content + '/'))
    .map(line => {
      const [, file, number] = line.match(/(\/[^:()]+):(\d+)/);
      return `${relative(ROOT, file)}:${number}`;
    });
  const recipe = lines.find(line => line.includes('/recipes.js:'));
  return !recipe || recipe === lines[0] ? lines[0] : `${lines[0]} (for ${recipe})`;
}

function plain(inputs) {
  // as JSON; what JSON would silently lose is a mistake in the recipe
  return JSON.stringify(inputs, (key, value) => {
    if (typeof value === 'function' || (typeof value === 'number' && !Number.isFinite(value)))
      throw Error(`'${key}' is ${value}`);
    if (typeof value === 'string' && /NaN|undefined/.test(value) && value.includes('<')) checkShapes(value);
    return value;
  });
}
function checkShapes(svg) {
  // a number that went missing on the way into a drawing
  const wrong = svg.replace(/base64,[^"]*/g, '').match(/<[^<>]*(NaN|undefined)[^<>]*>/);
  if (wrong) throw Error('A number is missing in ' + wrong[0].slice(0, 200));
}

// Ends a command, and says where to look
function complain(error) {
  console.error(error.where ? `${error.where}: ${error.message}` : error.stack);
  process.exit(1);
}

module.exports = { KINDS, makerFile, readRecipeFile, complain };
