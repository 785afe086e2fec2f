import { UrlUtil } from '@/config/UrlUtil';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { startsAs } from '../kit/startsAs';
import { type HomeAd, type HomeAdAction, homeAdDataActionTypes } from './actions';

export const homeAdDataInitalState = {
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore as LoadDataStateCode,
  ResultData: [] as HomeAd[],
};

/** A failed or empty load keeps the adverts that are there. */
export const homeAdDataStore = (
  slice = homeAdDataInitalState,
  action: HomeAdAction,
): typeof homeAdDataInitalState => {
  switch (action.type) {
    case homeAdDataActionTypes.requsting:
      return { ...slice, loadDataStateCode: LoadDataStateCode.LoadingData };
    case homeAdDataActionTypes.success:
      return Array.isArray(action.params) && action.params.length > 0
        ? { ...slice, loadDataStateCode: LoadDataStateCode.LoadSuccess, ResultData: action.params }
        : { ...slice, loadDataStateCode: LoadDataStateCode.RefreshToGetMore };
    case homeAdDataActionTypes.error:
      return { ...slice, loadDataStateCode: LoadDataStateCode.NetworkError };
    default:
      return slice;
  }
};

const icons = { loadDataStateCode: LoadDataStateCode.RefreshToGetMore, ResultData: [] as unknown[] };
const pages = { ...icons, page: 1, size: 10 };
const web = UrlUtil.getHKShopBaseUrl();

export const homeTopicIconDataStore = startsAs(icons);
export const futureTopicIconDataStore = startsAs(icons);
export const boxTopicIconDataStore = startsAs(icons);
export const homeTopicProductsDataStore = startsAs({
  ...icons,
  buyRulePic: `${web}/images/saleProcess.jpg`,
  page: 1,
});
export const homePushWineListDataStore = startsAs({ ...icons, version: 3 });
export const homeRecommendProductsDataStore = startsAs(pages);
export const futureHomeProductsListDataStore = startsAs({
  ...pages,
  FuturePageTopPic: `${web}/images/qjindex.jpg`,
});
export const boxHomeProductsListDataStore = startsAs(pages);
