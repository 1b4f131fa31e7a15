// What stands in the land and can be entered. Each is drawn standing on (0, 0), in a field of w x h whose lower edge
// lies 24 below that point.
const {
  INK,
  PAPER,
  CANDY,
  WOOD,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  faint,
  ink,
  ground,
  art,
  pic,
} = require('../../tools/contentkit/drawing/recipes');
const { friend, frog, insect } = require('../look/figures');
const { prizeWheel, colouringHouse, easel, numberWall, lilyPad } = require('../look/places');
const { SKY, pen } = require('../look/pen');
const { puzzlePiece, tent, stall, castle } = require('../menus/doors');
const { halfColoured } = require('../home/picture');

const PLACES = {
  // the activity behind each of them: width, height, drawing
  // ---- by the water ----
  honey_levels: [
    270,
    310,
    () =>
      art('honey-pot', 0, 0, 200) +
      insect(-92, -192, 0.62, '#FFC93C', { stripes: true }) +
      insect(88, -222, 0.54, '#FFC93C', { stripes: true, flip: true }),
  ],
  penguine_jump: [260, 260, () => floe(0, 0, 118) + art('penguin', 0, -44, 176, { shadow: false })],
  hunt_animals_new: [
    280,
    250,
    () =>
      ground(0, 0, 250) +
      friend('hamster', 0, 6, 0.92, { left: 'up', right: 'up' }).replace(/^<g opacity[^]*?<\/g>/, '') +
      molehill(0, 0) +
      pic('hammer', 92, -160, 96, { turn: 14 }),
  ],
  animal_wash: [
    290,
    280,
    () =>
      art('bathtub', 0, 0, 262) +
      pic('duck', -20, -142, 116) +
      bubbles([
        [-78, -160, 20],
        [-104, -196, 13],
        [92, -170, 17],
        [112, -206, 11],
      ]),
  ],
  new_fisher: [290, 290, () => art('fishing-pole', -26, -6, 236, { flip: true }) + art('bucket', 84, 4, 116)],
  frog: [290, 290, () => lilyPad(0, -36, 270) + frog(0, -50, 0.84)],

  // ---- where pictures are made ----
  spinner: [280, 340, () => prizeWheel(0, 0, 112)],
  room_selection: [
    320,
    290,
    () =>
      ground(-14, 0, 270) + tent(pen(-14, -2)) + ground(108, 8, 76) + puzzlePiece(pen(104, -32, 0.72, 10), SKY, 'glad'),
  ],
  coloring: [430, 384, () => colouringHouse(0, 0, halfColoured(), 1.08)],
  quillamore: [300, 350, () => numberWall(0, 0, 26)],
  free_drawing: [270, 310, () => easel(0, 0)],

  // ---- in the town ----
  balloons: [250, 340, () => bunch()],
  rooms: [300, 320, () => ground(0, 0, 276) + castle(pen(0, -2))],
  car_racing_activity: [
    300,
    250,
    () => art('chequered-flag', 0, -56, 150, { shadow: false }) + art('racing-car', 0, 0, 270),
  ],
  cake_selection: [260, 280, () => ground(0, 0, 240) + stall(pen(0, -2))],
  new_washer: [240, 310, () => washingMachine()],
  style_dressing: [250, 300, () => art('dress', -16, 0, 236) + pic('crown', 74, -214, 96)],
  washing_dishes: [
    280,
    240,
    () =>
      ground(0, 0, 210) +
      pic('fork-and-knife-with-plate', 0, -104, 200) +
      pic('sponge', 78, -36, 104) +
      bubbles([
        [-92, -168, 16],
        [-70, -196, 11],
        [100, -146, 14],
      ]),
  ],
  style_manicure: [
    250,
    260,
    () =>
      polish(-54, 0, 1.1, CANDY.cherry[0]) +
      polish(52, 4, 0.9, CANDY.grape[0]) +
      pic('hibiscus', 4, -22, 80, { line: 4, inner: 2 }),
  ],
};

// ---------- the child's own painting ----------
const FRAME = 168; // the opening, on (0, -FRAME / 2 - 74)
const stand = () =>
  ground(0, 0, 210) +
  ink(rect(-70, -60, 20, 60, 8, WOOD.edge) + rect(50, -60, 20, 60, 8, WOOD.edge), {}) +
  ink(rect(-FRAME / 2 - 24, -FRAME - 48 - 50, FRAME + 48, FRAME + 48, 24, CANDY.sun[0]), { inner: 0 }) +
  rect(-FRAME / 2 - 5, -FRAME - 79, FRAME + 10, FRAME + 10, 10, INK) +
  rect(-FRAME / 2, -FRAME - 74, FRAME, FRAME, 6, PAPER);
