// Pages and colour-by-number pictures as small as a gallery shows them, packed into one atlas together with other pictures.
//
//   kit.cards('global/spritesheets/pages_sea', { pic_7: { scene }, fish: { scene, cells: 24 }, card: { svg, w: 222, h: 250 } });
//
// With cells it is a picture as for kit.numbers, else a page.
const atlas = require('./atlas'), page = require('./page'), numbers = require('./numbers');

const makerOf = ({ scene, cells }) => scene && (cells ? numbers : page);

exports.check = pictures => {
  for (const picture of Object.values(pictures)) if (makerOf(picture)) makerOf(picture).check(picture);
};
exports.make = async (pictures, tools) => {
  const small = {};
  for (const [name, picture] of Object.entries(pictures)) small[name] = makerOf(picture) ? await makerOf(picture).thumbnail(picture) : picture;
  return atlas.make(small, tools);
};
