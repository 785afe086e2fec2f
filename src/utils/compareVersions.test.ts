import { expect, test } from 'vitest';
import { compareVersions } from './compareVersions';

test.each([
  ['8.1.4', '8.1.4', 0],
  ['9.0', '8.1.5', 1],
  ['8.1.10', '8.2.0', -1],
  ['8.1.10', '8.1.9', 1],
  ['9.0', '9.0.0', 0],
  ['8.1', '8.1.1', -1],
])('%s against %s', (first, second, sign) => {
  expect(Math.sign(compareVersions(first, second))).toBe(sign);
  expect(Math.sign(compareVersions(second, first))).toBe(0 - sign);
});
