// Bear, fox and cat hide in a tree that is full of fruit, birds or toys.
const { backdrop, pen, puff } = require('../../look/pen');
const { head } = require('../../look/cast');
const { backButton, named } = require('../../look/sets');
const { card, air } = require('../../menus/card');
const { spoken } = require('../../words/words');
const { lateSummer, treeDown, treeUp, sign, kids, GREENS } = require('./tree');
const { FRUIT } = require('./fruit');
const { BIRDS } = require('./birds');
const { TOYS } = require('./toys');

const FAMILIES = { fruit: FRUIT, birds: BIRDS, toys: TOYS };
const SIZE = 150; // of an item's picture; it is shown a little smaller on the tree, and a little larger on the sign

// prettier-ignore
const PLACES = [ // the middles of the items, in the order in which they pop in; the tree's box is 614 wide
  [307, 160], [62, 330], [548, 486], [226, 492], [470, 186], [390, 330], [70, 490], [146, 186], [552, 330], [388, 500], [226, 326],
];

module.exports = kit => {
  kit.atlas('global/games/tree/tree', {
    background: backdrop(lateSummer()),
    tree_down: treeDown,
    border: sign,
    back: backButton(),
    ...kids,
  });
  kit.picture('global/activity_tree/tree_up', treeUp);
  for (const [family, items] of Object.entries(FAMILIES)) {
    const each = make => named(Object.entries(items).map(([name, item]) => ({ [name]: make(item) })));
    kit.atlas(
      `global/games/tree/${family}`,
      each(({ draw }) => ({ svg: draw(pen(SIZE / 2, SIZE / 2)), w: SIZE, h: SIZE })),
    );
    spoken(
      kit,
      'sounds/tree',
      each(({ words }) => words),
    );
  }
  kit.addData(element());
  card(kit, { menu: 'puzzles', id: 'tree', priority: 7, picture: peeking() });
};

const type = ([family, items]) => `
  <type name="${family}" audio_folder="sounds/tree" spritesheet="games/tree/${family}">
    ${Object.keys(items)
      .map(name => `<item texture="${name}" sound="${name}.mp3"/>`)
      .join('')}
  </type>`;

const place = ([x, y], i) => `
  <object name="${i + 1}" x="${x - 70}" y="${y - 70}" width="140" height="140" sound="sounds/games/bubble.mp3"
      animation="resize_in" min_delay_ms="${2000 + 250 * i}" max_delay_ms="${2000 + 250 * i}" animation_time_ms="300"
      animation_transition="linear"/>`;

// The built-in layout is for a wide screen: on an upright one this tree stands in the middle, with all three kids in sight
const element = () => `<game><scenes><rooms_activities><animation_activities>
  <animation_activity id="tree" spritesheet="games/tree/tree">
    <tree_types>${Object.entries(FAMILIES).map(type).join('')}</tree_types>
    <tree_dialog mode="relative">
      <object name="boy_3" x="420" y="-110" width="270" height="330" sound="sounds/games/whoopee.mp3"/>
      <object name="boy_4" x="-76" y="-110" width="270" height="330" sound="sounds/games/whoopee.mp3"/>
      <object name="tree_down" x="0" y="0" width="614" height="1000"/>
      <object name="boy_2" x="172" y="-206" width="270" height="330" sound="sounds/games/whoopee.mp3"/>
      <object name="tree_up" x="${treeUp.x}" y="${treeUp.y}" width="${treeUp.w}" height="${treeUp.h}" image="activity_tree/tree_up.png"/>
      ${PLACES.map(place).join('')}
    </tree_dialog>
    <page_dialog><object name="back" x="20" y="20" width="121" height="127"/></page_dialog>
    <border scale="1" start_x="14" start_y="1280" internal_x="0.165" internal_y="0.145" internal_scale="1.16"/>
  </animation_activity>
</animation_activities></rooms_activities></scenes></game>`;

// The card: the fox looks out of the leaves
const peeking = () =>
  air('#FFEDBE') +
  puff(96, 170, 110, 84, 14, GREENS[0]) +
  head(pen(96, 76, 0.32, -8), 'fox', { mood: 'wink' }) +
  puff(96, 196, 116, 74, 14, GREENS[2]) +
  FRUIT.apple.draw(pen(38, 150, 0.46, -8)) +
  BIRDS.owl.draw(pen(98, 156, 0.46)) +
  FRUIT.pear.draw(pen(156, 148, 0.46, 8));
