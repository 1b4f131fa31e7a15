// A face is too fine to be sampled, so it is set cell by cell: each { face } of a scene (content/look/face.js draws them)
// only tells what it is, where and how large. Two eyes are equal and level, and nose and mouth lie midway between them.
const { INK, PAPER } = require('../drawing/recipes');
const { pixels } = require('../drawing/render');
const { crisp } = require('../drawing/scene');
const { lightness, isDark, neighbours } = require('./grid');

const SAMPLES = 6; // across a cell
const PAINTS = { k: INK, w: PAPER, p: '#FF8FA0' }; // and o, the feature's own colour
const OPEN_MOUTH = '#8E2A4E';
const LEVEL = 1.4, // cells: eyes that differ less in height come into one row
  ASIDE = 1.3; // a mouth that lies less far beside their middle comes into it

// ---------- what a feature is ----------
function kindOf(face) {
  if (face.includes(`fill="${INK}" stroke="${INK}"`)) return 'beak';
  if (face.includes('<circle')) return 'eye'; // its lights
  if (!face.includes('<path')) return 'nostrils';
  if (/<ellipse[^>]*"#fff"/.test(face)) return 'muzzle'; // the light on its nose
  return /<path[^>]* fill="#/.test(face) ? 'mouth' : 'arc';
}
// In cells: its middle, its size, and whether it is highest in the middle. Nothing when it lies outside the field
function measure(face, cells) {
  const size = cells * SAMPLES,
    { data } = pixels(crisp(face, size)),
    points = [];
  for (let i = 0; i < size * size; i++) if (data[4 * i + 3]) points.push([i % size, Math.floor(i / size)]);
  if (!points.length) return null;
  const span = axis => {
    const values = points.map(point => point[axis]),
      [from, to] = [Math.min(...values), Math.max(...values) + 1];
    return [(from + to) / 2 / SAMPLES, (to - from) / SAMPLES];
  };
  const [[x, w], [y, h]] = [span(0), span(1)],
    middle = points.filter(point => Math.abs(point[0] / SAMPLES - x) < w / 5);
  return { x, y, w, h, isArch: middle.reduce((sum, point) => sum + point[1] + 0.5, 0) / middle.length < y * SAMPLES };
}
function featureOf({ face }, number, cells) {
  const place = measure(face, cells),
    drawn = face.slice(face.indexOf('<g class="face">')), // without the shapes that cut it
    colour = [...drawn.matchAll(/<path[^>]* fill="(#\w{6})"/g)].at(-1)?.[1];
  return place && { ...place, number, colour, kind: kindOf(drawn), isOpen: drawn.includes(OPEN_MOUTH) };
}
// Features that follow one another are one face
function facesOf(scene, cells) {
  const faces = [[]];
  scene.forEach((thing, number) => {
    const feature = thing.face && featureOf(thing, number, cells),
      last = faces.at(-1);
    if (!thing.face || (feature?.kind === 'eye' && last.length > 1)) faces.push([]);
    if (feature) faces.at(-1).push(feature);
  });
  return faces.filter(face => face.length);
}

// ---------- how it is set ----------
const EYES = [
  // up to which width
  [1.5, ['k', 'k']],
  [2, ['kk', 'kk']],
  [3.4, ['wk', 'kk', 'kk']],
  [4.8, ['.kk.', 'kwkk', 'kkkk', '.kk.']],
  [Infinity, ['.kkk.', 'kwwkk', 'kwwkk', 'kkkkk', 'kkkkk', '.kkk.']],
];
const even = (width, least) => Math.max(least, 2 * Math.round(width / 2));
const between = (ends, middle, width) => ends + middle.repeat(width - 2 * ends.length) + [...ends].reverse().join('');
const smile = width => [between('k', '.', width), between('.', 'k', width)];
const laugh = width =>
  width > 4 ? [...smile(width), between('.k', 'p', width), between('..', 'k', width)] : ['kkkk', 'kppk', '.kk.'];

// All that lies in the middle of a face has an even width
const STAMPS = {
  eye: ({ w, h }) => EYES.find(([most]) => Math.min(w, h) < most)[1],
  lid: ({ w, isArch }) => (isArch ? smile(Math.max(3, Math.round(w))).reverse() : smile(Math.max(3, Math.round(w)))),
  arc: ({ w }) => smile(even(w, 4)),
  mouth: ({ w, isOpen }) => (isOpen && w > 3.6 ? laugh : smile)(even(w, 4)),
  muzzle: ({ w }) => (w > 5.4 ? ['.oooo.', '..oo..', ...smile(6)] : ['.oo.', '....', ...smile(4)]),
  beak: ({ w }) => ['o'.repeat(even(w, 4)), between('.', 'o', even(w, 4))],
  nostrils: ({ w }) => [between('k', '.', even(w, 4))],
};
const movedDownTo = (stamp, top) => ({ ...stamp, top, bottom: top + stamp.rows.length });
function stampOf(feature, { x = feature.x, y = feature.y } = {}) {
  const rows = STAMPS[feature.kind](feature),
    left = Math.round(x - rows[0].length / 2);
  return movedDownTo({ ...feature, rows, left, right: left + rows[0].length }, Math.round(y - rows.length / 2));
}

