/** The records of the second list that the first one doesn't have. */
export const added = <Key extends string, Item extends Partial<Record<Key, unknown>>>(
  before: Item[],
  now: Item[],
  key: Key,
) => {
  const known = new Set(before.map(item => String(item[key])));
  return now.filter(item => !known.has(String(item[key])));
};
