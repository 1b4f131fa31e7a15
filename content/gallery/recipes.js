// The gallery: pictures on washing lines, and behind the second tab the child's own pages.
const { readFileSync } = require('fs'),
  { join } = require('path');
const { INK, CANDY, path, rect, stroke, group, pic, art } = require('../../tools/contentkit/drawing/recipes');
const { signed, button, board, drawn, dots, sheetOnLine, washingLine } = require('../look/parts');
const { MARGIN, meadow, childPainting } = require('../look/places');

const PICTURES_A_PAGE = 9,
  DOTS_WIDTH = 440;
const pages = Math.ceil(
  readFileSync(join(__dirname, '../pages/data.xml'), 'utf8').split('<section ').length / PICTURES_A_PAGE,
);

module.exports = kit => {
  kit.picture('global/backgrounds/gallery', {
    svg: meadow(1010, { trees: false }),
    x: -MARGIN,
    y: -MARGIN,
    w: 768 + 2 * MARGIN,
    h: 1280 + 2 * MARGIN,
    jpg: true,
  });
  kit.atlas('global/spritesheets/gallery', {
    back: square('cherry', signed('back')),
    previous: square('mango', signed('back')),
    next: square('mango', signed('next')),
    ...tab('gallery', meadowPicture),
    ...tab('free_draw', (x, y, size) => childPainting(x, y, size)),
    washing_line: { svg: washingLine(), w: 768, h: 44 },
    puzzle_btn: { svg: frame(), w: 222, h: 250 },
    free_drawing_btn: { svg: newPage(), w: 222, h: 250 },
    delete_image: { svg: button(2, 2, 140, 140, 'cherry', bin), w: 146, h: 152 },
    delete_picture: { svg: question(), w: 600, h: 230 },
    yes: { svg: button(1, 0, 126, 68, 'cherry', signed('yes')), w: 130, h: 72 },
    no: { svg: button(1, 0, 126, 68, 'leaf', signed('back')), w: 130, h: 72 },
    ...Object.fromEntries(
      Array.from({ length: pages }, (_, page) => ['dots_' + page, { svg: row(page), w: DOTS_WIDTH, h: 36 }]),
    ),
  });
};

const square = (colour, icon) => ({ svg: button(2, 2, 115, 115, colour, icon), w: 119, h: 126 });
const bin = drawn('wastebasket', 0.7);
const row = page => {
  // as large as so many pages allow
  const scale = Math.min(1, DOTS_WIDTH / (44 * pages));
  return group(`translate(${DOTS_WIDTH / 2} 18) scale(${scale})`, dots(0, 0, pages, page));
};

// ---------- tabs: what lies behind them, in a small frame; the open one stays pressed ----------
function tab(name, picture) {
  const framed = (x, y) =>
    rect(x - 41, y - 41, 82, 82, 14, INK) +
    `<clipPath id="${name}">${rect(x - 36, y - 36, 72, 72, 9, '#000')}</clipPath>` +
    `<g clip-path="url(#${name})">${picture(x - 36, y - 36, 72)}</g>`;
  const draw = (colour, state) => ({ svg: button(2, 2, 150, 115, colour, framed, { state }), w: 155, h: 126 });
  return { [name + '_on']: draw('leaf', 'pressed'), [name + '_off']: draw('paper', 'rest') };
}
function meadowPicture(x, y, size) {
  const thin = { line: 2.5, inner: 1.5 };
  return group(
    `translate(${x} ${y})`,
    rect(0, 0, size, size, 0, '#BFE6FB'),
    path(`M0 50Q30 38 ${size} 48V${size}H0Z`, '#93D957'),
    pic('butterfly', 20, 20, 30, { ...thin, tint: { '#533566': '#9B6FE0', '#321b41': '#6A4BAF' } }),
    art('sunflower', 50, 64, 54, { ...thin, shadow: false }),
    art('snail', 20, 66, 34, { ...thin, shadow: false }),
  );
}

// ---------- what hangs on the lines ----------
function frame() {
  // the child's page shows through the window
  return `<mask id="window">${rect(0, 0, 222, 250, 0, '#fff')}${rect(16, 30, 190, 190, 10, '#000')}</mask><g mask="url(#window)">${sheetOnLine(CANDY.sky[0])}</g>`;
}
function newPage() {
  const plus = 'M111 92V158M78 125H144';
  return (
    sheetOnLine(CANDY.leaf[0]) +
    rect(15, 29, 192, 192, 10, '#FFFFFF') +
    stroke(plus, INK, 44) +
    stroke(plus, CANDY.leaf[0], 32) +
    pic('crayon', 168, 182, 64, { line: 4, inner: 2 })
  );
}
function question() {
  // this page, into the bin? The answers lie below
  return (
    board(4, 2, 590, 208, { r: 36, rim: 16 }) +
    rect(205, 26, 82, 82, 12, INK) +
    group('translate(209 30)', childPainting(0, 0, 74)) +
    stroke('M300 68H326M316 56L328 68L316 80', INK, 9) +
    pic('wastebasket', 376, 68, 88, { line: 4, inner: 2 })
  );
}
