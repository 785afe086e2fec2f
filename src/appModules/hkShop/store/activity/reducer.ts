import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { startsAs } from '../kit/startsAs';

export const activiteTitlePicByCodeStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  ResultData: {} as object,
});
export const activiteProductListByCodeStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  page: 0,
  size: 10,
  interfaceType: 'app',
  ResultData: [] as unknown[],
});
