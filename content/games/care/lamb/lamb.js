// The lamb as a figure. It is drawn round the point where it would sit, and is as large as in the kitchen.
const { INK, path, circle, ellipse, stroke, group } = require('../../../../tools/contentkit/drawing/recipes');
const { pen, both, each, whole, puff, splat, fine, foam, soapBubble, twinkle, BUTTER } = require('../../../look/pen');
const { face, mouth } = require('../../../look/cast');

const SIZE = 1.23;
const [WOOL, SKIN, HOOF, MUD, NOSE] = ['#FFF8EA', '#FAD3B0', '#A3694B', '#B9835A', '#F2788F'];
const LOOKS = { iris: '#3FA9F0', nose: NOSE, brow: '#BA978F', lashes: true };
const enlarged = svg => group(`scale(${SIZE})`, svg);

// ---------- its parts ----------
const curl = (x, y, flip = 1) =>
  stroke(
    `M${x} ${y}c${-4 * flip} -22 ${28 * flip} -26 ${28 * flip} -6c0 10 ${-12 * flip} 12 ${-14 * flip} 4`,
    '#E9D5BE',
    5,
  );
const cleft = (draw, d) => draw.flat(fine(stroke(d, INK, 5)));
const body = draw =>
  draw(
    puff(0, -90, 146, 152, 14, WOOL),
    curl(-110, -110),
    curl(104, -70, -1),
    curl(-50, 6),
    curl(60, 20, -1),
    curl(-4, -60),
    fine(puff(4, -240, 120, 50, 11, '#F1E1D2')),
  );
const leg = draw =>
  draw(
    path('M-36 0L36 0L38 112C50 146 30 146 0 146C-34 146 -46 146 -38 112Z', SKIN),
    path('M-60 108Q0 92 60 108V160H-60Z', HOOF),
  ) + cleft(draw, 'M2 144V126');
const arm = draw =>
  draw(path('M0 -32L100 -31C148 -36 148 36 100 31L0 32Z', SKIN), path('M100 -40Q86 0 100 40L160 40L160 -40Z', HOOF)) +
  cleft(draw, 'M135 0L116 0') +
  draw(puff(20, 0, 46, 42, 7, WOOL));
const ear = draw =>
  draw(
    path('M-10 -16C30 -50 104 -36 126 8C96 50 26 48 -10 16Z', SKIN),
    path('M16 0C44 -22 84 -14 102 8C80 28 40 24 16 0Z', '#FFA9B8'),
  );
const hood = draw => draw(puff(0, -22, 178, 118, 14, WOOL));
const skull = draw =>
  draw(
    path(whole('M0 -100C90 -100 134 -60 140 0C166 70 110 134 0 134'), SKIN),
    fine(ellipse(0, 88, 66, 52, '#FFEBD6')),
    fine(puff(3, -102, 124, 54, 11, '#EDB896')),
  );
const forelock = draw => draw(puff(0, -114, 124, 56, 11, WOOL), curl(-30, -92), curl(62, -96, -1));
const features = (draw, wishes) => face(draw.on(0, 21, 0.94), { ...LOOKS, ...wishes });
const gaping = draw =>
  features(draw, { mood: 'amazed', gaze: [0, 1], mouthAt: false }) +
  mouth(draw.on(0, 50, [1.25, 1.15]), { kind: 'wide' }) +
  draw.small(path(whole('M0 34C10 34 16 36 16 42C16 48 6 54 0 54'), NOSE));
// The head in one piece, for buttons and photos
const portrait = (draw, wishes) =>
  hood(draw) +
  both(side => ear(draw.on(side * 136, -34, 1, side * 14, side < 0))) +
  skull(draw) +
  features(draw, wishes) +
  forelock(draw);

// 200 x 170 round (0, 0)
const lather = colour =>
  foam(
    [
      [-56, -22, 36],
      [0, -42, 38],
      [54, -24, 38],
      [-66, 26, 28],
      [66, 28, 28],
      [-22, 14, 44],
      [28, 30, 44],
      [-34, 58, 20],
      [84, -56, 11],
      [-86, -58, 9],
    ],
    colour,
  );
