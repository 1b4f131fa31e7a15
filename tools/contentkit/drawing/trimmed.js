// A picture without its transparent borders, drawn only when the cache does not have it:
//
//   { left, top, width, height, data, whole: { width, height } }        width is 0 when nothing can be seen
const { remembered, isRemembered } = require('../cache');
const { draw } = require('./pictures');

const HEAD = 6 * 4; // bytes: six numbers stand before the pixels

// source: the file that `paint` belongs to
function painterOf(source, paint) {
  return {
    isDrawn: picture => isRemembered(source, picture),
    async drawn(picture) {
      const bytes = await remembered(source, picture, async () => trim(await paint(picture)));
      const [left, top, width, height, across, down] = Array.from({ length: HEAD / 4 }, (_, i) =>
        bytes.readInt32LE(4 * i),
      );
      return { left, top, width, height, data: bytes.subarray(HEAD), whole: { width: across, height: down } };
    },
  };
}

function trim(picture) {
  const { left, top, width, height } = visibleOf(picture),
    bytes = Buffer.alloc(HEAD + width * height * 4);
  [left, top, width, height, picture.width, picture.height].forEach((value, i) => bytes.writeInt32LE(value, 4 * i));
  for (let row = 0; row < height; row++) {
    const from = ((top + row) * picture.width + left) * 4;
    picture.data.copy(bytes, HEAD + row * width * 4, from, from + width * 4);
  }
  return bytes;
}

function visibleOf({ width, height, data }) {
  let [left, right, top, bottom] = [width, -1, height, -1];
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++)
      if (data[(y * width + x) * 4 + 3]) {
        left = Math.min(left, x);
        right = Math.max(right, x);
        top = Math.min(top, y);
        bottom = y;
      }
  if (right < 0) return { left: 0, top: 0, width: 0, height: 0 };
  // A transparent pixel around makes its edges smooth when it is turned
  [left, top] = [Math.max(left - 1, 0), Math.max(top - 1, 0)];
  return { left, top, width: Math.min(right + 2, width) - left, height: Math.min(bottom + 2, height) - top };
}

module.exports = { ...painterOf(__filename, draw), painterOf };
