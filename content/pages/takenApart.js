// From a drawing of the pen to a scene, as the makers of pages and numbered pictures take it (drawing/scene.js).
// They draw the lines themselves, so the drawing is taken apart again:
//   - each piece of the pen becomes one flat thing, without the line and the light that it was inked with;
//   - what is fine() or faint (cheeks, brows, gleams, shadows) is left out, and so are thin stripes;
//   - strokes of INK stay as lines, and so do the creases of paws and wool, which are 5 wide in any colour;
//   - eyes and mouths stay as they are.
const { INK } = require('../../tools/contentkit/drawing/recipes');

const CREASE = 5,
  LINE = 4.5, // on the page, no line is thinner
  STRIPE = 24; // and no stripe

// Gives the elements as [{ tag, inside: [...] }]; tag is the opening one, whole
function elementsOf(drawing) {
  const open = [{ inside: [] }];
  for (const [tag] of drawing.matchAll(/<[^>]*>/g)) {
    if (tag.startsWith('</')) open.pop();
    else open.at(-1).inside.push({ tag, inside: [] });
    if (!/^<\/|\/>$/.test(tag)) open.push(open.at(-1).inside.at(-1));
  }
  return open[0].inside;
}
const wrapped = (tag, text) => (tag.endsWith('/>') ? tag : `${tag}${text}</${tag.match(/\w+/)}>`);
const written = ({ tag, inside }) => wrapped(tag, inside.map(written).join(''));
const scaleOf = tag =>
  [...tag.matchAll(/scale\(([-\d.e]+)[ ,]*([-\d.e]*)\)/g)].reduce(
    (scale, [, across, down]) => scale * Math.sqrt(Math.abs(across * (down || across))),
    1,
  );

const isFace = ({ tag }) => tag === '<g class="face">';
const isOutline = ({ tag }) => tag.startsWith('<g class="line"');
const isPiece = ({ tag }) => tag.startsWith('<g class="piece"');
const isLeftOut = element => isOutline(element) || /^<(g opacity|text|image)/.test(element.tag);
const holdsThings = ({ inside }) => inside.some(part => isFace(part) || isOutline(part) || holdsThings(part));

function flatStroke(tag, scale) {
  const [, colour, width] = tag.match(/ stroke="(#\w+)" stroke-width="([\d.]+)"/) || [];
  if (colour !== INK && Number(width) !== CREASE) return width * scale >= STRIPE ? tag : '';
  return tag.replace(
    / stroke="#\w+" stroke-width="[\d.]+"/,
    ` stroke="${INK}" stroke-width="${Math.max(width, LINE / scale)}"`,
  );
}
function flattened(element, outerScale) {
  const { tag, inside } = element,
    scale = outerScale * scaleOf(tag);
  if (isLeftOut(element) || isFace(element)) return '';
  if (tag.startsWith('<clipPath')) return written(element);
  if (tag.includes(' fill="none"')) return flatStroke(tag, scale);
  return wrapped(
    tag.replace(/ class="piece"| filter="[^"]*"| stroke="#\w+"/g, '').replace(/ style="fill:(#\w+)"/, ' fill="$1"'),
    inside.map(part => flattened(part, scale)).join(''),
  );
}

// around(text) puts a thing where its groups had it, and cuts it as they did
function thingsOf(elements, around, scale) {
  return elements.flatMap((element, i) => {
    const { tag, inside } = element,
      clip = tag.includes(' clip-path=') ? written(elements[i - 1]) : '',
      within = text => around(clip + wrapped(tag, text));
    if (isLeftOut(element) || tag.startsWith('<clipPath')) return [];
    if (isFace(element)) return { face: around(written(element)) };
    if (isPiece(element)) return [{ flat: around(flattened(element, scale)) }, ...facesIn(inside, around)];
    if (holdsThings(element)) return thingsOf(inside, within, scale * scaleOf(tag));
    return { flat: around(clip + flattened(element, scale)) };
  });
}
// A face may also be a mark of its piece
const facesIn = (elements, around) =>
  elements.flatMap(element =>
    isFace(element)
      ? { face: around(written(element)) }
      : facesIn(element.inside, text => around(wrapped(element.tag.replace(/ clip-path="[^"]*"/, ''), text))),
  );

// Gives [{ flat }, { face }, …] from back to front
const takenApart = drawing =>
  thingsOf(elementsOf(drawing), text => text, 1).filter(({ flat, face }) => face || /(fill|stroke)="#/.test(flat));

module.exports = { takenApart, scaleOf };