const LATHER = { x: -104, y: -88, w: 208, h: 176 };
// They cover all of the mud, and leave the face free
const PATCHES = [
  ['neck', -70, -480],
  ['neck', 74, -478],
  ['neck', -176, -410],
  ['neck', 176, -410],
  ['body', -96, -150],
  ['body', 96, -150],
  ['body', 0, -116],
];

// ---------- its motions ----------
// hop, squash and lean are of all of it; arms and ears rise by degrees; faces last equally long
const IDLE_FACES = [...Array(20).fill('glad'), 'blink', ...Array(7).fill('glad')];
const breath = [1, 1.015, 1, 1.015, 1];
// prettier-ignore
const ANY_TIME = {
  idle:            { seconds: 4, squash: breath, tilt: [0, 2.5, 0, -2.5, 0], ears: [0, 5, 0, 0, 12, 0, 0], arms: [0, 4, 0, 4, 0], faces: IDLE_FACES },
  happy:           { seconds: 1, hop: [0, 0, 46, 0, 22, 0], squash: [1, 1.06, 0.97, 1.05, 0.98, 1], arms: [0, 60, 84, 56, 80, 0], ears: [0, -8, 26, -10, 18, 0], faces: ['giggle'] },
  waving:          { seconds: 1.6, rightArm: [0, 86, 54, 86, 54, 86, 0], tilt: [0, -8, -8, 0], lean: [0, -2, -2, 0], ears: [0, 12, 4, 12, 0], faces: ['laughing', 'wink', 'laughing'] },
  waiting:         { seconds: 4, squash: breath, tilt: [0, -6, -6, 0, 6, 6, 0], ears: [0, 10, 0, 10, 0], tap: [0, 14, 0, 14, 0, 14, 0, 14, 0],
                     faces: ['calm', 'left', 'left', 'left', 'left', 'left', 'left', 'left', 'blink', 'right', 'right', 'right', 'right', 'right', 'right', 'right', 'calm', 'calm'] },
  eat_open_mouth:  { seconds: 0.8, arms: [0, 34], ears: [0, 18], squash: [1, 0.98], faces: ['laughing', 'gaping', 'gaping'] },
  eat_close_mouth: { seconds: 1.1, squash: [1, 1.03, 1, 1.03, 1, 1.03, 1], tilt: [0, 4, -4, 0], ears: [10, -6, 6, -6, 6, -6, 0], faces: ['chew', 'giggle', 'chew', 'giggle', 'chew', 'yum', 'yum'] },
  spicy:           { seconds: 1.8, tilt: [0, -7, 7, -7, 7, -5, 0], arms: [0, 70, 40, 76, 40, 70, 0], ears: [0, 34, 26, 34, 26, 20, 0], hop: [0, 16, 0, 16, 0, 0, 0],
                     faces: ['amazed', 'hot', 'hot', 'hot', 'giggle'], steam: { alpha: [0, 1, 1, 1, 0], scale: [0.8, 1, 0.95, 1.05, 1.1] } },
};
// prettier-ignore
const IN_THE_BATH = {
  dirty_wow:        { seconds: 1.1, hop: [0, 22, 0, 0], arms: [0, 72, 66, 0], ears: [0, 28, 22, 0], faces: ['amazed', 'amazed', 'laughing'] },
  dirty_soap:       { seconds: 1.2, tilt: [0, -6, 6, -6, 0], arms: [50, 70, 50, 70, 50], ears: [0, 14, 0, 14, 0], squash: [1, 1.02, 1, 1.02, 1], faces: ['giggle', 'laughing'] },
  dirty_bubble:     { seconds: 1.6, arms: [50, 60, 74, 50], ears: [0, 10, 26, 0], faces: ['amazed', 'amazed', 'amazed', 'giggle'], bubble: { alpha: [0, 1, 1, 1, 1, 0], scale: [0.1, 0.5, 0.8, 1, 1.1, 1.3], move: [[0, 0], [10, 0], [24, -4], [50, -20], [110, -70], [150, -130]] } },
  dirty_shock:      { seconds: 0.9, lean: [0, -2, 2, -2, 2, -2, 0], arms: [40, 80, 76, 40], ears: [0, 32, 28, 0], faces: ['amazed', 'amazed', 'laughing'], rinsed: true },
  dirty_satisfied:  { seconds: 1.4, tilt: [0, 7, -7, 0], arms: [40, 54, 54, 40], ears: [0, -16, -16, 0], faces: ['chew'], rinsed: true },
  clean_wepping:    { seconds: 1, tilt: [0, -9, 9, -9, 0], lean: [0, 2, -2, 2, 0], arms: [40, 62, 40], ears: [0, -14, 12, -14, 0], faces: ['giggle'] },
  clean_hair_drier: { seconds: 1, tilt: [0, -5, -6, 0], arms: [40, 68, 62, 40], ears: [0, 36, 18, 38, 18, 36, 18, 0], faces: ['chew', 'giggle'], fluff: [1, 1.06, 1.02, 1.07, 1] },
  clean_dressing_1: { seconds: 1.2, tilt: [0, 9, 9, 0], lean: [0, 3, 3, 0], rightArm: [0, 78, 78, 0], leftArm: [0, -14, -14, 0], faces: ['wink'] },
  clean_dressing_2: { seconds: 1.2, hop: [0, 30, 0, 30, 0], lean: [0, -4, 0, 4, 0], arms: [0, 76, 40, 76, 0], ears: [0, 20, -8, 20, 0], faces: ['laughing', 'giggle', 'laughing'] },
};

