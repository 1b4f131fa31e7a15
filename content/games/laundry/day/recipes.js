// The panda's laundry day.
const { path } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, BUTTER, LEFT, TOP, WIDE, HIGH, backdrop, pen, put, lobed, twinkle } = require('../../../look/pen');
const { board, coin } = require('../../../look/parts');
const { head } = require('../../../look/cast');
const { rigged } = require('../../../look/actors');
const { TOPS, BOTTOMS, SHOES, dyed } = require('../../../look/wardrobe');
const { named, backButton, closeButton, videoButtons, digits, printedDigits } = require('../../../look/sets');
const { WHITES, COLOURED, stains } = require('../clothes');
const baskets = require('./baskets');
const closet = require('./closet');
const garden = require('./garden');
const ironing = require('./ironing');
const room = require('./room');

const FOLDER = 'global/activities/washer';
const BACKGROUNDS = {
  bg: room.background,
  bg_outside: garden.background,
  bg_before_ironing: ironing.roomBackground,
};
// These are plain and mostly covered: half their size will do, and saves memory
const COARSE_BACKGROUNDS = { bg_ironing: ironing.floorBackground, bg_closet: closet.background };
const halved = svg => ({ svg: put(-LEFT / 2, -TOP / 2, 0.5, 0, svg), w: WIDE / 2, h: HIGH / 2 });
const SOUNDS = {
  machine: {
    sounds: [
      { rustle: [350], seconds: 5, strokes: 5, attack: 0.4 },
      { tone: [90, 130, 130, 100], seconds: 5, volume: 0.3, attack: 0.4 },
    ],
  },
  liquid: { sounds: [0, 1, 2, 3, 4].map(i => ({ tone: [240 + 40 * i, 480 + 60 * i], seconds: 0.12, at: 0.16 * i })) },
  ironing: { sounds: [{ rustle: [1500, 1000], seconds: 0.8, attack: 0.15 }] },
};

// All clothes in one state. The coloured ones have no number 15
const clothes = (state, draw) =>
  named([
    ...WHITES.map((garment, i) => ({ [`cl_${state}_${i + 1}`]: draw(garment, i) })),
    ...COLOURED.slice(0, 17).map((garment, i) => ({
      [`clo_${state}_${i < 14 ? i + 1 : i + 2}`]: draw(garment, i + 8),
    })),
  ]);
const TILTS = [-24, 16, -10, 26, 8];
const dirty = (garment, i) => ({
  svg: garment.draw(
    pen(125, 95, [1.02, 0.78])
      .on(0, 0, 1, TILTS[i % 5])
      .on(0, -90),
    stains(garment, i),
  ),
  w: 250,
  h: 190,
});
const clean = garment => ({ svg: garment.draw(pen(90, 0)), w: 180, h: 200 });
// Larger, for the ironing table
const ironed = garment => ({ svg: garment.draw(pen(153, 0, 1.7)), w: 306, h: 340 });

// Its rows tell how many clothes, and how many coins
const result = () => ({
  svg:
    head(pen(370, 88, 0.4, -6), 'panda', { mood: 'laughing' }) +
    board(60, 138, 620, 472, { r: 56 }) +
    COLOURED[0].draw(pen(290, 256, 0.72)) +
    coin(290, 450, 96),
  w: 739,
  h: 688,
});

// The panda looks at the washing, and opens its arms to it
const LOOK_DOWN = {
  seconds: 4,
  leftArm: [30, 54, 30, 54, 30],
  rightArm: [54, 30, 54, 30, 54],
  tilt: [-5, 5, -5],
  gaze: [
    [-0.5, 1],
    [0.5, 1],
  ],
  blinks: [0.45],
};

module.exports = kit => {
  kit.atlas(`${FOLDER}/stage_1/stage_1`, { ...room.pictures, ...baskets.pictures(0), ...clothes('dirty', dirty) });
  kit.atlas(`${FOLDER}/stage_2/stage_2`, { ...garden.pictures, ...baskets.pictures(31), ...clothes('clean', clean) });
  kit.atlas(`${FOLDER}/stage_3/stage_3`, {
    ...ironing.pictures,
    ...baskets.pictures(31),
    ...clothes('ironed', ironed),
  });
  kit.atlas(`${FOLDER}/stage_4/stage_4`, { ...closet.pictures, ...clothes('closet', closet.hung) });
  kit.atlas(`${FOLDER}/feedback/feedback_dialog`, {
    result: result(),
    exit: closeButton(111, 113),
    ...videoButtons('plus', 'coins', 331, 123),
    ...printedDigits('s_', { colour: '#FFFFFF' }),
    ...digits('m_', { size: 44 }),
  });

  for (const [name, draw] of Object.entries(BACKGROUNDS))
    kit.picture(`${FOLDER}/backgrounds/${name}`, { ...backdrop(draw()), jpg: false });
  for (const [name, draw] of Object.entries(COARSE_BACKGROUNDS))
    kit.picture(`${FOLDER}/backgrounds/${name}`, halved(draw()));
  kit.picture(`${FOLDER}/backgrounds/btn_home`, backButton(100, 100));
  kit.picture(`${FOLDER}/backgrounds/full_basket_mask`, baskets.mask(0, 242));
  kit.picture(`${FOLDER}/backgrounds/basket_top_mask`, baskets.mask(31, 213));

  kit.figure(
    `${FOLDER}/panda`,
    rigged('panda', {
      scale: 0.44,
      tail: false,
      shadow: true,
      wear: [BOTTOMS.shorts, TOPS.sailor],
      shoes: dyed(SHOES.trainers, CHERRY),
      motions: { idle: LOOK_DOWN, cheer: 'cheer', dance: 'dance' },
    }),
  );
  kit.particles(`${FOLDER}/steam_particle/steam_particle`, {
    picture: { svg: path(lobed(7, 22, 22, 32, 32), '#fff'), w: 64, h: 64 },
    max: 14,
    life: 0.8,
    lifeVary: 0.2,
    rate: 30,
    from: { width: 150, height: 120 },
    launch: { angle: -90, angleVary: 25, speed: 110, speedVary: 30 },
    size: { start: 26, end: 70 },
    turn: { start: 0, startVary: 180, end: 60 },
    color: { start: '#FFFFFF', startAlpha: 0.85, end: '#FFFFFF', endAlpha: 0 },
  });
  kit.particles(`${FOLDER}/sparkles_particle/sparkles_particle`, {
    picture: { svg: twinkle(24, 24, 20), w: 48, h: 48 },
    max: 24,
    life: 0.7,
    lifeVary: 0.2,
    rate: 44,
    from: { width: 70, height: 90 },
    launch: { angle: -90, angleVary: 180, speed: 70, speedVary: 30 },
    size: { start: 30, startVary: 8, end: 6 },
    color: { start: '#FFCB3D', end: BUTTER, endAlpha: 0.2 },
  });
  for (const [name, sound] of Object.entries(SOUNDS)) kit.effect(`${FOLDER}/sounds/${name}`, sound);
};
