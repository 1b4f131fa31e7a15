// What falls at the stall, each round its middle: whole, and as a slice 80 wide.
const { path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const {
  MANGO,
  LEAF,
  GRAPE,
  CREAM,
  times,
  each,
  both,
  polar,
  whole,
  limb,
  put,
  puff,
  specks,
  gleam,
} = require('../../look/pen');
const { face } = require('../../look/cast');

const looks = (draw, x, y, size, mood) => face(draw.on(x, y, size), { mood, gap: 56, mouthAt: 36 });
const leaf = (draw, x, y, size, turn) =>
  draw.on(
    x,
    y,
    size,
    turn,
  )(path('M0 0C-17 -12 -15 -32 0 -46C15 -32 17 -12 0 0Z', LEAF), stroke('M0 -6V-32', '#8ADB83', 3));
const round =
  (rind, flesh, ...marks) =>
  draw =>
    draw(circle(0, 0, 40, rind), circle(0, 0, 33, flesh), ...marks, gleam('M-24 -12Q-20 -22 -10 -26', 4));
const wheelOf = (count, shape) => times(count, i => put(0, 0, 1, (i * 360) / count, shape));
const CURD = '#FFF8EA';

// size: as the game shows it. cut: the middle and half the width of the place where it parts
const FRUITS = {
  banana: {
    prefix: 'banana_2_',
    size: [96, 168],
    cut: [9, 20, 27],
    juice: '#FFE27A',
    whole: (draw, mood) =>
      draw(
        path(
          'M-22 -78L-6 -78L-2 -60C44 -38 54 20 22 58C8 74 -18 82 -38 76Q-44 70 -38 62C-14 34 -20 -10 -22 -52Z',
          '#FFD84F',
        ),
        stroke('M2 -52C40 -10 34 46 -26 72', '#F5BA36', 4),
        rect(-30, -84, 30, 16, 0, '#A3694B'),
        circle(-42, 72, 9, '#A3694B'),
      ) + looks(draw, 9, -12, 0.22, mood),
    slice: round('#FFD84F', '#FFF6D0', wheelOf(6, ellipse(0, -11, 2.5, 5, '#D9B070'))),
  },
  carrot: {
    prefix: 'carrot_',
    size: [72, 204],
    cut: [0, 22, 25],
    juice: '#FFBC66',
    whole: (draw, mood) =>
      each([-20, 20, 0], turn => leaf(draw, 0, -48, turn ? 0.95 : 1.06, turn)) +
      draw(
        path(whole('M0 -56C22 -56 32 -46 31 -26C30 20 16 70 6 92Q3 97 0 97'), MANGO),
        stroke('M-30 24h16M8 44h16M-16 64h12', '#E5732C', 4),
        gleam('M-21 -38Q-19 -46 -10 -48', 4),
      ) +
      looks(draw, 0, -20, 0.21, mood),
    slice: round('#F5822F', '#FFA850', puff(0, 0, 15, 15, 8, '#FFD08A')),
  },
  corn: {
    prefix: 'corn_',
    size: [96, 198],
    cut: [0, 2, 35],
    juice: '#FFE27A',
    whole: (draw, mood) =>
      draw(rect(-8, 70, 16, 24, 6, '#8ACD55')) +
      draw(
        path(whole('M0 -93C24 -93 35 -50 35 0C35 50 24 76 0 76'), '#F5BA36'),
        times(50, i => rect(-35 + (i % 5) * 14.2, -92 + Math.floor(i / 5) * 16, 12, 14, 5, '#FFDE62')),
        ellipse(0, -26, 30, 24, '#FFDE62'),
      ) +
      both(side =>
        draw.on(0, 0, 1, 0, side < 0)(path('M-6 80C-4 44 16 18 43 6C38 34 46 76 -6 80Z', side < 0 ? '#7FD35E' : LEAF)),
      ) +
      looks(draw, 0, -32, 0.23, mood),
    slice: draw =>
      draw(
        puff(0, 0, 36, 36, 12, '#FFD84F'),
        wheelOf(12, stroke('M0 -22V-36', '#F5BA36', 3)),
        circle(0, 0, 20, CREAM),
        circle(0, 0, 9, '#F6E2B0'),
      ),
  },
  cucumber: {
    prefix: 'Cucumber_',
    size: [132, 198],
    cut: [-1, 22, 41],
    juice: '#B9EC9C',
    whole: (draw, mood) =>
      draw.cord('M26 -78q4 -16 16 -12q10 6 14 -2', '#8ACD55', 5) +
      draw(
        path(limb([20, -46], [16, 20], [-24, 56], 70, 72), '#4DB85E'),
        stroke('M42 -56Q44 30 -6 80M-4 -56Q-6 0 -46 40', '#7FD37A', 6),
        each(
          [
            [-30, 60],
            [-8, 50],
            [22, -66],
            [12, 40],
          ],
          (x, y) => circle(x, y, 3, '#B9EC9C'),
        ),
      ) +
      looks(draw, 14, -18, 0.25, mood),
    slice: round('#3FA552', '#E2F7C4', circle(0, 0, 22, '#CDF0A8'), wheelOf(7, ellipse(0, -14, 3, 6, '#FBFFF0'))),
  },
  grape: {
    prefix: 'Grape_',
    size: [132, 192],
    cut: [0, 24, 44],
    juice: '#C7A8F0',
    whole: (draw, mood) =>
      draw.cord('M0 -56Q-4 -76 -14 -86', '#A3694B', 7) +
      leaf(draw, 0, -62, 1.05, 62) +
      each(
        [
          [0, 68],
          [-20, 40],
          [20, 40],
          [-38, 6],
          [38, 6],
          [-38, -30],
          [38, -30],
          [-14, -46],
          [16, -46],
        ],
        (x, y) => draw(circle(x, y, 22, GRAPE), gleam(`M${x - 13} ${y - 4}q2 -8 9 -10`, 4)),
      ) +
      draw(circle(0, -6, 35, '#B48CF0')) +
      looks(draw, 0, -10, 0.24, mood),
    slice: draw =>
      round(
        GRAPE,
        '#E4F3C4',
        both(side => ellipse(side * 7, 2, 4, 8, '#B98A5E')),
      )(draw.on(0, 0, 0.8)),
  },
  onion: {
    prefix: 'onion_',
    size: [108, 192],
    cut: [0, 50, 45],
    juice: '#F3CDEB',
    whole: (draw, mood) =>
      each(
        [
          [-24, -78],
          [22, -74],
          [0, -86],
        ],
        (x, y) => draw(path(limb([0, -20], [x / 4, -56], [x, y], 15, 9), '#7FD35E')),
      ) +
      draw.cord('M-9 76l-5 11M0 76v13M9 76l5 11', CREAM, 4) +
      draw(
        path(whole('M0 -40L9 -40C12 -16 49 -6 49 34C49 64 24 79 0 79'), '#E08CCB'),
        stroke('M-4 -34C-44 10 -44 50 -20 78M4 -34C44 10 44 50 20 78', '#F0B4E0', 4),
      ) +
      looks(draw, 0, 16, 0.27, mood),
    slice: round(
      '#D27ABE',
      '#FFF3FB',
      ...[26, 23, 16, 13, 6].map((r, i) => circle(0, 0, r, i % 2 ? '#FFF3FB' : '#EBB0DC')),
    ),
  },
  orange: {
    prefix: 'orange_',
    size: [162, 186],
    cut: [0, 44, 67],
    juice: '#FFBC66',
    whole: (draw, mood) =>
      draw.cord('M0 -54V-70', '#A3694B', 7) +
      leaf(draw, 2, -62, 1.1, 66) +
      draw(
        ellipse(0, 15, 75, 72, MANGO),
        put(36, 54, 1, 0, specks(7, 20, 2.6, '#E5732C')),
        gleam('M-56 -8Q-48 -32 -26 -42', 8),
      ) +
      looks(draw, 0, -4, 0.4, mood),
    slice: round(MANGO, CREAM, wheelOf(8, path(`M0 -4L${polar(30, -109)}Q0 -33 ${polar(30, -71)}Z`, '#FFB04A'))),
  },
  flower: {
    prefix: 'flower_',
    size: [150, 180],
    cut: [0, 16, 56],
    juice: CURD,
    whole: (draw, mood) =>
      draw(rect(-20, 40, 40, 44, 14, '#B9EC9C')) +
      both(side => leaf(draw, side * 26, 34, 1.5, side * 28)) +
      draw(
        puff(0, -22, 58, 54, 10, CURD),
        stroke('M-36 -48q8 -14 22 -8M8 -60q14 -6 22 8M34 -30q12 0 14 12', '#E9D5BE', 4),
      ) +
      both(side => leaf(draw, side * 4, 70, 1.55, side * 46)) +
      looks(draw, 0, -20, 0.32, mood),
    slice: draw =>
      draw(
        path('M-9 0H9L12 36Q0 42 -12 36Z', '#DDF3BC') + puff(0, -8, 33, 24, 8, CURD),
        stroke('M0 26V-4M0 14L-15 -4M0 14L15 -4', '#DDF3BC', 6),
      ),
  },
};

module.exports = { FRUITS };
