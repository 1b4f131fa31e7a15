// What lies round the cake: trays, dishes, the progress bar, the trash can and the hand.
const {
  INK,
  PAPER,
  CANDY,
  mix,
  path,
  circle,
  rect,
  stroke,
  faint,
  ink,
} = require('../../../../tools/contentkit/drawing/recipes');
const { MINT, pen, times, put, twinkle, gleam, lighter } = require('../../../look/pen');
const { plank, track } = require('../../../look/parts');
const { GLOVE, backButton, signButton, iconButton } = require('../../../look/sets');
const { face } = require('../../../look/cast');
const { TOP, MOVING, SIDE, sweet } = require('../sweets');

// A small cake that says where the sweets of a tray go
const dish = (cake, ...sweets) =>
  iconButton(
    'paper',
    (x, y) =>
      put(
        x,
        y + 12,
        1,
        0,
        ink(
          rect(-54, -12, 108, 42, 10, cake.layers[0][1]) +
            path(
              'M-56 -2V-10Q-56 -18 -46 -18H46Q56 -18 56 -10V-2q-14 10 -28 -3q-14 10 -28 0q-14 10 -28 0q-14 13 -28 3Z',
              cake.icing,
            ),
          { line: 4, inner: 2, form: false },
        ),
        ...sweets,
      ),
    206,
    122,
  );

// A paper lace runs along its upper edge
const tray = colour =>
  rect(0, 0, 768, 150, 0, mix(colour, PAPER, 0.78)) +
  times(32, i => circle(12 + i * 24, 6, 12, PAPER)) +
  rect(0, 0, 768, 5, 0, INK);

// It opens its lid wide for a candy that is held over it
function trashCan(isHungry) {
  const draw = pen(62, 140);
  return (
    draw(
      path('M-42 -76H42L35 -8Q34 0 26 0H-26Q-34 0 -35 -8Z', MINT),
      stroke('M-60 -6H60', mix(MINT, INK, 0.15), 12),
      gleam('M-33 -62l3 24', 5),
    ) +
    face(draw.on(0, -46, 0.26), { mood: isHungry ? 'laughing' : 'glad', gaze: [0.6, -0.6] }) +
    draw
      .on(-46, -78, 1, isHungry ? -30 : -5)
      .lined(rect(34, -24, 24, 16, 6, PAPER), rect(-2, -14, 96, 16, 8, lighter(MINT)))
  );
}

const controls = cake => ({
  back: backButton(),
  finish: signButton('leaf', 'yes', 121, 127),
  banner: { svg: tray(cake.room), w: 768, h: 150 },
  choose_objects_banner: { svg: plank(-40, 3, 848, 200, { grain: false }), w: 768, h: 124 },
  up_objects: dish(cake, sweet(TOP.strawberry, -24, -12, 0.46), sweet(TOP.blueberries, 24, -12, 0.5)),
  down_objects: dish(cake, sweet(SIDE.red_heart, -26, 14, 0.58), sweet(SIDE.blue_flower, 26, 14, 0.6)),
  animated_objects: dish(
    cake,
    sweet(MOVING.blue_candle(0.5), 0, -8, 0.38),
    twinkle(-34, -38, 12, '#FFC93C'),
    twinkle(34, -42, 10, '#FFC93C'),
  ),
  hand_pointer_side: { svg: ink(GLOVE, { x: 12, y: 100, turn: -90, scale: 1.4, line: 8, inner: 4 }), w: 210, h: 186 },
  prog_bar_inner_line: { svg: rect(3, 3, 344, 44, 22, PAPER), w: 350, h: 50 },
  prog_bar_line: { svg: rect(-30, 0, 380, 50, 20, CANDY.leaf[0]) + gleam('M0 16H328', 7, 0.55), w: 350, h: 50 },
  prog_bar_out_line: {
    svg:
      faint(
        0.18,
        stroke(
          times(7, i => `M${43.75 * (i + 1)} 6v38`),
          INK,
          3,
        ),
      ) + track(2.5, 2.5, 345, 45).replace(`fill="${PAPER}"`, 'fill="none"'),
    w: 350,
    h: 50,
  },
  trash_opened: { svg: trashCan(false), w: 124, h: 146 },
  trash_locked: { svg: trashCan(true), w: 124, h: 146 },
});

module.exports = { controls };
