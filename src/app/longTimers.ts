import { afterInteractions } from '@/platform/host';

const MAX_STEP_MS = 60_000;

type Callback = (...args: unknown[]) => void;

/**
 * Android loses timers that wait for longer than a minute. These replacements run such a delay in steps of
 * at most a minute; shorter delays go straight to the platform.
 */
export const longTimers = (platform: { set: typeof setTimeout; clear: typeof clearTimeout }) => {
  const pending = new Map<string, ReturnType<typeof setTimeout> | undefined>();
  let last = 0;

  const set = (callback: Callback, delay = 0, ...args: unknown[]) => {
    if (delay <= MAX_STEP_MS) return platform.set(callback, delay, ...args);
    const id = `_lt_${++last}`;
    const end = Date.now() + delay;
    const step = () => {
      const left = end - Date.now();
      if (left > 1) pending.set(id, platform.set(step, Math.min(left, MAX_STEP_MS)));
      else afterInteractions(() => pending.delete(id) && callback(...args));
    };
    step();
    return id;
  };

  const clear = (id: unknown) => {
    if (typeof id !== 'string' || !id.startsWith('_lt_')) return platform.clear(id as number);
    platform.clear(pending.get(id));
    pending.delete(id);
  };

  return { set, clear };
};

export const replaceTimers = () => {
  // Called through the global object: browsers refuse a detached timer function.
  const { setTimeout: set, clearTimeout: clear } = globalThis;
  const timers = longTimers({ set: set.bind(globalThis) as typeof set, clear: clear.bind(globalThis) });
  Object.assign(globalThis, { setTimeout: timers.set, clearTimeout: timers.clear });
};
