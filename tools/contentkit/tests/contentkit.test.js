const test = require('node:test'),
  assert = require('node:assert');
const fs = require('fs'),
  os = require('os'),
  { dirname, join } = require('path'),
  { spawn, spawnSync } = require('child_process');
const { filesBelow } = require('../sources');

const KIT = join(__dirname, '../contentkit.js');
const dot = colour => `{ svg: '<circle cx="8" cy="8" r="6" fill="${colour}"/>', w: 16, h: 16 }`;
const recipe = calls => `module.exports = kit => {\n${calls}\n};\n`;

// A folder with content, a cache and a package of its own
function workplace(context, content) {
  const root = fs.realpathSync(fs.mkdtempSync(join(os.tmpdir(), 'contentkit-')));
  context.after(() => fs.rmSync(root, { recursive: true, force: true }));
  const write = (name, text) => {
    const file = join(root, 'content', name);
    fs.mkdirSync(dirname(file), { recursive: true });
    fs.writeFileSync(file, text);
  };
  for (const name in content) write(name, content[name]);
  const command = [KIT, join(root, 'package'), '--jobs', '2', '--content', join(root, 'content')];
  const options = { encoding: 'utf8', env: { ...process.env, QUILLAMORE_CACHE: join(root, 'cache') } };
  return { root, write, run: () => spawnSync('node', command, options), start: () => spawn('node', command, options) };
}
function contents(root) {
  // { path: [text, time] }
  const folder = join(root, 'package');
  return Object.fromEntries(
    filesBelow(folder)
      .filter(file => !file.includes('/.'))
      .sort()
      .map(file => [file.slice(folder.length + 1), [fs.readFileSync(file, 'latin1'), fs.statSync(file).mtimeMs]]),
  );
}

test('A fault stops the build and says where to look', async context => {
  const CASES = [
    [
      'a path outside the package',
      { 'a/recipes.js': recipe(`kit.picture('../a', ${dot('red')});`) },
      /a\/recipes\.js:2: '\.\.\/a' should be a path/,
    ],
    [
      'a kind that nobody makes',
      { 'a/recipes.js': recipe(`kit.statue('global/a', {});`) },
      /a\/recipes\.js:2: kit\.statue is not a function/,
    ],
    [
      'broken JavaScript',
      { 'a/recipes.js': 'module.exports = kit => {\n  kit.picture(;\n};' },
      /a\/recipes\.js:2: Unexpected token/,
    ],
    [
      'a function that Debian 12 does not know',
      { 'a/recipes.js': recipe(`  [kit].toReversed();`) },
      /a\/recipes\.js:2: \[kit\]\.toReversed is not a function/,
    ],
    [
      'a number that went missing',
      { 'a/recipes.js': recipe(`\nkit.picture('global/a', { svg: '<path d="M' + 0 / 0 + ' 4"/>', w: 9, h: 9 });`) },
      /a\/recipes\.js:3: A number is missing in <path d="MNaN 4"\/>/,
    ],
    [
      'a helper that fails',
      {
        'a/recipes.js': recipe(`kit.atlas('global/a', require('./parts')());`),
        'a/parts.js': '\nmodule.exports = () => { throw Error("no such part"); };',
      },
      /a\/parts\.js:2 \(for .*a\/recipes\.js:2\): no such part/,
    ],
    [
      'a maker that fails',
      { 'a/recipes.js': recipe(`kit.atlas('global/a', { ghost: { svg: '<g/>', w: 9, h: 9 } });`) },
      /a\/recipes\.js:2: atlas global\/a: Nothing can be seen in ghost/,
    ],
    [
      'too much for one atlas',
      {
        'a/recipes.js': recipe(
          `const wall = { svg: '<rect width="4200" height="9"/>', w: 4200, h: 9 };\nkit.atlas('global/a', { wall });`,
        ),
      },
      /a\/recipes\.js:3: .*too much for one atlas/,
    ],
    [
      'two results of one name',
      {
        'a/recipes.js': recipe(`kit.picture('global/a', ${dot('red')});`),
        'b/recipes.js': recipe(`\nkit.picture('global/a', ${dot('blue')});`),
      },
      /b\/recipes\.js:3: assets\/global\/a\.png is made by .*a\/recipes\.js:2 too/,
    ],
    ['a folder too deep', { 'games/a/b/c/data.xml': '<game/>' }, /c\/data\.xml: This is only read in/],
    ['a misspelt data.xml', { 'games/a/date.xml': '<game/>' }, /date\.xml: A game brings data\.xml/],
    ['a misspelt recipes.js', { 'games/a/recipe.js': '' }, /recipe\.js: There is no recipes\.js/],
    ['a finished picture', { 'games/a/frog.png': '' }, /frog\.png: The kit reads no such file/],
    [
      'one picture added twice',
      Object.fromEntries(
        ['a', 'b'].map(name => [`${name}/recipes.js`, recipe(`kit.addPictures('global/a', { dot: ${dot('red')} });`)]),
      ),
      /b\/recipes\.js:2: global\/a has a picture dot already/,
    ],
    ['malformed data', { 'a/data.xml': '<game>\n  <scenes>\n</game>' }, /a\/data\.xml:3: unexpected close tag/],
  ];
  for (const [what, content, message] of CASES) {
    const { root, run } = workplace(context, content),
      { status, stderr } = run();
    assert.strictEqual(status, 1, what);
    assert.match(stderr, message, what);
    assert.ok(!fs.existsSync(join(root, 'package')), what);
  }
});

