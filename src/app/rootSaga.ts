import { all } from 'redux-saga/effects';
import { hkRootSaga } from '@/appModules/hkShop/store/hkRootSaga';
import { virWineCabinetRootSaga } from '@/appModules/vir_wineCabinet/store/virWineCabinetRootSaga';
import { wineCabinetRootSaga } from '@/appModules/wineCabinet/store/wineCabinetRootSaga';
import { accountIndexWatchers } from '@/store/accountIndex/watchers';
import { activityZoneWatchers } from '@/store/activityZone/watchers';
import { addressWatchers } from '@/store/address/watchers';
import { airportIndexPageWatchers } from '@/store/airportIndexPage/watchers';
import { apiRequestWatchers } from '@/store/apiRequest/watchers';
import { appCoreWatchers } from '@/store/appCore/watchers';
import { appScreenAdvertWatchers } from '@/store/appScreenAdvert/watchers';
import { cartWatchers } from '@/store/cart/watchers';
import { categoryWatchers } from '@/store/category/watchers';
import { chineseWinesWatchers } from '@/store/chineseWines/watchers';
import { dataAnalyticsWatchers } from '@/store/dataAnalytics/watchers';
import { discernWineWatchers } from '@/store/discernWine/watchers';
import { fastDeliveryWatchers } from '@/store/fastDelivery/watchers';
import { filterDataWatchers } from '@/store/filterData/watchers';
import { runWatchers } from '@/store/kit/watch';
import { loginWatchers } from '@/store/login/watchers';
import { mainPageWatchers } from '@/store/mainPage/watchers';
import { memberShopIndexPageWatchers } from '@/store/memberShopIndexPage/watchers';
import { messageWatchers } from '@/store/message/watchers';
import { newExpectShopIndexPageWatchers } from '@/store/newExpectShopIndexPage/watchers';
import { newOverseaShopIndexPageWatchers } from '@/store/newOverseaShopIndexPage/watchers';
import { newTopicProductListPageWatchers } from '@/store/newTopicProductListPage/watchers';
import { productDetailWatchers } from '@/store/productDetail/watchers';
import { searchKeyWordPopWatchers } from '@/store/search/searchKeyWordPop/watchers';
import { searchWatchers } from '@/store/search/watchers';
import { shortVideoWatchers } from '@/store/shortVideo/watchers';
import { topicProductListPageWatchers } from '@/store/topicProductListPage/watchers';
import { wineInfoWatchers } from '@/store/wineInfo/watchers';
import { wineLabelSearchRecordWatchers } from '@/store/wineLabelSearchRecord/watchers';

const watchers = [
  ...accountIndexWatchers,
  ...activityZoneWatchers,
  ...addressWatchers,
  ...airportIndexPageWatchers,
  ...apiRequestWatchers,
  ...appCoreWatchers,
  ...appScreenAdvertWatchers,
  ...cartWatchers,
  ...categoryWatchers,
  ...chineseWinesWatchers,
  ...dataAnalyticsWatchers,
  ...discernWineWatchers,
  ...fastDeliveryWatchers,
  ...filterDataWatchers,
  ...loginWatchers,
  ...mainPageWatchers,
  ...memberShopIndexPageWatchers,
  ...messageWatchers,
  ...newExpectShopIndexPageWatchers,
  ...newOverseaShopIndexPageWatchers,
  ...newTopicProductListPageWatchers,
  ...productDetailWatchers,
  ...searchKeyWordPopWatchers,
  ...searchWatchers,
  ...shortVideoWatchers,
  ...topicProductListPageWatchers,
  ...wineInfoWatchers,
  ...wineLabelSearchRecordWatchers,
];

export function* rootSaga(): Generator {
  yield all([runWatchers(watchers), hkRootSaga(), wineCabinetRootSaga(), virWineCabinetRootSaga()]);
}
