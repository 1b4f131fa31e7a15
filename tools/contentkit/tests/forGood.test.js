// It looks at the package that was built last.
const test = require('node:test'),
  assert = require('node:assert'),
  fs = require('fs'),
  { join } = require('path'),
  { SaxesParser } = require('saxes');
const { ROOT } = require('../sources');
const forGood = require('./forGood');

const PACKAGE = process.env.QUILLAMORE_PACKAGE || join(ROOT, 'build/release/package');
const SELLER = /^(animation_activity|decor_selector|\w+_(scene|selection))$/;

function inPackage() {
  const found = { pages: [], numbered: {}, days: 0, stickers: 0, movingStickers: 0, awards: 0, prices: {} },
    open = [],
    parser = new SaxesParser();
  const within = name => open.find(element => element.name === name);
  parser.on('opentag', element => {
    const { name, attributes: its } = element;
    open.unshift(element);
    if (name === 'image' && within('paint_images')) found.pages.push(its.file.match(/(\w+)\.png/)[1]);
    if (name === 'category' && its.type !== 'daily') found.numbered[its.name] = [];
    if (name === 'image' && within('category')) found.numbered[within('category').attributes.name].push(its.name);
    if (name === 'decor_selector') found.stickers = Number(its.num_images);
    if (name === 'awards_selector') found.awards = Number(its.num_images);
    if (name === 'skelda_animation' && within('animated_stickers_selector')) found.movingStickers++;
    if (name === 'asset' && its.type === 'coins') {
      const seller = open.find(element => SELLER.test(element.name)),
        key = seller.attributes.unique_id || seller.attributes.id || seller.name;
      (found.prices[key] = found.prices[key] || {})[its.name] = Number(its.price);
    }
  });
  parser.on('closetag', () => open.shift());
  parser.write(fs.readFileSync(join(PACKAGE, 'data.xml'), 'utf8')).close();
  found.days = fs.readdirSync(join(PACKAGE, 'assets/global/numbers/cat_new')).length;
  return found;
}

test('What children own keeps its number, its name and its price', () => {
  const present = inPackage();
  for (const kind in forGood)
    assert.deepStrictEqual(present[kind], forGood[kind], `Only add to forGood.js, and only at the end: ${kind}`);
});
