// Our friends: one face, one head each, one body. All three take a pen and one list of wishes.
//
//   face(pen(x, y, 0.3), { mood: 'asleep' })                      on a cloud, a cabbage, anything
//   head(pen(x, y, 0.4), 'fox', { mood: 'wink', gaze: [1, 0] })   330 wide at scale 1
//   friend(pen(x, y, 0.5), 'bear', { arms: [40, 120] })           stands on (x, y), 630 high at scale 1
const { INK, PAPER, path, circle, ellipse, rect, stroke, group } = require('../../tools/contentkit/drawing/recipes');
const { PINK, BLUSH, MANGO, LEAF, MINT, SKY, CREAM, darker, each } = require('./pen');
const { both, polar, moved, pair, whole, put, within, marked, puff, shadowed, fine } = require('./pen');

// ---------- the face, round the point between the eyes ----------
// Eyes (or the left and the right one), mouth, and how far the brows rise
const MOODS = {
  glad: ['open', 'open'],
  calm: ['open', 'smile'],
  laughing: ['open', 'wide', 4],
  giggle: ['happy', 'wide'],
  wink: [['open', 'happy'], 'wide'],
  amazed: ['round', 'round', 12],
  yum: ['open', 'tongue'],
  dizzy: ['spiral', 'tongue', 6],
  asleep: ['shut', 'smile', -6],
};
// A face that is drawn small has plainer eyes and a larger mouth, and no line of it gets thinner than `least`
const isSmall = draw => draw.size < 0.52;
const bold = (draw, width, least) => Math.max(width, least / draw.size);
const asFace = drawn => `<g class="face">${drawn}</g>`; // by this a colouring page knows it

// An open eye is dark, with a coloured sickle below and two lights
const pupil = (iris, light = 9.5) =>
  ellipse(0, 0, 25, 31, INK) +
  ellipse(0, 7, 19.5, 20, iris) +
  ellipse(0, -3, 19, 20, INK) +
  circle(-8, -12, light, '#fff') +
  circle(10, 11, light * 0.46, '#fff');
const eyeball = (line, inside) =>
  ellipse(0, 0, 26 + line, 31 + line, INK) +
  ellipse(0, 1.5, 26, 30, '#fff') +
  within(ellipse(0, 0, 28, 33, INK), inside);
const EYES = {
  open: (draw, { iris, lid, gaze: [x, y], side }) =>
    isSmall(draw)
      ? (lid === INK ? '' : ellipse(0, 0, 32, 38, lid)) + put(x * 3, y * 3, 1.16, 0, pupil(iris, 10))
      : eyeball(4, put(x * 4 - side * 2, y * 4, 1, 0, pupil(iris))),
  round: (draw, { iris, gaze: [x, y] }) =>
    put(0, -2, 1.1, 0, eyeball(bold(draw, 4, 2), put(x * 5, y * 5, 0.84, 0, pupil(iris, 10.5)))),
  happy: (draw, { lid }) => stroke('M-25 12Q0 -28 25 12', lid, bold(draw, 9, 3.8)),
  shut: (draw, { lid }) => stroke('M-25 2Q0 30 25 2', lid, bold(draw, 9, 3.8)),
  spiral: (draw, { lid, side }) =>
    group(
      `scale(${side || 1} 1)`,
      stroke('M-2 0a8 8 0 0 1 14 5a16 16 0 0 1 -30 3a24 24 0 0 1 24 -32a31 31 0 0 1 27 37', lid, bold(draw, 7, 3)),
    ),
};
// One eye, 60 wide: for whoever is seen from the side, or has three
function eye(draw, { kind = 'open', iris = '#7A55B8', lid = INK, gaze = [0, 0], side = 0, lashes } = {}) {
  const lash = stroke(
    `M${side * 20} -20q${side * 10} 0 ${side * 17} -9M${side * 25} -8q${side * 9} 1 ${side * 16} -5`,
    INK,
    bold(draw, 5.5, 2),
  );
  return asFace(draw.flat(lashes && /open|round/.test(kind) ? lash : '', EYES[kind](draw, { iris, lid, gaze, side })));
}

