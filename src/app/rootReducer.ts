import { combineReducers } from 'redux';
import { hkRootPersistConfig, hkRootStore } from '@/appModules/hkShop/store/hkRootStore';
import {
  WineCabinetRootPersistConfig_vir,
  WineCabinetRootStore_vir,
} from '@/appModules/vir_wineCabinet/store/WineCabinetRootStore_vir';
import {
  WineCabinetRootPersistConfig,
  WineCabinetRootStore,
} from '@/appModules/wineCabinet/store/WineCabinetRootStore';
import { accountIndexStore } from '@/store/accountIndex/reducer';
import { activityZoneStore } from '@/store/activityZone/reducer';
import { airportIndexPageProductListStore } from '@/store/airportIndexPage/reducer';
import { appCoreStore } from '@/store/appCore/reducer';
import { appScreenAdvertStore } from '@/store/appScreenAdvert/reducer';
import { cartStore } from '@/store/cart/reducer';
import { categoryStore } from '@/store/category/reducer';
import { artificialRecognitionUploadStore, discernWineStore } from '@/store/discernWine/reducer';
import { fastDeliveryStore } from '@/store/fastDelivery/reducer';
import {
  filterDataStore,
  productCountByCountryIdsStore,
  productCountByFilterConditionsStore,
  productCountByTopicIdsStore,
  wineSelectionFilterDataStore,
  wineSelectionProductCountByCountryIdsStore,
  wineSelectionProductCountByFilterConditionsStore,
  wineSelectionProductCountByTopicIdsStore,
} from '@/store/filterData/reducer';
import { persisted } from '@/store/kit/persistence';
import { withServerData } from '@/store/kit/serverData';
import { loginStore } from '@/store/login/reducer';
import { mainPageStore } from '@/store/mainPage/reducer';
import {
  memberShopIndexPageFirstScreenStore,
  memberShopIndexPageTopicStore,
} from '@/store/memberShopIndexPage/reducer';
import { MessageStore } from '@/store/message/reducer';
import { newExpectShopIndexPageProductListStore } from '@/store/newExpectShopIndexPage/reducer';
import { newOverseaShopIndexPageProductListStore } from '@/store/newOverseaShopIndexPage/reducer';
import { newTopicProductListPageStore } from '@/store/newTopicProductListPage/reducer';
import {
  hotProductListStore,
  searchHistoryListStore,
  searchKeyWordPopStore,
  searchTipListStore,
} from '@/store/search/reducer';
import { shortVideoStore } from '@/store/shortVideo/reducer';
import { topicProductListPageStore } from '@/store/topicProductListPage/reducer';
import { wineLabelSearchRecordStore } from '@/store/wineLabelSearchRecord/reducer';

/** The Hong Kong shop persists nothing but server data. */
const hkServerData = hkRootPersistConfig.whitelist as (keyof ReturnType<typeof hkRootStore>)[];

/** The whole state tree. Three branches are persisted under configurations of their own. */
export const rootReducer = combineReducers({
  mainPageStore: withServerData(mainPageStore, { except: ['UnPlusFeeGuideLastHintMonth'] }),
  categoryStore: withServerData(categoryStore),
  loginStore,
  discernWineStore,
  artificialRecognitionUploadStore,
  memberShopIndexPageFirstScreenStore: withServerData(memberShopIndexPageFirstScreenStore),
  memberShopIndexPageTopicStore,
  topicProductListPageStore,
  searchHistoryListStore,
  hotProductListStore: withServerData(hotProductListStore),
  searchTipListStore,
  accountIndexStore: withServerData(accountIndexStore, {
    only: [
      'UserGradeModel',
      'jifenAdModel',
      'OrderWuliuInfo',
      'MyAddressList',
      'memberCenterBottomAdverts',
      'gradeRights',
      'bfGradeRights',
      'MenuConfig',
      'UnBirthdayGuide',
    ],
  }),
  appCoreStore: withServerData(appCoreStore, {
    only: ['appIndexTabItemsV8', 'shopMainCenterTabItemV3', 'hasCrashed'],
  }),
  appScreenAdvertStore: withServerData(appScreenAdvertStore),
  cartStore,
  activityZoneStore: withServerData(activityZoneStore),
  wineLabelSearchRecordStore,
  filterDataStore,
  newTopicProductListPageStore,
  productCountByCountryIdsStore,
  productCountByTopicIdsStore,
  productCountByFilterConditionsStore,
  newExpectShopIndexPageProductListStore,
  newOverseaShopIndexPageProductListStore,
  wineSelectionProductCountByCountryIdsStore,
  wineSelectionProductCountByFilterConditionsStore,
  wineSelectionProductCountByTopicIdsStore,
  wineSelectionFilterDataStore,
  airportIndexPageProductListStore,
  MessageStore: withServerData(MessageStore),
  fastDeliveryStore: withServerData(fastDeliveryStore, { only: ['myFastDeliveryAddressList'] }),
  searchKeyWordPopStore: withServerData(searchKeyWordPopStore),
  shortVideoStore,
  hkRootStore: persisted(hkRootPersistConfig, withServerData(hkRootStore, { only: hkServerData })),
  WineCabinetRootStore: persisted(WineCabinetRootPersistConfig, WineCabinetRootStore),
  WineCabinetRootStore_vir: persisted(WineCabinetRootPersistConfig_vir, WineCabinetRootStore_vir),
});

export type RootState = ReturnType<typeof rootReducer>;
