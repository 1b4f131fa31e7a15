// The visitors, 150 x 150. Each is a body, a face and a way to fall.
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, MANGO, BUTTER, MINT, GRAPE, lighter, pen, each, both } = require('../../../look/pen');
const { mirrored, limb, lobed, gleam } = require('../../../look/pen');
const { eye, mouth, face } = require('../../../look/cast');

const [LIME, BLUE, LILAC, CORAL, LEMON] = ['#93D957', '#5FB8F5', '#B287F0', '#FF7F86', '#F6E05E'];
const BODIES = {
  pear: 'M0 -48C30 -48 40 -20 48 10C56 44 30 52 0 52C-30 52 -56 44 -48 10C-40 -20 -30 -48 0 -48Z',
  ball: 'M0 -48C40 -48 58 -24 58 2C58 32 34 44 0 44C-34 44 -58 32 -58 2C-58 -24 -40 -48 0 -48Z',
  fluffy: lobed(9, 47, 43),
  bean: 'M0 -38C44 -38 60 -20 60 6C60 38 34 46 0 46C-34 46 -60 38 -60 6C-60 -20 -44 -38 0 -38Z',
  jelly:
    'M0 -48C40 -48 54 -16 54 14V44Q54 60 40 56Q30 40 20 54Q0 68 -20 54Q-30 40 -40 56Q-54 60 -54 44V14C-54 -16 -40 -48 0 -48Z',
};
// Faces with one eye or three; any mood of face() will do as well
const goggle = (draw, x, y, scale) => eye(draw.on(x, y, scale), { kind: 'round', iris: MINT, gaze: [0.2, 0.5] });
const grin = draw =>
  draw.flat(mirrored(ellipse(32, 16, 9, 6, '#FFB9C6'))) + mouth(draw.on(0, 12, 0.36), { kind: 'wide', teeth: true });
const FACES = {
  one: draw => goggle(draw, 0, -13, 0.62) + grin(draw),
  three: draw => both(side => goggle(draw, side * 27, -7, 0.34)) + goggle(draw, 0, -17, 0.4) + grin(draw),
};

// feelers lists their sides, arms the height of the left and the right hand
function alien(draw, body, fill, looks, { feelers = [-1, 1], legs = body !== 'jelly', arms = [-30, 10] } = {}) {
  const light = lighter(fill);
  const feeler = side =>
    path(limb([side * 16, -34], [side * 18, -58], [side * 32 + 4, -64], 7), fill) +
    circle(side * 32 + 4, -66, 9, light);
  const arm = (up, i) => path(limb([i ? 40 : -40, 12], [i ? 62 : -62, 14], [i ? 66 : -66, up * 0.7], 20, 17), fill);
  const feet =
    path(limb([-18, 36], [-20, 58], [-34, 63], 18), fill) + path(limb([18, 36], [26, 54], [40, 56], 18), fill);
  return (
    (feelers.length ? draw.small(each(feelers, feeler)) : '') +
    (arms.length || legs ? draw.lined(...arms.map(arm), legs ? feet : '') : '') +
    draw(path(BODIES[body], fill), circle(30, -28, 6, light), circle(40, -14, 4, light)) +
    (FACES[looks]?.(draw) || face(draw.on(0, -6, 0.33), { mood: looks }))
  );
}

// ---------- ways to fall ----------
const tumbling =
  (...looks) =>
  draw =>
    alien(draw, ...looks);
const paddling = (fill, looks) => draw =>
  draw.lined(
    mirrored(
      path(limb([32, 24], [48, 70], [68, 44], 24, 13), fill),
      path(limb([12, 30], [8, 72], [32, 68], 22, 13), fill),
    ),
  ) + alien(draw, 'ball', fill, looks, { legs: false, arms: [] });
const LAMPS = [-50, -18, 18, 50].map(x => [x, Math.abs(x) > 20 ? 38 : 45]);
const bySaucer = (fill, looks, hull) => draw =>
  draw.small(path('M-58 30C-76 -106 76 -106 58 30Z', '#DDF5FD')) +
  alien(draw.on(0, -4, 0.76), 'bean', fill, looks, { legs: false, arms: [], feelers: [0] }) +
  draw.lined(
    ellipse(0, 56, 34, 15, lighter(hull)),
    path('M-46 20Q0 36 46 20Q80 28 78 40C70 66 -70 66 -78 40Q-80 28 -46 20Z', hull),
  ) +
  draw.small(each(LAMPS, (x, y) => circle(x, y + 1, 4.5, '#FFF3B8')));
