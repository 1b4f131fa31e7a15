// Things that move by themselves, frame by frame: the loading page, stars, fireworks.
const {
  PAPER,
  WOOD,
  CANDY,
  circle,
  rect,
  path,
  stroke,
  faint,
  ink,
  ground,
} = require('../../tools/contentkit/drawing/recipes');
const { star, bucket } = require('../look/parts');
const { guide } = require('../look/guide');
const { ICE, pen, both } = require('../look/pen');
const { head } = require('../look/cast');
const { brush } = require('../popups/props');
const { frames } = require('../look/actors');
const { named } = require('../look/sets');

// ---------- the loading page: the guide paints, and dots of paint appear below him ----------
const DOTS = ['cherry', 'mango', 'leaf', 'sky'];
const paintDots = count =>
  DOTS.map((colour, i) =>
    i < count
      ? ink(circle(30 + i * 58, 30, 19, CANDY[colour][0]), { line: 4, inner: 0 })
      : circle(30 + i * 58, 30, 9, '#D8CFE4'),
  ).join('');
// With the cat's portrait on it
const easel = draw =>
  both(side => draw.on(side * 20, -300, 1, -side * 13)(rect(-10, -24, 20, 330, 9, WOOD.edge))) +
  draw(rect(-108, -290, 216, 190, 14, PAPER), stroke('M-76 -258H70L-78 -224H78L-78 -190H60L-76 -158H-20', ICE, 36)) +
  head(draw.on(4, -180, 0.42, 5), 'cat', { mood: 'giggle' }) +
  draw(rect(-120, -106, 240, 24, 11, WOOD.face));
exports.LOADING = {
  loading: {
    svg:
      ground(388, 380, 220) +
      easel(pen(388, 378)) +
      bucket(360, 402, 78, CANDY.sky[0]) +
      bucket(428, 406, 70, CANDY.mango[0]) +
      brush(pen(222, 314, 0.44, 36), CANDY.sky[0]) +
      guide(pen(134, 392, 0.36), { arms: [30, 66], gaze: [1, 0], tilt: 5 }),
    w: 520,
    h: 420,
  },
  ...named([1, 2, 3, 4].map(count => ({ ['loading_dot_' + count]: { svg: paintDots(count), w: 234, h: 62 } }))),
};

// ---------- stars, half a second long ----------
const fade = t => 1 - (Math.max(0, t - 0.6) / 0.4) * 0.92;
const ring = (count, draw) => Array.from({ length: count }, (_, i) => draw((i * 2 * Math.PI) / count, i)).join('');
const STAR_FIELD = { w: 220, h: 220, once: true };
const burst = t => {
  // a large one swells in the middle, small ones fly off
  const out = 1 - (1 - t) ** 2;
  return (
    faint(
      fade(t),
      ring(6, a => star(110 + Math.sin(a) * (24 + 62 * out), 110 - Math.cos(a) * (24 + 62 * out), 14 + 18 * (1 - t))),
    ) + faint(fade(t), star(110, 110, 30 + 70 * Math.sin(Math.min(1, t * 1.3) * Math.PI * 0.6)))
  );
};
const whirl = t =>
  faint(
    fade(t),
    ring(5, (a, i) =>
      star(110 + Math.sin(a + t * 3) * (20 + 64 * t), 110 - Math.cos(a + t * 3) * (20 + 64 * t), 46 - 14 * t, true, {
        fill: CANDY[['sun', 'cherry', 'sky', 'leaf', 'grape'][i]][0],
      }),
    ),
  );
exports.STARS = { ...frames('burst_', 14, STAR_FIELD, burst), ...frames('whirl_', 14, STAR_FIELD, whirl) };

// ---------- fireworks: a flower of light that opens and falls ----------
const FIREWORK_FIELD = { w: 280, h: 280, once: true };
const firework = (colour, light, petals) => t => {
  const out = 1 - (1 - t) ** 2.2,
    gone = fade(t),
    fall = 14 * t * t;
  const ray = (a, from, to, width, paint) => {
    const point = r => `${(140 + Math.sin(a) * r).toFixed(1)} ${(140 - Math.cos(a) * r + fall).toFixed(1)}`;
    return stroke(`M${point(from)}L${point(to)}`, paint, width);
  };
  const rays = (count, reach, turn, width, paint) =>
    ring(count, a => ray(a + turn, reach * Math.max(0.12, t * 0.92), reach * Math.max(0.2, out), width, paint));
  return faint(
    gone,
    rays(petals, 116, 0, 11 - 5 * t, colour) +
      rays(petals, 80, Math.PI / petals, 9 - 4 * t, light) +
      ring(petals, a =>
        circle(
          140 + Math.sin(a) * 116 * Math.max(0.2, out),
          140 - Math.cos(a) * 116 * Math.max(0.2, out) + fall,
          8 - 3 * t,
          PAPER,
        ),
      ),
  );
};
const FRAMES = 10;
exports.FIREWORKS = named(
  Object.entries({ cherry: 10, sun: 12, sky: 8 }).map(([colour, petals]) =>
    frames(colour + '_', FRAMES, FIREWORK_FIELD, firework(CANDY[colour][0], CANDY[colour][2], petals)),
  ),
);

// ---------- what clouds of particles are made of; their colour comes from the effect ----------
exports.SPARKLE = { svg: path('M24 2Q27 21 46 24Q27 27 24 46Q21 27 2 24Q21 21 24 2Z', '#FFFFFF'), w: 48, h: 48 };
exports.PUFF = {
  svg: circle(24, 38, 17, '#FFFFFF') + circle(42, 40, 14, '#FFFFFF') + circle(34, 24, 16, '#FFFFFF'),
  w: 64,
  h: 64,
};
