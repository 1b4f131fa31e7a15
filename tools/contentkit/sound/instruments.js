// The instruments a score may name, with their places in a General MIDI soundfont.
// One more instrument is one more row; its number is its place in the GM list, counted from 0.
exports.INSTRUMENTS = {
  'piano': 0, 'soft piano': 4, 'celesta': 8, 'glockenspiel': 9, 'music box': 10, 'vibraphone': 11, 'marimba': 12, 'xylophone': 13, 'tubular bells': 14,
  'accordion': 21, 'harmonica': 22, 'nylon guitar': 24, 'acoustic bass': 32,
  'violin': 40, 'cello': 42, 'plucked strings': 45, 'harp': 46, 'timpani': 47, 'strings': 48, 'choir': 52,
  'tuba': 58, 'horn': 60, 'oboe': 68, 'bassoon': 70, 'clarinet': 71, 'piccolo': 72, 'flute': 73, 'recorder': 74, 'pan flute': 75, 'whistle': 78, 'ocarina': 79,
  'warm pad': 89, 'crystal': 98, 'sitar': 104, 'banjo': 105, 'kalimba': 108, 'tinkle bell': 112, 'steel drum': 114, 'wood block': 115,
  'seashore': 122, 'bird': 123, 'helicopter': 125, 'applause': 126,
};

// What is struck and has no pitch; a score writes x for each stroke.
exports.DRUMS = {
  'bass drum': 36, 'snare drum': 38, 'hand clap': 39, 'cymbal': 49, 'tambourine': 54, 'bongo': 60, 'maracas': 70, 'guiro': 73, 'claves': 75,
  'high wood': 76, 'low wood': 77, 'triangle': 81, 'shaker': 82, 'jingle bells': 83, 'bell tree': 84,
};
