// Hide and seek at plum dusk, with a cat in a pointed hat.
const { PAPER, path, circle, rect, faint, ground } = require('../../../../tools/contentkit/drawing/recipes');
const { word, plank, star, button } = require('../../../look/parts');
const { PINK, BUTTER, MINT, SKY, pen, times, polar, put, twinkle, burst } = require('../../../look/pen');
const { frames } = require('../../../look/actors');
const { dusk, night, plane, grass } = require('../../../look/outdoors');
const { SUN, named, hearts, backButton, signButton } = require('../../../look/sets');
const { card, air, stars } = require('../../../menus/card');
const { games, rewards } = require('../../../sounds/effects');
const { palace, farPalace, room, frame, OPENING } = require('./palace');
const { witch, wand, onBroom, bat } = require('./cat');

const FOLDER = 'global/games/witch';
const screen = svg => ({ svg, w: 768, h: 1280 });
const inWindow = svg => ({ svg, w: 180, h: 220 });

module.exports = kit => {
  kit.picture(`${FOLDER}/palace`, { svg: palace, w: 768, h: 1240 });
  kit.picture(`${FOLDER}/window_1`, inWindow(room(false)));
  kit.atlas(`${FOLDER}/witch1`, {
    sky: screen(dusk(860)),
    back: backButton(),
    ...hearts(),
    start_activity_witch: flying(0.2, 'laughing'),
    witch: inWindow(
      room(true) +
        pen().cut(
          OPENING,
          witch(pen(94, 256, 0.275), { mood: 'wink', tilt: -8, arms: [132, 30], legs: false, tail: false }),
        ),
    ),
    witch_alive: starBar(false),
    witch_dead: starBar(true),
    boom: inWindow(
      burst(90, 110, 62, PAPER) +
        times(5, i => star(90 + polar(60, i * 72 - 90)[0], 116 + polar(72, i * 72 - 90)[1], 44, true, { line: 3 })),
    ),
    window_2: inWindow(frame()),
    you_win_palace: onLawn(true, '#B8A6DC', '#AB98D4'),
    you_loose_palace: onLawn(false, '#94AADC', '#879DD4'),
    you_win: { svg: bowing(), w: 520, h: 600 },
  });
  kit.atlas(`${FOLDER}/witch2`, {
    ...frames('fdk_', 6, { x: -170, y: -170, w: 340, h: 340, once: true }, firework),
    you_loose_sky: screen(night(900)),
    you_loose: flying(0.46, 'giggle'),
  });
  kit.atlas(`${FOLDER}/witch3`, {
    first_bg_activity: screen(dusk(800)),
    first_bg_palace: { svg: farPalace(230, -30, 0.59, true), w: 460, h: 700 },
    first_bg_witch: flying(0.38, 'wink'),
    first_bg_bat: { svg: bat(pen(130, 70, 0.85, -12)), w: 240, h: 130 },
    levels_banner: { svg: plank(22, 7, 724, 131), w: 768, h: 152 },
    ...named(LAYOUTS.map((layout, i) => ({ [`lev_${i + 1}`]: levelSign(layout, i + 4) }))),
    choose_circle: {
      svg: pen().cord('M30 7H74Q97 7 97 30V86Q97 109 74 109H30Q7 109 7 86V30Q7 7 30 7Z', SUN, 7),
      w: 104,
      h: 116,
    },
    play_act_btn: signButton('leaf', 'play', 210, 200),
    back: backButton(),
  });
  for (const [name, effect] of Object.entries(SOUNDS)) kit.effect(`${FOLDER}/audio/${name}`, effect);
  card(kit, { menu: 'games', id: 'witch', priority: 17, price: 30, picture: closeUp() });
};

const flying = (scale, mood) => ({
  svg: onBroom(pen(360 * scale, 560 * scale, scale), mood),
  w: Math.ceil(840 * scale),
  h: Math.ceil(900 * scale),
});
const bowing = () =>
  ground(260, 574, 240, 0.2) +
  witch(pen(260, 574, 0.6, 3), {
    mood: 'giggle',
    tilt: 12,
    arms: [104, [10, -230]],
    front: true,
    legs: [0, 16],
    holds: [wand, null],
  });
const starBar = isFull => ({
  svg:
    pen().small(rect(4, 4, 100, 20, 10, isFull ? '#8F62E0' : PAPER)) +
    times(5, i => star(16 + i * 19, 14, 17, isFull, { line: 1, form: false })),
  w: 108,
  h: 28,
});
const onLawn = (isLit, lawn, blade) => ({
  svg:
    put(0, -420, 1, 0, plane(1110, [10, 40, 60, 60, 60, 40, 10], lawn), grass(1140, blade, '#DCCDF0')) +
    farPalace(384, -30, 0.62, isLit),
  w: 768,
  h: 860,
});
const firework = share =>
  faint(
    1 - 0.6 * share ** 3,
    times(12, i =>
      twinkle(...polar(30 + 114 * share ** 0.6, i * 30), 14 + 10 * Math.sin(share * 3), [BUTTER, PINK, PAPER][i % 3]),
    ),
    times(12, i => circle(...polar(12 + 80 * share, i * 30 + 15), 9 - 4 * share, i % 2 ? MINT : SKY)),
  );

// A level shows its windows, and how many they are
const LAYOUTS = ['.O.O.O.O.', 'O.O.O.O.O', 'OOO...OOO', 'OOO.O.OOO', 'OOOO.OOOO', 'OOOOOOOOO'];
const levelSign = (layout, count) => ({
  svg:
    button(5, 5, 94, 104, 'grape', () => '') +
    times(9, i =>
      layout[i] === 'O'
        ? path(`M${28 + (i % 3) * 18} ${31 + Math.floor(i / 3) * 16}v-7a6 6 0 0 1 12 0v7Z`, '#FFF3B8')
        : '',
    ) +
    word(String(count), 52, 95, 36),
  w: 104,
  h: 116,
});

const closeUp = () =>
  air('#D6B4E6') +
  stars([24, 30, 11], [170, 130, 9], [20, 150, 7]) +
  witch(pen(94, 296, 0.37), { mood: 'wink', tilt: -8, legs: false, tail: false });

// She calls "cuckoo" from her window, and giggles when she is found
const tune = (instrument, notes, tempo) => ({
  notes: { tempo, voices: { tune: { instrument, volume: 80, notes } } },
  seconds: 0.8,
});
const SOUNDS = {
  wind_scary: { ...games.wind, loudness: -25 }, // behind her voice
  voice_1: tune('clarinet', 'G5 E5', 300),
  voice_2: tune('clarinet', 'A5 F5', 300),
  voice_3: tune('clarinet', 'E5 G5 C5', 400),
  witch_hurt_1: tune('xylophone', 'C6 E6 C6 E6 G6', 900),
  witch_hurt_2: tune('xylophone', 'G6 E6 G6 E6 C7', 900),
  fail_1: rewards.well_tried,
  'fireworks-01': rewards.fireworks,
  missed: games.oops,
};
