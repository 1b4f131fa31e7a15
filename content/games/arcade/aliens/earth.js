// The Earth, and the rabbit who looks after it.
const { PAPER, path, circle, ellipse, rect, stroke, ground } = require('../../../../tools/contentkit/drawing/recipes');
const { MANGO, MINT, ICE, pen, each, blob, put, splat, gleam, soapBubble } = require('../../../look/pen');
const { face, friend } = require('../../../look/cast');
const { OUTFITS, SHOES, dyed } = require('../../../look/wardrobe');

// Berry jam, with its pips
const JELLY = '#C457B8';
const jam = (x, y, size, turn) =>
  splat(x, y, size, JELLY, turn) +
  put(
    x,
    y,
    size / 100,
    0,
    gleam('M-34 -6Q-30 -17 -18 -16', 7),
    each([-16, 4, 20], dx => ellipse(dx, 12 - Math.abs(dx - 4), 3, 5, '#FFE3EE')),
  );
const JAM = [
  [-170, 110, 74, 0],
  [150, 84, 66, 160],
  [-40, 42, 54, 40],
  [236, 176, 80, 70],
  [-268, 190, 60, 200],
];
const LANDS = [
  [-220, 96, 1.25, -28],
  [226, 92, 1.3, 28],
  [-330, 230, 0.8, 0],
  [250, 236, 0.7, 0],
];
const SHORE = blob([70, 80, 96, 104, 92, 66, 62, 84, 86, 72, 84, 104, 98, 74], 0.62);
// From its pole. It looks up at what is coming; when a visitor has landed it is tickled pink, and spotted with jam
const earth = (draw, isSticky) =>
  draw(
    path('M-430 430A430 430 0 0 1 430 430Z', isSticky ? '#FFA9BD' : '#62BDF5'),
    each(LANDS, (...place) => put(...place, path(SHORE, isSticky ? '#C6E59A' : '#7DD36B'))),
    stroke('M-190 196h44M130 200h36', isSticky ? '#FFD3DD' : '#A5DCFB', 7),
    isSticky ? each(JAM, jam) : '',
  ) + face(draw.on(0, 160, 0.56), { mood: isSticky ? 'amazed' : 'glad', gap: 88, iris: MINT, gaze: [0, -0.4] });

// Her ears look out of the helmet
const helmet = draw => draw(ellipse(0, -12, 218, 186, PAPER), ellipse(0, -8, 194, 162, ICE));
const SUIT = { tail: false, paws: MANGO, wear: OUTFITS.spacesuit, hood: helmet, whiskers: false };
const cheering = (draw, wishes) =>
  draw.lined(rect(-160, -340, 320, 200, 54, '#A99FBC')) +
  friend(draw, 'rabbit', {
    ...SUIT,
    mood: 'laughing',
    gaze: [-0.4, -0.5],
    tilt: -5,
    ears: [0, 12],
    arms: [
      [-232, -330],
      [232, -330],
    ],
    legs: [6, 12],
    shoes: dyed(SHOES.boots, MANGO),
    ...wishes,
  });
// She has sat down in the jam, and finds it funny
const sticky = draw =>
  friend(draw, 'rabbit', {
    ...SUIT,
    mood: 'giggle',
    sitting: true,
    tilt: 8,
    ears: [34, 20],
    arms: [
      [-270, -230],
      [280, -190],
    ],
  }) + draw.flat(jam(-110, -560, 130, 20), jam(30, -130, 100, 0));

const pictures = {
  world: { svg: earth(pen(382.5, 5)), w: 765, h: 227 },
  world_red: { svg: earth(pen(382.5, 5), true), w: 765, h: 227 },
  astronaut_win: { svg: ground(97, 296, 120, 0.2) + cheering(pen(95, 298, 0.315, 1)), w: 194, h: 307 },
  astronaut_lose: {
    svg:
      put(116, 204, '1.75 0.36', 0, splat(0, 0, 100, JELLY)) +
      sticky(pen(114, 210, 0.27)) +
      soapBubble(22, 90, 14) +
      soapBubble(214, 100, 11) +
      circle(36, 60, 5, '#fff'),
    w: 236,
    h: 241,
  },
};

module.exports = { pictures, cheering };
