// Few colours, which a child can tell apart, and hardly a cell that is all alone.
const { mix, difference } = require('../drawing/recipes');
const { EMPTY, AROUND, lightness, isDark, neighbours, tally, commonest } = require('./grid');

const ALIKE = 0.07,
  SHADE = 0.05; // colours nearer to each other become one; those that lie side by side only when one is the other's shade
const STEP = 0.018; // the others differ in lightness too
const INTO_LAND = 6; // so much worse is it when a figure takes the colour of the land behind it
const OF_A_FACE = 6; // a cell of a face counts as so many

const coloursOf = picture =>
  tally(
    picture.map(cell => cell.colour),
    (_, i) => (picture[i].isFace ? OF_A_FACE : 1),
  ).filter(([colour]) => colour !== EMPTY);
const repainted = (picture, paintFor) => picture.map(cell => ({ ...cell, colour: paintFor(cell.colour) }));

// Along how many edges two colours lie side by side. A figure meets the land across its line
function meetings(picture, cells) {
  const beside = i => neighbours(i, cells).map(j => picture[j]),
    across = line =>
      line.flatMap(one => line.filter(other => one.isFigure !== other.isFigure).map(other => [one, other]));
  const pairs = picture.flatMap((cell, i) => [
      ...beside(i).map(other => [cell, other]),
      ...(cell.isLine ? across(beside(i)) : []),
    ]),
    edges = new Map(tally(pairs.map(([one, other]) => one.colour + other.colour)));
  return (a, b) => edges.get(a + b) || 0;
}

// The rarer of two similar colours becomes the other one. While there are too many, so does the one that is missed least:
// a rare one, near to another, that lets nothing vanish before its background.
function unite(picture, cells, most) {
  for (;;) {
    const colours = coloursOf(picture),
      meet = meetings(picture, cells),
      ofLand = new Set(picture.filter(cell => !cell.isFigure && !cell.isLine).map(cell => cell.colour));
    const pairs = colours.flatMap(([rare, count], i) =>
      colours.slice(0, i).map(([common]) => {
        const distance = difference(rare, common),
          edges = meet(rare, common);
        return {
          rare,
          common,
          isAlike: distance < (edges ? SHADE : ALIKE),
          loss:
            distance ** 2 * (count + edges) ** 0.7 * (edges && ofLand.has(rare) !== ofLand.has(common) ? INTO_LAND : 1),
        };
      }),
    );
    const [pair] = pairs.filter(({ isAlike }) => isAlike || colours.length > most).sort((a, b) => a.loss - b.loss);
    if (!pair) return picture;
    picture = repainted(picture, colour => (colour === pair.rare ? pair.common : colour));
  }
}

// Darker and no greyer: a yellow turns golden
const deepened = colour =>
  colour.replace(/\w\w/g, channel =>
    Math.round(215 * (parseInt(channel, 16) / 255) ** 3)
      .toString(16)
      .padStart(2, '0'),
  );
// The colour itself, then lighter and darker ones in turn
const shades = colour => [
  colour,
  ...[0.04, 0.08, 0.12, 0.16, 0.2, 0.25, 0.3, 0.35, 0.4, 0.5].flatMap(share => [
    mix(colour, '#FFFFFF', share),
    mix(colour, deepened(colour), share),
  ]),
];
// The figure's most frequent colours stay as they are; any other one becomes lighter or darker until it differs from all of them.
// Where no shade is left, it joins the nearest colour that lies elsewhere.
function tellApart(picture, cells) {
  const chosen = new Map(),
    meet = meetings(picture, cells),
    inTurn = [picture.filter(cell => cell.isFigure || cell.isLine), picture].flatMap(coloursOf);
  for (const colour of new Set(inTurn.map(([colour]) => colour))) {
    const others = [...chosen.entries()],
      isClear = shade =>
        others.every(
          ([, other]) => difference(other, shade) >= ALIKE && Math.abs(lightness(other) - lightness(shade)) >= STEP,
        );
    const distance = ([original, other]) => difference(other, colour) + (meet(original, colour) ? 1 : 0);
    chosen.set(colour, shades(colour).find(isClear) || others.sort((a, b) => distance(a) - distance(b))[0][1]);
  }
  return repainted(picture, colour => chosen.get(colour) ?? EMPTY);
}

// A single cell takes the colour round it. Faces stay, lines may bend over a corner, and a dark dot gets a second cell
function join(picture, cells) {
  const result = [...picture];
  result.forEach((cell, i) => {
    const around = neighbours(i, cells).map(j => result[j].colour),
      isThin = cell.isLine || isDark(cell.colour),
      company = isThin ? neighbours(i, cells, AROUND).map(j => result[j].colour) : around;
    if (cell.isFace || company.includes(cell.colour)) return;
    if (isDark(cell.colour) && new Set(around).size === 1 && i + cells < result.length) result[i + cells] = cell;
    else result[i] = { ...cell, colour: commonest(around, colour => (isDark(colour) ? 0.3 : 1)) };
  });
  return result;
}

exports.tidied = (picture, cells, most) => tellApart(join(unite(picture, cells, most), cells), cells);
