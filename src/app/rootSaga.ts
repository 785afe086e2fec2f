import { all } from 'redux-saga/effects';
import { hkRootSaga } from '@/appModules/hkShop/store/hkRootSaga';
import { virWineCabinetRootSaga } from '@/appModules/vir_wineCabinet/store/virWineCabinetRootSaga';
import { wineCabinetRootSaga } from '@/appModules/wineCabinet/store/wineCabinetRootSaga';
import { accountIndex } from '@/store/accountIndex/watchers';
import { activityZone } from '@/store/activityZone/watchers';
import { address } from '@/store/address/watchers';
import { airportIndexPageProductList } from '@/store/airportIndexPage/watchers';
import { apiRequestSaga } from '@/store/apiRequest/watchers';
import { appCoreInit, appUpdateInfo } from '@/store/appCore/watchers';
import { appScreenAdvert } from '@/store/appScreenAdvert/watchers';
import { cart, getGiveCoupon } from '@/store/cart/watchers';
import { category } from '@/store/category/watchers';
import { chineseWinesSaga } from '@/store/chineseWines/watchers';
import { dataAnalytics } from '@/store/dataAnalytics/watchers';
import { discernWineSaga } from '@/store/discernWine/watchers';
import { fastDeliverySaga } from '@/store/fastDelivery/watchers';
import {
  filterData,
  productCountByCountryIds,
  productCountByFilterConditions,
  productCountByTopicIds,
  wineSelectionFilterData,
  wineSelectionProductCountByCountryIds,
  wineSelectionProductCountByFilterConditions,
  wineSelectionProductCountByTopicIds,
} from '@/store/filterData/watchers';
import { startAll } from '@/store/kit/watch';
import { login } from '@/store/login/watchers';
import { mainPageSaga } from '@/store/mainPage/watchers';
import {
  memberShopIndexPageFirstScreen,
  memberShopIndexPageTopic,
} from '@/store/memberShopIndexPage/watchers';
import { messageSaga } from '@/store/message/watchers';
import { newExpectShopIndexPageProductList } from '@/store/newExpectShopIndexPage/watchers';
import { newOverseaShopIndexPageProductList } from '@/store/newOverseaShopIndexPage/watchers';
import { newTopicProductListPageProductList } from '@/store/newTopicProductListPage/watchers';
import {
  combinationRelatedProductList,
  productAllGradeAndAward,
  productDetail,
} from '@/store/productDetail/watchers';
import {
  getHotProductList,
  getSearchHistoryList,
  getSearchTipList,
  searchKeyWordPop,
} from '@/store/search/watchers';
import { shortVideoSaga } from '@/store/shortVideo/watchers';
import { topicProductListPageProductList } from '@/store/topicProductListPage/watchers';
import { checkYearWineInfoSaga, wineDataBaseSaga, wineryWinesSaga } from '@/store/wineInfo/watchers';
import { wineLabelSearchRecord } from '@/store/wineLabelSearchRecord/watchers';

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
export function* rootSaga(): Generator {
  yield all([startAll(features), hkRootSaga(), wineCabinetRootSaga(), virWineCabinetRootSaga()]);
}
