// What lies on the stands or hangs in the air, and what it leaves on the penguin.
const {
  INK,
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  faint,
  unlined,
} = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, MANGO, BUTTER, MINT, SKY, GRAPE } = require('../../look/pen');
const { pen, times, each, mirrored, put, marked, twinkle, gleam, dust, motif } = require('../../look/pen');
const { frames } = require('../../look/actors');
const { STAR, coin } = require('../../look/parts');

const BALLOON = 'M0 -34C38 -34 36 18 4 32L8 40H-8L-4 32C-36 18 -38 -34 0 -34Z';
const balloon = (draw, fill) => draw(path(BALLOON, fill), gleam('M-17 -8Q-16 -20 -6 -23', 5));

// Balloons that lift him, tied with a bow
const balloons =
  each(
    [
      [27, 58, -12, PINK],
      [69, 56, 12, GRAPE],
      [48, 30, 0, MANGO],
    ],
    (x, y, turn, fill) => stroke(`M48 112L${x - turn / 2} ${y + 26}`, INK, 3) + balloon(pen(x, y, 0.72, turn), fill),
  ) + pen(48, 112).small(mirrored(path('M0 0Q22 -18 22 0Q22 14 0 0Z', CHERRY)), circle(0, 0, 5, CHERRY));

// The spring, so high
const spring = height =>
  pen(48, 84).cord(
    'M-20 -6' + times(4, i => `L${i % 2 ? -22 : 22} ${-6 - ((i + 1) * (height - 16)) / 4}`),
    '#D8CFE4',
    6,
  ) +
  pen(48, 84 - height)(
    path('M-32 -11H32A11 11 0 0 1 32 11H-32A11 11 0 0 1 -32 -11Z', PINK),
    times(4, i => stroke(`M${i * 22 - 39} 14l12 -28`, PAPER, 8)),
  ) +
  pen(48, 82).small(rect(-30, -11, 60, 11, 5, GRAPE));
const SPRING_HEIGHTS = [52, 28, 68, 42, 60, 52];

// The burr is the one thing with points, and it has no face to invite a tap
const NUT = 'M0 -26C10 -18 25 -12 25 6C25 32 -25 32 -25 6C-25 -12 -10 -18 0 -26Z';
const burr = (draw, husk, points, from, step) =>
  draw.small(
    unlined(
      times(points, i => put(0, 0, 1, from + i * step, path('M-8 -32L0 -58L8 -32Z', husk))) +
        ellipse(0, 0, 41, 37, husk),
    ),
  ) +
  draw.flat(
    ellipse(0, 1, 32, 29, '#FFF3C8'),
    marked(NUT, '#9A5638', ellipse(0, 27, 28, 14, '#E3B27C')),
    stroke(NUT, '#633648', 2.5),
    gleam('M-15 0Q-13 -8 -6 -13', 4),
  );
const flyingBurr = (husk, turn) => ({ svg: burr(pen(48, 48, 0.74, turn), husk, 16, 0, 22.5), w: 96, h: 96 });

const sheen = stroke('M-35 -11Q-30 -30 -11 -35', '#fff', 7) + stroke('M37 9Q32 32 9 37', '#FFB3D6', 6);
const armor =
  pen(48, 48, 0.96).small(circle(0, 0, 45, '#C9EEFD'), unlined(circle(-4, -4, 38, '#E6F8FF'))) +
  pen(48, 48, 0.96).flat(sheen, twinkle(12, -8, 11, '#9FD4F7'), twinkle(-8, 12, 6, '#9FD4F7'));
const bubble = put(
  110,
  110,
  2.36,
  0,
  faint(0.3, circle(0, 0, 45, '#C9EEFD')),
  `<circle r="42.5" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="4"/>`,
  `<circle r="45" fill="none" stroke="${SKY}" stroke-width="2.2"/>`,
  stroke('M-35 -13Q-30 -30 -13 -35', '#fff', 4),
  stroke('M37 11Q32 32 11 37', '#FFB3D6', 3.4),
);

// Streamers and stars trail below the balloon flight
const streamers = share =>
  each(
    [
      [44, PINK, 0],
      [64, BUTTER, 0.3],
      [84, MINT, 0.6],
      [104, GRAPE, 0.8],
    ],
    (x, colour, phase) => {
      const wave = 13 * Math.sin((share + phase) * 2 * Math.PI),
        way = `M${74 + (x - 74) / 2} 8q${wave} 22 ${(x - 74) / 4} 44t${(x - 74) / 3} ${phase % 0.8 ? 62 : 40}`;
      return stroke(way, '#fff', 14) + stroke(way, colour, 9);
    },
  ) + times(4, i => twinkle(i % 2 ? 132 : 16, 20 + ((share + i / 4) % 1) * 104, 10 - 5 * ((share + i / 4) % 1)));

// The wake of a spring's throw
const whoosh = share =>
  times(3, i =>
    faint(0.9, stroke(`M${50 + i * 24} 8v${44 + 22 * Math.sin((share + i / 3) * 2 * Math.PI)}`, '#fff', 8)),
  ) +
  times(3, i => {
    const t = (share + i / 3) % 1;
    return (
      dust(74 + (i - 1) * 40, 56 + 46 * t, 0.9 - 0.5 * t, '#A9C4EE') +
      motif(STAR, 28 + i * 46, 20 + 90 * ((t + 0.5) % 1), 18, BUTTER, 70 * t)
    );
  });

const things = {
  jetpack: { svg: balloons, w: 96, h: 124 },
  ...frames('spring_', SPRING_HEIGHTS.length, { w: 96, h: 86 }, (_, i) => spring(SPRING_HEIGHTS[i])),
  spike_ground: { svg: burr(pen(48, 47, 0.74), '#9CCB4E', 11, -110, 22), w: 96, h: 78 },
  spike_4: flyingBurr('#9CCB4E', 0),
  spike_5: flyingBurr('#D9B44A', -24),
  spike_6: flyingBurr('#63B86B', 20),
  armor: { svg: armor, w: 96, h: 96 },
  bubble: { svg: bubble, w: 220, h: 220 },
  coin: { svg: coin(36, 36, 72), w: 72, h: 72 },
  ...frames('fire_', 6, { w: 148, h: 140 }, streamers),
  ...frames('superjump_', 6, { w: 148, h: 124 }, whoosh),
};

module.exports = { things, balloon };
