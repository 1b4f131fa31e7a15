const test = require('node:test'),
  assert = require('node:assert');
const fs = require('fs'),
  os = require('os'),
  { join } = require('path');
const atlas = require('../makers/atlas');
const { pixels } = require('../drawing/render');
const { unpack } = require('../drawing/unpack');

test('Packed pictures come back pixel by pixel', async context => {
  const folder = fs.mkdtempSync(join(os.tmpdir(), 'atlas-'));
  context.after(() => fs.rmSync(folder, { recursive: true }));

  // 60 pictures of all shapes and shades, each with a transparent border of its own
  const random = seed => () => (seed = (seed * 16807) % 2147483647) / 2147483647,
    next = random(7),
    pictures = {};
  for (let i = 0; i < 60; i++) {
    const w = 3 + Math.floor(next() * 90),
      h = 3 + Math.floor(next() * 90),
      data = Buffer.alloc(w * h * 4);
    for (let y = i % 3; y < h - (i % 2); y++)
      for (let x = i % 2; x < w - (i % 3); x++) data.writeUInt32BE(((next() * 0xffffff00) | 1) >>> 0, (y * w + x) * 4);
    pictures['picture' + i] = { pixels: data.toString('base64'), w, h };
  }
  for (const [suffix, data] of Object.entries(await atlas.make(pictures, { name: 'many' })))
    fs.writeFileSync(join(folder, 'many' + suffix), data);

  const unpacked = await unpack(join(folder, 'many'));
  for (const [name, { pixels, w, h }] of Object.entries(pictures))
    assert.deepStrictEqual(unpacked[name], { width: w, height: h, data: Buffer.from(pixels, 'base64') }, name);
});

test('Large layers get a larger sheet, and equal frames one place', async () => {
  const layer = fill => ({ svg: `<rect width="1100" height="1100" fill="${fill}"/>`, w: 1100, h: 1100 });
  const made = await atlas.make({ far: layer('red'), near: layer('blue'), again: layer('red') }, { name: 'layers' });
  const [far, near, again] = made['.xml'].match(/x="\d+" y="\d+"/g);
  assert.notStrictEqual(far, near);
  assert.strictEqual(far, again);
});

test('Words are drawn in every alphabet of the app', () => {
  // a letter that the font lacks would silently be left out
  const widthOf = text => {
    const { width, data } = pixels(
      `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="50"><text x="5" y="40" font-size="40">${text}</text></svg>`,
    );
    return Math.max(...data.map((value, i) => (i % 4 === 3 && value ? (i >> 2) % width : 0)));
  };
  for (const letter of 'AzÄßñéçãœйЖщЁ') assert.ok(widthOf('o' + letter) > widthOf('o') + 5, letter);
});

test('A drawing that its frame cuts off is refused, by name and side', async () => {
  const inFrame = (svg, more) => atlas.make({ sun: { svg, w: 40, h: 40, ...more } }, { name: 'sky' }),
    sun = (x, y) => `<circle cx="${x}" cy="${y}" r="18"/>`;
  await assert.rejects(inFrame(sun(20, 28)), /^Error: sun is cut off at the bottom\./);
  await assert.rejects(inFrame(sun(34, 12), { beyond: 'right' }), /at the top\./);

  await inFrame(sun(20, 28), { beyond: 'bottom' });
  await inFrame(sun(20, 22)); // it only touches
  await inFrame('<rect y="25" width="50" height="50"/>', { beyond: 'right' }); // a meadow goes on below
  await inFrame(sun(766, 20), { w: 768 }); // as wide as the stage
});
