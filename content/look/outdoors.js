// The land out of doors: pale backgrounds and the pieces they are made of.
const {
  INK,
  LAND,
  mix,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  faint,
} = require('../../tools/contentkit/drawing/recipes');
const { cloud, tuft, bloom } = require('./places');
const { LEFT, TOP, WIDE, HIGH, times, each, mirrored, curve, blob, limb, lobed, nameOf, put } = require('./pen');
const { marked, twinkle } = require('./pen');

// Chance that is the same each time, from 0 to 1
const dice = seed => Math.abs(Math.sin(seed * 91.7 + 4) * 437.5) % 1;
// Things strewn evenly, never in rows: draw(x, y, chance, index)
const strewn = (count, top, bottom, draw) =>
  times(count, i =>
    draw(
      LEFT + ((i * 0.618 + dice(i) * 0.16) % 1) * WIDE,
      top + ((i + dice(i + 0.3)) / count) * (bottom - top),
      dice(i + 0.6),
      i,
    ),
  );

// ---------- pieces of scenery: no lines, no faces ----------
// The air, or deep water: colours from the top to the bottom
function wash(colours, top = 0, bottom = 1280, d = `M${LEFT} ${TOP}h${WIDE}v${HIGH}h${-WIDE}Z`) {
  const id = nameOf([colours, top, bottom].join());
  const stops = colours.map((colour, i) => `<stop offset="${i / (colours.length - 1)}" stop-color="${colour}"/>`);
  return (
    `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="${top}" y2="${bottom}">` +
    `${stops.join('')}</linearGradient>` +
    path(d, `url(#${id})`)
  );
}
// One plane of land: its heights above y, from the left edge to the right
const ridge = (y, heights) => curve(heights.map((h, i) => [LEFT + (i * WIDE) / (heights.length - 1), y - h]));
const plane = (y, heights, fill) => path(`${ridge(y, heights)}V${TOP + HIGH}H${LEFT}Z`, fill);
// A cloud in any colour, with a tinted underside
const PUFF = 'M-84 30A26 26 0 0 1 -78 -20A34 34 0 0 1 -30 -40A44 44 0 0 1 48 -26A30 30 0 0 1 82 -10A21 21 0 0 1 84 30Z';
const tintedCloud = (x, y, scale, light, under) =>
  put(x, y, scale, 0, marked(PUFF, under, put(-8, -13, 1.04, 0, path(PUFF, light))));
// A row of round tops: a hedge, a far wood, a bank of cloud
const billows = (y, size, fill) =>
  times(Math.ceil(WIDE / size / 1.2) + 1, i =>
    circle(
      LEFT + i * size * 1.2,
      y + Math.sin(i * 2.3 + y) * size * 0.3,
      size * (0.85 + 0.2 * Math.sin(i * 1.7)),
      fill,
    ),
  ) + rect(LEFT, y, WIDE, TOP + HIGH - y, 0, fill);
// A starry sky, down to a height
const stars = (count, bottom) =>
  strewn(count, TOP, bottom, (x, y, chance, i) =>
    faint(
      0.5 + chance * 0.4,
      i % 3 ? circle(x, y, 2.5 + chance * 2.5, '#fff') : twinkle(x, y, 7 + chance * 7, '#FFFDF0'),
    ),
  );
// Sun or full moon, in two flat rings
const disc = (x, y, r, fill) =>
  faint(0.18, circle(x, y, r * 1.9, '#fff')) + faint(0.3, circle(x, y, r * 1.42, '#FFFCF0')) + circle(x, y, r, fill);
// A young moon
const crescent = (x, y, scale) =>
  put(
    x,
    y,
    scale,
    -20,
    faint(0.14, circle(0, 0, 84, '#fff')),
    path('M6 -52A52 52 0 1 0 48 20A43 43 0 0 1 6 -52Z', '#FFF6D6'),
  );
