import type { Id } from '@/store/api/params';
import { type RequestCallbacks, requestActions } from '@/store/kit/actions';
import type { AddressForm, AddressModel, RegionOption, RegionsOfDistrict } from './records';

export interface AddressesParams {
  /** "1" for fast-delivery addresses. */
  AddressType?: string;
}

export interface ChangeAddress {
  addressId: Id;
  callBackSuccessFn?: (done: boolean) => void;
}

export interface RegionsParams extends RequestCallbacks<RegionOption[]> {
  /** "-1" for the provinces. */
  parentId: Id;
}

export interface DistrictParams extends Omit<RequestCallbacks, 'callBackSuccessFn'> {
  districtId: Id;
  callBackSuccessFn?: (province: string, city: string, area: string, regions: RegionsOfDistrict) => void;
}

export interface SaveAddress {
  type: 'add' | 'edit';
  address: AddressForm;
  /** With the id of the saved address, or 0. It may have been saved although it isn't `done` when `isUnknown`. */
  callBackSuccessFn?: (done: boolean, addressId: Id, isUnknown?: boolean) => void;
}

export const addressActions = {
  ...requestActions<AddressesParams | undefined, AddressModel[]>()('getMyAddressList'),
  /** Marks the list as stale before a screen requests it again. */
  getMyAddressList_reset: () => ({ type: 'getMyAddressList_RESET' }) as const,
  /** A screen shows a changed default or a deleted address at once. */
  getMyAddressList_change: (MyAddressList: AddressModel[]) =>
    ({ type: 'getMyAddressList_CHANGE', MyAddressList }) as const,

  setDefaultAddress_requestStart: (params: ChangeAddress) =>
    ({ type: 'setDefaultAddress_REQUEST_START', params }) as const,
  deleteAddress_requestStart: (params: ChangeAddress) =>
    ({ type: 'deleteAddress_REQUEST_START', params }) as const,
  saveAddress_requestStart: (params: SaveAddress) => ({ type: 'saveAddress_REQUEST_START', params }) as const,

  // Regions reach the form by callback; the store keeps none.
  ...requestActions<RegionsParams>()('getAddressChooseOptionByParentId'),
  getAddressChooseOptionByParentId_requestSuccess: (addressType: string, responseData: RegionOption[]) =>
    ({ type: 'getAddressChooseOptionByParentId_REQUEST_DONE', addressType, responseData }) as const,
  ...requestActions<DistrictParams, RegionsOfDistrict>()('getAddressDistricts'),
};
