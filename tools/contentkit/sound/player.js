// Plays a score with FluidSynth and gives back its samples: one Float32Array a side.
const fs = require('fs'),
  { join } = require('path');
const { readScore } = require('./score');
const { writeMidi } = require('./midi');
const { run } = require('./programs');
const { RATE, closeLoop } = require('./samples');

const SOUNDFONT = { file: '/usr/share/sounds/sf3/FluidR3Mono_GM.sf3', package: 'fluidr3mono-gm-soundfont' };
const RING_SECONDS = 5; // the last notes die away; the silence after them is trimmed later
const EARLY = 0.01; // seconds; a loop is cut just before its first note, where only old notes ring

function playScore(score, folder) {
  const { notes, length } = readScore(score),
    beat = 60 / score.tempo;
  if (!notes.length) throw Error('The score has no notes');
  if (!score.loop) return playMidi(writeMidi({ ...score, notes, beats: length + RING_SECONDS / beat }), folder);
  // First comes the end of the turn before, whose last notes ring into the start as they will in the app.
  const lead = RING_SECONDS / beat,
    before = [];
  for (let turn = 1; (turn - 1) * length < lead; turn++)
    before.push(...notes.map(note => ({ ...note, at: note.at - turn * length })));
  const all = [...before.filter(note => note.at >= -lead), ...notes].map(note => ({ ...note, at: note.at + lead }));
  const sides = playMidi(writeMidi({ ...score, notes: all, beats: lead + length }), folder);
  return sides.map(side =>
    closeLoop(side, Math.round((RING_SECONDS - EARLY) * RATE), Math.round(length * beat * RATE)),
  );
}

function playMidi(midi, folder) {
  if (!fs.existsSync(SOUNDFONT.file))
    throw Error(`The soundfont ${SOUNDFONT.file} is missing: install the package ${SOUNDFONT.package}`);
  const song = join(folder, 'song.mid'),
    sound = join(folder, 'song.raw');
  fs.writeFileSync(song, midi);
  // Unpacking an instrument takes longer than playing a short sound. So only those that play are read,
  // and the soundfont is loaded without giving every channel its piano first
  const commands = join(folder, 'commands.txt'),
    settings = ['synth.dynamic-sample-loading=1', 'synth.default-soundfont=', 'player.reset-synth=0'];
  fs.writeFileSync(commands, `load ${SOUNDFONT.file} 0\n`);
  const manner = `-n -i -q -C 0 -g 0.5 -r ${RATE} -T raw -O float -o ${settings.join(' -o ')}`.split(' ');
  run('fluidsynth', [...manner, '-f', commands, '-F', sound, song], { from: 'fluidsynth' });
  const raw = fs.readFileSync(sound),
    both = new Float32Array(raw.buffer.slice(raw.byteOffset, raw.byteOffset + raw.length));
  const [left, right] = [0, 1].map(() => new Float32Array(both.length / 2));
  for (let i = 0; i < left.length; i++) {
    left[i] = both[2 * i];
    right[i] = both[2 * i + 1];
  }
  return [left, right];
}

module.exports = { playScore, SOUNDFONT };
