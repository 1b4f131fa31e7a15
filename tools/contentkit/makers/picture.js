// One picture in a file of its own: backgrounds, flags, covers.
//
//   kit.picture('global/backgrounds/home', { svg, w: 768, h: 1280 });              a .png
//   kit.picture('global/backgrounds/home', { svg, w: 768, h: 1280, jpg: true });   a .jpg: smaller, and never transparent
const { checkFrame } = require('../drawing/frame');
const { check, draw, toPng, toJpg } = require('../drawing/pictures');

exports.check = picture => check(picture);

exports.make = async (picture, { name }) => {
  const drawing = draw(picture);
  if (picture.jpg) return { '.jpg': await toJpg(drawing) };
  await checkFrame(picture, name, drawing);
  return { '.png': await toPng(drawing) };
};
