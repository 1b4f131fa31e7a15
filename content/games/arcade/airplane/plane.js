// The fox's plane, 191 x 215, from above. He turns his face up to us.
const { PAPER, path, ellipse, rect, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { PINK, BUTTER, LEAF, SKY, GRAPE, pen, each, mirrored, limb, put } = require('../../../look/pen');
const { marked, splat } = require('../../../look/pen');
const { HEART } = require('../../../look/parts');
const { head } = require('../../../look/cast');
const { HATS } = require('../../../look/wardrobe');
const { frames } = require('../../../look/actors');
const { wave } = require('../loops');
const { splashing } = require('../splashes');

const WING = 'M0 -30C50 -30 104 -26 104 0C104 22 60 26 0 28C-60 26 -104 22 -104 0C-104 -26 -50 -30 0 -30Z';
const BODY = 'M0 -96C34 -96 48 -56 48 0C48 56 22 106 0 108C-22 106 -48 56 -48 0C-48 -56 -34 -96 0 -96Z';
const SCARF = 'M0 0C-20 -6 -30 18 -54 16L-48 28L-54 40C-24 42 -20 14 0 14Z';
const blots = (...rows) => each(rows, (x, y, size, fill) => splat(x, y, size, fill, x * 3));

// blade: how much of the propeller's width is seen
const plane = (draw, { blade = 1, flutter = 0, isPainted, ...pilot } = {}) =>
  draw.flat(faint(0.7, ellipse(0, -102, 62, 13, '#fff'))) +
  draw.small(mirrored(ellipse(25 * blade, -102, 24 * blade, 6, '#FFBE7A'))) +
  draw.on(0, 92, 0.58)(path(WING, '#43ACF2'), mirrored(rect(58, -40, 18, 80, 0, PAPER))) +
  draw.on(0, -36, 1.04)(
    path(WING, '#43ACF2'),
    mirrored(put(74, -1, 0.28, 10, path(HEART, PAPER))),
    isPainted ? blots([-70, 0, 56, BUTTER], [80, -6, 50, PINK]) : '',
  ) +
  draw.lined(
    path('M-12 -94Q0 -126 12 -94Z', PAPER),
    marked(
      BODY,
      '#F2455F',
      stroke('M-44 -68Q0 -80 44 -68', PAPER, 10),
      isPainted ? blots([14, -78, 40, GRAPE], [4, 82, 36, BUTTER]) : '',
    ),
  ) +
  draw.small(ellipse(0, 4, 38, 56, '#CFEEFC')) +
  draw.on(-14, 46, 1, 2 + flutter * 11).small(path(SCARF, LEAF)) +
  draw.small(path(limb([-22, 46], [0, 62], [22, 46], 13), LEAF)) +
  head(draw.on(0, 14, 0.285, -3 + flutter * 2), 'fox', { mood: 'laughing', hat: HATS.goggles, ...pilot }) +
  (isPainted ? draw.flat(blots([34, -22, 24, GRAPE], [-40, 30, 15, LEAF])) : '');

const FIELD = { w: 191, h: 215 };
const flying = (share, frame) =>
  plane(pen(95.5, 111, 0.81, 2 * wave(share)), {
    blade: [1, 0.8, 0.55][frame % 3],
    flutter: wave(share, 2),
    gaze: [0.6 * wave(share), -0.5],
  });
// A splash of paint, out of which he twirls away, giggling
function twirling(share) {
  const size = 0.77 * (1 - Math.max(0, (share - 0.45) / 0.62) ** 2),
    turn = share < 0.45 ? 12 * wave(share, 4.4) : 700 * (share - 0.45) ** 1.3;
  return (
    splashing(pen(95.5, 107, 1.2, 30), share, [PINK, BUTTER, SKY]) +
    plane(pen(95.5, 110, size, turn), { isPainted: true, mood: share < 0.2 ? 'amazed' : 'giggle', flutter: 1 }) +
    (share < 0.1 ? splashing(pen(95.5, 56, 0.7), 0.14, [PINK, BUTTER, SKY]) : '')
  );
}

const pictures = {
  ...frames('airplane_m_', 12, FIELD, flying),
  ...frames('airplane_explotion_', 18, { ...FIELD, once: true }, twirling),
};

module.exports = { pictures, plane };
