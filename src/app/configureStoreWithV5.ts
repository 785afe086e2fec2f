import { applyMiddleware, legacy_createStore } from 'redux';
import { persistStore } from 'redux-persist';
import createSagaMiddleware from 'redux-saga';
import { persistBranch, persisted } from '@/store/kit/persistence';
import { rootFlow } from './rootFlow';
import { type RootState, rootReducer } from './rootReducer';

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

export const rootPersistConfig = persistBranch({
  key: 'root',
  version: 123,
  blacklist: persistentStoreBlacklist,
  migrated: () => {
    const initial = rootReducer(undefined, { type: '' });
    return Object.fromEntries(migratedKeys.map(key => [key, initial[key]]));
  },
});

/** Creates the store, starts restoring it, and starts the request flows at once, while that is under way. */
export const configureStoreWithV5 = () => {
  const runner = createSagaMiddleware();
  const store = legacy_createStore(persisted(rootPersistConfig, rootReducer), applyMiddleware(runner));
  const persistor = persistStore(store);
  runner.run(rootFlow);
  return { store, persistor };
};
