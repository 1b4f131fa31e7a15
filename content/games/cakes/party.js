// The birthday party that ends both cake games: its pictures, its sounds, and the friend who looks on.
const { PAPER, path, circle, rect, stroke, faint } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, MANGO, BUTTER, LEAF, MINT, SKY, GRAPE, lighter } = require('../../look/pen');
const { pen, times, each, polar, whole, lobed, put, motif, twinkle, gleam } = require('../../look/pen');
const { STAR, HEART } = require('../../look/parts');
const { face } = require('../../look/cast');
const { frames } = require('../../look/actors');
const { dice } = require('../../look/outdoors');
const effects = require('../../sounds/effects');

const GAY = [CHERRY, MANGO, '#FFC93C', LEAF, SKY, GRAPE, PINK];

// ---------- along the top ----------
// What the flags show: a birthday in every language
const EMBLEMS = [
  draw =>
    draw.small(rect(-3, 18, 6, 16, 2, SKY), rect(-19, 33, 38, 23, 5, PAPER)) +
    draw.flat(stroke('M-14 44q3.5 5 7 0t7 0t7 0t7 0', PINK, 4), circle(0, 12, 4.5, BUTTER)),
  draw => draw.small(motif(STAR, 0, 34, 40, BUTTER)),
  draw =>
    draw.small(rect(-15, 27, 30, 27, 4, PAPER), path('M0 26Q-18 8 -14 24ZM0 26Q18 8 14 24Z', PINK)) +
    draw.flat(rect(-4, 27, 8, 27, 0, PINK)),
  draw => draw.small(motif(HEART, 0, 35, 36, PAPER)),
];
// Its ends are tied at the height `top`
function garland(top) {
  const SAG = 24,
    heightAt = along => top + SAG * (1 - along * along);
  const flag = i => {
    const along = (i - 9) / 9.7,
      draw = pen(384 + along * 384, heightAt(along), 0.52, -along * 7);
    return draw.small(path('M-30 0H30V78L0 66L-30 78Z', GAY[i % 7])) + EMBLEMS[Math.abs(i - 9) % 4](draw);
  };
  return pen().cord(`M0 ${top}Q384 ${top + 2 * SAG} 768 ${top}`, PAPER, 4) + times(19, flag);
}

const streamer = (x, length, fill) => stroke(`M${x} -6q16 14 0 28${'t0 28'.repeat(length)}`, lighter(fill), 9);
const streamers = () =>
  each(
    [
      [22, 10],
      [150, 3],
      [262, 2],
      [506, 2],
      [618, 3],
      [746, 10],
    ],
    (x, length) => streamer(x, length, GAY[x % 7]),
  );
const hanging = (x, y, drawing) => stroke(`M${x} 0V${y}`, PAPER, 4) + drawing;
const rosette = (x, y, r, fill) =>
  hanging(
    x,
    y,
    pen(x, y).small(path(lobed(12, r), fill), path(lobed(12, r * 0.64), PAPER), circle(0, 0, r * 0.32, lighter(fill))),
  );
const charm = (d, x, y, size, fill) => hanging(x, y, pen(x, y).small(motif(d, 0, 0, size, fill)));
const BANNERS = [
  () =>
    streamers() +
    rosette(84, 262, 44, SKY) +
    rosette(684, 270, 44, PINK) +
    rosette(96, 38, 32, MANGO) +
    rosette(672, 38, 32, MINT) +
    rosette(208, 60, 26, GRAPE) +
    rosette(560, 60, 26, LEAF),
  () =>
    streamers() +
    charm(STAR, 84, 262, 84, BUTTER) +
    charm(HEART, 684, 270, 76, PINK) +
    charm(HEART, 96, 42, 50, CHERRY) +
    charm(STAR, 672, 40, 56, BUTTER) +
    charm(STAR, 208, 62, 48, SKY) +
    charm(HEART, 560, 62, 44, GRAPE),
];

