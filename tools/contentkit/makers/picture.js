// One picture in a file of its own: backgrounds, flags, covers.
//
//   kit.picture('global/backgrounds/home', { svg, w: 768, h: 1280 });              a .png
//   kit.picture('global/backgrounds/home', { svg, w: 768, h: 1280, jpg: true });   a .jpg: smaller, and never transparent
const { check, draw, toPng, toJpg } = require('../drawing/pictures');

exports.check = picture => check(picture);

exports.make = async picture =>
  picture.jpg ? { '.jpg': await toJpg(draw(picture)) } : { '.png': await toPng(draw(picture)) };
