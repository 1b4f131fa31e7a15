// Dresses, tops, trousers, skirts, shoes and socks, in the units of look/wardrobe.js.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../look/parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, CREAM } = require('../../look/pen');
const { darker, lighter, steps, each, both, pair, whole, puff, motif, twinkle, stitched } = require('../../look/pen');
const { underChin } = require('../../look/cast');
const { DRESSES, TOPS, BOTTOMS, OUTFITS, SHOES, PATTERN, bow, dyed } = require('../../look/wardrobe');
const { TUNIC, SHOE, bodice, sleeved, bell, trousers, collar, sash, stripes, sprinkled } = PATTERN;

const NAVY = '#4C63C4',
  PLUM = '#6F5A8C',
  DENIM = '#4C8FDD',
  GOLD = '#FFC93C';
const FLASH = 'M12 -50L-30 8L-4 8L-14 50L32 -14L4 -14Z';
const daisy = (x, y, r, petals = PAPER) => puff(x, y, r, r, 5, petals) + circle(x, y, r * 0.5, GOLD);
const checks = fill =>
  `<g opacity=".45">${steps(-180, 180, 44, x => rect(x - 10, -420, 20, 420, 0, fill))}${stripes(-400, -40, 44, fill)}</g>`;

// ---------- dresses ----------
const princess = sleeved(
  'puffed',
  BLUSH,
  PAPER,
  draw =>
    draw(bell(184, -68, 11, PAPER)) +
    draw(
      bell(176, -92, 7, BLUSH),
      sprinkled(-230, -90, 52, (x, y) => motif(HEART, x, y, 20, PINK)),
    ) +
    draw(path(pair('M0 -300L88 -300C140 -272 168 -220 172 -150C100 -140 20 -190 0 -300Z'), PINK)) +
    draw(path(bodice(-296), PINK), path(whole('M0 -420L50 -420L10 -290L0 -290'), PAPER), underChin) +
    sash(draw, GOLD) +
    draw.small(
      motif(HEART, 0, -290, 44, CHERRY),
      both(side => bow(side * 138, -156, 46, PAPER, side * 14)),
    ),
);
const ladybird = sleeved(
  'puffed',
  PLUM,
  CHERRY,
  draw =>
    draw(bell(160, -130, 11, PLUM)) +
    draw(
      path(pair('M0 -300L88 -300C130 -272 158 -220 156 -172C110 -136 30 -130 0 -300Z'), CHERRY),
      both(side => each([[62, -244, 17], [118, -216, 15], [78, -186, 14]], (x, y, r) => circle(side * x, y, r, PLUM))), // prettier-ignore
    ) +
    draw(path(bodice(-296), PLUM), circle(0, -340, 7, PAPER), circle(0, -316, 7, PAPER)) +
    collar(draw, PAPER) +
    sash(draw, CHERRY),
);
const sunflower = draw =>
  draw(bell(164, -134, 9, GOLD)) +
  draw(
    bell(138, -186, 7, BUTTER),
    steps(-3, 3, 1, i => stroke(`M${i * 20} -270L${i * 37} ${-206 - Math.abs(i) * 5}`, GOLD, 5)),
  ) +
  draw(path(bodice(-296), LEAF), stitched('M-70 -376Q0 -352 70 -376', '#CBEB7A'), underChin) +
  sash(draw, '#CBEB7A') +
  draw.small(puff(0, -296, 32, 32, 9, GOLD), circle(0, -296, 18, '#A3694B'));
const starryNight = sleeved(
  'long',
  NAVY,
  BUTTER,
  draw =>
    draw(
      bell(176, -74, 5, NAVY),
      stroke('M-190 -124Q0 -40 190 -124', '#7C8CE6', 40),
      sprinkled(-250, -110, 58, (x, y) => motif(STAR, x, y, 24, BUTTER, x / 4)),
    ) +
    draw(path(bodice(-296), '#7C8CE6'), circle(0, -346, 25, BUTTER), circle(12, -353, 21, '#7C8CE6'), underChin) +
    sash(draw, BUTTER),
);
const melon = draw =>
  draw(
    path(whole('M0 -300L88 -300C124 -270 154 -220 162 -174Q100 -124 0 -124'), '#FF8495'),
    stroke('M-180 -196Q0 -96 180 -196', CREAM, 30),
    stroke('M-180 -176Q0 -76 180 -176', LEAF, 34),
    sprinkled(-254, -210, 50, (x, y) => ellipse(x, y + 8 - Math.abs(x) / 10, 5, 9, PLUM)),
  ) +
  draw(path(bodice(-296), PAPER), checks(LEAF), underChin) +
  sash(draw, LEAF) +
  draw.small(both(side => bow(side * 64, -388, 48, '#FF8495', side * 20)));
