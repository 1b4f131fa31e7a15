// What lies on the teddy's paw: the open seam, jam, fluff, laces and patches.
const { INK, PAPER, path, circle, ellipse, rect, stroke, group } = require('../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../look/parts');
const {
  PINK,
  BUTTER,
  LEAF,
  MINT,
  SKY,
  MANGO,
  pen,
  each,
  both,
  puff,
  motif,
  gleam,
  splat,
  stitched,
  darker,
} = require('../../look/pen');
const { named } = require('../../look/sets');
const { SEAM } = require('./teddy');

const LACE = '#2CC0B4',
  JAM = '#8A5CD8',
  SLANT = -31; // of the seam
// Seam and laces are drawn twice as large as the unzoomed paw shows them
const fine = (svg, w, h) => ({ svg: group('scale(2)', svg), w: 2 * w, h: 2 * h });

const along = pen(175, 105, 1, SLANT),
  GAP = 'M-138 0Q0 -38 138 0Q0 38 -138 0Z';
const seam =
  along.flat(path(GAP, '#EBC59A'), stroke(GAP, SEAM, 3.5)) +
  along.small(puff(-62, 0, 22, 7, 7, '#fff'), puff(58, 0, 24, 7, 7, '#fff'), puff(-4, -1, 34, 11, 9, '#fff'));

// A stitch goes from one hole to the other, across the seam
const [UPPER, MIDDLE, LOWER] = ['12.5 12.5', '35 35', '57.5 57.5'];
const holes = each([12.5, 57.5], at => circle(at, at, 11, '#D9A670') + circle(at, at, 6.5, SEAM));
const lace = (from, to) => stroke(`M${from}L${to}`, INK, 16) + stroke(`M${from}L${to}`, LACE, 10);
const stitch = svg => fine(svg, 70, 70);

const jam =
  `<g stroke="${darker(darker(JAM))}" stroke-width="7" stroke-linejoin="round">${splat(64, 50, 102, JAM)}</g>` +
  gleam('M28 46q2 -12 16 -10', 7) +
  each(
    [
      [82, 44, 11],
      [60, 60, 8],
    ],
    (x, y, r) => circle(x, y, r, darker(darker(JAM))) + circle(x - 3, y - 3, 3, '#D5C2F7'),
  );

// A ball of fluff that enjoys itself
const fluff = (colour, lobes) => ({
  svg:
    pen(0, 0, 1)(puff(0, 0, 30, 30, lobes, colour)) +
    both(
      side =>
        circle(side * 12, -5, 9.5, PAPER) + circle(side * 11, -4, 5.5, INK) + circle(side * 11 - 2, -6, 2, '#fff'),
    ) +
    path('M-9 10Q0 26 9 10Z', INK) +
    ellipse(0, 16, 4, 2, PINK),
  x: -44,
  y: -44,
  w: 88,
  h: 88,
});

// 290 x 132 at scale 1
const patch = (cloth, thread, mark) => draw =>
  draw(
    rect(-145, -66, 290, 132, 56, cloth),
    stitched('M-86 -50H86A42 50 0 0 1 86 50H-86A42 50 0 0 1 -86 -50Z', thread, 5),
    mark(0, 72),
    both(side => mark(side * 80, 42)),
  );
const daisy = (x, size) => puff(x, 0, size * 0.34, size * 0.34, 6, PAPER) + circle(x, 0, size * 0.17, BUTTER);
const PATCHES = [
  patch(PINK, PAPER, (x, size) => motif(HEART, x, 0, size, PAPER)),
  patch(SKY, PAPER, (x, size) => motif(STAR, x, 0, size, BUTTER)),
  patch(MANGO, PAPER, daisy),
  patch(LEAF, PAPER, daisy),
];

const pictures = {
  w_1: fine(seam, 330, 205),
  blood: { svg: jam, w: 136, h: 104 },
  germ_1_1: fluff('#A5DE6B', 11),
  germ_2_1: fluff('#FF9CC8', 9),
  germ_3_1: fluff('#7FCBF7', 13),
  stitch_1_4: stitch(holes + stitched('M22 22L50 50', darker(MINT), 4)),
  stitch_2_4: stitch(holes + lace(UPPER, LOWER) + gleam('M16 14L30 28', 3)),
  stitch_1_2: stitch(lace(UPPER, MIDDLE)),
  stitch_2_2: stitch(lace(LOWER, MIDDLE)),
  // Shown at three quarters and a tenth of its height below the seam, so it is drawn that much higher
  ...named(
    PATCHES.map((draw, i) => ({
      [`plaster_sticker_${i + 1}`]: { svg: group(`scale(${4 / 3})`, draw(pen(190, 121, 1, SLANT))), w: 480, h: 392 },
    })),
  ),
};

module.exports = { LACE, PATCHES, pictures };
