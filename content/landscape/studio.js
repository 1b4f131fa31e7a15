// The places in the middle, where pictures are made. Each shows a picture that is being finished.
const { INK, CANDY, WOOD, path, circle, ellipse, rect, stroke } = require('../../tools/contentkit/drawing/recipes');
const { pencil, bucket } = require('../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, GRAPE, darker } = require('../look/pen');
const { times, steps, each, mirrored, polar, pair, put, gleam, shadowed, printed } = require('../look/pen');
const { face } = require('../look/cast');
const { OUTFITS, dyed } = require('../look/wardrobe');
const { shadow, moving, hero } = require('./layers');

const SUN = CANDY.sun[0],
  WHITE = '#FFFFFF';
const RAINBOW = [SKY, LEAF, SUN, MANGO, CHERRY];

// ---------- what painters have; it is held round (0, 0), tip upwards ----------
const brush = (draw, paint) =>
  draw(path('M-7 34Q0 44 7 34L9 -30H-9Z', CHERRY)) +
  draw(path('M-11 -44C-22 -62 -6 -72 0 -88C8 -72 22 -62 11 -44Z', paint), gleam('M-7 -56l3 -9', 4)) +
  draw.small(rect(-11, -46, 22, 18, 4, '#D8CFE4'));
const crayon = (draw, colour) => draw.on(0, 30).lined(pencil(colour, 96, 22));
const palette = draw =>
  draw(
    path('M-46 0C-46 -40 46 -44 48 -6C50 12 26 6 22 18C16 40 -46 34 -46 0Z', WOOD.face),
    each(
      [
        [-28, 4, CHERRY],
        [-16, -15, SUN],
        [8, -19, LEAF],
        [30, -10, SKY],
        [-4, 15, GRAPE],
      ],
      (x, y, fill) => circle(x, y, 8.5, fill),
    ),
  );
const beret = (draw, fill = CHERRY) =>
  draw.on(
    -20,
    -128,
    1,
    -10,
  )(rect(-9, -72, 18, 30, 9, fill) + path('M-128 6C-150 -70 130 -76 126 -4Q124 22 0 20Q-120 26 -128 6Z', fill));
// The stroke of a brush: to and fro, then a rest
const painting = arm => [arm, arm + 14, arm - 6, arm + 14, arm - 6, arm, arm];

// ---------- the colouring house ----------
// Shapes with the even line of a colouring page
const outlined = (draw, ...shapes) =>
  draw.flat(`<g stroke="${INK}" stroke-width="4" stroke-linejoin="round">${shapes.join('')}</g>`);
// The right wings of a butterfly
const wings = (draw, [upper, lower, spot, heart] = Array(4).fill(WHITE)) =>
  outlined(
    draw,
    path('M6 10C50 -6 84 20 74 52C62 84 14 72 6 10Z', lower),
    path('M6 6C10 -50 60 -82 88 -62C114 -36 84 22 6 6Z', upper),
    circle(44, 40, 14, spot),
    path('M58 -8C26 -28 42 -54 59 -39C80 -52 90 -24 58 -8Z', heart),
  );
const WING_COLOURS = [PINK, SKY, BUTTER, SUN];
const butterflyBody = (draw, fill) =>
  draw.flat(stroke(pair('M8 -44Q10 -64 22 -68'), INK, 4), mirrored(circle(23, -68, 5, INK))) +
  outlined(draw, ellipse(0, 24, 13, 36, fill), circle(0, -22, 27, fill)) +
  face(draw.on(0, -24, 0.18), { gap: 62 });

const ROOF = 'M0 -366Q8 -366 16 -360L168 -236Q178 -220 156 -218H-156Q-178 -220 -168 -236L-16 -360Q-8 -366 0 -366Z';
// Row upon row of round tiles, from the eaves up
const tileRow = (row, y, fill) =>
  steps(-171 - (row % 2) * 19, 190, 38, x => circle(x, y, 23, INK) + circle(x, y - 1, 21.5, fill)) +
  rect(-200, y - 30, 400, 26, 0, fill);
const tiles = times(RAINBOW.length, row => tileRow(row, -240 - row * 27, RAINBOW[row]));
const house = draw =>
  each(
    [
      [-164, SKY, 290],
      [164, LEAF, 290],
    ],
    (x, colour, length) =>
      draw.on(x, 0).lined(pencil(colour, length, 54)) + draw.flat(gleam(`M${x - 14} -30V${80 - length}`, 7, 0.4)),
  ) +
  draw(rect(-138, -230, 276, 230, 6, '#FFE9B8'), shadowed(rect(-138, -230, 276, 22, 0, INK))) +
  draw(path(ROOF, darker(SKY)), tiles) +
  draw(rect(-116, -198, 232, 174, 16, WHITE));

function colouringHouse(draw) {
  const page = draw.on(-4, -112, 1.02);
  return [
    shadow(draw, 0, 410, -6) +
      house(draw.on(-8, -10)) +
      wings(page.on(-4, -8, 1, 0, true), WING_COLOURS) +
      wings(page.on(-4, -8)),
    moving(wings(page.on(-4, -8), WING_COLOURS), [0, 0], { alpha: [0, 0, 0, 1, 1, 0] }),
    butterflyBody(page.on(-4, -8), BUTTER),
    draw.flat(bucket(-174, 6, 78, CHERRY), bucket(-122, 12, 64, SUN)) + shadow(draw, 152, 110, 8),
    hero(
      draw,
      [158, 10, 0.27],
      'cat',
      {
        wear: OUTFITS.apron,
        hat: beret,
        tail: false,
        arms: [76, 24],
        gaze: [-0.6, 0],
        tilt: 6,
        mood: 'laughing',
        holds: [paw => brush(paw.on(0, 0, 2.9, -38), PINK)],
      },
      { leftArm: painting(76), tilt: [6, 1, 6] },
    ),
  ];
}

// ---------- colouring by numbers ----------
const CELL = 27;
// Small letters are painted; digits wait for their colour
const CELLS = ['bbbbb22', 'brrbrr2', 'rrrrrr1', 'rrrrrr1', 'brrrr12', 'bbrr122', 'bbbr222'];
const PAINT = { r: CHERRY, b: '#FFE27A', 1: CHERRY, 2: '#FFE27A' };
const eachCell = draw =>
  CELLS.flatMap((row, j) => [...row].map((sign, i) => draw((i - 3.5) * CELL, (j - 3.5) * CELL, sign))).join('');
const cell = (x, y, fill) => rect(x + 1, y + 1, CELL - 2, CELL - 2, 4, fill);

function numberBoard(draw) {
  const board = draw.on(-52, -156),
    waiting = (x, y, sign) => cell(x, y, WHITE) + printed(sign, x + CELL / 2, y + 22, 23);
  return [
    shadow(draw, -10, 300) +
      board(mirrored(rect(56, 90, 22, 66, 8, WOOD.edge))) +
      board(rect(-112, -112, 224, 224, 22, GRAPE), rect(-98, -98, 196, 196, 8, '#6A4BAF')) +
      board.flat(eachCell((x, y, sign) => (+sign ? waiting(x, y, sign) : cell(x, y, PAINT[sign])))) +
      face(board.on(0, -18, 0.34), { cheek: BLUSH }),
    moving(board.flat(eachCell((x, y, sign) => (sign === '1' ? cell(x, y, PAINT[sign]) : ''))), [0, 0], {
      alpha: [0, 0, 0, 1, 1, 0],
    }),
    draw.flat(bucket(-128, 8, 64, CHERRY, { label: '1' }), bucket(-74, 10, 58, SUN, { label: '2' })),
    hero(
      draw,
      [118, 6, 0.27],
      'raccoon',
      {
        wear: dyed(OUTFITS.apron, MINT),
        tail: false,
        arms: [70, 24],
        gaze: [-0.7, 0],
        tilt: 7,
        holds: [paw => crayon(paw.on(0, 0, 2.6, -50), CHERRY)],
      },
      { leftArm: painting(70), tilt: [7, 2, 7] },
    ),
  ];
}

// ---------- the empty page ----------
// What a child draws: thick round lines, nothing straight
const bow = (colour, inset) =>
  stroke(
    `M${inset - 72} 52C${inset - 76} ${1.4 * inset - 66} ${58 - inset} ${1.4 * inset - 70} ${56 - inset} 49`,
    colour,
    12,
  );
const scribbledRainbow = [CHERRY, SUN, LEAF, SKY].map((colour, i) => bow(colour, i * 15)).join('');
const scribbledSun = put(
  68,
  -46,
  1,
  0,
  circle(0, 0, 14, SUN),
  times(7, i => stroke(`M${polar(21, i * 51)}L${polar(27, i * 51)}`, MANGO, 5)),
);

function easel(draw) {
  const sheet = draw.on(46, -164, 1, 2);
  return [
    shadow(draw, 10, 300) +
      sheet(mirrored(path('M0 -104L-16 -104L-88 156Q-88 164 -78 164H-72Q-66 164 -64 156Z', WOOD.edge))) +
      sheet(rect(-108, -88, 216, 168, 12, WHITE), put(0, 4, 1, 0, scribbledRainbow)) +
      sheet(rect(-116, 74, 232, 20, 10, WOOD.face)) +
      sheet.small(rect(-24, -102, 48, 24, 9, CHERRY)) +
      palette(draw.on(102, -30, 0.95, -12)),
    moving(sheet.flat(scribbledSun), [0, 0], { alpha: [1, 1, 1, 1, 0, 1] }),
    hero(
      draw,
      [-104, 6, 0.28],
      'rabbit',
      {
        wear: dyed(OUTFITS.apron, PINK),
        tail: false,
        arms: [24, 76],
        gaze: [0.7, 0],
        tilt: -7,
        holds: [null, paw => brush(paw.on(0, 0, 2.7, 34), SKY)],
      },
      { rightArm: painting(76), tilt: [-7, -2, -7] },
    ),
  ];
}

// ---------- the child's own painting; the middle of its stand is that of the opening ----------
const OPENING = 156;
const paintingStand = draw =>
  shadow(draw, 0, 170, 150) +
  draw(mirrored(path('M44 80H64L76 144Q76 152 68 152H62Q56 152 55 144Z', WOOD.edge))) +
  draw(
    rect(-94, -94, 188, 188, 20, SUN),
    rect(-82, -82, 164, 164, 6, INK),
    rect(-78, -78, OPENING, OPENING, 0, WHITE),
  ) +
  draw.small(mirrored(path('M0 -104C20 -136 58 -124 46 -98Q24 -90 0 -104Z', CHERRY))) +
  draw.small(circle(0, -104, 11, CHERRY));
// A page that waits for colours
const petal = i => circle(...polar(34, i * 51.4 - 90), 18, i < 2 ? PINK : WHITE);
const emptyPainting = draw =>
  draw.flat(rect(-78, -78, OPENING, OPENING, 0, WHITE), stroke('M-12 20V66', INK, 4)) +
  outlined(draw, path('M-12 66Q-50 66 -54 38Q-20 36 -12 66Z', LEAF)) +
  outlined(draw.on(-12, -18), times(7, petal), circle(0, 0, 27, WHITE)) +
  face(draw.on(-12, -21, 0.18), { gap: 62 }) +
  crayon(draw.on(52, 34, 0.72, -24), PINK);

module.exports = {
  PLACES: { coloring: colouringHouse, quillamore: numberBoard, free_drawing: easel },
  OPENING,
  paintingStand,
  emptyPainting,
};
