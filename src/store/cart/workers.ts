/*
 * Sagas that count the cart, add a product to it and claim a coupon. The first two report their
 * progress as actions, which the cart's reducer turns into a status. The last two answer the
 * screen through callbacks, and a claim puts no action at all.
 */
import { put } from 'typed-redux-saga';
import { DeviceEvents } from '@/constants/events';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { dataOf, request, safeCall } from '@/store/kit/request';
import { eventBus } from '@/utils/eventBus';
import { type AddToCart, type ClaimCoupon, cartActions } from './actions';

export function* countCart() {
  // Open web pages refresh their own cart count too.
  eventBus.emit(DeviceEvents.webViewGetCartNum, {});
  yield* put(cartActions.cartProductSum_isRequesting());
  const { body, paramsError } = yield* request(() => mainlandShopApi.getCartProductSum());
  const count = dataOf(body);
  // `count` is the whole reply object, so an empty cart with a `ProductCount` of 0 is still a
  // success.
  if (count) yield* put(cartActions.cartProductSum_requestSuccess(count));
  else yield* put(cartActions.cartProductSum_requestError(paramsError ?? '未登录'));
}

/** The screen requests the new count itself. */
export function* addToCart({ params }: Start<AddToCart>) {
  yield* put(cartActions.cartAddOrUpdateProductNum_isRequesting());
  const { body, paramsError } = yield* request(() =>
    mainlandShopApi.addProductToCart(
      params.productId,
      params.cartType,
      params.num,
      params.isUpdate,
      params.spec,
      params.storeId,
      params.cartFromType,
      params.cartFromTypeId,
    ),
  );
  if (body?.ResultState) {
    // Runs while the status is still DOING. `safeCall` keeps an error thrown by the screen from
    // skipping the success action below.
    safeCall(params.callBackSuccessFn);
    yield* put(cartActions.cartAddOrUpdateProductNum_requestSuccess());
    return;
  }
  // An empty message becomes undefined, the same as when no reply came.
  safeCall(params.callBackFailFn, body?.ResultMessage || undefined);
  yield* put(cartActions.cartAddOrUpdateProductNum_requestError(paramsError ?? body?.ResultMessage));
}

export function* claimCoupon({ params }: Start<ClaimCoupon>) {
  const { body, paramsError } = yield* request(() =>
    mainlandShopApi.getGiveCoupon(params.chanelCode, params.type),
  );
  // Tested before the body, because otherwise a params error without a body would get the text of
  // a lost reply.
  if (paramsError) safeCall(params.callBackFailFn, '发生错误error');
  else if (!body) safeCall(params.callBackFailFn, '发生错误');
  else if (body.ResultState) safeCall(params.callBackSuccessFn, body.ResultData);
  else safeCall(params.callBackFailFn, body.ResultMessage || undefined);
}
