// Many pictures packed into one, without their transparent borders, and a list that says where each of them lies.
//
//   kit.atlas('global/spritesheets/home', { play: { svg, w: 115, h: 115 }, back: … });   a .png and a .xml
//
// A picture in which nothing can be seen is a mistake, unless it says `blank: true`.
const { check, toPng } = require('../drawing/pictures');
const { packed } = require('../drawing/packing');
const trimmed = require('../drawing/trimmed');

exports.check = pictures => {
  if (!Object.keys(pictures).length) throw Error('An atlas needs pictures');
  for (const [name, picture] of Object.entries(pictures)) {
    if (!/^[\w./ +-]+$/.test(name)) throw Error(`'${name}' should be made of letters, digits, spaces and _ . / + -`);
    check(picture, name);
  }
};

exports.pictures = pictures => pictures;
exports.painter = trimmed;

exports.make = async (pictures, { name, painter = trimmed }) => {
  const { sheet, parts } = await packed(pictures, painter);
  return {
    '.png': await toPng(sheet),
    '.xml': `<atlas picture="${name}.png">\n${parts.map(describe).join('')}</atlas>\n`,
  };
};

function describe({ name, x, y, width, height, left, top, whole }) {
  const isTrimmed = width < whole.width || height < whole.height;
  return (
    `  <picture name="${name}" x="${x}" y="${y}" width="${width}" height="${height}"` +
    (isTrimmed ? ` frameX="${left}" frameY="${top}" frameWidth="${whole.width}" frameHeight="${whole.height}"` : '') +
    '/>\n'
  );
}
