import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { startsAs } from '../kit/startsAs';

export const orderListDataStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  page: 0,
  size: 10,
  ResultData: [] as unknown[],
});
export const orderInfoDataStore = startsAs({
  loadDataStateCode: null as LoadDataStateCode | null,
  ResultData: {} as object,
});
