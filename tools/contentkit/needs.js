// What a recipe file has needed: all that it requires, and what that requires in turn. A recipe takes its data the same
// way, from a .js or .json file; whatever it read itself would not be noticed when it changes.
const fs = require('fs'),
  { join, relative } = require('path');
const { ROOT, hash } = require('./sources');

// Paths from the project's root, so that they mean the same in every work tree
function needsOf(recipeFile) {
  const modules = new Set([require.cache[recipeFile]]);
  for (const { children } of modules)
    for (const child of children) if (!child.filename.includes('/node_modules/')) modules.add(child);
  return [...modules].map(({ filename }) => relative(ROOT, filename)).sort();
}

// A text that differs when one of them does
const known = new Map();
function stateOf(needs) {
  for (const need of needs) if (!known.has(need)) known.set(need, hash(contentOf(join(ROOT, need))));
  return needs.map(need => `${need} ${known.get(need)}`).join('\n');
}
const contentOf = path => (fs.existsSync(path) ? fs.readFileSync(path) : 'missing');

const isTouchedSince = (needs, time) =>
  needs.some(need => fs.statSync(join(ROOT, need), { throwIfNoEntry: false })?.ctimeMs > time);

module.exports = { needsOf, stateOf, isTouchedSince };
