// Mending the teddy's paw at the workbench.
const { pen } = require('../../look/pen');
const { backButton, slantedHintHand } = require('../../look/sets');
const { card, air } = require('../../menus/card');
const teddy = require('./teddy');
const paw = require('./paw');
const workbench = require('./workbench');

const FOLDER = 'global/games/doctor';

// Little hops of a voice, each lower than the one before
const giggle = (pitch, count, gap) => ({
  sounds: Array.from({ length: count }, (_, i) => ({
    tone: [0.9, 1.15, 0.95].map(share => pitch * share * 0.95 ** i),
    seconds: gap * 0.75,
    at: i * gap,
    wobble: [22, 0.6],
    volume: 1 - i * 0.1,
  })),
});

module.exports = kit => {
  kit.atlas(`${FOLDER}/doctor`, {
    ...teddy.pictures,
    ...paw.pictures,
    ...workbench.pictures,
    back: backButton(),
    help_hand: slantedHintHand(),
  });
  [giggle(520, 4, 0.15), giggle(600, 5, 0.12), giggle(460, 3, 0.19)].forEach((sound, i) =>
    kit.effect(`${FOLDER}/giggle_${i}`, sound),
  );
  kit.effect(`${FOLDER}/fluff`, giggle(1150, 7, 0.08));
  card(kit, { menu: 'market', id: 'doctor', priority: 9, picture: mended() });
};

// The card: the teddy shows his patched paw
const mended = () =>
  air('#BFEDE4') +
  teddy.body(pen(116, 290, 0.44)) +
  teddy.head(pen(114, 76, 0.42, 6)) +
  teddy.looks(pen(114, 76, 0.42, 6), { mood: 'laughing' }) +
  teddy.sole(pen(58, 156, 0.33, -24)) +
  paw.PATCHES[0](pen(61, 163, 0.27, -24));
