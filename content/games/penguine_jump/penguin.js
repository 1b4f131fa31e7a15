// The penguin in his bobble hat and scarf, in every pose.
const { INK, PAPER, path, stroke, group } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, MANGO, BUTTER, MINT, SKY, GRAPE } = require('../../look/pen');
const { pen, times, each, limb, lobed, put, marked, motif, polar } = require('../../look/pen');
const { face } = require('../../look/cast');
const { frames } = require('../../look/actors');
const { STAR } = require('../../look/parts');
const { balloon } = require('./things');

const COAT = '#4C63C4';
const BODY = 'M0 -82C46 -82 64 -52 66 -8C72 44 48 76 0 76C-48 76 -72 44 -66 -8C-64 -52 -46 -82 0 -82Z';
const FRONT =
  'M0 -46C9 -70 54 -64 54 -22Q54 -4 42 8C54 40 38 70 0 70C-38 70 -54 40 -42 8Q-54 -4 -54 -22C-54 -64 -9 -70 0 -46Z';
const FOOT = 'M0 -12C14 -12 24 14 18 22Q13 26 7 22Q0 29 -7 22Q-13 26 -18 22C-24 14 -14 -12 0 -12Z';

// A right flipper: its bend and its tip
// prettier-ignore
const FLIPPER = {
  down: [[76, 14], [80, 46]], out: [[82, 8], [104, 14]], up: [[84, -10], [96, -52]], high: [[80, -24], [78, -70]],
};
// Each foot: x, y, turn
// prettier-ignore
const FEET = {
  standing: [[-28, 68, 24], [28, 68, -24]], stretched: [[-20, 70, 6], [20, 70, -6]], spread: [[-44, 60, 66], [44, 60, -66]],
  trailing: [[-36, 66, 40], [14, 70, 24]], kicking: [[-30, 70, 32], [40, 62, -62]],
};

// His middle is where the pen stands. look turns his face to a side; the scarf's end flies on the other, by `wind`
function penguin(draw, { flippers = ['down', 'down'], feet = 'standing', look = 0, wind = 0, beak = 1, ...looks }) {
  const hat = draw.on(-6 - 6 * look, -64, 0.92, -10 - 10 * look),
    front = look * 9,
    flipper = (side, [bend, tip]) =>
      path(limb([side * 46, 0], [side * bend[0], bend[1]], [side * tip[0], tip[1]], 40, 16), COAT);
  return (
    draw.on(
      look < 0 ? 50 : -50,
      20,
      0.88,
      (look < 0 ? -1 : 1) * (wind - 24),
      look < 0,
    )(
      path('M0 -10C-30 -12 -30 24 -66 28L-58 38L-62 50L-48 50C-20 44 -22 12 0 10Z', CHERRY),
      stroke('M-50 18l16 30M-34 0l20 24', PAPER, 7),
    ) +
    draw.lined(flipper(-1, FLIPPER[flippers[0]]), flipper(1, FLIPPER[flippers[1]])) +
    draw(path(BODY, COAT), put(front, 0, 1, 0, path(FRONT, PAPER))) +
    each(FEET[feet], (x, y, turn) =>
      draw.on(look < 0 ? -x : x, y, 0.92, look < 0 ? -turn : turn).small(path(FOOT, MANGO)),
    ) +
    draw.small(
      marked(
        'M-66 6Q0 30 67 6Q73 15 68 24Q0 48 -68 24Q-72 15 -66 6Z',
        CHERRY,
        stroke('M-36 8l-5 34M0 12v36M36 8l5 34', PAPER, 7),
      ),
    ) +
    face(draw.on(front, -28, 0.36), { iris: SKY, mouthAt: false, gaze: [look, 0], ...looks }) +
    draw
      .on(front * 1.3, -13, 1.1)
      .small(path(`M-10 2Q0 ${14 + 14 * beak} 10 2Z`, '#E8507A'), path('M-14 0Q0 -14 14 0Q0 10 -14 0Z', '#FFA93F')) +
    hat.small(put(-6, -46, 1, 0, path(lobed(7, 11), PINK))) +
    hat(
      path('M-38 -6C-38 -50 36 -50 38 -6Z', MINT),
      stroke('M-40 -20l10 -8l10 6l10 -8l10 6l10 -6l10 8l10 -6l10 8', PAPER, 4),
    ) +
    hat.small(path(limb([-38, -1], [0, -14], [38, -1], 16), '#A6EBDD'))
  );
}

