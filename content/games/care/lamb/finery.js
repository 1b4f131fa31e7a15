// What the lamb can wear, and the photo that is taken of it. Hats stand on the middle of their lower edge.
const {
  INK,
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  faint,
} = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, darker } = require('../../../look/pen');
const {
  pen,
  both,
  each,
  steps,
  pair,
  whole,
  lobed,
  puff,
  motif,
  gleam,
  twinkle,
  within,
} = require('../../../look/pen');
const { STAR, HEART, coin, word, plank } = require('../../../look/parts');
const { HATS, bow, dyed } = require('../../../look/wardrobe');
const { SUN, bubbles, priceBadges, iconButton, digits, nextButton, resultBoard } = require('../../../look/sets');
const { SIZE, enlarged, portrait } = require('./lamb');

const HAT_SIZE = 1.3;
const partyHat = draw =>
  draw(
    path('M0 -246L62 -120Q0 -98 -62 -120Z', SKY),
    steps(-220, -120, 40, y => stroke(`M-70 ${y + 22}L70 ${y - 12}`, BUTTER, 14)),
  ) + draw.small(puff(0, -246, 14, 14, 7, PINK));
const woollyHat = draw =>
  draw(puff(0, -222, 20, 20, 8, PAPER)) +
  draw(
    path(whole('M0 -208C60 -208 88 -170 90 -126L0 -126'), CHERRY),
    steps(-50, 50, 50, x => motif(HEART, x, -168, 26, PAPER)),
  ) +
  draw(path(whole('M0 -146Q50 -146 96 -136Q104 -114 94 -102Q50 -112 0 -112'), PAPER));
// [drawing, half its width, its top, its bottom]
const HEADWEAR = [
  [HATS.straw, 156, -202, -82],
  [HATS.crown, 80, -242, -122],
  [partyHat, 70, -268, -104],
  [HATS.cap, 106, -202, -98],
  [woollyHat, 106, -252, -96],
  [HATS.flowers, 126, -178, -90],
  [dyed(HATS.topHat, GRAPE), 96, -256, -106],
  [HATS.toque, 130, -266, -98],
];

// Two lenses of an outline of 100, and the frame round them
const ROUND = 'M-48 0a48 48 0 1 0 96 0a48 48 0 1 0 -96 0Z';
const SQUARE = 'M-26 -42H26Q50 -42 50 -18V18Q50 44 24 44H-24Q-50 44 -50 18V-18Q-50 -42 -26 -42Z';
const spectacles =
  (lens, size, colour, tint, clear = 0.25) =>
  draw => {
    const at = (side, shape) => `<g transform="translate(${side * 68} 0) scale(${size / 100})">${shape}</g>`,
      frame = (paint, width) =>
        stroke('M-18 -6Q0 -18 18 -6' + pair('M120 -8L140 -14'), paint, width) +
        both(side => at(side, stroke(lens, paint, (width * 100) / size)));
    return draw.flat(
      both(side => at(side, faint(clear, path(lens, tint)) + gleam('M-28 -6L-12 -24', 6, 0.6))),
      frame(INK, 17),
      frame(colour, 9),
    );
  };
const EYEWEAR = [
  spectacles(ROUND, 104, CHERRY, ICE),
  spectacles(HEART, 124, PINK, PINK, 0.3),
  spectacles(SQUARE, 102, SKY, ICE),
  spectacles(lobed(8, 45), 104, MANGO, BUTTER),
  spectacles(SQUARE, 102, LEAF, '#6E45B2', 0.7),
  spectacles(STAR, 126, BUTTER, MANGO, 0.3),
];

const ribbon = (draw, colour) => draw.cord('M-70 -42Q0 6 70 -42', colour, 14);
const BUCKLES = [
  draw => draw.lined(bow(0, -8, 146, CHERRY)),
  draw =>
    ribbon(draw, SKY) +
    draw.small(circle(0, 48, 10, MANGO)) +
    draw(path(whole('M0 -22C26 -22 28 6 32 24Q48 44 30 44L0 44'), '#FFC93C'), gleam('M-16 16Q-16 -4 -6 -10')),
  draw => ribbon(draw, LEAF) + draw(puff(0, 8, 34, 34, 6, PINK), circle(0, 8, 16, BUTTER)),
  draw =>
    draw(
      path('M-76 -44Q0 -14 76 -44Q56 24 0 58Q-56 24 -76 -44Z', MINT),
      each(
        [
          [-40, -14],
          [0, -6],
          [40, -14],
          [-18, 18],
          [18, 18],
          [0, 40],
        ],
        (x, y) => circle(x, y, 6, PAPER),
      ),
    ),
  draw => ribbon(draw, GRAPE) + draw(motif(STAR, 0, 12, 86, BUTTER)),
  draw =>
    steps(-3, 3, 1, i => draw.small(circle(i * 21, -18 - i * i * 2.8, 11, PAPER))) +
    draw(motif(HEART, 0, 22, 68, CHERRY), gleam('M-22 14Q-20 4 -12 2', 5)),
];

const worn = (draw, x, y, w, h) => ({
  svg: enlarged(draw),
  x: Math.round(x * SIZE),
  y: Math.round(y * SIZE),
  w: Math.round(w * SIZE),
  h: Math.round(h * SIZE),
});
const numbered = (kind, things, picture) =>
  Object.fromEntries(things.map((thing, i) => [`${kind}_${i + 1}`, picture(thing)]));

