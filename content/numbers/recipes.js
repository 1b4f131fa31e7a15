// The colour-by-number pictures: each as a file, one pixel a cell, and all of them in the atlas of the chooser.
const { INK, CANDY, PAPER, EMPTY, rect, circle, faint, group, ink } = require('../../tools/contentkit/drawing/recipes');
const { word } = require('../look/parts');
const { each } = require('../look/pen');
const { drawn, daily } = require('./pictures');
const library = require('./library'),
  calendar = require('./calendar');

module.exports = kit => {
  const gallery = { ...CARDS };
  const add = (category, name, numbered) => {
    if (gallery[name]) throw Error(`There are two pictures called ${name}`);
    gallery[name] = numbered;
    kit.numbers(`global/numbers/${category}/${name}`, numbered);
  };
  for (const [category, pictures] of Object.entries(library))
    for (const [name, row] of Object.entries(pictures)) add(category, name, drawn(...row));
  Object.values(calendar)
    .flat()
    .forEach((row, day) => add('cat_new', `daily_${day + 1}`, daily(row)));
  kit.cards('global/spritesheets/numbers', gallery);
  kit.addData(`<game><scenes><pixel_level_selection>
    <categories>
      <category name="cat_new" prefix="daily_" type="daily" start_date="1.1.2026"/>
      ${each(Object.entries(library), listed)}
    </categories>
  </pixel_level_selection></scenes></game>`);
};

const listed = (category, pictures) =>
  `<category name="${category}" prefix="${category}_">` +
  `${each(Object.keys(pictures), name => `<image name="${name}"/>`)}</category>`;

const CARDS = {
  card: {
    svg: faint(0.18, rect(6, 10, 212, 212, 16, INK)) + ink(rect(5, 5, 212, 212, 16, PAPER), { inner: 0, form: false }),
    w: 222,
    h: 222,
  }, // a picture lies in its very middle
  question_mark: { svg: rect(0, 0, 192, 192, 12, CANDY.grape[2]) + word('?', 96, 146, 150), w: 192, h: 192 },
  loading_circle: {
    svg: Array.from({ length: 8 }, (_, i) =>
      group(
        `rotate(${i * 45} 48 48)`,
        circle(48, 14, 6 + i * 0.6, [EMPTY, ...Object.values(CANDY).map(([face]) => face)][i]),
      ),
    ).join(''),
    w: 96,
    h: 96,
  },
};
module.exports.CARDS = CARDS;
