// The short sounds, one family a group; recipes.js makes them global/sounds/FAMILY/NAME.mp3. How they are written:
// tools/contentkit/makers/effect.js. A game that needs one of them under a path of its own takes it from here:
//
//     const { games } = require('../sounds/effects');
//     kit.effect('global/activities/jumper/audio/coin', games.coin);
//
// Nothing here is shrill, sudden or scolding. What does not work out sounds like "try again?", never like a buzzer.
const play = (instrument, notes, tempo = 480, volume = 90) => ({
  tempo,
  voices: { tune: { instrument, volume, notes } },
});
const tune = (...written) => ({ notes: play(...written) });
const made = (...sounds) => ({ sounds });
const goesOn = (...sounds) => ({ loop: true, sounds });

const pop = (low, high, seconds = 0.09) => ({ tone: [low, high], seconds });
const swish = (from, to, seconds = 0.35) => ({ rustle: [from, to], seconds, attack: seconds / 2 });
const boom = { rustle: [700, 250], seconds: 0.7, attack: 0.02 }; // soft and far away

exports.buttons = {
  click: { ...tune('marimba', 'C6'), seconds: 0.3 },
  open: tune('vibraphone', 'E5 B5'), // a popup comes
  page: made(swish(500, 1600)), // a page, a shelf or a drawer moves
  activity: tune('xylophone', 'G5 C6 E6'), // off to a game
  tick: { ...tune('wood block', 'G5'), seconds: 0.15 }, // the wheel passes a peg
};

exports.rewards = {
  chime: tune('music box', 'C6 E6 G6 C7 - E6 G6 C7', 720),
  coin: { ...tune('music box', 'E6 A6', 900), seconds: 1 },
  coins_less: { ...tune('celesta', 'A5 E5 C5', 720), seconds: 1 },
  star: { ...tune('crystal', 'G5 C6 E6', 720, 70), seconds: 1.5 },
  feedback_1: tune('marimba', 'C5+E5 E5+G5 G5+C6 - E5+G5 G5+C6 - -', 480),
  feedback_2: tune('music box', 'G5 A5 B5 D6 - B5 D6 G6 - -', 540),
  feedback_3: tune('recorder', 'F5 F5 A5 C6 - A5 C6 - - -', 540, 70),
  correct_1: tune('vibraphone', 'G5 C6 E6', 600),
  correct_2: tune('marimba', 'E5 G5 C6', 600),
  correct_3: { ...tune('celesta', 'C6 G6', 420), seconds: 1.2 },
  try_again_1: tune('clarinet', 'E4 - D4 - F4 - -', 600, 60),
  try_again_2: tune('plucked strings', 'G4 E4 A4', 360),
  next_time: tune('marimba', 'E5 C5 D5 G5 - - C5+G5 - -', 420), // the same, with a look ahead
  well_tried: tune('marimba', 'G5 E5 D5 C5 - E5+C5 - -', 420), // a game is over: "that was good"
  win: {
    notes: {
      tempo: 420,
      voices: {
        bells: { instrument: 'glockenspiel', volume: 70, notes: 'C5 E5 G5 - E5 G5 C6 - - -' },
        marimba: { instrument: 'marimba', volume: 90, notes: 'E5 G5 C6 - G5 C6 E6 - - -' },
        strings: { instrument: 'plucked strings', volume: 80, notes: 'C4 . G4 . C4 . C4+G4 - - -' },
      },
    },
  },
  cheer: { ...tune('applause', 'C5 - - - -', 120, 90), seconds: 3.5 },
  fireworks: made(
    { tone: [500, 1300], seconds: 0.7, attack: 0.4, volume: 0.2 },
    { ...boom, at: 0.7 },
    { rustle: [2600, 1800], seconds: 1.1, at: 0.8, attack: 0.1, strokes: 9, volume: 0.25 },
    { tone: [600, 1500], seconds: 0.7, at: 1.3, attack: 0.4, volume: 0.2 },
    { ...boom, at: 2 },
    { rustle: [3000, 1900], seconds: 1.2, at: 2.1, attack: 0.1, strokes: 11, volume: 0.25 },
  ),
};

