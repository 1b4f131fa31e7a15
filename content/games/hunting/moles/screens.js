// What stands round the play: the opening scene, the shop, the grid of levels, the top bar, and the popups.
const {
  INK,
  PAPER,
  CANDY,
  path,
  circle,
  rect,
  stroke,
  group,
  faint,
  pic,
} = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, LEAF, BUTTER, pen, each, both, put, burst, printed } = require('../../../look/pen');
const { word, sign, button, board, plank, star, coin, forVideo } = require('../../../look/parts');
const { head, paw, friend } = require('../../../look/cast');
const sets = require('../../../look/sets');
const { mound, rim } = require('../burrows');
const { KINDS, FRIENDS, carrot, hugging, resting, balloon } = require('./creatures');
const { hammer, wand } = require('./hammers');

const { SUN, named, digits, signButton, iconButton, resultBoard, label } = sets;
const SOILS = [
  ['#B57C52', '#5E3A4E', '#C48C5C', '#A3694B'],
  ['#A96F55', '#553450', '#BC8263', '#98604B'],
];
// Grass that grows on the rim of a hole
const tuft = draw =>
  draw
    .on(-58, 34)
    .small(path('M-6 8Q-20 -4 -20 -18Q-2 -10 0 6ZM-6 8Q-8 -16 2 -30Q10 -14 7 8ZM0 6Q8 -10 24 -14Q20 4 7 8Z', LEAF));
const inHole = (draw, who) => mound(draw, SOILS[0]) + who(draw) + rim(draw, SOILS[0]) + tuft(draw);
const lock = (size = 96) => {
  const draw = pen(size / 2, size * 0.64, size / 96);
  return {
    svg:
      draw.cord('M-19 -14V-32A19 19 0 0 1 19 -32V-14', '#D8CFE4', 10) +
      draw(rect(-35, -22, 70, 52, 15, CANDY.grape[0]), circle(0, -2, 8, INK), stroke('M0 0V15', INK, 7)),
    w: size,
    h: size,
  };
};
// Also seen at a quarter of its size, so its line is bold
const boldStar = isFull => ({ svg: star(80, 77, 132, isFull, { line: 8 }), w: 160, h: 160 });
const points = (text, fill) => ({ svg: word(text, 70, 52, 56, { fill }), w: 140, h: 72 });

// ---------- opening scene, shop and grid ----------
const peeking = (x, kind, tilt) => head(pen(x, 92, 0.26), 'hamster', { ...KINDS[kind], tilt });
const MENUS = {
  title: {
    svg:
      inHole(pen(128, 290), draw => resting(draw, 'farmer')) +
      inHole(pen(612, 290), draw => resting(draw, 'potted')) +
      inHole(pen(370, 370, 1.55), draw => hugging(draw, 'plain', { mood: 'laughing' })) +
      hammer(pen(500, 76, 0.95, -62)),
    w: 740,
    h: 490,
  },
  score_board: { svg: label(50, 22, 290, 76) + pic('trophy', 58, 58, 108, { line: 4, inner: 2 }), w: 350, h: 120 },
  Play: signButton('leaf', 'play', 300, 250),
  hammer_button: iconButton('sky', () => '', 170, 190),
  back: sets.backButton(),
  item_bg: {
    // Sheer, so that it stays light when it is darkened
    svg:
      faint(0.16, rect(4, 4, 242, 262, 34, CANDY.sky[0]), circle(125, 120, 104, '#FFFFFF')) +
      pen().cord('M40 8H210Q242 8 242 40V230Q242 262 210 262H40Q8 262 8 230V40Q8 8 40 8Z', CANDY.sky[2], 7),
    w: 250,
    h: 270,
  },
  lock: lock(84),
  coins_counter: { svg: button(2, 2, 162, 62, 'mango', () => '', { r: 26 }) + coin(30, 32, 56), w: 167, h: 72 },
  ...forVideo('watch_video', film => ({
    svg: button(2, 2, 162, 62, 'sky', () => '', { r: 26 }) + film(54, 30, 50, 114, 29, 38),
    w: 167,
    h: 72,
  })),
  'Levels/title_game': {
    svg:
      peeking(120, 'farmer', -8) +
      peeking(400, 'potted', 8) +
      peeking(260, 'plain', 0) +
      plank(14, 126, 492, 40, { r: 18, grain: false }) +
      each([120, 260, 400], x => both(side => paw(pen(x + side * 40, 134, 0.36, side * -12), 'hamster'))),
    w: 520,
    h: 180,
  },
  'Levels/level_bg': { svg: board(5, 5, 194, 166, { r: 38, rim: 13 }), w: 210, h: 188 },
  'Levels/lock': lock(),
  ...sets.stars(50, { full: 'Levels/level_star_full', empty: 'Levels/level_star_empty' }),
  ...digits('s_', { size: 58, colour: CANDY.mango[2], w: 46, h: 70 }),
  ...sets.printedDigits('num_'),
};

