// Turns drawings into pixels. All text is set in Nunito, whatever fonts the machine has.
//
//   png(svg(body, 0, 0, 115, 115))                 a PNG of 115 x 115
//   png(document, 2)                               the same drawing, twice as large
//   pixels(document).data                          four bytes a pixel: red, green, blue, alpha (straight, not premultiplied)
//   bounds(document)                               { x, y, w, h }: what the shapes cover, without drawing them
const { Resvg } = require('@resvg/resvg-js');

const FONT = require.resolve('@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf');

function read(svg, scale = 1) {
  const fontFiles = svg.includes('<text') ? [FONT] : []; // opening the font takes longer than drawing a small thing
  return new Resvg(svg, {
    font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Nunito' },
    fitTo: { mode: 'zoom', value: scale },
  });
}

const png = (svg, scale) => read(svg, scale).render().asPng();

function pixels(svg, scale) {
  const picture = read(svg, scale).render();
  return { width: picture.width, height: picture.height, data: straighten(picture.pixels) };
}

function straighten(data) {
  // the renderer multiplies colours by alpha
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3];
    if (alpha > 0 && alpha < 255)
      for (let channel = i; channel < i + 3; channel++)
        data[channel] = Math.min(255, Math.round((data[channel] * 255) / alpha));
  }
  return data;
}

function bounds(svg) {
  const box = read(svg).getBBox();
  if (!box) throw Error('Nothing is drawn in ' + svg.slice(0, 200));
  return { x: box.x, y: box.y, w: box.width, h: box.height };
}

module.exports = { png, pixels, bounds };
