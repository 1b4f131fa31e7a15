// Pages and colour-by-number pictures as small as a gallery shows them, packed into one atlas together with other pictures.
//
//   kit.cards('global/spritesheets/pages_sea', { pic_7: { scene }, fish: { scene, cells: 24 }, card: { svg, w: 222, h: 250 } });
//
// With cells it is a picture as for kit.numbers, else a page.
const atlas = require('./atlas'),
  page = require('./page'),
  numbers = require('./numbers');
const { draw } = require('../drawing/pictures');
const { painterOf } = require('../drawing/trimmed');

const makerOf = ({ scene, cells }) => scene && (cells ? numbers : page);

exports.check = pictures => {
  for (const picture of Object.values(pictures)) if (picture.cells) numbers.check(picture);
};
exports.pictures = pictures => pictures;
exports.painter = painterOf(__filename, async picture =>
  draw(makerOf(picture) ? smoothEdged(await makerOf(picture).thumbnail(picture)) : picture),
);
exports.make = (pictures, { name }) => atlas.make(pictures, { name, painter: exports.painter });

function smoothEdged({ pixels, w, h }) {
  // transparent at the very border, because cards hang askew
  const data = Buffer.from(pixels, 'base64');
  for (let y = 0; y < h; y++)
    for (const x of y % (h - 1) ? [0, w - 1] : Array(w).keys()) data.fill(0, (y * w + x) * 4, (y * w + x + 1) * 4);
  return { pixels: data.toString('base64'), w, h };
}