test('Games bring their parts of data.xml, of its variants and of a common atlas', context => {
  const card = name => `kit.addPictures('global/cards', { 'card/${name}': ${dot('red')} });
    kit.addData('<game><cards><card id="${name}"/></cards></game>');`;
  const { root, run } = workplace(context, {
    'home/plain.xml': '<game><door/></game>',
    'menus/recipes.js': recipe(`kit.atlas('global/cards', { peg: ${dot('grey')} });`),
    'games/frog/recipes.js': recipe(card('frog')),
    'games/frog/plain.xml': '<game><pond/></game>',
    'games/puzzles/farm/recipes.js': recipe(card('farm')),
    'games/puzzles/farm/data.xml': '<game><cow/></game>',
  });
  assert.strictEqual(run().stderr, '');
  const found = (file, pattern) => contents(root)[file][0].match(pattern).sort().join(' ');
  assert.strictEqual(found('assets/global/cards.xml', /(?<=name=")[^"]+/g), 'card/farm card/frog peg');
  assert.strictEqual(found('data.xml', /(?<=[<"])(frog|farm|cow|door|pond)/g), 'cow farm frog');
  assert.strictEqual(found('plain.xml', /(?<=[<"])(frog|farm|cow|door|pond)/g), 'cow door farm frog pond');
});

test('One changed recipe makes one result, and the others keep their times', context => {
  const { root, write, run } = workplace(context, {
    'a/recipes.js': recipe(`kit.picture('global/red', ${dot('red')});\nkit.picture('en/old', ${dot('grey')});`),
    'b/recipes.js': recipe(`kit.picture('global/blue', ${dot('blue')});`),
  });
  run();
  const before = contents(root);
  fs.writeFileSync(join(root, 'package/mine.txt'), 'not made by the kit');
  write('a/recipes.js', recipe(`kit.picture('global/red', ${dot('orange')});`));
  assert.strictEqual(run().stdout, '[1/1] picture global/red\n');

  const { 'mine.txt': mine, ...after } = contents(root);
  assert.deepStrictEqual(Object.keys(after), ['NOTICE', 'assets/global/blue.png', 'assets/global/red.png']);
  assert.notStrictEqual(after['assets/global/red.png'][0], before['assets/global/red.png'][0]);
  assert.deepStrictEqual(after['assets/global/blue.png'], before['assets/global/blue.png']);
  assert.ok(!fs.existsSync(join(root, 'package/assets/en')));

  fs.writeFileSync(join(root, 'package/assets/global/blue.png'), 'damaged');
  assert.strictEqual(run().stdout, '');
  assert.strictEqual(contents(root)['assets/global/blue.png'][0], before['assets/global/blue.png'][0]);
});

test('A folder is read again when anything it needs has changed, and only then', context => {
  const telling = (name, colour) =>
    `console.log('read ${name}');\n` + recipe(`kit.picture('global/${name}', ${dot(`' + ${colour} + '`)});`);
  const content = {
    'look/paints.js': `module.exports = require('./red');`,
    'look/red.js': `module.exports = 'red';`,
    'look/stored.js': `module.exports = require('./colour.json');`,
    'look/colour.json': '"blue"',
    'games/a/recipes.js': telling('a', `require('../../look/paints')`),
    'games/b/recipes.js': telling('b', `require('../../look/paints')`),
    'games/c/recipes.js': telling('c', `require('../../look/stored')`),
    'games/d/recipes.js': telling('d', `require('../../look/stored')`),
    'games/e/recipes.js': telling('e', `require('../../look/stored')`),
  };
  const { root, write, run } = workplace(context, content);
  run();
  const first = contents(root);
  const CASES = [
    ['its own file', 'games/a/recipes.js', content['games/a/recipes.js'] + '// again', 'a', ''],
    ['what its helper requires', 'look/red.js', `module.exports = 'pink';`, 'ab', 'ab'],
    ['the data that its helper requires', 'look/colour.json', '"green"', 'cde', 'abcde'],
    ['a state that was there before', 'look/colour.json', '"blue"', '', 'ab'],
    ['data alone', 'games/a/data.xml', '<game/>', '', 'ab'],
  ];
  for (const [what, file, text, read, changed] of CASES) {
    write(file, text);
    assert.strictEqual((run().stdout.match(/(?<=read )\w/g) || []).sort().join(''), read, what);
    const differs = name => contents(root)[`assets/global/${name}.png`][0] !== first[`assets/global/${name}.png`][0];
    assert.strictEqual([...'abcde'].filter(differs).join(''), changed, what);
  }
});

test('Of a changed atlas only the changed picture is drawn', context => {
  const atlas = colour =>
    recipe(`kit.atlas('global/a', { one: ${dot('red')}, two: ${dot('blue')}, three: ${dot(colour)} });`);
  const { root, write, run } = workplace(context, { 'a/recipes.js': atlas('green') });
  const drawn = () =>
    filesBelow(join(root, 'cache'))
      .filter(file => file.endsWith('/step'))
      .map(file => fs.statSync(file).ino);
  run();
  const before = drawn();
  write('a/recipes.js', atlas('pink'));
  run();
  assert.strictEqual(before.length, 3);
  assert.strictEqual(drawn().filter(file => !before.includes(file)).length, 1);
});

test('Ended at any moment, the next run finishes the work', async context => {
  const content = {
    'a/recipes.js': recipe(
      `for (let i = 0; i < 40; i++) kit.picture('global/' + i, { svg: '<circle r="' + (150 + i) + '"/>', x: -200, y: -200, w: 400, h: 400 });`,
    ),
  };
  const disturbed = workplace(context, content),
    calm = workplace(context, content);
  for (const milliseconds of [150, 200, 250, 300, 350, 400]) {
    const process = disturbed.start(),
      ended = new Promise(resolve => process.on('exit', resolve));
    setTimeout(() => process.kill('SIGKILL'), milliseconds);
    await ended;
  }
  const texts = ({ root, run }) => {
    assert.strictEqual(run().status, 0);
    return Object.entries(contents(root)).map(([name, [text]]) => [name, text]);
  };
  assert.deepStrictEqual(texts(disturbed), texts(calm));
});
