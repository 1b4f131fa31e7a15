// Takes away what the oldest node that package.json promises does not know. A recipe that uses it fails here already,
// and not first on the computer of a family.
const LATER = [
  [Array.prototype, ['toReversed', 'toSorted', 'toSpliced', 'with']],
  [Set.prototype, ['union', 'intersection', 'difference', 'isSubsetOf', 'isSupersetOf', 'isDisjointFrom']],
  [Object, ['groupBy']],
  [Map, ['groupBy']],
  [Promise, ['withResolvers']],
];
for (const [owner, names] of LATER) for (const name of names) delete owner[name];
