import { put } from 'typed-redux-saga';
import { artificialRecognitionWineApi } from '@/store/api/artificialRecognitionWineApi';
import { discernWineApi } from '@/store/api/discernWineApi';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import { request, safeCall } from '@/store/kit/request';
import { discernWineActions as actions } from './actions';

export function* recogniseLabel({
  formData,
  callBackFnParams: callbacks,
}: ReturnType<typeof actions.requestDiscernWine>) {
  safeCall(callbacks.callBackBeforeFn);
  yield* put(actions.isDiscerning());
  const { body } = yield* request(() => discernWineApi.fromDataFetchRequest(formData));
  if (body) {
    safeCall(callbacks.callBackSuccessFn, body);
    yield* put(actions.discernSuccess());
  } else {
    safeCall(callbacks.callBackFailFn);
    yield* put(actions.discernError('请求失败'));
  }
}

export function* uploadForManualRecognition({
  formData,
  callBackFnParams: callbacks,
}: ReturnType<typeof actions.requestUpload_artificialRecognition>) {
  safeCall(callbacks.callBackBeforeFn);
  yield* put(actions.isUploading_artificialRecognition());
  const { body, paramsError } = yield* request(() =>
    artificialRecognitionWineApi.fromDataFetchRequest(formData),
  );
  if (body) {
    safeCall(callbacks.callBackSuccessFn, body);
    yield* put(actions.uploadSuccess_artificialRecognition(body));
  } else {
    safeCall(callbacks.callBackFailFn);
    yield* put(actions.uploadError_artificialRecognition(paramsError ?? '请求失败'));
  }
}

export function* loadCoupons({ reqParams: callbacks }: ReturnType<typeof actions.getCouponsStart>) {
  yield* put(actions.gettingCoupons());
  const { body, paramsError } = yield* request(() => mainlandShopApi.getCoupons());
  if (body?.ResultState) {
    const coupons = body.ResultData ?? [];
    yield* put(actions.getCouponsSuccess(coupons));
    safeCall(callbacks.callbackSuccess, coupons);
    return;
  }
  const reason = paramsError ? '请求发送失败' : body ? '获取优惠券失败' : '网络异常';
  yield* put(actions.getCouponsError(reason));
  safeCall(callbacks.callbackError, reason);
}
