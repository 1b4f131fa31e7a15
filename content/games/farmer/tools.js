// What the rabbit works with: tractor, seeds bag, can and harvester, and their buttons.
const {
  INK,
  PAPER,
  WOOD,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  faint,
  unlined,
} = require('../../../tools/contentkit/drawing/recipes');
const { button } = require('../../look/parts');
const { CHERRY, LEAF, SKY, pen, times, each, mirrored, polar, limb, put, puff, gleam } = require('../../look/pen');
const { face, pieces, friend } = require('../../look/cast');
const { frames } = require('../../look/actors');
const { TOPS, BOTTOMS, HATS } = require('../../look/wardrobe');
const { vegetable } = require('./crops');

const [RUBBER, STEEL] = ['#6E6385', '#D8CFE4'];
const FARMER = { wear: [TOPS.sailor, BOTTOMS.dungarees], hat: HATS.straw, legs: false, tail: false, ears: [4, 16] };

// ---------- vehicles face right; (0, 0) is where the rear wheel touches the ground ----------
const tyre = (x, r, turn = 0) =>
  put(
    x,
    -r,
    1,
    turn,
    puff(0, 0, r - 5, r - 5, r > 45 ? 15 : 10, RUBBER),
    circle(0, 0, r * 0.56, '#FFC93C'),
    unlined(times(5, i => circle(...polar(r * 0.38, i * 72), r * 0.07, '#DF9426'))),
    circle(0, 0, r * 0.2, PAPER),
  );
const BONNET =
  rect(116, -166, 14, 60, 5, STEEL) +
  path('M-50 -60V-120H36L52 -124H140Q172 -122 172 -88V-56Q172 -44 160 -44H-30Z', CHERRY) +
  stroke('M84 -104v22M102 -104v22M120 -104v22', '#BD3158', 6) +
  ellipse(166, -94, 10, 14, '#FFF3B8') +
  gleam('M62 -114H132', 5, 0.5);
const mudguard = colour => path('M-72 -62A72 72 0 0 1 72 -62H58A58 58 0 0 0 -58 -62Z', colour);
const STEERING =
  path(limb([78, -120], [74, -134], [66, -146], 8), RUBBER) +
  path(limb([54, -136], [66, -148], [82, -160], 10), RUBBER);
const PLOUGH =
  rect(-134, -58, 90, 13, 6, SKY) +
  each([-122, -90], x => path(`M${x - 7} -46H${x + 7}Q${x + 4} -16 ${x + 20} -2Q${x - 14} 2 ${x - 7} -46Z`, STEEL));

const smoke = (x, y, r) => times(5, i => put(x, y, 1, i * 72, circle(0, -r * 0.7, r * 0.75, '#fff')));

// She sits behind what is drawn in `front`, with a paw on the wheel
function driving(draw, wishes, front) {
  const seat = draw.on(6, -68, 0.33),
    pose = {
      ...FARMER,
      gaze: [1, 0.3],
      tilt: 4,
      arms: [
        [-280, -340],
        [196, -236],
      ],
      ...wishes,
    };
  return friend(seat, 'rabbit', pose) + draw.lined(STEERING) + front + pieces(seat, 'rabbit', pose).rightPaw;
}
// beat: 0 … 3, after which the wheels look the same again
function tractor(draw, beat = 0, blink = false) {
  const shaken = draw.on(0, beat % 2 ? -2 : 0),
    waving = [
      [-280, -340],
      [-268, -372],
      [-280, -340],
      [-288, -306],
    ][beat];
  return (
    draw.flat(
      faint(0.15, ellipse(20, -2, 156, 11, INK)),
      faint(0.95, smoke(123 + beat * 2, -184 - beat * 11, 7 + beat * 1.5)),
      faint(0.9 - beat * 0.2, smoke(132 + beat * 4, -230 - beat * 12, 13 + beat)),
    ) +
    draw.lined(PLOUGH) +
    driving(shaken, { mood: 'laughing', blink, arms: [waving, [196, -236]] }, shaken.lined(BONNET)) +
    draw.lined(tyre(0, 60, beat * 18) + mudguard('#FF8495')) +
    draw.lined(tyre(132, 38, beat * 18))
  );
}

// The game heaps the harvest on its hopper: from 0.375 to 0.95 of the picture's width, 0.21 of its height from the top
const HOPPER =
  path('M92 -262H330L306 -110H116Z', WOOD.face) +
  stroke('M106 -220H316M112 -184H310M118 -148H304', WOOD.edge, 4) +
  rect(82, -280, 258, 24, 12, SKY);
const CHASSIS =
  path('M-50 -50V-118H290Q318 -118 318 -90V-50Q318 -40 306 -40H-40Z', LEAF) +
  stroke('M92 -96v30M110 -96v30M128 -96v30', '#35904F', 6) +
  gleam('M150 -106H280', 5, 0.5);
const REEL = put(
  312,
  -42,
  1,
  12,
  times(6, i => put(0, 0, 1, i * 60, rect(-8, -38, 16, 34, 8, CHERRY))),
  circle(0, 0, 15, PAPER),
);
const harvester = draw =>
  draw.lined(HOPPER) +
  draw.small(circle(211, -186, 48, PAPER)) +
  vegetable(draw.on(211, -149, 0.6), 'radish') +
  driving(
    draw,
    {
      mood: 'glad',
      tilt: -3,
      arms: [
        [-190, -200],
        [196, -236],
      ],
    },
    draw.lined(CHASSIS),
  ) +
  draw.lined(tyre(0, 60) + mudguard('#8ADB83')) +
  draw.lined(tyre(206, 42)) +
  draw.lined(REEL);

