// Everything one can hear. README.md says what is meant for what.
const tunes = require('./tunes'),
  effects = require('./effects'),
  voices = require('./voices');
const { LANGUAGES } = require('../words/texts');
const { spoken } = require('../words/words');

// No data.xml names these below sounds/: whoever plays one makes it under a path of its own
const LENT = {
  music: 'kitchen',
  buttons: 'tick',
  rewards: 'cheer',
  colouring: 'number_done picture_done',
  gifts: 'appear',
  games: 'spring land crack fall shield magic swing ready_go bell munch engine bees sizzle wind sea',
};
const shared = (family, members) =>
  Object.entries(members).filter(([name]) => !LENT[family]?.split(' ').includes(name));

module.exports = kit => {
  for (const [name, tune] of shared('music', tunes)) kit.music(`global/sounds/music/${name}`, tune);
  for (const [family, members] of Object.entries(effects))
    for (const [name, effect] of shared(family, members)) kit.effect(`global/sounds/${family}/${name}`, effect);
  for (const [name, line] of Object.entries(voices))
    spoken(kit, 'sounds/guide', { [name]: LANGUAGES.map(language => line[language]) });

  // Colour by number looks for its two here
  kit.effect('global/audio/one_color_is_finished', effects.colouring.number_done);
  kit.effect('global/audio/picture_coloring_is_finished', effects.colouring.picture_done);
};
