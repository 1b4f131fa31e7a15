// The little raccoon and his mother.
const { PINK, pen, foam } = require('../../look/pen');
const { friend } = require('../../look/cast');
const { OUTFITS, dyed } = require('../../look/wardrobe');
const { MOTIONS } = require('../../look/motions');

const CHILD = { wear: OUTFITS.sunny };
// Behind the counter he cannot hop: he has no legs to show
const { hop, leftLeg, rightLeg, ...cheering } = MOTIONS.cheer;

const FIGURES = {
  child: {
    ...CHILD,
    scale: 0.54,
    shadow: true,
    gaze: [-0.9, -0.6],
    motions: { idle: 'idle', talk: { ...MOTIONS.talk, rightArm: [38], leftArm: [84, 104, 88, 104, 84] } },
  },
  parent: {
    scale: 0.88,
    tall: true,
    arms: [14, 14],
    wag: -14,
    shadow: true,
    wear: dyed(OUTFITS.apron, PINK),
    gaze: [0.9, 0.7],
    motions: { idle: 'idle', talk: { ...MOTIONS.talk, rightArm: [14, 26, 18, 26, 14] } },
  },
  onlooker: {
    ...CHILD,
    scale: 0.56,
    legs: false,
    tail: false,
    gaze: [-0.8, 0.7],
    motions: { idle: 'idle', cheer: cheering, dance: cheering },
  },
};

// He looks over the upper edge of a board, which lies 274 down
const overBoard = (wishes, svg = '') => ({
  svg: friend(pen(150, 366, 0.46), 'raccoon', { ...CHILD, legs: false, tail: false, ...wishes }) + svg,
  w: 300,
  h: 300,
  beyond: 'bottom',
});
const proud = overBoard({ mood: 'giggle', arms: [120, 120], tilt: -5 });
const soapy = overBoard(
  { mood: 'amazed', arms: [84, 84], tilt: 5 },
  foam([
    [126, 82, 19],
    [154, 72, 24],
    [180, 84, 16],
    [146, 46, 14],
    [166, 38, 8],
  ]),
);

module.exports = { FIGURES, proud, soapy };
