// The icons of the maker's other apps, by their names in VarnokApps.cpp. An app without one is not offered.
const { INK, CANDY, rect, circle, path, faint, mix } = require('../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, pen, within, twinkle } = require('../look/pen');
const { head } = require('../look/cast');
const { HATS } = require('../look/wardrobe');
const { puzzlePiece } = require('../menus/doors');
const shown = require('../numbers/shown');

const SIDE = 192;
const SUN = CANDY.sun[0];

// A colour, a friend, the thing that the app is about, and how the friend looks
const APPS = {
  coloring_animals: [LEAF, 'fox', 'artist_palette', { mood: 'wink' }],
  coloring_princesses: [PINK, 'cat', 'crayon', { hat: HATS.crown }],
  coloring_cars: [SKY, 'raccoon', 'automobile', { hat: HATS.cap }],
  coloring_flowers: [MINT, 'bee', 'sunflower', { mood: 'laughing' }],
  coloring_castles: [GRAPE, 'lamb', 'castle', { mood: 'amazed' }],
  jigsaw_animals: [MANGO, 'panda', 'piece', { mood: 'laughing' }],
  pet_care: [ICE, 'hamster', 'rubber_duck', { mood: 'giggle' }],
  cake_bakery: [PINK, 'bear', 'birthday_cake', { hat: HATS.toque, mood: 'yum' }],
  pizza_oven: [LEAF, 'raccoon', 'pizza', { hat: HATS.toque, mood: 'yum' }],
  train_driver: [SUN, 'polarBear', 'locomotive', { hat: HATS.cap }],
  aquarium: [SKY, 'turtle', 'tropical_fish', { mood: 'amazed' }],
  farm_day: [BUTTER, 'lamb', 'tractor', { hat: HATS.straw }],
  memory_toys: [CHERRY, 'chick', 'teddy_bear', { mood: 'wink' }],
  // Those above matter most (AppPriority.cpp); the popup takes ten of them, and five of these
  ice_cream_truck: [MINT, 'polarBear', 'ice_cream', { hat: HATS.paperCap, mood: 'yum' }],
  balloon_party: [SKY, 'rabbit', 'balloon', { mood: 'laughing' }],
  star_catcher: [GRAPE, 'penguin', 'star', { mood: 'amazed' }],
  dinosaur_park: [SUN, 'frog', 'sauropod', { mood: 'laughing' }],
  animal_piano: [MANGO, 'cat', 'drum', { mood: 'calm' }],
  maths_garden: [CHERRY, 'rabbit', 'blocks', { hat: HATS.glasses }],
  soap_bubbles: [GRAPE, 'chick', 'blowfish', { mood: 'giggle' }],
};

// What the app is about, around (x, y)
const thingOf = (app, x, y, size, turn = 0) =>
  APPS[app][2] === 'piece'
    ? puzzlePiece(pen(x, y, size / 125, turn - 12), SKY, 'glad')
    : shown(APPS[app][2], x, y, size, turn);

// 192 x 192. The margin keeps icons that stand in a grid apart from its board
function icon(app) {
  const [colour, name, , wishes] = APPS[app];
  return (
    faint(0.2, rect(9, 12, 177, 178, 44, INK)) +
    rect(6, 4, 180, 180, 44, INK) +
    within(
      rect(11, 9, 170, 170, 39, '#000'),
      rect(0, 0, SIDE, SIDE, 0, mix(colour, '#FFFFFF', 0.25)),
      circle(86, 92, 70, mix(colour, '#FFFFFF', 0.55)),
      path('M0 152Q90 128 192 150V192H0Z', colour),
      twinkle(158, 36, 11),
      head(pen(84, wishes.hat || name === 'rabbit' ? 108 : 94, 0.35, -8), name, { gaze: [0.6, 0.4], ...wishes }),
      thingOf(app, 141, 138, 72, 6),
    )
  );
}
const icons = apps => Object.fromEntries(apps.map(app => [app, { svg: icon(app), w: SIDE, h: SIDE }]));

module.exports = { APPS, thingOf, icon, icons };