// A round tree standing on (x, y), bare or with fruit or blossom
const tree = (x, y, scale, leaf, trunk, fruit) =>
  put(
    x,
    y,
    scale,
    0,
    path('M-13 0Q-7 -30 -8 -70H8Q7 -30 13 0Q0 5 -13 0Z', trunk),
    each(
      [
        [-40, -88, 36],
        [40, -88, 36],
        [0, -80, 34],
        [-26, -128, 36],
        [24, -132, 38],
      ],
      (cx, cy, r) => circle(cx, cy, r, leaf),
    ),
    faint(0.22, circle(-28, -134, 24, '#fff'), circle(4, -146, 15, '#fff')),
    fruit
      ? each(
          [
            [-46, -88],
            [-14, -116],
            [30, -136],
            [46, -92],
            [6, -78],
          ],
          (cx, cy) => circle(cx, cy, 7.5, fruit),
        )
      : '',
  );
// A fir, bare or under snow
const TIER = 'M0 -52Q14 -22 42 -4Q46 4 36 6Q0 14 -36 6Q-46 4 -42 -4Q-14 -22 0 -52Z';
const fir = (x, y, scale, fill, snow) =>
  put(
    x,
    y,
    scale,
    0,
    rect(-6, -20, 12, 22, 4, mix(fill, INK, 0.1)),
    each(
      [
        [-22, 1.1],
        [-56, 0.86],
        [-86, 0.62],
      ],
      (up, size) =>
        put(
          0,
          up,
          size,
          0,
          marked(TIER, fill, snow ? path('M-50 -60H50V-14Q30 -2 16 -12Q0 0 -16 -12Q-30 -2 -50 -14Z', snow) : ''),
        ),
    ),
  );
// A long leaf growing from (x, y), and a fern made of such leaves
const leaf = (x, y, scale, turn, fill) =>
  put(
    x,
    y,
    scale,
    turn,
    path('M0 0C-34 -30 -30 -76 0 -110C30 -76 34 -30 0 0Z', fill),
    faint(0.25, stroke('M0 -12V-84', '#fff', 3.5)),
  );
const fern = (x, y, scale, turn, fill) =>
  put(
    x,
    y,
    scale,
    turn,
    stroke('M0 0V-190', fill, 6),
    leaf(0, -180, 0.4, 0, fill),
    times(6, i => mirrored(leaf(0, -30 - i * 28, 0.72 - i * 0.06, 66 - i * 4, fill))),
  );
// A leaning palm
const palm = (x, y, scale, green, trunk) =>
  put(
    x,
    y,
    scale,
    0,
    path(limb([0, 0], [-4, -70], [20, -130], 20, 12), trunk),
    put(
      20,
      -134,
      1,
      8,
      mirrored(each([-48, -8, 34], turn => put(0, 0, 1, turn, path('M0 0Q36 -40 80 4Q40 -6 0 8Z', green)))),
    ),
  );
// A far cottage with one window
const cottage = (x, y, scale, wall, roof, pane) =>
  put(
    x,
    y,
    scale,
    0,
    rect(16, -92, 14, 34, 4, roof),
    rect(-38, -54, 76, 56, 6, wall),
    path('M-46 -50L0 -88L46 -50Z', roof),
    stroke('M-46 -50L0 -88L46 -50Z', roof, 10),
    rect(-26, -34, 20, 20, 6, pane),
    rect(6, -34, 20, 36, 8, roof),
  );
// A stone on the ground
const pebble = (x, y, scale, fill) => put(x, y, scale, 0, path('M-22 0Q-24 -20 -4 -22Q20 -24 24 0Q0 6 -22 0Z', fill));
// Three far birds
const birds = (x, y, colour) =>
  each(
    [
      [0, 0, 1],
      [46, -22, 0.75],
      [74, 12, 0.6],
    ],
    (dx, dy, size) => put(x + dx, y + dy, size, -8, stroke('M-18 -4Q-8 -12 0 2Q8 -12 18 -4', colour, 5)),
  );

// A red barn
const barn = (x, y, scale) =>
  put(
    x,
    y,
    scale,
    0,
    path('M-140 0V-170L-96 -250L0 -292L96 -250L140 -170V0Z', '#F2B3AB'),
    times(7, i => rect(-122 + i * 40, -170, 4, 170, 2, '#EBA49D')),
    stroke('M-152 -160L-102 -256L0 -300L102 -256L152 -160', '#FFF6EC', 20),
    rect(-64, -130, 128, 130, 6, '#E39A96'),
    stroke('M-64 -4V-130H64V-4M-62 -128L62 -6M62 -128L-62 -6', '#FFF6EC', 10),
    circle(0, -206, 34, '#FFF6EC'),
    circle(0, -206, 24, '#FBE6A8'),
  );