// ---------- during a level; both banners are shown a third higher than they are ----------
const squat = (svg, w) => ({ svg: group('scale(1 .75)', svg), w, h: 141 });
const PLAY = {
  banner_down: squat(plank(-60, -60, 1080, 204, { grain: false }), 960),
  banner_up: {
    svg: faint(0.2, rect(3, 0, 400, 188, 28, INK)) + pen().lined(rect(6, -40, 392, 220, 28, PAPER)),
    w: 404,
    h: 188,
  },
  'task/start_task': signButton('leaf', 'play', 200, 170),
  'task/m_x': { svg: stroke('M18 17L40 41M40 17L18 41', INK, 8), w: 56, h: 58 },
  ...sets.printedDigits('sn_', { size: 68, w: 41, h: 52 }),
  score_star_full: boldStar(true),
  score_star_empty: boldStar(false),
  ...sets.hearts(44),
  ...sets.timeBar({ length: 440 }),
  hand: sets.hintHand(),
  thor_hammer: { svg: button(2, 2, 126, 126, 'grape', (x, y) => wand(pen(x + 13, y - 16, 0.46, 42))), w: 132, h: 156 },
  hammer_price: { svg: label(14, 5, 86, 36) + coin(24, 24, 48) + printed(15, 70, 34, 30), w: 106, h: 50 },
  extra_time: {
    svg: burst(150, 160, 122) + put(40, 44, 1, 0, sets.clock(220).svg) + word('+5', 360, 212, 150, { fill: SUN }),
    w: 470,
    h: 320,
  },
  score_p_10: points('+10', '#FFFFFF'),
  score_p_20: points('+20', BUTTER),
  score_m_10: points('−10', '#A5DEFC'),
  score_m_50: points('−50', '#A5DEFC'),
};

// ---------- the popups ----------
const mark = (x, y, colour, name) => pen()(circle(x, y, 44, colour)) + sign(name, x, y - 2, 66);
const instructions =
  board(8, 8, 664, 780, { r: 56 }) +
  rect(44, 44, 592, 380, 30, '#E3F5DC') +
  rect(44, 440, 592, 304, 30, '#FDE6EA') +
  ['farmer', 'plain', 'potted']
    .map((kind, i) => inHole(pen(146 + i * 194, 350, 0.82), draw => resting(draw, kind)))
    .join('') +
  hammer(pen(372, 140, 0.9, -68)) +
  mark(104, 104, LEAF, 'yes') +
  [balloon, ...FRIENDS].map((look, i) => look(pen(124 + i * 144, 696, 0.74), 'calm')).join('') +
  mark(104, 500, CHERRY, 'no');
const COUNTED = {
  points: y => hammer(pen(150, y - 14, 0.42, -40)),
  hamsters: y => head(pen(162, y + 6, 0.17), 'hamster', { mood: 'calm' }),
  coins: y => coin(162, y, 80),
};
// One below the other
const tallies = (top, ...names) =>
  names.map((name, i) => rect(150, top + i * 92 - 36, 350, 72, 36, '#F3EEF9') + COUNTED[name](top + i * 92)).join('');
const hero = (wishes, more = '') => ({ svg: more + friend(pen(170, 320, 0.42), 'hamster', wishes), w: 340, h: 330 });
const POPUPS = {
  goodjob: hero({ mood: 'laughing', tilt: -6, arms: [125, 125], hat: KINDS.farmer.hat }),
  well_tried: hero({
    mood: 'giggle',
    tilt: 8,
    arms: [20, 105],
    holds: [null, draw => carrot(draw.on(0, -10, 2.2, 170))],
  }),
  ...named([1, 2, 3].map(place => ({ ['score_star_empty_' + place]: boldStar(false) }))),
  exit: signButton('cherry', 'no', 190, 180),
  replay: signButton('mango', 'again', 222, 188),
  next: sets.nextButton(),
  ...sets.videoButtons('add_life', 'life', 166, 144),
  ...sets.printedDigits('num_', { size: 60 }),
};

// Each is a file of its own, in memory only while it is shown
const LARGE = {
  shop_board: { svg: board(8, 8, 624, 944, { r: 56 }), w: 640, h: 976 },
  instruction_image: { svg: instructions, w: 680, h: 816 },
  success_board: resultBoard(616, 630, tallies(270, 'points', 'hamsters', 'coins')),
  failed_board: resultBoard(616, 368, tallies(100, 'points', 'coins')),
};

module.exports = { LARGE, SOILS, tuft, MENUS, PLAY, POPUPS };
