// The colouring pages, a file a theme, and their cards in the gallery.
const { sheetOnLine } = require('../look/parts');
const NUMBERED = require('./numbers');
const THEMES = require('./themes');

const PEGS = {
  // a colour a theme
  heroes: '#FFC93C',
  animals: '#F2516C',
  dinosaurs: '#5DC263',
  friends: '#FFC93C',
  garden: '#FF9640',
  party: '#FF7DB8',
  sea: '#3FA9F0',
  seasons: '#2CC0B4',
  space: '#9B6FE0',
  tales: '#D9448F',
  vehicles: '#2B6FC2',
};

const FIRST = Object.keys(THEMES.heroes); // the gallery begins with them; all others follow by number

const numberOf = name => NUMBERED.indexOf(name) + 1;
const placeOf = name => (FIRST.includes(name) ? FIRST.indexOf(name) + 1 : FIRST.length + numberOf(name));
const section = (name, sheet) =>
  `<section id="${numberOf(name)}" priority="${placeOf(name)}" name="card" spritesheet_id="${sheet}" width="222" height="250">` +
  `<image name="pic_${numberOf(name)}" spritesheet_id="${sheet}" width="192" height="192"/></section>`;

module.exports = kit => {
  kit.addData(`<game><scenes><coloring_scene><paint_images>
    ${NUMBERED.map(name => `<image file="coloring/${name}.png" width="750" height="750"/>`).join('')}
  </paint_images></coloring_scene></scenes></game>`);
  for (const [theme, peg] of Object.entries(PEGS)) {
    const scenes = THEMES[theme],
      sheet = `pages_${theme}`,
      cards = { card: { svg: sheetOnLine(peg), w: 222, h: 250 } };
    for (const [name, scene] of Object.entries(scenes)) {
      const number = numberOf(name);
      if (!number) throw Error(`${name} has no number yet: add it at the end of content/pages/numbers.js`);
      kit.page(`global/coloring/${name}`, { number, scene });
      cards[`pic_${number}`] = { scene };
    }
    kit.cards(`global/spritesheets/${sheet}`, cards);
    kit.addData(`<game><scenes><image_selection_scene>
      <spritesheets><spritesheet id="${sheet}" path="spritesheets/${sheet}"/></spritesheets>
      <app_sections>${Object.keys(scenes)
        .map(name => section(name, sheet))
        .join('')}</app_sections>
    </image_selection_scene></scenes></game>`);
  }
};
