// The castle, cut open: each of its windows shows a room.
const { INK, PAPER, path, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  PINK,
  MINT,
  SKY,
  GRAPE,
  pen,
  steps,
  each,
  whole,
  put,
  within,
  puff,
  backdrop,
} = require('../../../look/pen');
const { PALE_WOOD, tones, band } = require('../../../look/indoors');
const { SUN, spots } = require('../../../look/shapes');

const { wash } = require('../../../look/outdoors');
const { cloud } = require('../../../look/places');
const { listedIn } = require('../puzzle');

const [WIDTH, HEIGHT] = [222, 262];
const stone = tones(PINK),
  roof = tones(GRAPE);

const battlements = (from, to, y, fill) => steps(from, to - 40, 68, x => rect(x, y - 34, 44, 50, 8, fill));
const tower = (x, top, w, flag) =>
  stroke(`M${x} ${top - w}v-54`, roof.deep, 5) +
  path(`M${x} ${top - w - 54}q30 -6 56 14q-26 18 -56 16Z`, tones(flag).deep) +
  rect(x - w / 2, top, w, 400, 0, stone.soft) +
  path(`M${x - 15} ${top + 66}v-20a15 15 0 0 1 30 0v30Z`, tones(SUN).soft) +
  put(
    x,
    top + 8,
    w / 100,
    0,
    path(whole('M0 -112Q20 -40 66 0Q34 12 0 12'), roof.deep),
    stroke('M-26 -44Q0 -34 26 -44M-44 -18Q0 -4 44 -18', roof.mid, 5),
  );
const brick = (x, y) => rect(x, y, 60, 26, 9, stone.light);
const outside =
  wash(['#A6DFF7', '#EAF8F2'], -160, 500) +
  cloud(180, 30, 0.7) +
  cloud(800, 150, 0.9) +
  cloud(-40, 200, 0.8) +
  tower(230, 236, 84, SUN) +
  tower(538, 236, 84, MINT) +
  tower(384, 216, 116, CHERRY) +
  tower(30, 284, 90, SKY) +
  tower(738, 284, 90, SUN) +
  battlements(-2, 800, 326, stone.wall) +
  rect(-25, 326, 818, 930, 0, stone.wall) +
  steps(390, 1200, 62, (y, row) => steps(-10 + ((row * 83) % 170), 730, 170, x => brick(x, y))) +
  band(1252, 1440, '#B7E2B6') +
  path('M330 1252H438L540 1440H228Z', '#F1E6C6') +
  path('M314 1256V1216A70 70 0 0 1 454 1216V1256Z', stone.deep) +
  path('M328 1256V1216A56 56 0 0 1 440 1216V1256Z', tones(PALE_WOOD).deep) +
  stroke('M384 1162V1254', tones(PALE_WOOD).soft, 4) +
  each(
    [-60, 60, 210, 560, 700, 830],
    x => puff(x, 1226, 56, 36, 8, '#A2D69C') + spots(stone.light, x - 24, 1212, 7, x + 8, 1200, 7, x + 30, 1226, 7),
  );

const ARCH = 'M17 232V96C17 40 60 17 111 17S205 40 205 96V232Z';
const windowOnto = picture => ({
  svg:
    pen()(path('M5 240V96C5 30 54 5 111 5S217 30 217 96V240Z', PAPER)) +
    within(path(ARCH, INK), put(3, 16, 216 / 192, 0, picture)) +
    stroke(ARCH, INK, 3.5) +
    pen()(rect(5, 230, 212, 26, 11, SUN)),
  w: WIDTH,
  h: HEIGHT,
});

// Each room is [its key, the picture of its card]
module.exports = (kit, rooms) => {
  kit.picture('global/backgrounds/castle', backdrop(outside));
  kit.atlas(
    'global/games/puzzles/castle',
    Object.fromEntries(rooms.map(([id, picture]) => [`window_${id}`, windowOnto(picture)])),
  );
  const sections = rooms.map(
    ([id], i) =>
      `<section id="${id}" priority="${i + 1}" name="window_${id}" spritesheet_id="windows" width="${WIDTH}" height="${HEIGHT}"/>`,
  );
  kit.addData(
    listedIn(
      'animation_activities_scene_1',
      `<animation_activity id="rooms">
        <room_definition>
          <animation_activities><animation_activity unique_id="${rooms[0][0]}" copy_of="rooms_activities"/></animation_activities>
        </room_definition>
        <room_selection sub_activity="true">
          <spritesheets>
            <spritesheet id="buttons" path="spritesheets/menu"/>
            <spritesheet id="windows" path="games/puzzles/castle"/>
          </spritesheets>
          <backgrounds>
            <partial_background file="backgrounds/castle.jpg" x="-228" y="-260" width="1224" height="1800"/>
          </backgrounds>
          <click_sound file="sounds/buttons/open.mp3" volume="1.0"/>
          <app_sections name="room_selected">${sections.join('')}</app_sections>
          <grid height="0.63" starting_y="0.262" num_rows="3" num_cols="3" margin_percent="0.04" partial_item_precent="0.03"/>
          <icons_control>
            <back_button spritesheet_id="buttons" name="back" x="9" y="25" width="119" height="126"/>
          </icons_control>
        </room_selection>
      </animation_activity>`,
    ),
  );
};
