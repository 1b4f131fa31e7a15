// Reads every content/*/recipes.js into a list of { kind, path, inputs, where }: what is to be made, and which line says so.
const fs = require('fs'),
  { join, relative } = require('path');
const { ROOT } = require('./sources');

const MAKERS = join(__dirname, 'makers');
const PATH = /^(global|[a-z][a-z])(\/[\w-][\w.-]*)+$/; // below assets/: what all languages share, or a language

function readRecipes(content) {
  const recipes = [],
    kinds = fs
      .readdirSync(MAKERS)
      .filter(file => file.endsWith('.js'))
      .map(file => file.slice(0, -3));
  const kit = Object.fromEntries(
    kinds.map(kind => [
      kind,
      (path, inputs) => {
        if (!PATH.test(path)) throw Error(`'${path}' should be a path such as global/spritesheets/home`);
        const { check } = require(join(MAKERS, kind));
        try {
          if (check) check(inputs);
        } catch (error) {
          throw Error(`${kind} ${path}: ${error.message}`);
        }
        recipes.push({ kind, path, inputs: plain(inputs), where: placeOf(Error(), content) });
      },
    ]),
  );
  for (const folder of fs.readdirSync(content).sort()) {
    const file = join(content, folder, 'recipes.js');
    if (fs.existsSync(file)) read(file, kit, content);
  }
  return recipes;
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

module.exports = { readRecipes };
