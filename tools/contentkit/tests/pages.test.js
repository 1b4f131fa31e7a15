const test = require('node:test'),
  assert = require('node:assert');
const fs = require('fs'),
  { join } = require('path'),
  sharp = require('sharp');
const { CONTENT, madeIn } = require('./made');
const NUMBERED = require('../../../content/pages/numbers');
const page = require('../makers/page');

const SIZE = 750,
  INK = 0x4a2b63;
const FINGER = 13; // pixels: the side of a square that has room in every region

async function open(file) {
  // gives each pixel's colour as a number
  const { data, info } = await sharp(file).removeAlpha().raw().toBuffer({ resolveWithObject: true });
  assert.deepStrictEqual([info.width, info.height], [SIZE, SIZE]);
  const pixels = new Uint32Array(SIZE * SIZE);
  for (let i = 0; i < pixels.length; i++) pixels[i] = (data[3 * i] << 16) | (data[3 * i + 1] << 8) | data[3 * i + 2];
  return pixels;
}

// Taps every white pixel that is not filled yet, as a child would
function fillAll(pixels) {
  const region = new Uint16Array(SIZE * SIZE),
    open = new Uint32Array(SIZE * SIZE);
  let count = 0;
  for (let tapped = 0; tapped < pixels.length; tapped++)
    if (pixels[tapped] === 0xffffff && !region[tapped]) {
      let last = 0;
      const reach = i => {
        if (pixels[i] === 0xffffff && !region[i]) {
          region[i] = count;
          open[last++] = i;
        }
      };
      count++;
      reach(tapped);
      while (last) {
        const i = open[--last],
          x = i % SIZE;
        if (x) reach(i - 1);
        if (x < SIZE - 1) reach(i + 1);
        if (i >= SIZE) reach(i - SIZE);
        if (i < SIZE * (SIZE - 1)) reach(i + SIZE);
      }
    }
  return { region, count };
}

function largestSquares({ region, count }) {
  // the side of the largest square within each region
  const side = new Uint16Array(SIZE * SIZE),
    largest = new Uint16Array(count + 1);
  for (let i = 0; i < region.length; i++) {
    const here = region[i],
      left = i - 1,
      up = i - SIZE,
      goesOn = i % SIZE && up >= 0 && region[left] === here && region[up] === here && region[up - 1] === here;
    side[i] = goesOn ? Math.min(side[left], side[up], side[up - 1]) + 1 : 1;
    if (side[i] > largest[here]) largest[here] = side[i];
  }
  return largest;
}

function leaks({ region }) {
  // two regions that touch at a corner, where a fill that looks diagonally would slip through
  return region.findIndex(
    (here, i) =>
      i % SIZE &&
      i >= SIZE &&
      ((here && region[i - SIZE - 1] && here !== region[i - SIZE - 1]) ||
        (region[i - 1] && region[i - SIZE] && region[i - 1] !== region[i - SIZE])),
  );
}

test('Every region of every page can be filled with a finger', async () => {
  const { files } = await madeIn('pages', 'page');
  const numbered = NUMBERED.map(name => `assets/global/coloring/${name}.png`);
  assert.deepStrictEqual([...files.keys()].filter(name => name.endsWith('.png')).sort(), [...numbered].sort());

  for (const name of numbered) {
    const pixels = await open(files.get(name).copy),
      filled = fillAll(pixels),
      [, ...squares] = largestSquares(filled),
      [, ink] = largestSquares({ region: pixels.map(colour => colour === INK), count: 1 });
    assert.ok(filled.count >= 15 && filled.count <= 35, `${name} has ${filled.count} regions`);
    assert.ok(Math.min(...squares) >= FINGER, `${name} has a region with room for ${Math.min(...squares)} pixels only`);
    assert.strictEqual(leaks(filled), -1, `${name} leaks`);
    assert.ok(ink < 40, `${name} has a black square of ${ink} pixels`);

    // The magic wand knows a point in each region, and its colour
    const magic = fs.readFileSync(files.get(name.replace('.png', '.data.xml')).copy, 'utf8'),
      [first] = magic.split('</pixels_group>');
    const points = [...first.matchAll(/x="(\d+)" y="(\d+)" colors="0x[\dA-F]{6}"/g)].map(
      ([, x, y]) => filled.region[y * SIZE + Number(x)],
    );
    assert.deepStrictEqual(
      points.sort((a, b) => a - b),
      Array.from({ length: filled.count }, (_, i) => i + 1),
      name,
    );
    assert.match(magic, new RegExp(`<image_info id="${numbered.indexOf(name) + 1}">`));
  }
});

