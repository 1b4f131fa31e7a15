// Chicks tumble into the farmyard at dawn.
const { path, circle, ellipse, stroke, ground } = require('../../../../tools/contentkit/drawing/recipes');
const { MANGO, SKY, GRAPE, backdrop, pen, each, both, whole, put, gleam } = require('../../../look/pen');
const { face } = require('../../../look/cast');
const { frames } = require('../../../look/actors');
const { wash, plane, disc, tintedCloud, birds, tree, barn, fence, grass, strewn } = require('../../../look/outdoors');
const { card, air, hill } = require('../../../menus/card');
const { drummer, guitarist, drum, note } = require('./band');

module.exports = kit => {
  kit.atlas('global/games/chick/chick1', {
    fd_1: backdrop(farmyard()),
    ...frames('sos1_', 10, { x: -100, y: -112, w: 200, h: 215 }, tumbling),
    ...frames('sos2_', 6, { x: -75, y: -105, w: 150, h: 200 }, flying),
  });
  kit.atlas('global/games/chick/chick2', {
    ...frames('sos_m2_', 12, { x: -200, y: -430, w: 400, h: 430 }, drummer),
    ...frames('sos_m1_', 8, { x: -152, y: -504, w: 304, h: 504 }, guitarist),
  });
  [
    [2100, 2],
    [2500, 3],
    [1800, 2],
  ].forEach(([pitch, count], i) => kit.effect(`global/games/chick/peep_${i}`, peeps(pitch, count)));
  card(kit, { menu: 'games', id: 'chick', priority: 2, picture: singing() });
};

const peeps = (pitch, count) => ({
  sounds: Array.from({ length: count }, (_, i) => ({
    tone: [pitch * 0.7, pitch * (1 + i * 0.1), pitch * 0.85],
    seconds: 0.12,
    attack: 0.02,
    at: i * 0.14,
  })),
});

// ---------- the chick, round the middle of its body ----------
const DOWN = '#FFD84F';
const BODY = whole('M0 -74C48 -74 66 -34 68 8C70 54 42 74 0 74');
const WING = 'M-6 -18C20 -26 44 -22 54 -10Q58 0 44 2Q52 14 34 15Q34 28 14 24Q-8 20 -6 -18Z';
const TUFT = 'M-14 -68Q-32 -88 -20 -93Q-10 -94 -6 -82Q-6 -104 5 -102Q14 -98 9 -82Q20 -94 25 -85Q27 -77 14 -68Z';
const wing = (draw, x, turn, flip) => draw.on(x, 10, 1, flip ? turn : -turn, flip)(path(WING, '#FFC93C'));
const foot = (draw, x, turn) => draw.on(x, 66, 1, turn).cord('M0 0V20M-10 27L0 19L10 27', MANGO, 6);
const body = (draw, looks, aside = 0) =>
  draw(path(TUFT, DOWN)) +
  draw(path(BODY, DOWN), ellipse(aside, 58, 44, 32, '#FFF0A8'), gleam('M-46 -34Q-38 -54 -20 -61')) +
  face(draw.on(aside, -14, 0.42), { beak: MANGO, iris: '#C9803F', gap: aside ? 54 : 64, ...looks });
const chick = (draw, flap, looks) =>
  both(
    side => foot(draw, side * 24, -side * (14 + side * 16 * flap)) + wing(draw, side * 50, 34 + 30 * flap, side < 0),
  ) + body(draw, looks);

const tumbling = (share, i) =>
  chick(pen(0, -3, 0.89, 7 * Math.sin(2 * Math.PI * share)), Math.sin(4 * Math.PI * share), {
    mood: 'glad',
    gaze: [0, 0.8],
    blink: i === 7,
  });

function flying(share) {
  const flap = Math.cos(2 * Math.PI * share),
    draw = pen(-16, 6 * flap, 0.78, -12);
  return (
    foot(draw, 12, -50) +
    foot(draw, 34, -56) +
    draw(path('M50 20L84 18Q88 30 78 34Q84 46 68 48L44 56Z', '#FFC93C')) +
    wing(draw.on(0, -44), 40, 50 + 30 * flap) +
    body(draw, { mood: 'giggle' }, -17) +
    wing(draw.on(0, 6), 48, 10 + 42 * flap)
  );
}

// ---------- the farmyard ----------
const haystack = (x, y, scale) =>
  put(
    x,
    y,
    scale,
    0,
    path('M-70 0C-76 -70 -40 -112 0 -112S76 -70 70 0Q0 12 -70 0Z', '#F6DFA4'),
    stroke('M-36 -66l-8 22M0 -86v22M34 -60l8 22M-14 -36l-3 20M16 -30l2 16', '#EDCD88', 5),
  );
const farmyard = () =>
  wash(['#C5E2F6', '#F9DDE2', '#FFE3C6', '#FFF3CE'], 0, 800) +
  disc(520, 690, 96, '#FFFAE2') +
  each(
    [
      [130, 170, 1.1],
      [640, 330, 0.9],
      [250, 470, 0.6],
      [860, 90, 0.9],
      [-90, 400, 0.8],
    ],
    (x, y, size) => tintedCloud(x, y, size, '#FFF6F0', '#FBE0DC'),
  ) +
  birds(500, 160, '#E6BFCB') +
  plane(780, [30, 70, 40, 10, 30, 70, 40], '#DDEDC4') +
  tree(700, 760, 0.8, '#C8E3B4', '#DCCBB0', '#F9D3CE') +
  tree(820, 760, 0.6, '#C8E3B4', '#DCCBB0') +
  plane(860, [50, 50, 40, 20, 30, 40, 30], '#CBE8B2') +
  barn(110, 880, 0.95) +
  fence(300, 900, 10) +
  haystack(690, 960, 1.05) +
  plane(990, [40, 50, 40, 30, 30, 30, 50], '#B9E0A6') +
  ellipse(384, 1130, 330, 96, '#F3E6C2') +
  strewn(30, 1090, 1180, (x, y, chance) =>
    Math.abs(x - 384) < 250 ? ellipse(x, y, 5 + chance * 3, 3, '#E8D29C') : '',
  ) +
  grass(1220, '#A2D296', '#FFF8E6');

// The card: a chick sings to the drum
const singing = () =>
  air('#FFE0C2') +
  circle(96, 130, 88, '#FFEFC9') +
  hill(150, '#C4E6A4') +
  ground(82, 180, 100) +
  chick(pen(80, 106, 0.76, -4), 0.5, { mood: 'giggle' }) +
  drum(pen(150, 146, 0.25, 6)) +
  note(pen(156, 56, 1, 10), GRAPE) +
  note(pen(20, 50, 1, -10), SKY);
