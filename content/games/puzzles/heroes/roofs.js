// Morning patrol over the roofs.
const { PAPER, path, rect, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../../look/parts');
const { CHERRY, PINK, MANGO, LEAF, MINT, SKY, GRAPE, times, steps, marked } = require('../../../look/pen');
const { wash, tintedCloud, disc } = require('../../../look/outdoors');
const { box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, LILAC, mirror, bird, skyline } = require('../../../look/shapes');
const { BOLT, standing, flying } = require('./costume');

const fox = flying('fox', [SKY, CHERRY], STAR);
const pigeon = draw =>
  draw(path('M-10 -30Q70 -70 150 -50Q120 -30 140 -4Q70 -20 10 10Z', CHERRY)) + bird(LILAC, PAPER, 'laughing')(draw);

const roof = (x, y, w, wall, tiles) =>
  rect(x + 20, y, w - 40, 400, 0, wall) +
  steps(x + 56, x + w - 90, 84, left => rect(left, y + 160, 50, 66, 14, '#FFFBEE')) +
  marked(
    `M${x + 30} ${y - 40}H${x + w - 30}L${x + w} ${y + 130}H${x}Z`,
    tiles,
    faint(
      0.3,
      steps(y - 10, y + 110, 36, row =>
        stroke(`M${x} ${row}` + times(Math.ceil(w / 36), () => 'q18 24 36 0'), '#fff', 4),
      ),
    ),
  );
const background =
  wash(['#BFE0F8', '#FCE0E4', '#FFF0C8'], 0, 800) +
  disc(384, 700, 110, '#FFFBE6') +
  tintedCloud(640, 90, 1, '#fff', '#FBE6EC') +
  tintedCloud(90, 400, 0.9, '#fff', '#FBE6EC') +
  tintedCloud(430, 420, 0.6, '#fff', '#FBE6EC') +
  skyline(860, [200, 260, 170, 120, 150, 280, 210], '#EDD3E0', '#FBE9E4') +
  skyline(960, [150, 110, 180, 120, 170, 130], '#E0C8E2', '#F3E0EC') +
  roof(490, 900, 440, '#FDEFD8', '#B9CFEE') +
  roof(-170, 920, 460, '#FDEFF3', '#F2B5B8') +
  roof(200, 1040, 370, '#F4F8FD', '#F5CBA4');

module.exports = {
  background,
  hollow: '#B28CBA',
  table: [
    [fox, box(130, 60, 360, 330)],
    [mirror(flying('rabbit', [PINK, GRAPE], HEART, { lean: 78, tilt: -44, mood: 'wink' })), box(370, 320, 390, 300)],
    [
      standing('bear', [LEAF, MANGO, CHERRY], BOLT, { tilt: -6, arms: [30, 30], legs: [16, 16] }),
      box(6, 680, 290, 330),
    ],
    [
      mirror(standing('cat', [GRAPE, MINT, PINK], STAR, { mood: 'wink', tilt: 8, arms: [90, 124], legs: [34, 0] })),
      box(490, 670, 270, 320),
    ],
    [standing('hamster', [SUN, SKY, CHERRY], HEART, { arms: [130, 130], mood: 'giggle' }), box(285, 880, 210, 235)],
    [mirror(pigeon), box(90, 440, 220, 180)],
  ],
  card: closeUp(['#FCDDE0'], [fox, 70, 4, 250]),
};
