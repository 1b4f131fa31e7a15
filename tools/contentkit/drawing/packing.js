// Packs trimmed pictures on the smallest sheet that can be found: an empty pixel takes as much memory as any other.
const { MaxRectsPacker } = require('maxrects-packer');
const { checkFrame } = require('./frame');

const SIDES = [2048, 4096]; // the larger sheet only for what does not fit the usual one
const GAP = 2; // pixels; keeps neighbours out of a picture that is drawn larger

// { sheet, parts }: each part is a picture of trimmed.js with its name, and its x and y on the sheet
async function packed(pictures, painter) {
  const drawn = new Map(), // the same picture under two names lies there once
    names = [];
  for (const [name, picture] of Object.entries(pictures)) {
    const text = JSON.stringify(picture);
    if (!drawn.has(text)) {
      drawn.set(text, await painter.drawn(picture));
      await checkFrame(picture, name, drawn.get(text));
    }
    if (!drawn.get(text).width && !picture.blank) throw Error(`Nothing can be seen in ${name}`);
    if (!drawn.get(text).width) Object.assign(drawn.get(text), { width: 1, height: 1, data: Buffer.alloc(4) });
    names.push([name, drawn.get(text)]);
  }
  const sheet = fill([...drawn.values()]);
  return { sheet, parts: names.map(([name, part]) => ({ name, ...part })) };
}

function fill(parts) {
  const area = parts.reduce((sum, part) => sum + part.width * part.height, 0),
    best = SIDES.reduce((found, side) => found || smallest(parts, area, side), null);
  if (!best)
    throw Error(
      `${parts.length} pictures of ${Math.round(area / 1000)} thousand pixels are too much for one atlas of ${SIDES.at(-1)} x ${SIDES.at(-1)}`,
    );
  const { width, height, places } = best,
    data = Buffer.alloc(width * height * 4);
  parts.forEach((part, i) => {
    const { x, y } = Object.assign(part, { x: places[i].x, y: places[i].y }),
      length = part.width * 4;
    for (let row = 0; row < part.height; row++)
      part.data.copy(data, ((y + row) * width + x) * 4, row * length, (row + 1) * length);
  });
  return { width, height, data };
}

function smallest(parts, area, side) {
  const narrowest = Math.max(area / side, ...parts.map(part => part.width)),
    step = (side / 64) * (parts.length > 60 ? 4 : 1), // many parts fill any width well, and take long to arrange
    sheets = [];
  for (let widest = side; widest >= narrowest; widest -= step) sheets.push(arrange(parts, widest, side));
  return sheets.filter(Boolean).sort((a, b) => a.width * a.height - b.width * b.height)[0];
}

// Null when they don't fit
function arrange(parts, widest, highest) {
  const packer = new MaxRectsPacker(widest, highest, GAP, { smart: true, pot: false, square: false }),
    places = parts.map(({ width, height }) => ({ width, height }));
  packer.addArray([...places]);
  const [{ width, height }] = packer.bins;
  return packer.bins.length > 1 || width > widest || height > highest ? null : { width, height, places };
}

module.exports = { packed };
