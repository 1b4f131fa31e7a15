// Wigs, hats, glasses and moustaches, round the middle of the head; things for the neck and the paw.
const { INK, PAPER, path, circle, ellipse, rect, stroke, faint } = require('../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE } = require('../../look/pen');
const { darker, lighter, steps, times, both, mirrored, polar, pair, whole, lobed } = require('../../look/pen');
const { put, puff, motif, twinkle, gleam } = require('../../look/pen');
const { WIGS, HATS, PATTERN, bow, dyed } = require('../../look/wardrobe');
const { NAVY, PLUM, GOLD, daisy } = require('./clothes');
const { FRINGES, hairShine } = PATTERN;

const BROWN = '#A3694B';

// ---------- wigs ----------
const parting = (draw, fill, ...marks) =>
  draw(path(FRINGES.parted, fill), ...marks, stroke('M0 -80L0 -144' + pair('M30 -120Q70 -76 126 -72'), darker(fill), 5), hairShine); // prettier-ignore
const buns = draw =>
  draw(
    both(side => circle(side * 172, -66, 54, MINT)),
    stroke(pair('M172 -66c14 -8 22 12 6 22c-26 12 -44 -22 -22 -44c22 -16 54 0 56 24'), darker(MINT), 5),
  ) +
  parting(draw, MINT) +
  draw.small(both(side => motif(STAR, side * 140, -86, 48, BUTTER, side * 14)));
const LOCKS = pair('M150 -50C200 -40 196 20 208 50C226 90 196 110 212 146C222 186 160 214 122 184C150 170 126 140 142 104C158 70 146 20 150 -50Z'); // prettier-ignore
const waves = draw =>
  draw(path(LOCKS, '#F2704F'), stroke(pair('M176 10C172 60 196 80 178 116Q170 140 180 166'), darker('#F2704F'), 5)) +
  parting(draw, '#F2704F') +
  draw.small(daisy(-128, -78, 26));
const rainbow = draw =>
  draw(
    path(LOCKS, SKY),
    [BUTTER, LEAF, SKY, GRAPE].map((fill, i) => rect(-240, -10 + i * 54, 480, 70, 0, fill)).join(''),
    rect(-240, -60, 480, 56, 0, MANGO),
  ) + parting(draw, PINK, stroke('M-190 -20Q-120 -70 0 -70Q120 -70 190 -20', MANGO, 40));
const ponytail = draw =>
  draw(
    path('M140 -84C210 -140 262 -60 246 20C238 70 232 110 252 140C190 150 170 80 182 20Q186 -30 140 -84Z', PLUM),
    stroke('M190 -70C232 -30 196 60 216 110', lighter(PLUM), 5),
  ) +
  parting(draw, PLUM) +
  draw.small(bow(152, -80, 84, CHERRY, 50));
const HAIR = [WIGS.pigtails, WIGS.bob, WIGS.plaits, WIGS.curls, WIGS.quiff, buns, ponytail, dyed(WIGS.quiff, BROWN), waves, rainbow]; // prettier-ignore

// ---------- hats ----------
const tiara = draw =>
  draw(path(whole('M0 -212Q14 -180 34 -172Q44 -190 56 -186Q60 -156 92 -146L92 -122Q50 -142 0 -142'), ICE)) +
  draw.small(motif(HEART, 0, -168, 34, PINK), circle(0, -216, 10, PAPER), both(side => circle(side * 56, -190, 8, PAPER))); // prettier-ignore
const partyHat = draw =>
  draw(path(whole('M0 -256L62 -140Q30 -128 0 -128'), SKY), steps(-230, -140, 38, y => stroke(`M-70 ${y + 16}L70 ${y - 16}`, BUTTER, 15))) + // prettier-ignore
  draw.small(puff(0, -134, 64, 12, 12, PAPER), puff(0, -256, 16, 16, 7, CHERRY));
const wizard = draw =>
  draw(ellipse(0, -126, 116, 24, darker(NAVY))) +
  draw(
    path('M-68 -134Q-40 -230 6 -262Q46 -276 70 -238Q46 -244 38 -228L68 -134Q0 -112 -68 -134Z', NAVY),
    motif(STAR, -2, -196, 42, BUTTER),
    twinkle(14, -240, 9),
    stroke('M-74 -142Q0 -118 74 -142', GOLD, 22),
  );
const horn = draw =>
  draw(path(whole('M0 -262Q5 -262 7 -254L28 -146L0 -140'), BUTTER), steps(-226, -160, 26, y => stroke(`M-30 ${y + 9}L30 ${y - 9}`, GOLD, 7))) + // prettier-ignore
  draw.small(both(side => daisy(side * 48, -140, 20, side < 0 ? ICE : GRAPE)), daisy(0, -140, 22, PINK)); // prettier-ignore
const ribbon = draw => draw.on(0, -160, 1.7, -6).lined(bow(0, 0, 100, CHERRY));
const pirate = draw =>
  draw(
    path(whole('M0 -226C50 -226 64 -180 92 -176Q118 -176 126 -190Q136 -130 100 -104Q50 -126 0 -126'), PLUM),
    stroke(pair('M0 -226C50 -226 64 -180 92 -176Q118 -176 126 -190'), GOLD, 20),
    stroke('M0 -192V-146M-13 -180H13M-22 -162Q0 -128 22 -162', PAPER, 7),
  );
const helmet = draw =>
  draw(path(whole('M0 -214C60 -214 92 -172 94 -118L0 -118'), CHERRY), rect(-13, -220, 26, 110, 0, darker(CHERRY)), gleam('M-68 -156Q-60 -184 -36 -194')) + // prettier-ignore
  draw(path(whole('M0 -134Q60 -134 112 -122Q126 -96 100 -98Q50 -110 0 -110'), CHERRY)) +
  draw.small(motif(STAR, 0, -162, 52, GOLD));
const CROWNS = [HATS.crown, HATS.flowers, ribbon, HATS.cap, partyHat, HATS.straw, HATS.topHat, wizard, tiara, horn];
const COSTUME_HATS = [pirate, HATS.toque, wizard, helmet, HATS.crown, HATS.topHat, partyHat, HATS.cap];

// ---------- glasses: the right rim is drawn round (0, 0) ----------
const glasses =
  (rim, colour, lens = PAPER, opacity = 0.08) =>
  draw => {
    const rims = shape => mirrored(put(68, 16, 1, 0, shape)),
      line = (paint, width) => stroke(pair('M0 4Q10 4 17 9M120 6L154 -2'), paint, width) + rims(stroke(rim, paint, width)); // prettier-ignore
    return draw.flat(faint(opacity, rims(path(rim, lens))), line(INK, 18), line(colour, 10));
  };
const ROUND_RIM = 'M-49 0a49 47 0 1 0 98 0a49 47 0 1 0 -98 0Z';
const STAR_RIM = 'M' + times(10, i => `${i ? 'L' : ''}${polar(i % 2 ? 42 : 64, i * 36 - 90).map(Math.round)}`) + 'Z';
const HEART_RIM = 'M0 56C-14 52 -56 22 -56 -14C-56 -52 -16 -58 0 -38C16 -58 56 -52 56 -14C56 22 14 52 0 56Z';
const SQUARE_RIM = 'M-36 -42H36Q50 -42 50 -28V26Q50 42 34 42H-34Q-50 42 -50 26V-28Q-50 -42 -36 -42Z';
const WINGED_RIM = 'M-50 -10Q-40 -44 10 -42Q44 -42 66 -54Q62 44 0 44Q-50 44 -50 -10Z';
const mask = draw =>
  draw(
    path(
      whole('M0 -22Q60 -62 130 -40L166 -54Q164 30 124 60Q70 82 26 44Q12 30 0 30') +
        both(side => `M${side * 68 - 36} 16a36 39 0 1 0 72 0a36 39 0 1 0 -72 0Z`),
      SKY,
    ).replace('<path', '<path fill-rule="evenodd"'),
  ) + draw.small(motif(STAR, 0, -8, 34, GOLD));
const GLASSES = [
  glasses(STAR_RIM, GOLD),
  glasses(HEART_RIM, PINK, PINK, 0.15),
  glasses(ROUND_RIM, CHERRY),
  mask,
  glasses(lobed(9, 47), PAPER, BUTTER, 0.15),
  glasses(SQUARE_RIM, LEAF),
  glasses(WINGED_RIM, GRAPE, GRAPE, 0.4),
  glasses(ROUND_RIM, MINT, NAVY, 0.6),
];

// ---------- moustaches, under the nose ----------
const moustache = (half, fill) => draw => draw(path(pair(half), fill), gleam('M-22 66Q-36 64 -48 72', 4, 0.5));
const TWIRLED = 'M0 62C22 46 48 58 62 70Q84 82 86 58Q82 46 92 44C116 58 104 104 58 100Q18 96 0 74Z',
  BUSHY = 'M0 58C40 44 86 66 96 108Q80 110 72 100Q60 110 48 96Q32 104 22 90Q8 94 0 82Z',
  POINTED = 'M0 62Q26 48 52 64Q84 78 118 56Q104 96 54 96Q18 94 0 76Z',
  DROOPING = 'M0 60C40 44 82 60 84 96Q86 116 72 126Q56 116 54 94Q24 92 0 78Z';
const MOUSTACHES = [
  moustache(TWIRLED, PLUM),
  moustache(BUSHY, PAPER),
  moustache(POINTED, MANGO),
  moustache(DROOPING, SKY),
  moustache(TWIRLED, PINK),
  moustache(BUSHY, '#7A4A38'),
  moustache(POINTED, LEAF),
  moustache(DROOPING, GOLD),
];

// ---------- round the neck, in the units of the trunk ----------
const strung = (count, drop, bead) =>
  times(count, i => {
    const across = (2 * i) / (count - 1) - 1;
    return bead(across * 66, -398 + drop * (1 - across * across), i);
  });
const scarf = draw =>
  draw(path('M22 -380L64 -386L76 -290L30 -286Z', LEAF), steps(-344, -300, 28, y => stroke(`M20 ${y}l60 -5`, PAPER, 11))) + // prettier-ignore
  draw(path(whole('M0 -404Q40 -404 72 -414Q90 -400 82 -380Q44 -360 0 -360'), LEAF), steps(-54, 54, 36, x => stroke(`M${x} -410v56`, PAPER, 12))); // prettier-ignore
const NECKWEAR = [
  draw => draw.small(strung(9, 48, (x, y) => circle(x, y, 11, PAPER)), motif(HEART, 0, -324, 44, CHERRY)), // prettier-ignore
  draw => draw.small(path(pair('M36 -406L62 -412L10 -334L-10 -346Z'), SKY)) + draw.small(circle(0, -320, 31, GOLD), motif(STAR, 0, -321, 36, BUTTER)), // prettier-ignore
  draw => draw.small(strung(5, 48, (x, y, i) => daisy(x, y + 4, 19, [PINK, PAPER, MANGO][i % 3]))), // prettier-ignore
  scarf,
  draw => draw.on(0, -362, 1.5).lined(bow(0, 0, 100, PINK)),
  draw => draw(path(whole('M0 -404Q40 -404 70 -412Q70 -360 0 -304'), CHERRY), strung(5, 26, (x, y) => circle(x * 0.7, y + 12, 6, PAPER)), circle(0, -336, 6, PAPER)), // prettier-ignore
  draw => draw(path(whole('M0 -380L12 -380L30 -314L0 -286'), MINT), steps(-360, -290, 28, y => stroke(`M-34 ${y + 10}l68 -20`, PAPER, 9))) + draw.small(path(pair('M0 -404L62 -410L42 -372Z'), PAPER), rect(-15, -402, 30, 28, 9, MINT)), // prettier-ignore
  draw => draw(puff(0, -364, 80, 30, 13, ICE)) + draw.small(puff(0, -380, 66, 16, 12, PAPER), circle(0, -344, 14, CHERRY)), // prettier-ignore
];

// ---------- in the paw ----------
const HELD = [
  draw => draw.cord('M-4 26L22 -84', PINK, 9) + draw(motif(STAR, 26, -104, 84, GOLD, 12)) + draw.flat(twinkle(18, -108, 13)), // prettier-ignore
  draw => draw.cord('M-28 52Q0 -46 28 52', GRAPE, 8) + draw(path(whole('M0 44L42 44Q58 110 36 112L0 112'), PINK), ellipse(0, 44, 48, 36, BLUSH)) + draw.small(motif(HEART, 0, 80, 28, GOLD)), // prettier-ignore
  draw => draw.cord('M-4 26L16 -70', PAPER, 8) + draw(circle(22, -94, 42, PAPER), stroke('M22 -94c10 -8 18 8 4 15c-22 8 -32 -20 -14 -32c24 -14 48 8 38 32c-8 22 -44 30 -62 4', CHERRY, 10)), // prettier-ignore
];

module.exports = {
  partyHat,
  pirate,
  wizard,
  ribbon,
  tiara,
  HAIR,
  CROWNS,
  COSTUME_HATS,
  GLASSES,
  MOUSTACHES,
  NECKWEAR,
  HELD,
};
