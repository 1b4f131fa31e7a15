// Shows what is in an atlas, with names:
//
//   node tools/contentkit/contact.js build/release/package/assets/global/spritesheets/buttons buttons.png
const fs = require('fs');
const { svg, rect, INK } = require('./drawing/recipes');
const { toPng } = require('./drawing/pictures');
const { png } = require('./drawing/render');
const { unpack } = require('./drawing/unpack');

const WIDTH = 1500,
  GAP = 16,
  LABEL = 20;

async function contact(path) {
  let x = GAP,
    y = GAP,
    row = 0,
    body = '';
  for (const [name, picture] of Object.entries(await unpack(path))) {
    const { width, height } = picture,
      cell = Math.max(width, name.length * 9);
    if (x + cell > WIDTH) {
      x = GAP;
      y += row + LABEL + GAP;
      row = 0;
    }
    body +=
      rect(x, y, width, height, 0, '#C8E6DE') +
      `<image x="${x}" y="${y}" width="${width}" height="${height}" href="data:image/png;base64,${(await toPng(picture)).toString('base64')}"/>` +
      `<text x="${x}" y="${y + height + 15}" font-size="14" fill="${INK}">${name}</text>`;
    x += cell + GAP;
    row = Math.max(row, height);
  }
  const height = y + row + LABEL + GAP;
  return png(svg(rect(0, 0, WIDTH, height, 0, '#DDF1EC') + body, 0, 0, WIDTH, height));
}

const [path, file] = process.argv.slice(2);
contact(path).then(picture => fs.writeFileSync(file, picture));
