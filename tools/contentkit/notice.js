// NOTICE: whose work went into the package, and under which licence. Read from the installed packages.
const fs = require('fs'),
  { dirname, join } = require('path');
const { SOUNDFONT } = require('./sound/player');

const PACKAGES = { '@iconify-json/fluent-emoji-flat': 'Drawings', '@expo-google-fonts/nunito': 'Letters and digits' };

function notice({ hasSounds }) {
  const parts = Object.entries(PACKAGES).map(([name, what]) => {
    const folder = dirname(require.resolve(name + '/package.json')),
      { version } = require(name + '/package.json');
    return section(`${what}: ${name} ${version}`, licence(name, folder));
  });
  if (hasSounds)
    parts.push(
      section(
        `Instruments: ${SOUNDFONT.package}`,
        fs.readFileSync(`/usr/share/doc/${SOUNDFONT.package}/copyright`, 'utf8'),
      ),
    );
  return 'The pictures and sounds of this app contain work of others.\n' + parts.join('');
}
const section = (title, text) => `\n${'-'.repeat(80)}\n\n${title}\n\n${text.trim()}\n`;

function licence(name, folder) {
  const own = ['LICENSE_FONT', 'LICENSE'].map(file => join(folder, file)).find(fs.existsSync);
  if (own) return fs.readFileSync(own, 'utf8');
  const { author, license } = require(name + '/info.json'); // icon sets name their licence and leave its text out
  return (
    `Copyright (c) ${author.name}, ${author.url}\n${license.title}, ${license.url}\n\n` +
    fs.readFileSync(join(__dirname, 'licences', license.spdx + '.txt'), 'utf8')
  );
}

module.exports = { notice };
