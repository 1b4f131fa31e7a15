// The dinosaurs. Each looks to the left, and takes wishes: coat and trim are its colours, hat and collar are functions
const { PAPER, path, circle, ellipse, rect, stroke } = require('../../../../tools/contentkit/drawing/recipes');
const { CREAM, darker, lighter, times, each, mirrored, polar, pair, whole, put, puff } = require('../../../look/pen');
const { face } = require('../../../look/cast');
const { beast } = require('../beast');
const { SUN, BARK, TAN, strand, spots } = require('../../../look/shapes');
// of the pen of its head, holds of that of its paw; all else is for its face.

const heavyTail = (coat, lift = 0) => strand(coat, [70, -122, 108], [196, -60], [244, -130 - lift, 14]);
const toes = (y, ...xs) => each(xs, x => spots(CREAM, x + 9, y - 4, 8, x + 25, y - 4, 8, x + 41, y - 4, 8));
const SNOUT = whole('M0 -70C44 -70 66 -46 70 -12C96 10 90 66 0 66');
const faceOf = wishes => ({
  iris: darker(wishes.trim),
  mouthAt: 74,
  mouthSize: 1.25,
  nostrils: [20, 52, darker(darker(wishes.coat))],
  ...wishes,
});
// Round plates or spikes along an arch, from one angle to another
const crest = (shape, [x, y], [rx, ry], from, to, count) =>
  times(count, i => {
    const angle = from + ((to - from) * i) / (count - 1),
      size = 1 - Math.abs(i / (count - 1) - 0.5) * 0.7;
    return put(x + polar(rx, angle - 90)[0], y + polar(ry, angle - 90)[1], size, angle * 0.8, shape);
  });
const PLATE = 'M-26 20C-44 -20 -20 -56 0 -70C20 -56 44 -20 26 20Z',
  SPIKE = 'M-22 12Q-12 -34 0 -38Q12 -34 22 12Z';

const onFourLegs = (wishes, { marks = '', ears, top, ...build }) =>
  beast({
    coat: wishes.coat,
    hoof: 'none',
    thick: 50,
    skull: SNOUT,
    eyes: [-20, 0.44],
    neck: heavyTail(wishes.coat),
    marks: toes(0, -74, 66) + marks,
    looks: faceOf(wishes),
    ears: head => (wishes.collar?.(head.on(4, 74)) ?? '') + (ears?.(head) ?? ''),
    top: head => (top?.(head) ?? '') + (wishes.hat?.(head) ?? ''),
    ...build,
  });
const sauropod = ({ tall = 340, ...wishes }) =>
  onFourLegs(wishes, {
    at: [-92, -tall],
    size: 0.95,
    neck: strand(wishes.coat, [-30, -120, 120], [-92, -170], [-86, -tall, 62]) + heavyTail(wishes.coat, 30),
    marks: spots(
      wishes.trim,
      30,
      -150,
      18,
      80,
      -136,
      14,
      56,
      -108,
      10,
      130,
      -112,
      11,
      -10,
      -128,
      10,
      -66,
      120 - tall,
      10,
      -44,
      -184,
      9,
    ),
  });
const triceratops = wishes =>
  onFourLegs(wishes, {
    at: [-76, -140],
    marks: spots(darker(wishes.coat), 70, -146, 14, 104, -120, 10, 66, -110, 8),
    ears: head =>
      head(
        puff(0, -34, 102, 86, 11, wishes.trim),
        crest(circle(0, 0, 11, lighter(wishes.trim)), [0, -34], [88, 72], -98, 98, 7),
      ),
    top: head => head.small(mirrored(strand(CREAM, [40, -58, 26], [56, -80], [54, -116, 8]))),
  });
const stegosaurus = wishes =>
  onFourLegs(wishes, {
    at: [-112, -112],
    size: 0.86,
    behind: draw =>
      draw(crest(path(PLATE, wishes.trim), [30, -70], [124, 112], -36, 56, 4)) +
      draw(put(172, -122, 0.55, -6, path(PLATE, wishes.trim)), put(214, -124, 0.4, -24, path(PLATE, wishes.trim))),
    marks: spots(darker(wishes.coat), 10, -140, 12, 56, -134, 15, 100, -118, 10),
  });
const ankylosaurus = wishes =>
  onFourLegs(wishes, {
    at: [-108, -100],
    size: 0.88,
    over: draw =>
      draw(puff(254, -140, 26, 24, 6, wishes.trim)) +
      draw(crest(path(SPIKE, CREAM), [26, -90], [112, 110], -50, 72, 5)) +
      draw(
        path('M-90 -90C-90 -236 142 -236 142 -90Q26 -60 -90 -90Z', wishes.trim),
        spots(
          lighter(wishes.trim),
          -20,
          -156,
          16,
          34,
          -168,
          16,
          86,
          -148,
          16,
          8,
          -114,
          16,
          62,
          -112,
          16,
          112,
          -108,
          12,
        ),
      ),
    ears: head => head.small(mirrored(put(54, -52, 0.8, 44, path(SPIKE, CREAM)))),
  });
const sailback = wishes =>
  onFourLegs(wishes, {
    at: [-112, -130],
    size: 0.9,
    behind: draw =>
      draw(
        puff(36, -180, 104, 100, 12, wishes.trim),
        times(7, i => put(36, -150, 1, i * 26 - 78, stroke('M0 0V-140', lighter(wishes.trim), 7))),
      ),
  });

