// Friends at the playground.
const { PAPER, LAND, path, circle, ellipse, rect } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, MANGO, LEAF, MINT, SKY, GRAPE } = require('../../../look/pen');
const { CREAM, steps, mirrored, blob, put, gleam } = require('../../../look/pen');
const { friend } = require('../../../look/cast');
const { DRESSES, TOPS, OUTFITS } = require('../../../look/wardrobe');
const { meadow } = require('../../../look/places');
const { strewn, pickets, townHouse } = require('../../../look/outdoors');
const { box, withAir } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, strand, mirror, bird, balloon } = require('../../../look/shapes');

const ball = draw =>
  draw(circle(0, 0, 50, PAPER), path('M0 -52Q-46 0 0 52H-60V-52Z', CHERRY), path('M0 -52Q46 0 0 52H60V-52Z', SKY));
const slide = draw =>
  draw(
    rect(-196, -300, 18, 300, 9, MANGO) +
      rect(-126, -300, 18, 300, 9, MANGO) +
      steps(-200, -50, 50, y => rect(-190, y, 70, 14, 4, MANGO)),
  ) +
  draw(rect(-30, -170, 18, 170, 9, MANGO)) +
  friend(draw.on(10, -166, 0.44, 22), 'bear', {
    sitting: true,
    arms: [140, 140],
    mood: 'giggle',
    wear: OUTFITS.sunny,
    tail: false,
  }) +
  draw(
    path(
      'M-200 -256H-100C0 -250 60 -60 190 -50Q214 -46 210 -22Q208 0 186 0C30 -6 -10 -196 -104 -210H-200Q-220 -232 -200 -256Z',
      SKY,
    ),
    gleam('M-180 -240H-104Q-70 -236 -40 -210', 7),
  );
const swing = draw =>
  draw(mirrored(strand(GRAPE, [124, -380, 20], [140, -200], [156, -8, 20]))) +
  draw.cord('M-84 -380L-96 -84M84 -380L76 -84', CREAM, 6) +
  draw(rect(-150, -396, 300, 26, 13, PINK)) +
  draw(rect(-112, -92, 204, 22, 11, CHERRY)) +
  friend(draw.on(-10, -84, 0.34), 'rabbit', {
    sitting: true,
    arms: [100, 100],
    tilt: -8,
    ears: [4, 14],
    mood: 'laughing',
    wear: TOPS.sailor,
    tail: false,
  });
const seesaw = draw => {
  const plank = draw.on(0, -72, 1, -11);
  return (
    draw(path('M-56 0L-12 -84H12L56 0Z', LEAF)) +
    friend(plank.on(-150, -4, 0.36), 'panda', { sitting: true, arms: [60, 110], gaze: [1, -0.5] }) +
    friend(plank.on(156, -4, 0.29), 'hamster', { sitting: true, arms: [140, 140], mood: 'giggle' }) +
    plank(rect(-226, -12, 452, 26, 13, SUN)) +
    plank.small(circle(0, 0, 13, CHERRY))
  );
};
const footballer = draw =>
  friend(draw.on(0, 0, 0.5, 6), 'raccoon', {
    facing: -1,
    legs: [46, 0],
    arms: [100, 70],
    wear: OUTFITS.striped,
    gaze: [-1, 1],
    mood: 'yum',
  }) + ball(draw.on(-146, -52, 0.94, 20));
const withBalloon = draw =>
  friend(draw, 'cat', {
    wear: DRESSES.strawberry,
    arms: [40, 112],
    tilt: -8,
    mood: 'wink',
    holds: [null, paw => balloon(paw.on(0, 0, 1.7, 10), MINT)],
  });

const background =
  meadow(300) +
  townHouse(520, 330, '#FFF4DE', '#F2B5B8') +
  townHouse(200, 320, '#FDEFF3', '#B3CDEE') +
  pickets(400) +
  put(384, 820, 1, 0, path(blob([330, 440, 450, 440, 340, 440, 460, 440], 0.95), LAND.sand)) +
  strewn(20, 560, 1100, (x, y) => (Math.abs(x - 384) < 330 ? ellipse(x, y, 7, 4, '#E6D7AE') : ''));

module.exports = {
  withBalloon,
  slide,
  ball,
  playground: {
    background,
    hollow: '#BFA56E',
    table: [
      [bird(SKY), withAir(box(533, 81, 158, 139)), '#7FB4DC'],
      [slide, box(10, 290, 410, 400)],
      [swing, box(440, 300, 315, 400)],
      [mirror(seesaw), box(10, 890, 410, 230)],
      [footballer, box(280, 694, 240, 205)],
      [withBalloon, box(500, 790, 260, 320)],
    ],
    card: closeUp(['#BFE6FB', LAND.sand], [slide, 84, 4, 250]),
  },
};
