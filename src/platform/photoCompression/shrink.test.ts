import { expect, test } from 'vitest';
import { fitWithin, shrink } from './shrink';

test.each([
  ['portrait', { width: 3000, height: 4000 }, { width: 750, height: 1000 }],
  ['landscape', { width: 4000, height: 3000 }, { width: 1000, height: 750 }],
  ['already small', { width: 300, height: 200 }, { width: 300, height: 200 }],
  ['a sliver', { width: 9000, height: 2 }, { width: 1000, height: 1 }],
])('fitWithin: %s', (_, size, expected) => expect(fitWithin(size, 1000)).toEqual(expected));

test('shrink takes the best encoding that fits, and rejects when none does', async () => {
  const encode = async (side: number, quality: number) => ({ size: side * side * quality * 0.4, side });
  expect(await shrink(250, encode)).toMatchObject({ side: 1200 });
  await expect(shrink(1, encode)).rejects.toThrow();
  await expect(shrink(250, async () => ({ size: 0 }))).rejects.toThrow();
});
