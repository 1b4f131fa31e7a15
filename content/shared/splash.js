// The first things one sees. BUILT_IN is there before data.xml is read; no words in it but our name, since nobody knows the language yet.
const {
  INK,
  PAPER,
  CANDY,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  faint,
  ink,
  ground,
  art,
  pic,
} = require('../../tools/contentkit/drawing/recipes');
const { word, star, bucket, pencil } = require('../look/parts');
const { guide, friend } = require('../look/figures');
const { meadow, bloom, tuft } = require('../look/places');

const named = entries => Object.assign({}, ...entries);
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

// ---------- the app's own splash ----------
const windowOn = (x, y, w, h, r, view) =>
  faint(0.2, rect(x + 2, y + 14, w, h, r, INK)) +
  ink(rect(x, y, w, h, r, PAPER), { line: 6, inner: 0, form: false }) +
  `<clipPath id="view">${rect(x, y, w, h, r, '#000')}</clipPath><g clip-path="url(#view)">${view}</g>`;
const land = group(
  'translate(-24 -330)',
  meadow(640),
  bloom(120, 1000, '#FF7DB8'),
  bloom(640, 1010, '#FFC93C'),
  tuft(330, 1000),
  tuft(560, 1040),
);
const paintedLine =
  stroke('M60 58Q100 8 140 50T220 50T300 50T380 50', INK, 30) +
  ['M60 58Q100 8 140 50', 'M140 50Q180 92 220 50', 'M220 50Q260 8 300 50', 'M300 50Q340 92 380 50']
    .map((d, i) => stroke(d, COLOURS[[0, 2, 3, 4][i]], 20))
    .join('');
exports.BUILT_IN = {
  logo: { svg: guide(300, 372, 1.3) + name('Quillamore', 300, 500, 94), w: 600, h: 560 },
  splash_category: {
    svg:
      name('Quillamore', 360, 108, 112) +
      windowOn(30, 176, 660, 430, 70, land) +
      friend('bear', 130, 560, 0.98, { left: 'up', right: 'down' }) +
      friend('rabbit-face', 590, 560, 0.98, { left: 'down', right: 'up' }) +
      bucket(236, 600, 92, CANDY.sky[0]) +
      bucket(490, 600, 92, CANDY.cherry[0]) +
      guide(360, 612, 1.42, { left: 'up', right: 'up' }),
    w: 720,
    h: 640,
  },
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

// ---------- the other developers' ----------
// only its size counts: a frame of 768 x 1280 round a speck
const FRAME = { svg: circle(384, 640, 1, PAPER), w: 768, h: 1280 };
const sign = (text, w, h, size, fill) => ({ svg: word(text, w / 2, h / 2 + size * 0.34, size, { fill }), w, h });

const eyes = draw => ({
  svg:
    ink(ellipse(130, 130, 108, 118, PAPER) + ellipse(338, 130, 108, 118, PAPER), { line: 7, inner: 0 }) +
    draw(130) +
    draw(338),
  w: 468,
  h: 264,
});
exports.VARNOK = {
  bg: FRAME,
  open_eyes: eyes(x => circle(x, 140, 56, CANDY.sky[0]) + circle(x, 140, 36, INK) + circle(x - 16, 120, 15, '#fff')),
  close_eyes: eyes(x => stroke(`M${x - 62} 130Q${x} 190 ${x + 62} 130`, INK, 14)),
  ...named([...'VARNOK'].map((letter, i) => ({ ['varnok_' + (i + 1)]: sign(letter, 100, 124, 102, COLOURS[i]) }))),
  varnok_7: { svg: pic('artist-palette', 50, 44, 88, { line: 4, inner: 2 }), w: 100, h: 88 },
  presents: sign('presents', 300, 92, 62),
};

const growing = share =>
  ground(210, 392, 130 * share + 40) +
  ink(
    path(`M202 392V${392 - 190 * share}H218V392Z`, '#5DC263') +
      (share > 0.3
        ? path(
            `M210 ${392 - 70 * share}Q250 ${330 - 70 * share} 286 ${350 - 70 * share}Q262 ${400 - 70 * share} 210 ${392 - 70 * share}Z`,
            '#5DC263',
          )
        : ''),
    { inner: 2 },
  ) +
  (share > 0.5
    ? pic('sunflower', 210, 392 - 220 * share, 200 * share)
    : ink(circle(210, 392 - 190 * share, 16, '#FFC93C'), { inner: 0 }));
exports.PELU = {
  background: FRAME,
  ...named(
    Array.from({ length: 8 }, (_, i) => ({ ['anm_' + (i + 1)]: { svg: growing((i + 1) / 8), w: 420, h: 420 } })),
  ),
  sun: { svg: pic('sun', 210, 210, 380), w: 420, h: 420 },
  pelu_icon: { svg: pic('teddy-bear', 210, 210, 380), w: 420, h: 420 },
  pelu_title: sign('Pelu', 300, 130, 104, CANDY.mango[0]),
  star_1: { svg: star(80, 90, 80) + star(346, 70, 56) + star(356, 330, 70), w: 420, h: 420 },
  presents: sign('presents', 300, 92, 62),
};

exports.QUANDREL = {
  tree: {
    svg:
      art('deciduous-tree', 250, 470, 480) +
      sign('Quandrel', 500, 130, 92, CANDY.leaf[0]).svg.replace(/ y="([\d.]+)"/g, (_, y) => ` y="${Number(y) + 480}"`),
    w: 500,
    h: 610,
  },
  presents: sign('presents', 300, 92, 62),
};