const GOWNS = [DRESSES.strawberry, DRESSES.gown, DRESSES.rainbow, sunflower, DRESSES.tutu, ladybird, melon, DRESSES.raincoat, princess, starryNight]; // prettier-ignore

// ---------- tops; each is cut to the waist, or as a tunic for whoever wears no trousers ----------
const top =
  (sleeves, fill, cuff, marks, trimmings = () => '') =>
  outline =>
    sleeved(sleeves, fill, cuff, draw => draw(path(outline, fill), marks, underChin) + trimmings(draw));
const CUTS = {
  heart: top('puffed', PINK, PAPER, motif(HEART, 0, -322, 84, PAPER) + motif(HEART, 0, -322, 46, CHERRY)),
  rainbow: top(
    'long',
    PAPER,
    SKY,
    [CHERRY, MANGO, BUTTER, LEAF, SKY]
      .map((fill, i) => stroke(`M${-66 + i * 11} -284a${66 - i * 11} ${66 - i * 11} 0 0 1 ${132 - i * 22} 0`, fill, 12))
      .join('') + both(side => puff(side * 46, -280, 26, 12, 6, ICE)),
  ),
  blouse: top(
    'puffed',
    BUTTER,
    PAPER,
    sprinkled(-370, -170, 52, (x, y) => daisy(x, y, 10)),
    draw => collar(draw, PAPER),
  ),
  hero: top('long', CHERRY, GOLD, stroke('M-110 -256Q0 -228 110 -256', GOLD, 24), draw =>
    draw.small(circle(0, -326, 44, NAVY), motif(FLASH, 0, -326, 66, GOLD)),
  ),
  tailcoat: top(
    'long',
    GRAPE,
    PAPER,
    path(whole('M0 -420L52 -420L0 -276'), PAPER) +
      stroke(pair('M52 -410L0 -276'), darker(GRAPE), 9) +
      both(side => circle(side * 24, -264, 7, GOLD)),
    draw => draw.small(bow(0, -378, 70, CHERRY)),
  ),
  bee: top('short', GOLD, PLUM, stripes(-350, -170, 50, PLUM)),
  pirate: top(
    'short',
    PAPER,
    CHERRY,
    stripes(-370, -170, 34, CHERRY) +
      path(pair('M40 -420L120 -420L120 -160L62 -160Q30 -300 40 -420Z'), NAVY) +
      both(side => steps(-340, -220, 40, y => circle(side * 62, y, 7, GOLD))),
  ),
};
const SHIRTS = [TOPS.sailor, ...['heart', 'rainbow', 'blouse'].map(name => CUTS[name](bodice(-246))), TOPS.jumper, ...['bee', 'hero', 'tailcoat'].map(name => CUTS[name](bodice(-246)))]; // prettier-ignore
const COSTUMES = [CUTS.pirate(TUNIC), OUTFITS.cook, OUTFITS.cloak, OUTFITS.spacesuit, CUTS.hero(TUNIC), CUTS.tailcoat(TUNIC), CUTS.bee(TUNIC), OUTFITS.striped]; // prettier-ignore

// ---------- trousers and skirts ----------
const longLegs = (fill, cuff, marks) => draw =>
  draw(path(trousers(-268, -84), fill), marks, stroke(pair('M0 -90Q50 -80 100 -94'), cuff, 26));
