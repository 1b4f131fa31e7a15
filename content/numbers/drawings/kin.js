// Animals who are built as the friends are, with marks that are large enough for cells.
const { INK, PAPER, path, circle, ellipse, rect } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, BLUSH, MANGO, CREAM, both, pair, whole, puff } = require('../../look/pen');
const { SUN, BROWN, BARK, SLATE, strand, spots } = require('../../look/shapes');
const { RUST, SKIN, GREY } = require('./shapes');

// The right ear, outside and inside, and its mirror image
const ears =
  (...shapes) =>
  head =>
    both(side => head.on(0, 0, 1, 0, side < 0)(...shapes));
const ownHead = { ear: false, marks: '', nose: false, tail: false, mood: 'calm' };

// Each is a bear, unless it is `like` somebody else, with these wishes
const KIN = {
  dog: {
    coat: '#F0B870',
    belly: PAPER,
    ear: false,
    marks: path(whole('M0 -150L18 -150C18 0 30 30 70 60C100 90 90 130 80 160L0 160'), PAPER),
    over: ears(path('M90 -130C190 -150 240 -30 222 50C206 100 150 80 146 20C144 -40 130 -90 90 -130Z', BARK)),
  },
  mouse: {
    like: 'hamster',
    ...ownHead,
    coat: '#C9BFDE',
    nose: CHERRY,
    girth: 1.2,
    behind: ears(circle(156, -124, 100, '#C9BFDE'), circle(162, -130, 62, BLUSH)),
  },
  koala: {
    ...ownHead,
    coat: GREY,
    belly: PAPER,
    marks: ellipse(0, 36, 30, 42, SLATE),
    behind: ears(puff(170, -80, 76, 76, 8, GREY), circle(176, -76, 46, PAPER)),
    gap: 84,
    mouthAt: 68,
  },
  pig: {
    ...ownHead,
    coat: '#FFC4CE',
    belly: '#FFE6E6',
    paws: '#E8789A',
    ear: 'short',
    inEar: '#E8789A',
    marks: rect(-56, 14, 112, 66, 32, '#FF8FA6'),
    nostrils: [20, 32, INK],
    gap: 86,
    eyesAt: -34,
    mouthAt: 66,
  },
  cow: {
    ...ownHead,
    coat: PAPER,
    belly: PAPER,
    paws: BROWN,
    tummy: spots(BROWN, 50, -300, 56, -70, -220, 40),
    behind: head =>
      ears(strand(SUN, [70, -110, 54], [116, -130], [110, -190, 30]))(head) +
      ears(ellipse(190, -56, 70, 42, BROWN), ellipse(196, -54, 40, 18, BLUSH))(head),
    marks: circle(130, -110, 84, BROWN) + ellipse(0, 90, 130, 72, BLUSH),
    nostrils: [44, 40, INK],
    eyesAt: -44,
    mouthAt: 66,
    mouthSize: 1.4,
  },
  elephant: {
    ...ownHead,
    coat: '#8FC4F2',
    belly: '#D5ECFD',
    behind: ears(ellipse(196, -10, 110, 140, '#8FC4F2'), ellipse(204, -6, 70, 100, BLUSH)),
    over: head => head(strand('#5B95E0', [0, 56, 84], [-20, 240], [120, 190, 54])),
    gap: 82,
    eyesAt: -20,
    mouthAt: false,
  },
  lion: {
    coat: '#FFD36B',
    belly: CREAM,
    ear: 'small',
    inEar: CREAM,
    tail: false,
    marks: ellipse(0, 84, 76, 54, CREAM),
    behind: head => head(puff(0, -24, 206, 176, 12, RUST)),
  },
  tiger: {
    coat: MANGO,
    belly: PAPER,
    inEar: PAPER,
    marks:
      ellipse(0, 96, 104, 66, PAPER) +
      path('M-24 -140H24L0 -50Z' + pair('M50 -140H96L64 -76ZM180 -44V4L112 -14ZM180 26V74L118 52Z'), BARK),
  },
  monkey: {
    ...ownHead,
    coat: BROWN,
    belly: SKIN,
    marks: spots(SKIN, -60, 0, 70, 60, 0, 70) + ellipse(0, 70, 116, 64, SKIN),
    behind: ears(circle(180, 6, 62, BROWN), circle(186, 6, 36, SKIN)),
    mouthAt: 44,
    mouthSize: 1.4,
  },
};

// The name and the wishes that the cast takes, for one of these or of the friends
function castAs(name, wishes) {
  if (!KIN[name]) return [name, wishes];
  const { like = 'bear', ...looks } = KIN[name];
  return [like, { ...looks, ...wishes }];
}

module.exports = { castAs, ears };
