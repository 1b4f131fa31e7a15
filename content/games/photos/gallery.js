// What a game with a gallery spreads into its own atlas: `{ ...galleryPictures(PINK), gallery_btn: galleryButton() }`.
const { INK, PAPER, rect, path, circle, stroke, faint } = require('../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../look/parts');
const { ICE, BUTTER, LEAF, CHERRY, PINK, pen, lighter, darker, times, steps, put, motif } = require('../../look/pen');
const { iconButton } = require('../../look/sets');
const { BUTTONS } = require('../../share/buttons');

// A mount with photo corners. The photo lies under all of it
function mount(colour, size = 320) {
  const ring = (from, to) =>
    `M${from} ${from}H${size - from}V${size - from}H${from}ZM${to} ${to}V${size - to}H${size - to}V${to}Z`;
  const corner = i =>
    put(
      size / 2,
      size / 2,
      1,
      i * 90,
      put(
        -size / 2,
        -size / 2,
        1,
        0,
        path('M2.5 2.5H64L2.5 64Z', colour),
        stroke('M2.5 2.5H64L2.5 64Z', INK, 5),
        motif(i % 2 ? STAR : HEART, 21, 21, 19, PAPER, -i * 90),
      ),
    );
  return { svg: path(ring(0, 21), INK) + path(ring(5, 18), PAPER) + times(4, corner), w: size, h: size };
}

function bin(x, y, size) {
  const draw = pen(x, y, size / 130);
  return (
    draw(
      path('M-30 -20H30L25 38Q24 44 18 44H-18Q-24 44 -25 38Z', PAPER),
      stroke('M-13 -2L-11 30M0 -2V30M13 -2L11 30', '#B9A9CF', 5),
    ) + draw.on(0, -30, 1, -10)(rect(-12, -16, 24, 14, 6, PAPER) + rect(-38, -7, 76, 14, 7, PAPER))
  );
}

// A ribbon with a scalloped hem, for the share buttons
const banner = colour => ({
  svg:
    rect(0, 0, 768, 130, 0, lighter(lighter(colour))) +
    steps(16, 768, 32, x => circle(x, 4, 16, lighter(colour))) +
    faint(
      0.5,
      steps(32, 768, 64, (x, i) => motif(i % 2 ? STAR : HEART, x, 76 + (i % 2) * 16, 22, PAPER, i * 13 - 70)),
    ) +
    rect(0, 0, 768, 4, 0, darker(colour)),
  w: 768,
  h: 130,
});

const galleryPictures = (colour = PINK) => ({
  puzzle_btn: mount(colour),
  delete: iconButton('cherry', bin, 146, 152),
  choose_frame_banner: banner(colour),
  share: BUTTONS.share_other,
  share_facebook: BUTTONS.share_facebook,
  share_instagram: BUTTONS.share_instagram,
  share_whatsup: BUTTONS.share_whatsup,
});

// Two photos, one on the other
function photos(x, y, size) {
  const draw = pen(x, y, size / 110);
  return (
    draw.on(-7, -2, 1, -14).small(rect(-30, -32, 60, 64, 6, BUTTER)) +
    draw
      .on(6, 2, 1, 9)
      .small(
        rect(-30, -32, 60, 64, 6, PAPER),
        rect(-23, -25, 46, 42, 3, ICE),
        path('M-23 17V10Q0 -4 23 8V17Z', LEAF),
        motif(HEART, 0, -8, 22, CHERRY),
      )
  );
}
const galleryButton = (w = 121, h = 127) => iconButton('sky', photos, w, h);

module.exports = { galleryPictures, galleryButton };
