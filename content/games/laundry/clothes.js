// The washing of both laundry games. A garment hangs from (0, 0), the middle of its upper edge, in a field of 180 x 200.
const { PAPER, mix, path, circle, ellipse, rect, stroke, faint } = require('../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../look/parts');
const { face } = require('../../look/cast');
const { CHERRY, PINK, MANGO, BUTTER, LEAF, MINT, SKY, GRAPE, darker, lighter } = require('../../look/pen');
const { pen, steps, each, pair, whole, lobed, put, motif, stitched, splat, specks } = require('../../look/pen');

const WHITE = '#FFFFFF',
  WHITE_TRIM = '#E3DEF2',
  YELLOW = '#FFD23F',
  DENIM = '#4F86E0';

// ---------- prints: (their colour, the height of the chest) ----------
const daisy = (x, y, r, fill) =>
  path(lobed(6, r * 0.7, r * 0.7, x, y), fill) + circle(x, y, r * 0.36, fill === PAPER ? YELLOW : WHITE);
const allOver = (gap, draw) =>
  steps(28, 200, gap * 0.8, (y, row) => steps(-2 * gap - ((row % 2) * gap) / 2, 100, gap, x => draw(x, y)));
const PRINTS = {
  plain: () => '',
  stripes: fill => steps(44, 200, 30, y => rect(-90, y, 180, 13, 0, fill)),
  dots: fill => allOver(38, (x, y) => circle(x, y, 7, fill)),
  hearts: fill => allOver(46, (x, y) => motif(HEART, x, y, 21, fill)),
  stars: fill => allOver(46, (x, y) => motif(STAR, x, y, 22, fill)),
  daisies: fill => allOver(50, (x, y) => daisy(x, y, 12, fill)),
  checks: fill =>
    faint(
      0.45,
      steps(-81, 90, 36, x => rect(x, 0, 18, 200, 0, fill)),
    ) +
    faint(
      0.45,
      steps(8, 200, 36, y => rect(-90, y, 180, 18, 0, fill)),
    ),
  star: (fill, y) => motif(STAR, 0, y, 60, fill),
  heart: (fill, y) => motif(HEART, 0, y, 54, fill),
  daisy: (fill, y) => daisy(0, y, 27, fill),
  rainbow: (fill, y) =>
    [CHERRY, fill, MINT]
      .map((colour, i) =>
        stroke(`M${-30 + i * 9} ${y + 14}a${30 - i * 9} ${30 - i * 9} 0 0 1 ${60 - i * 18} 0`, colour, 9),
      )
      .join(''),
  fish: (fill, y) =>
    ellipse(-6, y, 24, 17, fill) + path(`M10 ${y}L32 ${y - 16}V${y + 16}Z`, fill) + circle(-17, y - 4, 3.5, GRAPE),
};

// ---------- cuts: an outline, its trimmings, and where it gets dirty: at the chest, a sleeve, a knee. What has a waistband is clipped below a hanger ----------
const collar = trim => stroke('M-26 2Q0 36 26 2', trim, 18);
// One looks into it from above: without that, what lies folded in a basket is taken for a book
const opening = (x, rx, trim) => ellipse(x, 6, rx, 13, mix(darker(trim), GRAPE, 0.3));
const waistband = trim => rect(-70, 0, 140, 30, 0, trim) + opening(0, 44, trim);
const buttons = (fill, ...places) => each(places, (x, y) => circle(x, y, 5, fill));
const CUTS = {
  tee: {
    half: 'M0 18Q18 18 24 5L50 10L84 52L60 74L47 60L50 152Q24 158 0 158',
    spots: [
      [-27, 58],
      [66, 50],
    ],
    trims: trim => collar(trim) + stroke(pair('M84 52L60 74'), trim, 20),
  },
  jumper: {
    half: 'M0 18Q18 18 24 5L52 12Q72 24 76 60L84 146L58 150L49 76L49 166Q24 172 0 172',
    spots: [
      [26, 60],
      [-68, 118],
    ],
    trims: trim => collar(trim) + stroke(pair('M86 144L62 148'), trim, 24) + rect(-50, 152, 100, 24, 0, trim),
  },
  dress: {
    half: 'M0 22Q16 22 20 5L40 8Q60 16 62 42L42 52L36 76L82 176Q44 194 0 192',
    spots: [
      [-12, 50],
      [48, 156],
    ],
    chest: 128,
    trims: trim =>
      collar(trim) + rect(-42, 66, 84, 15, 0, trim) + steps(-80, 80, 20, x => circle(x, 188 - (x * x) / 480, 13, trim)),
  },
  vest: {
    half: 'M0 32Q18 32 22 5L42 7Q42 54 58 62L58 158Q28 164 0 164',
    spots: [
      [20, 84],
      [-30, 132],
    ],
    chest: 100,
    trims: trim => stroke(pair('M0 32Q18 32 22 5') + pair('M42 7Q42 54 58 62'), trim, 14),
  },
  romper: {
    half: 'M0 18Q18 18 24 5L50 10L80 44L60 66L47 54L53 136Q24 142 20 178L0 180',
    spots: [
      [-24, 60],
      [62, 46],
    ],
    trims: trim =>
      collar(trim) +
      stroke(pair('M53 136Q24 142 20 178') + pair('M80 44L60 66'), trim, 16) +
      buttons(trim, [0, 164], [0, 146]),
  },
  dungarees: {
    half: 'M0 36L20 36L20 5L38 5L41 72L55 86L66 186L18 188L0 130',
    spots: [
      [4, 74],
      [-44, 146],
    ],
    chest: 140,
    trims: trim =>
      path('M-19 58H19V76Q0 98 -19 76Z', trim) +
      buttons(YELLOW, [-29, 42], [29, 42]) +
      rect(-70, 170, 140, 22, 0, trim),
  },
  shorts: {
    half: 'M0 8L58 8L80 126L16 136L0 76',
    spots: [
      [-52, 98],
      [54, 74],
    ],
    hasWaistband: true,
    trims: trim =>
      waistband(trim) + stroke(pair('M80 126L16 136'), trim, 20) + stroke(pair('M0 26Q4 42 12 48'), trim, 5),
  },
  trousers: {
    half: 'M0 6L50 6L66 186L18 190L0 68',
    spots: [
      [-40, 122],
      [42, 142],
    ],
    hasWaistband: true,
    trims: trim => waistband(trim) + rect(-70, 170, 140, 24, 0, trim) + stitched(pair('M24 34Q26 58 52 58'), trim, 3.5),
  },
  skirt: {
    half: 'M0 8L44 8L47 32L84 130Q44 150 0 148',
    spots: [
      [-48, 104],
      [42, 74],
    ],
    hasWaistband: true,
    trims: trim => waistband(trim) + stroke('M-84 126Q0 166 84 126', trim, 22),
  },
};

