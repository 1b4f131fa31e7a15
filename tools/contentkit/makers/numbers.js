// A colour-by-number picture: one pixel a cell, few colours, transparent where there is nothing to paint.
//
//   kit.numbers('global/numbers/birds/parrot', { scene, cells: 32, colours: 8 });      see drawing/scene.js
//
// The shapes are sampled and lined (cells/shapes.js), the faces are set cell by cell (cells/faces.js), and colours that
// a child could confuse become one or move apart, until there are at most so many (cells/colours.js).
const sharp = require('sharp');
const { EMPTY } = require('../cells/grid');
const { shapesInCells } = require('../cells/shapes');
const { withFaces } = require('../cells/faces');
const { tidied } = require('../cells/colours');

const CELLS = { fewest: 12, most: 50 },
  COLOURS = { fewest: 4, most: 16 };

function compose({ scene, cells, colours = COLOURS.most }) {
  const picture = tidied(withFaces(shapesInCells(scene, cells), scene, cells), cells, colours).map(cell => cell.colour),
    count = new Set(picture.filter(colour => colour !== EMPTY)).size;
  return {
    picture,
    cells,
    faults: count < COLOURS.fewest ? [`has ${count} colours instead of ${COLOURS.fewest} to ${colours}`] : [],
  };
}
const toPixels = ({ picture }) =>
  Buffer.from(picture.map(colour => (colour === EMPTY ? '00000000' : colour.slice(1) + 'ff')).join(''), 'hex');

const toPng = result =>
  sharp(toPixels(result), { raw: { width: result.cells, height: result.cells, channels: 4 } })
    .png()
    .toBuffer();

exports.check = ({ cells, colours }) => {
  if (!(cells >= CELLS.fewest && cells <= CELLS.most))
    throw Error(`A picture has ${CELLS.fewest} to ${CELLS.most} cells across, not ${cells}`);
  if (colours > COLOURS.most) throw Error(`A picture has at most ${COLOURS.most} colours, not ${colours}`);
};
exports.make = async inputs => {
  const result = compose(inputs);
  if (result.faults.length) throw Error('The picture ' + result.faults.join('; '));
  return { '.png': await toPng(result) };
};

// As a picture of an atlas
exports.thumbnail = inputs => {
  const result = compose(inputs);
  return { pixels: toPixels(result).toString('base64'), w: result.cells, h: result.cells };
};

// For the eye, with what is wrong with it
exports.preview = async inputs => {
  const result = compose(inputs);
  return { pictures: [await toPng(result)], faults: result.faults };
};
