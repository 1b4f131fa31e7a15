// Popups of the whole app: settings, languages, rating, the shop, videos for coins, and a present a day.
const { INK, CANDY, circle, rect, stroke, group, faint, ink } = require('../../tools/contentkit/drawing/recipes');
const { word, sign, button, board, coin, clapper, forVideo, star, wheel } = require('../look/parts');
const { CHERRY, PINK, MANGO, BUTTER, LEAF, MINT, SKY, GRAPE, lighter } = require('../look/pen');
const { pen, steps, each, within, twinkle } = require('../look/pen');
const { HATS } = require('../look/wardrobe');
const { SUN, named, closeButton } = require('../look/sets');
const { pale, paintedBoard, tint, rays, sunshine, lawn } = require('../popups/boards');
const { standing, peeking, companyOnTop } = require('../popups/boards');
const { heart, note, coinHeap } = require('../popups/props');
const { LANGUAGES, text } = require('../words/texts');
const { wordsIn } = require('../words/words');
const FLAGS = require('../shared/flags');

module.exports = kit => {
  kit.atlas('global/spritesheets/settings', SETTINGS);
  kit.atlas('global/spritesheets/languages', LANGUAGES_POPUP);
  kit.addData(
    `<game><scenes><new_start_scene><language_dialog_positioner>${LANGUAGES.map(flagPlace).join('')}</language_dialog_positioner></new_start_scene></scenes></game>`,
  );
  for (const language of LANGUAGES) kit.atlas(`${language}/spritesheets/rate_us`, ratingIn(language));
  kit.atlas('global/spritesheets/shop', SHOP);
  kit.atlas('global/spritesheets/watch_video', WATCH_VIDEO);
  kit.atlas('global/spritesheets/daily_bonus', DAILY_BONUS);
};

// ---------- settings; the switches are those of the home scene. A slider draws its knob half as large again ----------
const SETTINGS = {
  board: paintedBoard(616, 504, rect(40, 114, 536, 132, 36, pale(SKY)) + rect(40, 254, 536, 132, 36, pale(MANGO))),
  guide: companyOnTop(
    { arms: [34, 112], tilt: -5 },
    ['chick', { mood: 'giggle' }],
    ['cat', { mood: 'calm', blink: true }],
    note(pen(40, 130, 0.7, -14), SKY) + note(pen(150, 108, 0.55, 10), PINK),
  ),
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
  board: paintedBoard(616, 674, tint(pale(SKY, 0.86)) + lawn(590)),
  guide: companyOnTop(
    { mood: 'laughing', arms: [108, 108] },
    ['panda', { mood: 'laughing' }],
    ['fox', { mood: 'wink' }],
  ),
  choose_flag: { svg: ink(rect(4, 4, 176, 176, 34, '#BFE9A8'), { line: 5, inner: 0 }), w: 186, h: 190 },
  ...named(
    LANGUAGES.map(language => ({
      ['flag_' + language]: {
        svg:
          group('translate(4 4)', FLAGS[language].svg) +
          wordsIn(text('own_name', language), 8, 124, 152, 36, { most: 30 }),
        w: 168,
        h: 168,
      },
    })),
  ),
};

// Two in the first row, then up to three; each row lies in the middle
function flagPlace(language, i) {
  const place = i < 2 ? i : i + 1,
    row = Math.floor(place / 3),
    inRow = row === 0 ? 2 : Math.min(3, LANGUAGES.length + 1 - 3 * row);
  if (row > 2) throw new Error(`The board of languages has no room for the flag of "${language}"`);
  const x = 384 + 190 * ((place % 3) - (inRow - 1) / 2),
    y = 558 + 194 * row;
  return `<object name="flag_${language}" x="${x}" y="${y}" width="168" height="168"/>`;
}

// ---------- rating: small stars on a long board; then words ----------
const hugging = {
  mood: 'laughing',
  tilt: -7,
  front: true,
  arms: [
    [-78, -190],
    [78, -190],
  ],
  holds: [draw => heart(draw.on(78, 6, 1.9))],
};
const listeners =
  peeking(120, 352, 0.22, 'panda', { mood: 'calm', gaze: [0.5, -1] }) +
  peeking(550, 352, 0.22, 'chick', { mood: 'calm', gaze: [-0.5, -1] });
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
        standing(118, 226, 0.29, 'bear', hugging) +
        wordsIn(text('do_you_like_it', language), 204, 52, 388, 72),
      w: 653,
      h: 284,
    },
    ...named([1, 2, 3, 4, 5].map(i => ({ ['star_' + i]: unlit }))),
    star_on: { svg: star(29.5, 26, 42), w: 59, h: 56 },
    exit_pop_up: leave,
    feedback_pop_up: {
      svg:
        board(7, 5, 652, 370) + listeners + wordsIn(text('what_is_missing', language), 44, 28, 560, 48, { most: 40 }),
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
  // the chosen one stays pressed
  const draw = (face, state) => ({ svg: button(2, 2, TAB.w - 6, TAB.h - 10, face, picture, { state }), ...TAB });
  return [draw('paper', 'rest'), draw(colour, 'pressed')];
}
const offer = (type, picture, amount) =>
  forVideo(`rewarded_video_${type}_${amount}`, film => ({
    svg: button(
      2,
      2,
      514,
      176,
      'sky',
      (x, y) =>
        picture(x - 180, y) +
        word('+' + amount, x - 40, y + 27, 78, { fill: SUN }) +
        film(x + 112, y + 4, 104, x + 202, y + 2, 72),
    ),
    w: 520,
    h: 192,
  }));
