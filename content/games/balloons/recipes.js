// Three games with balloons, which share one card.
const { INK, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { SKY, backdrop, pen, puff } = require('../../look/pen');
const { card, air } = require('../../menus/card');
const { games } = require('../../sounds/effects');
const { rainbow, aboveTheClouds, overTheHills } = require('./skies');
const plain = require('./plain');
const animals = require('./animals');
const shapes = require('./shapes');

module.exports = kit => {
  kit.picture('global/backgrounds/balloons_sky', backdrop(overTheHills()));
  kit.picture('global/games/balloons/rainbow', backdrop(aboveTheClouds()));
  kit.atlas('global/games/balloons/plain', plain.pictures);
  kit.atlas('global/games/balloons/animals', animals.pictures);
  for (const [name, picture] of Object.entries(shapes.pictures))
    kit.picture(`global/games/balloons/shapes/${name}`, picture);
  kit.effect('global/games/balloons/confetti', CONFETTI);
  kit.effect('global/games/balloons/paint', PAINT);
  card(kit, { menu: 'games', id: 'balloons', priority: 1, picture: bunch() });
};

// A pop, and after it a tinkle or a wet plop
const CONFETTI = {
  sounds: games.balloon.sounds,
  notes: { tempo: 960, voices: { bells: { instrument: 'music box', volume: 70, notes: '. G6 E6 C7' } } },
  seconds: 0.8,
};
const PAINT = {
  sounds: [
    ...games.balloon.sounds,
    { rustle: [1500, 600], seconds: 0.25, at: 0.06, volume: 0.5 },
    { tone: [320, 820], seconds: 0.1, at: 0.14, volume: 0.7 },
  ],
};

// The card: three balloons under the rainbow
const bunch = () =>
  air('#BFE6FB') +
  rainbow(96, 140, 132, 11) +
  puff(10, 176, 50, 30, 8, '#fff') +
  puff(184, 180, 50, 30, 8, '#fff') +
  stroke('M52 160Q62 182 96 196M95 126V196M140 162Q130 184 96 196', INK, 2.5) +
  plain.balloon(pen(40, 118, 0.48, -16), '#FFC93C', 'giggle', { string: 'none' }) +
  plain.balloon(pen(152, 120, 0.48, 16), SKY, 'giggle', { string: 'none' }) +
  plain.balloon(pen(97, 68, 0.68, 2), plain.COLOURS[0], 'glad', { string: 'none' });
