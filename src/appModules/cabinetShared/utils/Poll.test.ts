import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { phone } from '@/platform/phone/phone';
import { Poll } from './Poll';

beforeEach(() => {
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

const startPoll = (roundMs = 0) => {
  const listeners = new Map<string, () => void>();
  let isFocused = true;
  const run = vi.fn(() =>
    roundMs ? new Promise(resolve => setTimeout(resolve, roundMs)) : Promise.reject(),
  );
  const poll = new Poll({
    intervalMs: 1000,
    run,
    navigation: {
      isFocused: () => isFocused,
      addListener(event, listener) {
        listeners.set(event, listener);
        return () => listeners.delete(event);
      },
    },
  });
  onTestFinished(() => poll.remove());
  poll.start();
  return {
    poll,
    setFocused(value: boolean) {
      isFocused = value;
      listeners.get(value ? 'focus' : 'blur')?.();
    },
    /** How many rounds start in this time. */
    async rounds(ms: number) {
      run.mockClear();
      await vi.advanceTimersByTimeAsync(ms);
      return run.mock.calls.length;
    },
  };
};

test('goes on after failed rounds, and pauses while covered or in the background', async () => {
  const { rounds, setFocused } = startPoll();
  expect(await rounds(2500)).toBe(2);
  setFocused(false);
  expect(await rounds(5000)).toBe(0);
  phone.send('appState', 'background');
  setFocused(true);
  expect(await rounds(5000)).toBe(0);
  phone.send('appState', 'active');
  expect(await rounds(1500)).toBe(1);
});

test('nothing starts a round while a slow one runs, or after removal', async () => {
  const { poll, rounds, setFocused } = startPoll(5000);
  expect(await rounds(1500)).toBe(1);
  poll.stop();
  poll.start();
  setFocused(true);
  expect(await rounds(5000)).toBe(0);
  expect(await rounds(1000)).toBe(1);
  poll.remove();
  poll.start();
  expect(await rounds(20_000)).toBe(0);
});
