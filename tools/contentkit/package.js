// The folder that the app runs from. Files appear whole or not at all, and keep their times while they stay the same.
const fs = require('fs'),
  { dirname, join } = require('path');

class Package {
  // .contents.json remembers what we wrote, so that nothing else is ever removed
  constructor(folder) {
    this.folder = folder;
    this.contents = this.read('.contents.json') || { files: {} };
  }

  isMadeFrom(sources) {
    // and nobody has touched it since
    const { files } = this.contents;
    return this.contents.sources === sources && Object.keys(files).every(name => files[name] === this.stamp(name));
  }

  // files: Map of a path to { copy: a file } or { text }
  write(files, sources) {
    const names = [...files.keys()],
      gone = Object.keys(this.contents.files).filter(name => !files.has(name));
    this.remember([...gone, ...names]); // first, in case we are ended on the way
    for (const [name, { copy, text }] of files)
      if (!this.isCopyOf(name, copy)) this.put(name, copy ? fs.readFileSync(copy) : Buffer.from(text));
    for (const name of gone) this.remove(name);
    this.remember(names, sources, Object.fromEntries([...files].map(([name, { copy }]) => [name, copy])));
  }

  // What lies in the cache never changes, so its path is enough to tell
  isCopyOf(name, copy) {
    return copy && this.contents.origins?.[name] === copy && this.contents.files[name] === this.stamp(name);
  }

  put(name, data) {
    const path = join(this.folder, name),
      present = fs.statSync(path, { throwIfNoEntry: false });
    if (present && present.size === data.length && fs.readFileSync(path).equals(data)) return;
    const unfinished = join(this.folder, '.unfinished');
    fs.mkdirSync(dirname(path), { recursive: true });
    fs.writeFileSync(unfinished, data);
    fs.renameSync(unfinished, path);
  }

  remove(name) {
    fs.rmSync(join(this.folder, name), { force: true });
    for (let folder = dirname(name); folder !== '.'; folder = dirname(folder)) {
      const path = join(this.folder, folder);
      if (fs.existsSync(path) && !fs.readdirSync(path).length) fs.rmdirSync(path);
    }
  }

  remember(names, sources, origins) {
    const files = Object.fromEntries(names.map(name => [name, this.stamp(name)]));
    this.put('.contents.json', Buffer.from(JSON.stringify({ sources, files, origins }, null, 1)));
  }

  stamp(name) {
    const file = fs.statSync(join(this.folder, name), { throwIfNoEntry: false });
    return file ? `${file.size} ${file.mtimeMs}` : 'missing';
  }

  read(name) {
    const path = join(this.folder, name);
    return fs.existsSync(path) && JSON.parse(fs.readFileSync(path));
  }
}

module.exports = { Package };
