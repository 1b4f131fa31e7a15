// The barn with its bath things, and the two gauges of the first screen.
const {
  INK,
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  ground,
  faint,
  mist,
} = require('../../../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  PINK,
  BLUSH,
  MANGO,
  BUTTER,
  LEAF,
  MINT,
  SKY,
  ICE,
  GRAPE,
  darker,
  lighter,
} = require('../../../look/pen');
const {
  pen,
  both,
  each,
  steps,
  pair,
  whole,
  lobed,
  puff,
  motif,
  gleam,
  shadowed,
  foam,
  stitched,
  within,
} = require('../../../look/pen');
const { STAR, HEART, plank, track, filling, knob } = require('../../../look/parts');
const { eye, face } = require('../../../look/cast');
const { PALE_WOOD, tones, shade, floor, skirting, rug, windowPane, shelf } = require('../../../look/indoors');
const { named, backButton, signButton, priceBadges } = require('../../../look/sets');
const { LATHER, lather } = require('./lamb');
const { carrot } = require('./kitchen');

const STRAW = '#F5B93A',
  RIPE = '#F2C260',
  straw = tones(STRAW),
  wood = tones(PALE_WOOD);
const centred = (svg, w, h) => ({ svg, x: -w / 2, y: -h / 2, w, h });

// ---------- the barn ----------
const hay = (x, y) =>
  rect(x, y, 190, 110, 28, straw.deep) +
  stroke(`M${x + 50} ${y + 3}v104M${x + 140} ${y + 3}v104`, straw.light, 7) +
  stroke(
    `M${x + 14} ${y + 34}h22M${x + 70} ${y + 28}h46M${x + 80} ${y + 60}h40M${x + 66} ${y + 86}h34M${x + 16} ${y + 74}h18`,
    RIPE,
    5,
  );
const stalk = (x, y, turn) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    stroke('M0 0V-130', RIPE, 5),
    steps(-130, -88, 14, up => both(side => ellipse(side * 6, up, 6, 9, RIPE))),
  );
// The gate stands open, so that the pale lamb has sky and meadow behind it
const FLOOR = 880,
  BEAM = '#F3C97E',
  GATE = `M164 ${FLOOR - 12}V600A220 220 0 0 1 604 600V${FLOOR - 12}`;
const cloud = (x, y, size) => puff(x, y, size, size * 0.42, 7, '#fff');
const fence =
  steps(180, 600, 58, x => rect(x - 10, 772, 20, 96, 10, PAPER)) + stroke('M150 794H620M150 824H620', PAPER, 9);
const outside =
  rect(150, 370, 470, 520, 0, '#A9DFF7') +
  ellipse(384, 790, 330, 150, '#C9EBF8') +
  cloud(236, 560, 44) +
  cloud(520, 500, 38) +
  ellipse(220, 830, 220, 110, '#BFE8AE') +
  mist('deciduous-tree', 566, 776, 130, '#BFE8AE', 0.4) +
  ellipse(540, 860, 260, 110, '#A8DE98') +
  fence +
  ellipse(384, 900, 340, 62, '#93D588');
const gate =
  stroke(GATE, BEAM, 44) +
  within(path(GATE, INK), outside) +
  stroke(GATE, PAPER, 14) +
  rect(132, FLOOR - 14, 504, 26, 13, BEAM);
const boards = steps(
  -160,
  928,
  109,
  (x, i) =>
    rect(x, -160, 109, FLOOR + 160, 0, i % 2 ? '#FCE49C' : '#FDE9AC') +
    stroke(`M${x} -160V${FLOOR}`, '#F7D582', 5) +
    steps(-100 + ((i * 170) % 400), FLOOR - 120, 400, y =>
      stroke(`M${x + 38} ${y}v70M${x + 66} ${y + 44}v48`, '#F9DB8C', 5),
    ),
);
const barn =
  boards +
  floor(FLOOR) +
  skirting(FLOOR, STRAW) +
  stroke('M-160 330L384 -60L928 330', BEAM, 46) +
  gate +
  hay(650, 812) +
  hay(-130, 812) +
  each([-34, -17, 0, 17], turn => stalk(732, 820, turn));
const drawer =
  shade(ellipse(70, 314, 116, 14, INK)) +
  rect(-40, 12, 210, 302, 18, wood.mid) +
  steps(40, 220, 90, y => rect(-24, y, 176, 76, 12, wood.soft) + circle(64, y + 38, 9, wood.light)) +
  rect(-50, 0, 234, 24, 12, wood.deep);
