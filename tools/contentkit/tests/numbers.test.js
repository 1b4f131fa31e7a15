const test = require('node:test'),
  assert = require('node:assert');
const sharp = require('sharp');
const { madeIn } = require('./made');
const { seen, circle, rect } = require('../drawing/recipes');
const { pen } = require('../../../content/look/pen');
const { face } = require('../../../content/look/face');
const { takenApart } = require('../../../content/pages/takenApart');
const { closeUp } = require('../../../content/numbers/closeUp');
const numbers = require('../makers/numbers');

async function cellsOf(file, cells) {
  // 'RRGGBB' for each cell, '' where there is nothing to paint
  const { data, info } = await sharp(file).raw().toBuffer({ resolveWithObject: true });
  assert.deepStrictEqual([info.width, info.height, info.channels], [cells, cells, 4]);
  return Array.from({ length: cells * cells }, (_, i) =>
    data[4 * i + 3] ? data.toString('hex', 4 * i, 4 * i + 3) : '',
  );
}

test('Every picture has colours that a child can tell apart', async () => {
  const { recipes: pictures, files } = await madeIn('numbers', 'numbers');
  for (const { path, inputs } of pictures) {
    const cells = await cellsOf(files.get(`assets/${path}.png`).copy, inputs.cells);
    const colours = [...new Set(cells)].filter(Boolean).map(colour => seen('#' + colour));
    assert.ok(colours.length >= 4 && colours.length <= (inputs.colours ?? 16), `${path} has ${colours.length} colours`);
    colours.forEach(([light, red, yellow], i) =>
      colours.slice(0, i).forEach(other => {
        assert.ok(
          Math.hypot(light - other[0], red - other[1], yellow - other[2]) > 0.065,
          `${path} has two colours that look alike`,
        );
        assert.ok(Math.abs(light - other[0]) > 0.015, `${path} has two colours that look alike in grey`);
      }),
    );
  }
});

test('Every day of a year has a picture, and no picture comes twice', async () => {
  const { recipes: pictures, files } = await madeIn('numbers', 'numbers'),
    owners = new Map();
  assert.strictEqual(pictures.filter(({ path }) => path.includes('/daily_')).length, 365);
  for (const { path, inputs } of pictures) {
    const cells = String(await cellsOf(files.get(`assets/${path}.png`).copy, inputs.cells));
    assert.ok(!owners.has(cells), `${path} is ${owners.get(cells)} again`);
    owners.set(cells, path);
  }
});

test('The close-up of a page shows the hero larger, and leaves out what is small and stands apart', async () => {
  const [SKY, HERO, HAT, COMPANY, CLUTTER] = ['3fa9f0', 'ffc93c', 'f2516c', '5dc263', '9b6fe0'],
    ball = (x, y, r, colour) => pen()(circle(x, y, r, '#' + colour)),
    page = takenApart(
      pen()(rect(-20, -20, 790, 790, 0, '#' + SKY)) +
        ball(120, 560, 100, HERO) +
        ball(120, 450, 40, HAT) +
        ball(340, 580, 80, COMPANY) +
        ball(330, 420, 40, CLUTTER) +
        face(pen(330, 420, 0.3)),
    );
  const scene = closeUp(page, 675),
    [whole, near] = await Promise.all(
      [page, scene].map(async scene => cellsOf((await numbers.make({ scene, cells: 30 }))['.png'], 30)),
    ),
    area = cells => cells.filter(colour => colour === HERO).length;
  assert.deepStrictEqual(new Set(near), new Set([SKY, HERO, HAT, COMPANY, '4a2b63']), 'and nothing beyond the page');
  assert.ok(area(near) > 2 * area(whole));
  assert.ok(!scene.some(thing => thing.face), 'a face goes with its bearer');
});

