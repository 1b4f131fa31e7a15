// Who looks out of the carrot bed. Each is drawn round the middle of its hole: the first frame rises, the others
// answer a tap.
const { INK, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  LEAF,
  SKY,
  ICE,
  pen,
  times,
  each,
  both,
  mirrored,
  polar,
  blob,
  limb,
  put,
  gleam,
} = require('../../../look/pen');
const { star } = require('../../../look/parts');
const { face, paw, friend } = require('../../../look/cast');
const { HATS } = require('../../../look/wardrobe');
const { frames } = require('../../../look/actors');
const { splashing } = require('../../arcade/splashes');
const { waterBalloon } = require('../burrows');

const FIELD = { x: -96, y: -186, w: 192, h: 230 };

// Pointing down
const carrot = draw =>
  draw.small(
    each([-32, 32, 0], turn => put(0, -32, 1, turn, path('M0 0C-16 -14 -14 -34 0 -44C14 -34 16 -14 0 0Z', LEAF))),
  ) +
  draw.lined(
    path('M-19 -22Q-20 -38 0 -38Q20 -38 19 -22Q14 20 3 42Q0 46 -3 42Q-14 20 -19 -22Z', '#FF8430'),
    stroke('M-16 -14h12M14 2h-10M-9 18h7', '#C95E22', 3),
  );

// ---------- hamsters: three kinds, told apart by hat as well as by coat ----------
const flowerPot = draw =>
  draw.small(stroke('M0 -44v-12', INK, 4), mirrored(path('M0 -52Q6 -70 26 -64Q22 -48 0 -52Z', LEAF))) +
  draw.lined(path('M-36 -8L-28 -44Q0 -50 28 -44L36 -8Z', '#EE7F55'), rect(-44, -15, 88, 20, 8, '#F79C70'));
const KINDS = {
  plain: { coat: '#FFB05E', mood: 'glad', tilt: -5 },
  farmer: { coat: '#CF9660', mood: 'laughing', tilt: 5, hat: draw => HATS.straw(draw.on(0, 0, 1, 4)) },
  potted: { coat: '#CFC4E2', mood: 'wink', tilt: -3, hat: draw => flowerPot(draw.on(0, -96, 1.7, -9)) },
};
const hamster = (draw, kind, pose) =>
  friend(draw.on(0, 57, 0.32), 'hamster', { ...KINDS[kind], legs: false, tail: false, arms: [14, 14], ...pose });
const hugging = (draw, kind, pose) =>
  hamster(draw, kind, pose) +
  carrot(draw.on(6, -8, 1, 74)) +
  paw(draw.on(-34, -10, 0.33, -60), 'hamster') +
  paw(draw.on(30, 4, 0.33, 150), 'hamster');
const resting = (draw, kind) => (kind === 'plain' ? hugging(draw, kind) : hamster(draw, kind, { arms: [38, 38] }));

// Squashed by a tap, it wobbles to and fro: [across, down, turn], and the order in which they come
const WOBBLE = [[1.04, 0.9, 0], [1, 0.94, -4], [1.03, 0.9, 4], [1, 0.94, 0]]; // prettier-ignore
const ORDER = [0, 1, 2, 1, 3, 3];
const wobbling = i => pen(0, 30, WOBBLE[i].slice(0, 2), WOBBLE[i][2]).on(0, -30);
const circlingStars = i =>
  times(3, k => {
    const [x, y] = polar(72, i * 40 + k * 120);
    return star(x, -146 + y / 4, 28 + y / 12, true, { line: 3, turn: i * 20, form: false });
  });
const tapped = (kind, i) =>
  hamster(wobbling(i), kind, { mood: i === 0 ? 'amazed' : 'giggle', tilt: 0, arms: [34, 34] }) + circlingStars(i);
const moles = (prefix, first, kind) =>
  frames(prefix, ORDER.length + 1, { ...FIELD, first }, (_, i) =>
    i ? tapped(kind, ORDER[i - 1]) : resting(pen(), kind),
  );

// ---------- friends, who are to be spared ----------
function snail(draw, mood) {
  const skin = '#CBEB7A';
  return (
    draw
      .on(32, -38)
      .lined(
        path(blob(Array(8).fill(50)), '#B78AEE'),
        stroke('M2 2a8 8 0 0 1 12 6a17 17 0 0 1 -30 4a28 28 0 0 1 30 -38a34 34 0 0 1 26 22', '#7C54C0', 5),
      ) +
    draw.lined(
      each(
        [
          [-48, -64],
          [-20, -10],
        ],
        (from, to) => path(limb([from, -110], [from, -140], [to, -156], 9), skin) + circle(to, -158, 9, skin),
      ),
    ) +
    draw.lined(
      path(
        'M-52 22Q-46 -20 -64 -56C-96 -104 -56 -130 -32 -128C8 -126 22 -90 4 -60Q-6 -4 52 12Q62 34 30 34H-38Q-54 34 -52 22Z',
        skin,
      ),
    ) +
    face(draw.on(-33, -92, 0.25, -6), { mood, gap: 60 })
  );
}
const chick = (draw, mood) =>
  friend(draw.on(0, 50, 0.32), 'chick', {
    mood: mood === 'calm' ? 'giggle' : mood,
    legs: false,
    tilt: 6,
    arms: mood === 'calm' ? [25, 25] : [48, 48],
  });
const SPOTS = [[-46, -42, 12], [46, -42, 12], [-26, -4, 11], [26, -4, 11], [-60, -8, 8], [60, -8, 8]]; // prettier-ignore
const ladybird = (draw, mood) =>
  both(
    side =>
      draw.cord(`M${side * 18} -136Q${side * 22} -160 ${side * 40} -164`, '#7C54C0', 4) +
      draw.small(circle(side * 42, -164, 9, CHERRY)),
  ) +
  draw(
    ellipse(0, -30, 74, 64, CHERRY),
    each(SPOTS, (x, y, r) => circle(x, y, r, '#6E45B2')),
    stroke('M0 -90V40', INK, 4),
  ) +
  draw(ellipse(0, -102, 54, 45, '#FFE9D2'), path('M-60 -112Q-24 -118 0 -136Q24 -118 60 -112V-150H-60Z', '#6E45B2')) +
  draw.flat(gleam('M-64 -34Q-62 -52 -56 -60', 5)) +
  face(draw.on(0, -98, 0.27), { mood, gap: 66 });
const FRIENDS = [snail, chick, ladybird];
const friends = (look, number) =>
  frames(`friend_${number + 1}_`, ORDER.length + 1, FIELD, (_, i) =>
    i ? look(wobbling(ORDER[i - 1]), 'amazed') : look(pen(), 'calm'),
  );

const balloon = draw => waterBalloon(draw.on(0, -42, 1.12, 5));
const bursting = frames('explosion_', 9, { ...FIELD, once: true }, (share, i) =>
  i ? splashing(pen(0, -88, 1.25), (share - 0.125) / 0.95, [SKY, ICE, '#FFFFFF']) : balloon(pen()),
);

const pictures = Object.assign(
  { ...moles('mole_1_', 1, 'plain'), ...moles('mole_2_', 0, 'farmer'), ...moles('mole_4_', 0, 'potted'), ...bursting },
  ...FRIENDS.map(friends),
);

module.exports = { pictures, KINDS, FRIENDS, carrot, hugging, resting, balloon };
