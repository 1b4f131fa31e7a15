// Popups of the whole app: settings, languages, rating, the shop, videos for coins, and a present a day.
const {
  INK,
  PAPER,
  CANDY,
  circle,
  rect,
  stroke,
  path,
  group,
  faint,
  ink,
  pic,
} = require('../../tools/contentkit/drawing/recipes');
const { word, sign, signed, button, board, coin, clapper, star, wheel } = require('../look/parts');
const { guide, friend } = require('../look/figures');
const { LANGUAGES, text } = require('../words/texts');
const { wordsIn } = require('../words/words');
const FLAGS = require('../shared/flags');

const named = entries => Object.assign({}, ...entries);
const onTop = pose => ({ svg: guide(150, 300, 1, pose), w: 300, h: 316 }); // stands on the upper edge of a board
const close = { svg: button(2, 2, 107, 115, 'cherry', signed('no')), w: 113, h: 126 };

module.exports = kit => {
  kit.atlas('global/spritesheets/settings', SETTINGS);
  kit.atlas('global/spritesheets/languages', LANGUAGES_POPUP);
  for (const language of LANGUAGES) kit.atlas(`${language}/spritesheets/rate_us`, ratingIn(language));
  kit.atlas('global/spritesheets/shop', SHOP);
  kit.atlas('global/spritesheets/watch_video', WATCH_VIDEO);
  kit.atlas('global/spritesheets/daily_bonus', DAILY_BONUS);
};

// ---------- settings; the switches are those of the home scene. A slider draws its knob half as large again ----------
const SETTINGS = {
  board: { svg: board(8, 8, 600, 470, { r: 56 }), w: 616, h: 504 },
  guide: onTop({ left: 'hip', right: 'up' }),
  volume_line: {
    svg:
      `<rect x="3" y="3" width="294" height="30" rx="15" fill="#E4DCEE" stroke="${INK}" stroke-width="5"/>` +
      faint(0.7, stroke('M20 13H280', '#fff', 5)),
    w: 300,
    h: 36,
  },
  volume_dot: { svg: ink(circle(28, 28, 24, CANDY.grape[0]), { line: 4, inner: 0 }), w: 56, h: 58 },
  spins_and_coins_shop: {
    svg: button(2, 2, 216, 156, 'leaf', (x, y) => coin(x - 44, y + 4, 92) + wheel(x + 50, y + 2, 92)),
    w: 222,
    h: 170,
  },
};

// ---------- languages: a flag, and what the language calls itself ----------
const LANGUAGES_POPUP = {
  board: { svg: board(8, 8, 600, 640, { r: 56 }), w: 616, h: 674 },
  guide: onTop({ left: 'up', right: 'up' }),
  choose_flag: { svg: ink(rect(4, 4, 176, 176, 34, '#BFE9A8'), { line: 5, inner: 0 }), w: 186, h: 190 },
  ...named(
    LANGUAGES.map(language => ({
      ['flag_' + language]: {
        svg:
          group('translate(4 4)', FLAGS[language].svg) +
          wordsIn(text('own_name', language), 2, 124, 164, 36, { most: 30 }),
        w: 168,
        h: 168,
      },
    })),
  ),
};

// ---------- rating: small stars on a long board; then words ----------
function ratingIn(language) {
  const unlit = { svg: star(29.5, 26, 42, false), w: 59, h: 56 };
  const leave = {
    svg: ink(rect(3, 3, 33, 34, 12, CANDY.cherry[0]), { line: 4, inner: 0 }) + sign('no', 19.5, 20, 26, { lip: 1 }),
    w: 39,
    h: 41,
  };
  return {
    pop_up: {
      svg:
        board(7, 5, 636, 252) +
        friend('bear', 116, 232, 0.84, { left: 'hip', right: 'out' }) +
        wordsIn(text('do_you_like_it', language), 200, 48, 404, 76),
      w: 653,
      h: 284,
    },
    ...named([1, 2, 3, 4, 5].map(i => ({ ['star_' + i]: unlit }))),
    star_on: { svg: star(29.5, 26, 42), w: 59, h: 56 },
    exit_pop_up: leave,
    feedback_pop_up: {
      svg: board(7, 5, 652, 370) + wordsIn(text('what_is_missing', language), 44, 28, 560, 48, { most: 40 }),
      w: 670,
      h: 400,
    },
    text_area: {
      svg: `<rect x="3" y="3" width="590" height="197" rx="22" fill="#FFFFFF" stroke="${INK}" stroke-width="5"/>`,
      w: 596,
      h: 203,
    },
    response_bg: { svg: ink(rect(3, 3, 239, 49, 24, CANDY.leaf[1]), { line: 4, inner: 0 }), w: 245, h: 57 },
    submit: {
      svg: button(
        2,
        0,
        209,
        74,
        'leaf',
        (x, y) => wordsIn(text('send', language), x - 92, y - 26, 184, 52, { most: 40 }),
        { r: 26 },
      ),
      w: 213,
      h: 77,
    },
  };
}

