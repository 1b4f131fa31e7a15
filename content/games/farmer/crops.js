// What grows on the field, and the earth that it grows in.
const { path, circle, ellipse, rect, stroke, group } = require('../../../tools/contentkit/drawing/recipes');
const { pen, times, mirrored, limb, put, puff, gleam } = require('../../look/pen');
const { face } = require('../../look/cast');

const [EARTH, CLOD, MOUND] = ['#D2AA82', '#C1966F', '#A87856'];

// ---------- vegetables, each standing on (0, 0) ----------
const leaf = (foot, turn, length, fill) =>
  group(
    `translate(0 ${foot}) rotate(${turn})`,
    path(`M0 0C-26 ${-length * 0.5} -16 ${-length} 0 ${-length}S26 ${-length * 0.5} 0 0Z`, fill),
    stroke(`M0 -8V${-length + 14}`, '#B5EA8C', 3),
  );
const shoots = (foot, length) =>
  [-24, 24, 0]
    .map(x =>
      path(limb([0, foot], [x * 0.2, foot - length * 0.6], [x, foot - length + Math.abs(x) / 4], 12, 8), '#6FCB6B'),
    )
    .join('');
const GROWN = {
  radish:
    leaf(-66, -38, 50, '#4FB35C') +
    leaf(-66, 38, 50, '#4FB35C') +
    leaf(-66, 0, 58, '#6FCB6B') +
    path('M0 -74C56 -74 56 -10 0 2C-56 -10 -56 -74 0 -74Z', '#FF6F93') +
    gleam('M-30 -52q4 -10 14 -13', 5),
  cabbage:
    mirrored(puff(19, -50, 22, 30, 7, '#4FB35C')) +
    puff(0, -74, 28, 20, 7, '#6FCB6B') +
    ellipse(0, -44, 39, 43, '#CBEB7A') +
    mirrored(path('M0 2Q6 -14 28 -17Q38 -22 43 -40Q54 2 0 2Z', '#7FD160')) +
    stroke('M-18 -78q14 2 22 14M22 -76q-8 2 -12 6', '#93C957', 3),
  onion:
    shoots(-70, 46) +
    path('M-8 -82H8C16 -66 44 -62 44 -32Q42 2 0 2T-44 -32C-44 -62 -16 -66 -8 -82Z', '#FFC46B') +
    mirrored(stroke('M8 -70Q22 -62 30 -54', '#E89A45', 3)),
};
const YOUNG = {
  radish: leaf(-22, -36, 58, '#4FB35C') + leaf(-22, 36, 58, '#6FCB6B') + circle(0, -12, 18, '#FF6F93'),
  cabbage:
    leaf(-4, -44, 56, '#4FB35C') +
    leaf(-4, 44, 56, '#4FB35C') +
    leaf(-4, 0, 74, '#6FCB6B') +
    circle(0, -20, 19, '#CBEB7A'),
  onion: shoots(-24, 62) + path('M-6 -34H6Q22 -18 19 0H-19Q-22 -18 -6 -34Z', '#FFC46B'),
};
const MOODS = { radish: 'laughing', cabbage: 'giggle', onion: 'glad' };
const vegetable = (draw, name, mood) =>
  draw.lined(GROWN[name]) + (mood ? face(draw.on(0, -43, 0.23), { mood, gap: 62, mouthAt: 32 }) : '');

// ---------- earth ----------
// The game shows mounds at half their size, and grown plants at three quarters
const PLOT = { x: -60, y: -160, w: 120, h: 172 };
const heap = path('M-56 4q6 -20 28 -16q14 -8 28 -2q14 -6 28 2q22 -4 28 16Q0 16 -56 4Z', MOUND);
// A little bed between tufts of grass, with a dip for the seed
const soil = () => {
  const draw = pen(0, 0, 1.5);
  return (
    draw.small(mirrored(path('M24 8Q23 -8 31 -16Q31 -4 30 8ZM30 9Q32 -3 37 -7Q37 2 35 9Z', '#6FCB6B'))) +
    draw(
      path('M-34 13C-34 1 -20 -8 0 -8C20 -8 34 1 34 13Q0 22 -34 13Z', '#D0A078'),
      ellipse(0, 0, 15, 5, '#A87856'),
      stroke('M-20 10l5 2M-6 14h6M10 13l6 -2', '#E8C49E', 4),
    )
  );
};
const seed = () =>
  pen(
    0,
    3,
    2,
    24,
  )(
    path('M0 -20C14 -8 18 16 0 17C-18 16 -14 -8 0 -20Z', '#FFE9A8'),
    stroke('M3 -6Q7 4 3 10', '#E9B65C', 3),
    gleam('M-6 -2v6', 3),
  );
// One tile of a furrow; it goes on beyond both its sides
const groove = () =>
  rect(-64, 8, 192, 76, 0, EARTH) +
  times(3, i =>
    put(
      i * 64 - 64,
      0,
      1,
      0,
      ellipse(32, 10, 38, 10, EARTH),
      ellipse(32, 84, 38, 10, CLOD),
      stroke('M8 26h30M30 52h26', CLOD, 8),
      circle(52, 30, 3, '#E2C29F'),
      circle(12, 60, 3.5, '#E2C29F'),
    ),
  );

const pictures = {
  groove: { svg: groove(), w: 64, h: 96, beyond: 'left right' },
  soil: { svg: soil(), x: -60, y: -120, w: 120, h: 172 },
  seed: { svg: seed(), x: -44, y: -42, w: 88, h: 90 },
  ...Object.fromEntries(
    Object.keys(GROWN).flatMap(name => [
      [`${name}_1`, { ...PLOT, svg: pen(0, -6, 1.15).lined(YOUNG[name]) + heap }],
      [`${name}_2`, { ...PLOT, svg: vegetable(pen(0, -6, 1.16), name, MOODS[name]) + heap }],
      [`${name}_3`, { svg: pen(0, 0, [0.36, 0.52]).small(GROWN[name]), x: -20, y: -70, w: 40, h: 74 }],
    ]),
  ),
};

module.exports = { vegetable, pictures };
