// The shapes of a scene in cells. Each cell takes the colour that covers most of it. What stands on the land gets a line
// of ink round it, and a darker one where a piece lies on another of its own colour.
const { INK, mix, difference } = require('../drawing/recipes');
const { pixels } = require('../drawing/render');
const { shapesOf, crisp } = require('../drawing/scene');
const { EMPTY, AROUND, isDark, neighbours, commonest } = require('./grid');

const SAMPLES = 10; // across a cell
const NOBODY = -1;
const FILLED = 0.45, // of a cell: so much of a figure fills it
  THIN = 0.24; // and so much still shows as a line: feelers, strings, a bird's legs
const BOLD = 2; // what is dark counts double, or it would vanish
const SMALL = 30; // cells: a star or a bubble would be all line
const MERGING = 0.085, // colours between which a line is needed
  SHADE = 0.3;
const LINE = INK.toLowerCase();

// What covers each sample: a number of 24 bits, or NOBODY
function raster(body, size) {
  const { data } = pixels(crisp(body, size));
  return Int32Array.from({ length: data.length / 4 }, (_, i) =>
    data[4 * i + 3] < 128 ? NOBODY : data.readUIntBE(4 * i, 3),
  );
}
const hex = number => (number === NOBODY ? EMPTY : '#' + number.toString(16).padStart(6, '0'));
const inOneColour = (shapes, colour) =>
  `<g fill="${colour}">${shapes.replace(/((?:fill|stroke)(?:="|:))(#\w+|url\([^)]*\))/g, `$1${colour}`)}</g>`;
// For each of size x size samples, the number of the thing that it shows
const ownersOf = (scene, size) => raster(scene.map((thing, i) => inOneColour(shapesOf(thing), hex(i))).join(''), size);

function samplesOf(cell, cells) {
  const first = (Math.floor(cell / cells) * cells * SAMPLES + (cell % cells)) * SAMPLES;
  return Array.from(
    { length: SAMPLES ** 2 },
    (_, i) => first + Math.floor(i / SAMPLES) * cells * SAMPLES + (i % SAMPLES),
  );
}

// Land is what says so, or reaches from one side of the field to the other
function landOf(scene, owners, size) {
  const along = x => new Set(Array.from({ length: size }, (_, y) => owners[y * size + x])),
    [left, right] = [along(0), along(size - 1)];
  return owner => !scene[owner] || scene[owner].land || (left.has(owner) && right.has(owner));
}

const weightOf = colour => (isDark(hex(colour)) ? BOLD : 1);

// For each cell its colour, the thing that it shows, and whether figures fill it or only cross it
function sample(scene, cells) {
  const colours = raster(scene.map(shapesOf).join(''), cells * SAMPLES),
    owners = ownersOf(scene, cells * SAMPLES),
    isLand = landOf(scene, owners, cells * SAMPLES);
  return Array.from({ length: cells * cells }, (_, cell) => {
    const all = samplesOf(cell, cells),
      figure = all.filter(i => !isLand(owners[i])),
      cover = figure.length / all.length,
      bold = figure.reduce((sum, i) => sum + weightOf(colours[i]), 0),
      counted = cover >= FILLED ? figure : all.filter(i => isLand(owners[i])),
      colour = commonest(
        counted.map(i => colours[i]),
        weightOf,
      );
    const owner = commonest(counted.filter(i => colours[i] === colour).map(i => owners[i]));
    return { colour: hex(colour), owner, isFigure: cover >= FILLED, isCovered: bold / all.length >= THIN };
  });
}

// The cells of all figures that are large enough for a line
function largeFigures(sampled, cells) {
  const seen = new Set(),
    isCovered = i => sampled[i].isCovered;
  return new Set(
    sampled.flatMap((_, start) => {
      if (seen.has(start) || !isCovered(start)) return [];
      const clump = new Set([start]);
      for (const i of clump) for (const j of neighbours(i, cells, AROUND)) if (isCovered(j)) clump.add(j);
      clump.forEach(i => seen.add(i));
      return clump.size > SMALL ? [...clump] : [];
    }),
  );
}

// The things that lie under the features of a face
const headsOf = (scene, sampled, cells) =>
  new Set(
    scene
      .filter(thing => thing.face)
      .map(({ face }) => {
        const size = cells * SAMPLES,
          covered = raster(face, size).findIndex(colour => colour !== NOBODY);
        return sampled[Math.floor(covered / size / SAMPLES) * cells + Math.floor((covered % size) / SAMPLES)]?.owner;
      }),
  );

function lined(sampled, cells, heads) {
  const large = largeFigures(sampled, cells),
    wantsLine = i => large.has(i) && sampled[i].isFigure && !isDark(sampled[i].colour);
  return sampled.map((cell, i) => {
    const beside = neighbours(i, cells).filter(wantsLine),
      before = beside.filter(j => sampled[j].owner > cell.owner),
      isUnderChin = before.includes(i - cells) && heads.has(sampled[i - cells].owner);
    if (cell.isFigure ? isUnderChin : beside.length || large.has(i)) return { ...cell, colour: LINE, isLine: true };
    const merges = before.some(j => difference(sampled[j].colour, cell.colour) < MERGING);
    return merges ? { ...cell, colour: mix(cell.colour, INK, SHADE), isLine: true } : cell;
  });
}

// Gives { colour, owner, isFigure, isLine } for each cell; owner is the number of a thing in the scene
function shapesInCells(scene, cells) {
  const sampled = sample(scene, cells);
  return lined(sampled, cells, headsOf(scene, sampled, cells));
}

module.exports = { ownersOf, landOf, shapesInCells };
