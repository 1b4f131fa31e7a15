// What was made once, kept for all work trees under the hash of what it was made from.
//
// An entry is made beside the others and moved in when complete: whoever ends us at whatever moment leaves no half one,
// and several runs may make the same entry at once.
const fs = require('fs'),
  os = require('os'),
  zlib = require('zlib'),
  { join } = require('path');
const { hash, versionOf } = require('./sources');

const CACHE = process.env.QUILLAMORE_CACHE || join(os.homedir(), '.cache', 'quillamore');
const DAY = 24 * 60 * 60 * 1000,
  MONTH = 30 * DAY;

const placeOf = key => join(CACHE, key);
const ageOf = path => Date.now() - fs.statSync(path, { throwIfNoEntry: false })?.mtimeMs;
const squeezed = data => zlib.deflateRawSync(data, { level: 1 });

// Whoever asks wants to use it: it stays for another month
function isKept(key) {
  const age = ageOf(placeOf(key));
  if (age > DAY) fs.utimesSync(placeOf(key), new Date(), new Date());
  return !Number.isNaN(age);
}

function newFolder() {
  fs.mkdirSync(CACHE, { recursive: true });
  return fs.mkdtempSync(join(CACHE, 'new-'));
}

// files: { name: data }
function keep(key, files) {
  const making = newFolder();
  for (const [name, data] of Object.entries(files)) fs.writeFileSync(join(making, name), data);
  try {
    fs.renameSync(making, placeOf(key));
  } catch (error) {
    fs.rmSync(making, { recursive: true, force: true });
    if (!isKept(key)) throw error; // else another run was faster, with the same result
  }
}

// ---------- steps on the way to a result, such as one picture of an atlas ----------
let keepsSteps = false; // a maker that is called by itself, as in a test, really does its work
const keepSteps = () => void (keepsSteps = true);
const keyOfStep = (source, input) => hash(versionOf(source) + JSON.stringify(input));

// The bytes that `make`, of the file `source`, gives for this input
async function remembered(source, input, make) {
  if (!keepsSteps) return make();
  const key = keyOfStep(source, input);
  if (isKept(key)) return zlib.inflateRawSync(fs.readFileSync(join(placeOf(key), 'step')), { chunkSize: 1 << 18 });
  const data = await make();
  keep(key, { step: squeezed(data) });
  return data;
}
const isRemembered = (source, input) => isKept(keyOfStep(source, input));

// Once a day: what no run has used for a month, or left unfinished
function clearOld() {
  if (!fs.existsSync(CACHE) || ageOf(placeOf('cleared')) < DAY) return;
  fs.writeFileSync(placeOf('cleared'), '');
  for (const name of fs.readdirSync(CACHE).filter(name => /^(new-\w{6}|[0-9a-f]{64})$/.test(name)))
    if (ageOf(placeOf(name)) > MONTH) fs.rmSync(placeOf(name), { recursive: true, force: true });
}

module.exports = { placeOf, squeezed, isKept, newFolder, keep, keepSteps, remembered, isRemembered, clearOld };
