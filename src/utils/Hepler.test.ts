import { afterEach, expect, test, vi } from 'vitest';
import { Hepler } from './Hepler';

afterEach(() => void vi.useRealTimers());

test('a press soon after an accepted one is dropped, wherever it was', () => {
  vi.useFakeTimers();
  const { NoDoublePress } = Hepler;
  const press = (name: string) => NoDoublePress.onPress(() => name);
  expect(press('first')).toBe('first');
  vi.advanceTimersByTime(300);
  expect(press('other button')).toBeUndefined();
  vi.advanceTimersByTime(200);
  expect(press('next')).toBe('next');
});

test.each([
  ['WINE.AUTH=abc==', 'WINE.AUTH', 'abc=='],
  ['WINExAUTH=no&a=', 'WINE.AUTH', undefined],
  ['xtitle=no&title=%E9%85%92&a=', 'title', '%E9%85%92'],
  ['a=', 'a', ''],
])('query "%s": %s', (query, name, value) => expect(Hepler.GetUrlQueryString(query, name)).toBe(value));
