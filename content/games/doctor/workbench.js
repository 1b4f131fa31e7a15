// The workbench, the sewing box and its four tools.
const { INK, PAPER, path, circle, ellipse, rect, stroke, faint } = require('../../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  PINK,
  BUTTER,
  LEAF,
  MINT,
  SKY,
  GRAPE,
  pen,
  steps,
  each,
  both,
  within,
  twinkle,
  gleam,
  stitched,
  darker,
} = require('../../look/pen');
const { PALE_WOOD, tones, shade, wall, rug, bunting, tabletop } = require('../../look/indoors');
const { named } = require('../../look/sets');
const { LACE, PATCHES } = require('./paw');

const HONEY = '#F2C063',
  WOOD = '#F0C48D';

// ---------- the bench ----------
const reel = (x, y, main) =>
  rect(x - 24, y - 62, 48, 56, 6, tones(main).mid) +
  stroke(`M${x - 18} ${y - 48}l36 6M${x - 18} ${y - 32}l36 6`, tones(main).light, 4) +
  each([y - 72, y - 12], top => rect(x - 34, top, 68, 12, 6, tones(PALE_WOOD).deep));
const loneButton = (x, y, main) =>
  ellipse(x, y + 4, 28, 20, tones(main).deep) +
  ellipse(x, y, 28, 20, tones(main).mid) +
  both(side => both(row => ellipse(x + side * 7, y + row * 5, 3.5, 2.5, PAPER)));
const yarn = (x, y, r, main) =>
  within(
    circle(x, y, r, INK),
    circle(x, y, r, tones(main).mid),
    steps(-1, 1, 0.4, at => stroke(`M${x - r} ${y + at * r}q${r} ${-r * 0.1} ${r * 1.6} ${-r}`, tones(main).light, 4)),
    circle(x + r * 0.9, y + r * 0.7, r, tones(main).deep),
    steps(0.5, 0.9, 0.3, at =>
      stroke(
        `M${x + r * (0.9 - at)} ${y + r * 0.9}a${r * at} ${r * at} 0 0 1 ${r * at} ${-r * (at + 0.2)}`,
        tones(main).light,
        4,
      ),
    ),
  );
const TAPE = 'M-40 1070C80 1020 120 1120 230 1090S380 1040 430 1080';
const bench =
  wall(HONEY, 'stripes') +
  bunting(-6, [PINK, MINT, SKY], 74) +
  tabletop('#E39A4B', 'wood', 660) +
  rug(260, 880, 640, MINT, 0.42) +
  stroke(TAPE, '#FFF0B0', 34) +
  stroke(TAPE, tones(HONEY).deep, 16).replace('stroke-linecap="round"', 'stroke-dasharray="3 17"') +
  shade(ellipse(128, 1226, 110, 14, INK), ellipse(380, 1232, 56, 12, INK)) +
  reel(80, 1220, PINK) +
  reel(164, 1234, SKY) +
  stroke('M360 1220Q300 1270 240 1256', tones(GRAPE).mid, 6) +
  yarn(374, 1180, 54, GRAPE) +
  loneButton(256, 1170, CHERRY) +
  loneButton(560, 1236, SKY) +
  loneButton(660, 1226, LEAF);

// ---------- the box is stretched to the screen, so it is lined with checked cloth and holds nothing round ----------
const mint = tones(MINT);
const compartment = (top, height) =>
  within(
    rect(16, top, 270, height, 34, INK),
    rect(16, top, 270, height, 0, mint.light),
    faint(
      0.35,
      steps(30, 280, 54, x => rect(x, top, 27, height, 0, mint.soft)),
      steps(top + 14, top + height, 54, y => rect(16, y, 270, 27, 0, mint.soft)),
    ),
    shade(rect(16, top, 270, 14, 0, INK)),
  ) +
  stitched(
    `M50 ${top + 14}H252q20 0 20 20V${top + height - 34}q0 20 -20 20H50q-20 0 -20 -20V${top + 34}q0 -20 20 -20`,
    PAPER,
    4,
  );
const box =
  path('M0 0H300V1180H36Q0 1180 0 1144Z', mint.deep) +
  path('M7 0H300V1171H38Q7 1171 7 1140Z', mint.mid) +
  compartment(30, 540) +
  compartment(600, 556);

// ---------- the tools, 90 wide. The whole sponge works; brush and lace with their lower left corner ----------
const screen = pen();
// One big feather that hangs from a ring
const FEATHER =
  'M60 50C74 60 84 86 84 114Q84 130 66 136Q84 142 80 164Q76 180 60 184Q76 192 68 210C58 238 38 260 20 272Q10 276 9 262C7 244 8 226 11 214Q26 212 32 202Q12 202 10 184Q10 160 14 142Q28 142 36 130Q22 130 18 124C24 92 42 62 60 50Z';
const QUILL = 'M58 56C58 130 44 200 20 258';
const BARBS = 'M58 104L74 88M54 150L70 152M45 202L60 200M57 110L38 100M50 164L24 164M38 222L20 230';
const TOOLS = {
  blood: [
    60,
    screen(
      rect(5, 5, 80, 50, 20, BUTTER),
      each(
        [
          [24, 22, 7],
          [58, 18, 5],
          [42, 38, 7],
          [68, 36, 6],
          [20, 42, 4],
        ],
        (x, y, r) => circle(x, y, r, '#F2A92B'),
      ),
    ),
  ],
  plaster: [
    340,
    screen(rect(5, 5, 80, 330, 22, PAPER), circle(45, 26, 7, '#D8CFE4')) +
      each([0, 1, 2], i => PATCHES[i](pen(45, 88 + i * 96, 0.3, -62))),
  ],
  germs: [
    280,
    screen(path(FEATHER, '#7FCBF7'), stroke(BARBS, '#A9DDFA', 5), stroke(QUILL, '#E9F8FF', 7)) +
      screen.cord('M62 9A20 20 0 0 1 62 49A20 20 0 0 1 62 9', WOOD, 9),
  ],
  stitch: [
    280,
    screen.cord('M66 150C96 206 60 214 44 222Q32 230 26 244', LACE, 10) +
      screen.cord('M25 246L10 270', BUTTER, 10) +
      screen(
        rect(14, 20, 62, 130, 10, LACE),
        steps(26, 150, 18, y => stroke(`M8 ${y + 8}L82 ${y - 4}`, darker(LACE), 4)),
        gleam('M26 44V96', 7),
      ) +
      screen(rect(5, 5, 80, 24, 11, WOOD) + rect(5, 140, 80, 24, 11, WOOD)),
  ],
};
// A tool whose turn it is not: its colours and its line go pale
const asleep = drawing => faint(0.42, drawing);
const glitter = height => twinkle(12, height * 0.62, 11, '#FFD65C') + twinkle(80, height * 0.8, 9, '#FFD65C');

const pictures = {
  background: { svg: bench, w: 768, h: 1280 },
  tools_box: { svg: box, w: 300, h: 1180 },
  tools_base: { svg: rect(0, 0, 146, 12, 6, '#DDA266') + rect(0, 0, 146, 7, 3.5, WOOD), w: 146, h: 12 },
  ...named(
    Object.entries(TOOLS).map(([name, [h, svg]]) => ({
      [`${name}_tool_on`]: { svg: svg + (name === 'plaster' ? '' : glitter(h)), w: 90, h },
      [`${name}_tool_off`]: { svg: asleep(svg), w: 90, h },
    })),
  ),
};

module.exports = { pictures };