// A piece of fence, from its first post
const fence = (x, y, posts) =>
  rect(x - 20, y - 74, posts * 66, 16, 8, '#F5ECD6') +
  rect(x - 20, y - 38, posts * 66, 16, 8, '#F5ECD6') +
  times(posts, i => path(`M${x + i * 66} ${y}v-86q13 -24 26 0v86Z`, '#FFF9EA'));

// Grass and daisies for the nearest plane, in the colours of the hour
const grass = (top, blade, petal) =>
  strewn(14, top, TOP + HIGH, (x, y, chance, i) =>
    put(
      x,
      y,
      0.8 + chance * 0.5,
      0,
      i % 3
        ? stroke('M0 0V-22M-7 0Q-9 -10 -16 -15M7 0Q9 -10 16 -15', blade, 5)
        : path(lobed(5, 8), petal) + circle(0, 0, 4, blade),
    ),
  );

// ---------- backgrounds: each covers the stage and 160 units beyond every edge; y is its horizon ----------
// The sun sinks behind rosy hills
const sunset = (y = 860) =>
  wash(['#E3C8F0', '#FFCBD2', '#FFDDB8', '#FFF0C2'], 0, y) +
  disc(470, y - 80, 104, '#FFF9DF') +
  each(
    [
      [130, 0.26, 1.2],
      [650, 0.42, 0.9],
      [300, 0.66, 0.7],
      [-90, 0.6, 0.8],
      [860, 0.16, 1],
    ],
    (x, up, size) => tintedCloud(x, y * up, size, '#FFEDE6', '#FBD5DA'),
  ) +
  birds(480, y * 0.24, '#E2AEC6') +
  plane(y, [30, 90, 60, 0, 10, 70, 30], '#F6C9C4') +
  tree(90, y - 66, 0.6, '#EDB7BE', '#E2A9B6') +
  tree(160, y - 50, 0.42, '#EDB7BE', '#E2A9B6') +
  plane(y + 130, [70, 20, 30, 70, 90, 40, 60], '#EDBBC3') +
  tree(660, y + 100, 0.9, '#E1AABF', '#D39CB4') +
  plane(y + 290, [20, 70, 70, 30, 20, 60, 40], '#E5B4C8') +
  grass(y + 280, '#D8A3BE', '#FBE0DC');

// Plum evening: the first stars, and lamps in far windows
const dusk = (y = 940) =>
  wash(['#B9A2E2', '#D6B4E6', '#F6C6DC', '#FFDDD0'], 0, y) +
  stars(46, y * 0.75) +
  crescent(706, 70, 0.7) +
  each(
    [
      [20, 0.4, 1],
      [760, 0.56, 0.9],
      [380, 0.7, 0.7],
    ],
    (x, up, size) => faint(0.7, tintedCloud(x, y * up, size, '#F3DDF3', '#E6C6EC')),
  ) +
  plane(y, [20, 80, 40, 10, 50, 90, 30], '#D9BBE2') +
  cottage(250, y - 6, 0.7, '#E8D2EC', '#BFA0D8', '#FFF3B8') +
  each(
    [
      [10, -68, 0.8],
      [560, -44, 0.7],
      [750, -80, 0.9],
    ],
    (x, dy, size) => fir(x, y + dy, size, '#C6A8DC'),
  ) +
  plane(y + 120, [60, 20, 50, 70, 30, 30, 70], '#C8B0E0') +
  plane(y + 250, [10, 50, 60, 40, 50, 60, 20], '#B8A6DC') +
  grass(y + 290, '#AB98D4', '#DCCDF0');

