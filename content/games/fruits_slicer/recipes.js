// The lemon-striped stall, where a swipe turns fruit into neat slices.
const { INK, path, circle, rect, stroke, faint } = require('../../../tools/contentkit/drawing/recipes');
const {
  LEFT,
  TOP,
  WIDE,
  HIGH,
  backdrop,
  pen,
  times,
  each,
  both,
  polar,
  limb,
  put,
  twinkle,
} = require('../../look/pen');
const { frames } = require('../../look/actors');
const { named, hintHand } = require('../../look/sets');
const { wash, plane, billows, tintedCloud } = require('../../look/outdoors');
const { card, air } = require('../../menus/card');
const { FRUITS } = require('./fruits');

const SQUARE = { x: -150, y: -150, w: 300, h: 300 };

module.exports = kit => {
  const pictures = ([name, fruit]) => {
    const [w, h] = fruit.size;
    return {
      ['s_' + name]: { svg: fruit.whole(pen(w / 2, h / 2), 'glad'), w, h },
      ...frames(fruit.prefix, 9, { ...SQUARE, once: true }, share => sliced(pen(), fruit, share)),
    };
  };
  kit.atlas('global/games/fruits_slicer/fruits', {
    ...named(Object.entries(FRUITS).map(pictures)),
    ...frames('hand_', 8, SQUARE, swiping),
  });
  kit.atlas('global/games/fruits_slicer/stall', {
    back_portrait: backdrop(stall()),
    back_landscape: { svg: put(80, -330, 0.5, 0, stall()), w: 544, h: 326 },
  });
  ['C6', 'E6', 'G6'].forEach((note, i) => kit.effect(`global/games/fruits_slicer/slice_${i}`, slicing(note)));
  card(kit, { menu: 'market', id: 'fruits_slicer', priority: 7, picture: orange() });
};

// A swish, a juicy plop and one note
const slicing = note => ({
  sounds: [
    { rustle: [900, 3000], seconds: 0.14, attack: 0.06 },
    { tone: [300, 760], seconds: 0.08, at: 0.1 },
  ],
  notes: { tempo: 480, voices: { bell: { instrument: 'marimba', notes: `. ${note}` } } },
  seconds: 0.6,
});

// It giggles as it parts, and slices hop out to both sides
function sliced(draw, { whole, slice, cut: [x, y, half], juice }, share) {
  const out = 1 - (1 - share) ** 2,
    part = side => {
      const own = draw.on(0, side * (6 + 30 * out), 1 - 0.1 * out, side * 10 * out),
        shown = own.cut(`M-120 ${y}H120V${side * 130}H-120Z`, whole(own, 'giggle')),
        inside = slice(own.on(x, y, [half / 40, side < 0 ? 0.16 : half / 100]));
      return side < 0 ? inside + shown : shown + inside;
    },
    hop = side =>
      slice(
        draw.on(
          side * (30 + 72 * out),
          y - 130 * share + 130 * share ** 2 + side * 42,
          0.6 + 0.4 * out,
          side * 60 * share,
        ),
      ),
    drop = i => circle(...polar(60 + 76 * out, i * 45 + 24), 9 - 5 * share, juice);
  return faint(
    Math.min(1, 4.2 - 3.9 * share),
    draw.flat(share ? times(8, drop) : ''),
    part(1),
    part(-1),
    share ? both(hop) : '',
    draw.flat(
      share < 0.2
        ? path(`M-140 ${y + 10}Q0 ${y - 20} 140 ${y - 10}Q0 ${y + 14} -140 ${y + 10}Z`, '#fff')
        : twinkle(96, -96, 20 * out) + twinkle(-104, 92, 14 * out),
    ),
  );
}

// The glove draws a streak from left to right
function swiping(share) {
  const at = Math.min(1, share * 1.4),
    x = -96 + 168 * at,
    y = -20 - 40 * at;
  return (
    (at
      ? faint(
          share > 0.8 ? 0.5 : 1,
          pen().small(path(limb([-110, -17], [(x - 110) / 2, (y - 17) / 2 + 8], [x, y], 3, 20), '#7FCBF7')),
        )
      : '') + put(x - 50, y - 4, 1, 0, hintHand().svg)
  );
}

// ---------- the stall: food falls everywhere, so nobody stands in it ----------
const LEMON = '#FFF0A6',
  CLOTH = '#FFFDF2',
  WOOD = '#F3DDB4';
const crate = (x, colour, light) =>
  put(
    x,
    1120,
    1,
    0,
    each(
      [
        [-56, -70],
        [56, -70],
        [-28, -96],
        [28, -96],
        [0, -68],
      ],
      (dx, dy) => circle(dx, dy, 31, colour) + circle(dx - 10, dy - 11, 8, light),
    ),
    rect(-96, -64, 192, 66, 10, '#EDCFA0'),
    stroke('M-84 -32H84', '#E3C08C', 5),
    rect(-24, -52, 48, 11, 5, '#DDB884'),
  );
const stall = () =>
  wash(['#C9EBF7', '#E6F7F0'], 100, 1000) +
  each(
    [
      [150, 340, 1],
      [620, 520, 0.8],
      [280, 680, 0.55],
    ],
    (x, y, size) => tintedCloud(x, y, size, '#FBFEFF', '#EAF6FC'),
  ) +
  billows(930, 74, '#D5EFDA') +
  plane(1020, [20, 40, 30, 50, 30, 40, 20], '#C6E9C8') +
  each([6, 734], x => rect(x, TOP, 28, 1300, 8, WOOD)) +
  faint(
    0.06,
    times(12, i => circle(-144 + i * 96, 122, 48, INK)),
  ) +
  times(12, i => path(`M${-192 + i * 96} ${TOP}h96V104a48 48 0 0 1 -96 0Z`, i % 2 ? LEMON : CLOTH)) +
  faint(0.05, rect(LEFT, 70, WIDE, 10, 0, INK)) +
  each(
    [
      [-70, '#D9CDF3', '#EBE4FA'],
      [156, '#FBD2B0', '#FDE6D2'],
      [384, '#F7C4C8', '#FBDFE0'],
      [612, '#F5E08E', '#FBF0C4'],
      [838, '#C9E8AE', '#E2F4D2'],
    ],
    crate,
  ) +
  rect(LEFT, 1116, WIDE, HIGH, 0, WOOD) +
  times(12, i => path(`M${-192 + i * 96} 1146h96v96a48 40 0 0 1 -96 0Z`, i % 2 ? LEMON : CLOTH)) +
  rect(LEFT, 1116, WIDE, 34, 0, '#EBCB98');

// The card: an orange falls into slices
const orange = () =>
  air('#FFF8D6') +
  times(3, i => rect(16 + i * 64, 0, 32, 192, 0, LEMON)) +
  sliced(pen(96, 92, 0.74, -6), FRUITS.orange, 0.3);
