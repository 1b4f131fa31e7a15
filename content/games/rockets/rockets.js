// Rockets, each with a friend at the window.
const { PAPER, mix, path, circle, ellipse, rect, faint } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE } = require('../../look/pen');
const { pen, times, both, whole, moved, lobed, put, motif, gleam } = require('../../look/pen');
const { STAR, HEART } = require('../../look/parts');
const { frames } = require('../../look/actors');
const { head, paw } = require('../../look/cast');

const HULL = whole('M0 -150Q8 -150 16 -142C44 -114 62 -70 62 -14C62 30 52 66 40 90L0 90');
const FIN = 'M44 14C68 28 72 70 68 108Q64 122 55 111Q48 94 34 88Z';
const SMOKE = 9; // puffs, one behind the other: a hand that comes late still catches the rocket by them
const FLAME = whole('M0 -6L24 -6C40 10 40 34 30 54Q26 46 20 44C20 62 10 74 0 84');

// The flame flickers and leaves puffs behind; `time` goes round from 0 to 1
function exhaust(draw, time, leavesSmoke) {
  const flicker = Math.sin(time * 4 * Math.PI),
    puff = i => {
      const age = (SMOKE - 1 - i + time) / SMOKE,
        lobes = lobed(7, 24 + 19 * age + 5 * Math.sin(age * 21)),
        tint = mix('#FFF6DF', '#E4F0FC', age);
      return put(
        (8 + 9 * age) * Math.sin(age * 14),
        60 + age * 340,
        1,
        age * 200,
        faint(1 - 0.68 * age ** 2, path(lobes, mix(tint, GRAPE, 0.16)), put(-2, -4, 0.92, 0, path(lobes, tint))),
      );
    };
  return (
    (leavesSmoke ? draw.flat(times(SMOKE, puff)) : '') +
    draw.on(
      0,
      0,
      [1 - flicker * 0.08, 0.95 + flicker * 0.14],
      Math.cos(time * 2 * Math.PI) * 4,
    )(
      path(FLAME, MANGO),
      path(
        moved(FLAME, (x, y) => [x * 0.66, y * 0.68]),
        BUTTER,
      ),
      ellipse(0, 4, 11, 20, PAPER),
    )
  );
}

// The friend leans out of the window, rocks from side to side and drums on the sill
function passenger(draw, { friend, colour, mood, blink }, time) {
  const swing = Math.sin(time * 2 * Math.PI);
  return (
    draw(circle(0, 0, 53, colour)) +
    draw.small(circle(0, 0, 43, ICE)) +
    head(draw.on(swing * 2, 0, 0.28, swing * 6), friend, { mood, blink, whiskers: false, gaze: [0, -0.4] }) +
    both(side => paw(draw.on(side * 29, 42 - Math.max(0, side * swing) * 7, 0.27, side * -14), friend))
  );
}

// 150 wide, round (0, 0): its tip is at -150, its smoke ends at 540
const rocket = (draw, looks, time = 0, leavesSmoke = true) =>
  exhaust(draw.on(0, 104), time, leavesSmoke) +
  draw(rect(-30, 80, 60, 26, 9, '#A99FBC')) +
  both(side => draw.on(0, 0, 1, 0, side < 0)(path(FIN, looks.colour))) +
  draw(
    path(HULL, looks.colour),
    path('M-70 -104Q0 -66 70 -104V58Q0 84 -70 58Z', PAPER),
    gleam('M-24 -108Q-18 -122 -8 -130'),
  ) +
  draw.flat(motif(looks.badge, 0, 52, 27, looks.colour)) +
  passenger(draw.on(0, -22), looks, time);

const CREW = {
  fox: { colour: SKY, mood: 'laughing', badge: STAR },
  rabbit: { colour: CHERRY, mood: 'glad', badge: HEART },
  bear: { colour: LEAF, mood: 'glad', badge: STAR },
  cat: { colour: GRAPE, mood: 'wink', badge: HEART },
  panda: { colour: MANGO, mood: 'laughing', badge: STAR },
  hamster: { colour: MINT, mood: 'giggle', badge: HEART },
};

// fox_01 … hamster_24; five rockets stand side by side on the screen. Four rounds of the same six pictures, in which each
// friend blinks once, at a moment of its own
const ROUND = 6;
const flight = ([friend, looks], place) =>
  frames(`${friend}_`, 4 * ROUND, { w: 154, h: 700 }, (_, i) =>
    rocket(pen(77, 157), { friend, ...looks, blink: Math.floor(i / 2) === 2 * place + 1 }, (i % ROUND) / ROUND),
  );
const pictures = Object.assign({}, ...Object.entries(CREW).map(flight));

module.exports = { CREW, rocket, pictures };