// Four drops, so that filling area after area plays a small tune
const drop = note => ({
  notes: play('marimba', note, 480, 80),
  sounds: [{ ...pop(340, 900, 0.12), volume: 0.7 }],
  seconds: 0.6,
});
exports.colouring = {
  fill_1: drop('C5'),
  fill_2: drop('E5'),
  fill_3: drop('G5'),
  fill_4: drop('A5'),
  colour: { ...tune('xylophone', 'G5'), seconds: 0.3 }, // a colour is chosen
  pencil: goesOn({ rustle: [1300], seconds: 1.2, strokes: 6 }),
  eraser: goesOn({ rustle: [600], seconds: 1.2, strokes: 4 }),
  sticker: { notes: play('marimba', 'C5 G5', 720), sounds: [pop(260, 700)], seconds: 0.6 },
  magic_wand_1: {
    notes: play('tinkle bell', 'C5 D5 E5 G5 A5 C6 D6 E6', 960, 70),
    sounds: [{ ...swish(900, 2600, 0.8), volume: 0.15 }],
  },
  magic_wand_2: {
    notes: play('celesta', 'E6 D6 C6 A5 C6 E6 G6 C7', 960, 80),
    sounds: [{ ...swish(2400, 900, 0.8), volume: 0.15 }],
  },
  save: {
    notes: play('music box', 'G5 C6 E6 G6', 600),
    sounds: [
      { rustle: [1600], seconds: 0.05 },
      { rustle: [1200], seconds: 0.06, at: 0.1 },
    ],
  }, // a camera, then a chime
  number_done: tune('music box', 'E6 G6 C7', 600),
  picture_done: {
    notes: {
      tempo: 420,
      voices: {
        bells: { instrument: 'music box', volume: 90, notes: 'G5 C6 E6 G6 - E6 G6 C7 - - - -' },
        harp: { instrument: 'harp', volume: 70, notes: 'C4 G4 C5 E5 G4 C5 E5 C4+G4+C5 - - - -' },
      },
    },
  },
  bird: { ...tune('bird', 'G4 - -', 120, 80), seconds: 1.5 }, // now and then, while a picture is open
};

exports.gifts = {
  egg: { ...tune('wood block', 'C5 E5 C5', 540, 80), seconds: 0.6 }, // it taps from within
  appear: {
    notes: play('harp', 'D5 F#5 A5 D6 F#6 A6', 900),
    sounds: [{ ...pop(260, 800, 0.12), volume: 0.5 }],
    seconds: 2,
  },
  on_board: { notes: play('marimba', 'D5 A5', 600), sounds: [pop(500, 260, 0.1)], seconds: 0.6 },
};

exports.games = {
  coin: exports.rewards.coin,
  bubble: made(pop(420, 1200, 0.07)),
  balloon: made({ rustle: [900, 400], seconds: 0.12 }, pop(700, 260, 0.1)),
  jump: made({ tone: [260, 620], seconds: 0.18, attack: 0.02 }),
  whoopee: made({ tone: [300, 900, 600, 1000], seconds: 0.55, attack: 0.05 }),
  spring: made({ tone: [380, 840], seconds: 0.55, wobble: [13, 2.5] }),
  land: { ...tune('wood block', 'C4', 480, 80), seconds: 0.3 },
  crack: { ...tune('wood block', 'E4 C4 G3', 900, 80), seconds: 0.5 },
  oops: made({ tone: [420, 300], seconds: 0.3, wobble: [7, 1] }), // bumped into something
  fall: tune('marimba', 'C6 B5 Bb5 A5 Ab5 G5 Gb5 F5 E5 - C5', 840),
  shield: tune('vibraphone', 'C5+G5 E5+C6', 420),
  magic: exports.colouring.magic_wand_1,
  swing: made(swish(700, 1500, 0.22)), // a hammer, a net, a knife through fruit
  boom: made(boom, { tone: [300, 140], seconds: 0.4 }),
  ready_go: tune('xylophone', 'C5 . . C5 . . C6 - -', 270),
  bell: { ...tune('tubular bells', 'G4', 240, 80), seconds: 2 },
  door: { notes: play('low wood', 'x . x', 480, 80), sounds: [{ ...swish(300, 700, 0.4), volume: 0.5 }], seconds: 0.7 },
  camera: made({ rustle: [1700], seconds: 0.05 }, { rustle: [1200], seconds: 0.07, at: 0.1 }),
  splash: made(
    { rustle: [700, 1700, 900], seconds: 0.6, attack: 0.05 },
    { ...pop(350, 900, 0.12), volume: 0.5, at: 0.1 },
  ),
  munch: made(...[0, 0.22, 0.44].map(at => ({ rustle: [1100, 600], seconds: 0.14, at }))),
  // These go on until they are stopped
  engine: goesOn(
    { tone: [170], seconds: 1, wobble: [12, 0.6], volume: 0.5 },
    { rustle: [900], seconds: 1, strokes: 12 },
  ),
  propeller: goesOn({ rustle: [420], seconds: 1, strokes: 14 }),
  bees: goesOn({ tone: [440], seconds: 2, wobble: [3, 1] }, { tone: [554], seconds: 2, wobble: [4, 1], volume: 0.6 }),
  water: goesOn({ rustle: [1300], seconds: 2, strokes: 5, volume: 0.7 }, { rustle: [500], seconds: 2, strokes: 7 }),
  sizzle: goesOn({ rustle: [1700], seconds: 2, strokes: 23 }),
  wind: goesOn({ rustle: [480], seconds: 4, strokes: 1 }),
  sea: goesOn({ rustle: [620], seconds: 6, strokes: 1 }, { rustle: [1500], seconds: 6, strokes: 2, volume: 0.25 }),
};
