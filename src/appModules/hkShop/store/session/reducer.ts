import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { setTokenTypes } from '../actionTypes';
import { inState, loaded, notLoaded, reducerOf } from '../kit/slices';
import type { changeLocalUserInfoActionCreate } from './actions';
import type { LoginSubject } from './types';

const loggedOut = { ...notLoaded<LoginSubject>({}), loginState: false };

export const UserLoginBaseInfoStore = reducerOf(loggedOut, {
  [setTokenTypes.requsting]: () => ({ ...loggedOut, ...inState(LoadDataStateCode.LoadingData) }),
  [setTokenTypes.success]: (_, { params }: { params?: LoginSubject }) =>
    params ? { ...loaded(params), loginState: true } : loggedOut,
  [setTokenTypes.changeUserInfo]: (
    { ResultData },
    { params }: ReturnType<typeof changeLocalUserInfoActionCreate>,
  ) =>
    ResultData.account && params.type === 'email'
      ? { ResultData: { ...ResultData, account: { ...ResultData.account, email: params.value } } }
      : undefined,
});
