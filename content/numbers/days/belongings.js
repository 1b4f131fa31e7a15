// Weather, plants, houses, toys and vehicles with one day each. About 280 high, round (0, 0).
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, CREAM } = require('../../look/pen');
const { times, each, both, mirrored, polar, pair, whole, put, puff } = require('../../look/pen');
const { eye } = require('../../look/cast');
const { SUN, BROWN, BARK, LIME, LILAC, SLATE, SILVER, CORAL, strand, spots } = require('../../look/shapes');
const { SEA, LAGOON } = require('../../pages/scenery');
const {
  CRUST,
  RUST,
  SKIN,
  FIR,
  STONE,
  smile,
  laugh,
  spiky,
  starAt,
  heartAt,
  bloomAt,
  bars,
  bands,
  wheel,
} = require('../drawings/shapes');
const hats = require('./hats');

const cloud = (draw, y, fill = PAPER) =>
  draw(
    spots(fill, -84, y + 10, 50, 84, y + 10, 50, -34, y - 40, 54, 40, y - 32, 50) + rect(-84, y - 10, 168, 70, 0, fill),
  ) + smile(draw, 0, y - 4, 0.54);
const pot = (draw, fill) =>
  draw(path('M-70 40H70L56 140H-56Z', fill) + rect(-80, 34, 160, 24, 6, fill)) + smile(draw, 0, 82, 0.44);
const wheels = (draw, x = 78) => both(side => wheel(draw, side * x, 84));
const cab = (draw, fill) =>
  draw(path('M24 -56H104Q130 -56 140 20V80H24Z', fill), rect(40, -40, 110, 76, 8, ICE)) +
  smile(draw, 86, -14, 0.38, { gap: 60 });

