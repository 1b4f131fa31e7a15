// The folders that bring something: content/FOLDER, content/games/NAME and content/games/FAMILY/NAME, in alphabetical order.
//
// Each may have a recipes.js, a data.xml and parts of variants (any other .xml). A file that would never be read is an error.
const { basename, dirname, join, relative } = require('path');
const { ROOT, filesBelow } = require('./sources');

const FOLDER = /^([^/]+|games(\/[^/]+){1,2})$/;

// [{ name: 'games/frog', recipeFile, dataFiles }]
function foldersOf(content) {
  const files = filesBelow(content)
    .map(file => relative(content, file))
    .filter(file => !/(^|\/)\./.test(file));
  for (const file of files) {
    const reason = whyMisplaced(file, files);
    if (reason) throw Object.assign(Error(reason), { where: relative(ROOT, join(content, file)) });
  }
  const read = files.filter(isRead).sort();
  return [...new Set(read.map(dirname))].sort().map(name => {
    const own = read.filter(file => dirname(file) === name).map(file => join(content, file));
    return { name, recipeFile: own.find(isRecipes), dataFiles: own.filter(file => !isRecipes(file)) };
  });
}

const isRecipes = file => basename(file) === 'recipes.js';
const isRead = file => isRecipes(file) || file.endsWith('.xml');
const isOfGame = file => file.startsWith('games/');

function whyMisplaced(file, files) {
  const name = basename(file),
    folder = dirname(file);
  if (!/\.(js|json|xml|md)$/.test(name)) return 'The kit reads no such file: pictures and sounds are made by recipes';
  if (isRead(file) && (folder === '.' || !FOLDER.test(folder)))
    return 'This is only read in content/FOLDER, content/games/NAME or content/games/FAMILY/NAME';
  if (!isOfGame(file)) return;
  if (
    name.endsWith('.xml') &&
    name !== 'data.xml' &&
    !files.some(other => !isOfGame(other) && basename(other) === name)
  )
    return 'A game brings data.xml, or its part of a variant that a folder outside games/ has';
  const serves = other => isRecipes(other) && (other.startsWith(folder + '/') || file.startsWith(dirname(other) + '/'));
  if (name.endsWith('.js') && folder !== 'games' && !files.some(serves))
    return 'There is no recipes.js that could use this';
}

module.exports = { foldersOf };