function animated(
  name,
  {
    seconds,
    hop = [0],
    squash = [1],
    lean = [0],
    tilt = [0],
    arms = [0],
    ears = [0],
    tap = [0],
    fluff = [1],
    faces,
    ...more
  },
) {
  const { leftArm = arms, rightArm = arms, steam, bubble, rinsed } = more,
    other = degrees => degrees.map(value => -value),
    mud = { alpha: [name.startsWith('dirty') && !rinsed ? 1 : 0] },
    shine = { alpha: name.startsWith('clean') && /idle|waiting|happy/.test(name) ? [0, 1, 0.2, 1, 0] : [0] };
  return {
    seconds,
    body: { turn: lean, scale: squash.map(wider => [wider, 1 / wider]), move: hop.map(up => [0, -up * SIZE]) },
    neck: { turn: tilt },
    hood: { scale: fluff },
    left_arm: { turn: leftArm },
    right_arm: { turn: other(rightArm) },
    left_ear: { turn: ears },
    right_ear: { turn: other(ears) },
    right_leg: { turn: other(tap) },
    face: { part: faces, at: faces.map((_, i) => (i * seconds) / faces.length) },
    body_mud: mud,
    ear_mud: mud,
    head_mud: mud,
    shine,
    ...(steam && { steam }),
    ...(bubble && { bubble }),
  };
}

