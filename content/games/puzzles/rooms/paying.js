// A room that pays coins (the app's side is RoomActivity.h). Its table is like a puzzle's, but its places are plain
// numbers, which keep together on every screen:
//
//   stills: [[name, shapes, x, y, w, h], …]       from front to back
//   table: [[piece, x, y, w, h, hollow], …]
//   cheering: [hero, thing, thing]                for the popup at the end
const { ground } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, board, coin, word } = require('../../../look/parts');
const { PINK, SKY, pen, put, each, motif, twinkle } = require('../../../look/pen');
const { SUN, digits, printedDigits, closeButton, videoButtons } = require('../../../look/sets');
const { card } = require('../../../menus/card');
const { box, inDesign } = require('../boxes');
const { fitted, itemsOf, framePictures, FRAME_ELEMENTS, listedIn } = require('../puzzle');

const SPARKLES = {
  picture: { svg: pen().small(motif(STAR, 24, 25, 40, SUN)), w: 48, h: 48 },
  max: 24,
  life: 0.6,
  lifeVary: 0.2,
  rate: 22,
  launch: { angle: -90, angleVary: 180, speed: 240, speedVary: 60 },
  size: { start: 44, startVary: 10, end: 10 },
  turn: { start: 0, end: 90, endVary: 90 },
};

function standing(piece, x, y, size) {
  const { svg, w, h } = fitted(piece, size, size);
  return ground(x, y - 10, w * 0.7) + put(x - w / 2, y - h, 1, 0, svg);
}
// The app writes the coins that were earned at (375, 246)
const popup = ([hero, left, right]) => ({
  rooms_double_coins: {
    svg:
      board(60, 104, 620, 560, { r: 56 }) +
      coin(266, 268, 104) +
      word('+', 346, 292, 64, { fill: SUN }) +
      each(
        [
          [150, 200, 20, SUN],
          [370, 180, 14, PINK],
          [560, 260, 22, SUN],
          [140, 340, 12, SKY],
          [600, 370, 12, PINK],
        ],
        twinkle,
      ) +
      standing(left, 176, 590, 160) +
      standing(right, 562, 590, 160) +
      standing(hero, 370, 604, 290),
    w: 740,
    h: 688,
  },
  exit: closeButton(111, 113),
  ...videoButtons('getcoins', 'coins', 429, 158),
  ...printedDigits('s_', { colour: '#FFFFFF' }),
  ...digits('m_', { size: 76, h: 102 }),
});

const position = (name, x, y, w, h) => `<object name="${name}" x="${x}" y="${y}" width="${w}" height="${h}"/>`;

function payingRoom(kit, key, { priority, background, hollow, stills, table, cheering, card: picture }) {
  const folder = `games/puzzles/${key}`,
    rows = table.map(([piece, x, y, w, h, colour]) => [piece, box(x, y, w, h), colour]),
    { pictures, boxes } = itemsOf(rows, hollow, { standing: true });
  kit.atlas(`global/${folder}/room`, {
    ...framePictures(background, table.length),
    ...Object.fromEntries(stills.map(([name, svg, , , w, h]) => [name, { svg, w, h }])),
    ...pictures,
  });
  kit.atlas(`global/${folder}/feedback`, popup(cheering));
  kit.particles(`global/${folder}/particles/item_match`, SPARKLES);
  const positions = [
    ...boxes.map(({ x, y, w, h }, i) => position(`obj_${2 * i + 1}`, ...[x, y, w, h].map(inDesign))),
    ...stills.map(([name, , ...place]) => position(name, ...place)),
  ];
  kit.addData(
    listedIn(
      'rooms_activities',
      `<animation_activity id="room_activity" unique_id="${key}" folder="${folder}" spritesheet_path="${folder}/room"
          item_prefix="obj_">${FRAME_ELEMENTS}
        <positioner mode="relative" x="0" y="0" width="768" height="1280">${positions.join('')}</positioner>
      </animation_activity>`,
    ),
  );
  card(kit, { menu: 'puzzles', id: key, priority, picture });
}

module.exports = { payingRoom };
