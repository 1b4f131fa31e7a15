// The cat's paw in five furs: whole, one toe from close by, and small with the toe marked that is being done.
const { INK, PAPER, path, circle, rect, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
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

// Where a toe ends, how it leans, half its width. The middle of a paw is at x = 0
const TOES = [
  [-176, 212, -22, 47],
  [-102, 134, -9, 51],
  [0, 106, 0, 52],
  [102, 134, 9, 51],
  [176, 212, 22, 47],
];
// From close by, the toe that is being done is larger than its neighbours
const NEAR_TOES = [
  [-302, 178, -24, 64],
  [-203, 66, -11, 94],
  [0, 12, 0, 152],
  [203, 66, 11, 94],
  [302, 178, 24, 64],
];
const onToe = ([x, y, turn], ...shapes) => put(x, y, 1, turn, ...shapes);
const toe = half =>
  whole(`M0 0C${half * 0.7} 0 ${half} ${half * 0.45} ${half} ${half * 1.15}L${half} ${half * 2.3}L0 ${half * 2.3}`);
const scallops = half =>
  `M${-half} -10H${half}V${half * 1.65}` + `a${half / 3} ${half / 3} 0 0 1 ${(-2 * half) / 3} 0`.repeat(3) + 'Z';
const pad = (y, size, fill) => motif(HEART, 0, y, size, fill) + motif(HEART, 0, y - 1, size * 0.56, BLUSH);
const stripes = pair('M230 -20Q190 -12 162 -34M220 44Q180 50 152 24M196 108Q160 104 136 80');

// Toes and palm in one piece, with short creases between the toes
const paw = (draw, fur, toes, palm, creases, ...marks) =>
  draw(
    path(whole(palm), fur.coat) +
      toes.map(([x, y, turn, half]) => motif(toe(half), x, y, 100, fur.coat, turn)).join(''),
    ...toes.map(place => onToe(place, path(scallops(place[3] + 2), fur.tips))),
    ...marks,
  ) + draw.flat(stroke(pair(creases), INK, 5 / draw.size));

const bare = (draw, fur) =>
  paw(
    draw,
    fur,
    TOES,
    'M0 190C150 190 224 244 224 338C224 430 162 474 103 500L103 830L0 830',
    'M50 152Q44 178 50 202M140 208Q128 230 128 252',
    put(0, 366, 1.04, 0, stroke(stripes, fur.stripes, 19)),
    pad(366, 146, fur.tips),
  );

// A string of beads with the cat's own picture on it, whole on the photo, and the frill of her sleeve
function dressed(draw, fur) {
  const bead = i => draw.on(i * 29 - 101, 506 + 18 * Math.sin((i / 7) * Math.PI));
  return (
    bare(draw, fur) +
    times(
      8,
      i => bead(i).small(circle(0, 0, 15, i % 2 === i >> 2 ? PINK : MINT)) + bead(i).flat(circle(-5, -5, 4, '#fff')),
    ) +
    draw(puff(0, 512, 55, 55, 12, PINK), circle(0, 512, 48, '#DDF2FD')) +
    head(draw.on(0, 521, 0.225), 'cat', { mood: 'giggle', coat: fur.coat }) +
    draw(puff(0, 640, 118, 26, 14, PAPER)) +
    draw(
      path('M-119 642Q0 668 119 642L144 830H-144Z', fur.sleeve),
      faint(
        0.5,
        steps(680, 800, 32, (y, row) => steps(-120 + (row % 2) * 20, 130, 40, x => circle(x, y, 6, PAPER))),
      ),
    )
  );
}

const closeUp = fur => ({
  svg: paw(
    pen(384, 0),
    fur,
    NEAR_TOES,
    'M0 120C260 120 364 240 366 390C368 470 340 540 300 620L0 620',
    'M129 78Q122 142 134 202M274 172Q252 208 250 244',
    put(0, 420, 1.62, 0, stroke(stripes, fur.stripes, 17)),
    pad(416, 120, fur.tips),
  ),
  w: 768,
  h: 500,
});

function radar(number) {
  const draw = pen(90, -22, 0.36);
  const tip = (place, i) =>
    draw.on(place[0], place[1], 1, place[2]).small(i === number ? circle(0, 34, 62, CHERRY) : circle(0, 40, 32, PAPER));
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
      [`hand_${i + 1}`]: { svg: dressed(pen(0, 0, 1.2), fur), x: -295, y: 120, w: 590, h: 840, beyond: 'bottom' },
      [`finger_${i + 1}`]: { ...closeUp(fur), beyond: 'bottom' },
      [`prgress_fin_${i + 1}`]: radar(i),
    })),
  );

module.exports = { FURS, TOES, bare, pawPictures };
