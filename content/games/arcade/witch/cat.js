// The witch: a cat in a pointed hat.
const { PAPER, path, circle, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../../look/parts');
const { PINK, BUTTER, MINT, both, put, twinkle } = require('../../../look/pen');
const { face, friend } = require('../../../look/cast');
const { OUTFITS } = require('../../../look/wardrobe');

// The hat, its tip bent over
const pointedHat = draw =>
  draw.lined(path('M-84 6C-70 -20 70 -20 84 6C70 22 -70 22 -84 6Z', '#7A4FCF')) +
  draw(
    path('M-44 -2C-36 -50 -16 -92 16 -96Q48 -96 62 -64Q44 -72 30 -66Q40 -36 44 -2Q0 12 -44 -2Z', '#8F62E0'),
    stroke('M-50 -12Q0 2 50 -12', '#2CC0B4', 17),
    put(0, -50, 0.22, 10, path(STAR, '#FFF3B8')),
  ) +
  draw.small(circle(64, -58, 8, '#FF7DB8'));
const hat = draw => pointedHat(draw.on(56, -122, 2, 24));

const wand = draw => draw.cord('M0 30L-14 -130', PAPER, 16) + draw(put(-18, -170, 1.3, -14, path(STAR, PINK)));
const witch = (draw, wishes) => friend(draw, 'cat', { wear: OUTFITS.cloak, hat, ...wishes });

// She flies to the left, round (0, 0)
const onBroom = (draw, mood) =>
  draw.cord('M-330 196L240 226', '#D9975A', 26) +
  draw(
    path('M220 200Q330 130 430 150L400 190L450 226L400 256L424 304Q320 310 216 250Z', BUTTER),
    stroke('M270 210L380 180M270 228L390 226M270 246L376 276', '#EBB54B', 7),
  ) +
  draw.small(rect(206, 190, 34, 70, 14, MINT)) +
  witch(draw.on(0, 250, 1, -5), {
    mood,
    sitting: true,
    facing: -1,
    gaze: [-0.6, 0],
    tilt: -6,
    arms: [[-190, -70], 124],
    wag: 20,
  }) +
  draw.flat(twinkle(420, 60, 34, '#FFF3B8'), twinkle(340, -20, 22));

const bat = draw =>
  both(side =>
    draw.on(0, 0, 1, 0, side < 0)(path('M30 -10Q70 -60 112 -24Q96 -10 98 14Q78 2 68 26Q52 12 34 26Z', '#8F62E0')),
  ) +
  draw(path('M-40 -20L-36 -62L-12 -40H12L36 -62L40 -20C58 30 24 44 0 44C-24 44 -58 30 -40 -20Z', '#B795F0')) +
  face(draw.on(0, -2, 0.25), { mood: 'giggle' });

module.exports = { witch, wand, onBroom, bat };
