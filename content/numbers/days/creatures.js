// Animals who come for one day only. Each is about 280 wide, round (0, 0).
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, CREAM } = require('../../look/pen');
const { steps, each, both, mirrored, pair, whole, puff } = require('../../look/pen');
const { eye } = require('../../look/cast');
const { SUN, BROWN, BARK, TAN, LIME, LILAC, SLATE, SILVER, CORAL, strand, spots } = require('../../look/shapes');
const { SEA, LAGOON } = require('../../pages/scenery');
const { CRUST, RUST, SKIN, GREY, STONE, smile, laugh, bloomAt, starAt, bands } = require('../drawings/shapes');
const hats = require('./hats');

const legs = (draw, fill, top, ...places) => draw(each(places, x => rect(x - 13, top, 26, 140 - top, 8, fill)));
const feet = (draw, fill, x = 46) => draw(mirrored(ellipse(x, 128, 30, 16, fill)));
const branch = (draw, y) => draw(rect(-140, y, 280, 20, 10, BROWN));

module.exports = {
  // ---------- far away ----------
  llama: draw =>
    legs(draw, CREAM, 80, -44, 0, 60, 100) +
    draw.on(-50, 0)(path(pair('M20 -110L40 -166L58 -100Z'), CREAM)) +
    draw(
      puff(30, 56, 96, 44, 11, PAPER) + rect(-88, -40, 76, 100, 20, PAPER),
      rect(10, 0, 76, 70, 0, CHERRY),
      rect(10, 36, 76, 14, 0, SUN),
      rect(-100, 4, 96, 16, 0, SKY),
    ) +
    draw(ellipse(-50, -66, 66, 56, PAPER)) +
    smile(draw, -50, -76, 0.46, { nose: PINK }),
  camel: draw =>
    legs(draw, CRUST, 60, -24, 14, 76, 114) +
    draw(
      ellipse(46, 44, 96, 46, CRUST) +
        ellipse(14, -6, 32, 50, CRUST) +
        ellipse(92, -6, 32, 50, CRUST) +
        strand(CRUST, [-20, 50, 60], [-90, 60], [-86, -50, 50]),
      rect(38, 0, 32, 70, 0, CHERRY),
      rect(38, 50, 32, 20, 0, SKY),
    ) +
    draw(
      ellipse(-86, -76, 60, 54, CRUST) + spots(CRUST, -136, -116, 16, -36, -116, 16),
      ellipse(-86, -40, 50, 24, CREAM),
    ) +
    smile(draw, -86, -88, 0.44, { mouthAt: 70 }),
  rhinoceros: draw =>
    legs(draw, STONE, 70, -4, 30, 84, 118) +
    draw(ellipse(56, 36, 88, 70, GREY)) +
    draw(path('M-146 0Q-150 -60 -124 -96Q-116 -40 -94 -6ZM-90 -10L-78 -56L-56 -20Z', BUTTER)) +
    draw(
      path('M-146 30C-150 -10 -110 -10 -80 -20C-60 -80 40 -76 36 10C30 76 -140 90 -146 30Z', SILVER) +
        ellipse(14, -70, 18, 30, SILVER),
      ellipse(14, -70, 8, 18, BLUSH),
      stroke('M-120 44Q-90 62 -66 40', INK, 8),
      ellipse(-4, 20, 16, 10, BLUSH),
    ) +
    eye(draw.on(-26, -10, 0.46)),
  crocodile: draw =>
    draw(path('M40 20L84 0L76 46L112 44L92 84Z', SUN)) +
    draw(
      strand(LEAF, [30, 100, 70], [140, 140], [140, 50, 16]) +
        ellipse(14, 66, 62, 70, LEAF) +
        rect(-50, 116, 110, 24, 10, LEAF),
      ellipse(-10, 74, 34, 50, BUTTER),
    ) +
    draw(
      spots(LEAF, -32, -106, 32, 26, -106, 32) +
        rect(-60, -106, 124, 116, 44, LEAF) +
        rect(-156, -66, 170, 76, 34, LEAF) +
        circle(-130, -66, 20, LEAF),
      path('M-160 -28H-20L0 -44Q0 -2 -50 -2H-160Z', CHERRY),
      steps(-140, -40, 40, x => rect(x, -30, 20, 18, 0, PAPER)),
    ) +
    smile(draw, -3, -102, 0.46, { gap: 60, mouthAt: false }),
  chameleon: draw =>
    branch(draw, 76) +
    draw.flat(stroke('M80 20C160 30 150 140 96 140C56 140 60 104 92 108', LIME, 24)) +
    draw(
      path('M-60 -20C-30 -110 120 -90 116 50H-40Z', LIME) +
        rect(-30, 40, 24, 44, 6, LIME) +
        rect(50, 40, 24, 44, 6, LIME),
      rect(10, -100, 22, 140, 0, MINT),
      rect(54, -100, 22, 140, 0, PINK),
    ) +
    draw(
      path('M-146 10C-140 -50 -90 -80 -30 -96C0 -40 0 40 -60 46Q-130 50 -146 10Z', LIME),
      circle(-66, -26, 28, PAPER),
      stroke('M-146 12Q-100 32 -66 20', INK, 8),
    ) +
    eye(draw.on(-68, -26, 0.46)),
  redPanda: draw =>
    draw(strand(RUST, [30, 110, 50], [140, 130], [124, 10, 56]), stroke('M80 80L100 150M100 56L170 76', CREAM, 18)) +
    draw(ellipse(-10, 80, 58, 54, RUST), ellipse(-10, 90, 30, 40, CREAM)) +
    feet(draw.on(-10, 0), BARK) +
    draw.on(-10, 0)(path(pair('M30 -100L92 -140L98 -60Z'), PAPER)) +
    draw.on(-10, 0)(
      ellipse(0, -36, 102, 78, RUST),
      path(whole('M0 -26Q10 -70 50 -68Q90 -60 96 10L60 50L0 50'), PAPER),
    ) +
    smile(draw, -10, -40, 0.56, { nose: INK }),
  ostrich: draw =>
    draw(each([10, 56], x => rect(x, 60, 16, 80, 0, CORAL) + rect(x - 20, 126, 36, 16, 0, CORAL))) +
    draw(puff(112, -6, 24, 30, 6, PAPER)) +
    draw(rect(-66, -70, 30, 110, 10, BLUSH)) +
    draw(puff(30, 34, 84, 44, 10, SLATE), ellipse(46, 34, 46, 22, PAPER)) +
    draw(circle(-52, -100, 54, BLUSH)) +
    smile(draw, -52, -112, 0.42, { beak: MANGO }),
  gorilla: draw =>
    draw(ellipse(0, 60, 84, 78, SLATE), ellipse(0, 76, 44, 48, SILVER)) +
    both(side =>
      draw(
        strand(SLATE, [side * 70, 10, 64], [side * 126, 50], [side * 108, 116, 56]),
        rect(-150, 112, 300, 40, 0, SILVER),
      ),
    ) +
    draw(
      path(whole('M0 -140C50 -140 84 -80 84 -40C84 10 50 30 0 30'), SLATE) + mirrored(circle(86, -50, 18, SLATE)),
      spots(SILVER, -28, -62, 36, 28, -62, 36) + ellipse(0, -14, 62, 38, SILVER),
    ) +
    laugh(draw, 0, -60, 0.48, { mouthAt: 66, mouthSize: 1.4 }) +
    draw(bloomAt(58, -114, 28, PINK)),
  sloth: draw =>
    branch(draw, -126) +
    draw(mirrored(strand(BROWN, [56, 30, 44], [120, -20], [96, -116, 36]))) +
    draw(ellipse(0, 76, 62, 58, BROWN) + mirrored(ellipse(52, 126, 26, 20, BROWN)), ellipse(0, 84, 34, 38, TAN)) +
    draw(ellipse(0, -26, 82, 68, BROWN), ellipse(0, -20, 68, 50, CREAM), stroke(pair('M32 -32L68 -16'), CRUST, 34)) +
    smile(draw, 0, -32, 0.5, { nose: INK }),
  // ---------- in woods and fields ----------
  squirrel: draw =>
    draw(strand(MANGO, [30, 110, 56], [130, 110], [96, -10, 84], [70, -110], [136, -84, 50])) +
    draw(ellipse(-34, 76, 62, 62, RUST) + ellipse(-34, 130, 76, 14, RUST), ellipse(-34, 80, 36, 44, CREAM)) +
    draw.on(-40, 0)(
      path(pair('M20 -90L54 -146L68 -70Z'), RUST) + ellipse(0, -38, 76, 64, RUST),
      ellipse(0, -14, 66, 48, CREAM),
    ) +
    smile(draw, -40, -36, 0.5, { nose: INK }) +
    draw(ellipse(-40, 86, 24, 30, SUN)) +
    draw(rect(-68, 54, 56, 22, 10, BARK)),
  mole: draw =>
    draw(rect(-80, -100, 160, 200, 78, STONE), ellipse(0, 70, 46, 40, SILVER)) +
    draw(path(whole('M0 -140C50 -140 70 -110 72 -86L96 -86L96 -68L0 -68'), SUN), rect(-20, -124, 40, 32, 8, PAPER)) +
    smile(draw, 0, -34, 0.54, { nose: CHERRY }) +
    draw(puff(0, 104, 130, 30, 11, BROWN)) +
    draw(mirrored(ellipse(76, 62, 28, 20, BLUSH))),
  beaver: draw =>
    draw.on(92, 70, 1, 40)(ellipse(0, 0, 36, 70, BARK)) +
    draw(ellipse(-10, 74, 72, 64, BROWN), ellipse(-10, 84, 44, 50, TAN)) +
    draw(ellipse(-10, -46, 88, 74, BROWN) + spots(BROWN, -78, -104, 20, 58, -104, 20), ellipse(-10, -34, 70, 52, TAN)) +
    smile(draw, -10, -62, 0.54, { nose: INK }) +
    draw.flat(rect(-28, -12, 36, 26, 0, PAPER)) +
    draw(rect(-126, 62, 200, 34, 14, CRUST) + rect(-110, 40, 16, 30, 0, CRUST)) +
    draw(ellipse(-116, 28, 22, 16, LEAF)),
  otter: draw =>
    draw(strand(BROWN, [30, 116, 44], [120, 140], [130, 70, 20])) +
    draw(ellipse(0, 64, 62, 76, BROWN) + mirrored(ellipse(46, 132, 28, 14, BROWN))) +
    draw(ellipse(0, -62, 84, 66, BROWN) + mirrored(circle(76, -102, 17, BROWN)), ellipse(0, -44, 74, 50, CREAM)) +
    smile(draw, 0, -66, 0.52, { nose: INK }) +
    draw(starAt(0, 66, 52, SUN)) +
    draw(mirrored(circle(56, 66, 17, BARK))),
  moose: draw =>
    draw(path(pair('M30 -60L60 -140L76 -106L96 -146L108 -104L142 -130Q146 -56 50 -44Z'), BUTTER)) +
    draw(rect(-56, 60, 112, 80, 24, BROWN), rect(-60, 84, 120, 24, 0, CHERRY)) +
    draw(ellipse(0, -20, 66, 64, BROWN) + path(pair('M56 -36Q100 -50 112 -22Q90 0 56 -8Z'), BROWN)) +
    draw(ellipse(0, 42, 76, 46, TAN)) +
    smile(draw, 0, -30, 0.5, { nostrils: [44, 110, INK], mouthAt: 150, mouthSize: 1.4 }),
  bat: draw =>
    draw(path(pair('M40 -10Q90 -70 150 -60Q136 -10 152 44Q118 20 104 66Q76 40 50 84Z'), GRAPE)) +
    draw(
      path(pair('M16 -60L60 -116L68 -30Z'), LILAC) +
        ellipse(0, 10, 70, 84, LILAC) +
        mirrored(rect(14, 84, 20, 26, 6, LILAC)),
      ellipse(0, 74, 36, 30, BLUSH),
    ) +
    laugh(draw, 0, -12, 0.5),
  spider: draw =>
    draw.flat(
      stroke('M0 -150V-60', INK, 8),
      stroke(pair('M60 -20Q110 -90 140 -30M70 10Q126 -20 142 40M70 40Q120 40 124 100M50 70Q84 90 80 134'), GRAPE, 16),
    ) +
    draw(circle(0, 14, 82, LILAC), rect(-90, -80, 180, 40, 0, SUN)) +
    laugh(draw, 0, 6, 0.56),
  dragonfly: draw =>
    draw(
      path(
        pair('M10 0C60 -60 150 -50 146 -14C140 16 60 14 10 14ZM10 24C70 20 136 40 124 72C104 96 50 60 10 40Z'),
        LAGOON,
      ),
      spots(PAPER, -104, -18, 13, 104, -18, 13),
    ) +
    draw(rect(-18, -20, 36, 166, 18, SKY), bands(30, 130, 18, GRAPE)) +
    draw(ellipse(0, -78, 66, 56, PINK)) +
    smile(draw, 0, -84, 0.46),
  appleWorm: draw =>
    draw(rect(-56, -60, 14, 50, 0, BARK) + ellipse(-84, -52, 30, 16, LEAF)) +
    draw(
      path('M-50 -20C-150 -60 -160 150 -50 134C60 150 56 -60 -50 -20Z', CHERRY),
      circle(-14, 60, 30, BARK),
      stroke('M-104 40Q-102 14 -84 10', BLUSH, 14),
    ) +
    draw(strand(LIME, [-14, 60, 40], [90, 80], [80, -30, 40]), stroke('M36 30V100M50 14H120', SUN, 14)) +
    draw(circle(76, -66, 60, LIME)) +
    laugh(draw, 76, -74, 0.44),
  skunk: draw =>
    draw(
      strand(SLATE, [30, 110, 56], [136, 110], [104, -20, 84], [90, -110], [50, -112, 56]),
      stroke('M80 116Q130 80 106 -20Q96 -96 40 -116', PAPER, 30),
    ) +
    draw(ellipse(-44, 84, 58, 56, SLATE), ellipse(-44, 92, 32, 42, PAPER)) +
    draw.on(-50, 0)(
      ellipse(0, -16, 78, 66, SLATE) + mirrored(circle(58, -72, 22, SLATE)),
      ellipse(0, 6, 66, 48, PAPER),
      rect(-11, -90, 22, 70, 0, PAPER),
    ) +
    smile(draw, -50, -10, 0.48, { nose: PINK }) +
    draw(bloomAt(-112, 86, 32, PINK)),
  poodle: draw =>
    draw(puff(104, 50, 22, 22, 6, PINK) + rect(40, 76, 60, 14, 6, BLUSH)) +
    draw(ellipse(0, 84, 52, 54, BLUSH)) +
    draw(mirrored(puff(44, 124, 24, 14, 6, PINK))) +
    draw(ellipse(0, -28, 68, 62, CREAM)) +
    draw(puff(0, -102, 50, 24, 7, PINK) + mirrored(puff(92, -10, 24, 46, 7, PINK))) +
    draw(rect(-46, 34, 92, 20, 8, SKY)) +
    smile(draw, 0, -36, 0.5, { nose: INK }),
  // ---------- birds ----------
  robin: draw =>
    branch(draw, 116) +
    draw(strand(BARK, [60, 50, 50], [110, 30], [134, -10, 30])) +
    draw(circle(-10, 20, 98, BROWN), ellipse(-20, 20, 72, 74, '#FF7A5C'), ellipse(-20, 110, 70, 40, PAPER)) +
    hats.bobble(LEAF)(draw.on(-10, -20, 0.46)) +
    smile(draw, -20, -6, 0.54, { beak: SUN }),
  puffin: draw =>
    feet(draw, MANGO, 30) +
    draw(
      ellipse(10, 46, 76, 80, SLATE) + circle(0, -64, 68, SLATE),
      ellipse(-10, 64, 50, 62, PAPER),
      circle(-12, -58, 48, PAPER),
    ) +
    draw(
      path('M-46 -100Q-110 -96 -130 -50Q-100 -14 -46 -20Z', MANGO),
      rect(-66, -110, 22, 100, 0, SUN),
      rect(-140, -110, 36, 100, 0, CHERRY),
    ) +
    eye(draw.on(-10, -66, 0.46)),
  pelican: draw =>
    draw(
      ellipse(50, 76, 92, 54, PAPER) +
        path('M110 60L156 20L140 90Z', PAPER) +
        strand(PAPER, [30, -70, 50], [60, -10], [10, 60, 56]) +
        circle(24, -84, 48, PAPER),
    ) +
    draw(ellipse(70, 76, 50, 28, ICE)) +
    draw(path('M-146 -70L-4 -66C0 20 -100 30 -146 -70Z', SUN)) +
    draw(path('M-150 -62Q-140 -84 -10 -92V-58Z', MANGO)) +
    eye(draw.on(24, -92, 0.44)),
  turkey: draw =>
    [CHERRY, SUN, LEAF, CHERRY, LEAF, SUN, CHERRY]
      .map((fill, i) => draw.on(0, 30, 1, 30 * i - 90)(ellipse(0, -104, 32, 56, fill)))
      .join('') +
    feet(draw, SUN, 36) +
    draw(ellipse(0, 66, 76, 60, BROWN)) +
    draw(circle(0, -10, 60, CREAM)) +
    draw(ellipse(0, 46, 12, 20, CHERRY)) +
    smile(draw, 0, -22, 0.46, { beak: MANGO }),
  goose: draw =>
    feet(draw, MANGO, 36) +
    draw(path('M-80 -96L-140 -78L-80 -58Z', MANGO)) +
    draw(
      path('M-80 50C-70 0 60 30 140 -10C146 80 90 118 10 118C-50 118 -84 96 -80 50Z', PAPER) +
        rect(-72, -70, 52, 130, 20, PAPER) +
        circle(-48, -84, 46, PAPER),
      rect(-90, -24, 90, 24, 0, SKY),
    ) +
    draw(ellipse(40, 60, 52, 28, SILVER)) +
    draw(path('M-30 -14L20 -40V6Z', SKY)) +
    eye(draw.on(-54, -92, 0.44)),
  snowyOwl: draw =>
    branch(draw, 116) +
    draw(
      path(whole('M0 -106Q46 -106 66 -116L106 -146Q124 -92 110 -46C134 70 92 124 0 124'), PAPER),
      mirrored(circle(52, -40, 50, ICE)),
      spots(GREY, -50, 44, 11, 0, 36, 11, 50, 44, 11, -26, 76, 11, 26, 76, 11),
    ) +
    smile(draw, 0, -44, 0.66, { beak: MANGO }),
  eagle: draw =>
    feet(draw, SUN, 32) +
    draw(path(pair('M40 30Q90 -50 150 -70Q156 -20 134 -4Q140 30 112 36Q110 72 50 84Z'), BROWN)) +
    draw(ellipse(0, 56, 60, 68, BARK)) +
    draw(path(whole('M0 -120C60 -120 72 -60 66 20L42 4L22 34L0 12'), PAPER)) +
    smile(draw, 0, -62, 0.5, { beak: SUN }),
  // ---------- in the water ----------
  orca: draw =>
    draw(path('M-20 -60Q10 -130 44 -130Q36 -90 54 -40ZM96 20L116 -56L150 -66Q146 -10 128 20L152 70L110 56Z', SLATE)) +
    draw(
      path('M-146 10C-140 -100 50 -100 124 14C70 110 -140 110 -146 10Z', SLATE),
      path('M-150 14Q-70 50 -30 24Q20 70 70 30L90 110H-150Z', PAPER),
      circle(-70, -16, 26, PAPER),
      ellipse(-6, -30, 26, 14, PAPER),
      stroke('M-116 44Q-84 68 -56 50', INK, 8),
    ) +
    draw(path('M0 56Q6 112 52 118Q52 76 40 46Z', SLATE)) +
    eye(draw.on(-72, -16, 0.44)),
  ray: draw =>
    draw.flat(stroke('M0 50Q-10 130 60 130', GRAPE, 16)) +
    draw(
      path(whole('M0 -110C60 -110 80 -60 152 -30Q100 30 0 76'), LILAC),
      spots(PAPER, -92, -26, 12, 92, -26, 12, 0, 40, 12),
    ) +
    laugh(draw, 0, -48, 0.56),
  squid: draw =>
    draw.flat(stroke(pair('M16 50V140M46 50Q50 110 74 130M56 44Q120 90 126 20'), CORAL, 20)) +
    draw(path(whole('M0 -150L92 -66L0 -66'), CHERRY)) +
    draw(
      path(whole('M0 -140C50 -100 72 -40 70 30Q66 66 0 66'), CORAL),
      spots(BLUSH, 0, -90, 12, -22, -58, 12, 24, -60, 12),
    ) +
    laugh(draw, 0, 0, 0.5),
  hermitCrab: draw =>
    draw.flat(stroke('M-40 90L-30 134M0 90L16 134M-80 90L-76 134', CHERRY, 18)) +
    draw(
      path('M-50 -30L120 -130Q170 20 70 104H0Z', BUTTER),
      stroke('M0 -70Q90 -30 100 100M60 -110Q124 -70 140 0', PINK, 20),
    ) +
    draw(ellipse(-44, 44, 72, 58, CORAL)) +
    draw(path('M-110 50C-170 40 -160 -30 -136 -36L-128 0L-108 -30C-86 -10 -90 30 -110 50Z', CHERRY)) +
    laugh(draw, -40, 34, 0.46),
  axolotl: draw =>
    draw(strand(PINK, [20, 110, 44], [110, 140], [124, 66, 24])) +
    draw(
      ellipse(0, 76, 52, 58, BLUSH) + mirrored(ellipse(62, 62, 28, 14, BLUSH), ellipse(40, 130, 26, 14, BLUSH)),
      ellipse(0, 88, 28, 34, PAPER),
    ) +
    draw.flat(stroke(pair('M70 -80L112 -124M90 -50L140 -66M90 -16L136 4'), PINK, 24)) +
    draw(ellipse(0, -34, 100, 74, BLUSH)) +
    laugh(draw, 0, -40, 0.6, { gap: 80 }),
  bowlFish: draw =>
    draw(
      circle(0, 6, 130, ICE),
      rect(-140, -70, 280, 220, 0, SEA),
      rect(-140, 104, 280, 40, 0, BUTTER),
      stroke('M-84 110q-16 -24 0 -44', LEAF, 16),
    ) +
    draw(rect(-84, -128, 168, 26, 12, PAPER)) +
    draw(ellipse(-14, 18, 66, 52, MANGO) + path('M20 18L96 -26V62Z', MANGO), rect(60, -40, 60, 120, 0, CHERRY)) +
    smile(draw, -20, 8, 0.42, { gap: 60 }),
  lobster: draw =>
    draw(path('M0 100L56 146H-56Z', CHERRY)) +
    draw.flat(stroke(pair('M40 -10Q104 0 104 -60M36 36L84 56M30 66L70 92'), CHERRY, 18)) +
    draw(path(pair('M104 -40C50 -60 66 -140 90 -146L104 -100L120 -146C150 -130 156 -60 104 -40Z'), CHERRY)) +
    draw(rect(-34, 20, 68, 96, 26, CORAL), bands(52, 110, 16, CHERRY)) +
    draw(ellipse(0, -14, 60, 58, CORAL)) +
    laugh(draw, 0, -24, 0.46),
  lanternFish: draw =>
    draw.flat(stroke('M10 -60Q-10 -160 -90 -116', MINT, 14)) +
    draw(circle(-104, -98, 28, BUTTER)) +
    draw(path('M80 30L146 -30Q130 30 146 96Z', PINK)) +
    draw(ellipse(-6, 34, 108, 96, MINT), ellipse(-20, 130, 100, 44, LAGOON), spots(LAGOON, 60, -10, 11, 74, 30, 11)) +
    laugh(draw, -28, 18, 0.58),
  // ---------- in tales ----------
  wingedPony: draw =>
    legs(draw, BLUSH, 80, -20, 16, 62, 98) +
    draw(strand(GRAPE, [110, 40, 30], [160, 40], [140, 116, 26])) +
    draw(ellipse(40, 60, 84, 44, BLUSH)) +
    draw(path('M20 44C10 -30 70 -80 130 -84Q134 -46 112 -36Q120 -4 94 4Q90 44 20 44Z', PAPER)) +
    draw(spots(GRAPE, -4, -70, 30, 8, -26, 26)) +
    draw.on(-62, 0)(
      path(pair('M20 -80L50 -128L60 -60Z'), BLUSH) + ellipse(0, -16, 66, 76, BLUSH),
      ellipse(0, 36, 66, 40, PAPER),
      puff(0, -86, 36, 14, 6, GRAPE),
    ) +
    smile(draw, -62, -32, 0.5, { mouthAt: 90, mouthSize: 1.3 }),
  robotDog: draw =>
    legs(draw, SLATE, 80, 0, 90) +
    draw.flat(stroke('M100 30L128 -20M-56 -90V-126', SLATE, 14)) +
    draw(spots(CHERRY, 130, -28, 18, -56, -132, 16)) +
    draw(rect(-30, 14, 146, 84, 16, SKY), spots(SUN, 30, 56, 14, 76, 56, 14)) +
    draw(rect(-126, -96, 140, 120, 22, ICE)) +
    draw.on(-56, 0)(mirrored(rect(64, -100, 32, 90, 14, MANGO))) +
    laugh(draw, -56, -52, 0.5, { nose: INK }),
  yeti: draw =>
    feet(draw, SKY, 52) +
    draw(path(pair('M40 -110L78 -148L84 -84Z'), BUTTER)) +
    draw(
      puff(0, 4, 92, 116, 14, PAPER) + mirrored(strand(PAPER, [70, 30, 54], [130, 20], [126, -34, 44])),
      rect(-66, -78, 132, 96, 40, SEA),
    ) +
    laugh(draw, 0, -42, 0.52),
  gnome: draw =>
    feet(draw, BARK, 40) +
    draw(ellipse(0, 80, 84, 50, SKY)) +
    draw(path(whole('M0 -40L76 -40C96 50 50 90 0 124'), PAPER), ellipse(0, 0, 60, 56, SKIN)) +
    draw(path(whole('M0 -170L80 -50L80 -34L0 -34'), CHERRY), spots(PAPER, -24, -64, 11, 12, -100, 11, 36, -60, 11)) +
    smile(draw, 0, -6, 0.44),
  santa: draw =>
    draw(rect(-110, 70, 220, 70, 34, CHERRY)) +
    draw(puff(0, 26, 92, 84, 11, PAPER), ellipse(0, -10, 72, 52, SKIN)) +
    hats.pointed(CHERRY)(draw.on(0, -14, 0.58)) +
    laugh(draw, 0, -18, 0.52, { mouthAt: 50 }),
  gingerbread: draw =>
    draw(
      circle(0, -70, 70, CRUST) +
        rect(-124, -4, 248, 56, 28, CRUST) +
        both(side => strand(CRUST, [side * 10, 30, 80], [side * 36, 80], [side * 58, 118, 56])),
      stroke(pair('M92 -10V60M24 122L84 88'), PAPER, 14),
      spots(CHERRY, 0, 26, 12),
      spots(LEAF, 0, 62, 12),
    ) + laugh(draw, 0, -78, 0.5),
  scarecrow: draw =>
    draw(rect(-10, 90, 20, 56, 0, BROWN) + mirrored(path('M100 30L146 14L136 44L146 74L100 60Z', SUN))) +
    draw(rect(-110, 24, 220, 42, 6, SKY) + rect(-50, 24, 100, 90, 8, SKY), rect(6, 70, 28, 26, 0, CHERRY)) +
    draw(circle(0, -34, 62, CREAM)) +
    hats.brimmed(MANGO, CHERRY)(draw.on(0, -44, 0.46)) +
    smile(draw, 0, -36, 0.46),
};
