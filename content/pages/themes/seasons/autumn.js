// Wind, falling leaves and lanterns.
const { INK, PAPER, path, circle, ellipse } = require('../../../../tools/contentkit/drawing/recipes');
const { CHERRY, BLUSH, MANGO, BUTTER, LEAF, MINT, SKY, GRAPE, CREAM } = require('../../../look/pen');
const { pen, each, both, pair, whole, limb, puff } = require('../../../look/pen');
const { FRIENDS, face, paw } = require('../../../look/cast');
const { FAR, DUSK, BROWN, PINE, GOLD, draw, page, air, hill, moon, star, thread, tree } = require('../../scenery');
const { head } = require('../../drawings/cast');
const { crease } = require('../../drawings/marks');
const { toadstool } = require('../../drawings/plants');
const { ribbon } = require('../../drawings/toys');

const maple = (at, fill) =>
  at(path(whole('M0 -84L22 -44L44 -54L38 -10L76 -24L66 8L80 20L36 48L0 44'), fill)) + at.flat(crease('M0 -20V80'));
const acorn = at =>
  at(path(whole('M0 -30L56 -30C66 40 30 70 0 88'), GOLD)) +
  at(path(whole('M0 -100L10 -100L10 -74C56 -70 76 -44 72 -16Q40 -4 0 -4'), BROWN));
function squirrel() {
  const coat = MANGO,
    at = pen(470, 270, 1, 6);
  return page(
    air(),
    hill(650, 10, FAR),
    draw(
      path(
        'M370 660C200 690 120 580 160 460Q190 380 160 340C120 380 40 350 40 260C40 130 200 90 280 180C350 260 320 370 310 440L400 440Z',
        '#E3A066',
      ),
      crease('M160 340C130 300 160 250 200 270M200 500Q196 570 250 606M240 430Q226 470 240 520'),
    ),
    draw(ellipse(570, 680, 60, 26, coat)),
    draw(ellipse(460, 530, 134, 160, coat), ellipse(506, 550, 76, 120, CREAM)),
    draw(circle(400, 606, 80, coat) + ellipse(434, 686, 80, 28, coat), crease('M490 712v-20M468 714v-20')),
    both(side =>
      at.on(
        side * 70,
        -80,
        1,
        side * 12,
      )(
        path(whole('M0 -140Q8 -110 26 -96C56 -60 46 -10 30 20L0 20'), coat),
        path(whole('M0 -84C26 -56 24 -30 16 0L0 0'), BLUSH),
      ),
    ),
    at(
      path(whole('M0 -110C80 -110 116 -60 120 -6C156 40 120 122 0 124'), coat),
      path(whole('M0 0C40 0 40 44 80 56Q110 80 90 140L0 140'), CREAM),
    ),
    face(at.on(4, -14, 0.84), {
      gap: 64,
      nose: INK,
      teeth: true,
      mouthAt: 66,
      mouthSize: 1.15,
      mood: 'laughing',
      gaze: [0.6, 0.5],
    }),
    draw(path(limb([560, 440], [650, 470], [640, 500], 52), coat)),
    acorn(pen(590, 500, 1.04, 12)),
    draw(path(limb([420, 450], [460, 520], [530, 510], 56, 52), coat)),
    maple(pen(676, 250, 0.7, 24), CHERRY),
    maple(pen(86, 540, 0.72, -20), CHERRY),
    maple(pen(90, 70, 0.66, -60), BUTTER),
  );
}

const bat = at =>
  at(path(pair('M30 -10Q80 -60 140 -34Q124 0 136 34Q100 14 88 48Q60 24 30 40Z'), GRAPE)) +
  at(circle(0, 0, 54, '#8773A3') + path(pair('M10 -50L44 -84L52 -14Z'), '#8773A3')) +
  face(at.on(0, -6, 0.36), { gap: 62 });
function pumpkin() {
  const at = pen(375, 552, [1, 0.92]);
  return page(
    air(DUSK),
    moon(656, 100),
    star(680, 290, 76, 12),
    star(70, 320, 76, -12),
    hill(640, 20, PINE),
    draw(ellipse(394, 390, 120, 70, FRIENDS.cat.coat)),
    head(pen(400, 252, 0.8, 6), 'cat', {
      marks: '',
      inEar: FRIENDS.cat.coat,
      mood: 'wink',
      hat: on =>
        on(path('M-16 -170Q-20 -220 4 -246L44 -228Q22 -204 26 -170Z', LEAF)) +
        on(path(whole('M0 -186C60 -186 84 -150 86 -120Q40 -100 0 -100'), MANGO)),
    }),
    at(both(side => ellipse(side * 160, 10, 126, 168, MANGO))),
    at(
      ellipse(0, 14, 204, 180, MANGO),
      path(pair('M44 -20L84 -96L130 -20Z') + 'M-26 30L0 -16L26 30Z', BUTTER),
      path('M-140 40Q-90 70 -56 72V98H-18V76Q70 78 140 40Q120 130 56 148V122H18V156Q-110 160 -140 40Z', BUTTER),
    ),
    both(side => paw(pen(390 + side * 124, 412, 0.9, -side * 14), 'cat')),
    bat(pen(136, 120, 0.8, -16)),
  );
}

function kite() {
  const at = pen(450, 270, 1, 22);
  return page(
    air(),
    hill(706, 14),
    thread('M354 504C330 580 370 626 430 620S500 580 546 600S630 620 676 570'),
    each(
      [
        [426, 620, 14, CHERRY],
        [546, 600, 100, BUTTER],
        [660, 590, -30, GRAPE],
      ],
      ribbon,
    ),
    tree(110, 724, 0.8, MANGO),
    toadstool(pen(256, 736, 0.9)),
    maple(pen(670, 440, 0.6, 50), MANGO),
    at(
      path('M0 -256L220 -50L0 256L-220 -50Z', CHERRY),
      path('M0 -50V-270H240V-50Z', SKY),
      path('M0 -50V270H-240V-50Z', MINT),
      path('M0 -50V270H240V-50Z', GRAPE),
      circle(0, -30, 116, BUTTER),
    ),
    face(at.on(0, -46, 0.82), { gap: 62, mood: 'laughing' }),
    draw(puff(120, 130, 92, 66, 9, PAPER)),
    face(pen(126, 116, 0.5, 10), { mood: 'amazed', blink: true }),
    draw.flat(crease('M130 236q40 60 110 70M80 250q40 110 150 120c50 4 50 60 14 56q-20 -4 -14 -24')),
  );
}

module.exports = { autumn_leaves: squirrel(), pumpkin_night: pumpkin(), kite_wind: kite() };
