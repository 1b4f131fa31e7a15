// data.xml: one document out of every folder's data.xml, so that a scene or a game brings its own part along.
// A recipe adds to it with kit.addData, a maker with a result of the suffix .data.xml.
//
// Folders come in alphabetical order; <game order="-1"> comes before them, <game order="1"> after (0 is usual).
// Where two folders write the same element, its attributes and children are united:
//   - elements with an id (or unique_id): same place, same name, same id
//   - elements that exist once: the children of <game>, <game_utils>, <scenes>, <os_info>, and of each scene and system.
//     What a folder writes there several times is a list, though, and stays one.
// Everything else is appended. An attribute with two values is an error.
//
// <toy id="frog" copy_of="play"/> stands for the toy of that id in the scene <play>: a game in a second host.
//
// Comments in the result tell where what follows was written.
//
// Any other FILE.xml of a folder is a variant: the package has it as a data.xml of its own, with the files of that name on top.
// There, an element with leave_out="true" takes the same element away.
const fs = require('fs'),
  { relative } = require('path'),
  { SaxesParser } = require('saxes');
const { ROOT } = require('./sources');

const HOLDS_EACH_ONCE = /^game(\/game_utils|\/(scenes|os_info)(\/\w+)?)?$/;

// Each part is a <game> element: { text, file }, or { text, where } when a recipe wrote it
function mergeData(parts) {
  const [game, ...others] = parts.map(parse).sort((a, b) => orderOf(a) - orderOf(b));
  for (const other of others) unite(game, other, 'game');
  if (game) fillInCopies(game, game);
  return game && '<?xml version="1.0" encoding="UTF-8"?>\n' + write(game);
}
const partIn = file => ({ text: fs.readFileSync(file, 'utf8'), file: relative(ROOT, file) });

function orderOf(game) {
  const { order } = game.attributes;
  return order ? Number(order.value) : 0;
}

// An element is { name, attributes: { name: { value, where } }, children, where }; a text is a string
function parse({ text, file, where: recipe }) {
  const parser = new SaxesParser(),
    open = [{ children: [] }],
    at = () => recipe || `${file}:${parser.line}`;
  const stop = (reason, where = at()) => {
    throw Object.assign(Error(reason), { where });
  };
  parser.on('error', error => stop(error.message.replace(/^[\d:]+ /, '')));
  let where;
  parser.on('opentagstart', () => (where = at()));
  parser.on('opentag', ({ name, attributes }) => {
    const element = { name, where, attributes: {}, children: [] };
    for (const key in attributes) element.attributes[key] = { value: attributes[key], where };
    open[open.length - 1].children.push(element);
    open.push(element);
  });
  parser.on('text', text => text.trim() && open[open.length - 1].children.push(text.trim()));
  parser.on('closetag', () => open.pop());
  parser.write(text).close();
  const game = open[0].children.find(child => child.name);
  if (game.name !== 'game') stop(`<${game.name}> should be <game>`, game.where);
  return game;
}

function unite(ours, theirs, place) {
  for (const [name, { value, where }] of Object.entries(theirs.attributes)) {
    const present = ours.attributes[name];
    if (present && present.value !== value && !(place === 'game' && name === 'order'))
      throw Object.assign(
        Error(`<${ours.name}> has ${name}="${value}" here, but ${name}="${present.value}" in ${present.where}`),
        { where },
      );
    ours.attributes[name] = present || { value, where };
  }
  const before = [...ours.children];
  for (const child of theirs.children) {
    const same = counterpart(child, before, theirs.children, place);
    if (child.attributes?.leave_out) ours.children = ours.children.filter(other => other !== same);
    else if (same) unite(same, child, `${place}/${child.name}`);
    else ours.children.push(child);
  }
}

function counterpart(child, ours, theirs, place) {
  const alike = other => other.name && other.name === child.name && idOf(other) === idOf(child);
  const mine = ours.filter(alike);
  if (child.name && idOf(child)) return mine[0];
  return HOLDS_EACH_ONCE.test(place) && mine.length === 1 && theirs.filter(alike).length === 1 ? mine[0] : undefined;
}
const idOf = ({ attributes }) => attributes && (attributes.unique_id || attributes.id || {}).value;

function fillInCopies(element, game) {
  element.children = element.children.map(child => (child.attributes?.copy_of ? originalOf(child, game) : child));
  for (const child of element.children) if (child.name) fillInCopies(child, game);
}
function originalOf(copy, game) {
  const below = element => (element.children || []).flatMap(child => [child, ...below(child)]),
    { value: scene, where } = copy.attributes.copy_of;
  const original = below(game)
    .filter(({ name }) => name === scene)
    .flatMap(below)
    .find(other => other.name === copy.name && idOf(other) === idOf(copy) && !other.attributes.copy_of);
  if (!original) throw Object.assign(Error(`<${scene}> has no <${copy.name}> '${idOf(copy)}' to copy`), { where });
  return original;
}

const fileOf = element => element?.where.replace(/:\d+$/, '');
const escape = text => text.replace(/[&<>"\n\t]/g, sign => `&#${sign.charCodeAt(0)};`);
function write(element, indent = '', parent = element) {
  if (!element.name) return indent + escape(element) + '\n';
  const attributes = Object.entries(element.attributes).filter(([name]) => element.name !== 'game' || name !== 'order');
  const source = fileOf(element) === fileOf(parent) ? '' : `${indent}<!-- ${element.where} -->\n`;
  const tag = `${source}${indent}<${element.name}${attributes.map(([name, { value }]) => ` ${name}="${escape(value)}"`).join('')}`;
  if (!element.children.length) return tag + '/>\n';
  return `${tag}>\n${element.children.map(child => write(child, indent + '  ', element)).join('')}${indent}</${element.name}>\n`;
}

module.exports = { mergeData, partIn };
