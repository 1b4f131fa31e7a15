// The fox and his friends race along a street of the town.
const {
  INK,
  PAPER,
  CANDY,
  path,
  ellipse,
  rect,
  stroke,
  faint,
  ink,
  pic,
} = require('../../../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  BUTTER,
  MANGO,
  LEAF,
  pen,
  pair,
  whole,
  motif,
  times,
  put,
  polar,
  twinkle,
  dust,
} = require('../../../look/pen');
const { STAR, star, word, plank } = require('../../../look/parts');
const { frames } = require('../../../look/actors');
const { named, printedDigits, label, backButton, signButton, iconButton } = require('../../../look/sets');
const { tree, townHouse } = require('../../../look/outdoors');
const { bloom, tuft } = require('../../../look/places');
const { chequered } = require('../vehicles');
const { CARS, drawCar, OBSTACLES } = require('./cars');

const FOLDER = 'global/games/car_racing';
const SPEEDS = ['#8ADB83', LEAF, BUTTER, '#FFCB3D', MANGO, CHERRY];

module.exports = kit => {
  kit.atlas(`${FOLDER}/background`, { gamplay_bg: { svg: street(), w: 768, h: 1280 }, ...trees(), ...houses() });
  kit.atlas(`${FOLDER}/play_items`, {
    ...cars(164, 240, 1),
    ...OBSTACLES,
    ...frames('coin_anim_', 8, { w: 92, h: 92 }, spinningCup),
    ...frames('exp_', 14, { w: 320, h: 320, once: true }, bump),
    ...frames('speed_level_', SPEEDS.length, { w: 90, h: 250 }, (_, level) => speedBars(level)),
    ...printedDigits('num_', { size: 50, w: 38, h: 70 }),
    play_coins_tab: { svg: label(12, 5, 164, 56) + cup(21, 33, 34), w: 180, h: 70 },
    finish_line: chequered(352, 94, 12, 3),
  });
  kit.atlas(`${FOLDER}/controls`, {
    play_bt: signButton('leaf', 'play', 236, 236),
    car_shop: iconButton(
      'mango',
      (x, y) => drawCar(pen(x - 52, y + 2, 0.56, -10), CARS[1]) + drawCar(pen(x + 52, y + 2, 0.56, 10), CARS[5]),
      256,
      196,
    ),
    back_bt: backButton(),
    speed_bg: { svg: ink(rect(8, 6, 104, 330, 30, PAPER), { line: 4, inner: 0 }), w: 120, h: 344 },
    speed_up: iconButton('sky', (x, y, size) => pic('rabbit', x, y, size * 0.72, { line: 4, inner: 2 }), 124, 130),
    speed_down: iconButton('sky', (x, y, size) => pic('snail', x, y, size * 0.72, { line: 4, inner: 2 }), 124, 130),
  });
  kit.atlas(`${FOLDER}/shop`, shop());
  kit.particles(`${FOLDER}/smoke_particle`, {
    picture: { svg: dust(28, 28, 1, '#E9E4F3'), w: 56, h: 56 },
    max: 14,
    life: 0.9,
    rate: 12,
    from: { width: 60, height: 4 },
    launch: { angle: 90, angleVary: 8, speed: 290, speedVary: 20 },
    size: { start: 96, end: 44 },
    turn: { startVary: 180, endVary: 180 },
    color: { start: '#FFFFFF', end: '#FFFFFF', startAlpha: 1, endAlpha: 0.4 },
  });
  for (const [name, sounds] of Object.entries(HORNS)) kit.effect(`${FOLDER}/${name}`, { sounds });
};

const cars = (w, h, scale) =>
  frames('car_', CARS.length, { w, h }, (_, i) => drawCar(pen(w / 2, h / 2, scale), CARS[i]));

// ---------- the street; it is stretched to the screen, so all that has a shape is a picture of its own ----------
const street = () =>
  rect(0, 0, 768, 1280, 0, '#BFE5BA') +
  rect(160, 0, 448, 1280, 0, '#F6EED8') +
  rect(188, 0, 392, 1280, 0, PAPER) +
  times(10, i => rect(188, i * 128 + 32, 392, 64, 0, '#F5B9B9')) +
  rect(208, 0, 352, 1280, 0, '#CFC8E0') + // as wide as the finish line
  times(20, i => stroke(`M163 ${i * 64 + 32}h22M583 ${i * 64 + 32}h22`, '#E9DDBF', 3)) +
  times(8, i => (i === 3 ? '' : rect(377, i * 160 + 20, 14, 84, 7, '#F6F2FB'))) +
  times(7, i => rect(223 + i * 48, 492, 34, 96, 9, '#E6E1F0'));
const roadside = svg => ({ svg, x: -84, y: -190, w: 168, h: 250 });
const trees = () =>
  named(
    Array.from({ length: 16 }, (_, i) => {
      const [x, size, side] = [((i * 7) % 5) * 5 - 10, 0.62 + ((i * 3) % 4) * 0.06, i % 2 ? 1 : -1];
      return {
        [`tree_${i + 1}`]: roadside(
          ellipse(x + 4, 0, 50 * size, 14 * size, '#A9D8A6') +
            tree(x, 0, size, '#9BD3A0', '#CDBB9C', [undefined, '#F5B9B9', '#FBE3A6'][i % 3]) +
            bloom(side * 46, 36, ['#FF7DB8', '#fff', '#9B6FE0'][i % 3]) +
            tuft(side * -40, 48, 0.7),
        ),
      };
    }),
  );
