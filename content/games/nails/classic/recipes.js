// The classic manicure: the panda's paw on a mint table.
const { INK, PAPER, WOOD, path, circle, rect, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../../look/parts');
const { CHERRY, PINK, BLUSH, MINT, MANGO, GRAPE, BUTTER } = require('../../../look/pen');
const { pen, times, each, put, motif, puff, stitched } = require('../../../look/pen');
const { FRIENDS, head } = require('../../../look/cast');
const { backButton } = require('../../../look/sets');
const { tones, tabletop, shade } = require('../../../look/indoors');
const { card, air, stars } = require('../../../menus/card');
const { BOTTLE, daisy } = require('../designs');
const { trayPictures } = require('./trays');

module.exports = kit => {
  kit.atlas('global/games/manicure/manicure', {
    play_bg: { svg: table(), w: 768, h: 1280 },
    hand: { svg: paw(), w: 739, h: 738, beyond: 'top' },
    back: backButton(),
    banner: { svg: banner(), w: 768, h: 213 },
    select_category: { svg: rect(1, 1, 130, 130, 40, INK) + rect(5, 5, 122, 122, 36, '#FFD84D'), w: 132, h: 132 },
    ...trayPictures(),
  });
  card(kit, { menu: 'games', id: 'manicure', priority: 11, picture: closeUp() });
};

// ---------- the paw hangs from the upper edge ----------
const FUR = '#8571A6';
const TIPS = '#B5A6D0';
const PAW =
  'M214 -20C212 70 140 120 92 210C44 300 12 410 7 480C4 520 20 544 46 545C74 546 96 520 100 480' +
  'L99 600C100 660 134 692 177 692C222 692 256 662 256 610L256 640C256 700 290 731 338 731' +
  'C386 731 422 700 422 640L422 600C424 652 460 682 506 682C556 682 590 646 593 590C598 480 592 380 600 322' +
  'Q604 296 620 310C640 336 668 348 698 334C734 316 738 276 720 240C688 172 620 130 580 100C545 72 526 40 524 -20Z';
// The pale end of a toe, below a scalloped edge
const toeTip = (x, y, turn, half) =>
  put(
    x,
    y,
    1,
    turn,
    path(`M${-half} 0` + `a${half / 3} ${half / 3} 0 0 1 ${half / 1.5} 0`.repeat(3) + `V190H${-half}Z`, TIPS),
  );
const TOE_TIPS = [[178, 566, 0, 78], [339, 606, 0, 83], [509, 556, 0, 87], [54, 438, 6, 50], [638, 232, -34, 66]]; // prettier-ignore

function paw() {
  const draw = pen();
  const bead = i => draw.on(206 + i * 46.5, 104 + 30 * Math.sin((i / 7) * Math.PI));
  return (
    draw(
      path(PAW, FUR),
      each(TOE_TIPS, toeTip),
      motif(HEART, 352, 338, 170, PAPER, -4),
      motif(HEART, 352, 336, 86, BLUSH, -4),
      stroke(
        'M170 250q10 20 0 40q20 -6 30 -26M520 330q-8 22 4 40q-22 -4 -32 -24M200 380q8 16 0 34q18 -4 26 -22',
        FRIENDS.panda.limbs,
        7,
      ),
    ) +
    stroke('M99 490Q99 462 105 440M256 640Q254 592 258 556M422 630Q424 586 419 552', INK, 5) +
    draw(puff(369, 34, 170, 40, 16, PAPER)) +
    draw(
      path('M190 -20H548L542 30Q369 62 196 30Z', CHERRY),
      times(7, i => circle(225 + i * 48, 14 + (i % 2) * 10, 8, BLUSH)),
    ) +
    times(
      8,
      i => bead(i).small(circle(0, 0, 22, i % 2 === i >> 2 ? BUTTER : PINK)) + bead(i).flat(circle(-7, -7, 6, '#fff')),
    ) +
    draw(puff(369, 150, 78, 78, 12, MINT), circle(369, 150, 68, '#DDF2FD')) +
    head(draw.on(369, 158, 0.32), 'panda', { mood: 'laughing' })
  );
}

// ---------- the table, with a doily and things that are only painted ----------
const lyingBottle = (x, y, turn, main) =>
  put(
    x,
    y,
    0.7,
    turn,
    rect(-15, -148, 30, 76, 11, PAPER),
    path(BOTTLE, tones(main).mid),
    motif(HEART, 0, -36, 36, PAPER),
  );
const table = () =>
  tabletop(MINT, 'gingham') +
  shade(puff(390, 452, 356, 380, 30, INK)) +
  puff(384, 440, 356, 380, 30, PAPER) +
  stitched('M62 440a322 346 0 1 0 644 0a322 346 0 1 0 -644 0', tones(PINK).soft, 6) +
  lyingBottle(612, 866, 24, PINK) +
  lyingBottle(186, 900, -30, GRAPE) +
  each(
    [
      [60, 730, 26],
      [706, 790, 22],
      [300, 890, 18],
      [716, 60, 28],
      [470, 930, 24],
    ],
    (x, y, r) => daisy(x, y, r, PAPER, tones(MANGO).mid),
  );

const banner = () =>
  rect(0, 0, 768, 213, 0, WOOD.face) +
  rect(0, 18, 768, 177, 0, '#FFF6DF') +
  times(32, i => circle(12 + i * 24, 16, 7, WOOD.face)) +
  faint(0.06, rect(0, 183, 768, 12, 0, INK)) +
  rect(0, 0, 768, 5, 0, INK) +
  rect(0, 209, 768, 4, 0, WOOD.edge);

// The card: the panda shows her paw, each nail in another colour
const NAILS = [[-37, -14, CHERRY], [-14, -35, BUTTER], [14, -35, MINT], [37, -14, PINK]]; // prettier-ignore
const closeUp = () =>
  air('#9FE3D6') +
  stars([22, 24, 10], [172, 28, 9]) +
  head(pen(76, 76, 0.36, -6), 'panda', { mood: 'laughing', gaze: [0.8, 0.6] }) +
  pen(
    139,
    152,
    0.86,
  )(
    each(NAILS, (x, y) => circle(x, y, 19, FUR)) + circle(0, 12, 40, FUR) + rect(-22, 20, 44, 60, 0, FUR),
    motif(HEART, 0, 16, 38, BLUSH),
  ) +
  each(NAILS, (x, y, colour) => pen(139 + x * 0.86, 150 + y * 0.86, 0.9, x).small(rect(-11, -11, 22, 22, 9, colour)));
