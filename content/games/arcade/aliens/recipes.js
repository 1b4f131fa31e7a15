// Visitors drift down to the Earth; whoever is tapped leaves in bubbles.
const { INK, PAPER, path, circle, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { PINK, BUTTER, SKY, GRAPE, lighter, backdrop, pen, times, polar, put } = require('../../../look/pen');
const { twinkle, gleam } = require('../../../look/pen');
const { STAR } = require('../../../look/parts');
const { space } = require('../../../look/outdoors');
const { frames } = require('../../../look/actors');
const { card, air, stars } = require('../../../menus/card');
const visitors = require('./visitors');
const earth = require('./earth');

const FOLDER = 'global/games/aliens';

module.exports = kit => {
  kit.atlas(`${FOLDER}/alliens`, {
    feedback_bg: { ...backdrop(space()), jpg: false },
    ...earth.pictures,
    ...visitors.pictures,
    ...frames('boom_', 9, { w: 150, h: 150, once: true }, bubbling),
  });
  kit.atlas(`${FOLDER}/fireworks`, {
    ...frames('firework_blue_', 8, FIREWORK, firework(SKY, 9)),
    ...frames('firework_purple_', 8, FIREWORK, firework(GRAPE, 8)),
    ...frames('firework_yllow_', 8, FIREWORK, firework(BUTTER, 10)),
  });
  CALLS.forEach((sounds, i) => kit.effect(`${FOLDER}/call_${i + 1}`, { sounds }));
  kit.effect(`${FOLDER}/bubbles`, BUBBLES);
  card(kit, { menu: 'games', id: 'alliens', priority: 16, picture: closeUp() });
};

// ---------- one large bubble, which bursts into small ones that rise ----------
const soap = (x, y, r) =>
  put(
    x,
    y,
    r / 50,
    0,
    circle(0, 0, 50 + (r > 20 ? 200 : 130) / r, INK),
    circle(0, 0, 50, '#C9EEFD'),
    circle(-4, -4, 41, '#E6F8FF'),
    gleam('M-37 -12Q-32 -32 -12 -37', 8, 1),
    r > 14 ? stroke('M40 10Q34 34 10 40', '#FFB3D6', 6) : '',
  );
function bubbling(share, frame) {
  const small = i => {
    const [x, y] = polar((i % 3 ? 26 : 10) + 26 * share, i * 40 + 10),
      r = (22 - (i % 3) * 5) * Math.min(1, 1.9 - 1.7 * share);
    return r > 2.5 ? soap(75 + x, 84 + y - 22 * share, r) : '';
  };
  if (frame < 3) return soap(75, 75, [52, 62, 68][frame]) + twinkle(75, 75, 30 - frame * 8, PINK);
  return times(9, small) + times(4, i => put(75, 75, 1, i * 90 + 40, twinkle(0, -64, 12 * (1.1 - share))));
}

// ---------- fireworks: a ring of stars that opens ----------
const FIREWORK = { w: 400, h: 400, once: true };
const firework = (colour, count) => share => {
  const out = 44 + 124 * (1 - (1 - share) ** 2),
    size = 0.46 * Math.min(0.5 + share * 2, 1, 2.5 - share * 2.1);
  const ray = i =>
    faint(1 - share, put(200, 200, 1, (i * 360) / count, stroke(`M${out * (0.2 + share / 2)} 0H${out}`, PAPER, 7)));
  const star = i =>
    pen(200, 200)
      .on(...polar(out, (i * 360) / count), size, i * 30 + share * 90)
      .small(path(STAR, i % 2 ? lighter(colour) : colour));
  const spark = i => put(200, 200, 1, ((i + 0.5) * 360) / count, twinkle(out * 0.66, 0, size * 30, PAPER));
  return times(count, ray) + times(count, spark) + times(count, star);
};

// ---------- sounds ----------
const CALLS = [
  [{ tone: [520, 880, 660], seconds: 0.35, wobble: [11, 1.5], attack: 0.04 }],
  [0, 0.13, 0.26].map((at, i) => ({ tone: [600 + i * 130, 760 + i * 130], seconds: 0.1, at, attack: 0.02 })),
  [{ tone: [900, 480], seconds: 0.45, wobble: [8, 2], attack: 0.05 }],
  [0, 0.2].map(at => ({ tone: [380, 720, 560], seconds: 0.17, at, attack: 0.03 })),
];
const BUBBLES = {
  sounds: [0, 0.16, 0.24, 0.33, 0.39].map((at, i) => ({
    tone: [360 + i * 110, 950 + i * 170],
    seconds: 0.08,
    at,
    volume: 1 - i * 0.14,
  })),
};

// The card: the rabbit meets a visitor
const closeUp = () =>
  air('#7FD6D8') +
  stars([22, 22, 8], [100, 16, 5], [174, 128, 7]) +
  circle(110, 330, 178, '#62BDF5') +
  put(160, 182, '1.5 0.8', 0, circle(0, 0, 24, '#7DD36B')) +
  earth.cheering(pen(58, 232, 0.235, 4), { gaze: [1, -0.6] }) +
  visitors.bySaucer(visitors.LIME, 'wink', GRAPE)(pen(141, 60, 0.6, 14));
