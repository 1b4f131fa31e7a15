// Deep in the bay: light from above, far shoals and jellyfish, a sunken boat, and a garden of weed and coral.
const { path, circle, ellipse, rect, stroke, faint } = require('../../../tools/contentkit/drawing/recipes');
const { LEFT, TOP, times, each, put, motif, marked } = require('../../look/pen');
const { wash, plane, weed, coral, pebble, fizz, surface, strewn, leaf } = require('../../look/outdoors');
const { STAR } = require('../../look/parts');

// prettier-ignore
const farFish = (x, y, size, fill) =>
  put(x, y, size, -8, ellipse(0, 0, 20, 11, fill), path('M14 0L33 -12Q28 0 33 12Z', fill), circle(-11, -2, 2.2, '#8DB4E4'));
// prettier-ignore
const shoal = (x, y, size, fill) =>
  put(x, y, size, 0, each([[0, 0, 1], [56, -30, 0.8], [64, 26, 0.9], [122, -4, 0.7], [136, 44, 0.6], [128, -52, 0.6]], (dx, dy, k) => farFish(dx, dy, k, fill)));
// prettier-ignore
const jellyfish = (x, y, size, turn, fill) =>
  put(x, y, size, turn,
    faint(0.6, times(4, i => stroke(`M${-30 + i * 20} 4q-14 22 0 42t0 ${i % 3 ? 50 : 34}`, fill, 7))),
    marked('M-52 0C-56 -76 56 -76 52 0q-13 16 -26 2q-13 16 -26 0q-13 16 -26 0q-13 14 -26 -2Z', fill,
      faint(0.4, circle(-22, -36, 9, '#fff'), circle(4, -44, 5, '#fff'), circle(24, -24, 7, '#fff'))));
// prettier-ignore
const farTurtle = (x, y, size, skin, shell) =>
  put(x, y, size, -14,
    path('M24 8Q30 50 -14 66Q-8 30 0 8ZM-44 6Q-70 34 -88 26Q-72 6 -54 -2Z', skin), ellipse(72, -8, 24, 18, skin),
    marked('M-60 10C-60 -62 56 -62 56 10Q0 24 -60 10Z', shell, stroke('M-20 -22H16L28 16M-20 -22L-32 16M-20 -22L-30 -44M16 -22L26 -44', skin, 4)));
// prettier-ignore
const kelp = (x, y, leaves, fill) =>
  stroke(`M${x} ${y}v${-leaves * 46}`, fill, 9) +
  times(leaves, i => leaf(x, y - (i + 1) * 46, 0.9 - i * 0.035, i === leaves - 1 ? 6 : i % 2 ? 48 : -48, fill));
// prettier-ignore
const sunkenBoat = (x, y) =>
  put(x, y, 1, -11,
    rect(-8, -270, 14, 220, 7, '#9CA9E0'),
    path('M14 -252Q110 -200 122 -104L90 -118L70 -98L44 -114L14 -100ZM-16 -226Q-80 -180 -100 -104H-16Z', '#B7CDF4'),
    path('M6 -270L56 -284L6 -298Z', '#D3BEEA'),
    marked('M-160 -92Q0 -66 176 -104Q150 20 70 30H-100Q-156 0 -160 -92Z', '#9CA9E0',
      stroke('M-160 -80Q0 -54 176 -92', '#AEB9EA', 18), times(3, i => circle(-70 + i * 74, -28 - i * 2, 15, '#B7D6F6'))));
// prettier-ignore
const sponges = (x, y, size, fill, hole) =>
  put(x, y, size, 0, each([[-14, 84], [14, 66], [0, 116]], (turn, h) =>
    put(turn * 1.4, 0, 1, turn, rect(-16, -h, 32, h, 14, fill), ellipse(0, 10 - h, 10, 5, hole))));
// prettier-ignore
const scallop = (x, y, size, turn, fill, rib) =>
  put(x, y, size, turn, times(5, i => put(0, 0, 1, i * 26 - 52, ellipse(0, -24, 11, 24, fill), stroke('M0 -10V-36', rib, 3))), rect(-13, -6, 26, 12, 5, fill));

// prettier-ignore
const bay = () =>
  wash(['#BDE8F8', '#93CCF2', '#88B4EA']) +
  faint(0.35, path(`${surface(6)}V${TOP}H${LEFT}Z`, '#fff'), stroke(surface(6), '#fff', 8)) +
  faint(0.1, each([[-60, 70], [170, 44], [330, 100], [610, 56]], (x, w) => path(`M${x} 10h${w}l${200 + w} 1100h${-w * 2.2}Z`, '#fff'))) +
  farTurtle(300, 250, 1.1, '#A5DCDD', '#8FCFD6') +
  shoal(110, 470, 1.1, '#D9EEDC') + shoal(470, 660, 0.9, '#C3DFF8') +
  jellyfish(620, 290, 1.1, 12, '#D5D0F4') + jellyfish(530, 420, 0.65, -10, '#E2D4F0') + jellyfish(-70, 300, 0.9, -8, '#D5D0F4') +
  plane(1010, [330, 230, 40, 0, 20, 170, 360], '#8DBCEC') +
  sunkenBoat(500, 1010) +
  kelp(24, 1080, 11, '#82C6D8') + kelp(116, 1080, 7, '#8CCFD8') + kelp(744, 1080, 12, '#82C6D8') + kelp(-100, 1080, 9, '#8CCFD8') + kelp(860, 1080, 8, '#8CCFD8') +
  plane(1100, [90, 110, 50, 40, 70, 110, 70], '#A0C8F0') +
  coral(230, 1130, 1.2, '#BDBDF0') + weed(400, 1140, 0.9, '#95D3DA') + sponges(560, 1130, 0.9, '#B9C4F2', '#A2AEE6') +
  plane(1160, [40, 50, 30, 10, 24, 50, 30], '#E4E4E2') +
  coral(80, 1190, 1.7, '#F0C4D6') + coral(690, 1190, 1.5, '#F6D2BC') + coral(-90, 1200, 1.3, '#F6D2BC') +
  sponges(176, 1200, 0.9, '#D8C6F0', '#BFA9E2') + weed(604, 1200, 0.9, '#A2DCC8') + sponges(850, 1210, 1.2, '#D8C6F0', '#BFA9E2') +
  plane(1220, [40, 30, 40, 20, 10, 40, 30], '#F5ECD2') +
  strewn(9, 1240, 1420, (x, y, chance) => pebble(x, y, 0.5 + chance * 0.6, '#E0D8C4')) +
  motif(STAR, 500, 1240, 62, '#F8C9B8', 18) + scallop(290, 1258, 1, -12, '#F3CFDC', '#FBE6EC') +
  motif(STAR, 190, 1360, 54, '#F6DCA0', -10) + scallop(590, 1380, 1.1, 14, '#DCCFF2', '#EEE6FA') +
  each([[190, 720], [690, 520], [380, 540], [470, 200]], fizz);

module.exports = { bay };
