// Words that lie on a popup as pictures of their own: one file for each language, and the popup itself is drawn once.
//
//   <object name="title" image="words/settings.png" x="154" y="500" width="460" height="72"/>
const { LANGUAGES, text } = require('./texts');
const { wordsIn } = require('./words');

const PICTURES = { settings: { w: 460, h: 72 }, present: { w: 560, h: 80, fill: '#FFCB3D' } };

module.exports = kit => {
  for (const language of LANGUAGES)
    for (const [key, { w, h, fill }] of Object.entries(PICTURES))
      kit.picture(`${language}/words/${key}`, { svg: wordsIn(text(key, language), 0, 0, w, h, { fill }), w, h });
};
