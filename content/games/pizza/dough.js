// The dough from the ball to the last bite, what it lies on, and the sauce.
const {
  INK,
  PAPER,
  WOOD,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  faint,
  ink,
} = require('../../../tools/contentkit/drawing/recipes');
const { LEAF, pen, times, each, polar, whole, curve, blob, lobed, put, gleam, specks } = require('../../look/pen');
const { face } = require('../../look/cast');
const { frames } = require('../../look/actors');

const FIELD = { x: -250, y: -250, w: 500, h: 500 };
const [CRUST, TOASTED, CRUMB, SAUCE] = ['#F7C06E', '#E39A48', '#FFE9BC', '#EE5238'];

// ---------- the four doughs. The game's drops of sauce fill their hollows ----------
const starPoints = Array.from({ length: 20 }, (_, i) => {
  const [x, y] = polar([247, 213, 178, 213][i % 4], -90 + Math.floor(i / 4) * 72 + [0, 16, 36, 56][i % 4]);
  return [x, y + 8];
});
const SHAPES = [
  'M-170 -241Q-7 -236 156 -241Q226 -238 226 -170Q221 -10 226 152Q224 222 156 222Q-7 217 -170 222Q-240 220 -240 152' +
    'Q-235 -10 -240 -170Q-238 -240 -170 -241Z',
  whole('M0 -182C44 -250 200 -256 234 -140C264 -20 172 126 40 222Q20 237 0 237'),
  blob([240, 236, 241, 238, 242, 235, 234, 233, 239, 242, 237, 241]),
  curve(starPoints, true),
];
const dashed = (d, colour, width, dashes, offset = 0) =>
  stroke(d, colour, width).replace('/>', ` stroke-dasharray="${dashes}" stroke-dashoffset="${offset}"/>`);
// A fat golden crust with toasted spots round a floury hollow
const dough = outline =>
  pen()(
    path(outline, CRUST),
    put(0, 0, 0.925, 0, dashed(outline, TOASTED, 9, '20 74 12 58')),
    put(0, 0, 0.925, 0, faint(0.45, dashed(outline, '#fff', 8, '34 130', -42))),
    put(-1, -2, 0.85, 0, path(outline, '#DE9A4C')),
    put(1, 2, 0.828, 0, path(outline, CRUMB)),
    specks(26, 135, 4, '#F5D495'),
    put(0, 0, 1, 70, specks(18, 150, 3.4, PAPER)),
  );

// ---------- it is kneaded and rolled ----------
const rollingPin = (y, turn) =>
  pen(0, y, 1, turn)(rect(-236, -15, 472, 30, 15, '#F2516C')) +
  pen(
    0,
    y,
    1,
    turn,
  )(rect(-165, -36, 330, 72, 24, WOOD.face), stroke('M-120 8h90M10 18h110', WOOD.edge, 5), gleam('M-138 -17H60', 8));
const lump = (across, down, mood) =>
  pen()(
    path(
      blob(
        [1, 0.97, 1.01, 0.98, 1, 0.96, 1.01, 0.98, 1].map(r => r * across),
        down / across,
      ),
      '#FCDCA2',
    ),
    specks(12, down * 0.85, 4, PAPER),
    gleam(`M${-across * 0.76} ${-down * 0.25}Q${-across * 0.62} ${-down * 0.68} ${-across * 0.2} ${-down * 0.8}`, 10),
  ) + (mood ? face(pen(0, -4, 0.62), { mood }) : '');
const KNEADING = [
  () => lump(118, 112, 'glad'),
  () => lump(150, 96, 'giggle'),
  () => lump(112, 140, 'laughing'),
  () => lump(165, 150) + rollingPin(90, -6),
  () => lump(190, 198) + rollingPin(-100, 5),
  () => lump(226, 222) + rollingPin(130, 4),
];

// ---------- what it lies on ----------
const plate = () =>
  faint(0.2, circle(4, 10, 319, INK)) +
  ink(circle(0, 0, 316, PAPER), { inner: 0, line: 6 }) +
  circle(0, 0, 305, '#7FCBF7') +
  times(32, i => circle(...polar(293, i * 11.25), 5.5, PAPER)) +
  circle(0, 0, 281, PAPER) +
  circle(0, 0, 222, '#EEE8F5') +
  circle(4, 6, 215, PAPER) +
  times(8, i => put(0, 0, 1, i * 45, ellipse(0, -50, 17, 30, '#DCF0FC'))) +
  circle(0, 0, 16, '#FFF3B8');
