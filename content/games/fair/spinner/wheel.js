// The prize wheel; its hub is (0, 0).
const {
  INK,
  PAPER,
  CANDY,
  path,
  circle,
  stroke,
  group,
  faint,
  ink,
} = require('../../../../tools/contentkit/drawing/recipes');
const { word, star, coin, wheel } = require('../../../look/parts');
const { MANGO, pen, times, polar, put, puff, twinkle } = require('../../../look/pen');
const { face } = require('../../../look/cast');
const { frames } = require('../../../look/actors');
const { named } = require('../../../look/sets');

const RIM = 570;
const LIGHT = 56;
const ICONS_AT = 0.78 * (RIM - 18 - LIGHT / 2);
const round = (r, svg) => ({ svg, x: -r, y: -r, w: 2 * r, h: 2 * r });
const ring = (r, colour, width) => `<circle r="${r}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

// Colours of the slices, strong and light
const FIELDS = [
  ['#FF7D98', '#FFC4C9'],
  ['#FFB04A', '#FFE3BD'],
  ['#6FCB6B', '#CDF0B4'],
  ['#A583EA', '#DDCBFA'],
  ['#55B6F4', '#C4E9FD'],
  ['#3CCABC', '#BDF2E6'],
];
// A slice with a light window for its prize. The game turns the face by half a slice
function field(i) {
  const [strong, light] = FIELDS[i % 6],
    r = 506,
    [x, y] = polar(r, 75);
  return group(
    `rotate(${i * 30 + 15})`,
    path(`M0 0L${x} ${y}A${r} ${r} 0 0 1 ${-x} ${y}Z`, strong),
    circle(0, ICONS_AT, 64, light),
    faint(0.5, twinkle(0, 200, 16)),
    stroke(`M${x * 0.99} ${y * 0.99}L0 0L${-x * 0.99} ${y * 0.99}`, PAPER, 9),
  );
}
const wheelFace = () => round(510, times(12, field));

// What stands still: the rim, and on the hub a sun that looks at the pointer
const rim = () =>
  round(
    RIM,
    faint(0.15, ring(RIM - 86, INK, 16)) +
      ring(RIM - 43, INK, 80) +
      ring(RIM - 43, '#F6546F', 68) +
      ring(RIM - 14, '#D63F62', 10) +
      ring(RIM - 73, '#FF8495', 6) +
      ink(puff(0, 0, 104, 104, 12, CANDY.sun[0]) + circle(0, 0, 84, '#FFF3B8')) +
      face(pen(0, -10, 0.5), { iris: MANGO, gaze: [-0.8, 0.8], gap: 64, mouthAt: 38 }),
  );

const bulb = isOn =>
  (isOn ? faint(0.45, circle(0, 0, 27, '#FFE27A')) : '') +
  circle(0, 0, 18, '#BD3158') +
  circle(0, 0, 15, isOn ? '#FFF8D0' : '#FFB8B0') +
  circle(-5, -5, 4.5, '#fff');

// The game puts the middle of this picture outside the rim, at 105°, and turns it by 15°. So the tongue is drawn near
// its upper edge, from where it reaches the prize at 120°
const pointer = () => ({
  svg:
    ink(path('M0 -84Q10 -84 40 -14A46 46 0 1 1 -40 -14Q-10 -84 0 -84Z', PAPER), {
      x: -49,
      y: -218,
      turn: 45,
      scale: 1.2,
      line: 6,
    }) + put(-55, -212, 1, 15, star(0, 0, 58, true, { line: 3, form: false })),
  x: -200,
  y: -320,
  w: 400,
  h: 640,
});

const amount = number => ({ ['num_' + number]: { svg: word(number, 80, 80, number > 99 ? 66 : 84), w: 160, h: 120 } });

const pictures = () => ({
  ...named([1, 2, 3, 4, 5, 10, 20, 50, 100, 200, 500].map(amount)),
  ...frames('light_', 2, round(LIGHT / 2), share => bulb(share === 0)),
  coin: round(54, coin(0, 0, 104)),
  spinner_icon: round(54, wheel(0, 0, 104)),
  spinner_1: pointer(),
});

module.exports = { wheelFace, rim, pictures };
