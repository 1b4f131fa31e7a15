// What a colouring page is composed of, from back to front on a page of 750 x 750: skies, hills, water, rooms, and friends.
//
//   page(...country(), put('cow', 380, 715, 500), put('tulip', 90, 725, 200))
//
// Everything here is a flat shape, or a list of them, with a line of its own. (x, y) is where a thing stands.
const {
  INK,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  box,
  flat,
  place,
} = require('../../tools/contentkit/drawing/recipes');

const SKY = '#BFE6FB',
  NIGHT = '#6A4BAF',
  MEADOW = '#93D957',
  FAR = '#CBEB7A',
  SAND = '#FFE27A',
  SEA = '#7FCBF7',
  DEEP = '#3FA9F0',
  SNOW = '#FFFDF7';

const page = (...things) => things.flat(Infinity);
const shape = (...shapes) => ({ flat: shapes.join('') });
const area = (d, fill) => shape(path(d, fill));
const ball = (x, y, r, fill) => shape(circle(x, y, r, fill));
// size is the width of the drawing's whole field of 32 units
const put = (name, x, y, size, options) => ({ name, x, y, size, ...TIDY[name], ...options });

const SMILING = { tint: { '#990839': INK } }; // a mouth too small to be filled
// What the package draws too finely for a child's finger, or as a rim that would look like a second line
const TIDY = {
  rabbit: { tint: { '#9b9b9b': '#FFFFFF' } },
  swan: { tint: { '#9b9b9b': '#FFFFFF' } },
  octopus: { drop: [5] },
  shark: { tint: { '#1c1c1c': INK } },
  owl: { drop: [3, 4, 5] },
  sailboat: { drop: [3] },
  'umbrella-on-ground': { drop: [0], tint: { '#9d5044': INK } },
  canoe: { drop: [3] },
  speedboat: { drop: [5] },
  'motor-boat': { drop: [5] },
  hippopotamus: { tint: { '#a56953': INK } },
  dove: { tint: { '#9b9b9b': '#FFFFFF' } },
  house: { drop: [3, 4] },
  sunflower: { drop: [3] },
  dragon: { drop: [1, 3] },
  tractor: { drop: [1, 2, 6, 7] },
  coral: { drop: [1] },
  volcano: { drop: [4], tint: { '#321b41': '#A99FBC' } },
  'woman-fairy': SMILING,
  'woman-merpeople': SMILING,
  cook: SMILING,
  princess: SMILING,
  prince: SMILING,
  'man-mage': SMILING,
  'woman-elf': SMILING,
  butterfly: { tint: { '#533566': '#9B6FE0' } },
};

// ---------- air and land ----------
const sky = (fill = SKY) => area('M0 0H750V750H0Z', fill);
const hill = (y, fill = MEADOW, rise = 60) =>
  area(`M0 ${y}Q190 ${y - rise} 390 ${y - rise * 0.3}T750 ${y - rise * 0.6}V750H0Z`, fill);
const flatland = (y, fill = MEADOW) => area(`M0 ${y}H750V750H0Z`, fill);
const waves = (y, count, fill = SEA) =>
  area(
    `M0 ${y}` + Array.from({ length: count }, () => `q${375 / count} -46 ${750 / count} 0`).join('') + 'V750H0Z',
    fill,
  );
const sun = (x = 115, y = 205, size = 190) => put('sun', x, y, size);
const cloud = (x, y = 165, size = 200, options) => put('cloud', x, y, size, options);
const country = ({ far = 470, near = 610, sky: air = SKY, colours = [FAR, MEADOW] } = {}) => [
  sky(air),
  hill(far, colours[0], 70),
  hill(near, colours[1], 45),
];
const bubbles = (...places) => places.map(([x, y, r = 26]) => ball(x, y, r, SKY));
const star = (x, y, size = 110, turn = 0) => put('star', x, y, size, { turn });

const night = ({ far = 470, near = 610 } = {}) => country({ far, near, sky: NIGHT, colours: ['#7FCBF7', '#3FA9F0'] });
const snow = ({ far = 450, near = 600 } = {}) => country({ far, near, colours: ['#F3EEF9', SNOW] });
const seabed = ({ sand = 640 } = {}) => [
  sky('#A6EBDD'),
  area(`M0 ${sand}Q180 ${sand - 60} 380 ${sand - 10}T750 ${sand - 30}V750H0Z`, SAND),
];
const road = ({ far = 400, top = 570 } = {}) => [
  sky(),
  hill(far, FAR, 70),
  flatland(top, '#D8CFE4'),
  flatland(715, MEADOW),
];
const rails = ({ far = 400, top = 640 } = {}) => [
  sky(),
  hill(far, FAR, 70),
  flatland(top, MEADOW),
  shape(rect(-20, 690, 790, 34, 0, '#A99FBC')),
];

