// The whale and her calves. They look to the left; the game turns them round.
const { path, circle, ellipse, stroke, faint } = require('../../../tools/contentkit/drawing/recipes');
const { PINK, pen, each, times, gleam, soapBubble, lighter, darker } = require('../../look/pen');
const { face } = require('../../look/cast');
const { frames } = require('../../look/actors');

const BODY =
  'M-196 10C-196 -78 -120 -112 -36 -112C56 -112 96 -56 128 -28C146 -14 160 -26 164 -56L200 -50C212 50 130 116 -20 116C-130 116 -196 90 -196 10Z';
const FLUKE = 'M0 14C-34 12 -62 -12 -60 -54C-34 -56 -10 -46 0 -26C10 -46 34 -56 60 -54C62 -12 34 12 0 14Z';
const FIN = 'M-22 -8C-24 34 8 62 50 58C56 26 40 -2 18 -16Z';

// 440 wide at scale 1. swing, from -1 to 1, moves tail and fin
function whale(draw, { coat = '#6F7FE8', swing = 0, ...looks } = {}) {
  return (
    draw(
      path(BODY, coat) + `<path d="${FLUKE}" transform="translate(182 -54) rotate(${6 + swing * 13})" fill="${coat}"/>`,
      path('M-210 44Q-90 84 20 60T220 0V130H-210Z', '#EAF2FF'),
      times(5, i => stroke(`M${-140 + i * 42} ${70 + Math.min(i, 2) * 5}q8 24 28 44`, '#C4D3F5', 5)),
      each([[30, -70, 12], [60, -48, 8], [26, -40, 7]], (x, y, r) => circle(x, y, r, lighter(coat))), // prettier-ignore
      ellipse(14, -92, 17, 6, darker(coat)),
    ) +
    draw.flat(gleam('M-166 -30Q-150 -74 -100 -88', 10, 0.6)) +
    draw.on(50, 46, 1, -8 - swing * 16)(path(FIN, coat)) +
    face(draw.on(-78, -8, 0.72), { gap: 72, ...looks })
  );
}

// Small bubbles rise from her blowhole, and grow on their way
const spout = share =>
  times(6, i => {
    const up = (share + i / 6) % 1;
    return faint(Math.min(1, 3 - up * 3), soapBubble(314 + ((i % 3) - 1) * 84 * up, 226 - up * 170, 10 + up * 24));
  });

const swingAt = share => Math.sin(share * 2 * Math.PI);

const whalePictures = {
  // Two strokes of the tail, and one blink
  ...frames('whale_', 12, { w: 650, h: 552 }, (_, i) => {
    const share = (i % 6) / 6, // both strokes alike, so that their pictures are stored once
      swing = swingAt(share);
    return spout(share + 0.04) + whale(pen(288, 376 + swing * 5, 1.36), { swing, gaze: [-0.3, -0.7], blink: i === 9 });
  }),
  // What it carries rides on its back
  ...frames('calf_', 4, { w: 450, h: 450 }, share =>
    whale(pen(236, 336, 0.8, swingAt(share) * 3), {
      coat: PINK,
      swing: swingAt(share),
      mood: 'giggle',
      cheek: '#FFD3E0',
    }),
  ),
};

module.exports = { whale, whalePictures };
