// For clips that go round: from 0 up to 1, down to -1 and back, so many times while share goes from 0 to 1.
const wave = (share, rounds = 1) => Math.sin(share * rounds * 2 * Math.PI);

module.exports = { wave };