// Night is a light periwinkle, so that the ink line still shows
const night = (y = 960) =>
  wash(['#8F9ADB', '#A9B4E8', '#CBD3F3'], 0, y) +
  stars(80, y - 100) +
  disc(570, 250, 72, '#FFF8DE') +
  each(
    [
      [548, 228, 14],
      [596, 272, 18],
      [552, 286, 8],
    ],
    (x, cy, r) => circle(x, cy, r, '#F5EBCB'),
  ) +
  faint(0.75, tintedCloud(660, 322, 0.9, '#CBD2F4', '#B7C0EE'), tintedCloud(110, 520, 1.1, '#CBD2F4', '#BCC5EF')) +
  plane(y, [60, 20, 70, 40, 0, 50, 80], '#B2BFEA') +
  each(
    [
      [70, -24, 0.9],
      [140, -44, 0.7],
      [700, -30, 1],
    ],
    (x, dy, size) => fir(x, y + dy, size, '#9DAEE0'),
  ) +
  plane(y + 110, [20, 60, 30, 40, 70, 30, 20], '#A3B4E4') +
  cottage(500, y + 56, 0.9, '#C3CDF1', '#8E9BD8', '#FFF3B8') +
  plane(y + 230, [60, 20, 50, 50, 10, 40, 60], '#94AADC') +
  grass(y + 250, '#879DD4', '#C3CDF1') +
  strewn(9, y + 60, y + 300, (x, cy) => faint(0.7, disc(x, cy, 5, '#FFF8C8')));

// A far planet, with craters or a ring
const planet = (x, y, r, fill, ringed) =>
  put(
    x,
    y,
    r / 50,
    -18,
    ringed ? stroke('M-88 0A88 22 0 0 1 88 0', '#DDF5EE', 9) : '',
    marked(
      blob(Array(8).fill(50)),
      mix(fill, '#6FB8C8', 0.3),
      circle(-9, -9, 50, fill),
      faint(
        0.3,
        ringed ? stroke('M-50 -22Q0 -8 50 -22', '#fff', 9) : circle(-16, -14, 11, '#fff') + circle(14, 10, 8, '#fff'),
      ),
    ),
    ringed ? stroke('M-88 0A88 22 0 0 0 88 0', '#DDF5EE', 9) : '',
  );
// Teal space: a milky way and far planets
const space = () =>
  wash(['#74C6DC', '#8FE0DE', '#CDF6E6']) +
  faint(
    0.13,
    path('M-160 760C120 760 160 420 440 360S760 120 928 40V420C760 440 700 660 460 700S160 1060 -160 1080Z', '#fff'),
    path('M-160 860C140 860 200 520 450 460S760 250 928 170V310C760 340 690 560 450 600S160 970 -160 980Z', '#fff'),
  ) +
  stars(70, TOP + HIGH) +
  planet(650, 130, 54, '#D9D2F7', true) +
  planet(60, 560, 42, '#FBE9D0') +
  planet(720, 880, 28, '#D5D6EE') +
  planet(-90, 120, 34, '#D5D6EE') +
  faint(0.45, path(limb([210, 60], [270, 30], [340, 16], 16, 2), '#fff')) +
  twinkle(208, 61, 17, '#FFF9DC');

// A mountain with a cap of snow
const PEAK = 'M-250 0L-30 -284Q0 -318 30 -284L250 0V200H-250Z';
const peak = (x, y, scale, fill) =>
  put(
    x,
    y,
    scale,
    0,
    marked(
      PEAK,
      fill,
      path('M-140 -320H140V-170Q96 -140 66 -182Q36 -130 0 -176Q-40 -136 -66 -180Q-100 -146 -140 -170Z', '#F7FBFF'),
      faint(0.13, path('M0 -320Q40 -200 10 -130T70 200H260V-320Z', '#8F9ADB')),
    ),
  );
// Falling snow
const snowfall = () =>
  strewn(60, TOP, TOP + HIGH, (x, y, chance, i) =>
    faint(
      0.8,
      i % 5
        ? circle(x, y, 3 + chance * 4, '#fff')
        : put(
            x,
            y,
            0.7 + chance * 0.5,
            i * 17,
            times(3, arm => put(0, 0, 1, arm * 60, stroke('M0 -15V15M-5 -14L0 -8L5 -14M-5 14L0 8L5 14', '#fff', 3))),
          ),
    ),
  );
