// Small company. Each takes a pen, is drawn round its point and looks to the right; at less than 0.75 it loses parts.
const { INK, path, circle, ellipse } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, MANGO, BUTTER, SKY, lighter, times, mirrored, pair, whole, put } = require('../../look/pen');
const { eye, mouth, face } = require('../../look/cast');
const { crease } = require('./marks');

// A beak to colour, seen from the front
const beak = at => mouth(at.on(0, 4, 0.8), { kind: 'wide' }) + at(path(whole('M0 -24Q26 -24 44 4Q20 12 0 28'), MANGO));
const bird = (at, fill = SKY) =>
  at(path('M52 -56Q92 -52 114 -26Q92 0 52 4Z', MANGO)) +
  at(path('M-44 -8C-46 -84 70 -88 72 -10C74 34 46 58 6 58C-44 58 -80 24 -92 -30Q-66 -8 -44 -8Z', fill)) +
  at(path('M0 14C14 -24 -10 -74 -54 -92C-76 -36 -50 26 0 14Z', lighter(fill))) +
  eye(at.on(34, -30, 0.42), { gaze: [1, 0] });

function duckling(at) {
  return (
    at(ellipse(76, -52, 34, 19, MANGO)) +
    at(
      circle(20, -62, 50, BUTTER) + path('M-88 -40Q-50 -14 0 -24H50C84 20 50 50 -6 50C-60 50 -90 10 -88 -40Z', BUTTER),
      crease('M-44 6Q-20 34 12 10'),
    ) +
    eye(at.on(32, -70, 0.44), { gaze: [1, 0] })
  );
}

const butterfly = (at, fill = PINK) =>
  at.flat(crease(pair('M10 -64Q12 -86 28 -94')), mirrored(circle(30, -95, 7, INK))) +
  at(path(pair('M8 -6C34 -84 112 -80 106 -22C104 0 88 12 68 16C96 36 82 82 48 78C26 74 12 52 8 32Z'), fill)) +
  at(ellipse(0, 26, 19, 44, BUTTER) + ellipse(0, -32, 42, 37, BUTTER)) +
  face(at.on(0, -39, 0.28), { mood: 'calm', gap: 62 });

const snail = at =>
  at.flat(crease('M40 -100Q36 -122 24 -128M66 -100Q72 -122 84 -126')) +
  at(path('M-96 0Q-70 -30 14 -34C0 -120 104 -124 96 -54Q90 0 40 0Z', BUTTER)) +
  at(circle(-28, -62, 50, PINK), crease('M-32 -62c12 -8 20 10 6 18c-22 10 -38 -18 -20 -34c14 -12 34 -8 44 6')) +
  face(at.on(54, -70, 0.27), { mood: 'calm', gap: 62 });

const fish = (at, fill = MANGO, fins = CHERRY) =>
  at(path('M-50 0Q-80 -56 -122 -48Q-128 -20 -110 0Q-128 20 -122 48Q-80 56 -50 0Z', fins)) +
  at(path('M36 -44Q16 -112 -50 -96Q-40 -64 -54 -26Z', fins)) +
  at(path('M84 2C84 -80 -44 -76 -74 0C-44 74 84 78 84 2Z', fill), crease('M-30 -22q-18 11 0 22q-18 11 0 22')) +
  face(at.on(28, -8, 0.38), { gap: 62 });
const starfish = (at, mood = 'glad', coat = MANGO) =>
  at(times(5, i => put(0, 0, 1, i * 72, path('M-44 -24Q-22 -100 0 -100Q22 -100 44 -24L0 20Z', coat)))) +
  face(at.on(0, -10, 0.44), { mood, gap: 54 });

module.exports = { beak, bird, duckling, butterfly, snail, fish, starfish };
