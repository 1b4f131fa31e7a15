// The polar bear in his boat. The app aims and stretches the bone `wire`; the ring hangs on `rod_end`.
const {
  INK,
  PAPER,
  WOOD,
  path,
  circle,
  ellipse,
  rect,
  stroke,
} = require('../../../../tools/contentkit/drawing/recipes');
const { heart } = require('../../../look/parts');
const {
  CHERRY,
  MINT,
  SKY,
  MANGO,
  BUTTER,
  pen,
  times,
  each,
  whole,
  blob,
  limb,
  put,
  within,
  gleam,
} = require('../../../look/pen');
const { pieces } = require('../../../look/cast');
const { OUTFITS, HATS } = require('../../../look/wardrobe');

// (0, 0) is the middle of the boat, on the water
const SEAT = [-71, -72],
  NECK = [-79, -150],
  GRIP = [-29, -116],
  BEND = [190, -240],
  TIP = [310, -246];
const WIRE = 70;
const POSE = {
  gaze: [1, 0.4],
  front: true,
  arms: [
    [86, -214],
    [236, -290],
  ],
  legs: false,
  tail: false,
  wear: OUTFITS.striped,
  hat: HATS.sunHat,
};
const bear = wishes => pieces(pen(-61, -38, 0.41, -9), 'polarBear', { ...POSE, ...wishes });

function boat(water) {
  const draw = water.on(0, -28, 1, -3),
    hull = 'M-160 -62Q0 -34 172 -78C164 -4 122 40 70 42H-80C-130 40 -156 -4 -160 -62Z';
  return (
    water.cut(
      'M-200 -200H200V-2H-200Z',
      draw(path(hull, CHERRY), stroke('M-170 -14Q0 14 180 -28', PAPER, 14)) +
        draw.lined(path(limb([-160, -62], [0, -32], [172, -78], 20), WOOD.face)) +
        draw.on(-58, -10).cord(blob(Array(8).fill(21)), PAPER, 14) +
        draw
          .on(-58, -10, 0.92)
          .flat(times(4, i => put(0, 0, 1, 45 + i * 90, path('M-8 -30Q0 -32 8 -30L4 -15H-4Z', MANGO)))),
    ) + water.flat(stroke('M-150 -4' + times(4, () => 'q19 -10 38 0t38 0'), '#F2FCFB', 10))
  );
}
// Below the rod, clear of the paws
const bowl =
  pen(94, -112, 0.92)(
    path(whole('M0 -50L38 -50C70 -20 64 50 0 50'), '#E4F7FD'),
    path('M-70 -22q12 -8 24 0t24 0t24 0t24 0t24 0t24 0V60H-70Z', '#7FCBF7'),
    circle(28, 6, 5, '#C9ECFC'),
    circle(18, -8, 3.5, '#C9ECFC'),
    gleam('M-46 2Q-48 -16 -38 -28', 6, 0.9),
  ) + pen(94, -158, 0.92).small(ellipse(0, 0, 42, 8, '#BFE9FA'));
// A catch flies to 0.3 of the figure's width: as wide as this unseen corner makes it, that is the bowl
const corner = circle(740, -100, 4, INK);

const ring = (x, y) =>
  pen(x, y + 44).cord('M0 -34A30 34 0 0 1 0 34A30 34 0 0 1 0 -34', PAPER, 11) +
  pen(x, y + 44).flat(
    each([-1, 1], side => stroke(`M${side * 30} -4v8`, CHERRY, 10)),
    stroke('M-4 34h8', CHERRY, 10),
  ) +
  pen(x, y + 4).small(circle(0, 0, 10, SKY));

const bolt = (x, y, turn) => pen(x, y, 1, turn).small(path('M4 -26L-14 4H-2L-6 26L14 -6H2Z', BUTTER));
const shown = (...parts) => ({ part: parts });
const tug = degrees => ({ rod: { turn: degrees }, rod_tip: { turn: degrees.map(turn => turn * 1.6) } });
const showing = slot => ({
  [slot]: {
    alpha: [0, 1, 1, 1, 0],
    move: [
      [0, 10],
      [0, -24],
    ],
  },
});