// Mouths hang from (0, 0). Each is [what opens, the height of the tongue in it, the lip]
const TONGUE = '#FF8FA0',
  LIP = pair('M0 -8L0 0C4 14 26 16 34 2');
const MOUTHS = {
  smile: ['', 0, 'M-32 10Q0 42 32 10'],
  open: [whole('M0 9Q20 9 36 2C36 36 20 54 0 54'), 52],
  wide: [whole('M0 9Q22 9 42 1C42 42 22 62 0 62'), 58],
  round: [whole('M0 8C26 8 28 56 0 56'), 56],
  tongue: ['', 0, 'M-36 8Q0 40 38 6', 'M-2 24C-2 62 44 58 28 14Q14 24 -2 24Z'],
};
// The same under a nose
const MUZZLES = {
  smile: ['', 0, LIP],
  open: [whole('M0 1Q8 13 23 11C23 32 12 40 0 40'), 38, LIP],
  wide: [whole('M0 1Q12 16 31 7C33 36 18 50 0 50'), 45, LIP],
  round: [whole('M0 8C20 8 22 46 0 46'), 48, 'M0 -8L0 6'],
  tongue: ['', 0, LIP, 'M2 5C-2 44 40 42 29 8Q14 16 2 5Z'],
};
const NOSE = whole('M0 -27C10 -27 17 -25 17 -19C17 -13 6 -5 0 -5');
// A mouth by itself; with the colour of a nose it is a muzzle
function mouth(draw, { kind = 'smile', nose, teeth } = {}) {
  const [opening, tongueAt, lip, licking] = (nose ? MUZZLES : MOUTHS)[kind],
    line = bold(draw, nose ? 5.5 : 8, 2.6);
  const inside =
    ellipse(0, tongueAt, nose ? 21 : 26, nose ? 16 : 21, TONGUE) + (teeth ? rect(-12, 0, 24, 22, 5, '#fff') : '');
  return asFace(
    draw.flat(
      opening ? marked(opening, '#8E2A4E', inside) + stroke(opening, INK, line * 0.9) : '',
      licking ? path(licking, TONGUE) + stroke(licking, INK, line * 0.9) : '',
      lip ? stroke(lip, INK, line) : '',
      nose ? path(NOSE, nose) + stroke(NOSE, INK, line * 0.7) + ellipse(-5, -21, 5.5, 3, '#fff') : '',
    ),
  );
}
// Cheeks, brows, eyes and mouth, 270 wide. gaze runs from -1 to 1, across and down. iris, nose and brow are colours;
// nostrils are [x, y, colour]; mouthAt: false leaves room for a beak
function face(
  draw,
  { mood = 'glad', gap = 68, nose, mouthAt = nose ? 50 : 28, cheek = '#FFA3B1', brow, teeth, nostrils, ...looks } = {},
) {
  const [eyes, kind, rise = 0] = MOODS[mood],
    [left, right = left] = [].concat(eyes);
  const brows = pair(`M${gap - 16} ${-55 - rise}Q${gap} ${-65 - rise} ${gap + 17} ${-53 - rise}`);
  return (
    draw.flat(
      fine(
        both(side => ellipse(side * (gap + 44), 54, 26, 17, cheek)),
        brow ? stroke(brows, brow, bold(draw, 6.5, 2.2)) : '',
      ),
    ) +
    both(side => eye(draw.on(side * gap, 0), { ...looks, side, kind: side < 0 ? left : right })) +
    (nostrils ? asFace(draw.flat(both(side => ellipse(side * nostrils[0], nostrils[1], 10, 14, nostrils[2])))) : '') +
    (mouthAt ? mouth(draw.on(0, mouthAt, nose && isSmall(draw) ? 1.2 : 1), { kind, nose, teeth }) : '')
  );
}

