// The pen that all games are drawn with, and the shapes and marks that go with it.
//
//   const draw = pen(384, 640, 1.2, -8);                        a place, a scale, a turn
//   draw(circle(0, 0, 60, SKY), motif(STAR, 0, 0, 50, PAPER))   an inked ball with a star on it
//   draw.on(0, -90, 0.5).small(…)                               something that sits on the ball
const { createHash } = require('crypto');
const {
  INK,
  mix,
  path,
  circle,
  stroke,
  group,
  faint,
  unlined,
  ink,
} = require('../../tools/contentkit/drawing/recipes');
const { MARGIN } = require('./places');

const CHERRY = '#F2516C',
  PINK = '#FF7DB8',
  BLUSH = '#FFC2DC',
  MANGO = '#FF9640',
  BUTTER = '#FFE27A',
  LEAF = '#5DC263',
  MINT = '#2CC0B4',
  SKY = '#3FA9F0',
  ICE = '#BFE6FB',
  GRAPE = '#9B6FE0',
  CREAM = '#FFF4DF';
const darker = colour => mix(colour, INK, 0.2);
const lighter = colour => mix(colour, '#fff', 0.45);
// The field of a background: the stage and its margin
const [LEFT, TOP, RIGHT, BOTTOM] = [-MARGIN, -MARGIN, 768 + MARGIN, 1280 + MARGIN];
const [WIDE, HIGH] = [RIGHT - LEFT, BOTTOM - TOP];
// Shapes on that field, as kit.picture takes them
const backdrop = svg => ({ svg, x: LEFT, y: TOP, w: WIDE, h: HIGH, jpg: true });

// ---------- the pen ----------
// It draws in the units of one thing. However that is scaled, turned or flipped, the light stays at the upper left
// and the line is 5 wide, down to 3 for what is drawn small. scale may be [across, down].
function pen(x = 0, y = 0, scale = 1, turn = 0, flip = false, outer = { at: '', size: 1, weight: 1 }) {
  const [across, down = across] = [].concat(scale),
    at = `${outer.at} translate(${x} ${y}) rotate(${turn}) scale(${flip ? -across : across} ${down})`,
    size = outer.size * Math.sqrt(across * down),
    weight = Math.min(size, outer.weight), // a hat has no thicker line than its head
    line = Math.min(5, 2.5 + 3.6 * weight),
    hand = { at, scale: size, line, form: weight > 0.27 };
  // One piece. Its marks (stripes, patches, a shadow) are cut to its outline and get no line
  const draw = (outline, ...marks) =>
    ink(outline + (marks.length ? within(outline, ...marks) : ''), { ...hand, inner: 0 });
  return Object.assign(draw, {
    size,
    // One piece with thin lines between its colours
    lined: (...shapes) => ink(shapes.join(''), { ...hand, inner: 2 }),
    // The same for buttons, bows and beads: a finer line and no shade
    small: (...shapes) => ink(shapes.join(''), { ...hand, line: line * 0.75, inner: 1.8, form: false }),
    // Paint without a line
    flat: (...shapes) => group(at, ...shapes),
    // A rope, a rod, a wire
    cord: (d, colour, width) => group(at, stroke(d, INK, width + (1.4 * line) / size), stroke(d, colour, width)),
    // Of what is already drawn, only that within the outline
    cut: (d, ...drawn) => within(`<path transform="${at}" d="${d}"/>`, ...drawn),
    // The pen for something that sits on this thing and moves with it
    on: (dx, dy, k, tilt, mirror) => pen(dx, dy, k, tilt, mirror, { at, size, weight }),
  });
}

// ---------- again and again ----------
// draw(0), draw(1), …
const times = (count, draw) => Array.from({ length: count }, (_, i) => draw(i)).join('');
// draw(value, number) for from, from + step, … up to `to`
const steps = (from, to, step, draw) => times(Math.floor((to - from) / step) + 1, i => draw(from + i * step, i));
// One drawing for each row of a table
const each = (rows, draw) => rows.map(row => draw(...[].concat(row))).join('');
// Left, then right
const both = draw => draw(-1) + draw(1);
// Shapes and their mirror image
const mirrored = (...half) => half.join('') + group('scale(-1 1)', ...half);

// ---------- outlines: each gives the `d` of a path ----------
const polar = (r, degrees) => [r * Math.cos((degrees * Math.PI) / 180), r * Math.sin((degrees * Math.PI) / 180)];
// These four take paths of M, L, Q, C and Z alone, each point written 'x y'
const moved = (d, move) =>
  d.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x, y) =>
    move(+x, +y)
      .map(v => +v.toFixed(1))
      .join(' '),
  );
