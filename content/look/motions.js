// What every friend can do. The same motion moves a figure and makes the frames of a clip (actors.js).
//
// A list of numbers is spread evenly over the seconds and glides from one to the next. What is left out stays as wished.
//   leftArm, rightArm     degrees away from hanging       leftLeg, rightLeg     degrees outwards
//   leftStep, rightStep   a foot is lifted                tilt, wag             degrees of head and tail
//   hop, sway             all of it up, to the right      lean, squash          degrees; 1.1 is wider and lower
// mood and gaze jump, and each value lasts equally long. blinks are moments from 0 to 1.
// A motion ends as it began, so that it can repeat, unless it says `once`. Lengths are those of a friend at scale 1.
const arms = (...degrees) => ({ leftArm: degrees, rightArm: degrees });
const legs = (...degrees) => ({ leftLeg: degrees, rightLeg: degrees });
const breathing = [1, 0.985, 1, 0.985, 1];

// prettier-ignore
const MOTIONS = {
  idle:      { seconds: 4, squash: breathing, tilt: [0, 2, 0, -2, 0], wag: [0, 8, 0, 8, 0], blinks: [0.8] },
  look:      { seconds: 3.6, squash: breathing, tilt: [0, -6, -6, 0, 6, 6, 0], blinks: [0.5],
               gaze: [[0, 0], [-1, 0], [-1, 0], [1, 0], [1, 0], [0, 0]] },
  talk:      { seconds: 1.6, tilt: [0, 4, 0, -3, 0], rightArm: [38, 66, 50, 68, 38],
               mood: ['glad', 'calm', 'laughing', 'glad', 'calm', 'amazed', 'glad', 'calm'] },
  wave:      { seconds: 2, rightArm: [38, 128, 98, 130, 98, 130, 98, 128, 38], tilt: [0, -7, -7, 0], lean: [0, -2, -2, 0],
               wag: [0, 12, 0, 12, 0], mood: ['glad', 'laughing', 'laughing', 'laughing', 'glad'] },
  point:     { seconds: 2.4, rightArm: [38, 92, 82, 92, 82, 92, 38], lean: [0, 3, 3, 0], tilt: [0, 6, -3, 6, 0],
               gaze: [[1, 0], [1, 0], [0, 0], [1, 0]] },
  cheer:     { seconds: 1, ...arms(120, 96, 132, 104, 120), ...legs(0, 0, 22, 0, 0), hop: [0, 0, 80, 0, 0],
               squash: [1, 1.07, 0.96, 1.05, 1], tilt: [0, -4, 0, 4, 0], wag: [0, -8, 20, -8, 0], mood: ['giggle'] },
  laugh:     { seconds: 0.9, ...arms(30, 46, 30, 46, 30), squash: [1, 1.04, 1, 1.04, 1], tilt: [-6, 6, -6], mood: ['giggle'] },
  surprised: { seconds: 1.2, once: true, ...arms(38, 112, 100, 100, 100), ...legs(0, 16, 0, 0, 0), hop: [0, 46, 0, 0, 0],
               squash: [1, 0.95, 1.04, 1, 1], wag: [0, 26, 18], mood: ['glad', ...Array(7).fill('amazed')] },
  walk:      { seconds: 0.8, leftStep: [0, 28, 0, 0, 0], rightStep: [0, 0, 0, 28, 0], lean: [0, 3, 0, -3, 0],
               hop: [0, 8, 0, 8, 0], leftArm: [38, 24, 38, 56, 38], rightArm: [38, 56, 38, 24, 38], tilt: [0, -3, 0, 3, 0],
               wag: [0, 10, 0, 10, 0] },
  run:       { seconds: 0.5, ...legs(34, -30, 34), ...arms(70, 20, 70), hop: [22, 0, 22, 0, 22], wag: [14, -4, 14],
               mood: ['laughing'] }, // best with `facing`
  dance:     { seconds: 1.4, leftArm: [124, 40, 124], rightArm: [40, 124, 40], leftLeg: [30, 0, 0, 0, 30],
               rightLeg: [0, 0, 30, 0, 0], lean: [6, -6, 6], sway: [12, -12, 12], hop: [0, 24, 0, 24, 0], tilt: [7, -7, 7],
               wag: [16, -8, 16], mood: ['giggle', 'laughing', 'laughing', 'giggle'] },
  eat:       { seconds: 1.2, squash: [1, 1.03, 1, 1.03, 1], tilt: [0, 4, 0, -4, 0],
               mood: ['laughing', 'calm', 'glad', 'calm', 'yum', 'yum'] },
  dizzy:     { seconds: 1.6, ...arms(60, 72, 60), lean: [-5, 5, -5], tilt: [0, 10, 0, -10, 0], mood: ['dizzy'] },
};

module.exports = { MOTIONS };
