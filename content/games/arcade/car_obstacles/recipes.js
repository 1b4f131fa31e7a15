// The raccoon drives along a red forest track, between logs, puddles and hay.
const { PAPER, WOOD, path, ellipse, rect, stroke, ground } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, LEAF, MINT, SKY, GRAPE, BUTTER, pen, blob, motif, gleam } = require('../../../look/pen');
const { STAR } = require('../../../look/parts');
const { frames } = require('../../../look/actors');
const { signButton } = require('../../../look/sets');
const { card, air } = require('../../../menus/card');
const { car, chequered, STRIPES, DOTS } = require('../vehicles');
const { track } = require('./track');

const RACERS = [
  { fill: SKY, marks: STRIPES, mood: 'laughing' },
  { fill: MINT, marks: motif(STAR, 0, -82, 36, PAPER), mood: 'glad' },
  { fill: '#FFCB3D', marks: DOTS, mood: 'wink' },
].map(racer => ({ ...racer, name: 'raccoon' }));
const PARKED = [
  { fill: GRAPE, shell: 'round', marks: DOTS },
  { fill: LEAF, shell: 'tractor' },
  { fill: PINK, shell: 'round' },
  { fill: CHERRY, shell: 'box', marks: STRIPES },
];
// Small for their lanes: a late turn still finds a way
const CAR = { w: 178, h: 260 };

module.exports = kit => {
  const cars = (prefix, first, list) =>
    frames(prefix, list.length, { ...CAR, first }, (_, i) => car(pen(CAR.w / 2, CAR.h / 2, 1.08), list[i]));
  kit.atlas('global/games/car_obstacles/cars_obstacles_activity', {
    act_car_bg: { svg: track(), w: 768, h: 1280 },
    finish_line: chequered(674, 93, 23, 3),
    go_lt: signButton('mango', 'back', 164, 172),
    go_rt: signButton('mango', 'next', 164, 172),
    ...frames('obs_', 3, { w: 144, h: 104 }, (_, i) => [logs, puddle, hay][i](pen(72, 52, 0.8))),
    ...cars('car_', 4, PARKED),
    ...cars('airplane_', 1, RACERS),
  });
  card(kit, {
    menu: 'market',
    id: 'car_obstacles',
    priority: 11,
    picture:
      air('#F0B9A0') +
      stroke('M14 0V192M178 0V192', '#B7E2B6', 28) +
      logs(pen(142, 34, 0.46, 8)) +
      car(pen(82, 104, 0.86, -10), RACERS[0]),
  });
};

const log = draw =>
  draw(rect(-72, -25, 140, 50, 22, '#B9794C'), stroke('M-52 -8h44M-28 10h52', '#8F5A3C', 4)) +
  draw.small(ellipse(58, 0, 18, 25, WOOD.face)) +
  draw.flat(stroke('M58 -12a8 12 0 1 0 1 0', WOOD.edge, 3.5));
const logs = draw =>
  log(draw.on(-4, 30, 1.08)) +
  draw.small(path('M-24 -40Q-46 -38 -50 -58Q-26 -62 -24 -40Z', LEAF)) +
  log(draw.on(2, -18, 0.96, -4));
const puddle = draw =>
  draw(
    path(blob([70, 76, 82, 80, 66, 76, 72, 80, 84, 70], 0.72), '#7BCBFA'),
    ellipse(6, 8, 54, 28, SKY),
    stroke('M-30 14q14 10 30 0M14 -4q12 8 26 0', '#E3F5FE', 5),
    gleam('M-56 -16Q-46 -32 -24 -36'),
  );
const hay = draw =>
  draw.flat(ground(0, 50, 160)) +
  draw.cord('M-50 -44l-8 -12M10 -46l4 -12M62 -38l12 -10', BUTTER, 4) +
  draw(
    rect(-76, -46, 152, 98, 24, '#FFCB3D'),
    rect(-80, -50, 160, 36, 0, BUTTER),
    stroke('M-66 2h20M-22 10h38M48 0h18M-64 28h16M-14 32h34M50 30h14M-18 -30h32', '#DF9426', 4),
    stroke('M-36 -50V54M36 -50V54', CHERRY, 8),
  );
