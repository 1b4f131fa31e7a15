// A colouring page has more on it than cells can show. Its close-up keeps the land and the hero, with all that the hero
// touches and any company of a like size, and comes as near to them as it can. Suns, flowers and bubbles are left out, and
// so is what the page puts into <g class="aside">, because it would look odd so near; its room stays.
const { group } = require('../../tools/contentkit/drawing/recipes');
const { FIELD } = require('../../tools/contentkit/drawing/scene');
const { AROUND, neighbours } = require('../../tools/contentkit/cells/grid');
const { ownersOf, landOf } = require('../../tools/contentkit/cells/shapes');

const ACROSS = 100, // samples
  COMPANY = 0.3; // of the hero's area

// The samples that show no land, as lists of those that hang together; the largest comes first
function clumpsOf(owners, isLand) {
  const left = new Set([...owners.keys()].filter(i => !isLand(owners[i]))),
    clumps = [];
  for (const start of left) {
    const clump = [start];
    left.delete(start);
    for (const i of clump) clump.push(...neighbours(i, ACROSS, AROUND).filter(j => left.delete(j)));
    clumps.push(clump);
  }
  return clumps.sort((a, b) => b.length - a.length);
}

// The transform that brings these samples into the middle, `room` wide or high, and shows nothing beyond the page
function viewOf(samples, room) {
  const spans = [samples.map(i => i % ACROSS), samples.map(i => Math.floor(i / ACROSS))].map(places =>
      [Math.min(...places), Math.max(...places) + 1].map(place => (place * FIELD) / ACROSS),
    ),
    scale = Math.max(1, room / Math.max(...spans.map(([from, to]) => to - from))),
    shift = ([from, to]) => Math.min(0, Math.max(FIELD * (1 - scale), (FIELD - (from + to) * scale) / 2));
  return `translate(${spans.map(shift)}) scale(${scale})`;
}

function closeUp(page, room) {
  const owners = ownersOf(page, ACROSS),
    isLand = landOf(page, owners, ACROSS),
    clumps = clumpsOf(owners, isLand),
    samples = clumps.filter(clump => clump.length > COMPANY * clumps[0].length).flat(),
    shown = new Set(samples.map(i => owners[i])),
    view = viewOf(samples, room);
  // A face stays when the thing before it does
  const bearerOf = i => (page[i].face ? bearerOf(i - 1) : i),
    isAside = ({ flat, face }) => (flat || face).includes('<g class="aside">');
  return page.flatMap(({ flat, face }, i) => {
    if (isAside(page[i]) || (!shown.has(bearerOf(i)) && !isLand(bearerOf(i)))) return [];
    return face ? { face: group(view, face) } : { flat: group(view, flat), land: isLand(i) };
  });
}

module.exports = { closeUp };
