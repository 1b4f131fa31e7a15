// Land without lines, and the inked places that stand in it.
const {
  INK,
  PAPER,
  WOOD,
  LAND,
  mix,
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
  mist,
} = require('../../tools/contentkit/drawing/recipes');
const { pencil } = require('./parts');

// ---------- scenery: three planes, no lines, low contrast ----------
const cloud = (x, y, scale, opacity = 0.75) =>
  group(
    `translate(${x} ${y}) scale(${scale})`,
    faint(
      opacity,
      path('M-70 30A30 30 0 0 1 -66 -28A46 46 0 0 1 18 -44A38 38 0 0 1 74 -10A22 22 0 0 1 72 30Z', '#fff'),
    ),
  );
const tuft = (x, y, scale = 1) =>
  group(
    `translate(${x} ${y}) scale(${scale})`,
    path('M-14 0Q-16 -12 -22 -16Q-8 -14 -5 -4Q-5 -18 0 -26Q5 -18 5 -4Q8 -14 22 -16Q16 -12 14 0Z', LAND.tuft),
  );
function bloom(x, y, colour) {
  const petal = (dx, dy) => circle(x + dx, y + dy, 6, mix(colour, LAND.near, 0.35));
  return petal(-6, 0) + petal(6, 0) + petal(0, -6) + petal(0, 6) + circle(x, y, 4.5, '#FFF3B8');
}
const MARGIN = 160; // scenery goes on beyond the stage: tall phones and tablets show more of it
function meadow(y, { trees = true } = {}) {
  // far hills meet the air at y; the near ground begins 200 below
  const wood = [
    ['evergreen-tree', -70, 4, 100],
    ['deciduous-tree', 60, 0, 110],
    ['evergreen-tree', 330, -10, 90],
    ['evergreen-tree', 385, -14, 110],
    ['deciduous-tree', 715, -8, 120],
    ['deciduous-tree', 850, -12, 100],
  ];
  const ground = `H${768 + MARGIN}V${1280 + MARGIN}H${-MARGIN}Z`;
  return (
    rect(-MARGIN, -MARGIN, 768 + 2 * MARGIN, 1280 + 2 * MARGIN, 0, 'url(#air)') +
    cloud(130, y * 0.36, 1) +
    cloud(600, y * 0.22, 0.8) +
    cloud(430, y * 0.62, 0.6, 0.6) +
    cloud(-90, y * 0.7, 0.7, 0.6) +
    cloud(870, y * 0.5, 0.9) +
    path(
      `M${-MARGIN} ${y + 6}Q-70 ${y + 70} 0 ${y + 10}Q120 ${y - 70} 270 ${y - 6}Q420 ${y - 90} 580 ${y - 10}Q680 ${y - 60} 768 ${y - 20}Q850 ${y + 10} ${768 + MARGIN} ${y - 30}${ground}`,
      LAND.far,
    ) +
    (trees ? wood.map(([name, x, dy, size]) => mist(name, x, y + dy, size, LAND.far)).join('') : '') +
    path(
      `M${-MARGIN} ${y + 110}Q-70 ${y + 94} 0 ${y + 70}Q200 ${y} 420 ${y + 76}Q600 ${y + 120} 768 ${y + 40}Q860 ${y} ${768 + MARGIN} ${y + 20}${ground}`,
      LAND.mid,
    ) +
    path(
      `M${-MARGIN} ${y + 270}Q-90 ${y + 262} 0 ${y + 230}Q180 ${y + 160} 400 ${y + 220}T768 ${y + 200}Q860 ${y + 176} ${768 + MARGIN} ${y + 190}${ground}`,
      LAND.near,
    )
  );
}
const trail = (d, width) => stroke(d, LAND.sand, width);

function pond(y) {
  const shore = `M${-MARGIN} ${y + 10}Q-70 ${y + 14} 0 ${y}Q200 ${y - 40} 400 ${y - 12}T768 ${y - 30}Q860 ${y - 44} ${768 + MARGIN} ${y - 34}`;
  return (
    path(`${shore}V${1280 + MARGIN}H${-MARGIN}Z`, 'url(#water)') +
    faint(
      0.5,
      path(
        `${shore}V${y - 18}Q860 ${y - 28} 768 ${y - 14}Q560 ${y + 6} 400 ${y + 4}T0 ${y + 16}Q-70 ${y + 28} ${-MARGIN} ${y + 24}Z`,
        '#fff',
      ),
    )
  );
}
const ripple = (x, y, width) =>
  faint(
    0.4,
    `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width * 0.2}" fill="none" stroke="#fff" stroke-width="5"/>`,
  );
