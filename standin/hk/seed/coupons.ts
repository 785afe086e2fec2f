import type { CouponPlan } from '../types';
import { inDays } from '../units';

const plan = (id: number, name: string, description: string, terms: Partial<CouponPlan>): CouponPlan => ({
  id,
  name,
  description,
  couponUseType: 'universal',
  startTime: inDays(-30),
  endTime: inDays(60),
  canGive: false,
  ...terms,
});

const allowance = (appAllowanceReduction: number) => ({ couponType: 'allowance', appAllowanceReduction });
const discount = (discountText: number, maxDiscountFee: number) => ({
  couponType: 'discount',
  discountText,
  maxDiscountFee,
});
const reduction = (fullReduction: number, maxFullReduction: number) => ({
  couponType: 'FullReduction',
  fullReduction,
  maxFullReduction,
});
const inChannel = (saleProductType: string) => ({ couponUseType: 'saleProductType', saleProductType });

export const COLLECTION_COUPON = 11;

export const seedCoupons = (): CouponPlan[] => [
  plan(1, '全场满减券', '香港商城全场通用', { ...reduction(50, 500), canGive: true }),
  plan(2, '期酒折扣券', '限波尔多期酒使用', { ...discount(9, 500), ...inChannel('FUTURE') }),
  plan(3, '直购折扣券', '限波尔多直购使用', { ...discount(8.5, 99_999), ...inChannel('OVERSEA') }),
  plan(4, '指定酒款立减券', '限指定酒款使用', {
    ...allowance(30),
    couponUseType: 'special',
    productIds: [8002, 8003, 8018],
    descriptionLabel: '指定酒款',
    canGive: true,
  }),
  plan(5, '新客礼券', '香港商城全场通用', allowance(20)),
  plan(6, '中秋礼券', '香港商城全场通用', {
    ...reduction(100, 1000),
    startTime: inDays(-120),
    endTime: inDays(-60),
  }),
  plan(7, '现货满减券', '限香港现货使用', { ...reduction(80, 1000), ...inChannel('SPOT'), isOffered: true }),
  plan(8, '名庄满减券', '香港商城全场通用', { ...reduction(300, 5000), isOffered: true }),
  plan(9, '品鉴会礼券', '香港商城全场通用', { ...allowance(50), cdk: 'HKWINE50' }),
  plan(10, '会员月度礼券', '香港商城全场通用', reduction(40, 800)),
  plan(COLLECTION_COUPON, '提货礼券', '香港商城全场通用', reduction(100, 2000)),
];