const towels = (x, y) =>
  [SKY, PINK, MINT]
    .map(
      (main, i) =>
        rect(x + (i % 2) * 6, y - 26 * (i + 1), 104, 26, 13, tones(main).mid) +
        stroke(`M${x + 20 + (i % 2) * 6} ${y - 26 * i - 13}h80`, tones(main).light, 4),
    )
    .join('');

// A chick on the sill, who hops and flaps
function windowFigure() {
  const draw = pen(100, 158, 0.9),
    chick = mood => draw(ellipse(0, 0, 38, 36, '#FFDC55')) + face(draw.on(0, -8, 0.24), { mood, beak: MANGO });
  const wing = side => draw.on(side * 32, 2, 1, side * 30).small(ellipse(side * 10, 0, 17, 10, '#F9BE36'));
  return {
    field: { x: 0, y: 0, w: 200, h: 210 },
    bones: {
      pane: { at: [100, 100] },
      chick: { on: 'pane', at: [100, 190] },
      left: { on: 'chick', at: [72, 160] },
      right: { on: 'chick', at: [128, 160] },
    },
    slots: {
      pane: windowPane(20, 20, 160, 160, STRAW, { shape: 'round' }) + rect(30, 186, 140, 20, 10, BEAM),
      left: wing(-1),
      right: wing(1),
      chick: { shows: 'calm', parts: { calm: chick('calm'), giggle: chick('giggle') } },
    },
    motions: {
      chirp: {
        seconds: 2.4,
        chick: {
          move: [
            [0, 0],
            [0, -22],
            [0, 0],
            [0, -14],
            [0, 0],
            [0, 0],
          ],
          part: ['calm', 'giggle', 'giggle', 'giggle', 'calm', 'calm'],
          at: [0, 0.2, 0.4, 0.6, 0.8, 2.4],
        },
        left: { turn: [0, 60, 0, 60, 0], at: [0, 0.2, 0.4, 0.6, 0.8] },
        right: { turn: [0, -60, 0, -60, 0], at: [0, 0.2, 0.4, 0.6, 0.8] },
      },
    },
  };
}

// ---------- tubs: 590 x 409, the water at 152, round x = 0. They hide the lamb down to 340 ----------
const duck = draw =>
  draw(path('M50 -64Q88 -68 84 -54Q76 -38 46 -42Z', MANGO)) +
  draw(
    path(
      'M38 -24C72 -44 60 -100 18 -98C-20 -96 -26 -56 -10 -36Q-40 -30 -60 -52C-80 -10 -56 26 0 26C44 26 58 -4 38 -24Z',
      '#FFDC55',
    ),
    path('M4 -14Q-20 -10 -38 -20Q-36 12 -10 10Q6 6 4 -14Z', '#F9BE36'),
    ellipse(20, -46, 10, 7, '#FFA98F'),
  ) +
  eye(draw.on(32, -66, 0.25));
const BOWL = whole('M0 160L262 160C260 290 220 356 110 358L0 358');
const rim = (draw, fill, y = 150) =>
  draw(
    path(
      whole(`M0 ${y}Q150 ${y} 262 ${y - 14}C292 ${y - 18} 294 ${y + 22} 266 ${y + 28}Q150 ${y + 42} 0 ${y + 42}`),
      fill,
    ),
  );
const underRim = shadowed(rect(-300, 150, 600, 54, 0, INK));
const feet = (draw, fill) =>
  draw(path(pair('M136 330L198 312C196 346 216 356 216 378C216 398 170 398 164 380Q158 354 136 330Z'), fill));
const waves = (y, fill) => path(`M-300 ${y}` + 'q30 24 60 0'.repeat(10) + 'V409H-300Z', fill);
const clawFooted = (colour, shape) => draw =>
  feet(draw, '#FFD9A0') +
  draw(
    path(BOWL, colour),
    waves(306, darker(colour)),
    steps(-198, 198, 66, (x, i) => (i % 2 ? circle(x, 268, 9, lighter(colour)) : motif(shape, x, 250, 38, PAPER))),
    underRim,
  ) +
  rim(draw, PAPER);
