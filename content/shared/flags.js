// The languages' flags, as little pictures a child could have painted: rounded, inked, in our own colours.
const { INK, PAPER, CANDY, path, circle, rect, stroke, ink, faint } = require('../../tools/contentkit/drawing/recipes');

const W = 144,
  H = 104,
  X = 8,
  Y = 6; // the cloth lies at (X, Y) in a field of 160 x 120
const RED = CANDY.cherry[0],
  BLUE = '#3D78D8',
  YELLOW = CANDY.sun[0],
  GREEN = '#3F9E52';

const rows = (...colours) =>
  colours.map((colour, i) => rect(X, Y + (i * H) / colours.length, W, H / colours.length + 1, 0, colour)).join('');
const columns = (...colours) =>
  colours.map((colour, i) => rect(X + (i * W) / colours.length, Y, W / colours.length + 1, H, 0, colour)).join('');

const MOTIFS = {
  en:
    rows(BLUE) +
    stroke(`M${X} ${Y}L${X + W} ${Y + H}M${X + W} ${Y}L${X} ${Y + H}`, PAPER, 22) +
    stroke(`M${X} ${Y}L${X + W} ${Y + H}M${X + W} ${Y}L${X} ${Y + H}`, RED, 8) +
    stroke(`M${X + W / 2} ${Y}V${Y + H}M${X} ${Y + H / 2}H${X + W}`, PAPER, 34) +
    stroke(`M${X + W / 2} ${Y}V${Y + H}M${X} ${Y + H / 2}H${X + W}`, RED, 20),
  de: rows(INK, RED, YELLOW),
  es:
    rows(RED, YELLOW, YELLOW, RED) +
    circle(X + W * 0.32, Y + H / 2, 13, RED) +
    circle(X + W * 0.32, Y + H / 2, 6, YELLOW),
  fr: columns(BLUE, PAPER, RED),
  nl: rows(RED, PAPER, BLUE),
  // as in Brazil
  pt:
    rows(GREEN) +
    path(
      `M${X + W / 2} ${Y + 9}L${X + W - 14} ${Y + H / 2}L${X + W / 2} ${Y + H - 9}L${X + 14} ${Y + H / 2}Z`,
      YELLOW,
    ) +
    circle(X + W / 2, Y + H / 2, 24, BLUE) +
    stroke(`M${X + W / 2 - 19} ${Y + H / 2 - 4}q20 -7 38 10`, PAPER, 6),
  ru: rows(PAPER, BLUE, RED),
};

for (const [language, motif] of Object.entries(MOTIFS)) {
  const cloth = fill => rect(X, Y, W, H, 26, fill),
    id = 'cloth_' + language;
  exports[language] = {
    svg:
      faint(0.22, rect(X + 1, Y + 9, W, H, 28, INK)) +
      ink(cloth(PAPER), { inner: 0, form: false }) +
      `<clipPath id="${id}">${cloth('#000')}</clipPath><g clip-path="url(#${id})">${motif}` +
      faint(0.22, rect(X, Y, W, H * 0.42, 0, '#fff')) +
      '</g>' +
      faint(0.85, stroke(`M${X + 12} ${Y + 28}Q${X + 13} ${Y + 13} ${X + 28} ${Y + 12}`, '#fff', 6)),
    w: W + 16,
    h: H + 20,
  };
}