// A button that looks in from the left edge
const tab = (colour, icon) => iconButton(colour, (x, y) => icon(x + 8, y), 150, 136);
const cameraSign = draw =>
  draw(rect(-24, -48, 48, 30, 10, PAPER)) +
  draw(rect(-58, -32, 116, 78, 18, PAPER), rect(-60, -8, 120, 34, 0, PINK), circle(40, -19, 6, BUTTER)) +
  draw.lined(circle(0, 8, 29, ICE), circle(0, 8, 17, GRAPE)) +
  draw.flat(circle(-6, 2, 5, '#fff'));

// The bear from behind; the lamb is on the camera's screen
function photographer() {
  const draw = pen(300, 0),
    [fur, light] = ['#C98B5B', '#E8B98A'],
    screen = rect(190, 84, 190, 136, 16, ICE);
  return (
    both(side =>
      draw(
        path(
          `M${side * 110} 500Q${side * 236} 400 ${side * 150} 210L${side * 214} 180Q${side * 330} 420 ${side * 190} 580Z`,
          fur,
        ),
        rect(-300, 390, 600, 200, 0, SKY),
        stroke('M-300 400Q0 470 300 400M-300 470Q0 540 300 470', PAPER, 20),
      ),
    ) +
    draw(rect(-60, 14, 120, 70, 20, PAPER), rect(-40, 28, 80, 22, 8, BUTTER)) +
    draw(
      rect(-160, 56, 320, 196, 36, PINK),
      circle(118, 110, 14, PAPER),
      circle(118, 150, 10, BLUSH),
      gleam('M-140 110Q-140 78 -112 74'),
    ) +
    pen()(screen) +
    within(screen, portrait(pen(285, 166, 0.34), { mood: 'laughing' })) +
    both(side => draw(ellipse(side * 178, 180, 44, 52, fur))) +
    draw(
      path(whole('M0 440C130 440 196 500 200 640L0 640'), SKY),
      steps(500, 620, 56, y => stroke(`M-220 ${y}Q0 ${y + 30} 220 ${y}`, PAPER, 22)),
    ) +
    both(side => draw(circle(side * 112, 276, 46, fur), circle(side * 116, 272, 24, light))) +
    draw(ellipse(0, 374, 152, 126, fur), stroke('M-24 300Q-4 280 22 296M-6 322Q10 308 28 320', light, 7))
  );
}

const dressScene = () => ({
  ...numbered('hat', HEADWEAR, ([hat, half, top, bottom]) =>
    worn(hat(pen(0, 0, HAT_SIZE)), -half * HAT_SIZE, top * HAT_SIZE, 2 * half * HAT_SIZE, (bottom - top) * HAT_SIZE),
  ),
  ...numbered('glasses', EYEWEAR, glasses => worn(glasses(pen()), -152, -80, 304, 160)),
  ...numbered('buckle', BUCKLES, buckle => worn(buckle(pen()), -88, -66, 176, 132)),
  dress_glasses: tab('sky', (x, y) => EYEWEAR[0](pen(x, y, 0.37))),
  dress_hat: tab('grape', (x, y) => HATS.straw(pen(x, y + 52, 0.36))),
  dress_buckle: tab('sky', (x, y) => BUCKLES[0](pen(x, y + 4, 0.62))),
  banner: { svg: plank(-60, 5, 888, 200, { grain: false }), w: 768, h: 130 },
  pic_frame: { svg: pen()(rect(4, 4, 110, 110, 20, PAPER)), w: 118, h: 118 },
  none: {
    svg: pen(40, 40).cord('M-28 0a28 28 0 1 0 56 0a28 28 0 1 0 -56 0M-19 19L19 -19', '#D8CFE4', 9),
    w: 80,
    h: 80,
  },
  camera: iconButton('leaf', (x, y) => cameraSign(pen(x, y, 0.82)), 144, 144),
  camera_man: { svg: photographer(), w: 600, h: 580, beyond: 'bottom' },
  ...bubbles(),
  ...priceBadges(),
});

const flash = {
  svg:
    '<radialGradient id="flash"><stop offset=".35" stop-color="#fff" stop-opacity=".55"/><stop offset="1" stop-color="#fff" stop-opacity=".97"/></radialGradient>' +
    '<rect width="384" height="640" fill="url(#flash)"/>' +
    each(
      [
        [60, 110, 26],
        [320, 170, 20],
        [70, 470, 18],
        [316, 520, 28],
        [200, 60, 14],
      ],
      (x, y, r) => twinkle(x, y, r, BUTTER),
    ),
  w: 384,
  h: 640,
};

// The end: the photo, and the coins of the bubbles. The game draws the lamb into the portrait.
const tilted = () => pen(220, 220, 1, -5),
  VIEW = 'M-166 -166H166V130H-166Z';
const photoPaper = draw =>
  draw(
    rect(-190, -190, 380, 380, 18, PAPER),
    motif(HEART, 0, 160, 36, PINK),
    both(side => motif(HEART, side * 46, 160, 22, BLUSH)),
  ) + draw.small(rect(-50, -208, 100, 36, 6, darker(BUTTER)));
const photoSky = draw => draw.flat(path(VIEW, ICE), twinkle(-134, -132, 18), twinkle(136, -126, 13));
const feedbackDialog = () => ({
  board: resultBoard(616, 480),
  photo: { svg: photoPaper(tilted()), w: 440, h: 440 },
  portrait: { svg: photoSky(tilted()), x: 38, y: 38, w: 360, h: 328 },
  coin: { svg: coin(58, 58, 112) + word('+', 152, 86, 84, { fill: SUN }), w: 184, h: 116 },
  exit: nextButton(),
  ...digits('sun_', { size: 84, w: 67, h: 96, colour: SUN }),
});

module.exports = { dressScene, feedbackDialog, flash };
