// Dressing up for a party: the cat, the rabbit and the fox, and all that they can wear.
const { INK, ellipse, path, faint, ink, ground } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, button } = require('../../../look/parts');
const {
  PINK,
  SKY,
  MINT,
  BUTTER,
  pen,
  backdrop,
  steps,
  polar,
  whole,
  motif,
  twinkle,
  within,
} = require('../../../look/pen');
const { friend, pieces } = require('../../../look/cast');
const { tones } = require('../../../look/indoors');
const { PLAYSUIT } = require('../../../look/wardrobe');
const { named, priceBadges } = require('../../../look/sets');
const effects = require('../../../sounds/effects');
const { worn, filling, faces } = require('../fitting');
const { POSITIONS, CATEGORIES, PRICES, around, alone } = require('./racks');
const { stage, foyer, podium, PHOTO_PLACES } = require('./theatre');
const { CONTROLS, CARD, card, shelf } = require('./controls');

const FOLDER = 'games/style_dressing';
const TALL = { tall: true, girth: 1 };
const BODY = around(275, -866, 12);
const UNDERWEAR = { basic_up: around(115, -425, -232), basic_down: around(115, -280, -135) };

// ---------- the figures ----------
const FIGURES = [
  { name: 'cat', colour: PINK, pose: { arms: [50, 130], tilt: 6 } },
  { name: 'rabbit', colour: SKY, pose: { arms: [126, 44], tilt: -5 } },
  { name: 'fox', colour: MINT, pose: { arms: [112, 112], tilt: 4, mood: 'laughing' } },
];
const withFaces = (picture, draw, name, wishes, field, behind = '') => ({
  [picture]: { svg: behind + friend(draw, name, wishes), ...field },
  ...faces(picture, field, draw.on(0, -410, 1, wishes.tilt).on(0, -138), more => pieces(draw, name, { ...wishes, ...more }).head), // prettier-ignore
});

// Each waits in a mirror with lamps
const mirror = (from, fill) => path(whole(`M0 ${from}C${84 - from / 2} ${from} ${146 - from} ${60 + from / 2} ${146 - from} 150L${146 - from} ${400 - from / 2}Q${146 - from} ${424 - from} ${122 - from / 2} ${424 - from}L0 ${424 - from}`), fill); // prettier-ignore
function cabin(colour) {
  const draw = pen(152, 2),
    t = tones(colour),
    lamp = (x, y) => ellipse(x, y, 6, 6, '#FFF3B8');
  return (
    faint(0.2, pen(154, 11).flat(mirror(4, INK))) +
    draw(mirror(4, colour)) +
    draw.flat(
      steps(180, 360, 20, turn => lamp(polar(131, turn)[0], 150 + polar(135, turn)[1])),
      steps(196, 390, 46, y => lamp(-131, y) + lamp(131, y)),
      within(mirror(26, INK), mirror(26, t.light), ellipse(0, 400, 190, 60, t.soft)),
      twinkle(-92, 300, 12, BUTTER),
      twinkle(88, 96, 9, BUTTER),
    ) +
    ground(152, 386, 130, 0.2)
  );
}
const firstPage = named(
  FIGURES.map(({ name, colour, pose }, i) => ({
    ...withFaces(`prn_${i + 1}`, pen(152, 388, 0.41), name, { ...TALL, ...pose, wear: [PLAYSUIT.bottom, PLAYSUIT.top] }, { w: 304, h: 435 }, cabin(colour)), // prettier-ignore
    ...withFaces(`prn_${i + 1}_full`, pen(), name, TALL, BODY),
  })),
);

// ---------- what they wear, as it is worn and as it lies on its card ----------
const SMALL = 106;
const thingsOf = ({ name, things, as = 'wear', field }) =>
  named(
    things.map((thing, i) => ({
      [`${name}_${i + 1}`]: { svg: worn(thing, as, TALL)(pen()), ...field },
      [`card_${name}_${i + 1}`]: { svg: filling(alone(thing, as), SMALL / 2, SMALL / 2 - 1, 90), w: SMALL, h: SMALL },
    })),
  );
const sheetOf = sheet => ({
  pic_frame: { svg: card, ...CARD },
  ...priceBadges(),
  ...named(POSITIONS.filter(({ category }) => CATEGORIES[category].sheet === sheet).map(thingsOf)),
});

