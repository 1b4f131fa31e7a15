// Nine days in the life of the dinosaurs.
const { PAPER, path, circle } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, PINK, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, ICE, GRAPE, puff } = require('../../../look/pen');
const { HATS } = require('../../../look/wardrobe');
const { fromRight, overhanging, standingOn, box, withAir } = require('../boxes');
const { closeUp, puzzle } = require('../puzzle');
const { SUN, BROWN, BARK, TAN, LIME, CORAL, mirror, turned, sun } = require('../../../look/shapes');
const { scarf, bobbleHat } = require('../animals/ice');
const { turtle } = require('../animals/reef');
const { trunked } = require('../animals/savanna');
const { sauropod, triceratops, stegosaurus, ankylosaurus, sailback } = require('./herd');
const { tRex, crested, pterodactyl, plesiosaur, hatchling } = require('./herd');
const lands = require('./lands');
const things = require('./things');

const { partyHat, hairBow, kerchief, nightcap, present } = things;
const IN_THE_AIR = '#7FB4DC';

function inTheMeadow() {
  const hero = sauropod({ coat: MINT, trim: BUTTER, tall: 290, hat: things.garland, lashes: true });
  return {
    background: lands.flowerMeadow,
    hollow: '#6FB287',
    table: [
      [hero, withAir(box(fromRight(5), 525, 455, 350))],
      [mirror(tRex({ coat: MANGO, trim: CHERRY })), box(10, 740, 330, 370)],
      [triceratops({ coat: '#B99BEA', trim: PINK }), box(fromRight(5), 880, 410, 240)],
      [turned(-8, pterodactyl({ coat: SKY, trim: ICE })), box(250, 130, 400, 250), IN_THE_AIR],
      [mirror(stegosaurus({ coat: SUN, trim: LEAF, mood: 'yum' })), box(10, 470, 320, 200)],
    ],
    card: closeUp(['#BFE6FB', '#B7E2B6'], [hero, 150, 10, 300]),
  };
}
function underTheVolcano() {
  const hero = tRex({ coat: LEAF, trim: SUN, mood: 'amazed', gaze: [-0.4, -1] });
  return {
    background: lands.sundown,
    hollow: '#BE82A6',
    table: [
      [things.volcano, box(320, 190, 420, 430)],
      [turned(12, pterodactyl({ coat: CHERRY, trim: BUTTER, mood: 'giggle' })), box(110, 120, 310, 210)],
      [mirror(sailback({ coat: SKY, trim: MANGO })), box(10, 560, 380, 260)],
      [mirror(ankylosaurus({ coat: BUTTER, trim: MINT, mood: 'calm' })), box(14, 880, 400, 230)],
      [hero, box(fromRight(2), 700, 340, 400)],
    ],
    card: closeUp(['#FFCBC4', '#EDBBC3'], [things.volcano, 96, 0, 200]),
  };
}
function inTheLagoon() {
  const bather = crested({ coat: PINK, trim: GRAPE, mood: 'laughing' });
  return {
    background: lands.lagoon,
    hollow: '#55A9BC',
    table: [
      [
        plesiosaur({ coat: '#7C9CF0', trim: ICE, hat: head => HATS.cap(head.on(0, 6, 0.55)) }),
        box(fromRight(10), 330, 390, 350),
      ],
      [things.coconutPalm, box(20, 170, 290, 380), '#C4B184'],
      [things.crocodile, box(fromRight(10), 730, 440, 190)],
      [mirror(draw => bather(draw) + things.swimRing(SUN)(draw.on(0, -104, 0.9))), box(14, 720, 310, 385)],
      [turtle, box(470, 935, 250, 185)],
    ],
    card: closeUp(['#A5E8E4', '#84D3DC'], [things.crocodile, 176, 34, 340]),
  };
}
function inTheNursery() {
  const baby = hatchling({ coat: MINT, trim: MANGO });
  return {
    background: lands.nursery,
    hollow: '#C9A583',
    table: [
      [things.nest, box(250, 920, 290, 190)],
      [baby, box(30, 860, 200, 250)],
      [things.pram({ coat: LIME, trim: LEAF, mood: 'giggle' }), box(20, 440, 290, 260)],
      [tRex({ coat: SKY, trim: SUN, holds: things.rattle, collar: kerchief(PAPER) }), box(540, 850, 220, 250)],
      [mirror(triceratops({ coat: SUN, trim: CORAL, mood: 'giggle', hat: hairBow(SKY) })), box(110, 700, 260, 160)],
      [
        sauropod({
          coat: '#B99BEA',
          trim: BLUSH,
          tall: 450,
          mood: 'calm',
          lashes: true,
          gaze: [-1, 1],
          hat: hairBow(CHERRY),
        }),
        box(fromRight(0), 300, 420, 520),
      ],
    ],
    card: closeUp(['#F6DDEE', '#F8E8CE'], [baby, 96, 6, 196]),
  };
}
function inTheDesert() {
  const hero = tRex({ coat: '#F2788F', trim: GRAPE, hat: things.sunHat });
  return {
    background: lands.desert,
    hollow: '#CF9660',
    table: [
      [mirror(hero), box(10, 690, 350, 420)],
      [things.pricklyCactus, box(490, 480, 250, 330)],
      [mirror(stegosaurus({ coat: MINT, trim: CHERRY, mood: 'wink' })), box(60, 430, 390, 230)],
      [ankylosaurus({ coat: SKY, trim: GRAPE }), withAir(box(360, standingOn(1100), 313, 241))],
      [sun('wink'), box(110, 120, 220, 220), '#E0BE94'],
    ],
    card: closeUp(['#FDE6BC', '#F4CF9C'], [hero, 122, 2, 290]),
  };
}
function atTheWaterfall() {
  const hero = pterodactyl({ coat: GRAPE, trim: BLUSH, lashes: true });
  return {
    background: lands.waterfall,
    hollow: '#8FA6B8',
    table: [
      [turned(6, hero), box(190, 70, 440, 280), IN_THE_AIR],
      [sailback({ coat: LIME, trim: PINK, mood: 'giggle' }), box(fromRight({ sx: 5 }), standingOn(820), 250, 140)],
      [crested({ coat: MANGO, trim: SKY, gaze: [-1, -1] }), box(fromRight(5), standingOn(680), 270, 320)],
      [mirror(plesiosaur({ coat: MINT, trim: BUTTER, mood: 'laughing' })), box(90, 780, 400, 335), '#5FA6BE'],
      [mirror(triceratops({ coat: '#F2788F', trim: SUN, mood: 'amazed' })), box(6, standingOn(660), 310, 210)],
    ],
    card: closeUp(['#C3ECF6', '#B7E2B6'], [hero, 96, 10, 290]),
  };
}
function inTheSnow() {
  const mammoth = trunked({
    coat: BROWN,
    inEar: TAN,
    ear: 0.7,
    tusk: 2.2,
    over: draw =>
      draw(path('M-20 -178C90 -200 140 -150 134 -60L114 -76L102 -44L80 -68L62 -36L42 -62L22 -34L4 -62L-20 -40Z', BARK)),
    hair: head => head(puff(0, -68, 40, 18, 8, BARK)),
  });
  const woolly = colour => ({
    hat: head => bobbleHat(colour)(head.on(0, 0, 0.52)),
    collar: neck => scarf(neck.on(0, -2, 0.9), colour),
  });
  const rider = stegosaurus({ coat: LIME, trim: MANGO, mood: 'laughing', ...woolly(GRAPE) });
  return {
    background: lands.snowfield,
    hollow: '#9DB2E0',
    table: [
      [things.snowyFir, box(overhanging, 290, 204, 300)],
      [mammoth, box(fromRight({ sx: 5 }), 750, 440, 350)],
      [
        turned(
          8,
          mirror(draw => rider(draw) + things.sledge(draw)),
        ),
        box(50, 330, 470, 340),
      ],
      [
        mirror(tRex({ coat: SKY, trim: PAPER, ...woolly(CHERRY), holds: paw => paw(circle(-10, -22, 32, PAPER)) })),
        box(6, 700, 320, 400),
      ],
    ],
    card: closeUp(['#CDD6F7', '#FCFDFF'], [mammoth, 122, 14, 260]),
  };
}
function atTheBirthday() {
  const hero = triceratops({ coat: MINT, trim: SUN, mood: 'laughing', hat: partyHat(CHERRY) });
  return {
    background: lands.picnic,
    hollow: '#74AE88',
    table: [
      [things.cake, box(250, 850, 260, 250), '#D99AAA'],
      [mirror(hero), box(14, 570, 370, 260)],
      [
        sauropod({ coat: '#7C9CF0', trim: ICE, tall: 400, mood: 'giggle', hat: partyHat(MANGO) }),
        box(fromRight(0), 330, 380, 500),
      ],
      [
        turned(
          -6,
          pterodactyl({ coat: MANGO, trim: BUTTER, holds: feet => present(GRAPE, SUN)(feet.on(0, 116, 0.85)) }),
        ),
        box(70, 160, 340, 320),
        '#A9A0CF',
      ],
      [tRex({ coat: PINK, trim: GRAPE, mood: 'yum', hat: partyHat(SKY) }), box(520, 835, 240, 285)],
      [
        draw => present(SKY, CHERRY)(draw.on(0, 0, 1.2)) + present(SUN, GRAPE)(draw.on(96, 4, 0.7, 6)),
        box(16, 900, 220, 200),
        '#D99AAA',
      ],
    ],
    card: closeUp(['#FCE0EA', '#B7E2B6'], [hero, 164, 4, 330]),
  };
}
function atBedtime() {
  const sleeper = things.curledUp({ coat: PINK, trim: BUTTER, hat: nightcap(MINT) });
  return {
    background: lands.starryNight,
    hollow: '#6875BC',
    table: [
      [things.moon, box(370, 60, 340, 380)],
      [mirror(sleeper), box(14, 530, 400, 260)],
      [things.inBed({ coat: LIME, trim: MANGO }), box(20, 830, 440, 280)],
      [
        crested({ coat: MANGO, trim: GRAPE, mood: 'calm', blink: true, holds: things.teddy, collar: kerchief(SKY) }),
        box(440, 610, 320, 380),
      ],
    ],
    card: closeUp(['#9AA5E0', '#B2BFEA'], [sleeper, 152, 22, 290]),
  };
}

const SCENES = [
  inTheMeadow,
  underTheVolcano,
  inTheLagoon,
  inTheNursery,
  inTheDesert,
  atTheWaterfall,
  inTheSnow,
  atTheBirthday,
  atBedtime,
];

module.exports = kit =>
  SCENES.forEach((scene, i) => puzzle(kit, `dino_${i + 1}`, { ...scene(), priority: 19 + i, price: i === 7 ? 20 : 0 }));
