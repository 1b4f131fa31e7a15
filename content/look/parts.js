// The interface: words, signs, buttons, boards, controls, paint buckets.
const {
  INK,
  PAPER,
  EMPTY,
  CANDY,
  WOOD,
  mix,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  group,
  faint,
  unlined,
  ink,
  ground,
  pic,
} = require('../../tools/contentkit/drawing/recipes');

// ---------- words, digits and signs: white, with the ink line behind them ----------
function word(text, x, y, size, { fill = '#FFFFFF', line = size * 0.2 } = {}) {
  const at = (dy, colour, width) =>
    `<text x="${x}" y="${y + dy}" fill="${colour}" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" ` +
    `text-anchor="middle" font-family="Nunito" font-weight="900" font-size="${size}">${text}</text>`;
  return at(size * 0.07, INK, line) + at(0, INK, line) + at(0, fill, 0);
}

const SIGNS = {
  // strokes in a field of 100 x 100; a closed one is filled
  back: 'M56 24 30 50 56 76M32 50H74',
  next: 'M44 24 70 50 44 76M68 50H26',
  play: 'M37 25 75 50 37 75Z',
  again: 'M54 29A25 25 0 1 0 77 54M53 14 69 29 53 44',
  home: 'M22 50 50 25 78 50M32 48V74H68V48',
  yes: 'M24 52 42 70 76 32',
  no: 'M30 30 70 70M70 30 30 70',
};
function sign(name, x, y, size, { fill = '#FFFFFF', lip = 4 } = {}) {
  const k = size / 100,
    d = SIGNS[name];
  const at = (dy, colour, width) =>
    group(
      `translate(${x - size / 2} ${y - size / 2 + dy}) scale(${k})`,
      d.endsWith('Z') ? path(d, colour) : '',
      stroke(d, colour, width),
    );
  return at(lip, INK, 27) + at(0, INK, 27) + at(0, fill, 14);
}

// ---------- the candy button; icon(x, y, size) draws what is on it ----------
const signed = name => (x, y, size) => sign(name, x, y, size * 0.8);
const drawn =
  (name, share = 0.7, options) =>
  (x, y, size) =>
    pic(name, x, y, size * share, { line: 4, inner: 2, ...options });
const TOOLS = {
  // on a button, what is dark in a drawing becomes light
  wand: drawn('magic-wand', 0.72, { tint: { '#433b6b': '#FF7DB8' } }),
  camera: drawn('camera', 0.7, { tint: { '#533566': '#FFC93C', '#321b41': PAPER, '#433b6b': '#3FA9F0' } }),
  lens: drawn('magnifying-glass-tilted-left', 0.66, { tint: { '#00a6ed': '#E3F5FE', '#533566': '#FF9640' } }),
};

function button(x, y, w, h, colour, icon, { state = 'rest', r = Math.min(w, h) * 0.28 } = {}) {
  const off = state === 'off',
    sunk = state === 'pressed' ? 8 : 0;
  const [face, lip, light] = CANDY[off ? 'off' : colour];
  const top = y + 5 + sunk,
    faceHeight = h - 18,
    inner = r - 3,
    right = x + w - 5;
  const sheen =
    `M${x + 5} ${top + faceHeight * 0.48}V${top + inner}a${inner} ${inner} 0 0 1 ${inner} ${-inner}H${right - inner}` +
    `a${inner} ${inner} 0 0 1 ${inner} ${inner}V${top + faceHeight * 0.4}Q${x + w / 2} ${top + faceHeight * 0.57} ${x + 5} ${top + faceHeight * 0.48}Z`;
  return (
    (sunk ? '' : faint(off ? 0.08 : 0.2, rect(x + 2, y + 8, w, h, r, INK))) +
    `<rect x="${x + 2.5}" y="${y + 2.5 + sunk}" width="${w - 5}" height="${h - 5 - sunk}" rx="${r}" fill="${lip}" stroke="${off ? '#8A739E' : INK}" stroke-width="5"/>` +
    rect(x + 5, top, w - 10, faceHeight, inner, sunk ? mix(face, lip, 0.25) : face) +
    faint(sunk ? 0.35 : 0.75, path(sheen, light)) +
    (state === 'rest'
      ? faint(0.85, stroke(`M${x + 15} ${y + r + 4}Q${x + 16} ${y + 15} ${x + r + 4} ${y + 14}`, '#fff', 7))
      : '') +
    faint(off ? 0.4 : 1, icon(x + w / 2, top + faceHeight / 2 + 1, Math.min(w, h - 11)))
  );
}

