import { hkAPI } from '../api/hkAPI';
import { flow, toCallbackPair } from '../kit/flow';
import * as actions from './actions';

/** A refusal arrives in `callbackSuccess` too: callers test the code. */
const usual = { report: toCallbackPair, reportsFirst: true, isPrivate: true };

export const couponWatchers = [
  flow(actions.getHkCouponByIdStart, ({ params }) => hkAPI.getCouponById(params), usual),
  flow(actions.getHkProductCouponsStart, ({ params }) => hkAPI.getCouponsBySaleProduct(params), usual),
  flow(actions.getHkCouponsByAccountStart, ({ params }) => hkAPI.getCouponsByAccount(params), {
    latest: ({ params }) => params.couponState,
    ...usual,
  }),
  flow(actions.presentHkCouponStart, ({ params }) => hkAPI.presentCoupon(params), usual),
  flow(actions.activateHkCouponByCdkStart, ({ params }) => hkAPI.activateCouponByCdk(params), usual),
  flow(actions.getHkCouponProductsStart, ({ params }) => hkAPI.getCouponSaleProductList(params), usual),

  flow(actions.getHkWineCouponsCountStartCreator, hkAPI.getWineCouponsCount, usual),
  flow(
    actions.activateHkWineCouponsByCdkStartCreator,
    ({ params }) => hkAPI.activateWineCouponsByCdk(params),
    usual,
  ),
  flow(actions.getHkWineCouponRecordsStartCreator, ({ params }) => hkAPI.getWineCouponRecords(params), usual),
];
