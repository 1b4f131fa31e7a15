const test = require('node:test'),
  assert = require('node:assert');
const { difference } = require('../drawing/recipes');
const { draw } = require('../drawing/pictures');
const { PAINTS, PICTURES } = require('../../../content/coloring_tools/paints');

const hex = ({ width, data }, x, y) =>
  '#' + data.toString('hex', (y * width + x) * 4, (y * width + x) * 4 + 3).toUpperCase();
const pairs = list => list.flatMap((one, i) => list.slice(i + 1).map(other => [one, other]));
const drawn = prefix =>
  Object.keys(PICTURES)
    .filter(name => name.startsWith(prefix))
    .sort()
    .map(name => draw(PICTURES[name]));

test('A child can tell all paints apart', () => {
  for (const [one, other] of pairs(PAINTS))
    assert.ok(difference(one, other) > 0.06, `${one} looks like ${other}: ${difference(one, other)}`);
});

test('A bucket shows its paint, and nothing else, where the app reads it', () => {
  const shown = drawn('pan_').map(bucket =>
    hex(bucket, Math.floor(bucket.width / 2), Math.floor((bucket.height * 125) / 181)),
  );
  assert.deepStrictEqual(shown, PAINTS);
});

test('The painting knows every pattern by its first pixel', () => {
  const first = drawn('pattern_').map(pattern => hex(pattern, 0, 0)),
    codes = [...first, ...PAINTS];
  assert.strictEqual(
    new Set(codes).size,
    codes.length,
    'Two begin alike: ' + codes.filter((code, i) => codes.indexOf(code) < i),
  );
  assert.strictEqual(first.length, 25);
});
