import { afterAll, afterEach, beforeAll, expect, inject, test } from 'vitest';
import { startStandin } from '../../scripts/lib/standin.mjs';
import { PhoneApp } from './PhoneApp.mjs';

export const os = inject('os');

/** For a test of one system only; on the other it doesn't exist, so a skipped test always means something. */
export const testOn = system => (os === system ? test : () => {});

let server;
let running;

// A rejection that the app leaves unhandled fails the test that is running.
process.removeAllListeners('unhandledRejection');
process.on('unhandledRejection', reason =>
  running?.problems.push(`Unhandled rejection: ${reason?.stack ?? JSON.stringify(reason)}`),
);

// Not on import: no hook runs in a file whose tests are all filtered out, and nothing would stop the server.
beforeAll(async () => {
  server = await startStandin();
}, 90_000);
afterEach(() => expect(running?.problems.splice(0) ?? []).toEqual([]));
afterAll(() => {
  running?.switchOff();
  server?.stop();
});

/** Calls a control route of the stand-in; with a payload it is a POST. */
export const control = async (path, payload) => {
  const post = {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(payload),
  };
  const response = await fetch(`${server.origin}/_control/${path}`, payload && post);
  if (!response.ok) throw new Error(await response.text());
  return response.json();
};

/** What earlier launches would have left on the phone. */
const storedState = (launch, login) => {
  const disk = new Map();
  if (launch === 'first') return disk;
  const time = launch === 'old' ? Date.UTC(2024, 0) : Date.now();
  const slices = {
    _persist: { version: 123, rehydrated: true },
    appCoreStore: { launchInfo: { launchFrom: 'MARVESSAN_APP', time } },
  };
  if (login) {
    const { UserName, AccountId, Secret, Aun } = login;
    slices.accountIndexStore = { LoginState: true, UserInfo: { UserName, AccountId } };
    disk.set('protected:UserBaseInfo', 'kept');
    disk.set('secure:UserBaseInfo', JSON.stringify({ UserName, WINEAUTH: `WINE.AUTH=${Secret}`, Aun }));
  }
  const entries = Object.entries(slices).map(([name, slice]) => [name, JSON.stringify(slice)]);
  return disk.set('persist:root', JSON.stringify(Object.fromEntries(entries)));
};

const launchApp = async options => {
  running?.switchOff();
  const app = new PhoneApp({ os, origin: server.origin, ...options });
  running = app;
  await app.waitUntil(() => !app.isSplashShown, 'the splash screen to go');
  await app.settle();
  return app;
};

/** Ends the running app and launches it again with what it has stored. */
export const restartApp = options => launchApp({ disk: running.disk, ...options });

/**
 * Ends the running app, resets the stand-in, sets its fault `rules` and launches the app anew. `launch` and
 * `account` are as in a scene; the other options are `Phone`'s.
 */
export const startApp = async ({ launch = 'recent', account, rules = [], ...options } = {}) => {
  running?.switchOff();
  await control('reset', {});
  for (const rule of rules) await control('rules', rule);
  const login = account && (await control('login', { account }));
  // On a busy machine the launch advert would miss its deadline, or end before the test has seen it.
  const slowdown = launch === 'old' ? 5 : 1;
  return launchApp({ slowdown, disk: storedState(launch, login), ...options });
};
