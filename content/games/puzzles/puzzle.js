// A silhouette puzzle out of one table: its atlas, its element with the layout, and its card.
//
//   puzzle(kit, 'dino_5', {
//     priority: 23, price: 20,                its card in the tent
//     surprise: true,                         the surprise puzzle may choose it too
//     background: canyon(),                   drawn from -96 to 864, so that it covers tablets unstretched
//     hollow: '#D9A273',                      the colour of the silhouettes
//     stills: { fence: [shapes, box] },       each drawn in a field of the size of its box; or rows [name, shapes, box]
//     standing: true,                         the things touch the lower edges of their boxes
//     airy: true,                             small things have air on all sides, and so are easier to put down
//     table: [[piece, box, hollow], …],       a piece is a function of a pen; it is drawn as large as its box allows
//     card: closeUp(…),
//   });
//
// A box keeps its size when a screen is taller or wider than the design, so its foot wanders: leave it room to stand.
const { WOOD, mix, rect, svg } = require('../../../tools/contentkit/drawing/recipes');
const { pixels } = require('../../../tools/contentkit/drawing/render');
const { plank } = require('../../look/parts');
const { pen, times, put } = require('../../look/pen');
const { silhouette } = require('../../look/puzzle');
const { backButton } = require('../../look/sets');
const { card, air, hill } = require('../../menus/card');
const { off, inDesign, attributesOf } = require('./boxes');

const RIBBON_TOP = 1130,
  LINE = 5,
  RIM = 6, // of a silhouette
  AIRY = 150; // half of a picture must cover its silhouette: a hand that misses by 60 still does it at this size

