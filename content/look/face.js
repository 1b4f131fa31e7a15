// One face for all that lives, round the point between the eyes.
//
//   face(pen(x, y, 0.3), { mood: 'asleep' })      on a cloud, a cabbage, anything
const { INK, path, circle, ellipse, rect, stroke, group } = require('../../tools/contentkit/drawing/recipes');
const { both, pair, whole, put, within, marked, fine } = require('./pen');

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
// A beak opens as far as a mouth of that kind would
function beakOf(draw, kind, colour) {
  const gape = { smile: 0, tongue: 14, open: 24, round: 34, wide: 36 }[kind],
    lower = `M-26 6Q-22 ${20 + gape} 0 ${22 + gape}Q22 ${20 + gape} 26 6Z`;
  return asFace(
    draw.small(
      marked(lower, colour, gape ? ellipse(0, 10, 17, gape + 2, '#8E2A4E') + ellipse(0, gape + 6, 10, 6, TONGUE) : ''),
    ) + draw.small(path('M-36 4Q0 -34 36 4Q20 14 0 24Q-20 14 -36 4Z', colour)),
  );
}
// Cheeks, brows, eyes and mouth, 270 wide. gaze runs from -1 to 1, across and down. iris, nose, beak and brow are colours;
// nostrils are [x, y, colour]; mouthAt: false leaves the mouth out; blink shuts the eyes in any mood
function face(
  draw,
  { mood = 'glad', gap = 68, nose, mouthAt = nose ? 50 : 28, cheek = '#FFA3B1', brow, teeth, nostrils, ...looks } = {},
) {
  if (!MOODS[mood]) throw Error(`There is no mood ${mood}, only ${Object.keys(MOODS).join(', ')}`);
  const { beak, blink, eyesAt = 0, mouthSize = nose && isSmall(draw) ? 1.2 : 1 } = looks,
    [eyes, kind, rise = 0] = MOODS[mood],
    [left, right = left] = [].concat(blink ? 'shut' : eyes);
  const brows = pair(`M${gap - 16} ${-55 - rise}Q${gap} ${-65 - rise} ${gap + 17} ${-53 - rise}`);
  return (
    draw.flat(
      fine(
        both(side => ellipse(side * (gap + 44), 54, 26, 17, cheek)),
        brow ? stroke(brows, brow, bold(draw, 6.5, 2.2)) : '',
      ),
    ) +
    both(side => eye(draw.on(side * gap, eyesAt), { ...looks, side, kind: side < 0 ? left : right })) +
    (nostrils ? asFace(draw.flat(both(side => ellipse(side * nostrils[0], nostrils[1], 10, 14, nostrils[2])))) : '') +
    (beak ? beakOf(draw.on(0, 40, 1.15), kind, beak) : '') +
    (mouthAt && !beak ? mouth(draw.on(0, mouthAt, mouthSize), { kind, nose, teeth }) : '')
  );
}

module.exports = { MOODS, bold, eye, mouth, face };
