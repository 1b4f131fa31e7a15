// A scene is a list of things from back to front, on a field of 750 x 750:
//
//   { flat: '<path d="M0 480H750V750H0Z" fill="#93D957"/>' }     flat shapes
//   { face: '<g class="face">…</g>' }                             an eye or a mouth, which is printed and never coloured
//   { name: 'snail', x: 370, y: 726, size: 340 }                  a drawing of the package, standing on (x, y), as for art()
const { drawings, group, flat, place } = require('./recipes');

const FIELD = 750;

function checkScene(scene) {
  for (const thing of scene)
    if (thing.name && !drawings[thing.name]) throw Error('The package has no drawing called ' + thing.name);
}
function shapesOf(thing) {
  if (thing.face) return '';
  const shapes = thing.flat || group(place(thing.name, thing.x, thing.y, thing.size, thing), flat(thing.name, thing));
  return shapes.replace(/ (fill-|stroke-)?opacity="[^"]*"/g, '');
}

// Without smoothing, so that every pixel has one of the colours
const crisp = (body, size) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${size}" height="${size}" ` +
  `viewBox="0 0 ${FIELD} ${FIELD}" shape-rendering="crispEdges">${body}</svg>`;

module.exports = { FIELD, checkScene, shapesOf, crisp };
