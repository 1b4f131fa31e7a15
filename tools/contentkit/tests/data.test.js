const test = require('node:test'),
  assert = require('node:assert');
const { mergeData } = require('../data');

const merge = texts =>
  mergeData(texts.map((text, i) => ({ text, file: `${'abc'[i]}/data.xml` })))
    .replace(/<\?.*\?>|<!--.*-->/g, '')
    .replace(/\n */g, '');

test('The parts of data.xml become one', () => {
  const CASES = [
    [
      'a later part leaves an element out',
      [
        '<game><scenes><home/><menu><card/></menu></scenes></game>',
        '<game><scenes><menu leave_out="true"/></scenes></game>',
      ],
      '<game><scenes><home/></scenes></game>',
    ],
    [
      'attributes are united',
      ['<game width="768"/>', '<game width="768" height="1280"/>'],
      '<game width="768" height="1280"/>',
    ],
    [
      'what exists once is united',
      [
        '<game><scenes><start loud="1"><sounds><sound name="a"/></sounds></start></scenes></game>',
        '<game><scenes><start><sounds/><grid/></start><share/></scenes></game>',
      ],
      '<game><scenes><start loud="1"><sounds><sound name="a"/></sounds><grid/></start><share/></scenes></game>',
    ],
    [
      'lists grow, also by one',
      [
        '<game><languages><language name="en"/></languages></game>',
        '<game><languages><language name="de"/></languages></game>',
      ],
      '<game><languages><language name="en"/><language name="de"/></languages></game>',
    ],
    [
      'equal ids are united',
      [
        '<game><scenes><play><games><toy id="frog" lives="3"/><toy id="bee"/></games></play></scenes></game>',
        '<game><scenes><play><games><toy id="frog"><pond/></toy></games></play></scenes></game>',
      ],
      '<game><scenes><play><games><toy id="frog" lives="3"><pond/></toy><toy id="bee"/></games></play></scenes></game>',
    ],
    [
      'a unique_id counts more than an id',
      [
        '<game><games><toy id="car" unique_id="red"/></games></game>',
        '<game><games><toy id="car" unique_id="blue"/></games></game>',
      ],
      '<game><games><toy id="car" unique_id="red"/><toy id="car" unique_id="blue"/></games></game>',
    ],
    [
      'an element is listed a second time',
      [
        '<game><bonus><toy id="frog" copy_of="play"/></bonus><zoo><toy id="frog" lives="1"/></zoo></game>',
        '<game><play><toy id="bee"/><toy id="frog" lives="3"><pond/></toy></play></game>',
      ],
      '<game><bonus><toy id="frog" lives="3"><pond/></toy></bonus><zoo><toy id="frog" lives="1"/></zoo>' +
        '<play><toy id="bee"/><toy id="frog" lives="3"><pond/></toy></play></game>',
    ],
    [
      'a folder may come first',
      ['<game><b/></game>', '<game order="-1"><a/></game>', '<game order="1"><c/></game>'],
      '<game><a/><b/><c/></game>',
    ],
    [
      'signs stay what they are',
      ['<game><a text="&lt;&quot;&amp;&#10;é"/></game>'],
      '<game><a text="&#60;&#34;&#38;&#10;é"/></game>',
    ],
  ];
  for (const [what, files, merged] of CASES) assert.strictEqual(merge(files), merged, what);
});

test('Makers add to what is written', () => {
  const points = id => `<game><scenes><paint><magic><page id="${id}"><point/></page></magic></paint></scenes></game>`;
  assert.strictEqual(
    merge([points(1), points(2)]),
    '<game><scenes><paint><magic><page id="1"><point/></page><page id="2"><point/></page></magic></paint></scenes></game>',
  );
});

test('Two values for one attribute are an error that names both places', () => {
  assert.throws(
    () => merge(['<game>\n<game_utils coins="5"/></game>', '<game>\n\n<game_utils coins="7"/></game>']),
    error =>
      /coins="7" here, but coins="5" in .*a\/data\.xml:2/.test(error.message) && /b\/data\.xml:3/.test(error.where),
  );
});
