// The tunes of the app. How to read and write them: tools/contentkit/sound/score.js.
// The melody rests on its chord at the start and in the middle of each bar; the second voice finds its own notes below it.
const bass = (figure, volume) => ({ instrument: 'acoustic bass', volume, from: 'E2', figure });

exports.home = {
  // the first thing a child hears: a walk to the garden gate
  tempo: 104,
  beats: 4,
  loop: true,
  play: 'A B A C',
  voices: {
    melody: { instrument: 'music box', volume: 90 },
    second: { instrument: 'vibraphone', volume: 77, under: 'melody', pan: 0.3 },
    guitar: { instrument: 'nylon guitar', volume: 61, from: 'G3', figure: '1 5 3 5 1 5 3 5', pan: -0.3 },
    bass: bass('1 - 5 -', 65),
  },
  parts: {
    A: {
      chords: 'C | G | Am | F | C | G | F G | C',
      melody: `E5 F5 G5 - C6 - G5 -  | B5 - A5 B5 G5 - - .   | A5 B5 C6 - E6 - C6 -  | A5 - G5 A5 F5 - - .
             | E5 F5 G5 - C6 - E6 -  | D6 - B5 - G5 - B5 -   | A5 - F5 A5 B5 - D6 -  | C6 - - - - - . .`,
    },
    B: {
      chords: 'F | C | G | C | F | C | Dm G | C',
      melody: `A5 - A5 G5 A5 - C6 -  | G5 - E5 - G5 - - .    | B5 - B5 A5 B5 - D6 -  | C6 - G5 - E5 - - .
             | F5 G5 A5 - C6 - A5 -  | G5 - E6 D6 C6 - G5 -  | F5 - A5 - G5 - B5 -   | C6 - - - - - . .`,
    },
    C: {
      chords: 'Am | Em | F | C | Dm | Am | F G | C',
      melody: `A5 - C6 - E6 - C6 -   | B5 - G5 - E5 - - .    | F5 G5 A5 - C6 - A5 -  | G5 - E5 - C6 - - .
             | A5 - F5 - D6 - A5 -   | C6 - B5 C6 A5 - E5 -  | A5 - C6 A5 B5 - D6 -  | C6 - - - - - . .`,
    },
  },
};

exports.games = {
  // hopping from one stone to the next
  tempo: 120,
  beats: 4,
  loop: true,
  play: 'A B A',
  voices: {
    melody: { instrument: 'xylophone', volume: 90 },
    second: { instrument: 'marimba', volume: 36, under: 'melody', pan: 0.3 },
    guitar: { instrument: 'nylon guitar', volume: 28, from: 'F3', figure: '. 1+3+5 . 1+3+5', pan: -0.3 },
    bass: bass('1 - 5 -', 34),
    wood: { instrument: 'high wood', volume: 26, figure: 'x . x x x . x .' },
  },
  parts: {
    A: {
      chords: 'F | F | C7 | C7 | F | Bb | C7 | F',
      melody: `C5 F5 A5 F5 C6 - A5 -  | C6 - A5 - F5 - - .     | C5 E5 G5 E5 Bb5 - G5 -  | Bb5 - G5 - E5 - - .
             | C5 F5 A5 F5 C6 - A5 -  | D6 - Bb5 D6 F5 - Bb5 - | C6 Bb5 G5 - E5 - G5 -   | F5 - A5 - F5 - . .`,
    },
    B: {
      chords: 'Bb | F | Gm | C7 | Bb | F | G7 C7 | F',
      melody: `D6 - D6 C6 Bb5 - D5 -  | C6 - C6 Bb5 A5 - C5 -  | Bb5 - Bb5 A5 G5 - Bb5 - | C6 - E5 - G5 - - .
             | D6 - D6 C6 Bb5 - F5 -  | C6 - A5 - F5 - A5 -    | B5 - G5 - Bb5 - E5 -    | F5 - - - F5 - . .`,
    },
  },
};

