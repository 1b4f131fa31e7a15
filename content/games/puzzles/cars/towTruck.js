// A tow truck is put together in front of the garage. Its parts are drawn in the units of their boxes.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { STAR } = require('../../../look/parts');
const { CHERRY, PINK, MANGO, BUTTER, LEAF, MINT, SKY, ICE } = require('../../../look/pen');
const { GRAPE, LEFT, WIDE, pen, steps, mirrored, put, motif } = require('../../../look/pen');
const { eye, face, head } = require('../../../look/cast');
const { cloud } = require('../../../look/places');
const { wash, billows } = require('../../../look/outdoors');
const { sum, part, off, standingOn, box, withAir } = require('../boxes');
const { closeUp } = require('../puzzle');
const { SUN, SLATE, SILVER, strand, spots, wheel, skyline } = require('../../../look/shapes');

const TRUCK = box(115, standingOn(1033), 632, 291);
const CRANE = box(off(TRUCK.x, 109), standingOn(off(TRUCK.y, 182)), 325, 283);
const SLING = box(off(CRANE.x, -125), off(CRANE.y, 15), 293, 222);
const RACER = box(off(SLING.x, -70), off(sum(SLING.y, SLING.h), -111), 425, 140);
const onTruck = (across, down, w, h) =>
  withAir(box(sum(TRUCK.x, part(across, TRUCK.w)), sum(TRUCK.y, part(down, TRUCK.h)), w, h));

// It lacks its front wheel, its toolbox and its driver
const truck = draw =>
  draw(rect(30, 196, 560, 50, 14, SLATE)) +
  draw(
    rect(8, 166, 440, 38, 12, SUN),
    steps(10, 440, 56, x => path(`M${x} 210l26 -50h24l-26 50Z`, MANGO)),
  ) +
  draw(
    path(
      'M436 32Q436 8 460 8H534Q552 8 560 28L586 112Q622 120 622 156V226Q622 244 604 244H588A47 47 0 0 0 494 244H436Z',
      CHERRY,
    ),
    rect(430, 146, 200, 18, 0, PAPER),
  ) +
  draw.small(
    path('M452 34Q452 20 466 20H528Q540 20 544 32L566 108H452Z', ICE),
    ellipse(610, 184, 10, 15, BUTTER),
    rect(452, 124, 30, 10, 5, PAPER),
  ) +
  wheel(draw.on(100, 257, 0.59)) +
  wheel(draw.on(186, 257, 0.59));
const crane = draw =>
  draw(strand(SILVER, [270, -60, 16], [230, -140], [190, -216, 14])) +
  draw(strand(SKY, [272, -30, 46], [280, -120], [278, -190, 38])) +
  draw(
    strand(SKY, [278, -190, 40], [130, -226], [-20, -252, 26]),
    stroke('M250 -214L216 -190L182 -226L146 -207L110 -238L72 -222L32 -251', ICE, 6),
  ) +
  draw(rect(236, -36, 70, 36, 10, '#2B6FC2')) +
  draw.small(spots(SUN, 278, -190, 13, -20, -252, 12));
const sling = draw =>
  draw(mirrored(strand(MANGO, [0, -140, 14], [90, -120], [130, -10, 14]), circle(130, -10, 13, MANGO))) +
  draw(path('M-24 -200H24L30 -166Q0 -140 -30 -166Z', SUN)) +
  draw.cord('M0 -152V-140C30 -134 20 -100 -4 -104Q-18 -108 -18 -120', SILVER, 11);
const racer = draw =>
  draw(path('M340 -50L356 -96H402V-82H376L372 -50Z', PINK)) +
  draw(
    path(
      'M0 -36Q0 -64 60 -68L130 -72Q166 -118 220 -118Q280 -118 310 -74L384 -70Q400 -44 388 -20H14Q0 -22 0 -36Z',
      GRAPE,
    ),
    stroke('M0 -34H400', PAPER, 9),
  ) +
  draw.small(path('M146 -72Q172 -106 220 -106Q266 -106 290 -72Z', PAPER)) +
  draw.flat(stroke('M194 -58Q213 -42 232 -58', INK, 5)) +
  eye(draw.on(192, -87, 0.42), { gaze: [-1, 0] }) +
  eye(draw.on(234, -87, 0.42), { gaze: [-1, 0] }) +
  wheel(draw.on(76, -26, 0.54), PINK) +
  wheel(draw.on(316, -26, 0.54), PINK);
