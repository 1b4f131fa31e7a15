// The cream music room, with a little stage on which the princess dances.
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../../look/parts');
const {
  CHERRY,
  PINK,
  BLUSH,
  MANGO,
  BUTTER,
  LEAF,
  MINT,
  SKY,
  GRAPE,
  CREAM,
  times,
  steps,
  each,
  both,
  mirrored,
  polar,
  pair,
  whole,
  put,
  motif,
  gleam,
} = require('../../../look/pen');
const { DRESSES, bow } = require('../../../look/wardrobe');
const { tones, room, rug, curtain } = require('../../../look/indoors');
const { off, fromRight, centred, standingOn, box } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, BROWN, BARK, TAN, SLATE, strand, spots, mirror, turned, bird } = require('../../../look/shapes');
const { GOLD, soft, alcove, smile, gem, princess, portrait, hung, middleOf } = require('./common');

const HONEY = '#F2BE52';

const NOTE = 'M0 0A17 13 -20 1 1 -4 -14V-70Q0 -78 6 -70Q34 -56 28 -30Q18 -48 6 -48V0Z';
const violin = draw =>
  draw.cord('M84 -250L70 0', BARK, 7) +
  draw.small(mirrored(rect(8, -276, 24, 11, 5, SUN))) +
  draw(rect(-11, -280, 22, 130, 6, BARK) + circle(0, -290, 17, BARK)) +
  draw(
    path(whole('M0 -186C50 -186 62 -146 46 -126Q30 -108 52 -90C80 -50 56 0 0 0'), MANGO),
    stroke(pair('M30 -92q-10 10 -2 22t-2 22'), BARK, 5),
    gleam('M-38 -150Q-34 -168 -18 -172'),
  ) +
  draw.small(path('M-10 -250H10L14 -104H-14Z', SLATE), path('M-14 -52H14L7 -12H-7Z', SLATE)) +
  draw.flat(stroke(pair('M4 -250L6 -50'), PAPER, 2), stroke('M-14 -72H14', CREAM, 6));
const trumpet = turned(
  -8,
  draw =>
    draw.cord('M0 -130V-60M0 -210C-60 -210 -56 -170 -56 -160V-130C-56 -90 0 -90 0 -110', SUN, 12) +
    each([-186, -160, -134], y =>
      draw.small(rect(-30, y - 6, 60, 12, 4, BUTTER), rect(28, y - 10, 12, 20, 5, CHERRY)),
    ) +
    draw(path(whole('M0 -290L20 -290L8 -266L9 -110Q14 -40 62 -12L0 -12'), SUN), gleam('M-12 -70Q-18 -44 -34 -28', 5)) +
    draw(ellipse(0, -10, 64, 15, BUTTER), ellipse(0, -8, 44, 8, GOLD)),
);
const bells = draw =>
  both(side => {
    const bell = draw.on(side * 30, -110, 1, side * -24);
    return (
      gem(bell, 0, 112, 14, MANGO) +
      bell(path(whole('M0 10C44 10 38 70 56 94Q58 106 44 106L0 106'), SUN), stroke('M-60 88H60', GOLD, 7)) +
      smile(bell, 0, 52, 0.22, side < 0 ? 'laughing' : 'calm')
    );
  }) + draw.small(bow(0, -112, 116, CHERRY));
const tambourine = draw =>
  draw(circle(0, 0, 74, PINK)) +
  draw.small(circle(0, 0, 54, CREAM)) +
  times(6, i => gem(draw, ...polar(74, i * 60), 15, SUN)) +
  smile(draw, 0, -8, 0.3);
const xylophone = draw =>
  draw.cord('M-100 -40L100 -26M-100 40L100 26', BROWN, 10) +
  [CHERRY, MANGO, SUN, LEAF, SKY]
    .map((fill, i) =>
      draw(
        rect(-94 + i * 39, -66 + i * 6, 32, 132 - i * 12, 10, fill),
        spots(PAPER, -78 + i * 39, -39 + i * 3, 4, -78 + i * 39, 39 - i * 3, 4),
      ),
    )
    .join('');
const gramophone = draw =>
  draw.cord(pair('M40 -110L52 -6'), BROWN, 14) +
  draw(
    path('M38 -176C30 -230 10 -262 -58 -268L6 -388C20 -330 70 -290 62 -176Z', SUN),
    stroke('M44 -230Q30 -290 -14 -316', GOLD, 5),
  ) +
  draw.on(-28, -330, 1, 28)(ellipse(0, 0, 30, 70, BUTTER), ellipse(4, 0, 17, 54, GOLD)) +
  draw(ellipse(-12, -184, 48, 11, SLATE), ellipse(-12, -186, 14, 4, CHERRY)) +
  draw(rect(-66, -178, 132, 78, 14, MINT)) +
  smile(draw, 0, -146, 0.28, 'calm');
