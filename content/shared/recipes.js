// What no single scene owns: the splash screen, the loading page, coins and hand pointers, flags, stars and fireworks.
const { CANDY } = require('../../tools/contentkit/drawing/recipes');
const { BUILT_IN } = require('./splash');
const { COINS } = require('./coins');
const { LOADING, STARS, FIREWORKS, SPARKLE, PUFF } = require('./effects');
const FLAGS = require('./flags');
const { LANGUAGES } = require('../words/texts');

module.exports = kit => {
  // Utils::GetTexture finds these by name, before data.xml is read
  for (const [name, picture] of Object.entries(BUILT_IN)) kit.picture(`global/built_in/${name}`, picture);
  for (const language of LANGUAGES) kit.picture(`global/languages/${language}`, FLAGS[language]);
  kit.addData(
    `<game><languages>${LANGUAGES.map(name => `<language name="${name}" path="${name}" file="languages/${name}.png"/>`).join('')}</languages></game>`,
  );

  kit.atlas('global/spritesheets/loading', LOADING);
  kit.atlas('global/spritesheets/coins', COINS);
  kit.atlas('global/spritesheets/stars', STARS);
  kit.atlas('global/spritesheets/fireworks', FIREWORKS);
  kit.particles('global/particles/coins_counter', {
    picture: SPARKLE,
    max: 40,
    life: 0.7,
    lifeVary: 0.2,
    rate: 50,
    from: { width: 60, height: 40 },
    launch: { angleVary: 180, speed: 120, speedVary: 50 },
    pull: { y: 160 },
    size: { start: 30, startVary: 8, end: 6 },
    turn: { startVary: 90, endVary: 180 },
    color: { start: CANDY.sun[2], end: CANDY.sun[0], endAlpha: 0 },
  });
  kit.particles('global/particles/smoke', {
    picture: PUFF,
    max: 24,
    life: 0.8,
    lifeVary: 0.2,
    rate: 40,
    from: { width: 70, height: 30 },
    launch: { angle: -90, angleVary: 60, speed: 70, speedVary: 30 },
    size: { start: 40, startVary: 12, end: 90 },
    turn: { startVary: 60, endVary: 60 },
    color: { start: '#FFFDF7', startAlpha: 0.9, end: '#E4DCEE', endAlpha: 0 },
  });
};
