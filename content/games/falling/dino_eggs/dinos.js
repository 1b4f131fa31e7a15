// Three baby dinosaurs with small wings.
const { path, circle, ellipse } = require('../../../../tools/contentkit/drawing/recipes');
const {
  MANGO,
  GRAPE,
  BUTTER,
  CREAM,
  PINK,
  each,
  both,
  limb,
  puff,
  lighter,
  darker,
  gleam,
} = require('../../../look/pen');
const { face } = require('../../../look/cast');

// What each has behind its head and on it
const DINOS = [
  {
    skin: '#4FC9A8',
    trim: MANGO,
    behind: (draw, trim) =>
      draw(
        each(
          [
            [-54, -20],
            [-40, -46],
            [-12, -58],
          ],
          (x, y) => circle(x, y, 15, trim),
        ),
      ),
  },
  {
    skin: '#FF9DBE',
    trim: GRAPE,
    behind: (draw, trim) =>
      draw(
        puff(-8, -14, 64, 54, 10, trim),
        each(
          [
            [-58, -22],
            [-40, -54],
            [-6, -64],
            [28, -56],
          ],
          (x, y) => circle(x, y, 5, BUTTER),
        ),
      ),
    over: draw =>
      both(side =>
        draw.on(6 + side * 24, -44, 1, side * 16).small(path('M-9 4Q-6 -16 0 -24Q6 -16 9 4Q0 9 -9 4Z', CREAM)),
      ),
  },
  {
    skin: '#7FB6F7',
    trim: '#FFC93C',
    behind: (draw, trim) => draw(path('M10 -46C-14 -76 -56 -80 -82 -66C-62 -56 -54 -38 -50 -14Z', trim)),
  },
];

// Round the middle of the skull; the snout points a little to the right
const dinoHead = (draw, { skin, trim, behind, over }, looks) =>
  behind(draw, trim) +
  draw(
    path('M0 -52C38 -52 52 -30 56 -12C78 0 74 50 10 50C-36 50 -56 30 -56 0C-56 -30 -34 -52 0 -52Z', skin),
    ellipse(22, 36, 50, 22, lighter(skin)),
    gleam('M-42 -20Q-36 -36 -20 -42', 5),
  ) +
  face(draw.on(6, -8, 0.36), {
    gap: 62,
    mouthAt: 58,
    mouthSize: 1.15,
    iris: trim,
    cheek: looks.cheek || PINK,
    ...looks,
  }) +
  draw.flat(both(side => ellipse(16 + side * 7, 7, 2.2, 3, darker(darker(skin))))) +
  (over ? over(draw) : '');

const WING = 'M0 0C-4 -40 -30 -66 -70 -68Q-60 -52 -68 -38Q-48 -36 -50 -16Q-30 -20 -24 4Z';
// It flies to the right; flap runs from -1 to 1
function flyingDino(draw, dino, flap) {
  const { skin, trim } = dino,
    leg = (x, colour) => draw(path(limb([x, 56], [x - 4, 78], [x - 20 + 4 * flap, 86], 30, 25), colour));
  return (
    draw.on(-14, 10, 0.85, 10 + 26 * flap)(path(WING, darker(trim))) +
    leg(8, darker(skin)) +
    draw(
      path(limb([-30, 44], [-80, 66], [-102, 34 - 10 * flap], 46, 12), skin) + ellipse(-10, 38, 50, 40, skin),
      ellipse(14, 56, 36, 28, CREAM),
      each(
        [
          [-48, 34, 6],
          [-68, 48, 4.5],
          [-34, 48, 4],
        ],
        (x, y, r) => circle(x, y, r, darker(skin)),
      ),
    ) +
    leg(-22, skin) +
    draw.on(-26, 26, 1, -18 + 30 * flap)(path(WING, trim)) +
    dinoHead(draw.on(38, -26, 1, -4), dino, { mood: 'laughing', gaze: [1, -0.4] }) +
    draw(path(limb([12, 40], [30, 52], [46, 44], 20, 17), skin))
  );
}

module.exports = { DINOS, dinoHead, flyingDino };
