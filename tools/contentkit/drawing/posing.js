// A figure of makers/figure.js as one drawing, at a moment of one of its motions.
const easeInOut = share => (share < 0.5 ? 4 * share ** 3 : 1 - 4 * (1 - share) ** 3);

// values stand at the seconds in `at`, or evenly over all. Numbers and lists of numbers glide, unless `jumps`
function valueAt(second, values, { seconds, at, jumps }) {
  const times = at || values.map((_, i) => (seconds * i) / Math.max(values.length - 1, 1)),
    i = Math.max(
      times.findLastIndex(time => time <= second + 1e-9),
      0,
    );
  if (jumps || i === values.length - 1 || second < times[0]) return values[i];
  const share = easeInOut((second - times[i]) / (times[i + 1] - times[i])),
    between = (from, to) => from + (to - from) * share;
  return Array.isArray(values[i])
    ? values[i].map((from, axis) => between(from, values[i + 1][axis]))
    : between(values[i], values[i + 1]);
}

function posed({ bones, slots, motions }, motion, second) {
  const { seconds, ...moved } = motions[motion];
  const now = (name, track, usual, read = value => value) =>
    moved[name]?.[track]
      ? valueAt(second, moved[name][track].map(read), { seconds, at: moved[name].at, jumps: track === 'part' })
      : usual;
  const pair = value => (Array.isArray(value) ? value : [value, value]);
  const directionOf = name => {
    const { at, to } = bones[name] || {};
    return to ? (Math.atan2(to[1] - at[1], to[0] - at[0]) * 180) / Math.PI : 0;
  };
  const placeOf = name => {
    const {
        on,
        at: [x, y],
      } = bones[name],
      [own, parents] = [directionOf(name), directionOf(on)];
    return (
      `${on ? placeOf(on) : ''} translate(${x} ${y}) rotate(${parents}) translate(${now(name, 'move', [0, 0], pair)}) ` +
      `rotate(${own - parents + now(name, 'turn', 0)}) scale(${now(name, 'scale', [1, 1], pair)}) rotate(${-own}) translate(${-x} ${-y})`
    );
  };
  const parts = partsOf(slots);
  const shown = ([name, slot]) => {
    const part = parts[now(name, 'part', typeof slot === 'string' ? name : slot.shows)];
    return part
      ? `<g transform="${placeOf(slot.on || name)}" opacity="${now(name, 'alpha', slot.alpha ?? 1)}">${part.svg}</g>`
      : '';
  };
  return Object.entries(slots).map(shown).join('');
}

// { name: { svg, bone } }
const partsOf = slots =>
  Object.fromEntries(
    Object.entries(slots).flatMap(([name, slot]) =>
      Object.entries(typeof slot === 'string' ? { [name]: slot } : slot.parts || {}).map(([part, svg]) => [
        part,
        { svg, bone: slot.on || name },
      ]),
    ),
  );

module.exports = { valueAt, posed, partsOf };