const flipped = d => moved(d, (x, y) => [-x, y]);
const pair = d => d + flipped(d);
// The whole outline from its right half, which begins and ends at x = 0
function whole(half) {
  const parts = half
    .match(/[MLQC][^MLQC]*/g)
    .map(part => ({ kind: part[0], points: part.match(/-?[\d.]+ -?[\d.]+/g) }));
  const back = parts
    .slice(1)
    .map(({ kind, points }, i) => kind + [...points.slice(0, -1).reverse(), parts[i].points.at(-1)].join(' '));
  return half + flipped(back.reverse().join('')) + 'Z';
}
// A soft curve through points
function curve(points, closed) {
  const n = points.length,
    at = i => points[closed ? (i + n) % n : Math.max(0, Math.min(n - 1, i))];
  const handle = (i, way) => [0, 1].map(axis => at(i)[axis] + (way * (at(i + 1)[axis] - at(i - 1)[axis])) / 6);
  return (
    `M${at(0)}` +
    times(closed ? n : n - 1, i => `C${handle(i, 1)} ${handle(i + 1, -1)} ${at(i + 1)}`) +
    (closed ? 'Z' : '')
  );
}
// A round outline whose distance from the middle follows the list: puddles, splashes, burrs
const blob = (radii, squash = 1) =>
  curve(
    radii.map((r, i) => {
      const angle = (i * 2 * Math.PI) / radii.length;
      return [r * Math.sin(angle), -r * squash * Math.cos(angle)];
    }),
    true,
  );
// A bent arm, leg or tail with round ends: from a point, pulled towards the second, to the third
function limb(from, bend, to, first, last = first) {
  const side = way =>
    Array.from({ length: 7 }, (_, i) => {
      const t = i / 6,
        half = (way * (first + (last - first) * t)) / 2;
      const [x, y] = [0, 1].map(k => (1 - t) ** 2 * from[k] + 2 * t * (1 - t) * bend[k] + t * t * to[k]);
      const [dx, dy] = [0, 1].map(k => (1 - t) * (bend[k] - from[k]) + t * (to[k] - bend[k]));
      return [x - (dy * half) / Math.hypot(dx, dy), y + (dx * half) / Math.hypot(dx, dy)];
    });
  const [out, back] = [side(1), side(-1).reverse()];
  return `${curve(out)}A1 1 0 0 0 ${curve(back).slice(1)}A1 1 0 0 0 ${out[0]}Z`;
}
// An oval of round lobes: wool, curls, frills, bushes
function lobed(count, rx, ry = rx, x = 0, y = 0) {
  const at = i => [x + rx * Math.sin((i * 2 * Math.PI) / count), y - ry * Math.cos((i * 2 * Math.PI) / count)];
  const lobe = i => {
    const r = 0.57 * Math.hypot(at(i)[0] - at(i - 1)[0], at(i)[1] - at(i - 1)[1]);
    return `A${r} ${r} 0 0 1 ${at(i).join(' ')}`;
  };
  return `M${at(0.5).join(' ')}${steps(1.5, count + 0.5, 1, lobe)}Z`;
}

// ---------- flat shapes and marks ----------
// The same shape always gets the same id
const nameOf = text => 'n' + createHash('md5').update(text).digest('hex').slice(0, 8);
// Shapes at a place
const put = (x, y, scale, turn, ...shapes) => group(`translate(${x} ${y}) rotate(${turn}) scale(${scale})`, ...shapes);
// Shows only what lies within the shape
const within = (shape, ...inside) =>
  `<clipPath id="${nameOf(shape)}">${shape}</clipPath><g clip-path="url(#${nameOf(shape)})">${inside.join('')}</g>`;
// A shape with marks, for scenery or as one of several in a piece
const marked = (d, fill, ...marks) => path(d, fill) + within(path(d, INK), unlined(marks.join('')));
const puff = (x, y, rx, ry, count, fill) => path(lobed(count, rx, ry, x, y), fill);
// An outline of 100 units, such as STAR or HEART, at any size
const motif = (d, x, y, size, fill, turn = 0) =>
  `<path d="${d}" transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 100})" fill="${fill}"/>`;
