// What the package and the code must know of one another. It looks at the package that was built last.
const test = require('node:test'),
  assert = require('node:assert'),
  fs = require('fs'),
  { join, relative } = require('path');
const { unpack } = require('../drawing/unpack');
const { ROOT, filesBelow } = require('../sources');
const LANGUAGES = require('../../../content/words/languages');

const PACKAGE = process.env.QUILLAMORE_PACKAGE || join(ROOT, 'build/release/package');

// 'assets/de/figures/guide_parts.png' is asked for as 'figures/guide', and the particles 'steam/steam.prt' as 'steam'
const bare = path =>
  path
    .replace(/^assets\/\w+\//, '')
    .replace(/(_skeleton|_parts)?\.\w+$/, '')
    .replace(/(\/\w+)\1$/, '$1');
// Everybody's files lie in these, so naming the folder names none of them
const COMMON = ['backgrounds', 'sounds', 'spritesheets'];

// All that stands in quotation marks, outside of remarks
const textsIn = files =>
  files
    .map(file => fs.readFileSync(file, 'utf8').replace(/^\s*(\/\/|#include).*/gm, ''))
    .flatMap(text => [...text.matchAll(/"([\w/.,-]+)(?=")/g)].flatMap(([, quoted]) => quoted.split(',')))
    .map(text => bare(text).toLowerCase());

test('Every file of the package is named by the data or by the code', () => {
  const inData = textsIn(fs.readdirSync(PACKAGE).flatMap(name => (name.endsWith('.xml') ? join(PACKAGE, name) : []))),
    inCode = textsIn(filesBelow(join(ROOT, 'src')));
  const trimmed = texts => new Set(texts.map(text => text.replace(/^\/|\/$/g, ''))),
    beginnings = trimmed([...inData, ...inCode.filter(text => text.includes('/'))]),
    pieces = trimmed([...inData, ...inCode]);
  for (const folder of COMMON) beginnings.delete(folder);

  // The app may put a path together of a few pieces, between its words: "games/frog" + "/sounds/" + "hop_" + 2
  const isMadeOf = (path, first, count) =>
    path === '' ||
    (count > 0 &&
      [...path.matchAll(/(?<=[/_])|(?=[/_\d])|$/g)].some(
        ({ index }) =>
          first.has(path.slice(0, index)) && isMadeOf(path.slice(index).replace(/^_?\d*\/?/, ''), pieces, count - 1),
      ));

  const files = filesBelow(join(PACKAGE, 'assets')).map(file => relative(PACKAGE, file));
  assert.deepStrictEqual(
    files.filter(file => !isMadeOf(bare(file).toLowerCase(), beginnings, 4)),
    [],
  );
});

test('The code speaks every language of the content', () => {
  const phrases = fs.readFileSync(join(ROOT, 'src/Platform/Services/Phrases.cpp'), 'utf8');
  assert.deepStrictEqual(
    Object.keys(LANGUAGES).filter(language => !phrases.includes(`{"${language}",`)),
    [],
  );
});

// What is carried hangs above the finger, and more than half of its picture must cover the silhouette's
test('A finger in the middle of a silhouette is near enough, in all puzzles', async () => {
  const tooHigh = [];
  for (const file of filesBelow(join(PACKAGE, 'assets/global/games/puzzles')).filter(file => file.endsWith('.xml')))
    for (const [name, { width, height, data }] of Object.entries(await unpack(file.slice(0, -4)))) {
      if (!/^obj_\d*[02468]$/.test(name)) continue;
      const isSeen = (value, i) => i % 4 === 3 && value > 128,
        [top, bottom] = [data.findIndex(isSeen), data.findLastIndex(isSeen)].map(i => i / 4 / width);
      if ((top + bottom) / 2 < 0.53 * height) tooHigh.push(`${relative(PACKAGE, file)} ${name}`);
    }
  assert.deepStrictEqual(tooHigh, []);
});