const TUBS = {
  '01': clawFooted(MINT, STAR),
  '02': draw =>
    draw(
      path(whole('M0 160L262 160L226 368Q120 390 0 390'), '#B9744A'),
      steps(-210, 210, 60, x => stroke(`M${x} 160L${x * 0.88} 390`, '#96573C', 5)),
      stroke('M-280 226Q0 262 280 226M-280 322Q0 360 280 322', '#C9D2E2', 22),
      underRim,
    ) + rim(draw, '#D9975A'),
  '03': clawFooted(PINK, HEART),
  '04': draw =>
    draw.cord('M240 150V22', '#F7C987', 9) +
    draw(path('M236 18L160 50L236 84Z', BUTTER)) +
    draw(path(whole('M0 160L276 156C256 280 210 376 130 380L0 380'), CHERRY), waves(318, SKY), underRim) +
    steps(-130, 130, 130, x => draw.lined(circle(x, 256, 32, PAPER), circle(x, 256, 21, ICE))) +
    rim(draw, PAPER),
  '05': draw =>
    draw(path('M226 170Q246 110 206 70Q246 62 256 90Q266 58 288 62Q296 130 262 200Z', SKY)) +
    draw(path(whole('M0 160L262 160C284 310 210 384 90 384L0 384'), SKY), ellipse(0, 392, 210, 70, ICE), underRim) +
    face(draw.on(0, 254, 0.72), { gap: 110, mood: 'glad' }) +
    rim(draw, ICE),
  12: draw =>
    draw(path(whole('M0 350L270 344Q250 394 150 396L0 396'), PAPER)) +
    draw.cord('M236 190C296 180 290 290 196 300', GRAPE, 20) +
    draw(
      path(whole('M0 140L250 140C244 280 190 364 110 366L0 366'), GRAPE),
      steps(
        -170,
        170,
        85,
        (x, i) => puff(x, 236 + (i % 2) * 50, 18, 18, 5, PAPER) + circle(x, 236 + (i % 2) * 50, 8, BUTTER),
      ),
      shadowed(rect(-300, 130, 600, 54, 0, INK)),
    ) +
    rim(draw, PAPER, 131),
};
const tub = drawn => ({
  svg: ground(295, 392, 500, 0.2) + duck(pen(78, 108, 0.84, -8)) + drawn(pen(295, 0)),
  w: 590,
  h: 409,
});
const suds = foam([
  [26, 52, 20],
  [62, 44, 26],
  [108, 46, 26],
  [152, 40, 32],
  [204, 46, 27],
  [250, 40, 33],
  [302, 46, 27],
  [350, 38, 34],
  [404, 44, 28],
  [452, 38, 33],
  [502, 48, 23],
]);

// ---------- soaps: the colour of the soap is the colour of its foam ----------
const SOAPS = [
  [
    SKY,
    draw =>
      draw(rect(-56, -38, 112, 76, 30, '#7FCBF7'), rect(-36, -22, 70, 40, 18, ICE), gleam('M-44 -12Q-42 -26 -28 -28')),
  ],
  [
    PINK,
    draw => draw(motif(HEART, 0, 0, 116, PINK), motif(HEART, 0, -2, 62, BLUSH), gleam('M-42 -16Q-40 -34 -24 -36')),
  ],
  [
    LEAF,
    draw =>
      draw(path('M-8 -28V-42H-32V-56H14V-28Z', PAPER)) +
      draw(
        rect(-38, -30, 76, 84, 26, '#93D957'),
        circle(0, 14, 22, PAPER),
        path('M-10 24Q-14 0 12 0Q14 24 -10 24Z', '#3F9E52'),
      ),
  ],
  [
    GRAPE,
    draw => draw(puff(0, 0, 42, 42, 6, '#B48CEB'), circle(0, 0, 20, '#FFF3B8'), gleam('M-38 -14Q-36 -28 -24 -30')),
  ],
  [MANGO, draw => draw(motif(STAR, 0, -2, 102, MANGO), motif(STAR, 0, 0, 46, '#FFBE7A'))],
];

// ---------- the shower: its water comes out at (48, 57) ----------
const RAINBOW = [CHERRY, MANGO, BUTTER, LEAF, SKY, GRAPE];
const WATERS = { blue: [SKY], colors: RAINBOW, orange: [MANGO], red: [PINK] };
const striped = (colours, from, width) =>
  colours
    .map((colour, i) => rect(from + (i * width) / colours.length, -52, width / colours.length + 1, 116, 0, colour))
    .join('');