// ---------- the friends ----------
// All skulls have one crown, so that every hat fits everybody
const CROWN = 'M0 -134C92 -134 148 -84 157 -10';
const ROUND = whole(CROWN + 'C160 14 168 30 166 56C160 116 84 138 0 138');
const TUFTED = whole(CROWN + 'Q162 16 186 30Q182 42 170 47Q176 58 186 66Q174 80 156 84C130 124 70 138 0 138');
const CHUBBY = whole(CROWN + 'C176 8 186 34 184 62C180 124 90 140 0 140');
// The right ear, outside and inside
const EARS = {
  round: [
    'M62 -116C56 -186 160 -196 174 -126C178 -96 162 -70 140 -62Z',
    'M94 -112C92 -154 142 -158 148 -122Q150 -100 132 -90Z',
  ],
  small: [
    'M74 -112C70 -168 152 -178 163 -122C166 -98 154 -78 136 -70Z',
    'M100 -108C98 -142 136 -146 141 -118Q142 -100 128 -90Z',
  ],
  petal: [
    'M66 -116C56 -170 110 -200 152 -184C182 -150 172 -96 138 -66Z',
    'M92 -112C86 -146 114 -168 139 -160Q156 -128 126 -88Z',
  ],
  short: [
    'M50 -120C66 -166 104 -194 132 -192C166 -176 168 -100 146 -54Z',
    'M84 -116Q100 -152 127 -160Q144 -128 132 -86Z',
  ],
  pointed: [
    'M40 -120C66 -168 110 -206 136 -212Q150 -214 154 -198C164 -150 160 -90 146 -50Z',
    'M76 -118Q100 -160 131 -180Q142 -130 132 -84Z',
  ],
  tall: [
    'M34 -122C56 -180 112 -226 146 -236Q160 -238 163 -222C176 -160 168 -90 146 -44Z',
    'M74 -118Q98 -170 140 -198Q152 -136 132 -80Z',
  ],
  long: [
    'M26 -120C6 -190 26 -300 82 -304C140 -302 132 -190 98 -104Q56 -80 26 -120Z',
    'M50 -120C38 -180 48 -268 80 -272C110 -266 102 -180 80 -112Z',
  ],
};
// What is painted on the head
const muzzle = fill => path(whole('M0 18C44 18 70 50 70 84C70 116 40 132 0 132'), fill);
const bib = fill => path(whole('M0 -4C18 -4 20 46 60 56C100 64 120 100 110 160L0 160'), fill);
const MARKS = {
  tabby: bib(CREAM) + stroke('M0 -150L0 -92' + pair('M36 -150L30 -98M186 -2L134 6'), '#EE9433', 15),
  chin: path(whole('M0 22C30 22 34 52 66 60C100 70 110 110 100 160L0 160'), PAPER),
  cheeks: path(whole('M0 44C24 44 22 -26 72 -26C116 -26 126 30 210 22L210 160L0 160'), CREAM),
  blaze: path(whole('M0 -104C20 -104 12 30 44 52C80 70 120 20 210 34L210 160L0 160'), '#FFF6DF'),
  patches: path(pair('M62 -28C100 -30 124 14 120 40C114 70 66 68 44 54C20 36 26 -26 62 -28Z'), '#8773A3'),
  mask:
    path(whole('M0 10C20 -30 40 -66 80 -64C130 -60 150 -10 210 20L210 160L0 160'), PAPER) +
    path(pair('M18 22C24 -14 50 -30 78 -28C120 -24 140 20 172 48C130 66 60 68 18 22Z'), '#7A6C96') +
    path(whole('M0 -150L21 -150Q16 -40 0 20'), '#8F84A8'),
};
// Tails grow from (0, 0) to the right
const BRUSH = 'M0 -20C50 50 90 10 130 0Q166 -8 190 -36C220 70 160 144 90 134C40 128 6 80 -10 20Z';
const TAILS = {
  stub: (draw, { limbs, coat }) => draw(circle(58, 16, 28, limbs || coat)),
  bobble: draw => draw(puff(52, 22, 36, 36, 8, PAPER)),
  curl: (draw, { coat }) =>
    draw(
      path('M10 -20C40 50 116 70 126 24C132 -14 186 -10 182 34C172 134 30 116 -10 20Z', coat),
      circle(158, 4, 38, CREAM),
      stroke('M64 50L50 96M104 60L112 104', '#EE9433', 16),
    ),
  brush: (draw, { coat }) =>
    draw(path(BRUSH, coat), path('M120 -20L136 30L112 44L146 62L140 92L210 90L210 -50Z', CREAM)),
  ringed: (draw, { coat }) =>
    draw(path(BRUSH, coat), stroke('M74 10Q80 70 46 124M120 -6Q146 60 124 140M170 -30Q200 20 196 80', '#7A6C96', 27)),
};
// A new friend is one row. Where it says nothing: the skull is round, the nose is ink, the inside of the ears is pink,
// limbs are of the coat's colour and paws of the belly's. lid is for eyes on a dark patch.
// prettier-ignore
const FRIENDS = {
  bear:      { coat: '#BC8157', belly: '#FBDFB5', iris: '#D9964F', ear: 'round', tail: 'stub', marks: muzzle('#FBDFB5'),
               inEar: '#FBDFB5', cheek: '#FF9C9C', girth: 1.2 },
  polarBear: { coat: '#FCFAFF', belly: '#E6EEFB', iris: SKY, ear: 'small', tail: 'stub', marks: muzzle('#E6EEFB'),
               brow: '#B4AAC8', girth: 1.2 },
  rabbit:    { coat: '#E9E1F3', belly: PAPER, iris: SKY, ear: 'long', tail: 'bobble', marks: MARKS.chin,
               nose: PINK, lashes: true, whiskers: true },
  cat:       { coat: '#FFC25E', belly: CREAM, iris: MINT, ear: 'pointed', tail: 'curl', marks: MARKS.tabby,
               skull: TUFTED, nose: PINK, lashes: true, whiskers: true },
  fox:       { coat: MANGO, belly: CREAM, iris: LEAF, ear: 'tall', tail: 'brush', marks: MARKS.cheeks,
               skull: TUFTED, inEar: CREAM, paws: '#A3694B' },
  raccoon:   { coat: '#B4AAC8', belly: PAPER, iris: MANGO, ear: 'short', tail: 'ringed', marks: MARKS.mask,
               skull: TUFTED, inEar: '#6E6385', paws: '#8A7DA6', lid: PAPER },
  panda:     { coat: PAPER, belly: PAPER, iris: '#C7A8F0', ear: 'round', tail: 'stub', marks: MARKS.patches,
               inEar: '#8B78A3', limbs: '#6F5A8C', lid: PAPER, brow: '#A99FBC', girth: 1.2 },
  hamster:   { coat: '#FFB05E', belly: '#FFF6DF', iris: '#C9803F', ear: 'petal', tail: 'stub', marks: MARKS.blaze,
               skull: CHUBBY, nose: '#F2788F', inEar: '#FFA9B8', teeth: true, girth: 1.5 },
};
// Any wish may overrule the row: { coat: '#CFC4E2' } makes a grey hamster
function looksOf(name, wishes) {
  const looks = { skull: ROUND, nose: INK, inEar: BLUSH, girth: 1.1, gaze: [0, 0], ...FRIENDS[name], ...wishes };
  return { brow: darker(darker(looks.coat)), paws: looks.limbs || looks.belly, ...looks };
}

