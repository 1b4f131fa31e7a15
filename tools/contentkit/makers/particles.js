// A cloud of small pictures, such as sparkles: the picture as .png, how it behaves as .prt.
// What the values mean, src/Platform/Display/ParticleSystem.h says.
//
//   kit.particles('global/particles/sparkle', {
//     picture: { svg, w: 32, h: 32 }, max: 60, life: .8, lifeVary: .3, rate: 120,
//     launch: { angle: -90, angleVary: 30, speed: 220 }, size: { start: 24, end: 4 }, color: { start: '#FFCB3D', end: '#F6546F', endAlpha: 0 },
//   });
const { checkFrame } = require('../drawing/frame');
const { check, draw, toPng } = require('../drawing/pictures');

const NUMBER = value => typeof value === 'number',
  COLOUR = value => /^#[0-9A-Fa-f]{6}$/.test(value);
const numbers = names => Object.fromEntries(names.split(' ').map(name => [name, NUMBER]));
const EFFECT = { ...numbers('max life lifeVary rate'), blend: value => ['normal', 'add'].includes(value) };
const PARTS = {
  from: numbers('width height'),
  launch: numbers('angle angleVary speed speedVary'),
  pull: numbers('x y radial tangential'),
  size: numbers('start startVary end endVary'),
  turn: numbers('start startVary end endVary'),
  color: { ...numbers('startAlpha endAlpha vary'), start: COLOUR, end: COLOUR },
};

exports.check = ({ picture, ...effect }) => {
  check(picture);
  const { own, parts } = split(effect);
  checkValues('particles', own, EFFECT);
  for (const [name, values] of parts) checkValues(name, values, PARTS[name]);
};

exports.make = async ({ picture, ...effect }, { name }) => {
  const drawing = draw(picture);
  await checkFrame(picture, name, drawing);
  const { own, parts } = split(effect);
  const write = values =>
    Object.entries(values)
      .map(([name, value]) => ` ${name}="${value}"`)
      .join('');
  const description = `<particles${write(own)}>\n${parts.map(([name, values]) => `  <${name}${write(values)}/>\n`).join('')}</particles>\n`;
  return { '.png': await toPng(drawing), '.prt': description };
};

function split(effect) {
  const entries = Object.entries(effect);
  return {
    own: Object.fromEntries(entries.filter(([name]) => !PARTS[name])),
    parts: entries.filter(([name]) => PARTS[name]),
  };
}

function checkValues(owner, values, rules) {
  for (const [name, value] of Object.entries(values)) {
    if (!rules[name]) throw Error(`${owner} has no ${name}, only ${Object.keys(rules).join(', ')}`);
    if (!rules[name](value)) throw Error(`${owner} can't have ${name} ${JSON.stringify(value)}`);
  }
}
