import { expect, test, vi } from 'vitest';
import { homeAdDataActionTypes } from '@/appModules/hkShop/store/actionTypes';
import { storage } from '@/platform/storage';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { appCoreActions } from '@/store/appCore/actions';
import { mainPageActions } from '@/store/mainPage/actions';
import { searchPageActions } from '@/store/search/actions';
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

test('only the start after a crash discards server data, and it keeps the login and what the user entered', async () => {
  const launch = async () => {
    const app = configureStoreWithV5();
    await vi.waitFor(() => expect(app.persistor.getState().bootstrapped).toBe(true));
    await app.persistor.flush();
    return app;
  };
  const first = await launch();
  const initial = first.store.getState();
  for (const action of [
    appCoreActions.saveLaunchInfo({ launchFrom: 'MARVESSAN_APP', time: 1 }),
    accountIndexActions.accountInit_LoginStateTrue(),
    accountIndexActions.accountIndex_requestSuccess({
      ...initial.accountIndexStore,
      UserInfo: { AccountId: 7 },
    }),
    accountIndexActions.setPersonalRecommendIsEnable('false'),
    accountIndexActions.getAccountIndexDataModel_requestSuccess({
      requestType: 'btmAdvert',
      btmResult: [{}],
    }),
    searchPageActions.searchHistory_record(1, '拉菲'),
    mainPageActions.GetAPPHomeDesign_requestSuccess({ homeBars: [] }),
    { type: homeAdDataActionTypes.success, res: [{ appPicUrl: 'advert' }] },
  ])
    first.store.dispatch(action);
  await first.persistor.flush();

  const second = await launch();
  const stored = second.store.getState();
  expect(stored.mainPageStore.mainContentList).toEqual({ homeBars: [] });
  expect(stored.hkRootStore.homeAdDataStore.ResultData).toHaveLength(1);
  second.store.dispatch(appCoreActions.recordCrash());
  await second.persistor.flush();

  const recovered = (await launch()).store.getState();
  expect(recovered.mainPageStore).toEqual(initial.mainPageStore);
  expect(recovered.hkRootStore.homeAdDataStore).toEqual(initial.hkRootStore.homeAdDataStore);
  expect(recovered.searchHistoryListStore).toEqual(stored.searchHistoryListStore);
  expect(recovered.appCoreStore).toMatchObject({ hasCrashed: false, launchInfo: { time: 1 } });
  expect(recovered.accountIndexStore).toMatchObject({
    LoginState: true,
    UserInfo: { AccountId: 7 },
    PersonalRecommendIsEnable: 'false',
    memberCenterBottomAdverts: null,
  });
});
