const {
  INK,
  MEADOW,
  FAR,
  page,
  shape,
  put,
  sky,
  hill,
  waves,
  sun,
  cloud,
  country,
  star,
  curtain,
  room,
  rug,
  friend,
} = require('../country');
const { path, circle } = require('../../../tools/contentkit/drawing/recipes');

const rainbow = (x = 540, y = 480, size = 470) => put('rainbow', x, y, size, { flip: true });
const crowned = (name, x, y, scale, pose) => [
  friend(name, x, y, scale, pose),
  put('crown', x, y - (name === 'frog' ? 202 : 186) * scale, 78 * scale),
];
const toadstool = (x, y, k) => {
  // a house for somebody small
  const at = (...shapes) => shape(`<g transform="translate(${x} ${y}) scale(${k})">${shapes.join('')}</g>`);
  return [
    at(path('M-70 -120Q-60 -40 -84 0H84Q60 -40 70 -120Z', '#FFE3BD')),
    at(path('M-26 0V-54A26 26 0 0 1 26 -54V0Z', '#CF9660'), circle(14, -30, 4, INK)),
    at(
      path('M-150 -108C-150 -200 -80 -250 0 -250C80 -250 150 -200 150 -108Q0 -76 -150 -108Z', '#F2516C'),
      circle(-70, -160, 24, '#FFFDF7'),
      circle(74, -156, 26, '#FFFDF7'),
      circle(0, -206, 20, '#FFFDF7'),
    ),
    at(circle(0, -128, 24, '#7FCBF7')),
  ];
};

module.exports = {
  castle_dragon: page(
    sky(),
    rainbow(),
    cloud(120, 170),
    hill(470, FAR, 70),
    put('castle', 320, 570, 480),
    hill(610, MEADOW, 40),
    put('tulip', 110, 726, 240),
    put('dragon', 570, 722, 330),
  ),
  unicorn_rainbow: page(
    sky(),
    put('rainbow', 180, 560, 520),
    cloud(620, 170),
    star(500, 130, 90),
    hill(560, FAR, 60),
    put('unicorn', 430, 750, 560),
    put('tulip', 100, 735, 200),
  ),
  fairy_wand: page(
    country(),
    put('crescent-moon', 110, 220, 180),
    star(620, 190, 120),
    star(90, 400, 90, 12),
    put('mushroom', 620, 700, 260),
    put('woman-fairy', 330, 715, 660),
    put('tulip', 110, 735, 210),
  ),
  princess_tower: page(
    country({ far: 430 }),
    cloud(110, 150, 190),
    put('castle', 560, 520, 340),
    put('princess', 290, 750, 600),
    put('rose', 640, 735, 230),
  ),
  little_prince: page(
    country({ far: 430 }),
    sun(620, 190, 170),
    put('castle', 150, 500, 300),
    put('prince', 380, 750, 600),
    put('sunflower', 670, 735, 210),
  ),
  mushroom_house: page(
    country({ far: 430 }),
    sun(110, 190, 170),
    cloud(620),
    toadstool(360, 690, 1.8),
    put('snail', 655, 730, 170),
    put('tulip', 90, 735, 180),
  ),
  wizard_stars: page(
    sky('#6A4BAF'),
    put('crescent-moon', 110, 220, 180),
    star(100, 420, 110, 12),
    star(90, 640, 90),
    hill(600, '#3F9E52', 50),
    put('man-mage', 400, 750, 620),
  ),
  frog_king: page(
    sky(),
    sun(620, 190, 170),
    cloud(120),
    hill(430, FAR, 60),
    waves(590, 4),
    crowned('frog', 360, 712, 2.1, { left: 'out', right: 'up' }),
    put('lotus', 640, 738, 190),
  ),
  bear_queen: page(
    country({ far: 450 }),
    put('castle', 600, 560, 300),
    cloud(130),
    crowned('bear', 290, 712, 2.15, { left: 'hip', coat: '#9B6FE0', belly: '#FFC2DC' }),
    put('rose', 620, 735, 230),
  ),
  carousel_ride: page(
    country({ far: 500 }),
    put('circus-tent', 590, 560, 360),
    sun(110, 180, 160),
    put('carousel-horse', 290, 715, 560),
  ),
  crown_treasure: page(
    room({ floor: 540 }),
    curtain(-1),
    curtain(1),
    rug(375, 660, 640),
    put('crown', 375, 560, 440),
    put('gem-stone', 200, 715, 190),
    put('gem-stone', 540, 715, 190, {
      tint: { '#0074ba': '#C93A5B', '#00a6ed': '#F2516C', '#26c9fc': '#FF8FA0', '#aeddff': '#FFC4C9' },
    }),
  ),
  fox_prince: page(
    country({ far: 450 }),
    sun(620, 190, 170),
    put('castle', 590, 560, 320),
    crowned('fox', 270, 712, 2.15, { left: 'out', coat: '#3FA9F0', belly: '#FFE27A' }),
    put('tulip', 640, 735, 210),
  ),
  baby_dragon: page(
    country({ far: 430 }),
    put('volcano', 600, 500, 300),
    cloud(130, 150),
    put('dragon', 330, 712, 520),
    put('egg', 640, 725, 200),
  ),
};
