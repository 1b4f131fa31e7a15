// The dishwasher, in a field of 712 x 794: its body, its door, its two racks and its button.
const { INK, PAPER, path, circle, ellipse, rect, stroke, faint } = require('../../../tools/contentkit/drawing/recipes');
const { MINT, SKY, PINK, BUTTER, pen, steps, each, both, gleam, foam, lighter } = require('../../look/pen');
const { face } = require('../../look/cast');
const { frames } = require('../../look/actors');
const { signButton } = require('../../look/sets');
const { STEEL, dish } = require('./crockery');

const ENAMEL = '#7FDDD0',
  INSIDE = '#BFE0F7',
  WIRE = '#FFFDF7',
  FIELD = { w: 712, h: 794 };
const [LEFT, RIGHT, HINGE, LID] = [92, 608, 672, 124]; // of the door

const body = draw =>
  draw.flat(faint(0.14, ellipse(350, 716, 330, 26, INK))) +
  draw(both(side => rect(350 + side * 220 - 34, 680, 68, 36, 12, '#B9C5DD'))) +
  draw(rect(68, 4, 564, 692, 40, ENAMEL), rect(60, 0, 580, 116, 0, PAPER), stroke('M60 116H640', MINT, 4)) +
  draw.flat(
    rect(104, 34, 160, 52, 20, '#D9F3EE'),
    each(
      [
        [140, SKY],
        [184, PINK],
        [228, BUTTER],
      ],
      (x, colour) => circle(x, 60, 13, colour),
    ),
    steps(310, 440, 26, x => stroke(`M${x} 44v32`, '#D8CFE4', 8)),
    rect(LEFT + 4, LID + 6, RIGHT - LEFT - 8, HINGE - LID - 8, 26, MINT),
    rect(LEFT + 10, LID + 12, RIGHT - LEFT - 20, HINGE - LID - 18, 22, '#A5CDEE'),
    rect(LEFT + 34, LID + 36, RIGHT - LEFT - 68, HINGE - LID - 62, 16, INSIDE),
  );

// Open, it lies towards us and shows its inside
const lyingDoor = (draw, depth) =>
  draw(
    path(
      `M${LEFT} ${HINGE - 8}H${RIGHT}L${RIGHT + 44} ${HINGE + depth - 20}q6 20 -20 20H${LEFT - 24}q-26 0 -20 -20Z`,
      ENAMEL,
    ),
    path(`M${LEFT + 20} ${HINGE - 8}H${RIGHT - 20}L${RIGHT + 14} ${HINGE + depth - 26}H${LEFT - 14}Z`, STEEL),
    rect(300, HINGE + depth * 0.16, 100, depth * 0.36, 10, '#B9C5DD'),
  );
// Shut, it has a window, and a face
const shutDoor = draw =>
  draw(rect(LEFT, LID, RIGHT - LEFT, HINGE - LID, 30, lighter(ENAMEL))) +
  draw(rect(250, 150, 200, 30, 15, STEEL)) +
  draw(
    rect(140, 212, 420, 290, 70, '#BFE6FB'),
    dish(9, pen(270, 400, 0.9)) + dish(2, pen(440, 400, 1)),
    foam(Array.from({ length: 9 }, (_, i) => [150 + i * 50, 490 - (i % 2) * 16, 34 + (i % 3) * 5])),
    gleam('M170 300Q172 246 226 240', 12),
  ) +
  face(draw.on(350, 572, 0.72), { mood: 'glad', gaze: [0.8, -0.8] });
const risingDoor = share => {
  const squash = [0.34, 0.72, 1][Math.round(share * 4) - 2];
  return shutDoor(pen(0, HINGE * (1 - squash), [1, squash]));
};

// Racks stand in front of their dishes, so they are of thin wire
const basket = (draw, left, right, top, bottom) =>
  draw.flat(steps(left + 26, right - 20, 39, x => stroke(`M${x} ${top}V${bottom}`, WIRE, 5))) +
  draw.cord(`M${left} ${top}V${bottom - 12}q0 12 12 12H${right - 12}q12 0 12 -12V${top}Z`, WIRE, 6);
const screen = pen();
const racks = {
  dishes_1: {
    svg:
      screen.small(rect(212, 146, 22, 40, 6, STEEL)) +
      screen.small(
        rect(110, 178, 226, 20, 10, STEEL),
        steps(134, 314, 36, x => circle(x, 188, 3.5, SKY)),
      ) +
      basket(screen, 8, 437, 118, 146),
    w: 445,
    h: 228,
  },
  dishes_2: { svg: basket(screen, 8, 435, 88, 144), w: 443, h: 152 },
  start_dishes: signButton('leaf', 'play', 122, 122),
};

const pictures = {
  body: { svg: body(screen), ...FIELD },
  ...frames('open_', 5, { ...FIELD, once: true }, (share, i) =>
    i < 2 ? lyingDoor(screen, i ? 56 : 104) : risingDoor(share),
  ),
};

// Small, in a field of 163 x 227
const icon = draw =>
  draw(
    rect(6, 6, 151, 212, 22, ENAMEL),
    rect(0, 0, 163, 46, 0, PAPER),
    circle(128, 27, 11, '#5DC263'),
    each(
      [
        [30, SKY],
        [50, PINK],
        [70, BUTTER],
      ],
      (x, colour) => circle(x, 27, 6, colour),
    ),
  ) +
  draw(
    rect(22, 58, 119, 96, 24, '#BFE6FB'),
    dish(9, draw.on(62, 120, 0.34)) + dish(2, draw.on(108, 124, 0.38)),
    foam([
      [30, 152, 14],
      [56, 156, 14],
      [84, 154, 14],
      [112, 157, 14],
      [136, 150, 13],
    ]),
  ) +
  face(draw.on(82, 178, 0.3), { mood: 'glad' });

module.exports = { icon, racks, pictures };
