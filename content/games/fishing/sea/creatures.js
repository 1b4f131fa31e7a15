// All that swims, crawls and drifts in the sea, by the numbers that the levels know. Figures look to the left.
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, coin } = require('../../../look/parts');
const { SUN } = require('../../../look/sets');
const { CHERRY, MANGO, LEAF, SKY, GRAPE, CREAM, BLUSH, BUTTER, pen, each, mirrored } = require('../../../look/pen');
const { blob, limb, put, gleam, twinkle, soapBubble, foam } = require('../../../look/pen');
const { face, head } = require('../../../look/cast');
const { HATS, bow } = require('../../../look/wardrobe');
const { duck } = require('../../care/lamb/bath');
const { fanShell } = require('../../../look/shapes');
const { dots, sideFace, fishPieces, together, fish } = require('../fish');

const frontFace = (draw, usual) => mood =>
  face(draw, { mood: mood === 'caught' ? 'giggle' : usual, blink: mood === 'blink' });

const RED = '#F2617A';
const CLAW = path('M0 16C-26 14 -26 -18 -8 -26L0 -6L10 -26C28 -16 24 16 0 16Z', RED);
const crab = draw => ({
  joint: [0, 10],
  swing: 7,
  tail: draw.lined(mirrored(path(limb([36, 6], [64, 2], [60, -26], 11), RED), put(60, -36, 0.95, 10, CLAW))),
  body:
    draw.small(
      mirrored(each([-9, 2, 13, 24], dx => path(limb([36 - dx, 20], [64 - dx, 24], [64 - dx * 1.2, 48], 6.5), RED))),
    ) + draw(ellipse(0, 10, 52, 35, RED), gleam('M-38 0Q-32 -14 -16 -18', 5)),
  face: frontFace(draw.on(0, 4, 0.26), 'glad'),
});

const snail = draw => ({
  joint: [46, -6],
  swing: 12,
  tail:
    draw.cord('M40 -10L32 -42M54 -10L62 -42', '#FFD9A8', 5) +
    draw.small(
      dots(
        [
          [32, -44],
          [62, -44],
        ],
        7,
        CHERRY,
      ),
    ),
  body:
    draw(path('M-76 48Q-40 22 14 22C10 -36 80 -36 78 10Q76 52 30 52H-66Q-78 52 -76 48Z', '#FFD9A8')) +
    draw(
      circle(-22, -2, 44, '#2CC0B4'),
      stroke('M-22 -2a7 7 0 0 1 12 5a17 17 0 0 1 -32 2a27 27 0 0 1 44 -26', CREAM, 7),
    ),
  face: mood => sideFace(draw.on(48, 2, 0.85), mood),
});

const SKIN = '#A5DE6B';
const turtle = draw => ({
  joint: [-10, 20],
  swing: 10,
  tail: draw.lined(
    path(limb([14, 20], [14, 42], [-4, 46], 22, 16), SKIN),
    path(limb([-44, 18], [-52, 36], [-68, 36], 20, 14), SKIN),
  ),
  body:
    draw(ellipse(52, -6, 33, 30, SKIN)) +
    draw(
      path('M-72 16C-72 -66 34 -66 34 16Z', '#C9824F'),
      dots(
        [
          [-20, -14],
          [-54, 0],
          [14, 0],
          [-44, -40],
          [4, -40],
        ],
        14,
        '#F0B877',
      ),
    ) +
    draw.lined(rect(-78, 10, 116, 16, 8, CREAM)),
  face: mood => sideFace(draw.on(54, -13, 0.8), mood),
});

// The two to leave alone have points
const blowfish = draw => ({
  joint: [0, 0],
  swing: 6,
  tail: draw.small(path(blob(Array.from({ length: 28 }, (_, i) => (i % 2 ? 48 : 68))), GRAPE)),
  body:
    draw(circle(0, 0, 51, '#C7A8F0'), ellipse(0, 44, 56, 32, CREAM)) +
    draw.small(mirrored(path('M44 14Q64 0 72 16Q64 32 44 20Z', BLUSH))),
  face: frontFace(draw.on(0, -6, 0.3), 'amazed'),
});

const jellyfish = draw => ({
  joint: [0, 0],
  swing: 10,
  tail: each([-30, 0, 30], x => draw.cord(`M${x} 4l-9 20l16 8l-11 26`, BUTTER, 7)),
  body: draw(
    path('M-56 2C-60 -76 60 -76 56 2L42 18L28 4L14 20L0 4L-14 20L-28 4L-42 18Z', '#C7A8F0'),
    gleam('M-42 -18Q-36 -40 -16 -46'),
  ),
  face: frontFace(draw.on(0, -22, 0.25), 'amazed'),
});

