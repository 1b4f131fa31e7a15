// Makes the package that the app runs from: pictures, sounds and data.xml, out of the recipes below content/.
//
//   node tools/contentkit/contentkit.js build/release/package [--jobs 4]
//
// A recipe file is the recipes.js of a folder (folders.js). Each call names one result; a maker of that name makes it:
//
//   module.exports = kit => {
//     kit.atlas('global/spritesheets/home', { play: { svg, w: 115, h: 115 } });
//   };
//
// What was made once is kept in $QUILLAMORE_CACHE (else ~/.cache/quillamore) and only copied the next time.
const { join, resolve } = require('path'),
  os = require('os'),
  { parseArgs } = require('util');
const { changesOf } = require('./sources');
const { readRecipes } = require('./recipeFiles');
const { makeAll } = require('./workshop');
const { mergeData, partIn } = require('./data');
const { notice } = require('./notice');
const { Package } = require('./package');

const CACHE = process.env.QUILLAMORE_CACHE || join(os.homedir(), '.cache', 'quillamore');

async function makePackage(out, { content, jobs, tell }) {
  const target = new Package(out),
    sources = changesOf(content);
  if (target.isMadeFrom(sources)) return;

  const { recipes, data } = readRecipes(content);
  const partsOf = variant => data.filter(part => part.variant === variant);
  mergeData(partsOf('data.xml')); // a mistake in there shows before anything is made
  const files = await makeAll(recipes, { cache: CACHE, jobs, tell });
  const added = [...files.keys()].filter(name => name.endsWith('.data.xml')),
    common = [...partsOf('data.xml'), ...added.map(name => partIn(files.get(name).copy))];
  for (const name of added) files.delete(name);
  const hasSounds = [...files.keys()].some(name => name.endsWith('.mp3'));
  files.set('NOTICE', { text: notice({ hasSounds }) });
  if (common.length) files.set('data.xml', { text: mergeData(common) });
  for (const variant of new Set(data.map(part => part.variant)))
    if (variant !== 'data.xml') files.set(variant, { text: mergeData([...common, ...partsOf(variant)]) });
  target.write(files, sources);
}

if (require.main === module) {
  const {
    values: { content, jobs },
    positionals: [out],
  } = parseArgs({
    allowPositionals: true,
    options: {
      content: { type: 'string', default: join(__dirname, '../../content') },
      jobs: { type: 'string', default: String(os.cpus().length) },
    },
  });
  if (!out || !(jobs >= 1)) {
    console.error('Usage: node contentkit.js OUT [--jobs N] [--content FOLDER]');
    process.exit(2);
  }
  makePackage(resolve(out), { content: resolve(content), jobs: Number(jobs), tell: console.log }).catch(error => {
    console.error(error.where ? `${error.where}: ${error.message}` : error.stack);
    process.exit(1);
  });
}

module.exports = { CACHE };
