// All stickers, cut out with a white rim. Paintings and the album know them by their place in this list: it stays for
// good, and a new one, or one that is drawn anew, goes to the end.
const { INK } = require('../../tools/contentkit/drawing/recipes');
const { LEAF } = require('../look/pen');
const { HATS } = require('../look/wardrobe');
const { filling } = require('../games/dress_up/fitting');
const { GLASSES, MOUSTACHES, partyHat, ribbon } = require('../games/dress_up/trimmings');
const { SUN, sun, butterfly } = require('../look/shapes');
const { elephant, lion } = require('../games/puzzles/animals/savanna');
const { dolphin, octopus, clownfish } = require('../games/puzzles/animals/reef');
const { snail, toadstool } = require('../games/puzzles/animals/wood');
const { snowman } = require('../games/puzzles/animals/ice');
const { sunflower, ladybird } = require('../games/puzzles/kids/garden');
const { sailboat } = require('../games/puzzles/kids/beach');
const { train } = require('../games/puzzles/rooms/playroom');
const { cupcake } = require('../games/puzzles/rooms/tea');
const { ringedPlanet } = require('../games/puzzles/heroes/space');
const { fireEngine } = require('../games/puzzles/heroes/rescue');
const { digger } = require('../games/puzzles/cars/buildingSite');
const { tRex } = require('../games/puzzles/dinos/herd');
const { cake, moon } = require('../games/puzzles/dinos/things');
const { TOYS } = require('../games/tree/toys');
const { BIRDS } = require('../games/tree/birds');
const { FRUIT } = require('../games/tree/fruit');
const { CREW, rocket } = require('../games/rockets/rockets');
const { whale } = require('../games/counting/whale');
const { helicopter } = require('../games/arcade/helicopter/helicopter');
const { present, PRESENTS } = require('../games/arcade/helicopter/things');
const { FRIENDS } = require('./friends');
const things = require('./things');

const SIZE = 160,
  RIM = 10; // with its shadow

const gift = draw => present(draw, PRESENTS[3]);
const restingCopter = draw => helicopter(draw, { whirl: 0 });
const foxInRocket = draw => rocket(draw.on(0, 0, 1, 35), { friend: 'fox', ...CREW.fox }, 0, false);

// A page of the tray in each row: a friend, an animal, something of sky or garden, something to wear or ride, a treat
// prettier-ignore
const PAGES = [
  [FRIENDS.partyBear,      butterfly(),                      sun(),             HATS.crown,     things.iceCream],
  [FRIENDS.fairyRabbit,    things.unicorn,                   things.star,       TOYS.car.draw,  things.strawberry],
  [FRIENDS.heroFox,        elephant,                         things.rainbow,    foxInRocket,    cupcake],
  [FRIENDS.lovingPanda,    tRex({ coat: LEAF, trim: SUN }),  things.heart,      GLASSES[1],     things.melon],
  [FRIENDS.paintingCat,    ladybird,                         things.daisy,      train,          things.doughnut],
  [FRIENDS.pirateRaccoon,  octopus,                          moon,              sailboat,       FRUIT.cherries.draw],
  [FRIENDS.cookingHamster, lion,                             toadstool,         restingCopter,  cake],
  [FRIENDS.frogKing,       whale,                            TOYS.balloon.draw, fireEngine,     FRUIT.apple.draw],
  [FRIENDS.dancingPenguin, clownfish,                        things.cloud,      partyHat,       FRUIT.banana.draw],
  [FRIENDS.spaceBear,      BIRDS.owl.draw,                   ringedPlanet,      MOUSTACHES[0],  gift],
  [FRIENDS.flowerLamb,     snail,                            things.tulip,      ribbon,         snowman],
  [FRIENDS.busyBee,        dolphin,                          sunflower,         digger,         FRUIT.pear.draw],
];

// The outline grows twice: into a firmer line of ink, for a sticker is shown small, and into the rim
const grown = (blur, result) =>
  `<feGaussianBlur in="SourceAlpha" stdDeviation="${blur}"/>` +
  `<feColorMatrix values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  0 0 0 ${blur * 5} -.5" result="${result}"/>`;
const painted = (shape, colour, opacity = 1) =>
  `<feFlood flood-color="${colour}" flood-opacity="${opacity}"/><feComposite in2="${shape}" operator="in"`;
const CUT_OUT = `<filter id="cutOut" filterUnits="userSpaceOnUse" x="0" y="0" width="${SIZE}" height="${SIZE}" color-interpolation-filters="sRGB">
  ${grown(0.9, 'line')}${grown(3.8, 'rim')}
  ${painted('rim', INK, 0.25)}/><feOffset dx="1" dy="3" result="shadow"/>
  ${painted('rim', '#FFFFFF')} result="paper"/>${painted('line', INK)} result="ink"/>
  <feMerge><feMergeNode in="shadow"/><feMergeNode in="paper"/><feMergeNode in="ink"/><feMergeNode in="SourceGraphic"/></feMerge>
</filter>`;
const cutOut = thing =>
  `${CUT_OUT}<g filter="url(#cutOut)">${filling(thing, SIZE / 2, SIZE / 2 - 1, SIZE - 2 * RIM)}</g>`;

// prefix1, prefix2 … for an atlas
const numbered = (prefix, drawings) =>
  Object.fromEntries(drawings.map((thing, i) => [prefix + (i + 1), { svg: cutOut(thing), w: SIZE, h: SIZE }]));

module.exports = { STICKERS: PAGES.flat(), numbered };
