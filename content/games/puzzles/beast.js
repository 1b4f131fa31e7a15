// Whoever goes on four legs: the body from the side, and a large head that looks at the child.
const { INK, mix, path, rect } = require('../../../tools/contentkit/drawing/recipes');
const { shadowed, put } = require('../../look/pen');
const { face } = require('../../look/cast');

const HEAD = 'M0 -68C48 -68 74 -42 78 0C82 44 52 68 0 68C-52 68 -82 44 -78 0C-74 -42 -48 -68 0 -68Z';
// The belly is at y = -46; the legs are so long and so thick
function trunk(legs, thick) {
  const leg = `V${legs - 12}q0 12 -12 12h${24 - thick}q-12 0 -12 -12`;
  return (
    'M-92 -110C-92 -166 -50 -178 20 -178C90 -178 126 -156 126 -104C126 -80 120 -66 116 -54' +
    `${leg}V-46Q20 -34 ${thick - 74} -46${leg}V-58Q-92 -80 -92 -110Z`
  );
}

// It looks to the left.
// coat, hoof, skin   colours; skin is that of the head
// legs, thick        how much longer than a pig's its legs are, and how thick
// neck, marks        shapes: what joins the trunk's outline, such as a neck or a thick tail, and what is painted on both
// behind, over       functions of the pen: tail and plates, saddle and collar
// at, tilt, size     of the head; skull is its outline, patches are painted on it
// ears, features     functions of the head's pen: behind the head, and on it under the face
// looks, eyes        wishes of the face, and its height and scale; top is drawn over it
function beast({
  coat,
  hoof = mix(coat, INK, 0.3),
  skin = coat,
  legs = 0,
  thick = 40,
  neck = '',
  marks = '',
  behind,
  over,
  at = [-70, -172],
  tilt = -8,
  size = 1,
  skull = HEAD,
  patches = '',
  ears,
  features,
  looks,
  eyes = [-10, 0.46],
  top,
}) {
  const feet = (...xs) => xs.map(x => rect(x - 2, legs - 20, thick + 4, 24, 0, hoof)).join(''),
    far = [-46, 88 - thick];
  return draw => {
    const head = draw.on(...at, size, tilt);
    return (
      (behind?.(draw) ?? '') +
      draw.on(0, -7)(far.map(x => rect(x, -70, thick, 70 + legs, 12, mix(coat, INK, 0.14))).join(''), feet(...far)) +
      draw(
        neck + path(trunk(legs, thick), coat),
        marks,
        feet(-74, 116 - thick),
        shadowed(put(at[0] + 6, at[1] + 16, size, tilt, path(skull, INK))),
      ) +
      (over?.(draw) ?? '') +
      (ears?.(head) ?? '') +
      head(path(skull, skin), patches) +
      (features?.(head) ?? '') +
      face(head.on(0, ...eyes), looks) +
      (top?.(head) ?? '')
    );
  };
}

module.exports = { HEAD, beast };
