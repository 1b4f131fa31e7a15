// What becomes of things that are hit. Nothing explodes here: water, paint and mud only splash.
const { path, circle } = require('../../../tools/contentkit/drawing/recipes');
const { pen, times, polar, put, gleam } = require('../../look/pen');
const { frames } = require('../../look/actors');

// A splash of 150, each of its arms ending in a drop
const REACH = [62, 48, 66, 46, 68, 50, 58];
const onArm = (i, aside, r = REACH[i % 7]) => polar(r, ((i * Math.PI) / 3.5 + aside) * (180 / Math.PI) - 90);
const SPLASH =
  `M${onArm(0, -0.22)}` +
  times(7, i => `A1 1 0 0 1 ${onArm(i, 0.22)}C${onArm(i, 0.2, 32)} ${onArm(i + 1, -0.2, 32)} ${onArm(i + 1, -0.22)}`) +
  'Z';
const DROP = 'M0 -14C4 -7 9 -2 9 4A9 9 0 0 1 -9 4C-9 -2 -4 -7 0 -14Z';

// In a field of 150: it opens, then melts away while its drops fly on. Colours from the rim to the middle
function splashing(draw, share, colours) {
  const size = share < 0.14 ? 0.6 + share * 2 : 0.88 * (1 - ((share - 0.14) / 0.6) ** 2),
    out = 41 + 22 * Math.sqrt(share),
    dropSize = Math.min((share - 0.26) * 6, 2.1 - 1.8 * share, 1);
  const drop = i =>
    draw
      .on(...polar(out - (i % 2) * 6, i * 51.4 - 64 + share * 14), dropSize * (i % 2 ? 0.72 : 0.92), i * 51.4 - 154)
      .small(path(DROP, colours[i % colours.length]));
  return (
    (size > 0.15
      ? draw.on(0, 0, size, share * 14)(
          path(SPLASH, colours[0]),
          put(-2, -2, 0.62, 20, path(SPLASH, colours[1])),
          circle(-2, -2, 13, colours[2]),
          gleam('M-24 -8Q-21 -21 -9 -25', 5),
        )
      : '') + (dropSize > 0.2 ? times(7, drop) : '')
  );
}
const splashes = (prefix, count, size, colours) =>
  frames(prefix, count, { w: size, h: size, once: true }, share =>
    splashing(pen(size / 2, size / 2, size / 150), share, colours),
  );

// For a picture that its game shows smaller than it is: drawn as it is seen, it keeps its line
const enlarged = ({ svg, w, h }, shownAt) => ({
  svg: put(0, 0, 1 / shownAt, 0, svg),
  w: Math.round(w / shownAt),
  h: Math.round(h / shownAt),
});

module.exports = { SPLASH, DROP, splashing, splashes, enlarged };
