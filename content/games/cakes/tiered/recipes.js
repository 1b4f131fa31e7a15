// The hamster's cake of three tiers, at a lantern party in the garden.
const {
  INK,
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  faint,
  ink,
  ground,
} = require('../../../../tools/contentkit/drawing/recipes');
const { PINK, BUTTER, SKY, pen, times, each, put, whole } = require('../../../look/pen');
const { head } = require('../../../look/cast');
const { rigged } = require('../../../look/actors');
const { OUTFITS } = require('../../../look/wardrobe');
const { named, backButton, signButton } = require('../../../look/sets');
const { wash, billows, stars, tree, pickets } = require('../../../look/outdoors');
const { tabletop, tones } = require('../../../look/indoors');
const { card, air, stars: cardStars } = require('../../../menus/card');
const { TOP, MOVING, SIDE, sweet, topPicture, sidePicture, movingPicture, movingFrames } = require('../sweets');
const { sponge, icing, glaze, piping, plate } = require('../baking');
const { GAY, partyPictures, partySounds } = require('../party');

const FOLDER = 'global/games/cake';
const partyHat = draw =>
  draw.on(
    20,
    -112,
    1,
    10,
  )(path(whole('M0 -130L54 0Q28 12 0 12'), SKY), stroke('M-50 -26L50 -50M-50 -70L50 -94', PAPER, 16)) +
  draw.on(20, -112, 1, 10).small(circle(0, -134, 18, BUTTER));

module.exports = kit => {
  kit.atlas(`${FOLDER}/cake`, {
    garden: { svg: garden(), w: 768, h: 1280 },
    next: signButton('leaf', 'next', 121, 127),
    bwd: backButton(),
    banner: { svg: tray(), w: 768, h: 150 },
    ...CAKE,
    ...toppings(),
    ...partyPictures(10),
  });
  kit.figure(
    `${FOLDER}/host`,
    rigged('hamster', {
      scale: 0.33,
      gaze: [0.8, -0.5],
      wear: OUTFITS.waistcoat,
      hat: partyHat,
      shadow: true,
      motions: { idle: 'idle', cheer: 'cheer', dance: 'dance' },
    }),
  );
  partySounds(kit, FOLDER);
  card(kit, { menu: 'market', id: 'cake', priority: 4, picture: closeUp() });
};

// ---------- the cake ----------
const tier = (size, colour, cream, tongues, dabs) =>
  sponge(size, [
    [1, colour],
    [0.72, PAPER, 2],
    [0.63, colour],
  ]) +
  icing(size, cream, tongues) +
  glaze(size, cream) +
  piping(size, dabs, 0.36);
const SMALL = { r: 128, flat: 30, depth: 80 };
const lowTier = () =>
  tier({ r: 238, flat: 48, depth: 110 }, '#B79AF0', '#EFE4FF', [32, 46, 30, 50, 32, 44, 30, 48, 34], 21);
const middleTier = () => tier({ r: 184, flat: 38, depth: 96 }, '#7FE0D0', '#E6FBF3', [30, 44, 28, 46, 30, 42, 32], 17);
const topTier = () => tier(SMALL, '#FFB3D1', '#FFF3B8', [28, 38, 26, 40, 28], 12);
// The game stands each piece on the one before by shares of their heights, so the fields are as much as the drawings
const CAKE = {
  dish: {
    x: -290,
    y: -66,
    w: 580,
    h: 170,
    svg:
      ground(0, 94, 260, 0.18) +
      ink(path('M-40 50H40Q50 76 100 82Q110 96 0 98Q-110 96 -100 82Q-50 76 -40 50Z', '#FFC93C')) +
      plate(282, 60, '#FFC93C'),
  },
  cake_1: { x: -256, y: -66, w: 512, h: 330, svg: put(0, 92, 1, 0, lowTier()) + middleTier() },
  cake_2: { x: -146, y: -40, w: 292, h: 166, svg: topTier() },
  cake_3: { x: -146, y: -40, w: 292, h: 114, svg: icing(SMALL, '#FFF3B8', [28, 38, 26, 40, 28]) },
};

// The upper tray: every fourth or so moves once it is on the cake
function toppings() {
  const still = Object.keys(TOP),
    moving = Object.keys(MOVING);
  const upper = (_, i) => {
    const name = `up_cnd_${i + 1}`;
    if (i % 4) return { [name]: topPicture(still.shift(), 0.9) };
    const kind = moving.shift();
    return { [name]: movingPicture(kind, 0.9), ...movingFrames(`anim_${name}_`, kind, 0.9) };
  };
  return named([
    ...Array.from({ length: 28 }, upper),
    ...Object.keys(SIDE).map((name, i) => ({ [`down_cnd_a_${i + 1}`]: sidePicture(name) })),
  ]);
}
const tray = () =>
  ink(rect(-30, 5, 828, 140, 0, '#F7C987'), { line: 5, inner: 0, form: false }) +
  rect(0, 14, 768, 122, 0, '#FFF6DF') +
  times(32, i => circle(12 + i * 24, 14, 9, '#F7C987')) +
  faint(0.06, rect(0, 122, 768, 14, 0, INK));

// ---------- the garden ----------
const lantern = (x, y, r, colour) => {
  const t = tones(colour);
  return (
    faint(0.22, circle(x, y + r + 12, r * 1.5, '#FFF9DC')) +
    stroke(`M${x} ${y}v12`, PAPER, 4) +
    rect(x - r * 0.4, y + 8, r * 0.8, 2 * r + 8, 5, t.deep) +
    ellipse(x, y + r + 12, r * 1.1, r, t.mid) +
    ellipse(x, y + r + 12, r * 0.7, r, t.soft) +
    ellipse(x, y + r + 12, r * 0.28, r, t.light)
  );
};
const lanterns = (y, sag, count, r) =>
  stroke(`M0 ${y}Q384 ${y + 2 * sag} 768 ${y}`, PAPER, 4) +
  times(count, i => {
    const along = ((i + 0.5) / count) * 2 - 1;
    return lantern(384 + along * 384, y + sag * (1 - along * along), r, GAY[(i * 2 + count) % 7]);
  });
const garden = () =>
  wash(['#B9B2EA', '#E2C9EE', '#FDE3DC'], 0, 700) +
  stars(36, 460) +
  each(
    [
      [70, 700, 1.5],
      [700, 690, 1.7],
    ],
    (x, y, size) => tree(x, y, size, '#BFD6D2', '#CDBBD0'),
  ) +
  billows(620, 70, '#B9DDC4') +
  rect(0, 610, 768, 150, 0, '#B9DDC4') +
  pickets(760) +
  rect(0, 750, 768, 600, 0, '#B7E2B6') +
  lanterns(140, 70, 6, 30) +
  lanterns(330, 40, 8, 21) +
  tabletop(PINK, 'gingham', 770);

// The card: the hamster beside his tiers
const closeUp = () =>
  air('#A99BE6') +
  cardStars([24, 26, 10], [172, 30, 9], [70, 14, 5]) +
  put(122, 126, 0.34, 0, put(0, 92, 1, 0, lowTier()), middleTier(), put(0, -82, 1, 0, topTier())) +
  sweet(MOVING.pink_candle(0.5), 122, 100, 0.56) +
  sweet(TOP.strawberry, 148, 104, 0.34) +
  head(pen(50, 144, 0.3, -8), 'hamster', { mood: 'laughing', gaze: [1, -0.5], hat: partyHat });
