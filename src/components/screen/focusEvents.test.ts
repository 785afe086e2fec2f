import { expect, test, vi } from 'vitest';
import { focusEventsOf } from './focusEvents';

test.each([
  ['the library sends the first focus', { isFocused: true, isSent: true }, 1],
  ['its stack mounted too late for that', { isFocused: true, isSent: false }, 1],
  ['it opens below another page', { isFocused: false, isSent: false }, 0],
])('a page gets each focus event once when %s', async (_, { isFocused, isSent }, onMount) => {
  let send = () => {};
  const events = focusEventsOf({
    isFocused: () => isFocused,
    addListener: (_event, listener) => {
      send = listener;
      return () => {};
    },
  });
  const onFocus = vi.fn();
  events.addListener('focus', onFocus);
  events.start();
  if (isSent) send();
  await Promise.resolve();
  expect(onFocus).toHaveBeenCalledTimes(onMount);
  send();
  expect(onFocus).toHaveBeenCalledTimes(onMount + 1);
});