// The buttons look in from the left edge
const BUTTON = { x: -30, w: 146, h: 122, top: 204, pitch: 126 };
function categoryButton([key, { colour, shown = 0 }]) {
  const { things, as } = POSITIONS.find(({ category }) => category === key),
    icon = (x, y) => filling(alone(things[shown], as), x + 12, y, 80);
  return { [key]: { svg: button(0, 0, 142, 112, colour, icon), w: BUTTON.w, h: BUTTON.h } };
}

// ---------- the element ----------
const object = (name, { x, y, w, h }, more = '') => `<object name="${name}" x="${x}" y="${y}" width="${w}" height="${h}" ${more}/>`; // prettier-ignore
const categoryItems = ([key, { prefix, sheet }]) => {
  const subtypes = POSITIONS.filter(({ category }) => category === key).map(({ name }) => name.slice(prefix.length));
  return `<${key} prefix="${prefix}" subtypes="${subtypes}" spritesheet="${sheet}"/>`;
};
const position = ({ name, field, remove, progress = 1 }, order) =>
  object(
    name,
    field,
    `progress="${progress}" order_group="layers" order="${order}" ${remove ? `remove="${remove}"` : ''}`,
  );
const lines = (rows, line) => rows.map(line).join('\n');

const DATA = `<game><scenes><animation_activities_scene_1><animation_activities>
  <animation_activity id="style_dressing">
    <cat_selector>
      ${lines(Object.keys(CATEGORIES), (key, i) => object(key, { ...BUTTON, y: BUTTON.top + i * BUTTON.pitch }, 'fill="false" image_center="false"'))}
    </cat_selector>
    <cat_items>${lines(Object.entries(CATEGORIES), categoryItems)}</cat_items>
    <body_positioner>
      ${object('body', BODY)}
      ${lines(Object.entries(UNDERWEAR), ([name, field]) => object(name, field))}
      ${lines(POSITIONS, position)}
    </body_positioner>
    <cost consume_immediately_after_purchase="true">${lines(Object.entries(PRICES), ([name, price]) => `<asset name="${name}" type="coins" price="${price}"/>`)}</cost>
  </animation_activity>
</animation_activities></animation_activities_scene_1></scenes></game>`;

module.exports = kit => {
  const at = name => `global/${FOLDER}/${name}`;
  const { pop_up_bg, frm, change_bg, ...buttons } = CONTROLS;
  kit.atlas(at('selector'), { pop_up_bg, frm, change_bg, done: buttons.done }); // only needed for a photo
  kit.atlas(at('buttons'), {
    ...buttons,
    ...named(Object.entries(CATEGORIES).map(categoryButton)),
    basic_dress_up: { svg: PLAYSUIT.top(pen()), ...UNDERWEAR.basic_up },
    basic_dress_down: { svg: PLAYSUIT.bottom(pen()), ...UNDERWEAR.basic_down },
  });
  kit.atlas(at('first_page'), { ...firstPage, frame: shelf, podium });
  for (const sheet of ['heads', 'clothes']) kit.atlas(at(sheet), sheetOf(sheet));
  kit.picture(at('backgrounds/choose_princess_bg'), { svg: foyer, w: 768, h: 1280 }); // no margin: it is cropped to fit
  kit.picture(at('backgrounds/stage_1'), { ...backdrop(stage), jpg: false });
  PHOTO_PLACES.forEach((place, i) => kit.picture(at(`gallery/bg_${i + 1}`), place));
  kit.particles(at('particles/item_match'), {
    picture: { svg: ink(motif(STAR, 24, 25, 38, BUTTER), { line: 3, inner: 0, form: false }), w: 48, h: 48 },
    max: 12,
    life: 0.7,
    lifeVary: 0.2,
    rate: 12,
    from: { width: 160, height: 100 },
    launch: { angle: -90, angleVary: 180, speed: 220, speedVary: 60 },
    size: { start: 40, startVary: 10, end: 8 },
    turn: { start: 0, end: 90, endVary: 90 },
  });
  kit.effect('global/audio/stars_sparkle', effects.rewards.star);
  kit.addData(DATA);
};