const beachBall = (x, y, r) =>
  shape(
    group(
      `translate(${x} ${y}) scale(${r})`,
      circle(0, 0, 1, '#FFFDF7'),
      path('M0 -.2Q-.7 -.5 -.8 .6A1 1 0 0 1 -.6 -.8Q-.3 -.7 0 -.2Z', '#F2516C'),
      path('M0 -.2Q.2 -.8 .1 -1A1 1 0 0 1 .98 .1Q.6 -.3 0 -.2Z', '#FFC93C'),
      path('M0 -.2Q.6 .3 .5 .87A1 1 0 0 1 -.3 .96Q0 .4 0 -.2Z', '#3FA9F0'),
    ),
  );
const smile = (x, y, scale, fill = INK) =>
  shape(
    group(
      `translate(${x} ${y}) scale(${scale})`,
      ellipse(-22, 0, 8, 11, fill),
      ellipse(22, 0, 8, 11, fill),
      stroke('M-17 20Q0 38 17 20', fill, 5),
    ),
  );

const eyes = (x, y, gap, r, fill = '#FFE27A') =>
  shape(
    [-1, 1]
      .map(side => circle(x + side * gap, y, r, fill) + circle(x + side * gap, y, Math.min(r * 0.4, 16), INK))
      .join(''),
  );

const balloon = (x, y, r, fill = '#F2516C') => [
  shape(stroke(`M${x} ${y + r * 1.3}q-${r * 0.3} ${r * 0.5} 0 ${r}t0 ${r}`, INK, 6)), // a thread is a line, nothing to fill
  shape(path(`M${x} ${y + r}l${r * 0.22} ${r * 0.36}h${-r * 0.44}Z`, fill), ellipse(x, y, r * 0.92, r * 1.08, fill)),
];
const drops = (...places) => places.map(([x, y]) => put('droplet', x, y, 90));
const pot = (x, y, width = 170, fill = '#FF9640') =>
  shape(
    path(`M${x - width / 2} ${y - width * 0.8}H${x + width / 2}L${x + width * 0.36} ${y}H${x - width * 0.36}Z`, fill),
  );

// ---------- indoors ----------
const curtain = side =>
  area(side < 0 ? 'M0 0H170Q150 190 60 300Q30 340 0 350Z' : 'M750 0H580Q600 190 690 300Q720 340 750 350Z', '#FF8FA0');
const table = ({ top = 560, cloth = '#FFC2DC', wall = '#FFF3B8' } = {}) => [
  sky(wall),
  area(`M0 ${top}H750V${top + 110}${Array.from({ length: 5 }, () => 'q-75 70 -150 0').join('')}Z`, cloth),
];
const room = ({ floor = 590, wall = '#FFF3B8' } = {}) => [sky(wall), flatland(floor, '#F0C48D')];
const window = (x, y, w = 190, h = 200) => [
  shape(rect(x - w / 2, y, w, h, 20, '#CF9660')),
  shape(rect(x - w / 2 + 24, y + 24, w - 48, h - 48, 8, SKY)),
];
const bunting = (y = 60) => [
  shape(stroke(`M-20 ${y - 30}Q375 ${y + 60} 770 ${y - 30}`, INK, 7)),
  ...['#F2516C', '#FFC93C', '#5DC263', '#3FA9F0', '#9B6FE0'].map((fill, i) => {
    const x = 75 + 150 * i,
      top = y + 14 - (x - 375) ** 2 / 3500;
    return area(`M${x - 52} ${top}H${x + 52}L${x} ${top + 105}Z`, fill);
  }),
];
const rug = (x, y, w = 560, fill = '#C7A8F0') => shape(ellipse(x, y, w / 2, 62, fill));

