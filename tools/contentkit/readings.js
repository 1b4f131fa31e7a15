// What the recipe files say, without running those that would say the same as last time.
//
// A reading is kept under the state of all that its file needed (needs.js); which files those were is noted beside it.
// It lists { kind, path, where, key, stored }: the key of the result, and where its inputs lie, for they are large.
const fs = require('fs'),
  zlib = require('zlib'),
  { randomUUID } = require('crypto'),
  { basename, join, relative } = require('path');
const { ROOT, LOCK, hash, versionOf } = require('./sources');
const { placeOf, squeezed, isKept, keep } = require('./cache');
const { needsOf, stateOf, isTouchedSince } = require('./needs');
const { KINDS, makerFile, readRecipeFile } = require('./recipeFiles');

const readerVersion = () =>
  [__filename, ...KINDS.map(makerFile)].map(versionOf).join() + stateOf([relative(ROOT, LOCK)]);
const noteKey = file => hash('needs' + readerVersion() + stateOf([relative(ROOT, file)]));
const readingKey = (file, needs) => hash(noteKey(file) + stateOf(needs));

// The recipes of these files together, and dataOf(file): what it adds to data.xml
async function readAll(files, content, crew) {
  const since = Date.now();
  const readOne = async file => {
    const where = relative(ROOT, file),
      key =
        keptReading(file) ||
        (await crew
          .do('read', file, content, since)
          .catch(error => Promise.reject(Object.assign(error, { where: error.where || where }))));
    const { recipes, data } = JSON.parse(fs.readFileSync(join(placeOf(key), 'list')));
    return { data, recipes: recipes.map(recipe => ({ ...recipe, stored: [{ reading: key, ...recipe.stored }] })) };
  };
  const readings = await Promise.all(files.map(readOne));
  return {
    recipes: joinAtlases(readings.flatMap(({ recipes }) => recipes)),
    dataOf: file => readings[files.indexOf(file)]?.data || [],
  };
}

function keptReading(file) {
  const note = noteKey(file);
  if (!isKept(note)) return;
  const lists = fs.readdirSync(placeOf(note)).map(name => JSON.parse(fs.readFileSync(join(placeOf(note), name))));
  return lists.map(needs => readingKey(file, needs)).find(isKept);
}

// In a worker. Gives back the key of the reading
function readAndKeep(file, content, since) {
  const { recipes, data } = readRecipeFile(file, content),
    needs = needsOf(file),
    blocks = recipes.map(({ inputs }) => squeezed(inputs));
  let end = 0;
  const listed = recipes.map(({ inputs, ...recipe }, i) => ({
    ...recipe,
    key: hash([recipe.kind, versionOf(makerFile(recipe.kind)), basename(recipe.path), inputs].join('\n')),
    stored: { from: end, to: (end += blocks[i].length) },
  }));
  const state = readingKey(file, needs),
    key = isTouchedSince(needs, since) ? hash(randomUUID()) : state; // saved while we read: good for this run alone
  keep(key, { list: JSON.stringify({ recipes: listed, data }), inputs: Buffer.concat(blocks) });
  note(noteKey(file), JSON.stringify(needs));
  return key;
}
function note(key, needs) {
  const unfinished = placeOf(hash(randomUUID()));
  fs.mkdirSync(placeOf(key), { recursive: true });
  fs.writeFileSync(unfinished, needs);
  fs.renameSync(unfinished, join(placeOf(key), hash(needs)));
}

// What was added to an atlas joins it, or the first addition when no folder makes that atlas itself
function joinAtlases(recipes) {
  const joined = recipes.filter(recipe => !recipe.isAddition);
  for (const addition of recipes.filter(recipe => recipe.isAddition)) {
    const atlas = joined.find(({ kind, path }) => kind === 'atlas' && path === addition.path);
    if (!atlas) {
      joined.push(addition);
      continue;
    }
    const twice = addition.names.find(name => atlas.names.includes(name));
    if (twice) throw Object.assign(Error(`${atlas.path} has a picture ${twice} already`), { where: addition.where });
    atlas.names.push(...addition.names);
    atlas.stored.push(...addition.stored);
    atlas.key = hash(atlas.key + addition.key);
  }
  return joined;
}

function inputsOf({ stored }) {
  const blockOf = ({ reading, from, to }) => fs.readFileSync(join(placeOf(reading), 'inputs')).subarray(from, to);
  return stored
    .map(place => JSON.parse(zlib.inflateRawSync(blockOf(place))))
    .reduce((all, more) => Object.assign(all, more));
}

module.exports = { readAll, readAndKeep, inputsOf };
