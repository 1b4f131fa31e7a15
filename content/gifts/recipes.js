// The gifts scene: a board for the collection, and what can be collected: stickers, stickers that move, and awards.
const {
  INK,
  PAPER,
  CANDY,
  path,
  circle,
  rect,
  group,
  faint,
  ink,
  pic,
} = require('../../tools/contentkit/drawing/recipes');
const { signed, button, plank, star, heart, dots } = require('../look/parts');
const { FRIENDS, friendRig } = require('../look/figures');
const { STICKERS, tray } = require('../stickers/recipes');
const { motions } = require('../figures/recipes');

const SIZE = 160,
  MIDDLE = SIZE / 2,
  LINE = { line: 6, inner: 3 },
  FINE = { line: 3, inner: 1.5 };
const numbered = (prefix, pictures) =>
  Object.fromEntries(pictures.map((svg, i) => [`${prefix}${i + 1}`, { svg, w: SIZE, h: SIZE }]));

module.exports = kit => {
  kit.atlas('global/spritesheets/gifts', {
    ...numbered('dec_', STICKERS.slice(0, 40)),
    ...numbered('award_', AWARDS),
    stickers: title(STICKERS[6], STICKERS[0], STICKERS[13]),
    animated_stickers: title(
      star(MIDDLE, MIDDLE, 134),
      pic('musical-notes', MIDDLE, MIDDLE, 130, { ...LINE, tint: { '#402a32': '#9B6FE0' } }),
      heart(MIDDLE, MIDDLE, 134),
    ),
    awards: title(AWARDS[1], AWARDS[2], AWARDS[0]),
    empty_board: { svg: album(768, 880), w: 768, h: 880 },
    decoration_banner: { svg: tray(768, 256), w: 768, h: 256 },
    white_dot: { svg: dots(18, 18, 1, 0), w: 36, h: 36 }, // the page that is open
    gray_dot: { svg: dots(18, 18, 1, -1), w: 36, h: 36 },
    back: { svg: button(2, 2, 115, 115, 'cherry', signed('back')), w: 118, h: 124 },
  });
  kit.atlas('global/spritesheets/unlock', {
    // for the popup that offers a locked picture
    get_this_art: {
      svg: button(
        2,
        2,
        260,
        110,
        'leaf',
        (x, y) =>
          pic('clapper-board', x - 58, y, 84, CLAPPER) + pic('framed-picture', x + 54, y, 92, { line: 4, inner: 2 }),
      ),
      w: 266,
      h: 122,
    },
    hurry_up: {
      svg:
        rect(0, 0, 392, 392, 0, '#BFE6FB') +
        pic('alarm-clock', 196, 204, 270) +
        star(66, 74, 70) +
        star(330, 84, 52) +
        star(320, 320, 74),
      w: 392,
      h: 392,
    },
  });
  DANCERS.forEach(([rig, motion], i) =>
    kit.figure(`global/figures/stickers/${i + 1}`, { ...rig, motions: { [motion]: DANCES[motion] } }),
  );
};
const CLAPPER = { line: 4, inner: 2, tint: { '#433b6b': '#6E45B2', '#321b41': '#6E45B2', '#533566': '#A071E6' } };

// ---------- the board: paper from edge to edge, because stickers hang that far out, below a beam ----------
const album = (w, h) => faint(0.2, rect(0, 40, w, h - 40, 0, INK)) + tray(w, h - 10) + plank(-50, 4, w + 100, 44);

// ---------- above the board: three of what hangs on it ----------
function title(...pictures) {
  const sign =
    plank(8, 10, 490, 124) + pictures.map((svg, i) => group(`translate(${75 + i * 125} 17) scale(.68)`, svg)).join('');
  return { svg: sign, w: 510, h: 160 };
}

// ---------- awards: a rosette, a medal, a cup, a shield and something precious on every page of the strip ----------
const emblem = (name, x, y, size) => pic(name, x, y, size, FINE);
const ring = (x, y, outer, inner) =>
  `M${x - outer} ${y}a${outer} ${outer} 0 1 1 ${2 * outer} 0a${outer} ${outer} 0 1 1 ${-2 * outer} 0Z` +
  `M${x - inner} ${y}a${inner} ${inner} 0 1 0 ${2 * inner} 0a${inner} ${inner} 0 1 0 ${-2 * inner} 0Z`;

