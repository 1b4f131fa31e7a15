// A whale blows bubbles with one to five dots in them.
const { backdrop, pen } = require('../../look/pen');
const { card, air } = require('../../menus/card');
const { spoken } = require('../../words/words');
const { bay } = require('./bay');
const { whale, whalePictures } = require('./whale');
const { filledBubble, bubblePictures } = require('./bubbles');
const { scorePictures } = require('./score');

const NUMBERS = {
  one: ['one', 'eins', 'uno', 'un', 'één', 'um', 'один'],
  two: ['two', 'zwei', 'dos', 'deux', 'twee', 'dois', 'два'],
  three: ['three', 'drei', 'tres', 'trois', 'drie', 'três', 'три'],
  four: ['four', 'vier', 'cuatro', 'quatre', 'vier', 'quatro', 'четыре'],
  five: ['five', 'fünf', 'cinco', 'cinq', 'vijf', 'cinco', 'пять'],
};

module.exports = kit => {
  kit.atlas('global/games/counting/counting', {
    bay: backdrop(bay()),
    ...whalePictures,
    ...bubblePictures,
    ...scorePictures,
  });
  spoken(kit, 'sounds/counting', NUMBERS);
  card(kit, { menu: 'puzzles', id: 'kids_torvex_activity', priority: 9, picture: blowing() });
};

// The card
const blowing = () =>
  air('#8CC3F0') +
  whale(pen(90, 146, 0.42, 4), { mood: 'laughing', gaze: [0.3, -1] }) +
  filledBubble(pen(36, 56, 0.36), 1) +
  filledBubble(pen(100, 44, 0.46), 3) +
  filledBubble(pen(163, 40, 0.32), 2);
