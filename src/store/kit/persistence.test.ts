import { combineReducers, legacy_createStore } from 'redux';
import { persistStore } from 'redux-persist';
import { beforeEach, expect, test } from 'vitest';
import { storage } from '@/platform/storage';
import { mergeState, persistBranch, persisted } from './persistence';

const slices = {
  account: (slice = { LoginState: false, coupons: [1] }) => slice,
  cart: (slice = { count: 0 }) => slice,
  address: (slice = { city: '' }) => slice,
};
const restore = async () => {
  const config = persistBranch({
    key: 'shop',
    version: 2,
    blacklist: ['cart'],
    migrated: () => ({ account: slices.account() }),
  });
  const store = legacy_createStore(persisted(config, combineReducers(slices)));
  await new Promise<void>(resolve => persistStore(store, null, resolve));
  const { _persist, ...state } = store.getState();
  return state;
};
const stored = (version: number, entries: Record<string, string>) =>
  storage.setItem(
    'persist:shop',
    JSON.stringify({ ...entries, _persist: `{"version":${version},"rehydrated":true}` }),
  );

beforeEach(() => storage.removeItem('persist:shop'));

const fresh = { account: slices.account(), cart: slices.cart(), address: slices.address() };

test('the same version comes back as it was', async () => {
  await stored(2, { account: '{"LoginState":true}', address: '{"city":"上海"}' });
  expect(await restore()).toEqual({ ...fresh, account: { LoginState: true }, address: { city: '上海' } });
});

test('another version keeps the migrated slices alone, without unknown fields', async () => {
  await stored(1, { account: '{"LoginState":true,"old":1}', address: '{"city":"上海"}' });
  expect(await restore()).toEqual({ ...fresh, account: { LoginState: true, coupons: [1] } });
});

test('what cannot be read counts as absent, and the rest comes back', async () => {
  await stored(2, { account: '{"Login', address: '{"city":"上海"}' });
  expect(await restore()).toEqual({ ...fresh, address: { city: '上海' } });
  await storage.setItem('persist:shop', '{broken');
  expect(await restore()).toEqual(fresh);
});

test('mergeState keeps a stored null and an empty list', () => {
  const defaults = { a: { list: [1], text: 'x', kept: 1 }, b: { n: 1 } };
  expect(mergeState(defaults, { a: { list: [], text: null, more: 2 }, b: null, c: {} })).toEqual({
    a: { list: [], text: null, kept: 1 },
    b: { n: 1 },
  });
  expect(mergeState()).toEqual({});
});
