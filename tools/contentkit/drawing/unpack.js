// Takes an atlas apart again: { name: { width, height, data } }, each picture with its transparent borders.
const fs = require('fs'),
  sharp = require('sharp');

async function unpack(path) {
  // without .png or .xml
  const { data: sheet, info } = await sharp(path + '.png')
      .ensureAlpha()
      .raw()
      .toBuffer({ resolveWithObject: true }),
    pictures = {};
  for (const [row] of fs.readFileSync(path + '.xml', 'utf8').matchAll(/<picture [^>]*>/g)) {
    const { name, ...texts } = Object.fromEntries(
      [...row.matchAll(/(\w+)="([^"]*)"/g)].map(([, key, value]) => [key, value]),
    );
    const [x, y, w, h, left = 0, top = 0, width = w, height = h] = [
      'x',
      'y',
      'width',
      'height',
      'frameX',
      'frameY',
      'frameWidth',
      'frameHeight',
    ].map(key => texts[key] && Number(texts[key]));
    const data = Buffer.alloc(width * height * 4);
    for (let j = 0; j < h; j++)
      sheet.copy(
        data,
        ((top + j) * width + left) * 4,
        ((y + j) * info.width + x) * 4,
        ((y + j) * info.width + x + w) * 4,
      );
    pictures[name] = { width, height, data };
  }
  return pictures;
}

module.exports = { unpack };
