// Our friends fly home from the moon.
const { circle, ellipse } = require('../../../tools/contentkit/drawing/recipes');
const { backdrop, pen } = require('../../look/pen');
const { card, air, stars } = require('../../menus/card');
const { moon } = require('./moon');
const { CREW, rocket, pictures } = require('./rockets');

module.exports = kit => {
  kit.picture('global/games/rockets/moon', backdrop(moon()));
  kit.atlas('global/games/rockets/rockets', pictures);
  [330, 415, 495].forEach((pitch, i) => kit.effect(`global/games/rockets/whoosh_${i}`, whoosh(pitch)));
  card(kit, { menu: 'market', id: 'rockets_activity', priority: 12, picture: takingOff() });
};

// It dips with the run-up, and rises as the rocket shoots away
const whoosh = pitch => ({
  sounds: [
    { tone: [pitch, pitch * 0.75, pitch * 1.5, pitch * 3], seconds: 0.6, attack: 0.05 },
    { rustle: [400, 1500], seconds: 0.8, attack: 0.35, volume: 0.6 },
  ],
});

// The card: the fox takes off
const takingOff = () =>
  air('#9C9BE2') +
  stars([28, 34, 11], [70, 16, 6], [172, 126, 8]) +
  circle(170, 250, 104, '#D8C6F0') +
  ellipse(156, 174, 20, 8, '#C3ADE6') +
  rocket(pen(108, 88, 0.66, 42), { friend: 'fox', ...CREW.fox }, 0, false);
