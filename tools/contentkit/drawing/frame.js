// A drawing that its own frame cuts off is a mistake: its line ends, or a letter loses its foot. It may go on
//   - beyond a side that it fills from end to end, as tiles and meadows do,
//   - to the left and the right when it is as wide as the stage,
//   - and wherever its recipe says so: { svg, w, h, beyond: 'bottom' }, or 'left right'.
const { drawn } = require('./trimmed');

const STAGE = 768,
  VISIBLE = 128, // of 255
  FILLED = 0.95, // of a side
  UNSEEN = 2; // pixels that a line can lose

// drawing: the picture as pictures.js or trimmed.js draws it
async function checkFrame(picture, name, drawing) {
  const { svg, x = 0, y = 0, w, h, beyond = '' } = picture,
    allowed = w >= STAGE ? `${beyond} left right` : beyond,
    touched = sidesReached(drawing).filter(side => !allowed.includes(side));
  if (!svg || !touched.length) return;
  const wider = { svg, x: x - UNSEEN, y: y - UNSEEN, w: w + 2 * UNSEEN, h: h + 2 * UNSEEN },
    further = sidesReached(await drawn(wider)),
    cut = touched.filter(side => further.includes(side));
  if (cut.length)
    throw Error(
      `${name} is cut off at the ${cut.join(' and ')}. Give it room, or say beyond: '${cut.join(' ')}' if that is meant`,
    );
}

// The sides of its frame that a drawing reaches, but does not fill
function sidesReached({ left = 0, top = 0, width, height, data, whole = { width, height } }) {
  const share = (length, whole, pixelAt) => {
    let seen = 0;
    for (let i = 0; i < length; i++) if (data[pixelAt(i) * 4 + 3] >= VISIBLE) seen++;
    return seen / whole;
  };
  const column = x => share(height, whole.height, y => y * width + x),
    row = y => share(width, whole.width, x => y * width + x);
  const shares = {
    left: left === 0 && column(0),
    right: left + width === whole.width && column(width - 1),
    top: top === 0 && row(0),
    bottom: top + height === whole.height && row(height - 1),
  };
  return Object.keys(shares).filter(side => shares[side] > 0 && shares[side] < FILLED);
}

module.exports = { checkFrame };
