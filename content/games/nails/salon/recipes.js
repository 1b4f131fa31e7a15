// The nail salon in a beach hut, where the cat has her paw done.
const { coin, word } = require('../../../look/parts');
const { pen, each, twinkle } = require('../../../look/pen');
const { head } = require('../../../look/cast');
const { SUN, bubbles, priceBadges, digits, resultBoard, nextButton } = require('../../../look/sets');
const { galleryPictures, galleryButton } = require('../../photos/gallery');
const effects = require('../../../sounds/effects');
const { bottle } = require('../designs');
const { nailPictures, patternPictures, stickerPictures } = require('./nails');
const { pawPictures } = require('./paw');
const { CORAL, hut, album, flash } = require('./hut');
const { buttonPictures, polishPictures, colourElements, photographer } = require('./tools');

const FOLDER = 'global/games/style_manicure';
const PRICES = {
  nail_sharp_7: 10, nail_sharp_8: 15, polish_gold: 15, polish_confetti: 10, polish_galaxy: 20,
  finger_pattern_10: 10, finger_pattern_11: 10, finger_pattern_12: 15, sticker_10: 20, sticker_11: 10, sticker_12: 10,
}; // prettier-ignore

module.exports = kit => {
  kit.atlas(`${FOLDER}/assets`, {
    ...nailPictures(),
    ...buttonPictures(),
    ...bubbles(),
    ...priceBadges(),
    ...galleryPictures(CORAL),
    gallery_btn: galleryButton(),
  });
  kit.atlas(`${FOLDER}/hand`, {
    ...pawPictures(),
    ...polishPictures(),
    ...priceBadges(),
    ...result(),
    camera_man: photographer(),
  });
  kit.atlas(`${FOLDER}/pst`, { ...patternPictures(), ...stickerPictures(), ...priceBadges() });
  for (const number of [1, 2, 3]) kit.picture(`${FOLDER}/bgs/bg_port_${number}`, hut(number - 1));
  kit.picture(`${FOLDER}/bgs/album_bg_portrait`, album());
  kit.picture(`${FOLDER}/bgs/camera_flash_portrait`, flash());
  kit.particles(`${FOLDER}/sharpening/sharpening_particle`, DUST);
  kit.effect(`${FOLDER}/camera_sound`, effects.games.camera);
  kit.effect(`${FOLDER}/pencil_erase_05_01`, { sounds: [{ rustle: [1100], seconds: 0.7, strokes: 4 }] });
  kit.effect(`${FOLDER}/nail_color_drop`, effects.colouring.fill_2);
  kit.effect(`${FOLDER}/pencil_writing_short_01_01`, { sounds: [{ rustle: [700], seconds: 0.5, strokes: 2 }] });
  kit.addData(element());
};

const DUST = {
  picture: { svg: twinkle(16, 16, 14), w: 32, h: 32 },
  max: 40,
  life: 0.7,
  lifeVary: 0.2,
  rate: 45,
  from: { width: 130, height: 10 },
  launch: { angle: -90, angleVary: 70, speed: 220, speedVary: 70 },
  pull: { y: 620 },
  size: { start: 30, startVary: 10, end: 8 },
  color: { start: '#FFFFFF', end: '#FFD65C', endAlpha: 0.3 },
};

// The cat is delighted, between two bottles
const result = () => ({
  board: resultBoard(
    616,
    534,
    bottle(pen(116, 250, 0.95, -12), '#FF7DB8') +
      bottle(pen(500, 250, 0.95, 12), '#2CC0B4') +
      head(pen(308, 176, 0.6, -5), 'cat', { mood: 'laughing' }) +
      each(
        [
          [170, 84, 18],
          [452, 78, 22],
          [84, 316, 14],
          [536, 322, 16],
        ],
        (x, y, r) => twinkle(x, y, r, SUN),
      ) +
      coin(200, 342, 108) +
      word('+', 294, 370, 84, { fill: SUN }),
  ),
  exit: nextButton(),
  ...digits('sun_', { size: 84, w: 67, h: 96, colour: SUN }),
});

const element = () => `<game><scenes><animation_activities_scene_1><animation_activities>
  <animation_activity id="style_manicure" folder="games/style_manicure">
    <colors>${colourElements()}</colors>
    <cost consume_immediately_after_purchase="true">${each(Object.entries(PRICES), (name, price) => `<asset name="${name}" type="coins" price="${price}"/>`)}</cost>
    <popup_feedback name="manicure_double_coins" mode="relative" width="768" height="1280" entrance_effect="pump" digits_prefix="sun_">
      <object name="board" x="76" y="340" width="616" height="534"/>
      <object name="points" type="numeric" count_up="true" min_delay_ms="400" x="400" y="634" width="150" height="96"/>
      <object name="exit" type="exit_button" x="273" y="770" width="222" height="188"/>
    </popup_feedback>
  </animation_activity>
</animation_activities></animation_activities_scene_1></scenes></game>`;
