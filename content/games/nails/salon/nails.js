// The nails of the salon, nearly as large as the editor shows them: wavy ones, their shapes, patterns and stickers.
const { INK, PAPER, mix, path, circle, ellipse, stroke, pic } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART, sign } = require('../../../look/parts');
const { CHERRY, PINK, BUTTER, MINT, SKY, ICE, GRAPE } = require('../../../look/pen');
const { pen, times, put, within, whole, gleam } = require('../../../look/pen');
const { head, face } = require('../../../look/cast');
const { named } = require('../../../look/sets');
const { BARE, RAINBOW, patterns } = require('../designs');

const inField = (side, svg) => ({ svg: put(side / 2, side / 2, side / 100, 0, svg), w: side, h: side });
const large = svg => inField(240, svg);

const PATTERNS = patterns(50);
// Light on the left and shade on the right, for a nail of any shape
const gloss =
  `<path d="M33 -50Q41 6 30 28Q20 44 -20 46V52H54V-50Z" fill="${INK}" opacity=".12"/>` +
  gleam('M-33 6Q-36 -12 -31 -22', 6, 0.7) +
  gleam('M-30 20v1', 6, 0.7);

// ---------- shapes: the right half of each tip. A nail is as wide as it is long, as an animal's is ----------
const SHAPES = [
  'M0 -46C30 -46 47 -36 47 -6', // round, as the file leaves it
  'M0 -45L30 -45Q47 -45 47 -28', // square
  'M0 -46Q17 -46 19 -33C32 -44 47 -36 47 -14', // a cloud
  'M0 -46Q6 -46 12 -42L40 -22Q47 -16 47 -6', // a roof
  'M0 -30Q12 -30 18 -32L33 -45Q42 -50 44 -40Q47 -30 47 -14', // a cat's ears
  'M0 -38Q10 -38 16 -30Q24 -20 34 -24Q47 -30 47 -10', // a wave
  'M0 -46Q10 -46 11 -38C18 -47 30 -42 29 -31C40 -35 47 -27 47 -12', // a shell
  'M0 -46Q4 -46 17 -27L36 -42Q45 -47 47 -33', // a crown
].map(tip => whole(tip + 'L47 8C47 34 32 47 0 47'));

const line = (d, width = 4) => stroke(d, INK, width);
const nail = (d, colour = BARE, ...marks) =>
  path(d, colour) +
  within(
    path(d, INK),
    path('M-50 -50H50V-16Q0 -40 -50 -16Z', mix(colour, '#fff', 0.6)),
    ellipse(0, 50, 25, 16, mix(colour, '#fff', 0.6)),
    ...marks,
  ) +
  line(d);

// ---------- before the file: clean and shining, only wavy ----------
const ACROSS = [-47, -47, -22, 0, 22, 47, 47];
const SMOOTH = [-6, -34, -46, -47, -46, -34, -6];
const WAVES = [
  [-10, -56, -6, -58, -4, -46, -6],
  [-6, -20, -58, -4, -52, -10, -6],
  [-10, -60, -10, -50, 0, -58, -8],
  [-6, -24, -52, -6, -58, -22, -6],
  [-10, -54, -4, -28, -56, -12, -4],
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
    tip = wavy(ACROSS.map((x, i) => [x, SMOOTH[i] + (WAVES[finger][i] - SMOOTH[i]) * left * 0.8]));
  return large(nail(tip + 'L47 8C47 34 32 47 0 47C-32 47 -47 34 -47 8Z', BARE, gloss));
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
const thumbnail = svg => inField(120, svg);
const patternPictures = () => ({
  remove_pattern_0: thumbnail(nail(SHAPES[0], '#F3EEF9') + sign('no', 0, 2, 70, { fill: '#FF8495' })),
  ...named(
    OFFERED.map(([name, colours, polish], i) => {
      const d = SHAPES[0],
        pattern = PATTERNS[name](colours);
      return {
        [`pattern_${i + 1}`]: thumbnail(path(d, polish) + within(path(d, INK), pattern, gloss) + line(d, 5)),
        [`finger_pattern_${i + 1}`]: { ...large(pattern), beyond: 'left right top bottom' },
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

module.exports = { SHAPES, PATTERNS, gloss, nailPictures, patternPictures, stickerPictures };
