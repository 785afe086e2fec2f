import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { startsAs } from '../kit/startsAs';

export const pushListPageDataStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  page: 1,
  size: 10,
  ResultData: [] as unknown[],
});
export const topicProductsListDataStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  page: 1,
  size: 10,
  ResultData: [] as unknown[],
});
export const topicListTopicIconDataStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  ResultData: [] as unknown[],
});