// Ears, skull and face round (0, 0); the face turns a little with the gaze. ears: how far the two lean outwards.
// hood lies behind the head and hat on it: each a function of the pen, or a list of such
function head(draw, name, wishes) {
  const looks = looksOf(name, wishes),
    { coat, limbs, ear, inEar, skull, marks, whiskers, gaze, ears = [0, 0], hood = [], hat = [] } = looks,
    [x, y] = [gaze[0] * 14, gaze[1] * 6];
  const oneEar = side =>
    draw.on(side * 64 - x / 3, -90, 1, side * ears[(side + 1) / 2], side < 0).on(-64, 90)(
      path(EARS[ear][0], limbs || coat),
      path(EARS[ear][1], inEar),
    );
  return (
    worn(draw, hood) +
    both(oneEar) +
    draw(path(skull, coat), put(x, y, 1, 0, marks)) +
    face(draw.on(x, y + 16), looks) +
    (whiskers ? draw.on(x / 2, y).flat(stroke(pair('M144 58L196 46M144 76L192 86'), INK, bold(draw, 4, 1.8))) : '') +
    worn(draw, hat)
  );
}
const worn = (draw, things) => each([].concat(things), wear => wear(draw));

// ---------- the body ----------
// Trunk and clothes are drawn for the tall build, which is for dressing up. In all other games a friend is little:
// the same trunk a bit wider and lower, on short legs, under a larger head.
const BUILDS = {
  tall: { stretch: [1, 1], sunk: 0, headSize: 1, armSize: 1, lift: 0, rest: 50 },
  little: { stretch: [1.14, 0.92], sunk: 76, headSize: 1.22, armSize: 1.22, lift: 24, rest: 38 },
};
// The points that the pieces turn about, from the feet; those on the left are the mirror image
function joints({ tall } = {}) {
  const { stretch, sunk } = BUILDS[tall ? 'tall' : 'little'],
    at = (x, y) => [x * stretch[0], y * stretch[1] + sunk];
  return { neck: at(0, -410), shoulder: at(64, -376), hip: at(46, -200), tail: at(60 + sunk / 4, -200) };
}
const TRUNK = whole('M0 -430L50 -430C80 -400 92 -330 96 -262C98 -206 70 -176 0 -176');
const underChin = shadowed(ellipse(4, -430, 100, 40, INK));
const ARM = whole('M0 -26Q29 -26 29 0Q29.5 32 30 63Q30.5 94 31 126C42 166 28 194 0 194');

