const { MEADOW, FAR, page, shape, area, put, sky, hill, waves, sun, cloud, country, pot, window, friend } = require('../country');

module.exports = {
  snail_garden: page(sky(), put('butterfly', 200, 330, 290, { turn: -12 }), hill(480, FAR, 60), put('sunflower', 570, 600, 520), hill(640, MEADOW, 30), put('mushroom', 120, 700, 250), put('snail', 370, 726, 340)),
  ladybird_tulip: page(country({ far: 560, near: 670 }), sun(110, 180, 160), cloud(610, 150, 190), put('lady-beetle', 350, 660, 500), put('tulip', 650, 735, 270), put('mushroom', 90, 738, 150)),
  bee_flower: page(country({ far: 520 }), sun(110, 190, 170), put('sunflower', 570, 715, 480), put('honeybee', 250, 520, 380), put('tulip', 110, 735, 200)),
  butterfly_meadow: page(country({ far: 540, near: 660 }), sun(80, 140, 120), put('butterfly', 400, 560, 500), put('tulip', 110, 735, 230), put('blossom', 650, 735, 230)),
  caterpillar_apple: page(country({ far: 430 }), sun(620, 190, 170), cloud(400, 130), put('red-apple', 570, 690, 320), put('bug', 280, 715, 440), put('tulip', 80, 735, 200), put('mushroom', 670, 738, 160)),
  bird_nest: page(country({ far: 560, near: 680 }), sun(110, 180, 160), cloud(620, 140, 190), put('nest-with-eggs', 400, 690, 600), put('bird', 120, 560, 250)),
  hedgehog_leaves: page(country({ far: 440 }), cloud(130), sun(620, 190, 170), put('deciduous-tree', 640, 560, 330), put('hedgehog', 330, 700, 540), put('maple-leaf', 640, 735, 180)),
  frog_pond: page(sky(), sun(620, 190, 170), cloud(410, 140), hill(430, FAR, 70), put('tulip', 650, 520, 220), waves(560, 4), friend('frog', 300, 690, 2, { left: 'out', right: 'out' }), put('lotus', 600, 730, 230)),
  rabbit_carrot: page(country({ far: 430 }), sun(), cloud(420), put('tulip', 650, 530, 230), put('rabbit', 310, 705, 480), put('carrot', 610, 730, 270), put('blossom', 70, 738, 210)),
  chick_spring: page(country({ far: 450 }), sun(110, 190, 170), cloud(400), put('deciduous-tree', 640, 560, 340), put('hatching-chick', 330, 712, 430), put('blossom', 90, 735, 200), put('tulip', 620, 738, 220)),
  mouse_mushroom: page(country({ far: 450 }), sun(620, 190, 170), cloud(400, 140), put('mushroom', 560, 690, 380), put('mouse', 270, 720, 440)),
  flower_pots: page(sky('#FFF3B8'), window(375, 40, 620, 300), area('M0 640H750V750H0Z', '#CF9660'), put('tulip', 160, 540, 300), pot(160, 680), put('sunflower', 380, 540, 360), pot(380, 680, 190, '#3FA9F0'), put('blossom', 600, 540, 300), pot(600, 680, 170, '#9B6FE0')),
  parrot_branch: page(country({ far: 560, near: 670 }), sun(110, 180, 160), cloud(620, 150), put('hibiscus', 620, 600, 260), put('parrot', 330, 650, 520), shape('<path d="M0 620H750V680H0Z" fill="#A3694B"/>')),
};
