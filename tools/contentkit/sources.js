// What results depend on: the recipes, and the sources of the makers.
const fs = require('fs'),
  { createHash } = require('crypto'),
  { join, relative } = require('path');
const { createRequire, builtinModules } = require('module');

const ROOT = join(__dirname, '../..'),
  LOCK = join(ROOT, 'package-lock.json');
const hash = text => createHash('sha256').update(text).digest('hex');

function filesBelow(folder) {
  return fs.readdirSync(folder, { withFileTypes: true }).flatMap(entry => {
    const path = join(folder, entry.name);
    return entry.isDirectory() ? filesBelow(path) : [path];
  });
}

// A text that differs as soon as any source was touched. It reads no file, so asking costs next to nothing
function changesOf(content) {
  const stamp = path => {
    const { size, mtimeMs } = fs.statSync(path);
    return `${path} ${size} ${mtimeMs}`;
  };
  return hash([...filesBelow(content), ...filesBelow(__dirname), LOCK].map(stamp).join('\n'));
}

// A text that differs when a maker, or anything it requires, works differently. Requires are found in the text,
// so one within a function counts too; of a package the version counts
const known = new Map();
function versionOf(maker) {
  if (!known.has(maker)) known.set(maker, hash([...collect(maker, new Map()).values()].join('\n')));
  return known.get(maker);
}
function collect(file, found) {
  if (found.has(file)) return found;
  const text = fs.readFileSync(file, 'utf8'),
    find = createRequire(file);
  found.set(file, relative(ROOT, file) + hash(text));
  for (const [, name] of file.endsWith('.js') ? text.matchAll(/\brequire\('([^']+)'\)/g) : []) {
    if (name.startsWith('.')) collect(find.resolve(name), found);
    else if (!builtinModules.includes(name.replace('node:', ''))) found.set(name, name + packageVersion(name));
  }
  return found;
}
function packageVersion(name) {
  const { packages } = require(LOCK),
    parts = name.split('/');
  const locked = packages['node_modules/' + parts.slice(0, name.startsWith('@') ? 2 : 1).join('/')];
  return locked ? locked.version : '';
}

module.exports = { ROOT, LOCK, hash, filesBelow, changesOf, versionOf };
