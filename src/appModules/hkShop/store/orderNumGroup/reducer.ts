import type { HKApiResponse } from '@/store/api/records';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { orderNumGroupTypes } from '../actionTypes';
import type { Phase } from '../kit/phases';
import { objectOf } from '../kit/replies';
import { inState, loaded, notLoaded, reducerOf } from '../kit/slices';
import { type Counters, counterNames, type OrderNumGroup } from './types';

const countersOf = (counts: OrderNumGroup): Counters => ({
  ...Object.fromEntries(counterNames.map(name => [name, counts[name] || 0])),
  DepositNum: counts.depositNum || 0,
});

export const userOrderNumGroupStore = reducerOf(notLoaded<Counters>({}), {
  [orderNumGroupTypes.requsting]: () => inState(LoadDataStateCode.LoadingData),
  [orderNumGroupTypes.success]: (_, { res }: Phase<HKApiResponse<OrderNumGroup>>) => {
    const counts = objectOf(res);
    return counts ? loaded(countersOf(counts)) : notLoaded({});
  },
  [orderNumGroupTypes.error]: () => ({ ...inState(LoadDataStateCode.NetworkError), ResultData: {} }),
  [orderNumGroupTypes.updateShoppingCartNum]: (
    { ResultData },
    { params }: { params: { shoppingCartNum: number } },
  ) => ({
    ResultData: { ...ResultData, CartNum: params.shoppingCartNum },
  }),
});
