// The bear tries on costumes from six shelves.
const { ground } = require('../../../../tools/contentkit/drawing/recipes');
const { pen, backdrop, WIDE, HIGH } = require('../../../look/pen');
const { pieces, head, joints } = require('../../../look/cast');
const { named, backButton, hintHand } = require('../../../look/sets');
const { card, air, stars } = require('../../../menus/card');
const { worn, extent, faces } = require('../fitting');
const { COSTUMES, SOCKS } = require('../clothes');
const { COSTUME_HATS, GLASSES, MOUSTACHES, NECKWEAR } = require('../trimmings');
const { attic, shelf, SHELF } = require('./attic');

const SHEET = 'games/dressing/attic';
const SIZE = 0.86,
  FEET = [384, 1186];
const BEAR = { girth: 1 };
const draw = pen(0, 0, SIZE);

// In the order of the shelves. anchor: how far above the feet the middle of such a thing is worn
const KINDS = [
  { name: 'glasses', things: GLASSES, as: 'hat', anchor: 390, shelf: [4, 600] },
  { name: 'accessories', things: NECKWEAR, as: 'wear', anchor: 216, shelf: [568, 830] },
  { name: 'hat', things: COSTUME_HATS, as: 'hat', anchor: 590, shelf: [140, 400] },
  { name: 'shirt', things: COSTUMES, as: 'wear', anchor: 170, shelf: [4, 830] },
  { name: 'mustache', things: MOUSTACHES, as: 'hat', anchor: 324, shelf: [568, 600] },
  { name: 'soks', things: SOCKS, as: 'shoes', anchor: 38, shelf: [432, 400] },
];

// As small a field as lies evenly round the anchor, but high enough for a finger
function piece(thing, { as, anchor }) {
  const svg = worn(thing, as, BEAR)(draw),
    box = extent(svg),
    across = Math.ceil(Math.max(-box.x, box.x + box.w) + 7),
    down = Math.ceil(Math.max(-anchor - box.y, box.y + box.h + anchor, 44) + 7);
  return { svg, x: -across, y: -anchor - down, w: 2 * across, h: 2 * down };
}

const HEAD = { x: -220, y: -670, w: 440, h: 424 },
  TRUNK = { x: -260, y: -340, w: 520, h: 370 };
const { head: bearsHead, leftPaw, rightPaw, ...trunk } = pieces(draw, 'bear', BEAR);

const object = (name, x, y, { w, h }, more = '') => `<object name="${name}" x="${x}" y="${y}" width="${w}" height="${h}" ${more}/>`; // prettier-ignore
const part = (name, field) => object(name, FEET[0] + field.x, FEET[1] + field.y, field);
const ROOM = { w: WIDE * 1.1, h: HIGH * 1.1 }; // enough for the tallest phones

module.exports = kit => {
  kit.atlas(`global/${SHEET}`, {
    attic: { ...backdrop(attic), jpg: undefined },
    back: backButton(),
    pointer: hintHand(1.7),
    trunk: { svg: ground(0, 0, 300, 0.2) + Object.values(trunk).join(''), ...TRUNK },
    head: { svg: bearsHead, ...HEAD },
    ...faces('head', HEAD, draw.on(...joints().neck, 1.22).on(0, -138), more => pieces(draw, 'bear', more).head),
    ...named(KINDS.map((_, i) => ({ ['shelf_' + i]: shelf }))),
    ...named(KINDS.flatMap(kind => kind.things.map((thing, i) => ({ [`${kind.name}_${i + 1}`]: piece(thing, kind) })))),
  });
  kit.addData(`<game><scenes><cakes_activities><animation_activities>
    <animation_activity id="dressing" spritesheet="${SHEET}">
      <background_elements>
        ${object('attic', 384 - ROOM.w / 2, 640 - ROOM.h / 2, ROOM)}
        ${KINDS.map((kind, i) => object('shelf_' + i, ...kind.shelf, SHELF)).join('\n')}
        ${object('back', 20, 20, { w: 121, h: 127 })}
      </background_elements>
      <body_positioner mode="relative" width="768" height="1280">
        ${part('trunk', TRUNK)}
        ${part('head', HEAD)}
        ${KINDS.map(({ name, anchor }) => `<object name="${name}" texture_prefix="${name}_" x="${FEET[0]}" y="${FEET[1] - anchor}"/>`).join('\n')}
      </body_positioner>
      <wear_sounds>
        ${[1, 2, 3].map(i => `<sound file="sounds/rewards/correct_${i}.mp3" volume="0.8"/>`).join('\n')}
      </wear_sounds>
    </animation_activity>
  </animation_activities></cakes_activities></scenes></game>`);
  card(kit, {
    menu: 'market',
    id: 'dressing',
    priority: 10,
    picture:
      air('#A6EBDD') +
      stars([22, 30, 10], [172, 40, 8]) +
      head(pen(96, 122, 0.46, -6), 'bear', { hat: [GLASSES[0], MOUSTACHES[0], COSTUME_HATS[0]] }),
  });
};
