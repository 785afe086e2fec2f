import { put } from 'typed-redux-saga';
import { artificialRecognitionWineApi } from '@/store/api/artificialRecognitionWineApi';
import { discernWineApi } from '@/store/api/discernWineApi';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import { ask, tell } from '@/store/kit/request';
import { discernWineActions as actions } from './actions';

export function* recogniseLabel({
  formData,
  callBackFnParams: callbacks,
}: ReturnType<typeof actions.requestDiscernWine>) {
  tell(callbacks.callBackBeforeFn);
  yield* put(actions.isDiscerning());
  const { body } = yield* ask(() => discernWineApi.fromDataFetchRequest(formData));
  if (body) {
    tell(callbacks.callBackSuccessFn, body);
    yield* put(actions.discernSuccess());
  } else {
    tell(callbacks.callBackFailFn);
    yield* put(actions.discernError('请求失败'));
  }
}

export function* askPeople({
  formData,
  callBackFnParams: callbacks,
}: ReturnType<typeof actions.requestUpload_artificialRecognition>) {
  tell(callbacks.callBackBeforeFn);
  yield* put(actions.isUploading_artificialRecognition());
  const { body, refusal } = yield* ask(() => artificialRecognitionWineApi.fromDataFetchRequest(formData));
  if (body) {
    tell(callbacks.callBackSuccessFn, body);
    yield* put(actions.uploadSuccess_artificialRecognition(body));
  } else {
    tell(callbacks.callBackFailFn);
    yield* put(actions.uploadError_artificialRecognition(refusal ?? '请求失败'));
  }
}

export function* loadCoupons({ reqParams: callbacks }: ReturnType<typeof actions.getCouponsStart>) {
  yield* put(actions.gettingCoupons());
  const { body, refusal } = yield* ask(() => mainlandShopApi.getCoupons());
  if (body?.ResultState) {
    const coupons = body.ResultData ?? [];
    yield* put(actions.getCouponsSuccess(coupons));
    tell(callbacks.callbackSuccess, coupons);
    return;
  }
  const reason = refusal ? '请求发送失败' : body ? '获取优惠券失败' : '网络异常';
  yield* put(actions.getCouponsError(reason));
  tell(callbacks.callbackError, reason);
}
