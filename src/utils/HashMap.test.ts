import { expect, test } from 'vitest';
import { HashMap } from './HashMap';

test('a second put replaces the value and leaves the size', () => {
  const map = new HashMap<string>();
  map.put(0, 'first');
  map.put(0, 'second');
  expect([map.get(0), map.get(1), map.size()]).toEqual(['second', undefined, 1]);
});
