// What lies behind the cards of each menu.
const { LAND, mix, path, ellipse, rect, faint } = require('../../tools/contentkit/drawing/recipes');
const { STAR } = require('../look/parts');
const { meadow, cloud, tuft, bloom } = require('../look/places');
const { CHERRY, PINK, MANGO, BUTTER, MINT, SKY, GRAPE, LEFT, TOP, RIGHT, BOTTOM, WIDE, HIGH } = require('../look/pen');
const { steps, each, motif } = require('../look/pen');
const { tones, band, valance, bunting } = require('../look/indoors');
const { billows, cottage } = require('../look/outdoors');

const sky = rect(LEFT, TOP, WIDE, HIGH, 0, 'url(#air)');

const games = () =>
  meadow(1090, { trees: false }) +
  tuft(210, 1250) +
  tuft(560, 1260, 1.2) +
  bloom(220, 1150, PINK) +
  bloom(500, 1150, '#FFC93C');

// Inside the tent: its stripes meet high above, and the ring is strewn with sand
function puzzles() {
  const canvas = tones(CHERRY),
    ring = tones(SKY);
  const stripe = x => {
    const top = at => 384 + (at - 384) * 0.5;
    return path(`M${top(x)} ${TOP}Q${x} 200 ${x} 1100h80Q${x + 80} 200 ${top(x + 80)} ${TOP}Z`, canvas.wall);
  };
  return (
    band(TOP, BOTTOM, '#FFF6EA') +
    steps(-936, 1700, 160, stripe) +
    bunting(56, [SKY, BUTTER, MINT, GRAPE], 56) +
    band(1070, BOTTOM, tones(GRAPE).wall) +
    ellipse(384, 1260, 640, 196, ring.mid) +
    ellipse(384, 1250, 640, 196, ring.soft) +
    ellipse(384, 1270, 590, 176, '#FBEBC8') +
    faint(0.6, motif(STAR, 220, 1240, 40, '#fff', -12) + motif(STAR, 540, 1150, 30, '#fff', 14))
  );
}

// Under the awning, on the cobbles of the town
function market() {
  const cobble = (x, y) => rect(x, y, 62, 24, 12, mix(LAND.sand, '#fff', 0.4));
  const HOUSES = [
    [-60, MANGO],
    [130, PINK],
    [390, SKY],
    [640, GRAPE],
    [840, MINT],
  ];
  return (
    sky +
    cloud(150, 420, 0.9) +
    cloud(640, 680, 0.7) +
    billows(1010, 70, LAND.far) +
    each(HOUSES, (x, colour) => cottage(x, 1104, 1.7, tones(colour).light, tones(colour).soft, tones(BUTTER).mid)) +
    band(1100, BOTTOM, LAND.sand) +
    steps(1118, BOTTOM, 42, (y, row) => steps(LEFT + (row % 2) * 52, RIGHT, 104, x => cobble(x, y))) +
    valance(128, PINK, BUTTER)
  );
}

module.exports = { menu_games: games, menu_puzzles: puzzles, menu_market: market };
