// A short effect, out of notes, of made sounds, or of both at once:
//
//     { notes: { tempo: 480, voices: { bell: { instrument: 'glockenspiel', notes: 'C6 E6 G6 C7' } } } }
//     { sounds: [{ tone: [300, 900], seconds: .08 }] }
//
// notes is a score (tools/contentkit/sound/score.js), sounds are described in tools/contentkit/sound/synthesis.js.
// `loop: true` keeps the ends as they are, for a sound that goes on while a finger moves; `seconds` lets a long one fade away early.
// `loudness` (LUFS) is for what goes on behind a game that plays it at full volume.
const { readScore } = require('../sound/score');
const { playScore } = require('../sound/player');
const { synthesize } = require('../sound/synthesis');
const { shorten, trim, peak, evenOut, encode } = require('../sound/samples');

const LOUDNESS = -17;

exports.check = ({ notes, sounds }) => {
  if (!notes && !sounds) throw Error('An effect needs notes or sounds');
  if (notes) readScore(notes);
};

exports.make = async ({ notes, sounds, loop, seconds, loudness = LOUDNESS }, { folder }) => {
  const parts = [];
  if (notes) {
    const [left, right] = playScore({ ...notes, loop }, folder);
    parts.push(left.map((sample, i) => (sample + right[i]) / 2));
  }
  if (sounds) parts.push(synthesize(sounds.map(sound => ({ ...sound, loop }))));
  const whole = mix(parts),
    mono = [seconds ? shorten(whole, seconds) : whole];
  return {
    '.mp3': encode(evenOut(loop ? mono : trim(mono), loudness, { loudestMoment: true }), { kilobits: 64, folder }),
  };
};

function mix(parts) {
  // notes and made sounds count alike, however loud they were made
  const out = new Float32Array(Math.max(...parts.map(part => part.length)));
  for (const part of parts) {
    const gain = 1 / peak([part]);
    part.forEach((sample, i) => (out[i] += sample * gain));
  }
  return out;
}
