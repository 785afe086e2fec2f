export const DAY = 86_400_000;

/** Negative days lie in the past. */
export const inDays = (days: number) => Date.now() + days * DAY;

/** Some time between 10:00 and 20:00 in Hong Kong, a number of whole days ago. */
export const daytimeAgo = (days: number) =>
  Math.floor(inDays(-days) / DAY) * DAY + (120 + ((days * 137) % 600)) * 60_000;

export const cents = (amount: number) => Math.round(amount * 100) / 100;

export const sumOf = <Item>(items: Item[], amount: (item: Item) => number) =>
  cents(items.reduce((sum, item) => sum + amount(item), 0));

/** `index` counts from 0. */
export const pageOf = <Item>(items: Item[], index: number, size: unknown) => {
  const count = Number(size) || 10;
  const first = Math.max(index || 0, 0) * count;
  return items.slice(first, first + count);
};

export const isPhoneNumber = (text: unknown) => /^(1\d{10}|\d{8})$/.test(String(text));
export const isEmail = (text: unknown) => /^\S+@\S+\.\S+$/.test(String(text));

export const numberOf = (prefix: string, id: number, time: number) =>
  `${prefix}${new Date(time).toISOString().slice(0, 10).replaceAll('-', '')}${id}`;
