const { SAND, DEEP, page, area, put, sky, waves, sun, cloud, bubbles, star, beachBall, smile, seabed } = require('../country');

module.exports = {
  whale_boat: page(sky(), put('sun', 610, 235, 220), cloud(400, 150, 190), put('sailboat', 210, 450, 430), waves(420, 4), put('whale', 500, 650, 380, { flip: true, tint: { '#0084ce': '#9B6FE0' } }), waves(625, 5, DEEP), put('tropical-fish', 150, 728, 260, { tint: { '#0074ba': '#FF9640' } })),
  turtle_reef: page(sky('#A6EBDD'), bubbles([90, 110, 36], [110, 220, 26], [700, 90, 30]), put('dolphin', 300, 400, 360), put('coral', 580, 690, 330), area('M0 640Q180 580 380 630T750 610V750H0Z', SAND), put('tropical-fish', 590, 340, 260), put('turtle', 260, 712, 420)),
  octopus_garden: page(seabed(), bubbles([90, 100, 34], [170, 190, 26], [660, 110, 30]), put('coral', 620, 690, 300), put('octopus', 310, 700, 540), smile(310, 440, 1.9), put('spiral-shell', 640, 738, 150)),
  crab_beach: page(sky(), sun(120), cloud(400), waves(380, 4), put('sailboat', 610, 400, 240), area('M0 470Q190 420 390 460T750 440V750H0Z', SAND), put('crab', 340, 700, 520), put('spiral-shell', 660, 728, 170)),
  shark_swim: page(seabed({ sand: 640 }), bubbles([90, 90, 30], [160, 160, 24], [690, 400, 28]), put('coral', 610, 725, 330), put('shark', 350, 510, 520), put('tropical-fish', 170, 722, 270)),
  dolphin_jump: page(sky(), sun(110, 200, 180), cloud(350, 120, 170), put('sailboat', 130, 530, 290), put('dolphin', 430, 560, 500), waves(500, 4), waves(600, 5, DEEP), put('tropical-fish', 180, 738, 270), put('turtle', 560, 738, 270)),
  jelly_dance: page(seabed(), bubbles([70, 120, 30], [690, 90, 34], [640, 200, 24]), put('coral', 620, 700, 300), put('jellyfish', 310, 570, 520), put('tropical-fish', 150, 738, 240)),
  seal_ball: page(sky(), sun(620, 200), cloud(400, 130), waves(420, 4), area('M0 560Q190 510 390 550T750 530V750H0Z', SAND), put('seal', 410, 710, 520), beachBall(140, 340, 90)),
  penguin_ice: page(sky(), cloud(130), sun(620, 200), put('snow-capped-mountain', 530, 500, 400), waves(450, 4), area('M0 600Q190 560 390 590T750 570V750H0Z', '#FFFDF7'), put('penguin', 300, 700, 470), put('fish', 610, 725, 250), star(80, 730, 130)),
  fish_friends: page(seabed({ sand: 670 }), bubbles([80, 80, 30], [690, 380, 26], [390, 100, 28]), put('tropical-fish', 290, 420, 430), put('blowfish', 590, 290, 260), put('fish', 570, 610, 320), put('coral', 130, 735, 230)),
  pearl_shell: page(seabed(), bubbles([90, 110, 34], [190, 70, 24], [690, 130, 30]), put('oyster', 340, 690, 540), put('coral', 660, 720, 260), put('fish', 110, 735, 190)),
  island_boat: page(sky(), sun(620, 200), cloud(430, 130, 180), put('desert-island', 250, 540, 540), waves(520, 4), put('canoe', 510, 720, 430), waves(660, 5, DEEP)),
  ship_harbour: page(sky(), sun(110, 190, 170), cloud(640, 120, 180), put('ship', 390, 600, 540), waves(540, 4), waves(630, 5, DEEP), put('ring-buoy', 140, 742, 260)),
  mermaid_song: page(seabed(), bubbles([90, 110, 34], [180, 200, 24], [680, 120, 30]), put('coral', 620, 690, 330), put('woman-merpeople', 310, 705, 640), put('tropical-fish', 620, 330, 190)),
};
