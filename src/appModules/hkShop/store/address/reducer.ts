import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { addressListTypes } from '../actionTypes';
import type { Phase } from '../kit/phases';
import { inState, loaded, notLoaded, reducerOf } from '../kit/slices';
import type { HKAddressModel } from './types';

export const addressListStore = reducerOf(notLoaded<HKAddressModel[]>([]), {
  // A list that is on screen stays there during a reload.
  [addressListTypes.requsting]: ({ ResultData }) =>
    ResultData.length ? undefined : inState(LoadDataStateCode.LoadingData),
  [addressListTypes.success]: (_, { res }: Phase<HKAddressModel[]>) => loaded(res),
  [addressListTypes.error]: () => ({ ...inState(LoadDataStateCode.NetworkError), ResultData: [] }),
});
