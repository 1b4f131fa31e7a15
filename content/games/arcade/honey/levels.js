// The pictures of the ten levels in the pink orchard, and of their popups.
const { PAPER, path, circle, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { word, sign, button, coin } = require('../../../look/parts');
const {
  BUTTER,
  GRAPE,
  lighter,
  backdrop,
  pen,
  times,
  each,
  polar,
  put,
  twinkle,
  burst,
  soapBubble,
  gleam,
} = require('../../../look/pen');
const { frames } = require('../../../look/actors');
const { orchard, dice } = require('../../../look/outdoors');
const { HATS } = require('../../../look/wardrobe');
const { SUN, named, digits, hearts, hintHand, backButton, videoButtons, resultBoard } = require('../../../look/sets');
const { wave } = require('../loops');
const { HONEY, BERRY, honeyDrop, spikyDrop, flyingBee, beetle, napping, bee, basketBee, net } = require('./creatures');

// prefix1 … prefixN
const numbered = (prefix, count, w, h, draw) =>
  named(Array.from({ length: count }, (_, i) => ({ [prefix + (i + 1)]: { svg: draw(String(i + 1)), w, h } })));
const HEXAGON = `M${times(6, i => `${polar(60, i * 60 + 30).join(' ')} `)}Z`;
const comb = draw =>
  draw(path(HEXAGON, HONEY), put(0, 0, 0.8, 0, path(HEXAGON, BUTTER)), gleam('M-42 -8V-24L-20 -38', 5));

const bubbles = (x, y) =>
  each(
    [
      [-14, 8, 19],
      [16, -10, 15],
      [-10, -22, 9],
    ],
    (dx, dy, r) => pen(x + dx, y + dy).small(circle(0, 0, r, '#DDF3FF')) + soapBubble(x + dx, y + dy, r - 2),
  );
const smallNet = (x, y) => net(pen(x, y - 4, 0.5));
// The game writes the price beside the coin
const tool = (colour, icon, isOn) => ({
  svg: button(2, 2, 96, 104, colour, icon, { state: isOn ? 'rest' : 'off' }) + coin(44, 104, 30),
  w: 100,
  h: 120,
});
const arrow = name => ({ svg: sign(name, 100, 96, 230), w: 200, h: 200 });
const soapCloud = share =>
  faint(
    1 - 0.7 * share ** 3,
    times(22, i =>
      soapBubble(
        340 + (dice(i) - 0.5) * 580 * (0.25 + 0.75 * share ** 0.6),
        150 + (dice(i + 0.5) - 0.5) * 200 * (0.4 + 0.6 * share),
        (18 + (i % 4) * 9) * (0.6 + 0.4 * share),
      ),
    ),
  );
const flyer = share => ({ svg: flyingBee(pen(97, 102), share), w: 192, h: 180 });

const pictures = {
  bg2: { ...backdrop(orchard(760)), jpg: false },
  back: backButton(96, 100),
  ...hearts(),
  ...numbered('level_', 10, 120, 132, n => comb(pen(60, 66)) + word(n, 60, 87, 60)),
  ...numbered('num_', 9, 77, 104, n => honeyDrop(pen(38.5, 53, 0.94)) + word(n, 38.5, 84, 50)),
  ...numbered('fdbk_', 8, 49, 36, n => honeyDrop(pen(12, 18, 0.26)) + word(n, 35, 28, 30)),
  ...numbered('count_', 3, 260, 280, n => comb(pen(130, 140, 2.15)) + word(String(4 - n), 130, 196, 160)),
  ...frames('bee_new_', 6, { w: 215, h: 256 }, basketBee),
  bee_f_: flyer(0),
  ...named([1, 2, 3].map(i => ({ [`bee_f_${i}`]: flyer(i / 4) }))),
  ...frames('fly_', 4, { w: 139, h: 137 }, share => beetle(pen(68, 72 + 2 * wave(share), 1, 0, true), share, 'wink')),
  ...frames('dfly_', 6, { w: 139, h: 137 }, share => napping(69, 68, 10 * wave(share))),
  dead_fly: { svg: napping(69, 68, 0) + word('z', 104, 36, 28) + word('z', 122, 22, 20), w: 139, h: 137 },
  drop_honey: { svg: honeyDrop(pen(26, 35, 0.6)), w: 52, h: 70 },
  drop_poison: { svg: spikyDrop(pen(29, 30, 0.52), BERRY), w: 58, h: 62 },
  smasher_x: tool('grape', smallNet, true),
  x_smasher_off: tool('grape', smallNet, false),
  x_poison: tool('sky', bubbles, true),
  x_poison_off: tool('sky', bubbles, false),
  ...named(['10', '15', '20'].map(price => ({ [`w_${price}`]: { svg: word(price, 20, 22, 27), w: 42, h: 30 } }))),
  smasher_tool: { svg: net(pen(76, 76, 1.1)), w: 156, h: 156 },
  ...frames('exp_', 4, { x: -150, y: -150, w: 300, h: 300, once: true }, share =>
    faint(
      1 - 0.6 * share,
      burst(0, 0, 70 + 46 * share, PAPER),
      times(5, i => twinkle(...polar(60 + 60 * share, i * 72), 18, BUTTER)),
    ),
  ),
  ...frames('poison_', 6, { w: 680, h: 300, once: true }, soapCloud),
  hand: hintHand(1.1),
  circle_b: { svg: circle(64, 64, 62, lighter(GRAPE)), w: 128, h: 128 },
  left_arrow: arrow('back'),
  right_arrow: arrow('next'),
};

const hero = wishes => ({ svg: bee(pen(150, 310, 0.39), 0, wishes), w: 300, h: 320 });
const popups = {
  board: resultBoard(576, 560, comb(pen(160, 116, 0.78)) + honeyDrop(pen(160, 240, 0.92)) + coin(160, 364, 88)),
  amazed_bee: hero({ mood: 'amazed', tilt: -7, arms: [100, 100] }),
  crowned_bee: hero({ mood: 'giggle', tilt: 5, arms: [124, 124], hat: HATS.crown }),
  exit: backButton(232, 188),
  ...videoButtons('add_life', 'life', 196, 162),
  ...digits('num_', { size: 84 }),
  ...digits('sun_', { size: 84, colour: SUN }),
};

module.exports = { pictures, popups, numbered };