// Snowy peaks under northern lights; the snowflakes are apart, for games that move them
const winter = (y = 1060) =>
  wash(['#A9CDF7', '#C6E4FB', '#F6E6F6'], 0, y) +
  each(
    [
      [300, '#D2FBEC'],
      [430, '#F1E0FD'],
    ],
    (up, colour) =>
      each(
        [
          [0, 120],
          [26, 68],
          [44, 32],
        ],
        (dy, width) => faint(0.3, stroke(ridge(up + dy, [-80, 10, -30, 70, 40, 150, 110]), colour, width)),
      ),
  ) +
  peak(400, y, 0.7, '#DCE4F9') +
  peak(80, y, 0.95, '#CDDAF6') +
  peak(730, y, 1.05, '#CDDAF6') +
  plane(y + 20, [20, 50, 40, 50, 40, 50, 10], '#E6F0FC') +
  each(
    [
      [40, 10, 0.9],
      [110, 24, 0.65],
      [600, 0, 0.6],
      [670, 14, 0.9],
      [-90, 10, 0.8],
      [850, 10, 0.8],
    ],
    (x, dy, size) => fir(x, y + dy, size, '#B2D6E0', '#F7FBFF'),
  ) +
  plane(y + 130, [60, 20, 40, 70, 30, 50, 70], '#F3F8FE') +
  put(
    430,
    y + 130,
    1,
    0,
    path(blob([150, 170, 200, 170, 140, 190, 210, 160], 0.17), '#D3EBF9'),
    stroke('M-90 0h70M20 10h60', '#F3F8FE', 5),
  ) +
  plane(y + 240, [20, 60, 40, 10, 20, 60, 30], '#FCFDFF');

// The wavy line where air meets water
const surface = y => `M${LEFT} ${y}` + times(12, () => 'q24 -14 48 0t48 0');
// What grows and rises under water
const weed = (x, y, scale, fill) =>
  put(
    x,
    y,
    scale,
    0,
    each(
      [
        [-16, 0.7, -12],
        [0, 1, 0],
        [18, 0.8, 14],
      ],
      (dx, size, turn) =>
        put(
          dx,
          0,
          size,
          turn,
          path(
            'M-8 0C-30 -50 10 -70 -10 -120C-20 -150 -6 -180 6 -196C2 -160 26 -140 18 -104C10 -66 20 -40 10 0Z',
            fill,
          ),
        ),
    ),
  );
const coral = (x, y, scale, fill) =>
  put(
    x,
    y,
    scale,
    0,
    stroke('M0 0V-96M0 -24Q-38 -26 -40 -70M0 -44Q34 -46 36 -88M-38 -52Q-60 -54 -62 -72M30 -60Q54 -58 58 -72', fill, 17),
  );
const fizz = (x, y) =>
  faint(
    0.5,
    each(
      [
        [0, 0, 9],
        [14, -30, 6],
        [2, -54, 4],
      ],
      (dx, dy, r) => circle(x + dx, y + dy, r, '#fff'),
    ),
  );
// The sea cut open: islands above the surface at y, and under it rays, weed and sand
const sea = (y = 640) =>
  wash(['#A6DFF7', '#EAF8F2'], 0, y) +
  disc(80, y - 380, 42, '#FFF9DF') +
  cloud(-70, y - 240, 0.7) +
  cloud(590, y - 360, 0.8) +
  cloud(870, y - 260, 0.9) +
  birds(330, y - 370, '#fff') +
  palm(600, y - 92, 0.74, '#A9DDBC', '#DCCFB2') +
  palm(552, y - 88, 0.5, '#B9E4C6', '#DCCFB2') +
  ellipse(590, y - 56, 130, 42, '#F5ECCD') +
  ellipse(-20, y - 56, 150, 50, LAND.far) +
  rect(LEFT, y - 62, WIDE, 90, 0, '#BFEDEE') +
  faint(0.7, stroke(`M20 ${y - 38}h50M520 ${y - 44}h70M660 ${y - 28}h44`, '#fff', 5)) +
  wash(['#A5E8E4', '#84D3DC', '#7CC3DD'], y, 1280, `${surface(y)}V${TOP + HIGH}H${LEFT}Z`) +
  faint(0.8, stroke(surface(y), '#fff', 8)) +
  faint(
    0.11,
    each(
      [
        [60, 70],
        [260, 40],
        [420, 90],
        [680, 50],
      ],
      (x, w) => path(`M${x} ${y + 8}h${w}l${130 + w} 640h${-w * 2}Z`, '#fff'),
    ),
  ) +
  plane(1190, [90, 130, 40, 10, 30, 110, 70], '#8ACBDC') +
  weed(40, 1230, 1.25, '#77C9BC') +
  weed(720, 1230, 1.4, '#77C9BC') +
  weed(480, 1230, 0.6, '#83CFC6') +
  weed(-90, 1230, 1, '#77C9BC') +
  weed(860, 1230, 1, '#77C9BC') +
  coral(130, 1220, 1, '#D3BFDD') +
  coral(636, 1226, 0.85, '#E5C5D2') +
  plane(1240, [20, 40, 36, 10, 24, 34, 50], '#F5EBCB') +
  each(
    [
      [70, 1250, 1],
      [106, 1256, 0.55],
      [420, 1262, 0.6],
      [700, 1252, 0.9],
    ],
    (x, cy, size) => pebble(x, cy, size, '#E2D7BE'),
  ) +
  fizz(70, 940) +
  fizz(700, 900) +
  fizz(380, 1150);

