// What a folder of content/ makes of one kind, as the build does it and from the same cache
const { join } = require('path');
const { withCrew } = require('../crew');
const { readAll, inputsOf } = require('../readings');
const { makeAll } = require('../workshop');

const CONTENT = join(__dirname, '../../../content');

const madeIn = (folder, kind) =>
  withCrew(3, async crew => {
    const { recipes } = await readAll([join(CONTENT, folder, 'recipes.js')], CONTENT, crew),
      wanted = recipes.filter(recipe => recipe.kind === kind);
    return {
      recipes: wanted.map(recipe => ({ ...recipe, inputs: inputsOf(recipe) })),
      files: await makeAll(wanted, { crew, tell: () => {} }),
    };
  });

module.exports = { CONTENT, madeIn };
