// Shows what one folder draws, with names, without making the package:
//
//   node tools/contentkit/show.js content/games/rockets sheet.png         all its pictures; figures in their motions
//   node tools/contentkit/show.js content/games/rockets sheet.png 'moon'  those whose path or name matches, as in 'moon|star'
//
// In place of a folder it takes any file that is written like a recipes.js. What it has drawn, the build need not draw again.
const fs = require('fs'),
  os = require('os'),
  { basename, join, resolve } = require('path');
const { keepSteps } = require('./cache');
const { withCrew } = require('./crew');
const { readRecipeFile, complain } = require('./recipeFiles');
const { contactSheet } = require('./drawing/contactSheet');
const { posed } = require('./drawing/posing');
const { drawn, isDrawn } = require('./drawing/trimmed');

const MOMENTS = 6; // of each motion

// By kind of recipe: [name, picture, whether it starts a row]
const SHOWN = {
  atlas: pictures => Object.entries(pictures),
  picture: (picture, name) => [[name, picture]],
  particles: ({ picture }, name) => [[name, picture]],
  figure: (figure, name) =>
    Object.entries(figure.motions).flatMap(([motion, { seconds }]) =>
      Array.from({ length: MOMENTS }, (_, i) => {
        const svg = posed(figure, motion, (seconds * (i + 0.5)) / MOMENTS);
        return [`${name} ${motion} ${i + 1}`, { ...figure.field, svg }, i === 0];
      }),
    ),
};

async function show(source, pattern) {
  const file = fs.realpathSync(source.endsWith('.js') ? source : join(source, 'recipes.js')),
    { recipes } = readRecipeFile(file, join(__dirname, '../../content'));
  const isFirst = new Set(recipes.map(({ path }) => path.replace(/^(?!global)\w+/, 'en'))); // one language will do
  const wanted = recipes
    .filter(({ kind, path }) => SHOWN[kind] && isFirst.has(path))
    .flatMap(({ kind, path, inputs, where }) =>
      SHOWN[kind](JSON.parse(inputs), basename(path))
        .filter(([name]) => pattern.test(path) || pattern.test(name))
        .map(([name, picture, startsRow]) => ({ name, picture, startsRow, where })),
    );
  if (!wanted.length) throw Object.assign(Error('There is no such picture'), { where: source });
  await withCrew(os.cpus().length, crew =>
    Promise.all(wanted.filter(({ picture }) => !isDrawn(picture)).map(one => drawAhead(one, crew))),
  );
  return contactSheet(
    await Promise.all(wanted.map(async one => ({ ...one, ...untrimmed(await drawn(one.picture)) }))),
    wanted.length > 1 ? 800 : 1580,
  );
}

const drawAhead = ({ name, picture, where }, crew) =>
  crew
    .do('draw', 'atlas', picture)
    .catch(error => Promise.reject(Object.assign(Error(`${name}: ${error.message}`), { where })));

function untrimmed({ left, top, width, height, data, whole }) {
  const all = Buffer.alloc(whole.width * whole.height * 4);
  for (let row = 0; row < height; row++)
    data.copy(all, ((top + row) * whole.width + left) * 4, row * width * 4, (row + 1) * width * 4);
  return { ...whole, data: all };
}

const [source, sheet, pattern = ''] = process.argv.slice(2);
if (!sheet?.endsWith('.png')) {
  console.error('Usage: node show.js FOLDER SHEET.png [PATTERN]');
  process.exit(2);
}
keepSteps();
show(resolve(source), RegExp(pattern)).then(picture => fs.writeFileSync(sheet, picture), complain);
