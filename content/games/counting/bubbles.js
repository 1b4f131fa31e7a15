// Bubbles and what is in them. Starfish lie like the dots on a die, and each number has a colour of its own.
const { INK, mix, path, circle, stroke, faint } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, MANGO, LEAF, SKY, GRAPE, PINK, MINT, BUTTER, CREAM } = require('../../look/pen');
const { lighter, pen, each, times, polar, put, gleam, twinkle } = require('../../look/pen');
const { STAR } = require('../../look/parts');
const { eye } = require('../../look/cast');
const { frames } = require('../../look/actors');
const { named } = require('../../look/sets');

// prettier-ignore
const DOTS = [
  { colour: GRAPE,  r: 52, places: [[0, 0]] },
  { colour: MANGO,  r: 35, places: [[-31, -31], [31, 31]] },
  { colour: LEAF,   r: 32, places: [[0, -44], [-42, 28], [42, 28]] },
  { colour: SKY,    r: 27, places: [[-37, -37], [37, -37], [-37, 37], [37, 37]] },
  { colour: CHERRY, r: 24, places: [[-45, -45], [45, -45], [0, 0], [-45, 45], [45, 45]] },
];

// 220 wide at scale 1. They are seen small, so their line is thick
function dots(draw, count) {
  const { colour, r, places } = DOTS[count - 1],
    size = r * 2.15;
  const starfish =
    put(0, 0, size / 100, 0, stroke(STAR, INK, 1100 / size), path(STAR, mix(colour, INK, 0.16))) +
    put(-r * 0.06, -r * 0.08, size / 113, 0, path(STAR, colour)) +
    times(5, i => circle(...polar(r * 0.62, i * 72 - 90), r * 0.13, lighter(colour)));
  return draw.flat(each(places, (x, y) => put(x, y, 1, 0, starfish)));
}
const pearlyDisc = draw => draw.flat(faint(0.25, circle(0, 0, 106, '#fff')), faint(0.6, circle(0, 0, 97, '#fff')));

const fish = draw =>
  draw(path('M30 0L84 -40Q70 0 84 40Z', MANGO)) +
  draw(path('M-24 -40Q4 -78 34 -30Z', MANGO)) +
  draw(path('M-82 0C-66 -62 30 -62 52 0C30 62 -66 62 -82 0Z', BUTTER), stroke('M2 -56Q18 0 2 56', CREAM, 18)) +
  eye(draw.on(-40, -10, 0.5), { kind: 'open' }) +
  draw.flat(stroke('M-64 16Q-52 28 -38 22', INK, 5));

// 160 wide at scale 1
function bubble(draw, colour) {
  const arc = (r, from, to) => `M${polar(r, from)}A${r} ${r} 0 0 1 ${polar(r, to)}`;
  return draw.flat(
    circle(0, 0, 79, INK),
    circle(0, 0, 73, mix(colour, '#fff', 0.35)),
    circle(-3, -3, 63, mix(colour, '#fff', 0.66)),
    stroke(arc(67, 14, 62), BUTTER, 5),
    gleam(arc(64, 192, 238), 10, 1),
    circle(...polar(64, 256), 5.5, '#fff'),
  );
}
const filledBubble = (draw, count, colour = SKY) =>
  bubble(draw, colour) + pearlyDisc(draw.on(0, 0, 0.6)) + dots(draw.on(0, 0, 0.63), count);

const popping = share =>
  faint(
    1 - share * 0.7,
    times(10, i => {
      const [x, y] = polar((i % 2 ? 34 : 52) + share * 20, i * 36),
        r = (i % 2 ? 6 : 10) * (1 - share * 0.5);
      return circle(80 + x, 80 + y, r + 2.5, '#4D8FD6') + circle(80 + x, 80 + y, r, '#F2FAFF');
    }),
    twinkle(80, 80, 38 * (1 - share) + 4, '#fff'),
  );

const content = draw => ({ svg: draw(pen(110, 110)), w: 220, h: 220 });

const bubblePictures = {
  ...named(
    [SKY, PINK, MINT].map((colour, i) => ({
      [`bubble_${i + 1}`]: { svg: bubble(pen(110, 110, 1.375), colour), w: 220, h: 220 },
    })),
  ),
  ...named(DOTS.map((_, i) => ({ [`dots_${i + 1}`]: content(draw => pearlyDisc(draw) + dots(draw, i + 1)) }))),
  fish: content(fish),
  ...frames('pop_', 7, { w: 160, h: 160, once: true }, popping),
};

module.exports = { bubble, filledBubble, bubblePictures };
