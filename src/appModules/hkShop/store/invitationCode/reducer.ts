import type { HKApiResponse } from '@/store/api/records';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { userAllCodeTypes } from '../actionTypes';
import type { Phase } from '../kit/phases';
import { filled, objectOf } from '../kit/replies';
import { inState, loaded, progressOf, reducerOf } from '../kit/slices';
import type { HKInvitationCode } from './types';

const { LoadingData, NoData, RefreshToGetMore } = LoadDataStateCode;

export const userAllCodeStore = reducerOf(
  { ...inState(LoadingData), ResultData: [] as HKInvitationCode[] },
  {
    ...progressOf(userAllCodeTypes),
    [userAllCodeTypes.success]: (_, { res }: Phase<HKApiResponse<HKInvitationCode[]>>) => {
      const codes = objectOf(res);
      if (!codes) return inState(RefreshToGetMore);
      return filled(codes) ? loaded(codes) : { ...inState(NoData), ResultData: [] };
    },
  },
);
