// The frog on his pond, under a turning lily pad.
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  PINK,
  BLUSH,
  ICE,
  backdrop,
  pen,
  times,
  each,
  both,
  whole,
  put,
  polar,
  dust,
  burst,
  printed,
} = require('../../../look/pen');
const { friend, pieces } = require('../../../look/cast');
const { eye } = require('../../../look/face');
const { FRIENDS } = require('../../../look/friends');
const { rigged, frames } = require('../../../look/actors');
const { meadow, pond, ripple, lilyPad, reed } = require('../../../look/places');
const { word, sign, button, board, coin, star } = require('../../../look/parts');
const sets = require('../../../look/sets');
const { wheel, INSECTS, insect, burr, cactus } = require('./wheels');

const FOLDER = 'global/games/frog';
const TONGUE = [100, 145, 190, 235, 276, 294, 312]; // its lengths from his chin; the last three reach the rim
const MOUTH = 52; // so far above his chin it comes out, when he throws his head back

module.exports = kit => {
  kit.picture(`${FOLDER}/backgrounds/bg`, { ...backdrop(scenery()), jpg: false });
  const frog = rigged('frog', {
    scale: 0.46,
    sitting: true,
    field: { x: -195, y: -360, w: 380, h: 372 },
    motions: MOTIONS,
  });
  frog.slots.head.parts.head_thrown_back = headThrownBack(pen(0, -154, 0.56));
  for (const bump of [frog.motions.Exploded, frog.motions.stars]) bump.head = onceTongueIsIn(bump.head);
  kit.figure(`${FOLDER}/frog`, frog);
  kit.atlas(`${FOLDER}/frog_activity`, {
    herb: { svg: ripple(250, 104, 240) + lilyPad(250, 82, 380), w: 500, h: 168 },
    back_btn: sets.backButton(),
    ...frames('play_', 4, { w: 500, h: 500 }, (_, i) => wheel(pen(250, 250), i)),
    ...frames(
      'level_',
      10,
      { w: 170, h: 76, digits: 1 },
      (_, i) => sets.label(14, 8, 148, 56) + wheel(pen(38, 36, 0.135), 0) + printed(i + 1, 112, 52, 44),
    ),
    ...sets.hearts(40),
    ...tongues('ton_', TONGUE),
    ...tongues('rev_ton_', [...TONGUE].reverse()),
    ...sets.named(
      Object.keys(INSECTS).map(number => ({
        [`insect_${number}`]: { svg: insect(pen(46, 46, 1.03, 180), number), w: 92, h: 92 },
      })),
    ),
    hazard_1: { svg: burr(pen(46, 46)), w: 92, h: 92 },
    hazard_2: { svg: cactus(pen(48, 55)), w: 96, h: 106 },
    ...helps(),
    how_to_play: { svg: instructions(), w: 640, h: 760 },
    go: sets.signButton('leaf', 'play', 222, 188),
  });
  kit.atlas(`${FOLDER}/feedback/feedback`, {
    board: sets.resultBoard(
      576,
      560,
      wheel(pen(130, 116, 0.19), 0) + insect(pen(130, 240, 1.1), 1) + coin(130, 364, 98),
    ),
    cheering: hero({ mood: 'giggle', arms: [124, 124] }, star(40, 90, 64) + star(314, 70, 72)),
    surprised: hero({ mood: 'amazed', arms: [100, 60], tilt: 8 }),
    exit: sets.nextButton(232, 188),
    ...sets.videoButtons('add_life', 'life', 196, 162),
    ...sets.digits('num_', { size: 84, colour: sets.SUN }),
  });
  for (const [name, sounds] of Object.entries(SOUNDS)) kit.effect(`${FOLDER}/sounds/${name}`, { sounds });
};

const scenery = () =>
  meadow(330) +
  pond(580) +
  each(
    [
      [30, 660, 0.9],
      [738, 640, 1],
      [700, 664, 0.7],
      [-90, 700, 1],
      [860, 720, 0.9],
    ],
    reed,
  ) +
  each(
    [
      [100, 850, 130],
      [680, 830, 110],
      [70, 1210, 140],
      [-80, 1000, 130],
      [850, 1100, 140],
    ],
    (x, y, width) => ripple(x, y + 10, width * 0.66) + lilyPad(x, y, width, true),
  ) +
  ripple(90, 1010, 60) +
  ripple(670, 1240, 70);

