// What grows and flutters beside the hero of a page in the country. Each takes a pen; plants stand on its point.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  PINK,
  MANGO,
  BUTTER,
  LEAF,
  SKY,
  CREAM,
  pen,
  each,
  both,
  pair,
  whole,
  limb,
  puff,
} = require('../look/pen');
const { eye, mouth, face } = require('../look/face');
const { SEA, WOOD } = require('./scenery');

const PINE = '#3F9E52';
// A line within a piece: a feather, a toe, the rib of a leaf
const crease = d => stroke(d, INK, 5);
const feelers = (at, d, x, y, r) =>
  at.flat(
    crease(pair(d)),
    both(side => circle(side * x, y, r, INK)),
  );

const drop = (x, y) => pen(x, y)(path(whole('M0 -42C34 4 30 30 0 30'), SEA));

// ---------- plants ----------
const leaf = (at, fill = LEAF) => at(path(whole('M0 -150C56 -104 62 -30 0 0'), fill), crease('M0 0V-84'));
const tulip = (at, fill = CHERRY) =>
  at.flat(stroke('M0 0V-110', INK, 7)) +
  at(path(pair('M0 4C-2 -50 30 -78 70 -80C74 -34 48 0 0 4Z'), LEAF)) +
  at(path(whole('M0 -212L22 -180L50 -204C66 -140 44 -104 0 -104'), fill));
// The head of a flower, who smiles
const bloom = (at, fill) =>
  at(puff(0, 0, 112, 112, 7, fill), circle(0, 0, 76, BUTTER)) + face(at.on(0, -10, 0.52), { gap: 62 });
const toadstool = (at, fill = CHERRY) =>
  at(path(whole('M0 -70L22 -70Q36 -20 30 -6Q20 4 0 4'), CREAM)) +
  at(
    path(whole('M0 -140C50 -140 78 -100 80 -68Q76 -52 0 -52'), fill),
    circle(-30, -92, 18, PAPER),
    circle(26, -102, 18, PAPER),
  );
const apple = (at, fill = CHERRY) =>
  at.flat(stroke('M0 -84Q0 -106 12 -118', INK, 8)) +
  at(path(whole('M0 -86C30 -110 62 -84 56 -46C50 -10 26 8 0 -2'), fill));
const carrot = at =>
  each([-36, 36, 0], turn => at.on(0, -110, 1, turn)(path(whole('M0 -140C50 -130 36 -50 0 10'), LEAF))) +
  at(path(whole('M0 -124C50 -124 66 -100 60 -60C50 20 24 130 0 140'), MANGO), crease('M-64 -50h44M60 0H14M-40 50h34'));
const fir = at =>
  at(rect(-28, -60, 56, 80, 8, WOOD)) +
  at(path(whole('M0 -330Q24 -270 62 -236L36 -228Q58 -176 86 -146L54 -136Q76 -86 106 -56Q60 -36 0 -36'), PINE));
const bulrush = (at, height) =>
  at.flat(stroke(`M0 0V${-height - 22}`, INK, 7)) + at(rect(-21, -height, 42, 110, 21, '#A3694B'));
// From a point beyond the edge of the page
const branch = (at, from, bend, to) => at(path(limb(from, bend, to, 66, 44), WOOD));

// ---------- small creatures, round their middle ----------
// A beak to colour, seen from the front
const beak = at => mouth(at.on(0, 4, 0.8), { kind: 'wide' }) + at(path(whole('M0 -24Q26 -24 44 4Q20 12 0 28'), MANGO));
const butterfly = (at, fill = PINK) =>
  feelers(at, 'M10 -64Q12 -86 28 -94', 30, -95, 7) +
  at(path(pair('M8 -6C34 -84 112 -80 106 -22C104 0 88 12 68 16C96 36 82 82 48 78C26 74 12 52 8 32Z'), fill)) +
  at(ellipse(0, 26, 19, 44, BUTTER) + ellipse(0, -32, 42, 37, BUTTER)) +
  face(at.on(0, -39, 0.28), { mood: 'calm', gap: 62 });
// It looks to the right
const songbird = (at, fill = SKY) =>
  at(path('M56 -54Q92 -50 112 -26Q92 -4 56 0Z', MANGO)) +
  at(
    path('M-44 -8C-46 -84 70 -88 72 -10C74 34 46 58 6 58C-44 58 -80 24 -92 -30Q-66 -8 -44 -8Z', fill),
    crease('M-40 14Q-22 44 4 22'),
  ) +
  eye(at.on(32, -30, 0.42), { gaze: [1, 0] });
// It swims to the right
function duckling(at) {
  return (
    at(ellipse(76, -52, 34, 19, MANGO)) +
    at(
      circle(20, -62, 50, BUTTER) + path('M-88 -40Q-50 -14 0 -24H50C84 20 50 50 -6 50C-60 50 -90 10 -88 -40Z', BUTTER),
      crease('M-44 6Q-20 34 12 10'),
    ) +
    eye(at.on(32, -70, 0.44), { gaze: [1, 0] })
  );
}
module.exports = {
  PINE,
  crease,
  drop,
  leaf,
  tulip,
  bloom,
  toadstool,
  apple,
  carrot,
  fir,
  bulrush,
  branch,
  beak,
  butterfly,
  songbird,
  duckling,
};
