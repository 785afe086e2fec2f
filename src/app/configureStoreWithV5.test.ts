import { expect, test, vi } from 'vitest';
import { storage } from '@/platform/storage';
import { appCoreActions } from '@/store/appCore/actions';
import { configureStoreWithV5 } from './configureStoreWithV5';

test('the key of the carrier’s login is neither read from the phone nor written to it', async () => {
  const appCoreStore = JSON.stringify({ clientId: 'phone', ShanYanSecretKey: 'old' });
  const _persist = JSON.stringify({ version: 123, rehydrated: true });
  await storage.setItem('persist:root', JSON.stringify({ appCoreStore, _persist }));

  const { store, persistor } = configureStoreWithV5();
  await vi.waitFor(() => expect(persistor.getState().bootstrapped).toBe(true));
  expect(store.getState().appCoreStore).toMatchObject({
    clientId: 'phone',
    ShanYanSecretKey: null,
    // Not stored by an older app.
    isEnableShanYanSdk: true,
  });

  store.dispatch(
    appCoreActions.AppInitConfig_requestSuccess({ ResultState: true, ShanYanSecretKey: 'renewed' }),
  );
  store.dispatch(appCoreActions.save_ClientId('written'));
  await persistor.flush();
  const written = await storage.getItem('persist:root');
  expect(written).toContain('written');
  expect(written).not.toContain('renewed');
});