// The same again above and below
const repeating = (...shapes) => each([-1280, 0, 1280], dy => group(`translate(0 ${dy})`, ...shapes));
// A house beside the street
const townHouse = (x, y, wall, roof) =>
  put(
    x,
    y,
    1,
    0,
    rect(-74, -14, 156, 34, 17, '#A9D8A6'),
    rect(-62, -92, 124, 98, 8, wall),
    rect(24, -178, 20, 40, 5, mix(roof, INK, 0.1)),
    marked(
      'M-48 -160H48Q56 -160 58 -152L74 -92Q76 -80 64 -80H-64Q-76 -80 -74 -92L-58 -152Q-56 -160 -48 -160Z',
      roof,
      faint(
        0.3,
        each([-140, -116], up => stroke(`M-84 ${up}` + times(7, () => 'q12 18 24 0'), '#fff', 4)),
      ),
    ),
    rect(-48, -62, 38, 36, 10, '#CDE9F7'),
    stroke('M-29 -62v36M-48 -44h38', wall, 4),
    rect(-52, -28, 46, 9, 4, roof),
    path('M10 6V-42A18 18 0 0 1 46 -42V6Z', roof),
    rect(10, 6, 36, 20, 4, LAND.sand),
  );

// An island and a boat, far below
const SHORE = blob([84, 92, 98, 90, 76, 80, 92, 96, 88, 76, 72, 76], 0.62);
const island = (x, y, scale) =>
  put(
    x,
    y,
    scale,
    0,
    faint(0.5, put(0, 6, 1.36, 0, stroke(SHORE, '#FFF6E4', 4))),
    faint(0.4, put(0, 6, 1.18, 0, path(SHORE, '#FFF6E4'))),
    path(SHORE, '#FFF0D6'),
    put(0, -6, 0.8, 0, path(SHORE, '#F2C6CB')),
    tree(-40, -2, 0.4, '#E3B0CB', '#D6A2BE'),
    tree(-6, -24, 0.3, '#E8B9D0', '#D6A2BE'),
    cottage(26, 16, 0.48, '#FFF4E4', '#DDA6C6', '#FBD9A8'),
  );
const dinghy = (x, y) =>
  put(
    x,
    y,
    1,
    0,
    faint(0.6, stroke('M-36 14h76M-16 26h40', '#FFF6E4', 4)),
    path('M-26 -4H28Q22 12 10 12H-10Q-22 12 -26 -4Z', '#E8AEBE'),
    path('M0 -9V-58Q24 -36 26 -9ZM-5 -9V-44Q-20 -28 -22 -9Z', '#FFF9EE'),
  );

// A striped table mountain
const mesa = (x, y, scale, fill) =>
  put(
    x,
    y,
    scale,
    0,
    marked(
      'M-190 60Q-120 -20 -108 -110L-100 -226Q-98 -250 -74 -250H20Q42 -250 44 -226' +
        'L48 -180H80Q100 -180 102 -160Q110 -30 190 60Z',
      fill,
      faint(
        0.25,
        each([-205, -130, -60], up => stroke(`M-200 ${up}q100 -14 200 0t200 0`, '#fff', 16)),
      ),
    ),
  );
