import type { HKCoupon, HKCouponPage, HKWineCashRecord } from '@/appModules/hkShop/store/coupon/types';
import type { HKSaleProduct } from '@/appModules/hkShop/store/product/types';
import { refuse } from '../../routing';
import { perShop } from '../../shop';
import { changeWineCash, couponStateOf, grantCoupon, wineCashOf } from '../account';
import { onShelf } from '../catalogue';
import type { HkShop } from '../HkShop';
import { priceOf, specialPriceOf } from '../offers';
import { couponCovers, couponRecordOf } from '../pricing';
import { listRecordOf } from '../productRecord';
import { type AccountRequest, accountOf, hkAccountApi, hkApi } from '../routing';
import type { Account, CouponPlan } from '../types';
import { pageOf } from '../units';

const wineCashCodes = perShop(
  () =>
    new Map([
      ['CASH200', 200],
      ['CASH1000', 1000],
    ]),
);

const holds = (account: Account | undefined, plan: CouponPlan) =>
  !!account?.coupons.some(coupon => coupon.plan === plan);

const couponPage = ({ hk, account, query }: AccountRequest): HKCouponPage => {
  const all =
    query.couponState === 'undetermined'
      ? hk.coupons
          .filter(plan => plan.isOffered && !holds(account, plan))
          .map(plan => couponRecordOf(plan, plan.id))
      : account.coupons
          .filter(coupon => couponStateOf(coupon) === query.couponState)
          .map(({ plan, linkId }) => ({
            ...couponRecordOf(plan, linkId),
            canGive: plan.canGive && query.couponState === 'unuse',
          }));
  return { row: pageOf(all, Number(query.page) - 1, query.size), count: all.length };
};

const planOf = (hk: HkShop, id: unknown) =>
  hk.coupons.find(plan => plan.id === Number(id)) ?? refuse('代金券不存在');

export default [
  hkAccountApi('GET', '/web/coupon/getAccountCouponList', couponPage),
  hkApi('GET', '/web/coupon/getCouponListBySaleProduct', (request): HKCoupon[] => {
    const product = request.hk.product(request.query.id);
    return request.hk.coupons
      .filter(plan => plan.isOffered && priceOf(product) > 0 && couponCovers(plan, product))
      .map(plan => ({ ...couponRecordOf(plan), canGive: !holds(accountOf(request), plan) }));
  }),
  hkAccountApi('GET', '/web/coupon/getCouponById', ({ hk, account, query }) => {
    const plan = planOf(hk, query.id);
    if (!plan.isOffered) refuse('该代金券不能领取');
    if (holds(account, plan)) refuse('您已经领取过了');
    grantCoupon(hk, account, plan);
  }),
  hkAccountApi('GET', '/web/coupon/activationCouponByCdk', ({ hk, account, query }) => {
    const plan = hk.coupons.find(({ cdk }) => cdk && cdk === query.cdk) ?? refuse('激活码无效');
    if (holds(account, plan)) refuse('激活码已使用');
    return couponRecordOf(plan, grantCoupon(hk, account, plan).linkId);
  }),
  hkAccountApi('GET', '/web/coupon/giveFriendCoupon', ({ hk, account, query }) => {
    const coupon =
      account.coupons.find(({ linkId }) => linkId === Number(query.id)) ?? refuse('代金券不存在');
    if (!coupon.plan.canGive || couponStateOf(coupon) !== 'unuse') refuse('该代金券不能转赠');
    const friend = hk.account(query.friend) ?? refuse('该用户不存在');
    if (friend === account) refuse('不能转赠给自己');
    account.coupons = account.coupons.filter(other => other !== coupon);
    friend.coupons.unshift(coupon);
  }),
  hkApi('POST', '/web/coupon/getCouponSaleProductList', ({ hk, query }): HKSaleProduct[] => {
    const plan = planOf(hk, query.id);
    return onShelf(hk)
      .filter(product => couponCovers(plan, product))
      .map(product => ({
        ...listRecordOf(product),
        price: priceOf(product),
        priceName: specialPriceOf(product)?.name ?? '香港商城价',
      }));
  }),

  hkAccountApi('GET', '/web/WineCash/getAccountWineCash', ({ account }) => wineCashOf(account)),
  hkAccountApi(
    'GET',
    '/web/WineCash/getAccountWineCashLog',
    ({ account, query }): { content: HKWineCashRecord[] } => ({
      content: pageOf(account.wineCashLog, Number(query.page), query.size),
    }),
  ),
  hkAccountApi('GET', '/web/WineCash/activiteWineCashByCdk', ({ shop, account, query: { cdk = '' } }) => {
    changeWineCash(account, wineCashCodes(shop).get(cdk) ?? refuse('兑换码无效或已使用'), '兑换码充值');
    wineCashCodes(shop).delete(cdk);
    return wineCashOf(account);
  }),
];
