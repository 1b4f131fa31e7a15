// What music, effects and speech share once they are samples: loops, silence, loudness, and the mp3 at the end.
// A sound is a list of sides (one for mono, two for stereo), each a Float32Array between -1 and 1.
const fs = require('fs'),
  { join } = require('path');
const { run } = require('./programs');

const RATE = 44100;
const PEAK = 10 ** (-2 / 20); // mp3 may overshoot a little; this leaves room for it
const SILENCE = 0.006; // of the loudest sample
const BLEND = Math.round(0.02 * RATE);
const MOMENT = Math.round(0.005 * RATE);

/// Cuts `length` samples out of a longer sound so that they can follow themselves:
/// the end blends into what was heard just before the start.
function closeLoop(side, start, length) {
  const loop = side.slice(start, start + length);
  for (let i = 0; i < BLEND; i++) {
    const share = (i + 1) / BLEND,
      at = length - BLEND + i;
    loop[at] = loop[at] * (1 - share) + side[start - BLEND + i] * share;
  }
  return loop;
}

/// Takes the silence off both ends and rounds the cuts, so that nothing clicks.
function trim(sides, { fade = 0.03 } = {}) {
  const loudest = peak(sides),
    isHeard = i => sides.some(side => Math.abs(side[i]) > SILENCE * loudest);
  let start = 0,
    end = sides[0].length;
  while (start < end && !isHeard(start)) start++;
  while (end > start && !isHeard(end - 1)) end--;
  if (start === end) throw Error('Nothing can be heard');
  const rise = Math.round(0.002 * RATE),
    fall = Math.round(fade * RATE);
  start = Math.max(0, start - rise);
  end = Math.min(sides[0].length, end + fall);
  return sides.map(side =>
    side.slice(start, end).map((sample, i, all) => sample * Math.min(1, i / rise, (all.length - 1 - i) / fall)),
  );
}
const peak = sides =>
  sides.reduce((most, side) => side.reduce((most, sample) => Math.max(most, Math.abs(sample)), most), 0);

/// Lets a long sound fade away within so many seconds.
function shorten(side, seconds) {
  const length = Math.min(side.length, Math.round(seconds * RATE));
  return side.slice(0, length).map((sample, i) => sample * Math.min(1, 3 * (1 - i / length)));
}

/// Loudness as the ear weighs it (ITU-R BS.1770, in LUFS). A short effect is as loud as its loudest moment.
function loudness(sides, { loudestMoment = false } = {}) {
  const heard = sides.map(weighForEar),
    block = Math.min(Math.round(0.4 * RATE), sides[0].length),
    powers = [];
  for (let start = 0; start + block <= sides[0].length; start += Math.ceil(block / 4)) {
    let power = 0;
    for (const side of heard) for (let i = start; i < start + block; i++) power += side[i] * side[i];
    powers.push((power / block) * (sides.length === 1 ? 2 : 1)); // mono comes out of both speakers
  }
  const mean = list => list.reduce((sum, power) => sum + power, 0) / list.length,
    level = power => -0.691 + 10 * Math.log10(power);
  if (loudestMoment) return level(Math.max(...powers));
  const gate = mean(powers) / 10; // pauses do not count
  return level(mean(powers.filter(power => power >= gate)));
}
function weighForEar(side) {
  // a shelf for the head, then a cut of the lowest tones
  const shelf = (() => {
    const k = Math.tan((Math.PI * 1681.974) / RATE),
      q = 0.7071752,
      high = 10 ** (3.999844 / 20),
      band = high ** 0.4996667,
      a0 = 1 + k / q + k * k;
    return [
      (high + (band * k) / q + k * k) / a0,
      (2 * (k * k - high)) / a0,
      (high - (band * k) / q + k * k) / a0,
      (2 * (k * k - 1)) / a0,
      (1 - k / q + k * k) / a0,
    ];
  })();
  const cut = (() => {
    const k = Math.tan((Math.PI * 38.13547) / RATE),
      q = 0.500327,
      a0 = 1 + k / q + k * k;
    return [1, -2, 1, (2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0];
  })();
  return filter(filter(side, shelf), cut);
}
function filter(side, [b0, b1, b2, a1, a2]) {
  let x1 = 0,
    x2 = 0,
    y1 = 0,
    y2 = 0;
  return side.map(x => {
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    x2 = x1;
    x1 = x;
    y2 = y1;
    return (y1 = y);
  });
}

/// Brings a sound to a loudness. The few peaks that then stand out are turned down for a moment.
function evenOut(sides, target, options) {
  const gain = 10 ** ((target - loudness(sides, options)) / 20);
  return holdPeaks(sides.map(side => side.map(sample => sample * gain)));
}
function holdPeaks(sides) {
  const length = sides[0].length,
    count = Math.ceil(length / MOMENT),
    around = [-1, 0, 1],
    near = (list, i) => list[(i + count) % count]; // a loop's start follows its end
  const peaks = Array.from({ length: count }, (_, i) =>
    peak(sides.map(side => side.subarray(i * MOMENT, (i + 1) * MOMENT))),
  );
  const gains = peaks.map((_, i) => Math.min(1, ...around.map(step => PEAK / near(peaks, i + step))));
  return sides.map(side =>
    side.map((sample, i) => {
      const place = i / MOMENT - 0.5,
        left = Math.floor(place),
        share = place - left; // from the middle of one moment to that of the next
      return sample * (near(gains, left) * (1 - share) + near(gains, left + 1) * share);
    }),
  );
}

/// The mp3 says in its head how many samples it holds, so a player can loop it without a gap.
function encode(sides, { kilobits, folder }) {
  const pcm = Buffer.alloc(sides[0].length * sides.length * 2);
  sides.forEach((side, s) =>
    side.forEach((sample, i) => pcm.writeInt16LE(Math.round(sample * 32767), (i * sides.length + s) * 2)),
  );
  const file = join(folder, 'sound.mp3'); // a file, because lame writes the head last
  run(
    'lame',
    [
      '--quiet',
      '-r',
      '-s',
      String(RATE / 1000),
      '--bitwidth',
      '16',
      '--signed',
      '--little-endian',
      '-m',
      sides.length === 1 ? 'm' : 'j',
      '--cbr',
      '-b',
      String(kilobits),
      '--resample',
      String(RATE / 1000),
      '-q',
      '2',
      '-',
      file,
    ],
    { input: pcm, from: 'lame' },
  );
  return fs.readFileSync(file);
}

module.exports = { RATE, closeLoop, shorten, trim, peak, loudness, evenOut, encode };
