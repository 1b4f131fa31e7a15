// The nails of the salon, nearly as large as the editor shows them: wavy ones, their shapes, patterns and stickers.
const {
  INK,
  PAPER,
  mix,
  path,
  circle,
  ellipse,
  stroke,
  faint,
  pic,
} = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART, sign } = require('../../../look/parts');
const { CHERRY, PINK, BUTTER, MINT, SKY, ICE, GRAPE } = require('../../../look/pen');
const { pen, times, put, within, whole, splat, gleam } = require('../../../look/pen');
const { head, face } = require('../../../look/cast');
const { named } = require('../../../look/sets');
const { BARE, RAINBOW, PATTERNS, gloss } = require('../designs');

const inField = (scale, svg) => ({ svg: put(50 * scale, 100 * scale, scale, 0, svg), w: 100 * scale, h: 200 * scale });
const large = svg => inField(2, svg);

// ---------- shapes: the right half of each tip ----------
const SHAPES = [
  'M0 -82C32 -82 47 -52 47 -5', // oval, as the file leaves it
  'M0 -82L30 -82Q47 -82 47 -62', // square
  'M0 -72C8 -100 47 -98 47 -52', // heart
  'M0 -97C14 -97 47 -50 47 5', // almond
  'M0 -66Q12 -66 18 -70L36 -94Q42 -99 44 -90Q47 -70 47 -50', // a cat's ears
  'M0 -50C30 -50 47 -30 47 5', // short
  'M0 -94Q17 -94 19 -72C30 -88 47 -80 47 -52', // petals
  'M0 -96Q4 -96 20 -66L38 -86Q45 -91 47 -78', // crown
].map(tip => whole(tip + 'L47 30C47 76 30 97 0 97'));

const line = (d, width = 4) => stroke(d, INK, width);
const nail = (d, colour = BARE, ...marks) =>
  path(d, colour) +
  within(
    path(d, INK),
    path('M-50 -100H50V-14Q0 -56 -50 -14Z', mix(colour, '#fff', 0.6)),
    ellipse(0, 98, 27, 26, mix(colour, '#fff', 0.6)),
    ...marks,
  ) +
  line(d);

// ---------- before the file: only wavy, and a little muddy ----------
const ACROSS = [-47, -47, -22, 0, 22, 47, 47];
const SMOOTH = [-5, -46, -79, -84, -79, -46, -5];
const WAVES = [
  [-30, -112, -34, -116, -30, -88, -20],
  [-20, -50, -116, -30, -104, -40, -20],
  [-30, -118, -40, -96, -26, -114, -30],
  [-20, -60, -100, -34, -114, -66, -20],
  [-30, -104, -28, -60, -112, -44, -14],
];
// A curve that only leans towards the inner points, so that no wave has a point
const wavy = points =>
  `M${points[0]}` +
  times(points.length - 2, i => {
    const [pull, next] = [points[i + 1], points[i + 2]];
    return `Q${pull} ${i === points.length - 3 ? next : [(pull[0] + next[0]) / 2, (pull[1] + next[1]) / 2]}`;
  });
function broken(finger, stage) {
  const left = [1, 0.66, 0.33][stage],
    tip = wavy(ACROSS.map((x, i) => [x, SMOOTH[i] + (WAVES[finger][i] - SMOOTH[i]) * left * 0.68])),
    side = finger % 2 ? 1 : -1;
  const mud = splat(side * 14, -8, 30, '#CF9660', finger * 70) + splat(-side * 18, 42, 19, '#CF9660', finger * 40);
  return large(
    nail(
      tip + 'L47 30C47 76 30 97 0 97C-30 97 -47 76 -47 30Z',
      mix(BARE, '#EBD3B4', left),
      faint(left * 0.8, mud),
      faint(1 - left, gloss),
    ),
  );
}

const nailPictures = () => ({
  ...named(
    WAVES.flatMap((_, n) => [0, 1, 2].map(stage => ({ [`nail_broken_${n + 1}_${stage + 1}`]: broken(n, stage) }))),
  ),
  nail_sharp: large(nail(SHAPES[0], BARE, gloss)),
  ...named(
    SHAPES.map((d, i) => ({
      [`nail_sharp_${i + 1}`]: large(nail(d, BARE, gloss)),
      [`nail_rim_${i + 1}`]: large(line(d, 5)),
    })),
  ),
  nail_gradient_layer: large(gloss),
});

// ---------- patterns: name, colours, and the polish that shows it off in the strip ----------
const OFFERED = [
  ['dots', [PAPER], CHERRY],
  ['hearts', [CHERRY, PAPER], '#FFC2DC'],
  ['rainbow', [], ICE],
  ['stars', [BUTTER], '#6A4BAF'],
  ['daisies', [PAPER, PINK], '#93D957'],
  ['berry', [], CHERRY],
  ['candy', [PAPER, PINK], MINT],
  ['paws', ['#74463A'], '#FFBE7A'],
  ['waves', [PAPER, '#2B6FC2'], '#7FCBF7'],
  ['lace', [PAPER, PINK], GRAPE],
  ['zigzag', RAINBOW, PAPER],
  ['scales', [BUTTER, PAPER], MINT],
];
const thumbnail = svg => inField(1, svg);
const patternPictures = () => ({
  remove_pattern_0: thumbnail(nail(SHAPES[0], '#F3EEF9') + sign('no', 0, 14, 84, { fill: '#FF8495' })),
  ...named(
    OFFERED.map(([name, colours, polish], i) => {
      const d = SHAPES[0],
        pattern = PATTERNS[name](colours);
      return {
        [`pattern_${i + 1}`]: thumbnail(path(d, polish) + within(path(d, INK), pattern, gloss) + line(d, 5)),
        [`finger_pattern_${i + 1}`]: large(pattern),
      };
    }),
  ),
});

// ---------- stickers, round (0, 0) ----------
const draw = pen();
const smile = (y, mood, size = 0.34) => face(pen(0, y, size), { mood, gap: 60, mouthAt: 36 });
const prop = name => pic(name, 0, 0, 156, { line: 6, inner: 2.5 });
const STICKERS = [
  pen(0, 2, 1.5)(path(HEART, CHERRY), gleam('M-35 -10Q-35 -25 -20 -28', 5)) + smile(0, 'glad'),
  pen(0, -2, 1.46)(path(STAR, BUTTER)) + smile(8, 'laughing', 0.3),
  head(pen(0, 14, 0.38, -6), 'cat', { mood: 'giggle' }),
  draw(times(6, i => put(0, 0, 1, i * 60, ellipse(0, -46, 27, 30, PINK)))) +
    draw(circle(0, 0, 38, BUTTER)) +
    smile(-2, 'calm', 0.24),
  prop('butterfly'),
  pen(0, 4).lined(
    path('M-40 -52H40L72 -14L0 66L-72 -14Z', '#7FCBF7'),
    path('M-30 -14H30L0 66Z', ICE),
    path('M-40 -52L-30 -14L0 -52L30 -14L40 -52Z', SKY),
  ) + gleam('M-52 -20L-38 -38', 6),
  prop('strawberry'),
  prop('rainbow'),
  prop('lady-beetle'),
  prop('crown'),
  prop('ribbon'),
  head(pen(0, 10, 0.4, 6), 'panda', { mood: 'wink' }),
];
const stickerPictures = () =>
  named(STICKERS.map((svg, i) => ({ [`sticker_${i + 1}`]: { svg, x: -86, y: -86, w: 172, h: 172 } })));

module.exports = { SHAPES, nailPictures, patternPictures, stickerPictures };
