// Reads a score that a person can sing from, and gives back its notes.
//
//     const tune = {
//       tempo: 96,                       // beats a minute
//       beats: 4,                        // in a bar; without it every step is one beat
//       play: 'A A B',                   // the order of the parts; without it each is played once
//       voices: {
//         melody: { instrument: 'music box', volume: 90 },
//         second: { instrument: 'vibraphone', volume: 50, under: 'melody' },                 // sings a third or sixth below
//         guitar: { instrument: 'nylon guitar', volume: 45, from: 'G3', figure: '1 5 3 5' }, // plays the chords
//       },
//       parts: {
//         A: { chords: 'C | F G', melody: 'E5 - G5 C6 | A5 F5 G5 .' },
//         ...
//       },
//     };
//     readScore(tune);   // { length: 24, notes: [{ voice: 'melody', at: 0, length: 2, key: 76, volume: 90 }, ...] }
//
// Bars are parted by |. The steps of a bar share its time evenly: a note (C5, F#4, Bb3), several at once (C4+E4),
// x for a drum, - to hold the note before, . for silence. A figure is written in steps of the chord (1 its root, 3, 5, 7;
// 8 the root an octave up), each placed as low as `from` allows. Without parts, each voice carries its own `notes`.
const { INSTRUMENTS, DRUMS } = require('./instruments');

const STEPS = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
const CHORDS = {
  '': { 1: 0, 3: 4, 5: 7 },
  m: { 1: 0, 3: 3, 5: 7 },
  7: { 1: 0, 3: 4, 5: 7, 7: 10 },
  m7: { 1: 0, 3: 3, 5: 7, 7: 10 },
  maj7: { 1: 0, 3: 4, 5: 7, 7: 11 },
};
const THIRDS_AND_SIXTHS = [3, 4, 8, 9]; // in half tones
const OFF_BEAT = 0.85; // a little softer, so that the tune swings

function readScore(score) {
  if (!(score.tempo > 0)) throw Error('The score needs a tempo in beats a minute');
  const parts = score.parts || {
    notes: Object.fromEntries(Object.entries(score.voices).map(([name, voice]) => [name, voice.notes])),
  };
  const notes = [];
  let start = 0;
  for (const name of score.play ? score.play.split(/\s+/) : Object.keys(parts)) {
    if (!parts[name]) throw Error(`The score plays part ${name}, which it does not have`);
    const part = readPart(score, parts[name], score.parts ? `Part ${name}, ` : '');
    notes.push(...part.notes.map(note => ({ ...note, at: start + note.at })));
    start += part.length;
  }
  return { notes, length: start };
}

function readPart(score, part, place) {
  for (const name in part)
    if (name !== 'chords' && !score.voices[name]) throw Error(`${place}${name}: the score has no such voice`);
  const chords = part.chords
    ? readSteps(part.chords, score.beats, place + 'chords', readChord)
    : { notes: [], length: 0 };
  const sung = {},
    notes = [];
  let length = chords.length;
  for (const [name, voice] of Object.entries(score.voices)) {
    const here = place + name,
      drum = DRUMS[voice.instrument];
    if (drum === undefined && INSTRUMENTS[voice.instrument] === undefined)
      throw Error(`${here}: no instrument is called ${voice.instrument}`);
    if (part[name]) {
      const read = readSteps(part[name], score.beats, here, (text, at) =>
        drum === undefined ? text.split('+').map(one => readNote(one, at)) : readStroke(text, drum, at),
      );
      if (score.parts && chords.length && read.length !== chords.length)
        throw Error(`${here}: ${read.length} beats long, its chords ${chords.length}`);
      length = Math.max(length, read.length);
      sung[name] = read.notes;
    } else if (voice.under) sung[name] = singUnder(sung[voice.under] || [], chords.notes);
    else if (voice.figure) sung[name] = playFigure(voice, chords, score.beats, here, drum);
    for (const { at, length, value } of sung[name] || [])
      for (const key of value)
        notes.push({ voice: name, at, length, key, volume: (voice.volume ?? 80) * (at % 1 ? OFF_BEAT : 1) });
  }
  return { notes, length };
}

