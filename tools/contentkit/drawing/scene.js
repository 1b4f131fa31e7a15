// A scene is a list of things from back to front, on a field of 750 x 750:
//
//   { flat: '<path d="M0 480H750V750H0Z" fill="#93D957"/>' }     flat shapes
//   { face: '<g class="face">…</g>' }                             an eye or a mouth, which is printed and never coloured
const FIELD = 750;

const shapesOf = ({ flat = '' }) => flat.replace(/ (fill-|stroke-)?opacity="[^"]*"/g, '');

// Without smoothing, so that every pixel has one of the colours
const crisp = (body, size) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${size}" height="${size}" ` +
  `viewBox="0 0 ${FIELD} ${FIELD}" shape-rendering="crispEdges">${body}</svg>`;

module.exports = { FIELD, shapesOf, crisp };