// What a piece covers at scale 1, without its line. Marks that are cut to an outline do not count, so pixels are asked
const measured = new Map();
function extentOf(piece) {
  if (measured.has(piece)) return measured.get(piece);
  const [LEFT, TOP, STEP] = [-800, -1100, 4],
    { width, data } = pixels(svg(piece(pen()).replace(/ filter="[^"]*"/g, ''), LEFT, TOP, 1600, 1500), 1 / STEP);
  let [left, top, right, bottom] = [Infinity, Infinity, 0, 0];
  for (let i = 0; i < data.length / 4; i++) {
    if (data[i * 4 + 3] < 40) continue;
    const [x, y] = [i % width, Math.floor(i / width)];
    [left, top, right, bottom] = [Math.min(left, x), Math.min(top, y), Math.max(right, x + 1), y + 1];
  }
  const [x, y] = [LEFT + left * STEP + LINE, TOP + top * STEP + LINE];
  measured.set(piece, { x, y, w: (right - left) * STEP - 2 * LINE, h: (bottom - top) * STEP - 2 * LINE });
  return measured.get(piece);
}
// The piece as large as fits w x h, in a field that is no larger than it needs
function fitted(piece, w, h, margin = LINE + RIM) {
  const extent = extentOf(piece),
    scale = Math.min((w - 2 * margin) / extent.w, (h - 2 * margin) / extent.h);
  return {
    svg: piece(pen(margin - extent.x * scale, margin - extent.y * scale, scale)),
    w: Math.round(extent.w * scale + 2 * margin),
    h: Math.round(extent.h * scale + 2 * margin),
  };
}

// A thing hangs above the finger that carries it, and half of its picture must cover the silhouette. A child points at
// the middle: with air above both that is enough. Above a wide thing there is more, for the ribbon has room for a square
const AIR = 0.15; // of a thing's height
const airAbove = ({ w, h }) => Math.max(AIR, Math.min(w / h - 1, 0.4));
function inAir(drawn, air, least = 0) {
  const [w, h] = [Math.max(drawn.w, least), Math.max(drawn.h * (1 + air), least)];
  return { svg: drawn.svg, x: (drawn.w - w) / 2, y: drawn.h - h, w, h };
}

// A thing's picture, and the box that shows it where the table has it
// The ribbon shows a small thing larger than its box, so it is drawn larger
// Things that stand on furniture leave no room under them for the silhouette's rim
function placed(piece, box, { standing, airy }) {
  const [w, h] = [inDesign(box.w), inDesign(box.h)],
    zoom = !airy && Math.min(w, h) < 100 ? 1.5 : 1,
    sunk = standing ? RIM : 0,
    whole = fitted(piece, w * zoom, (box.hasAir ? h / (1 + AIR) : h) * zoom + sunk),
    drawn = { ...whole, h: whole.h - sunk };
  if (box.hasAir) return { picture: inAir(drawn, AIR), box };
  const picture = inAir(drawn, airAbove(drawn), airy ? AIRY : 0),
    [wider, higher] = [(picture.w - drawn.w) / zoom, (picture.h - drawn.h) / zoom];
  return {
    picture,
    box: { x: off(box.x, -wider / 2), y: off(box.y, -higher), w: off(box.w, wider), h: off(box.h, higher) },
  };
}

// A thing and its silhouette for each row, and their boxes
function itemsOf(table, hollow, options) {
  const items = table.map(([piece, box]) => placed(piece, box, options)),
    hollowOf = ({ svg, ...field }, colour = hollow) => ({
      ...field,
      svg: silhouette(svg, colour),
      ...(options.standing && { beyond: 'bottom' }),
    });
  const pairs = items.flatMap(({ picture }, i) => [
    [`obj_${2 * i + 1}`, picture],
    [`obj_${2 * i + 2}`, hollowOf(picture, table[i][2])],
  ]);
  return { pictures: Object.fromEntries(pairs), boxes: items.map(({ box }) => box) };
}

// A plank with a pocket behind each of the ribbon's slots
function ribbon(itemCount) {
  const slots = Math.min(5, itemCount),
    slot = 768 / (slots + 0.15 * (slots + 1));
  const pocket = i =>
    rect((0.15 + 1.15 * i) * slot - 5, 12, slot + 10, 130, 26, mix(WOOD.face, WOOD.edge, 0.5)) +
    rect((0.15 + 1.15 * i) * slot - 5, 16, slot + 10, 126, 26, '#FFF3DC');
  return { svg: plank(-60, 6, 888, 200, { grain: false }) + times(slots, pocket), w: 768, h: 150 };
}

// What every puzzle's atlas and element have, whoever lays it out
const framePictures = (background, itemCount) => ({
  act_room_bg: { svg: background, x: -96, y: 0, w: 960, h: 1280 },
  back: backButton(),
  banner: ribbon(itemCount),
});
const FRAME_ELEMENTS = `
  <background name="act_room_bg" fit="cover"/>
  <back_button name="back" x="9" y="25" width="121" height="127"/>
  <activity_complete_file file="sounds/rewards/win.mp3" volume="0.8"/>
  <correct_drop_file file="sounds/rewards/correct_1.mp3" volume="0.8"/>
  <incorrect_drop_file file="sounds/rewards/try_again_1.mp3" volume="0.6"/>`;
const listedIn = (host, element) =>
  `<game><scenes><${host}><animation_activities>${element}</animation_activities></${host}></scenes></game>`;

function puzzle(
  kit,
  name,
  { priority, price, surprise, background, hollow, stills = {}, table, card: picture, ...options },
) {
  const id = `${name}_orginization`,
    path = `games/puzzles/${name}`,
    still = Array.isArray(stills) ? stills.map(([key, ...piece]) => [key, piece]) : Object.entries(stills);
  const hidden = table.findIndex(([, { y, h }]) => inDesign(y) + inDesign(h) > RIBBON_TOP);
  if (hidden >= 0) throw Error(`Target ${hidden} of ${name} reaches under the ribbon`);
  const { pictures, boxes } = itemsOf(table, hollow, options);
  kit.atlas(`global/${path}`, {
    ...framePictures(background, table.length),
    ...Object.fromEntries(still.map(([key, [svg, { w, h }]]) => [key, { svg, w: inDesign(w), h: inDesign(h) }])),
    ...pictures,
  });
  const layout = [
    ...still.map(([key, [, box]]) => `<still name="${key}" ${attributesOf(box)}/>`),
    ...boxes.map(box => `<target ${attributesOf(box)}/>`),
  ];
  kit.addData(
    listedIn(
      'rooms_activities',
      `<animation_activity id="${id}" spritesheet_path="${path}">${FRAME_ELEMENTS}
        <layout>${layout.join('')}</layout>
      </animation_activity>`,
    ),
  );
  if (surprise)
    kit.addData(
      listedIn('animation_activities_scene_2', `<animation_activity id="${id}" copy_of="rooms_activities"/>`),
    );
  card(kit, { menu: 'puzzles', id, priority, price, picture });
}

// A card's picture: the colours of air and land, and pieces as [piece, middle, top, size], from back to front
const closeUp = ([sky, land], ...pieces) =>
  air(sky) +
  (land ? hill(140, land) : '') +
  pieces
    .map(([piece, x, top, size]) => {
      const { svg, w } = fitted(piece, size, size, LINE);
      return put(x - w / 2, top, 1, 0, svg);
    })
    .join('');

module.exports = { extentOf, fitted, itemsOf, framePictures, FRAME_ELEMENTS, listedIn, puzzle, closeUp };
