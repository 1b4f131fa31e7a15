// Buckets, pens and brushes of the 25 paints and the 25 patterns.
const { ground, ink, path } = require('../../tools/contentkit/drawing/recipes');
const { BRUSH, TIP, dipped, bucket } = require('../look/parts');
const { pen } = require('../look/pen');
const { pencil } = require('./icons');
const { PATTERNS, asFill, tile } = require('./patterns');

// In the order in which a child meets them. White is first; with the fourth the brush begins, with the fifth the bucket
const PAINTS = [
  '#FFFFFF',
  '#F2516C',
  '#FF9640',
  '#3FA9F0',
  '#FFC93C',
  '#5DC263',
  '#9B6FE0',
  '#FF7DB8',
  '#A3694B',
  '#BFE6FB',
  '#168A86',
  '#FFC4C9',
  '#D3F07F',
  '#2B6FC2',
  '#EBB17D',
  '#D9262E',
  '#2CC0B4',
  '#D0B4FA',
  '#74463A',
  '#FFFABA',
  '#1F7A34',
  '#D03A86',
  '#8A9099',
  '#FFD8B4',
  '#2B2530',
];

// The app reads the colour of a paint in the middle of its bucket, so nothing else is there.
// The lowest twenty units are free: a bucket stands a little above the edge of the screen
const BUCKET = { w: 113, h: 170 },
  FOOT = { x: 56.5, y: 152 },
  HEIGHT = 150,
  SCALE = HEIGHT / 170;
const stand = (colour, options) => bucket(FOOT.x, FOOT.y, HEIGHT, colour, { shadow: false, ...options });
const PEN = { w: 96, h: 170 };
const upright = (colour, pattern) => pencil(pen(48, 164, 1.1), colour, 142, pattern);

const twoDigits = number => String(number).padStart(2, '0');
const named = entries => Object.assign({}, ...entries);

const PICTURES = {
  ...named(
    PAINTS.map((colour, i) => ({
      [`pan_00${twoDigits(i)}_img`]: { svg: stand(colour), ...BUCKET },
      [`pen_00${twoDigits(i)}_img`]: { svg: upright(colour), ...PEN },
    })),
  ),
  ...named(
    PATTERNS.map((pattern, i) => {
      const { fill, definition } = asFill(pattern, 'pattern' + i, 0.62),
        number = twoDigits(i + 1);
      return {
        ['pattern_' + number]: tile(pattern),
        ['patt_buck_' + number]: { svg: definition + stand(pattern.ground, { tin: fill }), ...BUCKET },
        ['patt_pen_' + number]: { svg: definition + upright(pattern.ground, fill), ...PEN },
      };
    }),
  ),
  bucket_shadow: { svg: ground(FOOT.x, FOOT.y, 106 * SCALE, 0.3), ...BUCKET },
  ...brush(),
};

// It stands in the chosen bucket and looks out above it; the app gives the tip its colour
function brush() {
  const above = 74,
    frame = { y: -above, w: BUCKET.w, h: BUCKET.h + above },
    place = dipped(FOOT.x, FOOT.y - 7 * SCALE, SCALE);
  return {
    brush_handle: { svg: ink(BRUSH, place), ...frame },
    brush_tip: { svg: ink(path(TIP, '#FFFFFF'), place), ...frame },
  };
}

module.exports = { PAINTS, PICTURES };
