import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { ask, dataOf, tell } from '@/store/kit/request';
import type { AskBanner, AskScreenAdvert } from './actions';

export function* loadScreenAdvert({ params }: Start<AskScreenAdvert>) {
  const { body } = yield* ask(() => mainlandShopApi.getAppScreenAdvert(params));
  const advert = dataOf(body);
  if (advert) tell(params.callBackSuccessFn, advert);
  else tell(params.callBackFailFn);
}

export function* loadBanner({ params }: Start<AskBanner>) {
  const { body } = yield* ask(() => mainlandShopApi.getBannerAd(params.code));
  const adverts = dataOf(body);
  if (adverts) tell(params.callBackSuccessFn, adverts);
  else tell(params.callBackFailFn);
}
