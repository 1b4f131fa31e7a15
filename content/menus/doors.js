// What stands for a menu, in the land, on a card and on a button. Each takes a pen, and stands on (0, 0).
const { INK, PAPER, WOOD, path, circle, rect, stroke, faint } = require('../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, GRAPE, CREAM, darker } = require('../look/pen');
const { pen, times, each, both, mirrored, lobed, motif, gleam, shadowed } = require('../look/pen');
const { face } = require('../look/cast');

const SUN = '#FFC93C',
  DOORWAY = '#6A4BAF';
const pennant = (draw, colour) =>
  draw.cord('M0 0V-40', WOOD.face, 4) + draw.small(path('M2 -42Q18 -46 38 -32Q18 -20 2 -22Z', colour));
// Round flaps in a row, in two colours by turns
const flaps = (left, y, width, count, colour, drop = 14) =>
  times(count, i => {
    const flap = width / count;
    return path(`M${left + i * flap} ${y}h${flap}v6a${flap / 2} ${drop} 0 0 1 ${-flap} 0Z`, i % 2 ? PAPER : colour);
  });

// ---------- the puzzle tent: 260 x 250 ----------
const PIECE =
  'M-34 -40H-12C-24 -70 24 -70 12 -40H34Q40 -40 40 -34V-12C70 -24 70 24 40 12V34Q40 40 34 40H11C20 20 -20 20 -11 40' +
  'H-34Q-40 40 -40 34V12C-70 24 -70 -24 -40 -12V-34Q-40 -40 -34 -40Z';
// About 125 wide, around (0, 0); with a mood it has a face
const puzzlePiece = (draw, colour, mood) =>
  draw(path(PIECE, colour), gleam('M-31 -20V-31H-22', 5)) +
  (mood ? face(draw.on(0, -10, 0.3), { mood, gap: 58, mouthAt: 34 }) : '');

function tent(draw) {
  const stripe = i => path(`M${-108 + i * 31} -112h31L${-126 + (i + 1) * 36} 8h-36Z`, CHERRY);
  const gore = i => path(`M0 -214Q${-40 + i * 11} -150 ${-126 + i * 36} -116h36Q${-29 + i * 11} -150 0 -214Z`, CHERRY);
  return (
    pennant(draw.on(0, -204), SUN) +
    draw(path('M-106 -112H106Q110 -50 122 0Q0 12 -122 0Q-110 -50 -106 -112Z', PAPER), each([0, 2, 4, 6], stripe)) +
    draw.small(path('M0 -104Q14 -40 50 4H-50Q-14 -40 0 -104Z', DOORWAY)) +
    draw.small(mirrored(path('M0 -104Q12 -50 56 -34Q54 -12 62 4H44Q48 -16 44 -28Q4 -44 0 -104Z', SUN))) +
    draw(path('M0 -212Q40 -148 126 -116H-126Q-40 -148 0 -212Z', PAPER), each([0, 2, 4, 6], gore)) +
    draw.lined(flaps(-126, -118, 252, 7, SKY)) +
    draw.small(circle(0, -210, 10, SUN))
  );
}

// ---------- the market stall: 250 x 250 ----------
const cake = draw =>
  draw(
    rect(-42, -54, 84, 54, 10, '#F0B06A'),
    rect(-44, -24, 88, 8, 0, CREAM),
    path('M-44 -56H44V-38q-7 12 -14.7 0t-14.7 0t-14.7 0t-14.7 0t-14.7 0t-14.7 0Z', PINK),
  ) +
  draw.small(each([-24, 0, 24], x => circle(x, -58, 11, PAPER))) +
  draw.small(circle(0, -74, 10, CHERRY)) +
  draw.small(rect(-50, -4, 100, 9, 4, PAPER));
const pizzaSlice = draw =>
  draw(
    path('M-32 -72Q0 -86 32 -72L4 -2Q0 4 -4 -2Z', BUTTER),
    each(
      [
        [-10, -54],
        [13, -50],
        [0, -28],
      ],
      (x, y) => circle(x, y, 7.5, CHERRY),
    ),
  ) + draw.cord('M-31 -73Q0 -87 31 -73', '#F0B06A', 11);
const iceCream = draw =>
  draw(
    path('M-21 -46H21L4 -2Q0 4 -4 -2Z', '#F0B06A'),
    stroke('M-16 -44L8 -16M0 -46L14 -30M16 -44L-8 -16M0 -46L-14 -30', '#CF9660', 3),
  ) +
  draw(circle(0, -82, 19, BLUSH), gleam('M-11 -86Q-9 -93 -3 -95', 4)) +
  draw(path('M-23 -52C-26 -84 26 -84 23 -52Q26 -40 14 -43Q7 -35 0 -43Q-7 -35 -14 -43Q-26 -40 -23 -52Z', '#7FE0C3'));

// A striped roof on two posts, so high above the ground
function awning(draw, height) {
  const roof = draw.on(0, 246 - height),
    stripe = i => path(`M${-98 + i * 28} -250h28L${-122 + (i + 1) * 34.9} -196h-34.9Z`, PINK);
  return (
    draw.flat(faint(0.6, rect(-100, 50 - height, 200, height - 116, 0, CREAM))) +
    draw(mirrored(rect(96, 46 - height, 14, height - 96, 4, WOOD.edge))) +
    roof(
      path('M-90 -246H90Q98 -246 101 -240L122 -200H-122L-101 -240Q-98 -246 -90 -246Z', PAPER),
      each([0, 2, 4, 6], stripe),
    ) +
    roof.lined(flaps(-122, -202, 244, 7, PINK))
  );
}
const counter = (draw, ...goods) =>
  draw(rect(-108, -70, 216, 72, 10, WOOD.face), stroke('M-108 -20H108M-40 -20V2M44 -20V2', WOOD.edge, 3)) +
  goods.join('') +
  draw.lined(flaps(-116, -70, 232, 7, MINT, 16));
const stall = draw =>
  awning(draw, 246) +
  counter(
    draw,
    pizzaSlice(draw.on(-66, -70, 0.92, -12)),
    iceCream(draw.on(70, -70, 0.94, 8)),
    cake(draw.on(0, -76, 0.98)),
  );

// ---------- the castle, with its rooms: 260 x 290 ----------
function castle(draw) {
  const WALL = '#FFD9E8',
    bricks = (...places) => each(places, (x, y) => rect(x, y, 16, 8, 4, BLUSH));
  const window = (at, colour) => at.small(path('M-11 14V-4A11 11 0 0 1 11 -4V14Z', colour));
  const roof = (at, colour) =>
    at(
      path('M0 -64Q14 -24 42 -4Q44 4 34 4H-34Q-44 4 -42 -4Q-14 -24 0 -64Z', colour),
      gleam('M-22 -9Q-10 -20 -5 -33', 5),
    );
  const tower = side =>
    draw(
      rect(side * 90 - 31, -136, 62, 138, 8, WALL),
      shadowed(rect(side * 90 - 31, -136, 62, 14, 0, INK)),
      bricks([side * 90 - 20, -52], [side * 90 + 2, -28]),
    ) +
    window(draw.on(side * 90, -92), BUTTER) +
    pennant(draw.on(side * 90, -194, 0.7), side < 0 ? MINT : SUN) +
    roof(draw.on(side * 90, -136), SKY);
  return (
    draw(rect(-38, -186, 76, 100, 6, WALL), shadowed(rect(-38, -186, 76, 14, 0, INK))) +
    draw.small(motif(HEART, 0, -148, 36, CHERRY)) +
    pennant(draw.on(0, -252, 0.7), CHERRY) +
    roof(draw.on(0, -186, 1.16), GRAPE) +
    draw(path('M-66 0V-116h24v14h12v-14h24v14h12v-14h24v14h12v-14h24V0Z', '#FFE9F2'), bricks([-52, -86], [34, -80])) +
    both(tower) +
    draw(
      path('M-31 2V-42A31 31 0 0 1 31 -42V2Z', WOOD.edge),
      stroke('M0 -74V2', darker(WOOD.edge), 3),
      both(side => circle(side * 9, -30, 4, BUTTER)),
    ) +
    both(side => draw.small(path(lobed(6, 17, 10, side * 58, -8), LEAF)))
  );
}

// ---------- the surprise puzzle: a piece jumps out of its present; 150 x 190 ----------
const surprise = draw =>
  draw.small(path('M-56 -70L-46 -84H46L56 -70Z', DOORWAY)) +
  puzzlePiece(draw.on(-4, -118, 0.92, -10), SUN, 'glad') +
  draw(
    rect(-58, -72, 116, 72, 9, MINT),
    rect(-12, -72, 24, 72, 0, CHERRY),
    each(
      [
        [-38, -48],
        [36, -22],
        [-32, -18],
        [38, -52],
      ],
      (x, y) => motif(STAR, x, y, 15, PAPER),
    ),
  ) +
  draw.small(mirrored(path('M0 -66C18 -90 44 -78 34 -58Q22 -52 0 -66Z', CHERRY)), circle(0, -66, 8, darker(CHERRY)));

// ---------- games, on a button ----------
function die(x, y, size) {
  const PIPS = [
    [-23, -23, CHERRY],
    [23, -23, SKY],
    [0, 0, GRAPE],
    [-23, 23, LEAF],
    [23, 23, MANGO],
  ];
  return pen(
    x,
    y,
    size / 165,
    -14,
  )(
    rect(-48, -48, 96, 96, 22, PAPER),
    each(PIPS, (pipX, pipY, colour) => circle(pipX, pipY, 11.5, colour)),
  );
}

module.exports = { puzzlePiece, tent, cake, pizzaSlice, iceCream, awning, counter, stall, castle, surprise, die };
