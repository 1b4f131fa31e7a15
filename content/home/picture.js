// What hangs in the window of the colouring house: a page that somebody has begun.
const { path, rect, pic, art } = require('../../tools/contentkit/drawing/recipes');

const WHITE = { tint: new Proxy({}, { get: () => '#FFFFFF' }), form: false }; // whatever the drawing's colours are
function halfColoured() {
  // 196 x 180
  const thin = { line: 3, inner: 2 };
  return (
    rect(0, 0, 196, 180, 0, '#BFE6FB') +
    path('M0 118Q60 96 110 112T196 104V180H0Z', '#CBEB7A') +
    pic('butterfly', 56, 36, 60, thin) +
    art('sunflower', 146, 132, 108, { ...thin, shadow: false }) +
    art('snail', 54, 138, 78, { ...thin, ...WHITE, shadow: false })
  );
}

module.exports = { halfColoured };
