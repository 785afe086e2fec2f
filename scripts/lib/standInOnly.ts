import { afterEach, expect } from 'vitest';

// Set up for every unit test: a request that would leave this machine is refused and fails the test.
const { fetch } = globalThis;
const refused: string[] = [];

globalThis.fetch = async (input, init) => {
  const { protocol, hostname, href } = new URL(input instanceof Request ? input.url : input);
  if (!/^https?:$/.test(protocol) || /^(127\.0\.0\.1|localhost|\[::1\])$/.test(hostname))
    return fetch(input, init);
  refused.push(href);
  throw new TypeError(`Not the stand-in: ${href}`);
};

// The app itself may swallow the error.
afterEach(() => expect(refused.splice(0), 'requests to other hosts than the stand-in').toEqual([]));