// Its blade lies round (325, 274), where the dough is
const peel = () =>
  pen()(
    path(
      'M130 14H500Q600 14 640 130Q676 236 780 240H1240Q1282 240 1282 276T1240 312H780Q676 316 640 422Q600 538 500 538H130' +
        'Q14 538 14 420V130Q14 14 130 14Z',
      '#E2A468',
    ),
    rect(0, 140, 700, 130, 0, '#E9B279'),
    rect(0, 400, 700, 150, 0, '#E9B279'),
    stroke(
      'M0 140H640M0 270H690M0 400H660M60 70h120M430 62h110M50 470h110M450 486h90M800 266h170M1010 288h130',
      '#CB8850',
      5,
    ),
    gleam('M38 130Q40 42 124 36', 8, 0.5),
    circle(1236, 276, 14, '#A3694B'),
  );

// ---------- sauce ----------
// Without a line, and as large as its box: neighbours flow together
const sauceDrop = () =>
  path(blob([84, 88, 83, 87, 84, 89, 83, 87]), SAUCE) +
  faint(0.5, stroke('M-38 8Q-34 -30 4 -32', '#FF7E55', 11), stroke('M-6 34Q24 32 32 6', '#D93F30', 9)) +
  each(
    [
      [-14, -2, 30],
      [26, -24, -40],
      [-34, 36, 80],
    ],
    (x, y, turn) => put(x, y, 1, turn, ellipse(0, 0, 6, 3.2, '#5E9E45')),
  );
// A tomato that is a bottle, spout down; that ends at (166, 185)
function sauceBottle() {
  const draw = pen(86, 88, 1, -39);
  return (
    draw(path('M-17 84L-6 120Q0 126 6 120L17 84Z', PAPER)) +
    draw(rect(-30, 62, 60, 27, 10, LEAF), stroke('M-14 62v30M0 62v30M14 62v30', '#3F9E52', 4)) +
    draw(
      path(whole('M0 -70C50 -84 78 -44 76 0C74 46 40 68 0 68'), '#F2492F'),
      ellipse(0, 6, 56, 46, '#FF7A5C'),
      gleam('M-24 -56Q-4 -62 16 -62', 7),
    ) +
    draw.small(path('M0 -84L10 -72L34 -76L22 -60L30 -44L8 -52L0 -40L-8 -52L-30 -44L-22 -60L-34 -76L-10 -72Z', LEAF)) +
    face(pen(90, 88, 0.38, -18), { mood: 'laughing', gap: 62, mouthAt: 38, gaze: [0.8, 0.8] }) +
    pen(176, 200).small(path('M0 -13Q15 8 0 11Q-15 8 0 -13Z', SAUCE))
  );
}

// ---------- bites: what is white is left ----------
const bite = (angle, distance) =>
  put(0, 0, 1, angle, path(lobed(13, 138, 138, distance, 0), '#000'), circle(350, 0, 196, '#000'));
const BITES = [-45, 15, -105, 75, 195, 135].map(angle => bite(angle, 240)).concat(bite(-60, 150));
const bitten = count =>
  `<mask id="left" maskUnits="userSpaceOnUse" x="-250" y="-250" width="500" height="500">` +
  `${rect(-250, -250, 500, 500, 0, '#fff')}${BITES.slice(0, count).join('')}</mask>` +
  `<g mask="url(#left)">${rect(-250, -250, 500, 500, 0, '#fff')}</g>`;

const pictures = {
  ...Object.fromEntries(SHAPES.map((outline, i) => [`pizza_dough_${i + 1}`, { ...FIELD, svg: dough(outline) }])),
  ...frames('dough_', KNEADING.length, FIELD, (_, i) => KNEADING[i]()),
  plate_pizza: { svg: plate(), x: -330, y: -330, w: 660, h: 660 },
  pizza_peel: { svg: peel(), w: 1291, h: 566 },
  tomato_sauce: { svg: sauceDrop(), x: -85, y: -85, w: 170, h: 170 },
  tomato_sauce_tool: { svg: sauceBottle(), w: 212, h: 220 },
};
const masks = frames('pizza_mask_', BITES.length, FIELD, (_, i) => bitten(i + 1));

module.exports = { CRUST, SAUCE, pictures, masks };