const { leftArm, rightArm, body, rightPaw } = bear();
const heads = Object.fromEntries(
  ['glad', 'laughing', 'giggle', 'dizzy', 'wink'].map(mood => [mood, bear({ mood }).head]),
);
const END = [TIP[0], TIP[1] + WIRE];

const fisher = {
  field: { x: -200, y: -400, w: 950, h: 410 },
  bones: {
    root: { at: [0, 0] },
    boat: { on: 'root', at: [0, 0] },
    body: { on: 'boat', at: SEAT },
    neck: { on: 'body', at: NECK },
    rod: { on: 'root', at: GRIP },
    rod_tip: { on: 'rod', at: BEND },
    wire: { on: 'rod_tip', at: TIP, to: END },
    rod_end: { on: 'wire', at: END, to: [END[0], END[1] + 40] },
    hearts: { on: 'root', at: [0, -300] },
    bolts: { on: 'root', at: [0, -300] },
  },
  slots: {
    corner: { on: 'root', alpha: 0, shows: 'corner', parts: { corner } },
    wire: rect(TIP[0] - 2, TIP[1], 4, WIRE, 0, INK),
    body: within(rect(-200, -400, 400, 340, 0, INK), rightArm + body),
    rod_tip: pen().cord(`M${BEND}Q250 -268 ${TIP}`, '#CF9660', 7) + pen(...TIP).small(circle(0, 0, 6, CHERRY)),
    rod:
      pen().cord(`M-45 -102C0 -178 80 -195 ${BEND}`, '#CF9660', 8) +
      pen(...BEND).small(circle(0, 0, 7, CHERRY)) +
      pen(-1, -128).small(circle(0, 0, 15, MINT), circle(0, 0, 5, PAPER)),
    arms: { on: 'body', shows: 'arms', parts: { arms: leftArm + rightPaw } },
    head: { on: 'neck', shows: 'glad', parts: { ...heads, blink: bear({ blink: true }).head } },
    bowl: { on: 'boat', shows: 'bowl', parts: { bowl } },
    boat: boat(pen()),
    rod_end: ring(...END),
    hearts: { alpha: 0, shows: 'hearts', parts: { hearts: heart(30, -300, 44) + heart(124, -290, 54) } },
    bolts: {
      alpha: 0,
      shows: 'bolts',
      parts: { bolts: bolt(26, -270, -30) + bolt(96, -290, 24) + bolt(104, -226, 70) },
    },
  },
  limbs: [['wire']],
  motions: {
    Idle: {
      seconds: 4,
      boat: { turn: [0, 1, -1, 0] },
      neck: { turn: [0, 3, -2, 0] },
      head: { part: ['glad', 'blink', 'glad'], at: [0, 2.8, 2.95] },
    },
    Throw: { seconds: 0.5, body: { turn: [0, -5, 3, 0] }, ...tug([0, -7, 4, 0]), head: shown('laughing') },
    Happy: {
      seconds: 1.6,
      boat: { turn: [0, -3, 3, -2, 0] },
      neck: { turn: [0, -8, 6, -8, 0] },
      ...tug([0, -4, 2, -1, 0]),
      head: shown('giggle'),
    },
    love: { seconds: 1.6, neck: { turn: [0, -10, -10, 0] }, head: shown('wink'), ...showing('hearts') },
    electric: {
      seconds: 1.6,
      body: { turn: [0, ...Array(6).fill([-3, 3]).flat(), 0] },
      ...tug([0, ...Array(6).fill([2, -2]).flat(), 0]),
      head: shown('dizzy'),
      ...showing('bolts'),
    },
  },
};

module.exports = { POSE, fisher, boat };
