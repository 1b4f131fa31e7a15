// One of the threads that run the makers. A maker is makers/KIND.js:
//
//   exports.make = async (inputs, { name, folder }) => ({ '.png': Buffer, '.xml': Buffer });   // by suffix of the path
//   exports.check = inputs => { throw Error('what is wrong') };                          // optional, while the recipe is read
//
// inputs is plain data; name the last part of the path; folder is an empty one for files on the way, gone afterwards.
const fs = require('fs'),
  { join } = require('path'),
  { parentPort, workerData: cache } = require('worker_threads');

parentPort.on('message', async ({ kind, name, inputs, kept }) => {
  const making = fs.mkdtempSync(join(cache, 'new-')),
    folder = join(making, 'folder'),
    result = join(making, 'result');
  let reason;
  try {
    fs.mkdirSync(folder);
    fs.mkdirSync(result);
    const files = Object.entries(await require(`./makers/${kind}`).make(JSON.parse(inputs), { name, folder }));
    if (!files.length) throw Error('The maker made nothing');
    for (const [suffix, data] of files) fs.writeFileSync(join(result, suffix), data);
    keep(result, kept);
  } catch (error) {
    reason = error.name === 'Error' ? error.message : error.stack || String(error); // where a maker itself is wrong, the stack tells
  }
  fs.rmSync(making, { recursive: true, force: true });
  parentPort.postMessage(reason);
});

function keep(result, kept) {
  try {
    fs.renameSync(result, kept);
  } catch (error) {
    if (!fs.existsSync(kept)) throw error; // else another run was faster, with the same result
  }
}
