import type { HKApiResponse } from '@/store/api/records';
import { addressListTypes } from '../actionTypes';
import { startOf, type WithCallBack, type Wrapped } from '../kit/creators';
import { phasesOf } from '../kit/phases';
import type { HKAddressFields, HKAddressModel } from './types';

type Id = { id: number };

export const requstAddressListActionStartCreate = startOf<
  WithCallBack<HKApiResponse<HKAddressModel[]>> | undefined
>(addressListTypes);

/** `data` is the body, or an error message. */
export const addNewUserAddressActionStartCreate = startOf<
  Wrapped<HKAddressFields, { code: number; data: HKApiResponse | string }>
>(phasesOf('addNewUserAddress'));

export const editUserAddressActionStartCreate = startOf<Wrapped<HKAddressFields & Id, HKApiResponse>>(
  phasesOf('editUserAddress'),
);

export const deleteUserAddressActionStartCreate = startOf<Wrapped<Id, HKApiResponse>>(
  phasesOf('deleteUserAddress'),
);

export const setUserDefaultAddressActionStartCreate = startOf<
  Wrapped<Id, { code: number; data?: HKApiResponse; message?: string }>
>(phasesOf('setUserDefaultAddress'));
