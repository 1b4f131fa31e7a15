const { page, area, put, sun, cloud, country, beachBall, balloon, drops, table, room, window, rug, friend } = require('../country');

module.exports = {
  bear_balloon: page(country(), cloud(120), balloon(590, 200, 110), friend('bear', 330, 715, 2.3, { left: 'out', right: 'up' }), put('tulip', 650, 735, 210)),
  fox_kite: page(country({ far: 500 }), sun(110, 180, 160), put('kite', 560, 430, 380), friend('fox', 290, 715, 2.15, { left: 'hip', right: 'up' }), put('blossom', 640, 735, 210)),
  bunny_carrots: page(country(), sun(620, 190, 170), cloud(130), friend('rabbit-face', 350, 715, 2.2, { left: 'out', right: 'out' }), put('carrot', 620, 735, 240), put('carrot', 110, 740, 200)),
  cat_guitar: page(room(), window(120, 90), rug(400, 680, 640), friend('cat-face', 400, 705, 2.3, { left: 'up', right: 'down' }), put('guitar', 420, 680, 330)),
  panda_gift: page(country(), sun(), cloud(620), friend('panda', 310, 715, 2.25, { left: 'up', right: 'out' }), put('wrapped-gift', 610, 725, 260)),
  lion_circus: page(country(), sun(110, 180, 160), put('circus-tent', 600, 580, 360), friend('lion', 290, 715, 2.25, { left: 'up', right: 'out' }), beachBall(630, 660, 75)),
  monkey_ball: page(country(), cloud(400, 130, 180), put('palm-tree', 640, 600, 380), friend('monkey-face', 310, 715, 2.25, { left: 'up', right: 'out' }), beachBall(620, 660, 80)),
  cow_flowers: page(country(), sun(620, 190, 170), cloud(130), friend('cow-face', 370, 715, 2.25, { left: 'out', right: 'hip' }), put('sunflower', 110, 735, 290), put('tulip', 640, 735, 250)),
  dog_house: page(country({ far: 450 }), sun(110, 180, 160), put('house', 580, 640, 380), friend('dog-face', 290, 715, 2.2, { left: 'up', right: 'out' }), put('blossom', 660, 738, 210)),
  mouse_cheese: page(room(), window(620, 80), rug(330, 680, 560), friend('mouse-face', 300, 710, 2.2, { left: 'up', right: 'out' }), put('cheese-wedge', 590, 725, 280)),
  pig_cook: page(table({ top: 590 }), window(120, 80), friend('pig-face', 375, 690, 2.2, { left: 'up', right: 'out' }), area('M0 590H750V750H0Z', '#A6EBDD'), put('pizza', 200, 735, 240), put('cupcake', 540, 735, 240)),
  best_friends: page(country({ far: 430 }), sun(375, 190, 170), cloud(120, 150, 190), cloud(630, 150, 190), friend('bear', 220, 710, 1.95, { left: 'up', right: 'out' }), friend('rabbit-face', 530, 710, 1.95, { left: 'down', right: 'up' })),
  koala_tree: page(country({ far: 450 }), sun(110, 180, 160), put('deciduous-tree', 580, 640, 500), friend('koala', 290, 715, 2.2, { left: 'out', right: 'up' }), put('mushroom', 630, 738, 190)),
  tiger_rain: page(country(), cloud(130, 160, 220), cloud(390, 120, 180), drops([70, 330], [130, 460], [680, 400]), put('umbrella', 560, 470, 380), friend('tiger-face', 330, 715, 2.25, { left: 'out', right: 'up' }), put('mushroom', 640, 735, 190)),
};
