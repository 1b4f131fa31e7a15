// The stage behind the grape curtain, and the ten places where a photo can be taken.
const { INK, PAPER, circle, ellipse, rect, group, faint } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR, HEART } = require('../../../look/parts');
const { GRAPE, PINK, SKY, MINT, MANGO, BUTTER, TOP, steps, each, both, polar } = require('../../../look/pen');
const { within, motif, twinkle } = require('../../../look/pen');
const { tones, band, shade, room, rug, curtain, valance, bunting, windowPane } = require('../../../look/indoors');
const { sunset, dusk, night, winter, canyon, jungle, orchard } = require('../../../look/outdoors');
const { meadow } = require('../../../look/places');

const grape = tones(GRAPE),
  rose = tones(PINK),
  FLOOR = 860;

const lamp = (x, y) => circle(x, y, 13, '#FFF3B8') + circle(x, y, 8, PAPER);
const arch =
  rect(104, 206, 560, 1100, 280, rose.mid) +
  rect(144, 246, 480, 1100, 240, '#FFF8F0') +
  steps(180, 360, 18, turn => lamp(384 + polar(260, turn)[0], 486 + polar(260, turn)[1])) +
  steps(564, FLOOR, 78, y => lamp(124, y) + lamp(644, y)) +
  each([[196, 720, 20], [574, 690, 23], [590, 790, 12], [250, 330, 13], [530, 344, 10]], (x, y, r) => twinkle(x, y, r, BUTTER)); // prettier-ignore
const curtains = (width, bottom) =>
  both(
    side =>
      rect(384 + side * 472 - 73, TOP, 146, bottom - TOP, 0, grape.deep) +
      curtain(384 + side * 400, 0, -side * width, bottom, GRAPE),
  ) + valance(110, GRAPE);

const stage =
  room(GRAPE, { pattern: 'plain', floorAt: FLOOR }) + within(band(0, FLOOR, INK), arch) + curtains(190, 900);
const foyer =
  room(GRAPE, { pattern: 'stars', floorAt: 1010 }) +
  rug(384, 1110, 640, PINK, 0.22) +
  bunting(130, [PINK, SKY, MANGO, MINT], 50) +
  curtains(170, 1050);

// The feet stand a little above its middle
const podium = {
  svg:
    shade(ellipse(6, 34, 262, 44, INK)) +
    ellipse(0, 12, 246, 50, rose.deep) +
    rect(-246, -20, 492, 32, 0, rose.deep) +
    ellipse(0, -20, 246, 50, rose.wall) +
    ellipse(0, -20, 200, 36, rose.light) +
    faint(0.16, ellipse(4, -16, 138, 18, INK)),
  x: -272,
  y: -82,
  w: 544,
  h: 164,
};

const ballroom =
  room(PINK, { pattern: 'hearts', floorAt: 860, floorKind: 'checks' }) +
  both(side => windowPane(384 + side * 250 - 75, 440, 150, 290, PINK, { view: 'night' })) +
  bunting(330, [GRAPE, BUTTER, SKY], 40);
const party =
  room(MINT, { pattern: 'dots', floorAt: 860 }) +
  rug(384, 990, 520, MANGO, 0.24) +
  bunting(340, [PINK, SKY, MANGO, GRAPE], 50) +
  each([[90, 560, PINK], [170, 660, SKY], [680, 540, MANGO], [610, 670, GRAPE]], (x, y, colour) => // prettier-ignore
    rect(x - 2, y, 4, 860 - y, 0, PAPER) + ellipse(x, y, 48, 58, tones(colour).deep) + motif(x < 384 ? HEART : STAR, x, y, 42, tones(colour).light)); // prettier-ignore

// A scene, and the height of the ground in it
const SIDE = 564;
const PHOTO_PLACES = [
  [ballroom, 860],
  [band(0, 900, '#C9EBF8') + meadow(800), 800],
  [sunset(860), 880],
  [winter(1060), 1040],
  [party, 860],
  [orchard(700), 740],
  [night(960), 960],
  [jungle(840), 860],
  [dusk(940), 940],
  [canyon(760), 780],
].map(([scene, ground]) => ({
  svg: group(`scale(${SIDE / 768}) translate(0 ${550 - ground})`, scene),
  w: SIDE,
  h: SIDE,
}));

module.exports = { stage, foyer, podium, PHOTO_PLACES };
