// What all rooms share: the princess, trimmings, the look of furniture, and places on it.
const { INK, PAPER, mix, path, circle, rect, unlined } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../../look/parts');
const { CHERRY, times, each, motif } = require('../../../look/pen');
const { face, head, friend } = require('../../../look/cast');
const { DRESSES, SHOES, HATS, bow } = require('../../../look/wardrobe');
const { tones, shade } = require('../../../look/indoors');
const { sum, part, off, standingOn, box } = require('../boxes');

// ---------- furniture cannot be moved, so it has only a soft line of its own colour ----------
const GOLD = '#F0AE3C';
const soft = (main, ...shapes) =>
  `<g stroke="${mix(tones(main).deep, INK, 0.1)}" stroke-width="4" stroke-linejoin="round">${shapes.join('')}</g>`;
// A compartment of a cupboard
const alcove = (x, y, w, h, main) =>
  soft(main, rect(x, y, w, h, 14, tones(main).wall)) + shade(rect(x + 2, y + 2, w - 4, 18, 10, INK));
// A shelf that fills w x h; where there is room, it has brackets
const ledge = (w, h, main) =>
  soft(
    main,
    h > 30
      ? each([40, w - 40], x =>
          path(`M${x - 14} 12h28q0 ${h - 20} -14 ${h - 15}q-14 -5 -14 ${15 - h}Z`, tones(main).mid),
        )
      : '',
    rect(2, 2, w - 4, Math.min(h - 4, 16), Math.min(h / 2 - 2, 8), PAPER),
  );

// ---------- trimmings ----------
const smile = (draw, x, y, size, mood = 'glad') => face(draw.on(x, y, size), { mood, gap: 62 });
const heart = (x, y, size, fill) => unlined(motif(HEART, x, y, size, fill));
const star = (x, y, size, fill, turn) => unlined(motif(STAR, x, y, size, fill, turn));
const gem = (draw, x, y, r, fill) =>
  draw.small(circle(x, y, r, fill), unlined(circle(x - r * 0.3, y - r * 0.3, r * 0.3, PAPER)));
const pearls = (draw, count, place, r, fill = PAPER) =>
  draw.small(times(count, i => circle(...place(i / (count - 1)), r, [].concat(fill).at(i % [].concat(fill).length))));

// ---------- who lives here ----------
const princess = wishes => draw =>
  friend(draw, 'rabbit', {
    wear: DRESSES.gown,
    shoes: SHOES.slippers,
    hat: HATS.crown,
    tail: false,
    ears: [74, 68],
    ...wishes,
  });
const portrait = wishes => draw => head(draw, 'rabbit', { hat: HATS.crown, ears: [24, 18], ...wishes });
const teddy = draw =>
  friend(draw, 'bear', { sitting: true, mood: 'calm', tilt: -6, arms: [50, 50] }) +
  draw.small(bow(0, -206, 150, CHERRY));

// ---------- places on a box, counted from its upper left corner ----------
const on = (base, x, y, w, h) => box(off(base.x, x), standingOn(off(base.y, y)), w, h);
const hung = (base, x, y, w, h) => box(off(base.x, x), off(base.y, y), w, h);
const middleOf = base => w => sum(base.x, part(0.5, base.w), part(-0.5, w));

// What holds a thing on the bare wall is drawn with it, for the wallpaper shifts from screen to screen
const peg = (draw, x, y) => draw.small(circle(x, y, 15, '#F3D9B0'), circle(x - 3, y - 3, 6, PAPER));
const bracket = (draw, x) =>
  draw.on(x, 0)(path('M-34 10H34Q26 40 0 46Q-26 40 -34 10Z', '#F3D9B0')) +
  draw.on(x, 0)(rect(-52, -4, 104, 18, 9, '#FBEBCF'));

module.exports = {
  peg,
  bracket,
  GOLD,
  soft,
  alcove,
  ledge,
  smile,
  heart,
  star,
  gem,
  pearls,
  princess,
  portrait,
  teddy,
  on,
  hung,
  middleOf,
};