function rosette(colour, name) {
  const [face, lip] = CANDY[colour];
  const petals = Array.from({ length: 12 }, (_, i) =>
    circle(MIDDLE + 40 * Math.cos((i * Math.PI) / 6), 62 + 40 * Math.sin((i * Math.PI) / 6), 14, face),
  ).join('');
  const tails = path('M50 84L30 146L52 138L66 152L80 96Z', lip) + path('M110 84L130 146L108 138L94 152L80 96Z', lip);
  return (
    ink(tails, LINE) +
    ink(petals, { ...LINE, inner: 0 }) +
    circle(MIDDLE, 62, 41, lip) +
    circle(MIDDLE, 62, 36, PAPER) +
    emblem(name, MIDDLE, 62, 58)
  );
}
function medal(colour, name) {
  const [face, lip] = CANDY[colour],
    [gold, edge] = CANDY.sun;
  const ribbon = path('M30 10H62L92 74L70 84Z', face) + path('M130 10H98L68 74L90 84Z', lip);
  return (
    ink(ribbon, LINE) +
    ink(circle(MIDDLE, 103, 44, gold), { ...LINE, inner: 0 }) +
    circle(MIDDLE, 103, 36, edge) +
    circle(MIDDLE, 103, 32, PAPER) +
    emblem(name, MIDDLE, 103, 52)
  );
}
function cup(colour, name) {
  const [face, lip, light] = CANDY[colour];
  const body =
    path(ring(38, 52, 24, 12), lip) +
    path(ring(122, 52, 24, 12), lip) +
    path('M72 96H88V126H72Z', lip) +
    path('M48 124Q80 114 112 124L116 146H44Z', face) +
    path('M38 18H122V56C122 90 104 106 80 106C56 106 38 90 38 56Z', face) +
    path('M34 12H126V28H34Z', light);
  return ink(body, LINE) + circle(MIDDLE, 64, 27, PAPER) + emblem(name, MIDDLE, 64, 42);
}
function shield(colour, name) {
  const [face, , light] = CANDY[colour],
    shape = 'M0 -68C18 -56 40 -54 58 -56V0C58 36 30 58 0 70C-30 58 -58 36 -58 0V-56C-40 -54 -18 -56 0 -68Z';
  return (
    ink(path(shape, face), { x: MIDDLE, y: MIDDLE, ...LINE }) +
    group(`translate(${MIDDLE} ${MIDDLE}) scale(.8)`, path(shape, light)) +
    emblem(name, MIDDLE, 78, 80)
  );
}
const precious = (name, tint) => pic(name, MIDDLE, MIDDLE, 136, { ...LINE, tint });

const AWARDS = [
  [
    rosette('cherry', 'sunflower'),
    medal('sky', 'rocket'),
    cup('sun', 'glowing-star'),
    shield('leaf', 'turtle'),
    precious('gem-stone'),
  ],
  [
    rosette('sky', 'dolphin'),
    medal('grape', 'butterfly'),
    cup('mango', 'strawberry'),
    shield('cherry', 'racing-car'),
    precious('artist-palette'),
  ],
  [
    rosette('leaf', 'frog'),
    medal('cherry', 'lady-beetle'),
    cup('sky', 'sailboat'),
    shield('mango', 'lion'),
    precious('bell'),
  ],
  [
    rosette('grape', 'unicorn'),
    medal('leaf', 'four-leaf-clover'),
    cup('cherry', 'cupcake'),
    shield('sky', 'penguin'),
    precious('key'),
  ],
  [
    rosette('mango', 'tropical-fish'),
    medal('sky', 'airplane'),
    cup('grape', 'blossom'),
    shield('leaf', 'tractor'),
    precious('teddy-bear'),
  ],
  [
    rosette('sun', 'owl'),
    medal('mango', 'paintbrush'),
    cup('leaf', 'snail'),
    shield('grape', 'castle'),
    precious('nesting-dolls'),
  ],
  [
    rosette('cherry', 'rainbow'),
    medal('grape', 'octopus'),
    cup('sky', 'snowflake'),
    shield('mango', 'fire-engine'),
    precious('compass'),
  ],
  [
    rosette('sky', 'parrot'),
    medal('leaf', 'pineapple'),
    cup('sun', 'crown'),
    shield('cherry', 'dragon'),
    precious('graduation-cap', { '#533566': '#9B6FE0', '#321b41': '#6A4BAF' }),
  ],
].flat();

// ---------- stickers that move: friends, a star and a heart; they can be put on a colouring page too ----------
const FRIEND_SCALE = 0.72;
const DANCES = {
  ...motions([]),
  hopping: {
    // lands a little flat, and blinks up there
    seconds: 1.2,
    figure: {
      move: [
        [0, 0],
        [0, 4],
        [0, -30],
        [0, 0],
        [0, 0],
      ],
      scale: [
        [1, 1],
        [1.08, 0.9],
        [0.96, 1.05],
        [1.07, 0.92],
        [1, 1],
      ],
    },
    ground: { scale: [1, 1.05, 0.7, 1.05, 1] },
    eyes: { part: ['open', 'happy', 'open'], at: [0, 0.3, 0.9] },
  },
};
// One drawing with a face
function hopper(body) {
  const { field, slots } = friendRig('bear', FRIEND_SCALE),
    onBody = { on: 'figure' };
  const lower = part => group('translate(0 52)', part);
  return {
    field,
    bones: { ground: { at: [0, 0] }, figure: { at: [0, 0] } },
    slots: {
      ground: slots.ground,
      figure: body(0, -76, 140),
      eyes: {
        ...onBody,
        shows: 'open',
        parts: Object.fromEntries(Object.entries(slots.eyes.parts).map(([name, part]) => [name, lower(part)])),
      },
      mouth: { ...onBody, shows: 'smiling', parts: { smiling: lower(slots.mouth.parts.smiling) } },
    },
  };
}
const FRIENDLY = ['cheering', 'waving', 'walking', 'talking'];
const DANCERS = [
  ...Object.keys(FRIENDS).map((name, i) => [friendRig(name, FRIEND_SCALE), FRIENDLY[i % FRIENDLY.length]]),
  [hopper(star), 'hopping'],
  [hopper(heart), 'hopping'],
];