// A star of four rays
const TWINKLE = 'M0 -10Q2 -2 10 0Q2 2 0 10Q-2 2 -10 0Q-2 -2 0 -10Z';
const twinkle = (x, y, r, fill = '#fff') => put(x, y, r / 10, 0, path(TWINKLE, fill), stroke(TWINKLE, fill, 1));
// A stroke of light, for the upper left of anything smooth
const gleam = (d, width = 6, opacity = 0.75) => faint(opacity, stroke(d, '#fff', width));
// The shadow of one piece on the next; give it shapes in INK
const shadowed = (...shapes) => faint(0.12, ...shapes);
// What is too fine for a colouring page
const fine = (...shapes) => faint(1, ...shapes);
// A seam
const stitched = (d, colour, width = 4) =>
  stroke(d, colour, width).replace('/>', ` stroke-dasharray="${width * 2} ${width * 2.6}"/>`);
// Mud, sauce, jam
const splat = (x, y, size, fill, turn = 0) =>
  motif(
    'M-48 4C-56 -22 -30 -30 -14 -26C0 -24 4 -42 24 -38C44 -32 30 -14 42 -4C60 14 40 32 20 26' +
      'C4 22 2 40 -16 36C-30 32 -24 22 -36 18Q-46 14 -48 4Z',
    x,
    y,
    size,
    fill,
    turn,
  ) +
  circle(x + size * 0.56, y - size * 0.34, size * 0.08, fill) +
  circle(x - size * 0.5, y + size * 0.36, size * 0.06, fill);
// Dots spread evenly over a disc, as the seeds of a sunflower are
const specks = (count, r, size, fill) =>
  times(count, i => circle(...polar(r * Math.sqrt((i + 0.5) / count), i * 137.5), size * (1 - (i % 3) * 0.2), fill));

// ---------- foam, and what shows movement ----------
// A heap of bubbles [x, y, r]. Its line is of its own colour, so that it stays lighter than wool or cloth
function foam(bubbles, main = '#3FA9F0') {
  const ball = ([x, y, r]) =>
    circle(x, y, r, mix(main, '#fff', 0.7)) +
    circle(x - r * 0.09, y - r * 0.12, r * 0.84, mix(main, '#fff', 0.9)) +
    circle(x - r * 0.36, y - r * 0.4, r * 0.2, '#fff');
  return (
    bubbles.map(([x, y, r]) => circle(x, y, r + 3.5, mix(mix(main, INK, 0.25), '#fff', 0.2))).join('') +
    bubbles.map(ball).join('')
  );
}
// One bubble in the air
const soapBubble = (x, y, r, main = '#3FA9F0') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="#fff" fill-opacity=".5" ` +
  `stroke="${mix(main, '#fff', 0.35)}" stroke-width="3.5"/>` +
  stroke(
    `M${x - r * 0.6} ${y - r * 0.1}Q${x - r * 0.55} ${y - r * 0.55} ${x - r * 0.1} ${y - r * 0.6}`,
    '#fff',
    r * 0.2,
  ) +
  faint(
    0.5,
    stroke(
      `M${x + r * 0.68} ${y + r * 0.15}Q${x + r * 0.6} ${y + r * 0.6} ${x + r * 0.15} ${y + r * 0.68}`,
      '#FF7DB8',
      r * 0.13,
    ),
  );
// The way something came, in dots
const dotted = d =>
  `<path d="${d}" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" stroke-dasharray="0 24"/>`;
// Rays round a tap or a catch
const burst = (x, y, r, colour = '#fff') =>
  times(10, i => put(x, y, 1, i * 36 + 14, stroke(`M0 ${-r}v${i % 2 ? -12 : -24}`, colour, 8)));
// A puff of dust or snow
const dust = (x, y, scale, shade) =>
  put(x, y, scale, x, marked(lobed(6, 17), shade, put(-2, -3, 0.95, 0, path(lobed(6, 17), '#fff'))));

// Plain digits on paper
const printed = (text, x, y, size) =>
  `<text x="${x}" y="${y}" text-anchor="middle" font-family="Nunito" font-weight="900" ` +
  `font-size="${size}" fill="${INK}">${text}</text>`;

// prettier-ignore
module.exports = {
  CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, CREAM, darker, lighter,
  LEFT, TOP, RIGHT, BOTTOM, WIDE, HIGH, backdrop,
  pen, times, steps, each, both, mirrored,
  polar, moved, pair, whole, curve, blob, limb, lobed,
  nameOf, put, within, marked, puff, motif, twinkle, gleam, shadowed, fine, stitched, splat, specks,
  foam, soapBubble, dotted, burst, dust, printed,
};
