// In cells, a small star looks like a cross. So it becomes a heart.
const { FIELD } = require('../../tools/contentkit/drawing/scene');
const { STAR, HEART } = require('../look/parts');
const { scaleOf } = require('../pages/takenApart');

const STARS = RegExp(`<path d="${STAR}"[^>]*>`, 'g'),
  SIZE = 100, // as it is drawn
  LEAST = 6; // cells

// The tags of the groups that are open at this place
function openAt(place, drawing) {
  const open = [];
  for (const [tag] of drawing.slice(0, place).matchAll(/<[^>]*>/g))
    if (tag.startsWith('</')) open.pop();
    else if (!tag.endsWith('/>')) open.push(tag);
  return open.join('');
}
const withHearts = (drawing, cells) =>
  drawing.replace(STARS, (star, place) => {
    const width = SIZE * scaleOf(openAt(place, drawing) + star);
    return (width * cells) / FIELD < LEAST ? star.replace(STAR, HEART) : star;
  });

const withoutCrosses = (scene, cells) =>
  scene.map(thing => (thing.flat ? { ...thing, flat: withHearts(thing.flat, cells) } : thing));

module.exports = { withoutCrosses };
