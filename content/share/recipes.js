// The finished picture in a frame, with a word of praise, on its way to grandmother.
const { LANGUAGES, text } = require('../words/texts');
const { wordsIn } = require('../words/words');
const { OUTFITS, DRESSES } = require('../look/wardrobe');
const { backdrop } = require('../look/pen');
const { meadow, tuft, bloom } = require('../look/places');
const { standing } = require('../popups/boards');
const { BUTTONS } = require('./buttons');
const { FRAMES } = require('./frames');

const CAPTIONS = [
  'praise_wow',
  'praise_beautiful',
  'praise_by_me',
  'praise_colours',
  'praise_masterpiece',
  'praise_look',
];
const CAPTION = { w: 560, h: 116 };
// They look up at the picture
const admirer = (name, wishes) => ({ svg: standing(120, 284, 0.35, name, wishes), w: 240, h: 300 });
const ADMIRERS = {
  left_friend: admirer('bear', { gaze: [1, -1], tilt: -8, arms: [30, 128], wear: OUTFITS.striped }),
  right_friend: admirer('cat', {
    mood: 'laughing',
    gaze: [-1, -1],
    tilt: 8,
    arms: [128, 128],
    wear: DRESSES.strawberry,
  }),
};

const MEADOW =
  meadow(820) +
  bloom(60, 1020, '#FF7DB8') +
  bloom(690, 1010, '#FFC93C') +
  bloom(-90, 1120, '#9B6FE0') +
  bloom(860, 1180, '#FF7DB8') +
  tuft(120, 1046) +
  tuft(300, 1010, 0.8) +
  tuft(610, 1040, 1.2) +
  tuft(-60, 1250, 1.2) +
  tuft(830, 1060);

module.exports = kit => {
  kit.picture('global/backgrounds/meadow', backdrop(MEADOW));
  kit.atlas('global/spritesheets/share', { ...FRAMES, ...BUTTONS, ...ADMIRERS });
  for (const language of LANGUAGES)
    kit.atlas(
      `${language}/spritesheets/share_captions`,
      Object.fromEntries(
        CAPTIONS.map((key, i) => {
          const { w, h } = CAPTION;
          return [
            `sentence_${i + 1}`,
            { svg: wordsIn(text(key, language), 8, 6, w - 16, h - 24, { fill: i % 2 ? '#FFFFFF' : '#FFCB3D' }), w, h },
          ];
        }),
      ),
    );
};
