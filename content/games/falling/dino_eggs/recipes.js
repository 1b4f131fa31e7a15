// Eggs fall into the fern jungle.
const { PAPER, circle, ellipse, faint, ground } = require('../../../../tools/contentkit/drawing/recipes');
const { backdrop, pen, times, each, both, polar, put, puff, twinkle, BUTTER } = require('../../../look/pen');
const { face } = require('../../../look/cast');
const { frames } = require('../../../look/actors');
const { named } = require('../../../look/sets');
const { jungle, fern } = require('../../../look/outdoors');
const { card, air, hill } = require('../../../menus/card');
const { egg, lowerShell, upperShell, crack } = require('../shell');
const { DINOS, dinoHead, flyingDino } = require('./dinos');

const square = (size, more) => ({ x: -size / 2, y: -size / 2, w: size, h: size, ...more });

module.exports = kit => {
  const flight = (dino, i, way) =>
    frames(`Dinosaurs${i + 1}_${way}_`, 6, square(256), share => {
      const flap = Math.cos(2 * Math.PI * share);
      return flyingDino(pen(0, 4 * flap, 0.98, way === 'left' ? 8 : -8, way === 'left'), dino, flap);
    });
  kit.atlas('global/games/dino_eggs/dino_eggs', {
    background: backdrop(jungle()),
    background_landscape: { svg: put(80, -330, 0.5, 0, jungle()), w: 544, h: 326 },
    egg_down: square(256, { svg: wholeEgg(pen(0, 0, SIZE), 'calm') }),
    ...frames('egg_animation_', 10, square(256, { once: true }), hatching),
    ...frames('egg_broken_', 20, square(400, { once: true }), peeking),
    ...named(DINOS.flatMap((dino, i) => [flight(dino, i, 'left'), flight(dino, i, 'right')])),
  });
  [420, 520, 640].forEach((pitch, i) => kit.effect(`global/games/dino_eggs/squeak_${i}`, squeak(pitch)));
  kit.effect('global/games/dino_eggs/yawn', YAWN);
  card(kit, { menu: 'games', id: 'dino_eggs', priority: 3, picture: hatched() });
};

const CRACKLE = { rustle: [2600, 1500], seconds: 0.06, volume: 0.6 };
const squeak = pitch => ({
  sounds: [CRACKLE, { tone: [pitch, pitch * 1.8, pitch * 1.5], seconds: 0.4, at: 0.05, attack: 0.06, wobble: [18, 1] }],
});
const YAWN = { sounds: [CRACKLE, { tone: [380, 520, 440, 280], seconds: 0.9, at: 0.45, attack: 0.3, volume: 0.7 }] };

// ---------- the egg ----------
const SIZE = 1.08;
const SHELL = {
  colour: PAPER,
  marks: each(
    [
      [24, -70, 19, '#C7A8F0'],
      [-66, 56, 22, '#C7A8F0'],
      [68, -20, 17, '#FFB0CE'],
      [-18, -44, 10, '#FFB0CE'],
      [50, 76, 20, '#8FDCC8'],
      [-8, 86, 11, '#FFB0CE'],
      [-70, -14, 10, '#8FDCC8'],
    ],
    circle,
  ),
};
const wholeEgg = (draw, mood) => egg(draw, SHELL) + face(draw.on(0, 14, 0.42), { mood, gap: 62, mouthAt: 38 });

// It wobbles and cracks; from the fifth frame on the dinosaur is behind it. A puff hides how large that is for an egg,
// and the halves fly apart
function hatching(_, i) {
  const draw = pen(0, 0, SIZE, [-9, 9, -7, 5][i] || 0),
    out = (i - 2) / 7;
  if (i < 2) return wholeEgg(draw, 'giggle');
  if (i < 4) return egg(draw, SHELL) + crack(draw);
  return faint(
    Math.min(1, 2.3 - 2 * out),
    i < 6 ? puff(0, 0, 96, 96, 11, '#FFFDF2') : '',
    lowerShell(draw.on(0, 4 + 44 * out, 1 - 0.45 * out, 14 * out), SHELL),
    upperShell(draw.on(0, -10 - 40 * out, 0.96 - 0.55 * out, -24 * out), SHELL),
    times(6, ray => twinkle(...polar(84 + 26 * out, ray * 60), 16 - 6 * out, ray % 2 ? '#fff' : BUTTER)),
  );
}

// The baby sits in the lower half with the upper one for a cap; up is how far it has come out
const babyInShell = (draw, up, mood) =>
  (up
    ? draw(ellipse(0, 20, 54, 44, DINOS[0].skin)) + dinoHead(draw.on(-2, 20 - 66 * up, 1.02), DINOS[0], { mood })
    : '') +
  lowerShell(draw, SHELL) +
  (up === 1 ? both(side => draw.small(ellipse(side * 42, 6, 13, 15, DINOS[0].skin))) : '') +
  upperShell(draw.on(14 * up, -86 * up, 1 - 0.5 * up, 16 * up), SHELL);

// An egg that nobody has tapped: the baby peeks, yawns, and sleeps on
function peeking(_, i) {
  const up = [0, 0, 0.4, 0.8][i] ?? 1,
    mood = i < 7 ? 'calm' : i < 9 ? 'amazed' : i < 13 ? 'giggle' : 'asleep',
    squash = [1.12, 1.04][i] || 1;
  return faint(
    Math.min(1, (20 - i) / 4),
    ground(0, 108, 170, 0.2),
    babyInShell(pen(0, 106 - 106 / squash, [SIZE * squash, SIZE / squash]), up, mood),
  );
}

// The card: it has just hatched
const hatched = () =>
  air('#E2F5B0') +
  fern(8, 190, 0.8, 8, '#A8DB78') +
  fern(184, 190, 0.8, -8, '#A8DB78') +
  hill(166, '#93CF78') +
  ground(96, 182, 110) +
  babyInShell(pen(96, 114, 0.72), 1, 'glad');