// ---------- the figure ----------
function figure() {
  const bone = (on, x, y) => ({ on, at: [x * SIZE, y * SIZE] }),
    slot = (on, name, svg, alpha) => ({ [name]: { on, shows: name, parts: { [name]: enlarged(svg) }, alpha } }),
    sides = make => ({ ...make('left', -1), ...make('right', 1) }),
    patches = make => Object.assign({}, ...PATCHES.map((patch, i) => make(`bubbles_white_${i + 1}`, ...patch))),
    top = pen(0, -350);
  const faces = {
    ...Object.fromEntries(
      ['glad', 'calm', 'laughing', 'giggle', 'wink', 'amazed', 'yum'].map(mood => [mood, features(top, { mood })]),
    ),
    blink: features(top, { blink: true }),
    left: features(top, { mood: 'calm', gaze: [-1, -0.6] }),
    right: features(top, { mood: 'calm', gaze: [1, -0.6] }),
    chew: features(top, { mood: 'asleep' }),
    hot: features(top, { mood: 'dizzy', cheek: '#FF6B6B' }),
    gaping: gaping(top),
  };
  const motions = {
    ...Object.fromEntries(
      ['clean', 'dirty'].flatMap(state =>
        Object.entries(ANY_TIME).map(([name, motion]) => [`${state}_${name}`, motion]),
      ),
    ),
    ...IN_THE_BATH,
  };
  return {
    field: { x: -370, y: -880, w: 740, h: 1068 },
    bones: {
      ground: bone(undefined, 0, 150),
      body: bone('ground', 0, 150),
      neck: bone('body', 0, -240),
      hood: bone('neck', 0, -372),
      ...sides((name, side) => ({
        [`${name}_leg`]: bone('body', side * 62, 30),
        [`${name}_arm`]: bone('body', side * 116, -160),
        [`${name}_ear`]: bone('neck', side * 136, -384),
      })),
      hat: bone('neck', 0, -462),
      glasses: bone('neck', 0, -329),
      mouth: bone('neck', 0, -256),
      buckle: bone('body', 0, -168),
      steam: bone('neck', 0, -400),
      bubble: bone('neck', 0, -256),
      ...patches((name, on, x, y) => ({ [name]: bone(on, x, y) })),
    },
    slots: {
      // Two unseen corners give it one size whatever it does and wears
      ...slot('ground', 'upper_corner', circle(-296, -711, 4, INK), 0),
      ...slot('ground', 'lower_corner', circle(296, 146, 4, INK), 0),
      ...slot('ground', 'shadow', ellipse(0, 134, 150, 15, INK), 0.16),
      ...sides((name, side) => slot(`${name}_leg`, `${name}_leg`, leg(pen(side * 62, 0, 1, 0, side < 0)))),
      ...sides((name, side) => slot(`${name}_arm`, `${name}_arm`, arm(pen(side * 116, -160, 1, side * 36, side < 0)))),
      ...slot('body', 'body', body(pen())),
      ...slot('body', 'body_mud', splat(-76, -136, 70, MUD, 10), 0),
      ...slot('hood', 'hood', hood(top)),
      ...sides((name, side) =>
        slot(`${name}_ear`, `${name}_ear`, ear(top.on(side * 136, -34, 1, side * 14, side < 0))),
      ),
      ...slot('right_ear', 'ear_mud', splat(196, -364, 44, MUD, 200), 0),
      ...slot('neck', 'skull', skull(top) + forelock(top)),
      face: {
        on: 'neck',
        shows: 'glad',
        parts: Object.fromEntries(Object.entries(faces).map(([name, svg]) => [name, enlarged(svg)])),
      },
      ...slot(
        'neck',
        'head_mud',
        splat(-56, -488, 56, MUD) + splat(84, -476, 30, MUD, 80) + splat(-118, -356, 30, MUD, 60),
        0,
      ),
      ...slot('mouth', 'mouth', ellipse(0, -256, 110, 76, INK), 0), // where food counts as eaten: more than is seen
      buckle: {},
      glasses: {},
      hat: {},
      ...patches((name, on, x, y) =>
        slot(name, name, group(`translate(${x} ${y}) scale(${1 / SIZE})`, lather('#3FA9F0')), 0),
      ),
      ...slot(
        'steam',
        'steam',
        both(side =>
          pen(side * 178, -512).small(puff(0, 0, 30, 24, 7, '#fff'), puff(side * 22, -58, 17, 14, 6, '#fff')),
        ),
        0,
      ),
      ...slot('bubble', 'bubble', soapBubble(0, -256, 54), 0),
      ...slot(
        'body',
        'shine',
        each(
          [
            [-196, -500, 22],
            [214, -270, 18],
            [-206, -230, 14],
            [176, -520, 13],
          ],
          (x, y, r) => twinkle(x, y, r, BUTTER),
        ),
        0,
      ),
    },
    motions: Object.fromEntries(Object.entries(motions).map(([name, motion]) => [name, animated(name, motion)])),
  };
}

module.exports = { SIZE, LATHER, enlarged, figure, portrait, lather };
