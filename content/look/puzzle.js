// What silhouette puzzles are made of: pieces that are drawn to fit their place, and the hollows they leave.
const { INK, PAPER, mix, svg } = require('../../tools/contentkit/drawing/recipes');
const { bounds } = require('../../tools/contentkit/drawing/render');
const { put } = require('./pen');

// The hollow that a picture leaves: one flat colour, shaded under its upper edge, with a paper rim.
// Take a colour clearly darker than what lies behind it, and of the same family.
function silhouette(picture, colour) {
  const id = 'hollow' + colour.slice(1),
    paint = (fill, shape, result) =>
      `<feFlood flood-color="${fill}"/><feComposite in2="${shape}" operator="in" result="${result}"/>`;
  return `<filter id="${id}" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB">
    <feGaussianBlur in="SourceAlpha" stdDeviation="3"/>
    <feColorMatrix values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  0 0 0 16 -.5" result="wider"/>
    <feOffset in="SourceAlpha" dx="4" dy="7"/><feComposite in2="SourceAlpha" operator="in" result="lit"/>
    ${paint(PAPER, 'wider', 'rim')}${paint(mix(colour, INK, 0.2), 'SourceAlpha', 'wall')}
    ${paint(colour, 'lit', 'floor')}
    <feMerge><feMergeNode in="rim"/><feMergeNode in="wall"/><feMergeNode in="floor"/></feMerge>
  </filter><g filter="url(#${id})">${picture}</g>`;
}
const measure = picture => bounds(svg(picture.replace(/ filter="[^"]*"/g, ''), -500, -500, 1000, 1000));
// Draws the piece as large as fits w x h, standing on (x, y)
function fitted(piece, x, y, w, h) {
  const natural = measure(piece(1)),
    picture = piece(Math.min(w / natural.w, h / natural.h)),
    b = measure(picture);
  return put(x - b.x - b.w / 2, y - b.y - b.h, 1, 0, picture);
}

module.exports = { silhouette, fitted };
