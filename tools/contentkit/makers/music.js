// Background music and jingles, out of a score as tools/contentkit/sound/score.js reads it.
// `loop: true` makes a tune that can follow itself: it ends with its last bar, and what still rings is heard at its start.
const { readScore } = require('../sound/score');
const { playScore } = require('../sound/player');
const { trim, evenOut, encode } = require('../sound/samples');

const LOUDNESS = -14; // LUFS; louder than the effects, because the app plays it at a tenth of its volume

exports.check = score => void readScore(score);

exports.make = async (score, { folder }) => {
  const played = playScore(score, folder);
  return {
    '.mp3': encode(evenOut(score.loop ? played : trim(played, { fade: 0.3 }), LOUDNESS), { kilobits: 96, folder }),
  };
};
