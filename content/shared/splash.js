// The first things one sees. BUILT_IN is there before data.xml is read; no words in it but our name, since nobody knows the language yet.
const { INK, LAND, CANDY, path, circle, stroke, group, ink } = require('../../tools/contentkit/drawing/recipes');
const { bucket, pencil } = require('../look/parts');
const { guide } = require('../look/guide');
const { bloom } = require('../look/places');
const { pen, polar, twinkle, each } = require('../look/pen');
const { friend } = require('../look/cast');
const { OUTFITS } = require('../look/wardrobe');
const { standing } = require('../popups/boards');
const { crayon, brush } = require('../popups/props');

const COLOURS = ['cherry', 'mango', 'sun', 'leaf', 'sky', 'grape'].map(name => CANDY[name][0]);

// Letters that dance a little, each in a colour of its own
const WIDTHS = { Q: 0.8, u: 0.64, i: 0.33, l: 0.37, a: 0.62, m: 0.95, o: 0.64, r: 0.46, e: 0.62 }; // of Nunito Black, as shares of its size
function name(text, x, y, size) {
  const width = [...text].reduce((sum, letter) => sum + WIDTHS[letter] * size, 0);
  let left = x - width / 2;
  const letters = [...text].map((letter, i) => {
    const middle = left + (WIDTHS[letter] * size) / 2;
    left += WIDTHS[letter] * size;
    return [letter, middle, y + (i % 2 ? -1 : 1) * size * 0.035, COLOURS[i % COLOURS.length]];
  });
  const draw = paint => letters.map(([letter, lx, ly, fill]) => paint(letter, lx, ly, fill)).join('');
  const write = (letter, lx, ly, colour, line) =>
    `<text x="${lx}" y="${ly}" fill="${colour}" stroke="${colour}" stroke-width="${line}" stroke-linejoin="round" text-anchor="middle" font-family="Nunito" font-weight="900" font-size="${size}">${letter}</text>`;
  return (
    draw(
      (letter, lx, ly) => write(letter, lx, ly + size * 0.07, INK, size * 0.2) + write(letter, lx, ly, INK, size * 0.2),
    ) + draw((letter, lx, ly, fill) => write(letter, lx, ly, fill, 0))
  );
}

// A rainbow from a colouring book: each bow is painted from the left, up to so many degrees, and white from there on
const BOWS = [
  [COLOURS[0], 322],
  [COLOURS[1], 312],
  [COLOURS[2], 318],
  [COLOURS[3], 306],
  [COLOURS[4], 312],
];
function rainbow(x, y) {
  const bow = ([colour, painted], i) => {
    const r = 334 - i * 23,
      arc = to => `M${-r} 60V0A${r} ${r} 0 0 1 ${polar(r, to)}`;
    return (
      stroke(arc(360) + 'v60', INK, 27) + stroke(arc(360) + 'v60', '#FFFFFF', 19) + stroke(arc(painted), colour, 19)
    );
  };
  return group(`translate(${x} ${y})`, ...BOWS.map(bow));
}
// prettier-ignore
const TWINKLES = [[110, 204, 18], [46, 270, 12], [200, 170, 11], [540, 176, 12]];
const painters =
  path('M120 540V490A240 240 0 0 1 600 490V540Z', '#D9F0FC') +
  rainbow(360, 500) +
  path('M4 580C4 500 120 486 360 486S716 500 716 580C716 630 560 638 360 638S4 630 4 580Z', LAND.mid) +
  bloom(50, 596, '#FF7DB8') +
  bloom(676, 590, '#FFC93C') +
  each(TWINKLES, (x, y, r) => twinkle(x, y, r, CANDY.sun[0])) +
  standing(150, 600, 0.33, 'fox', {
    mood: 'wink',
    tilt: -7,
    facing: 1,
    wear: OUTFITS.striped,
    arms: [96, 40],
    holds: [draw => crayon(draw.on(-10, -64, 1.35, -12), COLOURS[5])],
  }) +
  standing(560, 600, 0.33, 'bear', {
    mood: 'laughing',
    tilt: -6,
    gaze: [0.6, -0.6],
    wear: OUTFITS.apron,
    arms: [44, 118],
    holds: [null, draw => brush(draw.on(0, -20, 1.6, 0), COLOURS[0])],
  }) +
  guide(pen(356, 596, 0.41), { mood: 'laughing', arms: [104, 104] }) +
  standing(262, 628, 0.19, 'chick', { mood: 'giggle', arms: [120, 120], tilt: -8 }) +
  bucket(456, 624, 80, COLOURS[0]) +
  friend(pen(656, 276, 0.17, -14), 'bee', { mood: 'laughing', arms: [110, 110], legs: [14, 14] });
const paintedLine =
  stroke('M60 58Q100 8 140 50T220 50T300 50T380 50', INK, 30) +
  ['M60 58Q100 8 140 50', 'M140 50Q180 92 220 50', 'M220 50Q260 8 300 50', 'M300 50Q340 92 380 50']
    .map((d, i) => stroke(d, COLOURS[[0, 2, 3, 4][i]], 20))
    .join('');
exports.BUILT_IN = {
  logo: { svg: guide(pen(300, 372, 0.44), { arms: [38, 112] }) + name('Quillamore', 300, 500, 94), w: 600, h: 560 },
  splash_category: { svg: name('Quillamore', 360, 108, 112) + painters, w: 720, h: 640 },
  splash_loading: {
    svg: paintedLine + ink(group('rotate(225)', pencil('#F2516C', 92, 30)), { x: 452, y: -18, line: 4.5, inner: 2 }),
    x: 30,
    y: -46,
    w: 456,
    h: 156,
  },
  splash_dot_blue: { svg: ink(circle(20, 20, 14, CANDY.sky[0]), { line: 4, inner: 0 }), w: 40, h: 40 },
  splash_dot_orange: { svg: ink(circle(20, 20, 15, CANDY.mango[0]), { line: 4, inner: 0 }), w: 40, h: 40 },
};
