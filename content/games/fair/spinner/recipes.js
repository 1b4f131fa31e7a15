// The prize wheel at the fair, and the fox who shows it.
const { INK, PAPER, LAND, circle, rect, stroke, ink, ground } = require('../../../../tools/contentkit/drawing/recipes');
const { board, button, signed, wheel, clapper, gift, forVideo, word } = require('../../../look/parts');
const { cloud } = require('../../../look/places');
const { CHERRY, GRAPE, BUTTER, backdrop, pen, within, twinkle, gleam } = require('../../../look/pen');
const { rigged } = require('../../../look/actors');
const { OUTFITS, HATS } = require('../../../look/wardrobe');
const { wash, plane, ridge, grass, strewn } = require('../../../look/outdoors');
const { named, printedDigits, clock, backButton, iconButton } = require('../../../look/sets');
const { buttons, rewards } = require('../../../sounds/effects');
const { tent, ferrisWheel, garland, flag, confetto } = require('../scenery');
const { wheelFace, rim, pictures } = require('./wheel');

const FOLDER = 'global/games/spinner';

module.exports = kit => {
  kit.picture(`${FOLDER}/border`, rim());
  kit.picture(`${FOLDER}/spinner_3`, wheelFace());
  kit.atlas(`${FOLDER}/spinner`, {
    background: backdrop(fairground()),
    ...pictures(),
    play: iconButton('leaf', (x, y, size) => signed('play')(x - 28, y, size * 0.85), 270, 250), // room for a film
    back: backButton(),
    ...named([1, 2, 3].map(count => ({ ['elipse_' + count]: badge(count) }))),
    ...printedDigits('next_', { size: 54, colour: '#FFFFFF' }),
    dots: { svg: circle(6, 16, 5, '#fff') + circle(6, 36, 5, '#fff'), w: 12, h: 50 },
    ...forVideo('watch_video', filmSide, corner(gift(48, 45, 62))),
    lock: corner(padlock()),
    free_button: freeSpinSign(),
  });
  kit.figure(`${FOLDER}/showman`, showman());
  kit.effect(`${FOLDER}/pen-click-01`, buttons.tick);
  kit.effect(`${FOLDER}/magic-chime-01`, rewards.chime);
};

const fairground = () =>
  wash(['#A6DFF7', '#C6EBF6', '#E8F7F0'], 0, 860) +
  cloud(10, 450, 0.7) +
  cloud(-70, 130, 0.8) +
  cloud(800, 760, 0.7) +
  twinkle(26, 60, 16) +
  twinkle(24, 330, 14) +
  plane(850, [10, 30, 20, 0, 20, 40, 10], LAND.far) +
  ferrisWheel(50, 860, 0.85, '#C9D5F0', ['#E3CDEB', '#F6E6C4', '#CBD0F3', '#F6D3DC']) +
  garland(470, 60, 110, 54, flag) +
  plane(930, [20, 0, 30, 10, 10, 30, 10], LAND.mid) +
  tent(36, 985, 0.7, '#F7B9C6') +
  tent(790, 965, 0.75, '#CDBDF0') +
  plane(1000, [0, 14, 30, 26, 16, 4, 10], LAND.near) +
  stroke(ridge(1085, [-20, 10, 20, 6, -14, -10, 10]), LAND.sand, 130) +
  strewn(22, 1045, 1125, confetto) +
  grass(1190, '#8FCB8C', '#FBE0E8');

// ---------- the corner of the play button ----------
function badge(digitCount) {
  const w = 42 + 24 * digitCount;
  return { svg: ink(rect(4, 4, w - 8, 58, 29, CHERRY), { line: 4, inner: 0 }), w, h: 66 };
}
const corner = icon => ({ svg: ink(circle(48, 48, 43, PAPER), { line: 4, inner: 0 }) + icon, w: 96, h: 96 });
// With it on, the play button no longer looks like the one that turned the wheel: its right edge is in the colour of films
const filmSide = () => ({
  svg:
    within(
      rect(14, 0, 82, 254, 0, INK),
      button(-172, 6, 264, 238, 'sky', () => ''),
    ) +
    stroke('M15 8V232', INK, 5) +
    clapper(54, 118, 73, PAPER),
  w: 96,
  h: 254,
});
function padlock() {
  const draw = pen(48, 54, 0.6);
  return (
    draw.cord('M-22 -14V-32A22 22 0 0 1 22 -32V-14', '#C9D2E2', 11) +
    draw(rect(-40, -20, 80, 62, 16, GRAPE), gleam('M-29 4V-8H-18')) +
    draw.flat(circle(0, 5, 9, INK), stroke('M0 8V25', INK, 8))
  );
}

// ---------- the fox ----------
const WATCH = {
  seconds: 1.2,
  leftArm: [70, 96, 70],
  rightArm: [96, 70, 96],
  lean: [-3, 3, -3],
  hop: [0, 10, 0, 10, 0],
  wag: [0, 18, 0, 18, 0],
  mood: ['amazed'],
  gaze: [[-0.6, -1]],
};
const INVITE = {
  seconds: 4,
  leftArm: [84, 100, 84, 100, 84],
  tilt: [-6, 0, 3, 0, -6],
  wag: [0, 10, 0, 10, 0],
  squash: [1, 0.985, 1, 0.985, 1],
  gaze: [
    [-1, 0],
    [-1, 0],
    [0, 0],
    [0, 0],
  ],
  mood: ['glad', 'glad', 'glad', 'wink'],
  blinks: [0.45],
};
const showman = () =>
  rigged('fox', {
    scale: 0.46,
    shadow: true,
    wear: OUTFITS.waistcoat,
    hat: HATS.topHat,
    field: { x: -190, y: -380, w: 380, h: 400 },
    motions: { idle: INVITE, watch: WATCH, cheer: 'cheer' },
  });

// He looks over it. It says: when the clock is round, one more spin. The game puts the
// field's middle on his and writes the time on the dark strip, above four fifths of the field's height
const freeSpinSign = () => ({
  svg:
    ground(170, 390, 320, 0.2) +
    board(6, 244, 328, 146, { r: 34, rim: 12 }) +
    `<g transform="translate(74 256)">${clock(54).svg}</g>` +
    stroke('M144 285H176M166 274L178 285L166 296', '#A99FBC', 7) +
    word('+', 204, 298, 40, { fill: BUTTER }) +
    wheel(248, 284, 48) +
    rect(24, 313, 292, 60, 24, '#6E45B2'),
  w: 340,
  h: 460,
});