// A cactus with two arms
const cactus = (x, y, scale, fill) =>
  put(
    x,
    y,
    scale,
    0,
    ellipse(4, 12, 46, 9, '#EBC896'),
    stroke('M0 0V-120', fill, 32),
    stroke('M0 -36Q-42 -34 -42 -82M0 -56Q40 -54 40 -100', fill, 22),
    faint(0.3, stroke('M-5 -16V-120', '#fff', 5)),
  );
// Table mountains, cactuses and dunes
const canyon = (y = 760) =>
  wash(['#BCE4F2', '#FDEBD2', '#FFE2BC'], 0, y) +
  disc(190, 220, 60, '#FFF9DF') +
  cloud(590, 170, 0.9) +
  cloud(-60, 380, 0.7) +
  birds(420, 340, '#E9C3AC') +
  mesa(400, y, 0.6, '#F9D5B8') +
  mesa(60, y, 1.15, '#F5C3A4') +
  mesa(730, y, 1.45, '#F3BC9E') +
  plane(y + 40, [30, 50, 20, 30, 50, 20, 40], '#FBE0B6') +
  cactus(520, y + 50, 0.5, '#C5D6AA') +
  plane(y + 190, [60, 20, 60, 70, 20, 30, 70], '#F8D8A8') +
  cactus(80, y + 230, 1.1, '#B5D2A0') +
  plane(y + 380, [10, 50, 30, 10, 60, 60, 20], '#F4CF9C') +
  cactus(700, y + 420, 1.3, '#ABCD98') +
  strewn(12, y + 200, TOP + HIGH, (x, cy, chance) => pebble(x, cy, 0.5 + chance * 0.6, '#EABF94'));

// A clearing under hanging leaves, with ferns at its sides
const jungle = (y = 840) =>
  wash(['#CDEFCB', '#F1FAD8'], 0, y) +
  each(
    [
      [150, 36],
      [330, 22],
      [560, 30],
    ],
    (x, w) => path(limb([x, y], [x + 40, 400], [x - 10, TOP], w * 1.6, w), '#D0EBC4'),
  ) +
  billows(y - 50, 80, '#CBEBBE') +
  each(
    [
      [10, -50],
      [760, 50],
    ],
    (x, lean) => path(limb([x, y + 100], [x - lean, 400], [x + lean / 2, TOP], 120, 70), '#C4D9AC'),
  ) +
  billows(y + 40, 60, '#BAE3AE') +
  plane(y + 130, [40, 20, 50, 60, 40, 20, 50], '#D5ECB0') +
  stroke('M-20 120Q160 380 340 60M300 40Q520 320 800 130M620 0Q600 200 640 360', '#AAD9A4', 9) +
  each(
    [
      [150, 232, 200],
      [230, 196, 150],
      [500, 196, 190],
      [640, 350, 170],
      [618, 260, 230],
    ],
    (x, cy, turn) => leaf(x, cy, 0.45, turn, '#AAD9A4'),
  ) +
  times(15, i =>
    leaf(
      LEFT + i * 78,
      -50,
      1.5 + 0.4 * Math.sin(i * 2.1),
      180 + 22 * Math.sin(i * 1.3),
      i % 2 ? '#B9E3AC' : '#A9DBA4',
    ),
  ) +
  times(11, i => circle(LEFT + i * 110, -100 + 16 * Math.sin(i * 2), 104, '#A2D69C')) +
  times(12, i =>
    leaf(LEFT + 40 + i * 92, TOP - 20 + 30 * Math.sin(i * 2.6), 1.3, 180 + 30 * Math.sin(i * 1.9), '#AFDEA6'),
  ) +
  plane(y + 340, [60, 40, 10, 0, 20, 50, 60], '#C2E4A2') +
  each(
    [
      [-20, 1.7, 24],
      [10, 1.2, 62],
      [790, 1.8, -22],
      [760, 1.2, -60],
      [-110, 1.4, -14],
      [880, 1.4, 14],
    ],
    (x, size, turn) => fern(x, y + 440, size, turn, '#A2D69C'),
  ) +
  each(
    [
      [70, -10, 1],
      [700, 30, 1.2],
      [150, 60, 0.7],
    ],
    (x, dy, size) => put(x, y + dy, size, x, path(lobed(5, 20), '#F9CFD6'), circle(0, 0, 8, '#FFF3C8')),
  ) +
  grass(y + 160, '#B5DC9C', '#FBF6D8');

