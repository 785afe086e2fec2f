import type { PageNavigation } from '@/navigation/types';

type Source = Pick<PageNavigation<object>, 'addListener' | 'isFocused'>;

/**
 * A page's focus and blur events, with the first focus guaranteed. The library only passes a container's focus
 * on to its stack, so the first page misses it when the stack mounts a render later than the container.
 */
export const focusEventsOf = (source: Source) => {
  const listeners = new Set<{ callback: () => void }>();

  const addListener: Source['addListener'] = (event, callback) => {
    if (event === 'blur') return source.addListener(event, callback);
    const listener = { callback };
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };

  /** Call it from an effect, once the page has subscribed. Returns its cleanup. */
  const start = () => {
    let awaitsFocus = true;
    const emit = () => {
      awaitsFocus = false;
      for (const { callback } of [...listeners]) callback();
    };
    const unsubscribe = source.addListener('focus', emit);
    // The library's own event comes from an effect of the same commit.
    queueMicrotask(() => awaitsFocus && source.isFocused() && emit());
    return () => {
      awaitsFocus = false;
      unsubscribe();
    };
  };

  return { addListener, start };
};