// Takes the points of an arm that hangs straight down to one of this length, bent by so many degrees
const bending = (length, bend) => (x, y) => {
  const along = y + (length - 194) * Math.max(0, Math.min(1, y / 126)),
    radius = length / (((Math.round(bend) || 0.1) * Math.PI) / 180),
    turn = along / radius;
  return [radius - (radius - x) * Math.cos(turn), (radius - x) * Math.sin(turn)];
};
// From the shoulder to the middle of the paw: a raised arm stretches, to get past the cheek
const reach = angle => 162 + Math.max(0, Math.min(60, angle - 70));
// The right arm from its shoulder. A raised paw shows its pads
function arm(draw, { coat, limbs, paws }, { length, bend, raised, sleeve }) {
  const place = bending(length, bend),
    bent = d => moved(d, place),
    pads = each(
      [
        [0, 148, 14],
        [-19, 166, 7],
        [0, 176, 7],
        [19, 166, 7],
      ],
      (x, y, r) => circle(...place(x, y), r, '#FFB9C6'),
    );
  return (
    draw(path(bent(ARM), limbs || coat), path(bent('M-60 150Q0 104 60 150L60 230L-60 230Z'), paws)) +
    draw.flat(fine(raised ? pads : stroke(bent(pair('M11 191L10 175')), INK, bold(draw, 4, 2)))) +
    (sleeve ? sleeve(draw, bent) : '')
  );
}
// The right leg, standing on y = 0
function leg(draw, { coat, limbs, paws }, hip, shoes) {
  const outline =
    `M8 ${hip}C8 ${hip - 56} 90 ${hip - 56} 90 ${hip}Q80 ${hip / 2 - 28} 78 -56` +
    'C108 -46 110 0 78 0L32 0C10 0 12 -24 14 -54Z';
  return (
    draw(path(outline, limbs || coat), path('M0 -56Q46 -84 120 -52L120 10L0 10Z', paws)) +
    draw.flat(stroke('M54 -2L54 -18M78 -2L77 -18', INK, bold(draw, 4, 2))) +
    worn(draw, shoes)
  );
}
// A paw alone, that holds on to an edge or a handle; its fingers point down
function paw(draw, name, wishes) {
  return (
    draw(ellipse(0, 0, 44, 35, looksOf(name, wishes).paws)) +
    draw.flat(stroke(pair('M13 34L13 16'), INK, bold(draw, 5, 2.2)))
  );
}

