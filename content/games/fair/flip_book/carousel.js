// A carousel with three riders; (0, 0) is the middle of its floor.
const {
  PAPER,
  path,
  circle,
  ellipse,
  rect,
  stroke,
  faint,
  ground,
  INK,
} = require('../../../../tools/contentkit/drawing/recipes');
const {
  CHERRY,
  PINK,
  MINT,
  SKY,
  GRAPE,
  BUTTER,
  CREAM,
  pen,
  times,
  each,
  limb,
  puff,
  motif,
} = require('../../../look/pen');
const { STAR } = require('../../../look/parts');
const { eye, friend } = require('../../../look/cast');

const GOLD = '#FFD76A';
const RIDERS = [
  { name: 'rabbit', coat: PAPER, mane: PINK, saddle: MINT },
  { name: 'bear', coat: '#D5F0FD', mane: GRAPE, saddle: CHERRY },
  { name: 'cat', coat: '#FFE3EE', mane: SKY, saddle: GRAPE },
];

// It gallops to the right, round the middle of its back
function horse(draw, { name, coat, mane, saddle }, wave) {
  const leg = (from, knee, hoof) => draw(path(limb(from, knee, hoof, 40, 30), coat), circle(...hoof, 23, GOLD));
  return (
    draw(path('M-84 24C-150 -20 -176 50 -150 112C-140 84 -112 84 -84 50Z', mane)) +
    leg([-44, 70], [-56, 120], [-84, 142]) +
    leg([56, 66], [122, 70], [112, 116]) +
    draw(puff(76, -52, 34, 62, 8, mane)) +
    draw(path('M92 -112Q88 -152 106 -152Q126 -140 122 -108Z', coat)) +
    draw(
      path(
        'M-100 50C-100 6 -60 0 -20 2L48 0C62 -30 58 -116 118 -116C156 -116 166 -84 184 -66C204 -40 176 -8 146 -16L116 -24C116 60 90 104 20 104H-40C-80 104 -100 84 -100 50Z',
        coat,
      ),
      ellipse(182, -40, 34, 40, '#FFC9D6'),
      stroke('M150 -100L138 -10', saddle, 8),
      stroke('M58 6Q84 40 118 30', GOLD, 10),
      motif(STAR, -68, 48, 34, mane),
    ) +
    leg([-58, 76], [-84, 110], [-122, 116]) +
    leg([46, 80], [92, 104], [72, 146]) +
    draw.small(puff(122, -116, 22, 12, 6, mane)) +
    eye(draw.on(120, -72, 0.42), { iris: mane }) +
    draw.flat(circle(176, -52, 4, INK), stroke('M156 -34Q166 -25 178 -31', INK, 3.5)) +
    draw(path('M-50 0H40V36Q40 66 -5 66Q-50 66 -50 36Z', saddle), stroke('M-50 40Q-46 58 -5 58Q36 58 40 40', GOLD, 7)) +
    rider(draw.on(-10, 46, 0.37), name, wave)
  );
}
const rider = (draw, name, wave) =>
  friend(draw, name, {
    facing: 1,
    legs: false,
    arms: [112 + 16 * wave, [190, -230]],
    mood: 'laughing',
    tilt: -4 * wave,
    tail: false,
  }) +
  draw(
    path(limb([10, -120], [70, -90], [50, -10], 84, 74), { rabbit: '#E9E1F3', bear: '#BC8157', cat: '#FFC25E' }[name]),
    ellipse(56, 16, 60, 40, CREAM),
  );

// Seen at an angle of its way round: in front it goes to the right
function seat(i, share) {
  const angle = 2 * Math.PI * (share + i / RIDERS.length),
    [across, near] = [Math.sin(angle), Math.cos(angle)],
    [x, floor, size] = [across * 200, near * 44, 0.76 + 0.1 * near],
    lift = 20 * Math.sin(2 * angle + i),
    turned = 0.8 + 0.2 * Math.min(1, Math.abs(near) * 2);
  return {
    near,
    svg:
      ground(x, floor, 170 * size * turned, 0.14) +
      pen().cord(`M${x} ${floor}V-450`, GOLD, 10) +
      horse(
        pen(x, floor - 165 * size - lift, [size * turned, size], -4 * Math.cos(2 * angle + i), near < 0),
        RIDERS[i],
        Math.sin(6 * angle),
      ),
  };
}

// Stripes that go round: band(left, right, index) between shares of the width, from -1 to 1
const stripes = (count, share, band) =>
  times(count, i => {
    const from = ((((i / count + share) % 1) + 1.5) % 1) - 0.5,
      edge = turn => Math.sin(2 * Math.PI * Math.max(-0.25, Math.min(0.25, turn)));
    return edge(from) === edge(from + 1 / count) ? '' : band(edge(from), edge(from + 1 / count), i);
  });
const front = (side, depth) => depth * Math.sqrt(1 - side * side);

function roof(draw, share) {
  const cloth = i => (i % 2 ? PAPER : CHERRY);
  const valance = (left, right, i) =>
    right - left < 0.03
      ? ''
      : draw.small(
          path(
            `M${left * 330} ${front(left, 22) - 8}L${right * 330} ${front(right, 22) - 8}v26Q${right * 330} ${front(right, 22) + 56} ${(left + right) * 165} ${front((left + right) / 2, 22) + 56}T${left * 330} ${front(left, 22) + 18}Z`,
            i % 2 ? BUTTER : PINK,
          ),
        );
  return (
    draw.cord('M0 -150V-214', GOLD, 7) +
    draw.small(path(`M3 -216L62 ${-200 + 5 * Math.sin(share * 12 * Math.PI)}L3 -182Z`, MINT)) +
    stripes(16, share, valance) +
    draw(
      path('M-332 0Q-110 -60 0 -160Q110 -60 332 0Q0 44 -332 0Z', PAPER),
      stripes(16, share, (left, right, i) =>
        path(`M0 -162Q${left * 112} -62 ${left * 340} 0v40H${right * 340}v-40Q${right * 112} -62 0 -162Z`, cloth(i)),
      ),
    ) +
    draw.cord('M-332 0Q0 44 332 0', GOLD, 14) +
    draw.small(circle(0, -160, 16, GOLD))
  );
}

function carousel(share) {
  const draw = pen(),
    seats = RIDERS.map((_, i) => seat(i, share)).sort((a, b) => a.near - b.near),
    row = isNear =>
      seats
        .filter(({ near }) => near >= 0 === isNear)
        .map(({ svg }) => svg)
        .join('');
  return (
    faint(0.18, ellipse(6, 54, 346, 68, INK)) +
    draw(
      path('M-326 0V40A326 68 0 0 0 326 40V0Z', GRAPE),
      stripes(24, share, (left, right, i) =>
        circle((left + right) * 163, 22 + front((left + right) / 2, 68), 8, i % 2 ? BUTTER : PAPER),
      ),
    ) +
    draw(ellipse(0, 0, 326, 68, '#FBDFB5'), ellipse(0, 0, 130, 27, '#F7C987')) +
    row(false) +
    draw(
      path('M-44 -500H44V0Q0 20 -44 0Z', '#7FDCD0'),
      stripes(8, share, (left, right, i) =>
        i % 2 ? '' : rect(left * 45, -500, (right - left) * 45, 520, 0, '#D5F6EE'),
      ),
      each([-400, -40], y => stroke(`M-46 ${y}q46 16 92 0`, GOLD, 14)),
    ) +
    row(true) +
    roof(pen(0, -456), share)
  );
}

module.exports = { carousel };
