// What many games need, under the names that the code asks for. A game spreads a set into its own atlas:
//
//   kit.atlas(path, { ...hearts(60), ...timeBar(), ...digits('sn_', { size: 60, colour: SUN }), home_btn: backButton() });
//
// Functions with a name in the plural, and the bars, give several pictures with their names; the others give one.
const {
  INK,
  PAPER,
  CANDY,
  mix,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  faint,
  unlined,
  ink,
} = require('../../tools/contentkit/drawing/recipes');
const { word, signed, button, board, track, filling, coin, forVideo, star, heart } = require('./parts');
const { CHERRY, BUTTER, SKY, PINK, pen, times, both, polar, put, twinkle, gleam } = require('./pen');
const { frames } = require('./actors');

const SUN = CANDY.sun[0];
const named = entries => Object.assign({}, ...entries);
const square = (size, svg) => ({ svg, w: size, h: size });

// ---------- digits: ten pictures of one size, so that a number does not wobble while it counts ----------
const tenOf = (prefix, draw, field) =>
  named([...'0123456789'].map(d => ({ [prefix + d]: { svg: draw(d), ...field } })));

// With the ink line, for any ground. size is that of the font
const digits = (
  prefix,
  { size = 60, colour = '#FFFFFF', w = Math.ceil(size * 0.8), h = Math.ceil(size * 1.14) } = {},
) => tenOf(prefix, digit => word(digit, w / 2, h / 2 + size * 0.34, size, { fill: colour }), { w, h });

// Plain, standing close together, for paper. White ones take whatever colour the code gives them
const printedDigits = (
  prefix,
  { size = 54, colour = INK, narrow = 1, w = Math.round(size * 0.63 * narrow), h = Math.round(size * 0.93) } = {},
) =>
  tenOf(
    prefix,
    digit =>
      `<text transform="translate(${w / 2} ${h / 2 + size * 0.355}) scale(${narrow} 1)" text-anchor="middle" ` +
      `font-family="Nunito" font-weight="900" font-size="${size}" fill="${colour}">${digit}</text>`,
    { w, h },
  );

// ---------- lives and stars ----------
const lineFor = size => (size < 70 ? 3 : size < 110 ? 4 : 5);

// For LifesInfo; size is the one it is given
function hearts(size = 77) {
  const line = lineFor(size);
  const picture = full => square(size, heart(size / 2, size / 2, size - 2 * line, full, { line, form: size > 45 }));
  return { full_heart: picture(true), empty_heart: picture(false) };
}

function stars(size = 80, { full = 'star_full', empty = 'star_empty' } = {}) {
  const line = lineFor(size);
  const picture = isWon =>
    square(size, star(size / 2, size * 0.48, (size - 2 * line) / 1.06, isWon, { line, form: size > 45 }));
  return { [full]: picture(true), [empty]: picture(false) };
}

// ---------- time ----------
// A friendly alarm clock
function clock(size = 128) {
  const draw = pen(size / 2, size * 0.54, size / 140);
  const bell = side => draw.on(side * 33, -45, 1, side * 36);
  return square(
    size,
    both(side => draw.small(put(side * 33, 48, 1, side * -32, rect(-7, -10, 14, 22, 7, SUN)))) +
      draw.cord('M0 -46V-58M-7 -59H7', SUN, 5) +
      both(side => bell(side)(path('M-22 6Q-23 -19 0 -19Q23 -19 22 6Z', SUN), gleam('M-13 -4Q-11 -11 -4 -12', 4))) +
      draw(circle(0, 0, 51, CHERRY), gleam('M-43 -12Q-38 -33 -19 -41', 4)) +
      draw.flat(
        circle(0, 0, 39.5, mix(CHERRY, INK, 0.55)),
        circle(0, 0, 37, PAPER),
        times(4, i => circle(...polar(30, i * 90), 2.8, CANDY.grape[2])),
        both(side => ellipse(side * 20, 13, 7, 4.5, '#FFB3C0')),
        stroke('M-9 17Q0 25 9 17', INK, 3.5),
        stroke('M-13 -13L0 -1L17 -20', INK, 5.5),
        circle(0, -1, 5.5, INK),
        circle(0, -1, 2.5, BUTTER),
      ),
  );
}

// The fill is stretched over nearly all of the track, so it brings its own margin
const BAR_MARGIN = 7.5;
function barPictures(length, thickness, colour) {
  const inside = filling(BAR_MARGIN, BAR_MARGIN, length - 2 * BAR_MARGIN, thickness - 2 * BAR_MARGIN, colour);
  return { track: track(2.5, 2.5, length - 5, thickness - 5), inside };
}