// Bars and steps are the same for notes, chords and figures; only what a step means differs.
function readSteps(text, beats, place, read) {
  const notes = [];
  let start = 0;
  text.split('|').forEach((bar, index) => {
    const here = `${place}, bar ${index + 1}`,
      steps = bar.split(/\s+/).filter(Boolean),
      length = beats || steps.length;
    if (!steps.length || (steps.length % length && length % steps.length))
      throw Error(`${here}: ${steps.length} steps do not fit ${length} beats`);
    steps.forEach((step, i) => {
      const stepLength = length / steps.length,
        at = start + i * stepLength,
        last = notes[notes.length - 1];
      if (step === '-') {
        if (!last || Math.abs(last.at + last.length - at) > 1e-6)
          throw Error(`${here}: nothing sounds that - could hold`);
        last.length += stepLength;
      } else if (step !== '.') notes.push({ at, length: stepLength, value: read(step, here) });
    });
    start += length;
  });
  return { notes, length: start };
}

function readNote(text, place) {
  const [, step, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(text) || [];
  if (!step) throw Error(`${place}: ${text} is no note`);
  return 12 * (Number(octave) + 1) + STEPS[step] + ({ '#': 1, b: -1 }[sign] || 0);
}
function readStroke(text, drum, place) {
  if (text !== 'x') throw Error(`${place}: ${text} is no stroke; a drum is written x`);
  return [drum];
}
function readChord(text, place) {
  // gives { 1: root, 3: ..., 5: ... } as half tones above C
  const [, root, kind] = /^([A-G][#b]?)(.*)$/.exec(text) || [];
  if (!root || !CHORDS[kind]) throw Error(`${place}: ${text} is no chord`);
  return Object.fromEntries(
    Object.entries(CHORDS[kind]).map(([step, tones]) => [step, (readNote(root + '4') + tones) % 12]),
  );
}
const chordAt = (chords, at) => chords.find(chord => at >= chord.at - 1e-6 && at < chord.at + chord.length - 1e-6);

function singUnder(melody, chords) {
  // a passing note that has no third or sixth in its chord is left to the melody alone
  return melody.flatMap(({ at, length, value }) => {
    const chord = chordAt(chords, at),
      top = Math.min(...value);
    const below =
      chord && THIRDS_AND_SIXTHS.find(distance => Object.values(chord.value).includes((top - distance) % 12));
    return below ? [{ at, length, value: [top - below] }] : [];
  });
}

function playFigure(voice, chords, beats, place, drum) {
  // the figure begins again with every bar
  if (drum === undefined && !voice.from)
    throw Error(`${place}: a figure needs the lowest note it may play, as from: 'G3'`);
  const lowest = drum === undefined && readNote(voice.from, place);
  const bar = readSteps(voice.figure, beats, place + ', figure', (text, at) =>
    drum === undefined ? text.split('+') : readStroke(text, drum, at),
  );
  const notes = [];
  for (let start = 0; start < chords.length; start += bar.length)
    for (const { at, length, value } of bar.notes) {
      const chord = chordAt(chords.notes, start + at);
      if (drum !== undefined) notes.push({ at: start + at, length, value });
      else if (chord)
        notes.push({ at: start + at, length, value: value.map(step => placeStep(step, chord.value, lowest, place)) });
    }
  return notes;
}
function placeStep(step, chord, lowest, place) {
  const tone = chord[step === '8' ? 1 : step] ?? (step === '7' ? chord[1] : undefined); // a chord without a seventh doubles its root
  if (tone === undefined) throw Error(`${place}, figure: ${step} is no step of a chord`);
  return lowest + ((tone - (lowest % 12) + 12) % 12) + (step === '8' ? 12 : 0);
}

module.exports = { readScore };
