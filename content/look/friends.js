// Who our friends are: a row for each, and the skulls, ears, marks and tails that the rows choose from.
const { PAPER, path, circle, ellipse, stroke } = require('../../tools/contentkit/drawing/recipes');
const { PINK, MANGO, BUTTER, LEAF, MINT, SKY, CREAM, both, pair, whole, puff, fine, gleam } = require('./pen');

// All skulls have one crown, so that every hat fits everybody
const CROWN = 'M0 -134C92 -134 148 -84 157 -10';
const ROUND = whole(CROWN + 'C160 14 168 30 166 56C160 116 84 138 0 138');
const TUFTED = whole(CROWN + 'Q162 16 186 30Q182 42 170 47Q176 58 186 66Q174 80 156 84C130 124 70 138 0 138');
const CHUBBY = whole(CROWN + 'C176 8 186 34 184 62C180 124 90 140 0 140');
const BULGING = whole(
  'M0 -112Q14 -112 24 -116C36 -184 150 -184 152 -98C152 -78 150 -66 156 -48C176 -20 184 10 182 44C178 112 90 138 0 138',
);
// The right ear, outside and inside
const EARS = {
  round: [
    'M62 -116C56 -186 160 -196 174 -126C178 -96 162 -70 140 -62Z',
    'M94 -112C92 -154 142 -158 148 -122Q150 -100 132 -90Z',
  ],
  small: [
    'M74 -112C70 -168 152 -178 163 -122C166 -98 154 -78 136 -70Z',
    'M100 -108C98 -142 136 -146 141 -118Q142 -100 128 -90Z',
  ],
  petal: [
    'M66 -116C56 -170 110 -200 152 -184C182 -150 172 -96 138 -66Z',
    'M92 -112C86 -146 114 -168 139 -160Q156 -128 126 -88Z',
  ],
  short: [
    'M50 -120C66 -166 104 -194 132 -192C166 -176 168 -100 146 -54Z',
    'M84 -116Q100 -152 127 -160Q144 -128 132 -86Z',
  ],
  pointed: [
    'M40 -120C66 -168 110 -206 136 -212Q150 -214 154 -198C164 -150 160 -90 146 -50Z',
    'M76 -118Q100 -160 131 -180Q142 -130 132 -84Z',
  ],
  tall: [
    'M34 -122C56 -180 112 -226 146 -236Q160 -238 163 -222C176 -160 168 -90 146 -44Z',
    'M74 -118Q98 -170 140 -198Q152 -136 132 -80Z',
  ],
  long: [
    'M26 -120C6 -190 26 -300 82 -304C140 -302 132 -190 98 -104Q56 -80 26 -120Z',
    'M50 -120C38 -180 48 -268 80 -272C110 -266 102 -180 80 -112Z',
  ],
};
// What is painted on the head
const muzzle = fill => path(whole('M0 18C44 18 70 50 70 84C70 116 40 132 0 132'), fill);
const bib = fill => path(whole('M0 -4C18 -4 20 46 60 56C100 64 120 100 110 160L0 160'), fill);
const MARKS = {
  tabby: bib(CREAM) + stroke('M0 -150L0 -92' + pair('M36 -150L30 -98M186 -2L134 6'), '#EE9433', 15),
  chin: path(whole('M0 22C30 22 34 52 66 60C100 70 110 110 100 160L0 160'), PAPER),
  cheeks: path(whole('M0 44C24 44 22 -26 72 -26C116 -26 126 30 280 22L280 160L0 160'), CREAM),
  blaze: path(whole('M0 -104C20 -104 12 30 44 52C80 70 120 20 280 34L280 160L0 160'), '#FFF6DF'),
  patches: path(pair('M62 -28C100 -30 124 14 120 40C114 70 66 68 44 54C20 36 26 -26 62 -28Z'), '#8773A3'),
  heart: path(whole('M0 -30C20 -96 136 -92 136 10C150 70 120 150 0 150'), PAPER),
  mask:
    path(whole('M0 10C20 -30 40 -66 80 -64C130 -60 150 -10 280 20L280 160L0 160'), PAPER) +
    path(pair('M18 22C24 -14 50 -30 78 -28C120 -24 140 20 172 48C130 66 60 68 18 22Z'), '#7A6C96') +
    path(whole('M0 -150L21 -150Q16 -40 0 20'), '#8F84A8'),
};
// Tails grow from (0, 0) to the right
const BRUSH = 'M0 -20C50 50 90 10 130 0Q166 -8 190 -36C220 70 160 144 90 134C40 128 6 80 -10 20Z';
const TAILS = {
  stub: (draw, { limbs, coat }) => draw(circle(58, 16, 28, limbs || coat)),
  bobble: draw => draw(puff(52, 22, 36, 36, 8, PAPER)),
  curl: (draw, { coat }) =>
    draw(
      path('M10 -20C40 50 116 70 126 24C132 -14 186 -10 182 34C172 134 30 116 -10 20Z', coat),
      circle(158, 4, 38, CREAM),
      stroke('M64 50L50 96M104 60L112 104', '#EE9433', 16),
    ),
  brush: (draw, { coat }) =>
    draw(path(BRUSH, coat), path('M120 -20L136 30L112 44L146 62L140 92L210 90L210 -50Z', CREAM)),
  ringed: (draw, { coat }) =>
    draw(path(BRUSH, coat), stroke('M74 10Q80 70 46 124M120 -6Q146 60 124 140M170 -30Q200 20 196 80', '#7A6C96', 27)),
};
// What only one or two have, each a function of the head's or the trunk's pen
const WOOL = '#FFF8EA',
  LAMB_SKIN = '#FAD3B0',
  BEE_DARK = '#6F5A8C';
