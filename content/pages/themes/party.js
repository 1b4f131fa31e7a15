const { page, shape, area, put, sun, cloud, country, star, curtain, balloon, table, room, window, bunting, friend } = require('../country');

module.exports = {
  birthday_cake: page(table(), balloon(110, 150, 90), balloon(640, 150, 90, '#3FA9F0'), put('birthday-cake', 375, 620, 460), put('wrapped-gift', 120, 730, 200), put('cupcake', 630, 740, 230)),
  cupcake_tower: page(table({ cloth: '#BFE6FB' }), bunting(), put('cupcake', 375, 400, 220), shape('<rect x="80" y="390" width="590" height="36" rx="18" fill="#C7A8F0"/>'), put('cupcake', 200, 640, 270), put('cupcake', 550, 640, 270, { tint: { '#ff6dc6': '#FFC93C' } })),
  ice_cream_sundae: page(table({ wall: '#BFE6FB' }), sun(110, 200, 180), put('ice-cream', 360, 640, 500), put('strawberry', 640, 735, 200), put('banana', 100, 740, 190)),
  fruit_table: page(table({ cloth: '#CBEB7A' }), window(375, 60, 320, 230), put('pineapple', 370, 590, 440), put('red-apple', 170, 670, 270), put('pear', 560, 680, 280), put('strawberry', 370, 735, 200)),
  pizza_party: page(table({ cloth: '#FF8FA0' }), bunting(), put('pizza', 320, 640, 440), put('cup-with-straw', 630, 640, 300), put('tomato', 110, 735, 190)),
  pancake_breakfast: page(table(), window(130, 70), put('pancakes', 340, 660, 470), put('glass-of-milk', 630, 660, 260), put('strawberry', 100, 740, 190)),
  popcorn_cinema: page(room({ floor: 600, wall: '#C7A8F0' }), curtain(-1), curtain(1), star(375, 150, 130), star(230, 130, 90, 12), star(520, 130, 90, -12), put('popcorn', 350, 720, 520), put('cup-with-straw', 630, 730, 280)),
  teapot_tea: page(table({ cloth: '#A6EBDD' }), window(600, 70), put('teapot', 320, 650, 480), put('cupcake', 630, 650, 240), put('cookie', 120, 735, 170), put('cookie', 560, 742, 150)),
  burger_lunch: page(table({ cloth: '#FFE27A', wall: '#BFE6FB' }), bunting(), put('hamburger', 290, 640, 430), put('french-fries', 620, 660, 290), put('tomato', 110, 738, 180)),
  lollipop_shop: page(table({ cloth: '#C7A8F0' }), bunting(40), put('lollipop', 270, 610, 440), put('candy', 590, 580, 290), put('doughnut', 130, 738, 230), put('cookie', 620, 742, 190)),
  balloon_gifts: page(room(), balloon(140, 170, 100), balloon(375, 130, 95, '#5DC263'), balloon(610, 170, 100, '#3FA9F0'), put('wrapped-gift', 210, 715, 300), put('wrapped-gift', 530, 725, 360, { tint: { '#fcd53f': '#9B6FE0', '#f9c23c': '#6A4BAF' } })),
  watermelon_day: page(country({ far: 430 }), sun(110, 190, 170), cloud(370, 130, 180), put('umbrella-on-ground', 580, 560, 380), put('watermelon', 280, 715, 430), put('ice-cream', 620, 735, 240)),
  bear_cake: page(table({ top: 590 }), balloon(110, 180, 90), balloon(640, 180, 90, '#5DC263'), friend('bear', 375, 690, 2.1, { left: 'up', right: 'up' }), area('M0 590H750V750H0Z', '#FFC2DC'), put('birthday-cake', 375, 735, 215), put('cupcake', 120, 738, 230), put('cupcake', 630, 738, 230)),
};