// ---------- boards ----------
function board(x, y, w, h, { r = 44, rim = 22 } = {}) {
  // a wooden frame round a sheet of paper: popups, lists, prices
  return (
    faint(0.25, rect(x + 4, y + 16, w, h, r, INK)) +
    ink(rect(x, y, w, h, r, WOOD.face), { line: 6, inner: 0 }) +
    rect(x + rim - 3, y + rim - 3, w - 2 * rim + 6, h - 2 * rim + 2, r - rim * 0.5, WOOD.edge) +
    rect(x + rim + 2, y + rim + 2, w - 2 * rim - 4, h - 2 * rim - 8, r - rim * 0.7, PAPER)
  );
}
function plank(x, y, w, h, { r = 34, grain = true } = {}) {
  // bare wood: shelves, end pieces, name signs
  const line = (from, at, length) => stroke(`M${x + w * from} ${y + h * at}h${w * length}`, WOOD.edge, 4);
  return (
    faint(0.2, rect(x - 2, y + 12, w, h, r, INK)) +
    ink(rect(x, y, w, h, r, WOOD.face), { line: 6, inner: 0 }) +
    (grain ? faint(0.5, line(0.1, 0.36, 0.2), line(0.5, 0.3, 0.28), line(0.3, 0.66, 0.34), line(0.8, 0.7, 0.12)) : '')
  );
}

const sheetOnLine = (
  peg, // 222 x 250: paper under a peg; a picture of 192 x 192 lies in its middle
) =>
  faint(0.18, rect(9, 27, 209, 221, 20, INK)) +
  ink(rect(7, 17, 208, 217, 20, PAPER), { inner: 0, form: false }) +
  rect(12, 26, 198, 198, 12, '#CFC4DE') +
  ink(path('M99 5H123L120 30H102Z', peg), { line: 3, inner: 0 });
// 768 x 44: it sags between the edges of the screen and the first peg
function washingLine() {
  const way = 'M-10 10Q64 38 138 38T384 38T630 38T780 10';
  return stroke(way, INK, 12) + stroke(way, WOOD.face, 5);
}

// ---------- counters and controls ----------
const STAR =
  'M0 -48C5 -48 8 -43 14 -31C20 -18 20 -18 34 -16C47 -14 52 -12 52 -7C52 -3 48 1 39 10C29 20 29 20 31 33C33 46 33 50 29 53C25 56 20 53 8 47' +
  'C0 43 0 43 -8 47C-20 53 -25 56 -29 53C-33 50 -33 46 -31 33C-29 20 -29 20 -39 10C-48 1 -52 -3 -52 -7C-52 -12 -47 -14 -34 -16C-20 -18 -20 -18 -14 -31C-8 -43 -5 -48 0 -48Z';
const HEART =
  'M0 44C-10 44 -48 14 -48 -14C-48 -32 -36 -42 -23 -42C-12 -42 -4 -36 0 -28C4 -36 12 -42 23 -42C36 -42 48 -32 48 -14C48 14 10 44 0 44Z';
const gloss = d => faint(0.85, stroke(d, '#fff', 8));
const star = (x, y, size, full = true, options = {}) =>
  ink(path(STAR, options.fill || (full ? CANDY.sun[0] : EMPTY)) + gloss('M-31 -7Q-29 -9 -22 -10'), {
    x,
    y,
    scale: size / 100,
    inner: 0,
    ...options,
  });
