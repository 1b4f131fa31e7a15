// Home: a house where colouring happens, and nothing else that could be mistaken for the way in.
const { INK, stroke, pic } = require('../../tools/contentkit/drawing/recipes');
const { signed, button, star } = require('../look/parts');
const { MARGIN, meadow, trail, tuft, bloom, colouringHouse } = require('../look/places');
const { die } = require('../menus/doors');
const { halfColoured } = require('./picture');

module.exports = kit => {
  kit.picture('global/backgrounds/home', {
    svg: land(),
    x: -MARGIN,
    y: -MARGIN,
    w: 768 + 2 * MARGIN,
    h: 1280 + 2 * MARGIN,
    jpg: true,
  });
  kit.atlas('global/spritesheets/home', {
    play: { svg: house(320, 526), w: 640, h: 650 },
    ...switches('music', 'musical-notes', { '#402a32': '#FFFFFF' }),
    settings: {
      svg: button(0, 0, 115, 115, 'sky', (x, y, size) =>
        pic('gear', x, y, size * 0.74, {
          line: 4,
          inner: 2,
          tint: { '#b4acbc': '#E4DCEE', '#998ea4': '#B9AFCA', '#cdc4d6': '#FFFDF7' },
        }),
      ),
      w: 118,
      h: 124,
    },
    rate_us: { svg: button(2, 2, 184, 156, 'sky', (x, y) => star(x, y + 2, 112)), w: 190, h: 168 },
    ...switches('sound', 'speaker-high-volume', { '#b4acbc': '#D8CFE4', '#cdc4d6': '#FFFDF7', '#83cbff': '#FFE27A' }),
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
  return colouringHouse(x, y, halfColoured(), 1.6) + button(x - 118, y - 88, 236, 204, 'leaf', signed('play'));
}

// ---------- switches: a coloured button when it is on, an empty one with a bar across when it is off ----------
function switches(name, drawing, tint) {
  const icon = (x, y, size) => pic(drawing, x, y, size * 0.7, { line: 4, inner: 2, tint });
  const bar = (x, y, size) =>
    icon(x, y, size) +
    stroke(`M${x - 30} ${y + 30}L${x + 30} ${y - 30}`, INK, 18) +
    stroke(`M${x - 30} ${y + 30}L${x + 30} ${y - 30}`, '#FFFFFF', 8);
  const draw = (picture, state) => ({ svg: button(0, 0, 115, 115, 'sky', picture, { state }), w: 118, h: 124 });
  return { [name + '_on']: draw(icon, 'rest'), [name + '_off']: draw(bar, 'off') };
}
