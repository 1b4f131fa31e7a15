// Friends who look out of something, or ride in it.
const { INK, PAPER, path, circle, ellipse, rect, stroke } = require('../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, CREAM } = require('../../look/pen');
const { steps, each, both, mirrored, pair, whole, puff } = require('../../look/pen');
const { SUN, BROWN, BARK, TAN, LILAC, SLATE, SILVER, CORAL, strand, spots } = require('../../look/shapes');
const { SEA } = require('../../pages/scenery');
const { CRUST, RUST, STONE, starAt, heartAt, bars, bands, wheel } = require('../drawings/shapes');
const { peeping } = require('./poses');
const hats = require('./hats');

const tub = (wide, deep, fill) =>
  path(whole(`M0 70L${wide} 70C${wide} ${deep - 20} ${wide - 30} ${deep} 0 ${deep}`), fill);
const handle = (draw, fill) => draw.flat(stroke('M96 100C170 80 170 170 84 160', fill, 22));

module.exports = {
  // ---------- on the table ----------
  teacupMouse: peeping(
    'mouse',
    {},
    draw =>
      handle(draw, SKY) +
      draw(rect(-130, 176, 260, 22, 10, PAPER)) +
      draw(tub(112, 184, SKY), heartAt(0, 134, 60, PAPER)),
  ),
  cocoaBear: peeping(
    'polarBear',
    { hat: hats.bobble(MINT, BUTTER) },
    draw => handle(draw, CHERRY) + draw(rect(-100, 70, 200, 124, 24, CHERRY), starAt(0, 140, 44, PAPER)),
  ),
  honeyBear: peeping(
    'bear',
    { mood: 'yum' },
    draw =>
      draw(ellipse(0, 138, 120, 66, SKY), puff(0, 92, 100, 26, 9, SUN) + rect(-30, 100, 28, 70, 14, SUN)) +
      draw(rect(-104, 68, 208, 26, 12, SUN)),
  ),
  conePanda: peeping(
    'panda',
    { rim: false, hat: head => head(circle(0, -150, 34, CHERRY)) },
    draw =>
      draw(path('M-74 84H74L8 176H-8Z', CRUST), stroke(pair('M-50 100L30 136M0 100L50 106'), BROWN, 13)) +
      draw(puff(0, 82, 80, 12, 10, PINK)),
  ),
  cupcakeHamster: peeping(
    'hamster',
    { rim: false, mood: 'glad' },
    draw =>
      draw(path('M-106 100H106L80 196H-80Z', GRAPE), bars(-90, 90, 20, LILAC)) + draw(puff(0, 92, 112, 16, 12, BLUSH)),
  ),
  pumpkinCat: peeping(
    'cat',
    { coat: STONE, marks: ellipse(0, 90, 80, 56, CREAM) },
    draw =>
      draw(mirrored(ellipse(70, 132, 62, 66, RUST))) +
      draw(ellipse(0, 134, 84, 68, MANGO), path(pair('M16 136L34 106L52 136Z') + 'M-50 152H50Q0 204 -50 152Z', BUTTER)),
  ),

  // ---------- in the house ----------
  bootKitten: peeping(
    'cat',
    {},
    draw =>
      draw(
        path('M-80 80H80V140Q170 140 170 204H-80Z', CHERRY),
        rect(-90, 184, 270, 30, 0, SLATE),
        spots(PAPER, -40, 140, 14, 20, 150, 14, 100, 164, 12),
      ) + draw(rect(-92, 70, 184, 30, 12, SKY)),
  ),
  stockingPuppy: peeping(
    'dog',
    { mood: 'glad' },
    draw =>
      draw(
        path('M-76 90H76V170Q76 226 10 226H-100C-160 226 -160 156 -76 156Z', CHERRY),
        circle(-134, 196, 46, LEAF),
        circle(76, 214, 44, LEAF),
        starAt(0, 156, 34, PAPER),
      ) + draw(rect(-92, 70, 184, 40, 14, PAPER)),
  ),
  boxCat: peeping(
    'cat',
    { coat: PAPER, marks: circle(110, -90, 90, MANGO) },
    draw =>
      draw(rect(-104, 72, 208, 116, 4, CRUST), heartAt(0, 140, 56, CHERRY)) +
      draw(path(pair('M96 72L116 66L156 116L104 126Z'), BROWN)),
  ),
  hatRabbit: peeping(
    'rabbit',
    { mood: 'glad', ears: [14, 14] },
    draw =>
      draw(rect(-80, 80, 160, 104, 14, GRAPE), rect(-90, 104, 180, 26, 0, CHERRY)) +
      draw(rect(-130, 70, 260, 26, 12, GRAPE)) +
      draw(mirrored(starAt(126, -20, 32, SUN))),
  ),
  letterChick: peeping(
    'chick',
    { rim: false },
    draw =>
      draw(
        path('M-130 40L0 100L130 40V184H-130Z', PAPER),
        stroke(pair('M0 110L130 184'), LILAC, 13),
        heartAt(0, 124, 70, CHERRY),
      ),
    draw => draw(path('M-130 44L0 -40L130 44V120H-130Z', PINK)),
  ),
  bathElephant: peeping(
    'elephant',
    { rim: false },
    draw =>
      draw(mirrored(rect(70, 180, 30, 32, 8, SUN))) +
      draw.on(0, 54)(tub(140, 140, PINK)) +
      draw(rect(-152, 116, 304, 22, 10, PAPER)) +
      draw(spots(PAPER, -110, 100, 24, -74, 104, 22, 116, 100, 24)),
    draw => draw(ellipse(0, 100, 70, 60, '#8FC4F2')),
  ),
  bedBear: peeping(
    'bear',
    { mood: 'asleep', coat: TAN },
    draw =>
      draw(
        rect(-124, 70, 248, 100, 14, CHERRY),
        rect(-130, 60, 260, 34, 0, PAPER),
        spots(PAPER, -70, 124, 13, 0, 124, 13, 70, 124, 13),
      ) + draw(rect(-140, 150, 280, 26, 4, CRUST) + mirrored(rect(118, 120, 28, 76, 12, CRUST))),
    draw => draw(rect(-130, -120, 260, 220, 70, SKY)) + draw(rect(-112, -40, 224, 130, 30, PAPER)),
  ),
  pramPiglet: peeping(
    'pig',
    {},
    draw =>
      draw.flat(stroke('M110 90L136 30H166', GRAPE, 16)) +
      draw(tub(120, 166, MINT), rect(-130, 60, 260, 30, 0, PAPER)) +
      both(side => wheel(draw, side * 76, 174, 30)),
    draw => draw(path('M-124 80C-160 -40 -90 -120 0 -116V80Z', MINT)),
  ),
  toyBoxRaccoon: peeping(
    'raccoon',
    {},
    draw => draw(rect(-124, 70, 248, 124, 8, SUN), rect(-130, 70, 260, 26, 0, CHERRY), starAt(0, 146, 40, CHERRY)),
    draw => draw(circle(106, 44, 42, SKY), rect(60, 34, 100, 20, 0, PAPER)) + draw(rect(-144, 20, 60, 60, 6, LEAF)),
  ),
  pianoLion: peeping('lion', { rim: 96, mood: 'glad' }, draw =>
    draw(
      rect(-144, 84, 288, 84, 10, GRAPE) + mirrored(rect(104, 160, 26, 40, 4, GRAPE)),
      rect(-126, 102, 252, 50, 0, PAPER),
      steps(-108, 100, 40, x => rect(x, 102, 18, 30, 0, INK)),
    ),
  ),

  // ---------- out of doors ----------
  potFrog: peeping(
    'frog',
    { mood: 'glad' },
    draw =>
      draw(path('M-90 90H90L70 190H-70Z', RUST), heartAt(0, 148, 54, BUTTER)) + draw(rect(-106, 70, 212, 36, 8, MANGO)),
  ),
  easterBasket: peeping(
    'rabbit',
    { rim: false, ears: [24, 24] },
    draw =>
      each(
        [
          [-88, 70, PINK],
          [88, 70, SKY],
          [0, 108, BUTTER],
        ],
        (x, y, fill) => draw(ellipse(x, y, 34, 40, fill), rect(x - 40, y - 16, 80, 14, 0, PAPER)),
      ) + draw.on(0, 40)(tub(130, 146, CRUST), bands(90, 140, 18, BROWN)),
  ),
  kennelDog: peeping(
    'dog',
    { mood: 'glad' },
    undefined,
    draw =>
      draw(path('M-136 100V-60L0 -160L136 -60V100Z', SKY), rect(-90, -84, 180, 200, 70, SLATE)) +
      draw.flat(stroke('M-150 -56L0 -166L150 -56', CHERRY, 34)),
  ),
  iglooPenguin: peeping('penguin', { hat: hats.scarf(CHERRY), rim: false }, undefined, draw =>
    draw(
      path('M-170 124C-180 -210 180 -210 170 124Z', PAPER),
      stroke('M-170 60H170M-170 0H170M-170 -60H170' + pair('M40 -60V-130M134 0V60'), SEA, 13),
      rect(-96, -84, 192, 240, 84, SEA),
    ),
  ),
  tentFox: peeping(
    'fox',
    { rim: 76 },
    undefined,
    draw =>
      draw(path('M0 -226L60 -206L0 -186Z', CHERRY) + rect(-7, -226, 14, 60, 0, CHERRY)) +
      draw(path('M0 -190L190 40V96H-190V40Z', MINT), path('M0 -150L130 100H-130Z', SLATE)),
  ),
  towerMouse: peeping('mouse', { hat: hats.crown, rim: false }, draw =>
    draw(
      path(whole('M0 76L24 76L24 104L70 104L70 70L124 70L124 130L94 150L94 220L0 220'), BUTTER),
      rect(-30, 150, 60, 90, 28, CHERRY),
      mirrored(rect(54, 156, 20, 30, 0, SKY)),
    ),
  ),
  cloudLamb: peeping(
    'lamb',
    { mood: 'asleep' },
    draw => draw(puff(0, 116, 130, 36, 10, ICE)) + draw(starAt(126, -92, 34, SUN)),
  ),

  // ---------- on the way ----------
  paperBoatHamster: peeping(
    'hamster',
    { hat: hats.peaked(PAPER, SKY), rim: false },
    draw => draw(path('M-156 56L0 96L156 56L96 166H-96Z', CHERRY), path('M0 96L96 166H-96Z', CORAL)),
    draw => draw(ellipse(0, 90, 66, 50, '#FFB05E')),
  ),
  ringPig: peeping(
    'pig',
    { rim: 90 },
    draw => draw(rect(-136, 80, 272, 74, 37, PAPER), bars(-116, 130, 46, CHERRY)),
    draw => draw(ellipse(0, 90, 70, 50, '#FFC4CE')),
  ),
  umbrellaBoat: peeping(
    'chick',
    { mood: 'glad' },
    draw => draw.on(20, 0)(tub(140, 176, GRAPE), path(whole('M0 60L56 60Q50 150 0 180'), PINK)),
    draw => draw.flat(stroke('M112 80V-60a24 24 0 0 1 48 0', BROWN, 18)),
  ),
  pirateShip: peeping(
    'tiger',
    { rim: false, hat: head => head(hats.dome(170, CHERRY), spots(PAPER, -70, -110, 20, 0, -130, 20, 70, -110, 20)) },
    draw =>
      draw.on(36, 0)(
        path('M-156 50H-110V72H156Q140 150 100 170H-110Q-150 130 -156 50Z', BROWN),
        rect(-170, 88, 340, 16, 0, SUN),
        spots(ICE, -70, 132, 15, 0, 132, 15, 70, 132, 15),
      ),
    draw => draw(rect(100, -130, 14, 210, 0, BARK)) + draw(path('M114 -120Q210 -50 190 44H114Z', PAPER)),
  ),
  noodlePanda: peeping(
    'panda',
    { mood: 'yum', rim: false },
    draw =>
      draw(stroke('M70 104L146 2', SKY, 20) + circle(145, 4, 26, SKY)) +
      draw(puff(0, 104, 100, 14, 12, BUTTER), spots(LEAF, -50, 98, 12, 30, 96, 12)) +
      draw.on(0, 40)(tub(124, 160, CHERRY), rect(-130, 96, 260, 18, 0, PAPER)),
  ),
  sleighBear: peeping(
    'bear',
    { hat: hats.pointed(CHERRY), rim: false },
    draw =>
      draw.flat(stroke('M-130 196H120Q166 196 156 156M-70 160V196M70 160V196', SUN, 18)) +
      draw(
        path('M-150 20Q-110 20 -90 76H90Q110 50 150 56Q150 164 80 164H-90Q-150 150 -150 20Z', CHERRY),
        starAt(0, 122, 36, SUN),
      ),
    draw => draw(rect(84, -10, 64, 90, 4, LEAF), rect(108, -20, 16, 100, 0, SUN)),
  ),
  carKoala: peeping(
    'koala',
    { rim: false },
    draw =>
      draw(mirrored(rect(66, 150, 46, 50, 12, SLATE))) +
      draw(
        rect(-126, 70, 252, 94, 34, CHERRY),
        mirrored(circle(84, 110, 22, BUTTER)),
        rect(-40, 100, 80, 30, 8, PAPER),
      ) +
      draw(rect(-134, 146, 268, 22, 10, ICE)),
  ),
  trainMonkey: peeping(
    'monkey',
    { hat: hats.peaked(SKY, SUN), rim: false, mood: 'glad' },
    draw =>
      draw(path('M136 70L126 0H186L176 70Z', SUN)) +
      draw(rect(-90, 70, 170, 96, 8, CHERRY) + rect(70, 60, 130, 106, 30, LEAF), rect(100, 50, 16, 130, 0, SUN)) +
      wheel(draw, -20, 160, 44, SUN) +
      wheel(draw, 80, 176, 28, SUN) +
      wheel(draw, 156, 176, 28, SUN),
  ),
  saucerCow: peeping(
    'cow',
    { rim: false },
    draw =>
      draw(mirrored(strand(SILVER, [60, 130, 16], [76, 150], [90, 176, 16]))) +
      draw(ellipse(0, 108, 160, 40, MINT), spots(PAPER, -100, 108, 14, -34, 116, 14, 34, 116, 14, 100, 108, 14)),
    draw => draw(ellipse(0, 6, 134, 126, ICE)),
  ),
  submarineCat: peeping(
    'cat',
    { coat: SILVER, marks: '', rim: false, hood: head => head(circle(0, -24, 222, CHERRY), circle(0, -24, 192, SKY)) },
    undefined,
    draw =>
      draw(path('M-10 -100V-176H60V-150H16V-100Z', CHERRY) + path('M-150 0L-200 -64V64Z', CHERRY)) +
      draw(ellipse(-10, -10, 164, 120, SUN)),
  ),
  balloonChick: draw =>
    draw.cord(pair('M44 110L96 -70'), INK, 6) +
    draw(ellipse(0, -130, 124, 100, CHERRY), ellipse(0, -130, 84, 104, BUTTER), ellipse(0, -130, 34, 104, SKY)) +
    peeping('chick', { rim: false }, at => at(rect(-96, 84, 192, 70, 20, CRUST), bands(114, 148, 24, BROWN)))(
      draw.on(0, 40, 0.9),
    ),
};
