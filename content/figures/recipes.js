// The guide, and what he can do. Look at him with `film` (see ARCHITECTURE.md).
const { guideRig } = require('../look/figures');

const SCALE = 1.4; // about 310 high

module.exports = kit => {
  const guide = guideRig(SCALE),
    spines = Object.keys(guide.bones).filter(name => name.startsWith('spine'));
  kit.figure('global/figures/guide', { ...guide, motions: motions(spines) });
};

const motions = spines => ({
  idle: resting(),
  talking: standing(1.8, {
    body: breathing(1),
    head: { turn: [0, 4, 0, -3, 0] },
    right_arm: right(14, 50, 36, 55, 14),
    eyes: blinking(1.2),
    mouth: {
      part: ['laughing', 'speaking', 'smiling', 'laughing', 'speaking', 'laughing', 'smiling', 'speaking', 'smiling'],
    },
  }),
  waving: standing(2.4, {
    // up, four times to and fro, down
    body: { turn: [0, -2, -2, 0] },
    head: { turn: [0, -5, -5, 0] },
    eyes: { part: ['happy'] },
    right_arm: right(14, 132, 100, 135, 100, 135, 100, 135, 100, 132, 14),
  }),
  pointing: standing(2.4, {
    // to the right, and looks whether the child has seen it
    body: { turn: [0, 3, 3, 3, 0] },
    head: { turn: [0, 6, -3, 6, 0] },
    eyes: blinking(1.5),
    right_arm: right(14, 88, 78, 88, 78, 88, 14),
    left_arm: left(14, 30, 30, 14),
  }),
  cheering: standing(1.2, {
    // crouches, jumps, lands
    figure: {
      move: [
        [0, 0],
        [0, 6],
        [0, -44],
        [0, 0],
        [0, 5],
        [0, 0],
      ],
      scale: [
        [1, 1],
        [1.05, 0.94],
        [0.97, 1.04],
        [1, 1],
        [1.04, 0.96],
        [1, 1],
      ],
    },
    ground: { scale: [1, 1, 0.75, 1, 1, 1] },
    eyes: { part: ['happy'] },
    head: { turn: [0, -4, 0, 4, 0] },
    left_arm: left(125, 105, 138, 105, 125),
    right_arm: right(125, 105, 138, 105, 125),
    left_leg: { turn: [0, 0, 14, 0, 0, 0] },
    right_leg: { turn: [0, 0, -14, 0, 0, 0] },
    ...rippling(spines, 1.2),
  }),
});

// Arms by degrees away from hanging, as in figures.js; they were drawn with the hands at the hips, 34 degrees away
const left = (...degrees) => ({ turn: degrees.map(value => value - 34) });
const right = (...degrees) => ({ turn: degrees.map(value => 34 - value) });
function standing(seconds, motion) {
  // arms hang, unless the motion says otherwise
  return { seconds, left_arm: left(14), right_arm: right(14), ...motion };
}
function resting() {
  return standing(4, {
    body: breathing(2),
    head: { turn: [0, 2, 0, -2, 0] },
    eyes: blinking(3.4),
    mouth: { part: ['smiling'] },
  });
}
function breathing(times) {
  return { scale: Array.from({ length: 2 * times + 1 }, (_, i) => (i % 2 ? [1.012, 1.03] : [1, 1])) };
}
function blinking(second) {
  return { part: ['open', 'shut', 'open'], at: [0, second, second + 0.14] };
}
function rippling(spines, seconds) {
  // from left to right; the two fans hold 8 and 7
  return Object.fromEntries(
    spines.map((name, i) => {
      const start = ((i % 8) / 8) * seconds * 0.6;
      return [
        name,
        {
          scale: [
            [1, 1],
            [1, 1],
            [1.13, 1],
            [1, 1],
          ],
          at: [0, start, start + seconds * 0.2, start + seconds * 0.4],
        },
      ];
    }),
  );
}
