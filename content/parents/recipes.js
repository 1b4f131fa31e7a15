// For grown-ups: a strip that counts down while a button is held, and a sum to answer.
const { INK, PAPER, CANDY, rect, circle, stroke, group, pic } = require('../../tools/contentkit/drawing/recipes');
const { word, signed, button, board } = require('../look/parts');
const { LANGUAGES, text } = require('../words/texts');

const named = entries => Object.assign({}, ...entries);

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
const small = [...'0123456789'].map(digit => ({ ['num_' + digit]: { svg: word(digit, 35, 76, 78), w: 70, h: 100 } }));
const QUESTION = {
  board: { svg: board(8, 8, 640, 700, { r: 56 }), w: 656, h: 734 },
  lock: { svg: pic('locked', 70, 70, 124), w: 140, h: 140 },
  plus: { svg: word('+', 40, 78, 84), w: 80, h: 100 },
  equals: { svg: word('= ?', 80, 78, 84, { fill: CANDY.sun[0] }), w: 160, h: 100 },
  answer: { svg: button(2, 2, 170, 130, 'sky', () => ''), w: 176, h: 142 },
  exit: { svg: button(2, 2, 150, 130, 'cherry', signed('no')), w: 156, h: 142 },
  ...named(small),
};