exports.kitchen = {
  // cakes, pizza and the washing-up: a little street organ
  tempo: 138,
  beats: 3,
  loop: true,
  play: 'A B A C',
  voices: {
    melody: { instrument: 'clarinet', volume: 90 },
    second: { instrument: 'accordion', volume: 70, under: 'melody', pan: 0.3 },
    strings: { instrument: 'plucked strings', volume: 54, from: 'F#3', figure: '. 3+5 3+5', pan: -0.3 },
    bass: bass('1 - -', 76),
  },
  parts: {
    A: {
      chords: 'G | G | D7 | D7 | D7 | D7 | G | G',
      melody: 'D5 G5 B5 | D6 - B5 | C6 - A5 | F#5 - . | D5 F#5 A5 | C6 - A5 | B5 - G5 | G5 - .',
    },
    B: {
      chords: 'C | G | D7 | G | C | G | D7 | G',
      melody: 'E5 G5 C6 | B5 - G5 | A5 F#5 D5 | B5 - . | C6 - G5 | D6 - B5 | A5 C6 F#5 | G5 - .',
    },
    C: {
      chords: 'Em | Em | Am | Am | D7 | D7 | G | G',
      melody: 'B5 - G5 | E5 G5 B5 | C6 - A5 | E5 - . | F#5 A5 C6 | D6 - A5 | G5 B5 D5 | G5 - .',
    },
  },
};

exports.party = {
  // a birthday march with room to clap along
  tempo: 116,
  beats: 4,
  loop: true,
  play: 'A B A',
  voices: {
    melody: { instrument: 'recorder', volume: 87 },
    second: { instrument: 'glockenspiel', volume: 96, under: 'melody', pan: 0.3 },
    guitar: { instrument: 'nylon guitar', volume: 67, from: 'E3', figure: '. 1+3+5 . 1+3+5', pan: -0.3 },
    bass: bass('1 - 5 -', 87),
    clap: { instrument: 'hand clap', volume: 61, figure: '. x . x' },
  },
  parts: {
    A: {
      chords: 'A | D | E | A | A | D | E | A',
      melody: `E5 - E5 - A5 - C#6 -    | D6 - A5 - F#5 - A5 -    | B5 - B5 - G#5 - B5 -  | C#6 - A5 - E5 - - .
             | E5 - E5 - A5 - C#6 -    | D6 - F#5 - D5 - A5 -    | B5 - G#5 - E5 - G#5 - | A5 - - - A5 - . .`,
    },
    B: {
      chords: 'F#m | D | E | C#m | F#m | D | E | A',
      melody: `C#6 - A5 C#6 F#5 - A5 - | D6 - A5 - F#5 - A5 -    | E6 - B5 - G#5 - B5 -  | C#6 - G#5 - E5 - - .
             | A5 - C#6 - F#5 - C#6 -  | D6 - B5 D6 A5 - F#5 -   | G#5 - B5 - E5 - G#5 - | A5 - - - - - . .`,
    },
  },
};

exports.stars = {
  // night sky, snow and sleepy heads: a lullaby
  tempo: 96,
  beats: 3,
  loop: true,
  play: 'A B A',
  voices: {
    melody: { instrument: 'music box', volume: 90 },
    second: { instrument: 'celesta', volume: 71, under: 'melody', pan: 0.3 },
    harp: { instrument: 'harp', volume: 50, from: 'F3', figure: '1 3 5 8 5 3', pan: -0.3 },
    pad: { instrument: 'warm pad', volume: 46, from: 'F3', figure: '1+3+5 - -' },
    bass: bass('1 - -', 63),
  },
  parts: {
    A: {
      chords: 'Bb | Eb | Bb | F | Bb | Eb | F7 | Bb',
      melody: 'D5 - F5 | G5 Bb5 G5 | F5 - D5 | C5 - - | D5 F5 Bb5 | G5 - Bb5 | A5 - C6 | Bb5 - -',
    },
    B: {
      chords: 'Gm | Dm | Eb | Bb | Gm | Dm | F7 | Bb',
      melody: 'D6 - Bb5 | A5 - F5 | G5 Bb5 Eb6 | D6 - - | Bb5 - G5 | F5 A5 D5 | Eb5 G5 A5 | Bb5 - -',
    },
  },
};
