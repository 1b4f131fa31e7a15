// node --test tools/contentkit/tests/sounds.test.js
const test = require('node:test'),
  assert = require('node:assert');
const fs = require('fs'),
  os = require('os'),
  { join } = require('path'),
  { execFileSync } = require('child_process');
const { readScore } = require('../sound/score');
const { writeMidi } = require('../sound/midi');

const bells = notes => ({ tempo: 120, beats: 4, voices: { bells: { instrument: 'music box', volume: 100, notes } } });
const song = (voices, part) => ({ tempo: 120, beats: 4, voices, parts: { A: part } });
const BELLS = { instrument: 'music box', volume: 100 };

// What a MIDI player would do, one word an event: the tick, + or -, the key
function strokesOf(score) {
  const { notes, length } = readScore(score),
    midi = writeMidi({ ...score, notes, beats: length }),
    strokes = [];
  let at = 22,
    tick = 0;
  while (at < midi.length) {
    let wait = 0,
      byte;
    do {
      byte = midi[at++];
      wait = (wait << 7) | (byte & 127);
    } while (byte & 128);
    tick += wait;
    const event = midi[at];
    if (event === 0xff) at += 3 + midi[at + 2];
    else {
      if (event < 0xa0) strokes.push(`${tick}${event < 0x90 ? '-' : '+'}${midi[at + 1]}`);
      at += event >> 4 === 0xc ? 2 : 3;
    }
  }
  return strokes.join(' ');
}

test('a score becomes the strokes that are written in it', () => {
  for (const [what, score, strokes] of [
    ['steps share the bar', bells('C5 E5 | G5'), '0+72 960-72 960+76 1920-76 1920+79 3840-79'],
    ['a held note and a pause', bells('C5 - . F#5'), '0+72 960-72 1440+78 1920-78'],
    ['notes at once', bells('C4+Eb4'), '0+60 0+63 1920-60 1920-63'],
    ['the same note again ends first', bells('C5 C5'), '0+72 960-72 960+72 1920-72'],
    [
      'parts in their order',
      { ...song({ bells: BELLS }, {}), play: 'B A B', parts: { A: { bells: 'C5' }, B: { bells: 'D5' } } },
      '0+74 1920-74 1920+72 3840-72 3840+74 5760-74',
    ],
    [
      'a figure follows the chords',
      song({ guitar: { ...BELLS, from: 'G3', figure: '1 5' } }, { chords: 'C | Dm' }),
      '0+60 960-60 960+55 1920-55 1920+62 2880-62 2880+57 3840-57',
    ],
    [
      'the second voice sings below',
      song({ melody: BELLS, second: { ...BELLS, under: 'melody' } }, { chords: 'C', melody: 'E5 D5' }),
      '0+76 0+72 960-76 960-72 960+74 1920-74',
    ],
    ['a drum', song({ wood: { instrument: 'high wood', figure: '. x' } }, { chords: 'C' }), '960+76 1920-76'],
  ])
    assert.strictEqual(strokesOf(score), strokes, what);
});

test('a wrong score says where it is wrong', () => {
  for (const [score, reason] of [
    [bells('C5 E5 | G5 H5'), 'bells, bar 2: H5 is no note'],
    [bells('C5 E5 G5 C6 E6'), 'bells, bar 1: 5 steps do not fit 4 beats'],
    [bells('. - C5 C5'), 'bells, bar 1: nothing sounds that - could hold'],
    [song({ melody: BELLS }, { chords: 'C | G', melody: 'C5' }), 'Part A, melody: 4 beats long, its chords 8'],
    [song({ melody: BELLS }, { chords: 'C | Hm', melody: 'C5 | C5' }), 'Part A, chords, bar 2: Hm is no chord'],
    [song({ melody: BELLS }, { melodie: 'C5' }), 'Part A, melodie: the score has no such voice'],
    [
      song({ melody: { instrument: 'trumpets' } }, { melody: 'C5' }),
      'Part A, melody: no instrument is called trumpets',
    ],
  ])
    assert.throws(() => readScore(score), { message: reason });
});

test('the melodies of the app rest on their chords', () => {
  for (const [name, tune] of Object.entries(require('../../../content/sounds/tunes'))) {
    const chord = { instrument: 'harp', from: 'C4', figure: Array(tune.beats).fill('1+3+5+7').join(' ') };
    const { notes } = readScore({ ...tune, voices: { ...tune.voices, chord } }),
      isRest = ({ at }) => at % tune.beats === 0 || (at % tune.beats === 2 && tune.beats === 4);
    for (const { at, key } of notes.filter(note => note.voice === 'melody' && isRest(note))) {
      const tones = notes.filter(note => note.voice === 'chord' && note.at === at).map(note => note.key % 12);
      assert.ok(tones.includes(key % 12), `${name}: the note at beat ${at} is foreign to its chord`);
    }
  }
});

test('a tune loops after its last bar, without a click and always alike', async () => {
  const folder = fs.mkdtempSync(join(os.tmpdir(), 'sounds-'));
  try {
    const make = () => require('../makers/music').make({ ...bells('C5 E5 G5 E5'), loop: true }, { folder });
    const { '.mp3': mp3 } = await make();
    assert.deepStrictEqual((await make())['.mp3'], mp3);

    fs.writeFileSync(join(folder, 'tune.mp3'), mp3);
    const sound = execFileSync('lame', ['--quiet', '--decode', '-t', join(folder, 'tune.mp3'), '-'], {
      maxBuffer: 1e8,
    });
    const left = Array.from({ length: sound.length / 4 }, (_, i) => sound.readInt16LE(4 * i));
    assert.strictEqual(left.length, 2 * 44100);
    const jumps = left.map((sample, i) => Math.abs(sample - left.at(i - 1))); // the first is the one from the end to the start
    assert.ok(jumps[0] <= Math.max(...jumps.slice(1)) / 4, `the ends are ${jumps[0]} apart`);
  } finally {
    fs.rmSync(folder, { recursive: true });
  }
});
