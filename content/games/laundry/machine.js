// The washing machine of both laundry games, in the units of the laundry room, where it stands at (203, 432).
const {
  INK,
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  faint,
  ground,
} = require('../../../tools/contentkit/drawing/recipes');
const { PINK, BLUSH, SKY, LEAF, steps, each, within, gleam, shadowed, darker } = require('../../look/pen');

const DRUM = [402, 702];

const drawerFront = (draw, y = 464, h = 70) =>
  draw.small(
    rect(218, y, 104, h, 16, BLUSH),
    rect(242, y + h - 24, 56, 13, 6.5, PAPER),
    h > 60 ? path('M270 472Q284 490 278 497Q270 504 262 497Q256 490 270 472Z', SKY) : '',
  );

const body = (draw, enamel = '#7FCBF7', plinth = '#5DB6F2') =>
  draw.flat(ground(392, 919, 360, 0.22)) +
  draw(rect(240, 890, 60, 32, 14, '#8B78A3') + rect(490, 890, 60, 32, 14, '#8B78A3')) +
  draw(
    rect(209, 435, 372, 470, 52, enamel),
    rect(200, 430, 400, 128, 0, PAPER),
    shadowed(rect(200, 558, 400, 10, 0, INK)),
    rect(200, 858, 400, 60, 0, plinth),
    stroke('M500 880h46', '#FFFFFF', 8),
  ) +
  drawerFront(draw) +
  draw(circle(...DRUM, 124, PAPER));

const drum = draw =>
  draw.flat(
    circle(...DRUM, 106, INK),
    within(
      circle(...DRUM, 102, INK),
      circle(...DRUM, 102, '#6A5A9E'),
      circle(412, 716, 92, '#8B7DC0'),
      steps(0, 330, 30, turn =>
        group(
          `translate(412 716) rotate(${turn})`,
          circle(0, -68, 5, '#6A5A9E'),
          turn % 60 ? '' : circle(0, -38, 5, '#6A5A9E'),
        ),
      ),
    ),
  );

const openDoor = draw =>
  draw(rect(246, 672, 38, 76, 12, '#D8CFE4')) +
  draw(ellipse(152, 712, 104, 118, PINK)) +
  draw.small(ellipse(158, 712, 70, 86, '#DDF2FD')) +
  draw.flat(gleam('M116 700Q118 660 146 646', 12)) +
  draw.small(rect(54, 678, 22, 68, 11, PAPER));

// One sees the washing through its glass
const closedDoor = draw =>
  draw.flat(
    faint(0.28, circle(...DRUM, 100, '#BFE6FB')),
    each(
      [
        [INK, 34],
        [PINK, 25],
      ],
      (colour, width) => `<circle cx="402" cy="702" r="112" fill="none" stroke="${colour}" stroke-width="${width}"/>`,
    ),
    stroke('M506 744A112 112 0 0 1 420 813', darker(PINK), 8),
    gleam('M298 664A112 112 0 0 1 366 596', 8),
    gleam('M326 690Q330 640 380 626', 12),
  ) + draw.small(rect(508, 668, 24, 68, 12, PAPER));

const powerButton = (draw, isPressed) => {
  const y = isPressed ? 500 : 495;
  return (
    draw(circle(432, 500, 42, darker(LEAF))) +
    draw.small(circle(432, y, isPressed ? 36 : 41, isPressed ? '#8ADB83' : LEAF)) +
    draw.flat(stroke(`M418 ${y - 14}a21 21 0 1 0 28 0M432 ${y - 24}v22`, PAPER, 8))
  );
};

const display = (draw, share) =>
  draw.small(rect(499.5, 492, 68, 24.5, 10, '#6A4BAF')) +
  draw.flat(steps(0, 9, 1, i => rect(504 + i * 6, 497, 4.6, 15, 2.3, i < share * 10 ? '#A6EBDD' : '#8468C9')));

module.exports = { drawerFront, body, drum, openDoor, closedDoor, powerButton, display };
