// The tree in two layers, the kids who hide between them, the sign, and the land around.
const { PAPER, path, circle, rect, stroke, ground } = require('../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../look/parts');
const { pen, each, put, puff, marked, motif, lobed, SKY, CHERRY } = require('../../look/pen');
const { friend } = require('../../look/cast');
const { wash, plane, disc, tree, leaf, grass, birds, dice, cottage } = require('../../look/outdoors');
const { cloud, tuft } = require('../../look/places');

const GREENS = ['#6DB673', '#82C67E', '#98D389', '#B2E09A']; // from the depth of the crown to the light
const [BARK, DARK_BARK] = ['#C99A6E', '#B4835C'];

// prettier-ignore
const lateSummer = () =>
  wash(['#B6E2F6', '#F1F6DC', '#FFF0C6'], 0, 900) +
  disc(700, 60, 52, '#FFF9DF') + cloud(250, 70, 0.7) + cloud(-60, 300, 0.9) + cloud(860, 420, 0.8) + cloud(480, -90, 1) +
  birds(520, 40, '#fff') +
  plane(960, [60, 90, 30, 10, 50, 90, 40], '#DDEBC0') +
  cottage(660, 930, 0.6, '#FFF6E4', '#F0C0A8', '#CFE6F0') + tree(740, 920, 0.5, '#C9E0A8', '#D6C4A4') +
  plane(1030, [40, 20, 50, 40, 20, 50, 60], '#F5E3A8') +
  each([[560, 1036, 0.8], [690, 1050, 1]], (x, y, size) =>
    put(x, y, size, 0, path('M-40 0Q-40 -66 0 -70Q40 -66 40 0Z', '#EFD28C'), stroke('M-18 -14l4 -26M8 -10V-44M24 -12l-4 -20', '#F9E9B8', 4))) +
  plane(1100, [20, 50, 30, 40, 30, 20, 50], '#BFE0A2') +
  grass(1100, '#A9D48E', '#FFF9E4');

const TRUNK =
  'M208 962Q262 930 262 820Q264 740 250 712Q216 660 120 590L150 560Q240 610 282 660Q286 600 276 540H344Q334 600 338 660Q390 604 470 560L496 592Q400 660 370 712Q352 750 356 820Q358 930 416 962Q380 976 346 962Q310 984 276 962Q240 976 208 962Z';

// The trunk, and the far side of the crown
const treeDown = {
  svg:
    puff(307, 580, 200, 96, 12, GREENS[0]) +
    ground(300, 966, 400, 0.14) +
    marked(
      TRUNK,
      BARK,
      path('M484 580Q380 650 346 706Q322 760 330 860T360 990H520V580Z', DARK_BARK),
      stroke('M284 700Q290 750 284 790M290 880Q286 910 274 934', DARK_BARK, 6),
      motif(HEART, 310, 806, 62, DARK_BARK) + motif(HEART, 311, 808, 40, '#E0B184'),
    ) +
    tuft(214, 972, 1) +
    tuft(410, 976, 1.1) +
    puff(307, 230, 264, 196, 16, GREENS[0]),
  w: 614,
  h: 1000,
};

// A cushion of leaves with the light on its upper left
const clump = (x, y, rx, ry, shade = 1) =>
  marked(lobed(11, rx, ry, x, y), GREENS[shade], puff(x - 8, y - 22, rx * 0.88, ry * 0.8, 11, GREENS[shade + 1]));

// prettier-ignore
const treeUp = {
  svg:
    puff(307, 350, 328, 236, 22, GREENS[0]) +
    each([[307, 170, 140, 92], [128, 230, 128, 100], [486, 230, 128, 100]], clump) +
    each([[70, 380, 104, 104], [544, 380, 104, 104], [307, 340, 170, 112]], clump) +
    each([[122, 520, 130, 84], [492, 520, 130, 84], [307, 500, 110, 80]], clump) +
    Array.from({ length: 46 }, (_, i) => {
      const [r, angle] = [Math.sqrt((i + 0.5) / 46), i * 2.4];
      return leaf(307 + 310 * r * Math.cos(angle), 360 + 225 * r * Math.sin(angle), 0.24, dice(i) * 140 - 70, i % 6 ? GREENS[i % 2 ? 3 : 1] : '#F0DC86');
    }).join(''),
  x: -64, y: 40, w: 742, h: 620,
};

// A wooden sign on a post, with a magnifying glass on its corner; what is looked for is put on its paper
function signpost() {
  const draw = pen();
  return (
    draw(rect(112, 240, 36, 120, 8, '#D9975A')) +
    draw(rect(8, 16, 244, 244, 40, '#F7C987')) +
    draw.small(rect(28, 36, 204, 204, 24, PAPER)) +
    draw.cord('M226 262L246 296', CHERRY, 14) +
    draw(circle(212, 240, 28, SKY), circle(212, 240, 19, '#E4F5FD'), stroke('M200 238Q202 229 211 228', '#fff', 5))
  );
}
const sign = { svg: signpost(), w: 264, h: 340, beyond: 'bottom' };

const kid = (name, lean, wishes) => ({
  svg: friend(pen(135 - lean * 2.6, 318, 0.395, lean), name, { tail: false, ...wishes }),
  w: 270,
  h: 330,
});
const kids = {
  boy_2: kid('bear', 0, { arms: [132, 132], mood: 'laughing', tilt: 4, gaze: [0, 0.5] }),
  boy_3: kid('cat', 10, { arms: [50, 124], mood: 'wink', tilt: 4 }),
  boy_4: kid('fox', -10, { arms: [124, 50], mood: 'giggle', tilt: -4 }),
};

module.exports = { GREENS, lateSummer, treeDown, treeUp, sign, kids };
