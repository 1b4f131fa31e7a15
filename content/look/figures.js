// Everybody who lives here. A character never floats as a head: it has our face and our body.
const {
  INK,
  path,
  circle,
  ellipse,
  stroke,
  group,
  faint,
  ink,
  ground,
  box,
  pic,
} = require('../../tools/contentkit/drawing/recipes');
const { pencil } = require('./parts');
const both = draw => draw(-1) + draw(1); // left and right

// ---------- face and body ----------
const cheeks = gap => both(side => faint(0.8, ellipse(side * (gap + 14), 21, 10, 7.5, '#FF8FA0')));
const EYES = {
  open: gap => both(side => ellipse(side * gap, 0, 8.5, 11.5, INK) + circle(side * gap - 3, -5, 3.6, '#fff')),
  shut: gap => both(side => stroke(`M${side * gap - 9} 1Q${side * gap} 9 ${side * gap + 9} 1`, INK, 5)),
  happy: gap => both(side => stroke(`M${side * gap - 10} 4Q${side * gap} -12 ${side * gap + 10} 4`, INK, 5.5)),
};
const open = d => path(d, '#C93A5B') + stroke(d, INK, 4);
const MOUTHS = {
  laughing: open('M-15 27Q0 31 15 27Q12 44 0 44Q-12 44 -15 27Z'),
  speaking: open('M-9 30Q0 25 9 30Q9 41 0 41Q-9 41 -9 30Z'),
  smiling: stroke('M-13 29Q0 40 13 29', INK, 4.5),
};
const nose = ellipse(0, 16, 11, 8, INK) + ellipse(-3.5, 13, 3.5, 2, '#fff');
const face = (x, y, scale, gap = 21) =>
  group(`translate(${x} ${y}) scale(${scale})`, cheeks(gap), EYES.open(gap), MOUTHS.laughing, nose);

const ARMS = { down: 14, hip: 34, out: 62, up: 132 }; // degrees away from hanging
const arm = (side, pose, fill) =>
  group(
    `translate(${side * 32} -98) scale(${side} 1) rotate(${-ARMS[pose]})`,
    path('M-10 0A10 10 0 0 1 10 0L12 54A13 13 0 1 1 -12 54Z', fill),
  );

// Stands on (x, y), about 220 high at scale 1, its head centred 148 above the ground.
// Each limb is inked for itself, so that rig() can hang it on a bone
function limbs(x, y, scale, { coat, belly, feet = coat, scarf }) {
  const part = shapes => ink(shapes, { x, y, scale, line: scale < 0.8 ? 4 : 5, inner: 2.5 });
  return {
    leg: side =>
      part(
        path(`M${side * 28} -40V-14H${side * 34}A11 11 0 0 ${side < 0 ? 0 : 1} ${side * 34} 4H${side * 5}V-40Z`, feet),
      ),
    body: () =>
      part(
        path('M-28 -112C-46 -92 -52 -62 -44 -38Q-36 -20 0 -20Q36 -20 44 -38C52 -62 46 -92 28 -112Z', coat) +
          ellipse(0, -56, 29, 31, belly),
      ),
    arm: (side, pose) => part(arm(side, pose, coat)),
    scarf: () => (scarf ? part(path('M-30 -108Q0 -88 30 -108L35 -96Q0 -72 -35 -96Z', scarf)) : ''),
  };
}
function figure(x, y, scale, { left = 'down', right = 'up', behind = '', head, shadow = true, ...look }) {
  const { leg, body, arm, scarf } = limbs(x, y, scale, look);
  const arms = raised =>
    [
      [-1, left],
      [1, right],
    ]
      .map(([side, pose]) => ((pose === 'up') === raised ? arm(side, pose) : ''))
      .join('');
  return (
    (shadow ? ground(x, y, 130 * scale, 0.28) : '') +
    behind +
    arms(true) +
    both(leg) +
    body() +
    arms(false) +
    scarf() +
    head(x, y - 148 * scale)
  );
}

