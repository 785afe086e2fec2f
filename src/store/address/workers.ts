import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { dataOf, request, requestForMember, safeCall } from '@/store/kit/request';
import {
  type AddressesParams,
  addressActions,
  type ChangeAddress,
  type DistrictParams,
  type RegionsParams,
  type SaveAddress,
} from './actions';

export function* loadAddresses({ params = {} }: Start<AddressesParams | undefined>) {
  yield* put(addressActions.getMyAddressList_isRequesting());
  const { body, paramsError } = yield* requestForMember(() => mainlandShopApi.getMyAddressList(params));
  const list = dataOf(body)?.List;
  if (list) yield* put(addressActions.getMyAddressList_requestSuccess(list));
  else yield* put(addressActions.getMyAddressList_requestError(paramsError ?? '未登录'));
}

// After these two the screen updates the list itself.

export function* setDefaultAddress({ params }: Start<ChangeAddress>) {
  const { body } = yield* request(() => mainlandShopApi.setDefaultAddress(params.addressId));
  safeCall(params.callBackSuccessFn, body?.ResultState === true);
}

export function* deleteAddress({ params }: Start<ChangeAddress>) {
  const { body } = yield* request(() => mainlandShopApi.deleteAddress(params.addressId));
  safeCall(params.callBackSuccessFn, body?.ResultState === true);
}

export function* saveAddress({ params: { type, address, callBackSuccessFn } }: Start<SaveAddress>) {
  if (type === 'edit') {
    const { body } = yield* request(() => mainlandShopApi.editAddress(address));
    const isDone = body?.ResultState === true;
    return safeCall(callBackSuccessFn, isDone, isDone ? address.Id : 0);
  }
  const { body, isUnknown } = yield* request(() => mainlandShopApi.addNewAddress(address));
  const savedId = dataOf(body)?.AddressId;
  if (savedId === undefined) safeCall(callBackSuccessFn, false, 0, isUnknown);
  else safeCall(callBackSuccessFn, true, savedId);
}

export function* findRegions({ params }: Start<RegionsParams>) {
  safeCall(params.callBackBeforeFn);
  const { body, paramsError } = yield* request(() =>
    mainlandShopApi.getAddressChooseOptionByParentId(params.parentId),
  );
  const options = dataOf(body)?.OptionList;
  if (options) safeCall(params.callBackSuccessFn, options);
  else safeCall(params.callBackFailFn, paramsError ? '发生错误' : '获取失败');
}

export function* findDistrict({ params }: Start<DistrictParams>) {
  safeCall(params.callBackBeforeFn);
  const { body, paramsError } = yield* request(() => mainlandShopApi.getAddressDistricts(params.districtId));
  const regions = dataOf(body);
  if (regions)
    safeCall(params.callBackSuccessFn, regions.ProviceText, regions.CityText, regions.AreaText, regions);
  else safeCall(params.callBackFailFn, paramsError ? '发生错误' : '获取失败');
}
