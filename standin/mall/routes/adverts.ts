import type { PopupAdModel } from '@/store/popup/records';
import { refuse, service, shopApi } from '../../routing';
import { giveCoupons } from '../coupons';
import { welcomeCoupon } from '../seed/coupons';
import type { Member } from '../seed/members';

const tenMinutes = 600_000;

/** New installations get no adverts for ten minutes. */
const isNewcomer = (installedAt?: number | string) =>
  !!installedAt && Date.now() - Number(installedAt) < tenMinutes;

/** Says that the coupon has arrived, so it does. */
const welcome = (member?: Member) => {
  const CouponList = member?.orders.length === 0 ? giveCoupons(member, [welcomeCoupon]) : [];
  return CouponList.length > 0 && { CouponList };
};

export default [
  shopApi<{ time?: number }>('/Common/GetAppScreenAdvertByUserName', ({ body, shop }) =>
    isNewcomer(body.time) ? refuse('暂无广告') : shop.content.launchAdvert,
  ),

  shopApi<{ pageCode: string; time?: number }>(
    '/Common/GetAppPopupAd',
    ({ body: { pageCode, time }, member, shop }): PopupAdModel => {
      if (isNewcomer(time)) refuse('暂无广告');
      const popup = pageCode === 'App_OverseaShop_Home' ? welcome(member) : shop.content.popups[pageCode];
      return popup ? { ...popup, pageCode } : refuse('暂无广告');
    },
  ),

  shopApi('/Common/GetLiveAdver', ({ shop }) => shop.content.liveAdvert ?? refuse('暂无直播')),

  shopApi<{ code: string }>(
    '/Common/GetAd',
    ({ body, shop }) => shop.content.banners[body.code] ?? refuse('暂无广告'),
  ),

  service('image', 'GET', '/configs/searchpop.json', ({ shop }) => shop.content.searchPopups),
];
