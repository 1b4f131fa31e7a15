// Words that lie on a popup as pictures of their own: one file for each language, and the popup itself is drawn once.
//
//   <object name="title" image="words/settings.png" x="154" y="500" width="460" height="72"/>
const { written } = require('./words');

const PICTURES = { settings: { w: 460, h: 72 }, present: { w: 560, h: 80, fill: '#FFCB3D' } };

module.exports = kit => {
  for (const [key, field] of Object.entries(PICTURES)) written(kit, `words/${key}`, key, field);
};
