// Writes notes as a MIDI file: one track, a channel for each voice.
const { INSTRUMENTS, DRUMS } = require('./instruments');

const TICKS = 480; // in a beat
const DRUM_CHANNEL = 9;

/// notes as readScore() gives them; the file lasts `beats` beats, so that the last note may ring.
function writeMidi({ tempo, voices, notes, beats }) {
  const events = [[0, 0xff, 0x51, 3, ...bytes(Math.round(6e7 / tempo), 3)]],
    channels = {};
  let free = 0;
  for (const [name, { instrument, pan = 0 }] of Object.entries(voices)) {
    if (instrument in DRUMS) {
      channels[name] = DRUM_CHANNEL;
      events.push([0, 0xc0 | DRUM_CHANNEL, 0]); // the usual drum kit
      continue;
    }
    if (free === DRUM_CHANNEL) free++;
    if (free > 15) throw Error('A score has room for 15 voices');
    const channel = (channels[name] = free++);
    events.push([0, 0xc0 | channel, INSTRUMENTS[instrument]], [0, 0xb0 | channel, 10, Math.round(64 + 63 * pan)]); // pan: -1 left, 1 right
  }
  const strokes = notes.flatMap(({ voice, at, length, key, volume }) => [
    [Math.round(at * TICKS), 0x90 | channels[voice], key, Math.max(1, Math.min(127, Math.round(volume * 1.27)))],
    [Math.round((at + length) * TICKS), 0x80 | channels[voice], key, 0],
  ]);
  strokes.sort((a, b) => a[0] - b[0] || (a[1] & 0xf0) - (b[1] & 0xf0)); // a note ends before it is struck again
  events.push(...strokes, [Math.round(beats * TICKS), 0xff, 0x2f, 0]);

  let now = 0;
  const track = events.flatMap(([tick, ...event]) => {
    const wait = tick - now;
    now = tick;
    return [...waitBytes(wait), ...event];
  });
  return Buffer.from([
    ...Buffer.from('MThd'),
    ...bytes(6, 4),
    ...bytes(0, 2),
    ...bytes(1, 2),
    ...bytes(TICKS, 2),
    ...Buffer.from('MTrk'),
    ...bytes(track.length, 4),
    ...track,
  ]);
}

const bytes = (number, count) => Array.from({ length: count }, (_, i) => (number >>> (8 * (count - 1 - i))) & 255);
function waitBytes(ticks) {
  // seven bits to a byte; all but the last carry the eighth
  const out = [ticks & 127];
  while ((ticks >>= 7)) out.unshift((ticks & 127) | 128);
  return out;
}

module.exports = { writeMidi, TICKS };