function lilyPad(x, y, width, pale) {
  const leaf = s => `M${52 * s} ${5 * s}L${96 * s} ${-11 * s}A${100 * s} ${40 * s} 0 1 0 ${93 * s} ${15 * s}Z`,
    scale = width / 200;
  return pale
    ? group(`translate(${x} ${y}) scale(${scale})`, path(leaf(1), '#92D3B4'))
    : ink(path(leaf(1), '#3F9E52') + path(leaf(0.86), '#6CCB6E'), { x, y, scale, form: false });
}
const reed = (x, y, scale) =>
  group(
    `translate(${x} ${y}) scale(${scale})`,
    path(
      'M-4 0Q-8 -120 -2 -210H2Q2 -120 4 0ZM-8 0Q-40 -80 -60 -150Q-14 -90 2 0ZM4 0Q30 -70 56 -120Q30 -40 10 0Z',
      '#8CCB9C',
    ),
    rect(-10, -262, 20, 66, 10, '#C9B78E'),
  );

// ---------- colours in a circle ----------
const RAINBOW = [
  '#F2516C',
  '#FF9640',
  '#FFC93C',
  '#93D957',
  '#3FAE63',
  '#2CC0B4',
  '#3FA9F0',
  '#6A6BE0',
  '#9B6FE0',
  '#E861AE',
];
function pie(x, y, r, colours, turn = 0) {
  const point = i => {
    const a = (i * 2 * Math.PI) / colours.length;
    return `${(r * Math.sin(a)).toFixed(1)} ${(-r * Math.cos(a)).toFixed(1)}`;
  };
  const slices = colours.map((colour, i) => path(`M0 0L${point(i)}A${r} ${r} 0 0 1 ${point(i + 1)}Z`, colour));
  return `<g transform="translate(${x} ${y}) rotate(${turn})" stroke="${INK}" stroke-width="3" stroke-linejoin="round">${slices.join('')}</g>`;
}
function spectrum(x, y, size) {
  // the button that opens all colours
  const disc = (dy, r, fill, options) => ink(circle(x, y + dy, r, fill), { inner: 0, ...options });
  return (
    faint(0.25, circle(x + 2, y + 12, size / 2, INK)) +
    disc(8, size / 2 - 5, '#CFC4DE') +
    disc(0, size / 2 - 5, PAPER) +
    pie(x, y, size / 2 - 15, RAINBOW) +
    disc(0, size * 0.13, PAPER, { line: 3, form: false })
  );
}

// ---------- places of the home landscape; each stands on (x, y) ----------
// a picture cut to a rounded window
function image(source, x, y, w, r = 0, h = w) {
  const id = 'window' + [x, y, w].join('_').replace(/\W/g, '');
  return `<clipPath id="${id}">${rect(x, y, w, h, r, '#000')}</clipPath><image href="${source}" x="${x}" y="${y}" width="${w}" height="${w}" clip-path="url(#${id})"/>`;
}
const posts = (w, h) => rect(-w / 2, -h, 20, h, 8, WOOD.edge) + rect(w / 2 - 20, -h, 20, h, 8, WOOD.edge);

