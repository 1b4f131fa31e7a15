// The heroes of the games. The gallery begins with them, in this order.
const { PAPER, path, circle, ellipse } = require('../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../look/parts');
const { CHERRY, MANGO, BUTTER, SKY, ICE, pen, each, limb, motif } = require('../../look/pen');
const { friend, pieces } = require('../../look/cast');
const { eye } = require('../../look/face');
const { FRIENDS } = require('../../look/friends');
const { HATS } = require('../../look/wardrobe');
const { SEA, WOOD, draw, page, air, waves, cloud, sun, bubble, thread } = require('../scenery');

function flight() {
  const plane = pen(375, 500, 1, -8);
  return page(
    air(ICE),
    sun(650, 104),
    cloud(116, 100, 76),
    cloud(620, 680, 86),
    plane(path('M-310 -30L-334 -160Q-330 -190 -296 -184Q-240 -170 -196 -50Z', SKY)),
    friend(plane.on(10, 96, 0.68), 'fox', {
      mood: 'laughing',
      gaze: [0.5, 0],
      tilt: 4,
      arms: [[-270, -350], 20],
      legs: false,
      tail: false,
    }),
    plane(ellipse(312, -62, 24, 70, BUTTER) + ellipse(312, 82, 24, 70, BUTTER)),
    plane(
      path(
        'M-316 -50Q-150 -60 -110 -56Q10 -10 130 -70C240 -80 290 -50 290 10' +
          'C290 90 200 124 60 124C-100 124 -300 50 -316 -50Z',
        CHERRY,
      ),
      path('M200 -100Q160 20 200 140H320V-100Z', PAPER),
      circle(-190, 6, 30, PAPER),
    ),
    plane(circle(304, 10, 36, SKY)),
    plane(
      path('M-70 44Q20 20 110 44C90 130 0 216 -80 214C-150 208 -110 110 -70 44Z', SKY),
      motif(HEART, -18, 116, 84, PAPER, 20),
    ),
  );
}

function fishing() {
  const seat = pen(246, 534, 0.66, -2),
    pose = {
      gaze: [1, 0.3],
      arms: [
        [-270, -340],
        [260, -250],
      ],
      legs: false,
      tail: false,
      hat: HATS.sunHat,
      inEar: FRIENDS.bear.coat,
    };
  return page(
    air(ICE),
    sun(644, 106),
    waves(440, SEA),
    friend(seat, 'bear', pose),
    draw(path(limb([400, 400], [480, 236], [630, 240], 40, 34), WOOD)),
    pieces(seat, 'bear', pose).rightPaw,
    draw(path('M30 440Q240 476 470 432C456 540 420 600 330 600H160C80 600 40 520 30 440Z', CHERRY)),
    draw(path(limb([34, 440], [240, 478], [466, 432], 40), BUTTER)),
    waves(548, SKY),
    thread('M632 254V640q0 30 -22 30q-18 0 -20 -18'),
    pen(450, 668)(path('M-70 0L-130 -44Q-112 0 -130 44Z', MANGO)),
    pen(450, 668)(ellipse(0, 0, 86, 54, MANGO)),
    eye(pen(490, 656, 0.5)),
    each(
      [
        [694, 690, 26],
        [110, 680, 34],
        [206, 664, 24],
      ],
      bubble,
    ),
  );
}

module.exports = { fox_pilot: flight(), bear_fishing: fishing() };
