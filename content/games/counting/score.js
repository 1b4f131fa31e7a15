// The string of pearls that tells the time, and the board with the results.
const { INK, circle, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { LEAF, PINK, pen, put, times, each, soapBubble } = require('../../look/pen');
const { clock, printedDigits, resultBoard } = require('../../look/sets');
const { weed, coral } = require('../../look/outdoors');
const { face } = require('../../look/cast');
const { whale } = require('./whale');
const { bubble } = require('./bubbles');

const [SECONDS, PITCH, THICK] = [20, 28, 48];
const BAR = { w: SECONDS * PITCH, h: THICK };

const timeBar = {
  bar: {
    svg:
      rect(2, 2, BAR.w - 4, THICK - 4, 20, '#EEF6FF') +
      times(SECONDS, i => circle(PITCH * (i + 0.5), THICK / 2, 6, '#C8DAF2')),
    ...BAR,
  },
  bar_rim: {
    svg: `<rect x="2" y="2" width="${BAR.w - 4}" height="${THICK - 4}" rx="20" fill="none" stroke="${INK}" stroke-width="4"/>`,
    ...BAR,
  },
  bar_pearl: {
    svg: circle(14, 24, 12, INK) + circle(14, 24, 9.5, PINK) + circle(11, 20.5, 3.2, '#fff'),
    w: PITCH,
    h: THICK,
  },
};

// The three lines begin at x = 209 of the board, and what stands in them is shown at half its size
const decoration =
  each([[110, '#E3F6E0'], [250, '#FDEBF1'], [405, '#E6F2FD']], (y, colour) => rect(196, y, 440, 128, 40, colour)) + // prettier-ignore
  weed(76, 560, 0.9, '#BFE6D8') +
  coral(136, 560, 0.65, '#F9CFD6') +
  each(
    [
      [92, 196, 13],
      [120, 150, 19],
      [84, 98, 24],
    ],
    soapBubble,
  ) + // prettier-ignore
  whale(pen(126, 290, 0.32, -8, true), { mood: 'giggle' });

const label = draw => ({ svg: draw(pen(112, 110, 1.28)), w: 240, h: 220 });
const tick = 'M-36 2L-10 30L38 -28';

const results = {
  results_pop_up: resultBoard(700, 620, decoration),
  right_answers: label(draw => bubble(draw, LEAF) + draw.flat(stroke(tick, INK, 32), stroke(tick, LEAF, 20))),
  wrong_answers: label(draw => bubble(draw, PINK) + face(draw.on(0, -6, 0.46), { mood: 'amazed', gap: 60 })),
  time: { svg: put(2, -6, 1.7, 0, clock(128).svg), w: 240, h: 220 },
  equal: { svg: stroke('M40 70H120M40 116H120', '#8A739E', 22), w: 170, h: 180 },
  ...printedDigits('num_', { size: 200 }),
};

module.exports = { scorePictures: { ...timeBar, ...results } };
