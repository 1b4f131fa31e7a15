// What the guide has to say: his bubble, and a picture for everything that he proposes, praises or gives.
const { PAPER, CANDY, path, rect, ink, pic } = require('../../tools/contentkit/drawing/recipes');
const { heart, star, coin, wheel } = require('../look/parts');
const { frog, insect } = require('../look/figures');
const { SKY, pen } = require('../look/pen');
const { head } = require('../look/cast');
const { puzzlePiece } = require('../menus/doors');

const named = entries => Object.assign({}, ...entries);
const SIZE = 170; // of a picture in the bubble

module.exports = kit => {
  kit.atlas('global/spritesheets/guide', {
    bubble: { svg: bubble(TAIL, 6, 250, 200), w: 250 + 2 * TAIL, h: 216 },
    ...named(
      Object.entries(PICTURES).map(([name, draw]) => ({ [name]: { svg: draw(SIZE / 2, SIZE / 2), w: SIZE, h: SIZE } })),
    ),
    reward_coin: { svg: coin(36, 36, 68), w: 72, h: 72 },
    reward_spin: { svg: wheel(36, 36, 66), w: 72, h: 72 },
  });
};

// He stands to the right of it. There is as much room on the left as the tail takes, so that its middle is the paper's
const TAIL = 40;
function bubble(x, y, w, h, r = 44) {
  return ink(
    path(
      `M${x + r} ${y}H${x + w - r}A${r} ${r} 0 0 1 ${x + w} ${y + r}V${y + h * 0.42}L${x + w + TAIL - 6} ${y + h * 0.62}L${x + w} ${y + h * 0.72}V${y + h - r}` +
        `A${r} ${r} 0 0 1 ${x + w - r} ${y + h}H${x + r}A${r} ${r} 0 0 1 ${x} ${y + h - r}V${y + r}A${r} ${r} 0 0 1 ${x + r} ${y}Z`,
      PAPER,
    ),
    { inner: 0 },
  );
}

// ---------- what to do, and how good it was ----------
const thing =
  (name, share = 0.9, options) =>
  (x, y) =>
    pic(name, x, y, SIZE * share, options);
const PICTURES = {
  task_free_drawing: thing('artist-palette'),
  task_quillamore: heartInCells,
  task_cake: thing('birthday-cake'),
  task_dishes: (x, y) => pic('fork-and-knife-with-plate', x, y - 8, 140) + pic('sponge', x + 44, y + 42, 76),
  task_washing: (x, y) => pic('t-shirt', x - 6, y - 8, 144) + pic('soap', x + 46, y + 42, 68),
  task_bath: (x, y) => pic('bathtub', x, y + 8, 160) + pic('duck', x + 4, y - 42, 76),
  task_fishing: (x, y) => pic('tropical-fish', x, y, 158),
  task_frog: (x, y) => frog(x, y + 70, 0.62),
  task_puzzle: (x, y) => puzzlePiece(pen(x, y + 8, 1.18, -8), SKY, 'glad'),
  task_honey: (x, y) =>
    pic('honey-pot', x - 10, y + 18, 132) + insect(x + 42, y - 42, 0.52, '#FFC93C', { stripes: true }),
  task_dress: (x, y) => pic('dress', x - 8, y + 4, 156) + pic('crown', x + 50, y - 50, 60, { line: 4, inner: 2 }),
  task_hamster: (x, y) =>
    head(pen(x - 4, y + 4, 0.4, -6), 'hamster') + pic('carrot', x + 44, y + 42, 78, { line: 4, inner: 2 }),
  task_car: thing('racing-car', 1),
  task_balloons: thing('balloon', 0.95),
  task_wheel: (x, y) => wheel(x, y, 154),
  praise_star: (x, y) => star(x, y - 3, 138),
  praise_heart: (x, y) => heart(x, y, 144),
  praise_trophy: thing('trophy', 0.92),
};

function heartInCells(x, y) {
  // a picture by numbers, nearly done
  const ROWS = ['.XX.XX.', 'XXXXXXX', 'XXXXXXX', '.XXXXX.', '..XXX..', '...X...'],
    cell = 20,
    left = x - 3.5 * cell,
    top = y - 3 * cell;
  const cells = ROWS.flatMap((row, r) =>
    [...row].map((sign, c) =>
      rect(
        left + c * cell + 1,
        top + r * cell + 1,
        cell - 2,
        cell - 2,
        4,
        sign === 'X' ? (r < 5 ? CANDY.cherry[0] : PAPER) : '#FFE27A',
      ),
    ),
  );
  return ink(rect(left - 8, top - 8, 7 * cell + 16, 6 * cell + 16, 16, CANDY.grape[0]), { inner: 0 }) + cells.join('');
}