test('A page with a price is the last card on its page of the gallery, and the first three are free', () => {
  let data = '';
  require(join(CONTENT, 'pages/recipes'))({ page() {}, cards() {}, addData: xml => (data += xml) });
  const cards = [...data.matchAll(/<section id="(\d+)" priority="(\d+)"/g)]
      .sort((a, b) => a[2] - b[2])
      .map(([, id]) => id),
    gallery = fs.readFileSync(join(CONTENT, 'gallery/data.xml'), 'utf8'),
    [, rows, columns] = gallery.match(/num_rows="(\d+)" num_cols="(\d+)"/),
    priced = [...gallery.matchAll(/<asset name="(\d+)"/g)].map(([, id]) => id);
  assert.ok(priced.length > 0);
  assert.deepStrictEqual(
    priced,
    priced.map((_, i) => cards[(i + 4) * rows * columns - 1]),
  );
});

const field = (x, y, size, fill) => ({
  flat: `<rect x="${x}" y="${y}" width="${size}" height="${size}" fill="${fill}"/>`,
});
const tiles = count =>
  Array.from({ length: count }, (_, i) => field((i % 4) * 190, Math.floor(i / 4) * 190, 180, '#93D957'));

test('What a child could not colour stops the build', async () => {
  const CASES = [
    ['an ordinary page', tiles(16), undefined],
    ['almost nothing to do', tiles(8), /has 9 regions instead of 15 to 35/],
    ['a black blot', [...tiles(16), field(300, 300, 80, '#4A2B63')], /ink at \(3\d\d, 3\d\d\) is a large black blot/],
  ];
  for (const [what, scene, reason] of CASES) {
    const outcome = await page.make({ scene }).then(
      () => undefined,
      error => error.message,
    );
    if (reason) assert.match(outcome, reason, what);
    else assert.strictEqual(outcome, undefined, what);
  }
});

test('A detail too small for a finger joins its drawing, and eyes stay ink', async () => {
  const scene = tiles(16);
  scene[0].flat +=
    '<circle cx="60" cy="60" r="10" fill="#FF8FA0"/><circle cx="120" cy="60" r="10" fill="#4A2B63"/><circle cx="90" cy="130" r="30" fill="#FF8FA0"/>';
  const pixels = await open((await page.make({ scene }))['.png']),
    at = (x, y) => pixels[y * SIZE + x],
    { region } = fillAll(pixels);
  assert.strictEqual(region[60 * SIZE + 60], region[20 * SIZE + 90], 'the small pink spot');
  assert.strictEqual(at(120, 60), INK, 'the eye');
  assert.notStrictEqual(region[130 * SIZE + 90], region[20 * SIZE + 90], 'the large pink spot');
});

test('A face keeps the lights of its eyes, is no region, and hides behind what lies in front of it', async () => {
  const eye = x => ({
      face: `<circle cx="${x}" cy="90" r="34" fill="#4A2B63"/><circle cx="${x}" cy="90" r="16" fill="#fff"/>`,
    }),
    scene = [...tiles(16), eye(90), eye(280), field(230, 40, 100, '#FF8FA0')];
  const pixels = await open((await page.make({ scene }))['.png']),
    at = (x, y) => pixels[y * SIZE + x];
  assert.strictEqual(at(115, 90), INK);
  assert.ok(at(90, 90) > 0xf00000 && at(90, 90) !== 0xffffff, 'the light');
  assert.strictEqual(at(305, 90), 0xffffff, 'the covered eye');
  assert.strictEqual(fillAll(pixels).count, 17, 'the tiles and the cover');
});