// ---------- fireworks: five bursts, each at its own age, and confetti ----------
function fireworks(time) {
  const burst = ([x, y, r], n) => {
    const age = (time + n * 0.4) % 1,
      out = r * (0.3 + 0.7 * (1 - (1 - age) ** 2)),
      fill = GAY[(n * 3) % 7];
    const ray = i =>
      stroke(`M${polar(out * (0.45 + 0.4 * age), i * 36)}L${polar(out * 0.86, i * 36)}`, fill, 6 - 2 * age) +
      twinkle(...polar(out, i * 36 + 18), 9 - 4 * age, i % 2 ? '#FFC93C' : '#fff');
    return faint(1 - 0.8 * age ** 3, put(x, y, 1, n * 20, times(10, ray)));
  };
  const confetto = i =>
    put(20 + 472 * dice(i), 20 + 472 * dice(i + 50), 1, i * 47 + time * 180, rect(-6, -3, 12, 6, 2, GAY[i % 7]));
  return (
    times(26, confetto) +
    [
      [104, 110, 88],
      [396, 96, 76],
      [260, 262, 70],
      [92, 404, 70],
      [404, 390, 92],
    ]
      .map(burst)
      .join('')
  );
}

// ---------- balloons ----------
const BALLOON = whole('M0 -80C40 -80 68 -50 68 -10C68 34 34 72 0 80');
function balloon(fill, mood, i) {
  const draw = pen(76, 88);
  return (
    draw.cord('M0 88q-14 18 0 34t0 34', PAPER, 3) +
    draw.small(path('M0 74L11 94H-11Z', fill)) +
    draw(
      path(BALLOON, fill),
      faint(
        0.4,
        each(
          [
            [40, -46],
            [-46, 40],
            [44, 42],
            [4, -62],
          ],
          (x, y) => motif(i % 2 ? STAR : HEART, x, y, 22, '#fff', x),
        ),
      ),
      gleam('M-52 -24Q-48 -52 -26 -63', 8),
    ) +
    face(draw.on(0, -4, 0.36), { mood })
  );
}
const BALLOONS = [
  [CHERRY, 'glad'],
  [SKY, 'laughing'],
  ['#FFC93C', 'giggle'],
  [LEAF, 'wink'],
  [GRAPE, 'glad'],
  [MANGO, 'laughing'],
];

const partyPictures = garlandTop => ({
  happy_birthday_colors: { svg: garland(garlandTop), w: 768, h: garlandTop + 90 },
  ...frames('happy_birthday_banner_', BANNERS.length, { w: 768, h: 330, beyond: 'top' }, (_, i) => BANNERS[i]()),
  ...frames('sw_', 7, { w: 512, h: 512 }, fireworks),
  ...frames('bal_', BALLOONS.length, { w: 152, h: 250 }, (_, i) => balloon(...BALLOONS[i], i)),
});

// ---------- sounds ----------
const SONG = {
  tempo: 132,
  beats: 3,
  loop: true,
  voices: {
    melody: { instrument: 'glockenspiel', volume: 84 },
    second: { instrument: 'marimba', volume: 70, under: 'melody', pan: 0.3 },
    guitar: { instrument: 'nylon guitar', volume: 58, from: 'G3', figure: '. 3+5 3+5', pan: -0.3 },
    bass: { instrument: 'acoustic bass', volume: 66, from: 'E2', figure: '1 - -' },
  },
  parts: {
    song: {
      chords: 'C | F | G | C | F | C | G | C',
      melody: `G5 G5 C6 - E6 - | F6 - C6 - A5 - | G5 G5 B5 - D6 - | E6 - C6 - - .
             | A5 A5 C6 - F6 - | G6 - E6 - C6 - | D6 E6 D6 - B5 - | C6 - - - . .`,
    },
  },
};
function partySounds(kit, folder) {
  const { loop, ...notes } = SONG;
  kit.effect(`${folder}/happy_birthday`, { notes, loop, loudness: -24 }); // behind the balloons
  kit.effect(`${folder}/balloon_pop`, effects.games.balloon);
}

module.exports = { GAY, partyPictures, partySounds };