test('Small things are kept or tidied away', async () => {
  const block = (x, y, w, h, fill) => rect(x * 50, y * 50, w * 50, h * 50, 0, fill); // in cells, of which a row has 15
  const ground =
    block(0, 0, 5, 15, '#FF9640') +
    block(5, 0, 5, 15, '#3FA9F0') +
    block(10, 0, 2, 15, '#FFF3B8') +
    block(12, 0, 1, 15, '#C93A5B');
  const CASES = [
    ['a lonely cell joins its neighbours', block(2, 4, 1, 1, '#FFFDF7'), { '2 4': 'ff9640' }],
    ['two cells stay', block(2, 4, 1, 2, '#FFFDF7'), { '2 4': 'fffdf7', '2 5': 'fffdf7' }],
    ['an eye gets a second cell', block(2, 4, 1, 1, '#4A2B63'), { '2 4': '4a2b63', '2 5': '4a2b63', '2 6': 'ff9640' }],
    [
      'most of the cell decides',
      block(2, 4, 0.4, 2, '#FFFDF7') + block(6, 4, 0.6, 2, '#FFFDF7'),
      { '2 4': 'ff9640', '6 4': 'fffdf7' },
    ],
    ['a shade nobody sees is no colour of its own', block(2, 4, 2, 2, '#FF9C48'), { '2 4': 'ff9640' }],
    ['nothing there, nothing to paint', '', { '13 4': '', '14 14': '' }],
  ];
  for (const [what, flat, expected] of CASES) {
    const cells = await cellsOf(
      (await numbers.make({ scene: [{ flat: ground + flat, land: true }], cells: 15 }))['.png'],
      15,
    );
    const found = Object.fromEntries(
      Object.keys(expected).map(place => {
        const [x, y] = place.split(' ').map(Number);
        return [place, cells[y * 15 + x]];
      }),
    );
    assert.deepStrictEqual(found, expected, what);
  }
});

test('A face is set cell by cell, and a figure gets a line', async () => {
  const LETTERS = { '4a2b63': '#', ffc93c: '.', fffdf7: 'o', ff8fa0: 'p', '3fa9f0': '~', f2516c: 'r' };
  const sky = pen()(rect(-20, -20, 790, 790, 0, '#3FA9F0')) + pen()(rect(-20, 720, 790, 50, 0, '#5DC263')),
    ball = (wishes, turn = 0) => pen()(circle(375, 375, 290, '#FFC93C')) + face(pen(375, 330, 1.5, turn), wishes);
  const SMILE = ['~#....##....##....#~', '~#..pp........pp..#~', '~#......#..#......#~', '~~#......##......#~~'];
  // prettier-ignore
  const CASES = [
    ['a smile', ball({ mood: 'calm' }), SMILE],
    ['a little tilt leaves it level', ball({ mood: 'calm' }, 7), SMILE],
    ['eyes too small to be shut, and an open mouth', ball({ mood: 'giggle' }), [
      '~#....##....##....#~',
      '~#..pp........pp..#~',
      '~#......####......#~',
      '~~#.....#pp#.....#~~']],
    ['a smile keeps clear of the nose', ball({ nose: '#F2516C' }), [
      '~#....##....##....#~',
      '~#..pp...rr...pp..#~',
      '~#................#~',
      '~~#.....#..#.....#~~']],
    ['a beak', ball({ beak: '#F2516C' }), [
      '~#....##....##....#~',
      '~#..pp..rrrr..pp..#~',
      '~#.......rr.......#~',
      '~~#..............#~~']],
    ['what is covered stays hidden', ball({ mood: 'calm' }) + pen()(rect(190, 385, 370, 120, 0, '#F2516C')), [
      '~#....##....##....#~',
      '~#...rrrrrrrrrr...#~',
      '~#...rrrrrrrrrr...#~',
      '~~#..rrrrrrrrrr..#~~']],
  ];
  for (const [what, drawing, expected] of CASES) {
    const cells = await cellsOf((await numbers.make({ scene: takenApart(sky + drawing), cells: 20 }))['.png'], 20),
      row = y =>
        cells
          .slice(y * 20, y * 20 + 20)
          .map(colour => LETTERS[colour] || '?')
          .join('');
    assert.deepStrictEqual([9, 10, 11, 12].map(row), expected, what);
  }
});