// The same figure cut into parts, for kit.figure. `head` draws the head without a face, `faceAt` says where that belongs,
// and `spines` are drawings that stand out from behind it: { name: { svg, angle } }
const HEAD = [0, -148];
function rig(scale, { head, faceAt, gap, spines = {}, ...look }) {
  const { leg, body, arm, scarf } = limbs(0, 0, scale, look),
    scaled = point => point.map(value => value * scale);
  const onFace = shapes => group(`translate(0 ${faceAt}) scale(${scale})`, shapes);
  const bone = (on, at, to) => ({ on, at: scaled(at), to: to && scaled(to) });
  const hand = side => [
    side * (32 + 62 * Math.sin((ARMS.hip * Math.PI) / 180)),
    -98 + 62 * Math.cos((ARMS.hip * Math.PI) / 180),
  ];
  const tip = angle => [150 * Math.sin((angle * Math.PI) / 180), HEAD[1] - 150 * Math.cos((angle * Math.PI) / 180)];
  const each = make => Object.fromEntries(Object.entries(spines).map(([name, spine]) => [name, make(spine)]));
  return {
    field: { x: -200 * scale, y: -330 * scale, w: 400 * scale, h: 360 * scale },
    bones: {
      ground: bone(undefined, [0, 0]),
      figure: bone(undefined, [0, 0]),
      left_leg: bone('figure', [-17, -34]),
      right_leg: bone('figure', [17, -34]),
      body: bone('figure', [0, -22]),
      left_arm: bone('body', [-32, -98], hand(-1)),
      right_arm: bone('body', [32, -98], hand(1)),
      head: bone('body', [0, -104]),
      ...each(({ angle }) => bone('head', HEAD, tip(angle))),
    },
    slots: {
      // from back to front
      ground: ground(0, 0, 130 * scale, 0.28),
      ...each(({ svg }) => svg),
      left_leg: leg(-1),
      right_leg: leg(1),
      body: body(),
      left_arm: arm(-1, 'hip'),
      right_arm: arm(1, 'hip'),
      ...(look.scarf && { scarf: { on: 'body', shows: 'scarf', parts: { scarf: scarf() } } }),
      head: head(0, HEAD[1] * scale) + onFace(cheeks(gap) + nose),
      eyes: {
        on: 'head',
        shows: 'open',
        parts: Object.fromEntries(Object.entries(EYES).map(([name, draw]) => [name, onFace(draw(gap))])),
      },
      mouth: {
        on: 'head',
        shows: 'laughing',
        parts: Object.fromEntries(Object.entries(MOUTHS).map(([name, shapes]) => [name, onFace(shapes)])),
      },
    },
  };
}

// ---------- friends: the package's head without its own face ----------
const FRIENDS = {
  // layers to drop, height of the eyes in the drawing, coat, belly
  bear: [[3], 15, '#A3694B', '#F0C48D'],
  panda: [[3], 15, '#4A2B63', '#F3EEF9'],
  fox: [[3], 18, '#FF9640', '#FFE3BD'],
  'rabbit-face': [[4, 5], 19.5, '#D8CFE4', '#FFFDF7'],
  'cat-face': [[2, 4, 5], 16.5, '#F2A92B', '#FFE3BD'],
  hamster: [[2, 3, 4], 17, '#FFBE7A', '#FFF3B8'],
  'polar-bear': [[3, 4], 15.5, '#F3EEF9', '#FFFDF7'],
  raccoon: [[4], 17.5, '#A99FBC', '#F3EEF9'],
};
const FRIENDS_GAP = 19; // between nose and eye
function looksOf(name, scale) {
  const [drop, eyes, coat, belly] = FRIENDS[name],
    size = 136 * scale,
    { y: top, h } = box(name);
  const head = (x, y) => pic(name, x, y, size, { drop, line: scale < 0.8 ? 4 : 5, inner: 2.5 });
  return { coat, belly, head, eyesBelowMiddle: ((eyes - top - h / 2) * size) / 32 };
}
function friend(name, x, y, scale, pose) {
  const { head, eyesBelowMiddle, ...look } = looksOf(name, scale);
  return figure(x, y, scale, {
    ...look,
    head: (hx, hy) => head(hx, hy) + face(hx, hy + eyesBelowMiddle, scale, FRIENDS_GAP),
    ...pose,
  });
}

// ---------- the guide: a hedgehog whose spines are colouring pencils ----------
const SPINES = ['#F2516C', '#FF9640', '#FFC93C', '#5DC263', '#3FA9F0', '#9B6FE0', '#FF7DB8'];
const GUIDE = { coat: '#A3694B', belly: '#FFE3BD', feet: '#74463A', scarf: '#43ACF2' };
function guideHead(x, y, scale) {
  // the head without a face, and the spines behind it
  const part = shapes => ink(shapes, { x, y, scale, line: scale < 0.8 ? 3.5 : 4.5, inner: 2 });
  const fan = (count, length, first) =>
    Array.from({ length: count }, (_, i) => {
      const angle = (i - (count - 1) / 2) * 30;
      return { angle, svg: part(group(`rotate(${angle})`, pencil(SPINES[(i + first) % 7], length, 27))) };
    });
  const head = part(
    path('M0 -54C36 -54 58 -34 58 0C58 34 36 52 0 52C-36 52 -58 34 -58 0C-58 -34 -36 -54 0 -54Z', GUIDE.coat) +
      path('M0 -24C9 -42 47 -40 49 -4C50 28 30 47 0 47C-30 47 -50 28 -49 -4C-47 -40 -9 -42 0 -24Z', GUIDE.belly),
  );
  return { head, spines: [...fan(8, 112, 3), ...fan(7, 104, 0)] };
}
function guide(x, y, scale, pose) {
  const { head, spines } = guideHead(x, y - 148 * scale, scale);
  return figure(x, y, scale, {
    ...GUIDE,
    behind: spines.map(({ svg }) => svg).join(''),
    head: (hx, hy) => head + face(hx, hy - 2 * scale, scale),
    ...pose,
  });
}
function guideRig(scale) {
  const { head, spines } = guideHead(0, HEAD[1] * scale, scale);
  return rig(scale, {
    ...GUIDE,
    head: () => head,
    gap: 21,
    faceAt: (HEAD[1] - 2) * scale,
    spines: Object.fromEntries(spines.map((spine, i) => ['spine_' + i, spine])),
  });
}

module.exports = { FRIENDS, face, figure, friend, guide, guideRig };
