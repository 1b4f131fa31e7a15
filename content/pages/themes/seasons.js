const { FAR, SAND, SNOW, page, shape, area, ball, put, sky, hill, waves, sun, cloud, country, star, beachBall, snow, drops, room, window, friend } = require('../country');
const { ellipse } = require('../../../tools/contentkit/drawing/recipes');

const egg = (x, y, k, fill, band) => shape(`<g transform="translate(${x} ${y}) scale(${k})"><path d="M0 0C-50 0 -62 -40 -56 -74C-48 -116 -22 -140 0 -140C22 -140 48 -116 56 -74C62 -40 50 0 0 0Z" fill="${fill}"/>` +
  `<path d="M-58 -60L-38 -84L-18 -60L2 -84L22 -60L42 -84L57 -64Q60 -50 56 -36L42 -52L22 -30L2 -52L-18 -30L-38 -52L-56 -36Z" fill="${band}"/></g>`);
const pond = shape(ellipse(375, 680, 340, 62, '#BFE6FB'));

module.exports = {
  snowman_house: page(sky(), cloud(440, 160), hill(430, '#F3EEF9', 70), put('evergreen-tree', 640, 520, 460), put('house', 180, 500, 370), hill(540, SNOW, 40), put('snowman-without-snow', 450, 722, 450, { drop: [0, 7] }), area('M450 430Q442 452 450 474L536 460Q546 452 536 446Z', '#FF9640')),
  christmas_tree: page(room(), window(120, 90), put('christmas-tree', 400, 690, 640), put('wrapped-gift', 140, 725, 230), put('wrapped-gift', 650, 730, 210, { tint: { '#fcd53f': '#3FA9F0', '#f9c23c': '#2B6FC2' } })),
  sled_hill: page(snow(), cloud(130), sun(620, 190, 170), put('evergreen-tree', 640, 570, 370), put('sled', 320, 715, 500), friend('polar-bear', 340, 560, 1.5, { left: 'up' })),
  easter_eggs: page(country({ far: 430 }), sun(), cloud(420), put('tulip', 650, 560, 260), egg(190, 700, 1.9, '#FF8FA0', '#FFF3B8'), egg(420, 715, 1.9, '#7FCBF7', '#FFE27A'), egg(630, 725, 1.2, '#CBEB7A', '#C7A8F0')),
  beach_day: page(sky(), sun(110, 200, 180), cloud(390, 130), waves(400, 4), area('M0 480Q190 430 390 470T750 450V750H0Z', SAND), put('umbrella-on-ground', 580, 580, 400), beachBall(170, 600, 100), put('bucket', 420, 728, 250), star(640, 730, 150, 10)),
  rainy_duck: page(sky('#D8CFE4'), cloud(140, 160, 240), cloud(600, 140, 220), drops([70, 300], [640, 270], [690, 430], [120, 440]), hill(470, FAR, 60), area('M60 690Q60 640 375 640T690 690Q690 742 375 742T60 690Z', '#7FCBF7'), put('umbrella', 440, 560, 440), put('duck', 320, 700, 380)),
  autumn_leaves: page(country({ far: 450, colours: ['#FFE27A', '#93D957'] }), sun(110, 190, 170), put('deciduous-tree', 600, 590, 440, { tint: { '#44911b': '#FF9640' } }), put('chipmunk', 280, 715, 440), put('maple-leaf', 600, 735, 200)),
  pumpkin_night: page(sky('#6A4BAF'), put('crescent-moon', 120, 230, 190), star(390, 140, 100), star(630, 190, 120, 12), hill(500, '#3F9E52', 60), hill(620, '#5DC263', 40), put('jack-o-lantern', 350, 715, 460), put('mushroom', 660, 735, 190), put('mushroom', 60, 735, 130)),
  kite_wind: page(country({ far: 540, near: 650 }), sun(110, 180, 160), cloud(620, 140, 190), put('kite', 420, 530, 470), put('house', 130, 715, 250), put('deciduous-tree', 640, 725, 230)),
  penguin_pond: page(snow({ far: 400, near: 560 }), sun(620, 190, 170), put('evergreen-tree', 110, 540, 330), put('evergreen-tree', 660, 560, 300), pond, put('penguin', 375, 690, 480)),
  sunflower_summer: page(country({ far: 500 }), sun(110, 170, 150), cloud(600, 150, 190), put('sunflower', 250, 715, 540), put('sunflower', 600, 720, 420), put('tulip', 425, 735, 200)),
  snowy_fox: page(snow({ far: 430 }), cloud(130), put('evergreen-tree', 620, 580, 420), friend('fox', 290, 712, 2.2, { left: 'out', coat: '#3FA9F0', belly: '#FFFDF7' }), ball(610, 680, 50, SNOW)),
  santa_gifts: page(snow({ far: 430 }), star(110, 170, 120), star(640, 150, 100, 12), put('christmas-tree', 620, 600, 400), friend('santa-claus', 290, 715, 2.3, { left: 'out' }), put('wrapped-gift', 600, 735, 200)),
};