const MOTIONS = {
  idle_time: {
    seconds: 4,
    squash: [1, 1.02, 1, 1.02, 1],
    tilt: [0, 3, 0, -3, 0],
    gaze: [
      [0, -1],
      [-0.7, -0.8],
      [0, 0],
      [0.7, -0.8],
    ],
    blinks: [0.6],
  },
  tongue: {
    seconds: 0.4,
    leftArm: [38, 70, 38],
    rightArm: [38, 70, 38],
    also: { head: { part: ['head_thrown_back'], at: [0] } },
  },
  Exploded: 'surprised',
  stars: { seconds: 1.1, tilt: [0, -10, 10, -10, 10, 0], lean: [0, 3, -3, 0], mood: ['dizzy'] },
};
// We see his chin and throat, and his mouth opens upwards between his eyes
const headThrownBack = draw => {
  const { coat, belly, iris } = FRIENDS.frog;
  return (
    both(
      side =>
        draw(circle(side * 150, -92, 64, coat)) +
        eye(draw.on(side * 158, -104, 1.15), { iris, gaze: [-side * 0.6, -1] }),
    ) +
    draw(
      path(whole('M0 -168C70 -168 104 -120 122 -70C180 -56 204 -20 200 16C192 84 96 108 0 108'), coat),
      ellipse(0, 82, 150, 82, belly),
      both(side => ellipse(side * 150, -4, 28, 18, '#FFA3B1')),
    ) +
    draw.small(path(whole('M0 -142C56 -142 88 -100 96 -62C84 -30 44 -18 0 -18'), '#8E2A4E'))
  );
};
const onceTongueIsIn = ({ part, at }) => {
  const seconds = 0.2;
  const shown = at.findLastIndex(moment => moment <= seconds);
  return { part: ['head_thrown_back', ...part.slice(shown)], at: [0, seconds, ...at.slice(shown + 1)] };
};
// He looks over the board
const hero = (wishes, more = '') => ({
  svg: friend(pen(180, 372, 0.5), 'frog', wishes) + more,
  w: 360,
  h: 300,
  beyond: 'bottom',
});

// It points to the right and is curled at its end. Each picture is as long as the tongue: that is what touches things
const tongue = length => {
  const tip = length - 20;
  return pen(0, 20)(
    rect(MOUTH, -6, tip - MOUTH, 12, 6, PINK) + circle(tip, 0, 15, PINK),
    stroke(`M${tip} 1a3 3 0 0 1 5 -3a7 7 0 0 1 -13 4a11 11 0 0 1 20 -8`, CHERRY, 3),
  );
};
const tongues = (prefix, lengths) =>
  sets.named(lengths.map((w, i) => ({ [prefix + (i + 1)]: { svg: tongue(w), w, h: 40 } })));

// ---------- the helps ----------
const tornado = (draw, share) =>
  times(9, i => {
    const [up, r, x] = [i / 8, 18 + i * 11, 14 * Math.sin((share + i / 7) * 2 * Math.PI)];
    return draw(
      ellipse(x, -26 - up * 360, r, 22 + i * 2.6, i % 2 ? '#E3F5FE' : ICE),
      stroke(
        `M${x - r * 0.6 + r * 0.6 * ((share + i * 0.4) % 1)} ${-18 - up * 356}q${r * 0.3} 10 ${r * 0.6} 0`,
        '#7BCBFA',
        5,
      ),
    );
  });
const BEAR = '#C48A5E';
const PADS = [-60, -20, 20, 60].map(degrees => polar(44, degrees)).map(([x, y]) => [x - 66, y]);
// A bear's arm that reaches in from the left, with the pads of its paw towards us
const arm = draw =>
  draw(
    rect(-250, -40, 176, 80, 20, '#43ACF2'),
    times(4, i => rect(-230 + i * 44, -44, 20, 88, 0, PAPER)),
  ) +
  draw(
    circle(-66, 0, 46, BEAR) + each(PADS, (x, y) => circle(x, y, 18, BEAR)),
    ellipse(-68, 0, 20, 25, BLUSH),
    each(PADS, (x, y) => circle(x, y, 8, BLUSH)),
  );
