import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { ask, askForMember, dataOf, tell } from '@/store/kit/request';
import {
  type AskAddresses,
  type AskDistrict,
  type AskRegions,
  addressActions,
  type ChangeAddress,
  type SaveAddress,
} from './actions';

export function* loadAddresses({ params = {} }: Start<AskAddresses | undefined>) {
  yield* put(addressActions.getMyAddressList_isRequesting());
  const { body, refusal } = yield* askForMember(() => mainlandShopApi.getMyAddressList(params));
  const list = dataOf(body)?.List;
  if (list) yield* put(addressActions.getMyAddressList_requestSuccess(list));
  else yield* put(addressActions.getMyAddressList_requestError(refusal ?? '未登录'));
}

// The screens change the list that they show themselves.

export function* setDefaultAddress({ params }: Start<ChangeAddress>) {
  const { body } = yield* ask(() => mainlandShopApi.setDefaultAddress(params.addressId));
  tell(params.callBackSuccessFn, body?.ResultState === true);
}

export function* deleteAddress({ params }: Start<ChangeAddress>) {
  const { body } = yield* ask(() => mainlandShopApi.deleteAddress(params.addressId));
  tell(params.callBackSuccessFn, body?.ResultState === true);
}

export function* saveAddress({ params: { type, address, callBackSuccessFn } }: Start<SaveAddress>) {
  let savedId: SaveAddress['address']['Id'] | undefined;
  if (type === 'add') {
    const { body } = yield* ask(() => mainlandShopApi.addNewAddress(address));
    savedId = dataOf(body)?.AddressId;
  } else {
    const { body } = yield* ask(() => mainlandShopApi.editAddress(address));
    if (body?.ResultState) savedId = address.Id;
  }
  tell(callBackSuccessFn, savedId !== undefined, savedId ?? 0);
}

export function* findRegions({ params }: Start<AskRegions>) {
  tell(params.callBackBeforeFn);
  const { body, refusal } = yield* ask(() =>
    mainlandShopApi.getAddressChooseOptionByParentId(params.parentId),
  );
  const options = dataOf(body)?.OptionList;
  if (options) tell(params.callBackSuccessFn, options);
  else tell(params.callBackFailFn, refusal ? '发生错误' : '获取失败');
}

export function* findDistrict({ params }: Start<AskDistrict>) {
  tell(params.callBackBeforeFn);
  const { body, refusal } = yield* ask(() => mainlandShopApi.getAddressDistricts(params.districtId));
  const regions = dataOf(body);
  if (regions)
    tell(params.callBackSuccessFn, regions.ProviceText, regions.CityText, regions.AreaText, regions);
  else tell(params.callBackFailFn, refusal ? '发生错误' : '获取失败');
}