module.exports = {
  // ---------- weather ----------
  snowflake: draw =>
    draw(
      times(6, i => put(0, 0, 1, 60 * i, stroke('M0 0V-142M-32 -130L0 -100L32 -130M-28 -92L0 -64L28 -92', ICE, 17))) +
        circle(0, 0, 50, PAPER),
    ) + smile(draw, 0, -6, 0.42),
  snowCloud: draw =>
    draw(
      each(
        [
          [-90, 84],
          [0, 112],
          [90, 84],
        ],
        (x, y) => starAt(x, y, 36, PAPER),
      ),
    ) +
    cloud(draw, -36, ICE) +
    hats.pointed(CHERRY)(draw.on(0, -70, 0.4)),
  sunAndCloud: draw =>
    draw.on(50, -44)(spiky(10, 74, 104, MANGO)) +
    draw(circle(50, -44, 68, SUN)) +
    smile(draw, 54, -62, 0.42) +
    cloud(draw.on(-24, 76, 0.86), 0),
  thunderCloud: draw => draw(path('M-30 10H44L18 66H54L-26 160L-6 96H-48Z', SUN)) + cloud(draw, -46, LILAC),
  raindrop: draw =>
    draw(
      path(whole('M0 -146C40 -70 106 -10 104 50C100 110 50 140 0 140'), SEA),
      stroke('M-70 20Q-60 -14 -36 -40', PAPER, 14),
    ) + laugh(draw, 0, 46, 0.6),
  holidaySun: draw =>
    draw(spiky(12, 104, 146, MANGO)) +
    draw(
      circle(0, 0, 100, BUTTER),
      rect(-100, -44, 200, 16, 0, INK),
      mirrored(rect(10, -44, 66, 50, 18, INK), rect(22, -32, 20, 12, 0, SKY)),
      path('M-44 30H44Q40 74 0 74Q-40 74 -44 30Z', CHERRY),
      rect(-40, 28, 80, 14, 0, PAPER),
    ),
  mountain: draw =>
    draw(path('M20 120L90 -40L150 120Z', GRAPE), path('M50 30L90 -50L130 30L106 16L90 34L74 16Z', PAPER)) +
    draw(path('M-150 120L-24 -130L104 120Z', LILAC), path('M-90 -14L-24 -140L44 -14L0 -36L-24 -10L-48 -36Z', PAPER)) +
    laugh(draw, -24, 44, 0.54),
  // ---------- plants ----------
  mapleLeaf: draw =>
    draw(rect(-9, 70, 18, 76, 0, BROWN)) +
    draw(
      path(whole('M0 -146L30 -92L60 -104L52 -30L96 -70L106 -44L142 -50L122 10L138 26L66 70L72 96L0 84'), RUST),
      ellipse(0, 10, 72, 62, MANGO),
    ) +
    laugh(draw, 0, 0, 0.54),
  clover: draw =>
    draw.flat(stroke('M0 40Q0 120 40 146', FIR, 18)) +
    times(4, i => draw.on(0, -10, 1, 45 + 90 * i)(heartAt(0, -70, 136, LEAF))) +
    draw(circle(0, -10, 56, LIME)) +
    smile(draw, 0, -18, 0.44),
  seedling: draw =>
    draw(rect(-9, -50, 18, 100, 0, LEAF)) +
    draw(
      path(
        'M0 -30C-90 -20 -124 -70 -120 -110C-50 -116 -4 -90 0 -30ZM0 -40C0 -110 60 -146 124 -136C124 -70 70 -36 0 -40Z',
        LIME,
      ),
      stroke('M0 -30L-80 -86M0 -40L84 -108', LEAF, 12),
    ) +
    pot(draw, MANGO),
  tulips: draw =>
    each(
      [
        [-76, -50, PINK],
        [76, -50, SUN],
        [0, -96, CHERRY],
      ],
      (x, y, fill) =>
        draw.flat(stroke(`M${x} ${y}L${x / 3} 40`, LEAF, 16)) +
        draw.on(x, y)(path(whole('M0 -46L18 -24L38 -44C46 10 30 32 0 32'), fill)),
    ) + pot(draw, SEA),
  waterLily: draw =>
    draw(ellipse(0, 84, 146, 40, LEAF)) +
    each(
      [
        [-72, PINK],
        [72, PINK],
        [-38, BLUSH],
        [38, BLUSH],
        [0, PINK],
      ],
      (turn, fill) => draw.on(0, 56, 1, turn)(path(whole('M0 -160C50 -110 50 -40 0 0'), fill)),
    ) +
    draw(ellipse(0, 30, 64, 52, BUTTER)) +
    smile(draw, 0, 22, 0.46),
  autumnTree: draw =>
    draw(path(whole('M0 0L56 0Q46 100 76 140L0 140'), CRUST)) +
    draw(
      puff(0, -66, 120, 62, 10, RUST),
      spots(SUN, -76, -60, 20, 0, -104, 20, 50, -44, 18),
      spots(CHERRY, -20, -48, 18, 78, -84, 18),
    ) +
    laugh(draw, 0, 54, 0.44) +
    draw(ellipse(-110, 70, 22, 14, SUN) + ellipse(112, 100, 22, 14, CHERRY)),
  island: draw =>
    draw(ellipse(0, 104, 140, 46, BUTTER)) +
    draw(strand(BROWN, [50, 80, 34], [60, 0], [20, -70, 26]), bands(-40, 70, 20, CRUST)) +
    draw(
      path(
        'M20 -84Q-50 -150 -110 -70Q-50 -84 -10 -70Q-70 -50 -66 4Q-20 -50 20 -54Q70 -50 100 4Q110 -56 56 -72Q100 -84 140 -70Q90 -150 20 -84Z',
        LEAF,
      ),
    ) +
    draw(spots(BARK, 4, -48, 16, 38, -46, 16)) +
    smile(draw, -40, 94, 0.42),
  // ---------- houses ----------
  lighthouse: draw =>
    draw(path('M30 -96L146 -146V-84L30 -72ZM-30 -96L-146 -84V-22L-30 -72Z', BUTTER)) +
    draw(rect(-34, -112, 68, 56, 0, SUN) + path('M-50 -110L0 -150L50 -110Z', CHERRY)) +
    draw(
      path('M-54 -54H54L78 140H-78Z', PAPER),
      rect(-90, -60, 180, 44, 0, CHERRY),
      rect(-90, 72, 180, 36, 0, CHERRY),
    ) +
    smile(draw, 0, 18, 0.46),
  windmill: draw =>
    draw(path('M-50 -50H50L80 150H-80Z', CREAM)) +
    draw(path('M-58 -40Q0 -140 58 -40Z', CHERRY)) +
    times(4, i => draw.on(0, -50, 1, 45 + 90 * i)(rect(-7, -140, 14, 140, 0, BROWN) + rect(6, -140, 36, 100, 0, SKY))) +
    draw(circle(0, -50, 16, SUN)) +
    smile(draw, 0, 84, 0.48),
  barn: draw =>
    draw(
      path(whole('M0 -124L84 -84L120 -10L120 136L0 136'), CHERRY),
      rect(-56, 36, 112, 110, 0, PAPER),
      rect(-42, 50, 84, 90, 0, CHERRY),
      stroke('M-44 48L44 136M44 48L-44 136', PAPER, 13),
    ) +
    draw.flat(stroke('M-132 -4L-90 -90L0 -132L90 -90L132 -4', SLATE, 24)) +
    smile(draw, 0, -40, 0.52),
  beehive: draw =>
    draw(rect(-130, 116, 260, 24, 10, BROWN)) +
    draw(
      each(
        [
          [44, -124],
          [80, -84],
          [104, -40],
          [114, 10],
          [120, 64],
        ],
        (wide, y) => rect(-wide, y, 2 * wide, 56, 28, SUN),
      ),
      each([-88, -44, 58], y => rect(-130, y, 260, 12, 0, CRUST)),
      rect(-26, 78, 52, 70, 26, BARK),
    ) +
    smile(draw, 0, 4, 0.52) +
    draw(bloomAt(-92, -84, 38, PINK)),
  toadstoolHouse: draw =>
    draw(rect(56, -140, 30, 70, 0, BROWN)) +
    draw(
      path(whole('M0 -10L76 -10Q104 80 90 140L0 140'), CREAM),
      rect(-50, 56, 54, 100, 26, LEAF),
      circle(48, 56, 26, BROWN),
      circle(48, 56, 15, SUN),
    ) +
    draw(
      path(whole('M0 -124C90 -124 146 -50 142 0Q70 16 0 16'), CHERRY),
      spots(PAPER, -84, -30, 22, -20, -80, 22, 20, -20, 18, 80, -46, 22),
    ),
  // ---------- toys and clothes ----------
  snowGlobe: draw =>
    draw(
      circle(0, -32, 118, SKY),
      rect(-120, 44, 240, 60, 0, ICE),
      spots(PAPER, -88, -30, 9, -74, 20, 9, -60, -86, 9, 60, -86, 9, 88, -30, 9, 74, 20, 9),
    ) +
    draw(circle(0, 26, 42, PAPER)) +
    draw(circle(0, -40, 46, PAPER)) +
    draw(rect(-26, -118, 52, 40, 4, GRAPE) + rect(-44, -88, 88, 16, 6, GRAPE)) +
    draw(rect(-40, -4, 80, 18, 8, CHERRY)) +
    smile(draw, 0, -46, 0.4, { nose: MANGO }) +
    draw(path('M-90 66H90L116 142H-116Z', GRAPE), starAt(0, 108, 30, SUN)),
  medal: draw =>
    draw(path('M-100 -146H-44L24 0H-30Z', SKY)) +
    draw(path('M100 -146H44L-24 0H30Z', CHERRY)) +
    draw(circle(0, 50, 94, SUN), starAt(0, 54, 84, BUTTER)) +
    smile(draw, 0, 50, 0.42),
  slippers: draw =>
    draw(rect(-146, 92, 292, 30, 12, SKY), bars(-130, 140, 20, ICE)) +
    draw(
      strand(BLUSH, [30, -30, 44], [10, -90], [-24, -112, 36]) +
        strand(BLUSH, [70, -30, 44], [76, -100], [50, -134, 36]),
    ) +
    draw(
      path('M-134 96C-140 40 -130 20 -120 6Q-66 40 -16 6Q10 -60 60 -56Q140 -40 134 96Z', BLUSH),
      rect(-140, 74, 280, 30, 0, PAPER),
    ) +
    draw(ellipse(-68, 6, 60, 26, PAPER), ellipse(-68, 8, 40, 13, GRAPE)) +
    smile(draw, 62, 4, 0.5, { nose: CHERRY }),
  toothbrushes: draw =>
    both(side => {
      const at = draw.on(0, 50, 1, side * 44);
      return (
        at(rect(side < 0 ? 6 : -38, -190, 32, 70, 4, PAPER)) + at(rect(-12, -196, 24, 200, 8, side < 0 ? CHERRY : LEAF))
      );
    }) +
    draw(path('M-70 20H70L60 142H-60Z', SUN), rect(-80, 20, 160, 20, 0, MANGO)) +
    laugh(draw, 0, 80, 0.48),
  jackInTheBox: draw =>
    draw.flat(stroke('M0 60L-26 44L26 24L0 0', SILVER, 16)) +
    draw(rect(-76, 56, 152, 94, 6, SKY), starAt(0, 106, 36, SUN)) +
    draw(puff(0, 4, 60, 10, 9, SUN)) +
    draw(circle(0, -52, 58, CREAM)) +
    draw(
      path('M-56 -80Q-70 -124 -104 -110Q-60 -170 0 -116Q60 -170 104 -110Q70 -124 56 -80Z', CHERRY),
      rect(0, -170, 120, 100, 0, LEAF),
    ) +
    draw(mirrored(circle(108, -104, 15, SUN))) +
    laugh(draw, 0, -52, 0.44),
  piggyBank: draw =>
    draw(circle(20, -104, 36, SUN), rect(13, -124, 14, 40, 0, MANGO)) +
    draw(
      each([-60, 44], x => rect(x, 90, 40, 46, 8, PINK)) +
        path('M-90 -30L-84 -96L-30 -56Z', PINK) +
        circle(132, 0, 16, PINK),
    ) +
    draw(ellipse(8, 22, 122, 90, BLUSH), rect(-14, -56, 70, 12, 0, INK), heartAt(66, 36, 60, CHERRY)) +
    draw(rect(-146, 0, 44, 58, 14, PINK)) +
    eye(draw.on(-66, -4, 0.46)) +
    draw.flat(stroke('M-84 62Q-60 78 -40 54', INK, 8)),
  guitar: draw =>
    draw(rect(-13, -170, 26, 150, 0, BROWN) + rect(-24, -196, 48, 46, 8, CHERRY) + rect(-38, -184, 76, 16, 0, CHERRY)) +
    draw(
      ellipse(0, -30, 72, 52, SUN) + ellipse(0, 80, 100, 72, SUN),
      circle(0, -22, 28, BARK),
      rect(-13, -90, 26, 50, 0, BROWN),
    ) +
    laugh(draw, 0, 66, 0.56),
  mittens: draw =>
    both(side => {
      const own = draw.on(side * 78, 0, 1, 0, side < 0);
      return (
        own(rect(-54, -110, 116, 180, 54, LILAC) + strand(LILAC, [50, 30, 44], [80, 10], [84, -20, 36])) +
        own(rect(-58, 60, 124, 50, 12, PAPER), bars(-40, 60, 18, CHERRY)) +
        smile(own, 4, -14, 0.42, { gap: 62 })
      );
    }),
  pencil: draw =>
    draw.on(0, 0, 1, 35)(
      path('M-62 -120Q-62 -150 -30 -150H30Q62 -150 62 -120V80L0 170L-62 80Z', SUN),
      rect(-70, -160, 140, 60, 0, PINK),
      rect(-70, -104, 140, 24, 0, SILVER),
      rect(-70, 80, 140, 100, 0, CREAM),
      rect(-70, 130, 140, 50, 0, SKY),
    ) + laugh(draw, 2, -12, 0.46),
  wateringCan: draw =>
    draw.flat(stroke('M90 -20C170 -40 170 90 90 80', LEAF, 20)) +
    draw(strand(MINT, [-30, 90, 36], [-80, 50], [-110, -20, 24]) + path('M-146 -20L-96 -66L-80 -6Z', MINT)) +
    draw(rect(-50, -50, 160, 176, 24, LAGOON), rect(-60, -60, 180, 34, 0, MINT)) +
    draw(bloomAt(10, -84, 36, PINK) + bloomAt(72, -76, 30, PAPER)) +
    laugh(draw, 30, 30, 0.52),
  magicLamp: draw =>
    draw(spots(LILAC, -120, -60, 16, -96, -96, 24) + starAt(-36, -116, 34, PINK)) +
    draw.flat(stroke('M90 10C170 -30 160 90 84 70', MANGO, 18)) +
    draw(path('M-146 -24Q-90 10 -50 -6H96C120 70 70 104 36 108L70 134H-40L-6 108C-80 100 -110 40 -146 -24Z', SUN)) +
    draw(path('M-30 -4Q24 -80 78 -4Z', MANGO) + circle(24, -52, 15, CHERRY)) +
    smile(draw, 20, 38, 0.5),
  carriage: draw =>
    draw(path(whole('M0 -146L18 -120L40 -138L32 -92L0 -92'), SUN)) +
    draw(ellipse(0, -4, 124, 96, PINK), rect(-52, -60, 104, 130, 46, PAPER), spots(ICE, -88, -14, 20, 88, -14, 20)) +
    both(side =>
      draw(circle(side * 86, 96, 44, SUN), circle(side * 86, 96, 28, PAPER), circle(side * 86, 96, 12, SUN)),
    ) +
    smile(draw, 0, -8, 0.44),
  nestingDoll: draw =>
    draw(
      path(whole('M0 -146C70 -146 84 -80 74 -30C116 30 110 100 76 140L0 140'), CHERRY),
      circle(0, -70, 56, SKIN),
      path('M-56 -92Q0 -150 56 -92Q20 -96 0 -112Q-20 -96 -56 -92Z', BROWN),
      ellipse(0, 70, 66, 62, BUTTER),
      bloomAt(0, 70, 42, SKY, PAPER),
    ) + smile(draw, 0, -70, 0.44),
  rollerSkate: draw =>
    draw(
      path('M-110 -130H20V-30Q130 -20 134 70H-110Z', PINK),
      rect(-120, -140, 150, 34, 0, PAPER),
      rect(-120, 50, 260, 24, 0, PAPER),
      circle(134, 50, 50, PAPER),
      stroke('M-6 -84H24M-6 -56H24', BUTTER, 13),
    ) +
    both(side => draw(circle(side * 66 + 6, 104, 34, SKY), circle(side * 66 + 6, 104, 14, BUTTER))) +
    laugh(draw, -30, -14, 0.5),
  telephone: draw =>
    wheels(draw.on(0, 24), 96) +
    draw(path(whole('M0 -60L70 -60Q110 -50 120 116L0 116'), SUN), circle(0, 36, 70, PAPER)) +
    draw(path(whole('M0 -130C90 -130 146 -110 146 -40L84 -40L76 -82L0 -86'), CHERRY)) +
    laugh(draw, 0, 22, 0.5),
  storybook: draw =>
    draw(rect(-96, 90, 200, 46, 14, PAPER)) +
    draw(rect(40, 100, 28, 56, 0, CHERRY)) +
    draw(rect(-110, -140, 220, 246, 16, SEA), rect(-110, -140, 30, 250, 0, GRAPE), starAt(14, -80, 46, BUTTER)) +
    laugh(draw, 14, 14, 0.56),
  sock: draw =>
    draw(
      path('M-30 -140H110V60Q110 140 30 140H-70C-140 140 -140 40 -70 40H-30Z', BUTTER),
      rect(-40, -150, 160, 40, 0, CHERRY) + rect(-40, -110, 160, 20, 0, PAPER),
      spots(SKY, -124, 90, 60, 116, 130, 62),
    ) + laugh(draw, 40, -34, 0.5),
  satchel: draw =>
    draw.flat(stroke('M-36 -100C-36 -156 36 -156 36 -100', SUN, 18)) +
    draw(mirrored(rect(90, 20, 40, 100, 14, SUN))) +
    draw(rect(-104, -110, 208, 250, 50, SKY)) +
    draw(rect(-66, 44, 132, 76, 14, CHERRY), rect(-70, 62, 140, 12, 0, PAPER)) +
    laugh(draw, 0, -40, 0.6),
  woollyHat: draw =>
    draw(puff(0, -104, 32, 32, 7, PAPER)) +
    draw(
      path('M-116 80C-130 -130 130 -130 116 80Z', MINT),
      stroke('M-120 -36' + 'l20 -16l20 16'.repeat(6), PAPER, 14),
    ) +
    draw(rect(-130, 70, 260, 60, 20, CHERRY), bars(-110, 110, 20, CORAL)) +
    smile(draw, 0, 10, 0.54),
  candle: draw =>
    draw(path(whole('M0 -150C50 -90 36 -62 0 -62'), MANGO), ellipse(0, -84, 13, 20, BUTTER)) +
    draw(rect(-64, -56, 128, 170, 10, CORAL), puff(0, -54, 64, 16, 8, PAPER)) +
    draw(puff(0, 120, 116, 14, 12, LEAF), spots(CHERRY, -80, 118, 13, 0, 124, 13, 80, 118, 13)) +
    smile(draw, 0, 26, 0.48),
  bauble: draw =>
    draw.flat(stroke('M-18 -110C-30 -160 30 -160 18 -110', SUN, 12)) +
    draw(rect(-30, -116, 60, 40, 6, SUN)) +
    draw(
      circle(0, 26, 114, CORAL),
      rect(-120, -90, 240, 60, 0, CHERRY),
      rect(-120, 86, 240, 60, 0, CHERRY),
      stroke('M-120 -30' + 'l20 -14l20 14'.repeat(6) + 'M-120 96' + 'l20 -14l20 14'.repeat(6), PAPER, 13),
    ) +
    laugh(draw, 0, 14, 0.58),
  wreath: draw =>
    draw.flat(
      times(12, i => circle(...polar(98, 30 * i), 38, i % 2 ? LEAF : FIR)),
      times(6, i => circle(...polar(100, 60 * i), 14, i % 2 ? SUN : CHERRY)),
    ) + draw(path(pair('M0 -104L70 -146V-70ZM0 -100L40 -40H10Z'), CHERRY) + circle(0, -106, 18, CHERRY)),
  firework: draw =>
    each(
      [
        [-100, -100, SUN],
        [116, 50, PINK],
        [-116, 10, LIME],
      ],
      (x, y, fill) => draw(starAt(x, y, 34, fill)),
    ) +
    draw.on(20, -10, 1, 14)(path('M-36 80L-50 140L-16 120L0 166L16 120L50 140L36 80Z', SUN)) +
    draw.on(
      20,
      -10,
      1,
      14,
    )(rect(-56, -60, 112, 146, 4, PAPER) + path('M-76 -56L0 -146L76 -56Z', CHERRY), rect(-60, 56, 120, 30, 0, SKY)) +
    laugh(draw, 20, -20, 0.44),
  cauldron: draw =>
    draw(spots(LIME, -50, -116, 20, 36, -126, 24)) +
    draw(puff(0, -62, 88, 20, 9, LIME)) +
    draw(ellipse(0, 40, 126, 92, STONE) + mirrored(rect(56, 110, 30, 34, 8, STONE))) +
    draw(rect(-116, -56, 232, 28, 14, SLATE)) +
    laugh(draw, 0, 30, 0.6),
  tooth: draw =>
    draw(path(whole('M0 -80C110 -150 140 -20 96 40C90 100 80 136 56 136C26 136 36 60 0 60'), PAPER)) +
    draw(path(whole('M0 -146L24 -116L52 -138L44 -84L0 -84'), SUN)) +
    laugh(draw, 0, -22, 0.6),
  // ---------- vehicles ----------
  dustcart: draw =>
    draw(
      path('M-140 80V-20L-100 -84H16V80Z', LEAF),
      stroke('M-90 10L-50 -50L-10 10Z', PAPER, 14),
      rect(-150, 40, 170, 16, 0, SUN),
    ) +
    cab(draw, MANGO) +
    wheels(draw),
  towTruck: draw => {
    const towed = draw.on(-88, 16, 1, -12);
    return (
      draw.flat(stroke('M-70 -100V-20', INK, 8)) +
      towed(path('M-64 36V4Q-64 -8 -48 -10L-34 -48H34L48 -10Q64 -8 64 6V36Z', CHERRY), rect(-30, -40, 60, 36, 4, ICE)) +
      both(side => wheel(towed, side * 36, 38, 19, SUN)) +
      draw(strand(MANGO, [50, 40, 22], [0, -20], [-70, -104, 22])) +
      draw(rect(0, 30, 90, 44, 4, SUN)) +
      draw(path('M66 -56H108Q126 -56 132 -14L148 0V74H66Z', SKY), rect(82, -40, 42, 42, 6, ICE)) +
      draw(rect(78, -78, 28, 24, 6, CHERRY)) +
      wheel(draw, 30, 80, 28) +
      wheel(draw, 112, 80, 28)
    );
  },
  monsterTruck: draw =>
    draw(
      path('M-136 -50H-60V-126H64L90 -50H136V30H-136Z', GRAPE),
      rect(-46, -112, 112, 84, 8, ICE),
      path('M136 -20L50 -14L84 0L40 14H136Z', SUN),
    ) +
    smile(draw, 10, -82, 0.4, { gap: 60 }) +
    both(side => wheel(draw, side * 80, 72, 60, SUN)),
  bulldozer: draw =>
    draw(
      path('M100 10H124Q120 80 152 124H100Z', SILVER) +
        rect(60, 56, 50, 20, 0, SLATE) +
        rect(36, -70, 20, 70, 0, SLATE),
    ) +
    draw(rect(-130, -110, 140, 170, 16, SUN) + rect(0, -16, 84, 80, 12, SUN), rect(-114, -92, 108, 86, 8, ICE)) +
    draw(rect(-144, 56, 230, 70, 35, SLATE), spots(SUN, -104, 91, 17, -30, 91, 17, 46, 91, 17)) +
    smile(draw, -60, -60, 0.42, { gap: 60 }),
  tram: draw =>
    draw.flat(stroke('M-140 -140H140M-10 -80L-44 -108L-10 -136', SLATE, 13)) +
    draw(
      rect(-140, -80, 280, 160, 30, CREAM),
      rect(-150, 16, 300, 80, 0, LEAF),
      each([-124, -76, -28], x => rect(x, -56, 36, 56, 6, SEA)),
      rect(22, -62, 130, 76, 8, ICE),
      circle(124, 44, 14, SUN),
    ) +
    draw(each([-96, -44, 44, 96], x => circle(x, 88, 22, SLATE))) +
    smile(draw, 78, -38, 0.4, { gap: 60 }),
  camper: draw =>
    draw(rect(-90, -116, 130, 30, 8, SUN)) +
    draw(
      rect(-140, -90, 280, 170, 46, PAPER),
      rect(-150, 14, 300, 80, 0, MINT),
      each([-116, -52], x => rect(x, -60, 50, 50, 8, SEA)),
      rect(20, -66, 130, 80, 8, ICE),
      bloomAt(0, 46, 26, PINK),
    ) +
    smile(draw, 76, -38, 0.4, { gap: 60 }) +
    wheels(draw),
  cableCar: draw =>
    draw.flat(stroke('M-140 -110L140 -146M0 -128V-60', SLATE, 14)) +
    draw(rect(-106, -70, 212, 206, 44, CHERRY), rect(-84, -40, 168, 104, 16, ICE), rect(-110, 86, 220, 18, 0, PAPER)) +
    laugh(draw, 0, -2, 0.54),
};
