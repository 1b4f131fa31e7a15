// What goes on a cake. Each sweet is flat shapes; `sweet` inks them.
const {
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  unlined,
  ink,
} = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, GRAPE, darker, lighter } = require('../../look/pen');
const { times, each, mirrored, polar, limb, moved, put, puff, twinkle, gleam, specks } = require('../../look/pen');
const { STAR, HEART } = require('../../look/parts');
const { frames } = require('../../look/actors');

const COCOA = '#8C5A48',
  DOUGH = '#F0B06A',
  ICING_BLUE = '#7FCBF7';
const shape = (d, x, y, scale, fill) =>
  unlined(
    path(
      moved(d, (u, v) => [x + u * scale, y + v * scale]),
      fill,
    ),
  );
const stick = height => rect(-3.5, -height, 7, height, 3.5, PAPER);
const swirl = (fill = PAPER) =>
  path(
    'M-32 -10Q-40 -28 -22 -32Q-28 -48 -10 -52Q0 -56 2 -68Q20 -60 16 -48Q30 -44 24 -31Q40 -26 32 -10Q0 6 -32 -10Z',
    fill,
  ) + stroke('M-22 -32Q0 -22 24 -31M-10 -52Q2 -44 16 -48', darker(fill), 2.5);

// ---------- for the top: they stand on (0, 0), at most 90 wide and 100 high ----------
const macaron = fill =>
  path('M-38 -34C-40 -66 40 -66 38 -34Z', lighter(fill)) +
  path('M-38 -20C-40 6 40 6 38 -20Z', lighter(fill)) +
  rect(-36, -36, 72, 18, 8, PAPER) +
  rect(-42, -42, 84, 10, 5, fill) +
  rect(-42, -22, 84, 10, 5, fill) +
  gleam('M-24 -48q6 -5 16 -5', 4);
const lolly = fill =>
  stick(44) +
  circle(0, -67, 32, fill) +
  stroke('M0 -67a5 5 0 0 1 10 0a11 11 0 0 1 -22 0a17 17 0 0 1 34 0a23 23 0 0 1 -46 0', PAPER, 5.5);
// Half a slice of fruit
const slice = (rind, pith, flesh, marks) =>
  put(
    0,
    -44,
    1,
    -24,
    path('M-43 0A43 43 0 0 0 43 0Z', rind),
    unlined(path('M-37 1A37 37 0 0 0 37 1Z', pith) + path('M-32 1A32 32 0 0 0 32 1Z', flesh)),
    marks,
  );
const segments = stroke(
  times(4, i => `M0 3L${polar(32, 36 + i * 36)}`),
  PAPER,
  2.5,
);
const gummy = fill =>
  mirrored(circle(19, -76, 10, fill), ellipse(24, -36, 10, 9, fill), ellipse(16, -9, 13, 10, fill)) +
  ellipse(0, -27, 22, 23, fill) +
  ellipse(0, -60, 25, 20, fill) +
  unlined(
    ellipse(0, -26, 12, 13, lighter(fill)) +
      ellipse(0, -53, 10, 7, lighter(fill)) +
      mirrored(circle(10, -64, 3, '#4A2B63')) +
      circle(0, -56, 3, '#4A2B63'),
  );
const doughnut = fill =>
  circle(0, -40, 40, DOUGH) +
  puff(0, -41, 30, 30, 9, fill) +
  circle(0, -41, 10, '#B07852') +
  times(7, i => put(0, -41, 1, i * 51, stroke('M-3 -24l6 3', i % 2 ? PAPER : BUTTER, 3.5)));