const headOf = (head, wishes, extra = '') =>
  head(path(SNOUT, wishes.coat), extra) + face(head.on(0, -20, 0.44), faceOf(wishes)) + (wishes.hat?.(head) ?? '');
const onTwoLegs = (wishes, behind) => draw => {
  const { coat, trim } = wishes,
    head = draw.on(-34, -250, 1.22, -8),
    foot = (x, fill) => draw(ellipse(x + 14, -62, 42, 46, fill) + rect(x - 34, -34, 78, 34, 16, fill), toes(0, x - 36));
  return (
    behind(draw, head) +
    foot(-44, darker(coat)) +
    draw(strand(coat, [-50, -136, 28], [-100, -116], [-132, -140, 24])) +
    draw(
      ellipse(0, -122, 78, 90, coat) + strand(coat, [30, -84, 96], [140, -40], [186, -116, 14]),
      ellipse(-30, -104, 46, 66, CREAM),
      stroke('M-70 -130h76M-72 -102h82M-66 -74h72', TAN, 4),
      spots(trim, 100, -84, 9, 132, -80, 7, 56, -150, 9),
    ) +
    foot(30, coat) +
    (wishes.collar?.(head.on(8, 70, 0.9)) ?? '') +
    headOf(head, wishes) +
    (wishes.holds?.(draw.on(-138, -142)) ?? '') +
    draw(strand(coat, [36, -146, 28], [16, -120], [-12, -130, 22]))
  );
};
const tRex = wishes =>
  onTwoLegs(
    { teeth: true, mood: 'laughing', ...wishes },
    (draw, head) =>
      head(crest(path(SPIKE, wishes.trim), [0, 0], [70, 68], 0, 70, 3)) +
      draw(
        each(
          [
            [70, -166, 60],
            [92, -124, 34],
            [128, -102, 4],
            [160, -108, -30],
          ],
          (x, y, turn) => put(x, y, 0.7, turn, path(SPIKE, wishes.trim)),
        ),
      ),
  );
const crested = wishes =>
  onTwoLegs({ lashes: true, ...wishes }, (draw, head) =>
    head(
      strand(wishes.trim, [0, -56, 50], [40, -130], [116, -104, 28]),
      stroke('M20 -120L46 -76M64 -134L72 -90', lighter(wishes.trim), 8),
    ),
  );

const pterodactyl = wishes => draw =>
  draw(
    path(pair('M20 -20Q90 -100 130 -90Q190 -60 214 10Q176 -10 150 24Q116 0 90 40Q56 20 20 50Z'), wishes.trim),
    stroke(pair('M20 -18Q90 -96 130 -86Q190 -58 214 10'), wishes.coat, 26),
    stroke(pair('M128 -80L150 24M124 -80L90 40'), wishes.coat, 5),
  ) +
  (wishes.holds?.(draw.on(0, 90)) ?? '') +
  draw(
    ellipse(0, 24, 38, 54, wishes.coat) + mirrored(strand(wishes.coat, [16, 60, 18], [24, 80], [26, 94, 16])),
    ellipse(0, 34, 22, 34, CREAM),
  ) +
  draw(circle(0, -56, 56, wishes.coat) + strand(wishes.coat, [6, -84, 54], [30, -130], [72, -142, 12])) +
  face(draw.on(0, -62, 0.35), { iris: darker(wishes.trim), ...wishes, mouthAt: false }) +
  draw.small(path('M-20 -40Q0 -54 20 -40Q14 -14 0 -6Q-14 -14 -20 -40Z', SUN), stroke('M-14 -34Q0 -20 14 -34', BARK, 3));
const plesiosaur = wishes => draw =>
  draw(strand(darker(wishes.coat), [-30, -30, 40], [-80, 10], [-124, 6, 16])) +
  draw(
    ellipse(40, -50, 106, 58, wishes.coat) +
      strand(wishes.coat, [-20, -60, 76], [-96, -100], [-70, -230, 50]) +
      strand(wishes.coat, [110, -50, 60], [190, -40], [212, -96, 12]),
    ellipse(20, 6, 110, 30, lighter(wishes.coat)),
    spots(wishes.trim, 30, -84, 13, 70, -80, 10, 104, -66, 8, -4, -76, 8),
  ) +
  draw(
    strand(darker(wishes.coat), [14, -24, 42], [24, 20], [70, 30, 16]) +
      strand(darker(wishes.coat), [104, -22, 34], [124, 10], [160, 12, 14]),
  ) +
  headOf(draw.on(-78, -246, 0.9, -8), wishes);
// With its last egg shell round it
const hatchling = wishes => draw =>
  draw(crest(path(SPIKE, wishes.trim), [0, -150], [64, 62], -40, 40, 3)) +
  draw(ellipse(0, -80, 50, 50, wishes.coat)) +
  headOf(draw.on(0, -150, 0.95, 6), wishes) +
  draw(
    path('M-84 -92L-56 -66L-28 -88L0 -62L28 -88L56 -66L84 -92C92 -30 56 0 0 0C-56 0 -92 -30 -84 -92Z', PAPER),
    spots(lighter(wishes.trim), -44, -36, 13, 12, -24, 9, 54, -42, 11),
  ) +
  draw.small(mirrored(ellipse(62, -78, 16, 20, wishes.coat)));

module.exports = {
  PLATE,
  SPIKE,
  crest,
  headOf,
  sauropod,
  triceratops,
  stegosaurus,
  ankylosaurus,
  sailback,
  tRex,
  crested,
  pterodactyl,
  plesiosaur,
  hatchling,
};