// For TimeProgressBar, which shows the clock four times as high as the bar and sets the fill in by 0.9 % of its length
function timeBar({ length = 500, colour = 'mango' } = {}) {
  const thickness = 38,
    rim = 0.009 * length,
    { track, inside } = barPictures(length, thickness, colour),
    alarm = clock(108);
  return {
    progress_bar_bg: { svg: track, w: length, h: thickness },
    progress_bar: {
      svg: group(`translate(${-rim} ${-rim})`, inside),
      w: Math.round(length - 2 * rim),
      h: Math.round(thickness - 2 * rim),
    },
    // The bar is squeezed by half a clock, so the clock is drawn that much wider
    clock: {
      svg: group(`translate(54 22) scale(${1 + 54 / length} 1) translate(-54 0)`, alarm.svg),
      w: alarm.w,
      h: 4 * thickness,
    },
  };
}

// For TimeProgressBarVertical, which shows the clock at two thirds of its size
function timeBarVertical({ length = 420, colour = 'leaf' } = {}) {
  const thickness = 40,
    { track, inside } = barPictures(length, thickness, colour),
    upright = svg => ({ svg: group('matrix(0 1 1 0 0 0)', svg), w: thickness, h: length });
  return {
    progress_bar_bg: upright(track),
    progress_bar: upright(inside),
    clock: square(156, group('scale(1.5)', clock(104).svg)),
  };
}

// ---------- coins ----------
// It flies in its own size on any screen, and shrinks to a third
const flyingCoin = () => square(110, coin(55, 55, 106));

// A pill of paper that a number stands on
const label = (x, y, w, h) =>
  faint(0.2, rect(x + 1, y + 7, w, h, h / 2, INK)) + ink(rect(x, y, w, h, h / 2, PAPER), { line: 4, inner: 0 });

// For ItemsCostManager: as wide as the badge on a card; the number fills the right two thirds
const priceBadges = () => ({
  buy_coins: { svg: label(12, 8, 184, 58) + coin(40, 37, 68), w: 200, h: 80 },
  ...forVideo('watch_video', film => ({
    svg: button(6, 2, 188, 74, 'sky', () => '', { r: 30 }) + film(58, 36, 56, 137, 35, 40),
    w: 200,
    h: 84,
  })),
  ...printedDigits('s_'),
});

// ---------- bubbles ----------
const BUBBLE_RADIUS = 80;

function wholeBubble(colour) {
  const r = BUBBLE_RADIUS,
    arc = (radius, from, to) => `M${polar(radius, from)}A${radius} ${radius} 0 0 1 ${polar(radius, to)}`,
    ring = (radius, paint, width) => `<circle r="${radius}" fill="none" stroke="${paint}" stroke-width="${width}"/>`;
  return (
    faint(0.8, circle(0, 0, r, mix(colour, '#fff', 0.74))) +
    faint(0.7, ring(r - 8, mix(colour, '#fff', 0.42), 13)) +
    faint(0.85, stroke(arc(r - 10, 2, 58), mix(PINK, '#fff', 0.25), 9)) +
    faint(0.9, stroke(arc(r - 10, 72, 96), BUTTER, 9)) +
    ring(r, INK, 5) +
    gleam(arc(r - 17, 194, 240), 11, 0.95) +
    circle(...polar(r - 17, 258), 6, '#fff')
  );
}

// Its skin tears into drops, which fly apart and fade. They cannot be touched, so their line is of their own colour
const DROP = 'M-17 0Q-2 -9 5 -9A9 9 0 0 1 5 9Q-2 9 -17 0Z';
function burstBubble(t, colour) {
  const out = 1 - (1 - t) ** 2,
    rim = mix(colour, INK, 0.15),
    water = mix(colour, '#fff', 0.6);
  const shred = i => stroke(`M${polar(76, i * 45 + 8)}A76 76 0 0 1 ${polar(76, i * 45 + 34 - 90 * t)}`, '#fff', 7);
  const drop = i =>
    put(
      ...polar((i % 2 ? 40 : 56) + 25 * out, i * 36),
      (i % 2 ? 0.9 : 1.3) * (1 - 0.55 * t),
      i * 36,
      stroke(DROP, rim, 5),
      path(DROP, water),
      circle(5, -2, 3, '#fff'),
    );
  const spark = i => twinkle(...polar(18 + 20 * out, i * 120 - 70), 19 - 12 * t, i ? '#fff' : BUTTER);
  return faint(1 - 0.75 * t ** 3, t < 0.25 ? times(8, shred) : '', times(10, drop), times(3, spark));
}