const TOP = {
  strawberry:
    path('M0 0C-22 -4 -40 -38 -34 -56Q-28 -72 0 -68Q28 -72 34 -56C40 -38 22 -4 0 0Z', '#F2405C') +
    path(
      'M0 -58L-10 -50L-13 -60L-28 -60L-16 -71L-20 -80L-4 -75L0 -88L6 -75L20 -80L16 -71L28 -60L13 -60L10 -50Z',
      LEAF,
    ) +
    unlined(
      each(
        [
          [-18, -38],
          [0, -38],
          [19, -42],
          [-9, -22],
          [10, -24],
          [0, -10],
        ],
        (x, y) => ellipse(x, y, 2.2, 3.4, '#FFF3B8'),
      ),
    ) +
    gleam('M-28 -52q-1 6 1 10', 4),
  cherry:
    swirl() +
    path(limb([2, -72], [4, -92], [18, -97], 4), LEAF) +
    circle(0, -60, 19, '#E0304F') +
    gleam('M-10 -63q2 -7 8 -8', 4.5),
  blueberries: each(
    [
      [-18, -19],
      [19, -18],
      [0, -46],
    ],
    (x, y) =>
      circle(x, y, 19, '#6C7BE0') +
      shape(STAR, x + 3, y - 4, 0.12, '#43449E') +
      gleam(`M${x - 12} ${y - 3}q1 -6 5 -8`, 3),
  ),
  raspberry:
    mirrored(path('M0 -58Q10 -84 30 -76Q24 -56 0 -58Z', LEAF)) +
    each(
      [
        [0, -11],
        [-14, -20],
        [14, -20],
        [-23, -36],
        [23, -36],
        [-18, -53],
        [18, -53],
        [0, -56],
        [0, -33],
      ],
      (x, y) => circle(x, y, 12.5, '#EE4C8A') + unlined(circle(x - 4, y - 4, 2.6, BLUSH)),
    ),
  orange: slice(MANGO, '#FFF3B8', '#FFB347', segments),
  lemon: slice('#FFC93C', PAPER, BUTTER, segments),
  melon: slice(
    '#3F9E52',
    '#E4F7C0',
    '#FF6F86',
    unlined(times(4, i => circle(...polar(20, 36 + i * 36), 2.8, '#4A2B63'))),
  ),
  kiwi:
    circle(0, -38, 38, '#A3794B') +
    circle(0, -38, 33, '#93D957') +
    unlined(
      circle(0, -38, 12, '#F4FBD0') +
        put(
          0,
          -38,
          1,
          0,
          times(10, i => circle(...polar(19, i * 36), 2.4, '#4A2B63')),
        ),
    ),
  mint_macaron: macaron('#4FCBB8'),
  rose_macaron: macaron(PINK),
  grape_lolly: lolly(GRAPE),
  cherry_lolly: lolly(CHERRY),
  star_biscuit: shape(STAR, 0, -46, 0.82, DOUGH) + shape(STAR, 0, -46, 0.58, '#FFF3B8'),
  cookie:
    circle(0, -38, 38, DOUGH) +
    unlined(put(0, -38, 1, 0, specks(8, 29, 6.5, COCOA))) +
    gleam('M-28 -50q4 -12 14 -16', 4, 0.5),
  chocolate: put(
    2,
    -2,
    1,
    -8,
    rect(-28, -80, 56, 80, 7, COCOA),
    unlined(times(6, i => rect(-23 + (i % 2) * 25, -75 + Math.floor(i / 2) * 24, 21, 21, 4, '#B07852'))),
  ),
  wafers: mirrored(
    group(
      'rotate(14)',
      rect(-5, -92, 22, 90, 7, '#FBD79B'),
      stroke('M-2 -70l16 -8M-2 -47l16 -8M-2 -24l16 -8', COCOA, 6),
    ),
  ),
  pink_cream: put(0, 0, 1.15, 0, swirl('#FFB3D1'), unlined(put(0, -28, 1, 0, specks(6, 20, 3, PAPER)))),
  mint_cream: put(0, 0, 1.15, 0, swirl('#A6EBDD'), unlined(put(0, -28, 1, 0, specks(6, 20, 3, PAPER)))),
  green_bear: gummy('#7ED55F'),
  orange_bear: gummy(MANGO),
  doughnut: doughnut(PINK),
  rainbow:
    each(
      [
        [40, CHERRY],
        [32, BUTTER],
        [24, LEAF],
        [16, SKY],
      ],
      (r, fill) =>
        path(
          `M${-r} -14V-34a${r} ${r} 0 0 1 ${2 * r} 0V-14H${r - 8}V-34a${r - 8} ${r - 8} 0 0 0 ${16 - 2 * r} 0V-14Z`,
          fill,
        ),
    ) + mirrored(puff(25, -13, 16, 9, 6, PAPER)),
};

