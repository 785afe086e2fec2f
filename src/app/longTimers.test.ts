import { beforeEach, expect, test, vi } from 'vitest';
import { longTimers } from './longTimers';

const interactions: (() => void)[] = [];
vi.mock('@/platform/host', () => ({
  afterInteractions: (callback: () => void) => interactions.push(callback),
}));

const steps: number[] = [];
const timers = longTimers({
  set: ((callback: () => void, delay: number) => {
    steps.push(delay);
    return setTimeout(callback, delay);
  }) as typeof setTimeout,
  clear: clearTimeout,
});

beforeEach(() => {
  vi.useFakeTimers();
  steps.length = interactions.length = 0;
});

test('a long delay runs in steps and then waits for interactions', () => {
  const callback = vi.fn();
  expect(typeof timers.set(callback, 60_000)).not.toBe('string');
  expect(timers.set(callback, 150_000, 'x')).toMatch(/^_lt_\d+$/);
  vi.advanceTimersByTime(150_000);
  expect(steps).toEqual([60_000, 60_000, 60_000, 30_000]);
  expect(callback).toHaveBeenCalledTimes(1);
  interactions[0]!();
  expect(callback).toHaveBeenLastCalledWith('x');
});

test('clearing ends one timer alone, even while it waits for interactions', () => {
  const first = vi.fn();
  const second = vi.fn();
  const id = timers.set(first, 60_001);
  timers.set(second, 60_001);
  vi.advanceTimersByTime(60_001);
  timers.clear(id);
  for (const run of interactions) run();
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledOnce();
});
