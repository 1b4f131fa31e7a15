// Dinosaurs that the package lacks, about 300 wide at scale 1, standing on (x, y) and looking to the left.
const { INK, path, circle, ellipse, rect, stroke, group } = require('../../tools/contentkit/drawing/recipes');

const standing =
  shapes =>
  (x, y, scale, { flip, coat = '#5DC263', trim = '#FFC93C' } = {}) =>
    shapes(coat, trim).map(shape => ({
      flat: group(`translate(${x} ${y}) scale(${flip ? -scale : scale} ${scale})`, shape),
    }));
const leg = (x, fill, height = 50) => rect(x - 17, -height, 34, height, 12, fill);
const spots = (...places) => places.map(([x, y, r]) => circle(x, y, r, '#93D957')).join('');
const look = (x, y) =>
  ellipse(x, y, 5.5, 7.5, INK) + stroke(`M${x - 22} ${y + 17}Q${x - 8} ${y + 26} ${x + 8} ${y + 18}`, INK, 4);

const stegosaurus = standing((coat, trim) => [
  leg(-30, '#168A86') + leg(74, '#168A86'),
  [
    [-62, -104, 24, -30],
    [-24, -126, 30, -14],
    [24, -134, 34, 0],
    [72, -120, 30, 16],
    [112, -92, 24, 34],
  ]
    .map(([x, y, r, turn]) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        path(`M${-r * 0.8} ${r}Q${-r * 1.1} ${-r * 0.5} 0 ${-r * 1.5}Q${r * 1.1} ${-r * 0.5} ${r * 0.8} ${r}Z`, trim),
      ),
    )
    .join(''),
  path(
    'M-150 -66C-152 -92 -112 -96 -92 -84C-60 -126 70 -150 112 -84C130 -56 158 -52 184 -66C176 -28 132 -16 96 -32Q20 -18 -60 -34C-84 -36 -92 -50 -104 -48C-126 -42 -148 -48 -150 -66Z',
    coat,
  ) +
    leg(-56, coat) +
    leg(48, coat) +
    spots([-22, -84, 13], [26, -96, 16], [74, -78, 12]) +
    look(-122, -74),
]);

const triceratops = standing((coat, trim) => [
  leg(-10, '#168A86') + leg(86, '#168A86'),
  path('M-60 -110C-10 -146 90 -146 124 -84C138 -58 160 -48 184 -54C172 -22 128 -16 104 -32Q20 -20 -50 -34Z', coat) +
    leg(-36, coat) +
    leg(60, coat) +
    spots([24, -98, 15], [68, -104, 12], [92, -68, 14]),
  path('M-70 -36C-20 -30 -2 -70 -12 -112C-20 -152 -70 -172 -104 -146Z', trim),
  path('M-66 -118L-98 -176L-98 -114Z', '#FFF3B8') + path('M-128 -92L-156 -128L-148 -78Z', '#FFF3B8'),
  path(
    'M-48 -74C-44 -118 -92 -134 -118 -106C-132 -90 -156 -84 -164 -68C-170 -50 -150 -40 -124 -40C-92 -36 -52 -42 -48 -74Z',
    coat,
  ) + look(-100, -84),
]);

const pteranodon = standing((coat, trim) => [
  path(
    'M-10 -70C-60 -150 -130 -160 -176 -130C-150 -120 -140 -104 -138 -88C-118 -94 -104 -84 -98 -66C-78 -74 -60 -66 -48 -46Z',
    trim,
  ),
  path(
    'M10 -70C60 -150 130 -160 176 -130C150 -120 140 -104 138 -88C118 -94 104 -84 98 -66C78 -74 60 -66 48 -46Z',
    trim,
  ),
  ellipse(0, -50, 34, 48, coat) + path('M-18 -16H-4L-8 8H-24Z', coat) + path('M18 -16H4L8 8H24Z', coat),
  path('M30 -150Q64 -176 92 -168Q70 -146 34 -126Z', '#FF9640'),
  path('M36 -128C34 -156 -6 -160 -20 -138L-100 -112Q-60 -100 -14 -102C14 -96 36 -106 36 -128Z', coat) +
    ellipse(2, -132, 5.5, 7.5, INK),
]);

const swimmer = standing(coat => [
  // its lower part belongs behind a wave
  path(
    'M-122 -176C-148 -186 -156 -214 -128 -224C-96 -234 -74 -212 -74 -180C-74 -120 -62 -106 -30 -104C50 -132 120 -90 178 -96C160 -40 110 0 20 0H-60C-110 -10 -112 -90 -110 -172Z',
    coat,
  ) +
    ellipse(-118, -204, 5.5, 7.5, INK) +
    stroke('M-140 -190Q-126 -184 -114 -188', INK, 4) +
    spots([0, -80, 15], [50, -92, 13], [98, -78, 13]),
]);

const hatchling = standing((coat, trim) => [
  path('M-44 -164L-48 -206L-16 -188L0 -222L16 -188L48 -206L44 -164Z', trim),
  path('M-46 -80C-66 -150 -40 -190 0 -190C40 -190 66 -150 46 -80Z', coat) +
    ellipse(-22, -150, 7, 10, INK) +
    ellipse(22, -150, 7, 10, INK),
  ellipse(0, -116, 42, 24, '#93D957') +
    circle(-13, -126, 4, INK) +
    circle(13, -126, 4, INK) +
    stroke('M-22 -112Q0 -98 22 -112', INK, 4),
  path('M-70 -78L-46 -100L-22 -76L0 -100L22 -76L46 -100L70 -78C74 -30 40 0 0 0C-40 0 -74 -30 -70 -78Z', '#FFF3B8') +
    circle(-30, -44, 15, '#FF8FA0') +
    circle(22, -34, 15, '#7FCBF7'),
]);

module.exports = { stegosaurus, triceratops, pteranodon, swimmer, hatchling };
