// Animal balloons, and the confetti that is in them.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { PINK, BLUSH, MANGO, BUTTER, LEAF, SKY, CREAM } = require('../../look/pen');
const { pen, times, both, mirrored, polar, pair, whole, limb, lobed, put, motif, burst } = require('../../look/pen');
const { STAR, HEART } = require('../../look/parts');
const { dice } = require('../../look/outdoors');
const { frames } = require('../../look/actors');
const { eye, mouth, face } = require('../../look/cast');
const { SHINE, COLOURS, trail, tied } = require('./plain');

const FIELD = { w: 250, h: 450 }; // a burst is shown in the place and size of its balloon
const MIDDLE = [125, 310];

// ---------- the animals ----------
const SKIN = whole('M0 -72C48 -72 78 -44 78 -4C78 42 36 70 0 74');
const ears = (draw, turn, x, y, ...shapes) => both(side => draw.on(side * x, y, 1, side * turn, side < 0)(...shapes));
const looking = (draw, wishes) => face(draw.on(0, -6, 0.44), wishes);
const LEAF_EAR = 'M-18 8C-26 -20 -10 -38 0 -42C10 -38 26 -20 18 8Z';
// Each has a colour, and a face in front; it may have a skin of its own, something behind it and marks on it
const ANIMALS = {
  pig: {
    colour: '#FFA9C9',
    behind: draw => ears(draw, 38, 46, -54, path(LEAF_EAR, '#FFA9C9'), ellipse(0, -12, 9, 17, PINK)),
    front: draw =>
      looking(draw, { mood: 'glad', mouthAt: 84, cheek: PINK }) +
      draw.small(ellipse(0, 14, 22, 15, '#FF86B4')) +
      draw.flat(mirrored(ellipse(8, 14, 3.5, 6, '#B23A76'))),
  },
  frog: {
    colour: '#7DD36B',
    skin: whole('M0 -68Q6 -68 10 -67C14 -104 74 -100 70 -56Q69 -50 67 -45Q78 -28 78 -4C78 42 36 70 0 74'),
    marks: ellipse(0, 66, 62, 40, '#DDF3A6') + mirrored(ellipse(52, 4, 13, 9, '#FFA3B1')),
    front: draw =>
      both(side => eye(draw.on(side * 40, -60, 0.62), { kind: 'round', iris: MANGO, side })) +
      draw.flat(mirrored(circle(8, -22, 2.5, INK))) +
      mouth(draw.on(0, -8, 0.66), { kind: 'wide' }),
  },
  chick: {
    colour: '#FFD84F',
    behind: draw =>
      draw(path('M-14 -64Q-38 -98 -12 -92Q0 -120 12 -92Q38 -98 14 -64Z', '#FFD84F')) +
      ears(draw, 68, 70, 18, path(LEAF_EAR, '#FFC93C')),
    front: draw =>
      looking(draw, { mood: 'calm', mouthAt: false, iris: SKY }) +
      draw.small(path('M-11 14Q0 42 11 14Z', '#F2788F'), path('M-17 12Q0 -6 17 12Q0 24 -17 12Z', MANGO)),
  },
  lion: {
    colour: '#FFC25E',
    behind: draw =>
      draw(path(lobed(12, 92, 86, 0, -4), '#F2843A')) +
      ears(draw, 0, 52, -58, circle(0, 0, 20, '#FFC25E'), circle(0, 0, 10, CREAM)),
    marks: ellipse(0, 28, 34, 28, CREAM),
    front: draw => looking(draw, { mood: 'wink', nose: '#A3694B', iris: LEAF }),
    knotAt: 92,
  },
  elephant: {
    colour: '#8CCBF7',
    behind: draw => ears(draw, 12, 78, -14, ellipse(0, 0, 36, 50, '#7BBDF0'), ellipse(2, 2, 22, 35, BLUSH)),
    front: draw =>
      looking(draw, { mood: 'calm', mouthAt: false, iris: SKY, gap: 74 }) +
      mouth(draw.on(-12, 30, 0.36, 16), { kind: 'open' }) +
      draw.cut('M-60 8H90V90H-60Z', draw.small(path(limb([0, 0], [0, 62], [42, 40], 28, 19), '#8CCBF7'))),
  },
  cow: {
    colour: PAPER,
    behind: draw =>
      ears(draw, 14, 34, -66, path('M-11 6Q-12 -20 4 -30Q14 -16 11 6Z', BUTTER)) +
      ears(draw, 76, 68, -34, path(LEAF_EAR, '#B287F0'), ellipse(0, -14, 8, 15, BLUSH)),
    marks: path(lobed(5, 30, 26, 52, -54), '#B287F0') + circle(-78, 10, 20, '#B287F0') + ellipse(0, 42, 50, 34, BLUSH),
    front: draw =>
      face(draw.on(0, -14, 0.44), { mood: 'glad', mouthAt: 104, nostrils: [40, 82, '#D9448F'], lashes: true }),
  },
  mouse: {
    colour: '#C7A8F0',
    behind: draw => ears(draw, 0, 62, -62, circle(0, 0, 40, '#C7A8F0'), circle(0, 0, 26, BLUSH)),
    marks: ellipse(0, 34, 36, 30, '#EEE3FC'),
    front: draw =>
      looking(draw, { mood: 'laughing', nose: PINK, teeth: true }) +
      draw.flat(stroke(pair('M66 16L92 10M64 28L90 33'), INK, 2.5)),
  },
  ladybird: {
    colour: '#F6647C',
    behind: draw =>
      both(side => draw.cord(`M${side * 18} -66Q${side * 20} -92 ${side * 38} -98`, '#6F5A8C', 3)) +
      draw.small(mirrored(circle(40, -98, 9, '#6F5A8C'))),
    marks:
      mirrored(circle(26, -56, 13, '#6F5A8C'), circle(70, -26, 14, '#6F5A8C'), circle(74, 24, 9, '#6F5A8C')) +
      stroke('M0 -74V-30', '#6F5A8C', 4) +
      ellipse(0, 22, 58, 54, CREAM),
    front: draw => face(draw.on(0, 10, 0.37), { mood: 'giggle' }),
  },
};
const animal = (draw, { colour, behind = () => '', skin = SKIN, marks = '', front, knotAt = 74 }) =>
  trail(draw, 300, colour) +
  tied(draw.on(0, knotAt), colour, 'none') +
  behind(draw) +
  draw(path(skin, colour), marks, put(-8, 2, 1, 0, SHINE)) +
  front(draw);