const houses = () =>
  named(
    [
      ['#FFF4DE', '#F2B5B8'],
      ['#FDEFF3', '#B3CDEE'],
      ['#F4F8FD', '#F5C9A0'],
      ['#FFF4DE', '#CDBBEB'],
    ].map((colours, i) => ({ [`house_${i + 1}`]: roadside(townHouse(-2, 10, ...colours)) })),
  );

// ---------- what happens on it ----------
// What the race pays with is no money: a little cup, `size` high
const cup = (x, y, size) => {
  const draw = pen(x, y + size / 2, size / 100);
  return (
    draw.cord(pair('M30 -84C54 -88 52 -54 24 -50'), CANDY.sun[0], 9) +
    draw.small(
      path(whole('M0 -98L36 -98C38 -58 24 -42 10 -36L10 -20L0 -20'), CANDY.sun[0]),
      motif(STAR, 0, -70, 34, PAPER),
    ) +
    draw.small(rect(-30, -20, 60, 20, 8, CHERRY))
  );
};
const spinningCup = (share, i) =>
  put(46, 46, `${Math.max(Math.abs(Math.cos(share * 2 * Math.PI)), 0.2)} 1`, 0, cup(0, 0, 80)) +
  (i ? twinkle(76, 16, 8 + (i % 3) * 3) : '');
// Nobody is hurt: dust, and stars
const bump = share => {
  const out = 1 - (1 - share) ** 2;
  return faint(
    1 - 0.85 * share ** 4,
    put(
      160,
      160,
      1,
      0,
      times(7, i => dust(...polar(16 + 62 * out, i * 51), 2.5 - 1.3 * share, '#E0D8EE')),
      times(6, i => star(...polar(40 + 90 * out, i * 60 + 50 * share), i % 2 ? 34 : 48, true, { line: 4 })),
    ),
  );
};
const speedBars = level =>
  times(SPEEDS.length, i =>
    ink(rect(27 - i * 4, 210 - i * 39, 36 + i * 8, 28, 12, i <= level ? SPEEDS[i] : CANDY.off[2]), {
      line: 3,
      inner: 0,
      form: false,
    }),
  );

// ---------- the garage ----------
const shop = () => ({
  shop_bg: {
    svg:
      rect(0, 0, 768, 1280, 0, '#D9EEF8') +
      times(10, i => rect(i * 80 - 16, 0, 40, 1280, 0, '#E3F3FB')) +
      times(12, i => path(`M${i * 64} 0h64v70q-32 44 -64 0Z`, i % 2 ? '#FFF6EE' : '#F7BFC6')),
    w: 768,
    h: 1280,
  },
  shop_bg_coins_banner: {
    svg: plank(8, 5, 324, 90, { grain: false }) + label(104, 19, 208, 62) + cup(60, 49, 76),
    w: 340,
    h: 110,
  },
  selected_car_bg: {
    svg:
      [INK, CANDY.sun[0]]
        .map(
          (colour, i) =>
            `<rect x="9" y="9" width="206" height="244" rx="32" fill="none" stroke="${colour}" stroke-width="${16 - i * 8}"/>`,
        )
        .join('') + star(190, 34, 54),
    w: 224,
    h: 262,
  },
  car_bg: {
    svg:
      faint(0.15, rect(8, 14, 206, 242, 32, INK)) +
      ink(rect(6, 6, 206, 244, 32, PAPER), { line: 4, inner: 0 }) +
      rect(18, 18, 182, 220, 22, '#E6E1F0'),
    w: 218,
    h: 256,
  },
  ...cars(190, 226, 0.88),
  ...named(
    CARS.slice(3).map((_, i) => ({
      [`coin_${(i + 3) * 100}`]: {
        svg: label(12, 14, 164, 52) + cup(34, 40, 58) + word((i + 3) * 100, 116, 53, 38),
        w: 184,
        h: 84,
      },
    })),
  ),
  ...printedDigits('num_'),
});

// ---------- horns ----------
const toots = (pitches, seconds, count) =>
  Array.from({ length: count }, (_, i) =>
    pitches.map(pitch => ({ tone: [pitch, pitch], seconds, at: i * seconds * 1.3, attack: 0.02 })),
  ).flat();
const HORNS = {
  air_horn: toots([392, 494, 784], 0.2, 2),
  police_car: [0, 1, 2, 3].map(i => ({
    tone: i % 2 ? [587, 587] : [784, 784],
    seconds: 0.32,
    at: i * 0.3,
    attack: 0.04,
  })),
  moped: toots([880, 1109], 0.09, 3),
  truck: toots([196, 247, 392], 0.6, 1),
  tractor: Array.from({ length: 8 }, (_, i) => ({ tone: [630, 360], seconds: 0.09, at: i * 0.12 })),
  bus: toots([294, 370, 587], 0.3, 2),
  beep: toots([523, 659], 0.12, 2),
  passing: [{ rustle: [400, 1100, 500], seconds: 0.8, attack: 0.35 }],
};
