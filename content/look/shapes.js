// Colours and small shapes that puzzles, stickers and numbered pictures share. A piece is a function of a pen; these give
// pieces, or shapes for them.
const { PAPER, path, circle, ellipse, rect, stroke, faint } = require('../../tools/contentkit/drawing/recipes');
const { BUTTER, MANGO, PINK, BLUSH, GRAPE, darker, lighter, times, both } = require('./pen');
const { mirrored, pair, whole, put, limb, lobed, blob, gleam } = require('./pen');
const { face } = require('./cast');

const SUN = '#FFC93C',
  BROWN = '#B97D55',
  BARK = '#8C5A48',
  TAN = '#F0C48D',
  LIME = '#93D957',
  LILAC = '#C7A8F0',
  SLATE = '#6E6385',
  SILVER = '#D8CFE4',
  CORAL = '#FF8FA0';

// A tail, a neck or a stalk along points [x, y, width]: bent round every second one
const strand = (fill, ...points) =>
  times((points.length - 1) / 2, i => {
    const [from, bend, to] = points.slice(2 * i);
    return path(limb(from, bend, to, from[2], to[2]), fill);
  });
// Round spots, given as x, y, r, x, y, r …
const spots = (fill, ...numbers) => times(numbers.length / 3, i => circle(...numbers.slice(3 * i, 3 * i + 3), fill));
// Anything at several places, given as x, y, scale, x, y, scale …
const dottedAbout = (thing, ...numbers) => times(numbers.length / 3, i => thing(...numbers.slice(3 * i, 3 * i + 3), i));
const mirror = piece => draw => piece(draw.on(0, 0, 1, 0, true));
const turned = (degrees, piece) => draw => piece(draw.on(0, 0, 1, degrees));

// ---------- friends of the open air ----------
const sun =
  (mood = 'glad') =>
  draw =>
    draw(times(10, i => put(0, 0, 1, i * 36, path('M-24 -70Q-10 -110 0 -114Q10 -110 24 -70Z', MANGO)))) +
    draw(circle(0, 0, 78, SUN), gleam('M-56 -26Q-46 -52 -22 -60', 8)) +
    face(draw.on(0, -8, 0.46), { mood, iris: MANGO });
const butterfly =
  (wing = PINK, spot = BUTTER) =>
  draw =>
    draw.cord(pair('M6 -70Q14 -100 32 -106'), GRAPE, 4) +
    draw(path(pair('M6 6C60 -6 96 30 78 70C54 96 10 70 6 6Z'), lighter(wing)), mirrored(circle(48, 48, 13, PAPER))) +
    draw(
      path(pair('M6 0C16 -70 84 -104 108 -64C122 -20 70 14 6 0Z'), wing),
      mirrored(spots(spot, 76, -50, 17, 48, -20, 8)),
    ) +
    draw(ellipse(0, 20, 15, 52, GRAPE)) +
    draw(circle(0, -44, 35, LILAC)) +
    face(draw.on(0, -48, 0.22), { mood: 'calm', gap: 62 });
// A little bird on the wing
const bird =
  (coat, belly = PAPER, mood = 'glad') =>
  draw =>
    draw(path('M50 10L126 -18Q130 4 112 12Q128 26 116 42L50 40Z', darker(coat))) +
    draw(path('M-30 -40Q-50 -90 -14 -112Q-10 -96 2 -96Q16 -70 0 -30Z', darker(coat))) +
    draw(path('M-86 -6C-86 -70 0 -76 26 -20Q44 4 76 8C70 86 -86 92 -86 -6Z', coat), ellipse(-30, 62, 60, 36, belly)) +
    draw(path('M14 20C6 -30 40 -90 96 -96Q102 -72 84 -60Q96 -40 74 -28Q76 10 14 20Z', lighter(coat))) +
    face(draw.on(-36, -10, 0.3), { mood, beak: SUN, gap: 64 });
const blossom = (draw, petal = PINK) => draw.small(path(lobed(5, 18), petal), circle(0, 0, 10, BUTTER));
// 200 wide
const fanShell = draw =>
  draw(rect(-36, 50, 72, 34, 12, BLUSH)) +
  draw(
    path(whole('M0 -100Q18 -104 24 -88Q44 -96 52 -74Q74 -78 78 -54Q102 -50 96 -22C92 20 50 56 0 70'), CORAL),
    stroke('M0 64V-90M-12 60L-48 -66M12 60L48 -66M-24 54L-84 -26M24 54L84 -26', BLUSH, 8),
  );
const wheel = (draw, hub = SUN) =>
  draw(circle(0, 0, 50, SLATE), gleam('M-38 -14Q-32 -32 -14 -39', 5, 0.4)) +
  draw.small(circle(0, 0, 27, PAPER), circle(0, 0, 14, hub));
const balloon = (draw, colour, string = 'M0 0V-110') =>
  draw.cord(string, PAPER, 3) +
  draw(
    path('M-9 -104L0 -116C-76 -140 -70 -250 0 -250C70 -250 76 -140 0 -116L9 -104Z', colour),
    gleam('M-36 -196Q-32 -222 -12 -230', 8),
  );

// ---------- pale scenery ----------
const puddle = (x, y, scale, fill, light = '#fff') =>
  put(
    x,
    y,
    scale,
    0,
    path(blob([150, 170, 200, 170, 140, 190, 210, 160], 0.26), fill),
    faint(0.5, stroke('M-110 -6h60M10 14h70M40 -16h30', light, 6)),
  );
const rainbow = (x, y, r) =>
  faint(
    0.55,
    ['#FFB9C4', '#FFD9A8', '#FFF3B8', '#C9EDBE', '#BFE0FB', '#D9C8F5']
      .map((colour, i) => stroke(`M${x - r + i * 22} ${y}a1 1 0 0 1 ${2 * (r - i * 22)} 0`, colour, 23))
      .join(''),
  );
// A row of far houses standing on y; heights from left to right
const skyline = (y, heights, fill, pane) =>
  heights
    .map((h, i) => {
      const [w, x] = [1000 / heights.length, -116 + (i * 1000) / heights.length],
        roof = i % 3 === 1 ? path(`M${x} ${y - h + 8}l${w / 2 - 3} -52l${w / 2 - 3} 52Z`, fill) : '';
      return (
        roof +
        rect(x, y - h, w - 6, h + 200, 12, fill) +
        times(Math.floor(h / 66), row =>
          both(side => rect(x + w / 2 - 15 + side * w * 0.2, y - h + 26 + row * 66, 24, 34, 8, pane)),
        )
      );
    })
    .join('');

// prettier-ignore
module.exports = {
  SUN, BROWN, BARK, TAN, LIME, LILAC, SLATE, SILVER, CORAL,
  strand, spots, dottedAbout, mirror, turned, sun, butterfly, bird, blossom, fanShell, wheel, balloon, puddle, rainbow, skyline,
};