function colouringHouse(x, y, picture, scale = 1) {
  // the picture fills a window of 196 x 180
  const id = 'house' + [x, y].join('_').replace(/\W/g, '');
  return (
    ground(x, y, 380 * scale) +
    ink(
      group('translate(-152 0)', pencil('#3FA9F0', 266, 48)) + group('translate(152 0)', pencil('#5DC263', 266, 48)),
      { x, y, scale },
    ) +
    ink(
      path('M-127 0V-196L0 -286L127 -196V0Z', '#FFF3D9') +
        path('M-178 -186L0 -318L178 -186A15 15 0 0 1 159 -160L0 -276L-159 -160A15 15 0 0 1 -178 -186Z', '#F2516C'),
      { x, y, scale },
    ) +
    group(
      `translate(${x} ${y}) scale(${scale})`,
      rect(-98 - 6 / scale, -198 - 6 / scale, 196 + 12 / scale, 180 + 12 / scale, 12, INK),
      `<clipPath id="${id}">${rect(-98, -198, 196, 180, 8, '#000')}</clipPath><g clip-path="url(#${id})">${group('translate(-98 -198)', picture)}</g>`,
    )
  );
}
function prizeWheel(x, y, r) {
  const cy = y - r - 56,
    prizes = ['wrapped-gift', 'star', 'crayon', 'strawberry', 'star', 'balloon', 'star', 'cupcake'];
  const leg = s =>
    path(
      `M${s * 22} ${-r - 40}L${s * r * 0.7} -8A10 10 0 0 ${s > 0 ? 1 : 0} ${s * (r * 0.7 - 8)} 4H${s * (r * 0.7 - 30)}L${-s * 8} ${-r - 40}Z`,
      WOOD.edge,
    );
  return (
    ground(x, y, r * 1.7) +
    ink(leg(-1) + leg(1), { x, y }) +
    ink(circle(x, cy, r, '#FFC93C'), { inner: 0 }) +
    pie(
      x,
      cy,
      r - 14,
      ['#F2516C', '#A6EBDD', '#3FA9F0', '#FFE27A', '#9B6FE0', '#FF9640', '#FF8FC0', '#5DC263'],
      -22.5,
    ) +
    prizes
      .map((name, i) =>
        pic(name, x + Math.sin((i * Math.PI) / 4) * r * 0.6, cy - Math.cos((i * Math.PI) / 4) * r * 0.6, r * 0.37, {
          line: 3,
          inner: 1.5,
        }),
      )
      .join('') +
    ink(circle(x, cy, r * 0.17, PAPER), { inner: 0 }) +
    ink(path('M-17 -24Q0 -34 17 -24Q16 2 0 26Q-16 2 -17 -24Z', '#F2516C'), { x, y: cy - r })
  );
}
function childPainting(x, y, size) {
  // what a child draws: one thick round line, nothing closed, nothing straight
  const draw = (colour, d) => stroke(d, colour, 10);
  return group(
    `translate(${x} ${y}) scale(${size / 200})`,
    rect(0, 0, 200, 200, 6, PAPER),
    draw('#5DC263', 'M8 172Q40 158 70 170T130 166T192 172M10 187Q60 176 100 186T190 185M178 160V130'),
    draw(
      '#FFC93C',
      'M38 32q16 -14 26 2q6 18 -12 22q-20 0 -18 -18q6 -14 22 -6M20 20l-6 -6M50 14V8M80 30l8 -6M18 52l-6 4',
    ),
    draw('#F2516C', 'M92 162V104H158V160M84 108L126 66L168 106'),
    draw('#A3694B', 'M114 160V132H134V160'),
    draw('#3FA9F0', 'M44 150V128M44 140L28 128M44 140L60 130M36 166L44 150L54 166'),
    draw('#FF9640', 'M30 110a15 15 0 1 0 14 -15q-10 2 -13 10'),
    draw('#FF7DB8', 'M178 118q-12 -12 0 -16q12 4 0 16q12 -12 12 2q-4 10 -12 -2q-14 8 -14 -4q4 -10 14 2'),
  );
}
function framedPainting(x, y, size) {
  return (
    ground(x, y, size * 1.15) +
    ink(posts(size * 0.8, 60), { x, y }) +
    ink(rect(-size / 2 - 24, -size - 48, size + 48, size + 48, 22, '#FFC93C'), { x, y: y - 40, inner: 0 }) +
    rect(x - size / 2 - 5, y - size - 69, size + 10, size + 10, 8, INK) +
    childPainting(x - size / 2, y - size - 64, size)
  );
}
function easel(x, y) {
  return (
    ground(x, y, 230) +
    ink(
      path('M-24 -250L-96 -4A9 9 0 0 0 -78 4L-2 -250Z', WOOD.edge) +
        path('M24 -250L96 -4A9 9 0 0 1 78 4L2 -250Z', WOOD.edge),
      { x, y },
    ) +
    ink(rect(-106, -268, 212, 176, 12, PAPER), { x, y, inner: 0 }) +
    ink(rect(-116, -96, 232, 22, 10, WOOD.face), { x, y }) +
    group(
      `translate(${x} ${y})`,
      stroke('M-80 -138C-64 -262 -20 -250 -30 -186S-60 -134 -28 -130S14 -168 22 -196', '#3FA9F0', 16),
      stroke('M-84 -226q12 -24 32 -16', '#FF7DB8', 16),
      stroke('M36 -124q28 -4 48 -24', '#5DC263', 16),
    ) +
    pic('paintbrush', x + 56, y - 222, 96) +
    art('artist-palette', x + 62, y + 8, 92)
  );
}
function numberWall(x, y, cell) {
  const heart = [
    '.........',
    '..11.11..',
    '.1211111.',
    '.1111113.',
    '.1111133.',
    '..11133..',
    '...133...',
    '....3....',
    '.........',
  ];
  const paint = { '.': '#FFE27A', 1: '#F2516C', 2: '#FFC4C9', 3: '#C93A5B' },
    size = heart.length * cell;
  const cells = heart.flatMap((row, j) =>
    [...row].map((number, i) => {
      const done = i < 7 || j < 2;
      return (
        rect(i * cell + 1, j * cell + 1, cell - 2, cell - 2, 4, done ? paint[number] : PAPER) +
        (done ? '' : `<text x="${(i + 0.5) * cell}" y="${(j + 0.77) * cell}">${number === '.' ? 4 : number}</text>`)
      );
    }),
  );
  return (
    ground(x, y, size) +
    ink(posts(size * 0.8, 56), { x, y }) +
    ink(rect(-size / 2 - 18, -size - 36, size + 36, size + 36, 20, '#9B6FE0'), { x, y: y - 36, inner: 0 }) +
    `<g transform="translate(${x - size / 2} ${y - size - 54})" font-family="Nunito" font-weight="900" font-size="${cell * 0.76}" text-anchor="middle" fill="${INK}">${rect(-4, -4, size + 8, size + 8, 6, INK)}${cells.join('')}</g>`
  );
}

module.exports = {
  MARGIN,
  cloud,
  tuft,
  bloom,
  meadow,
  trail,
  pond,
  ripple,
  lilyPad,
  reed,
  RAINBOW,
  pie,
  spectrum,
  image,
  colouringHouse,
  prizeWheel,
  framedPainting,
  easel,
  numberWall,
  childPainting,
};
