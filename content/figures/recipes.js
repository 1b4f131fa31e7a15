// Who moves: the guide and his friends, and what they can do.
// Degrees are clockwise; an arm hangs at +20 (left) and -20 (right) and points straight up at about 145 and -145.
const { friendRig, guideRig } = require('../look/figures');

const SCALE = 1.4; // about 310 high

module.exports = kit => {
  const guide = guideRig(SCALE);
  kit.figure('global/figures/guide', { ...guide, motions: MOTIONS(Object.keys(guide.bones).filter(name => name.startsWith('spine'))) });
  kit.figure('global/figures/bear', { ...friendRig('bear', SCALE), motions: MOTIONS([]) });
};

const HANGING = { left: 22, right: -22 }; // seen from the arm as it was drawn
const UP = { left: 118, right: -118 };

// what every motion has: arms that hang unless it says otherwise, and eyes that blink
function standing(seconds, motion) {
  return { seconds, left_arm: { turn: [HANGING.left] }, right_arm: { turn: [HANGING.right] }, ...motion };
}
const breathing = times => { // the body swells and sinks so many times
  const values = Array.from({ length: 2 * times + 1 }, (_, i) => i % 2 ? [1.012, 1.03] : [1, 1]);
  return { scale: values };
};
const blinking = second => ({ part: ['open', 'shut', 'open'], at: [0, second, second + .14] });
const rippling = (spines, seconds) => Object.fromEntries(spines.map((name, i) => { // from left to right
  const start = (i % 8) / 8 * seconds * .6;
  return [name, { scale: [[1, 1], [1, 1], [1.13, 1], [1, 1]], at: [0, start, start + seconds * .2, start + seconds * .4] }];
}));

const MOTIONS = spines => ({
  idle: standing(4, { body: breathing(2), head: { turn: [0, 2, 0, -2, 0] }, eyes: blinking(3.4), mouth: { part: ['smiling'] } }),
  talking: standing(1.8, {
    body: breathing(1), head: { turn: [0, 4, 0, -3, 0] }, right_arm: { turn: [-22, -48, -36, -52, -22] }, eyes: blinking(1.2),
    mouth: { part: ['laughing', 'speaking', 'smiling', 'laughing', 'speaking', 'laughing', 'smiling', 'speaking', 'smiling'] },
  }),
  waving: standing(2.4, { // up, four times to and fro, down
    body: { turn: [0, -2, -2, 0] }, head: { turn: [0, 5, 5, 0] }, eyes: { part: ['happy'] },
    right_arm: { turn: [-22, -118, -88, -122, -88, -122, -88, -122, -88, -118, -22] },
  }),
  pointing: standing(2.4, { // to the right, and looks whether the child has seen it
    body: { turn: [0, 3, 3, 3, 0] }, head: { turn: [0, 6, -3, 6, 0] }, eyes: blinking(1.5),
    right_arm: { turn: [-22, -62, -54, -62, -54, -62, -22] }, left_arm: { turn: [22, 8, 8, 22] },
  }),
  cheering: standing(1.2, {
    figure: { move: [[0, 0], [0, 6], [0, -44], [0, 0], [0, 5], [0, 0]], scale: [[1, 1], [1.05, .94], [.97, 1.04], [1, 1], [1.04, .96], [1, 1]] },
    ground: { scale: [1, 1, .75, 1, 1, 1] }, eyes: { part: ['happy'] }, head: { turn: [0, -4, 0, 4, 0] },
    left_arm: { turn: [UP.left, 100, 124, 100, UP.left] }, right_arm: { turn: [UP.right, -100, -124, -100, UP.right] },
    left_leg: { turn: [0, 0, 14, 0, 0, 0] }, right_leg: { turn: [0, 0, -14, 0, 0, 0] }, ...rippling(spines, 1.2),
  }),
  walking: standing(.9, { // on the spot, facing us: he waddles
    figure: { turn: [0, -3, 0, 3, 0], move: [[0, 0], [-3, -5], [0, 0], [3, -5], [0, 0]] }, head: { turn: [0, 3, 0, -3, 0] },
    left_leg: { move: [[0, 0], [0, 0], [0, 0], [0, -12], [0, 0]] }, right_leg: { move: [[0, 0], [0, -12], [0, 0], [0, 0], [0, 0]] },
    left_arm: { turn: [22, 42, 22, 8, 22] }, right_arm: { turn: [-22, -8, -22, -42, -22] }, mouth: { part: ['smiling'] },
  }),
});
