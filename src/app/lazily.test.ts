import { expect, test, vi } from 'vitest';
import { lazily } from './lazily';

vi.mock('@/platform/host', () => ({ afterInteractions: (callback: () => void) => callback() }));

test('what is asked of code that a lost connection holds up happens later, in order', async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const done: number[] = [];
  const load = vi.fn(async () => done).mockRejectedValueOnce(new Error('no network'));
  const use = lazily(load);
  use(part => part.push(1));
  await vi.advanceTimersByTimeAsync(1000);
  use(part => part.push(2));
  expect(done).toEqual([]);
  await vi.advanceTimersByTimeAsync(5000);
  use(part => part.push(3));
  expect(done).toEqual([1, 2, 3]);
});
