// Joins screenshots, or the pictures of a finished atlas, into one small sheet with their names:
//
//   node tools/contentkit/contact.js start.png won.png lost.png sheet.png
//   node tools/contentkit/contact.js build/release/package/assets/global/spritesheets/coins sheet.png
const fs = require('fs'),
  { basename } = require('path'),
  sharp = require('sharp');
const { contactSheet } = require('./drawing/contactSheet');
const { unpack } = require('./drawing/unpack');

const LARGEST = 640; // four screens in a row

async function picturesIn(path) {
  if (!/\.(png|jpg)$/.test(path))
    return Object.entries(await unpack(path)).map(([name, picture]) => ({ name, ...picture }));
  const { data, info } = await sharp(path).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  return [{ name: basename(path), width: info.width, height: info.height, data }];
}

const paths = process.argv.slice(2),
  file = paths.pop();
if (!paths.length) {
  console.error('Usage: node contact.js PICTURE_OR_ATLAS... SHEET.png');
  process.exit(2);
}
Promise.all(paths.filter(path => path !== file).map(picturesIn))
  .then(found => contactSheet(found.flat(), LARGEST))
  .then(sheet => fs.writeFileSync(file, sheet));
