const { MEADOW, FAR, DEEP, page, put, sky, hill, waves, sun, cloud, country, road, rails } = require('../country');

module.exports = {
  red_car: page(road(), sun(), cloud(420), put('deciduous-tree', 640, 560, 330), put('automobile', 330, 690, 560)),
  fire_engine: page(road(), sun(620, 190, 170), cloud(120, 150, 190), put('deciduous-tree', 110, 570, 330), put('fire-engine', 410, 700, 570)),
  school_bus: page(road(), sun(620, 190, 170), cloud(130), put('deciduous-tree', 650, 560, 260), put('bus', 340, 700, 560)),
  tractor_farm: page(sky(), put('sun', 640, 205, 190), cloud(450, 150, 170), hill(400, FAR, 70), put('house', 240, 490, 440), hill(530, MEADOW, 50), put('tractor', 520, 700, 440), put('sunflower', 130, 730, 290)),
  steam_train: page(rails(), sun(110, 190, 170), cloud(330, 190, 230), cloud(590, 130, 170), put('evergreen-tree', 640, 640, 340), put('locomotive', 320, 705, 520)),
  tram_town: page(rails({ far: 380 }), sun(110, 180, 160), cloud(620, 150, 190), put('house', 640, 640, 320), put('railway-car', 290, 705, 500)),
  helicopter_hill: page(country({ far: 520, near: 640 }), sun(100, 160, 140), cloud(660, 110, 150), put('helicopter', 390, 560, 560), put('evergreen-tree', 110, 725, 250), put('deciduous-tree', 640, 725, 250)),
  little_plane: page(country({ far: 560, near: 670 }), sun(640, 190, 160), cloud(110, 130, 170), put('small-airplane', 370, 560, 560), put('house', 130, 725, 220), put('deciduous-tree', 640, 725, 250)),
  race_car: page(road({ far: 420, top: 540 }), sun(), cloud(600), put('trophy', 130, 560, 250), put('racing-car', 400, 690, 640)),
  police_car: page(road(), sun(620, 190, 170), cloud(420), put('house', 130, 560, 300), put('police-car', 400, 700, 560)),
  delivery_truck: page(road(), sun(110, 180, 160), cloud(620, 150, 180), put('delivery-truck', 290, 700, 530), put('package', 650, 732, 190)),
  ambulance_help: page(road(), sun(110, 180, 160), cloud(400), put('deciduous-tree', 640, 570, 330), put('ambulance', 330, 700, 560)),
  scooter_park: page(country({ far: 430 }), sun(620, 200), cloud(400), put('deciduous-tree', 130, 600, 380), put('motor-scooter', 420, 705, 520)),
  speed_boat: page(sky(), sun(110, 190, 170), cloud(620), hill(400, FAR, 60), put('palm-tree', 640, 430, 280), waves(420, 4), put('speedboat', 350, 670, 600), waves(590, 5, DEEP), put('ring-buoy', 640, 740, 200)),
};
