// The lilac laundry room: the shelf with its detergents, and the parts of the machine, each cut to its place.
const { INK, PAPER, path, circle, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  PINK,
  LEAF,
  MINT,
  SKY,
  GRAPE,
  MANGO,
  pen,
  each,
  gleam,
  foam,
  soapBubble,
  lighter,
} = require('../../../look/pen');
const { PALE_WOOD, tones, room, rug, windowPane } = require('../../../look/indoors');
const { named, hintHand } = require('../../../look/sets');
const { WHITES, COLOURED } = require('../clothes');
const machine = require('../machine');

const screen = pen();
const cut = (svg, x, y, w, h) => ({ svg, x, y, w, h });
const numbered = (prefix, count, draw) =>
  named(Array.from({ length: count }, (_, i) => ({ [prefix + (i + 1)]: draw(i) })));

const background = () =>
  room(GRAPE, { pattern: 'flowers', floorAt: 800, lower: 'tiles', lowerAt: 570, floorKind: 'checks' }) +
  rug(384, 1090, 740, MINT, 0.34) +
  each(
    [
      [668, 530, 24],
      [716, 580, 13],
      [96, 486, 20],
      [420, 330, 22],
      [448, 276, 12],
    ],
    (x, y, r) => soapBubble(x, y, r, GRAPE),
  );

// ---------- detergents ----------
// The T-shirt says that this is nothing to drink, and which basket it is for
const SOAPS = {
  white: { bottle: '#9AD8FA', cap: SKY, liquid: '#BFE6FB', shirt: WHITES[0] },
  color: { bottle: MINT, cap: GRAPE, liquid: '#CDB9F2', shirt: COLOURED[7] },
};
const bottle = ({ bottle: fill, shirt }) => ({
  svg:
    screen.small(rect(40, 20, 46, 30, 6, lighter(fill))) +
    screen(
      `<path fill-rule="evenodd" d="M42 42H82C108 52 118 80 118 112V192Q118 212 98 212H25Q5 212 5 192V108Q8 64 42 42Z` +
        `M80 68Q102 76 102 106Q76 108 80 68Z" fill="${fill}"/>`,
      circle(61, 158, 44, PAPER),
      gleam('M17 108Q20 82 34 64', 7),
    ) +
    shirt.draw(screen.on(61, 126, 0.42)),
  w: 123,
  h: 217,
});
const cap = fill => ({
  svg: screen.small(rect(4, 4, 62, 34, 9, fill)) + gleam('M14 11v20M25 11v20M36 11v20M47 11v20M58 11v20', 3),
  w: 70,
  h: 42,
});

// From the bottle's mouth at the upper right down into the drawer
function stream(fill, frame) {
  const way = 'M62 8Q40 14 38 60V256',
    length = [24, 70, 150, 280, 280, 280][frame],
    line = (colour, width) => stroke(way, colour, width).replace('/>', ` stroke-dasharray="${length} 400"/>`),
    width = frame === 5 ? 8 : 14;
  return {
    svg:
      line(INK, width + 6) +
      line(fill, width) +
      (frame > 2
        ? foam(
            [
              [24 - frame, 140, 2 * frame],
              [48 + frame, 138, 2 * frame + 2],
              [38, 146, 10],
            ],
            fill,
          )
        : ''),
    w: 75,
    h: 265,
    beyond: 'top',
  };
}

// It slides out towards us, and shows its tray
const drawer = (out, tray = '') =>
  cut(
    screen.small(rect(218, 463, 104, 70, 14, '#8B7DC0')) +
      tray +
      machine.drawerFront(screen, 464 + out * 44, 70 - out * 36),
    200.6,
    458.9,
    127,
    86,
  );
const filled = (fill, level) =>
  drawer(
    1,
    rect(223, 500 - level * 11, 94, 14 + level * 11, 8, fill) +
      foam(
        [
          [246, 502 - level * 11, 5 + level],
          [288, 500 - level * 10, 4 + level],
        ],
        fill,
      ),
  );

const soap = ([kind, look]) => ({
  [`${kind}_detergent_open`]: bottle(look),
  [`${kind}_detergent_cover`]: cap(look.cap),
  ...numbered(`${kind}_liquid_`, 6, frame => stream(look.liquid, frame)),
  ...numbered(`${kind}_`, 3, frame => filled(look.liquid, frame + 0.5)),
});

const lamp = fill => cut(screen.small(circle(362, 508, 10, fill)) + circle(359, 505, 3, '#fff'), 349.4, 495, 25, 26);
const wood = tones(PALE_WOOD);

const pictures = {
  window: { svg: windowPane(60, 50, 137, 210, GRAPE, { curtains: PINK }), w: 257, h: 310 },
  shelve: { svg: rect(0, 0, 280, 25, 12, wood.deep) + rect(0, 0, 280, 14, 7, wood.soft), w: 280, h: 25 },
  point_arrow: {
    svg: screen(path('M20 5H38Q41 5 41 8V38H51Q56 40 53 45L33 70Q29 74 25 70L5 45Q2 40 7 38H17V8Q17 5 20 5Z', MANGO)),
    w: 58,
    h: 77,
  },
  hand_pointer: hintHand(),
  ...named(Object.entries(SOAPS).map(soap)),
  machine_up: cut(machine.body(screen), 202.6, 431.4, 385, 499),
  machine_down: cut(machine.drum(screen), 292, 593, 220, 219),
  machine_opened: cut(machine.openDoor(screen), 37.8, 588.6, 467, 249),
  machine_closed: cut(machine.closedDoor(screen), 272.8, 569.8, 278, 267),
  ...numbered('box_', 3, frame => drawer((frame + 1) / 3)),
  btn_on: cut(machine.powerButton(screen, false), 328.5, 435.8, 180, 128),
  btn_off: cut(machine.powerButton(screen, true), 328.5, 435.8, 180, 128),
  gray: lamp('#D8CFE4'),
  green: lamp(LEAF),
  red: lamp(CHERRY),
  ...numbered('timer_', 11, frame => cut(machine.display(screen, 1 - frame / 10), 495, 487.6, 77, 33)),
};

module.exports = { background, pictures, numbered };
