// Home, as its data.xml lays it out: whatever can be tapped is large enough, and has its room to itself.
const test = require('node:test'),
  assert = require('node:assert'),
  fs = require('fs'),
  { join } = require('path'),
  { SaxesParser } = require('saxes');

const [WIDTH, HEIGHT, PAGES] = [768, 1280, 3];
const [SMALLEST, APART] = [110, 6];
const SCREENS = [[768, 1280], [1080, 2340], [1536, 2048]]; // prettier-ignore
// The ground, the painting in its stand, and the pole and the control that lie where language_icon is
const INSIDE = /^(land_\d|painting_frame|flag_pole|language)$/;

// Every element of a folder's data.xml, with its attributes, its tag and the tag of its parent
function elementsOf(folder) {
  const parser = new SaxesParser(),
    [elements, open] = [[], []];
  parser.on('opentag', ({ name: tag, attributes }) => {
    elements.push({ name: tag, ...attributes, tag, parent: open.at(-1) });
    open.push(tag);
  });
  parser.on('closetag', () => open.pop());
  parser.write(fs.readFileSync(join(__dirname, '../../../content', folder, 'data.xml'), 'utf8')).close();
  return elements;
}
const LAND = elementsOf('landscape'),
  BUBBLE = elementsOf('guide').find(({ tag }) => tag === 'bubble');

// Where the app puts an element: it keeps its shape, and its middle goes with the stretched land
function boxOf({ name, tag, parent, x, y, width, height, starting_y }, [across, down]) {
  const scale = Math.min(across, down),
    [w, h] = [width * scale, height * scale],
    box = { name, x: x * across + (width * across - w) / 2, y: y * down + (height * down - h) / 2, w, h };
  if (parent === 'interactive_items_layer') return { ...box, x: box.x - w / 2, y: box.y - h }; // litter stands on its x, y
  if (tag !== 'character_icon') return box;
  const bubble = (BUBBLE.pivot_x - BUBBLE.x) * scale;
  return { ...box, x: box.x - bubble, y: starting_y * HEIGHT * down, w: w + bubble };
}

// Buttons and guide stay on the screen, and the bear comes along; a toy is on its shelf or before it
function thingsOn(page, stretch) {
  const left = page * WIDTH * stretch[0];
  return LAND.filter(({ width, name }) => width && !INSIDE.test(name))
    .map(element => {
      const box = boxOf(element, stretch);
      if (element.parent === 'icons_control') return box;
      return { ...box, x: element.name === 'bear' ? 0 : box.x - left };
    })
    .filter(({ x, w }) => x + w > 0 && x < WIDTH * stretch[0]);
}
const gapBetween = (a, b) => Math.max(a.x - b.x - b.w, b.x - a.x - a.w, a.y - b.y - b.h, b.y - a.y - a.h);

test('At home nothing covers anything else, nor is it cut off', () => {
  const faults = [];
  for (const [width, height] of SCREENS)
    for (let page = 0; page < PAGES; page++) {
      const stretch = [width / WIDTH, height / HEIGHT],
        least = APART * Math.min(...stretch) - 0.01,
        things = thingsOn(page, stretch),
        where = `on screen ${page + 1} of ${width} x ${height}`;
      assert(things.length > 10, `Home is empty ${where}`);
      things.forEach((one, i) => {
        if (one.x < 0 || one.x + one.w > width) faults.push(`${one.name} is cut off ${where}`);
        for (const other of things.slice(i + 1))
          if (gapBetween(one, other) < least) faults.push(`${one.name} touches ${other.name} ${where}`);
      });
    }
  assert.deepStrictEqual(faults, []);
});

test('All that lies in the land is large enough for a finger', () => {
  const small = LAND.filter(({ tag, width, height }) => tag === 'object' && Math.min(width, height) < SMALLEST);
  assert.deepStrictEqual(
    small.map(({ name }) => name),
    [],
  );
});