const curl = (x, y) => stroke(`M${x} ${y}c-4 -22 28 -26 28 -6c0 10 -12 12 -14 4`, '#E9D5BE', 5);
const FLEECE = {
  behind: draw =>
    draw(puff(0, -26, 176, 120, 14, WOOL)) +
    both(side =>
      draw.on(
        side * 140,
        -30,
        1,
        side * 16,
        side < 0,
      )(
        path('M-10 -16C30 -50 104 -36 120 8C92 50 26 48 -10 16Z', LAMB_SKIN),
        path('M16 0C44 -22 80 -14 98 8C78 28 40 24 16 0Z', '#FFA9B8'),
      ),
    ),
  over: draw => draw(puff(0, -118, 122, 48, 11, WOOL), curl(-50, -100), curl(30, -112)),
  trunk: draw => draw(puff(0, -300, 104, 116, 12, WOOL), curl(-60, -300), curl(24, -320), curl(-10, -236)),
};
const crest = (draw, { coat }) =>
  draw(
    path(
      'M-26 -124Q-58 -160 -40 -174Q-22 -178 -12 -150Q-14 -196 8 -196Q26 -192 16 -150Q34 -176 48 -164Q56 -148 26 -124Z',
      coat,
    ),
  );
const feelers = draw =>
  draw.cord(pair('M44 -120Q50 -186 92 -200'), BEE_DARK, 9) +
  draw.small(both(side => circle(side * 98, -202, 23, PINK)));
const wings = draw =>
  both(side => {
    const wing = draw.on(side * 70, -330, 1.15, -side * 6, side < 0);
    return (
      wing(path('M0 20C60 0 150 20 140 76C126 120 30 90 0 20Z', '#D5F0FD')) +
      wing(path('M0 10C20 -90 170 -150 196 -76C212 -10 90 30 0 10Z', '#E6F7FF'), gleam('M110 -78Q146 -100 166 -78', 9))
    );
  });
const shell = draw =>
  draw(
    ellipse(0, -312, 196, 150, '#2CB09A'),
    stroke(pair('M120 -380L180 -410M120 -310L210 -310M110 -240L170 -200'), '#6FD9B8', 12),
  );
const plates = fine(stroke('M0 -350V-196M-66 -300Q0 -286 66 -300M-62 -244Q0 -230 62 -244', '#E8B94E', 6));
const stripes = stroke('M-150 -330Q0 -290 150 -330M-150 -250Q0 -206 150 -250', BEE_DARK, 38);

