// The stands of the three themes, in any width. Feet stand on the upper edge of a picture.
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { PINK, BUTTER, pen, times, marked, put, lobed } = require('../../look/pen');
const { dice } = require('../../look/outdoors');
const { named } = require('../../look/sets');

// Snow or turf, with a scalloped lower edge
function cap(w, fill) {
  const scallops = Math.round(w / 42),
    step = (w - 36) / scallops;
  return path(
    `M20 6Q${w / 2} 3 ${w - 20} 6C${w} 7 ${w} 30 ${w - 18} 30` +
      times(scallops, i => `q${-step / 2} ${i % 2 ? 10 : 17} ${-step} 0`) +
      'C0 30 0 7 20 6Z',
    fill,
  );
}
// So many places along a stand: draw(x, index, how near the middle from 0 to 1)
const along = (w, spacing, draw) => {
  const count = Math.round((w - 30) / spacing);
  return times(count, i => draw(15 + ((i + 0.5) * (w - 30)) / count, i, Math.sin(((i + 0.5) / count) * Math.PI)));
};

function ice(w, h) {
  const tip = (i, middle) => h - 6 - 22 * (1 - middle) - 5 * dice(i + w),
    slab = `M10 20L16 38${along(w, 50, (x, i, middle) => `L${x - 24} ${h - 32}L${x - 4} ${tip(i, middle)}q4 3 8 0`)}L${w - 16} 38L${w - 10} 20Z`;
  const facets = along(w, 50, (x, i) => path(`M${x - 20} 20L${x} ${h}L${x + 16} 20Z`, i % 2 ? '#93DBFB' : '#7ACEF7'));
  return pen().lined(marked(slab, '#58C0F2', facets), cap(w, '#FFFFFF'));
}

function nature(w, h) {
  const earth = `M10 20Q12 ${h - 18} 52 ${h - 14}Q${w / 2} ${h + 2} ${w - 52} ${h - 14}Q${w - 12} ${h - 18} ${w - 10} 20Z`;
  const stones = along(w, 34, (x, i) =>
    ellipse(x, h - 25 + 7 * dice(i), 5 + 4 * dice(i + w), 4, i % 2 ? '#E3B27C' : '#A3694B'),
  );
  const flower = (x, i) =>
    put(x + 20 * dice(i + w) - 10, 19, 1, 0, path(lobed(5, 6), i % 2 ? PINK : PAPER), circle(0, 0, 3, BUTTER));
  return pen().lined(marked(earth, '#C48A5A', stones), cap(w, '#7FD35E')) + along(w, 76, flower);
}

// A piece of tiled roof, on a wall with windows
function city(w, h) {
  const wall = `M20 24H${w - 20}V${h - 17}q0 12 -12 12H32q-12 0 -12 -12Z`,
    tiles = Math.round(w / 28),
    step = (w - 12) / tiles,
    roof = `M22 5H${w - 22}q8 0 10 8L${w - 6} 30${times(tiles, () => `q${-step / 2} 14 ${-step} 0`)}L12 13q2 -8 10 -8Z`;
  const windows = along(w - 40, 40, (x, i) => rect(x + 10, 43, 20, h - 55, 5, i % 3 === 1 ? '#7BCBFA' : '#FFC93C'));
  const rows = stroke('M6 14' + times(tiles, () => `q${step / 2} 12 ${step} 0`), '#FFB199', 3.5);
  return pen().lined(marked(wall, '#FFF0D6', windows), marked(roof, '#F5745C', rows));
}

// 1 ends a level, 4 is that of the endless climb, and the long one is for a child's first two jumps
const SIZES = { 1: [768, 72], 2: [200, 74], 3: [216, 66], 4: [183, 74], long: [384, 76] };
// The end of a level is hung with bunting
const bunting = along(768, 56, (x, i) =>
  pen(x, 24).small(path('M-17 0H17L0 30Z', [PINK, BUTTER, '#2CC0B4', '#9B6FE0'][i % 4])),
);
const theme = (prefix, draw) =>
  named(
    Object.entries(SIZES).map(([name, [w, h]]) => ({
      [prefix + name]: { svg: draw(w, h) + (name === '1' ? bunting : ''), w, h },
    })),
  );

// The one that breaks is bare, lilac, and has its crack already
const HALVES = {
  left: 'M24 5H96L84 20L98 32L88 48H32Q8 46 6 22Q6 5 24 5Z',
  right: 'M159 5H96L84 20L98 32L88 48H151Q175 46 177 22Q177 5 159 5Z',
};
const HAIRLINES = { left: 'M40 5l8 14l-10 10', right: 'M142 48l-6 -14l12 -8' };
const half = side => marked(HALVES[side], '#CDBDF3', stroke(HAIRLINES[side], '#8F74CC', 4));

const stands = {
  ...theme('ice_stand_', ice),
  ...theme('nature_stand_', nature),
  ...theme('city_stand_', city),
  sleepy_level_stand: { svg: '', blank: true, w: 768, h: 110 },
  cracked_stand: { svg: pen().lined(half('left')) + pen().lined(half('right')), w: 183, h: 54 },
  left_cracked: { svg: pen().lined(half('left')), w: 104, h: 54 },
  right_cracked: { svg: pen().lined(half('right')), x: 78, y: 0, w: 105, h: 54 },
};

module.exports = { stands, ice };
