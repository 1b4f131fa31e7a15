// The cabinet that holds the collection, the sign above it, and the open parcel below that a gift is taken from.
// Cabinet and parcel are stretched to the screen, so nothing on them is round or has a face.
const { INK, PAPER, WOOD, path, rect, stroke, faint, ink } = require('../../tools/contentkit/drawing/recipes');
const { PINK, MINT, SKY, GRAPE } = require('../look/pen');
const { pen, times, steps, within, motif } = require('../look/pen');
const { STAR, plank } = require('../look/parts');
const { tones } = require('../look/indoors');
const { friend } = require('../look/cast');
const { filling } = require('../games/dress_up/fitting');

// ---------- the cabinet: on every screen the app lays the gifts into its four rows of four ----------
const BOARD = { w: 768, h: 880 },
  PLACE = { x: 104, y: 180, w: 186.7, h: 171 }; // the middle of the first, and how far it is to the next
const LININGS = [PINK, '#FFC93C', MINT, GRAPE, SKY];

// A pale star waits where a gift will be
function compartment(column, row) {
  const [x, y] = [PLACE.x + column * PLACE.w, PLACE.y + row * PLACE.h],
    lining = tones(LININGS[(column + 2 * row) % LININGS.length]),
    opening = fill => rect(x - 88, y - 80, 176, 160, 26, fill);
  return (
    rect(x - 91, y - 83, 182, 166, 28, WOOD.edge) +
    opening(lining.mid) +
    within(opening(INK), rect(x - 84, y - 70, 180, 136, 22, lining.wall)) +
    motif(STAR, x, y - 2, 64, lining.light, (column + row) % 2 ? 10 : -10)
  );
}
const scallops = y =>
  times(16, i =>
    ink(path(`M${i * 48} ${y}h48v22a24 20 0 0 1 -48 0Z`, i % 2 ? PAPER : '#FF9DBE'), {
      line: 3,
      inner: 0,
      form: false,
    }),
  );
const cabinet = () => ({
  svg:
    plank(3, 44, BOARD.w - 6, BOARD.h - 60, { r: 30, grain: false }) +
    times(16, i => compartment(i % 4, Math.floor(i / 4))) +
    faint(0.5, stroke('M44 808h130M90 832h120M560 812h150M610 836h90', WOOD.edge, 4)) + // the pages' dots lie between
    scallops(44) +
    plank(-20, 28, BOARD.w + 40, 22, { r: 10, grain: false }),
  ...BOARD,
});

// ---------- the sign: two friends show what is collected here ----------
const cheering = (name, side) =>
  friend(pen(255 + side * 192, 138, 0.186, -side * 4, side > 0), name, {
    sitting: true,
    arms: [60, 116],
    mood: 'laughing',
    gaze: [0.8, 0],
    tilt: 6,
  });
const title = (friends, [first, middle, last]) => ({
  svg:
    ink(rect(126, 28, 258, 116, 34, WOOD.face), { line: 6, inner: 0 }) +
    rect(137, 39, 236, 92, 25, PAPER) +
    filling(first, 178, 88, 66) +
    filling(last, 332, 88, 66) +
    filling(middle, 255, 72, 104) +
    cheering(friends[0], -1) +
    cheering(friends[1], 1),
  w: 510,
  h: 160,
});

// ---------- the parcel; its ribbon points the way up ----------
const PARCEL = { w: 768, h: 240 };
const parcel = () => ({
  svg:
    rect(0, 0, PARCEL.w, PARCEL.h, 0, INK) +
    rect(0, 5, PARCEL.w, PARCEL.h, 0, '#FFE9F1') +
    rect(0, 5, PARCEL.w, 30, 0, '#FF9DBE') +
    steps(64, PARCEL.w, 128, x => stroke(`M${x - 17} 26L${x} 13L${x + 17} 26`, PAPER, 7)) +
    rect(0, 206, PARCEL.w, 40, 0, INK) +
    rect(0, 211, PARCEL.w, 40, 0, '#F6647C') +
    steps(0, PARCEL.w + 48, 48, x => path(`M${x} 211h20l-18 30h-20Z`, PAPER)),
  ...PARCEL,
});

module.exports = { cabinet, title, parcel };