// A white fence from edge to edge
const pickets = y =>
  rect(LEFT, y - 46, WIDE, 11, 0, '#F3EAD6') +
  rect(LEFT, y - 22, WIDE, 11, 0, '#F3EAD6') +
  times(23, i => path(`M${LEFT + i * 48} ${y}v-54q14 -26 28 0v54Z`, '#FDF8EA'));
// Trees in blossom behind a fence
const orchard = (y = 700) =>
  wash(['#BFE5F8', '#FCEFF2'], 0, y) +
  cloud(150, y * 0.3, 1) +
  cloud(620, y * 0.46, 0.8) +
  cloud(860, y * 0.2, 0.8) +
  plane(y, [30, 80, 40, 20, 70, 60, 20], LAND.far) +
  each(
    [
      [200, -30],
      [300, -14],
      [470, -30],
      [570, -54],
    ],
    (x, dy) => tree(x, y + dy, 0.5, '#F6DDE6', '#D9CDBE'),
  ) +
  plane(y + 90, [50, 30, 50, 60, 30, 40, 60], LAND.mid) +
  each(
    [
      [50, 1.5],
      [390, 0.95],
      [720, 1.6],
      [-130, 1.1],
      [900, 1.1],
    ],
    (x, size) => tree(x, y + 100, size, '#F9CFDF', '#CDB6A4', '#FFF5F8'),
  ) +
  pickets(y + 140) +
  plane(y + 140, [8, 14, 4, 10, 14, 4, 10], '#ABDBA4') +
  strewn(22, y + 180, TOP + HIGH, (x, cy, chance, i) =>
    i % 2 ? tuft(x, cy, 0.7 + chance * 0.4) : bloom(x, cy, i % 4 ? '#fff' : '#FF7DB8'),
  );

// A carrot still in the ground
const sprout = (x, y, scale) =>
  put(
    x,
    y,
    scale,
    0,
    each([-34, 0, 34], turn => leaf(0, -10, 0.42, turn, '#AEDA9E')),
    path('M-15 4Q-17 -16 0 -16Q17 -16 15 4Z', '#F3B583'),
    ellipse(0, 6, 25, 6, '#E0BC92'),
  );
// A carrot bed in front of the orchard; the soil begins at y
const carrotBed = (y = 470) =>
  orchard(y - 170) +
  plane(y + 6, [0, 10, 4, 12, 4, 10, 0], '#F0D5B0') +
  times(5, i => stroke(ridge(y + 150 + i * 235, [0, 12, 0, 10, 0, 14, 0]), '#EACBA3', 86)) +
  strewn(50, y + 30, TOP + HIGH, (x, cy, chance, i) =>
    ellipse(x, cy, 5 + chance * 6, 3 + chance * 3, i % 2 ? '#E0BC92' : '#EFD9BA'),
  ) +
  each(
    [
      [50, 130],
      [392, 70],
      [718, 130],
      [50, 560],
      [344, 560],
      [712, 560],
      [70, 770],
      [346, 770],
      [-80, 370],
      [850, 370],
      [-90, 700],
      [860, 720],
    ],
    (x, dy) => sprout(x, y + dy, 1),
  );

// All of them, by name
const BACKGROUNDS = { sunset, dusk, night, space, winter, sea, canyon, jungle, orchard, carrotBed };

// prettier-ignore
module.exports = {
  BACKGROUNDS, ...BACKGROUNDS,
  dice, strewn, wash, ridge, plane, billows, grass, pickets, surface, repeating,
  tintedCloud, stars, disc, crescent, planet, birds, snowfall, fizz,
  tree, fir, palm, leaf, fern, sprout, weed, coral, pebble, peak, mesa, island,
  cottage, townHouse, barn, fence, dinghy,
};
