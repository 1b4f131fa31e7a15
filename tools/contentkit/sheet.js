// Shows colouring pages, empty and coloured, and colour-by-number pictures while they are being drawn, with what is wrong with them:
//
//   node tools/contentkit/sheet.js 'bear|garden' bears.png      every page and picture whose path contains bear or garden
//   node tools/contentkit/sheet.js 'bear|garden' bears.png 3    the same in three columns, and so twice as large
const fs = require('fs'),
  { join } = require('path');
const { INK, svg, rect } = require('./drawing/recipes');
const { png } = require('./drawing/render');
const { readRecipeFile } = require('./recipeFiles');

const CONTENT = join(__dirname, '../../content'),
  FOLDERS = ['pages', 'numbers'];
const [pattern, file, columns = 6] = process.argv.slice(2);
const COLUMNS = Number(columns),
  SIZE = Math.min(750, 1800 / COLUMNS),
  GAP = 10,
  LABEL = 22;

async function sheet(pattern) {
  const recipes = FOLDERS.flatMap(
    folder => readRecipeFile(join(CONTENT, folder, 'recipes.js'), CONTENT).recipes,
  ).filter(({ kind, path }) => /^(page|numbers)$/.test(kind) && pattern.test(path));
  const heights = recipes.map(({ kind }) => LABEL + SIZE * (kind === 'page' ? 2 : 1) + GAP);
  let body = '',
    y = GAP;
  for (let first = 0; first < recipes.length; first += COLUMNS) {
    for (const [column, { kind, path, inputs }] of recipes.slice(first, first + COLUMNS).entries()) {
      const x = GAP + column * (SIZE + GAP),
        { pictures, faults } = await require(`./makers/${kind}`).preview(JSON.parse(inputs));
      body +=
        `<text x="${x}" y="${y + 15}" font-size="15" fill="${faults.length ? '#C93A5B' : INK}">${path.split('/').pop()}</text>` +
        pictures
          .map(
            (picture, i) =>
              `<image x="${x}" y="${y + LABEL + i * SIZE}" width="${SIZE}" height="${SIZE}" image-rendering="${kind === 'page' ? 'auto' : 'optimizeSpeed'}" href="data:image/png;base64,${picture.toString('base64')}"/>`,
          )
          .join('');
      if (faults.length) console.log(`${path} ${faults.join('; ')}`);
    }
    y += Math.max(...heights.slice(first, first + COLUMNS));
  }
  const width = GAP + COLUMNS * (SIZE + GAP);
  return png(svg(rect(0, 0, width, y, 0, '#DDF1EC') + body, 0, 0, width, y));
}

sheet(RegExp(pattern)).then(picture => fs.writeFileSync(file, picture));
