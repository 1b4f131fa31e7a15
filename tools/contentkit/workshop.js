// Has everything made, on all cores, and keeps it: a result is stored under the hash of its inputs and of its maker's sources.
//
// A stored result is a folder whose files are named by their suffix. It is made beside the others and moved in when complete,
// so whoever ends us at whatever moment leaves no half result.
const fs = require('fs'),
  { basename, join } = require('path'),
  { Worker } = require('worker_threads');
const { hash, versionOf } = require('./sources');

const MONTH = 30 * 24 * 60 * 60 * 1000;

// Gives back a Map of each file's path in the package to { copy: where it is kept }
async function makeAll(recipes, { cache, jobs, tell }) {
  fs.mkdirSync(cache, { recursive: true });
  for (const recipe of recipes) recipe.kept = join(cache, hashOf(recipe));
  await makeMissing(
    recipes.filter(recipe => !fs.existsSync(recipe.kept)),
    { cache, jobs, tell },
  );
  const now = new Date();
  for (const { kept } of recipes) fs.utimesSync(kept, now, now);
  clearOld(cache);
  return list(recipes);
}

function hashOf({ kind, path, inputs }) {
  return hash([kind, versionOf(join(__dirname, 'makers', kind + '.js')), basename(path), inputs].join('\n'));
}

async function makeMissing(waiting, { cache, jobs, tell }) {
  const total = waiting.length;
  let done = 0;
  const workers = Array.from(
    { length: Math.min(jobs, total) },
    () => new Worker(join(__dirname, 'worker.js'), { workerData: cache }),
  );
  const work = async worker => {
    for (let recipe; (recipe = waiting.shift()); ) {
      await makeOne(worker, recipe);
      tell(`[${++done}/${total}] ${recipe.kind} ${recipe.path}`);
    }
  };
  try {
    await Promise.all(workers.map(work)); // the first failure ends the others too
  } finally {
    await Promise.all(workers.map(worker => worker.terminate()));
  }
}

function makeOne(worker, { kind, path, inputs, kept, where }) {
  return new Promise((resolve, reject) => {
    const fail = reason => reject(Object.assign(Error(`${kind} ${path}: ${reason}`), { where }));
    worker.removeAllListeners();
    worker.on('message', reason => (reason ? fail(reason) : resolve()));
    worker.on('error', error => fail(error.stack));
    worker.on('exit', code => fail('the maker ended with ' + code));
    worker.postMessage({ kind, name: basename(path), inputs, kept });
  });
}

function list(recipes) {
  const files = new Map();
  for (const { path, kept, where } of recipes) {
    for (const suffix of fs.readdirSync(kept)) {
      const name = `assets/${path}${suffix}`,
        other = files.get(name);
      if (other) throw Object.assign(Error(`${name} is made by ${other.where} too`), { where });
      files.set(name, { copy: join(kept, suffix), where });
    }
  }
  return files;
}

function clearOld(cache) {
  // what no run has used for a month, or left unfinished
  for (const name of fs.readdirSync(cache).filter(name => /^(new-\w{6}|[0-9a-f]{64})$/.test(name))) {
    const path = join(cache, name),
      { mtimeMs } = fs.statSync(path, { throwIfNoEntry: false }) || {};
    if (mtimeMs < Date.now() - MONTH) fs.rmSync(path, { recursive: true, force: true });
  }
}

module.exports = { makeAll };
