// Machines at work on a building site. They look to the left, out of their windows.
const { PAPER, path, circle, ellipse, rect, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../../look/parts');
const { CHERRY, MANGO, BUTTER, LEAF, SKY, GRAPE, darker } = require('../../../look/pen');
const { times, steps, each, mirrored, whole, marked, motif } = require('../../../look/pen');
const { face, friend } = require('../../../look/cast');
const { BOTTOMS, OUTFITS } = require('../../../look/wardrobe');
const { cloud } = require('../../../look/places');
const { strewn, wash, plane, disc, pebble } = require('../../../look/outdoors');
const { box } = require('../boxes');
const { closeUp } = require('../puzzle');
const {
  SUN,
  BROWN,
  TAN,
  SLATE,
  SILVER,
  strand,
  spots,
  dottedAbout,
  mirror,
  wheel,
  skyline,
} = require('../../../look/shapes');

const cab = (draw, x, y, w, h, mood) =>
  draw.small(rect(x, y, w, h, 16, PAPER)) +
  face(draw.on(x + w / 2, y + h * 0.4, w / 270), { mood, gap: 60, iris: SKY, gaze: [-0.5, 0] });
const tracks = (draw, w) =>
  draw(rect(-w / 2, -56, w, 56, 28, SLATE)) +
  draw.small(times(4, i => circle(-w / 2 + 28 + (i * (w - 56)) / 3, -28, 16, SILVER)));
const crane = draw =>
  draw.cord('M-250 -470L0 -560L110 -470M-220 -450V-350', SLATE, 4) +
  draw(
    path('M-26 -20V-480L0 -566L26 -480V-20Z', SUN),
    stroke('M-24 -20' + times(5, () => 'l48 -36l-48 -36'), '#E5893C', 7),
  ) +
  draw(rect(-280, -482, 410, 38, 12, SUN), stroke('M-276 -446' + times(8, () => 'l25 -34l25 34'), '#E5893C', 6)) +
  draw(rect(70, -450, 56, 56, 10, SLATE) + rect(-70, -30, 140, 30, 10, SLATE)) +
  draw(rect(-70, -446, 110, 104, 20, MANGO)) +
  cab(draw, -60, -434, 90, 78, 'glad') +
  draw.cord('M-220 -352L-268 -310M-220 -352L-172 -310', SLATE, 4) +
  draw(
    rect(-284, -314, 128, 54, 8, CHERRY),
    stroke('M-284 -287H-156M-240 -314v27M-198 -314v27M-220 -287v27', '#FFC4C9', 4),
  );
const digger = draw =>
  draw(
    strand(MANGO, [-40, -100, 40], [-80, -190], [-120, -220, 30]) +
      strand(MANGO, [-120, -220, 30], [-170, -180], [-190, -110, 22]),
  ) +
  draw(path('M-170 -124C-230 -130 -244 -70 -216 -36L-204 -50L-192 -34L-180 -50L-164 -40Z', SLATE)) +
  draw.small(circle(-120, -220, 10, PAPER)) +
  draw(
    path('M-60 -56V-176Q-60 -200 -36 -200H50Q70 -200 72 -176L76 -130H112Q130 -130 130 -110V-56Z', MANGO),
    stroke('M90 -108h24M90 -88h24', '#E5732C', 7),
  ) +
  cab(draw, -46, -186, 104, 92, 'laughing') +
  tracks(draw.on(30, 0), 220);
const lorry = (colour, load) => draw =>
  load(draw) +
  draw(rect(-140, -70, 300, 30, 12, SLATE)) +
  draw(
    path('M-170 -40V-110L-156 -176Q-152 -192 -134 -192H-56Q-40 -192 -40 -174V-40Z', colour),
    ellipse(-168, -76, 12, 14, BUTTER),
  ) +
  cab(draw, -146, -178, 94, 80, colour === SKY ? 'wink' : 'glad') +
  wheel(draw.on(-102, -36, 0.72)) +
  wheel(draw.on(100, -36, 0.72));
const tipper = lorry(
  SKY,
  draw =>
    draw.on(
      70,
      -74,
      1,
      8,
    )(path('M-84 -80Q-10 -190 84 -80Z', BUTTER), spots(TAN, -20, -110, 6, 20, -104, 7, 0, -126, 5)) +
    draw.on(
      70,
      -74,
      1,
      8,
    )(path('M-104 -96H108L84 0H-92Z', CHERRY), stroke('M-48 -76V-20M0 -76V-20M48 -76V-20', darker(CHERRY), 9)),
);
const mixer = lorry(
  LEAF,
  draw =>
    draw(rect(20, -110, 100, 50, 6, SILVER)) +
    draw.on(
      66,
      -146,
      1,
      -18,
    )(
      path('M-96 -36Q-40 -86 30 -62L112 -28V28L30 62Q-40 86 -96 36Z', PAPER),
      stroke('M-60 -80L-20 80M0 -80L40 80M60 -80L100 80', GRAPE, 24),
    ),
);
const builder = draw =>
  friend(draw, 'raccoon', {
    wear: [OUTFITS.sunny, BOTTOMS.dungarees],
    arms: [76, 130],
    mood: 'laughing',
    tilt: 6,
    hat: head =>
      head(path(whole('M0 -216C70 -216 110 -170 112 -112L0 -112'), SUN), rect(-18, -220, 36, 100, 8, BUTTER)) +
      head(rect(-136, -126, 272, 30, 15, SUN)),
    holds: [paw => paw.cord('M0 -120V130', BROWN, 18) + paw(path('M-50 110H50V180Q0 260 -50 180Z', SILVER))],
  });
const cone = draw =>
  draw(
    path('M-48 -14L-12 -140Q0 -150 12 -140L48 -14Z', MANGO),
    rect(-50, -110, 100, 22, 0, PAPER),
    rect(-50, -62, 100, 24, 0, PAPER),
  ) + draw(rect(-64, -20, 128, 20, 9, '#E5732C'));
const barrier = draw =>
  draw(mirrored(rect(54, -110, 18, 110, 7, SILVER))) +
  draw(
    rect(-100, -112, 200, 48, 12, PAPER),
    steps(-110, 90, 56, x => path(`M${x} -60l30 -56h28l-30 56Z`, CHERRY)),
  ) +
  draw.small(circle(-63, -130, 17, SUN), circle(63, -130, 17, SUN));

// Scenery that keeps its place beside the machines: barrels, a floodlight, an airship
const barrel = (y, fill) =>
  marked(
    `M10 ${y + 10}q0 -10 10 -10h68q10 0 10 10v62q0 10 -10 10h-68q-10 0 -10 -10Z`,
    fill,
    faint(0.45, stroke(`M0 ${y + 24}h108M0 ${y + 58}h108`, '#fff', 8)),
    ellipse(54, y + 6, 40, 9, darker(fill)),
  );
const barrels = barrel(85, '#B3CDEE') + barrel(2, '#F2B5B0');
const floodlight =
  stroke('M30 50V272M30 236L8 274M30 236L52 274', '#C6BBD8', 9) +
  rect(2, 2, 57, 60, 14, '#C6BBD8') +
  circle(30, 32, 20, '#FFF6C9');
const airship =
  stroke('M150 34H186', '#fff', 3) +
  marked(
    'M184 12H350L332 36L350 60H184Z',
    '#FFF9EE',
    dottedAbout((x, y, size) => motif(STAR, x, y, size, '#F7D28E'), 216, 36, 30, 258, 36, 30, 300, 36, 30),
  ) +
  path('M120 32L152 6V58Z', '#EBA9B6') +
  rect(48, 56, 44, 20, 8, '#CDBBEB') +
  marked('M2 32C2 -8 110 -6 140 32C110 70 2 72 2 32Z', '#F7C6CE', stroke('M0 32H140', '#FFF3F3', 12));

const shell =
  each(
    [
      [0, 3],
      [1, 3],
      [2, 2],
    ],
    (floor, rooms) =>
      rect(330, 520 - floor * 74, rooms * 80 + 14, 74, 4, '#F3D3BE') +
      times(rooms, i => rect(348 + i * 80, 536 - floor * 74, 58, 46, 6, '#FBEEDF')),
  ) + stroke('M320 600V400M590 600V430M320 520H590M320 446H590M590 520L520 446', '#DDCBB0', 6);
const background =
  wash(['#A6DFF7', '#FBF6E4'], 0, 540) +
  disc(600, 130, 54, '#FFF9DF') +
  cloud(300, 110, 0.8) +
  skyline(540, [110, 170, 120, 80, 100, 170, 130], '#D9E8F2', '#EDF5F8') +
  plane(540, [10, 16, 6, 10, 6, 16, 10], '#F5E3BE') +
  shell +
  plane(800, [30, 50, 10, 20, 50, 10, 30], '#F0D8AC') +
  strewn(20, 620, 1130, (x, y, chance) => pebble(x, y, 0.4 + chance * 0.5, '#E3C698'));

module.exports = {
  builder,
  tipper,
  mixer,
  digger,
  background,
  hollow: '#C4A070',
  air: 'around',
  stills: {
    car5_15: [barrels, box(575, 900, 107, 168)],
    car5_16: [floodlight, box(620, 444, 61, 280)],
    car5_17: [airship, box(330, 284, 353, 79)],
  },
  table: [
    [mirror(crane), box(4, 250, 326, 460)],
    [digger, box(330, 720, 300, 190)],
    [mirror(tipper), box(10, 710, 290, 215)],
    [mirror(mixer), box(14, 925, 280, 195)],
    [builder, box(292, 905, 180, 215)],
    [cone, box(470, 985, 105, 130)],
    [barrier, box(240, 610, 190, 135)],
  ],
  card: closeUp(['#FDE9C4', '#F0D8AC'], [digger, 78, 26, 232]),
};
