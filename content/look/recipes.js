// What many screens share: buttons, boards, counters, and the land behind them.
const { CANDY } = require('../../tools/contentkit/drawing/recipes');
const {
  word,
  signed,
  TOOLS,
  button,
  board,
  plank,
  star,
  heart,
  coin,
  track,
  filling,
  knob,
  toggle,
  dots,
  badge,
  bubble,
} = require('./parts');
const { MARGIN, meadow, pond, tuft, bloom, ripple, lilyPad, reed } = require('./places');

const named = entries => Object.assign({}, ...entries);

module.exports = kit => {
  kit.atlas(
    'global/spritesheets/buttons',
    named(Object.entries(BUTTONS).map(([name, [colour, icon]]) => states(name, colour, icon))),
  );
  kit.atlas('global/spritesheets/boards', BOARDS);
  kit.atlas('global/spritesheets/counters', {
    ...COUNTERS,
    ...digits('num_', '#FFFFFF'),
    ...digits('sun_', CANDY.sun[0]),
  });
  for (const [name, svg] of Object.entries(LANDS))
    kit.picture(`global/backgrounds/${name}`, {
      svg,
      x: -MARGIN,
      y: -MARGIN,
      w: 768 + 2 * MARGIN,
      h: 1280 + 2 * MARGIN,
      jpg: true,
    });
};

// ---------- buttons: back, back_pressed, back_off … ----------
const BUTTONS = {
  // cherry leaves or pauses, leaf goes on, mango turns pages, undoes, repeats; sky and grape hold tools
  back: ['cherry', signed('back')],
  home: ['cherry', signed('home')],
  pause: ['cherry', signed('pause')],
  no: ['cherry', signed('no')],
  play: ['leaf', signed('play')],
  next: ['leaf', signed('next')],
  yes: ['leaf', signed('yes')],
  undo: ['mango', signed('undo')],
  again: ['mango', signed('again')],
  page_back: ['mango', signed('back')],
  page_next: ['mango', signed('next')],
  brush: ['sky', TOOLS.brush],
  sponge: ['sky', TOOLS.sponge],
  camera: ['sky', TOOLS.camera],
  wand: ['grape', TOOLS.wand],
  lens: ['grape', TOOLS.lens],
  splash: ['grape', TOOLS.splash],
};
function states(name, colour, icon) {
  const draw = state => ({ svg: button(0, 0, 115, 115, colour, icon, { state }), w: 118, h: 124 });
  return { [name]: draw('rest'), [name + '_pressed']: draw('pressed'), [name + '_off']: draw('off') };
}

// ---------- boards ----------
const BOARDS = {
  popup: { svg: board(8, 8, 600, 500, { r: 56 }), w: 616, h: 534 },
  card: { svg: board(8, 8, 330, 190), w: 346, h: 224 },
  sign: { svg: plank(8, 8, 330, 110), w: 346, h: 132 },
  shelf: { svg: plank(-40, 8, 1168, 260, { r: 30 }), w: 768 + 2 * MARGIN, h: 220 }, // as wide as a tablet; its lower edge lies below the screen
  end_piece: { svg: plank(8, -60, 200, 214, { grain: false }), w: 216, h: 172 }, // hangs from the upper edge
  bubble: { svg: bubble(48, 8, 428, 140), w: 484, h: 156 },
};

// ---------- counters and controls ----------
const BAR = { w: 330, h: 40 };
const COUNTERS = {
  star: { svg: star(50, 50, 82), w: 100, h: 100 },
  star_empty: { svg: star(50, 50, 82, false), w: 100, h: 100 },
  heart: { svg: heart(46, 46, 76), w: 92, h: 92 },
  heart_empty: { svg: heart(46, 46, 76, false), w: 92, h: 92 },
  coin: { svg: coin(56, 56, 112), w: 112, h: 112 },
  badge: { svg: badge(27, 27, ''), w: 54, h: 54 },
  page: { svg: dots(18, 18, 1, -1), w: 36, h: 36 },
  page_here: { svg: dots(18, 18, 1, 0), w: 36, h: 36 },
  toggle_on: { svg: toggle(3, 5, true), w: 144, h: 92 },
  toggle_off: { svg: toggle(3, 5, false), w: 144, h: 92 },
  bar: { svg: track(3, 3, BAR.w, BAR.h), w: BAR.w + 6, h: BAR.h + 6 },
  ...named(
    ['leaf', 'mango', 'grape'].map(colour => ({
      // lies 9 from the left and the top of the bar; cut it to the share
      ['filling_' + colour]: { svg: filling(0, 0, BAR.w - 12, BAR.h - 12, colour), w: BAR.w - 12, h: BAR.h - 12 },
      ['knob_' + colour]: { svg: knob(38, 38, 32, CANDY[colour][0]), w: 78, h: 84 },
    })),
  ),
};
function digits(prefix, fill) {
  // all of one height, so that they stand on one line
  return named(
    [...'0123456789'].map(digit => ({ [prefix + digit]: { svg: word(digit, 36, 74, 84, { fill }), w: 72, h: 92 } })),
  );
}

// ---------- the land behind it all ----------
const flowers = (...places) => places.map(place => bloom(...place)).join('');
const LANDS = {
  meadow:
    meadow(820) +
    flowers([60, 1020, '#FF7DB8'], [690, 1010, '#FFC93C'], [-90, 1120, '#9B6FE0'], [860, 1180, '#FF7DB8']) +
    tuft(120, 1046) +
    tuft(300, 1010, 0.8) +
    tuft(610, 1040, 1.2) +
    tuft(-60, 1250, 1.2) +
    tuft(830, 1060),
  sky: meadow(1010, { trees: false }),
  pond:
    meadow(330) +
    pond(560) +
    ripple(110, 712, 84) +
    ripple(672, 1012, 84) +
    ripple(90, 1010, 60) +
    lilyPad(110, 700, 130, true) +
    lilyPad(672, 1000, 130, true) +
    reed(30, 640, 0.9) +
    reed(738, 620, 1) +
    reed(700, 640, 0.7) +
    reed(-60, 660, 1) +
    reed(850, 630, 0.8),
};
