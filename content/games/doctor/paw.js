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
  lobed,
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

// The seam has given way: one soft cloud of stuffing bulges out, between two loose ends of thread
const along = pen(175, 105, 1, SLANT),
  STUFFING = lobed(9, 56, 27, 0, -2);
const seam = along.flat(
  both(side => stroke(`M${side * 60} 0H${side * 142}`, '#EBC59A', 9)),
  both(side => stroke([92, 114, 136].map(x => `M${side * x - 4} -8l8 16m0 -16l-8 16`).join(''), SEAM, 3)),
  both(side =>
    stroke(`M${side * 76} 0q${side * -4} ${side * -22} ${side * 10} ${side * -26}t${side * 4} ${side * -14}`, SEAM, 3),
  ),
  group('translate(-2 5)', path(STUFFING, '#EBC59A')),
  path(STUFFING, '#DDF0FD'),
  stroke(STUFFING, '#86B9E4', 3.5),
  puff(-4, -8, 38, 14, 7, '#F6FBFF'),
  stroke('M-34 6q-8 -14 6 -17t8 10M12 12q16 4 20 -8t-10 -9', '#A9D0F0', 3),
);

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
