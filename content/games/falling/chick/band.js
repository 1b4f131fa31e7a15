// Who plays for the chicks: the bear on his drum, the cat on her guitar. Both stand on (0, 0).
const {
  INK,
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  faint,
  ground,
} = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, SKY, GRAPE, MINT, BUTTER, CREAM, pen, each, whole, gleam } = require('../../../look/pen');
const { pieces, friend } = require('../../../look/cast');
const { HATS, dyed } = require('../../../look/wardrobe');

const wave = share => Math.sin(2 * Math.PI * share);
const note = (draw, colour) => draw.small(path('M2 0V-26L16 -20V-13L7 -16V2A8 7 0 1 1 2 -4Z', colour));
// It rises, and fades at the top
const risingNote = (x, y, share, colour) =>
  faint(Math.min(1, 3 - 3 * share), note(pen(x + 6 * wave(share), y - 70 * share, 1.3, 12 * wave(share)), colour));

const drum = draw =>
  draw(
    path('M-130 0V110Q0 170 130 110V0Z', CHERRY),
    stroke('M-124 30L-84 120L-42 50L0 136L42 50L84 120L124 30', PAPER, 9),
    stroke('M-134 108Q0 168 134 108', BUTTER, 26),
  ) + draw(ellipse(0, 0, 136, 46, BUTTER), ellipse(0, -3, 116, 33, CREAM));

function drummer(share) {
  const beat = wave(2 * share),
    draw = pen(0, -34, 0.51);
  const stick = (side, up) => paw => {
    const held = paw.on(0, 0, 1, side * (-142 + 22 * (up + 1)));
    return held.cord('M0 20V-126', CREAM, 14) + held.small(circle(0, -132, 23, SKY));
  };
  const pose = {
    mood: share < 0.5 ? 'laughing' : 'giggle',
    tilt: 7 * wave(share),
    hat: dyed(HATS.sunHat, MINT),
    front: true,
    arms: [
      [-204, -214 - 26 * beat],
      [204, -214 + 26 * beat],
    ],
    holds: [stick(-1, beat), stick(1, -beat)],
  };
  const { leftHeld, rightHeld, leftPaw, rightPaw, ...bear } = pieces(draw, 'bear', pose);
  return (
    ground(0, -22, 270, 0.2) +
    Object.values(bear).join('') +
    drum(draw.on(0, -110)) +
    leftHeld +
    rightHeld +
    leftPaw +
    rightPaw +
    risingNote(-176, -270, share, GRAPE) +
    risingNote(164, -270, (share + 0.5) % 1, CHERRY)
  );
}

// Its neck points up from the middle of its body
const guitar = draw =>
  draw(rect(-17, -250, 34, 200, 8, '#A3694B')) +
  draw(
    rect(-26, -300, 52, 66, 16, CHERRY),
    each([-282, -256], y => circle(-10, y, 5, BUTTER) + circle(10, y, 5, BUTTER)),
  ) +
  draw(
    path(whole('M0 -110C50 -110 66 -76 58 -44Q54 -26 70 -6C104 44 70 100 0 100'), CHERRY),
    circle(0, -24, 37, BUTTER),
    circle(0, -24, 27, INK),
    rect(-30, 42, 60, 16, 7, '#A3694B'),
    gleam('M-66 20Q-72 46 -54 68', 9),
  ) +
  draw.flat(stroke('M-8 48V-236M8 48V-236', CREAM, 3.5));

function guitarist(share) {
  const draw = pen(-2, -16, 0.53, 2 * wave(share));
  const pose = {
    mood: share < 0.5 ? 'giggle' : 'laughing',
    tilt: 4 * wave(share),
    hat: HATS.flowers,
    front: true,
    wag: 10 * wave(share) - 20,
    tail: false,
    arms: [
      [-70, -176 + 22 * Math.cos(4 * Math.PI * share)],
      [150, -222],
    ],
    elbows: [-70, -30],
    steps: [0, 16 * Math.max(0, Math.cos(4 * Math.PI * share))],
  };
  const { leftPaw, rightPaw } = pieces(draw, 'cat', pose);
  return (
    ground(0, -16, 210, 0.2) +
    friend(draw, 'cat', pose) +
    guitar(draw.on(-34, -150, 0.95, 68)) +
    leftPaw +
    rightPaw +
    risingNote(-128, -390, share, SKY) +
    risingNote(116, -390, (share + 0.5) % 1, GRAPE)
  );
}

module.exports = { drummer, guitarist, drum, note };