// ---------- those that move: `t` goes from 0 to 1 and back; at most 125 high ----------
// A star shines where others burn: who looks over the cake has his nose there
const candle = fill => t =>
  rect(-12, -78, 24, 78, 6, fill) +
  stroke('M-9 -56l18 -10M-9 -34l18 -10M-9 -12l18 -10', PAPER, 6) +
  put(
    0,
    -98,
    0.9 + 0.1 * Math.sin(t * Math.PI),
    t * 30 - 15,
    shape(STAR, 0, 0, 0.5, '#FFC93C'),
    gleam('M-9 -5q2 -5 6 -7', 4),
  );
const MOVING = {
  blue_candle: candle(ICING_BLUE),
  pink_candle: candle(PINK),
  windmill: t =>
    stick(80) +
    put(
      0,
      -80,
      1,
      t * 66,
      ...[CHERRY, BUTTER, SKY, LEAF].map((fill, i) =>
        group(`rotate(${i * 90})`, path('M0 0V-42Q30 -36 22 -10Z', fill)),
      ),
    ) +
    circle(0, -80, 7, PAPER),
  sparkler: t =>
    stick(70) +
    put(0, -80, 1, t * 24 - 12, shape(STAR, 0, 0, 0.56 + 0.1 * t, BUTTER)) +
    gleam('M-9 -86q2 -6 6 -9', 4) +
    twinkle(-32, -50, 6 + 5 * t, MANGO) +
    twinkle(32, -112, 11 - 5 * t, PINK),
  heart: t =>
    stick(60) + put(0, -80, 0.66 + 0.18 * t, 0, unlined(path(HEART, CHERRY)), gleam('M-32 -16q2 -12 14 -14', 7)),
  butterfly: t =>
    stick(64) +
    put(
      0,
      -78,
      1,
      -8,
      group(
        `scale(${1 - 0.45 * t} 1)`,
        mirrored(
          path('M0 0C10 34 44 28 32 2Z', PINK),
          path('M0 2C4 -46 52 -44 40 -8Q34 6 0 2Z', GRAPE),
          unlined(circle(26, -16, 7, PAPER)),
        ),
      ),
      rect(-6, -22, 12, 42, 6, BUTTER),
    ),
  flag: t =>
    put(
      -22,
      0,
      1,
      0,
      path(`M0 -110Q22 ${-118 + t * 24} 62 ${-82 - t * 14}Q26 ${-78 + t * 16} 0 -62Z`, MINT),
      stick(112),
      circle(0, -115, 7, BUTTER),
      shape(STAR, 20, -88 + t * 4, 0.2, PAPER),
    ),
  chick: t =>
    put(
      0,
      -8 - t * 14,
      1,
      0,
      mirrored(put(26, -36, 1, -50 * t, ellipse(8, 4, 10, 7, '#FFC93C'))),
      ellipse(0, -72, 5, 8, '#FFC93C'),
      circle(0, -38, 29, BUTTER),
      path('M-7 -41L0 -46L7 -41L0 -34Z', MANGO),
      unlined(mirrored(circle(12, -48, 3.6, '#4A2B63'), ellipse(18, -38, 5, 3.4, '#FFB3A0'))),
    ) + path('M-33 -30L-21 -20L-11 -30L0 -20L11 -30L21 -20L33 -30Q32 0 0 0T-33 -30Z', PAPER),
};

