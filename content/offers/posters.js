// Posters and banners of the six apps that have them. They have no words, so that one serves all languages.
const { INK, PAPER, rect, path, stroke, mix, ground } = require('../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, SKY, GRAPE, MINT, pen, put, within, each, twinkle, soapBubble } = require('../look/pen');
const { friend } = require('../look/cast');
const { OUTFITS, DRESSES } = require('../look/wardrobe');
const { meadow } = require('../look/places');
const { jungle, orchard, sunset } = require('../look/outdoors');
const { room, bunting } = require('../look/indoors');
const { peeking } = require('../popups/boards');
const CHARMS = require('../share/charms');
const shown = require('../numbers/shown');
const { APPS, thingOf, icon } = require('./icons');

const party = main => room(main, { floorAt: 860 }) + bunting(130, [CHERRY, SKY, GRAPE, MINT]);

// Where it plays, what the hero wears, who joins in, and what else there is to see
const PROMOTED = {
  coloring_animals: [meadow(760), OUTFITS.apron, 'rabbit', ['butterfly', 'crayon', 'flower']],
  coloring_princesses: [orchard(760), DRESSES.gown, 'lamb', ['heart', 'star', 'butterfly']],
  coloring_cars: [sunset(800), OUTFITS.waistcoat, 'fox', ['fire_engine', 'crayon', 'tractor']],
  pet_care: [party(SKY), undefined, 'chick', ['ball', 'fish', 'heart']],
  cake_bakery: [party(PINK), OUTFITS.cook, 'hamster', ['cupcake', 'strawberry', 'sweet']],
  jigsaw_animals: [jungle(800), undefined, 'frog', ['parrot', 'banana', 'butterfly']],
};
// A charm of the frames, or else a drawing of the library
const prop = (name, x, y, size, turn) =>
  CHARMS[name]?.(pen(x, y, size / 105, turn), 0) ?? shown(name, x, y, size, turn);

function poster(app) {
  const [colour, hero, , wishes] = APPS[app],
    [place, wear, guest, props] = PROMOTED[app],
    floating = (x, y, turn, i) => soapBubble(x, y, 76, colour) + prop(props[i], x, y, 104, turn);
  const scene =
    put(-24, -100, 1, 0, place) +
    floating(370, 130, -8, 0) +
    floating(560, 210, 10, 1) +
    floating(600, 400, -6, 2) +
    each(
      [
        [80, 360, 20],
        [470, 310, 14],
        [650, 560, 18],
      ],
      (x, y, r) => twinkle(x, y, r, '#FFE27A'),
    ) +
    ground(290, 960, 300, 0.2) +
    friend(pen(290, 960, 0.78, 2), hero, { ...wishes, wear, mood: 'laughing', tilt: -6, arms: [125, 60] }) +
    ground(596, 770, 170, 0.2) +
    friend(pen(596, 770, 0.34, 4), guest, { tilt: 8, gaze: [-1, 0], arms: [130, 130] }) +
    ground(560, 985, 230, 0.2) +
    thingOf(app, 560, 885, 220) +
    put(44, 44, 1.05, -5, icon(app));
  // The frame reaches into the corners, which a JPEG cannot leave open
  const svg =
    rect(0, 0, 720, 1080, 0, INK) +
    rect(6, 6, 708, 1068, 0, PAPER) +
    rect(18, 18, 684, 1044, 34, INK) +
    within(rect(23, 23, 674, 1034, 30, '#000'), scene);
  return { svg, w: 720, h: 1080, jpg: true };
}

// The sign of the store, for a ground of ink. It must not look like the green button that leads a child on
const download = (x, y) => put(x, y, 1, 0, stroke('M0 -27V9M-16 -5L0 11L16 -5M-20 27H20', PAPER, 10));

// In its second picture the friends laugh and the things hop
function banner(app, isSecond) {
  const [colour] = APPS[app],
    [, , guest, props] = PROMOTED[app],
    hop = i => (isSecond ? [-12, 8, -12][i] : 0);
  const svg =
    rect(0, 0, 768, 150, 0, mix(colour, '#FFFFFF', 0.6)) +
    path('M0 122Q190 96 384 118T768 112V150H0Z', mix(colour, '#FFFFFF', 0.2)) +
    put(14, 12, 0.7, 0, icon(app)) +
    props.map((name, i) => prop(name, 212 + i * 104, 80 + hop(i), 82, hop(i))).join('') +
    peeking(552, 136, guest === 'rabbit' ? 0.25 : 0.3, guest, {
      mood: isSecond ? 'laughing' : 'glad',
      tilt: isSecond ? 8 : -5,
    }) +
    rect(648, 30, 96, 96, 24, INK) +
    download(696, isSecond ? 82 : 78) +
    rect(0, 0, 768, 5, 0, INK);
  return { svg, w: 768, h: 150 };
}

module.exports = { PROMOTED, poster, banner, download };