const emptyPainting = () => {
  // a sheet that waits for colours
  const white = { tint: new Proxy({}, { get: () => '#FFFFFF' }), form: false, shadow: false, line: 4, inner: 3 };
  return (
    rect(0, 0, FRAME, FRAME, 0, PAPER) +
    art('sunflower', 66, 152, 134, white) +
    pic('crayon', 124, 118, 76, { line: 4, inner: 2 })
  );
};
const flagpole = () =>
  ground(0, 0, 60) + ink(rect(-9, -318, 18, 318, 8, WOOD.face) + circle(0, -322, 15, CANDY.sun[0]), {});

// ---------- pieces ----------
const bubbles = places =>
  places
    .map(
      ([x, y, r]) =>
        ink(circle(x, y, r, '#E3F5FE'), { line: 3, inner: 0 }) +
        faint(0.9, circle(x - r * 0.35, y - r * 0.35, r * 0.25, '#fff')),
    )
    .join('');
const polish = (x, y, scale, colour) =>
  ground(x, y, 110 * scale) +
  ink(
    path('M-46 -78Q-46 -104 -20 -104H20Q46 -104 46 -78V-20Q46 2 24 2H-24Q-46 2 -46 -20Z', colour) +
      path('M-17 -190Q0 -200 17 -190L21 -104H-21Z', '#6E45B2'),
    { x, y, scale, inner: 3 },
  ) +
  faint(0.8, stroke(`M${x - 28 * scale} ${y - 66 * scale}V${y - 34 * scale}`, '#fff', 9 * scale));
const floe = (x, y, r) =>
  ground(x, y + 2, r * 2) +
  ink(
    path(`M${-r} -34L${-r * 0.6} -62H${r * 0.66}L${r} -36L${r * 0.8} 2H${-r * 0.76}Z`, '#BFE6FB') +
      path(`M${-r} -34L${-r * 0.6} -62H${r * 0.66}L${r} -36L${r * 0.3} -24L${-r * 0.3} -30Z`, '#F3FBFF'),
    { x, y },
  );
const molehill = (x, y) =>
  ink(
    path('M-122 0Q-112 -50 -64 -58Q0 -40 64 -58Q112 -50 122 0Q60 12 0 12T-122 0Z', '#A3694B') +
      ellipse(-60, -22, 15, 8, '#CF9660') +
      ellipse(46, -16, 18, 8, '#CF9660') +
      ellipse(4, -34, 10, 6, '#CF9660'),
    { x, y },
  );
function washingMachine() {
  return (
    ground(0, 0, 200) +
    ink(rect(-94, -236, 188, 234, 26, '#F3EEF9') + rect(-94, -236, 188, 52, 26, '#7FCBF7'), { inner: 3 }) +
    circle(58, -210, 11, CANDY.cherry[0]) +
    circle(26, -210, 11, CANDY.sun[0]) +
    ink(circle(0, -94, 72, '#D8CFE4'), { line: 4, inner: 0 }) +
    ink(circle(0, -94, 56, '#BFE6FB'), { line: 4, inner: 0 }) +
    pic('t-shirt', 0, -88, 84, { line: 4, inner: 2 }) +
    bubbles([
      [34, -126, 9],
      [-36, -64, 8],
      [-84, -250, 14],
      [-62, -272, 9],
    ])
  );
}
function bunch() {
  // balloons on their strings, tied to a present
  const strings = 'M0 -70Q-40 -120 -66 -160M0 -70Q6 -140 2 -200M0 -70Q44 -120 70 -156';
  const balloon = (x, y, colour, light) =>
    ink(
      path(
        'M0 -62C36 -62 48 -34 48 -12C48 20 22 44 0 50C-22 44 -48 20 -48 -12C-48 -34 -36 -62 0 -62ZM-9 60L0 48L9 60Z',
        colour,
      ),
      { x, y, inner: 0 },
    ) + faint(0.85, stroke(`M${x - 28} ${y - 16}Q${x - 26} ${y - 38} ${x - 10} ${y - 42}`, light, 8));
  return (
    stroke(strings, INK, 5) +
    balloon(-66, -200, CANDY.sky[0], '#fff') +
    balloon(70, -196, CANDY.sun[0], '#fff') +
    balloon(2, -234, CANDY.cherry[0], '#fff') +
    art('wrapped-gift', 0, 0, 112)
  );
}

const field = (w, h, svg) => ({ svg, x: -w / 2, y: 24 - h, w, h });

module.exports = {
  PICTURES: {
    ...Object.fromEntries(Object.entries(PLACES).map(([name, [w, h, draw]]) => [name, field(w, h, draw())])),
    painting_stand: field(240, 364, stand()), // its middle is that of the opening: they stay together when the land is stretched
    empty_painting: { svg: emptyPainting(), w: FRAME, h: FRAME },
    flagpole: field(70, 370, flagpole()),
  },
};
