// The witch's palace and its windows.
const { PAPER, path, circle, ellipse, rect, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { pen, times, each, mirrored, lobed, put, marked } = require('../../../look/pen');
const { leaf } = require('../../../look/outdoors');

// The palace is scenery, painted without a line; only its windows can be tapped
const [WALL, TOWER, STONE, ROOF, GLOW] = ['#E6CDEE', '#F3DDF1', '#D5B5E4', '#9C7ED4', '#FFE9A0'];
// A few stones that show through the plaster
const bricks = (x, y) =>
  faint(0.55, rect(x, y, 40, 17, 7, STONE), rect(x + 46, y, 28, 17, 7, STONE), rect(x + 20, y + 22, 40, 17, 7, STONE));
// A tiled cone with a ball on top
const roof = (x, y, half, high) =>
  put(
    x,
    y,
    1,
    0,
    circle(0, -high - 6, 10, GLOW),
    marked(
      `M${-half} -10Q${-half * 0.4} ${-high * 0.4} -6 ${-high}H6Q${half * 0.4} ${-high * 0.4} ${half} -10` +
        `Q${half + 6} 6 ${half - 12} 8Q0 26 ${12 - half} 8Q${-half - 6} 6 ${-half} -10Z`,
      ROOF,
      times(4, row =>
        stroke(`M${-160 + (row % 2) * 16} ${-12 - row * 28}` + times(10, () => 'q16 22 32 0'), '#B095E0', 4),
      ),
    ),
  );
// A round tower, with a scalloped ledge between its floors
const ledge = (x, y) =>
  put(
    x,
    y,
    1,
    0,
    times(7, i => circle(i * 30 - 90, 16 - Math.abs(i - 3) ** 2 * 0.9, 14, STONE)),
    stroke('M-110 0Q0 20 110 0', '#FCF1FA', 16),
  );
// A creeper
const ivy = (x, y, count, lean) =>
  stroke(`M${x} ${y}q${lean} ${-count * 16} 0 ${-count * 32}`, '#A5B9CC', 5) +
  times(count, i =>
    leaf(x + lean * 2 * (i / count) * (1 - i / count), y - 26 - i * 32, 0.34, i % 2 ? 50 : -50, '#A9C4CE'),
  );
// Light is two flat rings
const halo = (x, y, r) => faint(0.36, circle(x, y, r, '#FFF4E6')) + faint(0.6, circle(x, y, r * 0.78, '#FFF8E0'));
// A lamp beside the door
const lantern = (x, y) =>
  halo(x, y, 40) +
  rect(x - 12, y - 16, 24, 32, 9, GLOW) +
  path(`M${x - 17} ${y - 13}q17 -24 34 0Z`, ROOF) +
  rect(x - 9, y + 14, 18, 6, 3, ROOF);
// A pumpkin, standing on (x, y)
const pumpkin = (x, y, scale) =>
  put(
    x,
    y,
    scale,
    0,
    stroke('M0 -50q0 -12 9 -15', '#A9C4CE', 8),
    mirrored(ellipse(19, -25, 22, 25, '#EDB9B4')),
    ellipse(0, -25, 19, 27, '#F6C9B8'),
  );
// The gate stays shut
const door =
  path('M304 1184V1060A80 80 0 0 1 464 1060V1184Z', '#F9ECF8') +
  path('M320 1184V1062A64 64 0 0 1 448 1062V1184Z', '#B593D8') +
  stroke('M384 1002V1180M352 1012V1180M416 1012V1180', '#A784CF', 4) +
  circle(369, 1106, 6, GLOW) +
  circle(399, 1106, 6, GLOW);

// A window is 180 x 220; the game puts them at these places
const [COLUMNS, ROWS] = [
  [50, 294, 538],
  [200, 460, 720],
];
const everyPlace = draw => each(COLUMNS, x => each(ROWS, y => draw(x, y)));
const OPENING = 'M10 210V76C10 26 40 8 90 8C140 8 170 26 170 76V210Z';
const curtain = (cloth, fold) =>
  path('M0 0Q10 84 62 120Q50 160 58 214H84V0Z', cloth) +
  stroke('M30 36Q38 80 64 108', fold, 4) +
  rect(54, 114, 28, 11, 5, PAPER);
// An empty room is quiet; hers is lit
const room = isLit =>
  marked(
    OPENING,
    isLit ? '#FFF3B8' : '#A78BDB',
    put(90, 0, 1, 0, mirrored(isLit ? curtain('#FFD98A', '#F7C069') : curtain('#EBB5DC', '#D99BCB'))),
  );
const frame = () => pen().cord(OPENING, '#F6ECFA', 9) + pen().lined(rect(4, 194, 172, 22, 10, '#F6ECFA'));

const tower = x =>
  rect(x - 108, 166, 216, 990, 14, TOWER) +
  faint(0.45, rect(x + 84, 166, 24, 990, 10, STONE), rect(x - 108, 166, 216, 24, 0, STONE)) +
  ledge(x, 964) +
  roof(x, 164, 124, 84);
const palace =
  ellipse(384, 1166, 382, 64, '#B09DD8') +
  rect(230, 170, 308, 980, 0, WALL) +
  times(4, i => rect(284 + i * 54, 140, 38, 50, 10, WALL)) +
  tower(140) +
  tower(628) +
  everyPlace((x, y) => bricks(x + 20 + (y % 7) * 5, y + 44) + bricks(x + 84 - (y % 7) * 5, y + 140)) +
  each(
    [432, 692],
    y =>
      stroke(`M50 ${y}` + times(3, () => 'q111 26 223 0'), '#B095E0', 3) +
      times(12, i => {
        const [x, drop] = [78 + i * 55.7, [14, 20, 20, 14][i % 4]];
        return halo(x, y + drop, 14) + ellipse(x, y + drop, 6, 7.5, GLOW);
      }),
  ) +
  each(
    [
      [110, 1040],
      [574, 1030],
    ],
    bricks,
  ) +
  put(0, -28, 1, 0, door, lantern(268, 1090), lantern(500, 1090), ivy(60, 1180, 3, 20), ivy(706, 1180, 4, -20)) +
  each(
    [
      [52, 1152, 34],
      [104, 1160, 26],
      [668, 1160, 26],
      [718, 1150, 36],
    ],
    (x, y, r) => put(x, y, 1, 0, path(lobed(8, r), '#A897D6')),
  ) +
  path('M316 1156H452Q470 1190 500 1226Q384 1236 268 1226Q298 1190 316 1156Z', '#D3C2EA') +
  rect(296, 1144, 176, 22, 10, '#F9ECF8') +
  pumpkin(214, 1190, 1) +
  pumpkin(160, 1198, 0.66) +
  pumpkin(560, 1194, 0.85);

// From afar, as scenery: all its windows are lit, or none
const farPalace = (x, y, scale, isLit) =>
  put(
    x - 384 * scale,
    y,
    scale,
    0,
    palace,
    everyPlace((left, top) => put(left + 18, top + 16, 0.8, 0, room(isLit), stroke(OPENING, '#FCF1FA', 14))),
  );

module.exports = { palace, farPalace, room, frame, OPENING };
