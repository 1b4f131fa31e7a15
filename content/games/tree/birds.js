// Each is drawn round (0, 0), at most 140 wide, and has its name in all our languages.
const { PAPER, path, circle, ellipse, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, MANGO, SKY, MINT, GRAPE, PINK, BUTTER, CREAM } = require('../../look/pen');
const { whole, each, both, limb } = require('../../look/pen');
const { face, eye } = require('../../look/cast');

const feet = (draw, y = 58) => both(side => draw.small(ellipse(side * 17, y + 3, 13, 6, MANGO)));
const oneEye = (draw, x, y) =>
  eye(draw.on(x, y, 0.34), { kind: 'open' }) + draw.flat(ellipse(x + 10, y + 16, 8, 5, '#FFA3B1'));
const wing = (draw, x, y, turn, colour, ...marks) =>
  draw.on(x, y, 1, turn)(path('M-20 -4C-16 -22 14 -20 34 -8C26 20 -18 24 -20 -4Z', colour), ...marks);

const BIRDS = {
  owl: {
    words: ['owl', 'Eule', 'búho', 'hibou', 'uil', 'coruja', 'сова'],
    draw: draw =>
      both(side => draw.on(side * 46, 16, 1, side * -14)(ellipse(0, 0, 15, 32, '#8F5F45'))) +
      draw(
        path(whole('M0 -46Q20 -46 28 -50L46 -64Q54 -40 48 -20C58 30 40 60 0 60'), '#B9805A'),
        both(side => circle(side * 22, -16, 24, CREAM)),
        ellipse(0, 42, 32, 28, '#F3D5A8'),
        stroke('M-18 32q6 8 12 0M6 32q6 8 12 0M-6 44q6 8 12 0', '#B9805A', 3),
      ) +
      feet(draw) +
      face(draw.on(0, -16, 0.35), { mood: 'calm', gap: 62, beak: MANGO, iris: MANGO }),
  },
  chick: {
    words: ['chick', 'Küken', 'pollito', 'poussin', 'kuiken', 'pintinho', 'цыплёнок'],
    draw: draw =>
      each([-30, 0, 30], turn => draw.on(0, -38, 1, turn).small(ellipse(0, -12, 6, 14, '#FFD84A'))) +
      both(side => draw.on(side * 50, 6, 1, side * 50)(ellipse(0, 0, 11, 20, '#FFD84A'))) +
      feet(draw) +
      draw(ellipse(0, 8, 48, 50, '#FFD84A'), ellipse(0, 44, 28, 20, '#FFF0A8')) +
      face(draw.on(0, -2, 0.31), { gap: 62, beak: MANGO }),
  },
  duck: {
    words: ['duck', 'Ente', 'pato', 'canard', 'eend', 'pato', 'утка'],
    draw: draw =>
      feet(draw.on(4, 0)) +
      draw(path('M-42 14C-30 -10 20 10 40 2Q54 -4 62 -14C76 34 44 58 4 58C-30 58 -52 42 -42 14Z', PAPER)) +
      draw(path('M-40 -32Q-58 -28 -68 -30Q-70 -12 -38 -12Z', MANGO)) +
      draw(circle(-16, -28, 32, MINT), stroke('M-44 2Q-16 12 12 -4', PAPER, 8)) +
      wing(draw, 12, 30, -8, '#E4DCEE', stroke('M14 -20V20', SKY, 9)) +
      oneEye(draw, -22, -33),
  },
  parrot: {
    words: ['parrot', "[[papag'aI]]", 'loro', 'perroquet', "[[pa:p@Q'a:j]]", 'papagaio', 'попугай'],
    draw: draw =>
      draw(path(limb([14, 30], [34, 50], [58, 60], 22, 12), SKY)) +
      feet(draw.on(-10, -8, 0.8), 66) +
      each([10, 44], turn => draw.on(-6, -44, 1, turn).small(ellipse(0, -11, 6, 13, BUTTER))) +
      draw(
        path('M-44 -22C-44 -62 16 -62 22 -22C44 10 34 46 -4 46C-40 46 -42 10 -44 -22Z', CHERRY),
        circle(-22, -26, 17, PAPER),
      ) +
      draw(path('M-38 -36C-66 -40 -72 -12 -58 2Q-54 -12 -38 -12Z', BUTTER)) +
      wing(draw, 12, 10, 52, BUTTER, stroke('M8 -24V24', MINT, 12), stroke('M26 -24V24', SKY, 22)) +
      oneEye(draw, -20, -27),
  },
  peacock: {
    words: ['peacock', 'Pfau', 'pavo real', 'paon', 'pauw', 'pavão', 'павлин'],
    draw: draw =>
      each([-84, 84, -56, 56, -28, 28, 0], turn =>
        draw
          .on(0, 14, 1, turn)
          .small(path(whole('M0 -66C22 -66 20 -30 0 0'), MINT), circle(0, -51, 8, BUTTER), circle(0, -51, 4, GRAPE)),
      ) +
      feet(draw.on(0, 12, 0.8), 62) +
      draw(path(whole('M0 -22C26 -22 30 4 22 16C36 40 24 60 0 60'), '#4F7FE8'), ellipse(0, 46, 15, 16, '#9CC8FA')) +
      face(draw.on(0, 0, 0.18), { gap: 62, mood: 'calm', beak: MANGO }),
  },
  flamingo: {
    words: ['flamingo', "[[flam'INgo:]]", 'flamenco', "flamant [[r'oz]]", "[[fla:m'INgo:]]", 'flamingo', 'фламинго'],
    draw: draw =>
      draw.cord('M10 36V65H-2M24 36L38 50L14 54', MANGO, 4) +
      draw(
        path(limb([-26, -36], [-4, -16], [-20, 12], 17, 22), PINK) +
          path('M-30 14C-24 -14 30 -16 62 -8C58 44 -30 56 -30 14Z', PINK) +
          circle(-26, -42, 23, PINK),
      ) +
      draw(path('M-44 -50C-66 -50 -70 -30 -62 -16Q-56 -32 -42 -32Z', CREAM), circle(-66, -16, 12, '#7A62A8')) +
      wing(draw, 16, 14, -6, '#FFC2DC') +
      oneEye(draw.on(-27, -45, 0.8), 0, 0),
  },
};

module.exports = { BIRDS };
