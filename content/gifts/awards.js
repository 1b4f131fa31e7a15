// Awards: a rosette, a medal, a cup, a shield and something precious on every page of the strip. A child's album knows
// them by their place in the list: it stays for good, and a new one goes to the end.
const { PAPER, CANDY, path, circle, rect, stroke } = require('../../tools/contentkit/drawing/recipes');
const { lighter, both, pair, whole, puff, motif, gleam } = require('../look/pen');
const { STAR } = require('../look/parts');
const { head, paw } = require('../look/cast');
const { crown, diamond, oyster, key, chest, snowGlobe, ring } = require('../games/puzzles/rooms/jewels');
const { bells } = require('../games/puzzles/rooms/music');
const { heart, star, cloud, daisy, strawberry, rainbow, tulip, melon } = require('../stickers/things');

const [GOLD, OLD_GOLD, LIGHT_GOLD] = CANDY.sun;

// Each takes the name of a colour of the buttons, and whom or what it shows
const rosette = (colour, friend) => draw => {
  const [fill, lip] = CANDY[colour];
  return (
    draw(path(pair('M6 20L38 12L54 82L32 73L16 90Z'), lip), stroke(pair('M22 30L33 74'), lighter(fill), 6)) +
    draw(puff(0, -10, 51, 51, 14, fill), circle(0, -10, 44, GOLD), circle(0, -10, 39, PAPER)) +
    head(draw.on(0, -5, 0.2, -6), friend, { mood: 'laughing', whiskers: false })
  );
};
const medal = (colour, emblem) => draw =>
  both(side =>
    draw.on(
      0,
      0,
      1,
      0,
      side > 0,
    )(path('M-52 -82H-18L16 -24H-18Z', CANDY[colour][0]), stroke('M-35 -82L-1 -24', PAPER, 8)),
  ) +
  draw(circle(0, 18, 54, GOLD), circle(0, 18, 45, OLD_GOLD), circle(0, 19, 42, LIGHT_GOLD)) +
  emblem(draw.on(0, 18, 0.6));
// The friend sits in it
const cup = (colour, friend) => draw => {
  const [fill, lip, light] = CANDY[colour];
  return (
    draw.cord(pair('M40 0C74 -8 70 36 30 38'), lip, 9) +
    head(draw.on(0, -47, 0.25, 7), friend, { mood: 'wink', whiskers: false }) +
    draw(path(whole('M0 40L9 40Q8 64 24 70L0 70'), lip)) +
    draw(rect(-32, 68, 64, 17, 6, fill)) +
    draw(
      path(whole('M0 -8L46 -8C46 34 26 54 0 54'), fill),
      motif(STAR, 0, 22, 34, PAPER),
      gleam('M-34 8Q-32 22 -26 30', 5),
    ) +
    draw(rect(-51, -14, 102, 13, 6, light)) +
    both(side => paw(draw.on(side * 37, -8, 0.24), friend))
  );
};
const SHIELD = 'M0 -68C18 -56 40 -54 58 -56L58 0C58 36 30 58 0 70';
const shield = (colour, emblem) => draw =>
  draw(path(whole(SHIELD), GOLD)) +
  draw.on(0, 0, 0.84).small(path(whole(SHIELD), CANDY[colour][2])) +
  emblem(draw.on(0, -2, 0.66));

const smaller = emblem => draw => emblem(draw.on(0, 0, 0.88));

// prettier-ignore
const AWARDS = [
  [rosette('cherry', 'bear'),    medal('sky', heart),                 cup('sun', 'fox'),        shield('grape', star),            diamond],
  [rosette('sky', 'cat'),        medal('grape', smaller(daisy)),      cup('mango', 'panda'),    shield('leaf', strawberry),       chest],
  [rosette('leaf', 'hamster'),   medal('cherry', smaller(cloud)),     cup('sky', 'bear'),       shield('mango', heart),           bells],
  [rosette('grape', 'chick'),    medal('leaf', smaller(strawberry)),  cup('cherry', 'rabbit'),  shield('sky', rainbow),           crown],
  [rosette('mango', 'penguin'),  medal('sky', smaller(tulip)),        cup('grape', 'cat'),      shield('cherry', star),           oyster],
  [rosette('sky', 'fox'),        medal('mango', smaller(rainbow)),    cup('leaf', 'hamster'),   shield('grape', cloud),           snowGlobe],
  [rosette('cherry', 'frog'),    medal('grape', smaller(melon)),      cup('sky', 'lamb'),       shield('leaf', daisy),            key],
  [rosette('leaf', 'panda'),     medal('cherry', star),               cup('sun', 'raccoon'),    shield('sky', tulip),             ring],
].flat();

module.exports = { AWARDS };