const heart = (x, y, size, full = true, options = {}) =>
  ink(path(HEART, full ? '#F2516C' : EMPTY) + gloss('M-31 -16Q-29 -28 -20 -29'), {
    x,
    y,
    scale: size / 100,
    inner: 0,
    ...options,
  });

function coin(x, y, size, count) {
  const rim = ink(circle(x, y, size / 2 - 5, CANDY.sun[0]), { inner: 0 });
  const middle = circle(x, y, size * 0.375, CANDY.sun[1]) + circle(x, y, size * 0.345, '#F5BA36');
  const small = { line: 3, form: false, fill: CANDY.sun[2] };
  return (
    rim +
    middle +
    (count === undefined
      ? star(x, y - 1, size * 0.48, true, small)
      : star(x, y - size * 0.17, size * 0.3, true, small) + word(count, x, y + size * 0.27, size * 0.33))
  );
}
function wheel(x, y, size) {
  // of fortune: whoever turns it wins something
  const r = size / 2 - 4,
    colours = ['#F2516C', '#FFC93C', '#3FA9F0', '#9B6FE0', '#5DC263', '#FF9640'];
  const slice = (colour, i) => {
    const at = turn => `${x + r * 0.84 * Math.sin(turn)} ${y - r * 0.84 * Math.cos(turn)}`,
      turn = (i * Math.PI) / 3;
    return path(`M${x} ${y}L${at(turn)}A${r * 0.84} ${r * 0.84} 0 0 1 ${at(turn + Math.PI / 3)}Z`, colour);
  };
  return (
    ink(circle(x, y, r, CANDY.sun[0]), { inner: 0 }) +
    colours.map(slice).join('') +
    stroke(
      colours
        .map(
          (_, i) =>
            `M${x} ${y}L${x + r * 0.84 * Math.sin((i * Math.PI) / 3)} ${y - r * 0.84 * Math.cos((i * Math.PI) / 3)}`,
        )
        .join(''),
      INK,
      Math.max(size / 60, 1.5),
    ) +
    circle(x, y, r * 0.22, INK) +
    circle(x, y, r * 0.15, PAPER)
  );
}
const clapper = (x, y, size, stripes) =>
  pic('clapper-board', x, y, size, {
    line: 4,
    inner: 2,
    tint: { '#a4aeeb': stripes, '#433b6b': '#6E45B2', '#321b41': '#6E45B2', '#533566': '#A071E6' },
  });
// Red, so that it shows on every button but the red ones
const GIFT =
  rect(-38, -14, 76, 58, 8, '#F2516C') +
  rect(-9, -14, 18, 58, 0, '#FFD95C') +
  rect(-46, -26, 92, 22, 8, '#F2516C') +
  rect(-9, -26, 18, 22, 0, '#FFD95C') +
  path('M0 -26C-10 -48 -40 -56 -40 -38C-40 -26 -16 -24 0 -26C16 -24 40 -26 40 -38C40 -56 10 -48 0 -26Z', '#FFD95C');
const gift = (x, y, size) => ink(GIFT, { x, y: y + size * 0.05, scale: size / 100, line: 4, inner: 2 });

// ---------- what a video pays for ----------
// `draw` gets a function that puts the video's sign on the picture: film(x, y, size), and behind these the place of its
// play sign, if it has one. On a computer, which has no videos, a second picture takes the place of the first: there a
// present lies where the sign was, or it is drawn by itself.
const film = (x, y, size, ...play) => clapper(x, y, size) + (play.length ? sign('play', ...play) : '');
const present = (x, y, size, playX = x) => gift((x + playX) / 2, y, size);
const forVideo = (name, draw, withPresent = draw(present)) => ({
  [name]: draw(film),
  ['without_videos/' + name]: withPresent,
});
const track = (x, y, w, h) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${h / 2}" fill="${PAPER}" stroke="${INK}" stroke-width="5"/>`;
const filling = (x, y, w, h, colour) =>
  rect(x, y, w, h, h / 2, CANDY[colour][0]) +
  faint(0.6, stroke(`M${x + h * 0.5} ${y + h * 0.3}h${w - h}`, '#fff', h * 0.18));