// ---------- the burst, at a time from 0 to 1 ----------
const SCRAPS = [
  colour => rect(-10, -7, 20, 14, 3, colour),
  colour => motif(STAR, 0, 0, 30, colour),
  colour => circle(0, 0, 8, colour),
  colour => motif(HEART, 0, 0, 23, colour),
  colour => stroke('M-14 0L-5 -7L4 5L14 -3', colour, 6),
];
// The scraps fly apart, slow down, sink and dwindle. They have no line: there is nothing left to tap
function confetti(time) {
  const spread = 1 - 0.6 * (1 - time) ** 4,
    size = Math.min(1, 3 * (1.1 - time));
  const scrap = i => {
    const [x, y] = polar(106 * spread * ((i + 1) / 38) ** 0.42, i * 137.5),
      sunk = time ** 2 * (4 + dice(i) * 20),
      turn = i * 50 + time * (i % 2 ? 260 : -260);
    return put(x, y + sunk, size, turn, SCRAPS[Math.floor(dice(i + 0.5) * 5)](COLOURS[i % 6]));
  };
  const flash = put(0, 0, 1 + time * 1.6, 0, path(lobed(9, 62), '#fff'), burst(0, 0, 80));
  return put(...MIDDLE, 1, 0, time < 0.1 ? flash : '', times(38, scrap));
}

const pictures = frames('confetti_', 14, { ...FIELD, once: true }, confetti);
for (const [name, looks] of Object.entries(ANIMALS)) pictures[name] = { svg: animal(pen(...MIDDLE), looks), ...FIELD };

module.exports = { pictures };
