// A game's card, in one call of its recipes.js:
//
//   card(kit, { menu: 'games', id: 'meteors', priority: 5, price: 20, picture: air('#8468C9') + large(…) });
//
// menu      'games', 'puzzles' or 'market'
// id        the game's key: its unique_id, else its id
// priority  its place in the menu, from 1
// price     in coins, paid once; none: free
// picture   shapes in a field of 192 x 192. It is a close-up: one large face, one thing, a colour of its own
//
// The app shows the card only while the game is in its host and works.
const { path, rect, ink } = require('../../tools/contentkit/drawing/recipes');
const { sheetOnLine } = require('../look/parts');
const { CHERRY, SKY, GRAPE, LEAF, MANGO, put, within, twinkle } = require('../look/pen');

const MENUS = { games: 'activity_selection_scene', puzzles: 'room_selection', market: 'cake_selection' };
const PEGS = [CHERRY, SKY, GRAPE, '#FFC93C', LEAF, MANGO, SKY];
const [FIELD, WIDTH, HEIGHT] = [192, 222, 250];

function card(kit, { menu, id, priority, price, picture }) {
  if (!MENUS[menu]) throw Error(`There is no menu '${menu}', only ${Object.keys(MENUS).join(', ')}`);
  if (!id || !(priority >= 1) || typeof picture !== 'string')
    throw Error('A card needs an id, a priority from 1, and shapes as its picture');
  const sheet = `spritesheets/cards_${menu}`, // one for all cards of a menu
    shown = put(15, 29, 1, 0, within(rect(0, 0, FIELD, FIELD, 10, '#000'), picture));
  kit.addPictures(`global/${sheet}`, {
    [`card_${id}`]: { svg: sheetOnLine(PEGS[(priority - 1) % PEGS.length]) + shown, w: WIDTH, h: HEIGHT },
  });
  kit.addData(`<game><scenes><${MENUS[menu]}>
    <spritesheets><spritesheet id="cards" path="${sheet}"/></spritesheets>
    <app_sections>
      <section id="${id}" priority="${priority}" name="card_${id}" spritesheet_id="cards" width="${WIDTH}" height="${HEIGHT}"/>
    </app_sections>
    ${price ? `<costs><asset name="${id}" type="coins" price="${price}"/></costs>` : ''}
  </${MENUS[menu]}></scenes></game>`);
}

// ---------- for drawing so small ----------
const FINE = { line: 3.5, inner: 1.6, form: false };
// A prop, without shade, and the hero, with it
const small = (shapes, x = 0, y = 0, scale = 1, turn = 0) => ink(shapes, { x, y, scale, turn, ...FINE });
const large = (shapes, x = 0, y = 0, scale = 1, turn = 0) => ink(shapes, { x, y, scale, turn, ...FINE, form: true });
// What lies behind
const air = colour => rect(0, 0, FIELD, FIELD, 0, colour);
const hill = (y, colour) => path(`M0 ${y}Q60 ${y - 16} 110 ${y - 4}T192 ${y - 8}V192H0Z`, colour);
const stars = (...places) => places.map(([x, y, size]) => twinkle(x, y, size, '#FFF3B8')).join('');

module.exports = { card, small, large, air, hill, stars };
