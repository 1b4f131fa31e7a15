// The panda drops presents on a snowy village, and one water balloon.
const { path, circle, ellipse, rect, stroke, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { backdrop, pen, times, each, put } = require('../../../look/pen');
const { wash, plane, peak, fir, cottage, snowfall, tintedCloud, disc } = require('../../../look/outdoors');
const { card, air, hill } = require('../../../menus/card');
const { pictures, helicopter } = require('./helicopter');
const things = require('./things');

const FOLDER = 'global/games/helicopter';

module.exports = kit => {
  kit.picture(`${FOLDER}/village`, backdrop(village()));
  kit.atlas(`${FOLDER}/helicopter`, { ...pictures, ...things.pictures });
  kit.effect(`${FOLDER}/whistle`, { sounds: [{ tone: [1150, 520], seconds: 1.1, attack: 0.15, wobble: [6, 0.3] }] });
  card(kit, { menu: 'games', id: 'helicopter_bomb', priority: 13, price: 30, picture: closeUp() });
};

const SNOW = '#FCFDFF';
const ROOF_SNOW =
  'M-50 -50L0 -92L50 -50Q44 -42 34 -52Q26 -52 20 -64Q8 -60 0 -72Q-8 -60 -20 -64Q-26 -52 -34 -52Q-44 -42 -50 -50Z';
// Under snow, with a lit window and a smoking chimney
const house = (x, y, scale, wall, roof) =>
  cottage(x, y, scale, wall, roof, '#FFF0B8') +
  put(
    x,
    y,
    scale,
    0,
    path(ROOF_SNOW, SNOW),
    stroke(ROOF_SNOW, SNOW, 7),
    rect(13, -97, 20, 8, 4, SNOW),
    stroke('M-16 -34v20M-26 -24h20', wall, 2),
    ellipse(0, 3, 52, 6, SNOW),
    faint(0.7, circle(26, -108, 6, '#fff'), circle(33, -122, 8, '#fff'), circle(45, -138, 10, '#fff')),
  );
const snowman = (x, y) =>
  put(
    x,
    y,
    1,
    0,
    ellipse(4, 2, 42, 8, '#DFE9F9'),
    stroke('M-22 -46L-50 -62M22 -46L48 -66', '#D9C6BC', 4),
    circle(0, -26, 31, '#DAE5F8'),
    circle(-3, -28, 28, '#fff'),
    circle(0, -70, 22, '#DAE5F8'),
    circle(-2, -72, 20, '#fff'),
    stroke('M-17 -52Q0 -44 17 -52M10 -48l5 18', '#F4BCCB', 8),
    path('M-20 -82Q-18 -108 0 -108Q18 -108 20 -82Q0 -88 -20 -82Z', '#BFC8F0'),
    circle(0, -111, 6, '#F4BCCB'),
    path('M-2 -74L-22 -68L-2 -66Z', '#F7C69C'),
  );
const firs = (...rows) => each(rows, (x, y, size) => fir(x, y, size, '#B2D6E0', '#F7FBFF'));
const village = () =>
  wash(['#B4D3F8', '#D2E8FB', '#FBE8F2'], 0, 860) +
  disc(620, 470, 46, '#FFF9E8') +
  tintedCloud(110, 400, 0.9, '#F4F9FF', '#E1EDFC') +
  tintedCloud(720, 290, 0.7, '#F4F9FF', '#E1EDFC') +
  peak(420, 880, 0.7, '#DCE4F9') +
  peak(90, 880, 0.95, '#CDDAF6') +
  peak(760, 880, 1, '#CDDAF6') +
  plane(900, [20, 50, 30, 40, 50, 40, 10], '#E3EDFB') +
  firs([20, 890, 0.6], [230, 892, 0.5], [500, 880, 0.5], [740, 890, 0.6], [-100, 890, 0.7], [870, 900, 0.6]) +
  house(140, 900, 0.8, '#F6DDE6', '#D9B8D8') +
  house(330, 900, 0.72, '#FBEBD0', '#E8BBB4') +
  house(430, 894, 0.62, '#D8ECE6', '#AFCBE6') +
  house(620, 896, 0.8, '#E4DDF6', '#BDB6E6') +
  plane(1000, [50, 20, 30, 50, 30, 40, 60], '#EFF5FD') +
  house(60, 1030, 1.4, '#FBE6CC', '#EDB5B8') +
  house(540, 1006, 1.1, '#F8DCE2', '#C9B6E4') +
  house(716, 1036, 1.45, '#D6ECE4', '#A9C6E8') +
  house(-110, 1010, 1.1, '#E4DDF6', '#BDB6E6') +
  firs([180, 1020, 0.95], [420, 990, 0.7], [860, 1020, 1.1]) +
  snowman(290, 1030) +
  plane(1110, [20, 50, 30, 10, 20, 50, 30], SNOW) +
  stroke('M-60 1200q120 -26 240 0M540 1170q110 -24 260 6M250 1330q140 -22 280 0', '#EAF1FC', 10) +
  snowfall();

// The card: he lets a present go
const closeUp = () =>
  air('#BFD9FA') +
  hill(170, SNOW) +
  fir(24, 184, 0.42, '#9CCBD6', SNOW) +
  times(9, i => circle((i * 71 + 14) % 192, (i * 47 + 20) % 170, 3, '#fff')) +
  helicopter(pen(94, 78, 0.72, -6)) +
  things.present(pen(146, 158, 0.46, 12), things.PRESENTS[2]);