// All poses share one field, twice as large as he is on a screen of 768 x 1280
const FIELD = { w: 296, h: 284 };
// They are inked at a size in between, which gives him a finer line than that of the stands
const field = pen(0, 0, 1.3);
const doubled = svg => group(`scale(${2 / 1.3})`, svg);
const stance = (turn = 0, squash = 1) => field.on(74, 134, [0.585 * squash, 0.585 / squash]).on(0, -90, 1, turn);
const pose = (turn, wishes) => ({ svg: doubled(penguin(stance(turn), wishes)), ...FIELD });

// He breathes, looks about, blinks and flaps: few drawings, each shown for a while
const IDLE = {
  a: {},
  b: { squash: 1.025 },
  l: { gaze: [-1, -0.6] },
  r: { gaze: [1, -0.6] },
  x: { blink: true },
  f: { flippers: ['out', 'out'], beak: 1.3 },
};
const IDLE_RUN = 'aaaabbbbaaaaxxaalllllrrrrraabbbbffaaffaa';
const idle = (_, i) => doubled(penguin(stance(0, IDLE[IDLE_RUN[i]].squash), { beak: 0.5, ...IDLE[IDLE_RUN[i]] }));

function dizzy(_, i) {
  const turn = (i % 6) * 60,
    star = n => {
      const [x, y] = polar(1, turn / 3 + n * 120);
      return field.on(74 + 52 * x, 26 + 11 * y).small(motif(STAR, 0, 0, 20, BUTTER));
    };
  const wishes = { mood: 'dizzy', flippers: ['out', 'out'], feet: 'spread' };
  return doubled(penguin(stance(polar(7, turn)[1], 1.04), wishes) + times(3, star));
}

const withBalloons = () =>
  each(
    [
      [24, 58, -14, GRAPE],
      [124, 58, 14, MINT],
      [34, 28, -10, PINK],
      [114, 28, 10, MANGO],
    ],
    (x, y, turn, fill) =>
      field.flat(stroke(`M${x} ${y}L${74 + (x - 74) * 0.8} 90`, INK, 2)) + balloon(field.on(x, y, 0.58, turn), fill),
  ) + penguin(stance(), { mood: 'laughing', flippers: ['out', 'out'], feet: 'stretched', wind: -40 });

const poses = {
  ...frames('idle_', IDLE_RUN.length, FIELD, idle),
  ...frames('dizzy_', 12, FIELD, dizzy),
  jump_up: pose(0, { flippers: ['up', 'up'], feet: 'stretched', gaze: [0, -1], wind: -26 }),
  jump_fall: pose(0, { flippers: ['high', 'high'], feet: 'spread', gaze: [0, 1], wind: 34, beak: 1.4 }),
  jump_right: pose(12, { flippers: ['out', 'up'], feet: 'trailing', look: 1, wind: 6 }),
  jump_left: pose(-12, { flippers: ['up', 'out'], feet: 'trailing', look: -1, wind: 6 }),
  jump_jetpack: { svg: doubled(withBalloons()), ...FIELD },
};

// Nobody is hurt by a fall: balloons bring him up again, and he laughs
const floating = frames('gameover_', 8, { w: 280, h: 420 }, (_, i) => {
  const swing = [-1, -0.5, 0, 0.5, 1, 0.5, 0, -0.5][i],
    draw = pen(130, 316, 0.9, 4 * swing),
    grip = [202 + 4 * swing, 256 + 5 * swing];
  return (
    each(
      [
        [112, 104, -20, PINK],
        [222, 104, 12, GRAPE],
        [164, 62, -4, MANGO],
      ],
      (x, y, turn, fill) =>
        stroke(`M${x - turn} ${y + 54}L${grip}`, INK, 3) + balloon(pen(x, y, 1.5, turn + 2 * swing), fill),
    ) +
    penguin(draw, { mood: 'laughing', flippers: [swing > 0 ? 'up' : 'out', 'high'], feet: 'kicking', wind: 14 * swing })
  );
});

// On top of the result
const cheering = { svg: penguin(pen(130, 146, 1.05), { flippers: ['up', 'up'], beak: 1.4 }), w: 260, h: 250 };

module.exports = { penguin, poses, floating, cheering };
