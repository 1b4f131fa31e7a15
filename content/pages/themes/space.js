const { NIGHT, SAND, page, shape, area, ball, put, sky, star, night, friend } = require('../country');
const { ellipse } = require('../../../tools/contentkit/drawing/recipes');

const moon = (y = 620, fill = '#D8CFE4') => [area(`M0 ${y}Q380 ${y - 110} 750 ${y}V750H0Z`, fill), shape(ellipse(110, y + 80, 62, 24, '#A99FBC')), shape(ellipse(640, y + 70, 52, 22, '#A99FBC'))];
const space = sky(NIGHT);
const helmet = (x, y, r) => ball(x, y, r, '#BFE6FB');
const astronaut = (name, x, y, scale, pose) => [helmet(x, y - 150 * scale, 92 * scale), friend(name, x, y, scale, { coat: '#F3EEF9', belly: '#FF9640', ...pose })];

module.exports = {
  rocket_start: page(space, put('ringed-planet', 612, 400, 290), star(130, 190, 150), star(580, 560, 130, 12), star(440, 110, 90), star(90, 400, 90), area('M0 640Q380 520 750 640V750H0Z', SAND), put('rocket', 300, 610, 500), ball(620, 680, 40, '#FFBE7A'), ball(180, 690, 32, '#FFBE7A')),
  bear_astronaut: page(space, star(110, 160, 130), star(90, 420, 90, 15), put('ringed-planet', 630, 270, 260), moon(640), astronaut('bear', 350, 715, 2.2, { left: 'out' })),
  flying_saucer: page(space, star(110, 170, 130), star(640, 150, 110, 12), star(90, 450, 90), moon(640), put('flying-saucer', 390, 620, 560)),
  alien_hello: page(space, star(110, 170, 130), star(640, 430, 100, 12), put('ringed-planet', 620, 270, 300), moon(600), friend('alien', 350, 715, 2.3, { left: 'out' })),
  robot_moon: page(space, star(110, 170, 120), star(90, 430, 90, 12), put('globe-showing-europe-africa', 620, 300, 250), moon(600), friend('robot', 350, 715, 2.3, { left: 'out' })),
  planet_party: page(space, put('ringed-planet', 270, 540, 520), put('globe-showing-europe-africa', 610, 290, 240), ball(620, 530, 90, '#FF8FA0'), star(90, 130, 110), star(390, 110, 90, 12), star(110, 710, 130), star(420, 710, 110, 15), star(640, 720, 90)),
  satellite_stars: page(space, star(110, 170, 130), star(640, 140, 110, 12), star(100, 560, 100), moon(640), put('satellite', 390, 560, 500)),
  comet_night: page(space, star(110, 160, 130), star(90, 400, 90), star(640, 530, 110, 12), moon(640), put('comet', 350, 580, 460), ball(620, 210, 80, '#FF8FA0'), star(380, 110, 90), star(510, 90, 70), star(700, 370, 80), star(250, 290, 80), star(560, 420, 70)),
  cat_astronaut: page(space, star(640, 170, 130), star(660, 430, 90, 15), put('globe-showing-europe-africa', 130, 290, 230), moon(640), astronaut('cat-face', 400, 715, 2.2, { left: 'up', right: 'out' })),
  telescope_hill: page(night({ far: 480, near: 620 }), put('crescent-moon', 600, 260, 220), star(110, 170, 120), star(380, 140, 90, 12), star(250, 300, 80), put('telescope', 330, 715, 480), put('evergreen-tree', 650, 725, 250)),
  two_rockets: page(space, star(380, 130, 100), star(650, 470, 90, 12), star(90, 420, 100), star(640, 720, 100), put('rocket', 200, 690, 420), put('rocket', 550, 640, 330, { tint: { '#f8312f': '#3FA9F0', '#ca0b4a': '#2B6FC2' } }), ball(640, 150, 90, '#FFBE7A')),
  moon_friends: page(space, star(370, 130, 110), star(90, 130, 100, 12), star(660, 130, 100), moon(600), astronaut('rabbit-face', 200, 700, 1.75, { left: 'out' }), astronaut('fox', 545, 700, 1.75, { right: 'out', left: 'down' })),
};
