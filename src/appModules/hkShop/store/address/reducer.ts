import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { startsAs } from '../kit/startsAs';

export const addressListStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  ResultData: [] as unknown[],
});
