// What our friends can wear. All have one skull and one body, so everything fits everybody.
//
//   friend(draw, 'cat', { wear: DRESSES.gown, shoes: dyed(SHOES.boots, SKY), hat: [WIGS.bob, HATS.crown] })
//
// Each thing is a function of a pen.
const {
  INK,
  PAPER,
  mix,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  unlined,
} = require('../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('./parts');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, CREAM } = require('./pen');
const { darker, lighter, steps, both, pair, whole, puff, motif, twinkle, gleam, stitched } = require('./pen');
const { underChin } = require('./cast');

// ---------- clothes, in the units of the tall figure, which stands on (0, 0) with its chin at -410 ----------
// The neckline follows the chin, so that no garment covers the face
const NECKLINE = 'M0 -404Q40 -404 68 -412';
const bodice = hem =>
  whole(`${NECKLINE}C86 -386 ${hem > -260 ? '100 -310 103' : '90 -340 92'} ${hem}Q50 ${hem + 14} 0 ${hem + 14}`);
const TUNIC = whole(`${NECKLINE}C88 -386 102 -320 104 -256C104 -198 74 -170 0 -170`);
const SLEEVES = {
  puffed: 'M-30 -10C-10 -44 44 -30 46 14Q48 46 32 62Q0 72 -32 62Z',
  short: 'M-30 -8C-16 -36 30 -34 33 0L36 72Q0 82 -36 72Z',
  long: 'M-30 -8C-16 -36 30 -34 33 0Q36 62 37 124Q0 134 -37 124Q-35 62 -30 -8Z',
};
// Gives a garment sleeves. They are drawn with the arms, and bend and turn with them
function sleeved(kind, fill, cuff, garment) {
  const end = { puffed: 50, short: 60, long: 110 }[kind],
    band = `M-60 ${end - 4}Q0 ${end + 10} 60 ${end - 4}L60 160L-60 160Z`;
  return Object.assign(garment, {
    sleeve: (draw, bent) => draw(path(bent(SLEEVES[kind]), fill), path(bent(band), cuff)),
  });
}
// A thing with nobody in it, for shelves and buttons
const laidOut = wear => draw =>
  (wear.sleeve ? both(side => wear.sleeve(draw.on(side * 64, -376, 1, -side * 50, side < 0), d => d)) : '') +
  wear(draw);
const stripes = (from, to, gap, fill) =>
  steps(from, to, gap, y => stroke(`M-200 ${y - 12}Q0 ${y + 20} 200 ${y - 12}`, fill, gap * 0.45));
const sprinkled = (from, to, gap, draw) =>
  steps(from, to, gap * 0.8, (y, row) => steps(-4 * gap + ((row % 2) * gap) / 2, 4 * gap, gap, x => draw(x, y)));
const collar = (draw, fill) =>
  draw.small(path(pair('M0 -404Q40 -404 68 -412C84 -384 56 -358 28 -362Q4 -368 0 -400Z'), fill));
const bow = (x, y, size, fill, turn = 0) =>
  group(
    `translate(${x} ${y}) rotate(${turn}) scale(${size / 100})`,
    path(pair('M0 0C14 -22 40 -36 48 -26C56 -12 56 14 48 26C40 36 14 20 0 0Z'), fill),
    stroke(pair('M14 -3L30 -10M14 4L30 10'), darker(fill), 4),
    rect(-11, -13, 22, 26, 9, lighter(fill)),
  );
// A bell from the waist down to `hem`, whose edge is `bumps` scallops
function bell(width, hem, bumps, fill) {
  const at = i => {
      const across = 1 - (2 * i) / bumps;
      return `${width * across} ${hem - 34 * across * across}`;
    },
    r = (1.25 * width) / bumps;
  return path(
    `M-88 -300H88C${width * 0.8} -270 ${width * 0.96} ${hem - 90} ${at(0)}` +
      steps(1, bumps, 1, i => `A${r} ${r} 0 0 1 ${at(i)}`) +
      `C${-width * 0.96} ${hem - 90} ${-width * 0.8} -270 -88 -300Z`,
    fill,
  );
}
const sash = (draw, fill) => draw.small(path(whole('M0 -302Q50 -302 92 -314L95 -290Q50 -276 0 -276'), fill));
const trousers = (waist, hem) =>
  whole(
    `M0 ${waist + 10}Q50 ${waist + 10} 100 ${waist}` +
      `C106 -210 98 -170 ${hem > -100 ? 90 : 99} ${hem}Q50 ${hem + 12} 8 ${hem + 2}L4 -172L0 -172`,
  );

const PLAYSUIT = {
  top: draw => draw(path(bodice(-256), PAPER), stripes(-380, -250, 30, '#A6EBDD'), underChin),
  bottom: draw => draw(path(trousers(-268, -156), '#A6EBDD'), stitched(pair('M10 -170Q50 -160 100 -172'), PAPER)),
};
const DRESSES = {
  strawberry: sleeved(
    'puffed',
    CHERRY,
    PAPER,
    draw =>
      draw(bell(158, -128, 9, PAPER)) +
      draw(
        path(whole('M0 -300L88 -300C122 -272 144 -226 148 -186Q90 -150 0 -150'), CHERRY),
        sprinkled(-256, -170, 50, (x, y) => ellipse(x, y, 5, 8, '#FFF3B8')),
      ) +
      draw(path(bodice(-296), CHERRY), circle(0, -336, 6, PAPER)) +
      draw.small(
        path(
          whole(
            'M0 -404Q40 -404 68 -412Q86 -396 84 -372Q64 -368 52 -382Q48 -358 32 -350Q18 -360 16 -378Q10 -362 0 -356',
          ),
          LEAF,
        ),
      ) +
      sash(draw, PAPER) +
      draw.small(bow(0, -288, 74, PINK)),
  ),
  gown: sleeved(
    'puffed',
    ICE,
    PAPER,
    draw =>
      draw(
        bell(186, -66, 9, ICE),
        sprinkled(-130, -70, 60, (x, y) => twinkle(x, y, 11)),
      ) +
      draw(
        bell(162, -140, 7, '#7FCBF7'),
        sprinkled(-190, -140, 60, (x, y) => circle(x, y, 5, PAPER)),
      ) +
      draw(bell(130, -212, 5, SKY)) +
      draw(path(bodice(-296), SKY), path(whole('M0 -420L44 -420L14 -280L0 -280'), ICE), underChin) +
      sash(draw, PAPER) +
      draw.small(motif(STAR, 0, -292, 52, BUTTER)),
  ),
  rainbow: sleeved(
    'puffed',
    PAPER,
    BLUSH,
    draw =>
      draw(
        bell(164, -142, 7, PAPER),
        [CHERRY, MANGO, BUTTER, LEAF, SKY, GRAPE, PINK]
          .map((fill, i) => path(`M0 -440L${(i - 3.5) * 55} -100h56Z`, fill))
          .join('') +
          path('M0 -440L-300 -100H-190Z', CHERRY) +
          path('M0 -440L300 -100H190Z', PINK),
      ) +
      draw(path(bodice(-296), PAPER), motif(HEART, 0, -346, 50, PINK), underChin) +
      sash(draw, PINK),
  ),
  raincoat: sleeved(
    'long',
    MINT,
    BUTTER,
    draw =>
      draw(
        path(whole(`${NECKLINE}C92 -370 116 -250 132 -166Q70 -140 0 -140`), MINT),
        sprinkled(-370, -140, 50, (x, y) => circle(x, y, 8, '#A6EBDD')),
        stroke('M0 -400L0 -140', darker(MINT), 5),
      ) +
      collar(draw, BUTTER) +
      draw.small(
        steps(-334, -200, 56, y => circle(0, y, 10, BUTTER)),
        path(pair('M44 -238L94 -244C100 -186 50 -178 44 -238Z'), BUTTER),
      ),
  ),
  tutu: draw =>
    draw(bell(172, -186, 11, BLUSH)) +
    draw(
      bell(146, -222, 9, PINK),
      sprinkled(-262, -220, 44, (x, y) => twinkle(x, y, 9)),
    ) +
    draw(
      path(bodice(-296), GRAPE),
      stroke('M-18 -380L18 -356L-18 -332L18 -310M18 -380L-18 -356L18 -332L-18 -310', BLUSH, 5),
      underChin,
    ) +
    sash(draw, BLUSH),
};
const TOPS = {
  sailor: sleeved(
    'short',
    PAPER,
    SKY,
    draw =>
      draw(path(bodice(-250), PAPER), stripes(-350, -240, 32, SKY)) +
      draw.small(path(whole('M0 -404Q40 -404 68 -412L84 -384Q40 -366 0 -346'), '#2B6FC2'), bow(0, -346, 56, CHERRY)),
  ),
  jumper: sleeved('long', LEAF, '#CBEB7A', draw =>
    draw(
      path(bodice(-244), LEAF),
      stroke('M-110 -256Q0 -228 110 -256' + pair(NECKLINE), '#CBEB7A', 30),
      motif(STAR, 0, -322, 78, PAPER),
    ),
  ),
};
const BOTTOMS = {
  dungarees: draw =>
    draw(
      path(trousers(-280, -84), '#4C8FDD'),
      stroke(pair('M0 -90Q50 -80 100 -94'), ICE, 30),
      stitched(pair('M56 -272Q60 -232 100 -232'), ICE),
      motif(HEART, 52, -150, 40, CHERRY, 12),
    ) +
    draw.small(
      path(pair('M30 -346L44 -406L64 -414L52 -340Z'), '#4C8FDD'),
      path(whole('M0 -350L52 -350L60 -274Q30 -268 0 -268'), '#4C8FDD'),
      both(side => circle(side * 39, -338, 8, BUTTER)),
      path(whole('M0 -320L24 -320Q24 -286 0 -286'), '#7FCBF7'),
    ),
  shorts: draw =>
    draw(
      path(trousers(-262, -136), CHERRY),
      stroke(pair('M0 -138Q50 -128 104 -142'), PAPER, 24),
      both(side => circle(side * 34, -224, 7, PAPER)),
    ),
};
// For work and play
const shirt = (fill, stripe) =>
  sleeved('short', fill, stripe, draw => draw(path(TUNIC, fill), stripes(-350, -170, 44, stripe), underChin));
const OUTFITS = {
  striped: shirt(SKY, PAPER),
  sunny: shirt(MANGO, '#FFE3BD'),
  cook: sleeved(
    'long',
    PAPER,
    '#E4DCEE',
    draw =>
      draw(
        path(TUNIC, PAPER),
        steps(-310, -220, 44, y => both(side => circle(side * 34, y, 8, '#A99FBC'))),
      ) + draw.small(path(whole(`${NECKLINE}L76 -390Q40 -364 0 -364`), CHERRY), bow(0, -362, 84, CHERRY)),
  ),
  apron: (draw, fill = '#7FCBF7') =>
    draw.small(path(pair('M34 -350L44 -412L66 -416L56 -344Z'), fill)) +
    draw(
      path(whole('M0 -360L58 -360Q60 -296 100 -284Q104 -230 92 -180Q50 -160 0 -160'), fill),
      motif(HEART, 0, -308, 56, PAPER),
    ),
  waistcoat: (draw, fill = GRAPE) =>
    draw(
      path(pair('M34 -406L68 -414C88 -386 102 -310 103 -236L52 -208L24 -244Q16 -330 34 -406Z'), fill),
      both(side => circle(side * 46, -268, 8, BUTTER)),
    ) + draw.small(bow(0, -378, 86, PINK)),
  cloak: sleeved(
    'long',
    '#8F62E0',
    MINT,
    draw =>
      draw(
        path(whole(`${NECKLINE}C100 -370 126 -260 140 -170Q70 -146 0 -146`), '#8F62E0'),
        stroke('M0 -400V-140', '#7A4FCF', 6),
        underChin,
      ) + draw.small(bow(0, -372, 96, MINT)),
  ),
  spacesuit: sleeved(
    'long',
    PAPER,
    '#D8CFE4',
    draw =>
      draw(path(TUNIC, PAPER), stroke('M-110 -230Q0 -196 110 -230', MANGO, 26)) +
      draw.small(
        rect(-46, -338, 92, 74, 20, SKY),
        unlined(circle(-19, -301, 12, CHERRY) + circle(19, -301, 12, PAPER)),
      ),
  ),
};

// ---------- shoes: the right one; it moves with the leg ----------
const SHOE = 'M10 -58Q44 -44 82 -60C118 -48 118 6 80 6L32 6C6 6 6 -24 10 -58Z';
const sole = fill => rect(-130, -9, 260, 20, 0, fill);
const SHOES = {
  straps: (draw, fill = CHERRY) =>
    draw(path('M11 -104Q46 -94 84 -106L82 -50L11 -50Z', PAPER)) +
    draw(
      path(SHOE, fill),
      path('M24 -70L72 -70Q84 -30 50 -30Q22 -30 24 -70Z', PAPER),
      stroke('M10 -52Q46 -44 84 -54', fill, 10),
      sole(darker(fill)),
    ),
  boots: (draw, fill = CHERRY) =>
    draw(
      path('M7 -124Q48 -112 90 -126L84 -58C118 -48 118 6 80 6L32 6C4 6 8 -24 7 -124Z', fill),
      stroke('M0 -122Q48 -108 96 -124', PAPER, 26),
      sole(darker(darker(fill))),
      motif(HEART, 48, -64, 30, PAPER),
    ),
  trainers: (draw, fill = GRAPE) =>
    draw(
      path('M9 -74Q44 -62 82 -76L84 -58C118 -48 118 6 80 6L32 6C6 6 6 -24 9 -74Z', fill),
      ellipse(66, -4, 38, 22, PAPER),
      sole(PAPER),
      stroke('M36 -54L62 -56M40 -40L68 -42', PAPER, 6),
    ),
  slippers: (draw, fill = PINK) =>
    draw(path('M10 -44Q50 -30 92 -52C118 -36 114 6 80 6L32 6C6 6 6 -20 10 -44Z', fill)) +
    draw.small(bow(58, -36, 46, PAPER, -8)),
};

// ---------- wigs and hats, round the middle of the head; ears look out behind ----------
const FRINGES = {
  parted: whole('M0 -140Q10 -154 44 -152C132 -144 182 -70 168 22C150 4 140 -20 134 -44C80 -44 24 -52 0 -80'),
  straight: whole(
    'M0 -152C110 -152 176 -90 184 0C190 50 210 90 196 116C180 140 140 132 128 112' +
      'C152 70 150 0 132 -52Q104 -44 82 -52L74 -74L62 -54Q30 -50 0 -52',
  ),
};
const hairShine = gleam('M-116 -92Q-96 -122 -58 -130', 9) + gleam('M-38 -133L-30 -134', 9);
const WIGS = {
  pigtails: (draw, fill = PINK) =>
    draw(
      path(pair('M156 -40C220 -76 256 -10 244 50C238 84 246 104 258 112C214 138 164 104 170 50Q176 10 156 -40Z'), fill),
      stroke(pair('M194 -16C220 20 196 70 222 102'), darker(fill), 5),
    ) +
    draw(
      path(FRINGES.parted, fill),
      stroke('M0 -80L0 -144' + pair('M30 -120Q70 -76 126 -72'), darker(fill), 5),
      hairShine,
    ) +
    draw.small(both(side => bow(side * 170, -46, 70, MINT, side * 56))),
  bob: (draw, fill = GRAPE) =>
    draw(
      path(FRINGES.straight, fill),
      stroke(pair('M156 -40Q176 40 164 104M74 -74Q70 -104 54 -124'), darker(fill), 5),
      hairShine,
    ) + draw.small(motif(STAR, 122, -84, 52, BUTTER, 14)),
  curls: (draw, fill = '#A3694B') =>
    draw(
      both(side => puff(side * 166, 4, 32, 58, 7, fill) + puff(side * 124, -78, 50, 42, 7, fill)) +
        puff(0, -116, 104, 46, 11, fill),
      stroke(
        pair('M30 -110C30 -136 66 -130 60 -108M112 -78C112 -102 146 -96 140 -74M158 4C156 -18 184 -14 180 6'),
        lighter(fill),
        5,
      ),
    ),
  plaits: (draw, fill = BUTTER) =>
    draw(path(pair('M140 160C110 196 130 226 146 236C176 216 180 186 152 160Z'), fill)) +
    [140, 92, 42].map((y, i) => draw(both(side => ellipse(side * (148 + i * 9), y, 25 + i * 2, 33, fill)))).join('') +
    draw(
      path(FRINGES.parted, fill),
      stroke('M0 -80L0 -144' + pair('M30 -120Q70 -76 126 -72'), '#F2A92B', 5),
      hairShine,
    ) +
    draw.small(both(side => bow(side * 146, 174, 56, SKY))),
  quiff: (draw, fill = SKY) =>
    draw(
      path(
        'M-160 -10C-176 -90 -130 -140 -70 -152Q-80 -172 -66 -190Q-44 -164 -14 -166Q-14 -190 8 -204' +
          'Q16 -170 54 -160C130 -144 176 -90 160 -10Q140 -30 132 -66Q110 -56 84 -62L92 -84' +
          'Q40 -50 -20 -60L-4 -84Q-70 -56 -128 -70Q-138 -30 -160 -10Z',
        fill,
      ),
      hairShine,
    ),
};
const HATS = {
  crown: draw =>
    draw(
      path(whole('M0 -226L28 -184L62 -210L54 -142Q28 -134 0 -134'), '#FFC93C'),
      stroke('M-60 -144Q0 -130 60 -144', '#F2A92B', 16),
    ) +
    draw.small(
      circle(0, -228, 9, PAPER),
      both(side => circle(side * 63, -212, 8, PAPER)),
      motif(HEART, 0, -168, 30, CHERRY),
    ),
  glasses: draw =>
    draw.flat(
      ...[
        [INK, 14],
        [CHERRY, 7],
      ].map(([colour, width]) =>
        stroke(
          pair('M0 4Q10 4 19 10M118 8L150 0') +
            both(side => `M${side * 68 - 49} 16a49 47 0 1 0 98 0a49 47 0 1 0 -98 0`),
          colour,
          width,
        ),
      ),
    ),
  flowers: draw =>
    draw.small(
      ...[
        [-96, -118, PAPER],
        [96, -118, PAPER],
        [-50, -140, PINK],
        [50, -140, PINK],
        [0, -148, PAPER],
      ].map(([x, y, fill]) => puff(x, y, 20, 20, 5, fill) + circle(x, y, 9, BUTTER)),
    ),
  cap: draw =>
    draw(path(whole('M0 -196C56 -196 88 -160 88 -122L0 -122'), PAPER), circle(0, -164, 13, CHERRY)) +
    draw(path(whole('M0 -140Q60 -140 100 -150L92 -116Q50 -102 0 -102'), '#2B6FC2')),
  toque: draw =>
    draw(puff(0, -196, 104, 44, 7, PAPER), stroke('M-38 -164v-40M34 -164v-40', '#D8CFE4', 8)) +
    draw(path(whole('M0 -164Q50 -164 86 -156L90 -104Q50 -114 0 -114'), PAPER)),
  paperCap: (draw, fill = '#FF9DBE') =>
    draw(
      path(whole('M0 -196Q50 -196 82 -174L96 -94Q50 -112 0 -112'), fill),
      stroke('M-100 -134Q0 -164 100 -134', PAPER, 14),
    ),
  straw: draw =>
    draw(ellipse(0, -116, 150, 28, BUTTER)) +
    draw(
      path(whole('M0 -196C50 -196 68 -166 70 -126Q36 -114 0 -114'), BUTTER),
      stroke('M-80 -138Q0 -112 80 -138', CHERRY, 26),
    ),
  sunHat: (draw, fill = MANGO) =>
    draw(path(whole('M0 -208C60 -208 86 -170 86 -126L0 -126'), fill)) +
    draw(path(whole('M0 -154Q50 -154 88 -144L122 -104Q128 -84 102 -90Q50 -104 0 -104'), mix(fill, PAPER, 0.25))),
  topHat: (draw, fill = GRAPE) =>
    draw(path(whole('M0 -250Q40 -250 66 -238L52 -128L0 -128'), fill), rect(-70, -172, 140, 34, 0, PINK)) +
    draw(rect(-90, -142, 180, 30, 15, fill)),
  helmet: (draw, fill = MANGO) =>
    draw(path('M-160 -52C-168 -236 168 -236 160 -52Q0 -104 -160 -52Z', fill), stroke('M0 -200V-70', CREAM, 44)) +
    draw.flat(gleam('M-128 -100Q-108 -138 -64 -150', 12)),
  goggles: draw =>
    draw.cord('M-130 -70Q0 -124 130 -70', '#A3694B', 16) +
    draw(
      both(side => circle(side * 46, -104, 42, PAPER)),
      both(side => circle(side * 46, -104, 30, '#7FCBF7')),
    ),
};

// The same thing in another colour
const dyed = (wear, colour) => draw => wear(draw, colour);

// What more things can be cut from
const PATTERN = { TUNIC, SHOE, FRINGES, bodice, sleeved, bell, trousers, collar, sash, stripes, sprinkled, hairShine };

module.exports = { PLAYSUIT, DRESSES, TOPS, BOTTOMS, OUTFITS, SHOES, WIGS, HATS, PATTERN, bow, dyed, laidOut };
