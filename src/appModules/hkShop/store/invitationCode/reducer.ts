import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { startsAs } from '../kit/startsAs';

export const userAllCodeStore = startsAs({
  loadDataStateCode: LoadDataStateCode.LoadingData,
  ResultData: [] as unknown[],
});
