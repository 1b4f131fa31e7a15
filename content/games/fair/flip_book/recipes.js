// An evening at the fair, as two flip-books: the friends dance, and the carousel goes round.
const { ellipse, ground } = require('../../../../tools/contentkit/drawing/recipes');
const { backdrop, pen, each, put } = require('../../../look/pen');
const { acting } = require('../../../look/actors');
const { OUTFITS, DRESSES, HATS } = require('../../../look/wardrobe');
const { wash, plane, stars, crescent, strewn, grass } = require('../../../look/outdoors');
const { tent, ferrisWheel, garland, flag, lantern, confetto } = require('../scenery');
const { carousel } = require('./carousel');

module.exports = kit => {
  const book = (name, count, field, draw) => {
    for (let page = 0; page < count; page++)
      kit.picture(`global/games/flip_book/${name}/${page}`, { ...field, svg: draw(page / count) });
  };
  kit.picture('global/games/flip_book/fair', backdrop(evening()));
  book('dance', 12, { w: 768, h: 520 }, dance);
  // Its pages are loaded while it turns, and so must be small enough to come in time
  book('carousel', 40, { w: 594, h: 660 }, share => put(297, 561, 0.825, 0, carousel(share)));
};

const evening = () =>
  wash(['#A99EE2', '#CDB2E8', '#F6C6DC', '#FFE0CC'], 0, 800) +
  stars(50, 560) +
  crescent(640, 96, 0.8) +
  plane(800, [20, 60, 30, 10, 40, 70, 30], '#DDBFE4') +
  ferrisWheel(130, 800, 1.45, '#E9D6F2', ['#FFF0C0', '#FBD0DC', '#D5E9F6', '#FFDDC0']) +
  tent(650, 810, 1.25, '#E9B0CF', '#F9E8F0') +
  tent(450, 800, 0.7, '#C3B0E8', '#F3E4F4') +
  tent(860, 820, 0.8, '#C3B0E8', '#F3E4F4') +
  garland(60, 110, 90, 54, flag, '#F6E4F0') +
  garland(250, -130, 110, 104, lantern, '#F6E4F0') +
  plane(830, [20, 30, 20, 26, 30, 20, 26], '#CDB6E2') +
  plane(1230, [30, 10, 0, 0, 10, 20, 30], '#C1ACDE') +
  ellipse(384, 1050, 470, 175, '#DCC6E8') +
  ellipse(384, 1050, 410, 145, '#EBD6EA') +
  strewn(34, 900, 1220, confetto) +
  grass(1230, '#B29ED6', '#EBDDF5');

// Name, place, scale, wishes, and how far behind the others in the dance
const DANCERS = [
  ['panda', 262, 330, 0.38, { hat: HATS.paperCap }, 0.5],
  ['hamster', 506, 330, 0.38, { hat: HATS.flowers }, 0.5],
  ['fox', 146, 482, 0.4, { wear: OUTFITS.waistcoat, tail: false }, 0],
  ['bear', 622, 482, 0.4, { wear: OUTFITS.striped }, 0],
  ['rabbit', 384, 500, 0.38, { wear: DRESSES.strawberry }, 0],
];
const dance = share =>
  each(
    DANCERS,
    (name, x, y, scale, wishes, lag) =>
      ground(x, y, 330 * scale, 0.18) + acting(pen(x, y, scale), name, 'dance', (share + lag) % 1, wishes),
  );
