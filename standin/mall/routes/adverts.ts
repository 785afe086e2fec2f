import type { PopupAdModel } from '@/store/popup/records';
import { refuse, service, shopApi } from '../../routing';

const tenMinutes = 600_000;

/** New installations get no adverts for ten minutes. */
const isNewcomer = (installedAt?: number | string) =>
  !!installedAt && Date.now() - Number(installedAt) < tenMinutes;

export default [
  shopApi<{ time?: number }>('/Common/GetAppScreenAdvertByUserName', ({ body, shop }) =>
    isNewcomer(body.time) ? refuse('暂无广告') : shop.content.launchAdvert,
  ),

  shopApi<{ pageCode: string; time?: number }>('/Common/GetAppPopupAd', ({ body, shop }): PopupAdModel => {
    const popup = shop.content.popups[body.pageCode];
    return popup && !isNewcomer(body.time) ? { ...popup, pageCode: body.pageCode } : refuse('暂无广告');
  }),

  shopApi('/Common/GetLiveAdver', ({ shop }) => shop.content.liveAdvert ?? refuse('暂无直播')),

  shopApi<{ code: string }>(
    '/Common/GetAd',
    ({ body, shop }) => shop.content.banners[body.code] ?? refuse('暂无广告'),
  ),

  service('image', 'GET', '/configs/searchpop.json', ({ shop }) => shop.content.searchPopups),
];
