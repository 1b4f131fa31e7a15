// The heads of animals who are not of the cast and appear on several pages. Each takes a pen and the wishes of a face.
const { INK, PAPER, path, circle, ellipse } = require('../../../tools/contentkit/drawing/recipes');
const { PINK, BLUSH, MANGO, BUTTER, CREAM, both, mirrored, pair, whole, limb, put, puff } = require('../../look/pen');
const { eye, mouth, face } = require('../../look/cast');
const { BOARDS, WOOD, GOLD } = require('../scenery');
const { head } = require('./cast');
const { crease } = require('./marks');

const COATS = { pig: '#FFB0BE', monkey: '#BC8157', mouse: '#CFC4E2' },
  SKIN = '#FBDFB5';

const cowHead = (at, looks) =>
  at(mirrored(path(limb([60, -104], [112, -122], [104, -178], 56, 26), BUTTER))) +
  at(path(pair('M100 -72C140 -112 190 -92 200 -58C176 -8 126 -10 104 -30Z'), WOOD)) +
  at(path(whole('M0 -130C80 -130 118 -80 120 -10C122 40 110 80 90 100L0 100'), PAPER), circle(88, -50, 76, BOARDS)) +
  at(puff(0, -124, 44, 22, 6, WOOD)) +
  at(ellipse(0, 80, 130, 74, BLUSH)) +
  face(at.on(0, -34, 0.8), { lashes: true, mouthAt: 140, nostrils: [56, 108, INK], ...looks });

const pigHead = (at, looks) =>
  at(ellipse(0, 0, 164, 136, COATS.pig)) +
  at(path(pair('M54 -126C90 -176 160 -180 196 -150C200 -110 180 -70 150 -52C130 -96 100 -120 54 -126Z'), PINK)) +
  at(ellipse(0, 24, 62, 42, PINK)) +
  face(at.on(0, -36, 0.86), { gap: 94, mouthAt: 124, nostrils: [26, 70, INK], ...looks });

// From the side, looking to the right
const horseHead = (at, { coat, muzzle, forelock, kind = 'open' }) =>
  at(path('M-70 -70C-92 -110 -84 -150 -64 -170C-30 -150 -12 -120 -16 -90Z', coat)) +
  at(
    path(
      'M-96 -30C-90 -110 20 -128 66 -70C86 -44 110 -16 142 6C190 44 164 120 100 118C60 116 30 98 -10 92C-70 82 -102 24 -96 -30Z',
      coat,
    ),
    circle(136, 78, 86, muzzle),
  ) +
  at(path('M-36 -96C-20 -146 60 -140 92 -74Q60 -70 40 -82Q10 -60 -36 -96Z', forelock)) +
  eye(at.on(4, -10), { kind, lashes: true, side: -1, gaze: [1, 0] }) +
  mouth(at.on(102, 62, 0.8, 12), { kind: 'open' }) +
  at.flat(ellipse(132, 36, 8, 11, INK));

const monkeyHead = (at, looks) =>
  both(side => at(circle(side * 146, 0, 56, COATS.monkey), circle(side * 150, 0, 26, SKIN))) +
  at(
    ellipse(0, 0, 136, 120, COATS.monkey) +
      path('M-30 -110Q-30 -146 -6 -156Q-6 -136 6 -130Q18 -148 40 -146Q28 -130 30 -110Z', COATS.monkey),
    path(whole('M0 -52C30 -104 116 -76 98 0Q94 14 88 22C120 70 70 116 0 116'), SKIN),
  ) +
  face(at.on(0, -14, 0.8), { gap: 60, mouthAt: 66, mouthSize: 1.15, ...looks }) +
  at.flat(both(side => circle(side * 10, 24, 5, INK)));

const stripe = (x, y, turn, size = 1) => put(x, y, size, turn, path('M-14 -20Q-14 40 0 76Q14 40 14 -20Z', INK));
const tigerHead = (at, looks) =>
  head(at, 'cat', {
    coat: MANGO,
    ear: 'round',
    inEar: CREAM,
    lashes: false,
    marks:
      ellipse(0, 100, 84, 70, PAPER) +
      stripe(0, -134, 0, 0.9) +
      mirrored(stripe(46, -130, 8, 0.62), stripe(166, -20, 84, 0.66), stripe(172, 22, 90, 0.66)),
    ...looks,
  });

const mouseHead = (at, looks) =>
  both(side => at(circle(side * 112, -86, 72, COATS.mouse), circle(side * 114, -86, 42, BLUSH))) +
  at(path(whole('M0 -96C80 -96 122 -40 122 10C122 70 50 116 0 120'), COATS.mouse)) +
  face(at.on(0, 0, 0.78), { gap: 62, nose: PINK, teeth: true, mouthAt: 66, mouthSize: 1.15, ...looks }) +
  at.flat(crease(pair('M76 46L150 40M72 66L140 80')));

const giraffeHead = (at, looks) =>
  at(mirrored(path(limb([34, -70], [40, -100], [46, -126], 34), WOOD), circle(48, -132, 27, WOOD))) +
  at(path(pair('M76 -40C100 -90 150 -88 176 -68C164 -16 116 0 80 -6Z'), GOLD)) +
  at(ellipse(0, -4, 98, 88, GOLD)) +
  at(ellipse(0, 70, 88, 58, CREAM)) +
  face(at.on(0, -20, 0.7), { gap: 62, lashes: true, gaze: [1, 0], mouthAt: 124, nostrils: [40, 96, INK], ...looks });

module.exports = { COATS, SKIN, cowHead, pigHead, horseHead, monkeyHead, stripe, tigerHead, mouseHead, giraffeHead };