// A friend in pieces, from back to front; each is inked for itself and turns about one of the joints().
//   arms   left and right: degrees away from hanging, or the point [x, y] that the paw reaches
//   legs   degrees outwards; false for whoever sits in something
//   wear   clothes from the inside to the outside; shoes, hat and hood likewise (see wardrobe.js)
//   tilt   of the head, which takes all the wishes of head(); wag lifts the tail, tail: false leaves it out
//   front  the arms lie before the body
//   tall   the build for dressing up
// leftPaw and rightPaw are the ends of the arms once more: draw them over what they hold or lie on.
function pieces(draw, name, wishes = {}) {
  const looks = looksOf(name, wishes),
    { stretch, sunk, headSize, armSize, lift, rest } = BUILDS[looks.tall ? 'tall' : 'little'],
    { coat, belly, limbs, arms = [rest, rest], legs = [0, 0], wear = [], shoes = [], tilt = 0, wag = 0 } = looks,
    { neck, shoulder, hip, tail } = joints(looks),
    clothes = [].concat(wear),
    girth = clothes.length ? 1 : looks.girth, // clothes hold the tummy in
    trunk = draw.on(0, sunk, stretch);
  function armOn(side, pose) {
    const from = [shoulder[0] * girth, shoulder[1]],
      [dx, dy] = pose.length ? [side * pose[0] - from[0], pose[1] - from[1]] : polar(reach(pose), 90 - pose),
      angle = (Math.atan2(dx, dy) * 180) / Math.PI,
      bend = Math.max(-50, Math.min(64, (angle - 50) * 1.1)),
      own = draw.on(side * from[0], from[1], armSize, side * (bend / 2 - angle), side < 0),
      sleeve = clothes.findLast(garment => garment.sleeve)?.sleeve,
      length = Math.hypot(dx, dy) / armSize + 32,
      drawn = arm(own, looks, { length, bend, raised: angle > 100, sleeve });
    return [drawn, own.cut(`M-200 ${looks.front ? 50 : length - 90}H200V400H-200Z`, drawn)];
  }
  const legOn = (side, angle) =>
    leg(draw.on(side * hip[0], hip[1], 1, -side * angle, side < 0).on(-hip[0], -hip[1]), looks, hip[1], shoes);
  const [[leftArm, leftPaw], [rightArm, rightPaw]] = [armOn(-1, arms[0]), armOn(1, arms[1])];
  return {
    tail: looks.tail ? TAILS[looks.tail](draw.on(...tail, 1, -lift - wag), looks) : '',
    leftLeg: legs ? legOn(-1, legs[0]) : '',
    rightLeg: legs ? legOn(1, legs[1]) : '',
    leftArm,
    rightArm,
    body:
      trunk(
        path(
          moved(TRUNK, (x, y) => [x * girth, y]),
          coat,
        ),
        ellipse(0, -268, 60 * girth, 78, belly),
        limbs ? ellipse(0, -420, 150, 70, limbs) : '',
        underChin,
      ) + worn(trunk, clothes),
    head: head(draw.on(...neck, headSize, tilt).on(0, -138), name, wishes),
    leftPaw,
    rightPaw,
  };
}
// The pieces put together
function friend(draw, name, wishes = {}) {
  const { leftPaw, rightPaw, ...figure } = pieces(draw, name, wishes);
  return Object.values(figure).join('') + (wishes.front ? leftPaw + rightPaw : '');
}

module.exports = { MOODS, FRIENDS, underChin, eye, mouth, face, head, paw, joints, pieces, friend };
