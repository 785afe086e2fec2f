import { expect, test } from 'vitest';
import { formatMediaTime } from './formatMediaTime';

test.each([
  [0, '00:00'],
  [65, '01:05'],
  [600, '10:00'],
  [6000, '100:00'],
])('%i seconds read %s', (seconds, text) => expect(formatMediaTime(seconds)).toBe(text));
