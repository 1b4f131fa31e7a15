// A kitten has climbed too high, and everybody comes to help.
const { PAPER, LAND, path, circle, ellipse, rect, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../../look/parts');
const { CHERRY, PINK, MANGO, BUTTER, LEAF, MINT, SKY, GRAPE } = require('../../../look/pen');
const { LEFT, WIDE, steps, whole, put, puff, motif } = require('../../../look/pen');
const { face, friend } = require('../../../look/cast');
const { cloud } = require('../../../look/places');
const { wash, plane, townHouse } = require('../../../look/outdoors');
const { box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, SLATE, SILVER, mirror, wheel, skyline } = require('../../../look/shapes');
const { BOLT, standing, flying } = require('./costume');
const { bough } = require('../animals/wood');

const kitten = draw =>
  bough(draw.on(0, 0, 2.3), LEAF) +
  friend(draw.on(0, -10), 'cat', {
    coat: '#D8CFE4',
    sitting: true,
    arms: [120, 30],
    mood: 'amazed',
    tilt: -10,
    gaze: [-1, 0.5],
  });
const ladder = (draw, length) =>
  draw(
    steps(20, length - 20, 44, x => rect(x, -24, 12, 48, 2, PAPER)) +
      rect(0, -32, length, 14, 7, PAPER) +
      rect(0, 18, length, 14, 7, PAPER),
  );
const fireEngine = draw =>
  ladder(draw.on(-170, -196, 1, -22), 330) +
  draw(rect(-180, -200, 70, 50, 16, SLATE)) +
  draw.small(path('M100 -212V-232Q122 -262 144 -232V-212Z', SKY)) +
  draw(
    path('M-220 -40V-146Q-220 -166 -200 -166H50V-192Q50 -214 72 -214H168Q190 -214 196 -192L220 -110V-40Z', CHERRY),
    rect(-224, -88, 450, 18, 0, PAPER),
    ellipse(218, -104, 12, 14, BUTTER),
  ) +
  draw.small(
    rect(68, -198, 112, 92, 16, PAPER),
    rect(-86, -150, 110, 50, 10, SILVER),
    circle(-154, -124, 30, SUN),
    circle(-154, -124, 13, MANGO),
  ) +
  face(draw.on(124, -162, 0.4), { gap: 60, iris: SKY, gaze: [0.6, -1] }) +
  wheel(draw.on(-130, -42, 0.86)) +
  wheel(draw.on(128, -42, 0.86));
const hydrant = draw =>
  draw(rect(-70, -104, 140, 36, 12, MANGO) + rect(-10, -186, 20, 30, 8, MANGO)) +
  draw(path(whole('M0 -170Q46 -170 46 -124L46 -10L0 -10'), SUN)) +
  draw(rect(-56, -136, 112, 16, 8, MANGO) + rect(-58, -20, 116, 20, 9, MANGO)) +
  face(draw.on(0, -86, 0.28), { gap: 62, mood: 'giggle' });
const cushion = paw =>
  paw.on(
    -60,
    40,
    1.9,
  )(path('M-110 -44Q0 -24 110 -44Q92 0 110 44Q0 24 -110 44Q-92 0 -110 -44Z', PINK), motif(HEART, 0, 0, 46, PAPER));
const catcher = standing('panda', [SKY, LEAF], STAR, {
  front: true,
  arms: [
    [-60, -230],
    [60, -230],
  ],
  gaze: [0, -1],
  holds: [null, cushion],
});
const milk = paw =>
  paw.on(50, -30, 1.2)(path('M-90 -80H90Q84 0 0 0Q-84 0 -90 -80Z', SKY), rect(-90, -82, 180, 26, 0, PAPER));

const background =
  wash(['#A6DFF7', '#EFF9EE'], 0, 620) +
  cloud(250, 70, 0.7) +
  skyline(640, [170, 230, 150, 200, 140, 180, 150], '#D3E6F2', '#E9F4F8') +
  put(120, 680, 1.3, 0, townHouse(0, 0, '#FFF4DE', '#F2B5B8')) +
  put(350, 670, 1.1, 0, townHouse(0, 0, '#FDEFF3', '#CDBBEB')) +
  plane(670, [0, 6, 0, 6, 0, 6, 0], LAND.mid) +
  path('M620 760Q660 600 640 300H740Q730 600 780 760Q700 776 620 760Z', '#D9C3A4') +
  puff(660, 220, 250, 200, 13, '#B3DFAE') +
  faint(0.3, puff(600, 130, 120, 70, 9, '#fff')) +
  rect(LEFT, 820, WIDE, 60, 0, '#F6EED8') +
  rect(LEFT, 880, WIDE, 14, 0, PAPER) +
  rect(LEFT, 894, WIDE, 400, 0, '#D9D3E8') +
  steps(-90, 860, 170, x => rect(x, 1010, 100, 14, 7, '#F6F2FB'));

module.exports = {
  kitten,
  fireEngine,
  background,
  hollow: '#6FA894',
  table: [
    [kitten, box(470, 110, 270, 250)],
    [flying('raccoon', [SUN, CHERRY, SKY], BOLT), box(110, 160, 340, 310), '#7FB4DC'],
    [fireEngine, box(10, 770, 470, 345), '#9A8DB8'],
    [catcher, box(460, 470, 270, 310)],
    [
      mirror(standing('rabbit', [MINT, PINK, GRAPE], HEART, { arms: [34, 100], holds: [null, milk], gaze: [0, -1] })),
      box(500, 790, 260, 325),
      '#9A8DB8',
    ],
    [hydrant, box(110, 600, 140, 180)],
  ],
  card: closeUp(['#CDEBD8', '#D9D3E8'], [fireEngine, 50, -14, 270]),
};
