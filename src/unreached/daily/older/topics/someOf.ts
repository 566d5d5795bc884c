/** So many of them, drawn by lot. */
export const someOf = <Item>(items: readonly Item[], count: number): Item[] =>
  items
    .map((item) => ({ item, lot: Math.random() }))
    .toSorted((one, other) => one.lot - other.lot)
    .slice(0, count)
    .map(({ item }) => item);
