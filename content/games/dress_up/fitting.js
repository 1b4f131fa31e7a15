// Things to wear without the one who wears them, and faces without the rest.
const { svg } = require('../../../tools/contentkit/drawing/recipes');
const { bounds } = require('../../../tools/contentkit/drawing/render');
const { pen, whole } = require('../../look/pen');
const { pieces } = require('../../look/cast');

// The thing exactly where a friend with these wishes wears it. as: 'wear', 'shoes', 'hat' or 'holds'
const worn = (thing, as, wishes) => draw => {
  let drawn = '';
  const kept =
    part =>
    (...given) => {
      drawn += part(...given);
      return '';
    };
  const traced = Object.assign(kept(thing), thing.sleeve && { sleeve: kept(thing.sleeve) });
  pieces(draw, 'cat', { ...wishes, [as]: as === 'holds' ? [null, traced] : traced });
  return drawn;
};

// What a drawing covers; its marks are cut to its outlines, so they do not count
const extent = drawn =>
  bounds(
    svg(drawn.replace(/ filter="[^"]*"/g, '').replace(/clip-path="[^"]*"/g, 'display="none"'), -500, -1000, 1000, 1300),
  );

// A function of a pen, inked anew so that it fills a square round (x, y)
function filling(thing, x, y, size) {
  const box = extent(thing(pen())),
    scale = size / Math.max(box.w, box.h);
  return thing(pen(x - (box.x + box.w / 2) * scale, y - (box.y + box.h / 2) * scale, scale));
}

// The pictures NAME_blink and NAME_cheer, which the app lays over the picture NAME. `head` is the pen of the head
const FACE = whole('M0 -76C90 -76 132 -60 132 20C132 80 80 126 0 126');
const faces = (name, field, head, drawHead) => ({
  [name + '_blink']: { svg: head.cut(FACE, drawHead({ blink: true })), ...field },
  [name + '_cheer']: { svg: head.cut(FACE, drawHead({ mood: 'giggle' })), ...field },
});

module.exports = { worn, extent, filling, faces };
