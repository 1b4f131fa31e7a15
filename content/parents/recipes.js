// For grown-ups: a strip that counts down while a button is held, and a sum to answer.
const { INK, PAPER, CANDY, rect, circle, stroke, group } = require('../../tools/contentkit/drawing/recipes');
const { word, signed, button } = require('../look/parts');
const { GRAPE, pen, steps } = require('../look/pen');
const { HATS } = require('../look/wardrobe');
const { named, digits } = require('../look/sets');
const { pale, paintedBoard, peeking } = require('../popups/boards');
const { padlock } = require('../popups/props');
const { LANGUAGES, text } = require('../words/texts');

module.exports = kit => {
  for (const language of LANGUAGES)
    kit.atlas(
      `${language}/spritesheets/parents_control`,
      named(
        [3, 2, 1].map(second => ({
          ['press_hold_' + second]: { svg: strip(text('keep_holding', language), second), w: 600, h: 50 },
        })),
      ),
    );
  kit.atlas('global/spritesheets/parents_question', QUESTION);
};

// ---------- keep holding: each second fills a third of the strip ----------
function strip(words, second) {
  const w = 594,
    h = 44,
    done = ((w - 8) * (4 - second)) / 3,
    id = 'strip_' + second;
  return (
    rect(3, 3, w, h, 22, INK) +
    rect(7, 7, w - 8, h - 8, 18, PAPER) +
    `<clipPath id="${id}">${rect(7, 7, w - 8, h - 8, 18, '#000')}</clipPath><g clip-path="url(#${id})">${rect(7, 7, done, h - 8, 0, CANDY.leaf[2])}</g>` +
    group('translate(34 25)', LOCK) +
    `<text x="292" y="34" text-anchor="middle" font-family="Nunito" font-weight="900" font-size="25" fill="${INK}">${words}</text>` +
    circle(570, 25, 18, INK) +
    `<text x="570" y="34.5" text-anchor="middle" font-family="Nunito" font-weight="900" font-size="27" fill="${PAPER}">${second}</text>`
  );
}
const LOCK = stroke('M-7 -1V-6A7 7 0 0 1 7 -6V-1', INK, 4.5) + rect(-11, -2, 22, 16, 5, INK) + circle(0, 5, 2.6, PAPER);

// ---------- how much is it? ----------
const squaredPaper = steps(40, 734, 48, at => stroke(`M${at} 0V734M0 ${at}H656`, pale(GRAPE, 0.86), 3));
// A small one fetches a grown-up, who can open the lock
const family =
  peeking(136, 210, 0.56, 'bear', { mood: 'calm', gaze: [0.6, 0.8], tilt: 4, hat: HATS.glasses }) +
  peeking(464, 210, 0.32, 'bear', { gaze: [-1, -0.3], tilt: -8 }) +
  padlock(pen(320, 192, 0.9));
const QUESTION = {
  board: paintedBoard(656, 734, squaredPaper),
  lock: { svg: family, w: 640, h: 260 },
  plus: { svg: word('+', 40, 78, 84), w: 80, h: 100 },
  equals: { svg: word('= ?', 80, 78, 84, { fill: CANDY.sun[0] }), w: 160, h: 100 },
  answer: { svg: button(2, 2, 170, 130, 'sky', () => ''), w: 176, h: 142 },
  exit: { svg: button(2, 2, 150, 130, 'cherry', signed('no')), w: 156, h: 142 },
  ...digits('num_', { size: 78, w: 62, h: 100 }),
};
