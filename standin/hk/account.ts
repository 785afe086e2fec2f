import type { LoginSubject } from '@/appModules/hkShop/store/session/types';
import { refuse } from '../routing';
import type { HkShop } from './HkShop';
import type { Account, CouponPlan, OwnCode, OwnCoupon } from './types';
import { sumOf } from './units';

export const subjectOf = ({ username, nickName, profile }: Account): LoginSubject => ({
  username,
  nickName,
  account: profile,
  selfGetGoodsInfo: profile.selfGetGoodsInfo,
});

export const wineCashOf = (account: Account) =>
  sumOf(account.wineCashLog, ({ increase, cash }) => (increase ? cash : -cash));

export const changeWineCash = (
  account: Account,
  change: number,
  source: string,
  createdTime = Date.now(),
) => {
  if (change)
    account.wineCashLog.unshift({ increase: change > 0, cash: Math.abs(change), source, createdTime });
};

export const couponStateOf = ({ isUsed, plan }: OwnCoupon) => {
  if (isUsed) return 'used';
  return plan.endTime < Date.now() ? 'timeout' : 'unuse';
};

export const grantCoupon = (hk: HkShop, account: Account, plan: CouponPlan): OwnCoupon => {
  const coupon = { linkId: hk.nextId(), plan };
  account.coupons.unshift(coupon);
  return coupon;
};

export const codeStateOf = ({ isUsed, endTime }: OwnCode) => {
  if (isUsed) return 'use';
  return endTime < Date.now() ? 'timeOut' : 'unUse';
};

/** The customer's invitation code, if it buys so many bottles of the product. */
export const checkedCode = (account: Account, text: unknown, productId: number, bottles: number) => {
  const code = account.codes.find(own => own.code === text) ?? refuse('邀请码不存在');
  if (code.isUsed) refuse('邀请码已使用');
  if (codeStateOf(code) === 'timeOut') refuse('邀请码已过期');
  if (!code.productIds.includes(productId)) refuse('该邀请码不适用于此商品');
  if (bottles > code.bottles) refuse(`该邀请码限购${code.bottles}瓶`);
  return code;
};

export const addressOf = (account: Account, id: unknown) =>
  account.addresses.find(address => address.id === Number(id)) ?? refuse('收货地址不存在');

export const cartCountOf = (account: Account, channel?: string) =>
  sumOf(account.cart, ({ product, quantity }) =>
    !channel || product.saleProductType === channel ? quantity : 0,
  );

export const checkedPassword = (password = '') =>
  password.length >= 6 && password.length <= 20 ? password : refuse('密码须为6-20位');
