// Juicy berries tumble into the canyon, where a young dinosaur takes a walk.
const { path, circle, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { LEAF, darker, lighter, backdrop, pen, each, blob, put, gleam, dust } = require('../../../look/pen');
const { canyon, mesa } = require('../../../look/outdoors');
const { card, air, hill } = require('../../../menus/card');
const { cheeky } = require('../cheeky');
const { DROP, splashes, enlarged } = require('../splashes');
const { pictures, dino, daisy, JUICE } = require('./dino');

const FOLDER = 'global/games/dino_stone';

module.exports = kit => {
  kit.atlas(`${FOLDER}/stone_images`, {
    bg: { ...backdrop(canyon()), jpg: false },
    ...Object.fromEntries(
      BERRIES.map((kind, i) => [
        `stone${i + 1}`,
        enlarged({ svg: trail(pen(72, 184)) + berry(pen(72, 184), kind), w: 144, h: 250 }, 0.6),
      ]),
    ),
    ...splashes('stone1_', 20, 150, [JUICE, '#B9A3EA', '#E4DAFA']),
  });
  kit.atlas(`${FOLDER}/dino_images`, pictures);
  kit.effect(`${FOLDER}/tumble`, { sounds: [{ tone: [620, 300], seconds: 0.5, attack: 0.08, wobble: [9, 0.7] }] });
  kit.effect(`${FOLDER}/squelch`, SQUELCH);
  card(kit, { menu: 'games', id: 'dino_stone', priority: 15, picture: closeUp() });
};

const sprig = draw =>
  draw.small(path('M0 0Q-22 -2 -24 -20Q-4 -22 0 0Z', LEAF), path('M0 0Q2 -22 24 -22Q22 -2 0 0Z', lighter(LEAF)));
const BERRIES = [
  {
    fill: JUICE,
    lumps: [56, 58, 57, 59, 57, 58, 56, 58, 57, 59, 56, 58, 57, 59],
    mood: 'calm',
    on: draw => sprig(draw.on(6, -54)),
  },
  {
    fill: '#E8559A',
    lumps: [58, 56, 59, 57, 58, 56, 59, 57, 59, 56, 58],
    mood: 'yum',
    on: draw => daisy(draw.on(-30, -48)),
  },
  {
    fill: '#4F8FE6',
    lumps: [56, 59, 57, 58, 56, 59, 58, 57, 59, 57, 58, 56],
    mood: 'laughing',
    on: draw => sprig(draw.on(-14, -52, 0.8, -24)),
  },
];
const GRIT = [
  [30, -32, 6],
  [42, -14, 3.5],
  [-34, 34, 5],
  [22, 42, 4],
];
const berry = (draw, { fill, lumps, mood, on }) =>
  draw.on(50, -62, 0.7, 14).small(path(DROP, fill)) +
  draw.on(-58, -50, 0.5, -14).small(path(DROP, fill)) +
  draw(
    path(blob(lumps), darker(fill)),
    put(-3, -5, 0.92, 0, path(blob(lumps), fill)),
    each(GRIT, (x, y, r) => circle(x, y, r, lighter(fill))),
    stroke('M-8 46q8 4 14 0', darker(fill), 4),
    gleam('M-42 -14Q-38 -32 -22 -40', 6, 0.5),
  ) +
  on(draw) +
  cheeky(draw.on(0, 2, 0.34), { mood });

// The dust that it has raised trails above it: there is more to catch
const PUFFS = [
  [6, -164, 0.6],
  [-12, -146, 0.9],
  [18, -128, 1.1],
  [-22, -112, 1.3],
  [20, -92, 1.6],
  [-30, -78, 1.7],
];
const trail = draw => draw.flat(each(PUFFS, (x, y, size) => dust(x, y, size, '#F3D3B4')));

const SQUELCH = {
  sounds: [
    { rustle: [900, 300], seconds: 0.3, volume: 0.7 },
    { tone: [180, 520], seconds: 0.12, at: 0.04 },
    { tone: [300, 700], seconds: 0.07, at: 0.2, volume: 0.5 },
  ],
};

// The card: it looks up at what is coming
const closeUp = () =>
  air('#FFDDB0') +
  mesa(170, 160, 0.34, '#F5BC98') +
  hill(160, '#F4C88E') +
  dino(pen(74, 236, 0.9), { sway: -0.6, gaze: [1, -0.8], mood: 'laughing' }) +
  berry(pen(154, 48, 0.5, 14), BERRIES[0]);