// A new friend is one row. Where it says nothing: the skull is round, the nose is ink, the inside of the ears is pink,
// limbs are of the coat's colour and paws of the belly's. lid is for eyes on a dark patch.
// behind and over belong to the head, back and trunk to the body; tummy replaces the belly's oval; hands: 'flipper' or 'plain'.
// prettier-ignore
const FRIENDS = {
  bear:      { coat: '#BC8157', belly: '#FBDFB5', iris: '#D9964F', ear: 'round', tail: 'stub', marks: muzzle('#FBDFB5'),
               inEar: '#FBDFB5', cheek: '#FF9C9C', girth: 1.2 },
  polarBear: { coat: '#FCFAFF', belly: '#E6EEFB', iris: SKY, ear: 'small', tail: 'stub', marks: muzzle('#E6EEFB'),
               brow: '#B4AAC8', girth: 1.2 },
  rabbit:    { coat: '#E9E1F3', belly: PAPER, iris: SKY, ear: 'long', tail: 'bobble', marks: MARKS.chin,
               nose: PINK, lashes: true, whiskers: true },
  cat:       { coat: '#FFC25E', belly: CREAM, iris: MINT, ear: 'pointed', tail: 'curl', marks: MARKS.tabby,
               skull: TUFTED, nose: PINK, lashes: true, whiskers: true },
  fox:       { coat: MANGO, belly: CREAM, iris: LEAF, ear: 'tall', tail: 'brush', marks: MARKS.cheeks,
               skull: TUFTED, inEar: CREAM, paws: '#A3694B' },
  raccoon:   { coat: '#B4AAC8', belly: PAPER, iris: MANGO, ear: 'short', tail: 'ringed', marks: MARKS.mask,
               skull: TUFTED, inEar: '#6E6385', paws: '#8A7DA6', lid: PAPER },
  panda:     { coat: PAPER, belly: PAPER, iris: '#C7A8F0', ear: 'round', tail: 'stub', marks: MARKS.patches,
               inEar: '#8B78A3', limbs: '#6F5A8C', lid: PAPER, brow: '#A99FBC', girth: 1.2 },
  hamster:   { coat: '#FFB05E', belly: '#FFF6DF', iris: '#C9803F', ear: 'petal', tail: 'stub', marks: MARKS.blaze,
               skull: CHUBBY, nose: '#F2788F', inEar: '#FFA9B8', teeth: true, girth: 1.5 },
  penguin:   { coat: '#4C63C4', belly: PAPER, iris: SKY, marks: MARKS.heart, beak: '#FFA93F', behind: crest,
               hands: 'flipper', paws: '#4C63C4', feet: MANGO, brow: '#B4AAC8', girth: 1.4,
               tummy: ellipse(0, -290, 100, 112, PAPER) },
  chick:     { coat: BUTTER, belly: '#FFF3B8', iris: '#C9803F', beak: MANGO, behind: crest, skull: CHUBBY,
               hands: 'flipper', paws: BUTTER, feet: MANGO, girth: 1.4 },
  lamb:      { coat: LAMB_SKIN, belly: WOOL, iris: SKY, marks: fine(muzzle('#FFEBD6')), ...FLEECE, tail: 'bobble',
               nose: '#F2788F', lashes: true, hands: 'plain', paws: '#A3694B' },
  bee:       { coat: '#FFD34D', belly: '#FFD34D', iris: '#C9803F', behind: feelers, back: wings, tummy: stripes,
               nose: false, lashes: true, hands: 'plain', paws: BEE_DARK, girth: 1.3 },
  frog:      { coat: '#7FD35E', belly: '#EAF8B8', iris: MANGO, skull: BULGING, marks: ellipse(0, 150, 170, 84, '#EAF8B8'),
               nose: false, brow: false, gap: 86, eyesAt: -112, mouthAt: -6, mouthSize: 1.55, hands: 'plain',
               paws: '#A5E069', girth: 1.25, hatAt: -56 },
  turtle:    { coat: '#A5E069', belly: BUTTER, iris: MINT, back: shell, tummy: ellipse(0, -290, 90, 110, BUTTER) + plates,
               marks: fine(circle(-34, -104, 13, '#8ACD55'), circle(8, -112, 9, '#8ACD55'), circle(38, -96, 11, '#8ACD55')),
               nose: false, hands: 'plain', paws: '#A5E069', girth: 1.25 },
};

module.exports = { FRIENDS, ROUND, EARS, TAILS };