const knob = (x, y, r, fill = PAPER) =>
  faint(0.25, circle(x + 1, y + 8, r, INK)) + ink(circle(x, y, r, fill), { inner: 0 });
const dots = (x, y, pages, page) =>
  Array.from({ length: pages }, (_, i) => {
    const here = i === page,
      cx = x + (i - (pages - 1) / 2) * 44;
    return circle(cx, y, here ? 16 : 12, INK) + circle(cx, y, here ? 11 : 8, here ? CANDY.mango[0] : PAPER);
  }).join('');
const badge = (x, y, count) =>
  ink(circle(x, y, 22, '#F2516C'), { line: 4, inner: 0 }) + word(count, x, y + 11, 30, { line: 0 });

// ---------- paint ----------
// Stands on (x, y); 170 high on the canvas. The chosen one is lifted, and its shadow stays on the shelf
const BRUSH = path('M-7 0L-9 -52Q0 -60 9 -52L7 0Z', '#F2516C') + path('M-9 0H9V26H-9Z', '#D8CFE4'),
  TIP = 'M-11 24H11Q14 38 8 46H-8Q-14 38 -11 24Z';
const dipped = (x, up, scale) => ({ x: x - 2 * scale, y: up - 175 * scale, turn: 14, scale, line: 4, inner: 2 }); // a brush in the bucket
function bucket(x, y, height, colour, { label, brush, lift = 0, shadow = true, tin = colour } = {}) {
  const scale = height / 170,
    light = mix(colour, '#FFFFFF', 0.45),
    up = y - lift - 7 * scale;
  const handle = 'M-51 -112Q-34 -44 16 -58Q46 -68 50 -112';
  return (
    (shadow ? ground(x, y, (lift ? 96 : 112) * scale, 0.3) : '') +
    ink(
      path('M-53 -128L-43 -10Q-42 0 -33 2Q0 8 33 2Q42 0 43 -10L53 -128Z', tin) +
        ellipse(0, -134, 58, 17, '#F3EEF9') +
        ellipse(0, -134, 46, 11, light) + // rim and paint
        path('M14 -126L39 -130L38 -92A8 8 0 0 1 22 -92V-104A5 5 0 0 0 13 -104Z', light) + // a drip, and no line where it leaves the paint
        unlined(path('M16 -133L37 -135L36.5 -122L16.5 -118Z', light)),
      { x, y: up, scale },
    ) +
    group(
      `translate(${x} ${up}) scale(${scale})`,
      stroke(handle, INK, 13),
      stroke(handle, '#F3EEF9', 5),
      label ? word(label, 0, -6, 46) : '',
    ) +
    (brush ? ink(BRUSH + path(TIP, colour), dipped(x, up, scale)) : '')
  );
}
// a pencil pointing up from (0, 0): spines of the guide, posts of the colouring house
function pencil(colour, length, width, pattern) {
  const w = width / 2,
    top = -length,
    cut = top + width * 1.1,
    barrel = `M${-w} 0V${top + width}H${w}V0Z`;
  return (
    path(barrel, colour) +
    (pattern ? path(barrel, pattern) : '') +
    path(
      `M${-w} ${cut}L0 ${top - width * 0.3}L${w} ${cut}Q${w / 2} ${cut - width * 0.3} 0 ${cut}Q${-w / 2} ${cut - width * 0.3} ${-w} ${cut}Z`,
      '#FFE3BD',
    ) +
    path(`M${-width * 0.2} ${top + width * 0.3}L0 ${top - width * 0.3}L${width * 0.2} ${top + width * 0.3}Z`, colour)
  );
}

module.exports = {
  STAR,
  HEART,
  word,
  sign,
  signed,
  TOOLS,
  button,
  board,
  plank,
  sheetOnLine,
  washingLine,
  star,
  heart,
  coin,
  clapper,
  gift,
  forVideo,
  wheel,
  track,
  filling,
  knob,
  dots,
  badge,
  BRUSH,
  TIP,
  dipped,
  bucket,
  pencil,
};
