import { applyMiddleware, legacy_createStore } from 'redux';
import { createTransform, persistStore } from 'redux-persist';
import createSagaMiddleware from 'redux-saga';
import { persistBranch, persisted } from '@/store/kit/persistence';
import { discardServerData } from '@/store/kit/serverData';
import { type RootState, rootReducer } from './rootReducer';
import { rootSaga } from './rootSaga';

const persistentStoreBlacklist: (keyof RootState)[] = [
  'discernWineStore',
  'artificialRecognitionUploadStore',
  'memberShopIndexPageTopicStore',
  'topicProductListPageStore',
  'searchTipListStore',
  'cartStore',
  'wineLabelSearchRecordStore',
  'filterDataStore',
  'newTopicProductListPageStore',
  'productCountByCountryIdsStore',
  'productCountByTopicIdsStore',
  'productCountByFilterConditionsStore',
  'newExpectShopIndexPageProductListStore',
  'newOverseaShopIndexPageProductListStore',
  'wineSelectionProductCountByTopicIdsStore',
  'wineSelectionProductCountByCountryIdsStore',
  'wineSelectionProductCountByFilterConditionsStore',
  'wineSelectionFilterDataStore',
  'loginStore',
  'airportIndexPageProductListStore',
  'hkRootStore',
  'shortVideoStore',
];

const migratedKeys = [
  'mainPageStore',
  'categoryStore',
  'memberShopIndexPageFirstScreenStore',
  'searchHistoryListStore',
  'hotProductListStore',
  'accountIndexStore',
  'appCoreStore',
  'appScreenAdvertStore',
  'activityZoneStore',
  'MessageStore',
] as const;

// A slice's values may be of any shape; its own reducer knows them.
type Slice = Record<string, unknown>;

let initial: RootState | undefined;
const initialState = () => (initial ??= rootReducer(undefined, { type: '' }));

/** The carrier login's key is never persisted, and one that an older version stored is ignored. */
const withoutKey = ({ ShanYanSecretKey: _, ...slice }: Slice) => slice;

const asStored = createTransform<Slice, Slice | undefined, unknown, RootState>(
  withoutKey,
  // A field that an older app didn't store has its initial value.
  (slice, key) => ({ ...initialState()[key], ...withoutKey(slice ?? {}) }),
);

const rootPersistConfig = persistBranch({
  key: 'root',
  version: 123,
  blacklist: persistentStoreBlacklist,
  transforms: [asStored],
  migrated: () => Object.fromEntries(migratedKeys.map(key => [key, initialState()[key]])),
});

/** Creates the store and starts its watchers without waiting for the persisted state. */
export const configureStoreWithV5 = () => {
  const runner = createSagaMiddleware();
  const store = legacy_createStore(persisted(rootPersistConfig, rootReducer), applyMiddleware(runner));
  const persistor = persistStore(store, null, () => {
    if (store.getState().appCoreStore.hasCrashed) store.dispatch(discardServerData());
  });
  runner.run(rootSaga);
  return { store, persistor };
};
