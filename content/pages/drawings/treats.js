// What a party is made of. Each takes a pen, and stands on its point unless it says otherwise.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, MANGO, LEAF, SKY, each, whole } = require('../../look/pen');
const { face } = require('../../look/cast');
const { draw, thread } = require('../scenery');
const { crease } = require('./marks');

// ---------- to eat ----------
const plate = (at, rx, fill = PAPER) => at(ellipse(0, -8, rx, 30 + rx / 10, fill));
// Cream that runs down from y, in so many round drops: a mark for a cake of this width
const icing = (width, y, drops, fill) =>
  path(
    `M${-width / 2} -900V${y}${`a${width / drops / 2} ${width / drops / 2.6} 0 0 0 ${width / drops} 0`.repeat(drops)}V-900Z`,
    fill,
  );
const candle = (at, fill) =>
  at(rect(-19, -84, 38, 104, 10, fill)) + at(path(whole('M0 -156C14 -134 28 -122 26 -104Q22 -80 0 -80'), MANGO));

const cherry = at => at.flat(crease('M0 -18Q2 -42 20 -48')) + at(circle(0, 0, 25, CHERRY));

const cupcake = (at, cream = PINK, paper = SKY) =>
  at(path('M-62 -76H62L48 -8Q46 0 36 0H-36Q-46 0 -48 -8Z', paper)) +
  at(path('M-60 -64C-90 -70 -80 -112 -52 -112C-50 -156 50 -156 52 -112C80 -112 90 -70 60 -64Q0 -52 -60 -64Z', cream)) +
  cherry(at.on(0, -158)) +
  face(at.on(0, -104, 0.28), { mood: 'calm' });
const strawberry = (at, mood) =>
  at(path(whole('M0 -150C60 -172 96 -130 82 -84C70 -44 30 0 0 0'), CHERRY)) +
  at(path(whole('M0 -204L18 -176L60 -186L46 -156L60 -134L22 -138L0 -120'), LEAF)) +
  face(at.on(0, -90, 0.42), { mood });
// ---------- to celebrate ----------
// Flags across the top of the page, one for each colour
function bunting(...fills) {
  const width = 750 / fills.length,
    sag = x => 20 + (x * (750 - x)) / 3600;
  return (
    each(
      fills.map((fill, i) => [fill, (i + 0.15) * width, (i + 0.85) * width]),
      (fill, left, right) =>
        draw(
          path(
            `M${left} ${sag(left)}L${right} ${sag(right)}L${(left + right) / 2} ${sag((left + right) / 2) + 92}Z`,
            fill,
          ),
        ),
    ) +
    thread(
      `M0 20${each(
        fills.flatMap((_, i) => [i + 0.15, i + 0.85]),
        at => `L${at * width} ${sag(at * width)}`,
      )}L750 20`,
    )
  );
}
// An arm or a leg of something to eat: a line, with a round paw or a shoe at its end
const waving = (at, from, bend, to, fill = PAPER) =>
  at.flat(stroke(`M${from}Q${bend} ${to}`, INK, 9)) + at(circle(...to, 24, fill));
const stepping = (at, from, bend, [x, y], fill) =>
  at.flat(stroke(`M${from}Q${bend} ${x} ${y}`, INK, 9)) + at(ellipse(x + Math.sign(x) * 16, y, 42, 24, fill));

module.exports = { plate, icing, candle, cherry, cupcake, strawberry, bunting, waving, stepping };
