/*
 * Fetches the launch advert or the adverts of a banner code and hands them to the caller's
 * callbacks. No action is put, so the result stays with the caller. When `dataOf` yields nothing,
 * the fail callback runs without a message.
 */
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { dataOf, request, safeCall } from '@/store/kit/request';
import type { BannerParams, ScreenAdvertParams } from './actions';

export function* loadScreenAdvert({ params }: Start<ScreenAdvertParams>) {
  const { body } = yield* request(() => mainlandShopApi.getAppScreenAdvert(params));
  const advert = dataOf(body);
  if (advert) safeCall(params.callBackSuccessFn, advert);
  else safeCall(params.callBackFailFn);
}

export function* loadBanner({ params }: Start<BannerParams>) {
  const { body } = yield* request(() => mainlandShopApi.getBannerAd(params.code));
  const adverts = dataOf(body);
  if (adverts) safeCall(params.callBackSuccessFn, adverts);
  else safeCall(params.callBackFailFn);
}