const showerHead = (draw, colours) =>
  draw(
    path('M60 12C110 0 150 16 170 64L146 76C132 44 108 36 76 42Z', colours.at(-1)),
    gleam('M92 18Q116 16 134 30', 5),
  ) +
  draw(path('M8 62C8 -12 104 -12 104 62Z', colours[0]), striped(colours, 8, 96), gleam('M24 40Q28 22 44 16')) +
  draw(
    rect(4, 56, 104, 24, 12, PAPER),
    steps(22, 90, 17, x => circle(x, 69, 3.5, '#8A739E')),
  );
const HEAD_FIELD = { x: 0, y: 0, w: 176, h: 86 };
const DROP = 'M0 -50C14 -24 34 -4 34 16A34 34 0 0 1 -34 16C-34 -4 -14 -24 0 -50Z';
const drop = (draw, colours) => draw(path(DROP, colours[0]), striped(colours, -34, 68), gleam('M-20 14Q-20 0 -10 -12'));

// The hose is many short pieces, so that it can bend; all their ink lies behind all their colour
function showerFigure() {
  const PIECES = 22,
    pieces = make => named(Array.from({ length: PIECES + 1 }, (_, i) => make(i)));
  const joint = i => {
    const t = i / PIECES;
    return [158 + 40 * t + 122 * t ** 3, 68 + 760 * t - 330 * t ** 3];
  };
  const piece = (name, i, ...strokes) => ({
    [`${name}_${i}`]: {
      on: `hose_${i}`,
      shows: `${name}_${i}`,
      parts: {
        [`${name}_${i}`]: each(strokes, (colour, width) =>
          stroke(`M${joint(i)}L${joint(Math.min(i + 1, PIECES))}`, colour, width),
        ),
      },
    },
  });
  return {
    field: { x: 0, y: 0, w: 340, h: 530 },
    bones: {
      wall: { at: [0, 0] },
      head: { on: 'wall', at: [48, 57] },
      ...pieces(i => ({ [`hose_${i}`]: { on: 'wall', at: joint(i), to: joint(i + 1) } })),
    },
    slots: {
      ...pieces(i => piece('ink', i, [INK, 24])),
      ...pieces(i => piece('hose', i, [i % 2 ? '#EEF2F9' : '#C9D2E2', 15])),
      head: faint(0.02, rect(0, 0, HEAD_FIELD.w, HEAD_FIELD.h, 0, PAPER)) + showerHead(pen(), WATERS.blue), // as large as the others
    },
    motions: {
      loop: {
        seconds: 1,
        head: {
          move: [
            [0, 0],
            [0, 0],
          ],
        },
      },
    },
  };
}
const jet = colours => ({
  picture: centred(
    colours.length > 1
      ? each(
          colours.slice(0, 3).map((_, i) => [i]),
          i => group(`translate(${i * 10 - 10} ${(i % 2) * 20 - 10}) scale(.2 .3)`, path(DROP, colours[i * 2])),
        )
      : group('scale(.26 .46)', path(DROP, colours[0])),
    36,
    52,
  ),
  max: 90,
  life: 0.72,
  rate: 100,
  from: { width: 44, height: 4 },
  launch: { angle: 92, angleVary: 11, speed: 330, speedVary: 50 },
  pull: { y: 760 },
  size: { start: 20, startVary: 4, end: 24 },
  color: { start: '#FFFFFF', end: '#FFFFFF', startAlpha: 0.95, endAlpha: 0.6 },
});

// ---------- drying ----------
const towel = draw =>
  draw(path('M-66 -50Q0 -66 70 -52Q60 10 76 62Q10 76 -56 66Z', darker(PINK))) +
  draw(
    path('M-74 -56Q0 -74 64 -58Q50 0 62 48Q0 66 -72 52Q-60 0 -74 -56Z', PINK),
    stroke('M-80 26Q0 42 70 24', PAPER, 12),
    stitched('M-80 -40Q0 -56 70 -42', BLUSH),
    motif(HEART, -4, -10, 40, PAPER),
  );
