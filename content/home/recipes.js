// Home: a house where colouring happens, and nothing else that could be mistaken for the way in.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../tools/contentkit/drawing/recipes');
const { signed, button, star } = require('../look/parts');
const { MARGIN, meadow, trail, tuft, bloom } = require('../look/places');
const { die } = require('../menus/doors');
const { BUTTER, pen, times, put } = require('../look/pen');
const { still } = require('../landscape/layers');
const { coloring } = require('../landscape/places');

module.exports = kit => {
  kit.picture('global/backgrounds/home', {
    svg: land(),
    x: -MARGIN,
    y: -MARGIN,
    w: 768 + 2 * MARGIN,
    h: 1280 + 2 * MARGIN,
    jpg: true,
  });
  kit.atlas('global/spritesheets/home_door', { play: { svg: house(320, 532), w: 640, h: 710 } });
  kit.atlas('global/spritesheets/home', {
    ...switches('music', notes),
    settings: { svg: button(0, 0, 115, 115, 'sky', gear), w: 118, h: 124 },
    rate_us: { svg: button(2, 2, 184, 156, 'sky', (x, y) => star(x, y + 2, 112)), w: 190, h: 168 },
    ...switches('sound', speaker),
    games: { svg: button(0, 0, 115, 115, 'grape', die), w: 118, h: 124 },
  });
};

function land() {
  const flowers = [
    [96, 520, '#FF7DB8'],
    [690, 560, '#FFC93C'],
    [60, 900, '#9B6FE0'],
    [170, 1060, '#FFC93C'],
    [716, 890, '#FF7DB8'],
    [96, 1190, '#FF7DB8'],
    [-90, 760, '#FFC93C'],
    [860, 1060, '#9B6FE0'],
  ];
  return (
    meadow(330) +
    trail('M384 820C384 940 250 1000 262 1120S330 1300 330 1460', 120) +
    flowers.map(flower => bloom(...flower)).join('') +
    tuft(150, 930) +
    tuft(70, 1090, 1.2) +
    tuft(560, 940, 0.9) +
    tuft(724, 1010) +
    tuft(-70, 1010) +
    tuft(850, 900)
  );
}

// ---------- the way in: a picture that waits to be finished, and the button that says so ----------
function house(x, y) {
  return still(coloring, pen(x, y, 1.38)) + button(x - 124, y - 16, 208, 172, 'leaf', signed('play'));
}

// ---------- on the buttons ----------
const sign = drawing => (x, y, size) => drawing(pen(x, y, size / 170));
const notes = sign(draw =>
  draw(
    path('M-22 -40L48 -54V28H35V-24L-9 -15V40H-22Z', PAPER) +
      ellipse(-31, 39, 22, 17, PAPER) +
      ellipse(26, 27, 22, 17, PAPER),
  ),
);
const gear = sign(
  draw =>
    draw(circle(0, 0, 42, PAPER) + times(4, i => put(0, 0, 1, i * 45, rect(-12, -57, 24, 114, 8, PAPER)))) +
    draw.small(circle(0, 0, 17, BUTTER)),
);
const speaker = sign(
  draw =>
    draw(path('M-48 -20H-28L2 -46Q10 -50 10 -40V40Q10 50 2 46L-28 20H-48Q-54 20 -54 14V-14Q-54 -20 -48 -20Z', PAPER)) +
    draw.cord('M29 -16Q38 0 29 16M46 -34Q68 0 46 34', BUTTER, 8),
);

// ---------- switches: a coloured button when it is on, an empty one with a bar across when it is off ----------
function switches(name, icon) {
  const bar = (x, y, size) =>
    icon(x, y, size) +
    stroke(`M${x - 30} ${y + 30}L${x + 30} ${y - 30}`, INK, 18) +
    stroke(`M${x - 30} ${y + 30}L${x + 30} ${y - 30}`, '#FFFFFF', 8);
  const draw = (picture, state) => ({ svg: button(0, 0, 115, 115, 'sky', picture, { state }), w: 118, h: 124 });
  return { [name + '_on']: draw(icon, 'rest'), [name + '_off']: draw(bar, 'off') };
}
