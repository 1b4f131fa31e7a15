// The guide, and what he can do. Look at him with `film` (see ARCHITECTURE.md).
const { MOTIONS } = require('../look/motions');
const { guideRig, rippling } = require('../look/guide');

const SCALE = 0.275; // about 230 high
const { idle, talk, wave, cheer } = MOTIONS;

module.exports = kit =>
  kit.figure(
    'global/figures/guide',
    guideRig(SCALE, {
      idle,
      talking: { ...talk, mood: ['glad', 'calm', 'laughing', 'glad', 'calm', 'laughing', 'glad', 'calm'] },
      waving: wave,
      // At his bubble
      pointing: { seconds: 2.4, leftArm: [38, 92, 82, 92, 82, 92, 38], lean: [0, -3, -3, 0], tilt: [0, -6, 3, -6, 0] },
      cheering: { ...cheer, hop: [0, 0, 50, 0, 0], also: rippling(cheer.seconds) },
    }),
  );
