export const ArrayUtil = {
  /** A copy without that element, compared by identity. */
  remove: <Item>(list: Item[], item: Item): Item[] => list.filter(other => other !== item),

  chunkArray: <Item>(list: Item[], size: number): Item[][] =>
    Array.from({ length: Math.ceil(list.length / size) }, (_, row) =>
      list.slice(row * size, (row + 1) * size),
    ),
};