const [COINS_OFF, COINS_ON] = tab('mango', (x, y) => coin(x, y, 88)),
  [SPINS_OFF, SPINS_ON] = tab('grape', (x, y) => wheel(x, y, 90));
const SHOP = {
  board: paintedBoard(
    656,
    734,
    steps(8, 656, 128, x => rect(x, 0, 64, 734, 0, pale(PINK, 0.84))),
  ),
  guide: companyOnTop(
    { arms: [34, 70], tilt: 4, gaze: [0, 0.8] },
    ['raccoon', { hat: HATS.cap }],
    ['hamster', { mood: 'wink' }],
  ),
  coins_1: COINS_OFF,
  coins_2: COINS_ON,
  spins_1: SPINS_OFF,
  spins_2: SPINS_ON,
  ...offer('coins', (x, y) => coinHeap(x, y + 16, 70, 3), 30),
  ...offer('coins', (x, y) => coinHeap(x, y + 26, 54, 6), 50),
  ...offer('spins', (x, y) => wheel(x, y, 118), 1),
  ...offer('spins', (x, y) => wheel(x + 22, y - 18, 92) + wheel(x - 18, y + 16, 92), 2),
  effect_rewarded_video_spins_1: { svg: wheel(110, 110, 200), w: 220, h: 220 },
  effect_rewarded_video_spins_2: { svg: wheel(110, 110, 200), w: 220, h: 220 },
  exit: closeButton(),
};

// ---------- a video for coins ----------
const watching = (name, mood) =>
  paintedBoard(
    616,
    554,
    tint(pale(SKY, 0.76)) + lawn(430),
    standing(146, 484, 0.35, name, { mood, gaze: [1, 0], tilt: 6, arms: [40, 96], tail: false }),
  );
const WATCH_VIDEO = {
  place_1: watching('panda', 'laughing'),
  place_2: watching('hamster', 'wink'),
  radiant_circle: { svg: faint(0.8, rays(150, 150, BUTTER, 148)), w: 300, h: 300 },
  ...named(
    [10, 20, 30].map(amount => ({
      ['reward_' + amount]: {
        svg: coin(92, 94, 168) + word('+' + amount, 282, 132, 120, { fill: SUN }),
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
  exit: closeButton(),
};

// ---------- seven days; the pictures of a cell lie on each other ----------
const CELL = { w: 190, h: 206 },
  WIDE = { w: 602, h: 206 };
const paper = ({ w, h }, fill, line, painting = '') => ({
  svg:
    ink(rect(6, 6, w - 13, h - 16, 30, fill), { line, inner: 0 }) +
    within(rect(11, 11, w - 27, h - 30, 26, INK), painting),
  w,
  h,
});
const today = size => paper(size, BUTTER, 6, rays(size.w / 2, 100, lighter(BUTTER)));
const numbered = (day, size) => ({
  svg: ink(circle(34, 34, 22, CANDY.grape[0]), { line: 4, inner: 0 }) + word(day, 34, 45, 30, { line: 0 }),
  ...size,
});
// An open box of that width round x, with what it is worth on its front
const box = (x, w, colour, coins) =>
  pen(x, 0)(rect(-w / 2, 116, w, 68, 14, colour), rect(-w / 2, 116, w, 12, 0, lighter(colour))) +
  coin(x - 40, 154, 50) +
  word(coins, x + 26, 171, 48);
// A friend looks out of each: its name, the colour of its box, the coins
const PRESENTS = [
  ['frog', CHERRY, 5],
  ['hamster', SKY, 10],
  ['raccoon', PINK, 10],
  ['panda', LEAF, 15],
  ['cat', GRAPE, 15],
  ['penguin', MINT, 20],
];
const present = ([name, colour, coins], day) => ({
  svg:
    box(94, 148, colour, coins) +
    peeking(104, 116, 0.28, name, { mood: day % 2 ? 'glad' : 'laughing', tilt: day % 2 ? -5 : 5 }),
  ...CELL,
});
// prettier-ignore
const TWINKLES = [[84, 84, 12], [204, 50, 11], [400, 46, 14], [540, 60, 11]];
const lastPresent = {
  svg:
    each(TWINKLES, (x, y, r) => twinkle(x, y, r)) +
    coinHeap(122, 152, 62, 6) +
    coinHeap(478, 152, 62, 6) +
    box(300, 180, CHERRY, 50) +
    peeking(300, 116, 0.3, 'bear', { mood: 'giggle' }),
  ...WIDE,
};
const DAILY_BONUS = {
  board: paintedBoard(688, 834, sunshine(344, 0)),
  guide: companyOnTop(
    { mood: 'laughing', arms: [108, 108] },
    ['rabbit', { mood: 'giggle' }],
    ['fox', { mood: 'laughing' }],
  ),
  cell: paper(CELL, '#E9E4F1', 4),
  cell_today: today(CELL),
  wide: paper(WIDE, '#E9E4F1', 4),
  wide_today: today(WIDE),
  ...named(
    [...PRESENTS.map(present), lastPresent].map(({ svg, ...size }, i) => ({
      ['number_' + (i + 1)]: numbered(i + 1, size),
      ['present_' + (i + 1)]: { svg, ...size },
    })),
  ),
  spin: { svg: wheel(40, 40, 72), w: 80, h: 80 },
};
