// The three menus of games: what is around their cards, and the cards that lead from the first to the others.
const { INK, PAPER, CANDY, WOOD, path, circle, ink, ground } = require('../../tools/contentkit/drawing/recipes');
const { signed, button, wheel, badge, washingLine } = require('../look/parts');
const { CHERRY, SKY, backdrop, pen } = require('../look/pen');
const { card, small, air, hill, stars } = require('./card');
const { puzzlePiece, tent, stall, surprise } = require('./doors');
const BACKGROUNDS = require('./backgrounds');

module.exports = kit => {
  for (const [name, draw] of Object.entries(BACKGROUNDS)) kit.picture(`global/backgrounds/${name}`, backdrop(draw()));
  kit.atlas('global/spritesheets/menu', {
    back: square('cherry', 'back'),
    previous: square('mango', 'back'),
    next: square('mango', 'next'),
    washing_line: { svg: washingLine(), w: 768, h: 44 },
    dot_on: { svg: circle(16, 16, 15.5, INK) + circle(16, 16, 11, CANDY.mango[0]), w: 32, h: 32 },
    dot_off: { svg: circle(16, 16, 12, INK) + circle(16, 16, 8, PAPER), w: 32, h: 32 },
    spinner: { svg: wheelOnStand(), w: 140, h: 154 },
    ...spinsLeft(),
  });
  card(kit, { menu: 'games', id: 'room_selection', priority: 8, picture: tentCard() });
  card(kit, { menu: 'games', id: 'cake_selection', priority: 9, picture: marketCard() });
  card(kit, { menu: 'games', id: 'objects_puzzles', priority: 10, picture: surpriseCard() });
};

const square = (colour, sign) => ({ svg: button(2, 2, 115, 115, colour, signed(sign)), w: 119, h: 126 });

// ---------- the way to the prize wheel, and in its corner how many spins are left ----------
const wheelOnStand = () =>
  ink(path('M56 96L38 146H102L84 96Z', WOOD.edge)) +
  wheel(70, 76, 120) +
  small(path('M-10 -10H10L0 12Z', CHERRY), 70, 20);
function spinsLeft() {
  const draw = text => ({ svg: badge(26, 26, text), w: 52, h: 52 });
  return {
    ...Object.fromEntries([...'123456789'].map(digit => ['dot_' + digit, draw(digit)])),
    dot_9_plus: draw('9+'),
  };
}

// ---------- cards ----------
const tentCard = () =>
  air('#CDF0E4') +
  hill(150, '#A9DC9C') +
  ground(80, 166, 150) +
  tent(pen(80, 164, 0.58)) +
  puzzlePiece(pen(158, 42, 0.36, 18), '#FFC93C') +
  puzzlePiece(pen(140, 150, 0.7, 12), SKY, 'glad');
const marketCard = () => air('#FFF3B8') + hill(160, '#F6DFA0') + ground(96, 184, 170) + stall(pen(96, 182, 0.7));
const surpriseCard = () =>
  air('#C7A8F0') +
  circle(96, 84, 78, '#D9C4F6') +
  stars([24, 30, 10], [168, 34, 12], [172, 116, 7], [22, 118, 6]) +
  hill(170, '#B08FE4') +
  ground(96, 182, 120) +
  surprise(pen(96, 182, 0.92));
