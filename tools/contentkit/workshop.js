// Has everything made that is not in the cache yet. A result is kept as a folder whose files are named by their suffix.
const fs = require('fs'),
  { join } = require('path');
const { placeOf, isKept } = require('./cache');

// Gives back a Map of each file's path in the package to { copy: where it is kept }
async function makeAll(recipes, { crew, tell }) {
  const waiting = recipes.filter(({ key }) => !isKept(key)),
    total = waiting.length;
  let done = 0;
  const work = async () => {
    for (let recipe; (recipe = waiting.shift()); ) {
      if (!isKept(recipe.key)) await makeOne(recipe, crew); // another work tree may have made it meanwhile
      tell(`[${++done}/${total}] ${recipe.kind} ${recipe.path}`);
    }
  };
  await Promise.all(Array.from({ length: crew.size }, work)); // the first failure ends the others too
  return list(recipes);
}

async function makeOne(recipe, crew) {
  const { kind, path, where } = recipe;
  const failed = what => error => {
    throw Object.assign(Error(`${what}: ${error.message}`), { where });
  };
  const undrawn = await crew.do('undrawn', recipe).catch(failed(`${kind} ${path}`));
  await Promise.all(
    undrawn.map(([name, picture]) => crew.do('draw', kind, picture).catch(failed(`${kind} ${path}, ${name}`))),
  );
  await crew.do('make', recipe).catch(failed(`${kind} ${path}`));
}

function list(recipes) {
  const files = new Map();
  for (const { path, key, where } of recipes) {
    for (const suffix of fs.readdirSync(placeOf(key))) {
      const name = `assets/${path}${suffix}`,
        other = files.get(name);
      if (other) throw Object.assign(Error(`${name} is made by ${other.where} too`), { where });
      files.set(name, { copy: join(placeOf(key), suffix), where });
    }
  }
  return files;
}

module.exports = { makeAll };
