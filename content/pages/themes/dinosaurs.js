const { FAR, SAND, DEEP, page, area, put, sky, hill, waves, sun, cloud, star, night } = require('../country');
const { stegosaurus, triceratops, pteranodon, swimmer, hatchling } = require('../dinosaurs');

const valley = ({ far = 440, near = 600 } = {}) => [sky(), hill(far, FAR, 40), hill(near, SAND, 40)];

module.exports = {
  dino_volcano: page(sky(), sun(130, 205, 180), put('volcano', 570, 450, 430), hill(440, FAR, 40), put('palm-tree', 110, 600, 350), hill(600, SAND, 40), put('sauropod', 410, 712, 530)),
  stegosaurus_walk: page(valley(), sun(), cloud(600), put('palm-tree', 640, 560, 330), stegosaurus(350, 700, 1.75)),
  triceratops_sun: page(valley(), sun(620, 200), cloud(400), put('palm-tree', 110, 540, 330), triceratops(400, 705, 1.75)),
  trex_jungle: page(valley(), sun(110, 190, 170), cloud(380, 130, 180), put('palm-tree', 620, 590, 430), put('t-rex', 300, 712, 530), put('mushroom', 640, 735, 190)),
  pteranodon_flight: page(sky(), sun(110, 180, 160), cloud(620, 150), put('volcano', 200, 640, 300), hill(600, FAR, 50), pteranodon(390, 480, 2), put('palm-tree', 620, 725, 280)),
  lake_dino: page(sky(), sun(620, 190, 170), cloud(420, 140), hill(420, FAR, 60), put('palm-tree', 110, 450, 280), waves(500, 4), swimmer(400, 690, 1.9), waves(610, 5, DEEP)),
  dino_egg: page(valley({ far: 430 }), sun(), cloud(420), put('palm-tree', 630, 600, 400), hatchling(300, 710, 2.2), put('mushroom', 610, 735, 200)),
  dino_family: page(valley({ far: 400, near: 560 }), sun(), cloud(620), put('mushroom', 60, 735, 140), put('sauropod', 290, 690, 480), put('sauropod', 610, 725, 250, { flip: true, tint: { '#00d26a': '#FF9640', '#008463': '#E5732C' } })),
  dino_friends: page(valley({ far: 380, near: 540 }), sun(620, 190, 170), cloud(400, 140), triceratops(230, 560, 1.1, { coat: '#9B6FE0' }), stegosaurus(440, 718, 1.45)),
  mammoth_snow: page(sky(), sun(), cloud(420), put('snow-capped-mountain', 600, 480, 380), hill(450, '#F3EEF9', 60), hill(620, '#FFFDF7', 40), put('mammoth', 370, 712, 530)),
  dino_night: page(night({ far: 450, near: 600 }), put('crescent-moon', 130, 230, 190), star(380, 150, 110), star(620, 210, 130, 15), stegosaurus(370, 705, 1.75, { coat: '#FF9640', trim: '#F2516C' })),
  egg_nest: page(valley({ far: 400 }), sun(), cloud(420), hatchling(160, 660, 1.5), hatchling(375, 630, 1.5, { coat: '#FF9640', trim: '#F2516C' }), hatchling(590, 660, 1.5, { coat: '#9B6FE0' }), area('M40 600Q375 690 710 600Q720 735 375 735Q30 735 40 600Z', '#CF9660')),
};
