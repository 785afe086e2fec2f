import { all } from 'redux-saga/effects';
import { hkRootSaga } from '@/appModules/hkShop/store/hkRootSaga';
import { virWineCabinetRootSaga } from '@/appModules/vir_wineCabinet/store/virWineCabinetRootSaga';
import { wineCabinetRootSaga } from '@/appModules/wineCabinet/store/wineCabinetRootSaga';
import { accountIndex } from '@/store/accountIndex/flow';
import { activityZone } from '@/store/activityZone/flow';
import { address } from '@/store/address/flow';
import { airportIndexPageProductList } from '@/store/airportIndexPage/flow';
import { apiRequestSaga } from '@/store/apiRequest/flow';
import { appCoreInit, appUpdateInfo } from '@/store/appCore/flow';
import { appScreenAdvert } from '@/store/appScreenAdvert/flow';
import { cart, getGiveCoupon } from '@/store/cart/flow';
import { category } from '@/store/category/flow';
import { chineseWinesSaga } from '@/store/chineseWines/flow';
import { dataAnalytics } from '@/store/dataAnalytics/flow';
import { discernWineSaga } from '@/store/discernWine/flow';
import { fastDeliverySaga } from '@/store/fastDelivery/flow';
import {
  filterData,
  productCountByCountryIds,
  productCountByFilterConditions,
  productCountByTopicIds,
  wineSelectionFilterData,
  wineSelectionProductCountByCountryIds,
  wineSelectionProductCountByFilterConditions,
  wineSelectionProductCountByTopicIds,
} from '@/store/filterData/flow';
import { startAll } from '@/store/kit/watch';
import { login } from '@/store/login/flow';
import { mainPageSaga } from '@/store/mainPage/flow';
import { memberShopIndexPageFirstScreen, memberShopIndexPageTopic } from '@/store/memberShopIndexPage/flow';
import { messageSaga } from '@/store/message/flow';
import { newExpectShopIndexPageProductList } from '@/store/newExpectShopIndexPage/flow';
import { newOverseaShopIndexPageProductList } from '@/store/newOverseaShopIndexPage/flow';
import { newTopicProductListPageProductList } from '@/store/newTopicProductListPage/flow';
import {
  combinationRelatedProductList,
  productAllGradeAndAward,
  productDetail,
} from '@/store/productDetail/flow';
import {
  getHotProductList,
  getSearchHistoryList,
  getSearchTipList,
  searchKeyWordPop,
} from '@/store/search/flow';
import { shortVideoSaga } from '@/store/shortVideo/flow';
import { topicProductListPageProductList } from '@/store/topicProductListPage/flow';
import { checkYearWineInfoSaga, wineDataBaseSaga, wineryWinesSaga } from '@/store/wineInfo/flow';
import { wineLabelSearchRecord } from '@/store/wineLabelSearchRecord/flow';

/** Each answers a record of watchers; they start in this order. */
const features = [
  discernWineSaga,
  appUpdateInfo,
  mainPageSaga,
  category,
  wineLabelSearchRecord,
  login,
  memberShopIndexPageFirstScreen,
  memberShopIndexPageTopic,
  topicProductListPageProductList,
  getSearchHistoryList,
  getHotProductList,
  getSearchTipList,
  accountIndex,
  appScreenAdvert,
  productDetail,
  productAllGradeAndAward,
  cart,
  combinationRelatedProductList,
  getGiveCoupon,
  address,
  activityZone,
  filterData,
  appCoreInit,
  newTopicProductListPageProductList,
  productCountByCountryIds,
  productCountByTopicIds,
  productCountByFilterConditions,
  newExpectShopIndexPageProductList,
  newOverseaShopIndexPageProductList,
  wineSelectionProductCountByCountryIds,
  wineSelectionProductCountByFilterConditions,
  wineSelectionProductCountByTopicIds,
  wineSelectionFilterData,
  airportIndexPageProductList,
  messageSaga,
  shortVideoSaga,
  searchKeyWordPop,
  wineDataBaseSaga,
  checkYearWineInfoSaga,
  wineryWinesSaga,
  dataAnalytics,
  chineseWinesSaga,
  fastDeliverySaga,
  apiRequestSaga,
];

/** Everything that the app asks servers for. It lives for the whole run. */
export function* rootFlow(): Generator {
  yield all([startAll(features), hkRootSaga(), wineCabinetRootSaga(), virWineCabinetRootSaga()]);
}
