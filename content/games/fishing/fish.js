// Fish seen from the side, about 160 long. They look to the right, and differ in outline as well as in colour.
const { INK, PAPER, mix, path, circle, ellipse, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, MANGO, SKY, GRAPE, CREAM, each } = require('../../look/pen');
const { eye, mouth } = require('../../look/cast');

const FORKED = 'M-44 0Q-66 -40 -94 -36Q-98 -16 -82 0Q-98 16 -94 36Q-66 40 -44 0Z';
const FAN = 'M-44 0Q-62 -30 -84 -38Q-100 -28 -92 -14Q-104 0 -92 14Q-100 28 -84 38Q-62 30 -44 0Z';
const FIN = 'M26 -32Q4 -72 -34 -62Q-26 -44 -34 -20Z';
const dots = (places, r, fill) => each(places, (x, y) => circle(x, y, r, fill));

// prettier-ignore
const FISH = {
  round: {
    fill: MANGO, fins: '#F2617A', body: 'M64 2C64 -66 -34 -66 -58 0C-34 62 64 62 64 2Z',
    marks: dots([[-36, -16], [-18, -28], [-14, -10], [0, -32]], 5, '#FFE3BD') + ellipse(10, 48, 60, 22, '#FFE3BD'),
  },
  tall: {
    fill: PINK, fins: GRAPE, body: 'M62 4C62 -30 14 -66 -16 -60Q-44 -40 -52 0Q-44 40 -16 60C14 66 62 36 62 4Z',
    marks: stroke('M-4 -70Q-20 0 -4 70M-32 -60Q-44 0 -32 60', PAPER, 11),
  },
  long: {
    fill: '#7BD14F', fins: '#2CB8A8', body: 'M68 2C68 -54 -34 -48 -66 0C-34 46 68 52 68 2Z',
    marks: ellipse(6, 38, 70, 22, '#E4F2A0') + stroke('M-30 -34l6 18M-10 -38l6 18', '#35A860', 7),
  },
  boxy: {
    fill: '#FFE05C', fins: SKY, tail: FAN, fin: 'M24 -38Q22 -68 4 -56Q-6 -72 -18 -56Q-36 -66 -38 -34Z',
    body: 'M62 4Q62 -44 22 -44H-22Q-54 -44 -54 0Q-54 46 -22 46H22Q62 46 62 4Z',
    marks: stroke('M-14 -50l-8 16l8 16M-36 -46l-8 16l8 16l-8 16l8 16l-8 16', SKY, 9) + ellipse(16, 52, 50, 18, CREAM),
  },
  veiled: {
    fill: '#5B8DEF', fins: CHERRY, body: 'M66 4C60 -56 -20 -56 -54 0C-20 56 60 56 66 4Z',
    tail: 'M-42 0Q-52 -48 -98 -54Q-92 -22 -76 0Q-92 22 -98 54Q-52 48 -42 0Z',
    fin: 'M30 -30Q16 -70 -30 -68Q-16 -46 -28 -22ZM14 34Q0 64 -28 60Q-18 44 -24 24Z',
    marks: stroke('M-8 -34q-12 9 0 18M-26 -22q-12 9 0 18', '#BFE6FB', 5) + ellipse(14, 44, 54, 18, '#BFE6FB'),
  },
};

const sideFace = (draw, mood) =>
  eye(draw.on(0, 0, 0.42), { kind: { caught: 'happy', blink: 'shut' }[mood] || 'open' }) +
  mouth(draw.on(13, 19, 0.25, -14), { kind: mood === 'caught' ? 'wide' : 'smile' });

// What moves, what stays, and the face in a mood
function fishPieces(draw, kind) {
  const { fill, fins, body, marks, tail = FORKED, fin = FIN } = FISH[kind];
  return {
    tail: draw.lined(path(tail, fins)),
    body:
      draw.lined(path(fin, fins)) +
      draw(path(body, fill), marks) +
      draw.flat(
        path('M-6 8Q-30 0 -32 16Q-26 32 -6 16Z', mix(fill, PAPER, 0.5)),
        stroke('M-8 7Q-30 0 -32 16Q-26 32 -8 17', mix(fill, INK, 0.6), 3),
        ellipse(13, 10, 9, 6, '#FFB9C6'),
      ),
    face: mood => sideFace(draw.on(26, -12), mood),
  };
}
const together = ({ tail, body, face }, mood) => tail + body + face(mood);
const fish = (draw, kind, mood) => together(fishPieces(draw, kind), mood);

module.exports = { FISH, FORKED, FAN, dots, sideFace, fishPieces, together, fish };