const SOCK = 'M-4 6H42V108L66 128C88 150 62 178 36 162L6 138Q-4 128 -4 112Z';
// Both point the same way, and one half covers the other
const socks = (fill, print, printed) => ({
  hasWaistband: true,
  spots: [
    [18, 62],
    [48, 140],
  ],
  draw: (draw, ...marks) =>
    each(
      [
        [-68, 0],
        [-14, 3],
      ],
      (x, y) =>
        draw.on(x, y)(
          path(SOCK, fill),
          PRINTS[print](printed),
          rect(-10, 0, 60, 28, 0, printed),
          opening(19, 20, printed),
          circle(66, 152, 24, printed),
          ...marks,
        ),
    ),
});

// draw(pen, …marks): the marks lie on the cloth
function garment(cut, fill, print, printed = fill === WHITE ? WHITE_TRIM : PAPER) {
  if (cut === 'socks') return socks(fill, print, printed);
  const { half, trims, spots, chest = 92, hasWaistband } = CUTS[cut],
    trim = fill === WHITE ? WHITE_TRIM : lighter(fill);
  return {
    hasWaistband,
    spots,
    draw: (draw, ...marks) => draw(path(whole(half), fill), PRINTS[print](printed, chest), trims(trim), ...marks),
  };
}

// prettier-ignore
const WHITES = [
  ['tee', 'star'], ['dress', 'dots'], ['vest', 'plain'], ['socks', 'plain'],
  ['jumper', 'heart'], ['shorts', 'stars'], ['romper', 'daisy'], ['skirt', 'hearts'],
].map(([cut, print]) => garment(cut, WHITE, print));

// prettier-ignore
const COLOURED = [
  ['tee', CHERRY, 'star'], ['shorts', MANGO, 'dots'], ['dress', PINK, 'hearts'], ['jumper', LEAF, 'stripes', BUTTER],
  ['socks', GRAPE, 'stripes', BUTTER], ['trousers', DENIM, 'plain'], ['skirt', MINT, 'daisies'], ['tee', YELLOW, 'rainbow', SKY],
  ['dungarees', SKY, 'plain'], ['romper', MINT, 'fish', BUTTER], ['vest', MANGO, 'stripes', BUTTER], ['dress', YELLOW, 'dots', CHERRY],
  ['jumper', GRAPE, 'heart', PINK], ['socks', CHERRY, 'dots', BUTTER], ['tee', SKY, 'fish', BUTTER], ['skirt', CHERRY, 'checks'],
  ['trousers', LEAF, 'stars', BUTTER], ['dress', SKY, 'daisy'], ['dungarees', CHERRY, 'plain'], ['romper', PINK, 'stars'],
  ['shorts', GRAPE, 'checks'], ['jumper', MANGO, 'daisy'],
].map(row => garment(...row));

// ---------- what a day leaves on clothes: paint that giggles and wants to be caught, and jam or grass ----------
const paint = (x, y, turn) =>
  put(x, y, 1, turn, splat(-20, -16, 30, '#E0479E', 80), splat(20, 18, 30, SKY, 20)) +
  splat(x, y, 58, '#FFC21F', turn) +
  face(pen(x, y - 4, 0.24), { mood: 'giggle' });
const jam = (x, y, turn) => put(x, y, 1, turn, splat(0, 0, 40, '#C04390', 30), specks(5, 12, 2.4, '#F4A6D2'));
const grass = (x, y, turn) =>
  put(x, y, 1, turn, stroke('M-17 9Q-16 -6 -8 -14M-7 12Q-7 -8 0 -20M4 12Q5 -4 12 -14M14 9Q16 0 21 -6', '#2F9350', 6));
const stains = ({ spots }, number) =>
  paint(...spots[0], number * 67) + [jam, grass][number % 2](...spots[1], number * 23);

// A clothes peg of 28 x 67 round (0, 0); an open one spreads its legs
const peg = (draw, fill, isOpen) =>
  each([-1, 1], side =>
    draw
      .on(side * 5.5, 0, 1, isOpen ? -side * 15 : side * 2)
      .small(rect(-5.5, -30, 11, 60, 5, side < 0 ? fill : mix(fill, darker(fill), 0.6))),
  ) + draw.small(circle(0, -2, 5.5, '#E9E4F1'));

module.exports = { WHITES, COLOURED, YELLOW, stains, peg, daisy };
