const { MEADOW, FAR, SAND, SEA, page, shape, area, put, sky, hill, waves, sun, cloud, country, star, eyes, pot, room, window, rug } = require('../country');

module.exports = {
  teddy_picnic: page(sky(), put('sun', 125, 245, 230), cloud(345), hill(470, FAR, 80), put('deciduous-tree', 605, 484, 360), hill(600, MEADOW, 50), put('teddy-bear', 262, 722, 470), put('wrapped-gift', 600, 722, 240)),
  cow_meadow: page(country({ far: 430 }), sun(620, 200), cloud(390), put('cow', 330, 700, 540), put('tulip', 665, 722, 230)),
  pig_puddle: page(country({ far: 420 }), sun(), cloud(600), put('tulip', 650, 540, 240), area('M60 690Q60 640 360 640T690 690Q690 742 360 742T60 690Z', '#CF9660'), put('pig', 350, 700, 540)),
  sheep_hill: page(country({ far: 400, near: 590 }), sun(640, 200), cloud(420), put('ewe', 290, 690, 480), put('ewe', 610, 725, 250, { flip: true }), put('blossom', 70, 735, 210)),
  horse_gallop: page(country({ far: 450 }), sun(), cloud(360, 140), put('evergreen-tree', 640, 560, 400), put('horse', 320, 710, 540, { flip: true })),
  duck_pond: page(sky(), sun(620, 200), cloud(400), hill(430, FAR, 70), put('tulip', 660, 530, 220), waves(530, 4, SEA), put('duck', 300, 650, 470), waves(640, 5, '#3FA9F0')),
  elephant_ball: page(country({ far: 430 }), sun(110, 200, 180), cloud(620), put('elephant', 330, 700, 560, { flip: true, tint: { '#9b9b9b': '#7FCBF7' } }), put('basketball', 655, 725, 170)),
  giraffe_tree: page(sky(), sun(430, 180, 160), hill(500, SAND, 50), put('deciduous-tree', 610, 560, 400), hill(640, FAR, 40), put('giraffe', 270, 722, 620)),
  monkey_banana: page(country({ far: 450, near: 600 }), sun(110, 200, 180), put('palm-tree', 620, 560, 460), put('monkey', 300, 715, 480), put('banana', 630, 732, 190)),
  hippo_bath: page(sky(), sun(630, 200), cloud(410), hill(420, FAR, 70), put('palm-tree', 110, 480, 300), hill(560, MEADOW, 30), put('hippopotamus', 370, 680, 580), waves(630, 4, SEA)),
  tiger_walk: page(country({ far: 440 }), sun(110, 190, 170), cloud(610), put('palm-tree', 640, 560, 350), put('tiger', 330, 705, 540)),
  deer_forest: page(country({ far: 470 }), put('evergreen-tree', 130, 540, 380), put('evergreen-tree', 640, 560, 440), sun(390, 180, 160), put('deer', 350, 715, 500), put('mushroom', 650, 735, 180)),
  owl_night: page(sky('#6A4BAF'), put('crescent-moon', 130, 230, 190), star(620, 170, 120), star(400, 100, 90, 15), star(100, 400, 90, 12), star(660, 360, 80), hill(640, '#3F9E52', 40), put('owl', 375, 640, 500), eyes(375, 316, 88, 66), shape('<path d="M0 610H750V670H0Z" fill="#A3694B"/>'), put('mushroom', 640, 738, 170), put('mushroom', 110, 740, 140)),
  rooster_morning: page(country({ far: 430 }), put('sun', 590, 400, 330), hill(430, FAR, 70), hill(600, MEADOW, 40), put('rooster', 280, 712, 520), put('baby-chick', 620, 722, 210)),
  kangaroo_jump: page(sky(), sun(620, 200), cloud(120), hill(470, FAR, 50), put('deciduous-tree', 120, 560, 330), hill(620, SAND, 30), put('kangaroo', 390, 690, 560), put('tulip', 100, 735, 190), put('blossom', 670, 740, 210)),
  cat_window: page(room(), window(590, 110, 230, 250), rug(330, 670, 620), put('cat', 310, 690, 540), put('tulip', 660, 650, 190), pot(660, 735, 120)),
};