// ---------- for the side: round (0, 0), 60 across ----------
const heart = fill => shape(HEART, 0, 0, 0.6, fill) + gleam('M-19 -9q2 -7 8 -8', 4);
const flower = (fill, middle = BUTTER) => puff(0, 0, 19, 19, 5, fill) + circle(0, 0, 9, middle);
const star = fill => shape(STAR, 0, 0, 0.56, fill) + gleam('M-7 -6q2 -5 5 -8', 3.5);
const bow = fill =>
  mirrored(path('M2 0L20 24L6 24Z', fill), path('M0 -2C12 -26 30 -24 29 -4C30 14 12 14 0 -2Z', fill)) +
  circle(0, -3, 7.5, lighter(fill));
const peppermint = fill =>
  circle(0, 0, 26, PAPER) +
  unlined(times(5, i => group(`rotate(${i * 72})`, path('M0 0Q-10 -12 0 -25Q8 -25 14 -21Q0 -12 0 0Z', fill))));
const SIDE = {
  red_heart: heart(CHERRY),
  blue_flower: flower(ICING_BLUE),
  yellow_star: star(BUTTER),
  grape_bow: bow(GRAPE),
  peppermint: peppermint(CHERRY),
  daisy: puff(0, 0, 22, 22, 9, PAPER) + circle(0, 0, 10, '#FFC93C'),
  bonbon: group(
    'rotate(-24)',
    mirrored(path('M12 0L29 -12V12Z', lighter(MANGO))),
    ellipse(0, 0, 19, 15, MANGO),
    stroke('M-7 11L-2 -12M4 12L9 -10', PAPER, 3.5),
  ),
  leaf: path('M-24 22C-30 -14 -2 -28 26 -24C30 4 12 30 -24 22Z', LEAF) + stroke('M-18 16L14 -13', '#CBEB7A', 3.5),
  moon:
    path('M6 -26A26 26 0 1 0 26 8A20 20 0 0 1 6 -26Z', '#FFF3B8') +
    unlined(circle(-10, 6, 4, BUTTER) + circle(0, 17, 3, BUTTER)),
  pink_flower: flower(PINK, PAPER),
  mint_heart: heart(MINT),
  blue_star: star(SKY),
  red_bow: bow(CHERRY),
  praline:
    circle(0, 0, 25, COCOA) + stroke('M-19 -8q10 -12 12 2t14 -6t12 0M-17 9q10 -10 12 2t12 -6t11 -1', '#FFE3BD', 3),
};

const sweet = (shapes, x = 0, y = 0, scale = 1, turn = 0) =>
  ink(shapes, { x, y, scale, turn, line: scale < 0.7 ? 3 : 4, inner: 2, form: scale >= 0.7 });

// ---------- as pictures ----------
const topPicture = (name, scale = 1) => ({
  svg: sweet(TOP[name], 0, 0, scale),
  x: -50 * scale,
  y: -105 * scale,
  w: 100 * scale,
  h: 110 * scale,
});
const sidePicture = name => ({ svg: sweet(SIDE[name], 0, 0, 1.22), x: -42, y: -40, w: 84, h: 84 });
const movingField = scale => ({ x: -50 * scale, y: -130 * scale, w: 100 * scale, h: Math.ceil(135 * scale) });
const movingPicture = (name, scale = 1) => ({ svg: sweet(MOVING[name](0), 0, 0, scale), ...movingField(scale) });
const movingFrames = (prefix, name, scale = 1) =>
  frames(prefix, 6, { ...movingField(scale), once: true }, t => sweet(MOVING[name](t), 0, 0, scale));

module.exports = { TOP, MOVING, SIDE, swirl, sweet, topPicture, sidePicture, movingPicture, movingFrames };
