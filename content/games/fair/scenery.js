// What stands about at a fair, by day and in the evening.
const { INK, mix, path, circle, rect, stroke, faint } = require('../../../tools/contentkit/drawing/recipes');
const { LEFT, WIDE, times, polar, put } = require('../../look/pen');

// A pale tent of the far plane
const tent = (x, y, scale, colour, cloth = '#FFF8EC') =>
  put(
    x,
    y,
    scale,
    0,
    rect(-70, -70, 140, 70, 4, cloth),
    times(4, i => rect(-70 + i * 40, -70, 20, 70, 0, colour)),
    path('M-22 0Q-16 -40 0 -52Q16 -40 22 0Z', mix(colour, INK, 0.15)),
    path('M-84 -70Q-26 -96 0 -146Q26 -96 84 -70Z', colour),
    path('M-28 -70Q-8 -100 0 -146Q8 -100 28 -70Z', cloth),
    times(6, i => circle(-70 + i * 28, -70, 14, i % 2 ? cloth : colour)),
    path('M-2 -140V-172L26 -163L2 -154V-140Z', colour),
  );

// A ferris wheel that stands on (x, y)
const ferrisWheel = (x, y, scale, frame, cabins) =>
  put(
    x,
    y,
    scale,
    0,
    stroke('M-60 0L0 -150L60 0', frame, 11),
    put(
      0,
      -150,
      1,
      0,
      stroke('M-104 0a104 104 0 1 0 208 0a104 104 0 1 0 -208 0M-56 0a56 56 0 1 0 112 0a56 56 0 1 0 -112 0', frame, 7),
      times(8, i => stroke(`M0 0L${polar(104, i * 45 + 22)}`, frame, 5)),
      circle(0, 0, 15, cabins[0]),
      times(8, i =>
        put(
          ...polar(104, i * 45 + 22),
          1,
          0,
          path('M-19 4Q0 -16 19 4ZM-19 15H19Q19 35 0 35Q-19 35 -19 15Z', cabins[i % cabins.length]),
          stroke('M-14 4V16M14 4V16', cabins[i % cabins.length], 3),
        ),
      ),
    ),
  );

// A string from edge to edge that sags, with thing(index) hanging every so far
function garland(y, drop, sag, gap, thing, colour = '#fff') {
  const hung = i => {
    const t = ((i + 0.6) * gap) / WIDE,
      slope = Math.atan((drop + 4 * sag * (1 - 2 * t)) / WIDE) * 57;
    return put(LEFT + t * WIDE, y + drop * t + 4 * sag * t * (1 - t), 1, slope, thing(i));
  };
  return (
    stroke(`M${LEFT} ${y}q${WIDE / 2} ${drop / 2 + 2 * sag} ${WIDE} ${drop}`, colour, 4) +
    times(Math.floor(WIDE / gap), hung)
  );
}
const PALE = ['#F9C3CE', '#FDE9AE', '#C9B9F0', '#FFFFFF', '#BDE8D8'];
const flag = i => path('M-20 0H20L4 40Q0 46 -4 40Z', PALE[i % PALE.length]);
const lantern = i =>
  faint(0.22, circle(0, 34, 42, '#FFF8D8')) +
  rect(-9, 0, 18, 66, 4, '#F6E4F0') +
  circle(0, 34, 26, ['#FFE9A8', '#FFCFD8', '#CDF0E0', '#FFD9B4'][i % 4]) +
  faint(0.6, stroke('M-5 12Q-19 34 -5 56M5 12Q19 34 5 56', '#fff', 3));

// A paper dot that has fallen on the path
const confetto = (x, y, _, i) => put(x, y, 1, i * 50, rect(-7, -4, 14, 8, 3, ['#F7B9C6', '#CDBDF0', '#B5DFF5'][i % 3]));

module.exports = { tent, ferrisWheel, garland, flag, lantern, confetto };
