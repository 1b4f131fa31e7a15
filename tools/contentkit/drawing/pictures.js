// A picture as recipes describe it, for the makers:
//
//   { svg: '<path …/>', w: 115, h: 115 }            shapes in a field of w x h; x and y move its upper left corner
//   { pixels: 'base64 text', w: 24, h: 24 }         red, green, blue, alpha of each pixel
const definitions = require('./definitions');
const { pixels } = require('./render');

function check(picture, name = 'The picture') {
  if (!picture || !(picture.w > 0 && picture.h > 0)) throw Error(`${name} needs a width w and a height h`);
  if (!picture.svg === !picture.pixels && !picture.blank) throw Error(`${name} needs either svg or pixels`);
}

function draw({ svg = '', pixels: text, x = 0, y = 0, w, h }) {
  if (!text)
    return pixels(
      `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${w}" height="${h}" viewBox="${x} ${y} ${w} ${h}">${definitions}${svg}</svg>`,
    );
  const data = Buffer.from(text, 'base64');
  if (data.length !== w * h * 4) throw Error(`${data.length} bytes are no picture of ${w} x ${h}`);
  return { width: w, height: h, data };
}

// Whoever only checks or draws does without the encoder, which is slow to load
const raw = ({ width, height, data }) => require('sharp')(data, { raw: { width, height, channels: 4 } });
const toPng = picture => raw(picture).png({ compressionLevel: 6 }).toBuffer();
const toJpg = picture =>
  raw(picture).flatten({ background: '#fff' }).jpeg({ quality: 90, chromaSubsampling: '4:4:4' }).toBuffer();

module.exports = { check, draw, toPng, toJpg };
