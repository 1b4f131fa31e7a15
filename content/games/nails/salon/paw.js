// The cat's paw in five furs: whole, one toe from close by, and small with the toe marked that is being done.
const {
  INK,
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  faint,
  ink,
} = require('../../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../../look/parts');
const { PINK, MINT, GRAPE, SKY, CHERRY, BLUSH, CREAM } = require('../../../look/pen');
const { pen, steps, times, put, whole, pair, within, motif, puff } = require('../../../look/pen');
const { head } = require('../../../look/cast');
const { named } = require('../../../look/sets');

const FURS = [
  { coat: '#FFC25E', stripes: '#EE9433', tips: CREAM, sleeve: GRAPE },
  { coat: '#C5BBDA', stripes: '#9C8FB8', tips: PAPER, sleeve: PINK },
  { coat: '#FFF6EA', stripes: '#FFD2A1', tips: '#FFE3BD', sleeve: SKY },
  { coat: '#C48A5E', stripes: '#A3694B', tips: '#FFE3BD', sleeve: MINT },
  { coat: '#7E6E9C', stripes: '#665683', tips: '#F3EEF9', sleeve: CHERRY },
];

// In the units of the game's hand layer: where a toe ends, how it leans, half its width, its length
const TOES = [
  [67, 242, -11.6, 36, 170],
  [152.5, 128, 0, 37, 280],
  [225.5, 106, 0, 38, 300],
  [307.5, 132, 0, 42, 280],
  [452, 378, 24.2, 37, 150],
];
const onToe = ([x, y, turn], ...shapes) => put(x, y, 1, turn, ...shapes);
const flank = (half, length) => `M0 0C${half * 0.66} 0 ${half} 20 ${half} 50L${half} ${length}`;
const toe = ([x, y, turn, half, length], fill) =>
  motif(whole(flank(half, length) + `L0 ${length}`), x, y, 100, fill, turn);
const BACK =
  'M62 392C58 440 56 470 66 520C80 590 120 626 152 650L148 830H354L350 650C392 616 404 580 424 530L400 408' +
  'C386 444 352 470 349 410V330H116V380Z';
const scallops = (half, y) =>
  `M${-half} -10H${half}V${y}` + `a${half / 3} ${half / 3} 0 0 1 ${(-2 * half) / 3} 0`.repeat(3) + 'Z';

function bare(draw, { coat, stripes, tips }) {
  const crease = (place, d) => draw.flat(onToe(place, stroke(d, INK, 4.2)));
  return (
    draw(
      path(BACK, coat) + TOES.map(place => toe(place, coat)).join(''),
      ...TOES.map(place => onToe(place, path(scallops(place[3] + 1, 86), tips))),
      stroke(
        'M50 468Q90 474 118 456M62 518Q100 524 128 504M86 566Q118 568 142 550M410 572Q372 572 350 550M382 616Q350 612 330 592',
        stripes,
        19,
      ),
      motif(HEART, 236, 468, 140, tips, -4),
      motif(HEART, 236, 466, 70, BLUSH, -4),
    ) +
    crease(TOES[0], flank(38, 128)) +
    crease(TOES[2], 'M-38 44V236') +
    crease(TOES[2], 'M40 50V236')
  );
}

// A string of beads with the cat's own picture on it, and the frill of her sleeve
function dressed(draw, fur) {
  const bead = i => draw.on(150 + i * 29, 654 + 18 * Math.sin((i / 7) * Math.PI));
  return (
    bare(draw, fur) +
    times(
      8,
      i => bead(i).small(circle(0, 0, 15, i % 2 === i >> 2 ? PINK : MINT)) + bead(i).flat(circle(-5, -5, 4, '#fff')),
    ) +
    draw(puff(251, 660, 55, 55, 12, PINK), circle(251, 660, 48, '#DDF2FD')) +
    head(draw.on(251, 669, 0.225), 'cat', { mood: 'giggle', coat: fur.coat }) +
    draw(puff(251, 762, 118, 26, 14, PAPER)) +
    draw(
      path('M132 764Q251 790 370 764L380 830H122Z', fur.sleeve),
      faint(
        0.5,
        steps(151, 360, 40, (x, i) => circle(x, 788 + (i % 2) * 5, 6, PAPER)),
      ),
    )
  );
}

function closeUp({ coat, stripes, tips }) {
  const outline = path(whole('M0 9C84 9 125 50 125 140C125 300 118 420 122 600L0 600'), coat);
  const marks =
    path(scallops(129, 300), tips) +
    stroke(pair('M134 410Q96 420 66 406M134 470Q100 480 76 468M134 530Q96 540 66 526'), stripes, 26);
  return { svg: ink(outline + within(outline, marks), { x: 134, line: 8, inner: 0 }), w: 268, h: 560 };
}

function radar(number) {
  const draw = pen(14, -2, 0.3);
  const tip = (place, i) =>
    draw
      .on(place[0], place[1], 1, place[2])
      .small(i === number ? ellipse(0, 14, 44, 66, CHERRY) : ellipse(0, 22, 22, 36, PAPER));
  const card = rect(3, 3, 174, 194, 36, PAPER);
  return {
    svg: faint(0.85, card) + within(card, put(0, 14, 1, 0, bare(draw, FURS[0]), TOES.map(tip).join(''))),
    w: 180,
    h: 200,
  };
}

const pawPictures = () =>
  named(
    FURS.map((fur, i) => ({
      [`hand_${i + 1}`]: { svg: dressed(pen(0, 0, 1.2), fur), x: 19, y: 120, w: 565, h: 840 },
      [`finger_${i + 1}`]: closeUp(fur),
      [`prgress_fin_${i + 1}`]: radar(i),
    })),
  );

module.exports = { FURS, TOES, bare, pawPictures };
