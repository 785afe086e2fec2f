import { beforeEach, expect, test, vi } from 'vitest';

const login = (UserName: string) => ({ UserName, WINEAUTH: `WINE.AUTH=${UserName}`, Aun: '' });
const loggedOut = { UserName: '', WINEAUTH: '', Aun: '' };

/** A new start of the app with anna's login stored. */
const start = async () => {
  vi.resetModules();
  const { KeyValueStore } = await import('@/utils/device/KeyValueStore');
  await KeyValueStore.save('UserBaseInfo', login('anna'));
  const { loginRecord } = await import('./loginRecord');
  return { KeyValueStore, loginRecord, stored: () => KeyValueStore.get('UserBaseInfo') };
};
type Start = Awaited<ReturnType<typeof start>>;

const refusedRead = async ({ KeyValueStore, loginRecord }: Start) => {
  vi.spyOn(KeyValueStore, 'get').mockRejectedValueOnce(new Error('locked'));
  await expect(loginRecord.read()).rejects.toThrow('locked');
};

beforeEach(() => void vi.restoreAllMocks());

test.each<[string, ((app: Start) => Promise<unknown>)[], object]>([
  ['a login that was read', [({ loginRecord }) => loginRecord.read()], loggedOut],
  ['a login that could not be read', [refusedRead], login('anna')],
  ['a login that could be read later', [refusedRead, ({ loginRecord }) => loginRecord.read()], loggedOut],
  ['a new login after that', [refusedRead, ({ loginRecord }) => loginRecord.save(login('ben'))], loggedOut],
])('a logout after %s', async (_, steps, expected) => {
  const app = await start();
  for (const step of steps) await step(app);
  await app.loginRecord.clear();
  expect(await app.stored()).toEqual(expected);
});

test('what a full phone could not store holds for this run', async () => {
  const { KeyValueStore, loginRecord, stored } = await start();
  vi.spyOn(KeyValueStore, 'update').mockRejectedValue(new Error('full'));
  await expect(loginRecord.save(login('ben'))).rejects.toThrow('full');
  expect(await loginRecord.read()).toEqual(login('ben'));
  await loginRecord.clear();
  expect(await loginRecord.read()).toEqual(loggedOut);
  expect(await stored()).toBeUndefined();
});
