// The open closet, its hangers, and the shelf on which the ironed clothes wait.
const { INK, PAPER, rect } = require('../../../../tools/contentkit/drawing/recipes');
const { HEART } = require('../../../look/parts');
const { PINK, MINT, SKY, GRAPE, MANGO, pen, each, steps, motif, gleam, stitched } = require('../../../look/pen');
const { PALE_WOOD, tones, room, rug, shade } = require('../../../look/indoors');
const { named } = require('../../../look/sets');

const wood = tones(PALE_WOOD);
const background = () => room(GRAPE, { pattern: 'hearts', floorAt: 660 }) + rug(384, 1000, 700, MINT, 0.24);

const compartment = (y, h) =>
  rect(16, y, 736, h, 14, wood.light) +
  steps(108, 700, 92, x => rect(x - 2, y, 4, h, 0, wood.wall)) +
  shade(rect(16, y, 736, 40, 14, INK));
const drawer = (x, main) =>
  rect(x, 632, 232, 92, 18, tones(main).mid) +
  rect(x + 14, 644, 204, 68, 12, tones(main).soft) +
  motif(HEART, x + 116, 680, 34, PAPER);
const closet = {
  svg:
    shade(rect(10, 750, 748, 21, 10, INK)) +
    each([50, 658], x => rect(x, 720, 60, 44, 16, wood.deep)) +
    rect(0, 0, 768, 744, 22, wood.deep) +
    compartment(14, 290) +
    compartment(324, 290) +
    each(
      [
        [22, PINK],
        [268, MINT],
        [514, SKY],
      ],
      drawer,
    ),
  w: 768,
  h: 771,
};

const rail = {
  svg:
    rect(4, 5, 760, 16, 8, '#B9AFCA') +
    gleam('M24 10H744', 4, 0.6) +
    each([0, 750], x => rect(x, 0, 18, 26, 7, '#A093BA')),
  w: 768,
  h: 26,
};

// In a field of 152 x 100. One that is dressed is narrower, and stays within the shoulders
const hanger = (width = 1) =>
  pen().cord('M62 20C62 2 90 2 90 20C90 34 76 32 76 52', '#E9E4F1', 5) +
  pen(76, 0, [width, 1]).cord('M0 52L-62 82Q-70 90 -58 91H58Q70 90 62 82Z', MANGO, 8);

function hung(garment) {
  const clips = garment.hasWaistband ? each([52, 100], x => pen().small(rect(x - 6, 82, 12, 24, 5, SKY))) : '';
  return {
    svg:
      hanger(garment.hasWaistband ? 1 : 0.45) +
      garment.draw(garment.hasWaistband ? pen(76, 86, 0.72) : pen(76, 50, 0.85)) +
      clips,
    w: 152,
    h: 230,
  };
}

const pictures = {
  closet,
  iron_1: rail,
  iron_2: rail,
  'clothes banner': {
    svg:
      rect(0, 0, 768, 216, 0, tones(GRAPE).mid) +
      rect(0, 0, 768, 10, 0, tones(GRAPE).deep) +
      stitched('M0 22H768M0 200H768', tones(GRAPE).light, 5),
    w: 768,
    h: 216,
  },
  ...named(
    ['', '_2', '_3', '_4', '_5', '_6', '_7', '_8'].map(suffix => ({
      [`clothes_hanger${suffix}`]: { svg: hanger(), w: 152, h: 100 },
    })),
  ),
};

module.exports = { background, pictures, hung };
