// The maker's other apps: the popup, the banner, and the cards in the gallery of plain_home.
const { INK, PAPER, CANDY, rect } = require('../../tools/contentkit/drawing/recipes');
const { button, board, plank, sheetOnLine, heart } = require('../look/parts');
const { pen, put, each } = require('../look/pen');
const { head } = require('../look/cast');
const { closeButton } = require('../look/sets');
const { LANGUAGES, text } = require('../words/texts');
const { wordsIn } = require('../words/words');
const { APPS, icons } = require('./icons');
const { PROMOTED, poster, banner, download } = require('./posters');

const TO_THE_STORE = ['Get the app', 'Zur App', 'Ver la app', 'Voir l’appli', 'Naar de app', 'Ver a app', 'Скачать'];

module.exports = kit => {
  const apps = Object.keys(APPS);
  kit.picture('global/varnok_ads_popup/more_apps', { svg: button(0, 0, 115, 115, 'sky', tiles), w: 118, h: 124 });
  kit.atlas('global/varnok_ads_popup/more_apps_1', {
    // Shown half as large again: it is plain, and is loaded while the canvas still is
    all_apps_pop_up_bg: { svg: put(0, 0, 2 / 3, 0, board(4, 30, 712, 1156, { rim: 14 })), w: 482, h: 802 },
    all_apps_pop_up_title: { svg: title(), w: 444, h: 97 },
    exit: closeButton(96, 96),
    ...icons(apps.slice(0, 4)),
  });
  kit.atlas('global/varnok_ads_popup/more_apps_2', icons(apps.slice(4)));
  kit.atlas('global/spritesheets/google_play_badges', badges(1));
  for (const app of Object.keys(PROMOTED)) {
    kit.picture(`global/varnok_ads_popup/${app}`, poster(app));
    kit.picture(`global/varnok_banner/${app}_1`, banner(app, false));
    kit.picture(`global/varnok_banner/${app}_2`, banner(app, true));
  }
  kit.atlas('global/spritesheets/varnok_ads', {
    card: { svg: sheetOnLine(CANDY.leaf[0]) + rect(15, 29, 192, 192, 10, PAPER), w: 222, h: 250 },
    varnok_ad: { svg: tiles(88, 88, 200), w: 176, h: 176 },
    ...icons(apps.filter(app => /^(coloring|jigsaw)_/.test(app))),
    ...badges(0.4),
  });
};

// Four small apps
const tiles = (x, y, size) =>
  put(
    x,
    y,
    size / 104,
    0,
    each(
      [
        [-34, -34, CANDY.cherry[0]],
        [2, -34, CANDY.sun[0]],
        [-34, 2, CANDY.leaf[0]],
        [2, 2, PAPER],
      ],
      (left, top, colour) => rect(left, top, 32, 32, 10, INK) + rect(left + 4, top + 4, 24, 24, 7, colour),
    ),
  );

// More from the same friends, said without a word
const title = () =>
  plank(6, 5, 432, 78, { grain: false }) +
  tiles(222, 44, 88) +
  head(pen(66, 49, 0.17, -8), 'bear', { mood: 'laughing' }) +
  head(pen(378, 51, 0.17, 8), 'cat', { mood: 'wink' }) +
  heart(146, 44, 40, true, { line: 4 }) +
  heart(298, 44, 40, true, { line: 4 });

function badges(scale) {
  const badge = language =>
    rect(2, 4, 401, 112, 30, PAPER) +
    rect(7, 9, 391, 102, 25, INK) +
    download(62, 60) +
    wordsIn(text(TO_THE_STORE, language), 104, 28, 272, 58, { most: 46 });
  return Object.fromEntries(
    LANGUAGES.map(language => [
      `google_play_badge_${language}`,
      { svg: put(0, 0, scale, 0, badge(language)), w: 405 * scale, h: 120 * scale },
    ]),
  );
}
