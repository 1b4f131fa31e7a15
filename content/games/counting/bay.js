// Deep in the bay: light from above, far shoals, rocks and weed.
const { path, ellipse, stroke, faint } = require('../../../tools/contentkit/drawing/recipes');
const { LEFT, TOP, each, put, motif } = require('../../look/pen');
const { wash, plane, weed, coral, pebble, fizz, surface, strewn } = require('../../look/outdoors');
const { STAR } = require('../../look/parts');

const farFish = (x, y, size) => put(x, y, size, -8, ellipse(0, 0, 20, 10, '#fff'), path('M14 0L32 -11V11Z', '#fff'));
const shoal = (x, y) =>
  faint(0.2, each([[0, 0, 1], [56, -26, 0.8], [64, 24, 0.9], [122, -4, 0.7], [136, 42, 0.6]], (dx, dy, size) => farFish(x + dx, y + dy, size))); // prettier-ignore

// prettier-ignore
const bay = () =>
  wash(['#B4E2F8', '#8DC4F0', '#83ABE6']) +
  faint(0.35, path(`${surface(6)}V${TOP}H${LEFT}Z`, '#fff'), stroke(surface(6), '#fff', 8)) +
  faint(0.1, each([[-60, 70], [170, 44], [330, 100], [610, 56]], (x, w) => path(`M${x} 10h${w}l${200 + w} 1100h${-w * 2.2}Z`, '#fff'))) +
  shoal(70, 380) + shoal(540, 700) +
  plane(1080, [260, 210, 40, 0, 20, 150, 290], '#84B2E8') +
  each([[30, 1.9], [730, 2.2], [-110, 1.6], [880, 1.7]], (x, size) => weed(x, 1120, size, '#7FBBDC')) +
  plane(1170, [70, 100, 30, 10, 30, 90, 60], '#93BDEC') +
  coral(110, 1190, 1.3, '#C5B7EE') + coral(660, 1200, 1.1, '#E2BFE4') + weed(590, 1210, 0.8, '#8FD0D8') +
  plane(1220, [40, 30, 50, 20, 10, 40, 30], '#D5DEEE') +
  strewn(9, 1230, 1420, (x, y, chance) => pebble(x, y, 0.5 + chance * 0.6, '#BDC9E6')) +
  motif(STAR, 520, 1246, 48, '#F3CFD6', 18) +
  each([[60, 760], [700, 420], [250, 620], [560, 260]], fizz);

module.exports = { bay };
