import { expect, test, vi } from 'vitest';
import { lazyModule } from './lazyModule';

vi.mock('@/platform/host', () => ({ afterInteractions: (callback: () => void) => callback() }));

test('callbacks wait for a module whose download failed, and then run in order', async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const done: number[] = [];
  const load = vi.fn(async () => done).mockRejectedValueOnce(new Error('no network'));
  const use = lazyModule(load);
  use(module => module.push(1));
  await vi.advanceTimersByTimeAsync(1000);
  use(module => module.push(2));
  expect(done).toEqual([]);
  await vi.advanceTimersByTimeAsync(5000);
  use(module => module.push(3));
  expect(done).toEqual([1, 2, 3]);
});
