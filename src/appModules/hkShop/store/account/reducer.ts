import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { startsAs } from '../kit/startsAs';

export const userInfoAndEMailStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  ResultData: {} as object,
});
