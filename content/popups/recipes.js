// What any game may ask or show: leave the game? and the button that ends a result.
const { WOOD, LAND, path, circle, rect, stroke } = require('../../tools/contentkit/drawing/recipes');
const { word } = require('../look/parts');
const { SKY, GRAPE, BUTTER, pen, dotted } = require('../look/pen');
const { OUTFITS } = require('../look/wardrobe');
const { SUN, signButton, backButton, doneButton } = require('../look/sets');
const { pale, paintedBoard, tint, lawn, standing, guideOnTop } = require('./boards');
const { ball } = require('./props');

module.exports = kit => {
  kit.atlas('global/spritesheets/exit_dialog', EXIT);
  kit.picture('global/backgrounds/done', doneButton()); // several games' own results end with it
};

// ---------- leave the game? Above the small button the bear goes out, above the large one he plays on ----------
const openDoor = draw =>
  draw(path('M-62 0V-160A62 62 0 0 1 62 -160V0Z', WOOD.edge)) +
  draw.small(path('M-48 0V-160A48 48 0 0 1 48 -160V0Z', BUTTER)) +
  draw(
    path('M-50 0V-172Q-70 -216 -104 -206V18Z', GRAPE),
    stroke('M-68 -190V4M-86 -200V10', pale(GRAPE, 0.25), 3),
    circle(-92, -86, 7, BUTTER),
  );
const bear = (x, wishes) => standing(x, 314, 0.3, 'bear', { wear: OUTFITS.striped, ...wishes });
const EXIT = {
  board: paintedBoard(
    616,
    434,
    tint(pale(SKY, 0.72)) +
      lawn(270) +
      rect(0, 0, 290, 434, 0, pale(GRAPE)) +
      rect(0, 286, 290, 148, 0, LAND.sand) +
      rect(285, 0, 10, 434, 0, WOOD.face) +
      dotted('M474 280Q530 250 534 180'),
    openDoor(pen(152, 292, 0.98)) +
      bear(208, { facing: -1, gaze: [-1, 0], legs: [16, 16], arms: [30, 135], tilt: -4, tail: false }) +
      bear(418, { mood: 'laughing', gaze: [1, -0.6], legs: [0, 46], arms: [110, 80], tilt: -8, lean: -5, facing: 1 }) +
      ball(pen(534, 128, 0.64, 20)) +
      word('?', 290, 118, 96, { fill: SUN }),
  ),
  guide: guideOnTop({ arms: [34, 112], tilt: -5 }),
  ok: backButton(196, 162),
  cancel: signButton('leaf', 'play', 272, 188),
};
