import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { startsAs } from '../kit/startsAs';

const list = { pageIndex: 1, pageSize: 10, couponList: [] as unknown[] };
const idleList = { ...list, state: LoadDataStateCode.RefreshToGetMore };

export const couponStore = startsAs({
  usableCouponsRequest: { ...list, state: LoadDataStateCode.LoadingData },
  usedCouponsRequest: idleList,
  expiredCouponsRequest: idleList,
  availableCouponsRequest: idleList,
});
