// Many pictures packed into one, without their transparent borders, and a list that says where each of them lies.
//
//   kit.atlas('global/spritesheets/home', { play: { svg, w: 115, h: 115 }, back: … });   a .png and a .xml
const { MaxRectsPacker } = require('maxrects-packer');
const { check, draw, toPng } = require('../drawing/pictures');

const LARGEST = 2048,
  GAP = 2; // pixels; the gap keeps neighbours out of a picture that is drawn larger
const WIDTH_STEP = 32;

exports.check = pictures => {
  if (!Object.keys(pictures).length) throw Error('An atlas needs pictures');
  for (const [name, picture] of Object.entries(pictures)) {
    if (!/^[\w.\/-]+$/.test(name)) throw Error(`'${name}' should be made of letters, digits, _, ., / and -`);
    check(picture, name);
  }
};

exports.make = async (pictures, { name: file }) => {
  const parts = Object.entries(pictures).map(([name, picture]) => ({ name, ...trim(name, draw(picture)) }));
  const sheet = pack(parts);
  return { '.png': await toPng(sheet), '.xml': describe(parts, file) };
};

function trim(name, picture) {
  // left, top, width and height of what can be seen
  const { width, height, data } = picture;
  let left = width,
    right = -1,
    top = height,
    bottom = -1;
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++)
      if (data[(y * width + x) * 4 + 3]) {
        left = Math.min(left, x);
        right = Math.max(right, x);
        top = Math.min(top, y);
        bottom = y;
      }
  if (right < 0) throw Error(`Nothing can be seen in ${name}`);
  left = Math.max(left - 1, 0);
  right = Math.min(right + 1, width - 1); // a transparent pixel around makes its edges smooth when it is turned
  top = Math.max(top - 1, 0);
  bottom = Math.min(bottom + 1, height - 1);
  return { picture, left, top, width: right - left + 1, height: bottom - top + 1 };
}

function arrange(parts, widest) {
  // gives each part its x and y; the size of the sheet, or null when they don't fit
  const packer = new MaxRectsPacker(widest, LARGEST, GAP, { smart: true, pot: false, square: false });
  packer.addArray(parts);
  const [{ width, height }] = packer.bins;
  return packer.bins.length > 1 || width > widest || height > LARGEST ? null : { widest, width, height };
}

function pack(parts) {
  // on the smallest sheet that can be found: an empty pixel takes as much memory as any other
  const sheets = [];
  for (let widest = LARGEST; widest > 0; widest -= WIDTH_STEP)
    sheets.push(
      arrange(
        parts.map(({ width, height }) => ({ width, height })),
        widest,
      ),
    );
  const [smallest] = sheets.filter(Boolean).sort((a, b) => a.width * a.height - b.width * b.height);
  if (!smallest) {
    const area = parts.reduce((sum, part) => sum + (part.width + GAP) * (part.height + GAP), 0);
    throw Error(
      `${parts.length} pictures of ${Math.round(area / 1000)} thousand pixels are too much for one atlas of ${LARGEST} x ${LARGEST}`,
    );
  }
  const { width, height } = arrange(parts, smallest.widest),
    data = Buffer.alloc(width * height * 4);
  for (const { picture, left, top, x, y, width: w, height: h } of parts)
    for (let row = 0; row < h; row++) {
      const from = ((top + row) * picture.width + left) * 4;
      picture.data.copy(data, ((y + row) * width + x) * 4, from, from + w * 4);
    }
  return { width, height, data };
}

function describe(parts, file) {
  const rows = parts.map(({ name, x, y, width, height, left, top, picture }) => {
    const trimmed = width < picture.width || height < picture.height;
    return (
      `  <picture name="${name}" x="${x}" y="${y}" width="${width}" height="${height}"` +
      (trimmed
        ? ` frameX="${left}" frameY="${top}" frameWidth="${picture.width}" frameHeight="${picture.height}"`
        : '') +
      '/>\n'
    );
  });
  return `<atlas picture="${file}.png">\n${rows.join('')}</atlas>\n`;
}

Object.assign(exports, { trim, pack }); // for figures, whose parts are packed alike
