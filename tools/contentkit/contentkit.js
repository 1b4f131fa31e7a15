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
// After an edit only the folders that it concerns are read, and only the pictures that it changes are drawn.
require('./oldestNode');
const fs = require('fs'),
  { basename, join, resolve } = require('path'),
  os = require('os'),
  { parseArgs } = require('util');
const { changesOf } = require('./sources');
const { clearOld } = require('./cache');
const { withCrew } = require('./crew');
const { foldersOf } = require('./folders');
const { readAll } = require('./readings');
const { complain } = require('./recipeFiles');
const { makeAll } = require('./workshop');
const { mergeData, partIn } = require('./data');
const { notice } = require('./notice');
const { Package } = require('./package');

async function makePackage(out, { content, jobs, tell }) {
  const target = new Package(out),
    sources = changesOf(content);
  if (target.isMadeFrom(sources)) return;

  target.write(await withCrew(jobs, crew => filesOf(content, { crew, tell })), sources);
  clearOld();
}

// A Map of each path in the package to { copy: a file } or { text }
async function filesOf(content, { crew, tell }) {
  const folders = foldersOf(content),
    recipeFiles = folders.flatMap(({ recipeFile }) => recipeFile || []),
    { recipes, dataOf } = await readAll(recipeFiles, content, crew),
    written = file => ({ ...partIn(file), variant: basename(file) }),
    data = folders.flatMap(({ dataFiles, recipeFile }) => [...dataFiles.map(written), ...dataOf(recipeFile)]);
  const partsOf = variant => data.filter(part => part.variant === variant);
  mergeData(partsOf('data.xml')); // a mistake in there shows before anything is made
  const files = await makeAll(recipes, { crew, tell });
  const added = [...files.keys()].filter(name => name.endsWith('.data.xml')),
    common = [...partsOf('data.xml'), ...added.map(name => partIn(files.get(name).copy))];
  for (const name of added) files.delete(name);
  const hasSounds = [...files.keys()].some(name => name.endsWith('.mp3'));
  files.set('NOTICE', { text: notice({ hasSounds }) });
  if (common.length) files.set('data.xml', { text: mergeData(common) });
  for (const variant of new Set(data.map(part => part.variant)))
    if (variant !== 'data.xml') files.set(variant, { text: mergeData([...common, ...partsOf(variant)]) });
  return files;
}

// A worker takes 280 MB, for moments 1 GB, and a compiler runs beside each of them
const usualJobs = () => Math.max(1, Math.min(os.cpus().length, Math.floor(os.totalmem() / 1.5e9)));

if (require.main === module) {
  const {
    values: { content, jobs },
    positionals: [out],
  } = parseArgs({
    allowPositionals: true,
    options: {
      content: { type: 'string', default: join(__dirname, '../../content') },
      jobs: { type: 'string', default: String(usualJobs()) },
    },
  });
  if (!out || !(jobs >= 1)) {
    console.error('Usage: node contentkit.js OUT [--jobs N] [--content FOLDER]');
    process.exit(2);
  }
  makePackage(resolve(out), { content: fs.realpathSync(content), jobs: Number(jobs), tell: console.log }).catch(
    complain,
  );
}