const toolbox = draw =>
  draw(rect(-84, -40, 168, 40, 10, MINT), rect(-84, -40, 168, 13, 0, '#A6EBDD')) +
  draw.small(mirrored(rect(38, -34, 16, 18, 4, SUN)));
const driver = draw => head(draw, 'rabbit', { whiskers: false, mood: 'laughing', ears: [-4, -4] });
const trafficLight = draw =>
  draw(rect(-8, -400, 16, 400, 6, GRAPE) + rect(-24, -26, 48, 26, 10, GRAPE)) +
  draw(rect(-32, -600, 64, 210, 24, SLATE)) +
  draw.small(circle(0, -560, 23, CHERRY), circle(0, -496, 23, SUN), circle(0, -432, 23, LEAF));
const pump = draw =>
  draw.cord('M34 -120C70 -110 70 -170 62 -220', SLATE, 9) +
  draw(circle(-4, -366, 32, SUN), motif(STAR, -4, -366, 42, PAPER)) +
  draw(rect(-50, -338, 92, 330, 22, MINT), rect(-50, -130, 92, 34, 0, PAPER)) +
  draw(rect(-56, -26, 104, 26, 9, SLATE)) +
  draw.small(rect(-40, -310, 72, 84, 14, PAPER), rect(50, -250, 20, 44, 7, CHERRY), rect(-30, -200, 52, 34, 8, ICE)) +
  face(draw.on(-4, -278, 0.25), { gap: 62, cheek: 'none' });

const wholeTruck = draw =>
  crane(draw.on(118, 172)) + truck(draw) + wheel(draw.on(541, 257, 0.59)) + driver(draw.on(500, 82, 0.2));

const garage =
  rect(370, 200, 560, 330, 10, '#FBE3CF') +
  path('M340 216L380 140H930V216Z', '#F2B5B0') +
  rect(420, 270, 290, 260, 18, '#E3D2DC') +
  steps(270, 370, 34, y => rect(420, y, 290, 30, 10, '#CDE2F5')) +
  circle(565, 176, 54, '#FFF9EE') +
  put(
    565,
    176,
    1,
    40,
    stroke('M0 30V-10', '#B3CDEE', 15),
    circle(0, -18, 20, '#B3CDEE'),
    rect(-7, -44, 14, 28, 3, '#FFF9EE'),
  ) +
  steps(440, 500, 30, y => rect(610, y, 80, 28, 13, '#CDBBD0'));
const background =
  wash(['#A6DFF7', '#EFF9EE'], 0, 440) +
  cloud(290, 90, 0.7) +
  skyline(440, [150, 210, 130, 190, 120, 160, 130], '#D3E6F2', '#E9F4F8') +
  billows(430, 40, '#C4E6C4') +
  rect(LEFT, 440, WIDE, 260, 0, '#F6EED8') +
  garage +
  rect(LEFT, 630, WIDE, 20, 0, PAPER) +
  rect(LEFT, 650, WIDE, 700, 0, '#D9D3E8') +
  steps(-90, 860, 170, x => rect(x, 1074, 100, 14, 7, '#F6F2FB'));

module.exports = {
  background,
  hollow: '#9A8DB8',
  stills: { car_17: [truck(pen()), TRUCK] },
  table: [
    [trafficLight, withAir(box(170, 95, 66, 481))],
    [pump, withAir(box(232, 254, 104, 320))],
    [racer, withAir(RACER)],
    [sling, withAir(SLING), '#C987AE'],
    [crane, withAir(CRANE), '#6F9BCB'],
    [toolbox, onTruck(280 / 632, 200 / 291, 132, 43), '#4F4668'],
    [wheel, onTruck(500 / 632, 212 / 292, 82, 83)],
    [driver, onTruck(463 / 632, 24 / 292, 56, 87), '#7FB4DC'],
  ],
  card: closeUp(['#CDE9F7', '#D9D3E8'], [wholeTruck, 34, 8, 304]),
};