// So many coins, and their number; it is shown half as wide as the bubble
function coinsBadge(count) {
  const heap = [[[48, 40, 76]], [[34, 36, 62], [62, 42, 62]], [[48, 28, 54], [28, 48, 54], [68, 48, 54]]][count - 1]; // prettier-ignore
  return { svg: heap.map(place => coin(...place)).join('') + word('+' + count, 48, 96, 46), w: 96, h: 108 };
}

// For BlowBubbles: the first frame rises, the others are its bursting
function bubbles({ colour = SKY } = {}) {
  const frame = t => (t < 0.2 ? put(0, 0, 1 + t / 2, 0, wholeBubble(colour)) : burstBubble((t - 2 / 7) * 1.4, colour));
  return {
    ...frames('bub_anm_', 8, { w: 192, h: 192, once: true }, t => put(96, 96, 1, 0, frame(t))),
    ...named([1, 2, 3].map(count => ({ ['plus_' + count]: coinsBadge(count) }))),
    coin: flyingCoin(),
  };
}

// ---------- a hand in a white glove ----------
const GLOVE = [
  rect(-24, 106, 74, 26, 11, CANDY.sky[0]), // cuff
  path('M-17 54Q-44 44 -48 60Q-50 74 -32 84L-16 110H44Q58 90 55 56Z', PAPER),
  rect(35, 44, 22, 40, 11, PAPER),
  rect(16, 36, 23, 46, 11.5, PAPER),
  rect(-4, 32, 24, 50, 12, PAPER), // curled fingers
  rect(-21, 0, 26, 78, 13, PAPER), // the one that points
  unlined(path('M-18.5 60H2.5V86H-16Z', PAPER)), // grows out of the palm
].join('');
// Its fingertip touches the upper edge
const hintHand = (scale = 1) => ({
  svg: ink(GLOVE, { x: 52 * scale + 6, y: 6, scale, line: 5, inner: 2.5 }),
  w: Math.ceil(110 * scale + 12),
  h: Math.ceil(134 * scale + 12),
});
// Its fingertip touches the upper left corner
const slantedHintHand = () => ({
  svg: ink(GLOVE, { x: 22, y: 10, turn: -42, scale: 1.35, line: 7, inner: 3.5 }),
  w: 200,
  h: 170,
});

// ---------- buttons and boards that fill a box of w x h, shadow included ----------
const iconButton = (colour, icon, w, h) => ({ svg: button(2, 2, w - 6, h - 12, colour, icon), w, h });
const signButton = (colour, name, w, h) => iconButton(colour, signed(name), w, h);

const backButton = (w = 121, h = 127) => signButton('cherry', 'back', w, h);
const closeButton = (w = 113, h = 126) => signButton('cherry', 'no', w, h);
const nextButton = (w = 222, h = 188) => signButton('leaf', 'next', w, h);
const doneButton = (w = 309, h = 124) => signButton('leaf', 'yes', w, h);

// A video for coins or for a life, in both its pictures. On a wide one the right third is free for a number; on the
// others, the upper right
function videoButtons(name, prize, w = 190, h = 168) {
  const draw = { coins: coin, life: heart }[prize];
  return forVideo(name, film => {
    const wide = (x, y, size) => film(x - w * 0.32, y, size * 0.7) + draw(x - w * 0.06, y, size * 0.66);
    const narrow = (x, y, size) =>
      film(x - size * 0.28, y + 2, size * 0.62) + draw(x + size * 0.3, y + size * 0.17, size * 0.43);
    return iconButton('sky', w > 2 * h ? wide : narrow, w, h);
  });
}

// What a result stands on; `content` is drawn onto its paper
const resultBoard = (w = 616, h = 534, content = '') => ({
  svg: board(8, 8, w - 16, h - 34, { r: 56 }) + content,
  w,
  h,
});

// prettier-ignore
module.exports = {
  SUN, named, digits, printedDigits, hearts, stars, clock, timeBar, timeBarVertical,
  flyingCoin, label, priceBadges, bubbles, GLOVE, hintHand, slantedHintHand,
  iconButton, signButton, backButton, closeButton, nextButton, doneButton, videoButtons, resultBoard,
};
