// Small sounds made of nothing: tones that glide and wobble, and air that rustles.
//
//     { tone: [300, 900], seconds: .08 }                        a pop: the pitch (Hz) glides through the listed values
//     { tone: [220, 160], seconds: .6, wobble: [12, 3] }        a boing: 12 times a second by 3 half tones
//     { rustle: [700, 2600], seconds: .3, attack: .15 }         a swish: noise round a pitch that glides
//     { rustle: [2400], seconds: 1, strokes: 6, loop: true }    a pencil: swells 6 times and can go on for ever
//
// All may have `at` (seconds), `volume` (1 = full) and `attack` (seconds until it is at its loudest).
const { RATE } = require('./samples');

function synthesize(sounds) {
  const ends = sounds.map(({ at = 0, seconds }) => Math.round((at + seconds) * RATE)),
    out = new Float32Array(Math.max(...ends));
  sounds.forEach((sound, index) => {
    if (!(sound.seconds > 0)) throw Error(`Sound ${index + 1} needs its seconds`);
    if (!sound.tone === !sound.rustle) throw Error(`Sound ${index + 1} must be either a tone or a rustle`);
    const side = sound.tone ? tone(sound) : rustle(sound, index + 1),
      start = Math.round((sound.at || 0) * RATE);
    for (let i = 0; i < side.length && start + i < out.length; i++)
      out[start + i] += side[i] * shape(sound, i / side.length) * (sound.volume ?? 1);
  });
  return out;
}

function shape({ seconds, attack = 0.004, strokes, loop }, share) {
  // how loud it is after a share of its time
  const stroke = strokes ? 0.15 + 0.85 * Math.sin(Math.PI * strokes * share) ** 2 : 1;
  if (loop) return stroke;
  const rise = Math.min(attack / seconds, 0.9);
  return stroke * (share < rise ? Math.sin(((Math.PI / 2) * share) / rise) : ((1 - share) / (1 - rise)) ** 2);
}
function glide(pitches, share) {
  const place = share * (pitches.length - 1),
    i = Math.min(Math.floor(place), pitches.length - 2);
  return pitches.length === 1 ? pitches[0] : pitches[i] * (pitches[i + 1] / pitches[i]) ** (place - i);
}

function tone({ tone, seconds, loop, wobble: [rate, halfTones] = [0, 0] }) {
  const length = Math.round(seconds * RATE),
    turns = new Float64Array(length + 1);
  for (let i = 0; i < length; i++)
    turns[i + 1] =
      turns[i] + (glide(tone, i / length) / RATE) * 2 ** ((halfTones / 12) * Math.sin((2 * Math.PI * rate * i) / RATE));
  const stretch = loop ? Math.round(turns[length]) / turns[length] : 1; // whole turns, so that the ends of a loop meet
  return Float32Array.from({ length }, (_, i) => {
    const angle = 2 * Math.PI * turns[i] * stretch;
    return 0.8 * Math.sin(angle) + 0.2 * Math.sin(2 * angle); // the overtone lets small speakers carry it
  });
}

function rustle({ rustle, seconds, loop }, seed) {
  const length = Math.round(seconds * RATE),
    noise = Float32Array.from({ length }, random(seed)),
    side = new Float32Array(length);
  let low = 0,
    band = 0;
  for (let turn = loop ? 0 : 1; turn < 2; turn++)
    for (let i = 0; i < length; i++) {
      // a loop hears itself once before, so that its ends meet
      const pitch = 2 * Math.sin((Math.PI * glide(rustle, i / length)) / RATE);
      low += pitch * band;
      band += pitch * (noise[i] - low - 0.5 * band);
      side[i] = band;
    }
  return side;
}
function random(seed) {
  // always the same noise, because the same recipe must give the same file
  return () => {
    seed = (Math.imul(seed ^ (seed >>> 15), 0x2c1b3c6d) + 0x9e3779b9) | 0;
    return (Math.imul(seed ^ (seed >>> 13), 0x297a2d39) >>> 0) / 2 ** 31 - 1;
  };
}

module.exports = { synthesize };