// ---------- for the hand ----------
const sack = draw =>
  draw.lined(
    path('M-28 -34L-38 -54Q0 -62 38 -54L28 -34C62 10 56 48 0 48S-62 10 -28 -34Z', '#F0C48D'),
    ellipse(0, -54, 30, 6, '#A3694B'),
    rect(-32, -39, 64, 10, 5, CHERRY),
    circle(0, 10, 26, PAPER),
    stroke('M0 27V6', '#3F9E52', 4),
    mirrored(path('M0 10Q0 -8 18 -6Q18 10 0 10Z', LEAF)),
  );
const grain = (draw, x, y, turn) =>
  draw.on(x, y, 1, turn).small(path('M0 -13C9 -5 12 10 0 11C-12 10 -9 -5 0 -13Z', '#FFE9A8'));
const can = draw =>
  draw.lined(
    path(limb([26, -18], [84, -16], [30, 30], 10), '#2B8FDC'),
    path(limb([-20, 26], [-40, 10], [-48, -18], 16, 10), SKY),
    group('rotate(-30 -50 -22)', ellipse(-50, -22, 16, 8, '#FFC93C')),
    path('M-22 -30H30L36 36Q36 42 30 42H-22Q-28 42 -28 36Z', SKY),
    ellipse(4, -30, 27, 8, '#BFE6FB'),
  ) + face(draw.on(4, 2, 0.17), { mood: 'glad', gap: 66, mouthAt: 42, gaze: [-0.7, 0.5] });
const drop = (x, y, turn) => pen(x, y, 1, turn).small(path('M0 -13Q15 10 0 11Q-15 10 0 -13Z', '#9FDBFA'));

// ---------- buttons, in the order of the work ----------
const ICONS = {
  tractor: (x, y) =>
    pen(x - 26, y + 44, 0.52).small(
      BONNET + STEERING + rect(-46, -164, 16, 50, 6, RUBBER) + tyre(0, 60) + mudguard('#FF8495') + tyre(132, 38),
    ),
  seeds: (x, y) => sack(pen(x, y + 6, 1.02)),
  water: (x, y) => can(pen(x, y - 4, 1.02)),
  reap: (x, y) =>
    vegetable(pen(x - 24, y + 10, 0.52, -14), 'radish') +
    vegetable(pen(x + 24, y + 10, 0.52, 14), 'onion') +
    pen(x, y + 60, 0.58).small(
      path('M-84 -106H84L74 -40H-74Z', WOOD.face) +
        stroke('M-76 -84H76M-72 -62H72', WOOD.edge, 4) +
        rect(-90, -114, 180, 16, 8, SKY) +
        tyre(0, 34),
    ),
};
const COLOURS = { tractor: 'sky', seeds: 'grape', water: 'mango', reap: 'leaf' };
const toolButton = (name, state) => ({
  svg: button(2, 2, 166, 160, COLOURS[name], ICONS[name], { state }),
  w: 172,
  h: 172,
});

const pictures = {
  // She blinks once in three seconds
  ...frames('tractor_', 24, { x: -186, y: -476, w: 426, h: 490 }, (_, i) => tractor(pen(0, 0, 1.3), i % 4, i === 14)),
  vehicle: { svg: faint(0.15, ellipse(140, -2, 210, 11, INK)) + harvester(pen()), x: -88, y: -366, w: 448, h: 378 },
  // It pours once the game has turned it by a quarter
  seeds_bag: {
    svg: put(
      0,
      0,
      1,
      -90,
      sack(pen(14, -22, 1.85, -128)),
      each(
        [
          [-92, 72, 20],
          [-62, 98, -30],
          [-104, 110, 50],
        ],
        (x, y, turn) => grain(pen(), x, y, turn),
      ),
    ),
    x: -130,
    y: -130,
    w: 260,
    h: 260,
  },
  water: {
    svg:
      can(pen(26, -14, 1.9, -42)) +
      each(
        [
          [-104, 62, 24],
          [-76, 78, 8],
          [-124, 92, 26],
          [-94, 104, 14],
        ],
        drop,
      ),
    x: -140,
    y: -135,
    w: 280,
    h: 256,
  },
  // The game turns it upside down
  arrow_down: {
    svg: put(
      0,
      0,
      3.3,
      180,
      pen()(
        path(
          'M0 -32Q4 -32 7 -28L28 0Q30 6 24 6H13V28Q13 33 8 33H-8Q-13 33 -13 28V6H-24Q-30 6 -28 0L-7 -28Q-4 -32 0 -32Z',
          '#FFC93C',
        ),
      ),
    ),
    x: -116,
    y: -130,
    w: 232,
    h: 260,
  },
  ...Object.fromEntries(
    Object.keys(ICONS).flatMap(name => [
      [`btn_${name}`, toolButton(name, 'rest')],
      [`btn_${name}_off`, toolButton(name, 'off')],
    ]),
  ),
};

module.exports = { FARMER, pictures };
