import { requstCode } from '@/constants/hkReplies';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { getUserOrderNumGroupActionTypes, type OrderNumGroup, type OrderNumGroupAction } from './actions';

/** The counters that the pages read, all of them 0 or more. */
const countersOf = (counts: OrderNumGroup) => ({
  CartNum: counts.CartNum || 0,
  SpellNum: counts.SpellNum || 0,
  CodeNum: counts.CodeNum || 0,
  CouponNum: counts.CouponNum || 0,
  ToConfirm: counts.ToConfirm || 0,
  ToConfirmFutureNum: counts.ToConfirmFutureNum || 0,
  ToConfirmOverseaNum: counts.ToConfirmOverseaNum || 0,
  NotPay: counts.NotPay || 0,
  Paid: counts.Paid || 0,
  Shipped: counts.Shipped || 0,
  Complete: counts.Complete || 0,
  Cancelled: counts.Cancelled || 0,
  Invalid: counts.Invalid || 0,
  RevokeOrder: counts.RevokeOrder || 0,
  PaidExceptionOrder: counts.PaidExceptionOrder || 0,
  DepositNum: counts.depositNum || 0,
});

interface UserOrderNumGroup {
  loadDataStateCode: LoadDataStateCode;
  /** Empty until the first reply and after a failed one. */
  ResultData: Partial<ReturnType<typeof countersOf>>;
}

const initial: UserOrderNumGroup = { loadDataStateCode: LoadDataStateCode.RefreshToGetMore, ResultData: {} };

export const userOrderNumGroupStore = (slice = initial, action: OrderNumGroupAction): UserOrderNumGroup => {
  switch (action.type) {
    case getUserOrderNumGroupActionTypes.requsting:
      return { ...slice, loadDataStateCode: LoadDataStateCode.LoadingData };
    case getUserOrderNumGroupActionTypes.success: {
      const { code, object } = action.params;
      if (Number(code) !== requstCode.success || !object) return initial;
      return { loadDataStateCode: LoadDataStateCode.LoadSuccess, ResultData: countersOf(object) };
    }
    case getUserOrderNumGroupActionTypes.error:
      return { loadDataStateCode: LoadDataStateCode.NetworkError, ResultData: {} };
    case getUserOrderNumGroupActionTypes.updateShoppingCartNum:
      return { ...slice, ResultData: { ...slice.ResultData, CartNum: action.params.shoppingCartNum } };
    default:
      return slice;
  }
};
