// Everything one can hear. README.md says what is meant for what.
const tunes = require('./tunes'),
  effects = require('./effects'),
  voices = require('./voices');

module.exports = kit => {
  for (const [name, tune] of Object.entries(tunes)) kit.music(`global/sounds/music/${name}`, tune);
  for (const [family, members] of Object.entries(effects))
    for (const [name, effect] of Object.entries(members)) kit.effect(`global/sounds/${family}/${name}`, effect);
  for (const [name, line] of Object.entries(voices))
    for (const [language, text] of Object.entries(line))
      kit.speech(`${language}/sounds/guide/${name}`, { language, text });

  // Colour by number looks for its two here
  kit.effect('global/audio/one_color_is_finished', effects.colouring.number_done);
  kit.effect('global/audio/picture_coloring_is_finished', effects.colouring.picture_done);
};
