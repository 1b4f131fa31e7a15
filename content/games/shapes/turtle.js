// The turtle on its scooter, and holding up the paper on which the shapes appear.
const { PAPER, path, circle, rect, stroke, ground } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, MANGO, SKY, BUTTER, pen, times, put } = require('../../look/pen');
const { friend, paw } = require('../../look/cast');
const { HATS } = require('../../look/wardrobe');
const { frames } = require('../../look/actors');

const [WIDTH, HEIGHT, FLOOR] = [440, 440, 416];
const STEEL = '#DCD5EA';

const wheel = (draw, x, turn) =>
  draw.on(x, -29)(circle(0, 0, 27, '#7A62A8')) +
  draw.on(x, -29, 1, turn).flat(
    circle(0, 0, 16, BUTTER),
    times(3, i => put(0, 0, 1, i * 120, stroke('M0 0V-13', MANGO, 5))),
  );

// It looks to the left, and stands on (0, 0)
const scooter = (draw, turn = 0) =>
  draw.cord('M-122 -30L-92 -190', STEEL, 13) +
  wheel(draw, -122, turn) +
  wheel(draw, 100, turn) +
  draw(
    path(
      'M-120 -84L-102 -88Q-92 -50 -62 -50H50Q62 -76 100 -74Q124 -72 132 -54Q80 -76 66 -30H-66Q-108 -32 -120 -84Z',
      CHERRY,
    ),
  ) +
  draw.cord('M-116 -188L-66 -196', SKY, 16);

function riding(share) {
  const swing = Math.sin(share * 2 * Math.PI),
    draw = pen(226, FLOOR);
  return (
    ground(216, FLOOR, 320, 0.2) +
    scooter(draw, -share * 360) +
    friend(draw.on(24, -50, 0.5, -5 - swing * 1.5), 'turtle', {
      facing: -1,
      arms: [[-196, -290], 62 + swing * 14],
      legs: [0, 30 + swing * 26],
      tilt: 4 + swing * 2,
      gaze: [-0.8, 0],
      mood: 'laughing',
      hat: HATS.helmet,
    })
  );
}

// The game shows this one at four fifths, and puts a shape of 153 x 170 at (230, 100) of that
function presenting() {
  const draw = pen(0, 0, 1.25),
    paper = draw.on(306, 187, 1, 2);
  return (
    ground(265, FLOOR * 1.25, 470, 0.2) +
    scooter(draw.on(322, FLOOR - 2, 0.58, 0, true)) +
    friend(draw.on(116, FLOOR, 0.5), 'turtle', {
      arms: [26, [210, -290]],
      tilt: -4,
      gaze: [0.9, -0.2],
      hat: HATS.helmet,
    }) +
    paper(rect(-92, -102, 186, 204, 20, PAPER)) +
    paw(draw.on(214, 270, 0.5, -80), 'turtle')
  );
}

const turtlePictures = {
  ...frames('scoter_', 20, { w: WIDTH, h: HEIGHT }, riding),
  turtle_paper: { svg: presenting(), w: WIDTH * 1.25, h: HEIGHT * 1.25 },
};

module.exports = { turtlePictures };
