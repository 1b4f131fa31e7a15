// What the guide says: { voice: 'en', text: 'Hello!' }, spoken by eSpeak NG.
const { run } = require('../sound/programs');
const { RATE, trim, evenOut, encode } = require('../sound/samples');

const MANNER = ['-p', '62', '-s', '135', '-g', '3']; // a bit higher and slower than a grown-up reads, with time between words
const LOUDNESS = -17; // LUFS

exports.check = ({ voice, text }) => {
  if (!voice) throw Error('Who says this?');
  if (!text) throw Error('There is nothing to say');
};

exports.make = async ({ voice, text }, { folder }) => {
  const wav = run('espeak-ng', ['-v', voice + '+f2', ...MANNER, '--stdout', '--stdin'], {
    input: text,
    from: 'espeak-ng',
  });
  return { '.mp3': encode(evenOut(trim([warm(samplesOf(wav))]), LOUDNESS), { kilobits: 64, folder }) };
};

function samplesOf(wav) {
  // 16-bit mono; brought to the rate of all our sounds
  const start = wav.indexOf('data') + 8,
    rate = wav.readUInt32LE(24),
    count = (wav.length - start) >> 1;
  const at = i => (i < count ? wav.readInt16LE(start + 2 * i) / 32768 : 0);
  return Float32Array.from({ length: Math.floor((count * RATE) / rate) }, (_, i) => {
    const place = (i * rate) / RATE,
      left = Math.floor(place);
    return at(left) + (at(left + 1) - at(left)) * (place - left);
  });
}
function warm(side) {
  // takes the edge off the consonants
  let soft = 0;
  return side.map(sample => {
    soft += 0.35 * (sample - soft);
    return 0.35 * sample + 0.65 * soft;
  });
}