// Coins and lost toys drift in bubbles
const find = inside => () => ({
  joint: [0, 0],
  swing: 4,
  tail: soapBubble(0, 0, 60),
  body: inside,
  face: mood => twinkle(38, -38, mood === 'open' ? 11 : 18, '#fff'),
});
const toy = thing => draw => find(thing(draw))();
const gift = draw =>
  draw(rect(-32, -18, 64, 52, 8, SKY), rect(-8, -18, 16, 52, 0, BUTTER)) +
  draw(rect(-37, -26, 74, 18, 7, SKY), rect(-8, -26, 16, 18, 0, BUTTER)) +
  draw.small(bow(0, -32, 50, BUTTER));
const TOYS = {
  duck: draw => duck(draw.on(-6, 20, 0.5)),
  bear: draw => head(draw.on(0, 6, 0.21), 'bear', { mood: 'glad' }),
  shell: draw => fanShell(draw.on(0, 4, 0.42)),
  gift,
  crown: draw => HATS.crown(draw.on(0, 94, 0.54)),
};

const starFish = (mood, freckles) => draw => ({
  joint: [0, 0],
  swing: 25,
  tail: twinkle(-46, -42, 12, '#fff') + twinkle(48, 30, 9, '#fff'),
  body: draw.on(
    0,
    0,
    1.2,
  )(
    path(STAR, SUN),
    dots(
      [
        [0, -30],
        [-34, -8],
        [34, -8],
        [-20, 30],
        [20, 30],
      ],
      4,
      freckles,
    ),
  ),
  face: frontFace(draw.on(0, 0, 0.22), mood),
});

const swimmer = kind => draw => ({ joint: [-46, 0], swing: 14, ...fishPieces(draw, kind) });

// prettier-ignore
const CREATURES = {
  1: swimmer('round'), 2: swimmer('tall'), 3: swimmer('long'), 4: swimmer('boxy'), 5: swimmer('veiled'),
  7: crab, 9: snail, 12: turtle, 10: blowfish, 13: jellyfish,
  18: find(coin(0, 0, 80)), 19: find(coin(-12, 8, 66) + twinkle(26, -18, 16, BUTTER)), 20: find(coin(-16, -8, 62) + coin(16, 10, 62)),
  21: toy(TOYS.duck), 22: toy(TOYS.bear), 23: toy(TOYS.shell), 24: toy(TOYS.gift), 25: toy(TOYS.crown),
  26: starFish('glad', MANGO), 27: starFish('wink', PAPER), 28: starFish('laughing', LEAF),
};

const SIZE = 0.88;
const toAndFro = (degrees, rounds) => [...Array(rounds).fill([-degrees, degrees]).flat(), -degrees];

function creatureFigure(kind) {
  const { joint, swing, tail, body, face } = CREATURES[kind](pen(0, 0, SIZE, 0, true));
  return {
    field: { x: -110, y: -90, w: 220, h: 180 },
    bones: { body: { at: [0, 0] }, tail: { on: 'body', at: [-joint[0] * SIZE, joint[1] * SIZE] } },
    slots: {
      tail,
      body,
      face: { on: 'body', shows: 'open', parts: { open: face('open'), blink: face('blink'), caught: face('caught') } },
    },
    motions: {
      loop: {
        seconds: 2.4 + (kind % 4) * 0.3,
        body: { turn: [0, 4, -4, 0] },
        tail: { turn: toAndFro(swing, 3) },
        face: { part: ['open', 'blink', 'open'], at: [0, 1.6, 1.75] },
      },
      caught: {
        seconds: 0.5,
        body: { turn: toAndFro(6, 1) },
        tail: { turn: toAndFro(swing * 1.5, 2) },
        face: { part: ['caught'] },
      },
    },
  };
}

// The portrait of a kind, round (x, y)
const portrait = (kind, x, y, scale) => together(CREATURES[kind](pen(x, y, scale)), 'open');

// It leaps out of the water and back; before and after it is not seen
const leap = Array.from({ length: 13 }, (_, i) => i / 12);
const SPRAY = foam([
  [-26, 0, 13],
  [24, 2, 15],
  [0, -6, 19],
  [-36, -30, 7],
  [34, -34, 8],
  [2, -48, 6],
]);
const jumpingFish = {
  field: { x: -110, y: -90, w: 220, h: 180 },
  bones: { water: { at: [0, 0] }, fish: { on: 'water', at: [0, 0] }, spray: { on: 'water', at: [0, 0] } },
  slots: { fish: fish(pen(0, 0, 0.62), 'round', 'caught'), spray: SPRAY },
  motions: {
    loop: {
      seconds: 1,
      fish: {
        move: leap.map(t => [240 * t, -220 * t * (1 - t)]),
        turn: [-42, 42],
        alpha: [0, ...Array(8).fill(1), 0],
      },
      spray: {
        move: [
          [0, 0],
          [0, -24],
          [240, 0],
          [240, -24],
        ],
        alpha: [1, 0, 0, 0, 0, 0, 0, 1, 0],
      },
    },
  },
};

module.exports = { KINDS: Object.keys(CREATURES), creatureFigure, portrait, jumpingFish };
