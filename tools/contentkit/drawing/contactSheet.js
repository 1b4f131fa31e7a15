// Pictures side by side with their names, on one sheet that can be taken in at a glance.
const sharp = require('sharp');
const { png } = require('./render');

const WIDTH = 1600,
  HIGHEST = 2000,
  GAP = 10,
  LABEL = 18,
  LETTER = 7;

// pictures: [{ name, width, height, data, startsRow }]. Large ones shrink to `largest`, and all of them until the sheet holds them
async function contactSheet(pictures, largest = 800) {
  let layout;
  for (let scale = 1; !layout || (layout.height > HIGHEST && scale > 0.2); scale *= 0.9)
    layout = layOut(pictures, scale, largest);
  const { cells, width, height } = layout;
  const behind = cells.map(
    ({ picture, left, top, w, h }) =>
      `<rect x="${left}" y="${top}" width="${w}" height="${h}" fill="#C8E6DE"/>` +
      `<text x="${left}" y="${top + h + 13}" font-size="12" fill="#4A2B63">${picture.name.replace(/[<&]/g, ' ')}</text>`,
  );
  const paper = png(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="#E9F6F2"/>${behind.join('')}</svg>`,
  );
  return sharp(paper)
    .composite(await Promise.all(cells.map(layerOf)))
    .removeAlpha()
    .png()
    .toBuffer();
}

function layOut(pictures, scale, largest) {
  let [left, top, bottom, width] = [GAP, GAP, 0, 0];
  const cells = pictures.map(picture => {
    const k = scale * Math.min(1, largest / Math.max(picture.width, picture.height)),
      [w, h] = [picture.width, picture.height].map(side => Math.ceil(side * k)),
      room = Math.max(w, picture.name.length * LETTER) + GAP;
    if (left > GAP && (picture.startsRow || left + room > WIDTH)) [left, top] = [GAP, bottom];
    const cell = { picture, left, top, w, h };
    left += room;
    [width, bottom] = [Math.max(width, left), Math.max(bottom, top + h + LABEL + GAP)];
    return cell;
  });
  return { cells, width, height: bottom };
}

async function layerOf({ picture: { width, height, data }, left, top, w, h }) {
  const input = await sharp(data, { raw: { width, height, channels: 4 } })
    .resize(w, h, { fit: 'fill' })
    .raw()
    .toBuffer();
  return { input, raw: { width: w, height: h, channels: 4 }, left, top };
}

module.exports = { contactSheet };