const TROUSERS = [
  BOTTOMS.shorts,
  longLegs(DENIM, ICE, stitched(pair('M50 -256Q56 -214 104 -216'), ICE) + daisy(-52, -150, 17) + daisy(58, -176, 12)),
  longLegs(GRAPE, BLUSH, sprinkled(-236, -110, 48, (x, y) => motif(STAR, x, y, 22, BUTTER))), // prettier-ignore
  draw => draw(path(trousers(-268, -132), MANGO), checks(PAPER), stroke(pair('M0 -134Q50 -124 104 -138'), MINT, 22)),
];
const SKIRT = whole('M0 -258Q50 -258 100 -268C124 -240 142 -200 150 -170Q90 -140 0 -140');
const flared = (fill, frill, marks) => draw => draw(puff(0, -166, 146, 40, 17, frill)) + draw(path(SKIRT, fill), marks);
const SKIRTS = [
  flared(CHERRY, PAPER, sprinkled(-232, -140, 50, (x, y) => circle(x, y, 10, PAPER))), // prettier-ignore
  flared(MINT, BUTTER, steps(-3, 3, 2, i => path(`M${i * 24 - 12} -270h24L${i * 44 + 22} -120h-44Z`, '#A6EBDD'))), // prettier-ignore
  flared(BLUSH, PINK, sprinkled(-226, -150, 56, (x, y) => twinkle(x, y, 12)) + stroke('M-160 -186Q0 -124 160 -186', PAPER, 8)), // prettier-ignore
  flared(NAVY, ICE, steps(-100, 100, 50, x => daisy(x, -172 - (x * x) / 520, 14))), // prettier-ignore
];

// ---------- the right shoe, the right sock ----------
const skates = draw =>
  SHOES.boots(draw, PINK) + draw.small(each([30, 88], x => circle(x, 10, 15, BUTTER) + circle(x, 10, 5, MINT)));
const bunnies = draw =>
  draw.small(each([44, 76], x => ellipse(x, -70, 12, 28, PAPER) + ellipse(x, -72, 4.5, 16, BLUSH))) +
  draw(
    path(SHOE, PAPER),
    each([44, 78], x => circle(x, -30, 5, INK)),
    ellipse(61, -18, 8, 6, PINK),
  );
const sparkling = draw =>
  draw(path(SHOE, GOLD), twinkle(32, -18, 10), twinkle(96, -20, 8), rect(0, -6, 130, 14, 0, MANGO)) +
  draw.small(motif(STAR, 58, -44, 48, ICE));
const FOOTWEAR = [SHOES.straps, dyed(SHOES.boots, MINT), SHOES.trainers, dyed(SHOES.slippers, SKY), bunnies, dyed(SHOES.trainers, LEAF), skates, sparkling]; // prettier-ignore

const sock = (fill, trim, marks) => draw =>
  draw(
    path('M8 -86Q46 -76 88 -88L82 -57C114 -47 114 4 78 4L32 4C6 4 8 -24 10 -54Z', fill),
    marks,
    ellipse(104, -14, 22, 34, trim),
    stroke('M0 -86Q46 -72 96 -88', trim, 26),
  );
const rings = (...fills) => fills.map((fill, i) => stroke(`M0 ${-58 + i * 19}q46 12 110 -2`, fill, 11)).join('');
const SOCKS = [
  sock(CHERRY, PAPER, rings(PAPER, PAPER, PAPER)),
  sock(SKY, BUTTER, motif(STAR, 46, -32, 46, BUTTER)),
  sock(PAPER, GRAPE, rings(CHERRY, GOLD, LEAF, SKY)),
  sock(BLUSH, PINK, motif(HEART, 46, -32, 42, CHERRY)),
  sock(LEAF, '#CBEB7A', daisy(46, -32, 16)),
  sock(GOLD, PLUM, rings(PLUM, GOLD, PLUM)),
  sock(GRAPE, MINT, each([[28, -48], [62, -46], [44, -24], [24, -8], [70, -12]], (x, y) => circle(x, y, 8, PAPER))), // prettier-ignore
  sock(NAVY, lighter(SKY), motif(FLASH, 46, -32, 52, GOLD)),
];

module.exports = { NAVY, PLUM, GOLD, daisy, GOWNS, SHIRTS, COSTUMES, TROUSERS, DUNGAREES: BOTTOMS.dungarees, SKIRTS, FOOTWEAR, SOCKS }; // prettier-ignore