const byUmbrella = (fill, looks, cloth) => draw =>
  draw.cord('M34 -50L42 16', PAPER, 4) +
  draw.on(
    26,
    -42,
    0.86,
    4,
  )(
    path('M-62 6C-58 -58 58 -58 62 6Q42 -8 21 6Q0 -8 -21 6Q-42 -8 -62 6Z', cloth),
    path('M0 -44Q-24 -24 -21 10H21Q24 -24 0 -44Z', PAPER),
  ) +
  alien(draw.on(-12, 24, 0.8), 'bean', fill, looks, { feelers: [-1], arms: [30, -20] });
const byParachute = (fill, looks, cloth) => draw =>
  draw.cord('M-66 -34L-50 10M66 -34L50 10', PAPER, 2) +
  draw(
    path('M-70 -32C-64 -92 64 -92 70 -32Q48 -48 24 -34Q0 -48 -24 -34Q-48 -48 -70 -32Z', cloth),
    path('M0 -80Q-26 -62 -24 -30H24Q26 -62 0 -80Z', PAPER),
  ) +
  alien(draw.on(0, 22, 0.76), 'ball', fill, looks, { feelers: [], arms: [-24, -24] });
const inRing = (fill, looks, ring) => draw =>
  alien(draw.on(0, -4, 0.94), 'pear', fill, looks, { arms: [-40, -40] }) +
  draw(
    path('M-48 22Q0 40 48 22C74 18 72 50 46 54Q0 66 -46 54C-72 50 -74 18 -48 22Z', ring),
    each([-44, -8, 30], x => rect(x, 14, 15, 60, 0, PAPER)),
    gleam('M-56 32Q-50 29 -44 31', 4),
  );
const winged = (fill, looks) => draw =>
  both(side =>
    draw.on(
      0,
      0,
      1,
      0,
      side < 0,
    )(
      path('M36 -6C50 -50 84 -44 78 -16Q76 -2 64 2C80 20 60 36 40 18Z', '#E6F8FF'),
      stroke('M46 -4L68 -26M46 8L62 16', '#A5DCFB', 4),
    ),
  ) + alien(draw.on(0, 2, 0.92), 'pear', fill, looks, { arms: [] });

// With how far each leans. The second, the eighth and the last hang from something, and sink deeper where they land
const VISITORS = [
  [paddling(PINK, 'three'), -8],
  [byUmbrella(BLUE, 'calm', CHERRY), 2],
  [bySaucer(LIME, 'wink', GRAPE), 8],
  [tumbling('pear', LILAC, 'amazed', { feelers: [0], arms: [-30, -30] }), 10],
  [tumbling('fluffy', CORAL, 'one'), -10],
  [tumbling('pear', MANGO, 'giggle', { arms: [-30, -30] }), 8],
  [tumbling('jelly', LEMON, 'three', { arms: [10, -30] }), -6],
  [byParachute(LIME, 'one', MANGO), 5],
  [inRing(PINK, 'laughing', BLUE), -7],
  [winged(LEMON, 'glad'), 7],
  [paddling(LILAC, 'one'), 8],
  [bySaucer(MANGO, 'three', CHERRY), -8],
  [tumbling('fluffy', LIME, 'yum', { feelers: [0], arms: [20, -30] }), 9],
  [tumbling('jelly', PINK, 'wink', { feelers: [1] }), 7],
  [inRing(LILAC, 'one', BUTTER), 6],
  [winged(CORAL, 'three'), -8],
  [byParachute(PINK, 'giggle', GRAPE), -5],
];
const pictures = Object.fromEntries(
  VISITORS.map(([visitor, lean], i) => [`alliens_${i + 1}`, { svg: visitor(pen(75, 74, 0.83, lean)), w: 150, h: 150 }]),
);

module.exports = { pictures, alien, bySaucer, LIME };