// A little cloud that blows to the left. Nothing with a plug comes near a tub
const wind = draw =>
  draw.flat(stroke('M-58 -26H-84Q-98 -26 -96 -39M-62 -4H-92M-58 18H-80Q-94 18 -91 31', SKY, 7)) +
  draw(path('M-38 42C-62 42 -66 8 -42 2C-46 -34 -8 -50 10 -32C28 -58 76 -40 66 -6C98 -4 96 42 62 42Z', ICE)) +
  face(draw.on(4, 0, 0.46), { mood: 'giggle' });

// ---------- the gauges: a ball of wool with ears, which fills from below ----------
const GAUGE = lobed(11, 64, 64, 0, 0);
const gaugeEars = fill => path(pair('M58 -34C70 -48 84 -40 85 -22C78 -12 66 -14 58 -34Z'), fill);
const gaugeFace = icon =>
  centred(
    stroke(GAUGE, INK, 5) + pen().small(gaugeEars('#FAD3B0')) + gleam('M-52 -22Q-46 -46 -24 -54', 6) + icon,
    176,
    160,
  );
const littleTub = draw =>
  draw.flat(
    foam([
      [-28, -14, 16],
      [0, -24, 20],
      [28, -14, 16],
    ]),
  ) +
  draw(path(pair('M22 30L36 26L40 44L26 44Z'), '#FFD9A0')) +
  draw(path(whole('M0 0L50 0C50 26 38 36 20 36L0 36'), SKY)) +
  draw(rect(-56, -8, 112, 15, 7, PAPER));

const washScene = () => ({
  back: backButton(),
  go_btn: signButton('leaf', 'next', 126, 132),
  progress_bar_bg: { svg: track(2.5, 2.5, 375, 45), w: 380, h: 50 },
  progress_bar_fill: { svg: filling(8, 8, 364, 34, 'leaf'), w: 380, h: 50 },
  bath: centred(knob(0, 0, 42) + littleTub(pen(0, 0, 0.58)), 104, 104),
  eat: centred(knob(0, 0, 42) + carrot(pen(0, 0, 0.42)), 104, 104),
  choose_animal_window: { svg: windowPane(32, 20, 156, 200, STRAW), w: 220, h: 260 },
  carpet: { svg: rug(420, 136, 620, SKY, 0.2), w: 800, h: 300 },
  sheep_btn: centred(path(GAUGE, PAPER), 176, 160),
  red_fill: { svg: rect(0, 0, 176, 160, 0, '#FFA3AE'), w: 176, h: 160 },
  green_fill: { svg: rect(0, 0, 176, 160, 0, '#8ADB83'), w: 176, h: 160 },
  bath_empty: gaugeFace(littleTub(pen(0, 2, 0.88))),
  eat_empty: gaugeFace(carrot(pen(0, 0, 0.62))),

  drawer: { svg: drawer, w: 190, h: 330 },
  toy_4: { svg: mist('potted-plant', 62, 188, 130, straw.light, 0.5), w: 140, h: 190 },
  shelf: { svg: shelf(0, 84, 170, STRAW) + towels(30, 84), w: 180, h: 140 },
  banner: { svg: plank(-60, 5, 888, 300, { grain: false }), w: 768, h: 192 },
  ...named(Object.entries(TUBS).map(([number, drawn]) => ({ ['bathtub_' + number]: tub(drawn) }))),
  b_1_1: { svg: suds, w: 531, h: 78 },
  ...named(
    SOAPS.map(([colour, soap], i) => ({
      [`soap_0${i + 1}`]: centred(
        soap(pen()) +
          foam(
            [
              [48, 40, 14],
              [58, 20, 9],
              [-50, 42, 10],
            ],
            colour,
          ),
        144,
        128,
      ),
      [`bubbles_${i + 1}`]: { ...LATHER, svg: lather(colour) },
    })),
  ),
  ...named(
    Object.entries(WATERS).map(([kind, colours]) => ({
      ['selection_' + kind]: centred(knob(0, -2, 62) + drop(pen(0, -2, 0.9), colours), 140, 140),
      ['shower_' + kind]: { ...HEAD_FIELD, svg: showerHead(pen(), colours) },
    })),
  ),
  drop: centred(drop(pen(0, 0, 0.6), ['#7FCBF7']), 52, 72),
  hairdryer_1: centred(towel(pen()), 204, 164),
  hairdryer_2: centred(wind(pen()), 204, 164),
  ...priceBadges(),
});

module.exports = { WATERS, TUBS, duck, barn, washScene, windowFigure, showerFigure, jet };
