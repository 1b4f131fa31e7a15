// The colouring pages, a file a theme. data.xml gives each page the number under which a child's painting is kept.
const fs = require('fs'), { join } = require('path');

const THEMES = join(__dirname, 'themes');

module.exports = kit => {
  for (const theme of fs.readdirSync(THEMES))
    for (const [name, scene] of Object.entries(require(join(THEMES, theme)))) kit.page(`global/coloring/${name}`, scene);
};
