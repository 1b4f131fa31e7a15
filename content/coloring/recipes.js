// The canvas: the land behind it, the frame around it, and what flies up when an area is filled.
const { INK, PAPER, CANDY, circle, faint, ink } = require('../../tools/contentkit/drawing/recipes');
const { star } = require('../look/parts');
const { MARGIN, meadow, tuft, bloom, RAINBOW, pie } = require('../look/places');

module.exports = kit => {
  // Larger than the screen on every side: tall phones and tablets show more of it
  kit.picture('global/backgrounds/coloring_bg', {
    svg: land(),
    x: -MARGIN,
    y: -MARGIN,
    w: 768 + 2 * MARGIN,
    h: 1280 + 2 * MARGIN,
  });
  kit.picture('global/backgrounds/transparent_window', { svg: frame(), w: OUTSIDE, h: OUTSIDE + SHADOW });
  kit.atlas('global/spritesheets/coloring_saving', { loading_01: { svg: paintWheel(90, 90, 84), w: 180, h: 180 } });

  const burst = {
    max: 40,
    life: 0.6,
    lifeVary: 0.2,
    rate: 160,
    from: { width: 16, height: 16 },
    launch: { angleVary: 180, speed: 130, speedVary: 50 },
    pull: { y: 220 },
  };
  kit.particles('global/particles/fill_drops', {
    ...burst,
    picture: { svg: ink(circle(16, 16, 12, '#FFFFFF'), { line: 3, inner: 0, form: false }), w: 32, h: 32 },
    size: { start: 16, startVary: 6, end: 4 },
    color: { start: CANDY.sky[2], end: CANDY.grape[2], endAlpha: 0 },
  });
  kit.particles('global/particles/fill_stars', {
    ...burst,
    picture: { svg: star(24, 24, 40, true, { line: 3 }), w: 48, h: 48 },
    size: { start: 24, startVary: 8, end: 8 },
    turn: { startVary: 90, endVary: 180 },
    color: { start: '#FFFFFF', end: '#FFFFFF', endAlpha: 0 },
  });
};

function land() {
  const flowers = [
    [60, 1020, '#FF7DB8'],
    [690, 1010, '#FFC93C'],
    [-70, 1060, '#FFC93C'],
    [850, 1040, '#9B6FE0'],
  ];
  return (
    meadow(820) +
    flowers.map(flower => bloom(...flower)).join('') +
    tuft(120, 1046) +
    tuft(300, 1010, 0.8) +
    tuft(610, 1040, 1.2) +
    tuft(-110, 1010) +
    tuft(880, 1090)
  );
}

// ---------- the frame: its inner edge lies on the sheet's, the picture's corner 15 further out ----------
const SHEET = 750,
  SIDE = 15,
  SHADOW = 10,
  OUTSIDE = SHEET + 2 * SIDE;
const rounded = (inset, r, dy = 0) => {
  // as a path, so that a smaller one inside becomes a hole
  const size = OUTSIDE - 2 * inset,
    straight = size - 2 * r,
    arc = (dx, y) => `a${r} ${r} 0 0 1 ${dx} ${y}`;
  return `M${inset + r} ${inset + dy}h${straight}${arc(r, r)}v${straight}${arc(-r, r)}h${-straight}${arc(-r, -r)}v${-straight}${arc(r, -r)}Z`;
};
const ring = (outer, inner, fill) => `<path fill-rule="evenodd" d="${outer}${inner}" fill="${fill}"/>`;
const frame = () =>
  faint(0.2, ring(rounded(2, 24, SHADOW), rounded(SIDE, 8), INK)) +
  ring(rounded(0, 26), rounded(SIDE, 8), INK) +
  ring(rounded(4, 22), rounded(SIDE - 2, 9), 'url(#silver)') +
  ring(rounded(SIDE - 2, 9), rounded(SIDE, 8), '#7C88A6');

// ---------- while the painting is saved ----------
const paintWheel = (x, y, r) =>
  ink(circle(x, y, r, PAPER), { inner: 0 }) +
  pie(x, y, r - 12, RAINBOW) +
  ink(circle(x, y, r * 0.26, PAPER), { line: 3, inner: 0, form: false });