const ICONS = {
  time: (x, y) => put(x - 46, y - 48, 1, 0, sets.clock(92).svg),
  tornado: (x, y) => tornado(pen(x, y + 44, [0.34, 0.2]), 0.2),
};
const helps = () => ({
  ...sets.named(
    Object.entries(ICONS).flatMap(([name, icon]) =>
      ['on', 'off'].map(state => ({
        [`${name}_${state}`]: {
          svg: button(2, 2, 132, 128, 'grape', icon, { state: state === 'on' ? 'rest' : 'off' }),
          w: 150,
          h: 140,
        },
      })),
    ),
  ),
  ...sets.named(
    [10, 15].map(price => ({ [`w_${price}`]: { svg: coin(31, 31, 64) + word(price, 31, 42, 32), w: 62, h: 62 } })),
  ),
  left_hand: { svg: arm(pen(240, 64)), w: 240, h: 128, beyond: 'left' },
  right_hand: { svg: arm(pen(0, 64, 1, 0, true)), w: 240, h: 128, beyond: 'right' },
  ...frames('dust_', 4, { w: 110, h: 110 }, share =>
    times(4, i =>
      dust(
        55 + polar(26, i * 90 + share * 90)[0],
        55 + polar(26, i * 90 + share * 90)[1],
        0.5 + 0.4 * ((i / 4 + share / 4) % 1),
        '#E9DDBF',
      ),
    ),
  ),
  ...frames('tor_', 4, { w: 260, h: 440 }, share => tornado(pen(130, 436), share)),
});

// ---------- how to play: tap, and he licks; insects yes, prickles no ----------
const instructions = () =>
  board(8, 8, 624, 724, { r: 56 }) +
  rect(48, 48, 544, 420, 30, '#D5F0F3') +
  lilyPad(270, 424, 220) +
  each(Object.values({ ...pieces(pen(270, 436, 0.36), 'frog', { sitting: true }), head: '' }), piece => piece || '') +
  headThrownBack(pen(270, 316, 0.44)) +
  put(250, 352, 1, -90, tongue(226)) +
  insect(pen(270, 106, 1.05), 11) +
  burst(468, 270, 34) +
  put(426, 262, 1, 0, sets.hintHand().svg) +
  rect(48, 486, 264, 176, 30, '#DDF5D5') +
  insect(pen(122, 550), 1) +
  insect(pen(236, 550), 18) +
  sign('yes', 180, 618, 84, { fill: '#5DC263' }) +
  rect(328, 486, 264, 176, 30, '#FFE1E6') +
  burr(pen(402, 550)) +
  cactus(pen(518, 552)) +
  sign('no', 460, 618, 84, { fill: '#F2516C' });

const lick = pitch => [
  { tone: [pitch, pitch * 2.6], seconds: 0.1 },
  { rustle: [1800, 900], seconds: 0.1, volume: 0.3 },
  { tone: [pitch * 1.4, pitch * 0.6], seconds: 0.1, at: 0.14 },
];
const boing = pitch => [{ tone: [pitch, pitch * 1.4, pitch * 0.7], seconds: 0.5, wobble: [11, 2] }];
const SOUNDS = {
  lick_1: lick(300),
  lick_2: lick(360),
  lick_3: lick(430),
  animal_pain_2: boing(380),
  animal_pain_3: boing(470),
  eat_explosion: [
    { rustle: [900, 200], seconds: 0.4 },
    { tone: [260, 80], seconds: 0.25 },
  ],
  'frog-ribbet-croak': [0, 0.22].map(at => ({ tone: [380, 520 + at * 600], seconds: 0.16, wobble: [42, 5], at })),
  cartoon_uh_oh_1: [
    { tone: [520, 540], seconds: 0.12 },
    { tone: [420, 390], seconds: 0.22, at: 0.17 },
  ],
  air_1: [{ rustle: [400, 1100, 600, 1300, 400], seconds: 5, attack: 1 }],
  stop_spiner_2: [
    { rustle: [1500, 700], seconds: 2.5, strokes: 18 },
    { tone: [900, 500], seconds: 0.5, wobble: [18, 1], volume: 0.4 },
  ],
};
