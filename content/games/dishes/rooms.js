// The kitchen, three times: for the story, behind the sink, and round the dishwasher.
const { INK, PAPER, ellipse, faint } = require('../../../tools/contentkit/drawing/recipes');
const { SKY, MANGO, pen, each, soapBubble } = require('../../look/pen');
const { shade, wall, tiles, floor, room, rug, windowPane, shelf, counter } = require('../../look/indoors');
const { dish } = require('./crockery');
const { suds, tap } = require('./sink');

const kitchenWindow = (x, y) => windowPane(x, y, 160, 140, SKY, { shape: 'square', curtains: MANGO });
const inTheAir = bubbles => each(bubbles, (x, y, r) => faint(0.7, soapBubble(x, y, r)));
// What falls lands softly
const heap = (x, y) =>
  suds([
    [x - 84, y + 10, 28],
    [x + 88, y + 12, 26],
    [x - 42, y - 6, 42],
    [x + 46, y - 2, 38],
    [x + 4, y - 22, 48],
  ]) +
  inTheAir([
    [x - 30, y - 8, 17],
    [x + 26, y - 26, 12],
    [x + 62, y + 6, 14],
    [x + 84, y - 52, 10],
  ]);
const foamBelow =
  [-130, 120, 384, 650, 900].map(x => heap(x, 1296)).join('') + [0, 250, 520, 770].map(x => heap(x, 1460)).join('');

// After the meal: the dishes are piled up beside the tap
const pile = (x, y) =>
  dish(9, pen(x - 40, y - 74, 0.62), true) +
  dish(6, pen(x + 44, y - 62, 0.5), true) +
  dish(3, pen(x - 26, y - 20, 0.62), true) +
  dish(5, pen(x - 24, y - 72, 0.5, -8), true);
const story =
  wall(SKY, 'dots') +
  tiles(600, 800, SKY) +
  shelf(480, 424, 270, SKY, ['teapot', 'honey-pot']) + // the guide stands on it
  counter(790, SKY, { depth: 70, bottom: 1060, surface: '#E39A4B' }) +
  floor(1050, SKY, 'checks') +
  rug(400, 1130, 700, MANGO, 0.16) +
  ellipse(690, 828, 110, 22, PAPER) +
  ellipse(690, 828, 96, 14, '#C9D9EE') +
  faint(0.55, tap(pen(640, 640, 0.6), false)) +
  shade(ellipse(400, 846, 130, 12, INK)) +
  pile(384, 850);

const atTheSink =
  wall(SKY, 'dots') +
  tiles(464, 760, SKY) +
  kitchenWindow(70, 256) +
  counter(700, SKY, { depth: 340, surface: '#E39A4B' }) +
  inTheAir([
    [470, 300, 24],
    [420, 256, 13],
    [520, 240, 11],
    [176, 560, 16],
    [226, 590, 24],
  ]) +
  foamBelow;

const atTheMachine =
  room(SKY, { floorAt: 1020, lower: 'tiles', lowerAt: 540, floorKind: 'checks' }) +
  shelf(470, 300, 260, SKY, ['teapot', 'honey-pot']) +
  inTheAir([
    [90, 400, 24],
    [50, 340, 13],
    [110, 290, 11],
  ]) +
  foamBelow;

module.exports = [story, atTheSink, atTheMachine];
