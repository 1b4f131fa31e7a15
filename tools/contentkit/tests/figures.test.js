const test = require('node:test'),
  assert = require('node:assert');
const figure = require('../makers/figure');

const square = (x, y, size) => `<rect x="${x}" y="${y}" width="${size}" height="${size}" fill="#F2516C"/>`;
const HEDGEHOG = {
  field: { x: -100, y: -200, w: 200, h: 210 },
  bones: {
    // children may stand before their parents, and bones may point anywhere
    hand: { on: 'arm', at: [60, -90] },
    arm: { on: 'body', at: [30, -100], to: [60, -90] },
    body: { at: [0, -20], to: [0, -120] },
  },
  slots: {
    body: square(-20, -120, 40),
    arm: square(30, -110, 12),
    eyes: { on: 'hand', shows: 'open', parts: { open: square(57, -93, 6), shut: square(50, -80, 3) } },
  },
  motions: { waving: { seconds: 2, arm: { turn: [0, 40, 0] }, eyes: { part: ['shut', 'open'], at: [0, 0.5] } } },
};

test('At rest, every part of a figure lies where it was drawn', async () => {
  const made = await figure.make(HEDGEHOG, {}),
    { bones, slots } = JSON.parse(made['_skeleton.json']),
    parts = JSON.parse(made['_parts.json']);
  const placed = {}; // where each bone stands in the end, as the app reckons it
  for (const { name, parent, x, y, turn } of bones) {
    const from = parent ? placed[parent] : { x: 0, y: 0, turn: 0 },
      angle = (from.turn * Math.PI) / 180;
    placed[name] = {
      x: from.x + x * Math.cos(angle) - y * Math.sin(angle),
      y: from.y + x * Math.sin(angle) + y * Math.cos(angle),
      turn: from.turn + turn,
    };
  }
  const corners = Object.fromEntries(
    slots.map(({ name, bone, part, turn }) => {
      assert.ok(Math.abs(placed[bone].turn + turn) < 0.01, `${name} stands upright`);
      const border = 1; // the transparent pixel round each picture of an atlas
      return [
        name,
        [placed[bone].x - parts[part].jointX, placed[bone].y - parts[part].jointY].map(v => Math.round(v) + border),
      ];
    }),
  );
  assert.deepStrictEqual(corners, { body: [-20, -120], arm: [30, -110], eyes: [57, -93] });
});

test('A recipe hears what is wrong with its figure', () => {
  const wrong = (change, reason) => assert.throws(() => figure.check({ ...HEDGEHOG, ...change }), { message: reason });
  figure.check(HEDGEHOG);
  wrong({ bones: { ...HEDGEHOG.bones, arm: { on: 'leg', at: [0, 0] } } }, /arm hangs on leg/);
  wrong({ motions: { waving: { seconds: 1, wing: { turn: [0] } } } }, /turn wing/);
  wrong({ motions: { waving: { seconds: 1, eyes: { part: ['wide'] } } } }, /wide/);
  wrong({ motions: { waving: { seconds: 1, arm: { turn: [0, 1], at: [0] } } } }, /2 values at 1/);
  wrong(
    { slots: { ...HEDGEHOG.slots, mouth: { on: 'hand', shows: 'open', parts: { open: square(0, 0, 5) } } } },
    /two parts called open/,
  );
});
