// What a recipe file has needed: the modules it requires, and the files and folders of content/ that those have read.
const fs = require('fs'),
  { join, relative, resolve } = require('path');
const { ROOT, hash, filesBelow } = require('./sources');

const readBy = new Map(); // module -> paths. A module runs once, and may then serve many recipe files
let isWatching = false;

function watchReading(content) {
  if (isWatching) return;
  isWatching = true;
  for (const name of ['readFileSync', 'readdirSync', 'existsSync']) {
    const original = fs[name];
    fs[name] = (path, ...others) => {
      if (typeof path === 'string' && resolve(path).startsWith(content))
        for (const [module] of Error().stack.matchAll(/\/[^:()]+\.js/g))
          readBy.set(module, (readBy.get(module) || new Set()).add(resolve(path)));
      return original(path, ...others);
    };
  }
}

// Paths from the project's root, so that they mean the same in every work tree
function needsOf(recipeFile, content) {
  const modules = new Set([require.cache[recipeFile]]);
  for (const { children } of modules)
    for (const child of children) if (!child.filename.includes('/node_modules/')) modules.add(child);
  const paths = [...modules].flatMap(({ filename }) => [
    filename,
    ...((filename.startsWith(content) && readBy.get(filename)) || []),
  ]);
  return [...new Set(paths.map(path => relative(ROOT, path)))].sort();
}

// A text that differs when one of them does
const known = new Map();
function stateOf(needs) {
  for (const need of needs) if (!known.has(need)) known.set(need, hash(contentOf(join(ROOT, need))));
  return needs.map(need => `${need} ${known.get(need)}`).join('\n');
}
function contentOf(path) {
  const found = fs.statSync(path, { throwIfNoEntry: false });
  if (!found) return 'missing';
  return found.isFile()
    ? fs.readFileSync(path)
    : filesBelow(path)
        .map(file => relative(path, file))
        .join('\n');
}

const isTouchedSince = (needs, time) =>
  needs.some(need => fs.statSync(join(ROOT, need), { throwIfNoEntry: false })?.ctimeMs > time);

module.exports = { watchReading, needsOf, stateOf, isTouchedSince };