const isEye = feature => /eye|arc/.test(feature?.kind);
const arePair = (one, other) =>
  isEye(one) && isEye(other) && Math.abs(one.y - other.y) < 0.55 * Math.abs(one.x - other.x);

// An eye that laughs is shut; where there is no room for that, it is open
const asEye = feature =>
  feature.kind === 'eye'
    ? feature
    : feature.isArch && feature.w < 3.2
      ? { ...feature, kind: 'eye', h: feature.w }
      : { ...feature, kind: 'lid' };
function eyesOf(pair) {
  const [one, other] = pair.map(asEye).sort((a, b) => a.x - b.x),
    isLevel = Math.abs(one.y - other.y) < LEVEL,
    size = one.kind === other.kind && { w: (one.w + other.w) / 2, h: (one.h + other.h) / 2 },
    y = isLevel ? (one.y + other.y) / 2 : undefined,
    middle = Math.round((one.x + other.x) / 2),
    left = stampOf({ ...one, ...size }, { y });
  return [left, stampOf({ ...other, ...size }, { y, x: 2 * middle - (left.left + left.right) / 2 })];
}
const cheeksOf = (left, right) =>
  [
    [left, left.left - 2 + (left.rows[0].length > 2)],
    [right, right.right - (right.rows[0].length > 2)],
  ].map(([eye, at]) => ({ rows: ['pp'], left: at, top: eye.bottom, number: eye.number, isCheek: true }));

// Gives lists of stamps; those of one list are shown together or not at all
function stampsOf(face) {
  if (!arePair(face[0], face[1])) return face.map(feature => [stampOf(feature)]);
  const [left, right] = eyesOf(face.slice(0, 2)),
    middle = (left.left + right.right) / 2,
    stamps = [left, right];
  for (const feature of face.slice(2)) {
    const stamp = stampOf(feature, Math.abs(feature.x - middle) < ASIDE ? { x: middle } : {}),
      isSmile = /arc|mouth/.test(feature.kind),
      // A nose may begin between the eyes; a mouth touches nothing
      isUnder = above => stamp.left <= above.right && stamp.right >= above.left,
      clearOf = above => above.bottom - 1 + isSmile + isUnder(above);
    stamps.push(movedDownTo(stamp, Math.max(stamp.top, ...stamps.map(clearOf))));
  }
  return [...(left.rows[0].length > 1 ? [cheeksOf(left, right)] : []), ...stamps.map(stamp => [stamp])];
}

// ---------- into the picture ----------
const marksOf = ({ rows, left, top, colour }, cells) =>
  rows.flatMap((row, y) =>
    [...row].flatMap((letter, x) =>
      letter === '.' || Math.min(left + x, top + y) < 0 || Math.max(left + x, top + y) >= cells
        ? []
        : { cell: (top + y) * cells + left + x, colour: (PAINTS[letter] || colour).toLowerCase() },
    ),
  );

// What is mostly covered by a later thing is left out; so are cheeks that do not both lie on light skin
function isShown(stamps, picture, cells) {
  const under = stamps.flatMap(stamp => marksOf(stamp, cells)).map(({ cell }) => picture[cell]),
    { number, isCheek } = stamps[0];
  if (isCheek)
    return under.every(cell => cell.isFigure && !cell.isLine && cell.owner < number && lightness(cell.colour) > 0.6);
  return under.filter(({ owner }) => owner > number).length <= under.length / 2;
}

// A face whose mouth would run into the chin moves up, if there is room
function lifted(face, picture, cells) {
  const by = rows => face.map(stamps => stamps.map(stamp => movedDownTo(stamp, stamp.top - rows))),
    touchesLine = stamp =>
      !stamp.isCheek &&
      marksOf(stamp, cells).some(({ cell }) =>
        [cell, ...neighbours(cell, cells)].some(i => picture[i].isLine && isDark(picture[i].colour)),
      );
  return [0, 1, 2].map(by).find(moved => !moved.flat().some(touchesLine)) ?? face;
}

// Takes the cells of the shapes, and gives them with the faces; what was set says isFace
exports.withFaces = (picture, scene, cells) => {
  const result = [...picture];
  for (const stamps of facesOf(scene, cells).flatMap(face => lifted(stampsOf(face), picture, cells)))
    if (isShown(stamps, picture, cells))
      for (const { cell, colour } of stamps.flatMap(stamp => marksOf(stamp, cells)))
        result[cell] = { ...picture[cell], colour, isFace: true };
  return result;
};