// ---------- friends: a head of the package on a body that stands, waves and carries ----------
const FRIENDS = {
  // our face replaces the drawing's own where eyes, their height in the drawing, are given; drop and tint as for flat()
  bear: { coat: '#A3694B', belly: '#F0C48D', drop: [3], eyes: 15 },
  panda: { coat: '#6E6385', belly: '#F3EEF9', drop: [3], eyes: 15 },
  'polar-bear': { coat: '#F3EEF9', belly: '#FFFDF7', drop: [3, 4], eyes: 15.5 },
  fox: { coat: '#FF9640', belly: '#FFE3BD', drop: [3], eyes: 18 },
  raccoon: { coat: '#A99FBC', belly: '#F3EEF9', drop: [4], eyes: 17.5 },
  hamster: { coat: '#FFBE7A', belly: '#FFF3B8', drop: [2, 3, 4], eyes: 17 },
  'rabbit-face': { coat: '#D8CFE4', belly: '#FFFDF7', drop: [4, 5], eyes: 19.5 },
  'cat-face': { coat: '#F2A92B', belly: '#FFE3BD', drop: [2, 4, 5], eyes: 16.5 },
  lion: { coat: '#F2A92B', belly: '#FFE3BD' },
  wolf: { coat: '#A99FBC', belly: '#F3EEF9' },
  koala: { coat: '#A99FBC', belly: '#F3EEF9' },
  'tiger-face': { coat: '#FF9640', belly: '#FFE3BD' },
  'monkey-face': { coat: '#A3694B', belly: '#F0C48D' },
  'dog-face': { coat: '#FFBE7A', belly: '#FFE3BD' },
  'mouse-face': { coat: '#D8CFE4', belly: '#FFFDF7' },
  'cow-face': { coat: '#F3EEF9', belly: '#FFC4C9', tint: { '#ff8687': INK } }, // small nostrils stay ink
  'pig-face': { coat: '#FF8FA0', belly: '#FFC4C9', tint: { '#f92f60': INK } },
  'santa-claus': { coat: '#F2516C', belly: '#FFFDF7', tint: { '#990839': INK } },
  alien: { coat: '#93D957', belly: '#FFE27A' },
  robot: { coat: '#D8CFE4', belly: '#FFC93C', tint: { '#212121': '#BFE6FB', '#00a6ed': INK } },
  frog: { coat: '#5DC263', belly: '#FFC93C', tint: { '#1c1c1c': '#FFFFFF' }, pupils: [25, -183] },
};
const ARMS = { down: 14, hip: 34, out: 62, up: 132 }; // degrees away from hanging

const face = (x, y, scale) =>
  group(
    `translate(${x} ${y}) scale(${scale})`,
    ellipse(-19, 0, 8, 11, INK),
    ellipse(19, 0, 8, 11, INK),
    ellipse(0, 16, 10, 7.5, INK),
    stroke('M-17 27Q0 44 17 27', INK, 4.5),
  );

function friend(name, x, y, scale, { left = 'down', right = 'up', ...clothes } = {}) {
  // about 220 high at scale 1
  const { coat, belly, eyes, pupils, ...head } = { ...FRIENDS[name], ...clothes },
    fur = FRIENDS[name].coat,
    { y: top, h } = box(name);
  const size = 136 * scale,
    middle = y - 148 * scale;
  const at = (...shapes) => shape(group(`translate(${x} ${y}) scale(${scale})`, ...shapes));
  const arm = (side, pose) =>
    at(
      group(
        `translate(${side * 32} -98) scale(${side} 1) rotate(${-ARMS[pose]})`,
        path('M-11 0A11 11 0 0 1 11 0L13 54A14 14 0 1 1 -13 54Z', coat),
      ),
    );
  return [
    arm(-1, left),
    arm(1, right),
    at(path('M-28 -40V-14H-34A11 11 0 0 0 -34 4H-4V-40Z', fur)),
    at(path('M28 -40V-14H34A11 11 0 0 1 34 4H4V-40Z', fur)),
    at(
      path('M-28 -112C-46 -92 -52 -62 -44 -38Q-36 -20 0 -20Q36 -20 44 -38C52 -62 46 -92 28 -112Z', coat),
      ellipse(0, -56, 29, 31, belly),
    ),
    shape(
      group(place(name, x, middle + (h * size) / 64, size), flat(name, head)),
      eyes ? face(x, middle + ((eyes - top - h / 2) * size) / 32, scale) : '',
    ),
    pupils
      ? at(
          ...[-1, 1].map(side => circle(side * pupils[0], pupils[1], 6, INK)),
          stroke('M-22 -134Q0 -112 22 -134', INK, 4.5),
        )
      : [],
  ];
}

module.exports = {
  SKY,
  NIGHT,
  MEADOW,
  FAR,
  SAND,
  SEA,
  DEEP,
  SNOW,
  INK,
  page,
  shape,
  area,
  ball,
  put,
  sky,
  hill,
  flatland,
  waves,
  sun,
  cloud,
  country,
  bubbles,
  star,
  beachBall,
  smile,
  eyes,
  night,
  snow,
  seabed,
  road,
  rails,
  curtain,
  balloon,
  drops,
  pot,
  table,
  room,
  window,
  bunting,
  rug,
  friend,
};