// ---------- the shop: two tabs, and on each what a video is worth ----------
const TAB = { w: 270, h: 128 };
function tab(colour, picture) {
  // at rest and chosen
  const draw = (face, state) => ({ svg: button(2, 2, TAB.w - 6, TAB.h - 10, face, picture, { state }), ...TAB });
  return [draw(colour, 'off'), draw(colour, 'rest')];
}
const offer = (colour, picture, amount) => ({
  svg: button(
    2,
    2,
    514,
    176,
    colour,
    (x, y) =>
      picture(x - 184, y, 118) +
      word('+' + amount, x - 40, y + 27, 78, { fill: '#FFCB3D' }) +
      clapper(x + 112, y + 4, 104) +
      sign('play', x + 202, y + 2, 72),
  ),
  w: 520,
  h: 192,
});
const [COINS_OFF, COINS_ON] = tab('mango', (x, y) => coin(x, y, 88)),
  [SPINS_OFF, SPINS_ON] = tab('grape', (x, y) => wheel(x, y, 90));
const SHOP = {
  board: { svg: board(8, 8, 640, 700, { r: 56 }), w: 656, h: 734 },
  guide: onTop({ left: 'hip', right: 'out' }),
  coins_1: COINS_OFF,
  coins_2: COINS_ON,
  spins_1: SPINS_OFF,
  spins_2: SPINS_ON,
  rewarded_video_coins_30: offer('sky', coin, 30),
  rewarded_video_coins_50: offer('sky', coin, 50),
  rewarded_video_spins_1: offer('sky', wheel, 1),
  rewarded_video_spins_2: offer('sky', wheel, 2),
  effect_rewarded_video_spins_1: { svg: wheel(110, 110, 200), w: 220, h: 220 },
  effect_rewarded_video_spins_2: { svg: wheel(110, 110, 200), w: 220, h: 220 },
  exit: close,
};

// ---------- a video for coins ----------
const RAYS = Array.from({ length: 12 }, (_, i) =>
  group(`rotate(${i * 30})`, path('M0 0L-40 -300L40 -300Z', '#FFE27A')),
).join('');
const watching = (name, pose) => ({
  svg: board(8, 8, 600, 520, { r: 56 }) + friend(name, 124, 480, 0.9, pose),
  w: 616,
  h: 554,
});
const WATCH_VIDEO = {
  place_1: watching('panda', { left: 'hip', right: 'up' }),
  place_2: watching('rabbit-face', { left: 'up', right: 'up' }),
  radiant_circle: { svg: group('translate(150 150) scale(.5)', faint(0.8, RAYS)), w: 300, h: 300 },
  ...named(
    [10, 20, 30].map(amount => ({
      ['reward_' + amount]: {
        svg: coin(92, 94, 168) + word('+' + amount, 282, 132, 120, { fill: '#FFCB3D' }),
        w: 400,
        h: 192,
      },
    })),
  ),
  watch_video_btn: {
    svg: button(2, 2, 272, 196, 'leaf', (x, y) => clapper(x - 56, y, 116) + sign('play', x + 68, y, 108)),
    w: 278,
    h: 210,
  },
  exit: close,
};

// ---------- seven days; the pictures of a cell lie on each other ----------
const CELL = { w: 190, h: 206 },
  WIDE = { w: 602, h: 206 };
const paper = ({ w, h }, fill, line) => ({ svg: ink(rect(4, 4, w - 10, h - 14, 30, fill), { line, inner: 0 }), w, h });
const numbered = (day, size) => ({
  svg: ink(circle(34, 34, 22, CANDY.grape[0]), { line: 4, inner: 0 }) + word(day, 34, 45, 30, { line: 0 }),
  ...size,
});
const PRESENTS = [5, 10, 10, 15, 15, 20, 50];
const DAILY_BONUS = {
  board: { svg: board(8, 8, 672, 800, { r: 56 }), w: 688, h: 834 },
  guide: onTop({ left: 'up', right: 'up' }),
  cell: paper(CELL, '#E9E4F1', 4),
  cell_today: paper(CELL, '#FFE27A', 6),
  wide: paper(WIDE, '#E9E4F1', 4),
  wide_today: paper(WIDE, '#FFE27A', 6),
  ...named(
    PRESENTS.map((coins, i) => ({
      ['number_' + (i + 1)]: numbered(i + 1, i < 6 ? CELL : WIDE),
      ['present_' + (i + 1)]:
        i < 6
          ? { svg: coin(95, 80, 92) + word('+' + coins, 95, 176, 54, { fill: '#FFCB3D' }), ...CELL }
          : {
              svg:
                pic('wrapped-gift', 160, 98, 140) +
                coin(290, 100, 112) +
                word('+' + coins, 446, 132, 104, { fill: '#FFCB3D' }),
              ...WIDE,
            },
    })),
  ),
  spin: { svg: wheel(40, 40, 72), w: 80, h: 80 },
};
