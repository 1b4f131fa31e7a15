// The turtle brings coloured shapes to the chalkboard in the schoolyard.
const { backdrop, pen, CHERRY, SKY } = require('../../look/pen');
const { friend } = require('../../look/cast');
const { HATS } = require('../../look/wardrobe');
const { backButton } = require('../../look/sets');
const { card, air, hill } = require('../../menus/card');
const { spoken } = require('../../words/words');
const { YELLOW, shape, boardPictures } = require('./board');
const { turtlePictures } = require('./turtle');
const { schoolyard } = require('./schoolyard');

const NAMES = {
  circle: ['circle', 'Kreis', 'círculo', 'cercle', 'cirkel', 'círculo', 'круг'],
  rectangle: ['rectangle', 'Rechteck', 'rectángulo', 'rectangle', "[[r'Exthuk]]", 'retângulo', 'прямоугольник'],
  rhombus: ['diamond', 'Raute', 'rombo', 'losange', 'ruit', 'losango', 'ромб'],
  square: ['square', 'Quadrat', 'cuadrado', 'carré', "[[v'irkAnt]]", 'quadrado', 'квадрат'],
  star: ['star', 'Stern', 'estrella', 'étoile', 'ster', 'estrela', 'звезда'],
  triangle: ['triangle', 'Dreieck', 'triángulo', 'triangle', "[[dr'ihuk]]", 'triângulo', 'треугольник'],
};

module.exports = kit => {
  kit.atlas('global/games/shapes/shapes', {
    activity_bg: backdrop(schoolyard()),
    back: backButton(),
    ...boardPictures,
    ...turtlePictures,
  });
  spoken(kit, 'audio', NAMES);
  card(kit, { menu: 'puzzles', id: 'colors_and_shapes_activity', priority: 8, picture: juggling() });
};

// The card: the turtle juggles
const juggling = () =>
  air('#BFE8D2') +
  hill(170, '#9BD6B6') +
  friend(pen(96, 240, 0.27), 'turtle', { arms: [118, 118], mood: 'laughing', gaze: [0, -0.6], hat: HATS.helmet }) +
  shape(pen(34, 62, 0.4, -14), 'trg', CHERRY) +
  shape(pen(97, 29, 0.36, 8), 'str', YELLOW) +
  shape(pen(158, 60, 0.38, 14), 'sqr', SKY);
