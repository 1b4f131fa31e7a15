// Land without lines, the circle of colours, and a child's picture.
const {
  INK,
  PAPER,
  LAND,
  mix,
  path,
  circle,
  rect,
  stroke,
  group,
  faint,
  ink,
  mist,
} = require('../../tools/contentkit/drawing/recipes');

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

// ---------- a child's picture ----------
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
  childPainting,
};