const harp = draw =>
  draw.cord(
    times(5, i => `M${-40 + i * 24} ${-290 + [0, 8, 26, 40, 40][i]}V${-40 - i * 44}`),
    PAPER,
    3,
  ) +
  draw(strand(GOLD, [-44, -30, 40], [30, -130], [80, -250, 22])) +
  draw.cord('M-68 -300C-10 -330 0 -230 82 -256', SUN, 24) +
  draw(rect(-80, -310, 26, 300, 12, SUN), gleam('M-70 -270V-200', 5)) +
  draw(rect(-92, -24, 110, 24, 11, GRAPE)) +
  draw.small(motif(HEART, -67, -324, 52, CHERRY));
const singer = draw =>
  mirror(bird(CHERRY, BLUSH, 'laughing'))(draw) + draw.on(126, -50, 0.9, 10).small(path(NOTE, GRAPE));
// Low, so that whoever dances on it falls no further than from a step
const stage = draw =>
  draw(
    path('M-118 -60H118V-4Q0 16 -118 -4Z', GRAPE),
    steps(-96, 96, 48, x => path(`M${x - 24} -70h48v26a24 22 0 0 1 -48 0Z`, PINK)),
  ) +
  draw.small(steps(-72, 72, 48, x => circle(x, -40, 8, SUN))) +
  draw(rect(-132, -78, 264, 24, 12, CREAM));
const drum = draw =>
  both(side => draw.cord(`M${side * 8} -130L${side * 54} -186`, TAN, 8) + gem(draw, side * 56, -190, 13, PAPER)) +
  draw(
    path('M-70 -110H70V-20Q0 16 -70 -20Z', CHERRY),
    stroke('M-70 -96L-36 -18L0 -84L36 -18L70 -96', PAPER, 6),
    stroke('M-70 -22Q0 12 70 -22', SUN, 20),
  ) +
  draw(ellipse(0, -110, 72, 25, SUN), ellipse(0, -112, 58, 16, CREAM));
const maracas = draw =>
  both(side => {
    const rattle = draw.on(side * -14, 0, 1, side * 17);
    return (
      rattle(rect(-9, -110, 18, 110, 9, TAN)) +
      rattle(
        ellipse(0, -144, 37, 48, side < 0 ? LEAF : SKY),
        stroke('M-40 -140l13 -12l14 12l13 -12l14 12l13 -12l14 12', BUTTER, 8),
        gleam('M-22 -166q4 -12 14 -16', 5),
      )
    );
  });
const dancer = princess({
  wear: DRESSES.tutu,
  mood: 'giggle',
  tilt: -8,
  arms: [116, 96],
  legs: [0, 44],
  ears: [40, 64],
});

const panel =
  soft(HONEY, rect(2, 2, 534, 312, 40, PAPER), rect(20, 20, 498, 276, 26, tones(SKY).light)) +
  stroke(
    times(5, i => `M22 ${116 + i * 24}C150 ${50 + i * 24} 380 ${190 + i * 24} 516 ${116 + i * 24}`),
    tones(SKY).soft,
    4,
  ) +
  each(
    [
      [226, 170, PINK],
      [284, 216, GRAPE],
      [336, 176, MINT],
    ],
    (x, y, main) => put(x, y, 0.9, 0, path(NOTE, tones(main).deep)),
  );
const stand =
  soft(HONEY, rect(2, 2, 164, 220, 18, PAPER)) + alcove(10, 10, 148, 104, HONEY) + alcove(10, 122, 148, 92, HONEY);

const wall = box(centred, 150, 538, 316),
  shelves = box(570, 530, 168, 224),
  onFloor = (x, w, h) => box(x, standingOn(1112), w, h),
  podium = onFloor(centred, 256, 92);

module.exports = {
  bells,
  trumpet,
  background:
    room(HONEY, { floorAt: 940, pattern: 'dots', lower: 'panels', lowerAt: 790 }) +
    rug(384, 1070, 760, PINK, 0.14) +
    curtain(-100, -20, 190, 760, PINK) +
    curtain(868, -20, -190, 760, PINK),
  hollow: '#CDA66E',
  stills: [
    ['sln_25', panel, wall],
    ['sln_26', stand, shelves],
  ],
  table: [
    [violin, hung(wall, 34, 22, 160, 272), '#93B4D6'],
    [trumpet, hung(wall, 538 - 34 - 160, 22, 160, 272), '#93B4D6'],
    [bells, box(294, 12, 180, 134)],
    [tambourine, box(middleOf(shelves), standingOn(off(shelves.y, 112)), 130, 106)],
    [xylophone, box(middleOf(shelves), standingOn(off(shelves.y, 212)), 144, 92)],
    [gramophone, onFloor(fromRight(0), 140, 345)],
    [harp, onFloor({ s: 0 }, 166, 330)],
    [singer, box(36, { sx: 500 }, 200, 150)],
    [dancer, box(centred, standingOn(podium.y), 290, 400)],
    [stage, podium],
    [drum, onFloor(136, 122, 160)],
    [maracas, onFloor(fromRight({ sx: 136 }), 120, 164)],
  ],
  card: closeUp(
    ['#FFF0C4'],
    [portrait({ mood: 'laughing', tilt: -8 }), 76, 6, 174],
    [turned(14, violin), 152, 40, 150],
  ),
};
